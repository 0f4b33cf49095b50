// What the rules call things by. A misspelt name does not compile.
//
// The build writes the lists out of content/: a new passive is a line in content/passives*.tsv, and from then on a name
// in the code. Rules are written with the short forms: B::破甲 is a passive, Z::火球术 an active skill, N::流血 the
// name of a state, K::昏迷 a kind of state, A::物伤 an attribute.
//
// Only passives are numbers, since every blow asks for some two hundred of them. Skills and states keep their texts, so
// that their records are those of the whole game.
#pragma once

#include <cstdint>
#include <string_view>

#include "game/Kinds.h"
#include "model/Fwd.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

enum class BeiDong : uint16_t {  // passives: talents, sets, affixes, and what changes an active skill
    无,
#define NAME(name, text) name,
#include "battle/Passives.def"
#undef NAME
};
// More than there are: how many it is changes with a new one, which must not compile every file.
constexpr size_t kMostBeiDong = 3072;

#define NAME(name, text) inline constexpr std::string_view name = text;
namespace Z {  // active skills
#include "battle/Actives.def"
}
namespace N {  // states that skills put on units; those of single rules have their names in the rule
#include "battle/States.def"
}
#undef NAME

using A = HShuXingName;
using B = BeiDong;
using K = StateType;

enum class Side : uint8_t { 我, 敌 };  // own: rows 5 to 8, enemies: 1 to 4
constexpr Side Other(Side side) { return side == Side::敌 ? Side::我 : Side::敌; }

enum class School : uint8_t { 无, 物, 自然, 冰, 火, 奥, 暗, 神圣, 电 };
constexpr School kSchools[] = {School::物, School::自然, School::冰, School::火, School::奥, School::暗, School::神圣};
constexpr bool CheckIsFaShang(School school) { return school != School::物; }

std::string_view NameOf(BeiDong name);
std::string_view NameOf(School school);  // "" for none
std::string_view NameOf(Side side);
BeiDong BeiDongOf(std::string_view name);  // 无 for what no table holds
School SchoolOf(std::string_view name);
inline Side SideOf(std::string_view name) { return name == "敌" ? Side::敌 : Side::我; }

bool IsTaoZhuang(BeiDong name);  // a set's, which counts from 100 on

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
