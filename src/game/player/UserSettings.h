// The player's settings of a slot, and other small values: the rows of content/settings.tsv.
#pragma once

#include <compare>
#include <string>
#include <string_view>

#include "model/Fwd.h"

// The build writes the names out of the table: a misspelt one does not compile.
struct Setting {
    constexpr explicit Setting(std::string_view name) : name(name) {}  // for names out of layouts

    auto operator<=>(const Setting&) const = default;

    std::string_view name;

#define NAME(identifier, text) static const Setting identifier;
#include "game/Settings.def"
#undef NAME
};
#define NAME(identifier, text) inline constexpr Setting Setting::identifier{text};
#include "game/Settings.def"
#undef NAME

namespace UserManager {

List<Ref<UserSet>> CreateUserSetListAll();
void ReadUserSetList();
std::string GetUserSetByKey(Setting setting);  // the empty text while no slot is open
int GetUserSetByKey_int(Setting setting);
void SaveUserSet(Setting setting, std::string_view value);
void SetYinLiang(const List<Ref<UserSet>>& settings);  // how loud the game is
// Whether a page's hint for beginners may show: once in each save, for beginners only.
bool CheckXinShouZhiYinChuXian(std::string_view currKey);

}  // namespace UserManager
