#include <algorithm>

#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/skills/SkillRules.h"
#include "model/Skill.h"

namespace skill_rules {

std::vector<Rule> BeiDongRules() {
    return {
        // --- What the attributes add ---
        {{B::技能加成增幅}, {}, {Scaling(V / 100)}},
        {{B::异变之牙}, {.nameHas = "撕咬"}, {Scaling(V / 100)}},
        {{B::龙魂加持}, {.sorts = {伤害}, .elements = {物}}, {Scaling(V / 100)}},
        {{B::光明化身}, {.skills = {Z::圣光术}}, {Scaling(V / 100), Targets(2)}},
        {{B::救赎者}, {.skills = {Z::圣光术}}, {Scaling(V / 100), Targets(2)}},
        {{B::暗影掌控}, {.sorts = {伤害}, .elements = {暗}}, {Targets(2), Scaling(V / 100)}},
        {{B::灵魂打击}, {.skills = {Z::鞭笞}}, {Targets(2), Scaling(V / 100)}},
        {{B::冰火升华},
         {.skills = {Z::寒冰箭, Z::火球术}},
         {[](Change& c) { c.skill->STime_shifa /= 2; }, Scaling(V / 100)}},
        {{B::总管的低语}, {.sorts = {伤害}, .takesTime = true}, {Scaling(V / 100), Instant()}},
        {{B::施咒强化·套}, {.isFullSet = true, .takesTime = true}, {Scaling(0.5)}},
        {{B::雷电强化·套}, {.skills = {Z::闪电箭, Z::闪电链}, .isFullSet = true}, {Scaling(0.5)}},
        {{B::诅咒加身}, {.sorts = {伤害}}, {Scaling(V / 100), CooldownPct(30)}},
        {{B::悲怆魔力}, {.sorts = {伤害}, .notElement = 物}, {Scaling(V / 100), CostPct(20)}},
        {{B::黑暗游侠}, {}, {Scaling(V / 100), CooldownPct(-60)}},

        // --- Strength, states, cooldown, cost and casting time, in percent ---
        {{B::元素之怒, B::奥术光辉}, {}, {ValuePct(V)}},
        {{B::圣洁}, {.sorts = {治疗}}, {ValuePct(V)}},
        {{B::暗影飞弹}, {.skills = {Z::暗影箭}}, {ValuePct(V)}},
        {{B::皇家守护, B::真言术韧}, {.skills = {Z::真言术盾}}, {ValuePct(V)}},
        {{B::精研火球}, {.skills = {Z::火球术, Z::火焰连弹}}, {ValuePct(V)}},
        {{B::重度治疗}, {.sorts = {治疗}}, {ValuePct(V), CostPct(V)}},
        {{B::附魔·治疗}, {.sorts = {治疗}}, {ValuePct(V), StatePct(V)}},
        {{B::邪能混乱}, {.sorts = {伤害}, .elements = {暗}}, {Order("随机"), ValuePct(V)}},
        {{B::魔能爆发},
         {.sorts = {伤害}, .notElement = 物},
         {ValuePct(V), [](Change& c) { c.skill->SXiaoHao = Round((1 + c.v / 100) * float(c.skill->SXiaoHao)); }}},
        {{B::议会之力·套},
         {.sorts = {伤害}, .elements = {自然}, .zhiYe = ZhiYe::德鲁伊, .isFullSet = true},
         {ValuePct(15)}},
        {{B::隐秘袭杀·套}, {.sorts = {伤害}, .isFullSet = true}, {Order("逆位"), ValuePct(20)}},
        {{B::月光加持}, {}, {[](Change& c) { c.value *= 2; }, CooldownPct(-50)}},
        {{B::元素掌握, B::月光, B::龙语, B::组合·急速冷却}, {}, {CooldownPct(-V)}},
        {{B::拟态花妖}, {.skills = {Z::鞭笞}}, {CooldownPct(-V)}},
        {{B::奥术精通}, {.elements = {奥}}, {CooldownPct(-V)}},
        {{B::武器·灵感}, {.notElement = 物}, {CooldownPct(-V)}},
        {{B::时间回溯}, {.sorts = {伤害}}, {CooldownPct(-V)}},
        {{B::军团之威}, {}, {CooldownPct(-20)}},
        {{B::急风骤雨·套}, {.sorts = {伤害}, .isFullSet = true}, {CooldownPct(-20)}},
        {{B::首领之威}, {}, {CooldownPct(-30)}},
        {{B::恶魔准则}, {}, {[](Change& c) { c.cooldown = -30; }}},
        {{B::黎明之光}, {.skills = {Z::圣光术}}, {CooldownPct(-50)}},
        {{B::军团效率, B::宁静之魂, B::效率, B::精打细算, B::组合·节能施法}, {}, {CostPct(-V)}},
        {{B::圣光指引}, {.sorts = {治疗, 护盾}}, {CostPct(-V), CooldownPct(-V)}},
        {{B::特色·魔力涌动}, {.elements = {冰, 火, 奥}}, {CostPct(-15), CooldownPct(-V)}},
        {{B::魔法精通}, {.sorts = {伤害}, .notElement = 物}, {CastPct(-V)}},
        {{B::施法速度增幅, B::组合·快速施法}, {.takesTime = true}, {CastPct(-V)}},
        {{B::掌控新星·套},
         {.skills = {Z::神圣新星}, .zhiYe = ZhiYe::牧师, .isFullSet = true},
         {CastPct(-30), CostPct(20), CooldownPct(-30)}},

        // --- Number of targets ---
        {{B::肢体改造}, {}, {Targets(1)}},
        {{B::双发喷吐}, {.skills = {Z::喷吐毒液}}, {Targets(1)}},
        {{B::纯洁圣印}, {.skills = {Z::圣光术}}, {Targets(1)}},
        {{B::自然眷顾}, {.elements = {自然}}, {Targets(1)}},
        {{B::冰冷掌控}, {.sorts = {伤害}, .elements = {冰}}, {Targets(1)}},
        {{B::纯洁信仰}, {.sorts = {治疗}, .elements = {神圣}}, {Targets(1)}},
        {{B::机械大师·套}, {.nameBegins = "放置", .isFullSet = true}, {Targets(1)}},
        {{B::议会之怒·套},
         {.sorts = {伤害}, .elements = {自然}, .zhiYe = ZhiYe::德鲁伊, .isFullSet = true},
         {Targets(1)}},
        {{B::蝙蝠大军}, {}, {Targets(2)}},
        {{B::元素乱舞}, {.sorts = {伤害}}, {Targets(2)}},
        {{B::导师传承}, {.sorts = {治疗}}, {Targets(2)}},
        {{B::刺客准则}, {.order = "逆位"}, {Targets(2)}},
        {{B::光明守护}, {.skills = {Z::真言术盾}}, {Targets(3)}},
        {{B::凋零游侠}, {.sorts = {伤害}}, {Targets(Nearest(V))}},
        {{B::大魔导师}, {.sorts = {伤害}, .notElement = 物}, {Targets(Nearest(V))}},
        {{B::残忍嗜血}, {.skills = {Z::嗜血}}, {Targets(Nearest(V))}},
        {{B::灵魂献祭}, {.skills = {Z::献祭}}, {Targets(Nearest(V))}},
        {{B::巨藤}, {.skills = {Z::鞭笞}}, {Targets(Nearest(V))}},
        {{B::爆裂火球}, {.skills = {Z::火球术}}, {Targets(Nearest(V))}},
        {{B::光之帷幕}, {.skills = {Z::治疗术, Z::恢复, Z::真言术盾}}, {Targets(4), ValuePct(V)}},
        {{B::群体打击}, {.sorts = {伤害}}, {Targets(2), ValuePct(-60)}},
        {{B::毒液飞溅}, {.sorts = {伤害}, .elements = {自然}}, {Order("随机"), Targets(2)}},
        {{B::致命龙息}, {.skills = {Z::火焰吐息}}, {Targets(3), Order("随机"), CooldownPct(-20)}},
        {{B::月夜增幅}, {.elements = {暗}}, {Targets(1), CooldownPct(-50)}},
        {{B::自然眷顾Ⅱ}, {.elements = {自然}}, {Targets(Nearest(V)), CostPct(-50), CooldownPct(-50)}},
        {{B::烈焰掌控}, {.elements = {火}}, {Targets(2), Instant()}},
        {{B::月井的赐福}, {.sorts = {治疗, 护盾}}, {Targets(2), CooldownPct(-V)}},
        {{B::顺劈精通}, {.skills = {Z::顺劈斩}}, {Targets(1), ValuePct(0.2), CooldownPct(-V)}},

        // --- Summons ---
        {{B::骷髅强化}, {.skills = {Z::召唤瘟疫战士}}, {Targets(1), MoreAtOnce(1)}},
        {{B::驯犬者}, {.skills = {Z::召唤训犬}}, {Targets(1), MoreAtOnce(1)}},
        {{B::杂货帮号令·套}, {.skills = {Z::召唤杂货帮}, .isFullSet = true}, {Targets(1), MoreAtOnce(1)}},
        {{B::深度沟通, B::深度沟通Ⅱ}, {.sorts = {召唤}}, {Targets(Nearest(V)), MoreAtOnce(Nearest(V))}},
        {{B::亡者统领},
         {.skills = {Z::亡者大军}},
         {Summon([](auto& summoned, float v) {
              summoned = WithZiZhi(v / 100, summoned);
              summoned.ZCount_DieJia = 10;
          }),
          CooldownPct(-50)}},
        {{B::召唤CD削减}, {.isSummoning = true}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - c.v, 5.f);
         }}},
        {{B::召唤时长增幅}, {.isSummoning = true}, {Summon([](auto& summoned, float v) {
             summoned.ZShiChang_chixu += Round(v);
         })}},
        {{B::召唤速度增幅}, {.sorts = {召唤}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - c.v, 0.f);
         }}},

        // --- Times, the order and side of targets, the element ---
        {{B::恐怖箭雨}, {.skills = {Z::暗影箭雨}}, {Instant()}},
        {{B::节奏大师}, {.elements = {奥}}, {Instant()}},
        {{B::阴云密布}, {.skills = {Z::闪电箭, Z::闪电链, Z::风暴打击}}, {Instant(), CooldownPct(-V)}},
        {{B::黑暗魔法},
         {.sorts = {伤害}, .elements = {暗}},
         {[](Change& c) { c.skill->STime_shifa /= 2; }, CooldownPct(-50)}},
        {{B::皇家气质}, {}, {[](Change& c) {
             if (c.skill->STime_CD >= 2) c.skill->STime_CD -= 1;
         }}},
        {{B::地穴刺客}, {.isForOne = true}, {Order("逆位"), CooldownPct(-50)}},
        {{B::冰冷之息}, {.skills = {Z::冰霜吐息}}, {Order("随机")}},
        {{B::混乱之影}, {.order = "逆位"}, {Spread("随机")}},
        {{B::刺客准则1·套}, {.sorts = {伤害}, .zhiYe = ZhiYe::盗贼, .isFullSet = true}, {Order("逆位")}},
        {{B::混乱新星·套}, {.skills = {Z::神圣新星}, .zhiYe = ZhiYe::牧师, .isFullSet = true}, {Side("己方")}},
        {{B::堕入黑暗},
         {.elements = {神圣}},
         {Element(暗),
          [](Change& c) {
              if (c.skill->STime_CD >= 1) c.skill->STime_CD -= 0.5f;
          },
          Targets(1),
          EachState([](const auto& state) { return state.ShangHaiType == ShangHaiType::神圣; },
                    [](auto& state, float) { state.ShangHaiType = ShangHaiType::暗; }),
          CostPct(20)}},

        // --- A further state ---
        {{B::公正圣印},
         {.skills = {Z::神圣之盾}},
         {AddState(StateType::嘲讽, 神圣, "嘲讽", 0, 10, 100, "自身", "嘲讽")}},
        {{B::凝聚风雷}, {.skills = {Z::旋风之击}}, {AddState(StateType::电感, 自然, "电感", 0, 10, 40, "敌方")}},
        {{B::寒冰禁锢},
         {.sorts = {伤害}, .elements = {冰}},
         {AddState(StateType::禁锢, 冰, "禁锢", 0, 5, Nearest(V), "敌方")}},
        {{B::恶魔之齿},
         {.skills = {Z::撕咬}},
         {AddState(StateType::混乱, 暗, "混乱", 0, 3, Nearest(V), "敌方", "混乱")}},
        {{B::死亡翻滚},
         {.skills = {Z::撕咬}},
         {AddState(StateType::抗拒, 物, "抗拒", 0, 10, 100, "敌方", "抗拒"), ValuePct(V)}},
        {{B::致死旋风}, {.skills = {Z::旋风斩}}, {AddState(StateType::抗拒, 物, "抗拒", 0, 8, 50, "敌方")}},
        {{B::灾祸之雨},
         {.skills = {Z::火焰之雨}},
         {AddState(StateType::抗拒, 暗, "抗拒", 0, 10, 100, "敌方", "抗拒"), Order("随机"), Targets(2)}},
        {{B::致命伤口},
         {.sorts = {伤害}},
         {AddState(StateType::生命流失, 物, "流血", -1.2, 10, Nearest(V), "敌方"),
          [](Change& c) { c.skill->SState_list.back()->SFuJiaMsgList["无法移除"] = 1; }}},
        {{B::大地守护·套},
         {.skills = {Z::治疗波}, .zhiYe = ZhiYe::萨满},
         {AddState(StateType::护甲, 自然, "护甲增强", 2, 10, 100, "己方", "护甲")}},
        {{B::毒性之刺},
         {.isForBow = true},
         {Targets(5),
          [](Change& c) {
              const auto hasPoison =
                  std::ranges::find(c.skill->SState_list, "中毒",
                                    [](const auto& state) -> const std::string& { return state->StateName; });
              if (hasPoison == c.skill->SState_list.end())
                  AddState(StateType::生命流失, 自然, "中毒", -1.8, 10, 100, "敌方", "中毒")(c);
              else (*hasPoison)->StateGaiLv = std::min((*hasPoison)->StateGaiLv + 60, 100);
          }}},

        // --- The states that the skill has ---
        {{B::尖牙利齿}, {.skills = {Z::撕咬, Z::爪击}}, {EachState(Named("流血"), MoreLikely)}},
        {{B::愤怒之锤·套}, {.skills = {Z::制裁之锤}, .isFullSet = true}, {RemoveFirstState("昏迷")}},
        {{B::无尽折磨·套},
         {.skills = {Z::痛苦诅咒, Z::腐蚀术}, .zhiYe = ZhiYe::术士, .isFullSet = true},
         {EachState(IsDraining, [](auto& state, float) { state.StateSeconds_tot += 10; })}},
        {{B::痛快虐杀·套},
         {.skills = {Z::痛苦诅咒, Z::腐蚀术}, .zhiYe = ZhiYe::术士, .isFullSet = true},
         {[](Change& c) { c.skill->SValue = 1; },
          EachState(IsDraining, [](auto& state, float) { state.StateVal *= 1.4f; })}},
    };
}

}  // namespace skill_rules
