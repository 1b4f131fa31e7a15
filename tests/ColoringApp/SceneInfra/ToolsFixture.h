/*
 * Gives tests a loaded scene whose atlas is made of pictures they draw themselves, and helpers to
 * find and tap what is on the stage. Draw() only collects pictures; EnterScene() packs them into
 * one sheet with its description, writes both as files and loads the scene from them. All drawing
 * therefore has to come before EnterScene(). Find() and Tap() then work on the stage by the names
 * of its objects.
 */
#pragma once

#include "ColoringApp/SceneInfra/ColorsPicker.h"
#include "tests/Brastel/FakeAds.h"
#include "tests/Brastel/Finger.h"
#include "tests/Brastel/GameInterface/SmallGame.h"

#include <functional>
#include <map>
#include <memory>
#include <string>

namespace ColoringApp {

/// A scene with an atlas "main", drawn by the test, for the tools around the canvas.
///
///     Draw("home", Bitmap(10, 10, 0xFFFF0000));
///     EnterScene();
class ToolsFixture : public AppFixture {
protected:
    class CanvasScene : public Scene {
    public:
        using Scene::Scene;

    protected:
        std::string CurrentSceneName() const override { return "CanvasScene"; }
    };

    ToolsFixture() {
        video = StartContextWithVideo();
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
    }
    // Taken down in the reverse order of construction: the scene was built on the game, so it goes
    // first.
    ~ToolsFixture() override {
        stage().RemoveChildren();
        scene.reset();
        game.reset();
    }

    // Keeps a copy, so a temporary will do. A name that is already taken keeps its first picture.
    void Draw(const std::string& name, const Bitmap& picture) { pictures_.emplace(name, picture.Clone()); }
    void Draw(const std::vector<std::string>& names) {
        for (const std::string& name : names)
            Draw(name, Bitmap(10, 20, 0xFF808080));
    }

    void EnterScene() {
        WritePictures();
        scene = std::make_unique<CanvasScene>(
            1,
            XmlElement::Parse(
                "<canvas_scene><spritesheets><spritesheet id='main' path='main'/></spritesheets></canvas_scene>"),
            *game, gameInfo());
        bool isLoaded = false;
        scene->Load([&] { isLoaded = true; });
        // The objects can only be added once the atlas is there, and loading ends in a callback.
        RunUntil([&] { return isLoaded; });
        scene->AddSceneObjects();
    }

    /// The topmost object of that name that can be seen.
    DisplayObject* Find(const std::string& name) { return FindIn(stage(), name); }
    void Tap(const std::string& name) {
        DisplayObject* const object = Find(name);
        // A failed ASSERT leaves only this method; the test that called it goes on.
        ASSERT_TRUE(object) << name;
        Tap(object->StageBounds().center());
    }
    void Tap(Point place) { Finger().Down(place).Up(); }

    // Not owned here.
    FakeVideo* video = nullptr;
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<CanvasScene> scene;

private:
    static DisplayObject* FindIn(const Container& container, const std::string& name) {
        // Later children lie on top, so the search runs from the last to the first. A hidden
        // container is skipped with everything in it, so a closed panel counts as not found. An
        // object is compared before its own children are searched.
        for (auto child = container.children().rbegin(); child != container.children().rend(); ++child) {
            if (!(*child)->visible())
                continue;
            if ((*child)->name() == name)
                return child->get();
            if (const auto* const inner = dynamic_cast<const Container*>(child->get()))
                if (DisplayObject* const found = FindIn(*inner, name))
                    return found;
        }
        return nullptr;
    }

    // Lays the pictures side by side in one row, as wide as their sum and as high as the highest:
    // two of 10 by 20 and one of 10 by 10 give a sheet of 30 by 20.
    void WritePictures() {
        int width = 0;
        int height = 0;
        for (const auto& [name, picture] : pictures_) {
            width += picture->width();
            height = std::max(height, picture->height());
        }
        Bitmap sheet(width, height);
        XmlElement atlas = XmlElement::Parse("<atlas/>");
        int x = 0;
        // The same map in the same order as above, so `x` ends exactly at the width of the sheet.
        for (const auto& [name, picture] : pictures_) {
            sheet.Copy(*picture, 0, 0, picture->width(), picture->height(), x, 0);
            atlas.Append("picture")
                .Set("name", name)
                .Set("x", x)
                .Set("y", 0.0)
                .Set("width", picture->width())
                .Set("height", picture->height());
            x += picture->width();
        }
        folder.Write("assets/global/main.png", EncodePng(sheet));
        WriteText("assets/global/main.xml", atlas.ToText());
    }

    std::map<std::string, Ref<Bitmap>> pictures_;
};

}   // namespace ColoringApp
