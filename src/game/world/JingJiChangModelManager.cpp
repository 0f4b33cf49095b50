#include "game/world/JingJiChangModelManager.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/player/DaoJiShiManager.h"
#include "game/world/ShiLiManager.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/ShiLi.h"

namespace {

constexpr const char* kOpen = "报名中";
constexpr const char* kBegun = "已开赛";
constexpr int kDays = 30;  // until an arena begins anew

struct Contest {
    const char* type;
    int own;
    int others;  // enemies beside their leader
    int score;   // for each match won
};
constexpr Contest kContests[] = {
    {"1V1", 1, 0, 1}, {"3V3", 3, 2, 2}, {"5V5", 5, 4, 3}, {"1V3", 1, 2, 5}, {"1V5", 1, 4, 10}};

auto& arenas = currCunDang.list_jingjichang;

Ref<ChangCiModel> Find(const JingJiChangModel& arena, std::string_view type) {
    return arena.JList_ChangCi.Find(&ChangCiModel::JType, type);
}
Ref<ChangCiModel> Find(std::string_view name, std::string_view type) {
    const auto arena = JingJiChangModelManager::GetJingJiChangModelByJName(name, false);
    return arena ? Find(*arena, type) : nullptr;
}

template <class... Parts>
std::string LogLine(const char* color, const Parts&... parts) {
    return Str(Moss(MyTool::GetTimeStamp()), "：", Tinted(color, parts...));
}

}  // namespace

void JingJiChangModelManager::ReadJingJiChangModelList() {
    CunDangManager::Read<&CunDang::list_jingjichang>();
    if (arenas.IsNull()) return ChongZhiJingJiChang("");
    for (const ArenaRow& row : tables::arenas.Rows()) {
        if (GetJingJiChangModelByJName(row.name, false)) continue;
        arenas.push_back(CreateJingJiChangByJName(row.name));
        Change<&CunDang::list_jingjichang>();
    }
}

Ref<JingJiChangModel> JingJiChangModelManager::GetJingJiChangModelByJName(std::string_view jName, bool isShuaXin) {
    auto arena = arenas.Find(&JingJiChangModel::JName, jName);
    if (!arena) return nullptr;
    const std::string countdown = Str(jName, "_竞技场");
    if (isShuaXin && DaoJiShiManager::GetDaoJiShiMinutesByKey(countdown) <= 0) {
        ChongZhiJingJiChang(jName);
        arena = arenas.Find(&JingJiChangModel::JName, jName);
        DaoJiShiManager::AddDaoJiShi("刷新", countdown, arena->JZhouQi);
    }
    return arena;
}

void JingJiChangModelManager::ChongZhiJingJiChang(std::string_view jName) {
    if (jName.empty() || arenas.IsNull()) arenas = CreateJingJiChangModelListAll();
    for (auto& arena : arenas) {
        if (arena->JName != jName) continue;
        const int score = arena->JScore;
        if (const auto anew = CreateJingJiChangByJName(jName)) arena = anew;
        arena->JScore = score;
    }
    Change<&CunDang::list_jingjichang>();
}

List<Ref<JingJiChangModel>> JingJiChangModelManager::CreateJingJiChangModelListAll() {
    auto list = List<Ref<JingJiChangModel>>::Empty();
    for (const ArenaRow& row : tables::arenas.Rows()) list.push_back(CreateJingJiChangByJName(row.name));
    return list;
}

Ref<JingJiChangModel> JingJiChangModelManager::CreateJingJiChangByJName(std::string_view jName) {
    const ArenaRow* row = tables::arenas.Find(jName);
    if (!row) return nullptr;
    const auto arena = New<JingJiChangModel>({.JName = jName,
                                              .JZhouQi = kDays,
                                              .JLevel = row->level,
                                              .JState = kOpen,
                                              .JList_fubenName = MyTool::GetStringListByStr(row->dungeons)});
    for (const Contest& contest : kContests) {
        arena->JList_ChangCi.push_back(New<ChangCiModel>({.JType = contest.type,
                                                          .JChangCi = 1,
                                                          .JCount_xianzhi = contest.own,
                                                          .JScore_base = contest.score,
                                                          .JHeroList_wo = List<Ref<Hero>>::Empty(),
                                                          .JResultList = List<Text>::Empty()}));
        FenPeiHeroListForChangCi(*arena, contest.type);
    }
    return arena;
}

void JingJiChangModelManager::AddJingJiHero(std::string_view jName, std::string_view jType, const Ref<Hero>& hObj) {
    const auto contest = Find(jName, jType);
    if (!contest) return;
    if (int(contest->JHeroList_wo.size()) < contest->JCount_xianzhi) {
        const auto entrant = HeroManager::CloneHeroObj(hObj);
        entrant->HIsSiWang = 0;  // he fights on his feet, and his sheet says so
        contest->JHeroList_wo.push_back(entrant);
    }
    Change<&CunDang::list_jingjichang>();
}

void JingJiChangModelManager::DelJingJiHero(std::string_view jName, std::string_view jType, std::string_view hId) {
    const auto contest = Find(jName, jType);
    if (!contest) return;
    contest->JHeroList_wo.Erase(&Hero::HId, hId);
    Change<&CunDang::list_jingjichang>();
}

bool JingJiChangModelManager::CheckHeroIsInJingJiChang(const JingJiChangModel& jObj, std::string_view hId) {
    return std::ranges::any_of(jObj.JList_ChangCi,
                               [&](const auto& contest) { return contest->JHeroList_wo.Contains(&Hero::HId, hId); });
}

bool JingJiChangModelManager::IsOpen(const JingJiChangModel& jObj) { return jObj.JState == kOpen; }

List<Ref<Hero_save>> JingJiChangModelManager::GetHeroListForBaoMing(const JingJiChangModel& jObj) {
    auto heroes = List<Ref<Hero_save>>::Empty();
    std::ranges::copy_if(currCunDang.list_HeroSave, std::back_inserter(heroes), [&](const auto& hero) {
        return hero->HIsGuYongBing == 0 && !CheckHeroIsInJingJiChang(jObj, hero->HId);
    });
    return heroes;
}

int JingJiChangModelManager::GetBaoMingCount(const JingJiChangModel& jObj) {
    int count = 0;
    for (const auto& contest : jObj.JList_ChangCi) count += int(contest->JHeroList_wo.size());
    return count;
}

bool JingJiChangModelManager::CanTiaoZhan(const JingJiChangModel& jObj, const ChangCiModel& contest) {
    return jObj.JState == kBegun && contest.JIsEnd == 0 && !contest.JHeroList_wo.empty();
}

Action JingJiChangModelManager::DoBaoMing(std::string_view jName, int money_need) {
    const auto refusal = [name = Text(jName)] {
        const auto arena = GetJingJiChangModelByJName(name, false);
        return !arena ? "找不到竞技场对象" : GetBaoMingCount(*arena) == 0 ? "没有人参战" : "";
    };
    return {.gold = money_need,
            .poor = Str("钱不够，需要 ", Blue(money_need), " 金币"),
            .refusal = refusal,
            .act = [name = Text(jName)] {
                GetJingJiChangModelByJName(name, false)->JState = kBegun;
                Change<&CunDang::list_jingjichang>();
            }};
}

void JingJiChangModelManager::FenPeiHeroListForChangCi(JingJiChangModel& jObj, std::string_view jType) {
    const auto contest = Find(jObj, jType);
    if (!contest) return;
    const int match = contest->JChangCi;
    contest->JHeroList_di = List<Ref<Hero>>::Empty();
    const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(jObj.JList_fubenName.at(size_t(match - 1)), 0);
    if (!dungeon) return;

    Ref<HeroFenBuModel> leader;  // the last boss of all
    List<Ref<HeroFenBuModel>> others;
    for (const auto& wave : dungeon->GRecordList)
        for (const auto& slot : wave->RGuaiWuFenBuList) {
            if (slot->HGuaiWuType != GuaiWu::强敌) continue;
            if (wave == dungeon->GRecordList.back()) leader = slot;
            else others.push_back(slot);
        }
    const auto known =
        std::ranges::find(kContests, jType, [](const Contest& each) { return std::string_view(each.type); });
    const int count = known == std::end(kContests) ? 0 : known->others;
    const auto add = [&](const HeroFenBuModel& slot, float nanDu) {
        const auto hero = CreateHeroObjByHeroFenBuModel(slot, nanDu, match, jObj.JLevel);
        if (hero) contest->JHeroList_di.push_back(hero);
    };
    const float nanDu = float(match) * 0.5f;
    if (leader) add(*leader, nanDu + 1);
    for (const auto& slot : MyTool::RollDianFromList(others, count)) add(*slot, nanDu);
}

Ref<Hero> JingJiChangModelManager::CreateHeroObjByHeroFenBuModel(const HeroFenBuModel& fenBu, float nanDu, int changCi,
                                                                 int level) {
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(fenBu.HName_Base);
    if (!base) return nullptr;
    // What a slot leaves open is the model's own.
    if (!fenBu.HSkillNameStr_BeiDong.empty()) base->HSkill_BeiDoneStr = fenBu.HSkillNameStr_BeiDong;
    if (!fenBu.HSkillNameStr_ZhuDong.empty()) base->HSkill_ZhuDongStr = fenBu.HSkillNameStr_ZhuDong;
    if (!fenBu.HSkillNameStr_JunTuan.empty()) base->HSkill_JunTuanStr = fenBu.HSkillNameStr_JunTuan;
    const int pinJie = std::min(changCi / 2 + 1, 4);
    const float ziZhi = 1 + 0.1f * float(changCi);
    const auto equipment = HeroManager::CreateZhuangBeiListByHero(base->HZhiYe, level, pinJie, Round(nanDu) + 1);
    const auto hero = HeroManager::CreateHeroObjByHeroBase({.hObj_base = base,
                                                            .hName = fenBu.HName,
                                                            .hPinJie = pinJie,
                                                            .hLevel = level,
                                                            .zizhi = {ziZhi, ziZhi, ziZhi, ziZhi},
                                                            .isSuiJiSkill = true,
                                                            .list_zhuangBei = &equipment});
    if (!fenBu.HImg_no.empty()) hero->HImg_face = fenBu.HImg_no;
    return hero;
}

void JingJiChangModelManager::AddJingJiChangChangCi(std::string_view jName, std::string_view jType) {
    const auto contest = Find(jName, jType);
    if (!contest) return;
    const auto arena = GetJingJiChangModelByJName(jName, false);
    arena->JScore += contest->JScore_base;
    contest->JResultList.push_back(LogLine("#006000", "取得了第 ", Blue(contest->JChangCi), " 场次的胜利"));
    if (contest->JChangCi < int(arena->JList_fubenName.size())) {
        ++contest->JChangCi;
        FenPeiHeroListForChangCi(*arena, jType);
    } else {
        contest->JIsEnd = 1;
        contest->JResultList.push_back(Pink("已经完成的所有挑战！"));
    }
    Change<&CunDang::list_jingjichang>();
}

void JingJiChangModelManager::SetJingJiChangShiBai(std::string_view jName, std::string_view jType) {
    const auto contest = Find(jName, jType);
    if (!contest) return;
    contest->JIsEnd = 1;
    contest->JResultList.push_back(LogLine("#750000", "在第 ", Blue(contest->JChangCi), " 场次的战斗中落败了"));
    Change<&CunDang::list_jingjichang>();
}

bool JingJiChangModelManager::AddJingJiChangScore(std::string_view jName, int score) {
    const auto arena = GetJingJiChangModelByJName(jName, false);
    if (!arena || arena->JScore + score < 0) return false;
    arena->JScore += score;
    Change<&CunDang::list_jingjichang>();
    return true;
}

JiFen JingJiChangModelManager::GetJiFen(std::string_view jName, int64_t price) {
    const auto held = [name = Text(jName)] {
        const auto arena = GetJingJiChangModelByJName(name, false);
        return arena ? arena->JScore : 0;
    };
    return {.name = "积分",
            .price = price,
            .held = held,
            .add = [name = Text(jName)](int score) { AddJingJiChangScore(name, score); },
            .poor = "所需要的积分不够"};
}

List<Ref<DuiHuanModel>> JingJiChangModelManager::GetShiLiDuiHuanListByJingJiChangName(std::string_view jName) {
    if (!tables::arenas.Has(jName)) return List<Ref<DuiHuanModel>>::Empty();
    return ShiLiManager::GetShiLiDuiHuanListByShiLiName(jName);
}
