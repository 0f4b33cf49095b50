#include "game/player/JieXiaLai.h"

#include <algorithm>
#include <ranges>
#include <tuple>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/SkillEntry.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsKeYong.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroQueShao.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroZhuSu.h"
#include "game/player/KuBuJi.h"
#include "game/player/UserGuide.h"
#include "game/player/UserManager.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillStrings.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/Skill.h"
#include "model/TaiTanZhiXin.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// The list in the bottom menu: the hub's own tab of that name neither adds anybody to the party nor takes him out.
const std::string kDuiWu = Str("最下面一排的", Brown("队伍"));

// Beside the guide a newcomer is told where there is something to fight, once the guide lets him leave the town.
std::string OfTheFirstFight() {
    const bool isInTown = Map_BaseManager::CreateQuYuObjByName(MapManager::Here())->QCityLevel > 0;
    if (!UserManager::IsGuided() || !isInTown || UserManager::GetXinShouJinDu() < UserManager::kMayLeave) return "";
    const auto held =
        std::ranges::find_if(currCunDang.list_work, [](const auto& work) { return WorkManager::IsFight(*work); });
    if (held != currCunDang.list_work.end())
        return WorkManager::CheckWorkIsDone(**held)
                   ? ""
                   : Str("外头有一架等着：点", Brown("任务"), "《", (*held)->WName, "》出发");
    const auto work = WorkManager::GetFirstFight(MapManager::Here());
    if (!work) return "";
    const Text house = WorkManager::GetHouseOf(work->WFromQuYu, work->WFromNPC);
    return Str("想动手的话，", house.empty() ? Brown(work->WFromNPC) : Str(Brown(house), "里有人"), "正找能打的");
}

bool HasInn(std::string_view quYuName) { return MapManager::HasJianZhu(quYuName, "旅店"); }

// An inn where the company belongs: what lives around it is neither too strong for it nor far behind it.
bool HasInnForThem(std::string_view quYuName) {
    constexpr int kBehind = 3;  // levels
    const MapRow& map = *tables::maps.Find(MapManager::MapOf(quYuName));
    const int level = currCunDang.currUserObj->UHeroLevel;
    return map.least <= level && map.most + kBehind >= level && HasInn(quYuName);
}

// The nearest inn that lets them in. A hearthstone is always bound to one, too.
std::string GetInn() {
    const Text town = MapManager::GetZuiJin(MapManager::Here(), HasInn);
    const std::string inn = Brown("旅店");
    if (town == MapManager::Here()) return inn;
    if (MapManager::MapOf(town) == MapManager::MapHere()) return Str(MapManager::GetQuYuShowName(town), "的", inn);
    return Str(MapManager::GetQuYuNameShowWithMap(town), "的", inn,
               UserManager::GetLuShiCD() > 0 ? "" : "（或用炉石回家）");
}

// Where the company may sleep.
std::string GetBeds() { return HeroManager::HasOwnBeds() ? Str("驻地的", Brown(HeroManager::kOwnBeds)) : GetInn(); }

std::string OfTheFallen() {
    if (HeroManager::GetZhuSu().fallen == 0) return "";
    const auto zhuJue = HeroManager::GetHeroSaveZhuJue();
    return Str(zhuJue->HIsSiWang == 1 ? Str(zhuJue->HName, "倒下了，队伍退回了城里") : "有人倒下了", "：到", GetBeds(),
               "住一晚就能站起来，没钱也让住");
}

// With more than a tenth in reserve the party is well again in no time.
std::string OfTheReserves() {
    const auto isLow = [](int kuType) {
        const auto& ku = UserManager::GetKu(kuType);
        return (*currCunDang.currUserObj).*ku.points < ku.most() / 10;
    };
    const std::string piBei = UserManager::GetPiBei(HeroManager::GetHeroSaveListCurrFangAn());
    const bool isTold = HeroManager::GetZhuSu().fallen > 0;
    return piBei.empty() || isTold || !(isLow(0) || isLow(1) || isLow(2))
               ? ""
               : Str(piBei, "：到", GetBeds(), "住一晚，在城镇里储备也会自己涨满");
}

// Who is too much to lead keeps all at home, and so does whoever is away, or has a namesake there.
std::string OfLeadership() {
    List<Text> tooStrong;
    for (const auto& hero : HeroManager::GetDaiBuDong()) tooStrong.push_back(hero->HName);
    if (!tooStrong.empty())
        return Str(MyTool::JoinStr(tooStrong, "、"), "太强，还带不动，队伍不能出战：在", kDuiWu, "里让",
                   tooStrong.size() > 1 ? "他们" : "他", "下阵");
    if (FireFangAnManager::CheckLingDaoLiIsYiChu({}))
        return Str("领导力不够，队伍不能出战：在", kDuiWu, "里让一位下阵");
    const auto zhuJue = HeroManager::GetHeroSaveZhuJue();  // without him another line says what to do
    const bool isLed = zhuJue->HIsSiWang != 1 && FireFangAnManager::CheckHeroIsInCurrFangAn(zhuJue->HId);
    const std::string why = isLed ? HeroManager::CheckCanChuZhan("") : "";
    return why.empty() ? "" : "队伍不能出战：" + why;
}

std::string OfThoseAtHome() {
    if (const auto idle = HeroManager::GetKeShangZhen())
        return Str(idle->HName, "还没上阵：在", kDuiWu, "里点开，选", Brown("上阵"));
    return HeroManager::IsShaoRen() ? "队伍人少，还带得动别人：在等级相当的地方，旅店里雇得到" : "";
}

std::string OfEquipment() {
    if (const std::string undressed = HeroManager::GetMeiHuanShang(); !undressed.empty())
        return Str(undressed, "：在", kDuiWu, "里点开他，点", Brown("方案"), "换上");
    const auto hero = HeroManager::GetKeChuanDai();
    return hero ? Str("包裹里有", hero->HName, "能穿的装备：在", Brown("队伍"), "里点开他，点空着的格子") : "";
}

// Who is back from an errand waits until it is settled.
std::string OfErrands() {
    for (const auto& errand : currCunDang.list_paiqian)
        if (HeroManager::GetPaiQianDays(*errand) <= 0)
            return Str(HeroManager::GetHeroSaveById(errand->PHId)->HName, "派遣回来了：到军团驻地的", Brown("聚义厅"),
                       "结算");
    return "";
}

// Scrolls that pile up.
std::string OfScrolls() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    int gained = hero->HJingYan;
    for (const auto& scroll : GoodsManager::GetGoodsListByTiaoJian(
             {.gSort = GoodsSort::制品, .gType = GoodsType::卷轴, .level_end = hero->HLevel}))
        if (scroll->GName_base.ends_with("经验卷轴") && GoodsManager::CanSpend(*scroll))
            gained += scroll->GCount * GoodsManager::GetXiaoGuoValueByGObj_base(*scroll->GObj_base);
    if (hero->HLevel >= UserManager::GetMaxLevel() || gained < HeroManager::GetMaxJingYan(hero->HLevel)) return "";
    return Str("攒下的", Brown("经验卷轴"), "够", hero->HName, "升到 ", Blue(hero->HLevel + 1),
               " 级了：在队伍里点开他，用掉卷轴");
}

// The church gives the main character passives for nothing, which its name doesn't tell.
std::string OfPassives() {
    constexpr size_t kPlaces = 5;
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const size_t known = SkillManager::JieXiSkillBeiDongStr(hero->HSkill_BeiDoneStr).size();
    if (known >= kPlaces) return "";
    const Text city = MapManager::GetZuiJin(MapManager::Here(), MapManager::IsZhuCheng);
    return Str(hero->HName, "还能学 ", Blue(kPlaces - known), " 个被动，不要钱：在", MapManager::GetQuYuShowName(city),
               Brown("教堂"), "的", Brown("虔诚忏悔"));
}

// A hunter's beast costs no leadership, and only the inn gives him one.
std::string OfPets() {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    const auto hunter = std::ranges::find_if(party, [](const auto& hero) {
        return hero->HZhiYe == ZhiYe::猎人 && hero->HLevel >= HeroManager::kChongWuLevel && hero->HChongWuId.empty() &&
               hero->HIsGuYongBing != 1;
    });
    if (hunter == party.end()) return "";
    return Str((*hunter)->HName, "还没有宠物：收服了的野兽，只要不比他强，就能在", Brown("旅店"), "的",
               Brown("绑定宠物"), "里选给他");
}

// A dungeon of this land that the party most likely wins and hasn't won yet.
std::string OfDungeons() {
    constexpr int kLeast = 2, kMost = 4;  // levels that the party stands above it
    constexpr size_t kEnough = 4;         // fewer mostly lose there
    if (HeroManager::GetHeroSaveListCurrFangAn().size() < kEnough) return "";
    for (const Text& name : GuanQiaCatalogue::GetFuBenNameList()) {
        const GuanQia* dungeon = GuanQiaCatalogue::Find(name);
        if (!dungeon || MapManager::MapOf(dungeon->GQuYuName) != MapManager::MapHere()) continue;
        const int above = HeroManager::GetDuiWuLevel() - dungeon->GLevel;
        const auto record = GuanQiaManager::FindFuBenModel(name);
        if (above < kLeast || above > kMost || (record && GuanQiaManager::GetTongGuanCount(*record, 1) > 0)) continue;
        if (!GuanQiaManager::GetWorkNeeded(name).empty()) continue;
        return Str("有个副本正合适：", MapManager::GetQuYuShowName(dungeon->GQuYuName), "的",
                   Brown(GuanQiaManager::GetFuBenShowName(name)), "（", dungeon->GLevel, "级）");
    }
    return "";
}

bool IsLongBehind(const Work& work) {
    constexpr int kLong = 10;  // levels
    return work.WLevel < currCunDang.currUserObj->UHeroLevel - kLong;
}
int LevelsAway(const Work& work) { return std::abs(work.WLevel - currCunDang.currUserObj->UHeroLevel); }

// To the hero's level, and of those that are alike to where he stands.
bool IsNearer(const Ref<Work>& one, const Ref<Work>& other) {
    const auto gap = [](const Work& work) {
        constexpr int kAlike = 4;  // levels
        const int levels = LevelsAway(work);
        return std::tuple(levels / kAlike, MapManager::GetYuanJin(MapManager::MapOf(work.WFromQuYu)), levels);
    };
    return gap(*one) < gap(*other);
}

// What has to be done next to come to a work. Empty: it is done.
Text NextOnTheWayTo(const Text& workName) {
    List<Text> chain = {workName};
    WorkManager::GetWorkNameListAllByDiGui(workName, chain);
    while (!chain.empty() && User_OtherManager::CheckWorkIsDone(chain.back())) chain.pop_back();
    return chain.empty() ? "" : chain.back();
}

// What is to be done next for a fragment of the relic. Null: nothing, or it begins with a scroll.
Ref<Work> NextFor(const SuiPianModel& fragment) {
    const auto work = Work_BaseManager::CreateWork_simpleByName(NextOnTheWayTo(fragment.TWorkName));
    return work && !work->WFromNPC.empty() && (WorkManager::IsOffered(*work) || WorkManager::CheckHasWork(work->WName))
               ? work
               : nullptr;
}

// The chain that goes on nearest to the hero's level.
std::string OfTheRelic() {
    constexpr const char* kWhere = "任务进度";
    const auto& fragments = currCunDang.list_taitansuipian;
    if (std::ranges::any_of(fragments, [](const auto& each) {
            return TaiTanZhiXinManager::JiHuoTaiTanSuiPian(each->TOrder).GetRefusal().empty();
        }))
        return Str(Purple("圣器"), "碎片能激活了，见", Brown(kWhere));
    if (std::ranges::any_of(fragments, [](const auto& each) {
            return each->TIsJiHuo == 1 && !User_OtherManager::CheckHasLingQuShengQiJiangLi(each->TWorkName);
        }))
        return Str(Purple("圣器"), "的奖励还没领，见", Brown(kWhere));
    if (const int points = TaiTanZhiXinManager::GetShengYuTianFuDian(); points > 0)
        return Str("还有 ", Blue(points), " 点天赋没用，在", Purple("圣器"), "的", Brown("天赋"), "里");
    if (UserManager::IsGuided()) return "";
    Ref<Work> next;
    for (const auto& fragment : fragments) {
        const auto work = fragment->TIsJiHuo == 1 ? nullptr : NextFor(*fragment);
        if (!work || IsLongBehind(*work)) continue;
        if (currCunDang.list_work.Contains(&Work::WName, work->WName)) return "";
        if (!next || IsNearer(work, next)) next = work;
    }
    if (!next || !WorkManager::CheckAddWork(*next).empty()) return "";  // nobody goes there to be refused
    const Text house = WorkManager::GetHouseOf(next->WFromQuYu, next->WFromNPC);
    return Str(Purple("圣器"), "的碎片在任务线的尽头，有一条在", MapManager::GetQuYuNameShowWithMap(next->WFromQuYu),
               "的", Brown(next->WFromNPC), house.empty() ? "" : Str("（在", Brown(house), "里）"), "那里，",
               next->WLevel, "级");
}

// A plan may name legion skills that are used without a tap. Those whose heroes stay at home by now don't count.
std::string OfThePlan() {
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    if (!plan) return "";
    bool canCall = false;
    for (const auto& hero : HeroManager::GetTongXing())
        for (const SkillEntry& entry : SkillEntry::ParseAll(hero->HSkill_JunTuanStr)) {
            if (entry.isJinYong) continue;
            canCall = true;
            const auto isEntry = [&](std::string_view key) { return key.substr(0, key.find('_')) == entry.name; };
            if (std::ranges::any_of(plan->FJunTuanNameList, isEntry)) return "";
        }
    return canCall ? Str("军团技能能自动释放了：在", kDuiWu, "里点开“", Brown("当前：", plan->FName), "”，把它排上")
                   : "";
}

// Who can stand a rank higher without keeping the party at home. Null: nobody.
Ref<Hero_save> WhoCanBeRaised() {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    const auto found = std::ranges::find_if(party, [](const auto& hero) {
        return HeroManager::CanTiShengPinJie(*hero) && HeroManager::DoHeroJinJi(hero->HId).refusal().empty() &&
               !HeroManager::HasChongMing(*hero, hero->HPinJie + 1) &&
               HeroManager::GetLingDaoLiOfJinJi(*hero) <= UserManager::GetMaxLingDaoLi();
    });
    return found == party.end() ? nullptr : *found;
}

// The nearest town whose counter hands out what a rank costs for what the player has. Empty: none does.
Text TownOfMedals(const OrderedMap<int>& medals) {
    return MapManager::GetZuiJin(MapManager::Here(), [&](std::string_view name) {
        const RegionRow& town = *tables::regions.Find(name);
        if (town.side != currCunDang.currUserObj->UZhenYing ||
            !currCunDang.list_shili.Contains(&ShiLi::SName, Text(town.faction)) ||
            !MapManager::HasJianZhu(name, "战备大厅"))
            return false;
        return std::ranges::any_of(ShiLiManager::GetShiLiDuiHuanListByShiLiName(town.faction), [&](const auto& ware) {
            const int* count = medals.Find(ware->DGObj->GName);
            return count && ShiLiManager::DoDuiHuan(town.faction, ware, *count).GetRefusal().empty();
        });
    });
}

std::string OfRanks() {
    const auto hero = WhoCanBeRaised();
    return hero && HeroManager::DoHeroJinJi(hero->HId).GetRefusal().empty()
               ? Str("勇气勋章够", hero->HName, "升一阶了：在", Brown("队伍"), "里点开他，提升品阶")
               : "";
}

std::string OfGold() {
    constexpr int kMuch = 5000, kLevel = 20;  // later it is spent by itself
    const User& user = *currCunDang.currUserObj;
    if (user.UMoney < kMuch || user.UHeroLevel > kLevel) return "";
    const auto hero = WhoCanBeRaised();
    if (!hero || !OfRanks().empty()) return "";
    const auto medals = HeroManager::DoHeroJinJi(hero->HId).goods;
    const auto isStored = [](const auto& medal) { return !GoodsManager::AskJieSuo(medal.first, medal.second).empty(); };
    const Text town = TownOfMedals(medals);
    return town.empty() || std::ranges::any_of(medals, isStored)
               ? ""
               : Str("金币有余：", MapManager::GetQuYuShowName(town), "战备大厅的", Brown("势力兑换"),
                     "里有勇气勋章，能给人升阶");
}

// Who has grown up goes for the open raids, each difficulty in all of them before the next and of equals the nearer,
// and to the end of the story.
std::string OfTheEnd() {
    constexpr std::string_view kCapital = "午前都", kLastWork = "头一个下午";
    if (currCunDang.currUserObj->UHeroLevel < UserManager::GetMaxLevel()) return "";
    const GuanQia* next = nullptr;
    std::tuple<int, int, bool, int> first;
    for (const Text& name : GuanQiaCatalogue::GetFuBenNameList(GuanQiaCatalogue::kTuanDui)) {
        if (!GuanQiaManager::GetWorkNeeded(name).empty()) continue;
        const auto record = GuanQiaManager::FindFuBenModel(name);
        const int nanDu = GuanQiaManager::GetCurrMaxNanDuByFObj(record);
        if (record && GuanQiaManager::GetTongGuanCount(*record, nanDu) > 0) continue;
        const GuanQia* raid = GuanQiaCatalogue::Find(name);
        const std::tuple order{nanDu, raid->GLevel, !raid->GRuChangQuanName.empty(),
                               MapManager::GetYuanJin(MapManager::MapOf(raid->GQuYuName))};
        if (!next || order < first) next = raid, first = order;
    }
    List<Text> aims;
    if (const int nanDu = std::get<0>(first); next)
        aims.push_back(Str(
            nanDu == 1 ? "满级了。同伴也练满级、换上 4 阶装备，就去打团队副本，先试" : "团队副本还有更高的难度，先试",
            MapManager::GetQuYuNameShowWithMap(next->GQuYuName), "的",
            Brown(GuanQiaManager::GetFuBenShowName(next->GName)),
            nanDu == 1 ? "" : Str("（", GuanQiaManager::GetFuBenNanDuShow(nanDu), "）")));
    const Text work = NextOnTheWayTo(kLastWork);
    const std::string capital = MapManager::GetMapNameShow(kCapital, true, false);
    if (const Text fuBen = Work_BaseManager::GetFuBenBefore(work); !fuBen.empty())
        aims.push_back(Str(capital, "的故事，要打通", Brown(GuanQiaManager::GetFuBenShowName(fuBen)), "才往下走"));
    else if (const auto next = Work_BaseManager::CreateWork_simpleByName(work);
             next && WorkManager::CheckAddWork(*next).empty())  // those in hand have lines of their own
        aims.push_back(Str("故事接下去是",
                           next->WFromQuYu.empty() ? "" : MapManager::GetQuYuNameShowWithMap(next->WFromQuYu) + "的",
                           "任务《", Brown(work), "》"));
    return MyTool::JoinStr(aims, "；");
}

std::string OfTheHearthstone() {
    const auto stone = GoodsManager::GetStorage(kBaoGuo)->Find(&Goods::GName_base, "炉石");
    const bool isFar =
        stone && !stone->GFuJiaMsg.empty() && MapManager::MapOf(stone->GFuJiaMsg) != MapManager::MapHere();
    return isFar && HasInnForThem(MapManager::Here()) ? Str("这里的旅店也能", Brown("绑定炉石"), "，以后一步就回得来")
                                                      : "";
}

std::string Tell(const char* what, const Work& work) { return Str(what, Brown(work.WName), "（", work.WLevel, "级）"); }

// Least for what is done here, then on this map, then on this side of the sea; then for what suits the hero best.
std::pair<int, int> Away(const Work& work) {
    int away = 3;
    for (const Text& name : MyTool::GetStringListByStr(WorkManager::GetWorkDingWei(work)))
        away = std::min(away, name == MapManager::Here() ? 0 : 1 + MapManager::GetYuanJin(MapManager::MapOf(name)));
    return {away, LevelsAway(work)};
}

std::string OfWorksDone() {
    Ref<Work> next;
    for (const auto& work : currCunDang.list_work)
        if (WorkManager::CheckWorkIsDone(*work) && (!next || Away(*work) < Away(*next))) next = work;
    return next ? Tell("可以交差了：", *next) : "";
}

// First he brings back what is done.
std::string OfWorksInHand() {
    if (!OfWorksDone().empty()) return "";
    Ref<Work> next;
    for (const auto& work : currCunDang.list_work) {
        if (IsLongBehind(*work) || WorkManager::GetWorkDingWei(*work).empty()) continue;
        if (!next || Away(*work) < Away(*next)) next = work;
    }
    return next ? Tell("手上的任务：", *next) : "";
}

// In this order. What only improves the company waits until the guide is over.
constexpr struct {
    std::string (*tell)();
    bool isLater = false;
} kLines[] = {{OfTheFallen},       {OfTheReserves},
              {OfLeadership},      {OfThoseAtHome, true},
              {OfEquipment, true}, {OfErrands},
              {OfTheFirstFight},   {OfWorksDone},
              {OfWorksInHand},     {OfScrolls},
              {OfPassives, true},  {OfPets},
              {OfThePlan, true},   {ZhenFaManager::WhyNone, true},
              {OfTheHearthstone},  {OfDungeons, true},
              {OfTheRelic},        {OfRanks, true},
              {OfGold, true},      {OfTheEnd}};

}  // namespace

List<Text> UserManager::GetJieXiaLai() {
    List<Text> lines;
    for (const auto& [tell, isLater] : kLines)
        if (const std::string line = isLater && IsGuided() ? "" : tell(); !line.empty()) lines.push_back(line);
    return lines;
}
