#include "game/player/Action.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

// What leaves the bag, by identity. One stack may be asked for twice.
OrderedMap<int> GetTaken(const Action& action) {
    OrderedMap<int> taken = action.pieces;
    for (const auto& [name, count] : action.goods)
        if (const auto stack = GoodsManager::GetStack(name, action.stack)) taken[stack->GId] += count;
    return taken;
}

}  // namespace

std::string Action::GetRefusal() const {
    if (refusal)
        if (std::string why = refusal(); !why.empty()) return why;
    const auto taken = GetTaken(*this);
    const auto isThere = [&](const Ref<Goods>& gObj) { return gObj && gObj->GCount >= *taken.Find(gObj->GId); };
    for (const auto& [gId, count] : pieces)
        if (!isThere(GoodsManager::GetGoodsObjById(gId))) return missing.empty() ? "找不到指定的物品" : missing;
    for (const auto& [name, count] : goods)
        if (count > 0 && !isThere(GoodsManager::GetStack(name, stack)))
            return missing.empty() ? Str(name, "不足，需要", Blue(count)) : missing;
    if (jiFen.price > 0 && jiFen.held() < jiFen.price) return jiFen.poor.empty() ? jiFen.name + "不够！" : jiFen.poor;
    if (currCunDang.currUserObj->UMoney < gold) return poor;
    if (slots > 0 && GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < slots) return "背包空间不足！";
    return lastRefusal ? lastRefusal() : "";
}

std::string Action::Do() const {
    if (std::string why = GetRefusal(); !why.empty()) return why;
    if (gold > 0) UserManager::AddMoney(int(-gold));
    if (jiFen.price > 0) jiFen.add(int(-jiFen.price));
    if (const auto taken = GetTaken(*this); !taken.empty()) GoodsManager::DelGoodsDicList(taken);
    if (act) act();
    return "";
}

std::vector<Cost> Action::GetCosts() const {
    std::vector<Cost> costs;
    if (gold > 0) costs.push_back({"金币", gold, currCunDang.currUserObj->UMoney});
    for (const auto& [gId, count] : pieces)
        if (const auto piece = GoodsManager::GetGoodsObjById(gId))
            costs.push_back({piece->GName, count, piece->GCount});
    for (const auto& [name, count] : goods) costs.push_back({name, count, GoodsManager::GetCaiLiaoCount(name, stack)});
    if (jiFen.price > 0) costs.push_back({jiFen.name, jiFen.price, jiFen.held()});
    return costs;
}

std::string Action::GetPriceShow() const {
    std::string text;
    for (const auto& [name, needed, held] : GetCosts()) {
        const std::string shown = GoodsManager::GetGoodsShowName_ByBaseName(name);  // none: points
        text += Str(text.empty() ? "" : "\n", shown.empty() ? name : shown, " × ", Blue(needed), "  [ 拥有 ",
                    Tinted(held < needed ? "#AE0000" : "#006000", held), " ]");
    }
    return text;
}
