// What a region holds: its monsters, people, buildings, dungeons and resources.
#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "model/FireFangAn.h"
#include "model/GuanQia.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

const Table<PlaceRow> tables::places("places", {Key<&PlaceRow::region>("region", "regions"),
                                                Names<&PlaceRow::buildings>("buildings", "buildings"),
                                                Col<&PlaceRow::resources>("resources"),
                                                Names<&PlaceRow::camps>("camps", "camps")});
const Table<MonsterRow> tables::camps("camps", {Group<&MonsterRow::camp>("camp"),
                                                Names<&MonsterRow::models>("models", "heroes|variants"),
                                                Col<&MonsterRow::names>("names"), Col<&MonsterRow::face>("face"),
                                                Names<&MonsterRow::region>("region", "regions"),
                                                Number<&MonsterRow::share>("share", 0.1f, 1)});
const Table<ResidentRow> tables::residents("residents",
                                           {Group<&ResidentRow::region>("region", "regions"),
                                            Col<&ResidentRow::name>("name"), Col<&ResidentRow::face>("face"),
                                            Names<&ResidentRow::building>("building", "rooms")});
const Table<ServiceRow> tables::services(
    "services", {Key<&ServiceRow::name>("name"), Choice<&ServiceRow::mark>("mark", "马商|声望|兑换|售卖"),
                 Choice<&ServiceRow::service>("service", "卖坐骑|卖货物|赌装备|收礼盒|收芯片|深渊献祭|军需|换货"),
                 Col<&ServiceRow::shop>("shop"), Names<&ServiceRow::goods>("goods", "goods"),
                 Number<&ServiceRow::price>("price", 1)});
const Table<WelcomeRow> tables::welcomes("welcomes",
                                         {Key<&WelcomeRow::map>("map", "maps"), Col<&WelcomeRow::inn>("inn"),
                                          Col<&WelcomeRow::smithy>("smithy")});
const Table<VisitorRow> tables::visitors("visitors",
                                         {Group<&VisitorRow::region>("region", "regions"),
                                          Col<&VisitorRow::name>("name"), Col<&VisitorRow::face>("face"),
                                          Col<&VisitorRow::after>("after"), Col<&VisitorRow::until>("until"),
                                          Col<&VisitorRow::company>("company")});

namespace {

// --- Monsters ---

// "强盗,强盗弓手" and "磨坊窃贼,撬窗的": "强盗|强盗弓手_磨坊窃贼|撬窗的"
std::string GroupText(const MonsterRow& row) {
    std::string text = Str(row.models, "_", row.names);
    std::ranges::replace(text, ',', '|');
    const Text face = row.Face();
    return face.empty() ? text : Str(text, "_", face);
}

// "灰背狼_3", with a difficulty bonus and a side "守桥哨兵_3+2联盟".
Ref<GuaiWuFenBuModel> Camp(std::string_view entry, std::string_view region) {
    const std::string_view name = entry.substr(0, entry.find('_'));
    std::string_view marks = entry.substr(std::min(name.size() + 1, entry.size()));
    const auto number = [&marks](size_t length) {
        const int value = MyTool::TryConvertToInt(marks.substr(0, length));
        marks.remove_prefix(std::min(length, marks.size()));
        return value;
    };
    auto camp = New<GuaiWuFenBuModel>({.JuJiDianName = name, .GuiMo = number(1)});
    if (marks.starts_with('+')) camp->NanJuJiaCheng = number(2);
    if (!marks.empty()) camp->ZhenYing = marks;
    for (const MonsterRow& row : tables::camps.FindAll(name))
        if (row.region.empty() || row.region == region) camp->GuaiDuiStrList.push_back(GroupText(row));
    return camp;
}

// --- Visitors ---

bool IsDone(std::string_view work) {
    return currCunDang.currUserOtherObj && currCunDang.currUserOtherObj->WorkNameList.Contains(work);
}

// "+点名册": it is enough to have taken it.
bool IsReached(std::string_view after) {
    const bool isHeld = after.starts_with('+') && currCunDang.list_work.Contains(&Work::WName, after.substr(1));
    return after.empty() || isHeld || IsDone(after.substr(after.starts_with('+')));
}

bool IsInCompany(std::string_view who) {
    const auto& plans = currCunDang.list_FireFangAn;
    if (plans.empty()) return false;
    auto plan = std::ranges::find(plans, currCunDang.currUserObj->UFangAnName, &FireFangAn::FName);
    return std::ranges::any_of((plan == plans.end() ? plans.front() : *plan)->FRecordList, [&](const auto& placed) {
        const auto hero = currCunDang.list_HeroSave.Find(&Hero_save::HId, placed->FHId);
        return hero && (who == "倒下" ? hero->HIsSiWang == 1 : hero->HSort == who);
    });
}

bool IsThere(const VisitorRow& visitor) {
    return IsReached(visitor.after) && (visitor.until.empty() || !IsDone(visitor.until)) &&
           (visitor.company.empty() || IsInCompany(visitor.company));
}

}  // namespace

Text MonsterRow::Face() const {
    if (!face.empty() && face.back() >= '0' && face.back() <= '9') return face;
    if (Model() != models) return {};
    if (face == kModels) return PictureWords::FaceOf(models, models);
    return PictureWords::FaceOf(models, names.substr(0, names.find(',')), face);
}

std::vector<const MonsterRow*> MonstersOf(std::string_view region) {
    std::vector<const MonsterRow*> monsters;
    const PlaceRow* place = tables::places.Find(region);
    for (const Text& entry : MyTool::GetStringListByStr(place ? place->camps : std::string_view()))
        for (const MonsterRow& row : tables::camps.FindAll(std::string_view(entry).substr(0, entry.find('_'))))
            if (row.region.empty() || row.region == region) monsters.push_back(&row);
    return monsters;
}

const MonsterRow* FindMonster(std::string_view name, std::string_view region) {
    const auto monsters = MonstersOf(region);
    const auto found = std::ranges::find_if(monsters, [name](const MonsterRow* row) {
        return MyTool::GetStringListByStr(row->names.substr(row->names.starts_with('!'))).Contains(name);
    });
    return found == monsters.end() ? nullptr : *found;
}

Ref<TanSuoObj_Base> Map_BaseManager::CreateTanSuoObj_BaseByGuanQiaName(std::string_view gName) {
    const GuanQia* row = GuanQiaCatalogue::Find(gName);
    if (!row) return nullptr;
    return New<TanSuoObj_Base>({.TType = "副本",
                                .TName = gName,
                                .QGuanQiaName = gName,
                                .QShowImgNo = "Img_JianZhu/陷阱",
                                .QDesc = row->GDesc,
                                .QLevel = row->GLevel});
}

Ref<QuYu> Map_BaseManager::CreateQuYuObjDetailByName(std::string_view qName) {
    const auto region = CreateQuYuObjByName(qName);
    if (!region) return nullptr;
    const PlaceRow& place = *tables::places.Find(qName);  // the build sees to it that there is one
    region->QJianZhuFenBu = place.buildings;
    region->QZiYuanFenBuStr = place.resources;
    region->QGuaiWuFenBuList = List<Ref<GuaiWuFenBuModel>>::Empty();
    for (const Text& entry : MyTool::GetStringListByStr(place.camps))
        region->QGuaiWuFenBuList.push_back(Camp(entry, qName));
    region->QNPCList = List<Ref<Map::NPCModel>>::Empty();
    for (const ResidentRow& row : tables::residents.FindAll(qName))
        region->QNPCList.push_back(
            New<Map::NPCModel>({.NPCName = row.name, .NPCImg_no = row.face, .NPCJianZhuName = row.building}));
    for (const VisitorRow& row : tables::visitors.FindAll(qName))
        if (IsThere(row))
            region->QNPCList.push_back(
                New<Map::NPCModel>({.NPCName = row.name, .NPCImg_no = row.face, .NPCJianZhuName = ""}));
    region->QTanSuoObjList = List<Ref<TanSuoObj_Base>>::Empty();
    for (const GuanQia* fuBen : GuanQiaCatalogue::FindFuBen(qName))
        region->QTanSuoObjList.push_back(CreateTanSuoObj_BaseByGuanQiaName(fuBen->GName));
    return region;
}
