/*
 * Collects quads in memory and draws them with one call per batch, through one of five small
 * shaders. AddQuad flushes by itself when the paint changes or the vertices run out; Flush then
 * sets up program, matrix, blending and texture, uploads the vertices and draws. Shader, values,
 * target and projection are plain state that is read only at that moment, so changing them with
 * quads still waiting would alter those quads. An OpenGL context must be current from construction
 * to destruction.
 */
#include "Platform/Display/Batch.h"

#include "Platform/Display/CardGrants.h"
#include "Platform/Display/SoftwareDriver.h"

#include <GLES3/gl3.h>

#include <algorithm>
#include <cmath>
#include <cstddef>
#include <cstring>
#include <stdexcept>
#include <string>
#include <utility>

namespace Platform {
namespace {

// The third coordinate becomes w, so the card itself does the division for perspective. As tint is
// flat, each triangle takes the color of its last corner: bottom right for one half of a quad,
// bottom left for the other. All four corners therefore need the same color.
constexpr auto VERTEX_SHADER = R"(#version 300 es
uniform mat3 projection;
layout(location = 0) in vec2 position;
layout(location = 1) in vec2 textureCoordinate;
layout(location = 2) in vec4 color;
out vec2 place;
flat out mediump vec4 tint;
void main() {
    vec3 projected = projection * vec3(position, 1.0);
    gl_Position = vec4(projected.xy, 0.0, projected.z);
    place = textureCoordinate;
    tint = color;
}
)";

// Put before each fragment shader. What values holds depends on the shader: the threshold for
// SHAPE, four rows of five for COLOR_MATRIX, deviation and step for BLUR. PICTURE and CELLS do not
// read it.
constexpr auto FRAGMENT_BEGINNING = R"(#version 300 es
precision highp float;
uniform sampler2D picture;
uniform float values[20];
in vec2 place;
flat in mediump vec4 tint;
out mediump vec4 pixel;
)";

// In the order of Batch::Shader.
constexpr const char* FRAGMENT_SHADERS[] = {
    "void main() { pixel = texture(picture, place) * tint; }",

    R"(void main() {   // two cells mix only in the one pixel of the screen in which they meet
        vec2 size = vec2(textureSize(picture, 0));
        vec2 cell = place * size;
        vec2 edge = floor(cell + 0.5);
        cell = edge + clamp((cell - edge) / fwidth(cell), -0.5, 0.5);
        pixel = texture(picture, cell / size) * tint;
    })",

    "void main() { if (texture(picture, place).a <= values[0]) discard; pixel = tint; }",

    R"(void main() {
        vec4 c = texture(picture, place);
        if (c.a > 0.0)
            c.rgb /= c.a;
        vec4 changed;
        for (int row = 0; row < 4; ++row)
            changed[row] = dot(c, vec4(values[row * 5], values[row * 5 + 1], values[row * 5 + 2], values[row * 5 + 3]))
                         + values[row * 5 + 4];
        changed = clamp(changed, 0.0, 1.0);
        pixel = vec4(changed.rgb * changed.a, changed.a) * tint;
    })",

    R"(void main() {   // a bell curve of which the rest beyond three deviations does not matter
        float deviation = values[0];
        int reach = int(ceil(deviation * 3.0));
        vec4 sum = vec4(0.0);
        float weights = 0.0;
        for (int i = -reach; i <= reach; ++i) {
            float weight = exp(-0.5 * float(i * i) / (deviation * deviation));
            sum += texture(picture, place + float(i) * vec2(values[1], values[2])) * weight;
            weights += weight;
        }
        pixel = sum / weights * tint;
    })",
};

unsigned Compile(unsigned kind, const std::string& text) {
    const unsigned shader = glCreateShader(kind);
    const char* const source = text.c_str();
    glShaderSource(shader, 1, &source, nullptr);
    glCompileShader(shader);
    int isCompiled = 0;
    glGetShaderiv(shader, GL_COMPILE_STATUS, &isCompiled);
    if (!isCompiled) {
        std::array<char, 1000> reason{};
        glGetShaderInfoLog(shader, reason.size(), nullptr, reason.data());
        throw std::runtime_error(std::string("The graphics driver refuses a shader: ") + reason.data());
    }
    return shader;
}

unsigned Link(const char* fragmentShader) {
    const unsigned program = glCreateProgram();
    for (const unsigned shader : {Compile(GL_VERTEX_SHADER, VERTEX_SHADER),
                                  Compile(GL_FRAGMENT_SHADER, std::string(FRAGMENT_BEGINNING) + fragmentShader)}) {
        glAttachShader(program, shader);
        glDeleteShader(shader);   // goes with its program
    }
    glLinkProgram(program);
    return program;
}

// A bound sampler overrules the filters and wrapping stored in the texture, so one texture can be
// drawn with different smoothing without being changed.
unsigned MakeSampler(int shrinking, int enlarging) {
    unsigned sampler = 0;
    glGenSamplers(1, &sampler);
    glSamplerParameteri(sampler, GL_TEXTURE_MIN_FILTER, shrinking);
    glSamplerParameteri(sampler, GL_TEXTURE_MAG_FILTER, enlarging);
    glSamplerParameteri(sampler, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glSamplerParameteri(sampler, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    return sampler;
}

// Colors are already multiplied by alpha, hence GL_ONE for the source. Half transparent white
// (0.5) over 0.4 gives 0.5 + 0.4 × 0.5 = 0.7. ERASE ignores the color and keeps only what alpha
// leaves over: alpha 1 clears the pixel.
void SetBlending(BlendMode mode) {
    switch (mode) {
        case BlendMode::NORMAL:
            return glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
        case BlendMode::ERASE:
            return glBlendFunc(GL_ZERO, GL_ONE_MINUS_SRC_ALPHA);
        case BlendMode::ADD:
            return glBlendFunc(GL_ONE, GL_ONE);
    }
}

}   // namespace

Batch::Batch() {
    // OpenGL returns null here when no context is current.
    if (!glGetString(GL_VERSION))
        throw std::runtime_error("Nothing can be drawn without a window");
    for (std::size_t i = 0; i < programs_.size(); ++i) {
        const unsigned name = Link(FRAGMENT_SHADERS[i]);
        programs_[i] = {name, glGetUniformLocation(name, "projection"), glGetUniformLocation(name, "values")};
    }
    // DrawQuads picks by the number of the Smoothing value, so this order has to follow that enum.
    samplers_ = {MakeSampler(GL_NEAREST, GL_NEAREST), MakeSampler(GL_LINEAR, GL_LINEAR),
                 MakeSampler(GL_LINEAR_MIPMAP_LINEAR, GL_LINEAR), MakeSampler(GL_LINEAR, GL_LINEAR)};

    glGenVertexArrays(1, &vertexArray_);
    glBindVertexArray(vertexArray_);
    glGenBuffers(1, &vertexBuffer_);
    glBindBuffer(GL_ARRAY_BUFFER, vertexBuffer_);
    for (const unsigned attribute : {0, 1, 2})
        glEnableVertexAttribArray(attribute);

    // The indices are the same for every batch, so they are made once for the largest: quad 0 uses
    // 0 1 2 0 2 3, quad 1 uses 4 5 6 4 6 7. The last vertex is 65535, the most that 16 bits can
    // hold, so MAXIMUM_VERTICES cannot grow without wider indices.
    std::vector<std::uint16_t> indices;
    for (std::size_t first = 0; first < MAXIMUM_VERTICES; first += 4)
        for (const int corner : {0, 1, 2, 0, 2, 3})
            indices.push_back(std::uint16_t(first + corner));
    glGenBuffers(1, &indexBuffer_);
    // The vertex array remembers this binding, so DrawQuads need not repeat it. It does not
    // remember GL_ARRAY_BUFFER, which is bound again there.
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, indexBuffer_);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, GLsizeiptr(indices.size() * 2), indices.data(), GL_STATIC_DRAW);

    glGenTextures(1, &plainTexture_);
    glBindTexture(GL_TEXTURE_2D, plainTexture_);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, 1, 1, 0, GL_RGBA, GL_UNSIGNED_BYTE, "\xFF\xFF\xFF\xFF");
}

Batch::~Batch() {
    for (const Program& program : programs_)
        glDeleteProgram(program.name);
    glDeleteSamplers(int(samplers_.size()), samplers_.data());
    glDeleteVertexArrays(1, &vertexArray_);
    glDeleteBuffers(1, &vertexBuffer_);
    glDeleteBuffers(1, &indexBuffer_);
    glDeleteTextures(1, &plainTexture_);
}

void Batch::SetTarget(unsigned framebuffer, int width, int height, bool isScreen) {
    if (std::exchange(framebuffer_, framebuffer) != framebuffer)
        AwaitSoftwareDriver();
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    glViewport(0, 0, width, height);
    projection_ = FLAT;
    // Maps pixels to OpenGL's −1 to 1. At a height of 900, y = 0 becomes 1 on the screen, its
    // upper edge, and 900 becomes −1; in a texture y = 0 becomes −1, its first row.
    toDevice_ = {2.0 / width, -1, (isScreen ? -2.0 : 2.0) / height, isScreen ? 1.0 : -1.0};
}

void Batch::UseShapeShader(double threshold) {
    shader_ = Shader::SHAPE;
    values_[0] = float(threshold);
}

void Batch::UseColorMatrixShader(const std::array<float, 20>& rows) {
    shader_ = Shader::COLOR_MATRIX;
    values_ = rows;
}

// The shader samples three deviations to each side: a deviation of 2 reads 13 places. It blurs
// along step only, so a round blur takes a second pass across the first. The deviation must be
// above 0, since the shader divides by its square.
void Batch::UseBlurShader(double deviation, Point step) {
    shader_ = Shader::BLUR;
    values_ = {float(deviation), float(step.x), float(step.y)};
}

/// Each batch goes behind the last one, so that the graphics card may still read that; a full buffer is exchanged.
void Batch::UploadVertices() {
    const std::size_t size = vertices_.size() * sizeof(Vertex);
    // bufferUsed_ starts at BUFFER_SIZE, so the first batch comes through here and creates the
    // storage. Later, asking for new storage leaves the old to the draws that still read it.
    if (bufferUsed_ + size > BUFFER_SIZE) {
        glBufferData(GL_ARRAY_BUFFER, BUFFER_SIZE, nullptr, GL_STREAM_DRAW);
        bufferUsed_ = 0;
    }
    // Unsynchronized means that the driver does not wait for the card. That holds only because
    // this range has not been written since the storage was made. The size is above 0, as Flush
    // returns early without vertices.
    void* const place = glMapBufferRange(GL_ARRAY_BUFFER, GLintptr(bufferUsed_), GLsizeiptr(size),
                                         GL_MAP_WRITE_BIT | GL_MAP_INVALIDATE_RANGE_BIT | GL_MAP_UNSYNCHRONIZED_BIT);
    if (place)
        std::memcpy(place, vertices_.data(), size);
    // Unmapping can fail as well, and then the contents are lost.
    if (!place || !glUnmapBuffer(GL_ARRAY_BUFFER)) {
        bufferUsed_ = BUFFER_SIZE;   // the next batch asks for a new one
        throw std::runtime_error("The graphics card has no room for what is to be drawn");
    }

    // The pointers start at this batch's own place in the buffer, so the shared indices can count
    // from 0 each time.
    const auto at = [&](std::size_t offset) { return reinterpret_cast<const void*>(bufferUsed_ + offset); };
    glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), at(offsetof(Vertex, x)));
    glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, sizeof(Vertex), at(offsetof(Vertex, u)));
    glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, sizeof(Vertex), at(offsetof(Vertex, rgba)));
    bufferUsed_ += size;
}

void Batch::Flush() {
    if (vertices_.empty())
        return;
    try {
        DrawQuads();
    } catch (...) {
        Forget();   // or they would turn up in what is drawn next
        throw;
    }
    Forget();
}

void Batch::DrawQuads() {
    // Cells are a matter of smoothing, not of a Use… call, and apply to plain pictures only; with
    // another shader set, that one is used.
    const bool hasCells = shader_ == Shader::PICTURE && paint_.smoothing == Smoothing::CELLS;
    const Program& program = programs_[std::size_t(hasCells ? Shader::CELLS : shader_)];
    glUseProgram(program.name);
    if (program.values >= 0)
        glUniform1fv(program.values, int(values_.size()), values_.data());

    // Joins the projection with toDevice_ and turns rows into the columns OpenGL expects. The
    // offset is multiplied by the third row, so that it is still whole after the division by w.
    // Flat and 540 wide, x = 270 gives 270 × 2 / 540 − 1 = 0, the middle.
    const auto& [scaleX, offsetX, scaleY, offsetY] = toDevice_;
    std::array<float, 9> columns{};
    for (std::size_t i = 0; i < 3; ++i) {
        columns[i * 3] = float(projection_[i] * scaleX + projection_[6 + i] * offsetX);
        columns[i * 3 + 1] = float(projection_[3 + i] * scaleY + projection_[6 + i] * offsetY);
        columns[i * 3 + 2] = float(projection_[6 + i]);
    }
    glUniformMatrix3fv(program.projection, 1, GL_FALSE, columns.data());

    glEnable(GL_BLEND);
    SetBlending(paint_.blend);
    glBindTexture(GL_TEXTURE_2D, paint_.texture);
    glBindSampler(0, samplers_[std::size_t(paint_.smoothing)]);
    glBindVertexArray(vertexArray_);
    glBindBuffer(GL_ARRAY_BUFFER, vertexBuffer_);
    UploadVertices();
    const auto draw = [this] {
        // Four vertices make six indices: 8 vertices, two quads, draw 12.
        glDrawElements(GL_TRIANGLES, int(vertices_.size() / 4 * 6), GL_UNSIGNED_SHORT, nullptr);
    };
    if (framebuffer_ == 0)
        draw();
    else if (!CardGrants(draw))   // whoever keeps the texture must know that something is missing in it
        throw std::runtime_error("The graphics card does not draw into a texture");
    ++drawCalls;
    quads += int(vertices_.size() / 4);
}

}   // namespace Platform
