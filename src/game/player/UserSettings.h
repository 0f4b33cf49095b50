// Settings: content/settings.tsv holds them all.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace UserManager {

List<Ref<UserSet>> CreateUserSetListAll();
void ReadUserSetList();
std::string GetUserSetByKey(std::string_view key);  // the empty text for an unknown one
int GetUserSetByKey_int(std::string_view key);
void SaveUserSet(std::string_view key, std::string_view value);
void SaveUserSetMore(const OrderedMap<std::string>& values);
OrderedMap<std::string> GetGuoLvDicList();             // what the loot filter goes by
void SetYinLiang(const List<Ref<UserSet>>& settings);  // how loud the game is
// Whether a page's hint for beginners may show: once in each save, for beginners only.
bool CheckXinShouZhiYinChuXian(std::string_view currKey);

}  // namespace UserManager
