#include "ui/panels/qiju/Panel_QiJuJieSuan.h"

#include "engine/Stage.h"

const Register<Panel_QiJuJieSuan> registered;

void Panel_QiJuJieSuan::LoadQiJuJieSuan() {
    MyOnClick(*btn_back, [] { Stage::LoadScene("Main"); });
}
