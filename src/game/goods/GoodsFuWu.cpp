#include "game/goods/GoodsFuWu.h"

#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero.h"

namespace {

void AddCompanion(const FuWuDuiHuan& exchange) {
    constexpr int kGrade = 4, kLevel = 60;
    constexpr float kAptitude = 1.25f;
    HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(
        exchange.target, exchange.target, kGrade, kLevel, {kAptitude, kAptitude, kAptitude, kAptitude}, {}, {},
        exchange.guaiwuType));
}

}  // namespace

std::span<const FuWuDuiHuan> GoodsManager::GetFuWuDuiHuanList(std::string_view service) {
    static constexpr FuWuDuiHuan kBoxes[] = {
        {"腐化之草", 10}, {"灵气水晶", 10}, {"黄色芯片", 5}, {"凋亡犬", 100, 2}, {"多彩龙兽", 200, 2}};
    static constexpr FuWuDuiHuan kChips[] = {{"机械守卫", 10, 0}};
    if (service == "收礼盒") return kBoxes;
    if (service == "收芯片") return kChips;
    return {};
}

Action GoodsManager::DuiHuanFuWu(const Text& goods, const FuWuDuiHuan& exchange, int count) {
    const bool isCompanion = exchange.guaiwuType >= 0;
    const auto gained = New<Gained>();
    const auto refusal = [=] {
        const bool isFull = int(currCunDang.list_HeroSave.size()) >= HeroManager::GetMaxHeroCount();
        return isCompanion && isFull ? "已达到可拥有的随从上限！" : "";
    };
    const auto act = [=] {
        if (isCompanion) return AddCompanion(exchange);
        gained->goods = {CreateGoodsObjByGNameBase(exchange.target, count)};
        AddGoodsList(gained->goods);
    };
    return {.goods = {{goods, count * exchange.price}},
            .missing = goods == "节日礼盒" ? "缺少节日礼盒，挖宝、打BOSS、刷变异怪都可能获得！"
                                           : Str("缺少", goods, "，去挖宝碰碰运气吧！"),
            .refusal = refusal,
            .act = act,
            .gained = gained};
}
