#include "catalogues/GuanQiaCatalogue.h"

#include <algorithm>

#include "catalogues/PictureWords.h"
#include "catalogues/Table.h"
#include "core/CunDang.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "model/GuanQia.h"
#include "model/Work.h"

namespace {

struct Encounter : GuanQia {
    std::string_view elements;
    std::string_view work;  // a bounty: its boss waits in the region that the held work names
};
struct Enemy : HeroFenBuModel {
    std::string_view encounter;
    int wave = 1;
    float step = 0;  // what each difficulty above the first adds to what it deals, as a share
    Enemy() { HPinZhi = HCount = 1; }
};
struct Drop : DiaoLuoModel {
    std::string_view encounter;
    int wave = 0;  // 0: of the whole encounter
};

const Table<Encounter> encounters(
    "encounters",
    {MarkedKey<&Encounter::GName, Encounter>("name"), Choice<&Encounter::GType, Encounter>("type", "任务点|副本"),
     Names<&Encounter::GQuYuName, Encounter>("region", "regions"),
     Number<&Encounter::GLevel, Encounter>("level", 1, 63), Number<&Encounter::GNanDu, Encounter>("difficulty", 0),
     Number<&Encounter::GQiangDu, Encounter>("strength", 0, 5),
     Names<&Encounter::GRuChangQuanName, Encounter>("ticket", "goods"),
     Col<&Encounter::GXianDingCanZhanSortStr, Encounter>("races"), Names<&Encounter::elements>("elements", "passives"),
     Col<&Encounter::work>("work"), Col<&Encounter::GDesc, Encounter>("desc")});

const Table<Enemy> enemies(
    "enemies", {Group<&Enemy::encounter>("encounter", "encounters"), Number<&Enemy::wave>("wave", 1, 20),
                Names<&Enemy::HName_Base, Enemy>("model", "heroes|variants"), Col<&Enemy::HName, Enemy>("name"),
                Number<&Enemy::HPinZhi, Enemy>("quality", 1, 6), Number<&Enemy::HCount, Enemy>("count", 1, 20),
                Number<&Enemy::HLevel, Enemy>("level", 1, 63), Number<&Enemy::HJiaCheng, Enemy>("boost", -30, 10),
                Number<&Enemy::step>("step", -0.19f, 1), Number<&Enemy::HXue_share, Enemy>("life", 0, 3),
                Number<&Enemy::HGong_share, Enemy>("attack", 0, 3), Number<&Enemy::HGuaiWuType, Enemy>("kind", 0, 5),
                Number<&Enemy::HGaiLv, Enemy>("chance", 0, 100), Col<&Enemy::HImg_no, Enemy>("face"),
                Col<&Enemy::HDialog_str, Enemy>("line")});

// How those fight who have a way of their own.
struct Boss {
    std::string_view name;
    std::string_view actives, passives;       // all that it has
    std::string_view phase1, phase2, phase3;  // cast once, as its life falls to 70, 50 and 30 %
};
const Table<Boss> bosses("bosses",
                         {Key<&Boss::name>("name"), Names<&Boss::actives>("actives", "active"),
                          Names<&Boss::passives>("passives", "passives"), Names<&Boss::phase1>("phase1", "active"),
                          Names<&Boss::phase2>("phase2", "active"), Names<&Boss::phase3>("phase3", "active")});

std::vector<Column> DropColumns(const Column& encounter) {
    return {encounter,
            Number<&Drop::wave>("wave", 0, 20),
            Col<&Drop::DName, Drop>("goods"),
            Number<&Drop::DGaiLv, Drop>("chance", 1),
            Number<&Drop::DNanDu_min, Drop>("grade", 0, 6),
            Number<&Drop::DJiFen_duihuan, Drop>("points", 0)};
}
const Table<Drop> drops("drops", DropColumns(Group<&Drop::encounter>("encounter", "encounters")));
const Table<Drop> specialDrops("special_drops", DropColumns(Group<&Drop::encounter>("encounter")));

struct Share {
    std::string_view encounter;
    float share = 1;
};
const Table<Share> shares("shares",
                          {MarkedKey<&Share::encounter>("encounter"), Number<&Share::share>("share", 0.01f, 1)});

struct Dungeon {
    std::string_view name, sort, work;
};
const Table<Dungeon> dungeons("dungeons",
                              {Group<&Dungeon::name>("name", "encounters"), Choice<&Dungeon::sort>("sort", "小型|团队"),
                               Names<&Dungeon::work>("work", "works")});

const Table<XinBingShiLian> trials("trials", {Group<&XinBingShiLian::town>("town", "regions"),
                                              Number<&XinBingShiLian::order>("trial", 1, 4),
                                              Names<&XinBingShiLian::monster>("monster", "heroes|variants"),
                                              Names<&XinBingShiLian::leader>("leader", "heroes|variants")});

// "重击,劈砍" as skills that are certain: "#重击,#劈砍".
Text Certain(std::string_view names) {
    return Joined(MyTool::GetStringListByStr(names), ",", [](const Text& name) { return Str("#", name); });
}

Ref<HeroFenBuModel> SlotOf(const Enemy& enemy) {
    const auto slot = New<HeroFenBuModel>(enemy);
    slot->HImg_no = GuanQiaCatalogue::FaceOf(enemy);
    GuanQiaCatalogue::GiveOwnSkills(*slot);
    return slot;
}

Text RegionOfWork(std::string_view wName) {
    for (const Ref<Work>& work : currCunDang.list_work)
        if (work->WName == wName && !work->WList_Goods.empty()) return work->WList_Goods[0]->GetQuYu;
    return "";
}

GuanQiaRecordModel& WaveOf(GuanQia& guanQia, int wave) {
    while (int(guanQia.GRecordList.size()) < wave) GuanQiaCatalogue::AddWave(guanQia);
    return *guanQia.GRecordList[wave - 1];
}

}  // namespace

Ref<GuanQia> GuanQiaCatalogue::CreateGuanQiaByName(std::string_view gName, int nanDuJiaCheng) {
    const Encounter* row = encounters.Find(gName);
    const GuanQia* found = Find(gName);
    if (!found) return nullptr;
    const Ref<GuanQia> guanQia = New<GuanQia>(*found);
    guanQia->GNanDu += nanDuJiaCheng;
    guanQia->GRecordList = List<Ref<GuanQiaRecordModel>>::Empty();
    guanQia->GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty();
    if (!row) return AddEnemiesOfWork(*guanQia), guanQia;
    if (!row->work.empty()) guanQia->GQuYuName = RegionOfWork(row->work);
    guanQia->GYaoSuList = MyTool::GetStringListByStr(row->elements);
    for (const Enemy& enemy : enemies.FindAll(gName)) {
        const auto slot = SlotOf(enemy);
        if (slot->HLevel == 0) slot->HLevel = row->GLevel;
        slot->HGong_share *= 1 + enemy.step * float(nanDuJiaCheng);
        WaveOf(*guanQia, enemy.wave).RGuaiWuFenBuList.push_back(slot);
    }
    for (const Drop& drop : drops.FindAll(gName))
        (drop.wave ? WaveOf(*guanQia, drop.wave).GDiaoLuoList : guanQia->GuanQiaDiaoLuoList)
            .push_back(New<DiaoLuoModel>(drop));
    return guanQia;
}

List<Text> GuanQiaCatalogue::GetFuBenNameListAll(std::string_view sort) {
    auto names = List<Text>::Empty();
    for (const Dungeon& row : dungeons.Rows())
        if (sort.empty() || row.sort == sort) names.push_back(row.name);
    return names;
}

bool GuanQiaCatalogue::IsTuanDui(std::string_view gName) {
    const Dungeon* row = dungeons.Find(gName);
    return row && row->sort == kTuanDui;
}

namespace {

int NanDuOf(const Drop* drop) { return std::max(drop->DNanDu_min, 1); }

// Where something falls on the easiest difficulty.
std::vector<const Drop*> FindInFuBen(std::string_view goods) {
    std::vector<const Drop*> found;
    const std::string scroll = Str(goods, "|");
    for (const Drop& drop : drops.Rows())
        if ((drop.DName == goods || drop.DName.starts_with(scroll)) && dungeons.Has(drop.encounter))
            found.push_back(&drop);
    if (found.empty()) return found;
    const int least = NanDuOf(*std::ranges::min_element(found, {}, NanDuOf));
    std::erase_if(found, [=](const Drop* drop) { return NanDuOf(drop) > least; });
    return found;
}

}  // namespace

List<Text> GuanQiaCatalogue::GetFuBenOfDrop(std::string_view goods) {
    List<Text> names;
    for (const Drop* drop : FindInFuBen(goods))
        if (!names.Contains(drop->encounter)) names.push_back(drop->encounter);
    return names;
}

std::string_view GuanQiaCatalogue::GetWorkOfFuBen(std::string_view gName) {
    const Dungeon* row = dungeons.Find(gName);
    return row ? row->work : "";
}

const GuanQia* GuanQiaCatalogue::Find(std::string_view gName) {
    const GuanQia* row = encounters.Find(gName);
    return row ? row : FindOfWork(gName);
}

std::vector<const GuanQia*> GuanQiaCatalogue::FindFuBen(std::string_view qName) {
    std::vector<const GuanQia*> found;
    for (const Encounter& row : encounters.Rows())
        if (row.GType == "副本" && row.GQuYuName == qName) found.push_back(&row);
    std::ranges::stable_sort(found, {}, &GuanQia::GLevel);
    return found;
}

Text GuanQiaCatalogue::FaceOf(const HeroFenBuModel& enemy) {
    return enemy.HImg_no.empty() ? PictureWords::FaceOf(enemy.HName_Base, enemy.HName) : enemy.HImg_no;
}

const HeroFenBuModel* GuanQiaCatalogue::FindEnemy(std::string_view gName, std::string_view hName) {
    for (const Enemy& enemy : enemies.FindAll(gName))
        if (enemy.HName == hName) return &enemy;
    return nullptr;
}

const HeroFenBuModel* GuanQiaCatalogue::FindEnemyOfFuBen(std::string_view qName, std::string_view hName) {
    for (const GuanQia* dungeon : FindFuBen(qName))
        if (const auto enemy = FindEnemy(dungeon->GName, hName)) return enemy;
    return nullptr;
}

const XinBingShiLian* GuanQiaCatalogue::GetXinBingShiLian(std::string_view town, int order) {
    for (const XinBingShiLian& row : trials.FindAll(town))
        if (row.order == order) return &row;
    return nullptr;
}

void GuanQiaCatalogue::GiveOwnSkills(HeroFenBuModel& slot) {
    const Boss* boss = bosses.Find(slot.HName);
    if (!boss) return;
    slot.HSkillNameStr_ZhuDong = Certain(boss->actives);
    slot.HSkillNameStr_BeiDong = Certain(boss->passives);
    slot.HSkillZhuDong_one = boss->phase1;
    slot.HSkillZhuDong_two = boss->phase2;
    slot.HSkillZhuDong_three = boss->phase3;
}

GuanQiaRecordModel& GuanQiaCatalogue::AddWave(GuanQia& gObj) {
    gObj.GRecordList.push_back(New<GuanQiaRecordModel>(
        {int(gObj.GRecordList.size()) + 1, List<Ref<HeroFenBuModel>>::Empty(), List<Ref<DiaoLuoModel>>::Empty()}));
    return *gObj.GRecordList.back();
}

void GuanQiaCatalogue::Weaken(GuanQia& gObj, std::string_view name) {
    const Share* row = shares.Find(name);
    if (!row) return;
    for (const auto& wave : gObj.GRecordList)
        for (const auto& slot : wave->RGuaiWuFenBuList) slot->HXue_share *= row->share, slot->HGong_share *= row->share;
}

List<Ref<HeroFenBuModel>> GuanQiaCatalogue::CreateHeroFenBuList(std::string_view sort, int guaiWuType) {
    auto list = List<Ref<HeroFenBuModel>>::Empty();
    for (const Text& name : GetFuBenNameListAll(sort))
        for (const Enemy& enemy : enemies.FindAll(name))
            if (enemy.HGuaiWuType == guaiWuType) list.push_back(SlotOf(enemy));
    return list;
}

List<Ref<DiaoLuoModel>> GuanQiaCatalogue::CreateDiaoLuoList(std::string_view gName) {
    auto list = List<Ref<DiaoLuoModel>>::Empty();
    for (const Drop& drop : specialDrops.FindAll(gName)) list.push_back(New<DiaoLuoModel>(drop));
    return list;
}
