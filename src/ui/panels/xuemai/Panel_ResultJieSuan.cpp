#include "ui/panels/xuemai/Panel_ResultJieSuan.h"

#include "battle/run/XueMaiShiLian.h"
#include "catalogues/PictureWords.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "model/Hero_base.h"
#include "model/XueMaiJinHuaModel.h"
#include "ui/panels/xuemai/Panel_XueMaiJinHua.h"

const Register<Panel_ResultJieSuan> registered;

void Panel_ResultJieSuan::LoadResultJieSuan() {
    const int battles = int(currCunDang.currXueMaiJinHua->DicList_FuBenName.size());
    const auto [model, won, points] = XueMaiShiLian::JieSuan();
    Panel_XueMaiJinHua::ShowJinDu(*tran_jindu, battles, won, won - 1, true);
    img_heroFace->SetPicture("Standing/" + PictureWords::PortraitOf(model));
    text_showResult->setCurrTextShow(Str(Tinted(MyTool::GetColorByPinZhi(1), model), "的试炼结束了\n当前一共完成了 ",
                                         Blue(won), " 关，获得 ", Blue(points), " 点积分"));
    MyOnClick(*btn_end, [] { Stage::LoadScene("Main"); });
}
