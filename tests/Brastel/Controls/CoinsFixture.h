/*
 * Sets up a running app for coin tests and takes it down again. StartGame builds a context with a
 * fake video, then the game, then the utils that are given that game, and creates the counter once
 * the utils are loaded. EndGame undoes this in reverse, so each StartGame needs an EndGame before
 * the next one; the constructor and destructor make the first and last such pair.
 */
#pragma once

#include "../FakeAds.h"
#include "../GameInterface/SmallGame.h"
#include "Brastel/Controls/CoinsCounter.h"
#include "Brastel/GameInterface/GameUtils.h"
#include "Brastel/SceneInfra/Widgets/NumberSprite.h"
#include "Brastel/Utils/Utils.h"
#include "Platform/Services/StandIns.h"

#include <memory>
#include <string>

namespace Brastel {

/// A game with 100 coins to begin with, their pictures, and a counter on the screen.
class CoinsFixture : public AppFixture {
protected:
    explicit CoinsFixture(DeviceFacts facts = {}) : AppFixture(std::move(facts)) {
        // The pictures have to be written before StartGame, whose utils load the spritesheet named
        // coins.
        WriteCoins({"watch_video"});
        StartGame();
    }
    ~CoinsFixture() override { EndGame(); }

    void StartGame(const std::string& settings = "") {
        video = StartContextWithVideo();
        game = std::make_unique<SmallGame>(XmlElement::Parse("<game/>"), gameInfo());
        utils =
            std::make_unique<GameUtils>(XmlElement::Parse("<game_utils><coins spritesheet='coins' initial_value='100' "
                                                          "sound='coin.mp3' decrease_sound='coin.mp3'/>" +
                                                          settings + "</game_utils>"),
                                        gameInfo(), *game);
        bool isLoaded = false;
        utils->Load([&] { isLoaded = true; });
        // Load reports back through a callback that may come some frames later, so the app runs on
        // until it has. The counter is made after that.
        RunUntil([&] { return isLoaded; });
        counter = Create<CoinsCounter>("activities", CoinsCounter::Look{.maxDigits = 5, .digits = {1, 1, 8, 4}});
        stage().AddChild(counter);
    }
    void EndGame() {
        stage().RemoveChildren();
        // The reference to the counter goes first, then the utils, which were built with a
        // reference to the game, and the game itself last.
        counter = nullptr;
        utils.reset();
        game.reset();
        EndContext();
    }
    /// The process ends without a word, and the app is started again.
    void KillAndRestart() {
        KeyValueStore::CloseAll();   // what was not flushed is lost
        EndGame();
        application().animator().Purge();
        KeyValueStore::CloseAll();
        StartGame();
    }
    /// As a scene that is left does it.
    void LeaveScene() {
        stage().RemoveChildren();
        application().animator().Purge();
    }

    std::string Shown() const { return static_cast<NumberSprite*>(counter->FindByClass("NumberSprite"))->value(); }
    void Tap(Point finger) {
        application().TouchBegan(1, finger);
        Run(0.05);
        application().TouchEnded(1, finger);
        Run(0.05);
    }

    FakeVideo* video = nullptr;
    std::unique_ptr<SmallGame> game;
    std::unique_ptr<GameUtils> utils;
    Ref<CoinsCounter> counter;
};

}   // namespace Brastel
