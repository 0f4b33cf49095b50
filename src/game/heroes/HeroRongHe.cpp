/*
 * Fuses two heroes of one model. The two checks tell who may stay and who may go, GetRongHeTiSheng
 * measures what there is to gain, and RongHe wraps it all into an Action with its price, its
 * condition and its deed. The deed changes one aptitude of the hero who stays and then deletes the
 * other, whether or not the fusion succeeded.
 */
#include "game/heroes/HeroRongHe.h"

#include <algorithm>
#include <vector>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZiZhi.h"
#include "model/Goods.h"
#include "model/Hero_save.h"

namespace {

// Aptitudes are compared and added up as whole hundredths, so float noise can't pass for a
// difference.
int Hundredths(float ziZhi) { return Round(100 * ziZhi); }

bool CanRongHe(const Hero_save& hObj, const Ref<Hero_save>& partner) {
    return hObj.HIsGuYongBing != 1 && !HeroManager::CheckIsZhuJue(hObj.HId) &&
           (!partner || partner->HName_base == hObj.HName_base);
}

// What is drawn becomes better by a part of the difference, or a little worse.
std::string Change(Hero_save& zhu, const Hero_save& fu, bool isSure) {
    // Needs at least one aptitude in which fu is better, or there is nothing to draw from; the
    // refusal in RongHe sees to that.
    constexpr int kChance = 80, kMostLost = 5;
    const auto better = HeroManager::GetRongHeTiSheng(zhu, fu);
    std::vector<size_t> able;
    for (size_t i = 0; i < better.size(); ++i)
        if (better[i] > 0) able.push_back(i);
    const size_t drawn = MyTool::RollOneFromList(able);
    const auto& [value, name] = HeroManager::kOwnZiZhi[drawn];
    const bool isDone = isSure || MyTool::Rolls(kChance);
    // The difference bounds the gain, so zhu never gets past fu. With 1.20 against 1.50 a success
    // rolls from 1 to 30, and 12 makes 1.32; a failure rolls from 1 to 5, and 3 makes 1.17.
    const int change = MyTool::RollDianOne(1, isDone ? better[drawn] : kMostLost);
    zhu.*value = float(Hundredths(zhu.*value) + (isDone ? change : -change)) / 100;

    const std::string amount = ToText(float(change) / 100);
    return Str("\n", isDone ? Str(Green("本次融合成功了")) : Str(Red("本次融合失败了")), "\n",
               HeroManager::GetHeroShowName(zhu, true), "的", name, isDone ? "资质提升了" : "资质减少了了",
               Tinted(isDone ? "blue" : "red", amount), "点");
}

}  // namespace

// The lock must be set here and open for the one who goes, so no hero can be fused with itself.
bool HeroManager::CheckCanRongHe_zhu(const Hero_save& hObj, const Ref<Hero_save>& partner) {
    return hObj.HIsLock != 0 && CanRongHe(hObj, partner);
}

bool HeroManager::CheckCanRongHe_fu(const Hero_save& hObj, const Ref<Hero_save>& partner) {
    return hObj.HIsLock == 0 && CanRongHe(hObj, partner) && !IsDressed(hObj.HId);
}

std::array<int, 4> HeroManager::GetRongHeTiSheng(const Hero_save& zhu, const Hero_save& fu) {
    std::array<int, 4> better;
    std::ranges::transform(kOwnZiZhi, better.begin(), [&](const auto& ziZhi) {
        return std::max(Hundredths(fu.*ziZhi.value) - Hundredths(zhu.*ziZhi.value), 0);
    });
    return better;
}

Action HeroManager::RongHe(const Ref<Hero_save>& zhu, const Ref<Hero_save>& fu, bool isFeiCui) {
    constexpr const char* kRefusal = "未满足融合的条件";
    Action fusion{.goods = {{kRongHeJi, 1}}, .missing = kRefusal, .gained = New<Gained>()};
    // An orb that is asked for but not owned is neither charged nor counted, and the fusion runs
    // at the usual odds.
    const bool isSure = isFeiCui && GoodsManager::GetStack(kFeiCui);
    if (isSure) fusion.goods[kFeiCui] = 1;
    // Judged anew whenever it is called, on the heroes as they are then. The null tests stand
    // first because the checks dereference both.
    fusion.refusal = [=] {
        const bool can = zhu && fu && CheckCanRongHe_zhu(*zhu, fu) && CheckCanRongHe_fu(*fu, zhu) &&
                         std::ranges::max(GetRongHeTiSheng(*zhu, *fu)) > 0;
        return can ? "" : kRefusal;
    };
    std::string spent;
    for (const auto& [name, count] : fusion.goods)
        if (const auto stack = GoodsManager::GetStack(name))
            spent += Str("\n消耗了", GoodsManager::GetGoodsShowName(*stack), " × ", Blue(count));
    // told shares the object in fusion.gained, so the text written here reaches whoever holds the
    // action. The call to Change means the function above; the roster's own change is reported by
    // DelHeroSave, which covers the new aptitude, too.
    fusion.act = [=, told = fusion.gained] {
        told->text = Str(spent, Change(*zhu, *fu, isSure));
        DelHeroSave(fu->HId);
    };
    return fusion;
}
