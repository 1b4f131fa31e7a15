// What nearly every unit of the app reads, compiled once. Sources still include what they use.
#include "Platform/Animation/Tween.h"
#include "Platform/Core/Errors.h"
#include "Platform/Core/Value.h"
#include "Platform/Core/Xml.h"
#include "Platform/Device/Application.h"
#include "Platform/Display/Image.h"

#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <deque>
#include <filesystem>
#include <map>
#include <numeric>
#include <optional>
#include <ranges>
#include <set>
#include <span>
#include <sstream>
#include <stdexcept>
#include <variant>
