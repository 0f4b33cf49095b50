// What bursts when a unit carries too many wounds of one school, or too much cold: the rest of all of them at once, and
// more.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/ZhiYe.h"

namespace {

struct BaoFa {
    Unit& me;
    const NewState& wound;  // the one too many
    int rest;               // what the others would still have taken

    void Hurt(std::string_view name, int amount) const { Hurt(me, name, amount); }
    void Hurt(Unit& unit, std::string_view name, int amount) const {
        unit.AddXue(amount, {.name = name, .school = wound.school, .from = wound.from});
    }
    void Control(K type, std::string_view name, int seconds) const {
        me.AddState({.type = type,
                     .name = name,
                     .seconds = seconds,
                     .school = wound.school,
                     .from = wound.from,
                     .duiXiang = "自身"});
    }
};

void LiuXue(const BaoFa& b) {
    b.me.fire.view.Flashes(b.me, "Img_Skill/流血爆发");
    b.Control(K::昏迷, N::昏迷, 5);
    if (b.me[B::免疫流血爆发] == 0) b.Hurt("流血爆发", b.me.GetJiSuanResult_wu_self(b.rest));
}

void ZhongDu(const BaoFa& b) {
    Unit& me = b.me;
    if (me[B::免疫中毒爆发] != 0) return;
    me.fire.view.Flashes(me, "Img_Skill/中毒");
    int damage = me.GetJiSuanResult_fa_self(School::自然, b.rest);
    if (me.side == Side::我 && me.fire.FuBen("副本·剧毒爆裂")) {
        if (const float more = me.fire.FuBenValue("副本·剧毒爆裂"); more > 0)
            damage = Round((1 + more / 100) * float(damage));
        for (Unit* ally : me.GetHeroClassListZhouWei(me))
            ally->AddState({.type = K::生命流失,
                            .name = "剧毒爆裂",
                            .seconds = 10,
                            .value = b.wound.value,
                            .school = b.wound.school,
                            .from = b.wound.from,
                            .icon = "中毒"});
    }
    b.Hurt("中毒爆发", damage);
    if (Unit* echo = me.fire.sides.GetReadyTeShuLeiObj(B::剧毒回响, Other(me.side), 0.5f))
        if (const auto burst = Skill_BaseManager::CreateSkill_BeiDongByName(NameOf(B::毒爆), 8))
            echo->DoDuBao(echo->id, burst->SValue);
}

void RanShao(const BaoFa& b) {
    Unit& me = b.me;
    const int blast = Round(b.wound.value * float(b.wound.seconds) * 0.5f);
    me.fire.view.Explodes(me);
    Units reached = me.GetHeroClassListZhouWei(me);
    reached.push_back(&me);
    for (size_t i = reached.size(); i-- > 0;)
        b.Hurt(*reached[i], "火爆炸", me.GetJiSuanResult_fa_self(School::火, blast));
    if (me[B::免疫燃烧爆发] == 0) b.Hurt("火焰爆发", me.GetJiSuanResult_fa_self(School::火, b.rest));
}

void AnYing(const BaoFa& b) {
    b.me.fire.view.Flashes(b.me, "Img_Skill/暗影爆发");
    b.Control(K::封印, N::封印, 8);
    b.Hurt("暗影爆发", b.me.GetJiSuanResult_fa_self(School::暗, b.rest));
}

void AoShu(const BaoFa& b) {
    Unit& me = b.me;
    me.fire.view.Flashes(me, "Img_Skill/魔爆术");
    const bool hasMana = zhiye::PaysWithMana(me.ZhiYe());
    me.AddXiaoHaoByAuto(-(hasMana ? Round(0.6f * float(me[A::最大蓝量])) : 100), "奥术爆破", true);
    b.Hurt("奥术爆发", me.GetJiSuanResult_fa_self(School::奥, b.rest));
}

void ShenSheng(const BaoFa& b) {
    b.me.fire.view.Flashes(b.me, "Img_Skill/神圣爆破");
    b.Hurt("神圣爆发", b.rest - Round(0.01f * float(b.me[A::最大血量])));
}

struct Row {
    School school;
    float share;  // of the rest: 1 / share
    void (*act)(const BaoFa&);
};
constexpr Row kRows[] = {
    {School::物, 5, LiuXue},    {School::自然, 4, ZhongDu}, {School::火, 4.5f, RanShao},
    {School::暗, 4.5f, AnYing}, {School::奥, 4, AoShu},     {School::神圣, 4, ShenSheng},
};

}  // namespace

bool Unit::TryBaoFa(const NewState& wound) {
    const auto row = std::ranges::find(kRows, wound.school, &Row::school);
    if (row == std::end(kRows)) return false;
    // They go without an end of their own; heals of the school go with them.
    int rest = 0;
    std::erase_if(states, [&](const auto& each) {
        if (each->StateType != K::生命流失 || each->school != wound.school) return false;
        rest += Round(each->StateVal * each->StateSeconds_curr / row->share);
        return true;
    });
    ZhaiLuStateDicList();
    if (rest < 0) row->act({*this, wound, rest});

    const Unit* from = fire.board.FindActive(wound.from);
    if (wound.school == School::自然 && from && (*from)[B::天赋·速效毒药] > 0)
        AddState({.type = K::生命流失,
                  .name = N::中毒,
                  .seconds = wound.seconds,
                  .value = wound.value,
                  .school = School::自然,
                  .from = wound.from,
                  .icon = "中毒"});
    return rest < 0;
}

void Unit::BaoFa_HanLeng(const NewState& cold) {
    std::erase_if(states, [&](const auto& each) { return each->StateType == K::寒冷 && each->school == cold.school; });
    ZhaiLuStateDicList();
    AddShuXingValueByName(A::护甲, -10);
    for (const A resistance : {A::冰抗, A::火抗, A::奥抗, A::暗抗, A::自然抗}) AddShuXingValueByName(resistance, -5);
    if (Unit* holder = fire.sides.GetReadyTeShuLeiObj(B::霜寒爆裂, Other(side), 3))
        holder->TryDoGongJi_SKill_ForOtherByName(Z::冰封球, 10);
    const Unit* from = fire.board.FindActive(cold.from);
    if (const float share = from ? (*from)[B::天赋·冰棺] : 0; share > 0)
        AddXue(-std::min(Percent(share, (*this)[A::最大血量]), 2000),
               {.name = "天赋·冰棺", .school = School::冰, .from = cold.from, .text = "冰棺", .isShown = false});
}
