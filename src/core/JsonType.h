// The table from which Json.cpp writes and reads a type. Built once for each type, from the record's own members.
#pragma once

#include <string>
#include <type_traits>
#include <utility>
#include <vector>

#include "core/Json.h"
#include "model/Reflect.h"

struct JsonType {
    enum class Kind { Null, Text, Int, Float, Double, Bool, List, Map, Ref, Record };
    struct Field {
        std::string_view name;
        size_t offset;
        const JsonType* type;
    };

    Kind kind;
    std::vector<Field> fields;        // of a record
    const JsonType* inner = nullptr;  // of a list's or map's items, and of what a Ref refers to

    // Lists, maps and references, whatever is in them.
    bool (*isNull)(const void*) = nullptr;
    size_t (*count)(const void*) = nullptr;
    const void* (*item)(const void*, size_t) = nullptr;
    std::string_view (*key)(const void*, size_t) = nullptr;
    void* (*add)(void*, std::string_view key) = nullptr;  // a new item to be filled
    void (*clear)(void*) = nullptr;                       // makes it empty, but set
};

namespace json_detail {

template <class T>
struct Maker;  // fills the table of T

void AddField(JsonType& type, std::string_view name, ptrdiff_t offset, const JsonType& fieldType);

template <class T>
const JsonType& Get() {
    static JsonType type;
    static bool known = false;  // already while it is filled: a record may hold others of its own kind
    if (!std::exchange(known, true)) Maker<T>::Fill(type);
    return type;
}

template <JsonType::Kind kind>
struct Simple {
    static void Fill(JsonType& type) { type.kind = kind; }
};
template <>
struct Maker<Text> : Simple<JsonType::Kind::Text> {};
template <>
struct Maker<int> : Simple<JsonType::Kind::Int> {};
template <>
struct Maker<float> : Simple<JsonType::Kind::Float> {};
template <>
struct Maker<double> : Simple<JsonType::Kind::Double> {};
template <>
struct Maker<bool> : Simple<JsonType::Kind::Bool> {};
template <>
struct Maker<std::nullptr_t> : Simple<JsonType::Kind::Null> {};

template <class T>
requires std::is_enum_v<T>
struct Maker<T> : Simple<JsonType::Kind::Int> {
    static_assert(sizeof(T) == sizeof(int));
};

template <class T>
struct Maker<List<T>> {
    static void Fill(JsonType& type) {
        type.kind = JsonType::Kind::List;
        type.inner = &Get<T>();
        type.isNull = [](const void* list) { return Of(list).IsNull(); };
        type.count = [](const void* list) { return Of(list).size(); };
        type.item = [](const void* list, size_t i) -> const void* { return &Of(list)[i]; };
        type.add = [](void* list, std::string_view) -> void* { return &static_cast<List<T>*>(list)->emplace_back(); };
        type.clear = [](void* list) { *static_cast<List<T>*>(list) = List<T>(std::vector<T>()); };
    }
    static const List<T>& Of(const void* list) { return *static_cast<const List<T>*>(list); }
};

template <class T>
struct Maker<OrderedMap<T>> {
    static void Fill(JsonType& type) {
        type.kind = JsonType::Kind::Map;
        type.inner = &Get<T>();
        type.isNull = [](const void* map) { return Of(map).empty(); };
        type.count = [](const void* map) { return Of(map).size(); };
        type.item = [](const void* map, size_t i) -> const void* { return &(Of(map).begin() + ptrdiff_t(i))->second; };
        type.key = [](const void* map, size_t i) -> std::string_view {
            return (Of(map).begin() + ptrdiff_t(i))->first;
        };
        type.add = [](void* map, std::string_view key) -> void* { return &(*static_cast<OrderedMap<T>*>(map))[key]; };
        type.clear = [](void* map) { static_cast<OrderedMap<T>*>(map)->Clear(); };
    }
    static const OrderedMap<T>& Of(const void* map) { return *static_cast<const OrderedMap<T>*>(map); }
};

template <class T>
struct Maker<Ref<T>> {
    static void Fill(JsonType& type) {
        type.kind = JsonType::Kind::Ref;
        type.inner = &Get<T>();
        type.isNull = [](const void* ref) { return !*static_cast<const Ref<T>*>(ref); };
        type.item = [](const void* ref, size_t) -> const void* { return &**static_cast<const Ref<T>*>(ref); };
        type.add = [](void* ref, std::string_view) -> void* { return &**(static_cast<Ref<T>*>(ref)); };
        type.clear = [](void* ref) { *static_cast<Ref<T>*>(ref) = New<T>(); };
    }
};

template <class T>
requires std::is_aggregate_v<T>
struct Maker<T> {
    static void Fill(JsonType& type) {
        type.kind = JsonType::Kind::Record;
        static const T sample{};
        ForEachField(sample, [&](std::string_view name, const auto& member) {
            const auto offset = reinterpret_cast<const char*>(&member) - reinterpret_cast<const char*>(&sample);
            AddField(type, name, offset, Get<std::remove_cvref_t<decltype(member)>>());
        });
    }
};

}  // namespace json_detail

// In a JsonRecords_….cpp: template const JsonType& JsonTypeOf<List<Ref<Goods>>>();
template <class T>
const JsonType& JsonTypeOf() {
    return json_detail::Get<T>();
}

// Big records that others hold are compiled once, not in every file of types.
extern template const JsonType& json_detail::Get<Goods>();  // in JsonRecords_Goods.cpp
extern template const JsonType& json_detail::Get<Hero>();   // in JsonRecords_Heroes.cpp
