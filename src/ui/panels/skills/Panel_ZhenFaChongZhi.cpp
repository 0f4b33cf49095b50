#include "ui/panels/skills/Panel_ZhenFaChongZhi.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/skills/SkillNames.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/skills/Panel_SkillSelect.h"

const Register<Panel_ZhenFaChongZhi> registered;

void Panel_ZhenFaChongZhi::OnCreate() {
    MyOnClick(*btn_clear, [this] { Clear(); });
    for (const auto& [button, count] : {std::pair{"comButton1", 1}, {"comButton2", 10}, {"comButton3", 20}})
        MyOnClick(tran_bottom->Child(button), [this, count] { DoChongZhiZhenFa(count); });
}

void Panel_ZhenFaChongZhi::LoadChongZhiZhenFa(const Text& zId) {
    currId = zId;
    LoadShuXingSet();
}

void Panel_ZhenFaChongZhi::LoadShuXingSet() {
    const ZhenFa& curr = *ZhenFaManager::GetZhenFaObjById(currId);
    class_showZhenFa->LoadShowZhenFa(ZhenFaManager::GetZuoBiaoList(curr.ZPosition_str), curr.ZPinJie);
    for (const TiaoJian& each : list_tiaojian) LoadTiaoJian(each);
    LoadSkill("Image_skill1", least.ZSkillName1);
    LoadSkill("Image_skill2", least.ZSkillName2);
    LoadSkill("Image_skill3", least.ZSkillName3);
    const Action price = ZhenFaManager::GetChongZhiPrice(1);
    materials->LoadPrice(price, [this](const Ref<Goods>& gObj) {
        if (gObj->GName != "金币") OpenGoodsMsg(*this, gObj);
    });
    text_showResult->SetText(price.GetPriceShow());
}

// --- What is wanted ---

void Panel_ZhenFaChongZhi::LoadTiaoJian(const TiaoJian& tiaoJian) {
    const ZhenFa& curr = *ZhenFaManager::GetZhenFaObjById(currId);
    Object& button = tran_bottom->Child(tiaoJian.button);
    const std::string own = tiaoJian.shuXingName ? std::string(curr.*tiaoJian.shuXingName) : "";
    const std::string name = own.empty() ? tiaoJian.name : own;
    const float unit = tiaoJian.least == &qianli_min ? 100 : 1, value = float(*tiaoJian.least) / unit;
    const bool isSet = value > 0;
    button.Get<Image>().SetPicture(isSet ? "look/button_main" : "look/button");
    if (tiaoJian.shuXingName) button.Get<Image>("Image").SetPicture(own.empty() ? "" : "Img_Skill/" + own);
    button.Get<Label>("comText").SetText(isSet ? Str(Olive(name), "：", Blue(value)) : Str(Pale("未配置")));
    MyOnClick(button, [=, this, &tiaoJian] {
        const auto set = [this, &tiaoJian](int count) {
            *tiaoJian.least = count;
            LoadShuXingSet();
        };
        OpenCountSetForm(0, tiaoJian.most, set, *tiaoJian.least);
    });
}

void Panel_ZhenFaChongZhi::LoadSkill(const char* button, Text& name) {
    Object& object = tran_bottom->Child(button);
    object.Get<Image>().SetPicture(name.empty() ? "look/button" : "look/button_main");
    object.Get<Label>("comText").SetText(name.empty()
                                             ? Str(Pale("无要求"))
                                             : SkillManager::GetSkill_SkillBeiDongShowName(
                                                   *Skill_BaseManager::CreateSkill_BeiDongByName(name, 1), false));
    MyOnClick(object, [this, &name] { SelectSkill(name); });
}

void Panel_ZhenFaChongZhi::SelectSkill(Text& name) {
    auto offered = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::战斗);
    for (const Text& wanted : {least.ZSkillName1, least.ZSkillName2, least.ZSkillName3})
        offered.Erase(&Skill_BeiDong::SName, wanted);
    const auto choose = [this, &name](const Ref<Skill_BeiDong>& skill) {
        name = skill->SName;
        LoadShuXingSet();
    };
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(offered, choose, "技能选择");
}

void Panel_ZhenFaChongZhi::Clear() {
    least = {};
    qianli_min = skillCount = 0;
    LoadShuXingSet();
}

// --- The throws ---

void Panel_ZhenFaChongZhi::DoChongZhiZhenFa(int count) {
    const Action price = ZhenFaManager::GetChongZhiPrice(count);
    if (!price.GetRefusal().empty()) return OpenMessageForm_duan(price.GetPriceShow(), "材料不足");
    const auto run = New<ZhenFaChongZhi>({.zId = currId, .least = least, .skillCount = skillCount, .most = count});
    run->least.ZQianLi = float(qianli_min) / 100;
    Do(ZhenFaManager::ChongZhi(run), [=, this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenMessageForm_long(run->report, run->isFound ? "匹配成功！" : "匹配失败");
    });
}
