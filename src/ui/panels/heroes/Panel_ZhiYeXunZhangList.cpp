#include "ui/panels/heroes/Panel_ZhiYeXunZhangList.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Skill.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const Register<Panel_ZhiYeXunZhangList> registered;

constexpr const char *kOne = "精确", *kMany = "批量";
constexpr const char* kNone = "还没有获得职业勋章";

}  // namespace

void Panel_ZhiYeXunZhangList::OnCreate() {
    class_tog->LoadToggleGroup_DanXuan(kOne, [this](const std::string& mode) {
        if (currCaoZuoType == mode) return;
        currCaoZuoType = mode;
        pages.Show(kSamePage);
    });
    pages.choiceSound = {};
    pages.then = [this](const auto&) { LoadShowCurrMsg(); };
    MyOnClick(*tran_up, [this] { TiShengLevel(); });
    MyOnClick(*tran_chongzhi, [this] { DoChongZhiZhiYeXunZhang(); });
    MyOnClick(*tran_del, [this] { DelXunZhang(); });
    MyOnClick(*tran_lock, [this] { DoLockOrNot(); });
}

void Panel_ZhiYeXunZhangList::LoadZhiYeXunZhangList(std::function<void()> changed_) {
    changed = std::move(changed_);
    class_tog->SetCurrToggleValue(currCaoZuoType = kOne);
    currZhiYeXunZhang = nullptr;
    pages.Filter(*class_zhiye, HeroManager::GetHeroZhiYeAll(true),
                 [](const XunZhang& medal, const Text& profession) { return medal->XZhiYe == profession; });
    pages.Load(
        [this] {
            pages.none = currCunDang.list_zhiyexunzhang.empty() ? kNone : "勋章都佩戴着，要先卸下";
            return Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangListByPosition("0");
        },
        "Prefabs/Main/one_xunzhangshow_prefab", [this](Object& cell, const XunZhang& medal) { FillCell(cell, medal); });
}

void Panel_ZhiYeXunZhangList::FillCell(Object& cell, const XunZhang& medal) {
    const auto gems = Image_xunzhang::GemsOf(*medal);
    const int general = int(std::ranges::count(gems, Image_xunzhang::Gem::通用));
    const bool isWild = medal->XType == Hero_ZhiYeXunZhang::野外;
    if (!currZhiYeXunZhang) currZhiYeXunZhang = medal;
    cell.SetName(medal->XName);
    cell.Get<Image_xunzhang>("Image_show").LoadXunZhang(*medal);
    cell.Get<Label>("comText").SetText(Str("名称：", Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowName(*medal),
                                           "\n品阶：", Blue(medal->XPinJie), "    等级：", Blue(medal->XLevel),
                                           "\n技能：",
                                           Rust(Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangSkillCount(medal)),
                                           isWild ? Str("    空白：", Blue(medal->XPinJie - general)) : Str()));
    cell.Child("Image_lock").SetActive(medal->XIsLock == 1);
    cell.Child("Image_tongyong").SetActive(isWild);
    cell.Child("Image_select").SetActive(medal->Id == currZhiYeXunZhang->Id);
    cell.Child("Image_del").SetActive(currCaoZuoType == kMany && medal->XIsLock == 0);
    MyOnClick(cell.Child("Image_del"), [this, medal] {
        DoDelZhiYeXunZhang(medal);
        OpenWaringForm("删除职业勋章成功！", kDone);
    });
    MyOnClick(cell, [this, medal] {
        currZhiYeXunZhang = medal;
        pages.Show(kSamePage);
    });
}

// --- The chosen one ---

void Panel_ZhiYeXunZhangList::LoadShowCurrMsg() {
    const bool isChosen = bool(currZhiYeXunZhang);
    const bool isFree = isChosen && currZhiYeXunZhang->XIsLock == 0;
    const std::string stone =
        isChosen ? HeroManager::GetNeedSkillShiNameBySkillLevel(currZhiYeXunZhang->XLevel, false) : "";
    img_show->GetObject().SetActive(isChosen);
    tran_up->GetObject().SetActive(isFree && !stone.empty());
    tran_chongzhi->GetObject().SetActive(isFree && currZhiYeXunZhang->XType == Hero_ZhiYeXunZhang::野外);
    tran_del->GetObject().SetActive(isFree);
    tran_lock->GetObject().SetActive(isChosen);
    LoadSkills();
    if (!isChosen) return class_msg->setCurrTextShow(kNone);

    const Hero_ZhiYeXunZhang& medal = *currZhiYeXunZhang;
    img_show->LoadXunZhang(medal);
    std::string text = Hero_ZhiYeXunZhangManager::GetZhiYeXunZhangShowMsg(currZhiYeXunZhang, false);
    if (!stone.empty())
        text += Str("\n提升等级需要花费 ", GoodsManager::GetGoodsShowName_ByBaseName(stone), "× ", Blue(2));
    class_msg->setCurrTextShow(text);
    text_up->SetText(Str("提 升　", medal.XLevel, " → ", medal.XLevel + 1));
    text_lock->SetText(medal.XIsLock == 1 ? Str(Tinted("#BB3D00", "解 锁")) : Str(Azure("锁 定")));
}

void Panel_ZhiYeXunZhangList::LoadSkills() {
    List<Ref<Skill_BeiDong>> skills;
    std::vector<Image_xunzhang::Gem> gems;
    if (currZhiYeXunZhang) {
        gems = Image_xunzhang::GemsOf(*currZhiYeXunZhang);
        for (const Text& name : MyTool::GetStringListByStr(currZhiYeXunZhang->XSkillNameStr))
            if (auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, currZhiYeXunZhang->XLevel))
                skills.push_back(std::move(skill));
    }
    for (int i = 0; i < 6; ++i) {
        Object& slot = Part(Str("Image_msg/one_skill_xiangqian_prefab", i + 1));
        slot.SetActive(currZhiYeXunZhang && i < currZhiYeXunZhang->XPinJie);
        const auto skill = i < int(skills.size()) ? skills[size_t(i)] : nullptr;
        slot.Get<Label>("comText").SetText(skill ? SkillManager::GetSkill_SkillBeiDongShowName(*skill, false)
                                                 : Str(Grey("未配置")));
        slot.Get<Image>("Image_gem")
            .SetTint(Image_xunzhang::ColorOf(skill ? gems[size_t(i)] : Image_xunzhang::Gem::无));
        MyOnClick(slot, [this, skill] {
            if (skill) OpenSkill(skill);
            else AddSkill();
        });
    }
}

void Panel_ZhiYeXunZhangList::DoLockOrNot() {
    AudioManager::PlayYinXiao(YinXiao::打造);
    currZhiYeXunZhang->XIsLock = 1 - currZhiYeXunZhang->XIsLock;
    Change<&CunDang::list_zhiyexunzhang>();
}

void Panel_ZhiYeXunZhangList::DelXunZhang() {
    constexpr const char* kCode = "0000";
    const auto entered = [this, medal = currZhiYeXunZhang](const std::string& text) {
        if (text != kCode) return OpenWaringForm("输入的信息不正确！");
        DoDelZhiYeXunZhang(medal);
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, "", Str("输入 ", Red(kCode), " 确认删除职业勋章"), {"数字"});
}

void Panel_ZhiYeXunZhangList::DoDelZhiYeXunZhang(const XunZhang& medal) {
    AudioManager::PlayYinXiao(YinXiao::打造);
    Hero_ZhiYeXunZhangManager::DelHero_ZhiYeXunZhang(medal->Id);
    currZhiYeXunZhang = nullptr;
}
