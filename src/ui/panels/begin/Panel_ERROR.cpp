#include "ui/panels/begin/Panel_ERROR.h"

#include "core/MyTool.h"

namespace {
const auto registered = Register<Panel_ERROR>("Panel_ERROR");
}

void Panel_ERROR::LoadERROR(const std::string& currMsg) {
    text_showMsg->setCurrTextShow(currMsg);
    MyOnClick(*btn_quitgame, [] { MyTool::QuitGame(); });
}
