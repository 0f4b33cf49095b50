#include "ui/panels/qiju/Panel_QiJuJieSuan.h"

#include "engine/Stage.h"

namespace {
const auto registered = Register<Panel_QiJuJieSuan>("Panel_QiJuJieSuan");
}

void Panel_QiJuJieSuan::LoadQiJuJieSuan() {
    MyOnClick(*btn_back, [] { Stage::LoadScene("Main"); });
}
