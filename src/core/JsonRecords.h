// Makes the table of each type, once, from the records' own members. For the files JsonRecords_….cpp only.
#pragma once

#include <type_traits>
#include <utility>

#include "core/JsonType.h"
#include "model/Reflect.h"

namespace json_detail {

template <class T>
struct Maker;  // fills the table of T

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
            type.AddField(name, offset, Get<std::remove_cvref_t<decltype(member)>>());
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
