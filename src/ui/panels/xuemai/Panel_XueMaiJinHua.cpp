#include "ui/panels/xuemai/Panel_XueMaiJinHua.h"

#include "battle/run/XueMaiShiLian.h"
#include "catalogues/PictureWords.h"
#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/XueMaiJinHuaModel.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/xuemai/Panel_GetJiangLi.h"
#include "ui/panels/xuemai/Panel_ResultJieSuan.h"

namespace {

const Register<Panel_XueMaiJinHua> registered;

constexpr const char *kJiNeng = "技能", *kXieDai = "携带";

const XueMaiJinHuaModel& Trial() { return *currCunDang.currXueMaiJinHua; }

// Each special relic once, with how many there are.
OrderedMap<int> GetTeShuYiBao() {
    OrderedMap<int> counts;
    for (const auto& relic : Trial().List_YiBao)
        if (relic->YType == "特殊") ++counts[relic->YName];
    return counts;
}

}  // namespace

void Panel_XueMaiJinHua::LoadXueMaiJinHua() {
    AudioManager::SuiJiPlayBackground("探索");
    group_selectType->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currCaoZuoType = type;
        LoadContent_down();
    });
    currCaoZuoType = kJiNeng;
    MyOnClick(*btn_tiaozhan, [this] { DoTiaoZhan(); });
    MyOnClick(*btn_likai, [this] { DoLiKai(); });
    MyOnClick(*btn_yibaojiacheng, [this] { ShowTeShuYiBao(); });
    MyOnClick(img_heroFace->GetObject(),
              [this] { Open<Panel_HeroMsg>().LoadHeroMsg(XueMaiShiLian::CreateHeroObjCurr()); });
    LoadContent_up();
    LoadContent_down();
    LoadHeroMessage();
    CancelDelays();
    Delay(0.5f, [this] { CheckIsEndOrGetJiangLi(); });
}

void Panel_XueMaiJinHua::LoadContent_up() {
    text_showMuBiaoGuanQia->SetText(Str("目标：", Crimson(XueMaiShiLian::GetCurrFuBenName())));
    const int won = Trial().LiLianJinDu;
    ShowJinDu(*tran_content_jindu, int(Trial().DicList_FuBenName.size()), won, won);
}

void Panel_XueMaiJinHua::ShowJinDu(Object& road, int battles, int won, int glowing, bool isWhole) {
    constexpr int kHalf = 43;  // of a lamp
    XiaoHuiAllChildObj_fromPool(road);
    for (int i = 0; i < battles; ++i) {
        const LampLook& place = PictureWords::lamps.Rows()[size_t(i)];
        Object& lamp = CreateGameObj_fromPool("Prefabs/XueMaiJinHu/one_jindu_prefab", road);
        lamp.SetLeftTop(float((isWhole ? place.wholeX : place.x) - kHalf),
                        float((isWhole ? place.wholeY : place.y) - kHalf));
        lamp.Get<Label>("comText").SetText(Str(Tinted(i > won ? "#930000" : i == won ? "#A23400" : "#5B5B5B", i + 1)));
        lamp.Child("Image_select").SetActive(i == glowing);
        lamp.Get<Image>().SetPicture(i < won ? "xuemai/lamp_won" : "xuemai/lamp");
    }
}

void Panel_XueMaiJinHua::LoadContent_down() {
    const bool isJiNeng = currCaoZuoType == kJiNeng, isXieDai = currCaoZuoType == kXieDai;
    tran_content_skill->GetObject().SetActive(isJiNeng);
    tran_content_xiedai->GetObject().SetActive(isXieDai);
    tran_content_yibao->GetObject().SetActive(!isJiNeng && !isXieDai);
    if (isJiNeng) tran_content_skill->LoadContent_Msg(*this);
    else if (isXieDai) tran_content_xiedai->LoadContent_XieDai(*this);
    else tran_content_yibao->LoadContent_YiBao();
}

void Panel_XueMaiJinHua::LoadHeroMessage() {
    const XueMaiJinHuaModel& trial = Trial();
    const auto [max_count_zhudong, max_count_beidong, max_count_hero] = XueMaiShiLian::GetShangXian();
    const std::string refusal = XueMaiShiLian::GetFireCheckResult();
    std::string races;
    for (const Text& race : trial.List_XianDingZhongZu) races += (races.empty() ? "" : "、") + Tinted("#D200D2", race);
    text_btn_yibaojiacheng->SetText(Str("异宝加成 × ", Blue(GetTeShuYiBao().size())));
    SetImageShow(*img_heroFace, "Standing/" + PictureWords::PortraitOf(trial.HeroModelName));
    text_showMsg->SetText(Str("当前模型：", Tinted(MyTool::GetColorByPinZhi(4), trial.HeroModelName), "\n开战验证：",
                              refusal.empty() ? Str(Green("可以开战")) : Str(Red(refusal)), "\n拥有装备：",
                              Blue(trial.List_ZhuangBei.size()), "    随从：", Blue(trial.List_Hero.size()), " / ",
                              max_count_hero, "\n拥有技能：主动[", Blue(trial.DicList_ZhuDong.size()), " / ",
                              max_count_zhudong, "]、被动[", Blue(trial.DicList_BeiDong.size()), " / ",
                              max_count_beidong, "]\n种族限定：", races));
}

void Panel_XueMaiJinHua::ShowTeShuYiBao() {
    std::string text = "当前特殊异宝加成如下：";
    for (const auto& [name, count] : GetTeShuYiBao())
        text += Str("\n",
                    XueMaiJinHuaModelManager::GetYiBaoShowMsg(*XueMaiJinHuaModelManager::CreateYiBaoModelByName(name)),
                    count < 2 ? "" : Str(" [叠加：", Blue(count), "]"));
    OpenMessageForm_long(text, "特殊异宝加成");
}

// --- On, or out ---

bool Panel_XueMaiJinHua::CheckIsEndOrGetJiangLi() {
    CancelDelays();
    const XueMaiJinHuaModel& trial = Trial();
    if (trial.CurrResult == trial.落败 || (trial.CurrResult == trial.胜利 && XueMaiShiLian::IsEnd()))
        Open<Panel_ResultJieSuan>().LoadResultJieSuan();
    else if (trial.CurrResult == trial.胜利 && !trial.List_Hero_lastFire.empty())
        Open<Panel_GetJiangLi>().LoadGetJiangLi(*this);
    else return false;
    return true;
}

void Panel_XueMaiJinHua::DoTiaoZhan() {
    if (CheckIsEndOrGetJiangLi()) return;
    if (const std::string refusal = XueMaiShiLian::DoFire(); !refusal.empty()) return OpenWaringForm(refusal);
    AudioManager::PlayYinXiao(YinXiao::号角);
    Stage::LoadScene("Fire");
}

void Panel_XueMaiJinHua::DoLiKai() {
    if (CheckIsEndOrGetJiangLi()) return;
    Ask(Str("确定要", Red("提前结束历练"), "吗？"), [this] {
        currCunDang.currXueMaiJinHua->CurrResult = XueMaiJinHuaModel::落败;
        CheckIsEndOrGetJiangLi();
    });
}
