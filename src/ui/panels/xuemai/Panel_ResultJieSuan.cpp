#include "ui/panels/xuemai/Panel_ResultJieSuan.h"

#include "battle/run/XueMaiShiLian.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"

const Register<Panel_ResultJieSuan> registered;

void Panel_ResultJieSuan::LoadResultJieSuan() {
    const auto [model, won, points] = XueMaiShiLian::JieSuan();
    text_showResult->setCurrTextShow(Str(Tinted(MyTool::GetColorByPinZhi(1), model), "的试炼结束了\n当前一共完成了 ",
                                         Blue(won), " 关，获得 ", Blue(points), " 点积分"));
    MyOnClick(*btn_end, [] { Stage::LoadScene("Main"); });
}
