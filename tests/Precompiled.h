// What nearly every test reads, compiled once.
#include "Brastel/Precompiled.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
