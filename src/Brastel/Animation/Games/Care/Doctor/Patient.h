#pragma once

#include "Brastel/Animation/MiniGame/MiniGame.h"

namespace Brastel {

/// The teddy who holds out his paw, and all that lies on it: the open seam, jam, fluff and laces. He zooms as a whole.
class Patient {
public:
    using Images = std::vector<Ref<Image>>;
    Patient(Visit& visit, GameAtlas& atlas, const Rectangle& place);

    void ZoomIn(double seconds, Callback onZoomed);
    void ZoomOut(double seconds);
    void Giggle(double seconds);

    const Image& wound() const { return *wound_; }
    double woundScale() const { return woundScale_; }
    const Images& bloodSpots() const { return bloodImages_; }
    Images AddGerms();
    Images AddOpenStitches();
    Ref<Image> AddStitch(std::string_view texture, int stitch);

private:
    Ref<Image> AddAtWound(std::string_view texture, Point offset, double scale);
    void AddBloodSpots();
    void ShowFace(std::string_view texture, double seconds);

    Visit& visit_;
    GameAtlas& atlas_;
    Ref<Container> handSprite_ = Create<Container>();
    Ref<Image> face_;
    CallId faceEnd_ = NO_CALL;
    Point restingPlace_;
    Point woundPlace_;
    double woundScale_ = 1;   // the unit of all that lies on the paw
    Ref<Image> wound_;
    Images bloodImages_;
};

}   // namespace Brastel
