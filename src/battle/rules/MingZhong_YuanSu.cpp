// The end of a hit: what the target and the sides add to it, then the damage of other schools that passives have
// gathered for it, and what feeds on that.
#include <algorithm>

#include "battle/Rules.h"

namespace {

// --- Before the elements ---

// What the target does to the skill that has hit it.
void AnswerSkill(Hit& h) {
    if (h.skill->SType_shanghai != ShangHaiType::物 && Passes(h.to[B::魔法反射]))
        ++h.to.counters.currCount_FanShe_yuansu;

    const float jieShe = h.to[B::结舌诅咒];
    if (jieShe > 0 && h.skill->STime_shifa > 0 && h.IsReady(B::结舌诅咒, 0.5f))
        if (const auto own = h.me.GetSkillZhuDongByName(h.skill->SName)) own->STime_shifa *= 1 + jieShe / 100;

    const float guShen = h.to[B::古神之躯];
    if (guShen <= 0) return;
    const auto own = h.me.GetSkillZhuDongByName(h.skill->SName);
    if (own && own->STime_CD_curr < 10) own->STime_CD_curr = std::min(own->STime_CD_curr + guShen, 10.f);
}

void TrainOwner(const Unit& me) {
    if (me.Name() != "影子战士") return;
    Unit* owner = me.GetFrom();
    if (!owner || (*owner)[B::影子训练·套] <= 0) return;
    for (const A name : {A::自然伤, A::物伤}) owner->AddShuXingValueByName(name, 3);
}

void AnswerSides(Hit& h) {
    Unit& me = h.me;
    const Fire& fire = me.fire;
    if (me.side == Side::我 && Passes(fire.FuBenValue("副本·心灵低语"))) me.PutOnSelf(K::混乱, N::混乱, 5, School::暗);
    if (!h.skill)
        for (const auto& [name, school] :
             {std::pair{B::火舌武器, School::火}, {B::闪电武器, School::自然}, {B::冰封武器, School::冰}})
            h.fuJiaShang[size_t(school)] += float(Round(me.GetGongGongBeiDongValueBySkillName(name)));
    if (Passes(fire.sides.GetGongGongBeiDongValueBySkillName(B::极寒领域, me.side))) {
        h.Counts();
        h.Log("，触发了极寒领域", h.Put(K::寒冷, N::寒冷, 8, School::冰));
    }
    if (Passes(fire.sides.GetGongGongBeiDongValueBySkillName(B::灾祸引导, Other(me.side))))
        me.AddXue(-h.damage, {.name = "灾祸引导", .school = h.school, .from = me.id, .isShown = false});
}

// --- The elements ---

constexpr std::string_view kColor = "#D200D2";

void AfterIce(Hit& h, int /*damage*/) {
    if (h.me[B::武器赋能·冰封] <= 0 || !h.Chance(30)) return;
    const std::string_view refused = h.Put(K::寒冷, N::寒冷, 10, School::冰);
    h.Log("，因武器赋能·冰封为", h.to, "施加了寒冷状态", refused);
}

void AfterFire(Hit& h, int damage) {
    if (!h.isReLang) return;
    for (Unit* unit : h.ZhouWei()) {
        const auto result =
            unit->AddXue(-damage, {.name = "附火", .school = School::火, .from = h.me.id, .color = kColor});
        h.Log("，因火刃·热浪对", *unit, "造成了", Red(damage), "点伤害", result.LogStr);
    }
}

void AfterNature(Hit& h, int damage) {
    if (h.me[B::武器赋能·石化] > 0) {
        const int gain = h.me.AddDun(damage / 2);
        h.Log("，因武器赋能·石化获得了", Blue(gain), "点护盾");
    }
    if (h.me[B::武器赋能·闪电] > 0 && h.Chance(20)) {
        if (h.Release(Z::闪电箭, 8)) h.Log("，触发了武器赋能·闪电");
    }
}

struct Element {
    School school;
    std::string_view name;
    std::array<BeiDong, 2> weapons = {};  // imbue it with more
    BeiDong talent = B::无;               // at times multiplies it
    int times = 1;
    void (*after)(Hit& h, int damage) = nullptr;
};
constexpr Element kElements[] = {
    {School::冰, "附冰", {B::武器赋能·冰封}, B::天赋·冰冷武器, 5, AfterIce},
    {School::火, "附火", {B::武器赋能·火舌}, B::天赋·灼热武器, 4, AfterFire},
    {School::奥, "附奥"},
    {School::暗, "附暗"},
    {School::自然, "附自然", {B::武器赋能·闪电, B::武器赋能·石化}, B::天赋·雷电武器, 3, AfterNature}};

int MoreByPercent(float percent, int damage) { return Round((percent / 100 + 1) * float(damage)); }

// A critical hit of its own.
int BaoZao(Hit& h, School school, int damage) {
    const Unit& me = h.me;
    const float baoZao = me[B::暴躁元素];
    if (baoZao <= 0 || !h.Chance(float(me[A::暴击]))) return damage;
    damage = Round((float(me[A::暴伤]) / 100 + 1.5f) * float(damage));
    if (school == School::冰) damage += std::min(Percent(baoZao, h.to[A::血量]), 1000);
    if (me[B::元素乱舞] > 0) h.me.AddGong(school, Round(me[B::元素乱舞]));
    return damage;
}

// The damage dealt.
int DealElement(Hit& h, const Element& element) {
    Unit& me = h.me;
    const School school = element.school;
    float amount = h.fuJiaShang[size_t(school)];
    for (const BeiDong weapon : element.weapons) amount += me[weapon];
    if (amount <= 0) return 0;
    if (school == School::火 && h.zhuoRe > 0) amount = float(Round((h.zhuoRe / 100 + 1) * amount));

    int damage = me[B::巨龙之咬] > 0 ? Round(amount) : h.Fa(h.to, school, Round(amount));
    if (damage < 1) return 0;
    if (me[B::天赋·元素增强] > 0) damage = MoreByPercent(me[B::天赋·元素增强], damage);
    if (Passes(me[element.talent])) damage *= element.times;
    if (amount >= 200) damage += Percent(me[B::苍穹助力], me[A::自然伤]);
    if (me[B::元素赋能] > 0) damage += Percent(me[B::元素赋能], me.GetGong(school));
    damage = BaoZao(h, school, damage);
    if (me[B::重拾记忆] > 0) damage = MoreByPercent(me[B::重拾记忆], damage);

    const auto result = h.to.AddXue(-damage, {.name = element.name, .school = school, .from = me.id, .color = kColor});
    h.Log("，因附加", NameOf(school), "伤对", h.to, "造成了", Red(damage), "点伤害", result.LogStr);
    if (element.after) element.after(h, damage);
    return damage;
}

void FeedOn(Hit& h, int total) {
    if (Passes(h.me[B::破碎承诺])) {
        const int damage = h.Fa(h.to, School::自然, total);
        const auto result =
            h.to.AddXue(-damage, {.name = "破碎承诺", .school = School::自然, .from = h.me.id, .color = kColor});
        h.Log("，因触发破碎承诺对", h.to, "造成了", Red(damage), "点伤害", result.LogStr);
    }
    if (h.me[B::混乱吸收] > 0 && h.Chance(30)) {
        const int gain = Percent(h.me[B::混乱吸收], total);
        if (gain >= 1) h.me.AddShuXingValueByName(A::自然伤, gain);
    }
}

void CountHit(Unit& me, UnitId target) {
    auto& hits = me.counters.dic_gongji;
    const auto found = std::ranges::find(hits, target, &std::pair<UnitId, int>::first);
    if (found != hits.end()) ++found->second;
    else hits.emplace_back(target, 1);
}

}  // namespace

void FinishMingZhong(Hit& h) {
    if (h.skill) AnswerSkill(h);
    TrainOwner(h.me);
    AnswerSides(h);
    int total = 0;
    for (const Element& element : kElements) Guard(element.name, [&] { total += DealElement(h, element); });
    if (total >= 1) FeedOn(h, total);
    CountHit(h.me, h.to.id);
    h.me.currGongJiJianGe = 0;
}
