#pragma once

#include "Platform/Core/Geometry.h"
#include "Platform/Display/DisplayObject.h"
#include "Platform/Display/Image.h"

#include <array>
#include <cstdint>
#include <vector>

namespace Platform {

/// Gathers quads and hands them to the graphics card together, for as long as they share a texture and the way they
/// are mixed with what lies below. Whoever changes anything else about drawing (target, clipping, masks, shader) calls
/// Flush first.
class Batch {
public:
    struct Vertex {
        float x, y;           // in pixels of the target, from its top left
        float u, v;           // 0 … 1 in the texture
        std::uint32_t rgba;   // red first, multiplied by alpha
    };
    struct Paint {
        unsigned texture = 0;
        Smoothing smoothing = Smoothing::BILINEAR;
        BlendMode blend = BlendMode::NORMAL;
        bool operator==(const Paint&) const = default;
    };
    enum class Shader { PICTURE, CELLS, SHAPE, COLOR_MATRIX, BLUR, SHADER_COUNT };

    Batch();
    ~Batch();
    Batch(const Batch&) = delete;
    Batch& operator=(const Batch&) = delete;

    /// The four corners to fill in: top left, top right, bottom right, bottom left.
    Vertex* AddQuad(const Paint& paint) {
        if (paint != paint_ || vertices_.size() + 4 > MAXIMUM_VERTICES) {
            Flush();
            paint_ = paint;
        }
        vertices_.resize(vertices_.size() + 4);
        return &vertices_[vertices_.size() - 4];
    }
    void Flush();                          // throws when the graphics card refuses; the quads are forgotten then too
    void Forget() { vertices_.clear(); }   // what a drawing that has failed has left behind

    /// Where the pixels go. The rows of the screen are counted from below, those of textures from above.
    void SetTarget(unsigned framebuffer, int width, int height, bool isScreen);
    /// Three rows of three: moves target pixels once more, in perspective if it wishes, until the next target.
    void SetProjection(const std::array<double, 9>& rows) { projection_ = rows; }

    void UsePictureShader() { shader_ = Shader::PICTURE; }
    void UseShapeShader(double threshold);                          // only pixels of more than this alpha
    void UseColorMatrixShader(const std::array<float, 20>& rows);   // see ColorMatrixFilter
    void UseBlurShader(double deviation, Point step);               // along one direction, in texture coordinates

    unsigned plainTexture() const { return plainTexture_; }   // white, for what has no picture
    int drawCalls = 0;
    int quads = 0;

private:
    static constexpr std::size_t MAXIMUM_VERTICES = 65536;
    static constexpr std::size_t BUFFER_SIZE = MAXIMUM_VERTICES * sizeof(Vertex);
    struct Program {
        unsigned name = 0;
        int projection = -1;
        int values = -1;
    };

    void DrawQuads();
    void UploadVertices();

    std::vector<Vertex> vertices_;
    Paint paint_;
    Shader shader_ = Shader::PICTURE;
    std::array<Program, std::size_t(Shader::SHADER_COUNT)> programs_;
    std::array<float, 20> values_{};   // what the shader wants to know
    static constexpr std::array<double, 9> FLAT{1, 0, 0, 0, 1, 0, 0, 0, 1};
    std::array<double, 9> projection_ = FLAT;
    std::array<double, 4> toDevice_{1, 0, 1, 0};   // factor and offset for x and y
    std::array<unsigned, 4> samplers_{};           // by smoothing
    unsigned vertexArray_ = 0;
    unsigned vertexBuffer_ = 0;
    std::size_t bufferUsed_ = BUFFER_SIZE;   // none yet
    unsigned indexBuffer_ = 0;
    unsigned plainTexture_ = 0;
    unsigned framebuffer_ = 0;
};

}   // namespace Platform
