#include "ui/panels/guaji/Panel_FuHuaXianJi.h"

#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/player/UserLists.h"
#include "game/player/UserSettings.h"
#include "game/world/MapManager.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

const Register<Panel_FuHuaXianJi> registered;

// "风车坡_灰狼": where it lives, and its name.
struct JiPin {
    std::string text = UserManager::GetUserSetByKey(Setting::深渊献祭要求的随从名称);
    Ref<QuYu> region = Map_BaseManager::CreateQuYuObjByName(text.substr(0, text.find('_')));
    std::string name = text.substr(text.find('_') + 1);
};

}  // namespace

void Panel_FuHuaXianJi::OnCreate() {
    MyOnClick(*btn_xianji, [this] { TryXianJi(); });
}

void Panel_FuHuaXianJi::LoadFuHuaXianJi() {
    const std::string fuBenName = UserManager::GetUserSetByKey(Setting::深渊献祭当前激活的副本名称);
    tran_jitan->SetActive(fuBenName.empty());
    btn_xianji->GetObject().SetActive(fuBenName.empty());
    btn_chuansongmen->GetObject().SetActive(!fuBenName.empty());
    if (fuBenName.empty()) LoadXianJi();
    else LoadChuanSongMen(fuBenName);
}

// --- The offering ---

void Panel_FuHuaXianJi::LoadXianJi() {
    if (!JiPin().region) UserManager::ChongZhiShenYuanXianJiXuQiu();
    const JiPin asked;
    img_jipin->SetPicture("Hero_Face/" + asked.name);
    text_showJiPinMsg->SetText(Str("当前祭品：", Grey(Moss("[", asked.region->QMapName, "]"), asked.text),
                                   "\n提示：品阶为1的符合名称要求的即可"));
}

void Panel_FuHuaXianJi::TryXianJi() {
    Do(UserManager::XianJi(UserManager::GetJiPin()), [this] {
        OpenWaringForm("眼前出现了一道深渊裂缝！", kDone);
        LoadFuHuaXianJi();
    });
}

// --- The rift ---

void Panel_FuHuaXianJi::LoadChuanSongMen(const std::string& fuBenName) {
    text_showJiPinMsg->SetText(Str("当前副本：", Plum(fuBenName), "\n提示：只允许虫、机械和元素随从可以进入！"));
    const auto target = New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                         .MQuYuName = MapManager::MapHere(),
                                         .MType = MuBiaoType::副本,
                                         .MName = fuBenName + "_腐化",
                                         .MImg_path = "Img_JianZhu/旋涡",
                                         .MNanDu = 8,
                                         .MDesc = ""});
    MyOnClick(*btn_chuansongmen, [this, target] { Beside<Panel_Main>().DoFire(target); });
}
