#include "ui/panels/guaji/Panel_XiPing.h"

#include "core/CunDangManager.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

const Register<Panel_XiPing> registered;

// The switch of the first mode that is running and asks for darkness. Null: none does.
int* FindWanted() {
    CunDang& state = currCunDang;
    if (auto& abyss = state.currShenYuanGuaJiModel; abyss && abyss->SIsKaiQi == 1 && abyss->SIsXiPing == 1)
        return &abyss->SIsXiPing;
    if (auto& digging = state.currAutoWaBaoModel; digging && digging->SIsKaiQi == 1 && digging->SIsXiPing == 1)
        return &digging->SIsXiPing;
    if (auto& target = state.currGuaJiModel; target && target->GIsGuaJi && target->GIsXiPing == 1)
        return &target->GIsXiPing;
    if (auto& illusion = state.currGuaJiModel_mishihuanjing; illusion && illusion->GIsGuaJi && illusion->GIsXiPing == 1)
        return &illusion->GIsXiPing;
    return nullptr;
}

}  // namespace

void Panel_XiPing::TryOpen(BaseMonoBehaviour& opener) {
    if (FindWanted()) opener.Open<Panel_XiPing>().LoadXiPing();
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
    if (int* wanted = FindWanted()) *wanted = 0;
    CancelDelays();
    Close();
}
