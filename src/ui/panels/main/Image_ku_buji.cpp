#include "ui/panels/main/Image_ku_buji.h"

#include "core/CunDang.h"
#include "core/Numbers.h"
#include "game/player/KuBuJi.h"
#include "model/User.h"
#include "ui/panels/main/Panel_Main.h"

const Register<Image_ku_buji> registered;

void Image_ku_buji::LoadKuBuJi() {
    currYouXianJi = "低品质优先";
    toggle_youxianji->LoadToggleGroup_DanXuan(currYouXianJi,
                                              [this](const std::string& chosen) { currYouXianJi = chosen; });
    for (Button* out : {&*img_zhezhao, &*btn_guanbi}) MyOnClick(*out, [this] { Close(); });
    for (int kuType = 0; Button * button : {&*btn_xue, &*btn_fali, &*btn_jingli})
        MyOnClick(*button, [this, kuType = kuType++] { BuChong(kuType); });
    MyOnClick(
        *btn_autobuji, [this] { TryAutoBuJi_ShouDong(); }, 0.5f);
    LoadKu();
}

void Image_ku_buji::LoadKu() {
    for (int kuType = 0; Slider * slider : {&*slider_xue, &*slider_fali, &*slider_jingli}) {
        const auto& ku = UserManager::GetKu(kuType++);
        const int pool = (*currCunDang.currUserObj).*ku.points, most = ku.most();
        slider->SetValue(Round(float(pool) * 100 / float(most)));
        slider->GetObject().Get<Label>("comText").SetText(Str(pool, " / ", most));
    }
}

void Image_ku_buji::TryAutoBuJi_ShouDong() {
    auto& hub = Beside<Panel_Main>();
    hub.TryAutoBuJi();
    hub.DoneXinShouZhiYin(9);
    LoadKuBuJi();
}

void Image_ku_buji::BuChong(int kuType) {
    const Action supply = UserManager::DoBuChongKu(kuType, currYouXianJi);
    const std::string refusal = supply.Do();
    if (!refusal.empty()) Beside<Panel_Main>().OpenWaringForm_main(refusal);
    else OpenMessageForm_duan(supply.gained->text, "补充结果");
    LoadKuBuJi();
}
