// Records as JSON text: one key for each member, by its name and in its order.
//
// What was never set is written as null; whole floats keep ".0"; only what must be escaped is. Reading takes a key by
// its exact name, else ignoring case, passes over unknown keys, and leaves out nothing else: a text that is broken or
// holds a value of the wrong kind reads as null as a whole.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

struct JsonType;  // how one type is written and read

// Known for the types that are listed in JsonRecords_….cpp. A new save list needs a line there.
template <class T>
const JsonType& JsonTypeOf();

std::string WriteJson(const JsonType& type, const void* value);
bool ReadJson(const JsonType& type, void* value, std::string_view json);

namespace MyTool {

template <class T>
std::string ToJSON(const T& o) {
    return WriteJson(JsonTypeOf<T>(), &o);
}

template <class T>
T FromJSON(std::string_view jsonStr) {
    T value{};
    return ReadJson(JsonTypeOf<T>(), &value, jsonStr) ? value : T{};
}

}  // namespace MyTool
