// What comes back by itself while a battle lasts, and first aid.
#include <algorithm>

#include "battle/Rules.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/TanSuo.h"
#include "model/ZhiYe.h"

namespace {

// With 生命滋养·套 recovery can be critical.
bool IsBaoJi(const Unit& me) { return me[B::生命滋养·套] > 0 && Passes(float(me[A::暴击])); }
int BaoJiOf(const Unit& me, int amount) { return Round((float(me[A::暴伤]) / 100 + 0.5f) * float(amount)); }

// The player's potion helps its side's recovery.
int FromXuePing(const Unit& me, BeiDong name, int amount) {
    const float percent = me.side == Side::我 ? me.fire.xuePing[name] : 0;
    return percent > 0 ? std::max(Percent(percent, amount), 10) : 0;
}

void ChuLiLanLiangZiRanHuiFu(Unit& me, float) {
    const int most = me[A::最大蓝量];
    if (most < 1 || !zhiye::PaysWithMana(me.ZhiYe())) return;
    int amount = me[A::蓝恢复];
    amount += FromXuePing(me, B::血瓶·法力滋养, amount);
    float more = IsBaoJi(me) ? float(me[A::暴伤] + 50) : 0;
    if (2 * me.lan < most) more += std::max(me[B::唤醒], 0.f);
    for (const BeiDong name : {B::天赋·自然集中, B::冥想}) more += std::max(me[name], 0.f);
    if (me[B::远古血脉] > 0) amount += Percent(me[B::远古血脉], me.GetAddXueLiangZiRan());
    amount = Round((more / 100 + 1) * float(amount));
    if (amount < 1) return;
    me.AddLan(amount);
    if (me[B::魔力精通] > 0)
        for (const A gong : {A::冰伤, A::火伤}) me.AddShuXingValueByName(gong, amount);
    if (me[B::天赋·奥术冥想] > 0) me.AddShuXingValueByName(A::奥伤, amount);
}

void ChuLiDunLiangZiRanHuiFu(Unit& me, float) {
    const int missing = me[A::最大盾量] - me.dun;
    if (missing < 1) return;
    int amount = me[A::盾恢复];
    if (IsBaoJi(me)) amount += BaoJiOf(me, amount);
    me.AddDun(std::min(amount, missing));
}

// Rage fades, energy comes back.
void ChuLiZiRanHuiFu_Other(Unit& me, float) {
    if (me.ZhiYe() == ZhiYe::战士) {
        me.AddNuQi((me[B::天赋·自然集中] > 0 ? 1 : -1) + Round(std::max(me[B::愤怒掌控], 0.f)));
    } else if (me.ZhiYe() == ZhiYe::盗贼) {
        float more = 0;
        for (const BeiDong name : {B::精力充沛, B::恶魔准则, B::天赋·冲动, B::天赋·自然集中})
            more += std::max(me[name], 0.f);
        me.AddNengLiang(Round((more / 100 + 1) * 15));
    }
}

const Talents every2(2, [](auto& after) {
    after(0.01f, B::无) = [](Unit& me, float) { me.ChuLiXueLiangZiRanHuiFu(); };
    after(0.02f, B::无) = ChuLiLanLiangZiRanHuiFu;
    after(0.03f, B::无) = ChuLiDunLiangZiRanHuiFu;
});
const Talents every1(1, [](auto& after) { after(0.02f, B::无) = ChuLiZiRanHuiFu_Other; });

// The best bandage that a first-aider can handle; who has only begun takes any. It is not used up. Null: none in the
// bag.
Ref<Goods> FindBengDai(int zhuanYeLevel) {
    Ref<Goods> best;
    for (const auto& each : GoodsManager::GetGoodsListByTiaoJian(
             {.gSort = GoodsSort::制品, .gType = GoodsType::绷带, .level_end = zhuanYeLevel / 5}))
        if (!best || each->GObj_base->GLevel > best->GObj_base->GLevel) best = each;
    return best;
}

}  // namespace

int Unit::GetAddXueLiangZiRan() {
    const Unit& me = *this;
    int amount = me[A::血恢复];
    if (IsBaoJi(me)) amount += BaoJiOf(me, amount);
    if (me[B::野性恢复] > 0) amount = Round((me[B::野性恢复] / 100 + 1) * float(amount));
    if (model[B::生存渴望] > float(JiSuanXueLiangBaiFenBi())) amount *= 2;
    return amount + Round(std::max(me[B::天使庇护], 0.f));
}

void Unit::ChuLiXueLiangZiRanHuiFu() {
    Unit& me = *this;
    int amount = me.GetAddXueLiangZiRan();
    amount += FromXuePing(me, B::血瓶·生命滋养, amount);
    if (amount < 1) return;
    if (me[B::血肉增生] > 0) {  // grows for the whole run
        int& zengSheng = me.fire.run.TDic_quanjucount[Str(me.HId(), "_血肉增生")];
        zengSheng += int(me[B::血肉增生]);
        amount += zengSheng;
    }
    if (me[B::超自然转换] > 0) {
        const int toLan = Percent(me[B::超自然转换], amount);
        me.AddLan(toLan);
        amount -= toLan;
    }
    me.AddXue(amount, {.name = "自然恢复血量", .school = School::自然, .from = me.id, .text = "", .isShown = false});
    if (me[B::天使庇护] > 0) me.TryDoGongJi_SKill_ForOtherByName(Z::圣光之雨, 10);
    if (me[B::孙子] > 0) me.PutOnSelf(K::嘲讽, "嘲讽", 5, School::物);
}

void Unit::TryDoBengDai() {
    if (hero->HZhuanYe != "急救" || hero->HZhuanYeLevel <= 0 || CheckNeiZhiCD("急救施法") || CheckNeiZhiCD("急救"))
        return;
    const Units targets = GetClassListByTiaoJian_Wo({.pick = Pick::最低血量百分比, .isPaiChuZhaoHuanWu = true});
    if (targets.empty() || targets[0]->JiSuanXueLiangBaiFenBi() > 80) return;
    const auto bengDai = FindBengDai(hero->HZhuanYeLevel);
    if (!bengDai) return;
    targets[0]->AddState({.type = K::生命流失,
                          .name = "绷带",
                          .seconds = 20,
                          .value = float(GoodsManager::GetXiaoGuoValueByGObj_base(*bengDai->GObj_base)),
                          .school = School::自然,
                          .from = id,
                          .duiXiang = "己方",
                          .icon = "绷带"});
    SetNeiZhiCD("急救施法", 2);
    SetNeiZhiCD("急救", 15);
}
