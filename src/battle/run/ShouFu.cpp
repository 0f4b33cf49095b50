#include "battle/run/ShouFu.h"

#include <algorithm>

#include "battle/run/BuJi.h"
#include "battle/run/JieSuan.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserGuide.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

// The guide waits for a first beast.
void TellGuide(const Hero& enemy) {
    if (enemy.HSort == ZhongZu::野兽 && UserManager::GetXinShouJinDu() == UserManager::kGuideEnds)
        UserManager::SetXinShouJinDu(UserManager::kGuideEnds + 1);
}

}  // namespace

bool CanShouFu(const TanSuo& run, const Hero& enemy) {
    constexpr int kMostPinJie = 4, kMostLevel = 60;
    return !IsForPractice(*run.TGuanQiaObj) && enemy.HLevel <= kMostLevel && enemy.HPinJie <= kMostPinJie &&
           enemy.HName_model != "测试模型" && enemy.HName_model != "训练假人";
}

std::string CheckCanJiuZhi(const Hero& enemy) {
    const int held = GoodsManager::GetCaiLiaoCount(kHolyWater, Stack::First);
    if (held >= enemy.HPinJie) return "";
    return Str("需要", Tinted(MyTool::GetColorByPinZhi(2), kHolyWater), " × ", Blue(enemy.HPinJie), "，您只有 ",
               Blue(held), " 个");
}

Action GetShouFu(const Hero& enemy) { return UserManager::ShouFu(UserManager::GetShouFuJiaGe(enemy)); }

std::string ShouFu(TanSuo& run, const Ref<JiShaModel>& kill) {
    auto& captives = run.THeroList_JiSha;
    if (std::ranges::find(captives, kill) == captives.end()) return "";  // taken in already
    Action capture = GetShouFu(*kill->JHeroObj);
    capture.act = [&] {
        HeroManager::AddHeroSaveByHObj(*kill->JHeroObj);
        if (capture.gold > 0) ChengJiuManager::AddChengJiuOne(11, "累计抓捕随从", 1, true);
        else TellGuide(*kill->JHeroObj);
        std::erase(captives, kill);
    };
    return capture.Do();
}

std::string JiuZhi(JiShaModel& kill) {
    if (kill.JIsSiWang == 0) return "";
    return Action{.goods = {{kHolyWater, kill.JHeroObj->HPinJie}},
                  .stack = Stack::First,
                  .refusal = [&] { return CheckCanJiuZhi(*kill.JHeroObj); },
                  .act = [&] { kill.JIsSiWang = 0; }}
        .Do();
}
