// How the bestiary describes a template.
#include <charconv>
#include <initializer_list>
#include <utility>

#include "catalogues/Hero_BaseManager.h"
#include "core/Numbers.h"
#include "core/Tints.h"

namespace {

// At most seven digits, as the game shows its floats: 1.071, 1234, 1.8.
std::string Show(float value) {
    char buffer[32];
    return {buffer, std::to_chars(buffer, buffer + sizeof buffer, value, std::chars_format::general, 7).ptr};
}

std::string Line(std::string_view label, std::string_view color, std::string_view value) {
    return Str("\n", label, "：", Tinted(color, value));
}

}  // namespace

std::string Hero_BaseManager::GetShuXingShowStrTemp(int val_base) { return Navy(val_base >= 1 ? val_base : 0); }

std::string Hero_BaseManager::GetShuXingStrByTiaoJian(std::string_view shuxingName, float val_curr) {
    if (val_curr <= 0) return "";
    return Str(Olive(shuxingName), "[", Blue(Show(val_curr)), "] ");
}

std::string Hero_BaseManager::GetHeroBaseShowMsg(const Hero::Hero_base& hero) {
    const Hero::HShuXing& block = *hero.HShuXingObj;
    using Items = std::initializer_list<std::pair<std::string_view, float>>;
    auto group = [this](std::string_view label, Items items) {
        std::string line = Str("\n", label, "：");
        for (auto [name, value] : items) line += GetShuXingStrByTiaoJian(name, value);
        return line;
    };
    return Str("类别：", Navy(hero.HSort),  //
               Line("名称", "#003D79", hero.HName_model), Line("站位", "#003D79", GetShuXingShowStrTemp(hero.HZhanWei)),
               Line("血脉", "#003D79", GetShuXingShowStrTemp(hero.HXueMai)),
               Line("领导力", "#003D79", GetShuXingShowStrTemp(hero.HLingDaoLi)),
               Line("血量资质加成", "#820041", Show(hero.HZiZhi_xue_max)),
               Line("法力资质加成", "#820041", Show(hero.HZiZhi_lan_max)),
               Line("攻击资质加成", "#820041", Show(hero.HZiZhi_gong_max)),
               Line("防御资质加成", "#820041", Show(hero.HZiZhi_fang_max)),
               group("血量", {{"血量", block.HXue}, {"血量恢复", block.HXue_add}}),
               group("盾量", {{"盾量", block.HDun}, {"盾量恢复", block.HDun_add}}),
               group("蓝量", {{"蓝量", block.HLan}, {"蓝量恢复", block.HLan_add}}),
               group("攻击", {{"物伤", block.HGong_wu},
                              {"自然伤", block.HGong_ziran},
                              {"冰伤", block.HGong_bing},
                              {"火伤", block.HGong_huo},
                              {"奥伤", block.HGong_ao},
                              {"暗伤", block.HGong_an},
                              {"神圣伤", block.HGong_shensheng}}),
               group("防御", {{"护甲", block.HHuJia},
                              {"自然抗", block.HFang_ziran},
                              {"冰抗", block.HFang_bing},
                              {"火抗", block.HFang_huo},
                              {"奥抗", block.HFang_ao},
                              {"暗抗", block.HFang_an}}),
               group("攻辅", {{"普攻间隔", block.HSuDu},
                              {"命中", block.HMingZhong},
                              {"精准", block.HJingZhun},
                              {"法穿", block.HFaChuan},
                              {"暴击", block.HBaoJi},
                              {"暴伤", block.HBaoShang},
                              {"反击", block.HFanJi},
                              {"反伤", block.HFanShang}}),
               group("防辅", {{"闪避", block.HShanBi},
                              {"格挡", block.HGeDang},
                              {"格挡加成", block.HGeDangJiaCheng},
                              {"法术格挡", block.HGeDang_fa},
                              {"法术格挡加成", block.HGeDangJiaCheng_fa},
                              {"暴抗", block.HBaoKang},
                              {"韧性", block.HRenXing}}),
               Line("主动技能", "#750075", hero.HSkill_ZhuDongStr), Line("被动技能", "#642100", hero.HSkill_BeiDoneStr),
               Line("军团技能", "#5B00AE", hero.HSkill_JunTuanStr));
}
