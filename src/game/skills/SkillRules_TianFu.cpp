#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/Numbers.h"
#include "game/skills/SkillRules.h"
#include "model/Skill.h"

namespace skill_rules {

std::vector<Rule> TianFuRules() {
    return {
        // --- What the attributes add ---
        {{B::天赋·元素震荡}, {.skills = {Z::闪电箭, Z::闪电链, Z::烈焰震击}}, {Scaling(V / 100)}},
        {{B::天赋·强化顺劈斩}, {.skills = {Z::顺劈斩}}, {Scaling(V / 100)}},
        {{B::天赋·强化治疗术}, {.skills = {Z::治疗术}}, {Scaling(V / 100)}},
        {{B::天赋·自然赐福}, {.skills = {Z::治疗之触}}, {Scaling(V / 100)}},
        {{B::天赋·强化火焰之雨}, {.skills = {Z::火焰之雨}}, {Scaling(V / 100)}},
        {{B::天赋·强化烈焰风暴}, {.skills = {Z::烈焰风暴}}, {Scaling(V / 100)}},
        {{B::天赋·强化月火}, {.skills = {Z::月火术, Z::星火术}}, {Scaling(V / 100)}},
        {{B::天赋·自然之握}, {.skills = {Z::愤怒}}, {Scaling(V / 100)}},
        {{B::天赋·弹幕}, {.skills = {Z::乱射}}, {Scaling(V / 100)}},
        {{B::天赋·强化审判}, {.skills = {Z::审判}}, {Scaling(V / 100)}},
        {{B::天赋·先祖治疗}, {.skills = {Z::治疗波}}, {Scaling(V / 100)}},
        {{B::天赋·强化献祭}, {.skills = {Z::献祭}}, {Scaling(V / 100)}},
        {{B::天赋·强化真言术盾}, {.skills = {Z::真言术盾}}, {Scaling(V / 100)}},
        {{B::天赋·强化魔爆术}, {.skills = {Z::魔爆术}}, {Scaling(V / 100)}},
        {{B::天赋·强化暗影箭}, {.skills = {Z::暗影箭}}, {Scaling(V / 100)}},
        {{B::天赋·强化奥术冲击}, {.skills = {Z::奥术冲击}}, {Scaling(V / 100)}},
        {{B::天赋·极寒风暴}, {.skills = {Z::暴风雪}}, {Scaling(V / 100)}},
        {{B::天赋·远程武器精通}, {.isForBow = true}, {Scaling(V / 100)}},
        {{B::天赋·精神治疗}, {.sorts = {治疗}}, {Scaling(V / 100)}},
        {{B::天赋·猛击}, {.sorts = {伤害}, .isForOne = true}, {Scaling(V / 100)}},
        {{B::天赋·剑走偏锋}, {.sorts = {伤害}}, {Order("随机"), Scaling(V / 100)}},
        {{B::天赋·奥术能量}, {.elements = {奥}}, {Scaling(V / 100), CostPct(V)}},
        {{B::天赋·吸血鬼之拥}, {.skills = {Z::心灵震爆}}, {Scaling(0.2)}},
        {{B::天赋·强化心灵震爆}, {.skills = {Z::心灵震爆}}, {Scaling(V / 100), Cooldown(-1)}},
        {{B::天赋·技击之术},
         {},
         {Scaling(V / 100),
          [](Change& c) {
              if (c.passives.Contains(&Skill_BeiDong::SName, "天赋·乱舞")) Scaling(V / 100)(c);
          }}},

        // --- Strength, states, cooldown, cost and casting time, in percent ---
        {{B::天赋·强化虫群}, {.skills = {Z::虫群}}, {ValuePct(V)}},
        {{B::天赋·破坏}, {.skills = {Z::献祭, Z::暗影箭, Z::火焰之雨}}, {ValuePct(V)}},
        {{B::天赋·猛虎打击}, {.skills = {Z::凶猛撕咬}}, {ValuePct(V)}},
        {{B::天赋·强化宁静}, {.skills = {Z::宁静}}, {ValuePct(V)}},
        {{B::天赋·强化痛苦诅咒}, {.skills = {Z::痛苦诅咒}}, {StatePct(V)}},
        {{B::天赋·强化荆棘术}, {.skills = {Z::荆棘术}}, {StatePct(V)}},
        {{B::天赋·强化回春术}, {.skills = {Z::回春术}}, {StatePct(V)}},
        {{B::天赋·诅咒增幅}, {.skills = {Z::痛苦诅咒, Z::腐蚀术}}, {StatePct(V)}},
        {{B::天赋·强化精灵之火}, {.skills = {Z::精灵之火}}, {StatePct(V)}},
        {{B::天赋·闪电聚集}, {.skills = {Z::闪电之盾}}, {StatePct(V)}},
        {{B::天赋·强化力量祝福}, {.skills = {Z::力量祝福}}, {StatePct(V)}},
        {{B::天赋·强化恢复}, {.skills = {Z::恢复}}, {StatePct(V)}},
        {{B::天赋·强化嗜血}, {.skills = {Z::嗜血}}, {StatePct(V)}},
        {{B::天赋·魔法协调}, {}, {CooldownPct(-V)}},
        {{B::天赋·自由之手}, {.sorts = {伤害}}, {CooldownPct(-V)}},
        {{B::天赋·极速冷却}, {.skills = {Z::寒冰箭}}, {CooldownPct(-V)}},
        {{B::天赋·精神敏锐}, {.skills = {Z::真言术盾}}, {CooldownPct(-V)}},
        {{B::天赋·冰冷血脉}, {.skills = {Z::暴风雪}}, {CooldownPct(-V)}},
        {{B::天赋·迅捷诅咒}, {.skills = {Z::痛苦诅咒, Z::腐蚀术}}, {CooldownPct(-V)}},
        {{B::天赋·灾变}, {.skills = {Z::献祭, Z::火焰之雨, Z::灼热之痛}}, {CooldownPct(-V)}},
        {{B::天赋·连珠}, {.skills = {Z::火球术}}, {CooldownPct(-V)}},
        {{B::天赋·黑暗}, {.skills = {Z::暗言术痛, Z::心灵震爆}}, {CooldownPct(-V)}},
        {{B::天赋·强化邪恶攻击}, {.skills = {Z::邪恶攻击}}, {CooldownPct(-V)}},
        {{B::天赋·枯木逢春}, {.skills = {Z::回春术}}, {CooldownPct(-V)}},
        {{B::天赋·自然平静}, {.skills = {Z::宁静}}, {CooldownPct(-V)}},
        {{B::天赋·光明之泉}, {.skills = {Z::神圣新星, Z::群体驱散}}, {CooldownPct(-V)}},
        {{B::天赋·迅捷治疗}, {.skills = {Z::治疗之触}}, {CooldownPct(-V)}},
        {{B::天赋·持久审判}, {.skills = {Z::审判}}, {CooldownPct(-V)}},
        {{B::天赋·强化治疗波}, {.skills = {Z::治疗波}}, {CooldownPct(-V)}},
        {{B::天赋·黑暗使者}, {.sorts = {伤害}, .elements = {暗}}, {CooldownPct(-20)}},
        {{B::天赋·凝神射击}, {.isForBow = true}, {CooldownPct(30)}},
        {{B::天赋·宁静之魂}, {.skills = {Z::回春术, Z::治疗之触}}, {CostPct(-V)}},
        {{B::天赋·传导}, {.skills = {Z::闪电箭, Z::闪电链, Z::烈焰震击}}, {CostPct(-V)}},
        {{B::天赋·潮汐集中}, {.skills = {Z::治疗波}}, {CostPct(-V)}},
        {{B::天赋·冰霜导能}, {.skills = {Z::寒冰箭}}, {CostPct(-V)}},
        {{B::天赋·效率}, {.isForBow = true}, {CostPct(-V), CooldownPct(-V)}},

        // --- Number of targets ---
        {{B::天赋·双重陷阱}, {.skills = {Z::冰冻陷阱}}, {Targets(1)}},
        {{B::天赋·双生图腾}, {.skills = {Z::灼热图腾, Z::治疗图腾}}, {Targets(1)}},
        {{B::天赋·月光}, {.skills = {Z::月火术, Z::星火术}}, {Targets(1)}},
        {{B::天赋·多重射击}, {.isForBow = true}, {Targets(1)}},
        {{B::天赋·强化制裁之锤}, {.skills = {Z::制裁之锤}}, {Targets(1)}},
        {{B::天赋·烈焰笼罩}, {.skills = {Z::烈焰风暴}}, {Targets(1)}},
        {{B::天赋·极寒延伸}, {.skills = {Z::寒冰箭}}, {Targets(1)}},
        {{B::天赋·多重审判}, {.skills = {Z::审判}}, {Targets(1)}},
        {{B::天赋·疯狂融入}, {.skills = {Z::嗜血}}, {Targets(1)}},
        {{B::天赋·治疗之道}, {.skills = {Z::治疗波}}, {Targets(Nearest(V))}},
        {{B::天赋·自然延伸}, {.skills = {Z::愤怒}}, {Targets(Nearest(V))}},
        {{B::天赋·强化战吼}, {.skills = {Z::战吼}}, {Targets(2), StatePct(V)}},
        {{B::天赋·神圣之灵}, {.skills = {Z::真言术盾}}, {Targets(1), StatePct(V)}},

        // --- Times and the order of targets ---
        {{B::天赋·强化腐蚀术}, {.skills = {Z::腐蚀术}}, {Instant()}},
        {{B::天赋·心灵专注}, {.skills = {Z::真言术盾}}, {Instant()}},
        {{B::天赋·奥术心智}, {.sorts = {伤害}, .elements = {奥}}, {Instant()}},
        {{B::天赋·强化寒冰箭}, {.skills = {Z::寒冰箭}}, {Instant(), CostPct(15)}},
        {{B::天赋·强化火球术}, {.skills = {Z::火球术}}, {Instant(), CostPct(15)}},
        {{B::天赋·天使之翼}, {.skills = {Z::治疗术, Z::恢复}}, {Instant(), ValuePct(-V)}},
        {{B::天赋·灾祸}, {.skills = {Z::献祭, Z::暗影箭, Z::火焰之雨}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - 0.5f, 0.f);
         }}},
        {{B::天赋·神圣之怒}, {.skills = {Z::治疗术, Z::恢复, Z::神圣新星}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - 0.5f, 0.f);
         }}},
        {{B::天赋·自然迅捷}, {.skills = {Z::治疗之触}}, {[](Change& c) { c.skill->STime_shifa *= 1 - c.v / 100; }}},
        {{B::天赋·强化治疗之触}, {.skills = {Z::治疗之触}}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - 1, 0.f);
         }}},
        {{B::天赋·强化愤怒}, {.skills = {Z::愤怒}}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - 0.5f, 0.f);
         }}},
        {{B::天赋·月怒}, {.skills = {Z::愤怒}}, {Cooldown(2)}},
        {{B::天赋·耐久}, {}, {[](Change& c) { c.skill->STime_CD = std::max(c.skill->STime_CD - 0.5f, 0.5f); }}},
        {{B::天赋·混乱之火}, {.skills = {Z::烈焰风暴}}, {Order("随机")}},
        {{B::天赋·卑鄙}, {}, {Order("逆位")}},

        // --- A further state ---
        {{B::天赋·法术反制},
         {.skills = {Z::奥术冲击}},
         {AddState(StateType::封印, 奥, "封印", 0, 5, Nearest(V), "敌方")}},
        {{B::天赋·沉默},
         {.skills = {Z::暗言术痛, Z::心灵震爆}},
         {AddState(StateType::封印, 暗, "封印", 0, 5, Nearest(V), "敌方")}},
        {{B::天赋·野蛮冲撞}, {.sorts = {伤害}}, {AddState(StateType::昏迷, 物, "昏迷", 0, 3, Nearest(V), "敌方")}},
        {{B::天赋·震荡猛击}, {.skills = {Z::盾击}}, {AddState(StateType::昏迷, 物, "昏迷", 0, 4, Nearest(V), "敌方")}},
        {{B::天赋·火焰清算},
         {.skills = {Z::献祭, Z::火焰之雨}},
         {AddState(StateType::昏迷, 火, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{B::天赋·昏厥},
         {.skills = {Z::暗言术痛, Z::心灵震爆}},
         {AddState(StateType::昏迷, 暗, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{B::天赋·冲击},
         {.skills = {Z::火球术}},
         {AddState(StateType::昏迷, 火, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{B::天赋·心灵尖啸},
         {.skills = {Z::暗言术痛, Z::心灵震爆}},
         {AddState(StateType::混乱, 物, "混乱", 0, 5, Nearest(V), "敌方")}},
        {{B::天赋·强化飓风},
         {.skills = {Z::飓风}},
         {AddState(StateType::禁锢, 自然, "禁锢", 0, 10, Nearest(V), "敌方")}},
        {{B::天赋·摔绊},
         {.sorts = {伤害}, .isNotForBow = true},
         {AddState(StateType::禁锢, 物, "摔绊", 0, 10, Nearest(V), "敌方")}},
        {{B::天赋·撕碎},
         {.sorts = {伤害}, .elements = {物}},
         {AddState(StateType::生命流失, 物, "流血", -0.6, 10, Nearest(V), "敌方")}},
        {{B::天赋·锯齿利刃},
         {.sorts = {伤害}, .elements = {物}},
         {AddState(StateType::生命流失, 物, "流血", -0.6, 10, 0, "敌方"),
          [](Change& c) {
              const auto bleeding = c.passives.Find(&Skill_BeiDong::SName, "天赋·出血");
              c.skill->SState_list.back()->StateGaiLv = Round(c.v + (bleeding ? bleeding->SValue : 0));
          }}},
        {{B::天赋·夜幕},
         {.skills = {Z::暗影箭}},
         {AddState(StateType::生命流失, 暗, "腐蚀", -0.6, 10, Nearest(V), "敌方")}},
        {{B::天赋·暗影灼烧},
         {.skills = {Z::暗影箭}},
         {AddState(StateType::生命流失, 火, "献祭", -0.6, 10, Nearest(V), "敌方")}},
        {{B::天赋·点燃},
         {.skills = {Z::火球术}},
         {AddState(StateType::生命流失, 火, "点燃", -0.6, 10, Nearest(V), "敌方")}},
        {{B::天赋·苦难}, {.skills = {Z::暗影箭}}, {AddState(StateType::生命流失, 暗, "痛苦诅咒", -1, 15, 100, "敌方")}},
        {{B::天赋·辩护},
         {.skills = {Z::审判}},
         {AddState(StateType::伤害, 神圣, "辩护", -1.2, 10, Nearest(V), "敌方")}},
        {{B::天赋·狂热嗜血},
         {.skills = {Z::嗜血}},
         {AddState(StateType::伤害, 自然, "狂热嗜血", 0.6, 10, 100, "己方", "嗜血")}},
        {{B::天赋·强化圣光术},
         {.skills = {Z::圣光术}},
         {AddState(StateType::护甲, 神圣, "强化圣光术", 0.6, 8, 100, "敌方")}},
        {{B::天赋·灵感},
         {.skills = {Z::治疗术, Z::恢复}},
         {AddState(StateType::护甲, 物, "天赋·灵感", 0.6, 10, Nearest(V), "己方")}},
        {{B::天赋·野性印记},
         {.skills = {Z::回春术}},
         {AddState(StateType::护甲, 自然, "野性印记", 1.2, 10, 100, "己方", "野性印记")}},
        {{B::天赋·心灵之火},
         {.skills = {Z::真言术盾}},
         {AddState(StateType::抗性, 神圣, "心灵之火", 1.2, 10, Nearest(V), "己方")}},
        {{B::天赋·狂暴怒吼}, {.skills = {Z::战吼}}, {AddState(StateType::速度, 物, "狂暴怒吼", 30, 10, 100, "自身")}},
        {{B::天赋·狂热怒吼},
         {.skills = {Z::战吼}},
         {[](Change& c) { c.skill->SState_list = List<Ref<Skill_Stat>>::Empty(); },
          AddState(StateType::暴走, 物, "暴走", 0, 2, 100, "己方")}},

        // --- The states that the skill has ---
        {{B::天赋·强化暗言术痛},
         {.skills = {Z::暗言术痛}},
         {EachState(Named("暗言术痛"), [](auto& state, float v) { state.StateVal -= v / 100; })}},
        {{B::天赋·强化破甲},
         {.skills = {Z::破甲}},
         {EachState(Named("破甲"), [](auto& state, float v) { state.StateVal -= v / 100; })}},
        {{B::天赋·强化暴风雪}, {.skills = {Z::暴风雪}}, {EachState(Named("寒冷"), Certain)}},
        {{B::天赋·烈火燃尽}, {.skills = {Z::烈焰风暴}}, {EachState(Named("燃烧"), Certain)}},
        {{B::天赋·微妙},
         {.skills = {Z::回春术}},
         {EachState(Named("回春"), [](auto& state, float v) { state.StateSeconds_tot += Round(v); })}},
        {{B::天赋·吸取法力, B::天赋·镇压, B::天赋·灵魂抽取, B::天赋·无情延伸, B::天赋·虚弱诅咒, B::天赋·生命虹吸},
         {.skills = {Z::痛苦诅咒, Z::腐蚀术}},
         {MarkStates({"痛苦诅咒", "腐蚀"})}},

        // --- An enhancement ---
        {{B::天赋·压制}, {.sorts = {伤害}}, {[](Change& c) {
             if (auto added = Skill_BaseManager::CreateSkill_BeiDongByName("技·忽视闪避", 1))
                 c.skill->SBeiDongList_ZengQiang.push_back(added);
         }}},
    };
}

}  // namespace skill_rules
