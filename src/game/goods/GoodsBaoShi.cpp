#include "game/goods/GoodsBaoShi.h"

#include <algorithm>
#include <optional>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "model/Goods.h"
#include "model/YouJianModel.h"

namespace {

using Entry = Ref<GoodsBaoShiModel>;

bool HasSkill(std::string_view currType) { return currType == "技能石" || currType == "辅助石"; }

Entry FindEntry(const Goods& gObj, std::string_view currType) {
    for (const Entry& entry : currCunDang.list_baoshi_cangku)
        if (entry->GType == currType && entry->GName == gObj.GName_base &&
            (!HasSkill(currType) || entry->GSkillName == gObj.GFuJiaMsg))
            return entry;
    return {};
}

}  // namespace

// --- Spare affixes ---

Ref<GoodsCiZhui> GoodsManager::GetGoodsCiZhuiByName(std::string_view cName) {
    return currCunDang.list_goods_cizhui.Find(&GoodsCiZhui::CName, cName);
}

void GoodsManager::KouChuCiZhui(std::string_view cName) {
    if (GetGoodsCiZhuiByName(cName)) AddGoodsCiZhui(cName, -1);
}

// --- Gems ---

namespace {

// What is left of each entry. Nothing: the box does not hold as many.
std::optional<std::vector<std::pair<Entry, int>>> TakeOut(const List<Ref<Goods>>& list_goods,
                                                          std::string_view currType) {
    std::vector<std::pair<Entry, int>> taken;
    for (const auto& gObj : list_goods) {
        const Entry entry = FindEntry(*gObj, currType);
        if (!entry) return {};
        auto found = std::ranges::find(taken, entry, &std::pair<Entry, int>::first);
        if (found == taken.end()) found = taken.insert(taken.end(), {entry, entry->GCount});
        if ((found->second -= gObj->GCount) < 0) return {};
    }
    return taken;
}

}  // namespace

Action GoodsManager::AddGoodsBaoShi(const GoodsList& list_goods, std::string_view currType) {
    constexpr int64_t kForOne = 50;
    Action action{.refusal =
                      [=, type = Text(currType)] {
                          const bool isKnown = std::ranges::none_of(
                              list_goods, [&](const auto& gObj) { return HasSkill(type) && gObj->GFuJiaMsg.empty(); });
                          return isKnown && !list_goods.empty() ? "" : "找不到可操作的宝石！";
                      },
                  .act =
                      [=, type = Text(currType)] {
                          for (const auto& gObj : list_goods) AddGoodsBaoShiOne(gObj, type);
                      }};
    for (const auto& gObj : list_goods) {
        action.pieces[gObj->GId] += gObj->GCount;
        action.gold += kForOne * gObj->GCount;
    }
    action.poor = Str("金币不够，需要 ", Blue(action.gold), " 金币");
    return action;
}

Action GoodsManager::DelGoodsBaoShi(const GoodsList& list_goods, std::string_view currType) {
    return {.refusal = [=, type = Text(currType)] { return TakeOut(list_goods, type) ? "" : "数量校验失败"; },
            .act =
                [=, type = Text(currType)] {
                    const auto taken = *TakeOut(list_goods, type);
                    for (const auto& [entry, left] : taken) entry->GCount = left;
                    std::erase_if(Change<&CunDang::list_baoshi_cangku>(),
                                  [](const Entry& entry) { return entry->GCount < 1; });
                    AddGoodsList(list_goods, {.isBaoShiJinCang = false});
                }};
}

Ref<Goods> GoodsManager::CreateGoodsObjByBaoShiModel(const GoodsBaoShiModel& baoshiObj) {
    const auto gObj = CreateGoodsObjByGNameBase(baoshiObj.GName, baoshiObj.GCount);
    if (gObj && !baoshiObj.GSkillName.empty()) gObj->GFuJiaMsg = baoshiObj.GSkillName;
    return gObj;
}

// --- Whatever the player has ---

bool GoodsManager::CheckGoodsIsExitsByName(std::string_view gName) {
    const auto has = [&](const GoodsList& list) { return list.Contains(&Goods::GName, gName); };
    return has(currCunDang.list_goods_baoguo) || has(currCunDang.list_goods_cangku) ||
           std::ranges::any_of(currCunDang.list_youjian, [&](const auto& mail) { return has(mail->YGoodsList); });
}
