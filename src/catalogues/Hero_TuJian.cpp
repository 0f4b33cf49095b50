// How the bestiary describes a template.
#include <charconv>
#include <utility>

#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"

namespace {

// At most seven digits, as the game shows its floats: 1.071, 1234, 1.8.
std::string Show(float value) {
    char buffer[32];
    return {buffer, std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::general, 7).ptr};
}

std::string Line(std::string_view label, const std::string& value) { return Str("\n", label, "：", value); }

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

std::string Hero_BaseManager::GetShuXingShowStrTemp(int val_base) { return Navy(val_base >= 1 ? val_base : 0); }

std::string Hero_BaseManager::GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr) {
    if (val_curr <= 0) return "";
    return Str(Olive(shuxingName), "[", Blue(Show(val_curr)), "] ");
}

std::string Hero_BaseManager::GetHeroBaseShowMsg(const Hero_base& hero) {
    std::string shuXing;
    for (const auto& [label, names] : kGroups) {
        shuXing += Str("\n", label, "：");
        for (const Text& name : MyTool::GetStringListByStr(names))
            shuXing += GetShuXingStrByTiaoJian(name, shuxing::Find(name)->In(*hero.HShuXingObj));
    }
    return Str("类别：", Navy(hero.HSort),  //
               Line("名称", Navy(hero.HName_model)), Line("站位", Navy(GetShuXingShowStrTemp(hero.HZhanWei))),
               Line("血脉", Navy(GetShuXingShowStrTemp(hero.HXueMai))),
               Line("领导力", Navy(GetShuXingShowStrTemp(hero.HLingDaoLi))),
               Line("血量资质加成", Tinted("#820041", Show(hero.HZiZhi_xue_max))),
               Line("法力资质加成", Tinted("#820041", Show(hero.HZiZhi_lan_max))),
               Line("攻击资质加成", Tinted("#820041", Show(hero.HZiZhi_gong_max))),
               Line("防御资质加成", Tinted("#820041", Show(hero.HZiZhi_fang_max))), shuXing,
               Line("主动技能", Tinted("#750075", hero.HSkill_ZhuDongStr)),
               Line("被动技能", Tinted("#642100", hero.HSkill_BeiDoneStr)),
               Line("军团技能", Purple(hero.HSkill_JunTuanStr)));
}
