#include "ui/panels/begin/Panel_ERROR.h"

#include "core/MyTool.h"

const Register<Panel_ERROR> registered;

void Panel_ERROR::LoadERROR(const std::string& currMsg) {
    text_showMsg->setCurrTextShow(currMsg);
    MyOnClick(*btn_quitgame, [] { MyTool::QuitGame(); });
}
