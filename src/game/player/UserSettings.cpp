#include "game/player/UserSettings.h"

#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "model/User.h"

namespace {

auto& settings = currCunDang.list_UserSet;

Ref<UserSet> Find(std::string_view key) { return settings.Find(&UserSet::UKey, key); }

constexpr Setting kLoudness[] = {Setting::游戏音乐, Setting::游戏音效};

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

std::string UserManager::GetUserSetByKey(Setting setting) {
    const auto found = Find(setting.name);
    return found ? found->UValue : "";
}
int UserManager::GetUserSetByKey_int(Setting setting) { return MyTool::TryConvertToInt(GetUserSetByKey(setting)); }

void UserManager::SaveUserSet(Setting setting, std::string_view value) {
    Find(setting.name)->UValue = value;
    Change<&CunDang::list_UserSet>();
}

void UserManager::SetYinLiang(const List<Ref<UserSet>>& settings) {
    for (int kind = 0; kind < 2; ++kind)
        if (const auto setting = settings.Find(&UserSet::UKey, kLoudness[kind].name))
            AudioManager::SetYinLiang(MyTool::TryConvertToInt(setting->UValue), kind);
}

bool UserManager::CheckXinShouZhiYinChuXian(std::string_view currKey) {
    const auto& user = currCunDang.currUserObj;
    if ((user && user->ULevel_jindu > 9) || GetUserSetByKey(Setting::是否显示新手说明) == "关闭") return false;
    return ++currCunDang.dic_xinshouzhiyincount[currKey] == 1;
}
