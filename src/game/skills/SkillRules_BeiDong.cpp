#include <algorithm>

#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/skills/SkillRules.h"
#include "model/Skill.h"

namespace skill_rules {

std::vector<Rule> BeiDongRules() {
    return {
        // --- What the attributes add ---
        {{"技能加成增幅"}, {}, {Scaling(V / 100)}},
        {{"异变之牙"}, {.nameHas = "撕咬"}, {Scaling(V / 100)}},
        {{"龙魂加持"}, {.sorts = {伤害}, .elements = {物}}, {Scaling(V / 100)}},
        {{"光明化身"}, {.skills = {"圣光术"}}, {Scaling(V / 100), Targets(2)}},
        {{"救赎者"}, {.skills = {"圣光术"}}, {Scaling(V / 100), Targets(2)}},
        {{"暗影掌控"}, {.sorts = {伤害}, .elements = {暗}}, {Targets(2), Scaling(V / 100)}},
        {{"灵魂打击"}, {.skills = {"鞭笞"}}, {Targets(2), Scaling(V / 100)}},
        {{"冰火升华"},
         {.skills = {"寒冰箭", "火球术"}},
         {[](Change& c) { c.skill->STime_shifa /= 2; }, Scaling(V / 100)}},
        {{"总管的低语"}, {.sorts = {伤害}, .takesTime = true}, {Scaling(V / 100), Instant()}},
        {{"施咒强化·套"}, {.isFullSet = true, .takesTime = true}, {Scaling(0.5)}},
        {{"雷电强化·套"}, {.skills = {"闪电箭", "闪电链"}, .isFullSet = true}, {Scaling(0.5)}},
        {{"诅咒加身"}, {.sorts = {伤害}}, {Scaling(V / 100), CooldownPct(30)}},
        {{"悲怆魔力"}, {.sorts = {伤害}, .notElement = 物}, {Scaling(V / 100), CostPct(20)}},
        {{"黑暗游侠"}, {}, {Scaling(V / 100), CooldownPct(-60)}},

        // --- Strength, states, cooldown, cost and casting time, in percent ---
        {{"元素之怒", "奥术光辉"}, {}, {ValuePct(V)}},
        {{"圣洁"}, {.sorts = {治疗}}, {ValuePct(V)}},
        {{"暗影飞弹"}, {.skills = {"暗影箭"}}, {ValuePct(V)}},
        {{"皇家守护", "真言术韧"}, {.skills = {"真言术盾"}}, {ValuePct(V)}},
        {{"精研火球"}, {.skills = {"火球术", "火焰连弹"}}, {ValuePct(V)}},
        {{"重度治疗"}, {.sorts = {治疗}}, {ValuePct(V), CostPct(V)}},
        {{"附魔·治疗"}, {.sorts = {治疗}}, {ValuePct(V), StatePct(V)}},
        {{"邪能混乱"}, {.sorts = {伤害}, .elements = {暗}}, {Order("随机"), ValuePct(V)}},
        {{"魔能爆发"},
         {.sorts = {伤害}, .notElement = 物},
         {ValuePct(V), [](Change& c) { c.skill->SXiaoHao = Round((1 + c.v / 100) * float(c.skill->SXiaoHao)); }}},
        {{"议会之力·套"},
         {.sorts = {伤害}, .elements = {自然}, .zhiYe = ZhiYe::德鲁伊, .isFullSet = true},
         {ValuePct(15)}},
        {{"隐秘袭杀·套"}, {.sorts = {伤害}, .isFullSet = true}, {Order("逆位"), ValuePct(20)}},
        {{"月光加持"}, {}, {[](Change& c) { c.value *= 2; }, CooldownPct(-50)}},
        {{"元素掌握", "月光", "龙语", "组合·急速冷却"}, {}, {CooldownPct(-V)}},
        {{"拟态花妖"}, {.skills = {"鞭笞"}}, {CooldownPct(-V)}},
        {{"奥术精通"}, {.elements = {奥}}, {CooldownPct(-V)}},
        {{"武器·灵感"}, {.notElement = 物}, {CooldownPct(-V)}},
        {{"时间回溯"}, {.sorts = {伤害}}, {CooldownPct(-V)}},
        {{"军团之威"}, {}, {CooldownPct(-20)}},
        {{"急风骤雨·套"}, {.sorts = {伤害}, .isFullSet = true}, {CooldownPct(-20)}},
        {{"首领之威"}, {}, {CooldownPct(-30)}},
        {{"恶魔准则"}, {}, {[](Change& c) { c.cooldown = -30; }}},
        {{"黎明之光"}, {.skills = {"圣光术"}}, {CooldownPct(-50)}},
        {{"军团效率", "宁静之魂", "效率", "精打细算", "组合·节能施法"}, {}, {CostPct(-V)}},
        {{"圣光指引"}, {.sorts = {治疗, 护盾}}, {CostPct(-V), CooldownPct(-V)}},
        {{"特色·魔力涌动"}, {.elements = {冰, 火, 奥}}, {CostPct(-15), CooldownPct(-V)}},
        {{"魔法精通"}, {.sorts = {伤害}, .notElement = 物}, {CastPct(-V)}},
        {{"施法速度增幅", "组合·快速施法"}, {.takesTime = true}, {CastPct(-V)}},
        {{"掌控新星·套"},
         {.skills = {"神圣新星"}, .zhiYe = ZhiYe::牧师, .isFullSet = true},
         {CastPct(-30), CostPct(20), CooldownPct(-30)}},

        // --- Number of targets ---
        {{"肢体改造"}, {}, {Targets(1)}},
        {{"双发喷吐"}, {.skills = {"喷吐毒液"}}, {Targets(1)}},
        {{"纯洁圣印"}, {.skills = {"圣光术"}}, {Targets(1)}},
        {{"自然眷顾"}, {.elements = {自然}}, {Targets(1)}},
        {{"冰冷掌控"}, {.sorts = {伤害}, .elements = {冰}}, {Targets(1)}},
        {{"纯洁信仰"}, {.sorts = {治疗}, .elements = {神圣}}, {Targets(1)}},
        {{"机械大师·套"}, {.nameBegins = "放置", .isFullSet = true}, {Targets(1)}},
        {{"议会之怒·套"},
         {.sorts = {伤害}, .elements = {自然}, .zhiYe = ZhiYe::德鲁伊, .isFullSet = true},
         {Targets(1)}},
        {{"蝙蝠大军"}, {}, {Targets(2)}},
        {{"元素乱舞"}, {.sorts = {伤害}}, {Targets(2)}},
        {{"导师传承"}, {.sorts = {治疗}}, {Targets(2)}},
        {{"刺客准则"}, {.order = "逆位"}, {Targets(2)}},
        {{"光明守护"}, {.skills = {"真言术盾"}}, {Targets(3)}},
        {{"凋零游侠"}, {.sorts = {伤害}}, {Targets(Nearest(V))}},
        {{"大魔导师"}, {.sorts = {伤害}, .notElement = 物}, {Targets(Nearest(V))}},
        {{"残忍嗜血"}, {.skills = {"嗜血"}}, {Targets(Nearest(V))}},
        {{"灵魂献祭"}, {.skills = {"献祭"}}, {Targets(Nearest(V))}},
        {{"巨藤"}, {.skills = {"鞭笞"}}, {Targets(Nearest(V))}},
        {{"爆裂火球"}, {.skills = {"火球术"}}, {Targets(Nearest(V))}},
        {{"光之帷幕"}, {.skills = {"治疗术", "恢复", "真言术盾"}}, {Targets(4), ValuePct(V)}},
        {{"群体打击"}, {.sorts = {伤害}}, {Targets(2), ValuePct(-60)}},
        {{"毒液飞溅"}, {.sorts = {伤害}, .elements = {自然}}, {Order("随机"), Targets(2)}},
        {{"致命龙息"}, {.skills = {"火焰吐息"}}, {Targets(3), Order("随机"), CooldownPct(-20)}},
        {{"月夜增幅"}, {.elements = {暗}}, {Targets(1), CooldownPct(-50)}},
        {{"自然眷顾Ⅱ"}, {.elements = {自然}}, {Targets(Nearest(V)), CostPct(-50), CooldownPct(-50)}},
        {{"烈焰掌控"}, {.elements = {火}}, {Targets(2), Instant()}},
        {{"月井的赐福"}, {.sorts = {治疗, 护盾}}, {Targets(2), CooldownPct(-V)}},
        {{"顺劈精通"}, {.skills = {"顺劈斩"}}, {Targets(1), ValuePct(0.2), CooldownPct(-V)}},

        // --- Summons ---
        {{"骷髅强化"}, {.skills = {"召唤瘟疫战士"}}, {Targets(1), MoreAtOnce(1)}},
        {{"驯犬者"}, {.skills = {"召唤训犬"}}, {Targets(1), MoreAtOnce(1)}},
        {{"杂货帮号令·套"}, {.skills = {"召唤杂货帮"}, .isFullSet = true}, {Targets(1), MoreAtOnce(1)}},
        {{"深度沟通", "深度沟通Ⅱ"}, {.sorts = {召唤}}, {Targets(Nearest(V)), MoreAtOnce(Nearest(V))}},
        {{"亡者统领"},
         {.skills = {"亡者大军"}},
         {Summon([](auto& summoned, float v) {
              for (float* ziZhi : {&summoned.ZZiZhi_ewai_xue, &summoned.ZZiZhi_ewai_lan, &summoned.ZZiZhi_ewai_gong,
                                   &summoned.ZZiZhi_ewai_fang})
                  *ziZhi += v / 100;
              summoned.ZCount_DieJia = 10;
          }),
          CooldownPct(-50)}},
        {{"召唤CD削减"}, {.isSummoning = true}, {[](Change& c) {
             c.skill->STime_CD = std::max(c.skill->STime_CD - c.v, 5.f);
         }}},
        {{"召唤时长增幅"}, {.isSummoning = true}, {Summon([](auto& summoned, float v) {
             summoned.ZShiChang_chixu += Round(v);
         })}},
        {{"召唤速度增幅"}, {.sorts = {召唤}}, {[](Change& c) {
             c.skill->STime_shifa = std::max(c.skill->STime_shifa - c.v, 0.f);
         }}},

        // --- Times, the order and side of targets, the element ---
        {{"恐怖箭雨"}, {.skills = {"暗影箭雨"}}, {Instant()}},
        {{"节奏大师"}, {.elements = {奥}}, {Instant()}},
        {{"阴云密布"}, {.skills = {"闪电箭", "闪电链", "风暴打击"}}, {Instant(), CooldownPct(-V)}},
        {{"黑暗魔法"},
         {.sorts = {伤害}, .elements = {暗}},
         {[](Change& c) { c.skill->STime_shifa /= 2; }, CooldownPct(-50)}},
        {{"皇家气质"}, {}, {[](Change& c) {
             if (c.skill->STime_CD >= 2) c.skill->STime_CD -= 1;
         }}},
        {{"地穴刺客"}, {.isForOne = true}, {Order("逆位"), CooldownPct(-50)}},
        {{"冰冷之息"}, {.skills = {"冰霜吐息"}}, {Order("随机")}},
        {{"混乱之影"}, {.order = "逆位"}, {Spread("随机")}},
        {{"刺客准则1·套"}, {.sorts = {伤害}, .zhiYe = ZhiYe::盗贼, .isFullSet = true}, {Order("逆位")}},
        {{"混乱新星·套"}, {.skills = {"神圣新星"}, .zhiYe = ZhiYe::牧师, .isFullSet = true}, {Targets(2)}},
        {{"堕入黑暗"},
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
        {{"公正圣印"}, {.skills = {"神圣之盾"}}, {AddState(StateType::嘲讽, 神圣, "嘲讽", 0, 10, 100, "自身", "嘲讽")}},
        {{"凝聚风雷"}, {.skills = {"旋风之击"}}, {AddState(StateType::电感, 自然, "电感", 0, 10, 40, "敌方")}},
        {{"寒冰禁锢"},
         {.sorts = {伤害}, .elements = {冰}},
         {AddState(StateType::禁锢, 冰, "禁锢", 0, 5, Nearest(V), "敌方")}},
        {{"恶魔之齿"}, {.skills = {"撕咬"}}, {AddState(StateType::混乱, 暗, "混乱", 0, 3, Nearest(V), "敌方", "混乱")}},
        {{"死亡翻滚"},
         {.skills = {"撕咬"}},
         {AddState(StateType::抗拒, 物, "抗拒", 0, 10, 100, "敌方", "抗拒"), ValuePct(V)}},
        {{"致死旋风"}, {.skills = {"旋风斩"}}, {AddState(StateType::抗拒, 物, "抗拒", 0, 8, 50, "敌方")}},
        {{"灾祸之雨"},
         {.skills = {"火焰之雨"}},
         {AddState(StateType::抗拒, 暗, "抗拒", 0, 10, 100, "敌方", "抗拒"), Order("随机"), Targets(2)}},
        {{"致命伤口"},
         {.sorts = {伤害}},
         {AddState(StateType::生命流失, 物, "流血", -1.2, 10, Nearest(V), "敌方"),
          [](Change& c) { c.skill->SState_list.back()->SFuJiaMsgList["无法移除"] = 1; }}},
        {{"大地守护·套"},
         {.skills = {"治疗波"}, .zhiYe = ZhiYe::萨满},
         {AddState(StateType::护甲, 自然, "护甲增强", 2, 10, 100, "己方", "护甲")}},
        {{"毒性之刺"},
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
        {{"尖牙利齿"}, {.skills = {"撕咬", "爪击"}}, {EachState(Named("流血"), MoreLikely)}},
        {{"愤怒之锤·套"}, {.skills = {"制裁之锤"}, .isFullSet = true}, {RemoveFirstState("昏迷")}},
        {{"无尽折磨·套"},
         {.skills = {"痛苦诅咒", "腐蚀术"}, .zhiYe = ZhiYe::术士, .isFullSet = true},
         {EachState(IsDraining, [](auto& state, float) { state.StateSeconds_tot += 10; })}},
        {{"痛快虐杀·套"},
         {.skills = {"痛苦诅咒", "腐蚀术"}, .zhiYe = ZhiYe::术士, .isFullSet = true},
         {[](Change& c) { c.skill->SValue = 1; },
          EachState(IsDraining, [](auto& state, float) { state.StateVal *= 1.4f; })}},
    };
}

}  // namespace skill_rules
