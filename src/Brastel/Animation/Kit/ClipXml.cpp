/*
 * Builds clips and images from the atlas sheets that an XML element names, and keeps a list of
 * both so that it can dispose of them later. Frames are looked up in the sheets at the moment of
 * the request, so clips are asked for once Load has called back. Unload drops pending callbacks
 * first, then the clips and images, and the sheets last.
 */
#include "Brastel/Animation/Kit/ClipXml.h"

#include "Brastel/GameInterface/GameInfo.h"

#include <ranges>

namespace Brastel {

ClipXml::ClipXml(const XmlElement& xml, std::uint32_t soundSetId)
    : id_(xml.Text("id")), prefix_(xml.Text("prefix")), fps_(xml.Number("fps")) {
    const GlobalGameInfo& context = GameInfo::gloablGameInfo();
    const std::uint32_t count = xml.Unsigned("num_spritesheets", 1);
    for (std::uint32_t sheet = 0; sheet < count; ++sheet)
        sheets_.push_back(std::make_unique<AtlasLoader>(xml.Text("path") + (count > 1 ? std::to_string(sheet) : "")));
    dim_.InitFromXml(xml, context.scaleX(), context.scaleX(), context.stage());
    if (const XmlElement sound = xml.Child("sound")) {
        sound_ = context.soundMngr().AddXmlSound(sound, soundSetId);
        soundFrame_ = sound.Unsigned("sound_image_index");
    }
}

void ClipXml::Load(Callback onLoadComplete) {
    // Callbacks still due from an earlier Load are dropped, so they cannot be mixed with this
    // one's count.
    loading_.Release();
    const Callback countOne = AfterCalls(sheets_.size(), std::move(onLoadComplete));
    // The result is ignored: a sheet that failed counts too, or the caller would wait forever.
    for (const auto& sheet : sheets_)
        sheet->Load(loading_.Bind([countOne](bool) { countOne(); }));
}

// Frames are joined in sheet order, so those of sheet 1 follow those of sheet 0.
Ref<Clip> ClipXml::CreateClip(const std::string& prefix, double fps) {
    std::vector<Ref<Texture>> frames;
    for (const auto& sheet : sheets_)
        for (const Ref<Texture>& frame : sheet->AtlasTextures(prefix.empty() ? prefix_ : prefix))
            frames.push_back(frame);
    if (frames.empty())
        return nullptr;
    const auto clip = Create<Clip>(std::move(frames), fps > 0    ? fps
                                                      : fps_ > 0 ? fps_
                                                                 : Clip::DEFAULT_FRAMES_PER_SECOND);
    dim_.InitDisplayObjectDims(*clip);
    // A clip too short for the sound's frame gets no action: index 3 needs at least four frames.
    if (sound_ != NONE && soundFrame_ < std::uint32_t(clip->frameCount()))
        clip->SetFrameAction(int(soundFrame_),
                             [sound = sound_] { GameInfo::gloablGameInfo().soundMngr().PlaySound(sound); });
    return clips_.emplace_back(clip);
}

Ref<Image> ClipXml::CreateImage(const std::string& name) {
    for (const auto& sheet : sheets_)
        if (const Ref<Texture> texture = sheet->AtlasTextureFromName(name))
            return images_.emplace_back(Create<Image>(texture));
    return nullptr;
}

void ClipXml::DisposeClips() {
    // The list is emptied before any clip is disposed of, newest first.
    const std::vector<Ref<Clip>> clips = std::exchange(clips_, {});
    for (const Ref<Clip>& clip : clips | std::views::reverse) {
        clip->Stop();
        clip->Dispose();
    }
}

void ClipXml::Unload() {
    loading_.Release();
    DisposeClips();
    for (const Ref<Image>& image : std::exchange(images_, {}))
        image->Dispose();
    for (const auto& sheet : sheets_)
        sheet->Unload();
}

}   // namespace Brastel
