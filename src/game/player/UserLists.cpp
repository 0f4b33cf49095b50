#include "game/player/UserLists.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "model/ComModel.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

constexpr size_t kNews = 15, kDeaths = 100, kGatheringMaps = 9;

template <class T>
void Keep(List<T>& list, size_t count) {
    if (list.size() > count) list.erase(list.begin() + ptrdiff_t(count), list.end());
}

bool AsksForNothing() { return User_OtherManager::CheckWorkIsDone("过站的车票"); }
// "风车坡_灰狼": where it lives, and its name.
std::string GetJiPinName() {
    const std::string asked = UserManager::GetUserSetByKey(Setting::深渊献祭要求的随从名称);
    return asked.substr(asked.find('_') + 1);
}

}  // namespace

// --- News ---

void UserManager::AddXiaoXiOne(std::string_view xType, std::string_view xContent) {
    auto& news = Change<&CunDang::list_XiaoXiList>();
    news.insert(news.begin(), New<XiaoXi>({MyTool::GetCurrentTime_shot(), xType, xContent}));
    Keep(news, kNews);
}

// --- Teleport scrolls ---

std::string UserManager::AddChuanSongJuanZhou(std::string_view quyuName, int addCount) {
    auto& scrolls = Change<&CunDang::list_chuansongjuanzhou>();
    auto found = scrolls.Find(&ComModel::Value_string1, quyuName);
    if (addCount < 0 && (found ? found->Value_int : 0) + addCount < 0) return "传送卷轴数量不够";
    if (!found) scrolls.push_back(found = New<ComModel>({.Value_string1 = quyuName}));
    found->Value_int += addCount;
    return "";
}

List<Ref<ComModel>> UserManager::CreateChuanSongJuanZhouByQuYuName(std::string_view quyuName) {
    List<Ref<ComModel>> targets;
    const auto here = Map_BaseManager::CreateQuYuObjByName(quyuName);
    for (const std::string_view name : tables::scrollTargets.Get("")) {
        const auto region = Map_BaseManager::CreateQuYuObjByName(name);
        if (here && region->QMapName == here->QMapName && MapManager::IsWelcome(*region))
            targets.push_back(New<ComModel>({.Value_string1 = region->QMapName, .Value_string2 = region->QName}));
    }
    return targets;
}

// --- Notes ---

Ref<MessageModel> UserManager::GetMessageModelById(std::string_view id) {
    return currCunDang.list_message.Find(&MessageModel::MId, id);
}

void UserManager::AddMessage(std::string_view msgType, std::string_view msg, bool isTypeWeiYi,
                             std::string_view fujiaMsg) {
    auto& notes = Change<&CunDang::list_message>();
    if (isTypeWeiYi) notes.Erase(&MessageModel::MType, msgType);
    notes.push_back(New<MessageModel>({MyTool::CreateGuid(), msgType, msg, MyTool::GetTimeStamp(), fujiaMsg}));
}

void UserManager::UpdateMessage(std::string_view id, std::string_view msg) {
    const auto note = GetMessageModelById(id);
    if (!note) return;
    note->MContent = msg;
    note->MTime = MyTool::GetTimeStamp();
    Change<&CunDang::list_message>();
}

void UserManager::DelMessage(std::string_view id) {
    if (currCunDang.list_message.Erase(&MessageModel::MId, id)) Change<&CunDang::list_message>();
}

// --- Treasure maps ---

std::string UserManager::AddCangBaoTu() {
    auto& spots = Change<&CunDang::list_cangbaotu>();
    const auto region = MapManager::GetSuiJiQuYuNameHasGuaiWu("", spots);
    if (!region) return "";
    spots.push_back(region->QName);
    return spots.back();
}

Action UserManager::ShiYongCangBaoTu(Stack stack) {
    const auto gained = New<Gained>();
    const auto refusal = [] {
        const auto& spots = currCunDang.list_cangbaotu;
        if (int(spots.size()) >= GetMaxCangBaoTuPosition()) return "可用位置已达上限，先去挖了吧！";
        Random dice;  // it only looks whether a place is left
        const Random::Instead trial(dice);
        return MapManager::GetSuiJiQuYuNameHasGuaiWu("", spots) ? "" : "获取藏宝地点失败！";
    };
    return {.goods = {{"藏宝图", 1}},
            .stack = stack,
            .missing = "背包中的藏宝图数量不足！",
            .lastRefusal = refusal,
            .act = [=] { gained->text = AddCangBaoTu(); },
            .gained = gained};
}

void UserManager::DelCangBaoTu(std::string_view quyuName) {
    auto& spots = Change<&CunDang::list_cangbaotu>();
    const auto last = std::find(spots.rbegin(), spots.rend(), quyuName);
    if (last != spots.rend()) spots.erase(std::prev(last.base()));
}

List<Ref<Goods>> UserManager::WaBao(std::string_view quyuName) {
    const auto loot = GoodsManager::GetGoodsListByCangBaoTu();
    DelCangBaoTu(quyuName);
    GoodsManager::AddGoodsList(loot, {.isHuShiGuoLv = false});
    return loot;
}

// --- Automatic gathering ---

void UserManager::ReadAutoCaiJi() {
    CunDangManager::Read<&CunDang::currAutoCaiJiModel>();
    const auto& saved = currCunDang.currAutoCaiJiModel;
    if (saved && saved->List_mapname.size() == kGatheringMaps) return;
    auto& gathering = Change<&CunDang::currAutoCaiJiModel>();
    if (!gathering) gathering = New<AutoCaiJi>({.List_xinxi = List<Text>::Empty()});
    gathering->List_mapname = std::vector<Text>(kGatheringMaps, "");
    gathering->List_quyuname = List<Text>::Empty();
}

// --- The dead ---

void UserManager::AddSiWangLog(std::string_view line) {
    auto& log = Change<&CunDang::list_log_siwang>();
    log.push_back(line);
    if (log.size() > kDeaths) log.erase(log.begin());
}

// --- The abyss ---

Ref<Hero_save> UserManager::GetJiPin() {
    if (AsksForNothing()) return nullptr;
    const auto& heroes = currCunDang.list_HeroSave;
    const auto found = std::ranges::find_if(heroes, [name = GetJiPinName()](const auto& hObj) {
        return hObj->HPinJie == 1 && hObj->HName == name && hObj->HId != currCunDang.currUserObj->UHeroId;
    });
    return found == heroes.end() ? nullptr : *found;
}

Action UserManager::XianJi(const Ref<Hero_save>& hObj) {
    return {.refusal =
                [=] {
                    return hObj || AsksForNothing()
                               ? ""
                               : Str("找不到随从", Tinted(MyTool::GetColorByPinZhi(1), GetJiPinName()));
                },
            .act =
                [=] {
                    if (hObj) HeroManager::DelHeroSave(hObj->HId);
                    const auto dungeons = GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kXiaoXing);
                    SaveUserSet(Setting::深渊献祭当前激活的副本名称, MyTool::RollOneFromList(dungeons));
                }};
}

void UserManager::ChongZhiShenYuanXianJiXuQiu() {
    const auto region = MapManager::GetSuiJiQuYuNameHasGuaiWu("");
    if (!region) return;
    const Text monster = MyTool::RollOneFromList(MapManager::GetGuaiWuNameListByQuYuObj(*region, false));
    SaveUserSet(Setting::深渊献祭要求的随从名称, Str(region->QName, "_", monster));
    SaveUserSet(Setting::深渊献祭当前激活的副本名称, "");
}
