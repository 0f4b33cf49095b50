#include "game/goods/GoodsCaiLiao.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"

namespace {

using namespace GoodsManager;

// What is missing to a full stack; of what doesn't stack: to one piece.
int GetNeed(std::string_view name, Stack stack) {
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(name);
    return (base && base->GCanDieJia == 1 ? kStack : 1) - GetCaiLiaoCount(name, stack);
}

// As copies, which know the stack that they come from.
GoodsList FindInWarehouse(const Action& work) {
    GoodsList found;
    for (const auto& [name, count] : work.goods) {
        const int need = GetNeed(name, work.stack);
        const auto stack = need > 0 ? GetStack(name, Stack::Largest, kCangKu) : nullptr;
        if (!stack) continue;
        found.push_back(CloneGoodsObj(stack));
        found.back()->GCount = std::min(need, stack->GCount);
    }
    return found;
}
// Whole stacks.
GoodsList FindInBag(const Action& work) {
    GoodsList found;
    for (const auto& [name, count] : work.goods)
        if (const auto stack = GetStack(name, work.stack)) found.push_back(CloneGoodsObj(stack));
    return found;
}

std::string Carry(const GoodsList& list, int from, int to, std::string_view heading) {
    OrderedMap<int> taken;
    std::string lines;
    for (const auto& gObj : list) {
        taken[gObj->GId] = gObj->GCount;
        lines += Str("\n", GetGoodsShowName(*gObj), "×", Blue(gObj->GCount));
    }
    DelGoodsDicList(taken, from);
    AddGoodsList(list, {.cangkuType = to, .isBaoShiJinCang = false});
    return Moss(heading, lines);
}

Action Carrying(std::function<std::string()> refusal, std::function<std::string()> carry) {
    const auto gained = New<Gained>();
    return {.refusal = std::move(refusal), .act = [=] { gained->text = carry(); }, .gained = gained};
}

}  // namespace

Action GoodsManager::AutoBuQiCaiLiao(const Action& work) {
    return Carrying(
        [=] {
            if (std::ranges::none_of(work.goods,
                                     [&](const auto& entry) { return GetNeed(entry.first, work.stack) > 0; }))
                return "当前不需要补充材料！";
            return FindInWarehouse(work).empty() ? "仓库中找不到可补充的材料！" : "";
        },
        [=] { return Carry(FindInWarehouse(work), kCangKu, kBaoGuo, "从仓库中补充了以下材料："); });
}

Action GoodsManager::AutoTuiHuiCaiLiao(const Action& work) {
    return Carrying(
        [=] {
            const int stacks = int(FindInBag(work).size());
            if (stacks == 0) return "包裹中找不到对应的材料！";
            return GetShengYuKongJianByPosition(kCangKu) > stacks ? "" : "仓库空间不足";
        },
        [=] { return Carry(FindInBag(work), kBaoGuo, kCangKu, "往仓库中存入了以下材料："); });
}
