#include "battle/Sides.h"

#include <algorithm>

#include "battle/Fire.h"
#include "battle/Roles.h"

namespace {

// What serves or burdens a whole side.
constexpr BeiDong kGongGong[] = {
    B::狼王,         B::虔诚祷告,      B::精神抚慰,      B::金鳞烙印,      B::豢养鱼人,    B::绿龙之威·套,
    B::血之诅咒,     B::恶魔低语,      B::烈焰小鬼,      B::亡灵强化,      B::火炮齐射,    roles::kShouLingZuZhou,
    B::远古之怒,     B::执法者·套,     B::维持秩序·套,   B::王者之拥,      B::海盗之歌,    B::永恒虔诚,
    B::血色信仰,     B::恐怖之影,      B::天赋·庇护祝福, B::天赋·兽群领袖, B::红龙精华,    B::巨钳破甲,
    B::恶魔统领,     B::天赋·强击光环, B::寒霜结界·套,   B::流沙陷阱,      B::回春光环,    B::急速光环,
    B::强击光环,     B::元素之力光环,  B::坚甲光环,      B::元素抗性光环,  B::荆棘光环,    B::凶暴光环,
    B::复仇光环,     B::追猎光环,      B::庇护光环,      B::精准光环,      B::迷雾光环,    B::冰封武器,
    B::火舌武器,     B::闪电武器,      B::风怒武器,      B::石化武器,      B::死不悔改·套, B::群体残废,
    B::法术干扰光环, B::法术瓦解光环,  B::极寒领域,      B::深渊凝视,      B::梦境指引,    B::灾祸引导,
    B::深海赐福,     B::鲜血诅咒,      B::深海之影,
};

// Of a passive that is summed up over its side.
bool Counts(const Unit& unit, BeiDong name) {
    switch (name) {
        case B::执法者·套:
        case B::维持秩序·套:
            return unit.ZhiYe() == ZhiYe::圣骑士;
        case B::寒霜结界·套:
            return unit.Is(ZhongZu::雪人);
        case B::死不悔改·套:
            return unit[B::海盗] != 0;
        default:
            return true;
    }
}

template <class Data>
auto FindKey(Data& data, Key key) {
    return std::ranges::find(data, key, [](const auto& each) { return each.first; });
}

}  // namespace

std::span<const BeiDong> Sides::GongGong() { return kGongGong; }

void Sides::ZhaiLuGongGongBeiDongList(Side side) {
    BeiDongValues& sum = sums[size_t(side)];
    sum.Clear();
    for (const Unit* unit : fire.board.All()) {
        if (unit->side != side || !unit->IsActive()) continue;
        for (const Summed& each : unit->summed)
            if (each.argument.empty() && Counts(*unit, each.name)) sum.Add(each.name, each.value);
    }
}

void Sides::ZhuCeTeShuLeiDicList() {
    for (auto& side : holders) side.clear();
    std::vector<BeiDong> names = OfSiWang();
    names.insert(names.end(), std::begin(kTeShu), std::end(kTeShu));
    for (Unit* unit : fire.board.All())
        for (const BeiDong name : names) {
            if (!unit->IsActive() || unit->model[name] <= 0) continue;
            auto& ofSide = holders[size_t(unit->side)];
            std::erase_if(ofSide, [&](const Holder& each) { return each.name == name; });  // the last one holds it
            ofSide.push_back({name, unit->id});
            unit->isTeShu = true;
        }
}

Unit* Sides::GetHolder(BeiDong name, Side side) const {
    const auto& ofSide = holders[size_t(side)];
    const auto holder = std::ranges::find(ofSide, name, &Holder::name);
    return holder == ofSide.end() ? nullptr : fire.board.FindRemembered(holder->unit);
}

Unit* Sides::GetReadyTeShuLeiObj(TeShu passive, Side side, float seconds) const {
    Unit* holder = GetTeShuLeiObj(passive, side);
    return holder && holder->IsReady(passive.name, seconds) ? holder : nullptr;
}

Unit* Sides::GetChaoFeng(Side side) const { return fire.board.FindActive(chaoFeng[size_t(side)]); }

int Sides::AddTempData(Side side, Key key, int addVal) {
    auto& data = tempData[size_t(side)];
    if (addVal < 1) return GetTempData(side, key);
    const auto found = FindKey(data, key);
    if (found != data.end()) return found->second += addVal;
    return data.emplace_back(key, addVal).second;
}

int Sides::GetTempData(Side side, Key key) const {
    const auto found = FindKey(tempData[size_t(side)], key);
    return found == tempData[size_t(side)].end() ? 0 : found->second;
}

void Sides::ClearTempData(Side side, Key key) {
    std::erase_if(tempData[size_t(side)], [&](const auto& each) { return each.first == key; });
}

int Sides::GetJuLongWeiYaValue(int val_base, Side side) const {
    if (val_base < 1 || side == Side::敌) return val_base;
    const float loss = fire.FuBenValue("副本·巨龙威压");
    return loss == 0 ? val_base : Round((1 - loss / 100) * float(val_base));
}
