/*
 * Converts values between their kinds and to and from JSON text. Reading parses the text into the
 * library's tree, which ReadJson then rebuilds as nested Values; writing takes the opposite way
 * through WriteJson. Asking for a value as another kind leaves it unchanged, but the non-const
 * items() and members() replace content of a different kind. JSON numbers are kept as doubles, so
 * integers beyond 2^53 may be rounded.
 */
#include "Platform/Core/Value.h"

#include "Platform/Core/Xml.h"

#include <nlohmann/json.hpp>

#include <algorithm>
#include <cmath>
#include <limits>
#include <stdexcept>

namespace Platform {

namespace {

using Json = nlohmann::json;

// 2^53: up to here a double holds each integer exactly.
constexpr double LARGEST_EXACT_INTEGER = 9007199254740992;

// NaN fails the comparison with itself and infinity fails the limit, so neither reaches the
// integer cast in WriteJson.
bool isWhole(double number) {
    return number == std::trunc(number) && std::abs(number) <= LARGEST_EXACT_INTEGER;
}

template <class Integer>
Integer Clamp(double number) {
    using Limits = std::numeric_limits<Integer>;
    // NaN has to be sorted out first, because clamp would let it through and its conversion to an
    // integer is undefined. Clamping comes before the cast for the same reason: 3e9 as a signed
    // 32-bit integer becomes 2147483647.
    return std::isnan(number) ? 0 : Integer(std::clamp(number, double(Limits::min()), double(Limits::max())));
}

Value ReadJson(const Json& json, int depth = 0) {
    constexpr int DEEPEST = 200;   // a text of brackets alone would exhaust the stack
    // The outermost value has depth 0, so 201 lists within one another still pass. This exception
    // is no Json::exception and leaves FromJson unchanged.
    if (depth > DEEPEST)
        throw std::runtime_error("JSON text not understood: too many lists within lists");
    switch (json.type()) {
        case Json::value_t::boolean:
            return json.get<bool>();
        case Json::value_t::number_integer:
        case Json::value_t::number_unsigned:
        case Json::value_t::number_float:
            return json.get<double>();
        case Json::value_t::string:
            return json.get<std::string>();
        case Json::value_t::array: {
            Value::Items items;
            for (const Json& item : json)
                items.push_back(ReadJson(item, depth + 1));
            return Value::List(std::move(items));
        }
        case Json::value_t::object: {
            Value::Members members;
            for (const auto& [name, member] : json.items())
                members.emplace(name, ReadJson(member, depth + 1));
            return Value::Record(std::move(members));
        }
        // JSON null ends up here and becomes the none value.
        default:
            return nullptr;
    }
}

Json WriteJson(const Value& value) {
    if (value.isFlag())
        return value.AsFlag();
    if (value.isNumber()) {
        const double number = value.AsNumber();
        // Whole numbers go out as integers, so 4 is written as 4 and not 4.0. NaN and infinity
        // stay doubles, which the library writes as null.
        return isWhole(number) ? Json(std::int64_t(number)) : Json(number);
    }
    if (value.isText())
        return value.AsText();
    if (value.isList()) {
        Json list = Json::array();
        for (const Value& item : value.items())
            list.push_back(WriteJson(item));
        return list;
    }
    if (value.isRecord()) {
        Json record = Json::object();
        for (const auto& [name, member] : value.members())
            record[name] = WriteJson(member);
        return record;
    }
    return nullptr;
}

}   // namespace

Value Value::List(Items items) {
    Value list;
    list.content_ = std::move(items);
    return list;
}

Value Value::Record(Members members) {
    Value record;
    record.content_ = std::move(members);
    return record;
}

bool Value::AsFlag() const {
    if (const bool* flag = std::get_if<bool>(&content_))
        return *flag;
    if (isNumber())
        return AsNumber() != 0;
    // Only the exact text "true" counts: "1" is false as a flag, although it reads as the number
    // 1.
    return isText() && AsText() == "true";
}

double Value::AsNumber() const {
    if (const double* number = std::get_if<double>(&content_))
        return *number;
    if (const std::string* text = std::get_if<std::string>(&content_))
        return ReadNumber(*text);
    return isFlag() && AsFlag() ? 1 : 0;
}

std::int32_t Value::AsInteger() const {
    return Clamp<std::int32_t>(AsNumber());
}

std::uint32_t Value::AsUnsigned() const {
    return Clamp<std::uint32_t>(AsNumber());
}

std::string Value::AsText() const {
    if (const std::string* text = std::get_if<std::string>(&content_))
        return *text;
    // A flag gives "true" or "false" and the number 4 gives "4". None, lists and records give an
    // empty text.
    return isFlag() || isNumber() ? ToJson() : "";
}

Value::Items& Value::items() {
    if (!isList())
        content_ = Items();
    return std::get<Items>(content_);
}

const Value::Items& Value::items() const {
    // One shared empty list, so that a reference can be returned even when this value holds no
    // list.
    static const Items NOTHING;
    const Items* items = std::get_if<Items>(&content_);
    return items ? *items : NOTHING;
}

Value::Members& Value::members() {
    if (!isRecord())
        content_ = Members();
    return std::get<Members>(content_);
}

const Value::Members& Value::members() const {
    static const Members NOTHING;
    const Members* members = std::get_if<Members>(&content_);
    return members ? *members : NOTHING;
}

bool Value::Has(std::string_view member) const {
    return members().contains(member);
}

const Value& Value::Get(std::string_view member) const {
    // A miss returns a reference to a shared none value, so lookups can be chained:
    // Get("a").Get("b") is none when "a" is missing. A hit refers into this value's own map and
    // lasts only as long as that entry.
    static const Value NONE_SUCH;
    const auto found = members().find(member);
    return found == members().end() ? NONE_SUCH : found->second;
}

Value Value::FromJson(std::string_view text) {
    try {
        return ReadJson(Json::parse(text));
    } catch (const Json::exception& fault) {
        throw std::runtime_error(std::string("JSON text not understood: ") + fault.what());
    }
}

std::string Value::ToJson() const {
    // A text that is no UTF-8 loses its broken letters, not the whole store it lies in.
    return WriteJson(*this).dump(-1, ' ', false, Json::error_handler_t::replace);
}

}   // namespace Platform
