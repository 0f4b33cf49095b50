#include "ui/panels/guaji/Panel_XiPing.h"

namespace {

const Register<Panel_XiPing> registered;

}  // namespace

void Panel_XiPing::OpenXiPing(BaseMonoBehaviour& opener, int modes) {
    if (GuaJi::FindXiPing(modes)) opener.Open<Panel_XiPing>().LoadXiPing();
}

void Panel_XiPing::LoadXiPing() {
    btn_tixing->GetObject().SetActive(false);
    MyOnClick(*btn_zhezhao, [this] { LoadButtonShow(); });
    MyOnClick(*btn_tixing, [this] { DoLeave(); });
}

void Panel_XiPing::LoadButtonShow() {
    constexpr float kShown = 5;  // seconds
    Object& button = btn_tixing->GetObject();
    if (button.IsActive()) return;
    button.SetActive(true);
    Delay(kShown, [&button] { button.SetActive(false); });
}

void Panel_XiPing::DoLeave() {
    for (const int mode : {GuaJi::kShenYuan, GuaJi::kWaBao, GuaJi::kMuBiao})  // the lost realm stays dark
        if (int* wanted = GuaJi::FindXiPing(mode)) {
            *wanted = 0;
            break;
        }
    CancelDelays();
    Close();
}
