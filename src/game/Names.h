// What the rules call skills by. A misspelt name does not compile.
//
// The build writes the lists out of content/: a new passive is a line in content/passives*.tsv, and from then on a name
// in the code. Rules are written with the short forms: B::破甲 is a passive, Z::火球术 an active skill, N::流血 the
// name of a state.
//
// Only passives are numbers, since every blow asks for some two hundred of them. Skills and states keep their texts, so
// that their records are those of the whole game.
#pragma once

#include <cstdint>
#include <string_view>

enum class BeiDong : uint16_t {  // passives: talents, sets, affixes, and what changes an active skill
    无,
#define NAME(name, text) name,
#include "game/Passives.def"
#undef NAME
};
// More than there are: how many it is changes with a new one, which must not compile every file.
constexpr size_t kMostBeiDong = 3072;

#define NAME(name, text) inline constexpr std::string_view name = text;
namespace Z {  // active skills
#include "game/Actives.def"
}
namespace N {  // states that skills put on units; those of single rules have their names in the rule
#include "game/States.def"
}
#undef NAME

using B = BeiDong;

std::string_view NameOf(BeiDong name);
BeiDong BeiDongOf(std::string_view name);  // 无 for what no table holds

bool IsTaoZhuang(BeiDong name);  // a set's, which counts from 100 on
