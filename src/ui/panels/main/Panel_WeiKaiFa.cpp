#include "ui/panels/main/Panel_WeiKaiFa.h"

#include "core/AudioManager.h"

namespace {
const auto registeredZuLin = Register<Panel_GongNengZuLin>("Panel_GongNengZuLin");
const auto registeredQiJu = Register<Panel_HuangXuanQiJu>("Panel_HuangXuanQiJu");
}  // namespace

void Panel_HuangXuanQiJu::LoadHuangXuanQiJu(Panel_Main&) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    MyOnClick(*btn_1, [] {});
    for (Button* button : {&*btn_2, &*btn_3}) MyOnClick(*button, [this] { OpenWaringForm("暂未开发"); });
}
