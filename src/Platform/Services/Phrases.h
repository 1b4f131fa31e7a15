#pragma once

#include <string>

namespace Platform {

/// What the device's own pages say to the family, in one language.
struct Phrases {
    const char* language;
    const char* yes;
    const char* no;
    const char* pictureIsHere;   // the folder and the file follow
    const char* pictureIsLost;   // likewise, but nothing follows for a painting
    const char* sendThis;
    const char* likeTheApp;
    const char* leadsOut;   // an address follows
    const char* isOpenAlready;
    const char* keepsNothing;   // the folder follows
    const char* isDiskFull;
};

/// `Say().yes` is "Ja" to a child who has chosen the German flag.
const Phrases& Say();
/// For whoever speaks before there is an app: "pt-BR" finds "pt", and what we do not speak is English.
const Phrases& SayIn(const std::string& language);

}   // namespace Platform
