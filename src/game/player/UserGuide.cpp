#include "game/player/UserGuide.h"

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
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

constexpr const char* kProgress = "新手剧情进度";
constexpr std::string_view kZhuJue = "{主角}";

// Night elves find their first flight point in the village beside their town.
const std::string kFlightPointOfNightElves =
    Str("先移动到", Blue("蕨影溪"), "，在目标列表中找到建筑", Blue("飞行点"), "，点击即可激活。",
        Brown("这是连通各地飞行的重要节点，到达新的区域，见着了就点一下"));

}  // namespace

Ref<XinShouZhiYin> UserManager::CreateXinShouZhiYinByOrder() {
    const int progress = GetUserSetByKey_int(kProgress);
    const GuideRow* row = tables::guide.Find(Str(progress));
    if (!row) return nullptr;

    std::string text(row->text);
    if (const size_t name = text.find(kZhuJue); name != text.npos)
        text.replace(name, kZhuJue.size(), currCunDang.currUserObj->UHeroName);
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
    SaveUserSet(kProgress, Str(step->ZIndex + 1));
    return moves;
}

List<Text> UserManager::CreateXinShouTiShi() { return tables::tips.Names(); }
