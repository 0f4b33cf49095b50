#include "battle/run/ShouFu.h"

#include <algorithm>

#include "battle/run/JieSuanSteps.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

constexpr const char *kScroll = "契约卷轴", *kHolyWater = "神圣之水";

bool Pay(const JiaGe& price) {
    if (price.isMoney) return UserManager::AddMoney(-price.count);
    const auto scrolls = GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(kScroll);
    if (!scrolls || scrolls->GCount < price.count) return false;
    GoodsManager::DelGoodsDicList({{scrolls->GId, price.count}});
    return true;
}

// The guide waits for a first beast.
void TellGuide(const Hero& enemy) {
    constexpr std::string_view kStory = "新手剧情进度";
    if (enemy.HSort == ZhongZu::野兽 && UserManager::GetUserSetByKey_int(kStory) == 31)
        UserManager::SaveUserSet(kStory, "32");
}

}  // namespace

bool CanShouFu(const TanSuo& run, const Hero& enemy) {
    constexpr int kMostPinJie = 4, kMostLevel = 60;
    return run.TGuanQiaObj->GType != GuanQiaType::PK && !IsXueMaiShiLian(run) && enemy.HLevel <= kMostLevel &&
           enemy.HPinJie <= kMostPinJie && enemy.HName_model != "测试模型" && enemy.HName_model != "训练假人";
}

std::string JiaGe::Name() const {
    if (isMoney) return Brown("金币");
    return Tinted(MyTool::GetColorByPinZhi(2), kScroll);
}

JiaGe GetShouFuJiaGe(const Hero& enemy) {
    if (HeroManager::CheckIsRenXing(enemy))
        return {true, HeroManager::GetMoneyNeedByHLevelAndPinZhi(enemy.HLevel, enemy.HPinJie)};
    return {false, enemy.HPinJie * (enemy.HSort == ZhongZu::其它 ? 2 : 1)};
}

std::string CheckCanShouFu() {
    const int most = HeroManager::GetMaxHeroCount();
    return int(currCunDang.list_HeroSave.size()) < most ? "" : Str("当前已达到可拥有的随从上限", Blue(most));
}

std::string CheckCanJiuZhi(const Hero& enemy) {
    const auto water = GoodsManager::GetGoodsObjByGName(kHolyWater);
    const int held = water ? water->GCount : 0;
    if (held >= enemy.HPinJie) return "";
    return Str("需要", Tinted(MyTool::GetColorByPinZhi(2), kHolyWater), " × ", Blue(enemy.HPinJie), "，您只有 ",
               Blue(held), " 个");
}

std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill) {
    const Hero& enemy = *kill->JHeroObj;
    const auto place = std::ranges::find(run.THeroList_JiSha, kill);
    if (place == run.THeroList_JiSha.end()) return "";  // taken in already
    if (const std::string refusal = CheckCanShouFu(); !refusal.empty()) return refusal;
    const JiaGe price = GetShouFuJiaGe(enemy);
    if (!Pay(price)) return Str(price.Name(), "不够，需要", Blue(price.count), "个！");
    HeroManager::AddHeroSaveByHObj(enemy);
    if (price.isMoney) ChengJiuManager::AddChengJiuOne(11, "累计抓捕随从", 1, true);
    else TellGuide(enemy);
    run.THeroList_JiSha.erase(place);
    return "";
}

std::string JiuZhi(JiShaModel& kill) {
    if (kill.JIsSiWang == 0) return "";
    if (const std::string refusal = CheckCanJiuZhi(*kill.JHeroObj); !refusal.empty()) return refusal;
    GoodsManager::DelGoodsDicList({{GoodsManager::GetGoodsObjByGName(kHolyWater)->GId, kill.JHeroObj->HPinJie}});
    kill.JIsSiWang = 0;
    return "";
}
