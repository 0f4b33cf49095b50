// The table from which Json.cpp writes and reads a type.
#pragma once

#include <cstddef>
#include <string_view>
#include <vector>

#include "core/Json.h"

struct JsonType {
    enum class Kind { Null, Text, Int, Float, Double, Bool, List, Map, Ref, Record };
    struct Field {
        std::string_view name;
        size_t offset;
        const JsonType* type;
    };

    Kind kind;
    std::vector<Field> fields;  // of a record
    void AddField(std::string_view name, ptrdiff_t offset, const JsonType& type);
    const JsonType* inner = nullptr;  // of a list's or map's items, and of what a Ref refers to

    // Lists, maps and references, whatever is in them.
    bool (*isNull)(const void*) = nullptr;
    size_t (*count)(const void*) = nullptr;
    const void* (*item)(const void*, size_t) = nullptr;
    std::string_view (*key)(const void*, size_t) = nullptr;
    void* (*add)(void*, std::string_view key) = nullptr;  // a new item to be filled
    void (*clear)(void*) = nullptr;                       // makes it empty, but set
};
