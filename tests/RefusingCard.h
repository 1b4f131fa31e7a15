#pragma once

/// A graphics card that refuses one request: for memory, for a drawing into a texture, or for a picture back.
///
///     const RefusingCard card(3);      // the fourth from now on
///     Paint();
///     EXPECT_TRUE(card.hasRefused());
class RefusingCard {
public:
    explicit RefusingCard(int granted);
    RefusingCard(const RefusingCard&) = delete;
    ~RefusingCard();

    bool hasRefused() const;
};
