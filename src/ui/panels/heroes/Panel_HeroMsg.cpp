#include "ui/panels/heroes/Panel_HeroMsg.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "model/Hero.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "ui/panels/heroes/Image_xunzhang.h"
#include "ui/panels/heroes/Panel_HeroMsg_ChangeImg.h"
#include "ui/panels/heroes/Panel_HeroMsg_ZhuangBeiFangAn.h"
#include "ui/panels/heroes/Panel_ZhiYeXunZhang.h"
#include "ui/panels/skills/Panel_SkillOrderSet.h"

namespace {
const Register<Panel_HeroMsg> registered;
constexpr const char *kShuXing = "属性信息", *kSkill = "技能信息";

constexpr const char* kShuoMing[][2] = {
    {"资质", "每升一级，生命、法力、攻击和防御按各自的资质成长。"},
    {"血脉", "每高一点，技能最高能多练一级，到11级为止。"},
    {"精力", "赶路、干活和打仗都要用。越少，造成的伤害越低，见底时低两成。"},
    {"专业", "做得越多越熟，最高是等级的五倍。"},
    {"护盾", "先于生命承受伤害。"},
    {"攻击", "技能按自己的系别取用对应的伤害，物理技能取物伤，火焰技能取火伤。"},
    {"护甲与抗性", "减免对应系别的伤害。没有人能抵抗神圣伤害。"},
    {"普攻间隔", "两次普通攻击相隔的秒数，越短越好。"},
    {"命中与闪避", "命中越高，越不容易打空。"},
    {"精准", "攻击和施法更少失误，最高10点。"},
    {"法穿", "无视目标的一部分抗性。"},
    {"暴击与暴伤", "打出暴击的机率，和暴击多造成的伤害。暴抗能减少自己被暴击时多受的伤害。"},
    {"追击", "打倒敌人以后再打一下的机率；打出暴击以后也会，但机率减半。"},
    {"反击", "挨打之后还一下的机率。"},
    {"格挡", "挡住攻击的机率，挡住的那一下少受许多伤害，格挡加成让它更少。物理和法术分开算。"},
    {"反伤", "受到攻击时还给对方的伤害。"},
    {"韧性", "按百分比减少受到的所有伤害，最高30点。"},
};
std::string GetShuoMing() {
    std::string text;
    for (const auto& [word, meaning] : kShuoMing) text += Str(text.empty() ? "" : "\n", Brown(word), "：", meaning);
    return text;
}

}  // namespace

Color RankColor(int pinJie) {
    static constexpr Color colors[] = {{0.54f, 0.54f, 0.54f}, {0.29f, 0.60f, 0.29f}, {0.24f, 0.42f, 0.75f},
                                       {0.54f, 0.24f, 0.75f}, {0.82f, 0.54f, 0.17f}, {0.75f, 0.24f, 0.24f}};
    return colors[std::clamp(pinJie, 1, 6) - 1];
}

void Panel_HeroMsg::LoadHeroMsg(const Ref<Hero>& hObj_, const Menu& dic_menu_, const Callback& callback_,
                                bool bol_canEdit_) {
    hObj = hObj_;
    dic_menu = dic_menu_;
    callback = callback_;
    bol_canEdit = bol_canEdit_;
    currShowType = kShuXing;
    tran_bigImg->SetActive(false);

    LoadShowTypeButttonShow();
    LoadHeroMsg();
    LoadZhuangBeiList();
    WarnOfWear();
    LoadSkillList();
    LoadCloseBtn();
    menu->LoadMenu(*this, dic_menu, [this](const std::string& key) { Report(key); });
    for (Label* label : {&*text_links, &*text_jieshao, &*text_qita})
        label->OnLink([this](const std::string& what) { OnLink(what); });
}

void Panel_HeroMsg::LoadHeroMsg() {
    text_showTitle->SetText(HeroManager::GetHeroShowName(*hObj, true));
    class_showHeroFace->LoadHeroFaceShow("Standing/" + hObj->HImg_face);
    img_rank->SetTint(RankColor(hObj->HPinJie));
    MyOnClick(class_showHeroFace->GetObject(), [this] { LoadBigImg(); });
    text_showWuXing->SetText(MyTool::GetZhiYeShow(hObj->HZhiYe, true));
    text_showMsg->SetText(GetShowMsg());
    text_showZiZhi->SetText(GetZiZhiMsg());
    LoadJingYan();
    LoadZhiYeXunZhang();
    LoadFangAn();
    const bool isTable = currShowType == kShuXing;
    text_showShuXing->GetObject().SetActive(!isTable);
    tran_shuxing->SetActive(isTable);
    const std::string other = GetOtherMsg(), below = GetNaiJiuMsg() + other;
    text_showShuXing->setCurrTextShow(GetSkillMsg() + other);
    text_jieshao->SetText(GetJieShaoMsg());
    class_shuxing->LoadShuXing(*hObj);
    text_qita->SetText(below.empty() ? below : below.substr(1));
}

// --- What changes is told ---

Ref<Hero_save> Panel_HeroMsg::GetSaved() const {
    return bol_canEdit ? HeroManager::GetHeroSaveById(hObj->HId) : nullptr;
}

void Panel_HeroMsg::Report(const std::string& what) const {
    if (callback) callback(what);
}

// A hero of another kind, such as one in the midst of a battle, stays as it was handed over.
void Panel_HeroMsg::ReadAgain() {
    if (const auto saved = GetSaved()) hObj = HeroManager::CreateHeroObjByHeroSave(saved);
}

void Panel_HeroMsg::Reload() {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    ReadAgain();
    LoadHeroMsg(hObj, dic_menu, callback, bol_canEdit);
}

void Panel_HeroMsg::LoadAgain() {
    if (!hObj) return;
    ReadAgain();
    LoadHeroMsg();
    LoadZhuangBeiList();
    LoadSkillList();
}

// --- Buttons ---

void Panel_HeroMsg::LoadShowTypeButttonShow() {
    text_btn_showType->SetText(currShowType == kShuXing ? Brown("属性信息") : Purple("技能信息"));
    MyOnClick(*btn_showType, [this] {
        currShowType = currShowType == kShuXing ? kSkill : kShuXing;
        LoadShowTypeButttonShow();
        LoadHeroMsg();
    });
    MyOnClick(*btn_shuxingshuoming_btn, [this] { OpenMessageForm_long(GetShuoMing(), "属性说明"); });
}

void Panel_HeroMsg::LoadCloseBtn() {
    btn_close->SetHandler([this] {
        AudioManager::PlayYinXiao(YinXiao::摩擦);
        Report("关闭");
        Close();
    });
}

void Panel_HeroMsg::LoadBigImg() {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    tran_bigImg->SetActive(true);
    SetImageShow(*img_bigImg, "Standing/" + hObj->HImg_face);
    MyOnClick(*btn_changeimg, [this] {
        if (!bol_canEdit) return OpenWaringForm("不可编辑");
        Open<Panel_HeroMsg_ChangeImg>().LoadHeroImgSelect(
            [this](const std::string& name) {
                const auto saved = HeroManager::GetHeroSaveById(hObj->HId);
                if (!saved) return;
                saved->HImg_face = name;
                Change<&CunDang::list_HeroSave>();
                Reload();
                Report("变更图片");
            },
            HeroManager::CheckIsZhuJue(hObj->HId));
    });
    MyOnClick(*btn_bigImg_close, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        tran_bigImg->SetActive(false);
    });
}

void Panel_HeroMsg::LoadZhiYeXunZhang() {
    const auto medal = Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangByHId(hObj->HId);
    btn_zhiyexunzhang->GetObject().SetActive(medal || bol_canEdit);
    tran_zhiyexunzhang->SetActive(medal != nullptr);
    if (medal) tran_zhiyexunzhang->Get<Image_xunzhang>("medal").LoadXunZhang(*medal);
    text_zhiyexunzhang_level->SetText(medal ? Str(medal->XLevel) : "");
    text_zhiyexunzhang_level->GetObject().Parent()->SetActive(medal != nullptr);
    MyOnClick(*btn_zhiyexunzhang, [=, this] {
        if (!bol_canEdit) return;
        if (!medal) return SelectZhiYeXunZhang();
        Open<Panel_ZhiYeXunZhangMsg>().LoadZhiYeXunZhangMsg(medal, [this] {
            Report("更换职业勋章");
            Reload();
        });
    });
}

void Panel_HeroMsg::SelectZhiYeXunZhang() {
    Open<Panel_ZhiYeXunZhang_Select>().LoadZhiYeXunZhangSelect(*hObj, [this](const auto& medal) {
        AudioManager::PlayYinXiao(YinXiao::打造);
        Hero_ZhiYeXunZhangManager::UpdateHero_ZhiYeXunZhangPosition(medal->Id, hObj->HId);
        Reload();
        Report("更换职业勋章");
    });
}

// Sets of equipment, and the order of the skills: for a hero that may be changed.
void Panel_HeroMsg::LoadFangAn() {
    tran_showFangAn->GetObject().Parent()->SetActive(bol_canEdit);
    Object& bar = *slider_jingyan->GetObject().Parent();  // beside them, or as wide as the sheet
    Box place = bar.GetBox();
    place.left = bol_canEdit ? 414 : 0;
    bar.SetBox(place);
    if (!bol_canEdit) return;
    const auto saved = HeroManager::GetHeroSaveById(hObj->HId);
    const auto fangAn =
        saved ? HeroManager::GetZhuangBeiFangAnByOrder(hObj->HId, saved->HZhuangBeiFangAnOrder) : nullptr;
    text_showFangAn->SetText(fangAn ? Str("方案：", Brown(fangAn->FName)) : Str("方案：", Grey("未配置")));
    MyOnClick(*tran_showFangAn, [this] { Open<Panel_HeroMsg_ZhuangBeiFangAn>().LoadZhuangBeiFangAnList(hObj->HId); });
    MyOnClick(*tran_tiaozheng, [this] {
        Open<Panel_SkillOrderSet>().LoadSkillOrderSet(hObj);
        Report("调整技能");
    });
}
