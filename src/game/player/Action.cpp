#include "game/player/Action.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserManager.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

int CountOf(const std::string& name) {
    const auto stack = GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(name);
    return stack ? stack->GCount : 0;
}

}  // namespace

std::string Action::GetRefusal() const {
    if (refusal)
        if (std::string why = refusal(); !why.empty()) return why;
    for (const auto& [name, count] : goods)
        if (CountOf(name) < count) return missing.empty() ? Str(name, "不足，需要", Blue(count)) : missing;
    return currCunDang.currUserObj->UMoney < gold ? poor : "";
}

std::string Action::Do() const {
    if (std::string why = GetRefusal(); !why.empty()) return why;
    if (gold > 0) UserManager::AddMoney(-gold);
    OrderedMap<int> taken;
    for (const auto& [name, count] : goods)
        taken[GoodsManager::GetGoodsObjByGNameMaxCount_FromBaoGuo(name)->GId] = count;
    if (!taken.empty()) GoodsManager::DelGoodsDicList(taken);
    if (act) act();
    return "";
}

std::vector<Cost> Action::GetCosts() const {
    std::vector<Cost> costs;
    if (gold > 0) costs.push_back({"金币", gold, currCunDang.currUserObj->UMoney});
    for (const auto& [name, count] : goods) costs.push_back({name, count, CountOf(name)});
    return costs;
}

std::string Action::GetPriceShow() const {
    std::string text;
    auto costs = GetCosts();
    if (gold > 0) std::ranges::rotate(costs, costs.begin() + 1);  // the gold below the goods
    for (const auto& [name, needed, held] : costs)
        text += Str(text.empty() ? "" : "\n", name, " × ", needed, " [ 拥有 ",
                    Tinted(held < needed ? "red" : "blue", held), " ]");
    return text;
}
