// Measures how hard the game is, for whoever tunes it.
#include <array>
#include <cmath>
#include <cstdio>
#include <filesystem>
#include <iostream>
#include <map>
#include <string>

#include "Company.h"
#include "Course.h"
#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/KaiZhan.h"
#include "battle/run/PlayRun.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/WorkTables.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "core/Options.h"
#include "core/Random.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/MapJuJiDian.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"

constexpr char kHelp[] = R"(curve [--fights N] [--every K] [--difficulty D] [--share P] [--quiet] [WHERE]
Players of each level fight on all roads, in all camps, dungeons and arenas. A line a place: what share they won, in how
many seconds, how many of them fell, and what felled them most.
    --fights N   so many a place (default 9: one for each profession)
    --every K    only every Kth place
    --difficulty D  only that one of the raids
    --share P    enemies with P percent of their models' life and attacks, to try what would do
    --quiet      only what is out of bounds
WHERE is a map, a dungeon, a work or an arena, or 地图, 小型, 团队, 任务, 擂台 or 幻境 for all of a kind.
)";

namespace {

constexpr const char* kHeroes[] = {"人类战士", "巨魔牧师",   "侏儒法师",     "兽人猎人",      "人类圣骑士",
                                   "兽人盗贼", "牛头人萨满", "被遗忘者术士", "暗夜精灵德鲁伊"};
constexpr int kSpeed = 2;      // at which most players watch: battle time goes by half as fast again
constexpr int kEndless = 720;  // seconds that a wave may last

struct Tally {
    int fights = 0, won = 0, seconds = 0, fallen = 0, experience = 0, gold = 0;
    std::map<std::string, int> killers;
    Manner manner;

    float Share() const { return 100.f * float(won) / float(std::max(fights, 1)); }
    // How far the share may be off by chance.
    float Doubt() const { return 50 / std::sqrt(float(std::max(fights, 1))); }
    Tally& operator+=(const Tally& other) {
        for (int Tally::*each :
             {&Tally::fights, &Tally::won, &Tally::seconds, &Tally::fallen, &Tally::experience, &Tally::gold})
            this->*each += other.*each;
        for (const auto& [name, count] : other.killers) killers[name] += count;
        manner += other.manner;
        return *this;
    }
};

// "…，伤害来源：水底的守井人，伤害名称：冰锥术，…": who, and with what.
std::string KillerOf(const Text& line) {
    const std::string text = MyTool::RemoveStripHtml(line);
    std::string killer;
    for (const std::string_view what : {"伤害来源：", "伤害名称："})
        if (const size_t at = text.find(what); at != std::string::npos) {
            const size_t from = at + what.size();
            std::string_view name = std::string_view(text).substr(from, text.find("，", from) - from);
            if (killer.empty()) name = name.substr(0, name.find_last_not_of("L0123456789") + 1);  // without its level
            killer += Str(killer.empty() ? "" : " ", name);
        }
    return killer;
}

void Weaken(const GuanQia& guanQia, float share) {
    for (const auto& wave : guanQia.GRecordList)
        for (const auto& enemy : wave->RGuaiWuFenBuList) enemy->HXue_share *= share, enemy->HGong_share *= share;
}

// What a wave of enemies has left of its life and its blows.
void Weaken(const Fire& fire, float share) {
    for (Unit* enemy : fire.board.Getone_hero_prefabListByGuanXi(Side::敌)) {
        enemy->xue = std::max(int(float(enemy->xue) * share), 1);
        for (const auto& block : {enemy->hero->HShuXingObj, enemy->hero->HShuXingObj_EWai})
            for (const auto field : shuxing::kGong) (*block).*field = int(float((*block).*field) * share);
    }
}

void Begin(const QuYuMuBiao& target) {
    currCunDang.currUserObj->UQuYuName = target.MQuYuName;
    if (const std::string refusal = KaiZhan::DoFire(New<QuYuMuBiao>(target)); !refusal.empty())
        throw std::runtime_error(Str(target.MName, "：", MyTool::RemoveStripHtml(refusal)));
}

// A match of the arena: the main hero, and who follows him.
void Begin(const JingJiChangModel& arena, const ChangCiModel& contest) {
    List<Ref<Hero>> team;
    for (const auto& hero : currCunDang.list_HeroSave)
        if (int(team.size()) < contest.JCount_xianzhi) team.push_back(HeroManager::GetHeroObjByHId(hero->HId));
    KaiZhan::DoFire_forPK(Str(arena.JName, "_", contest.JType), contest.JHeroList_di, team);
}

// The run that has just been begun.
Tally Play(float share, float left) {
    Tally tally{.fights = 1};
    TanSuo& run = *currCunDang.currTanSuoObj;
    run.TSuDu_curr = kSpeed;
    Weaken(*run.TGuanQiaObj, share);
    for (std::string_view next = "TanSuo"; next == "TanSuo"; next = DoBack(run)) {
        PrepareWave(run);
        Course course;
        Fire fire(run, WaveSeed(), course);
        Weaken(fire, left);
        while (fire.Tick() == Fire::Result::Fighting)
            if (fire.currTotFireTime > kEndless) fire.CheTui();
        tally.seconds += fire.currTotFireTime;
        tally.manner += course.End();
        for (const Text& line : run.TSiWangLogList) ++tally.killers[KillerOf(line)];
        run.TSiWangLogList.clear();
    }
    tally.won = run.TResult == TanSuo::胜利;
    for (const auto& hero : run.THeroList_wo) tally.fallen += hero->HPrecent_xue < 1;
    tally.gold = run.TMoney_get;
    for (const auto& loot : run.TListZhanLiPin) tally.gold += GoodsManager::GetGoodsJiaZhi(*loot) * loot->GCount;
    if (const auto* mine = run.TDicList_HeroJingYan.Find(currCunDang.currUserObj->UHeroId))
        tally.experience = tally.won * (*mine)->HJingYan_all;
    return tally;
}

// --- What is told ---

struct Bounds {
    float least = 0, most = 100;
    bool isWatched = least > 0;  // and whether it matters how the fights go
};

class Report {
public:
    explicit Report(bool isQuiet) : isQuiet(isQuiet) {}

    static bool IsOut(const Tally& tally, Bounds bounds) {
        const float share = tally.Share(), doubt = tally.Doubt();
        return share + doubt < bounds.least || share - doubt > bounds.most;
    }
    void Tell(const std::string& place, const Tally& tally, Bounds bounds) {
        const bool isOut = IsOut(tally, bounds);
        const auto complaints = bounds.isWatched ? tally.manner.Complaints() : std::vector<std::string>();
        faults += isOut + int(complaints.size());
        if (isQuiet && !isOut && complaints.empty()) return;
        std::printf("%s\t%.0f%%\t%d 秒\t倒下 %.1f\t", place.c_str(), tally.Share(), tally.seconds / tally.fights,
                    float(tally.fallen) / float(tally.fights));
        std::vector<std::pair<int, std::string>> killers;
        for (const auto& [name, count] : tally.killers) killers.emplace_back(-count, name);
        std::ranges::sort(killers);
        for (size_t i = 0; i < std::min<size_t>(killers.size(), 2); ++i)
            std::printf("%s%s", i ? "、" : "", killers[i].second.c_str());
        if (isOut) std::printf("\t该在 %.0f%% 到 %.0f%% 之间", bounds.least, bounds.most);
        for (const std::string& complaint : complaints) std::printf("\t%s", complaint.c_str());
        std::printf("\n");
        std::fflush(stdout);
    }
    // A number that is no share.
    void Tell(const std::string& what, float value, const char* unit, Bounds bounds) {
        const bool isOut = value < bounds.least || value > bounds.most;
        faults += isOut;
        if (isQuiet && !isOut) return;
        std::printf("%s\t%.1f %s%s\n", what.c_str(), value, unit, isOut ? "\t太多或太少" : "");
    }
    int Faults() const { return faults; }

private:
    bool isQuiet;
    int faults = 0;
};

// --- Where they fight ---

class Curve {
public:
    Curve(const Options& options, Report& report)
        : fights(int(options.Number("--fights").value_or(std::size(kHeroes)))),
          every(int(options.Number("--every").value_or(1))),
          onlyDifficulty(int(options.Number("--difficulty").value_or(0))),
          share(float(options.Number("--share").value_or(100)) / 100),
          report(report) {}

    void Walk(const Map& map) {
        constexpr Bounds kOneCamp[] = {{75}, {60}, {35}, {25}};
        Tally road, tiers[std::size(kTiers)];
        for (const auto& plain : map.MQuYuList) {
            const auto region = Map_BaseManager::CreateQuYuObjDetailByName(plain->QName);
            for (const auto& camp : region->QGuaiWuFenBuList) {
                if (!camp->ZhenYing.empty() || !IsNext()) continue;
                const auto fight = [&](int tier, std::string_view type) {
                    const auto target = MapManager::CreateQuYuMuBiaoForJuJiDian(
                        region->QName, camp->JuJiDianName, camp->JuJiDianName, camp->NanJuJiaCheng + 1, tier,
                        camp->GuaiDuiStrList, "", "");
                    target->MType = type;
                    return Fight(Str(region->QName, camp->JuJiDianName, tier, type), target, region->QLevel_avg);
                };
                road += fight(1, MuBiaoType::遇怪);
                for (size_t i = 0; i < std::size(kTiers); ++i) {
                    const Tally tally = fight(int(i) + 1, MuBiaoType::聚集点);
                    tiers[i] += tally;
                    growth[std::clamp(region->QLevel_avg, 6, 59) / kLevels][i] += tally;
                    if (report.IsOut(tally, kOneCamp[i]))
                        report.Tell(Str(region->QName, "\t", camp->JuJiDianName, "\t", kTiers[i]), tally, kOneCamp[i]);
                }
            }
        }
        if (road.fights == 0) return;
        TellTiers(map.MName, road, tiers, every > 1);
        sumOfRoads += road;
        for (size_t i = 0; i < std::size(kTiers); ++i) sumOfTiers[i] += tiers[i];
    }

    // Of one map, where a few camps tell nothing of the others, or of all.
    void TellTiers(const std::string& where, const Tally& road, const Tally (&tiers)[4], bool isFew) {
        constexpr Bounds kRoad = {90}, kCamps[] = {{85}, {85}, {60}, {50}};
        report.Tell(where + "\t路上", road, isFew ? Bounds() : kRoad);
        for (size_t i = 0; i < std::size(kTiers); ++i)
            report.Tell(Str(where, "\t", kTiers[i]), tiers[i], isFew ? Bounds() : kCamps[i]);
    }

    void Enter(const std::string& dungeon) {
        constexpr Bounds kAtPar = {35, 85}, kWellArmed = {80}, kRaid = {40, 85}, kFirstRaid = {40, 95},
                         kMortal = {90, 100, false};
        // Who follows into a raid: whom one hires, and companions from contracts with whom one hires beside them.
        constexpr std::pair<const char*, const char*> kCompanies[] = {
            {"招募", ""}, {"两份契约", "11,9"}, {"三份契约", "10,12,13"}};
        if (!IsNext()) return;
        const GuanQia& found = *GuanQiaCatalogue::Find(dungeon);
        const auto fight = [&](int difficulty, const Kit& kit, const char* contracts, float left = 1) {
            const auto target = New<QuYuMuBiao>(
                {.MQuYuName = found.GQuYuName, .MType = MuBiaoType::副本, .MName = dungeon, .MNanDu = difficulty});
            return Fight(Str(dungeon, difficulty, contracts), target, found.GLevel, &kit, contracts, left);
        };
        // What takes no ticket is for those who have just grown up.
        const bool isFirst = found.GRuChangQuanName.empty();
        const int step = isFirst ? std::min(found.GQiangDu, 1) : found.GQiangDu;
        const Kit par = step ? Company::OfRaid(step, 1) : Company::OfLevel(found.GLevel);
        constexpr float kHardlyAlive = 0.02f;  // whoever still stands then can't be beaten at all
        report.Tell(dungeon + "\t奄奄一息的敌人", fight(1, par, "", kHardlyAlive), kMortal);
        if (found.GQiangDu == 0) {
            Kit kit = par;
            report.Tell(dungeon, fight(1, kit, ""), kAtPar);
            kit.quality = 4;
            report.Tell(dungeon + "\t四品装备", fight(1, kit, ""), kWellArmed);
            return;
        }
        for (int difficulty = 1; difficulty <= kDifficulties; ++difficulty) {
            if (onlyDifficulty && difficulty != onlyDifficulty) continue;
            Tally all;
            for (const auto& [name, contracts] : kCompanies) {
                const Tally tally = fight(difficulty, Company::OfRaid(step, difficulty), contracts);
                report.Tell(Str(dungeon, "\t难度", difficulty, "\t", name), tally, {});
                all += tally;
            }
            report.Tell(Str(dungeon, "\t难度", difficulty), all, isFirst ? kFirstRaid : kRaid);
        }
    }

    // Rifts, whose enemies are drawn anew each time; who wanders about, and whom bounties are for.
    void Draw() {
        struct Drawn {
            std::string_view type, name, entrance;
            int step;  // whose company of raids it is for
            float least;
        };
        using namespace MuBiaoType;
        for (const auto& [type, name, entrance, step, least] :
             {Drawn{副本, "邪能裂隙", "普通入口", 7, 20}, Drawn{副本, "邪能裂隙", "幽暗通道", 7, 40},
              Drawn{稀有, "出游的贵公子", "", 1, 60}, Drawn{任务点_清剿, "任务_追杀倒旗叛徒", "", 1, 50},
              Drawn{任务点_清剿, "任务_通缉旧园丁", "", 1, 50}}) {
            if (!IsNext()) continue;
            const auto target = New<QuYuMuBiao>(
                {.MQuYuName = "晶柱厅", .MType = type, .MName = name, .MName_base = entrance, .MNanDu = 1});
            const Kit& kit = Company::OfRaid(step, 1);
            report.Tell(Str(name, "\t", entrance), Fight(Str(name, entrance), target, 60, &kit, "11,9"),
                        {least, 100, false});
        }
    }

    // Where only insects, machines and elementals may go, or three of a model: captives, as good as the company that
    // took them.
    void Descend() {
        const std::vector<const char*> deep = {"沙虫", "疗伤机器人", "露水元素", "战斗机器人", "火元素", "机械守卫"};
        struct Depth {
            const char* name;
            int difficulty, step;
            float least;
            std::vector<const char*> captives;
        };
        for (const auto& [name, difficulty, step, least, captives] :
             {Depth{"一阶深渊虫巢", 1, 1, 40, deep}, Depth{"二阶深渊虫巢", 3, 2, 40, deep},
              Depth{"三阶深渊虫巢", 5, 3, 30, deep}, Depth{"牙医洞_腐化", 1, 7, 30, deep},
              Depth{"观星台北门_腐化", 1, 7, 30, deep}, Depth{"血脉试炼", 6, 3, 20, {"半人马", "半人马", "半人马"}}}) {
            if (!IsNext()) continue;
            const Kit& kit = Company::OfRaid(step, 1);
            const auto fight = [&] {
                for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
                    FireFangAnManager::DoXiaZhen(hero->HId);
                for (const char* model : captives) {
                    HeroManager::AddHeroSaveByHObj(
                        *HeroManager::CreateHeroObjByHName_base(model, model, kit.rank, 60, {1, 1, 1, 1}));
                    const Hero_save& hero = *currCunDang.list_HeroSave.back();
                    Company::Place(hero);
                    if (FireFangAnManager::CheckLingDaoLiIsYiChu()) {
                        FireFangAnManager::DoXiaZhen(hero.HId);
                        continue;
                    }
                    for (const auto& piece :
                         HeroManager::CreateZhuangBeiListByHero(hero.HZhiYe, 60, 4, kit.difficulty)) {
                        piece->GPosition = hero.HId;
                        Change<&CunDang::list_goods_baoguo>().push_back(piece);
                    }
                }
                Begin({.MQuYuName = "晶柱厅",
                       .MType = MuBiaoType::副本,
                       .MName = name,
                       .MNanDu = difficulty,
                       .MDesc = captives.front()});
            };
            report.Tell(name, Fight(name, fight, 60, &kit, {}, 1), {least, 100, false});
        }
    }

    // Who is asked to clear a place comes when he is as far as its work.
    void Help(const WorkRow& work) {
        constexpr Bounds kHelp = {65};
        const std::string battle = WorkTables::Encounter(work);
        if (battle.empty() || !IsNext()) return;
        const GuanQia& found = *GuanQiaCatalogue::Find(battle);
        const auto target = New<QuYuMuBiao>(
            {.MQuYuName = found.GQuYuName, .MType = MuBiaoType::任务点_清剿, .MName = found.GName, .MNanDu = 1});
        report.Tell(found.GName, Fight(found.GName, target, std::max(work.level, found.GLevel)), kHelp);
    }

    // The further one comes, the more it pays, and the less one wins. Whoever has won the last raid may win it all, but
    // for contests of one against many: there each match is a stroke of luck.
    void Contend(std::string_view name) {
        constexpr Bounds kFirst = {80}, kLast = {20, 100, false};
        const auto arena = JingJiChangModelManager::CreateJingJiChangByJName(name);
        const int matches = int(arena->JList_fubenName.size());
        Kit kit = Company::OfLevel(arena->JLevel);
        kit.quality = 4;
        for (const auto& contest : arena->JList_ChangCi) {
            const auto fight = [&](int match, const Kit& kit, int level, Bounds bounds) {
                if (!IsNext()) return;
                const auto begin = [&] {
                    contest->JChangCi = match;
                    JingJiChangModelManager::FenPeiHeroListForChangCi(*arena, contest->JType);
                    Begin(*arena, *contest);
                };
                const std::string what = Str(name, "\t", contest->JType, "\t第", match, "场\t", kit.name);
                const bool isEven = int(contest->JHeroList_di.size()) <= contest->JCount_xianzhi;
                report.Tell(what, Fight(what, begin, level, &kit, "11,9,10,12", 1), isEven ? bounds : Bounds());
            };
            for (int match = 1; match <= matches; ++match)
                fight(match, kit, arena->JLevel, match == 1 ? kFirst : Bounds());
            fight(matches, Company::OfRaid(6, 2), 60, kLast);
        }
    }

    static constexpr int kDifficulties = 6;
    static constexpr const char* kTiers[] = {"游荡", "散乱", "聚集", "营地"};

    static constexpr int kLevels = 5;  // are told together

    bool IsNext() { return ++place % every == 0; }

    // What the works of one side pay to whoever does half of them.
    static std::map<int, int> ExperienceOfWorks() {
        std::map<int, int> sums;
        for (const WorkRow& row : tables::works.Rows()) {
            if (row.side == "部落") continue;
            const auto work = Work_BaseManager::CreateWorkByName(row.name);
            int& sum = sums[work->WLevel / kLevels];
            sum += work->WJiangLiObj->JJingYan_Hero / 2;
            for (const auto& goods : work->WJiangLiObj->WGoods)
                if (goods->GName_base.ends_with("经验卷轴"))
                    sum += GoodsManager::GetXiaoGuoValueByGObj_base(*goods->GObj_base) * goods->GCount / 2;
        }
        return sums;
    }

    Tally Fight(const std::string& name, const Ref<QuYuMuBiao>& target, int level, const Kit* kit = nullptr,
                std::string_view contracts = {}, float left = 1) {
        return Fight(
            name, [&] { Begin(*target); }, level, kit, contracts, left);
    }
    template <class BeginRun>
    Tally Fight(const std::string& name, BeginRun begin, int level, const Kit* kit, std::string_view contracts,
                float left) {
        Tally tally;
        level = std::clamp(level, 6, 60);
        for (int i = 0; i < fights; ++i) {
            // From the place's name: what changes elsewhere changes nothing here.
            const uint32_t turn = Random::SeedOf(name) + uint32_t(i);
            Random::Rules().SetSeed(turn);
            const char* hero = kHeroes[turn % std::size(kHeroes)];
            Company::Form(hero, kit ? *kit : Company::OfLevel(level), level, contracts);
            begin();
            const Tally one = Play(share, left);
            tally += one;
            if (!kit) professions[hero] += one;
        }
        return tally;
    }

    // Hours that a level takes beside what works teach, and the gold that comes with it, where one gets on best; and
    // who gets on best.
    void TellGrowth() {
        constexpr Bounds kHours = {0.1f, 4}, kGold = {0, 1e9f}, kGap = {0, 15};
        if (sumOfRoads.fights > 0) TellTiers("所有地图", sumOfRoads, sumOfTiers, false);
        if (every > 1) growth.clear();  // some places tell too little of that
        const std::map<int, int> works = growth.empty() ? std::map<int, int>() : ExperienceOfWorks();
        constexpr float kSafe = 80, kFaster = 1.5f, kPause = 30;  // percent won; the usual speed; seconds between runs
        for (const auto& [step, tiers] : growth) {
            float best = 0, gold = 0;
            for (const Tally& tally : tiers) {
                const float hours = (float(tally.seconds) / kFaster + kPause * float(tally.fights)) / 3600;
                if (tally.Share() < kSafe || float(tally.experience) / hours < best) continue;
                best = float(tally.experience) / hours, gold = float(tally.gold) / hours;
            }
            if (best <= 0) continue;
            const float alone = float(HeroManager::GetMaxJingYan(step * kLevels + kLevels / 2)) / best;
            const float taught = works.contains(step) ? float(works.at(step) / kLevels) / best : 0;
            const float hours = std::min(alone, std::max(alone - taught, kHours.least));
            report.Tell(Str(step * kLevels, "级起，升一级"), hours, "小时", kHours);
            report.Tell(Str(step * kLevels, "级起，升一级"), hours * gold, "金币", kGold);
        }
        float least = 100, most = 0;
        for (const auto& [hero, tally] : professions) {
            report.Tell(hero, tally, {});
            least = std::min(least, tally.Share() + tally.Doubt()),
            most = std::max(most, tally.Share() - tally.Doubt());
        }
        report.Tell("职业之间相差", std::max(most - least, 0.f), "%", kGap);
    }

private:
    int fights, every, onlyDifficulty;
    float share;
    Report& report;
    int place = 0;
    Tally sumOfRoads, sumOfTiers[4];
    std::map<std::string, Tally> professions;
    std::map<int, std::array<Tally, 4>> growth;  // by five levels, and by tier
};

}  // namespace

int main(int count, char** words) try {
    const Options options(kHelp, count, words);
    const std::string where = options.words.empty() ? "" : options.words[0];
    const auto folder = std::filesystem::temp_directory_path() / Str("curve", getpid());
    Journal::Open(folder);
    ReadCunDangData("cundang1");
    Report report(options.Has("--quiet"));
    Curve curve(options, report);
    Company::Form(kHeroes[0], Company::OfLevel(6), 6);  // whoever lives in a region asks who is in the company
    for (const auto& map : Map_BaseManager::CreateMapListAll())
        if (where.empty() || where == "地图" || where == map->MName)
            curve.Walk(*Map_BaseManager::CreateMapObjByMName(map->MName, true));
    for (const Text& dungeon : GuanQiaCatalogue::GetFuBenNameListAll()) {
        const char* sort = GuanQiaCatalogue::Find(dungeon)->GQiangDu > 0 ? "团队" : "小型";
        if (where.empty() || where == sort || where == dungeon) curve.Enter(dungeon);
    }
    for (const WorkRow& row : tables::works.Rows())
        if (where.empty() || where == "任务" || where == row.name) curve.Help(row);
    for (const ArenaRow& arena : tables::arenas.Rows())
        if (where.empty() || where == "擂台" || where == arena.name) curve.Contend(arena.name);
    if (where.empty() || where == "幻境") curve.Draw(), curve.Descend();
    curve.TellGrowth();
    std::filesystem::remove_all(folder);
    return report.Faults() + Log::TakeErrors() > 0;
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
