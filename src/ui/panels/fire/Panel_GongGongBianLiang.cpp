#include "ui/panels/fire/Panel_GongGongBianLiang.h"

#include "core/Tints.h"

namespace {

const Register<Panel_GongGongBianLiang> registered;

std::string SumsOf(const Fire& fire, Side side, std::string_view color) {
    std::string text;
    for (const BeiDong name : Sides::GongGong())
        if (const float value = fire.sides.GetGongGongBeiDongValueBySkillName(name, side); value > 0)
            text += Str("\n", Tinted(color, NameOf(name)), "：", Blue(Round(value, 2)));
    return text;
}

}  // namespace

void Panel_GongGongBianLiang::LoadGongGongBianLiang(const Fire& fire) {
    text_showMsg->setCurrTextShow("敌方公共变量信息：" + SumsOf(fire, Side::敌, "#842B00") + "\n己方公共变量信息：" +
                                  SumsOf(fire, Side::我, "#005757"));
    btn_close->sound = "";  // it closes silently
    for (Button* button : {&*btn_close, &*btn_close_zhezhao}) MyOnClick(*button, [this] { Close(); });
}
