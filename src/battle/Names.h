// What the rules of a battle call things by, beside the names of skills: A::物伤 is an attribute, K::昏迷 a kind of
// state.
#pragma once

#include <cstdint>
#include <string_view>

#include "game/Kinds.h"
#include "game/Names.h"
#include "model/Fwd.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

using A = HShuXingName;
using K = StateType;

enum class Side : uint8_t { 我, 敌 };  // own: rows 5 to 8, enemies: 1 to 4
constexpr Side Other(Side side) { return side == Side::敌 ? Side::我 : Side::敌; }

enum class School : uint8_t { 无, 物, 自然, 冰, 火, 奥, 暗, 神圣, 电 };
constexpr School kSchools[] = {School::物, School::自然, School::冰, School::火, School::奥, School::暗, School::神圣};
constexpr bool CheckIsFaShang(School school) { return school != School::物; }

std::string_view NameOf(School school);  // "" for none
std::string_view NameOf(Side side);
School SchoolOf(std::string_view name);
inline Side SideOf(std::string_view name) { return name == "敌" ? Side::敌 : Side::我; }

// A text that is only ever compared: what an inner cooldown or a counter goes by. It costs a number.
class Key {
public:
    template <size_t size>
    consteval Key(const char (&text)[size]) : number(Number({text, size - 1})) {}  // NOLINT: written as a literal
    constexpr Key(std::string_view text) : number(Number(text)) {}                 // NOLINT
    Key(BeiDong name);                                                             // NOLINT: the same as its text

    bool operator==(const Key&) const = default;

private:
    static constexpr uint64_t Number(std::string_view text) {
        uint64_t number = 14695981039346656037u;
        for (const char c : text) number = (number ^ uint8_t(c)) * 1099511628211u;
        return number;
    }
    uint64_t number;
};
