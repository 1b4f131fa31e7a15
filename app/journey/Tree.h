#pragma once

#include "Platform/Display/DisplayObject.h"

/// The object and all in it, a line each and the bottommost first: class, name, texture or text, bounds in pixels.
void PrintTree(const Platform::DisplayObject& object, int depth = 0);
