#include "ui/panels/main/Panel_WeiKaiFa.h"

const Register<Panel_GongNengZuLin> registeredZuLin;
const Register<Panel_HuangXuanQiJu> registeredQiJu;

void Panel_HuangXuanQiJu::LoadHuangXuanQiJu() {
    MyOnClick(*btn_1, [] {});
    for (Button* button : {&*btn_2, &*btn_3}) MyOnClick(*button, [this] { OpenWaringForm("暂未开发"); });
}
