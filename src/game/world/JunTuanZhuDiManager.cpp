#include "game/world/JunTuanZhuDiManager.h"

#include <algorithm>

#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "game/goods/GoodsCreate.h"
#include "model/JunTuanZhuDi.h"

namespace {
auto& base = currCunDang.currJunTuanZhuDi;
}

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

void JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel(std::string_view jName) {
    const auto building = GetJianZhuModelByJName(jName);
    if (!building || building->JLevel >= building->JLevel_max) return;
    ++building->JLevel;
    Change<&CunDang::currJunTuanZhuDi>();
}

Ref<JianZhuModel> JunTuanZhuDiManager::GetJianZhuModelByJName(std::string_view jName) {
    return base ? base->JList_jianzhu.Find(&JianZhuModel::JName, jName) : nullptr;
}

List<Ref<Goods>> JunTuanZhuDiManager::GetJianZhuShengJiGoodsList(std::string_view jName, int jLevel) {
    const LegionBillRow* bill = tables::legionBills.Find(jName);
    if (!bill) return List<Ref<Goods>>::Empty();
    auto list = GoodsManager::CreateGoodsListByStr(bill->materials, jLevel + 1);
    if (bill->gold > 0) list.insert(list.begin(), GoodsManager::CreateGoodsObjByMoney(bill->gold));
    return list;
}

void JunTuanZhuDiManager::AddNewChuanSongZhen(std::string_view quYuName) {
    if (!base || base->JQuYuName == quYuName || base->JChuanSongQuYuList.Contains(quYuName)) return;
    base->JChuanSongQuYuList.push_back(quYuName);
    Change<&CunDang::currJunTuanZhuDi>();
}

void JunTuanZhuDiManager::DelChuanSongZhen(std::string_view quYuName) {
    if (base && std::erase(base->JChuanSongQuYuList, quYuName) > 0) Change<&CunDang::currJunTuanZhuDi>();
}
