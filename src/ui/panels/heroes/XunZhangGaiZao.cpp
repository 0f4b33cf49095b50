// What can be made of a medal: a higher level, and other skills.
#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/skills/SkillNames.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Skill.h"
#include "ui/panels/heroes/Panel_ZhiYeXunZhangList.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_MuBiaoHuDong.h"
#include "ui/panels/skills/Panel_SkillSelect.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"

namespace {

constexpr std::string_view kBianXing = "变形";  // a druid's forms, in place of one skill
constexpr const char* kChongZhi = "职业勋章技能已重置";

}  // namespace

void Panel_ZhiYeXunZhangList::Changed(const std::string& news) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    OpenWaringForm(news, kDone);
    changed();
}

void Panel_ZhiYeXunZhangList::TiShengLevel() {
    const Action rise = Hero_ZhiYeXunZhangManager::TiShengLevel(currZhiYeXunZhang);
    if (Refuses(rise)) return;
    std::string price;
    for (const auto& [stone, count] : rise.goods)
        price = Str(GoodsManager::GetGoodsShowName_ByBaseName(stone), " × ", Blue(count));
    AskAndDo(Str("确定要花费 ", price, " 来提升当前职业勋章的等级吗？"), rise, [this, medal = currZhiYeXunZhang] {
        Changed(Str(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*medal), "的等级提升到 ", Brown(medal->XLevel),
                    " 级"));
    });
}

// --- One of its skills ---

void Panel_ZhiYeXunZhangList::OpenSkill(const Ref<Skill_BeiDong>& skill) {
    const auto enhanced = Skill_BaseManager::CreateSkill_ZhuDongByName(skill->SXianDing_skill, 1);
    const bool isGeneral = enhanced && enhanced->SXianDingZhiYe.empty();
    const std::string text =
        Str(SkillManager::GetSkill_SkillBeiDongShowName(*skill, true), "\n",
            isGeneral
                ? Str(Rust("当前技能不能被移除"))
                : Str(Rust("移除技能需花费",
                           Blue(Hero_ZhiYeXunZhangManager::YiChuSkill(currZhiYeXunZhang, skill->SName).gold), "金币")));
    OrderedMap<std::string> menu;
    if (isGeneral) menu["重置"] = Red("重 置");
    else menu["移除"] = Red("移 除");
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("增强技能", "Img_Skill/大卷轴", text, menu,
                                                [this, skill](const std::string& key) {
                                                    if (key == "移除") RemoveSkill(skill->SName);
                                                    else DoChongZhiZhiYeXunZhang_one(*skill);
                                                });
}

void Panel_ZhiYeXunZhangList::RemoveSkill(const Text& skillName) {
    const Action removal = Hero_ZhiYeXunZhangManager::YiChuSkill(currZhiYeXunZhang, skillName);
    AskAndDo(Str("确定要", Red("花费", Blue(removal.gold), "金币"), "移除当前技能吗？"), removal,
             [] { AudioManager::PlayYinXiao(YinXiao::打造); });
}

void Panel_ZhiYeXunZhangList::AddSkill() {
    const Hero_ZhiYeXunZhang& medal = *currZhiYeXunZhang;
    const auto fits = [&](const Skill_BeiDong& skill) {
        if (medal.XZhiYe == ZhiYe::通用) return true;
        if (skill.SXianDing_skill == kBianXing) return medal.XZhiYe == ZhiYe::德鲁伊;
        const auto enhanced = Skill_BaseManager::CreateSkill_ZhuDongByName(skill.SXianDing_skill, 1);
        return enhanced && enhanced->SXianDingZhiYe == medal.XZhiYe;
    };
    auto skills = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能升阶, medal.XLevel);
    const auto owned = MyTool::GetStringListByStr(medal.XSkillNameStr);
    std::erase_if(skills, [&](const auto& skill) { return owned.Contains(skill->SName) || !fits(*skill); });
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(
        skills,
        [this](const Ref<Skill_BeiDong>& skill) {
            Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhangSkill(currZhiYeXunZhang->Id, skill->SName);
            AudioManager::PlayYinXiao(YinXiao::打造);
            Beside<Panel_Main>().DoneXinShouZhiYin(25);
        },
        "选择技能", "技能升阶");
}

// --- Others by chance, on medals from the wild ---

// Asked twice, then done at once.
void Panel_ZhiYeXunZhangList::AskChongZhi(const std::string& what, const Action& change, std::function<void()> done) {
    constexpr int kTimes = 2;
    if (count_chongzhi >= kTimes) return Do(change, done);
    if (Refuses(change)) return;
    ++count_chongzhi;
    AskAndDo(Str("确定要花费一颗", GoodsManager::GetGoodsShowName_ByBaseName(change.goods.begin()->first), "重置", what,
                 "吗？"),
             change, done);
}

void Panel_ZhiYeXunZhangList::DoChongZhiZhiYeXunZhang() {
    AskChongZhi(Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*currZhiYeXunZhang) + "的技能",
                Hero_ZhiYeXunZhangManager::ChongZhi(currZhiYeXunZhang), [this] { Changed(kChongZhi); });
}

// The price is for the three to choose from.
void Panel_ZhiYeXunZhangList::DoChongZhiZhiYeXunZhang_one(const Skill_BeiDong& skill) {
    const auto put = [this, old = skill.SName](const Ref<Skill_BeiDong>& chosen) {
        Hero_ZhiYeXunZhangManager::ReplaceHero_ZhiYeXunZhangSkill(currZhiYeXunZhang->Id, old, chosen->SName);
        Changed(kChongZhi);
    };
    AskChongZhi("技能" + SkillManager::GetSkill_SkillBeiDongShowName(skill, false),
                Hero_ZhiYeXunZhangManager::ChongZhi_one(currZhiYeXunZhang), [this, put] {
                    Open<Panel_Goods_CiZhuiSelect>().LoadCiZhuiSelect(
                        Hero_ZhiYeXunZhangManager::GetZhiZhiYeXunZhangSkillList(*currZhiYeXunZhang), put, "选择技能");
                });
}
