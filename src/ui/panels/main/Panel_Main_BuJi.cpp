// The reserves, as the hub shows them.
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/player/KuBuJi.h"
#include "model/User.h"
#include "ui/panels/main/Image_ku_buji.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

// In the order of the reserves
constexpr const char* kGauges[UserManager::kKuCount] = {"comSlider_xue", "comSlider_fali", "comSlider_jingli"};

}  // namespace

void Panel_Main::LoadKuMessage() {
    constexpr int kFirstStep = 9;  // of the guide, that speaks of them
    tran_ku->SetActive(currXinShouJuQingIndex >= kFirstStep);
    if (!tran_ku->IsActive()) return;
    for (int kuType = 0; const char* gauge : kGauges) {
        const auto& ku = UserManager::GetKu(kuType++);
        const int percent = Round(float((*currCunDang.currUserObj).*ku.points) * 100 / float(ku.most()));
        tran_ku->Get<Slider>(gauge).SetValue(percent);
        tran_ku->Get<Label>(Str(gauge, "/comText")).SetText(Str(percent, "%"));
    }
    MyOnClick(*tran_ku, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        tran_ku_buji->GetObject().SetActive(true);
        tran_ku_buji->LoadKuBuJi();
    });
}

void Panel_Main::TryAutoBuJi() {
    if (UserManager::BuJi()) OpenWaringForm_main(Blue("一键补给完成"));
}
