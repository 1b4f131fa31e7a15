#pragma once

#include "Phone.h"

#include <functional>
#include <string>

/// Measures one visit to a game or scene, from home and back, and prints a line for `bench/games`:
///
///     figures frog 0.41 3.20 11.8 0.21 96 0.4
///
/// They are the update of 99 % of its steps and of the longest, in ms; the median frame, in ms; the seconds until its
/// first screen; the peak of memory above an empty window, and what was not given back, in MB.
/// Steps count only while the app is there and in front.
void MeasureVisit(Phone& phone, const std::string& name, const std::function<void()>& enter,
                  const std::function<void()>& stay);

/// Lets that time pass, draws every step of it, and prints how long they took.
void MeasureMoment(Phone& phone, const std::string& name, double seconds);
