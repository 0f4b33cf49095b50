// How a state comes to a unit: the one road.
#include <algorithm>

#include "battle/Fire.h"
#include "game/skills/SkillStates.h"
#include "model/GuaiWu.h"
#include "model/YinXiao.h"

namespace {

struct Control {
    K type;
    Key key;      // runs for twice as long as the control, and keeps the next one off
    Key mianChu;  // of bosses, who are spared for a while
    A strength, resistance;
    std::string_view resisted, spared;
};
constexpr Control kControls[] = {
    {K::昏迷, "昏迷", "昏迷豁免", A::昏迷增强, A::昏迷抗性, "抵抗昏迷", "昏迷豁免"},
    {K::混乱, "混乱", "混乱豁免", A::混乱增强, A::混乱抗性, "抵抗混乱", "混乱豁免"},
    {K::禁锢, "禁锢", "禁锢豁免", A::禁锢增强, A::禁锢抗性, "抵抗禁锢", "禁锢豁免"},
    {K::封印, "封印", "封印豁免", A::封印增强, A::封印抗性, "封印禁锢", "封印豁免"},
};

// Who doesn't suffer from wounds. 无: of any school.
struct Immunity {
    School school;
    BeiDong name;
    std::string_view text;
};
constexpr Immunity kImmunities[] = {
    {School::无, B::军团之柱, "免疫失血"},       {School::无, B::免疫失血, "免疫失血"},
    {School::无, B::古神之躯, "免疫失血"},       {School::物, B::免疫流血, "免疫流血"},
    {School::物, B::钢铁之躯, "免疫流血"},       {School::物, B::免疫物伤, "免疫物伤"},
    {School::自然, B::免疫中毒, "免疫中毒"},     {School::自然, B::钢铁之躯, "免疫中毒"},
    {School::自然, B::免疫自然伤, "免疫自然伤"}, {School::自然, B::免疫法伤, "免疫法伤"},
    {School::火, B::免疫燃烧, "免疫燃烧"},       {School::火, B::免疫火伤, "免疫火伤"},
    {School::火, B::免疫法伤, "免疫法伤"},       {School::暗, B::免疫暗伤, "免疫暗伤"},
    {School::暗, B::免疫法伤, "免疫法伤"},       {School::奥, B::免疫奥伤, "免疫奥伤"},
    {School::奥, B::免疫法伤, "免疫法伤"},
};

// What a wound takes along from the passives of whoever deals it, for its ticks and its end.
struct Extra {
    BeiDong name;
    std::string_view stateName;  // empty: any
};
constexpr Extra kExtras[] = {{B::折磨大师, {}}, {B::诅咒大师, N::痛苦诅咒}, {B::蚀骨毒株, N::中毒}};

constexpr std::string_view kRefused = "[未附上]";

constexpr std::string_view kWoundIcons[] = {"", "流血", "中毒", "寒冷", "燃烧", "", "腐蚀术", "", "闪电链"};

constexpr std::pair<K, int> kGlows[] = {{K::生命护盾, 5}, {K::闪电之盾, 6}, {K::火盾, 7}, {K::无敌, 8}};

constexpr bool IsBetween(K type, K first, K last) { return type >= first && type <= last; }

// More or less by so many percent, and a whole number again. Nothing: as it was.
template <class Number>
void Raise(Number& number, float percent) {
    if (percent > 0) number = Number(Round((1 + percent / 100) * float(number)));
}
template <class Number>
void Lower(Number& number, float percent) {
    if (percent > 0) number = Number(Round((1 - percent / 100) * float(number)));
}

}  // namespace

// One state on its way to a unit. Each step returns whether it still comes.
class Onset {
public:
    Onset(Unit& me, const NewState& asked)
        : me(me), from(me.fire.board.FindActive(asked.from)), coming(asked), control(ControlOf(asked.type)) {
        if (asked.fuJia) fuJia = *asked.fuJia;
        if (coming.name == N::凋零 && me.Is(ZhongZu::亡灵)) coming.value = -coming.value;
    }

    // Whether the unit carries it now.
    bool Run() {
        struct Step {
            std::string_view name;
            bool (Onset::*act)();
        };
        static constexpr Step kSteps[] = {
            {"免疫状态", &Onset::PassesImmunities}, {"首领抗性", &Onset::PassesHabit},
            {"拥抱苦难", &Onset::PassesTaker},      {"状态承受者", &Onset::PassesBearer},
            {"状态来源", &Onset::PassesGiver},      {"创建状态", &Onset::Create},
            {"状态生效", &Onset::ActsAtOnce},       {"同名状态", &Onset::ReplacesItsName},
            {"状态叠加", &Onset::FindsRoom},        {"状态附加效果", &Onset::SetsOff},
        };
        for (const Step& step : kSteps) {
            bool stillComes = true;
            Guard(step.name, [&] { stillComes = (this->*step.act)(); });
            if (!stillComes) return false;
        }
        if (!state) return false;
        me.states.push_back(state);
        if (control) me.SetNeiZhiCD(coming.name, 1);
        me.ZhaiLuStateDicList();
        me.Changed();
        return true;
    }

private:
    static const Control* ControlOf(K type) {
        const auto control = std::ranges::find(kControls, type, &Control::type);
        return control == std::end(kControls) ? nullptr : control;
    }
    bool Refused(std::string_view text) const {
        Float(me, text);
        return false;
    }
    bool IsWound() const { return coming.type == K::生命流失 && coming.value < 0; }
    bool IsWound(School school) const { return IsWound() && coming.school == school; }
    bool IsBoss() const { return me.GuaiWuType() == GuaiWu::首领; }
    float Of(BeiDong name) const { return from ? (*from)[name] : 0; }
    int WholeAmount(float share) const { return Round(coming.value * float(coming.seconds) * share); }
    void Hurt(std::string_view name, int amount, School school) const {
        me.AddXue(amount, {.name = name, .school = school, .from = coming.from});
    }

    bool PassesImmunities() {
        if (coming.type == K::寒冷) {
            if (me.model[B::免疫寒冷] > 0) return Refused("免疫寒冷");
            if (me[B::免疫法伤] > 0) return Refused("免疫法伤");
        }
        if (control) return PassesControl();
        return !IsWound() || PassesWound();
    }

    bool PassesWound() {
        const auto& sides = me.fire.sides;
        if (me[B::海盗] > 0 && sides.GetGongGongBeiDongValueBySkillName(B::死不悔改·套, me.side) > 0 && Passes(20))
            return Refused("躲避失血");
        const bool burns = me[B::永恒烈焰] > 0 || me[B::异界之火] > 0 || me[B::异界冰火] > 0;
        for (const Immunity& each : kImmunities) {
            const bool concerns = each.school == School::无 || each.school == coming.school;
            if (concerns && me[each.name] > 0 && !(each.school == School::火 && burns)) return Refused(each.text);
        }
        Lower(coming.seconds, me[B::亡者躯壳]);
        if (coming.school == School::自然 && Of(B::恶性尸毒) > 0) {
            Raise(coming.value, Of(B::恶性尸毒));
            if (!fuJia.Contains(kKept)) fuJia[kKept] = 1;
        }
        return true;
    }

    bool PassesControl() {
        const bool isSpared = std::ranges::count(me.dic_kongzhiState, coming.type, &std::pair<K, int>::first) > 0;
        if (me.GetStateCountByStateType(K::暴走) > 0 || me.CheckMianYiKongZhi() || me[B::天神下凡] > 0 || isSpared)
            return Refused("免疫");
        const int resistance = me[control->resistance] - (from ? (*from)[control->strength] : 0);
        coming.seconds = Round((1 - float(resistance) / 100) * float(coming.seconds));
        if (coming.seconds < 1) return Refused(control->resisted);
        if (!me.IsReady(control->key, 2 * float(coming.seconds))) return false;
        if (Passes(me.GetGongGongBeiDongValueBySkillName(B::精神抚慰))) return Refused("抵抗");
        if (me.GetGongGongBeiDongValueBySkillName(B::维持秩序·套) > 0 && Passes(10)) return Refused("维持秩序");
        const Unit* priest = me.fire.sides.GetTeShuLeiObj(B::天赋·训诫真言, me.side);
        if (priest && priest != &me && me.fire.sides.GetReadyTeShuLeiObj(B::天赋·训诫真言, me.side, 5))
            return Refused("训诫真言");
        Lower(coming.seconds, me[B::顽强意志]);
        return !IsBoss() || me.IsReady(control->mianChu, 5) || Refused(control->spared);
    }

    // A boss gets used to what comes to it again and again.
    bool PassesHabit() {
        if (!IsBoss()) return true;
        auto& habits = me.dic_stat_dikang;
        auto habit = std::ranges::find(habits, coming.name, &std::pair<std::string, int>::first);
        int chance = habit == habits.end() ? 0 : habit->second;
        if (coming.name == N::寒冷 && from && from->model[B::寒气加深·套] > 0) chance -= 50;
        if (Passes(float(chance))) return Refused("抵抗");
        if (habit == habits.end()) habits.emplace_back(coming.name, 1);
        else habit->second = std::min(habit->second + 1, 85);
        return true;
    }

    // Somebody of its side takes its suffering on.
    bool PassesTaker() {
        if (SkillManager::CheckStateIsZengYi(coming.type, coming.value) || me[B::拥抱苦难] > 0) return true;
        Unit* taker = me.fire.sides.GetTeShuLeiObj(B::拥抱苦难, me.side);
        if (!taker || !Passes((*taker)[B::拥抱苦难])) return true;
        NewState passedOn = coming;
        passedOn.fuJia = &fuJia;
        taker->AddState(passedOn);
        return Refused("拥抱苦难");
    }

    bool PassesBearer() {
        if (coming.type == K::嘲讽 && me[B::天赋·伸展躯体] > 0) coming.seconds += 5;
        if (coming.type == K::混乱 && me[B::不屈信念] > float(me.counters.currCount_buquxinnian)) {
            ++me.counters.currCount_buquxinnian;
            return Refused("不屈信念");
        }
        if (IsWound(School::物) && Of(B::天赋·残酷奖励) > 0) coming.seconds += 5;
        if (coming.name != N::献祭) return true;
        if (Of(B::灵魂献祭) > 0 && me.CheckIsZhaoHuanWu()) {
            me.DoXiaoWang(from, "灵魂献祭");
            return false;
        }
        if (!fuJia.Contains("献祭·咒杀") || me.JiSuanXueLiangBaiFenBi() > 50) return true;
        Hurt("献祭·咒杀", WholeAmount(0.5f), School::火);
        return false;
    }

    bool PassesGiver() {
        if (!from) return true;
        if (IsWound(School::自然)) {
            coming.value *= 1 + std::max(Of(B::蚀骨剧毒), 0.f) / 100;
            coming.seconds += Round(std::max(Of(B::沙虫之毒), 0.f));
        }
        if (from->Is(ZhongZu::萨特) && Of(B::堕落之刃·套) > 0 && coming.name.find(N::腐蚀) != std::string_view::npos) {
            Hurt("堕落之刃·套", WholeAmount(0.5f), School::暗);
            return false;
        }
        Raise(coming.seconds, Of(B::天赋·凿击));
        if (IsWound(School::物)) Raise(coming.value, Of(B::天赋·绞喉));
        if (IsWound()) Raise(coming.value, Of(B::鬼藤));
        return true;
    }

    Ref<State> CreateStateObjByTiaoJian() const {
        std::string icon(coming.icon);
        if (icon.empty() && coming.type == K::生命流失) icon = kWoundIcons[size_t(coming.school)];
        if (icon.empty()) icon = SkillManager::GetStateImageByStateType(coming.type, coming.value);
        return New<State>({{.StateType = coming.type,
                            .StateName = coming.name,
                            .ShangHaiType = NameOf(coming.school),
                            .StateVal = coming.value,
                            .StateSeconds_tot = coming.seconds,
                            .StateSeconds_curr = float(coming.seconds),
                            .SDuiXiang = coming.duiXiang,
                            .SImage_Name = icon},
                           coming.school,
                           coming.from});
    }

    bool Create() {
        state = CreateStateObjByTiaoJian();
        if (coming.type == K::隐身) state->StateSeconds_curr += float(Round(std::max(me[B::伪装], 0.f)));
        if (coming.canHasFuJia) TakeAlong();
        if (IsZengYi(state)) {
            if (me[B::增益提升] > 0) SetSeconds(1 + me[B::增益提升] / 100);
        } else {
            if (me.GetStateCountByStateType(K::无敌) > 0) return Refused("<color=#842B00>免疫</color>");
            if (me[B::减益削弱] > 0) SetSeconds(1 - std::min(me[B::减益削弱], 80.f) / 100);
        }
        if (!state->SFuJiaMsgList.Contains(kKept) && Passes(me.fire.FuBenValue("副本·古神低语")))
            state->SFuJiaMsgList[kKept] = 1;
        return true;
    }

    void TakeAlong() {
        for (const Extra& each : kExtras) {
            const bool fits = each.stateName.empty() || each.stateName == coming.name;
            if (IsWound() && fits && Of(each.name) > 0 && !fuJia.Contains(NameOf(each.name)))
                fuJia[NameOf(each.name)] = Of(each.name);
        }
        state->SFuJiaMsgList = fuJia;
    }

    void SetSeconds(float factor) {
        state->StateSeconds_tot = Round(factor * float(state->StateSeconds_tot));
        state->StateSeconds_curr = float(state->StateSeconds_tot);
    }

    bool ActsAtOnce() {
        if (control && coming.type != K::禁锢) me.TryDaDuanShiFa();
        if (coming.type == K::隐身 && me.model[B::阴影馈赠] > 0) me.AddNengLiang(50);
        if (coming.type != K::暴走) return true;
        for (size_t i = me.states.size(); i-- > 0;)
            if (i < me.states.size() && ControlOf(me.states[i]->StateType)) me.DelState(me.states[i], true);
        return true;
    }

    bool ReplacesItsName() {
        if (IsBetween(coming.type, K::伤害, K::施法速度)) me.DelState(me.TryGetStateObjByName(coming.name), true);
        return true;
    }

    // Wounds stack by school and sign, all else by kind.
    bool StacksWith(const State& other) const {
        if (other.StateType != coming.type) return false;
        return coming.type != K::生命流失 ||
               (other.school == coming.school && (other.StateVal > 0) == (coming.value > 0));
    }

    bool FindsRoom() {
        const int most = SkillManager::GetStateDieJiaCountByStatType(coming.type);
        const auto count = std::ranges::count_if(me.states, [&](const auto& each) { return StacksWith(*each); });
        if (count < most) return true;
        if (coming.type == K::寒冷) {
            me.BaoFa_HanLeng(coming);
            return true;
        }
        if (IsWound() && me.TryBaoFa(coming)) return true;

        const auto ofKind = [&](const auto& each) { return each->StateType == coming.type; };
        Ref<State> oldest;
        for (const auto& each : me.states)
            if (ofKind(each) && (!oldest || each->StateSeconds_curr < oldest->StateSeconds_curr)) oldest = each;
        if (!oldest) return true;
        if (oldest->StateSeconds_curr > 5 && oldest->StateVal > coming.value) return false;
        me.DelState(oldest, true);
        return true;
    }

    bool SetsOff() {
        if (from) from->DoAddStateXiaoGuo(me, *state);
        if (IsWound(School::物)) SetsOffBleeding();
        for (const auto& [type, glow] : kGlows)
            if (type == coming.type) state->glow = glow;
        if (coming.type == K::隐身) {
            if (me[B::天赋·预谋] > 0 && me.IsReady(B::天赋·预谋, 0.5f)) me.AddLianJiDian(Round(me[B::天赋·预谋]));
            me.fire.view.Sounds(YinXiao::隐身);
        }
        if (coming.type == K::嘲讽) me.fire.sides.SetChaoFeng(me.side, me.id);
        if (coming.type == K::寒冷)
            if (Unit* gifted = me.fire.sides.GetTeShuLeiObj(B::寒霜馈赠, Other(me.side))) {
                gifted->AddShuXingValueByName(A::冰伤, Round(gifted->model[B::寒霜馈赠]));
                gifted->currCD_PuGong = 0;
            }
        return true;
    }

    // The smell of blood draws hunters of the other side.
    void SetsOffBleeding() {
        const auto& sides = me.fire.sides;
        if (Unit* hunter = sides.GetReadyTeShuLeiObj(B::血腥指引, Other(me.side), 1.5f)) {
            hunter->ChuLiZhuiJiCheck(Unit::After::必定);
        } else if (Unit* second = sides.GetReadyTeShuLeiObj(B::血腥指引Ⅱ, Other(me.side), 0.5f)) {
            second->ChuLiZhuiJiCheck(Unit::After::必定);
            const int more = Round((*second)[B::见血封喉Ⅱ]);
            const Units prey = more > 0 ? second->GetKeGongJiHeroClassList(Way::顺位) : Units();
            if (!prey.empty())
                prey.front()->AddXue(
                    -more, {.name = NameOf(B::见血封喉Ⅱ), .school = School::物, .from = second->id, .isShown = false});
        }
        if (Of(B::毒液注射) > 0) me.AddState_ShiXue(*from, N::中毒, 10, -0.3f, School::自然, "中毒");
    }

    Unit& me;
    Unit* const from;  // who puts it. Null: nobody, or gone
    NewState coming;   // as the steps have changed it
    const Control* const control;
    OrderedMap<float> fuJia;
    Ref<State> state;
};

std::string_view Unit::AddState(const NewState& asked) {
    const Fire::Nesting nesting(fire);
    const bool needsValue = IsBetween(asked.type, K::生命流失, K::伤害) || IsBetween(asked.type, K::护甲, K::生命护盾);
    if (needsValue && asked.value == 0) return kRefused;
    if (IsBetween(asked.type, K::昏迷, K::封印) && CheckNeiZhiCD(asked.name)) return kRefused;
    return !nesting.IsTooDeep() && Onset(*this, asked).Run() ? "" : kRefused;
}

void Unit::PutOnSelf(K type, std::string_view name, int seconds, School school, float value, std::string_view icon) {
    AddState({.type = type,
              .name = name,
              .seconds = seconds,
              .value = value,
              .school = school,
              .from = id,
              .duiXiang = "自身",
              .icon = icon});
}

std::string_view Unit::AddState_ShiXue(Unit& from, std::string_view name, int seconds, float ratio, School school,
                                       std::string_view icon, std::string_view duiXiang) {
    if (ratio == 0) return kRefused;
    return AddState({.type = K::生命流失,
                     .name = name,
                     .seconds = seconds,
                     .value = float(GetShiXueValueByShangHaiType(from, ratio, school)),
                     .school = school,
                     .from = from.id,
                     .duiXiang = duiXiang,
                     .icon = icon});
}

bool Unit::CheckMianYiKongZhi() const {
    constexpr BeiDong kFree[] = {B::免疫控制, B::天赋·死亡之愿, B::天赋·自由之手, B::天赋·战意, B::领袖风范};
    return std::ranges::any_of(kFree, [&](BeiDong name) { return registry[name] > 0; }) ||
           (Is(ZhongZu::野兽) && fire.sides.GetGongGongBeiDongValueBySkillName(B::天赋·兽群领袖, side) > 0) ||
           GetGongGongBeiDongValueBySkillName(B::永恒虔诚) > 0;
}

bool Unit::TryDaDuanShiFa() {
    if (!casting.isRunning || casting.seconds >= casting.skill->STime_shifa || registry[B::沉默施法] != 0) return false;
    if (GuaiWuType() >= GuaiWu::强敌 && GuaiWuType() != GuaiWu::副本怪) return false;
    const std::string_view skill = casting.skill->SName;
    if ((skill == Z::治疗术 || skill == Z::恢复) && registry[B::天赋·治愈专注] > 0) return false;
    if (skill == Z::治疗波 && registry[B::天赋·治疗专注] > 0) return false;
    casting = {};
    fire.view.Interrupted(*this);
    Changed();
    return true;
}
