#include "game/player/UserSettings.h"

#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "model/User.h"

namespace {

auto& settings = currCunDang.list_UserSet;

Ref<UserSet> Find(std::string_view key) { return settings.Find(&UserSet::UKey, key); }

constexpr const char* kLoudness[] = {"游戏音乐", "游戏音效"};

}  // namespace

List<Ref<UserSet>> UserManager::CreateUserSetListAll() {
    List<Ref<UserSet>> list;
    for (const SettingRow& row : tables::settings.Rows())
        list.push_back(New<UserSet>({.UKey = row.name, .UValue = row.value, .UDesc = row.desc}));
    return list;
}

void UserManager::ReadUserSetList() {
    CunDangManager::Read<&CunDang::list_UserSet>();
    const bool isNew = settings.IsNull();
    for (const auto& setting : CreateUserSetListAll())
        if (!Find(setting->UKey)) settings.push_back(setting);
    if (isNew) Change<&CunDang::list_UserSet>();
}

std::string UserManager::GetUserSetByKey(std::string_view key) {
    const auto setting = Find(key);
    return setting ? setting->UValue : "";
}
int UserManager::GetUserSetByKey_int(std::string_view key) { return MyTool::TryConvertToInt(GetUserSetByKey(key)); }

void UserManager::SaveUserSet(std::string_view key, std::string_view value) {
    const auto setting = Find(key);
    if (!setting) return;
    setting->UValue = value;
    Change<&CunDang::list_UserSet>();
}

void UserManager::SaveUserSetMore(const OrderedMap<std::string>& values) {
    for (const auto& [key, value] : values) SaveUserSet(key, value);
}

OrderedMap<std::string> UserManager::GetGuoLvDicList() {
    constexpr const char* keys[] = {"是否获取杂物",         "是否获取白色装备",   "过滤不作用于套装",
                                    "过滤不作用于坐骑",     "过滤不作用于副手",   "过滤不作用于特殊物品",
                                    "食物自动转换为军粮",   "获取装备的最低等级", "获取装备的最低品阶",
                                    "获取装备的最低极品值", "获取物品的最低等级", "获取物品的最低品阶",
                                    "是否拾取包裹"};
    OrderedMap<std::string> filter;
    for (const char* key : keys) filter[key] = GetUserSetByKey(key);
    return filter;
}

void UserManager::SetYinLiang(const List<Ref<UserSet>>& settings) {
    for (int kind = 0; kind < 2; ++kind)
        if (const auto setting = settings.Find(&UserSet::UKey, kLoudness[kind]))
            AudioManager::SetYinLiang(MyTool::TryConvertToInt(setting->UValue), kind);
}

bool UserManager::CheckXinShouZhiYinChuXian(std::string_view currKey) {
    const auto& user = currCunDang.currUserObj;
    if ((user && user->ULevel_jindu > 9) || GetUserSetByKey("是否显示新手说明") == "关闭") return false;
    constexpr const char* kSeen = "看过的新手说明";
    const std::string seen = GetUserSetByKey(kSeen);
    if (MyTool::GetStringListByStr(seen).Contains(currKey)) return false;
    SaveUserSet(kSeen, Str(seen, seen.empty() ? "" : ",", currKey));
    return true;
}
