#include "game/goods/GoodsFuWu.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"

OrderedMap<int> GoodsManager::GetHuoJia(std::string_view building) {
    constexpr int kStack = 999;
    if (building == "旅店")
        return {{"果汁", kStack}, {"清凉果", kStack},   {"粗制奶酪", kStack}, {"冰镇牛奶", kStack}, {"啤酒", kStack},
                {"麦酒", kStack}, {"烤野猪肉", kStack}, {"蜂蜜面包", kStack}, {"磨坊圆饼", kStack}, {"灵魂宝珠", 1}};
    return {{"香料", kStack}, {"蘑菇", kStack}, {"肥硕的叶片", kStack}, {"亚麻布", kStack},
            {"棉布", kStack}, {"符文铜棒", 1},  {"保险丝", kStack},     {"螺栓", kStack}};
}

std::span<const FuWuDuiHuan> GoodsManager::GetFuWuDuiHuanList(std::string_view service) {
    static constexpr FuWuDuiHuan kBoxes[] = {
        {"黑莲花", 10}, {"灵气水晶", 10}, {"黄色芯片", 5}, {"凋亡犬", 100, 2}, {"多彩龙兽", 200, 2}};
    static constexpr FuWuDuiHuan kChips[] = {{"机械守卫", 10, 0}};
    if (service == "收礼盒") return kBoxes;
    if (service == "收芯片") return kChips;
    return {};
}

Ref<Hero_save> GoodsManager::CreateSuiCong(const FuWuDuiHuan& exchange) {
    constexpr int kGrade = 4, kLevel = 60;
    constexpr float kAptitude = 1.25f;
    return HeroManager::CreateHeroSaveObjByHObj(
        *HeroManager::CreateHeroObjByHName_base(exchange.target, exchange.target, kGrade, kLevel,
                                                {kAptitude, kAptitude, kAptitude, kAptitude}, {}, {},
                                                exchange.guaiwuType),
        false);
}

Action GoodsManager::DuiHuanFuWu(const Text& goods, const FuWuDuiHuan& exchange, int count) {
    const bool isCompanion = exchange.guaiwuType >= 0;
    const auto gained = New<Gained>();
    const auto refusal = [=] {
        return isCompanion && !UserManager::CheckCanShouFu().empty() ? "已达到可拥有的随从上限！" : "";
    };
    const auto act = [=] {
        if (isCompanion) return HeroManager::AddHeroSave(CreateSuiCong(exchange));
        gained->goods = {CreateGoodsObjByGNameBase(exchange.target, count)};
        AddGoodsList(gained->goods, {.isHuShiGuoLv = false});
    };
    return {.goods = {{goods, count * exchange.price}},
            .missing = goods == "节日礼盒" ? "缺少节日礼盒，挖宝、打BOSS、刷变异怪都可能获得！"
                                           : Str("缺少", goods, "，去挖宝碰碰运气吧！"),
            .lastRefusal = refusal,
            .act = act,
            .gained = gained};
}

// --- Warm food for rations ---

List<Ref<ShiWuDuiHuanModel>> GoodsManager::GetJunLiangDuiHuanList(std::string_view quYuName, std::string_view npcName) {
    auto exchanges = CreateJunLiangDuiHuanList();
    std::erase_if(exchanges,
                  [=](const auto& each) { return each->NPCQuYuName != quYuName || each->NPCName != npcName; });
    return exchanges;
}

Action GoodsManager::DuiHuanJunLiang(const ShiWuDuiHuanModel& exchange, int count) {
    const auto gained = New<Gained>();
    return {.goods = {{"军粮", count * exchange.JunLiang_need}},
            .stack = Stack::First,
            .missing = "军粮不够！",
            .act =
                [=, food = exchange.ShiWuName] {
                    gained->goods = {CreateGoodsObjByGNameBase(food, count)};
                    AddGoodsList(gained->goods);
                },
            .gained = gained};
}

// --- Moon-cloth ---

constexpr int kLeastLevel = 2, kShiWuCount = 3;  // of that food

void GoodsManager::XuanYueBuShiWu() {
    if (!UserManager::GetUserSetByKey(Setting::洗月布需要的食物).empty()) return;
    auto foods = Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::制品, GoodsType::食物);
    std::erase_if(foods, [](const auto& food) { return food->GLevel < kLeastLevel; });
    UserManager::SaveUserSet(Setting::洗月布需要的食物, MyTool::RollOneFromList(foods)->GName_Base);
}

Action GoodsManager::ZhuanHuanYueBu() {
    const auto gained = New<Gained>();
    const OrderedMap<int> price = {{"恶魔布", 15},
                                   {"幻影之尘", 20},
                                   {"不灭精华", 10},
                                   {"魔光碎片", 5},
                                   {UserManager::GetUserSetByKey(Setting::洗月布需要的食物), kShiWuCount}};
    return {.goods = price,
            .stack = Stack::First,
            .missing = "所需要的材料不够！",
            .act =
                [=] {
                    gained->goods = {CreateGoodsObjByGNameBase("月布", 10)};
                    AddGoodsList(gained->goods);
                    UserManager::SaveUserSet(Setting::洗月布需要的食物, "");
                    XuanYueBuShiWu();
                },
            .gained = gained};
}
