/*
 * Wires a menu of buttons: four of them open a test panel and at once call its load method, which
 * sets the starting state, while the close button loads the scene "Begin".
 */
#include "ui/panels/proving/Panel_ShiLianChang.h"

#include "engine/Stage.h"
#include "ui/panels/proving/Panel_Test.h"
#include "ui/panels/proving/Panel_TestZhuangBei.h"
#include "ui/panels/proving/Panel_Test_Fire.h"
#include "ui/panels/proving/Panel_Test_skill.h"

const Register<Panel_ShiLianChang> registered;

void Panel_ShiLianChang::OnCreate() {
    MyOnClick(*btn_fire, [this] { Open<Panel_Test_Fire>().LoadTestFire(); });
    MyOnClick(*btn_test, [this] { Open<Panel_Test>().LoadFireTest(); });
    MyOnClick(*btn_skill, [this] { Open<Panel_Test_skill>().LoadSkillTest(); });
    MyOnClick(*btn_zhuangbei, [this] { Open<Panel_TestZhuangBei>().LoadTestZhuangBei(); });
    MyOnClick(*btn_close, [] { Stage::LoadScene("Begin"); });
}
