// What a region holds: its monsters, people, buildings, dungeons and resources.
#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/Table.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "model/FireFangAn.h"
#include "model/Work.h"

namespace {

struct Place {
    std::string_view region, buildings, resources, camps;
};
const Table<Place> places("places", {Group<&Place::region>("region", "regions"),
                                     Names<&Place::buildings>("buildings", "buildings"),
                                     Col<&Place::resources>("resources"), Names<&Place::camps>("camps", "camps")});

// One kind of monster of a camp.
struct Monster {
    std::string_view camp, models, names, face, region;
};
const Table<Monster> camps("camps",
                           {Group<&Monster::camp>("camp"), Names<&Monster::models>("models", "heroes|variants"),
                            Col<&Monster::names>("names"), Col<&Monster::face>("face"),
                            Names<&Monster::region>("region", "regions")});

struct Resident {
    std::string_view region, name, face, building;
};
const Table<Resident> residents("residents",
                                {Group<&Resident::region>("region", "regions"), Col<&Resident::name>("name"),
                                 Col<&Resident::face>("face"), Names<&Resident::building>("building", "buildings")});

// Somebody who comes and goes with the player's works and company.
struct Visitor {
    std::string_view region, name, face;
    std::string_view during;        // there while this work is held, and besides
    std::string_view after, until;  // from the end of the one work to the end of the other
    std::string_view company;       // as long as the battle plan has such a hero: "倒下" or a race
};
const Table<Visitor> visitors("visitors", {Group<&Visitor::region>("region", "regions"), Col<&Visitor::name>("name"),
                                           Col<&Visitor::face>("face"), Col<&Visitor::during>("during"),
                                           Col<&Visitor::after>("after"), Col<&Visitor::until>("until"),
                                           Col<&Visitor::company>("company")});

// --- Monsters ---

// "强盗,强盗弓手" and "磨坊窃贼,撬窗的": "强盗|强盗弓手_磨坊窃贼|撬窗的"
std::string GroupText(const Monster& row) {
    std::string text = Str(row.models, "_", row.names);
    std::ranges::replace(text, ',', '|');
    return row.face.empty() ? text : Str(text, "_", row.face);
}

// "灰背狼_3", with a difficulty bonus and a side "守桥哨兵_3+2联盟".
Ref<Map::GuaiWuFenBuModel> Camp(std::string_view entry, std::string_view region) {
    const std::string_view name = entry.substr(0, entry.find('_'));
    std::string_view marks = entry.substr(std::min(name.size() + 1, entry.size()));
    const auto number = [&marks](size_t length) {
        const int value = MyTool::TryConvertToInt(marks.substr(0, length));
        marks.remove_prefix(std::min(length, marks.size()));
        return value;
    };
    auto camp = New<Map::GuaiWuFenBuModel>({.JuJiDianName = name, .GuiMo = number(1)});
    if (marks.starts_with('+')) camp->NanJuJiaCheng = number(2);
    if (!marks.empty()) camp->ZhenYing = marks;
    for (const Monster& row : camps.FindAll(name))
        if (row.region.empty() || row.region == region) camp->GuaiDuiStrList.push_back(GroupText(row));
    return camp;
}

// --- Visitors ---

bool IsDone(std::string_view work) {
    return currCunDang.currUserOtherObj && currCunDang.currUserOtherObj->WorkNameList.Contains(work);
}

bool IsHeld(std::string_view work) {
    return std::ranges::any_of(currCunDang.list_work, [&](const auto& held) { return held->WName == work; });
}

bool IsInCompany(std::string_view who) {
    const auto& plans = currCunDang.list_FireFangAn;
    if (plans.empty()) return false;
    auto plan = std::ranges::find(plans, currCunDang.currUserObj->UFangAnName, &FireFangAn::FName);
    return std::ranges::any_of((plan == plans.end() ? plans.front() : *plan)->FRecordList, [&](const auto& placed) {
        const auto& heroes = currCunDang.list_HeroSave;
        const auto hero = std::ranges::find_if(heroes, [&](const auto& each) { return each->HId == placed->FHId; });
        return hero != heroes.end() && (who == "倒下" ? (*hero)->HIsSiWang == 1 : (*hero)->HSort == who);
    });
}

bool IsThere(const Visitor& visitor) {
    if (!visitor.during.empty() && IsHeld(visitor.during)) return true;
    return (visitor.after.empty() || IsDone(visitor.after)) && (visitor.until.empty() || !IsDone(visitor.until)) &&
           (visitor.company.empty() || IsInCompany(visitor.company));
}

}  // namespace

Ref<Map::TanSuoObj_Base> Map_BaseManager::CreateTanSuoObj_BaseByGuanQiaName(std::string_view gName) {
    const GuanQia* row = GuanQiaCatalogue::Find(gName);
    if (!row) return nullptr;
    return New<Map::TanSuoObj_Base>({.TType = "副本",
                                     .TName = gName,
                                     .QGuanQiaName = gName,
                                     .QShowImgNo = "Img_JianZhu/陷阱",
                                     .QDesc = row->GDesc,
                                     .QLevel = row->GLevel});
}

Ref<Map::QuYu> Map_BaseManager::CreateQuYuObjDetailByName(std::string_view qName) {
    const auto region = CreateQuYuObjByName(qName);
    if (!region) return nullptr;
    const Place* found = places.Find(qName);
    const Place place = found ? *found : Place();
    region->QJianZhuFenBu = place.buildings;
    region->QZiYuanFenBuStr = place.resources;
    region->QGuaiWuFenBuList = List<Ref<Map::GuaiWuFenBuModel>>::Empty();
    for (const Text& entry : MyTool::GetStringListByStr(place.camps))
        region->QGuaiWuFenBuList.push_back(Camp(entry, qName));
    region->QNPCList = List<Ref<Map::NPCModel>>::Empty();
    for (const Resident& row : residents.FindAll(qName))
        region->QNPCList.push_back(
            New<Map::NPCModel>({.NPCName = row.name, .NPCImg_no = row.face, .NPCJianZhuName = row.building}));
    for (const Visitor& row : visitors.FindAll(qName))
        if (IsThere(row))
            region->QNPCList.push_back(
                New<Map::NPCModel>({.NPCName = row.name, .NPCImg_no = row.face, .NPCJianZhuName = ""}));
    region->QTanSuoObjList = List<Ref<Map::TanSuoObj_Base>>::Empty();
    for (const GuanQia* fuBen : GuanQiaCatalogue::FindFuBen(qName))
        region->QTanSuoObjList.push_back(CreateTanSuoObj_BaseByGuanQiaName(fuBen->GName));
    return region;
}
