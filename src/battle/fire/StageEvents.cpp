// What dungeons do to those who fight in them: each of their elements has its clock.
#include <algorithm>
#include <ranges>

#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "model/GuaiWu.h"

namespace {

struct Event {
    Fire& fire;
    std::string_view name;  // "副本·熔岩之地"
    int v;                  // its strength

    std::string_view ShownName() const { return name.substr(std::string_view("副本·").size()); }
    Units Own() const { return fire.board.Getone_hero_prefabListByGuanXi(Side::我); }
    // Whoever acts for the dungeon: the first enemy. Null: none is left.
    Unit* Actor() const {
        const Units enemies = fire.board.Getone_hero_prefabListByGuanXi(Side::敌);
        return enemies.empty() ? nullptr : enemies.front();
    }
    void Deal(Unit& unit, int damage, School school) const {
        unit.AddXue(-damage, {.name = name, .school = school, .text = ShownName()});
    }
};

// Arrows, or the sky, strike some of the own side at random.
void Strike(const Event& e, int count, School school) {
    Unit* actor = e.Actor();
    if (!actor) return;
    const Units targets = actor->GetKeGongJiHeroClassList(Way::随机, count);
    for (Unit* unit : targets | std::views::reverse)
        e.Deal(*unit,
               school == School::物 ? actor->GetJiSuanResult_wu(*unit, true, e.v)
                                    : actor->GetJiSuanResult_fa(*unit, school, e.v),
               school);
    if (!targets.empty() && e.fire.view.IsWatching())
        e.fire.view.Notice(Side::敌, Str("发动了副本要素：", Crimson(e.name)));
}

void DoAnJianNanFang(const Event& e) { Strike(e, 3, School::物); }

void DoMoRiZhaiHuo(const Event& e) {
    if (e.fire.currTotFireTime >= 30) Strike(e, 5, School::暗);
}

void ChaoXueJuDu(const Event& e) {
    const Units own = e.Own();
    for (Unit* unit : own | std::views::reverse) {
        int damage = unit->GetJiSuanResult_fa_self(School::自然, e.v);
        if (const float less = (*unit)[roles::kChaoXueQiXi]; less > 0)
            damage = Round((1 - std::min(less, 90.f) / 100) * float(damage));
        e.Deal(*unit, damage, School::自然);
    }
}

void DoRongYanZhiDi(const Event& e) {
    const Units own = e.Own();
    for (Unit* unit : own | std::views::reverse)
        e.Deal(*unit, unit->GetJiSuanResult_fa_self(School::火, e.v), School::火);
}

void DoHuoRenXianJi(const Event& e) {
    const Units own = e.Own();
    const auto change = [&](Unit& unit, int amount) {
        unit.AddXue(amount, {.name = "活人献祭", .school = School::暗});
    };
    for (Unit* unit : own | std::views::reverse) change(*unit, -e.v);
    for (Unit* unit : e.fire.board.Getone_hero_prefabListByGuanXi(Side::敌))
        if (unit->GuaiWuType() == GuaiWu::强敌 || unit->GuaiWuType() == GuaiWu::首领)
            change(*unit, e.v * int(own.size()));
}

void Poison(Unit& unit, std::string_view name, int seconds, int loss) {
    unit.AddState({.type = K::生命流失,
                   .name = name,
                   .seconds = seconds,
                   .value = -float(loss),
                   .school = School::自然,
                   .icon = "中毒"});
}

void DoJuDuZhiHuan(const Event& e) {
    for (Unit* unit : Draw(e.Own(), 5))
        if (const int loss = formulas::Fa(e.v, (*unit)[A::自然抗], 0, 0); loss > 0) Poison(*unit, "剧毒之环", 15, loss);
}

void DoJuDuHuaBao(const Event& e) {
    for (Unit* unit : e.Own()) Poison(*unit, N::中毒, 30, e.v);
}

void DoJuLongZhiChao(const Event& e) {
    if (Unit* actor = e.Actor())
        actor->DoZhaoHuan({.ZZhaoHuanStr = "灰烬幼龙_灰烬幼龙_100", .ZShiChang_chixu = 30}, e.v);
}

void CiKe(const Event& e) {
    const float more = float(e.v) / 100;
    if (Unit* actor = e.Actor())
        actor->DoZhaoHuan(WithZiZhi(more, {.ZZhaoHuanStr = roles::kCiKe, .ZShiChang_chixu = 30}));
}

struct Row {
    std::string_view name;
    int period;   // seconds of battle time; kOnce: when the battle is set up
    float delay;  // seconds of game time after that
    void (*act)(const Event&);
};
constexpr int kOnce = 0;
constexpr Row kRows[] = {
    {"副本·剧毒之环", kOnce, 0.06f, DoJuDuZhiHuan}, {"副本·剧毒花苞", kOnce, 1.52f, DoJuDuHuaBao},
    {"副本·末日灾祸", 1, 0.03f, DoMoRiZhaiHuo},     {roles::kChaoXueJuDu, 3, 0.02f, ChaoXueJuDu},
    {"副本·暗箭难防", 5, 0, DoAnJianNanFang},       {"副本·鲜活祭品", 5, 0.02f, DoHuoRenXianJi},
    {"副本·熔岩之地", 5, 0.04f, DoRongYanZhiDi},    {"副本·剧毒之环", 5, 0.06f, DoJuDuZhiHuan},
    {"副本·巨龙之巢", 5, 0.08f, DoJuLongZhiChao},   {roles::kFuBenCiKe, 8, 0, CiKe},
};

}  // namespace

void Fire::DoYiChang(int period) {
    for (const Row& row : kRows) {
        if (row.period != period || !FuBen(row.name)) continue;
        const auto act = [this, &row] {
            Guard(row.name, [&] { row.act({*this, row.name, Round(FuBenValue(row.name))}); });
        };
        if (row.delay > 0) Later(row.delay, act);
        else act();
    }
}
