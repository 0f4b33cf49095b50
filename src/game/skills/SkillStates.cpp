#include "game/skills/SkillStates.h"

#include <array>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/EnumNames.h"
#include "model/Skill.h"

namespace {

enum BuffRule { kByValue, kAlways, kNever };
struct Kind {
    BuffRule isBuff;
    int most;                 // how many of its kind a unit carries
    std::string_view effect;  // "&" is the value
};
constexpr std::array<Kind, 42> kKinds = {{
    {kByValue, 5, "每2秒生命[增加]&点，叠加上限5"},
    {kByValue, 3, "每2秒护盾[增加]&点，叠加上限3"},
    {kByValue, 3, "每2秒法力[增加]&点，叠加上限3"},
    {kByValue, 10, "伤害[增加]&点，同名不可叠加"},
    {kByValue, 10, "物理伤害[增加]&点，同名不可叠加"},
    {kByValue, 10, "元素伤害[增加]&点，同名不可叠加"},
    {kByValue, 10, "护甲[增加]&点，同名不可叠加"},
    {kByValue, 10, "所有抗性[增加]&点，同名不可叠加"},
    {kByValue, 3, "韧性[增加]&点，叠加上限3"},
    {kByValue, 3, "命中[增加]&点，叠加上限3"},
    {kByValue, 3, "暴击[增加]&点，叠加上限3"},
    {kByValue, 3, "暴击伤害[增加]&点，叠加上限3"},
    {kByValue, 3, "暴击抗性[增加]&点，叠加上限3"},
    {kByValue, 3, "反伤[增加]&点，叠加上限3"},
    {kByValue, 3, "反击[增加]&点，叠加上限3"},
    {kByValue, 3, "追击[增加]&点，叠加上限3"},
    {kByValue, 3, "闪避[增加]&点，叠加上限3"},
    {kByValue, 3, "格挡[增加]&点，叠加上限3"},
    {kByValue, 3, "格挡加成[增加]&点，叠加上限3"},
    {kByValue, 3, "法术格挡[增加]&点，叠加上限3"},
    {kByValue, 3, "法术格挡加成[增加]&点，叠加上限3"},
    {kByValue, 3, "普攻速度[增加]&%，叠加上限3"},
    {kByValue, 3, "技能CD[增加]&%，叠加上限3"},
    {kByValue, 3, "施法速度[增加]&%，叠加上限3"},
    {kAlways, 1, "被攻击反弹&点火焰伤害，不叠加"},
    {kAlways, 1, "每2秒以目标为中心，释放X状闪电，不叠加"},
    {kAlways, 1, "被治疗效果提高15%，被攻击恢复&点生命"},
    {kAlways, 1, "免疫一切伤害和减益状态"},
    {kAlways, 3, "抵挡一次会导致致命的伤害"},
    {kAlways, 1, "免疫昏迷、混乱、禁锢、封印状态"},
    {kAlways, 1, "不会成为主要攻击目标"},
    {kNever, 1, "无法行动"},
    {kNever, 1, "随机攻击任意目标"},
    {kNever, 1, "无法使用普攻和物理类技能"},
    {kNever, 1, "无法使用任何非物理类技能"},
    {kAlways, 1, "30%的几率吸引敌方火力，且受到的伤害降低20%"},
    {kNever, 1, "治疗或生命恢复效果减少50%"},
    {kNever, 3, "每层技能和普攻CD延长15%"},
    {kAlways, 1, "生命不会被降到1以下"},
    {kNever, 3, "每层提高受到的法术伤害5%"},
    {kNever, 3, "受到的伤害提高&%，叠加上限3"},
    {kNever, 3, "护甲和元素抗性降低&点，叠加上限3"},
}};

const Kind& KindOf(StateType type) {
    static constexpr Kind unknown = {kByValue, 3, ""};
    return size_t(type) < kKinds.size() ? kKinds[size_t(type)] : unknown;
}

}  // namespace

std::string SkillManager::GetStateImageByStateType(StateType currType, float val_stat) {
    if (currType == StateType::生命流失) return val_stat > 0 ? "恢复" : "中毒";
    return std::string(NameOf(currType));
}

int SkillManager::GetStateDieJiaCountByStatType(StateType statType) { return KindOf(statType).most; }

bool SkillManager::CheckStateIsZengYi(const Skill_Stat& state) {
    return CheckStateIsZengYi(state.StateType, state.StateVal);
}
bool SkillManager::CheckStateIsZengYi(StateType statType, float val_stat) {
    if (statType == StateType::技能CD) return val_stat <= 0;  // a shorter cooldown helps
    const BuffRule rule = KindOf(statType).isBuff;
    return rule == kAlways || (rule == kByValue && val_stat > 0);
}

std::string SkillManager::GetStateXiaoGuoByStateType(StateType statType) {
    const Kind& kind = KindOf(statType);
    return kind.most > 1 ? Str(kind.effect, "，同类型可叠加", kind.most, "个") : Str(kind.effect, "，不可叠加");
}

List<Text> SkillManager::GetKongZhiStateType() { return {"昏迷", "混乱", "禁锢", "封印"}; }

std::string SkillManager::GetStateShowName(const Skill_Stat& currState, bool isShowShuoMing) {
    const bool isBuff = CheckStateIsZengYi(currState);
    const float value = Round(currState.StateVal, 2);
    const std::string text = Tinted(isBuff ? "#006030" : "#930000", currState.StateName,
                                    currState.StateVal != 0 ? Str(Moss("{", value, "}")) : "");
    if (!isShowShuoMing) return text;

    const bool isLoss = !isBuff && currState.StateType < StateType::脆弱;  // 脆弱 and 衰老 say it themselves
    std::string effect = GetStateXiaoGuoByStateType(currState.StateType);
    effect = MyTool::Replace(effect, "[增加]", isLoss ? "减少" : "增加");
    effect = MyTool::Replace(effect, "&", Str(Blue(isLoss ? -value : value)));
    return text + Olive("：", effect, "，剩余 ", Blue(currState.StateSeconds_curr), " 秒");
}

void SkillManager::AddStatFuJiaMsg(Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key,
                                   float value) {
    for (const auto& state : currZhuDong.SState_list)
        if (state->StateName == statName) {
            state->SFuJiaMsgList[key] += value;
            return;
        }
}
