#include "game/player/UserGuide.h"

#include "catalogues/PlayerTables.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

// Of each profession at its first day.
constexpr std::pair<std::string_view, std::string_view> kWeapons[] = {
    {ZhiYe::战士, "制式战斧1"},   {ZhiYe::法师, "制式法杖1"}, {ZhiYe::术士, "制式法杖1"},
    {ZhiYe::牧师, "制式法杖1"},   {ZhiYe::盗贼, "制式匕首1"}, {ZhiYe::猎人, "制式长弓1"},
    {ZhiYe::圣骑士, "制式战锤1"}, {ZhiYe::萨满, "制式战锤1"}, {ZhiYe::德鲁伊, "制式长柄1"}};

std::string TextOf(const GuideRow& row) {
    // The night elves' capital has no flight point, and a mage tower takes others there, too.
    const std::string town = UserManager::GetChuShiQuYuNameBySort(ZhongZu::暗夜精灵);
    const bool isAmongElves = HeroManager::GetHeroSaveZhuJue()->HSort == ZhongZu::暗夜精灵 ||
                              MapManager::MapHere() == MapManager::MapOf(town);
    if (row.step == "30" && isAmongElves)
        return Str("先移动到", Blue(town), "，在目标列表中找到建筑", Blue("飞行点"), "，点击即可激活。",
                   Brown("这是连通各地飞行的重要节点，到达新的区域，见着了就点一下"));
    return MyTool::Replace(row.text, "{主角}", currCunDang.currUserObj->UHeroName);
}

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
    const GuideRow* row = tables::guide.Find(Str(progress));
    if (!row) return nullptr;
    List<Ref<Goods>> rewards = {GoodsManager::CreateGoodsObjByMoney(row->gold)};
    for (const Text& name : MyTool::GetStringListByStr(row->goods))
        rewards.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 1));
    for (const Text& name : MyTool::GetStringListByStr(row->equipment))
        rewards.push_back(GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = 2}));
    return New<XinShouZhiYin>({progress, row->title, TextOf(*row), rewards});
}

List<Ref<GoodsMoveModel>> UserManager::DoneXinShouZhiYin() {
    const auto step = CreateXinShouZhiYinByOrder();
    if (!step) return {};
    const auto moves = GoodsManager::AddJiangLi(step->ZJiangLiList);
    SetXinShouJinDu(step->ZIndex + 1);
    return moves;
}

List<Text> UserManager::CreateXinShouTiShi() { return tables::tips.Names(); }
