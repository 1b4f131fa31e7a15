#pragma once

#include "Brastel/Animation/Games/Beauty/NailEditor/NailBrush.h"
#include "Brastel/Animation/Games/Beauty/NailEditor/NailTrimmings.h"

namespace Brastel {

enum class NailEditorState : std::uint32_t { Brush, Eraser, Stickers, Patterns };

/// The second half of the editor's work: three buttons, each with its tool and its strip.
class NailPainting {
public:
    explicit NailPainting(NailBench& bench) : bench_(bench), brush_(bench), trimmings_(bench) {}

    void AddColoringButtons();   // and takes the brush
    void NailShown();
    void LeaveNail() { trimmings_.PutBack(); }
    void ShowHintOnManicureToolIfNeeded();   // at a button that the child has never tapped
    void PutAway();

private:
    struct Tool {
        NailEditorState state;
        std::string name;   // in those of its pictures
        Ref<ToggleButton> button;
        Ref<ItemStrip> strip;   // from its first use until the editor is left
        bool wasTapped = false;
    };
    void Select(Tool& tool);
    Ref<ItemStrip> NewStrip(NailEditorState state);

    NailBench& bench_;
    NailBrush brush_;
    NailTrimmings trimmings_;
    std::array<Tool, 3> tools_{Tool{NailEditorState::Brush, "color"}, Tool{NailEditorState::Patterns, "pattern"},
                               Tool{NailEditorState::Stickers, "sticker"}};
    Tool* current_ = nullptr;
    Ref<Container> row_;
};

}   // namespace Brastel
