#include "ui/panels/heroes/Panel_HeroMsg_ZhuangBeiFangAn.h"

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

const Register<Panel_HeroMsg_ZhuangBeiFangAn> registered;

void Panel_HeroMsg_ZhuangBeiFangAn::LoadZhuangBeiFangAnList(const Text& hId_) {
    hId = hId_;
    LoadList();
}

void Panel_HeroMsg_ZhuangBeiFangAn::LoadList() {
    const auto saved = HeroManager::GetHeroSaveById(hId);
    if (!saved) return;
    FillList(*tran_content, "Prefabs/Main/one_zhuangbeifangan_prefab", HeroManager::GetZhuangBeiFangAnListByHId(hId),
             [&](Object& cell, const auto& fangAn) {
                 const char* color = saved->HZhuangBeiFangAnOrder == fangAn->FOrder ? "#A23400" : "#5B5B5B";
                 cell.Get<Label>("comText").SetText(Str(Tinted(color, fangAn->FName)));
                 MyOnClick(cell.Child("Image_rename"), [=, this] { Rename(*fangAn); });
                 MyOnClick(cell.Child("Image_select"), [=, this] {
                     saved->HZhuangBeiFangAnOrder = fangAn->FOrder;
                     Change<&CunDang::list_HeroSave>();
                     Beside<Panel_HeroMsg>().Reload();
                     AudioManager::PlayYinXiao(YinXiao::打造);
                     Close();
                 });
             });
}

void Panel_HeroMsg_ZhuangBeiFangAn::Rename(const ZhuangBeiFangAn& fangAn) {
    Open<Panel_GetInputMsg>().LoadGetInputMsg(
        [this, order = fangAn.FOrder](const std::string& name) {
            const int length = MyTool::Length(name);
            if (length < 3 || length > 15) return OpenWaringForm("长度只能在3到15个字符之间");
            AudioManager::PlayYinXiao(YinXiao::打造);
            HeroManager::UpdateZhuangBeiFangAnName(hId, order, name);
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
        },
        fangAn.FName, "输入方案名称", {"中文", "大写字母", "小写字母", "数字"});
}
