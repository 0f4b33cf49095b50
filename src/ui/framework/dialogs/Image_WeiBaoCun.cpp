#include "ui/framework/dialogs/Image_WeiBaoCun.h"

#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "ui/framework/dialogs/Panel_showMessage.h"

namespace {
const Register<Image_WeiBaoCun> registered;

bool isRead = false;  // a scene that goes takes an unread message with it
}  // namespace

void Image_WeiBaoCun::OnCreate() {
    MyOnClick(*btn_sign, [this] { Tell(); });
}

void Image_WeiBaoCun::OnFrame(float) {
    const bool isRefusing = !CunDangManager::Refusal().empty();
    btn_sign->GetObject().SetActive(isRefusing);
    if (!isRefusing) isRead = isTelling = false;
    else if (!isTelling && !isRead) Tell();
    else if (isTelling && !Beside<Panel_showMessage>().GetObject().IsShown()) isRead = true;
}

void Image_WeiBaoCun::Tell() {
    OpenMessageForm_duan(
        Str(CunDangManager::Refusal(),
            Journal::IsTaken()
                ? "\n这里没有保存的部分和之后的变化都会丢失。"
                : "\n可以继续游戏：磁盘能写入时，会连同之后的变化一起保存。在那之前退出，就会丢失没有保存的部分。"),
        "请注意");
    isTelling = true;
}
