#include "core/Json.h"

#include <simdjson.h>

#include <algorithm>
#include <cctype>
#include <charconv>
#include <cmath>
#include <limits>
#include <stdexcept>

#include "core/JsonType.h"
#include "engine/Utf8.h"

namespace {

using Kind = JsonType::Kind;

// --- Writing ---

// What the reader refuses never gets into a file: broken letters become U+FFFD, and a list has nobody missing.
void WriteText(std::string& json, std::string_view text) {
    if (!simdjson::validate_utf8(text)) return WriteText(json, Utf8(Letters(text)));
    json += '"';
    size_t written = 0;
    for (size_t i = 0; i < text.size(); ++i) {
        const auto letter = static_cast<unsigned char>(text[i]);
        if (letter >= ' ' && letter != '"' && letter != '\\') continue;
        json.append(text.substr(written, i - written));
        written = i + 1;
        switch (letter) {
            case '"':
                json += "\\\"";
                break;
            case '\\':
                json += "\\\\";
                break;
            case '\b':
                json += "\\b";
                break;
            case '\f':
                json += "\\f";
                break;
            case '\n':
                json += "\\n";
                break;
            case '\r':
                json += "\\r";
                break;
            case '\t':
                json += "\\t";
                break;
            default:
                json.append("\\u00").append(1, "01"[letter >> 4]).append(1, "0123456789abcdef"[letter & 15]);
        }
    }
    json.append(text.substr(written)).append(1, '"');
}

template <class Number>
void WriteNumber(std::string& json, Number number) {
    if constexpr (std::is_floating_point_v<Number>)
        if (!std::isfinite(number)) number = 0;  // JSON has no word for it, and a file must stay readable
    char digits[64];
    const auto end = std::to_chars(digits, digits + sizeof digits, number).ptr;
    json.append(digits, end);
    if (std::is_floating_point_v<Number> &&
        std::none_of(digits, end, [](char each) { return each == '.' || each == 'e'; }))
        json += ".0";
}

void Write(std::string& json, const JsonType& type, const void* value);

void WriteItem(std::string& json, const JsonType& type, const void* value) {
    if (type.kind == Kind::Ref && type.isNull(value)) throw std::logic_error("a list of records holds none");
    Write(json, type, value);
}

void Write(std::string& json, const JsonType& type, const void* value) {
    switch (type.kind) {
        case Kind::Null:
            json += "null";
            return;
        case Kind::Int:
            return WriteNumber(json, *static_cast<const int*>(value));
        case Kind::Float:
            return WriteNumber(json, *static_cast<const float*>(value));
        case Kind::Double:
            return WriteNumber(json, *static_cast<const double*>(value));
        case Kind::Bool:
            json += *static_cast<const bool*>(value) ? "true" : "false";
            return;
        case Kind::Text: {
            const Text& text = *static_cast<const Text*>(value);
            text.IsNull() ? void(json += "null") : WriteText(json, text);
            return;
        }
        case Kind::Ref:
            type.isNull(value) ? void(json += "null") : Write(json, *type.inner, type.item(value, 0));
            return;
        case Kind::List:
        case Kind::Map: {
            if (type.isNull(value)) {
                json += "null";
                return;
            }
            json += type.kind == Kind::List ? '[' : '{';
            for (size_t i = 0; i < type.count(value); ++i) {
                if (i > 0) json += ',';
                if (type.kind == Kind::Map) {
                    WriteText(json, type.key(value, i));
                    json += ':';
                }
                WriteItem(json, *type.inner, type.item(value, i));
            }
            json += type.kind == Kind::List ? ']' : '}';
            return;
        }
        case Kind::Record: {
            char mark = '{';
            for (const JsonType::Field& field : type.fields) {
                json.append(1, mark).append(1, '"').append(field.name).append("\":");
                Write(json, *field.type, static_cast<const char*>(value) + field.offset);
                mark = ',';
            }
            if (mark == '{') json += '{';
            json += '}';
        }
    }
}

// --- Reading ---

using simdjson::dom::element;

struct WrongKind : std::runtime_error {
    WrongKind() : std::runtime_error("a value of the wrong kind") {}
};

// A whole number may be written as a fraction ("3.0").
int WholeNumber(element json) {
    const double number = json.get_double();
    if (number != std::floor(number) || number < std::numeric_limits<int>::min() ||
        number > std::numeric_limits<int>::max())
        throw WrongKind();
    return int(number);
}

bool IsSameIgnoringCase(std::string_view a, std::string_view b) {
    return std::ranges::equal(
        a, b, {}, [](unsigned char c) { return std::tolower(c); }, [](unsigned char c) { return std::tolower(c); });
}

// Files hold the members in their order, so the one expected next is tried first.
const JsonType::Field* FieldFor(const JsonType& type, std::string_view key, size_t expected) {
    const auto& fields = type.fields;
    if (expected < fields.size() && fields[expected].name == key) return &fields[expected];
    auto found = std::ranges::find(fields, key, &JsonType::Field::name);
    if (found == fields.end())
        found = std::ranges::find_if(fields, [&](const auto& field) { return IsSameIgnoringCase(field.name, key); });
    return found == fields.end() ? nullptr : &*found;
}

void Read(const JsonType& type, void* value, element json);

// A list of records has nobody missing.
void ReadItem(const JsonType& type, void* value, element json) {
    if (type.kind == Kind::Ref && json.is_null()) throw WrongKind();
    Read(type, value, json);
}

void Read(const JsonType& type, void* value, element json) {
    if (json.is_null()) return;  // as the record's own default
    switch (type.kind) {
        case Kind::Null:
            return;
        case Kind::Int:
            *static_cast<int*>(value) = WholeNumber(json);
            return;
        case Kind::Float:
            *static_cast<float*>(value) = float(double(json.get_double()));
            return;
        case Kind::Double:
            *static_cast<double*>(value) = json.get_double();
            return;
        case Kind::Bool:
            *static_cast<bool*>(value) = json.get_bool();
            return;
        case Kind::Text:
            *static_cast<Text*>(value) = std::string_view(json.get_string());
            return;
        case Kind::Ref:
            type.clear(value);
            return Read(*type.inner, type.add(value, ""), json);
        case Kind::List:
            type.clear(value);
            for (const element item : json.get_array()) ReadItem(*type.inner, type.add(value, ""), item);
            return;
        case Kind::Map:
            type.clear(value);
            for (const auto& [key, item] : json.get_object()) ReadItem(*type.inner, type.add(value, key), item);
            return;
        case Kind::Record: {
            size_t place = 0;
            for (const auto& [key, item] : json.get_object())
                if (const JsonType::Field* field = FieldFor(type, key, place++))
                    Read(*field->type, static_cast<char*>(value) + field->offset, item);
        }
    }
}

}  // namespace

void JsonType::AddField(std::string_view name, ptrdiff_t offset, const JsonType& type) {
    fields.push_back({name, size_t(offset), &type});
}

std::string WriteJson(const JsonType& type, const void* value) {
    std::string json;
    Write(json, type, value);
    return json == "null" ? "" : json;
}

bool ReadJson(const JsonType& type, void* value, std::string_view json) {
    try {
        static simdjson::dom::parser parser;
        Read(type, value, parser.parse(json.data(), json.size()));
        return true;
    } catch (const std::exception&) { return false; }
}
