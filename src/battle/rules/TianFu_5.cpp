// What talents drain, heal, protect and cleanse every five seconds.
//
// Some of this list act once more as soon as a unit stands on the board.
#include <algorithm>
#include <limits>
#include <ranges>

#include "battle/TianFu.h"
#include "model/GuaiWu.h"

using namespace tianfu;

namespace {

// Who is drained also hits less hard from then on.
void BoLi(const Unit& me, Unit& victim) {
    if (me[B::灵魂剥离] <= 0) return;
    for (const School school : kSchools) victim.AddGong(school, -Percent(me[B::灵魂剥离], victim.GetGong(school)));
}

// --- Drains ---

void ShengMingChouQu(Unit& me, float v) {
    const float more = me.model[B::深度榨取];
    int left = more > 0 ? Round(more) + 1 : 1;
    for (Unit* victim : Enemies(me)) {
        const int grade = victim->GuaiWuType();
        if (grade >= GuaiWu::强敌 && grade != GuaiWu::副本怪) continue;
        const int amount = std::min(Percent(v, victim->xue), 1000);
        Heal(me, me, "生命抽取+", School::自然, amount);
        Hurt(me, *victim, "生命抽取", School::自然, amount);
        BoLi(me, *victim);
        if (--left == 0) return;
    }
}

void LingHunChouQu(Unit& me, float v) {
    int sum = 0, left = 8;
    for (Unit* victim : Enemies(me)) {
        if (victim->GuaiWuType() >= GuaiWu::强敌) continue;
        sum += Hurt(me, *victim, "灵魂抽取", School::自然, Percent(v, victim->xue)).damage;
        if (--left == 0) break;
    }
    Heal(me, me, "灵魂抽取+", School::自然, sum);
}

void ChouLiShengHun(Unit& me, float v) {
    int sum = 0;
    for (Unit* victim : Enemies(me) | std::views::take(4))
        sum += Hurt(me, *victim, "抽离生魂", School::自然, std::min(Percent(v, victim->xue), 10'000)).damage;
    Heal(me, me, "抽离生魂+", School::自然, sum);
}

// Takes v% of everybody's maximum. Returns the sum.
int TakeFromAll(Unit& me, float v, std::string_view name, School school, int most, bool isShown) {
    int sum = 0;
    const Units victims = Enemies(me);
    for (Unit* victim : victims | std::views::reverse) {
        const int amount = std::min(Percent(v, (*victim)[A::最大血量]), most);
        sum += Hurt(me, *victim, name, school, amount, isShown).damage;
    }
    return sum;
}
constexpr int kNoLimit = std::numeric_limits<int>::max();

void ShengMingGongFeng(Unit& me, float v) {
    Show(me, "能量汲取");
    Heal(me, me, "生命供奉+", School::自然, TakeFromAll(me, v, "生命供奉", School::自然, 500, false));
}

void XianXueDanMu(Unit& me, float v) {
    const int sum = TakeFromAll(me, v, "鲜血弹幕", School::暗, kNoLimit, true);
    Heal(me, me, "鲜血弹幕", School::暗, sum);
    for (Unit* to : Foes(me, 1)) Strike(me, *to, "鲜血弹幕爆发", School::暗, Round(0.5f * float(sum)));
}

void LingHunShouGe(Unit& me, float v) {
    Show(me, "毒雾");
    const size_t victims = Enemies(me).size();
    Heal(me, me, "灵魂收割", School::自然, TakeFromAll(me, v, "灵魂收割", School::自然, kNoLimit, true));
    const float more = me.model[B::灵魂强化] * float(victims) / 100;
    if (more > 0)
        for (const auto& skill : me.Skills()) skill->SJiaCheng_ShuXing += more;
}

void NengLiangJiQu(Unit& me, float v) {
    Show(me, "能量汲取");
    Units victims = me.fire.board.All();
    std::erase_if(victims, [&](const Unit* unit) { return unit == &me || !unit->IsActive(); });
    for (Unit* victim : victims | std::views::reverse) victim->AddXiaoHaoByAuto(-Round(v), "能量汲取", true);
    if (Unit* to = Target(me)) Strike(me, *to, "能量汲取", School::奥, Round(v) * int(victims.size()));
}

void FaLiChouQu(Unit& me, float v) { me.DoFaLiChouQuByValue(Round(v)); }

// --- Heals and mana ---

void ZiRanShengZhang(Unit& me, float v) { Heal(me, me, "自然生长", School::自然, Percent(v, me[A::最大血量])); }

void HealShare(Unit& me, Unit& to, BeiDong name, float v) {
    Heal(me, to, NameOf(name), School::自然, Percent(v, to[A::最大血量]));
}

void TunShiHuanYing(Unit& me, float v) {
    const Units enemies = Enemies(me);
    const auto first = std::ranges::find_if(enemies, &Unit::CheckIsZhaoHuanWu);
    if (first == enemies.end()) return;
    Unit& eaten = **first;
    Grow(me, {A::物伤}, Percent(v, eaten[A::物伤]));
    Heal(me, me, "吞食幻影", School::自然, Percent(v, eaten.xue));
    eaten.DoXiaoWang(&me, "吞食幻影");
}

void HuoJiBangChen(Unit& me, float) {
    for (Unit* mate : me.GetHaiDaoListShenHou())
        me.AddState_ShiXue(*mate, "朗姆酒", 6, 0.8f, School::物, "朗姆酒", "己方");
}

// --- Shields, states, growth ---

void HanBingHuTi(Unit& me, float v) { me.AddDun(Percent(v, me[A::冰伤]), "寒冰护体", true); }
void ShenYou(Unit& me, float) { me.PutOnSelf(K::神佑, "神佑", 5, School::神圣); }

// --- Cleansing ---

void ChunJingTiZhi(Unit& me, float v) {
    auto removable = me.states;
    std::erase_if(removable, [](const Ref<State>& state) { return !IsJianYi(state) || IsKept(state); });
    for (const auto& state : removable | std::views::reverse | std::views::take(Round(v))) me.DelState(state, false);
}

void QuZhuHeiAn(Unit& me, float) {
    Show(me, "驱逐黑暗");
    const Units allies = Allies(me);
    for (Unit* to : allies | std::views::reverse) {
        const auto states = to->states;
        for (const auto& state : states | std::views::reverse)
            if (IsJianYi(state)) to->DelState(state, true);
    }
}

// Hands its oldest trouble on.
void QingSuan(Unit& me, float) {
    const auto first = std::ranges::find_if(me.states, IsJianYi);
    Unit* to = first == me.states.end() ? nullptr : Target(me);
    if (!to) return;
    const Ref<State> state = *first;
    to->AddState({.type = state->StateType,
                  .name = state->StateName,
                  .seconds = state->StateSeconds_tot,
                  .value = state->StateVal,
                  .school = state->school,
                  .from = me.id,
                  .icon = state->SImage_Name});
    me.DelState(state, true);
}

const Talents talents(5, [](auto& after) {
    after(0, B::生命抽取) = ShengMingChouQu;
    after(0, B::灵魂抽取) = LingHunChouQu;
    after(0.02f, B::法力抽取) = FaLiChouQu;
    after(0.14f, B::生命供奉) = ShengMingGongFeng;
    after(0.18f, B::能量汲取) = NengLiangJiQu;
    after(0.22f, B::鲜血弹幕) = XianXueDanMu;
    after(0.51f, B::抽离生魂) = ChouLiShengHun;
    after(0.57f, B::灵魂收割) = LingHunShouGe;

    after(0.04f, B::自然生长) = ZiRanShengZhang;
    after(0.12f, B::治疗宠物) = [](Unit& me, float v) {
        for (Unit* to : me.GetZhaoHuanWuList()) HealShare(me, *to, B::治疗宠物, v);
    };
    after(0.17f, B::吞食幻影) = TunShiHuanYing;
    after(0.26f, B::禁忌知识) = [](Unit& me, float v) { me.AddLan(Percent(v, me[A::暗伤]), "禁忌知识", true); };
    after(0.27f, B::邪能激发) = [](Unit& me, float v) {
        Heal(me, me, "邪能激发", School::暗, Percent(v, me[A::最大血量] - me.xue));
    };
    after(0.38f, B::伙计帮衬) = HuoJiBangChen;
    after(0.42f, B::无) = [](Unit& me, float) {
        const float v = OfZhaoHuanZhe(me, B::天赋·维护图腾);
        if (v > 0) me.AddLan(Percent(v, me[A::最大蓝量]), "维护图腾", true);
    };
    after(0.44f, B::天赋·治疗宠物) = [](Unit& me, float v) {
        if (Unit* pet = me.TryGetChongWuObj()) HealShare(me, *pet, B::天赋·治疗宠物, v);
    };
    after(0.49f, B::野性康复) = [](Unit& me, float v) {
        if (Unit* to = Weakest(me)) HealShare(me, *to, B::野性康复, v);
    };
    after(0.55f, B::死亡赞歌) = [](Unit& me, float v) {
        for (Unit* to : Allies(me))
            if (to->Is(ZhongZu::亡灵)) HealShare(me, *to, B::死亡赞歌, v);
    };

    after(0.13f, B::寒冰护体) = HanBingHuTi;
    after(0.28f, B::领袖风范) = ShenYou;
    after(0.29f, B::恶魔成长) = [](Unit& me, float v) { Grow(me, {A::物伤, A::暗伤}, Round(v)); };
    after(0.31f, B::月光屏障) = ShenYou;
    after(0.33f, B::怒火中烧) = [](Unit& me, float) { me.PutOnSelf(K::嘲讽, "嘲讽", 5, School::物); };
    after(0.35f, B::黎明之光Ⅱ) = [](Unit& me, float v) {
        me.AddDun(Percent(v, me[A::最大血量]), "黎明之光Ⅱ", true, true);
    };
    after(0.4f, B::天赋·圣御术) = [](Unit& me, float v) { me.AddDun(Percent(v, me[A::神圣伤]), "圣御术"); };

    after(0.06f, B::纯净体质) = ChunJingTiZhi;
    after(0.37f, B::驱逐黑暗) = QuZhuHeiAn;
    after(0.37f, B::圣光普照) = [](Unit& me, float v) {
        if (me[B::驱逐黑暗] <= 0) QuZhuHeiAn(me, v);
    };
    after(0.41f, B::天赋·清算) = QingSuan;
});

const Talents once(Talents::kOnce, [](auto& after) {
    after(0.02f, B::生命抽取) = ShengMingChouQu;
    after(0.02f, B::灵魂抽取) = LingHunChouQu;
    after(0.04f, B::法力抽取) = FaLiChouQu;
    after(0.06f, B::自然生长) = ZiRanShengZhang;
    after(0.1f, B::纯净体质) = ChunJingTiZhi;
    after(0.26f, B::寒冰护体) = HanBingHuTi;
    after(0.29f, B::吞食幻影) = TunShiHuanYing;
    after(0.3f, B::能量汲取) = NengLiangJiQu;
});

}  // namespace

void Unit::DoFaLiChouQuByValue(int percent) {
    const Units enemies = Enemies(*this);
    const auto first = std::ranges::find_if(enemies, [](const Unit* unit) { return unit->lan > 0; });
    const int amount = first == enemies.end() ? 0 : Percent(float(percent), (*first)->lan);
    if (amount < 1) return;
    (*first)->AddLan(-amount, "法力抽取", true);
    AddLan(amount, "法力抽取", true);
    BoLi(*this, **first);
}
