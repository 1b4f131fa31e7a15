#pragma once

#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <variant>
#include <vector>

namespace Platform {

/// What a key-value store or a JSON text can hold.
///
/// Reading as another kind converts: a missing number is 0, a missing flag false, a missing text empty.
/// The Boolean true and the text "true" stay different values.
///
///     Value progress = Value::List();
///     progress.items().push_back(Value::Record({{"index", 4}, {"color", 0xFF00FF}}));
class Value {
public:
    using Items = std::vector<Value>;
    using Members = std::map<std::string, Value, std::less<>>;

    Value() = default;   // none; as a stored value it still counts as present
    Value(std::nullptr_t) {}
    Value(bool flag) : content_(flag) {}
    Value(int number) : content_(double(number)) {}
    Value(std::uint32_t number) : content_(double(number)) {}
    Value(std::int64_t number) : content_(double(number)) {}
    Value(double number) : content_(number) {}
    Value(const char* text) : content_(std::string(text)) {}
    Value(std::string text) : content_(std::move(text)) {}
    static Value List(Items items = {});
    static Value Record(Members members = {});

    bool isNone() const { return std::holds_alternative<std::nullptr_t>(content_); }
    bool isFlag() const { return std::holds_alternative<bool>(content_); }
    bool isNumber() const { return std::holds_alternative<double>(content_); }
    bool isText() const { return std::holds_alternative<std::string>(content_); }
    bool isList() const { return std::holds_alternative<Items>(content_); }
    bool isRecord() const { return std::holds_alternative<Members>(content_); }

    bool AsFlag() const;
    double AsNumber() const;
    std::int32_t AsInteger() const;     // towards 0, clamped
    std::uint32_t AsUnsigned() const;   // towards 0, clamped to 0 … 4294967295
    std::string AsText() const;

    Items& items();               // turns anything else into an empty list
    const Items& items() const;   // empty when it is no list
    Members& members();           // likewise
    const Members& members() const;
    bool Has(std::string_view member) const;
    const Value& Get(std::string_view member) const;   // none when it has no such member

    bool operator==(const Value&) const = default;

    /// Throws std::runtime_error that names the place of the fault.
    static Value FromJson(std::string_view text);
    std::string ToJson() const;

private:
    std::variant<std::nullptr_t, bool, double, std::string, Items, Members> content_ = nullptr;
};

}   // namespace Platform
