#include "game/world/JunTuanZhuDiManager.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"

namespace {

auto& base = currCunDang.currJunTuanZhuDi;
constexpr const char* kShort = "所需要材料不足！";

Action PriceOf(std::string_view jName, int jLevel) {
    Action price{.stack = Stack::First, .poor = kShort, .missing = kShort};
    for (const auto& need : JunTuanZhuDiManager::GetJianZhuShengJiGoodsList(jName, jLevel))
        if (need->GName == "金币") price.gold = need->GCount;
        else price.goods[need->GName] = need->GCount;
    return price;
}

}  // namespace

void JunTuanZhuDiManager::ReadJunTuanZhuDiObj() {
    CunDangManager::Read<&CunDang::currJunTuanZhuDi>();
    if (!base) return;
    auto buildings = CreateJunTuanZhuDiJianZhuListAll();
    for (const auto& building : buildings)
        if (const auto stored = GetJianZhuModelByJName(building->JName))
            building->JLevel = std::min(stored->JLevel, building->JLevel_max);
    base->JList_jianzhu = buildings;
}

List<Ref<JianZhuModel>> JunTuanZhuDiManager::CreateJunTuanZhuDiJianZhuListAll() {
    List<Ref<JianZhuModel>> buildings;
    for (const LegionBuildingRow& row : tables::legionBuildings.Rows())
        buildings.push_back(New<JianZhuModel>({row.name, row.picture, row.level, row.most, row.desc}));
    return buildings;
}

void JunTuanZhuDiManager::CreateJunTuanZhuDiObj(std::string_view quYuName) {
    base = New<JunTuanZhuDi>({quYuName, List<Text>::Empty(), CreateJunTuanZhuDiJianZhuListAll()});
    Change<&CunDang::currJunTuanZhuDi>();
}

void JunTuanZhuDiManager::ChangeJunTuanZHuDiQuYu(std::string_view quYuName) {
    if (!base) return;
    base->JQuYuName = quYuName;
    Change<&CunDang::currJunTuanZhuDi>();
}

Action JunTuanZhuDiManager::CreateJunTuanZhuDi(const Goods& xuKe, std::string_view quYuName) {
    return {.pieces = {{xuKe.GId, 1}},
            .refusal = [name = Text(quYuName)] { return HasZhuDi(name) ? "当前区域已经拥有军团驻地" : ""; },
            .act =
                [name = Text(quYuName)] {
                    if (base) ChangeJunTuanZHuDiQuYu(name);
                    else CreateJunTuanZhuDiObj(name);
                }};
}

void JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel(std::string_view jName) {
    const auto building = GetJianZhuModelByJName(jName);
    if (!building || building->JLevel >= building->JLevel_max) return;
    ++building->JLevel;
    Change<&CunDang::currJunTuanZhuDi>();
}

Ref<JianZhuModel> JunTuanZhuDiManager::GetJianZhuModelByJName(std::string_view jName) {
    return base ? base->JList_jianzhu.Find(&JianZhuModel::JName, jName) : nullptr;
}

int JunTuanZhuDiManager::GetJianZhuLevel(std::string_view jName) {
    const auto building = GetJianZhuModelByJName(jName);
    return building ? building->JLevel : 0;
}

bool JunTuanZhuDiManager::HasZhuDi(std::string_view quYuName) { return base && base->JQuYuName == quYuName; }

List<Ref<Goods>> JunTuanZhuDiManager::GetJianZhuShengJiGoodsList(std::string_view jName, int jLevel) {
    const LegionBillRow* bill = tables::legionBills.Find(jName);
    if (!bill) return List<Ref<Goods>>::Empty();
    auto list = GoodsManager::CreateGoodsListByStr(bill->materials, jLevel + 1);
    if (bill->gold > 0) list.insert(list.begin(), GoodsManager::CreateGoodsObjByMoney(bill->gold));
    return list;
}

Action JunTuanZhuDiManager::ShengJi(std::string_view jName) {
    const int level = GetJianZhuLevel(jName);
    Action work = PriceOf(jName, level);
    work.refusal = [=, name = Text(jName)] {
        const auto now = GetJianZhuModelByJName(name);
        return !now || now->JLevel != level || level >= now->JLevel_max ? Str(name, "现在不能升级！") : "";
    };
    work.act = [name = Text(jName)] { AddJunTuanZhuDiJianZhuLevel(name); };
    return work;
}

// --- The smithy's craft ---

int JunTuanZhuDiManager::GetGongYi() { return UserManager::GetUserSetByKey_int(Setting::铁匠铺工艺等级); }

Action JunTuanZhuDiManager::GaiLiangGongYi() {
    const int next = GetGongYi() + 1;
    return {.goods = {{"首领之血", 4 * next}, {"异变之石", 2 * next}, {"高级蓝色宝石", next}, {"高级绿色宝石", next}},
            .stack = Stack::First,
            .missing = kShort,
            .refusal =
                [=] {
                    const bool isNext = next == GetGongYi() + 1;
                    return isNext && next <= GetJianZhuLevel("军团铁匠铺") ? "" : "先升级军团铁匠铺吧！";
                },
            .act = [=] { UserManager::SaveUserSet(Setting::铁匠铺工艺等级, Str(next)); }};
}

// --- Arrays in the open ---

int JunTuanZhuDiManager::GetChuanSongZhenMax() {
    constexpr int kLevels = 2;  // of the array at the base, for each of them
    return GetJianZhuLevel("军团传送阵") / kLevels;
}

std::string JunTuanZhuDiManager::CheckChuanSongZhen(std::string_view quYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    if (!base || !region || region->QCityLevel > 0) return "不能在城镇中建立传送点！";
    const bool isTaken = HasZhuDi(quYuName) || base->JChuanSongQuYuList.Contains(quYuName);
    return isTaken ? "所建立的区域已经拥有传送点！" : "";
}

Action JunTuanZhuDiManager::JianChuanSongZhen(std::string_view quYuName) {
    Action work = PriceOf("野外传送阵", 1);
    work.refusal = [name = Text(quYuName)] { return CheckChuanSongZhen(name); };
    work.act = [name = Text(quYuName)] { AddNewChuanSongZhen(name); };
    return work;
}

void JunTuanZhuDiManager::AddNewChuanSongZhen(std::string_view quYuName) {
    if (!base || HasZhuDi(quYuName) || base->JChuanSongQuYuList.Contains(quYuName)) return;
    base->JChuanSongQuYuList.push_back(quYuName);
    Change<&CunDang::currJunTuanZhuDi>();
}

void JunTuanZhuDiManager::DelChuanSongZhen(std::string_view quYuName) {
    if (base && std::erase(base->JChuanSongQuYuList, quYuName) > 0) Change<&CunDang::currJunTuanZhuDi>();
}
