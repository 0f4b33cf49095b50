// The potion that the side shares, and the items of its engineer.
#include "battle/XuePing.h"

#include <algorithm>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "engine/Log.h"
#include "game/goods/GoodsNames.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

void TakeAwayJianYi(Unit& unit) {
    for (size_t i = unit.states.size(); i-- > 0;) {
        const Ref<State>& state = unit.states[i];
        if (IsJianYi(state) && !IsKept(state)) return void(unit.DelState(state, false));
    }
}

}  // namespace

// --- The potion ---

void XuePing::ZhaiLuXuePingBeiDongList() {
    if (!currCunDang.currUserOtherObj) return;
    int level = 0;  // a passive is as strong as its place in the list
    for (const Text& name : currCunDang.currUserOtherObj->XuePingList) {
        const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, ++level);
        if (!skill) continue;
        const BeiDong passive = BeiDongOf(skill->SName);
        if (passives.Has(passive)) Log::Error(Str("血瓶有两个《", name, "》，只算第一个"));
        else passives.Set(passive, skill->SValue);
    }
}

void XuePing::AddXuePin(int addVal) {
    TanSuo& run = fire.run;
    if (run.TXuePing_tot <= 0) return;
    if (addVal > 0) addVal = Round((passives[B::血瓶·快速充能] / 100 + 1) * float(addVal));
    run.TXuePing_curr = std::clamp(run.TXuePing_curr + addVal, 0, run.TXuePing_tot);
    fire.view.SidesChanged();
}

void XuePing::TryUseXuePing() {
    const TanSuo& run = fire.run;
    if (run.TGuanQiaObj->GType == GuanQiaType::PK || run.TXuePing_tot <= 0 || 2 * run.TXuePing_curr < run.TXuePing_tot)
        return;
    if (std::exchange(isUsing_xueping, true)) return;  // whoever is healed may ask for it again
    Units units = fire.board.Getone_hero_prefabListByGuanXi(Side::我);
    std::erase_if(units, [&](const Unit* unit) { return run.TIsZhiLiaoZhaoHuan == 0 && unit->CheckIsZhaoHuanWu(); });
    std::ranges::stable_sort(units, {}, &Unit::JiSuanFaLiBaiFenBi);
    size_t count = 1;
    for (const BeiDong name : {B::血瓶·范围强化1, B::血瓶·范围强化2, B::血瓶·范围强化3}) count += passives.Has(name);
    if (units.size() > count) units.resize(count);
    for (Unit* unit : units) Reach(*unit);
    if (passives.Has(B::血瓶·干扰)) ++count_ganrao[size_t(Side::我)];
    isUsing_xueping = false;
}

void XuePing::Reach(Unit& to) {
    const auto with = [&](BeiDong name, auto act) {
        if (passives.Has(name)) Guard(NameOf(name), [&] { act(passives[name]); });
    };
    const auto strengthen = [&](K type, std::string_view name, std::string_view icon) {
        return [&to, type, name, icon](float value) {
            to.AddState({.type = type,
                         .name = name,
                         .seconds = 10,
                         .value = float(Round(value)),
                         .school = School::物,
                         .from = to.id,
                         .duiXiang = "己方",
                         .icon = icon});
        };
    };
    const int heal = std::min(fire.run.TXuePing_curr, to[A::最大血量] - to.xue);
    fire.view.Circles(to, 2);
    if (heal > 0)
        Guard("血瓶", [&] {
            const int gained = to.AddXue(heal, {.name = "血瓶", .from = to.id}).RealVal;
            AddXuePin(fire.run.TZhuanYeDicList.Find("急救") ? -Round(0.85f * float(heal)) : -heal);
            if (fire.view.IsWatching()) fire.view.Message(Str(to.label, " 获得了 ", gained, " 点血量"), false);
        });
    with(B::血瓶·后勤补给, [&](float value) { to.AddXiaoHaoByAuto(Round(value), "后勤补给"); });
    if (heal > 0) with(B::血瓶·护盾加持, [&](float value) { to.AddDun(Percent(value, heal), "护盾加持"); });
    with(B::血瓶·净化, [&](float) { TakeAwayJianYi(to); });
    if (passives.Has(B::血瓶·护甲增强)) with(B::血瓶·护甲增强, strengthen(K::护甲, "护甲增强", "护甲"));
    else with(B::血瓶·抗性增强, strengthen(K::抗性, "抗性增强", "抗性"));
}

// --- Battle items ---

std::vector<XuePing::DaoJu> XuePing::GetDaoJuList() const {
    std::vector<DaoJu> list;
    const auto* gongCheng = fire.run.TZhuanYeDicList.Find("工程");
    if (!gongCheng) return list;
    for (const auto& goods : currCunDang.list_goods_baoguo) {
        const auto& base = goods->GObj_base;
        if (!GoodsManager::CheckIsDaoJu(goods->GName_base) ||
            GoodsManager::GetZhuanYeValueByGoodsLevel(base->GLevel) > (*gongCheng)->Value_int)
            continue;
        list.push_back({.GId = goods->GId,
                        .GName = goods->GName_base,
                        .image = goods->GImg_replace.empty() ? base->GImg_No : goods->GImg_replace,
                        .count = goods->GCount,
                        .isJiQiRen = goods->GName_base.ends_with("机器人")});
    }
    return list;
}

std::string XuePing::UseDaoJu(std::string_view gId) {
    const auto list = GetDaoJuList();
    const auto item = std::ranges::find_if(list, [&](const DaoJu& each) { return each.GId == gId; });
    if (item == list.end()) return {};
    int& cooldown = item->isJiQiRen ? currCD_gongcheng_jiqiren : currCD_gongcheng_shoulei;
    if (cooldown > 0) return {};
    Unit* user = fire.board.Getone_hero_prefabById((*fire.run.TZhuanYeDicList.Find("工程"))->Value_string1);
    if (!user) return "找不到可使用此道具的人员对象";
    const auto use = item->isJiQiRen                      ? &Unit::DoUseJiQiRen
                     : item->GName.starts_with("O型炸弹") ? &Unit::DoUseZhaDan
                                                          : &Unit::DoUseShouLei;
    if (!(user->*use)(item->GName)) return {};
    cooldown = item->isJiQiRen ? 10 : 3;
    fire.view.SidesChanged();
    return {};
}

void XuePing::CountDown() {
    for (int* cooldown : {&currCD_gongcheng_shoulei, &currCD_gongcheng_jiqiren}) *cooldown = std::max(*cooldown - 1, 0);
}
