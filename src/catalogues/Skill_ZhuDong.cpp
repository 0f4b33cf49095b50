// Active skills by name.
#include <sstream>

#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "model/EnumNames.h"
#include "model/Skill.h"
#include "model/YinXiao.h"

namespace {

using ZhuDong = Skill_ZhuDong;
using Stat = Skill_Stat;

struct Row : ZhuDong {
    SKill_ZhaoHuan summon{.ZShiChang_chixu = 30};
    bool isStrongSummon = false;  // of some bosses: one level more, and better aptitudes
    std::vector<Stat> states;
    std::string_view passives;
};

bool SetSound(void* row, std::string_view text) {
    const auto sound = ValueOf<YinXiao>(text);
    if (sound) static_cast<Row*>(row)->SSoundYinXiao = *sound;
    return sound.has_value();
}

template <auto member>
bool SetSummon(void* row, std::string_view text) {
    return table_detail::Parse(text, static_cast<Row*>(row)->summon.*member);
}

// "流血 生命流失 物 -0.6 10 30 敌方 流血": name, kind, school, strength, seconds, chance, who gets it, icon. The last
// three may be left out. "+100" at the end gives the state an extra value under its own name.
bool ReadState(const std::string& text, Stat& state) {
    std::istringstream words(text);
    std::string name, kind, school, side = "敌方", icon, extra;
    int chance = 100;
    if (!(words >> name >> kind >> school >> state.StateVal >> state.StateSeconds_tot)) return false;
    words >> chance >> side >> icon >> extra;
    const auto type = ValueOf<StateType>(kind);
    if (!type || !words.eof()) return false;
    state.StateType = *type;
    state.StateName = name;
    state.ShangHaiType = school;
    state.StateGaiLv = chance;
    state.SDuiXiang = side;
    state.SImage_Name = icon.empty() ? name : icon;
    if (!extra.empty()) state.SFuJiaMsgList[name] = MyTool::TryConvertToFloat(extra.substr(1));
    return true;
}

bool SetStates(void* row, std::string_view text) {
    for (const Text& each : MyTool::GetStringListByStr(text, false, ';'))
        if (!ReadState(each, static_cast<Row*>(row)->states.emplace_back())) return false;
    return true;
}

const Table<Row> skills("active", {
                                      Key<&ZhuDong::SName, Row>("name"),
                                      Choice<&ZhuDong::SType, Row>("type", "普通|特殊"),
                                      Choice<&ZhuDong::SSort, Row>("sort", "伤害|召唤|特殊|治疗|减益|增益|护盾|法力"),
                                      Choice<&ZhuDong::SType_shanghai, Row>("school", "物|自然|火|冰|奥|暗|神圣|特殊"),
                                      Col<&ZhuDong::SXiaoHao, Row>("cost"),
                                      Col<&ZhuDong::STime_shifa, Row>("cast"),
                                      Col<&ZhuDong::STime_CD, Row>("cooldown"),
                                      Col<&ZhuDong::SValue, Row>("value"),
                                      Col<&ZhuDong::SJiaCheng, Row>("step"),             // for each level above 1
                                      Col<&ZhuDong::SJiaCheng_ShuXing, Row>("scaling"),  // share of the caster's attack
                                      Choice<&ZhuDong::SDuiXiang, Row>("side", "敌方|自身|己方"),
                                      Choice<&ZhuDong::SWay, Row>("order", "顺位|逆位|随机"),
                                      Choice<&ZhuDong::SManYan, Row>("spread", "四周|横排|竖排|随机"),
                                      Col<&ZhuDong::SMuBiaoCount_min, Row>("least"),  // targets, or units summoned
                                      Col<&ZhuDong::SMuBiaoCount_max, Row>("most"),
                                      Number<&ZhuDong::SYouXianJi, Row>("priority", 0, 4),
                                      Col<&ZhuDong::SXianDingWuQi, Row>("weapon"),
                                      Col<&ZhuDong::SXianDingZhiYe, Row>("profession"),
                                      Col<&ZhuDong::SIsBossZhuanShu, Row>("boss"),
                                      Col<&ZhuDong::SImg_no, Row>("icon"),  // unset: the skill's own name
                                      {"sound", SetSound},
                                      {"summon", SetSummon<&SKill_ZhaoHuan::ZZhaoHuanStr>, false, "heroes|variants"},
                                      {"seconds", SetSummon<&SKill_ZhaoHuan::ZShiChang_chixu>},
                                      {"stack", SetSummon<&SKill_ZhaoHuan::ZCount_DieJia>},
                                      Col<&Row::isStrongSummon>("strong"),
                                      {"states", SetStates},
                                      Names<&Row::passives>("passives", "passives"),
                                      Col<&ZhuDong::SDesc, Row>("desc"),
                                  });

Ref<ZhuDong> Build(const Row& row) {
    auto skill = New<ZhuDong>(row);
    if (skill->SImg_no.empty()) skill->SImg_no = skill->SName;
    if (!row.summon.ZZhaoHuanStr.empty()) {
        skill->SZhaoHuanObj = New(row.summon);
        if (row.isStrongSummon) {
            auto& summon = *skill->SZhaoHuanObj;
            summon.ZZiZhi_ewai_xue = 0.8f;
            summon.ZZiZhi_ewai_lan = summon.ZZiZhi_ewai_gong = summon.ZZiZhi_ewai_fang = 0.5f;
            summon.ZLevel_ewai = 1;
        }
    }
    skill->SState_list = List<Ref<Stat>>::Empty();
    for (const Stat& state : row.states) skill->SState_list.push_back(New(state));
    skill->SBeiDongList_ZengQiang = Skill_BaseManager::JieXiSkillBeiDongStr(row.passives);
    return skill;
}

}  // namespace

Ref<ZhuDong> Skill_BaseManager::CreateSkill_ZhuDongByName(std::string_view sName, int sLevel,
                                                          std::string_view skill_beidong_str) {
    const bool isJinYong = sName.starts_with('!');
    if (isJinYong) sName.remove_prefix(1);
    const Row* row = skills.Find(sName);
    if (!row) return nullptr;
    const Ref<ZhuDong> skill = Build(*row);
    skill->SId = MyTool::CreateGuid();
    skill->SLevel = sLevel;
    skill->SIsJinYong = isJinYong;

    const float level = float(sLevel), gained = level - 1;
    if (sName != "群体驱散") skill->SXiaoHao = Round((level * 0.1f + 1) * float(skill->SXiaoHao));
    if (skill->SValue > 0) skill->SValue += float(Round(skill->SJiaCheng * gained));
    if (const auto& summon = skill->SZhaoHuanObj) *summon = WithZiZhi(gained * 0.05f, *summon);
    // What strengthens grows stronger with the level, everything else lasts longer.
    const float growth = gained * 0.05f + 1;
    for (const auto& state : skill->SState_list) {
        if (state->StateVal > 0) state->StateVal *= growth;
        else state->StateSeconds_tot = Round(growth * float(state->StateSeconds_tot));
    }

    if (skill->SType == "普通") {
        BeiDongList enhancing = JieXiSkillBeiDongStr(skill_beidong_str);
        std::erase_if(enhancing,
                      [&](const auto& beiDong) { return !CheckSkill_BeiDongZengQiangIsShiPei(*skill, *beiDong); });
        HeBingBeiDongList(skill->SBeiDongList_ZengQiang, enhancing);
    }
    return skill;
}
