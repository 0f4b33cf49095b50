// Plays whole lives: what stops this player stops others.
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <filesystem>
#include <iostream>
#include <map>
#include <set>

#include "battle/Fire.h"
#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/KaiZhan.h"
#include "battle/run/PlayRun.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "core/Options.h"
#include "core/Random.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZhuSu.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/YouJianModelManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapBiaoJi.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "main/life/Crew.h"
#include "main/life/Diary.h"
#include "main/life/Journey.h"
#include "main/life/Lessons.h"
#include "main/life/Outfit.h"
#include "main/life/Player.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/TanSuo.h"
#include "model/Work.h"

constexpr char kHelp[] = R"(life [--seed N] [--log] [--until N] [--save DIR] [HERO…]
Plays whole lives without a window: players who follow the guide, take works, fight, buy, learn and go on to the next
map, from the first day to the last raid. A line for each five levels tells hours, fights, defeats, deaths, works and
gold; then comes what they gave up, and where they are stuck.
    --seed N   other dice
    --log      each work, dungeon and raid as well, and when ranks and the quartermaster's wares are within reach
    --until N  up to this level
    --save DIR keeps the save of every fifth level, as DIR/人类战士35, and of the end, as DIR/人类战士终: folders for
               the pilot's --saves
HERO is a row of content/protagonists.tsv ("人类战士"). None: one of each side.
)";

namespace {

using std::string_view;

// What things take, in seconds: battles at the usual speed, and what one reads and taps besides.
constexpr float kFaster = 1.5f, kBetweenFights = 20, kReading = 20, kShopping = 300, kNight = 30;
constexpr int kEndless = 600;  // battle time of a wave that nobody wins

class Life {
public:
    Life(const std::string& model, const Options& options)
        : diary(options.Has("--log")),
          until(int(options.Number("--until").value_or(uint32_t(UserManager::GetMaxLevel())))) {
        Random::Rules().SetSeed(options.Number("--seed").value_or(1));
        if (const auto folder = options.Value("--save")) saves = *folder + "/" + model;
        const ProtagonistRow* row = tables::protagonists.Find(model);
        if (!row) throw std::runtime_error(Str("没有 ", model, " 这个主角"));
        UserManager::CreateUserObj(tables::races.Find(row->race)->side, row->race, model, "人型1", "沈小满");
        // As after the recruits' trial.
        Crew::Join(HeroManager::CreateHeroSaveObjByHObj(
            *HeroManager::CreateHeroObjByHeroNo(Side() == "联盟" ? "1" : "7", 1), false));
        UserManager::EndXinBingShiLian();
    }

    // Whether the last raid was won, or the wished level reached.
    bool Play() {
        while (Level() < until) {
            const int level = Level();
            DoErrands();
            DoWorks();
            for (const Text& dungeon : GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kXiaoXing))
                Clear(dungeon);
            for (int fights = 0; Level() == level; ++fights)
                if (fights == kMostFights || !Train()) return Stop(Str(level, " 级升不上去"));
            if (Level() / kStep == level / kStep) continue;
            diary.Tell(level / kStep);
            if (!saves.empty()) Save(saves + std::to_string(Level() / kStep * kStep));
        }
        if (until < UserManager::GetMaxLevel()) return Stop("");
        auto raids = GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kTuanDui);
        std::ranges::stable_sort(raids, {}, [](const Text& name) { return GuanQiaCatalogue::Find(name)->GQiangDu; });
        const Text last = raids.back();
        for (int idle = 0; !IsCleared(last); ++idle) {
            if (idle == kAttempts) return Stop("打不过 " + MyTool::JoinStr(raids, "、"));
            DoErrands();
            DoWorks();
            if (Me().UMoney > kPurse && TryRaids(raids)) idle = 0;
            if (idle % kGrowth == 0) mastered.clear();
            if (idle % kGrowth == kGrowth - 1) Crew::Part();
            for (const Text& dungeon : GuanQiaCatalogue::GetFuBenNameListAll()) {
                const GuanQia& found = *GuanQiaCatalogue::Find(dungeon);
                const bool isOpen = found.GRuChangQuanName.empty() && IsCleared(dungeon) && Me().UMoney > kPurse;
                if (found.GQiangDu == 0 || isOpen) Clear(dungeon, true);
            }
        }
        if (!saves.empty()) Save(saves + "终");
        return Stop("");
    }

private:
    static constexpr int kStep = Diary::kStep;
    static constexpr int kMostFights = 400;         // for one level
    static constexpr int kAttempts = 40;            // at the raids, without winning one
    static constexpr int kGrowth = 5;               // of them, until one may master more elsewhere
    static constexpr int kUsual = 2, kHardest = 5;  // tiers of camps

    // --- On the way ---

    bool Go(const Text& region) {
        const float seconds = Journey::GetSeconds(MapManager::Here(), region);
        if (seconds < 0) {
            diary.GiveUp(Str("去不了 ", region));
            return false;
        }
        diary.Now().seconds += seconds;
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
        UserManager::TryAutoBuJiKu();
        UserManager::BuJi();
        if (std::ranges::all_of(party, isWell)) return;
        Rest();
    }
    void Rest() {
        Try(HeroManager::GetZhuSu().rest);
        diary.Now().seconds += kNight;
    }

    // Won. What refuses to begin is lost.
    bool Fight(const Ref<QuYuMuBiao>& target) {
        if (!HeroManager::CheckCanChuZhan("").empty()) Crew::Muster();
        Recover();
        if (const std::string refusal = KaiZhan::DoFire(target); !refusal.empty()) {
            diary.GiveUp(Str("不能开打：", MyTool::RemoveStripHtml(refusal)));
            return false;
        }
        TanSuo& run = *currCunDang.currTanSuoObj;
        for (string_view next = "TanSuo"; next == "TanSuo"; next = DoBack(run)) {
            PrepareWave(run);
            FireView nobody;
            Fire fire(run, WaveSeed(), nobody);
            while (fire.Tick() == Fire::Result::Fighting)
                if (fire.currTotFireTime > kEndless) fire.CheTui();
            diary.Now().seconds += float(fire.currTotFireTime) / kFaster;
        }
        const bool isWon = run.TResult == TanSuo::胜利;
        diary.Now().seconds += kBetweenFights;
        ++diary.Now().fights;
        for (const auto& hero : run.THeroList_wo) diary.Now().fallen += hero->HPrecent_xue < 1;
        diary.Now().lost += !isWon;
        return isWon;
    }

    // --- In town ---

    void DoErrands() {
        if (!Go(Journey::GetCapital())) return;
        diary.Now().seconds += kShopping;
        Rest();
        Outfit::Enlarge();
        Outfit::Craft();
        Outfit::Sell();
        YouJianModelManager::GetYouJianFuJianAll();  // what the bag had no room for
        Outfit::Sell();
        Lessons::Learn(diary);
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) Lessons::Decorate(*hero, diary);
        while (UserManager::CreateXinShouZhiYinByOrder()) UserManager::DoneXinShouZhiYin();
        if (IsAtTop()) Outfit::BuyWood();
        if (Go(Journey::GetTown())) Crew::Hire();
        Crew::Muster();
        Outfit::Sell();
        if (IsAtTop()) OrderSets();
    }

    // By what the board of a place asks for.
    void Befriend(const RegionRow& region, int shengWang) {
        constexpr int kMost = 10;  // before one turns to something else
        for (int i = 0; i < kMost && ShiLiManager::GetShiLiShengWangBySName(region.faction) < shengWang; ++i)
            DoChain(WorkManager::ShuaXinXuanShangWork(region.name));
    }

    // What armouries make to order.
    void OrderSets() {
        for (const RegionRow& region : tables::regions.Rows()) {
            const auto wares = ShiLiManager::GetShiLiZhuangBeiListByShiLiName(region.faction);
            if (wares.empty() || !Go(region.name)) continue;
            Befriend(region, wares[0]->DShengWang);
            Lessons::Learn(diary);
            Donate(region.faction);
            Outfit::Order(region.faction, wares, diary);
        }
    }
    static void Donate(const Text& faction) {
        constexpr int kKept = 20, kLot = 10;
        for (const auto& gift : ShiLiManager::GetShiLiJuanZhengListByShiLiName(faction)) {
            const int spare = GoodsManager::GetGoodsCountByName(gift->DGObj->GName) - kKept;
            if (spare >= kLot) Try(ShiLiManager::JuanZeng(faction, gift, spare / kLot * kLot));
        }
    }

    // --- Works ---

    void DoWorks() {
        const int level = Level();
        for (const Text& map : MapManager::GetMapNameListAll())
            for (const auto& offer : Work_BaseManager::CreateWorkListByMapName(map, true)) {
                constexpr int kTooEasy = 8;  // levels
                const bool isMine = offer->WZhenYing.empty() || offer->WZhenYing == Side();
                if (!isMine || offer->WFromQuYu.empty() || offer->WLevel > level || offer->WLevel + kTooEasy < level)
                    continue;
                if (givenUp.contains({offer->WName, level / kStep})) continue;
                DoChain(Work_BaseManager::CreateWorkByName(offer->WName));
                if (Level() > level) return;
            }
    }
    void DoChain(Ref<Work> work) {
        for (bool isFirst = true; work && work->WLevel <= Level() + 2; isFirst = false) {
            if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom) {
                Outfit::Sell();
                diary.Now().seconds += kReading;
            }
            if (isFirst && !Go(work->WFromQuYu)) return;
            if (isFirst && int(currCunDang.list_work.size()) >= WorkManager::kMostWorks) return;
            WorkManager::AddWorkObj(*work);
            diary.Now().seconds += kReading;
            const auto held = WorkManager::GetWorkObjByWName(work->WName);
            if (!Finish(*held) || !Go(held->WToQuYu)) {
                givenUp.insert({held->WName, Level() / kStep});
                constexpr size_t kMany = 10;  // kept for another day: giving up costs standing
                if (currCunDang.list_work.size() < kMany) return;
                diary.Log(Str("放弃任务 ", held->WName));
                return WorkManager::FangQiWork(std::string(held->Id));
            }
            List<Ref<GoodsMoveModel>> gained;
            if (!WorkManager::TiJiaoWorkObj(std::string(held->Id), gained)) return;
            Lessons::ReadScrolls();
            ++diary.Now().works;
            diary.Log(Str("任务 ", held->WName));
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
                diary.GiveUp(Str(lost >= kPatience ? "打不过" : isFull ? "包裹满了" : "做不完", "，任务 ", work.WName));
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
                                MapManager::IsDiRen(*target) && MapManager::GetMuBiaoShowImgType(*target) == 1;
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
        return GuanQiaManager::GetFuBenModelByFName(dungeon)->FTongGuanCount_1 > 0;
    }
    // Whether one of those that are still to be won now is. Tickets are few: who beat the company comes last next time.
    // To bring back the fallen costs more than a day earns, so a few defeats are enough.
    bool TryRaids(List<Text>& raids) {
        constexpr size_t kEnough = 3;
        const size_t before = raids.size();
        List<Text> lost;
        std::erase_if(raids, [&](const Text& raid) {
            if (lost.size() == kEnough) return false;
            const int fights = diary.Now().fights;
            if (Clear(raid)) return true;
            if (diary.Now().fights > fights) lost.push_back(raid);
            return diary.Now().fights > fights;
        });
        for (const Text& raid : lost) raids.push_back(raid);
        return raids.size() < before;
    }
    // Gold and a ticket, as at the gate.
    bool PayEntry(const GuanQia& dungeon, int difficulty) {
        const Action entry =
            GuanQiaManager::RuChang(dungeon, GuanQiaManager::JiSuanFuBenJinBiNeed(dungeon, difficulty));
        for (const Cost& cost : entry.GetCosts())
            if (cost.held < cost.needed) diary.GiveUp(Str("进不了团队副本，缺 ", cost.name));
        if (!Try(entry)) return false;
        diary.tickets += int(entry.goods.size());
        return true;
    }
    // What one sees before the gate: how high they are, and how many come at once. Who has beaten the company is left
    // alone until it has grown.
    bool LooksLost(const Text& dungeon) const {
        constexpr int kGrown = 2, kElite = 3;  // levels; counts as so many
        if (const auto lost = beaten.find(dungeon); lost != beaten.end() && Level() < lost->second + kGrown)
            return true;
        int own = 0, most = 0;
        for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) own += hero->HLevel;
        const auto found = GuanQiaCatalogue::CreateGuanQiaByName(dungeon, 0);
        for (const auto& wave : found->GRecordList) {
            int sum = 0;
            for (const auto& enemy : wave->RGuaiWuFenBuList)
                sum += enemy->HLevel * enemy->HCount * (enemy->HGuaiWuType == GuaiWu::普通 ? 1 : kElite);
            most = std::max(most, sum);
        }
        return most > 2 * own;
    }
    // Won now or before. Again: for what lies there, at the highest difficulty that one masters.
    bool Clear(const Text& dungeon, bool isAgain = false) {
        constexpr int kWorthwhile = 50;  // level
        const GuanQia& found = *GuanQiaCatalogue::Find(dungeon);
        if (isAgain ? found.GLevel < kWorthwhile : IsCleared(dungeon)) return true;
        if (found.GLevel > Level() + 3) return false;
        if (found.GQiangDu == 0 && !isAgain && LooksLost(dungeon)) {  // a raid goes on where one fell
            diary.GiveUp(Str("没敢进 ", dungeon));
            return false;
        }
        if (!Go(found.GQuYuName)) return false;
        if (GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < kRoom) Outfit::Sell();
        Crew::Prepare(found.GLevel >= kWorthwhile);
        int difficulty = GuanQiaManager::GetCurrMaxNanDuByFObj(GuanQiaManager::GetFuBenModelByFName(dungeon));
        if (isAgain && mastered.contains(dungeon)) difficulty = mastered[dungeon];
        bool isWon = false;
        do {
            if (!PayEntry(found, difficulty)) return false;
            isWon = Fight(New<QuYuMuBiao>(
                {.MQuYuName = found.GQuYuName, .MType = MuBiaoType::副本, .MName = dungeon, .MNanDu = difficulty}));
            diary.Log(Str("副本 ", dungeon, " ", difficulty, isWon ? " 通关" : " 输了"));
            if (!isWon) diary.GiveUp(Str("副本 ", dungeon)), beaten[dungeon] = Level();
        } while (isAgain && !isWon && --difficulty > 0);
        if (isAgain) mastered[dungeon] = std::max(difficulty, 1);  // defeats cost standing
        return isWon;
    }

    // --- What is kept ---

    static void Save(const std::filesystem::path& folder) {
        if (const auto refusal = CunDangManager::Commit(); !refusal.empty()) throw std::runtime_error(refusal);
        Journal::Settle();
        std::filesystem::remove_all(folder);
        std::filesystem::create_directories(folder);
        std::filesystem::copy(Journal::Folder(), folder, std::filesystem::copy_options::recursive);
    }
    bool Stop(const std::string& why) {
        const char* done = until < UserManager::GetMaxLevel() ? "到了要到的等级" : "打完了最后一个团队副本";
        diary.End(why.empty() ? done : "停在：" + why);
        return why.empty();
    }

    Diary diary;
    int until;                               // level
    std::string saves;                       // what their folders' names begin with; empty: none is kept
    std::set<std::pair<Text, int>> givenUp;  // works, and when
    std::map<Text, int> mastered;            // difficulties of dungeons, as one tried last
    std::map<Text, int> beaten;              // at which level a dungeon beat the company
    Text ground;                             // where one trains
    int caution = 0, tier = kUsual;          // there: levels below one's own, and of the camps
    int victories = 0;                       // in a row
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
    return !isWon || Log::TakeErrors() > 0;
} catch (const std::exception& error) {
    std::cerr << error.what() << "\n";
    return 1;
}
