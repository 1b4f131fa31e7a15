/*
 * Lets a ParticleAnimator burst at a quad inside a container and checks where its particle system
 * is placed, whose time it follows and what happens when a file is missing. Loading goes on in the
 * background, so Animate may be called first and takes effect once the files are there. The
 * container is offset and has just one child of its own, which makes wrong coordinates and
 * leftover systems show.
 */
#include "Brastel/Animation/ParticleAnimator.h"

#include "../Fixture.h"
#include "Platform/Display/Quad.h"

namespace Brastel {
namespace {

class ParticleAnimatorTest : public AppFixture {
protected:
    ParticleAnimatorTest() {
        star->SetPosition({100, 200});
        room->SetPosition({7, 7});
        room->AddChild(star);
        stage().AddChild(room);
    }

    Ref<Container> room = Create<Container>();
    Ref<Quad> star = Create<Quad>(40, 20, WHITE);
};

TEST_F(ParticleAnimatorTest, ItLoadsItsFilesAndThenDoesWhatItWasAsked) {
    WritePicture("assets/global/sparkle.png", 8, 8);
    WriteText("assets/global/sparkle.prt", "<particles rate=\"10\"/>");
    const auto sparkle = ParticleAnimator::GenerateParticle("sparkle");
    sparkle->Animate(*star, 0.1, true, false);
    // Changes made while loading are kept; only the next Animate sets the scale again.
    sparkle->ParticleSystem()->SetScale(3);   // while its files are on their way
    RunUntil([&] { return sparkle->ParticleSystem()->particleCount() > 0; });
    EXPECT_EQ(sparkle->ParticleSystem()->scale(), 3);
    EXPECT_EQ(sparkle->ParticleSystem()->parent(), &stage());
    // With true and false the system goes on the stage and takes the star's own position as it is,
    // without the room's offset of 7.
    EXPECT_EQ(sparkle->ParticleSystem()->position(), Point(100, 200));
    sparkle->Animate(*star, 0.1);
    EXPECT_EQ(sparkle->ParticleSystem()->parent(), room.get());
    // By default it joins the star's parent and sits at the star's centre: 100 + 40 / 2 and 200 +
    // 20 / 2.
    EXPECT_EQ(sparkle->ParticleSystem()->position(), Point(120, 210));
    EXPECT_EQ(sparkle->ParticleSystem()->scale(), gameInfo().scale());
    sparkle->Unload();
    EXPECT_EQ(room->childCount(), 1);
}

TEST_F(ParticleAnimatorTest, ItRunsWithTheGameThatGovernsItsTarget) {
    WritePicture("assets/global/sparkle.png", 8, 8);
    WriteText("assets/global/sparkle.prt", "<particles/>");
    const auto game = Create<Animator>();
    // Set on the parent, it also governs the star. This animator is not part of the app's, so Run
    // loads the files but moves no particles.
    room->SetGoverningAnimator(game.get());
    const auto sparkle = ParticleAnimator::GenerateParticle("sparkle");
    sparkle->Animate(*star, 0.01, true);
    RunUntilIdle();
    Run(0.1);
    EXPECT_EQ(sparkle->ParticleSystem()->particleCount(), 0);
    game->AdvanceTime(0.1);
    EXPECT_GT(sparkle->ParticleSystem()->particleCount(), 0);
}

TEST_F(ParticleAnimatorTest, WithoutOneOfItsFilesNothingShowsAndTheGameGoesOn) {
    WritePicture("assets/global/half.png", 8, 8);
    const auto half = ParticleAnimator::GenerateParticle("half");
    // The second round asks again after the load has failed, which must be as harmless as the
    // first.
    for (int burst = 0; burst < 2; ++burst) {
        half->Animate(*star);
        RunUntilIdle();
    }
    EXPECT_EQ(room->childCount(), 1);
    EXPECT_FALSE(errors().empty());

    // Even without its files this gives a system that can be shown, animated and started.
    const Ref<ParticleSystem> nothing = half->InitializeParticleSystem();
    stage().AddChild(nothing);
    application().animator().Add(nothing);
    nothing->Start(1);
    Run(0.1);
}

}   // namespace
}   // namespace Brastel
