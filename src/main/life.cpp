// Plays whole lives: what stops this player stops others.
#include <unistd.h>

#include <algorithm>
#include <array>
#include <climits>
#include <cstdio>
#include <filesystem>
#include <functional>
#include <iostream>
#include <map>
#include <set>

#include "Company.h"
#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/KaiZhan.h"
#include "battle/run/PlayRun.h"
#include "battle/run/ShengSuan.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "core/Options.h"
#include "core/Random.h"
#include "game/Kinds.h"
#include "game/SlotLoading.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsJiaoHuan.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsZhiZao.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroQueShao.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/HeroZhuSu.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YouJianModelManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapBiaoJi.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/ZhiYe.h"

constexpr char kHelp[] = R"(life [--seed N] [--log] [--until N] [--save DIR] [HERO…]
Plays whole lives without a window: players who follow the guide, take works, fight, buy, learn and go on to the next
map, from the first day to the last raid. A line for each five levels tells hours, fights, defeats, deaths, works and
gold; then comes what they gave up, and where they are stuck.
    --seed N   other dice
    --log      each work, dungeon and raid as well, and when ranks and the quartermaster's wares are within reach
    --until N  up to this level
    --save DIR keeps the save of every fifth level, as DIR/人类战士35: a folder for the pilot's --saves
HERO is a row of content/protagonists.tsv ("人类战士"). None: one of each side.
)";

namespace {

using std::string_view;

// What things take, in seconds: battles at the usual speed, and what one reads and taps besides.
constexpr float kFaster = 1.5f, kBetweenFights = 20, kReading = 20, kShopping = 300, kNight = 30, kCrossing = 5;
constexpr int kEndless = 600;  // battle time of a wave that nobody wins

class Life {
public:
    Life(const std::string& model, const Options& options)
        : isTalking(options.Has("--log")),
          until(int(options.Number("--until").value_or(uint32_t(UserManager::GetMaxLevel())))) {
        Random::Rules().SetSeed(options.Number("--seed").value_or(1));
        if (const auto folder = options.Value("--save")) saves = *folder + "/" + model;
        const ProtagonistRow* row = tables::protagonists.Find(model);
        if (!row) throw std::runtime_error(Str("没有 ", model, " 这个主角"));
        UserManager::CreateUserObj(tables::races.Find(row->race)->side, row->race, model, "人型1", "沈小满");
        // What the recruits' trial gives.
        Join(HeroManager::CreateHeroSaveObjByHObj(*HeroManager::CreateHeroObjByHeroNo(Side() == "联盟" ? "1" : "7", 1),
                                                  false));
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByMoney(1000));
        for (int i = 0; i < 4; ++i) GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1));
        UserManager::SetXinShouJinDu(UserManager::kGuideBegins);
    }

    // Whether the last raid was won, or the wished level reached.
    bool Play() {
        while (Level() < until) {
            const int level = Level();
            DoErrands();
            DoWorks();
            for (const Text& dungeon : GuanQiaCatalogue::GetFuBenNameList(GuanQiaCatalogue::kXiaoXing)) Clear(dungeon);
            for (int fights = 0; Level() == level; ++fights)
                if (fights == kMostFights || !Train()) return Stop(Str(level, " 级升不上去"));
            if (Level() / kStep == level / kStep) continue;
            Tell(level / kStep);
            if (!saves.empty()) Save(saves + std::to_string(Level() / kStep * kStep));
        }
        if (until < UserManager::GetMaxLevel()) return Stop("");
        auto raids = GuanQiaCatalogue::GetFuBenNameList(GuanQiaCatalogue::kTuanDui);
        std::ranges::stable_sort(raids, {}, [](const Text& name) { return GuanQiaCatalogue::Find(name)->GQiangDu; });
        const Text last = raids.back();
        for (int idle = 0; !IsCleared(last); ++idle) {
            if (idle == kAttempts) return Stop("打不过 " + MyTool::JoinStr(raids, "、"));
            DoErrands();
            DoWorks();
            if (Me().UMoney > kPurse && TryRaids(raids)) idle = 0;
            if (idle % kGrowth == 0) mastered.clear();
            for (const Text& dungeon : GuanQiaCatalogue::GetFuBenNameList()) {
                const GuanQia& found = *GuanQiaCatalogue::Find(dungeon);
                const bool isOpen = found.GRuChangQuanName.empty() && IsCleared(dungeon) && Me().UMoney > kPurse;
                if (found.GQiangDu == 0 || isOpen) Clear(dungeon, true);
            }
        }
        return Stop("");
    }

private:
    static constexpr int kStep = 5;                 // levels that a line tells of
    static constexpr int kMostFights = 400;         // for one level
    static constexpr int kAttempts = 40;            // at the raids, without winning one
    static constexpr int kGrowth = 5;               // of them, until one may master more elsewhere
    static constexpr int kUsual = 2, kHardest = 5;  // tiers of camps
    static constexpr int kRoom = 20;                // slots that the bag should have free
    static constexpr int kOfEach = 2;               // who stand in front, and who heal
    static constexpr int kPurse = 50000;            // kept for the gates of raids, and for those who fall there
    struct Leg {
        float seconds = 0;
        int fights = 0, lost = 0, fallen = 0, works = 0;
    };

    static User& Me() { return *currCunDang.currUserObj; }
    static const Text& Side() { return Me().UZhenYing; }
    static int Level() { return Me().ULevel_jindu; }
    Leg& Now() { return legs[size_t(Level() / kStep)]; }

    // --- What is told ---

    void Log(const std::string& what) const {
        if (isTalking) std::printf("    %d级 %s\n", Level(), what.c_str());
    }
    // What the company has by now, as a Kit counts it.
    static std::string GetKit() {
        float heroes = 0, ranks = 0, skills = 0, levels = 0, pieces = 0, quality = 0;
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
            ++heroes, ranks += float(hero->HPinJie);
            for (const SkillEntry& entry : SkillEntry::ParseAll(hero->HSkill_ZhuDongStr))
                ++skills, levels += float(entry.level);
            for (const auto& piece : GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId}))
                ++pieces, quality += float(piece->GPinZhi);
        }
        const auto mean = [](float sum, float count) { return Round(sum / std::max(count, 1.f), 1); };
        return Str(
            heroes, " 人，", mean(ranks, heroes), " 阶，技能 ", mean(levels, skills), " 级，装备 ",
            mean(pieces, heroes), " 件 ", mean(quality, pieces), " 品，核心 ",
            std::ranges::count(currCunDang.list_taitansuipian, 1, [](const auto& piece) { return piece->TIsJiHuo; }),
            " 片");
    }
    void Tell(int step) {
        Leg& leg = legs[size_t(step)];
        std::printf("%d级起\t%.1f 小时\t%d 场\t输 %d\t倒下 %d\t任务 %d\t金币 %d\t%s\t%s\n", step * kStep,
                    leg.seconds / 3600, leg.fights, leg.lost, leg.fallen, leg.works, Me().UMoney,
                    MapManager::Here().c_str(), GetKit().c_str());
        std::fflush(stdout);
    }
    static void Save(const std::filesystem::path& folder) {
        if (const auto refusal = CunDangManager::Commit(); !refusal.empty()) throw std::runtime_error(refusal);
        Journal::Settle();
        std::filesystem::remove_all(folder);
        std::filesystem::create_directories(folder);
        std::filesystem::copy(Journal::Folder(), folder, std::filesystem::copy_options::recursive);
    }
    bool Stop(const std::string& why) {
        Tell(Level() / kStep);
        float seconds = 0;
        for (const Leg& leg : legs) seconds += leg.seconds;
        std::printf("入场券\t用了 %d 张，还有 %d 张\n", tickets, GoodsManager::GetGoodsCountByName("副本入场券"));
        std::vector<std::pair<int, std::string>> most;
        for (const auto& [what, count] : troubles) most.emplace_back(-count, what);
        std::ranges::sort(most);
        for (size_t i = 0; i < std::min<size_t>(most.size(), isTalking ? 999 : 12); ++i)
            std::printf("放弃 %d 次：%s\n", -most[i].first, most[i].second.c_str());
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
            std::string worn;
            for (const auto& piece : GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId}))
                worn += Str(" ", piece->GName, "_", piece->GPinZhi);
            Log(Str(hero->HName, " ", hero->HZhiYe, " ", hero->HLevel, " 级 ", hero->HPinJie, " 阶，血脉 ",
                    hero->HXueMai, "：", worn));
        }
        const char* done = until < UserManager::GetMaxLevel() ? "到了要到的等级" : "打完了最后一个团队副本";
        std::printf("%s，共 %.0f 小时\n", why.empty() ? done : ("停在：" + why).c_str(), seconds / 3600);
        return why.empty();
    }

    // --- On the way ---

    // Seconds that the way takes on foot; below 0: there is none.
    static float GetWay(const Text& from, const Text& to) {
        static std::map<std::pair<Text, Text>, float> known;
        const auto [way, isNew] = known.emplace(std::pair(from, to), -1.f);
        if (!isNew || from == to) return from == to ? 0 : way->second;
        const auto steps = MapManager::GetLuJingListByQuYu(from, to);
        if (steps.size() < 2) return -1;
        float seconds = 0;
        for (size_t i = 1; i < steps.size(); ++i) {
            constexpr float kRoad = 0.4f;  // for each unit of a road
            const auto road = MapManager::GetMapLianJieByTiaoJian(steps[i - 1], steps[i]);
            seconds += road ? kRoad * float(road->LuCheng) : kCrossing;
        }
        return way->second = seconds;
    }
    // On foot, by ship, below the ground and on the flights of one's side. Below 0: nothing leads there.
    static float GetJourney(const Text& from, const Text& to) {
        std::map<Text, float> open = {{from, 0.f}}, done;
        float best = -1;
        while (!open.empty()) {
            const auto next = std::ranges::min_element(open, {}, [](const auto& each) { return each.second; });
            const auto [here, seconds] = *next;
            open.erase(next);
            if (best >= 0 && seconds >= best) return best;
            done[here] = seconds;
            if (const float on = GetWay(here, to); on >= 0 && (best < 0 || seconds + on < best)) best = seconds + on;
            for (const RouteRow& route : tables::routes.Rows()) {
                if ((route.kind == "联盟" || route.kind == "部落") && route.kind != Side()) continue;
                for (const auto& [gate, far] : {std::pair(route.a, route.b), std::pair(route.b, route.a)}) {
                    const float on = done.contains(far) ? -1 : GetWay(here, gate);
                    if (on < 0) continue;
                    const auto [place, isNew] = open.emplace(far, seconds + on + kCrossing);
                    place->second = std::min(place->second, seconds + on + kCrossing);
                }
            }
        }
        return best;
    }
    bool Go(const Text& region) {
        const float seconds = GetJourney(MapManager::Here(), region);
        if (seconds < 0) {
            ++troubles[Str("去不了 ", region)];
            return false;
        }
        Now().seconds += seconds;
        UserManager::UpdateUserObj_quyu(region);
        MapManager::ReadQuYuMuBiaoList();
        return true;
    }

    // Healed by what the company carries, else at an inn.
    void Recover() {
        const auto isWell = [](const Ref<Hero_save>& hero) {
            constexpr int kFresh = 50;
            return !hero->HIsSiWang &&
                   std::min({hero->HCurrPrecent_Xue, hero->HCurrPrecent_Lan, hero->HJingLi}) > kFresh;
        };
        const auto party = HeroManager::GetHeroSaveListCurrFangAn();
        if (std::ranges::all_of(party, isWell)) return;
        UserManager::BuChongKu();
        UserManager::BuJi();
        if (std::ranges::all_of(party, isWell)) return;
        Rest();
    }
    void Rest() {
        HeroManager::GetZhuSu().rest.Do();
        Now().seconds += kNight;
    }

    // Won. What refuses to begin is lost.
    bool Fight(const Ref<QuYuMuBiao>& target) {
        if (!HeroManager::CheckCanChuZhan("").empty()) Muster();
        Recover();
        if (const std::string refusal = KaiZhan::DoFire(target); !refusal.empty()) {
            ++troubles[Str("不能开打：", MyTool::RemoveStripHtml(refusal))];
            return false;
        }
        TanSuo& run = *currCunDang.currTanSuoObj;
        for (string_view next = "TanSuo"; next == "TanSuo"; next = DoBack(run)) {
            PrepareWave(run);
            FireView nobody;
            Fire fire(run, WaveSeed(run), nobody);
            while (fire.Tick() == Fire::Result::Fighting)
                if (fire.currTotFireTime > kEndless) fire.CheTui();
            Now().seconds += float(fire.currTotFireTime) / kFaster;
        }
        const bool isWon = run.TResult == TanSuo::胜利;
        Now().seconds += kBetweenFights;
        ++Now().fights;
        for (const auto& hero : run.THeroList_wo) Now().fallen += hero->HPrecent_xue < 1;
        Now().lost += !isWon;
        return isWon;
    }

    // --- In town ---

    static bool Try(const Action& action) { return action.Do().empty(); }

    // The town of the hardest map that one has grown up to.
    Text GetTown() const {
        const RegionRow* best = nullptr;
        int most = 0;
        for (const RegionRow& region : tables::regions.Rows()) {
            const int least = tables::maps.Find(region.map)->least;
            const bool isOpen = region.city == 1 && (region.side.empty() || region.side == Side());
            if (isOpen && least <= Level() && least > most && GetJourney(GetCapital(), region.name) >= 0)
                best = &region, most = least;
        }
        return best ? Text(best->name) : GetCapital();
    }
    static Text GetCapital() {
        const Text home = UserManager::GetChuShiQuYuNameBySort(HeroManager::GetHeroSaveZhuJue()->HSort);
        const Text capital = MapManager::CapitalOf(MapManager::MapOf(home));
        return capital.empty() ? home : capital;
    }

    static Text GetFaction() { return Map_BaseManager::CreateQuYuObjByName(MapManager::Here())->QShiLi; }

    void DoErrands() {
        if (!Go(GetCapital())) return;
        Now().seconds += kShopping;
        Rest();
        Enlarge();
        Craft();
        Sell();
        YouJianModelManager::GetYouJianFuJianAll();  // what the bag had no room for
        Sell();
        Learn();
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) Decorate(*hero);
        while (UserManager::CreateXinShouZhiYinByOrder()) UserManager::DoneXinShouZhiYin();
        if (Level() == UserManager::GetMaxLevel()) BuyWood();
        if (Go(GetTown())) Hire();
        Muster();
        Sell();
        if (Level() == UserManager::GetMaxLevel()) OrderSets();
    }

    // Prices tell neither how hard it was to come by, which makes it better, nor for whom it was made.
    static float WorthOf(const Goods& piece) {
        constexpr float kFitting = 3, kDifficulty = 0.05f, kStrength = 0.3f;
        const ZhuangBei_Msg& made = *piece.GZhuangBeiMsg;
        return float(GoodsManager::GetGoodsJiaZhi(piece)) * (made.GZhiYeXianDing.empty() ? 1 : kFitting) *
               (1 + kDifficulty * float(made.GNanDu) + kStrength * float(made.GQiangDu));
    }
    // The best that the bag has for each, the main hero first.
    static void Dress() {
        // Whoever left has left his things: more than the bag holds, and nothing can be taken off.
        if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1) {
            auto spare = GoodsManager::GetBaoGuoList(GoodsManager::IsFreeZhuangBei);
            std::ranges::sort(spare, {}, [](const auto& piece) { return GoodsManager::GetGoodsJiaZhi(*piece); });
            spare.resize(spare.size() / 2);
            GoodsJiaoHuan trade({}, 5);
            for (const auto& piece : spare) trade.Move(piece->GId, GoodsJiaoHuan::kDown, piece->GCount);
            if (trade.HasMoves()) Try(trade.JiaoHuan());
        }
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
            const auto types = HeroManager::GetZhuangBeiTypeListByZhiYe(hero->HZhiYe);
            for (const string_view sort : {GoodsSort::武器, GoodsSort::防具, GoodsSort::副手, GoodsSort::饰品}) {
                const auto worth = [](const Ref<Goods>& piece) { return WorthOf(*piece); };
                const auto worn = GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId, .gSort = sort});
                auto pieces = GoodsManager::GetGoodsListByTiaoJian({.gSort = sort, .level_end = hero->HLevel});
                std::erase_if(pieces, [&](const auto& piece) {
                    const Text &type = piece->GObj_base->GType, &only = piece->GZhuangBeiMsg->GZhiYeXianDing;
                    return !(type.empty() || types.Contains(type)) || !(only.empty() || only == hero->HZhiYe);
                });
                if (pieces.empty()) continue;
                const auto best = *std::ranges::max_element(pieces, {}, worth);
                if (!worn.empty() && worth(worn[0]) >= worth(best)) continue;
                if (!worn.empty() && !GoodsManager::ChangeGoodsPosition(worn[0]->GId, "0").empty()) continue;
                GoodsManager::ChangeGoodsPosition(best->GId, hero->HId);
            }
        }
    }
    // The largest containers, in as many slots as one can buy.
    static void Enlarge() {
        while (Try(GoodsManager::GouMaiLanWei(kBaoGuo))) {}
        const auto worth = [](const Ref<Goods>& bag) { return bag->GObj_base->GJiaZhi; };
        const auto bags = [&](const std::string& position) {
            auto found = GoodsManager::GetGoodsListByTiaoJian({.gPosition = position, .gType = GoodsType::包裹});
            std::ranges::sort(found, {}, worth);
            return found;
        };
        for (auto free = bags("0"); !free.empty(); free.pop_back()) {
            const auto used = bags(Str(kBaoGuo, "_包裹"));
            const bool isMore = int(used.size()) < GoodsManager::GetLanWeiCount(kBaoGuo);
            if (isMore || worth(used[0]) < worth(free.back()))
                GoodsManager::ChangeBeiBao(free.back()->GId, kBaoGuo, isMore ? "" : string_view(used[0]->GId));
        }
    }

    // What armouries ask for.
    static bool IsWanted(const Text& goods) {
        static const auto wanted = [] {
            std::set<Text> found;
            for (const RegionRow& region : tables::regions.Rows())
                for (const auto& ware : ShiLiManager::GetShiLiZhuangBeiListByShiLiName(region.faction))
                    for (const auto& material : ware->DList_cailiao) found.insert(material->GName);
            return found;
        }();
        return wanted.contains(goods);
    }

    // Recipes are learned, and those known already go with what is weaker than one's level deserves.
    static bool IsClutter(const Goods& gObj) {
        constexpr int kOutgrown = 10;  // levels
        return gObj.GName_base == "配方" ||
               (gObj.GObj_base->GSort == GoodsSort::制品 && gObj.GObj_base->GLevel + kOutgrown < Level());
    }
    static void ReadRecipes() {
        for (const auto& recipe : GoodsManager::GetBaoGuoList([](const Goods& gObj) {
                 return gObj.GName_base == "配方" && !User_OtherManager::CheckPeiFangIsXueXi(gObj.GFuJiaMsg);
             }))
            Try({.pieces = {{recipe->GId, 1}}, .act = [&] { User_OtherManager::AddPeiFang(recipe->GFuJiaMsg); }});
    }

    // What nobody wears, the best of it taken apart at the highest level; and materials, when the bag gets full.
    static void Sell() {
        constexpr int kOfUse = 4;  // quality
        Dress();
        ReadRecipes();
        if (Level() == UserManager::GetMaxLevel())
            Try(GoodsManager::FenJie(GoodsManager::GetBaoGuoList([](const Goods& gObj) {
                return gObj.GPinZhi >= kOfUse && gObj.GObj_base->GLevel == Level() &&
                       GoodsManager::IsFreeZhuangBei(gObj);
            })));
        GoodsJiaoHuan trade({}, 5);
        const bool isFull = GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom;
        for (const auto& goods : GoodsManager::GetBaoGuoList([&](const Goods& gObj) {
                 const Text& sort = gObj.GObj_base->GSort;
                 return GoodsManager::IsFreeZhuangBei(gObj) ||
                        (gObj.GPosition == "0" && (sort == GoodsSort::杂物 || (isFull && IsClutter(gObj)) ||
                                                   (isFull && sort == GoodsSort::材料 &&
                                                    !(Level() == UserManager::GetMaxLevel() && IsWanted(gObj.GName)))));
             }))
            trade.Move(goods->GId, GoodsJiaoHuan::kDown, goods->GCount);
        if (trade.HasMoves()) Try(trade.JiaoHuan());
    }

    // The main hero makes equipment of what the battles bring.
    static void Craft() {
        constexpr const char* kTrade = "制造";
        constexpr int kUseful = 8, kRich = 20;  // levels; times the price
        const auto me = HeroManager::GetHeroSaveZhuJue();
        if (me->HZhuanYe != kTrade && !Try(HeroManager::XueXiZhuanYe(me->HId, kTrade))) return;
        for (const string_view type : {GoodsSort::武器, GoodsSort::防具, GoodsSort::副手, GoodsSort::饰品}) {
            for (const auto& recipe : GoodsManager::GetPeiFangListForXueXi(type))
                if (GoodsManager::GetGoodsBaseByPeiFang(*recipe)->GLevel + kUseful > Level() &&
                    GoodsManager::GetXueFei(*recipe) * kRich < Me().UMoney)
                    Try(GoodsManager::XueXiPeiFang(*recipe));
            for (const auto& recipe : GoodsManager::GetZhiZaoPeiFangList(type))
                if (recipe->PGoodsLevel + kUseful > Level() && recipe->PMoney_need * kRich < Me().UMoney)
                    while (Try(GoodsManager::ZhiZaoGoods({.peiFang = recipe}))) {}
        }
    }

    // The main hero until he has nothing more to learn, then whoever is behind.
    static void ReadScrolls() {
        const auto party = HeroManager::GetHeroSaveListCurrFangAn();
        const Text reader = Level() < UserManager::GetMaxLevel()
                                ? Me().UHeroId
                                : (*std::ranges::min_element(party, {}, &Hero_save::HLevel))->HId;
        for (const auto& scroll : GoodsManager::GetBaoGuoList([](const Goods& gObj) {
                 return gObj.GPosition == "0" && gObj.GName.ends_with("经验卷轴") && gObj.GObj_base->GLevel <= Level();
             }))
            Try(HeroManager::ShiYongJingYan(reader, scroll, scroll->GCount));
    }

    // For the points of dungeons, or from who takes goods for goods.
    static void Redeem(const Text& goods, int needed) {
        struct Loot {
            Ref<GuanQia> dungeon;
            Ref<DiaoLuoModel> drop;
        };
        static const auto known = [] {
            std::multimap<Text, Loot> found;
            for (const Text& name : GuanQiaCatalogue::GetFuBenNameList()) {
                const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
                const auto add = [&](const auto& drops) {
                    for (const auto& drop : drops)
                        if (drop->DJiFen_duihuan > 0) found.emplace(drop->DName, Loot{dungeon, drop});
                };
                for (const auto& wave : dungeon->GRecordList) add(wave->GDiaoLuoList);
                add(dungeon->GuanQiaDiaoLuoList);
            }
            return found;
        }();
        const auto isMissing = [&] { return GoodsManager::GetGoodsCountByName(goods) < needed; };
        const auto [begin, end] = known.equal_range(goods);
        for (auto each = begin; each != end; ++each) {
            const auto& [dungeon, drop] = each->second;
            const auto shown = GuanQiaManager::CreateDuiHuanGoods(*dungeon, *drop);
            while (isMissing() && Try(GuanQiaManager::DuiHuanDiaoLuo(dungeon, drop, shown, 1))) {}
        }
        constexpr string_view kGoblin = "地精兑换";
        for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(kGoblin))
            while (ware->DGObj->GName == goods && isMissing()) {
                Redeem(ware->DBiZhong, ware->DMoney);
                if (!Try(ShiLiManager::DoDuiHuan(kGoblin, ware, 1))) break;
            }
    }

    // Ranks, skills and the relic, the main hero first. No rank is worth somebody who can't be led any more.
    void Learn() {
        const Text faction = GetFaction();
        for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(faction))
            if (const Text& name = ware->DGObj->GName; ShiLiManager::DoDuiHuan(faction, ware, 1).GetRefusal().empty())
                if (offered.insert(name).second) Log(Str("换得起 ", name));
        const auto buy = [&](string_view goods, int needed) {
            const int count = needed - GoodsManager::GetGoodsCountByName(goods);
            if (count < 1) return;
            for (const auto& ware : ShiLiManager::GetShiLiDuiHuanListByShiLiName(faction))
                if (ware->DGObj->GName == goods) Try(ShiLiManager::DoDuiHuan(faction, ware, count));
        };
        for (const auto& piece : currCunDang.list_taitansuipian)
            Try(TaiTanZhiXinManager::JiHuoTaiTanSuiPian(piece->TOrder));
        ChooseTalents();
        const int reserve = Level() < UserManager::GetMaxLevel() ? 5000 : kPurse;
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
            if (HeroManager::CanTiShengXueMai(*hero) && Try(HeroManager::TiShengXueMai(hero->HId)))
                Log(Str(hero->HName, " 血脉 ", hero->HXueMai));
            if (HeroManager::CanTiShengPinJie(*hero) &&
                HeroManager::GetLingDaoLiOfJinJi(*hero) <= UserManager::GetMaxLingDaoLi()) {
                buy("勇气勋章", hero->HPinJie);
                if (Try(HeroManager::DoHeroJinJi(hero->HId))) Log(Str(hero->HName, " 晋到 ", hero->HPinJie, " 阶"));
            }
            for (const Text& skill : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("职业"))
                if (Skill_BaseManager::CreateSkill_ZhuDongByName(skill, 1)->SXianDingZhiYe == hero->HZhiYe)
                    if (Try(HeroManager::XueXiJiNeng(hero->HId, skill))) break;  // one at a time
            // Each lesson changes the hero's own.
            const Text known = hero->HSkill_ZhuDongStr;
            for (const SkillEntry& skill : SkillEntry::ParseAll(known)) {
                if (Me().UMoney > reserve) buy(HeroManager::GetNeedSkillShiNameBySkillLevel(skill.level, false), 1);
                Try(HeroManager::DoHeroSkillTiSheng_zhudong(hero->HId, skill.name, true));
            }
        }
    }

    // One of each tier, a tree after the other.
    static void ChooseTalents() {
        constexpr size_t kOfTier = 3;
        const size_t points = size_t(TaiTanZhiXinManager::GetTianFuDian());
        const auto talents = Skill_BaseManager::CreateSkill_BeiDongListForTianFu(
            HeroManager::GetHeroSaveZhuJue()->HZhiYe, UserManager::GetCurrTianFuSKillLevel());
        auto& chosen = Change<&CunDang::currUserOtherObj>()->TianFuList;
        while (chosen.size() < std::min(points, talents.size() / kOfTier))
            chosen.push_back(talents[chosen.size() * kOfTier]->SName);
    }

    // The best medal of the profession that the hall sells, in place of a lesser one, and as many skills as it holds.
    void Decorate(const Hero_save& hero) {
        namespace Medals = Hero_ZhiYeXunZhangManager;
        constexpr int kBest = 5, kRich = 4;  // grade; times the price
        const auto worn = Medals::GetHero_ZhiYeXunZhangByHId(hero.HId);
        for (int grade = kBest; grade > (worn ? worn->XPinJie : 0); --grade) {
            const auto offer = Medals::GetShangPin(hero.HZhiYe, grade, GetFaction());
            if (offer.purchase.gold * kRich > Me().UMoney || !Try(offer.purchase)) continue;
            if (worn) Medals::UpdateHero_ZhiYeXunZhangPosition(worn->Id, "0");
            const auto medal = currCunDang.list_zhiyexunzhang.back();
            for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能升阶, 1))
                if (Medals::GetHero_ZhiYeXunZhangSkillCount(medal) < grade &&
                    HeroManager::GetSkillZhuDongBySkillName(hero.HId, skill->SXianDing_skill))
                    Medals::AddHero_ZhiYeXunZhangSkill(medal->Id, skill->SName);
            Medals::UpdateHero_ZhiYeXunZhangPosition(medal->Id, hero.HId);
            return Log(Str(hero.HName, " 戴上 ", grade, " 阶勋章"));
        }
    }

    // Wood for the armouries, from the master craftsman of a capital.
    static void BuyWood() {
        constexpr int kStack = 999, kEnough = 60, kPrice = 5;
        const auto wood = GoodsManager::CreateGoodsObjByGNameBase("木料", kStack);
        const int missing = kEnough - GoodsManager::GetGoodsCountByName(wood->GName);
        GoodsJiaoHuan trade({wood}, kPrice);
        if (missing > 0) trade.Move(wood->GId, GoodsJiaoHuan::kUp, missing);
        if (trade.HasMoves()) Try(trade.JiaoHuan());
    }
    // By what the board of a place asks for.
    void Befriend(const RegionRow& region, int shengWang) {
        constexpr int kMost = 10;  // before one turns to something else
        for (int i = 0; i < kMost && ShiLiManager::GetShiLiShengWangBySName(region.faction) < shengWang; ++i)
            DoChain(WorkManager::ShuaXinXuanShangWork(region.name));
    }

    // What armouries make to order, for everybody whose piece is worth less.
    void OrderSets() {
        for (const RegionRow& region : tables::regions.Rows()) {
            const auto wares = ShiLiManager::GetShiLiZhuangBeiListByShiLiName(region.faction);
            if (wares.empty() || !Go(region.name)) continue;
            Befriend(region, wares[0]->DShengWang);
            Learn();
            for (const auto& gift : ShiLiManager::GetShiLiJuanZhengListByShiLiName(region.faction)) {
                constexpr int kKept = 20, kLot = 10;
                const int spare = GoodsManager::GetGoodsCountByName(gift->DGObj->GName) - kKept;
                if (spare >= kLot) Try(ShiLiManager::JuanZeng(region.faction, gift, spare / kLot * kLot));
            }
            for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
                for (const auto& ware : wares)
                    if (IsBetter(*ware->DGObj, *hero)) OrderFor(*hero, region.faction, ware);
        }
    }
    static bool IsBetter(const Goods& piece, const Hero_save& hero) {
        if (piece.GZhuangBeiMsg->GZhiYeXianDing != hero.HZhiYe || piece.GObj_base->GLevel > hero.HLevel) return false;
        const auto worn =
            GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero.HId, .gSort = piece.GObj_base->GSort});
        return worn.empty() || WorthOf(*worn[0]) < WorthOf(piece);
    }
    void OrderFor(const Hero_save& hero, std::string_view faction, const auto& ware) {
        const Action order = ShiLiManager::DoDuiHuanZhuangBei(faction, ware, 1);
        for (const auto& [material, count] : order.goods) Redeem(material, count);
        if (Try(order)) {
            Log(Str(hero.HName, " 换到 ", ware->DGObj->GName));
            return Dress();
        }
        for (const Cost& cost : order.GetCosts())
            if (cost.held < cost.needed) ++troubles[Str(faction, "的装备，缺 ", cost.name)];
        if (ShiLiManager::GetShiLiShengWangBySName(faction) < ware->DShengWang)
            ++troubles[Str(faction, "的装备，缺 声望")];
    }

    // What the plan calls upon: what its heroes can do together, and in dungeons what one drinks and reads before.
    static void Prepare(bool isHard) {
        constexpr size_t kMost = 6;
        FireFangAn& plan = *FireFangAnManager::GetCurrFireFangAn();
        plan.FJunTuanNameList.clear(), plan.FGoodsNameList.clear();
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
            for (const SkillEntry& skill : SkillEntry::ParseAll(hero->HSkill_JunTuanStr))
                if (const Text key = Str(skill.name, "_", skill.level);
                    plan.FJunTuanNameList.size() < kMost && !plan.FJunTuanNameList.Contains(key))
                    plan.FJunTuanNameList.push_back(key);
        for (const char* name : {"高级攻击药剂", "高级防御药剂", "高级魔血药剂", "高级凶暴卷轴"})
            if (isHard) Redeem(name, 1), plan.FGoodsNameList.push_back(Str(name, "_3"));
    }

    // --- The company ---

    static void Join(const Ref<Hero_save>& hero) {
        HeroManager::AddHeroSave(hero);
        Company::Place(*hero);
    }

    // Whoever can be led comes along: who stands in front before the others, then two who heal, then those who joined
    // first.
    static void Muster() {
        auto roster = List<Ref<Hero_save>>::Empty();
        const auto call = [&](int most, bool (*does)(const Hero_save&)) {
            for (const auto& hero : currCunDang.list_HeroSave)
                if (most > 0 && does(*hero) && !roster.Contains(&Hero_save::HId, hero->HId))
                    roster.push_back(hero), --most;
        };
        call(INT_MAX, Company::StandsInFront);
        call(kOfEach, HeroManager::HuiZhiLiao);
        call(INT_MAX, [](const Hero_save&) { return true; });
        for (const auto& hero : roster)
            if (!HeroManager::CheckIsZhuJue(hero->HId)) FireFangAnManager::DoXiaZhen(hero->HId);
        for (const auto& hero : roster) {
            if (HeroManager::CheckIsZhuJue(hero->HId) || !HeroManager::CheckTooStrong(*hero).empty()) continue;
            Company::Place(*hero);
            if (FireFangAnManager::CheckLingDaoLiIsYiChu()) FireFangAnManager::DoXiaZhen(hero->HId);
        }
    }

    // For good as long as there is leadership, one of each profession, in place of whoever fell behind; and always one
    // for a while. Until two stand in front and two heal, whoever does takes the place of those who only strike.
    void Hire() {
        constexpr int kBehind = 6;  // levels
        const Text here = MapManager::Here();
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
            if (!HeroManager::CheckIsZhuJue(hero->HId) && hero->HLevel + kBehind < Level())
                HeroManager::DelHeroSave(hero->HId);
        for (const auto& offer : HeroManager::GetGuYongBingListByQuYuName(here)) {
            const Hero_save& hero = *offer->GHObj;
            const auto& roster = currCunDang.list_HeroSave;
            if (hero.HLevel + kBehind < Level() || offer->GMoney > Me().UMoney / 2) continue;
            if (!HeroManager::CheckTooStrong(hero).empty()) continue;
            if (offer->GType == GuYongType::临时) {
                if (HeroManager::GetGuYongBingCurrDuiWu()) continue;
            } else {
                // The last levels take longer than all others: somebody new who has them does better.
                if (hero.HLevel == UserManager::GetMaxLevel())
                    Dismiss([&](const auto& known) {
                        return known->HZhiYe == hero.HZhiYe && known->HLevel < hero.HLevel &&
                               known->HPinJie <= hero.HPinJie + 1;
                    });
                const bool isMissed = IsFewer(Company::StandsInFront, hero) || IsFewer(HeroManager::HuiZhiLiao, hero);
                if (!isMissed && roster.Contains(&Hero_save::HZhiYe, hero.HZhiYe)) continue;
                while (isMissed && !CanLead(hero) && Dismiss([](const auto& known) {
                           return !Company::StandsInFront(*known) && !HeroManager::HuiZhiLiao(*known);
                       })) {}
                if (!CanLead(hero)) continue;
            }
            if (Try(HeroManager::GuYong(offer, here))) Company::Place(*HeroManager::GetHeroSaveById(hero.HId));
        }
    }
    // Whether a company has too few who do what this one does.
    static bool IsFewer(bool (*does)(const Hero_save&), const Hero_save& hero) {
        const auto isOne = [&](const auto& known) { return does(*known); };
        return does(hero) && std::ranges::count_if(currCunDang.list_HeroSave, isOne) < kOfEach;
    }
    static bool CanLead(const Hero_save& hero) {
        return UserManager::GetTotLingDaoLi() + HeroManager::JiSuanLingDaoLi(hero) <= UserManager::GetMaxLingDaoLi();
    }
    // One of those hired for good. False: nobody is like that.
    static bool Dismiss(const std::function<bool(const Ref<Hero_save>&)>& isMeant) {
        const auto& roster = currCunDang.list_HeroSave;
        const auto found = std::ranges::find_if(roster, [&](const auto& hero) {
            return !HeroManager::CheckIsZhuJue(hero->HId) && hero->HIsGuYongBing != 1 && isMeant(hero);
        });
        if (found == roster.end()) return false;
        HeroManager::DelHeroSave(Text((*found)->HId));
        return true;
    }

    // --- Works ---

    void DoWorks() {
        const int level = Level();
        for (const Text& map : MapManager::GetMapNameListAll())
            for (const auto& offer : Work_BaseManager::CreateWorkListByMapName(map, true)) {
                constexpr int kTooEasy = 8;  // levels
                const bool isMine = offer->WZhenYing.empty() || offer->WZhenYing == Side();
                if (!isMine || offer->WFromNPC.empty() || offer->WLevel > level || offer->WLevel + kTooEasy < level)
                    continue;
                if (givenUp.contains({offer->WName, level / kStep})) continue;
                DoChain(Work_BaseManager::CreateWorkByName(offer->WName));
                if (Level() > level) return;
            }
    }
    void DoChain(Ref<Work> work) {
        for (bool isFirst = true; work && work->WLevel <= Level() + 2; isFirst = false) {
            if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom) {
                Sell();
                Now().seconds += kReading;
            }
            if (isFirst && !Go(work->WFromQuYu)) return;
            if (!WorkManager::CheckHasWork(work->WName) && !WorkManager::AddWorkObj(*work).empty()) return;
            Now().seconds += kReading;
            const auto held = WorkManager::GetWorkObjByWName(work->WName);
            if (!Finish(*held) || !Go(held->WToQuYu)) {
                givenUp.insert({held->WName, Level() / kStep});
                constexpr size_t kMany = 10;  // kept for another day: giving up costs standing
                if (currCunDang.list_work.size() < kMany) return;
                Log(Str("放弃任务 ", held->WName));
                return WorkManager::FangQiWork(std::string(held->Id));
            }
            List<Ref<GoodsMoveModel>> gained;
            if (!WorkManager::TiJiaoWorkObj(std::string(held->Id), gained)) return;
            ReadScrolls();
            ++Now().works;
            Log(Str("任务 ", held->WName));
            work = held->WName_child.empty() ? nullptr : Work_BaseManager::CreateWorkByName(held->WName_child);
        }
    }

    bool Finish(const Work& work) {
        constexpr int kPatience = 3, kMostSteps = 60;  // defeats
        int lost = 0;
        for (size_t step = 0; !WorkManager::CheckWorkIsDone(work); ++step) {
            const auto regions = MyTool::GetStringListByStr(WorkManager::GetWorkDingWei(work));
            if (regions.empty() || step == kMostSteps || lost >= kPatience) {
                const bool isFull = GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1;
                ++troubles[Str(lost >= kPatience ? "打不过" : isFull ? "包裹满了" : "做不完", "，任务 ", work.WName)];
                return false;
            }
            const Text here = regions[step % regions.size()];
            if (!Go(here)) return false;
            if (work.WHuSongObj) work.WHuSongObj->HIsDone = work.WHuSongObj->HQuYuName == here;
            for (const auto& talk : work.WList_DuiHua)
                if (talk->NPCQuYu == here)
                    WorkManager::AddWorkJinDu_duihua(work.Id, WorkManager::NameOf(talk->NPCName));
            for (const auto& need : work.WList_Goods)
                if (need->GetQuYu == here && (need->GetWay == "索取" || need->GetWay == "目标拾取") &&
                    !WorkManager::HasGoods(*need))
                    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByWork(need->XGName, need->XGImgNo, 1));
            lost += !FightFor(work, here);
        }
        return true;
    }
    // One battle with somebody whom the work wants, if they are there today. False: lost.
    bool FightFor(const Work& work, const Text& here) {
        auto targets = MapManager::CreateQuYuMuBiaoListByQObj(*Map_BaseManager::CreateQuYuObjDetailByName(here));
        std::erase_if(targets, [&](const auto& target) {
            const bool isCamp = target->MType == MuBiaoType::聚集点 && target->MNanDu_jujidian <= kUsual &&
                                MapManager::GetMuBiaoShowImgType(*target) == 1;
            return !isCamp && !(target->MType == MuBiaoType::任务点_清剿 && target->Id == work.Id);
        });
        if (!targets.empty()) return Fight(MyTool::RollOneFromList(targets));
        if (!work.WList_JiSha.empty() || !work.WList_Goods.empty()) Rest();
        return true;
    }

    // --- Battles for their own sake ---

    // One more in a region of one's level. False: there is none.
    bool Train() {
        for (int tries = 0; tries < 20; ++tries) {
            if (ground.empty() || tries) {
                std::vector<Text> grounds;
                for (const RegionRow& region : tables::regions.Rows())
                    if (region.city <= 0 && region.side != Side() && region.level <= Level() - caution &&
                        region.level >= Level() - caution - 3)
                        grounds.push_back(region.name);
                if (grounds.empty()) return false;
                ground = MyTool::RollOneFromList(grounds);
            }
            if (!Go(ground)) continue;
            const auto region = Map_BaseManager::CreateQuYuObjDetailByName(ground);
            auto camps = MapManager::CreateQuYuMuBiaoListByQObj(*region);
            std::erase_if(camps, [&](const auto& camp) {
                return camp->MType != MuBiaoType::聚集点 || camp->MNanDu_jujidian > tier || camp->MZhenYing == Side();
            });
            if (camps.empty()) continue;
            constexpr int kConfident = 5;  // victories in a row
            const bool isWon = Fight(MyTool::RollOneFromList(camps));
            victories = isWon ? victories + 1 : 0;
            if (!isWon || victories % kConfident == 0) {
                const bool isBold = caution == 0 && tier + isWon > 1;
                if (isBold) tier = std::min(tier + (isWon ? 1 : -1), kHardest);
                else caution += isWon ? -1 : 1;
                ground = "";
            }
            return true;
        }
        return false;
    }

    static bool IsCleared(const Text& dungeon) {
        const auto record = GuanQiaManager::FindFuBenModel(dungeon);
        return record && record->FTongGuanCount_1 > 0;
    }
    // Whether one of those that are still to be won now is. Tickets are few: who beat the company comes last next time.
    // To bring back the fallen costs more than a day earns, so a few defeats are enough.
    bool TryRaids(List<Text>& raids) {
        constexpr size_t kEnough = 3;
        const size_t before = raids.size();
        List<Text> lost;
        std::erase_if(raids, [&](const Text& raid) {
            if (lost.size() == kEnough) return false;
            const int fights = Now().fights;
            if (Clear(raid)) return true;
            if (Now().fights > fights) lost.push_back(raid);
            return Now().fights > fights;
        });
        for (const Text& raid : lost) raids.push_back(raid);
        return raids.size() < before;
    }
    // Gold and a ticket, as at the gate.
    bool PayEntry(const GuanQia& dungeon, int difficulty) {
        const Action entry =
            GuanQiaManager::RuChang(dungeon, GuanQiaManager::JiSuanFuBenJinBiNeed(dungeon, difficulty));
        for (const Cost& cost : entry.GetCosts())
            if (cost.held < cost.needed) ++troubles[Str("进不了团队副本，缺 ", cost.name)];
        if (!Try(entry)) return false;
        tickets += int(entry.goods.size());
        return true;
    }
    // What the dial at the gate says to whoever has rested.
    bool LooksLost(const Ref<QuYuMuBiao>& target) {
        if (!HeroManager::CheckCanChuZhan("").empty()) Muster();
        Recover();
        ShengSuan odds(target);
        while (odds.Think(1)) {}
        return odds.Get().order > 0;
    }
    // Won now or before. Again: for what lies there, at the highest difficulty that one masters.
    bool Clear(const Text& dungeon, bool isAgain = false) {
        constexpr int kWorthwhile = 50;  // level
        const GuanQia& found = *GuanQiaCatalogue::Find(dungeon);
        if (isAgain ? found.GLevel < kWorthwhile : IsCleared(dungeon)) return true;
        if (found.GLevel > Level() + 3 || !Go(found.GQuYuName)) return false;
        if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom) Sell();
        Prepare(found.GLevel >= kWorthwhile);
        int difficulty = GuanQiaManager::GetCurrMaxNanDuByFObj(GuanQiaManager::GetFuBenModelByFName(dungeon));
        if (isAgain && mastered.contains(dungeon)) difficulty = mastered[dungeon];
        bool isWon = false;
        do {
            const auto target = New<QuYuMuBiao>(
                {.MQuYuName = found.GQuYuName, .MType = MuBiaoType::副本, .MName = dungeon, .MNanDu = difficulty});
            if (found.GQiangDu == 0 && LooksLost(target)) {  // a raid goes on where one fell
                ++troubles[Str("没敢进 ", dungeon)];
                continue;
            }
            if (!PayEntry(found, difficulty)) return false;
            isWon = Fight(target);
            Log(Str("副本 ", dungeon, " ", difficulty, isWon ? " 通关" : " 输了"));
            if (!isWon) ++troubles[Str("副本 ", dungeon)];
        } while (isAgain && !isWon && --difficulty > 0);
        if (isAgain) mastered[dungeon] = std::max(difficulty, 1);  // defeats cost standing
        return isWon;
    }

    bool isTalking;
    int until;          // level
    std::string saves;  // what their folders' names begin with; empty: none is kept
    std::array<Leg, 13> legs;
    std::map<std::string, int> troubles;
    std::set<std::pair<Text, int>> givenUp;  // works, and when
    std::map<Text, int> mastered;            // difficulties of dungeons, as one tried last
    std::set<Text> offered;                  // what quartermasters would hand over
    Text ground;                             // where one trains
    int caution = 0, tier = kUsual;          // there: levels below one's own, and of the camps
    int victories = 0;                       // in a row
    int tickets = 0;                         // used at the gates of raids
};

}  // namespace

int main(int count, char** words) try {
    const Options options(kHelp, count, words);
    std::vector<std::string> heroes = options.words;
    if (heroes.empty()) heroes = {"人类战士", "兽人战士"};
    const auto folder = std::filesystem::temp_directory_path() / Str("life", getpid());
    bool isWon = true;
    for (const std::string& hero : heroes) {
        std::filesystem::remove_all(folder);
        Journal::Open(folder);
        ReadCunDangData("cundang1");
        std::printf("== %s\n", hero.c_str());
        isWon &= Life(hero, options).Play();
        CunDangManager::Forget("cundang1");
        CunDangManager::Forget("");
    }
    std::filesystem::remove_all(folder);
    return !isWon;
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
