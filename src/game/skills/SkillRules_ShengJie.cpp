#include <algorithm>

#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/skills/SkillRules.h"
#include "model/Skill.h"

namespace skill_rules {

std::vector<Rule> ShengJieRules() {
    return {
        // --- Strength, states, cooldown, cost and casting time, in percent ---
        {{B::闪电箭·闪电掌握, B::治疗波·治疗之道, B::直刺·要害, B::治疗术·精神治疗, B::邪恶攻击·侵略,
          B::痛苦诅咒·诅咒增幅},
         {},
         {ValuePct(V)}},
        {{B::风暴打击·疾风, B::烈焰风暴·余温, B::爪击·迅捷, B::邪恶攻击·切割, B::月火术·迅捷, B::冰冻陷阱·快速布置},
         {},
         {CooldownPct(-V)}},
        {{B::技·节能, B::寒冰箭·冰霜导能}, {}, {CostPct(-V)}},
        {{B::技·冥想}, {}, {CastPct(-V)}},
        {{B::神圣之盾·神圣之力, B::酸雨·强酸}, {}, {StatePct(V)}},
        {{B::技·增幅}, {}, {[](Change& c) {
             const bool isState = c.skill->SSort == SkillSort::增益 || c.skill->SSort == SkillSort::减益;
             (isState ? c.states : c.value) += c.v;
         }}},
        {{B::技·效率}, {}, {[](Change& c) { c.cooldown = -c.v; }}},
        {{B::星火术·吞噬}, {}, {CastPct(V), CooldownPct(V)}},
        {{B::圣光术·圣光闪现}, {}, {ValuePct(-40), CastPct(-V), CooldownPct(-V), CostPct(-V)}},
        {{B::火球术·炎爆术}, {}, {ValuePct(300), CastPct(100), CooldownPct(100), CostPct(100)}},
        {{B::暗影箭·灾祸}, {}, {ValuePct(V), CostPct(V)}},
        {{B::毒蛇钉刺·效率}, {}, {CostPct(-V), CooldownPct(-V)}},

        // --- What the attributes add ---
        {{B::凶猛撕咬·入肉, B::暗灭·生命代价}, {}, {Scaling(V / 100)}},
        {{B::英勇打击·蓄力}, {}, {Scaling(V / 100), CostPct(100)}},
        {{B::灼热之痛·惩戒Ⅰ, B::灼热之痛·惩戒Ⅱ, B::灼热之痛·惩戒Ⅲ}, {}, {Scaling(V / 100), CostPct(50)}},
        {{B::乱射·集中}, {}, {Targets(-2), Scaling(V / 100)}},
        {{B::星火术·星陨}, {}, {Scaling(V / 100), Cooldown(5)}},
        {{B::月火术·月轮}, {}, {Targets(1), Scaling(-0.3)}},

        // --- Targets, their order and side, the element ---
        {{B::闪电吐息·电弧},
         {},
         {Order("随机"), [](Change& c) { c.skill->SMuBiaoCount_min = c.skill->SMuBiaoCount_max = 3; }, ValuePct(-50)}},
        {{B::投掷·多重}, {}, {Spread("四周"), Targets(3), [](Change& c) { c.skill->SJiaCheng_ShuXing = 0; }}},
        {{B::鞭笞·乱舞}, {}, {Targets(2), Order("随机"), [](Change& c) { c.skill->SJiaCheng_ShuXing = 0; }}},
        {{B::毒蛇钉刺·多重}, {}, {Targets(2), Cooldown(3), CostPct(100)}},
        {{B::治疗术·群疗}, {}, {Targets(2), ValuePct(-V)}},
        {{B::喷吐毒液·双发, B::草药恢复·良医}, {}, {Targets(1)}},
        {{B::毒针·齐发}, {}, {Targets(3), [](Change& c) { c.value = -90; }}},
        {{B::劈砍·弧光},
         {},
         {Spread("四周"), [](Change& c) { c.skill->SMuBiaoCount_min = c.skill->SMuBiaoCount_max; }}},
        {{B::治疗波·潮汐集中},
         {},
         {[](Change& c) { c.skill->SMuBiaoCount_max = c.skill->SMuBiaoCount_min; }, CooldownPct(-V), CostPct(-V)}},
        {{B::顺劈斩·旋风}, {}, {Spread("四周")}},
        {{B::投石·抛投}, {}, {Order("逆位")}},
        {{B::烈焰风暴·飞溅}, {}, {Order("随机")}},
        {{B::乱射·乱中有序}, {}, {Order("顺位"), [](Change& c) { c.skill->STime_CD /= 2; }}},
        {{B::自愈术·无私},
         {},
         {Side("己方"), EachState([](const auto& state) { return state.SDuiXiang == "自身"; },
                                  [](auto& state, float) { state.SDuiXiang = "己方"; })}},
        {{B::毒蛇钉刺·奥射},
         {},
         {Element(奥), ValuePct(V), [](Change& c) { c.skill->SState_list.Erase(&Skill_Stat::StateName, "中毒"); }}},

        // --- Times and cost ---
        {{B::英勇打击·迅击}, {}, {Cooldown(-1)}},
        {{B::心灵震爆·暗影亲和}, {}, {[](Change& c) { c.skill->STime_shifa -= 0.5f; }}},
        {{B::回春术·自然迅捷}, {}, {Instant()}},
        {{B::草药恢复·迅捷}, {}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - c.v, 5.f);
             ++c.skill->SMuBiaoCount_max;
         }}},
        {{B::背刺·卑鄙}, {}, {[](Change& c) { c.skill->SXiaoHao -= Round(c.v); }}},

        // --- A further state ---
        {{B::火球术·火焰冲击}, {}, {AddState(StateType::昏迷, 火, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{B::盾击·震荡}, {}, {AddState(StateType::昏迷, 物, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{B::心灵震爆·心灵尖啸}, {}, {AddState(StateType::混乱, 暗, "混乱", 0, 5, Nearest(V), "敌方", "混乱")}},
        {{B::暗影箭·镇压}, {}, {AddState(StateType::混乱, 暗, "混乱", 0, 5, Nearest(V), "敌方", "混乱")}},
        {{B::扫尾·混乱}, {}, {AddState(StateType::混乱, 物, "混乱", 0, 8, Nearest(V), "敌方", "混乱")}},
        {{B::奥术冲击·反制}, {}, {AddState(StateType::封印, 奥, "封印", 0, 8, Nearest(V), "敌方", "封印")}},
        {{B::心灵震爆·沉默}, {}, {AddState(StateType::封印, 暗, "封印", 0, 8, Nearest(V), "敌方", "封印")}},
        {{B::毁伤·封印命运}, {}, {AddState(StateType::封印, 物, "封印", 0, 8, Nearest(V), "敌方", "封印")}},
        {{B::暗灭·灵魂封印}, {}, {AddState(StateType::封印, 暗, "灵魂封印", 0, 8, Nearest(V), "敌方")}},
        {{B::愤怒·纠缠根须}, {}, {AddState(StateType::禁锢, 自然, "禁锢", 0, 8, Nearest(V), "敌方", "禁锢")}},
        {{B::闪电吐息·禁锢}, {}, {AddState(StateType::禁锢, 自然, "禁锢", 0, 8, Nearest(V), "敌方", "禁锢")}},
        {{B::英勇打击·致死}, {}, {AddState(StateType::抗拒, 物, "抗拒", 0, 8, Nearest(V), "敌方", "抗拒")}},
        {{B::拍击·濒危}, {}, {AddState(StateType::抗拒, 物, "抗拒", 0, 10, 100, "敌方", "抗拒")}},
        {{B::乱射·压制}, {}, {AddState(StateType::抗拒, 物, "抗拒", 0, 5, 100, "敌方", "抗拒"), ValuePct(-50)}},
        {{B::冷箭·冰魂}, {}, {AddState(StateType::寒冷, 冰, "寒冷", 0, 10, 100, "敌方", "寒冷")}},
        {{B::火球术·点燃}, {}, {AddState(StateType::生命流失, 火, "燃烧", -0.5, 8, Nearest(V), "敌方", "燃烧")}},
        {{B::剧毒撕咬·撕扯}, {}, {AddState(StateType::生命流失, 物, "流血", -0.4, 10, Nearest(V), "敌方", "流血")}},
        {{B::鞭笞·刺藤}, {}, {AddState(StateType::生命流失, 物, "流血", -0.4, 10, Nearest(V), "敌方", "流血")}},
        {{B::英勇打击·撕裂}, {}, {AddState(StateType::生命流失, 物, "流血", -0.4, 10, Nearest(V), "敌方", "流血")}},
        {{B::乱射·穿刺}, {}, {AddState(StateType::生命流失, 物, "流血", -0.5, 10, Nearest(V), "敌方", "流血")}},
        {{B::直刺·血槽}, {}, {AddState(StateType::生命流失, 物, "流血", -0.6, 10, Nearest(V), "敌方", "流血")}},
        {{B::凶猛撕咬·感染}, {}, {AddState(StateType::生命流失, 自然, "中毒", -0.6, 10, Nearest(V), "敌方", "中毒")}},
        {{B::剧毒撕咬·奇毒}, {}, {AddState(StateType::生命流失, 自然, "奇毒", -0.4, 10, Nearest(V), "敌方", "奇毒")}},
        {{B::背刺·锁喉}, {}, {AddState(StateType::生命流失, 物, "锁喉", -0.7, 10, Nearest(V), "敌方", "锁喉")}},
        {{B::星火术·星辉}, {}, {AddState(StateType::生命流失, 奥, "余晖", -0.5, 8, Nearest(V), "敌方", "星火术")}},
        {{B::正义追击·神罚},
         {},
         {AddState(StateType::生命流失, 神圣, "神罚", -0.6, 10, Nearest(V), "敌方", "神圣新星")}},
        {{B::回春术·愈合}, {}, {AddState(StateType::生命流失, 自然, "愈合", 0.5, 12, Nearest(V), "己方", "愈合")}},
        {{B::审判·辩护}, {}, {AddState(StateType::伤害, 神圣, "伤害减少", -1, 10, Nearest(V), "敌方", "减益")}},
        {{B::回春术·野性赐福}, {}, {AddState(StateType::伤害, 自然, "伤害提升", 0.8, 10, Nearest(V), "己方", "增益")}},
        {{B::扫尾·削弱}, {}, {AddState(StateType::伤害, 物, "削弱", -V / 100, 10, 100, "敌方", "抗性")}},
        {{B::勾取·离魂}, {}, {AddState(StateType::抗性, 物, "抗性", -V / 100, 10, 100, "敌方", "抗性")}},
        {{B::毒蛇钉刺·印记}, {}, {AddState(StateType::抗性, 物, "抗性削弱", -0.3, 12, Nearest(V), "敌方", "猎人印记")}},
        {{B::黑暗治愈·暗幕}, {}, {AddState(StateType::抗性, 暗, "抗性", V / 100, 10, 100, "己方", "抗性")}},
        {{B::火焰守护·坚甲}, {}, {AddState(StateType::护甲, 火, "护甲", V / 100, 10, 100, "己方", "护甲")}},
        {{B::黑暗治愈·朦胧}, {}, {AddState(StateType::闪避, 暗, "闪避", V, 10, 100, "己方", "闪避")}},
        {{B::狼嚎·猎杀}, {}, {AddState(StateType::追击, 物, "追击", V, 10, 100, "己方", "追击")}},
        {{B::英勇打击·反击}, {}, {AddState(StateType::反击, 物, "反击", Nearest(V), 10, 100, "自身", "反击")}},
        {{B::审判·复仇}, {}, {AddState(StateType::反击, 神圣, "反击提高", Nearest(V), 12, 100, "自身", "增益")}},
        {{B::火焰守护·熔盾},
         {},
         {AddState(StateType::法术格挡, 火, "法术格挡", Nearest(V), 10, 100, "己方", "法术格挡")}},

        // --- The states that the skill has ---
        {{B::烈焰风暴·火种}, {}, {EachState(Named("燃烧"), Certain)}},
        {{B::毁伤·强化毒药}, {}, {EachState(Named("中毒"), Stronger)}},
        {{B::月火术·月蚀}, {}, {EachState(IsDraining, Stronger)}},
        {{B::寒冰箭·刺骨寒冰}, {}, {FirstState(Named("寒冷"), MoreLikely)}},
        {{B::夹击·放血}, {}, {FirstState(Named("流血"), MoreLikely)}},
        {{B::酸雨·浸透}, {}, {FirstState(Named("中毒"), MoreLikely)}},
        {{B::凶猛撕咬·撕扯},
         {},
         {FirstState(Named("流血"),
                     [](auto& state, float v) { state.StateGaiLv = std::min(state.StateGaiLv + Round(v), 100); })}},
        {{B::风暴打击·过载},
         {},
         {FirstState(Named("电感"),
                     [](auto& state, float v) {
                         state.StateSeconds_tot = Round((1 + v / 100) * float(state.StateSeconds_tot));
                     })}},
        {{B::献祭·吞火}, {}, {RemoveFirstState("献祭")}},
        {{B::献祭·咒杀}, {}, {MarkStates({"献祭"})}},
        {{B::生命守护·防护},
         {},
         {EachState(Named("生命护盾"),
                    [](auto& state, float v) {
                        if (!state.SFuJiaMsgList.Contains("防护")) state.SFuJiaMsgList["防护"] = float(Round(v));
                    })}},
        {{B::痛苦诅咒·吸取法力, B::痛苦诅咒·吸取生命, B::痛苦诅咒·恐惧术}, {}, {SumOnState("痛苦诅咒")}},
        {{B::毒蛇钉刺·蝰蛇}, {}, {SumOnState("中毒")}},

        // --- What the skill brings ---
        {{B::技·生命增幅}, {}, {Summon([](auto& summoned, float v) { summoned.ZZiZhi_ewai_xue += v / 100; })}},
        {{B::技·攻资增幅}, {}, {Summon([](auto& summoned, float v) { summoned.ZZiZhi_ewai_gong += v / 100; })}},
        {{B::技·等级增幅}, {}, {Summon([](auto& summoned, float v) { summoned.ZLevel_ewai += Round(v); })}},
        {{B::冰冻陷阱·爆炸}, {}, {Summon([](auto& summoned, float) {
             summoned.ZZhaoHuanStr = "爆炸陷阱_爆炸陷阱_100";
         })}},
        {{B::冰冻陷阱·灼热}, {}, {Summon([](auto& summoned, float) {
             summoned.ZZhaoHuanStr = "灼热图腾_灼热图腾_100";
         })}},
        {{B::冰冻陷阱·毒蛇}, {}, {Summon([](auto& summoned, float) {
             summoned.ZZhaoHuanStr = "毒蛇陷阱_毒蛇陷阱_100";
         })}},
        {{B::冰冻陷阱·献祭}, {}, {Summon([](auto& summoned, float) {
             summoned.ZZhaoHuanStr = "献祭陷阱_献祭陷阱_100";
         })}},
    };
}

}  // namespace skill_rules
