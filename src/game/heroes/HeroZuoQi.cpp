#include "game/heroes/HeroZuoQi.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

using JieDuan = ZuoQiPeiYangModelRecord;

// A beast of either side, what it likes best beside what all of them eat, and the mount that it becomes.
struct YeShou {
    std::string_view name, zhenYing, food, mount;
};
constexpr YeShou kYeShou[] = {
    {"战马", "联盟", "磨坊圆饼", "军马"},         {"豹", "联盟", "月光沙拉", "夜刃豹"},
    {"山羊", "联盟", "铁锅炖山菌", "山羊"},       {"狼", "部落", "赤岩辣肉串", "霜狼"},
    {"迅猛龙", "部落", "守夜人黑布丁", "迅猛龙"}, {"科多兽", "部落", "风干肉卷", "科多兽"},
};
constexpr std::string_view kFood[] = {"清凉果", "小南瓜", "麦酒", "烤野猪肉", "蜂蜜面包"};

const YeShou* Find(std::string_view name) {
    const auto* found = std::ranges::find(kYeShou, name, &YeShou::name);
    return found == std::end(kYeShou) ? nullptr : found;
}

const Ref<ZuoQiPeiYangModel>& Training() { return currCunDang.currZuoQiPeiYangObj; }
Ref<JieDuan> NextMeal(std::string_view beast) {
    return New<JieDuan>({.RGoodsName = HeroManager::GetGoodsNameByZuoQiName(beast), .RResult = ""});
}

std::string CheckBeast() {
    const auto beast = HeroManager::GetPeiYangYeShou();
    return !beast ? "还没选择野兽" : beast->HIsLock == 1 ? "当前随从已被锁定" : "";
}

void Eat(int points) {
    const auto beast = HeroManager::GetPeiYangYeShou();
    auto& training = *Change<&CunDang::currZuoQiPeiYangObj>();
    JieDuan& meal = *training.ZList_re.back();
    const std::string reaction =
        points >= 90 ? Str(Tinted("#D200D2", "打了个响亮的饱嗝儿")) : Str(Green("意犹未尽的舔了舔舌头"));
    meal.RResult = Str(HeroManager::GetHeroShowName(*beast, true), reaction, ",培养度增长了", Blue(points), "点");
    meal.RIsDaCheng = 1;
    training.ZPeiYangDu += points;
    if (training.ZList_re.size() < HeroManager::kWeiShi) training.ZList_re.push_back(NextMeal(beast->HName_base));
}

Ref<Goods> CreateZuoQiByPeiYangResult(const Hero_save& beast, bool hasEgg) {
    constexpr int kHighest = 7, kSkills = 2;
    const int grade = std::min(Training()->ZPeiYangDu / 100 + 1, kHighest);
    const std::string_view own = HeroManager::GetZuoQiOf(beast.HName_base);
    const auto mount = GoodsManager::CreateZhuangBeiByTiaoJian(hasEgg        ? HeroManager::kStrange
                                                               : own.empty() ? "通用坐骑"
                                                                             : own,
                                                               {.gPinZhi = beast.HPinJie, .nanDu = grade});
    List<Text> ciZhui;
    auto passives = HeroManager::GetSkillNameListByHeroSave(beast);
    for (const auto& passive : MyTool::RollDianFromList(passives, kSkills))
        ciZhui.push_back(Str(passive->SName, "_", MyTool::RollDianOne(std::max(grade - 2, 1), grade)));
    if (hasEgg) {
        constexpr std::pair<int, int> kLevels[] = {{94, 7}, {98, 8}, {100, 9}};
        ciZhui.push_back(Str("蛀虫气息_", LookupUpTo(kLevels, MyTool::RollDianOne(1, 100))));
    }
    mount->GZhuangBeiMsg->GCiZhuiStr = MyTool::JoinStr(ciZhui);
    mount->GImg_replace = "Hero_Face/" + beast.HImg_face;
    return mount;
}

}  // namespace

Ref<Hero_save> HeroManager::GetPeiYangYeShou() { return Training() ? GetHeroSaveById(Training()->HId) : nullptr; }

bool HeroManager::CheckCanPeiYang(const Hero_save& hObj) {
    return hObj.HSort == ZhongZu::野兽 && hObj.HIsLock == 0 && !IsDressed(hObj.HId);
}

Action HeroManager::KaiShiPeiYang(std::string_view hId) {
    constexpr int price = 1000;
    return {.gold = price, .poor = Str("钱不够，需要", Blue(price), "金币"), .act = [beast = GetHeroSaveById(hId)] {
                Change<&CunDang::currZuoQiPeiYangObj>() =
                    New<ZuoQiPeiYangModel>({.HId = beast->HId, .ZList_re = {NextMeal(beast->HName_base)}});
            }};
}

std::string_view HeroManager::GetZuoQiOf(std::string_view zName) {
    const YeShou* beast = Find(zName);
    return beast ? beast->mount : "";
}

Text HeroManager::GetGoodsNameByZuoQiName(std::string_view zName) {
    List<Text> foods;
    if (const YeShou* beast = Find(zName); beast && beast->zhenYing == currCunDang.currUserObj->UZhenYing) {
        foods.assign(std::begin(kFood), std::end(kFood));
        foods.push_back(beast->food);
    } else {
        for (const auto& food : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::制品, GoodsType::食物))
            if (food->GLevel >= 2) foods.push_back(food->GName_Base);
    }
    return MyTool::RollOneFromList(foods);
}

Action HeroManager::DoPeiYangZuoQi(bool isGaoJi) {
    const Text food = Training()->ZList_re.back()->RGoodsName;
    const bool isInBag = bool(GoodsManager::GetStack(food, Stack::First));
    const auto stored = isInBag ? nullptr : GoodsManager::GetStack(food, Stack::Largest, kCangKu);
    Action meal{.stack = Stack::First,
                .missing = Str("背包中找不到物品：", GoodsManager::GetGoodsShowName_ByBaseName(food)),
                .refusal = CheckBeast,
                .act = [=] {
                    if (stored) GoodsManager::DelGoodsDicList({{stored->GId, 1}}, kCangKu);
                    Eat(MyTool::RollDianOne(isGaoJi ? 95 : 80, 100));
                }};
    if (!stored) meal.goods[food] = 1;
    if (isGaoJi) meal.goods[kFeiCui] = 1;
    return meal;
}

Action HeroManager::YuanChengDuiHuan() {
    const auto food = GoodsManager::CreateGoodsObjByGNameBase(Training()->ZList_re.back()->RGoodsName, 1);
    return {.gold = 400,
            .goods = {{"军粮", 2}},
            .stack = Stack::First,
            .poor = "金币不够！",
            .missing = "军粮不够！",
            .act = [food] { GoodsManager::AddGoodsOne(food); }};
}

bool HeroManager::CheckPeiYangIsDone() {
    return GetPeiYangYeShou() && Training()->ZList_re.size() == kWeiShi && Training()->ZList_re.back()->RIsDaCheng == 1;
}

Action HeroManager::DownPeiYang() {
    const auto gained = New<Gained>();
    const bool hasEgg = bool(GoodsManager::GetStack(kEgg, Stack::First));
    return {.goods = hasEgg ? OrderedMap<int>{{kEgg, 1}} : OrderedMap<int>{},
            .stack = Stack::First,
            .refusal = CheckBeast,
            .act =
                [=] {
                    const auto beast = GetPeiYangYeShou();
                    gained->goods = {CreateZuoQiByPeiYangResult(*beast, hasEgg)};
                    GoodsManager::AddGoodsList(gained->goods);
                    DelHeroSave(beast->HId);  // what it has put on meanwhile comes back into the bag, room or no room
                    Change<&CunDang::currZuoQiPeiYangObj>() = nullptr;
                },
            .gained = gained};
}

List<Ref<Skill_BeiDong>> HeroManager::GetSkillNameListByHeroSave(const Hero_save& hObj) {
    constexpr std::string_view kTypes[] = {SkillType::加成, SkillType::光环, SkillType::战斗};
    auto passives = SkillManager::JieXiSkillBeiDongStr(hObj.HSkill_BeiDoneStr);
    std::erase_if(passives, [&](const auto& passive) {
        return std::ranges::find(kTypes, std::string_view(passive->SType)) == std::end(kTypes);
    });
    return passives;
}
