#include "ui/panels/heroes/Panel_HeroMsg_ChangeImg.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const Register<Panel_HeroMsg_ChangeImg> registered;
const Register<Panel_HeroMsg_ChangeImg_hanhua> registeredHanHua;

// "q001", "q002" …
List<Text> Numbered(int first, int last) {
    List<Text> names;
    for (int number = first; number <= last; ++number) names.push_back("q" + Str(1000 + number).substr(1));
    return names;
}

}  // namespace

// --- Portraits ---

void Panel_HeroMsg_ChangeImg::LoadHeroImgSelect(std::function<void(const std::string&)> callback, bool isZhuJue_) {
    isZhuJue = isZhuJue_;
    currType = "兑换";
    class_type->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        currType = type;
        pages.Show(kSamePage);
    });
    class_type->SetBtnActive(currType);
    pages.none = "还没有兑换过形象";
    pages.Load([this] { return GetImgList(currType); }, "Prefabs/Main/one_img_select_prefab",
               [=, this](Object& cell, const Text& name) {
                   SetImageShow(cell.Get<Image>("Image_show"), "Bust/" + name);
                   MyOnClick(cell.Child("Image_sethanhua"),
                             [this, name] { Open<Panel_HeroMsg_ChangeImg_hanhua>().LoadChangeImgHanHua(name); });
                   MyOnClick(cell.Child("Image_select"), [=, this] {
                       callback(name);
                       Close();
                   });
               },
               kSamePage);
}

List<Text> Panel_HeroMsg_ChangeImg::GetImgList(std::string_view type) const {
    if (type == "Q版") return Numbered(1, 48);
    if (type == "特殊") return Numbered(50, 69);
    List<Text> names;
    if (isZhuJue) {
        const auto zhuJue = HeroManager::GetHeroSaveZhuJue();
        const auto faces = UserManager::GetZhuJueImgDicList();
        const auto* ofRace = faces.Find(zhuJue->HSort);
        if (const auto* both = ofRace ? ofRace->Find(zhuJue->HZhiYe) : nullptr)
            names = MyTool::GetStringListByStr(*both);
    }
    if (currCunDang.currUserOtherObj)
        for (const Text& name : currCunDang.currUserOtherObj->UnLockImgList) names.push_back(name);
    return names;
}

// --- Shouts ---

void Panel_HeroMsg_ChangeImg_hanhua::LoadChangeImgHanHua(const std::string& imgNo) {
    SetImageShow(*img_show, "Bust/" + imgNo);
    const auto stored = HeroManager::GetTouXiangHanHuaByImgNo(imgNo);
    tObj = stored ? *stored : TouXiangHanHua{.ImgNo = imgNo};
    const auto loadAll = [this] {
        LoadShout(*btn_chuchang, "出战喊话", &TouXiangHanHua::HanHua_chuzhan);
        LoadShout(*btn_jisha, "击杀喊话", &TouXiangHanHua::HanHua_jisha);
        LoadShout(*btn_siwang, "死亡喊话", &TouXiangHanHua::HanHua_siwang);
    };
    loadAll();
    MyOnClick(*btn_clear, [=, this] {
        tObj = {.ImgNo = tObj.ImgNo};
        loadAll();
    });
    MyOnClick(*btn_save, [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        HeroManager::SetTouXiangHanHua(tObj.ImgNo, tObj.HanHua_jisha, tObj.HanHua_siwang, tObj.HanHua_chuzhan);
        Close();
    });
}

void Panel_HeroMsg_ChangeImg_hanhua::LoadShout(Button& button, const char* title, Shout shout) {
    Label& label = button.GetObject().Get<Label>("comText");
    label.SetText(tObj.*shout);
    MyOnClick(button, [=, this, &label] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [=, this, &label](const std::string& text) {
                if (MyTool::Length(text) > 3) return OpenWaringForm("文本内容过长");
                tObj.*shout = text;
                label.SetText(text);
            },
            tObj.*shout, title, {"中文", "小写字母"});
    });
}
