#include "game/player/UserGuide.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShangZhen.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YuYanManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

constexpr std::string_view kZhuJue = "{主角}", kZhuCheng = "{主城}", kZhaoRen = "{找人}";
// Steps with something of their own.
constexpr int kHires = 12, kJoins = 13, kBuysMedal = 24, kFitsMedal = 25, kWearsMedal = 26, kFlies = 30;

const GuideRow* StepOf(int progress) { return tables::guide.Find(Str(progress)); }

std::string Filled(std::string_view text, std::string_view mark, std::string_view name) {
    std::string filled(text);
    if (const size_t at = filled.find(mark); at != filled.npos) filled.replace(at, mark.size(), name);
    return filled;
}
std::string WithName(std::string_view text) { return Filled(text, kZhuJue, currCunDang.currUserObj->UHeroName); }

// --- What one has already ---

const auto& Company() { return currCunDang.list_HeroSave; }
const auto& Bag() { return currCunDang.list_goods_baoguo; }
const auto& Medals() { return currCunDang.list_zhiyexunzhang; }
bool FitsHero(const Ref<Hero_ZhiYeXunZhang>& medal) {
    return Hero_ZhiYeXunZhangManager::CheckCanPeiDai(*HeroManager::GetHeroSaveZhuJue(), *medal);
}

constexpr size_t kAtFirst = 2;  // the main hero, and who came along from the trials

bool WearsSomething() {
    return std::ranges::any_of(Company(),
                               [](const auto& hero) { return HeroManager::CheckIsChuanDaiZhuangBei(hero->HId); });
}
bool HasWeapon() {
    return std::ranges::any_of(Bag(), [hero = HeroManager::GetHeroSaveZhuJue()](const auto& piece) {
        return piece->GObj_base->GSort == GoodsSort::武器 && hero->HLevel >= piece->GObj_base->GLevel &&
               HeroManager::CheckCanChuanDai(hero->HZhiYe, *piece);
    });
}
bool HasScroll() {
    return std::ranges::any_of(Bag(), [](const auto& goods) { return goods->GName_base.ends_with("经验卷轴"); });
}
bool HasNewSkill() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const Text first = Hero_BaseManager::CreateHero_BaseByXiuZheng(hero->HName_base)->HSkill_ZhuDongStr;
    return std::ranges::any_of(MyTool::GetStringListByStr(hero->HSkill_ZhuDongStr), [&](const Text& skill) {
        return first.find(skill.substr(0, skill.find('_'))) == first.npos;
    });
}
bool HasDoneBounty() {
    return std::ranges::any_of(currCunDang.list_work, [](const auto& work) {
        return work->WSort == WorkSort::悬赏 && work->WFromQuYu == MapManager::Here() &&
               WorkManager::CheckWorkIsDone(*work);
    });
}

bool IsInCapital() { return MapManager::IsZhuCheng(MapManager::Here()); }

// By step. Who has sold or spent what a step needs has nothing to do there, either.
constexpr std::pair<int, bool (*)()> kHas[] = {
    {7, [] { return WearsSomething() || !HasWeapon(); }},
    {8, [] { return !HasScroll(); }},
    {kHires, [] { return Company().size() > kAtFirst || !HeroManager::GuYongDeQi(); }},
    {kJoins,
     [] {
         return HeroManager::GetHeroSaveListCurrFangAn().size() > kAtFirst ||
                !(HeroManager::GetKeShangZhen() || HeroManager::GuYongDeQi());
     }},
    {15, [] { return !currCunDang.list_work.empty() || !currCunDang.currUserOtherObj->WorkNameList.empty(); }},
    {17, IsInCapital},
    {18, [] { return std::ranges::any_of(Company(), [](const auto& hero) { return !hero->HZhuanYe.empty(); }); }},
    {19,
     [] {
         return std::ranges::any_of(YuYanManager::kTaught, [](std::string_view race) {
             return race != ZhongZu::野兽 && YuYanManager::CheckYuYanIsJiHuo(race);  // which everybody speaks
         });
     }},
    {20, [] { return GoodsManager::GetLanWeiCount(kBaoGuo) + GoodsManager::GetLanWeiCount(kCangKu) > 0; }},
    {21, [] { return HasDoneBounty() || Bag().Contains(&Goods::GPosition, "0_包裹"); }},
    {22, [] { return !currCunDang.list_goods_cangku.empty(); }},
    {23, HasNewSkill},
    {kBuysMedal, [] { return !Medals().empty(); }},
    {kFitsMedal,  // a companion's will do: to choose another skill costs gold
     [] { return std::ranges::any_of(Medals(), [](const auto& medal) { return !medal->XSkillNameStr.empty(); }); }},
    {kWearsMedal,
     [] { return std::ranges::any_of(Medals(), [](const auto& medal) { return medal->XPosition != "0"; }); }},
    {kFlies, [] { return !currCunDang.currUserOtherObj->FeiXingDianList.empty(); }},
};

// --- The way ---

// To whoever has a first fight for a newcomer, else to anybody who gives works.
std::string WayToWork() {
    const auto work = WorkManager::GetFirstFight(MapManager::Here());
    if (!work) return "Image_mark,Image_wenhao";
    const Text house = WorkManager::GetHouseOf(work->WFromQuYu, work->WFromNPC);
    // A host's name stands on the counter; all others are called by it, although a long one is written on two lines.
    return Str(house, house.empty() ? "" : ",", "\"", work->WFromNPC, "\",", work->WFromNPC);
}

// Who wears the only medals. Taken off, they take skills.
Ref<Hero_save> GetMedalWearer() {
    Ref<Hero_save> wearer;
    for (const auto& medal : Medals()) {
        if (medal->XPosition == "0") return nullptr;
        wearer = HeroManager::GetHeroSaveById(medal->XPosition);
    }
    return wearer;
}

bool LeadsTo(const Work& work, const Text& place) {
    return MyTool::GetStringListByStr(WorkManager::GetWorkDingWei(work)).Contains(place);
}

// Where the flight point is that the last step means, if not in the capital: the night elves' has none.
Text FlightTown(int step) {
    const Text& race = HeroManager::GetHeroSaveZhuJue()->HSort;
    return step == kFlies && race == ZhongZu::暗夜精灵 ? UserManager::GetChuShiQuYuNameBySort(race) : "";
}

bool IsWhereItIsDone(int step, std::string_view quYuName) {
    const Text town = FlightTown(step);
    return town.empty() ? MapManager::IsZhuCheng(quYuName) : town == quYuName;
}
// The mages may have sent the player to another people's capital: from there the own one is far.
Text NearestFor(int step) {
    return MapManager::GetZuiJin(MapManager::Here(),
                                 [=](std::string_view name) { return IsWhereItIsDone(step, name); });
}

// To the nearest capital, from any map. Empty: none can be walked to.
std::string WayToCapital(int step) {
    const Text goal = NearestFor(step), map = goal.empty() ? "" : MapManager::MapOf(goal);
    // Whom mages sent to a far land they send back.
    if (map != MapManager::MapHere() && MapManager::HasJianZhu(MapManager::Here(), "树屋")) return "树屋,主城传送";
    if (goal.empty()) return "";
    // With a way elsewhere in hand the party goes on there, and no map opens. A work may have planned it.
    if (const auto& way = currCunDang.list_lujing_move; MapManager::HasLuJing() && !IsWhereItIsDone(step, way.back())) {
        const auto isFor = [&](const auto& work) { return LeadsTo(*work, way.back()); };
        return std::ranges::any_of(currCunDang.list_work, isFor) ? "Image_move"
                                                                 : "comButtonGroup/主信息,Image_lujing/Image_clear";
    }
    if (map == MapManager::MapHere())  // on the map of the world, too, if that is open: there a tick chooses it
        return Str("Image_move,Panel_Map_quyu,Content/", goal, ",Content/", goal, "/Image_duihao,comButton_chufa");
    return Str("Image_move,comButton_worldmap,\"", MapManager::GetMapNameShow(map, false, false), "\",Content/", goal,
               "/Image_duihao,comButton_chufa");
}

// By somebody's sheet, and what is tapped there.
List<Text> WayToSheet(const Hero_save& hero, std::initializer_list<Text> taps) {
    List<Text> way = {"tran_content_menu/队伍", Str("\"", hero.HName, "\"")};
    way.insert(way.end(), taps);
    return way;
}

// Who keeps the party at home. Null: nobody.
Ref<Hero_save> GetTooMuchToLead() {
    if (const auto tooStrong = HeroManager::GetDaiBuDong(); !tooStrong.empty()) return tooStrong[0];
    if (!FireFangAnManager::CheckLingDaoLiIsYiChu()) return nullptr;
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    return *std::ranges::max_element(party, {}, [](const auto& hero) { return HeroManager::JiSuanLingDaoLi(*hero); });
}

// What one came for stands before one: nothing should lead away from it.
bool IsOutForAFight() {
    const Text& here = MapManager::Here();
    const auto isAhead = [&](const auto& work) {
        return WorkManager::IsFight(*work) && !WorkManager::CheckWorkIsDone(*work) && LeadsTo(*work, here);
    };
    return Map_BaseManager::CreateQuYuObjByName(here)->QCityLevel < 1 &&
           std::ranges::any_of(currCunDang.list_work, isAhead);
}

// What keeps the party from marching and fighting. Empty: nothing.
List<Text> WayToParty(int step) {
    // Without the hero nobody goes anywhere. Whoever fell was brought to a town.
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    if (hero->HIsSiWang == 1) return {"旅店", "住宿"};
    if (step >= UserManager::kMayLeave) {
        if (!FireFangAnManager::CheckHeroIsInCurrFangAn(hero->HId)) return WayToSheet(*hero, {"\"上阵\""});
        if (const auto tooMuch = GetTooMuchToLead()) return WayToSheet(*tooMuch, {"\"下阵\""});
    }
    return {};
}

// Whoever lacks what an earlier step was for goes that way again.
const GuideRow* StepThatLeadsOn(int step) {
    const bool lacksMedal =
        step == kFitsMedal ? Medals().empty() : step == kWearsMedal && std::ranges::none_of(Medals(), FitsHero);
    if (lacksMedal) return StepOf(kBuysMedal);
    return StepOf(step == kJoins && !HeroManager::GetKeShangZhen() ? kHires : step);
}

std::string TextOf(const GuideRow& row, int step) {
    const Text town = FlightTown(step);
    if (town.empty()) return WithName(row.text);
    return Str("先移动到", Blue(town), "，在目标列表中找到建筑", Blue("飞行点"), "，点击即可激活。",
               Brown("这是连通各地飞行的重要节点，到达新的区域，见着了就点一下"));
}

// Of each profession at its first day.
constexpr std::pair<std::string_view, std::string_view> kWeapons[] = {
    {ZhiYe::战士, "制式战斧1"},   {ZhiYe::法师, "制式法杖1"}, {ZhiYe::术士, "制式法杖1"},
    {ZhiYe::牧师, "制式法杖1"},   {ZhiYe::盗贼, "制式匕首1"}, {ZhiYe::猎人, "制式长弓1"},
    {ZhiYe::圣骑士, "制式战锤1"}, {ZhiYe::萨满, "制式战锤1"}, {ZhiYe::德鲁伊, "制式长柄1"}};

}  // namespace

int UserManager::GetXinShouJinDu() { return GetUserSetByKey_int(Setting::新手剧情进度); }
void UserManager::SetXinShouJinDu(int jinDu) { SaveUserSet(Setting::新手剧情进度, Str(jinDu)); }

List<Ref<GoodsMoveModel>> UserManager::EndXinBingShiLian() {
    const Text weapon = Lookup(kWeapons, HeroManager::GetHeroSaveZhuJue()->HZhiYe);
    const List<Ref<Goods>> gifts = {GoodsManager::CreateGoodsObjByMoney(1000),
                                    GoodsManager::CreateZhuangBeiByTiaoJian(weapon, {.gPinZhi = 3}),
                                    GoodsManager::CreateGoodsObjByGNameBase("磨坊圆饼", 2),
                                    GoodsManager::CreateGoodsObjByGNameBase("风干肉卷", 2),
                                    GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1),
                                    GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1)};
    SetXinShouJinDu(kGuideBegins);
    return GoodsManager::AddJiangLi(gifts);
}

Ref<XinShouZhiYin> UserManager::CreateXinShouZhiYinByOrder() {
    const int progress = GetXinShouJinDu();
    const GuideRow* row = StepOf(progress);
    if (!row) return nullptr;
    List<Ref<Goods>> rewards = {GoodsManager::CreateGoodsObjByMoney(row->gold)};
    for (const Text& name : MyTool::GetStringListByStr(row->goods))
        rewards.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    for (const Text& name : MyTool::GetStringListByStr(row->equipment))
        rewards.push_back(GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = 2}));
    return New<XinShouZhiYin>({progress, row->title, TextOf(*row, progress), rewards});
}

List<Ref<GoodsMoveModel>> UserManager::DoneXinShouZhiYin() {
    const auto step = CreateXinShouZhiYinByOrder();
    if (!step) return {};
    const auto moves = GoodsManager::AddJiangLi(step->ZJiangLiList);
    SetXinShouJinDu(step->ZIndex + 1);
    return moves;
}

bool UserManager::HasDoneXinShouZhiYin() {
    const auto has = Lookup(kHas, GetXinShouJinDu());
    return has && has();
}

List<Text> UserManager::GetXinShouZhiYinWay() {
    const int step = GetXinShouJinDu();
    if (!StepOf(step)) return {};
    if (const auto way = WayToParty(step); !way.empty()) return way;
    if (IsOutForAFight()) return {};
    if (const auto wearer = step == kFitsMedal ? GetMedalWearer() : nullptr)
        return WayToSheet(*wearer, {"Image_zhiyexunzhang", "comButton_xiezai"});
    const GuideRow* row = StepThatLeadsOn(step);
    const bool isBought =
        std::ranges::any_of(Bag(), [&](const auto& goods) {  // a book of a language he speaks won't do
            return goods->GName == row->bought && !YuYanManager::CheckYuYanIsJiHuo(goods->GFuJiaMsg);
        });
    std::string way = WithName(isBought ? row->use : row->way);
    if (way.starts_with(kZhuCheng))
        way = IsWhereItIsDone(step, MapManager::Here()) ? way.substr(kZhuCheng.size()) : WayToCapital(step);
    if (way.find(kZhaoRen) != way.npos) way = Filled(way, kZhaoRen, WayToWork());
    return MyTool::GetStringListByStr(way);
}

List<Text> UserManager::CreateXinShouTiShi() { return tables::tips.Names(); }
