#include "game/goods/GoodsBaoShiHeCheng.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "model/Goods.h"

using GoodsManager::GoodsList;

namespace {

constexpr int kSame = 3, kMixed = 5;  // pieces for a new one

bool IsStack(const Goods& gObj) { return gObj.GObj_base->GCanDieJia == 1; }
bool IsSame(const Goods& one, const Goods& other) {
    return one.GName_base == other.GName_base && one.GFuJiaMsg == other.GFuJiaMsg;
}
int CountOf(const GoodsList& list) {
    int count = 0;
    for (const auto& gObj : list) count += gObj->GCount;
    return count;
}

// The gold for one that comes of such pieces.
int PriceOf(const Goods& gObj) { return (IsStack(gObj) ? 200 : 300) * (gObj.GPinZhi + 1); }

// The same, one grade higher.
Ref<Goods> Finer(const Goods& gObj, int count) {
    const auto finer =
        GoodsManager::CreateGoodsObjByGNameBase(GoodsManager::GetBaoShiNameByPinJie(gObj.GName_base), count);
    finer->GFuJiaMsg = gObj.GFuJiaMsg;
    return finer;
}

// What can come of it: each stone by itself, a gem once, from however many stacks it is.
GoodsList ChoicesOf(const GoodsList& ronglu) {
    GoodsList choices;
    for (const auto& gObj : ronglu)
        if (!IsStack(*gObj) || !choices.Contains(&Goods::GName_base, gObj->GName_base)) choices.push_back(gObj);
    return choices;
}

bool Melts(const Goods& gObj, std::string_view type) {
    return GoodsManager::CheckBaoShiCanStore(gObj) && GoodsManager::GetBaoShiType(gObj.GName_base) == type &&
           GoodsManager::CheckBaoShiCanHeCheng(gObj.GName_base);
}

std::string TooPoor(int64_t money) { return Str("金币不够，需要", Blue(money)); }

}  // namespace

bool GoodsManager::CheckBaoShiCanHeCheng(std::string_view gName) {
    const std::string_view type = GetBaoShiType(gName);
    return !type.empty() && type != "强化石" && GetBaoShiPinJie(gName) < 4;
}

bool GoodsManager::CheckBaoShiCanJinJie(std::string_view gName) {
    const std::string_view type = GetBaoShiType(gName);
    return (type == "技能石" || type == "辅助石") && GetBaoShiPinJie(gName) == 4;
}

// --- The furnace ---

GoodsList GoodsManager::GetRongLuGoodsList(std::string_view currType) {
    return GetBaoGuoList([=](const Goods& gObj) { return Melts(gObj, currType) && CanSpend(gObj); });
}

const RongLuPingGu& GoodsManager::GetPingGuResult(const GoodsList& ronglu) {
    static constexpr RongLuPingGu kThree = {"需要三个", "#006000", kSame}, kFive = {"需要五个", "#A23400", kMixed},
                                  kNone = {"不可合成", "red"};
    const auto isLikeFirst = [&](const Ref<Goods>& gObj) { return IsSame(*gObj, *ronglu[0]); };
    const auto isOfGrade = [&](const Ref<Goods>& gObj) { return gObj->GPinZhi == ronglu[0]->GPinZhi; };
    const RongLuPingGu& result = std::ranges::all_of(ronglu, isLikeFirst) ? kThree : kFive;
    const bool isFull = int(ChoicesOf(ronglu).size()) > result.needed;
    return isFull || !std::ranges::all_of(ronglu, isOfGrade) ? kNone : result;
}

Action GoodsManager::PinGuAndDoHeCheng(const GoodsList& ronglu) {
    Action action{.gained = New<Gained>()};
    action.refusal = [=] {
        const bool isComplete = !ronglu.empty() && CountOf(ronglu) == GetPingGuResult(ronglu).needed;
        return isComplete ? "" : "不可合成";
    };
    action.act = [=, gained = action.gained] {
        gained->goods = {Finer(*MyTool::RollOneFromList(ChoicesOf(ronglu)), 1)};
        AddGoodsList(gained->goods, {.isHuShiGuoLv = false, .isBaoShiJinCang = false});
    };
    for (const auto& gObj : ronglu) action.pieces[gObj->GId] = gObj->GCount;
    if (!ronglu.empty()) action.gold = PriceOf(*ronglu[0]);
    action.poor = TooPoor(action.gold);
    return action;
}

Action GoodsManager::AutoHeChengAll(std::string_view currType) {
    Action action{.gained = New<Gained>()};
    GoodsList left = GetRongLuGoodsList(currType);
    std::ranges::stable_sort(left, {}, [](const auto& gObj) { return gObj->GPinZhi; });
    while (!left.empty()) {
        const Goods& kind = *left[0];
        const auto others =
            IsStack(kind)
                ? left.begin() + 1
                : std::ranges::stable_partition(left, [&](const auto& gObj) { return IsSame(*gObj, kind); }).begin();
        const GoodsList same = std::vector(left.begin(), others);
        const int count = CountOf(same) / kSame;
        int taken = count * kSame;
        for (const auto& gObj : same)
            if (const int part = std::min(taken, gObj->GCount); part > 0) {
                action.pieces[gObj->GId] = part;
                taken -= part;
            }
        action.gold += count * PriceOf(kind);
        if (count > 0 && IsStack(kind)) action.gained->goods.push_back(Finer(kind, count));
        else
            for (int i = 0; i < count; ++i) action.gained->goods.push_back(Finer(kind, 1));
        left.erase(left.begin(), others);
    }
    action.poor = TooPoor(action.gold);
    action.refusal = [nothing = action.pieces.empty()] { return nothing ? "没合成任何宝石" : ""; };
    action.act = [made = action.gained->goods] { AddGoodsList(made, {.isBaoShiJinCang = false}); };
    return action;
}

// --- The gem box ---

namespace {

Action Merge(const GoodsBaoShiModel& stone, int count, bool (*can)(std::string_view gName)) {
    const auto refusal = [=] {
        const bool isThere = GoodsManager::GetBaoShiCount(stone.GName, stone.GSkillName) >= kSame * count;
        return !can(stone.GName) ? "不可合成" : isThere ? "" : "数量校验失败";
    };
    const auto act = [=] {
        GoodsManager::AddBaoShi(stone.GName, stone.GSkillName, -kSame * count);
        const auto finer = GoodsManager::GetBaoShiNameByPinJie(stone.GName);
        const bool isNew = !GoodsManager::GetBaoShi(finer, stone.GSkillName);
        GoodsManager::AddBaoShi(finer, stone.GSkillName, count);
        if (isNew) GoodsManager::GetBaoShi(finer, stone.GSkillName)->GPinJie = GoodsManager::GetBaoShiPinJie(finer);
    };
    return {.refusal = refusal, .act = act};
}

// What a new skill stone can carry.
List<Text> GetOtherSkills(const Text& skillName) {
    auto names = Skill_BaseManager::CreateSkill_ZhuDongNameListByType("普通");
    for (const Text& name : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("职业")) names.push_back(name);
    std::erase(names, skillName);
    return names;
}

}  // namespace

Action GoodsManager::DoHeChengForCangKu(const GoodsBaoShiModel& mObj, int count_hecheng) {
    return Merge(mObj, count_hecheng, CheckBaoShiCanHeCheng);
}

Action GoodsManager::DoXieShenJinJie(const GoodsBaoShiModel& currBObj) {
    Action action = Merge(currBObj, 1, CheckBaoShiCanJinJie);
    action.goods = {{"邪神雕塑", 1}};
    action.stack = Stack::First;
    action.missing = "背包里缺少邪神雕塑！";
    return action;
}

std::string GoodsManager::GetQiangHuaShiName(std::string_view gName_skill) {
    return MyTool::Replace(gName_skill, "技能石", "强化石");
}

Action GoodsManager::DoSkillShiHeCheng(const Text& gName_skill, const Text& skillName, int count_pici) {
    const Text qiangHuaShi = GetQiangHuaShiName(gName_skill);
    const auto gained = New<Gained>();
    const auto refusal = [=] {
        const bool isThere = count_pici > 0 && GetBaoShiCount(gName_skill, skillName) >= kSame * count_pici &&
                             GetBaoShiCount(qiangHuaShi) >= count_pici;
        return isThere ? "" : "所需要的材料不够";
    };
    const auto act = [=] {
        AddBaoShi(gName_skill, skillName, -kSame * count_pici);
        AddBaoShi(qiangHuaShi, "", -count_pici);
        const List<Text> skills = GetOtherSkills(skillName);
        for (int i = 0; i < count_pici; ++i) {
            const Text skill = MyTool::RollOneFromList(skills);
            AddBaoShi(gName_skill, skill, 1);
            if (const auto same = gained->goods.Find(&Goods::GFuJiaMsg, skill)) ++same->GCount;
            else gained->goods.push_back(CreateGoodsObjByBaoShiModel({.GName = gName_skill, .GSkillName = skill}));
        }
    };
    return {.refusal = refusal, .act = act, .gained = gained};
}
