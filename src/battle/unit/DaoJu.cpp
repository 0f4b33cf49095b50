// What the side's engineer does with grenades, bombs and robots out of the player's bag.
#include <algorithm>
#include <ranges>

#include "battle/TianFu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "model/YinXiao.h"

namespace {

void Spend(const Goods& goods) {
    OrderedMap<int> one;
    one[goods.GId] = 1;
    GoodsManager::DelGoodsDicList(one);
}

// It is spent, whether anybody can be hit or not.
bool Throw(Unit& me, std::string_view name, int count) {
    const Ref<Goods> goods = GoodsManager::GetStack(name, Stack::First);
    if (!goods) return false;
    Spend(*goods);
    const Units targets = me.GetKeGongJiHeroClassList(Way::顺位, count);
    if (targets.empty()) return false;
    const Goods_Base& base = *goods->GObj_base;
    const int attack = GoodsManager::GetXiaoGuoValueByGObj_base(base);
    me.fire.view.Flashes(me, Str("Img_Goods/", goods->GImg_replace.empty() ? base.GImg_No : goods->GImg_replace));
    me.fire.view.Sounds(YinXiao::爆炸);
    for (Unit* to : targets | std::views::reverse) {
        tianfu::Strike(me, *to, name, School::火, attack);
        me.fire.view.Explodes(*to);
    }
    return true;
}

}  // namespace

bool Unit::DoUseShouLei(std::string_view daojuName) { return Throw(*this, daojuName, 1); }
bool Unit::DoUseZhaDan(std::string_view daojuName) { return Throw(*this, daojuName, 9); }

bool Unit::DoUseJiQiRen(std::string_view daojuName) {
    const Ref<Goods> goods = GoodsManager::GetStack(daojuName, Stack::First);
    if (!goods) return false;
    Spend(*goods);
    const Units allies = tianfu::Allies(*this);
    const auto old = std::ranges::find_if(allies, [&](const Unit* unit) { return unit->Name() == daojuName; });
    if (old != allies.end()) (*old)->DoXiaoWang(this, "");  // one of a kind serves at a time
    SKill_ZhaoHuan robot;
    robot.ZZhaoHuanStr = Str(daojuName, "_", daojuName, "_100");
    DoZhaoHuan(robot);
    fire.view.Sounds(YinXiao::机械);
    return true;
}
