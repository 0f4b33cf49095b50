#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/Numbers.h"
#include "game/skills/SkillRules.h"
#include "model/Skill.h"

namespace skill_rules {

std::vector<Rule> TianFuRules() {
    return {
        // --- What the attributes add ---
        {{"天赋·元素震荡"}, {.skills = {"闪电箭", "闪电链", "烈焰震击"}}, {Scaling(V / 100)}},
        {{"天赋·强化顺劈斩"}, {.skills = {"顺劈斩"}}, {Scaling(V / 100)}},
        {{"天赋·强化治疗术"}, {.skills = {"治疗术"}}, {Scaling(V / 100)}},
        {{"天赋·自然赐福"}, {.skills = {"治疗之触"}}, {Scaling(V / 100)}},
        {{"天赋·强化火焰之雨"}, {.skills = {"火焰之雨"}}, {Scaling(V / 100)}},
        {{"天赋·强化烈焰风暴"}, {.skills = {"烈焰风暴"}}, {Scaling(V / 100)}},
        {{"天赋·强化月火"}, {.skills = {"月火术", "星火术"}}, {Scaling(V / 100)}},
        {{"天赋·自然之握"}, {.skills = {"愤怒"}}, {Scaling(V / 100)}},
        {{"天赋·弹幕"}, {.skills = {"乱射"}}, {Scaling(V / 100)}},
        {{"天赋·强化审判"}, {.skills = {"审判"}}, {Scaling(V / 100)}},
        {{"天赋·先祖治疗"}, {.skills = {"治疗波"}}, {Scaling(V / 100)}},
        {{"天赋·强化献祭"}, {.skills = {"献祭"}}, {Scaling(V / 100)}},
        {{"天赋·强化真言术盾"}, {.skills = {"真言术盾"}}, {Scaling(V / 100)}},
        {{"天赋·强化魔爆术"}, {.skills = {"魔爆术"}}, {Scaling(V / 100)}},
        {{"天赋·强化暗影箭"}, {.skills = {"暗影箭"}}, {Scaling(V / 100)}},
        {{"天赋·强化奥术冲击"}, {.skills = {"奥术冲击"}}, {Scaling(V / 100)}},
        {{"天赋·极寒风暴"}, {.skills = {"暴风雪"}}, {Scaling(V / 100)}},
        {{"天赋·远程武器精通"}, {.isForBow = true}, {Scaling(V / 100)}},
        {{"天赋·精神治疗"}, {.sorts = {治疗}}, {Scaling(V / 100)}},
        {{"天赋·猛击"}, {.sorts = {伤害}, .isForOne = true}, {Scaling(V / 100)}},
        {{"天赋·剑走偏锋"}, {.sorts = {伤害}}, {Order("随机"), Scaling(V / 100)}},
        {{"天赋·奥术能量"}, {.elements = {奥}}, {Scaling(V / 100), CostPct(V)}},
        {{"天赋·吸血鬼之拥"}, {.skills = {"心灵震爆"}}, {Scaling(0.2)}},
        {{"天赋·强化心灵震爆"}, {.skills = {"心灵震爆"}}, {Scaling(V / 100), Cooldown(-1)}},
        {{"天赋·技击之术"},
         {},
         {Scaling(V / 100),
          [](Change& c) {
              if (c.passives.Contains(&Skill_BeiDong::SName, "天赋·乱舞")) Scaling(V / 100)(c);
          }}},

        // --- Strength, states, cooldown, cost and casting time, in percent ---
        {{"天赋·强化虫群"}, {.skills = {"虫群"}}, {ValuePct(V)}},
        {{"天赋·破坏"}, {.skills = {"献祭", "暗影箭", "火焰之雨"}}, {ValuePct(V)}},
        {{"天赋·猛虎打击"}, {.skills = {"凶猛撕咬"}}, {ValuePct(V)}},
        {{"天赋·强化宁静"}, {.skills = {"宁静"}}, {ValuePct(V)}},
        {{"天赋·强化痛苦诅咒"}, {.skills = {"痛苦诅咒"}}, {StatePct(V)}},
        {{"天赋·强化荆棘术"}, {.skills = {"荆棘术"}}, {StatePct(V)}},
        {{"天赋·强化回春术"}, {.skills = {"回春术"}}, {StatePct(V)}},
        {{"天赋·诅咒增幅"}, {.skills = {"痛苦诅咒", "腐蚀术"}}, {StatePct(V)}},
        {{"天赋·强化精灵之火"}, {.skills = {"精灵之火"}}, {StatePct(V)}},
        {{"天赋·闪电聚集"}, {.skills = {"闪电之盾"}}, {StatePct(V)}},
        {{"天赋·强化力量祝福"}, {.skills = {"力量祝福"}}, {StatePct(V)}},
        {{"天赋·强化恢复"}, {.skills = {"恢复"}}, {StatePct(V)}},
        {{"天赋·强化嗜血"}, {.skills = {"嗜血"}}, {StatePct(V)}},
        {{"天赋·魔法协调"}, {}, {CooldownPct(-V)}},
        {{"天赋·自由之手"}, {.sorts = {伤害}}, {CooldownPct(-V)}},
        {{"天赋·极速冷却"}, {.skills = {"寒冰箭"}}, {CooldownPct(-V)}},
        {{"天赋·精神敏锐"}, {.skills = {"真言术盾"}}, {CooldownPct(-V)}},
        {{"天赋·冰冷血脉"}, {.skills = {"暴风雪"}}, {CooldownPct(-V)}},
        {{"天赋·迅捷诅咒"}, {.skills = {"痛苦诅咒", "腐蚀术"}}, {CooldownPct(-V)}},
        {{"天赋·灾变"}, {.skills = {"献祭", "火焰之雨", "灼热之痛"}}, {CooldownPct(-V)}},
        {{"天赋·连珠"}, {.skills = {"火球术"}}, {CooldownPct(-V)}},
        {{"天赋·黑暗"}, {.skills = {"暗言术痛", "心灵震爆"}}, {CooldownPct(-V)}},
        {{"天赋·强化邪恶攻击"}, {.skills = {"邪恶攻击"}}, {CooldownPct(-V)}},
        {{"天赋·枯木逢春"}, {.skills = {"回春术"}}, {CooldownPct(-V)}},
        {{"天赋·自然平静"}, {.skills = {"宁静"}}, {CooldownPct(-V)}},
        {{"天赋·光明之泉"}, {.skills = {"神圣新星", "群体驱散"}}, {CooldownPct(-V)}},
        {{"天赋·迅捷治疗"}, {.skills = {"治疗之触"}}, {CooldownPct(-V)}},
        {{"天赋·持久审判"}, {.skills = {"审判"}}, {CooldownPct(-V)}},
        {{"天赋·强化治疗波"}, {.skills = {"治疗波"}}, {CooldownPct(-V)}},
        {{"天赋·黑暗使者"}, {.sorts = {伤害}, .elements = {暗}}, {CooldownPct(-20)}},
        {{"天赋·凝神射击"}, {.isForBow = true}, {CooldownPct(30)}},
        {{"天赋·宁静之魂"}, {.skills = {"回春术", "治疗之触"}}, {CostPct(-V)}},
        {{"天赋·传导"}, {.skills = {"闪电箭", "闪电链", "烈焰震击"}}, {CostPct(-V)}},
        {{"天赋·潮汐集中"}, {.skills = {"治疗波"}}, {CostPct(-V)}},
        {{"天赋·冰霜导能"}, {.skills = {"寒冰箭"}}, {CostPct(-V)}},
        {{"天赋·效率"}, {.isForBow = true}, {CostPct(-V), CooldownPct(-V)}},

        // --- Number of targets ---
        {{"天赋·双重陷阱"}, {.skills = {"冰冻陷阱"}}, {Targets(1)}},
        {{"天赋·双生图腾"}, {.skills = {"灼热图腾", "治疗图腾"}}, {Targets(1)}},
        {{"天赋·月光"}, {.skills = {"月火术", "星火术"}}, {Targets(1)}},
        {{"天赋·多重射击"}, {.isForBow = true}, {Targets(1)}},
        {{"天赋·强化制裁之锤"}, {.skills = {"制裁之锤"}}, {Targets(1)}},
        {{"天赋·烈焰笼罩"}, {.skills = {"烈焰风暴"}}, {Targets(1)}},
        {{"天赋·极寒延伸"}, {.skills = {"寒冰箭"}}, {Targets(1)}},
        {{"天赋·多重审判"}, {.skills = {"审判"}}, {Targets(1)}},
        {{"天赋·疯狂融入"}, {.skills = {"嗜血"}}, {Targets(1)}},
        {{"天赋·治疗之道"}, {.skills = {"治疗波"}}, {Targets(Nearest(V))}},
        {{"天赋·自然延伸"}, {.skills = {"愤怒"}}, {Targets(Nearest(V))}},
        {{"天赋·强化战吼"}, {.skills = {"战吼"}}, {Targets(2), StatePct(V)}},
        {{"天赋·神圣之灵"}, {.skills = {"真言术盾"}}, {Targets(1), StatePct(V)}},

        // --- Times and the order of targets ---
        {{"天赋·强化腐蚀术"}, {.skills = {"腐蚀术"}}, {Instant()}},
        {{"天赋·心灵专注"}, {.skills = {"真言术盾"}}, {Instant()}},
        {{"天赋·奥术心智"}, {.sorts = {伤害}, .elements = {奥}}, {Instant()}},
        {{"天赋·强化寒冰箭"}, {.skills = {"寒冰箭"}}, {Instant(), CostPct(15)}},
        {{"天赋·强化火球术"}, {.skills = {"火球术"}}, {Instant(), CostPct(15)}},
        {{"天赋·天使之翼"}, {.skills = {"治疗术", "恢复"}}, {Instant(), ValuePct(-10)}},
        {{"天赋·灾祸"}, {.skills = {"献祭", "暗影箭", "火焰之雨"}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - 0.5f, 0.f);
         }}},
        {{"天赋·神圣之怒"}, {.skills = {"治疗术", "恢复", "神圣新星"}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - 0.5f, 0.f);
         }}},
        {{"天赋·自然迅捷"}, {.skills = {"治疗之触"}}, {[](Change& c) { c.skill->STime_shifa *= 1 - c.v / 100; }}},
        {{"天赋·强化治疗之触"}, {.skills = {"治疗之触"}}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - 1, 0.f);
         }}},
        {{"天赋·强化愤怒"}, {.skills = {"愤怒"}}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - 0.5f, 0.f);
         }}},
        {{"天赋·月怒"}, {.skills = {"愤怒"}}, {Cooldown(2)}},
        {{"天赋·耐久"}, {}, {[](Change& c) { c.skill->STime_CD = std::max(c.skill->STime_CD - 0.5f, 0.5f); }}},
        {{"天赋·混乱之火"}, {.skills = {"烈焰风暴"}}, {Order("随机")}},
        {{"天赋·卑鄙"}, {}, {Order("逆位")}},

        // --- A further state ---
        {{"天赋·法术反制"},
         {.skills = {"奥术冲击"}},
         {AddState(StateType::封印, 奥, "封印", 0, 5, Nearest(V), "敌方")}},
        {{"天赋·沉默"},
         {.skills = {"暗言术痛", "心灵震爆"}},
         {AddState(StateType::封印, 暗, "封印", 0, 5, Nearest(V), "敌方")}},
        {{"天赋·野蛮冲撞"}, {.sorts = {伤害}}, {AddState(StateType::昏迷, 物, "昏迷", 0, 3, Nearest(V), "敌方")}},
        {{"天赋·震荡猛击"}, {.skills = {"盾击"}}, {AddState(StateType::昏迷, 物, "昏迷", 0, 4, Nearest(V), "敌方")}},
        {{"天赋·火焰清算"},
         {.skills = {"献祭", "火焰之雨"}},
         {AddState(StateType::昏迷, 火, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{"天赋·昏厥"},
         {.skills = {"暗言术痛", "心灵震爆"}},
         {AddState(StateType::昏迷, 暗, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{"天赋·冲击"},
         {.skills = {"火球术"}},
         {AddState(StateType::昏迷, 火, "昏迷", 0, 5, Nearest(V), "敌方", "昏迷")}},
        {{"天赋·心灵尖啸"},
         {.skills = {"暗言术痛", "心灵震爆"}},
         {AddState(StateType::混乱, 物, "混乱", 0, 5, Nearest(V), "敌方")}},
        {{"天赋·强化飓风"}, {.skills = {"飓风"}}, {AddState(StateType::禁锢, 自然, "禁锢", 0, 10, Nearest(V), "敌方")}},
        {{"天赋·摔绊"},
         {.sorts = {伤害}, .isNotForBow = true},
         {AddState(StateType::禁锢, 物, "摔绊", 0, 10, Nearest(V), "敌方")}},
        {{"天赋·撕碎"},
         {.sorts = {伤害}, .elements = {物}},
         {AddState(StateType::生命流失, 物, "流血", -0.6, 10, Nearest(V), "敌方")}},
        {{"天赋·锯齿利刃"},
         {.sorts = {伤害}, .elements = {物}},
         {AddState(StateType::生命流失, 物, "流血", -0.6, 10, 0, "敌方"),
          [](Change& c) {
              const auto bleeding = c.passives.Find(&Skill_BeiDong::SName, "天赋·出血");
              c.skill->SState_list.back()->StateGaiLv = Round(c.v + (bleeding ? bleeding->SValue : 0));
          }}},
        {{"天赋·夜幕"},
         {.skills = {"暗影箭"}},
         {AddState(StateType::生命流失, 暗, "腐蚀", -0.6, 10, Nearest(V), "敌方")}},
        {{"天赋·暗影灼烧"},
         {.skills = {"暗影箭"}},
         {AddState(StateType::生命流失, 火, "献祭", -0.6, 10, Nearest(V), "敌方")}},
        {{"天赋·点燃"},
         {.skills = {"火球术"}},
         {AddState(StateType::生命流失, 火, "点燃", -0.6, 10, Nearest(V), "敌方")}},
        {{"天赋·苦难"}, {.skills = {"暗影箭"}}, {AddState(StateType::生命流失, 暗, "痛苦诅咒", -1, 15, 100, "敌方")}},
        {{"天赋·辩护"}, {.skills = {"审判"}}, {AddState(StateType::伤害, 神圣, "辩护", -1.2, 10, Nearest(V), "敌方")}},
        {{"天赋·狂热嗜血"},
         {.skills = {"嗜血"}},
         {AddState(StateType::伤害, 自然, "狂热嗜血", 0.6, 10, 100, "己方", "嗜血")}},
        {{"天赋·强化圣光术"},
         {.skills = {"圣光术"}},
         {AddState(StateType::护甲, 神圣, "强化圣光术", 0.6, 8, 100, "敌方")}},
        {{"天赋·灵感"},
         {.skills = {"治疗术", "恢复"}},
         {AddState(StateType::护甲, 物, "天赋·灵感", 0.6, 10, Nearest(V), "己方")}},
        {{"天赋·野性印记"},
         {.skills = {"回春术"}},
         {AddState(StateType::护甲, 自然, "野性印记", 1.2, 10, 100, "己方", "野性印记")}},
        {{"天赋·心灵之火"},
         {.skills = {"真言术盾"}},
         {AddState(StateType::抗性, 神圣, "心灵之火", 1.2, 10, Nearest(V), "己方")}},
        {{"天赋·狂暴怒吼"}, {.skills = {"战吼"}}, {AddState(StateType::速度, 物, "狂暴怒吼", 30, 10, 100, "自身")}},
        {{"天赋·狂热怒吼"},
         {.skills = {"战吼"}},
         {[](Change& c) { c.skill->SState_list = List<Ref<Skill_Stat>>::Empty(); },
          AddState(StateType::暴走, 物, "暴走", 0, 2, 100, "己方")}},

        // --- The states that the skill has ---
        {{"天赋·强化暗言术痛"},
         {.skills = {"暗言术痛"}},
         {EachState(Named("暗言术痛"), [](auto& state, float v) { state.StateVal -= v / 100; })}},
        {{"天赋·强化破甲"},
         {.skills = {"破甲"}},
         {EachState(Named("破甲"), [](auto& state, float v) { state.StateVal -= v / 100; })}},
        {{"天赋·强化暴风雪"}, {.skills = {"暴风雪"}}, {EachState(Named("寒冷"), Certain)}},
        {{"天赋·烈火燃尽"}, {.skills = {"烈焰风暴"}}, {EachState(Named("燃烧"), Certain)}},
        {{"天赋·微妙"},
         {.skills = {"回春术"}},
         {EachState(Named("回春"), [](auto& state, float v) { state.StateSeconds_tot += Round(v); })}},
        {{"天赋·吸取法力", "天赋·镇压", "天赋·灵魂抽取", "天赋·无情延伸", "天赋·虚弱诅咒", "天赋·生命虹吸"},
         {.skills = {"痛苦诅咒", "腐蚀术"}},
         {MarkStates({"痛苦诅咒", "腐蚀"})}},

        // --- An enhancement ---
        {{"天赋·压制"}, {.sorts = {伤害}}, {[](Change& c) {
             if (auto added = Skill_BaseManager::CreateSkill_BeiDongByName("技·忽视闪避", 1))
                 c.skill->SBeiDongList_ZengQiang.push_back(added);
         }}},
    };
}

}  // namespace skill_rules
