#include "game/player/UserGuide.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

constexpr const char* kProgress = "新手剧情进度";
constexpr std::string_view kZhuJue = "{主角}", kZhuCheng = "{主城}", kZhaoRen = "{找人}";

// Night elves find their first flight point in the village beside their town.
const std::string kFlightPointOfNightElves =
    Str("先移动到", Blue("月井镇"), "，在目标列表中找到建筑", Blue("飞行点"), "，点击即可激活。",
        Brown("这是连通各地飞行的重要节点，到达新的区域，见着了就点一下"));

const GuideRow* CurrentStep() { return tables::guide.Find(Str(UserManager::GetXinShouJinDu())); }

std::string Filled(std::string_view text, std::string_view mark, std::string_view name) {
    std::string filled(text);
    if (const size_t at = filled.find(mark); at != filled.npos) filled.replace(at, mark.size(), name);
    return filled;
}
std::string WithName(std::string_view text) { return Filled(text, kZhuJue, currCunDang.currUserObj->UHeroName); }

// To whoever has a first fight for a newcomer, else to anybody who gives works.
std::string WayToWork() {
    const auto work = WorkManager::GetFirstFight(MapManager::Here());
    if (!work) return "Image_mark,Image_wenhao";
    const Text house = WorkManager::GetHouseOf(work->WFromQuYu, work->WFromNPC);
    return Str(house, house.empty() ? "" : ",", "\"", work->WFromNPC, "\"");
}

// A medal takes skills only while nobody wears it.
constexpr int kFitsMedal = 25;
constexpr const char* kWayToWornMedal = "tran_content_menu/队伍,\"{主角}\",Image_zhiyexunzhang,comButton_xiezai";
bool IsMedalWorn() {
    return !currCunDang.list_zhiyexunzhang.empty() &&
           !currCunDang.list_zhiyexunzhang.Contains(&Hero_ZhiYeXunZhang::XPosition, "0");
}

// What one came for stands before one: nothing should lead away from it.
bool IsOutForAFight() {
    const auto isAhead = [](const auto& work) {
        return WorkManager::IsFight(*work) && !WorkManager::CheckWorkIsDone(*work);
    };
    return Map_BaseManager::CreateQuYuObjByName(MapManager::Here())->QCityLevel < 1 &&
           std::ranges::any_of(currCunDang.list_work, isAhead);
}

}  // namespace

int UserManager::GetXinShouJinDu() { return GetUserSetByKey_int(kProgress); }
void UserManager::SetXinShouJinDu(int jinDu) { SaveUserSet(kProgress, Str(jinDu)); }

Ref<XinShouZhiYin> UserManager::CreateXinShouZhiYinByOrder() {
    const GuideRow* row = CurrentStep();
    if (!row) return nullptr;

    const int progress = GetXinShouJinDu();
    std::string text = WithName(row->text);
    if (progress == 30 && HeroManager::GetHeroSaveZhuJue()->HSort == ZhongZu::暗夜精灵) text = kFlightPointOfNightElves;

    List<Ref<Goods>> rewards = {GoodsManager::CreateGoodsObjByMoney(row->gold)};
    for (const Text& name : MyTool::GetStringListByStr(row->goods))
        rewards.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    for (const Text& name : MyTool::GetStringListByStr(row->equipment))
        rewards.push_back(GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = 2}));
    return New<XinShouZhiYin>({progress, row->title, text, rewards});
}

List<Ref<GoodsMoveModel>> UserManager::DoneXinShouZhiYin() {
    const auto step = CreateXinShouZhiYinByOrder();
    if (!step) return {};
    const auto moves = GoodsManager::GetGoodsMoveListByGoodsList(step->ZJiangLiList);
    GoodsManager::AddGoodsList(step->ZJiangLiList);
    SetXinShouJinDu(step->ZIndex + 1);
    return moves;
}

List<Text> UserManager::GetXinShouZhiYinWay() {
    const GuideRow* row = CurrentStep();
    if (!row || IsOutForAFight()) return {};
    const bool isBought = !row->bought.empty() && currCunDang.list_goods_baoguo.Contains(&Goods::GName, row->bought);
    const std::string_view asked = isBought ? row->use : row->way;
    std::string way = Filled(WithName(GetXinShouJinDu() == kFitsMedal && IsMedalWorn() ? kWayToWornMedal : asked),
                             kZhuCheng, MapManager::CapitalOf(MapManager::MapHere()));
    if (way.find(kZhaoRen) != way.npos) way = Filled(way, kZhaoRen, WayToWork());
    return MyTool::GetStringListByStr(way);
}

std::string UserManager::GetZhiYinNote(int step) {
    return GetXinShouJinDu() == step ? Str("\n", Olive("指引给您的钱，已经把这一步算在里面")) : "";
}

List<Text> UserManager::CreateXinShouTiShi() { return tables::tips.Names(); }
