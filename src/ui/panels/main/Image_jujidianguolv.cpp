#include "ui/panels/main/Image_jujidianguolv.h"

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/player/UserSettings.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/Map.h"
#include "ui/framework/dialogs/Panel_sureForm.h"

namespace {
const Register<Image_jujidianguolv> registered;
}  // namespace

void Image_jujidianguolv::LoadJuJiDianGuoLv(std::function<void(int)> callback_) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    callback = std::move(callback_);
    LoadText();
    tran_menu->SetActive(false);
    MyOnClick(GetObject(), [this] { OpenMenu(); });
    MyOnClick(*btn_chongzhi, [this] { ChongZhi(); });
}

void Image_jujidianguolv::LoadText() {
    const int size = UserManager::GetUserSetByKey_int(Setting::聚集点过滤);
    text_show->SetText(Tinted(size == 1 ? "#4F4F4F" : "#AE0000", "过滤", size));
}

void Image_jujidianguolv::OpenMenu() {
    AudioManager::PlayYinXiao(YinXiao::摩擦);
    tran_menu->SetActive(true);
    MyOnClick(*around, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        tran_menu->SetActive(false);
    });
    for (int size = 1; size <= 5; ++size)
        MyOnClick(tran_content->Child(Str("comButton", size)), [this, size] { Choose(size); });
}

void Image_jujidianguolv::Choose(int size) {
    AudioManager::PlayYinXiao(YinXiao::点击);
    UserManager::SaveUserSet(Setting::聚集点过滤, Str(size));
    LoadText();
    callback(size);
    tran_menu->SetActive(false);
}

void Image_jujidianguolv::ChongZhi() {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here());
    const Action reset = MapManager::GouMaiChongZhi(region);
    if (Refuses(reset)) return;
    tran_menu->SetActive(false);  // it would lie over the question
    Open<Panel_sureForm>().openSureForm(
        Str("确定要花费 ", Blue(reset.gold), " 金币重置《", Brown(region->QName), "》区域的怪堆吗？\n",
            Red("此操作会丢失当前所有聚集点和资源点！")),
        [this, reset] {
            Do(reset, [this] {
                AudioManager::PlayYinXiao(YinXiao::打造);
                callback(0);
            });
        },
        [this] { tran_menu->SetActive(true); });
}
