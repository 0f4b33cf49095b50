/*
 * Moves points between goods, the user's three reserves and the heroes. BuJi spends reserves on
 * the heroes, or heals the party for nothing at low levels; DoZiRanHuiFu lets the reserves grow by
 * themselves, and DoBuChongKu turns goods from the bag into points. A kuType of 0, 1 or 2 stands
 * for blood, mana or energy, and GetKu maps it to the member, maximum and name, so that one piece
 * of code serves all three.
 */
#include "game/player/KuBuJi.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/User.h"

namespace {

constexpr int kFull = 100;  // percent, and a hero's energy

// Newcomers pay nothing.
bool IsFree() {
    constexpr int kPays = 20;  // from this level on
    return currCunDang.currUserObj->ULevel_jindu < kPays;
}

// Fills up to 100 percent of `whole` points, or as far as the reserve reaches. False: nothing to do.
bool Refill(int& percent, int& pool, int whole) {
    // The pool holds points but the hero stores percent, hence `whole`. At 50 percent of 400
    // points the need is 200: a pool of 300 keeps 100, while a pool of 100 adds 25 percent and is
    // empty.
    if (pool < 1 || percent >= kFull || whole < 1) return false;
    const int need = Round(float(whole) * float(kFull - percent) / kFull);
    if (pool >= need) {
        percent = kFull;
        pool -= need;
    } else {
        percent += Round(float(pool) * kFull / float(whole));
        pool = 0;
    }
    return true;
}

bool RefillForFree(const List<Ref<Hero_save>>& party) {
    bool isRefilled = false;
    for (const auto& hero : party) {
        // The lowest of the three decides, so a hero who lacks nothing but energy is filled as
        // well.
        if (std::min({hero->HCurrPrecent_Xue, hero->HCurrPrecent_Lan, hero->HJingLi}) >= kFull) continue;
        hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = hero->HJingLi = kFull;
        isRefilled = true;
    }
    return isRefilled;
}

bool RefillFromReserves(const List<Ref<Hero_save>>& party, User& user) {
    bool isRefilled = false;
    for (const auto& save : party) {
        // Building the hero is needed just for his maximum points, so whoever is full in both is
        // passed over first.
        if (std::min(save->HCurrPrecent_Xue, save->HCurrPrecent_Lan) >= kFull) continue;
        const auto hero = HeroManager::CreateHeroObjByHeroSave(save);
        const HShuXing &own = *hero->HShuXingObj, &extra = *hero->HShuXingObj_EWai;
        // `|=` rather than `||`: the mana has to be refilled even when the blood already was.
        isRefilled |= Refill(save->HCurrPrecent_Xue, user.UKu_xue, int(own.HXue + extra.HXue));
        isRefilled |= Refill(save->HCurrPrecent_Lan, user.UKu_lan, int(own.HLan + extra.HLan));
    }
    // Energy goes to every hero in the save, not just the party, in list order until the pool is
    // empty. One point is one percent: at 70 he takes 30. The inner max keeps the upper bound of
    // clamp from falling below its lower one, which would be undefined.
    for (const auto& hero : currCunDang.list_HeroSave) {
        const int fed = std::clamp(kFull - hero->HJingLi, 0, std::max(user.UKu_jingli, 0));
        hero->HJingLi += fed;
        user.UKu_jingli -= fed;
        isRefilled |= fed > 0;
    }
    return isRefilled;
}

}  // namespace

const UserManager::Ku& UserManager::GetKu(int kuType) {
    static constexpr Ku kAll[kKuCount] = {{&User::UKu_xue, GetMaxKu_xue, "血量", 10000},
                                          {&User::UKu_lan, GetMaxKu_lan, "蓝量", 10000},
                                          {&User::UKu_jingli, GetMaxKu_jingli, "精力", 1000}};
    // Whatever is neither 0 nor 1 gets the energy entry, so the index never leaves the table.
    return kAll[kuType == 0 || kuType == 1 ? kuType : 2];
}

bool UserManager::BuJi() {
    User& user = *currCunDang.currUserObj;
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    // Nothing was altered in this case, so nothing is reported as changed.
    if (!(IsFree() ? RefillForFree(party) : RefillFromReserves(party, user))) return false;
    Change<&CunDang::list_HeroSave>();
    Change<&CunDang::currUserObj>();
    return true;
}

void UserManager::DoZiRanHuiFu(bool isHome) {
    constexpr int kHalf = 50, kBlood = 2, kShare = 5;  // percent
    // Only the main character recovers here, and only below half: from 49 he goes to 51 and then
    // stays there.
    if (const auto hero = HeroManager::GetHeroSaveZhuJue(); hero->HCurrPrecent_Xue < kHalf) {
        hero->HCurrPrecent_Xue += kBlood;
        Change<&CunDang::list_HeroSave>();
    }
    if (!isHome) return;
    User& user = *Change<&CunDang::currUserObj>();
    for (int kuType = 0; kuType < kKuCount; ++kuType) {
        const Ku& ku = GetKu(kuType);
        const int most = ku.most();
        // A reserve already above its maximum is left as it is rather than cut down. With a
        // maximum of 10000 each call adds 500, and 9800 stops at 10000.
        if (int& points = user.*ku.points; points < most)
            points = std::min(most, points + Round(float(most) * 0.01f * kShare));
    }
}

// --- What fills them ---

namespace {

constexpr std::string_view kRations = "军粮";
bool SparesRations() { return UserManager::GetUserSetByKey(Setting::补给时消耗军粮) == "关闭"; }

bool Fits(int kuType, const Goods& goods) {
    const std::string_view name = goods.GName, type = goods.GObj_base->GType;
    if (goods.GObj_base->GSort != GoodsSort::制品) return false;
    if (kuType == 0) return type == GoodsType::药水 && name.find("生命药水") != name.npos;
    if (kuType == 1) return type == GoodsType::药水 && name.find("法力药水") != name.npos;
    if (!GoodsManager::CheckIsKouLiang(*goods.GObj_base)) return false;
    return name != kRations || !SparesRations();
}

List<Ref<Goods>> GetSupplies(int kuType, std::string_view currYouXianJi) {
    List<Ref<Goods>> supplies;
    for (const auto& goods : currCunDang.list_goods_baoguo)
        if (Fits(kuType, *goods) && GoodsManager::CanSpend(*goods)) supplies.push_back(goods);
    // Blood goods are ranked by GLevel, the others by GPinZhi. Any setting other than the one
    // compared here negates the rank and so puts the highest first; equals keep their order in the
    // bag.
    std::ranges::stable_sort(supplies, {}, [&](const Ref<Goods>& goods) {
        const int worth = kuType == 0 ? goods->GObj_base->GLevel : goods->GPinZhi;
        return currYouXianJi == "低品质优先" ? worth : -worth;
    });
    return supplies;
}

}  // namespace

// Only plans: the loop works out the pieces and the total, and the reserve grows when act runs.
// `upTo` can lower the goal but not raise it above the maximum.
Action UserManager::DoBuChongKu(int kuType, std::string_view currYouXianJi, int upTo) {
    const Ku& ku = GetKu(kuType);
    const int room = std::min(ku.most(), upTo) - (*currCunDang.currUserObj).*ku.points;
    const auto gained = New<Gained>();
    OrderedMap<int> used;
    int total = 0;
    std::string lines;
    for (const auto& goods : GetSupplies(kuType, currYouXianJi)) {
        if (total >= room) break;
        const int value = GoodsManager::GetXiaoGuoValueByGObj_base(*goods->GObj_base);
        // Rounding down keeps a piece from overfilling the reserve. With room for 500 and pieces
        // worth 200, two are taken and the last 100 are left to smaller goods further on.
        const int count = value > 0 ? std::min(goods->GCount, (room - total) / value) : 0;
        if (count > 0) used[goods->GId] = count;
        total += count * value;
        lines += Str("\n消耗 ", GoodsManager::GetGoodsShowName(*goods), " × ", Red(count));
    }
    // Both lambdas outlive this call, so they copy the locals. `ku` may stay a reference because
    // it points into the static table of GetKu.
    const auto refusal = [=, &ku] {
        if (room <= 0) return Str("当前库存已满，不需要补充！");
        return total > 0 ? Str() : Str("当前无法补充", ku.name, "！");
    };
    const auto act = [=, &ku] {
        (*Change<&CunDang::currUserObj>()).*ku.points += total;
        gained->text = Str("本次共补充", ku.name, " × ", Blue(total), lines);
        AudioManager::PlayYinXiao(YinXiao::恢复轻);
    };
    return {.pieces = used, .refusal = refusal, .act = act, .gained = gained};
}

void UserManager::TryAutoBuJiKu() {
    // The limit is worthFilling, not the maximum: energy at 999 is topped up, at 1000 it isn't. A
    // refusal for one reserve doesn't keep the next from its turn.
    for (int kuType = 0; kuType < kKuCount; ++kuType)
        if ((*currCunDang.currUserObj).*GetKu(kuType).points < GetKu(kuType).worthFilling)
            void(DoBuChongKu(kuType, "低品质优先").Do());  // with what there is, if anything
}
