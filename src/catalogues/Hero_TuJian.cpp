// How the bestiary describes a template.
#include <charconv>
#include <utility>

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"

namespace {

// At most seven digits: 1.071, 1234, 1.8.
std::string Show(float value) {
    // Seven digits with sign, point and exponent fit well within 32 characters, so the error code
    // of to_chars is not looked at. From eight whole digits on the form changes: 12345678 comes
    // out as 1.234568e+07.
    char buffer[32];
    return {buffer, std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::general, 7).ptr};
}

// The label of a line, then the attributes that it gathers, in the order shown. Each name has to
// be one that shuxing::Find knows, because GetTuJianMsg uses the result without a test.
constexpr std::pair<std::string_view, std::string_view> kGroups[] = {
    {"血量", "血量,血量恢复"},
    {"盾量", "盾量,盾量恢复"},
    {"蓝量", "蓝量,蓝量恢复"},
    {"攻击", "物伤,自然伤,冰伤,火伤,奥伤,暗伤,神圣伤"},
    {"防御", "护甲,自然抗,冰抗,火抗,奥抗,暗抗"},
    {"攻辅", "普攻间隔,命中,精准,法穿,暴击,暴伤,反击,反伤"},
    {"防辅", "闪避,格挡,格挡加成,法术格挡,法术格挡加成,暴抗,韧性"},
};

}  // namespace

// Anything below 1 is shown as 0, so a value of -3 reads as 0.
std::string Hero_BaseManager::GetShuXingShowStrTemp(int val_base) { return Navy(val_base >= 1 ? val_base : 0); }

// Zero and negative values give an empty string, which lets GetTuJianMsg append every attribute of
// a group without asking first. The space at the end parts one entry from the next.
std::string Hero_BaseManager::GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr) {
    if (val_curr <= 0) return "";
    return Str(Olive(shuxingName), "[", Blue(Show(val_curr)), "] ");
}

Hero_BaseManager::TuJianMsg Hero_BaseManager::GetTuJianMsg(const Hero_base& hero) {
    TuJianMsg msg{.who = {{"类别", Navy(hero.HSort)},
                          {"名称", Navy(hero.HName_model)},
                          {"站位", Navy(GetShuXingShowStrTemp(hero.HZhanWei))},
                          {"血脉", Navy(GetShuXingShowStrTemp(hero.HXueMai))},
                          {"领导力", Navy(GetShuXingShowStrTemp(hero.HLingDaoLi))}},
                  .ziZhi = {{"血量资质加成", Tinted("#820041", Show(hero.HZiZhi_xue_max))},
                            {"法力资质加成", Tinted("#820041", Show(hero.HZiZhi_lan_max))},
                            {"攻击资质加成", Tinted("#820041", Show(hero.HZiZhi_gong_max))},
                            {"防御资质加成", Tinted("#820041", Show(hero.HZiZhi_fang_max))}}};
    for (const auto& [label, names] : kGroups) {
        // The reference points into the vector and holds only until the next emplace_back, so it
        // must not outlive this pass of the loop. A group without a positive attribute keeps its
        // label with an empty value.
        std::string& value = msg.rest.emplace_back(label, "").second;
        for (const Text& name : MyTool::GetStringListByStr(names))
            value += GetShuXingStrByTiaoJian(name, shuxing::Find(name)->In(*hero.HShuXingObj));
    }
    msg.rest.emplace_back("主动技能", Tinted("#750075", hero.HSkill_ZhuDongStr));
    msg.rest.emplace_back("被动技能", Tinted("#642100", hero.HSkill_BeiDoneStr));
    msg.rest.emplace_back("军团技能", Purple(hero.HSkill_JunTuanStr));
    return msg;
}

std::string Hero_BaseManager::GetHeroBaseShowMsg(const Hero_base& hero) {
    const TuJianMsg msg = GetTuJianMsg(hero);
    std::string text;
    // The line break goes before a line, not after it, so the text neither starts nor ends with
    // one.
    for (const auto* lines : {&msg.who, &msg.ziZhi, &msg.rest})
        for (const auto& [label, value] : *lines) text += Str(text.empty() ? "" : "\n", label, "：", value);
    return text;
}
