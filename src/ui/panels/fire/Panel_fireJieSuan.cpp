#include "ui/panels/fire/Panel_fireJieSuan.h"

#include "battle/run/JieSuan.h"
#include "core/CunDangManager.h"
#include "engine/Stage.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"

namespace {
const auto registered = Register<Panel_fireJieSuan>("Panel_fireJieSuan");
}

void Panel_fireJieSuan::LoadFireJieSuan() {
    TanSuo& run = *currCunDang.currTanSuoObj;
    ::DoJieSuan(run);
    text_title->SetText(run.TGuanQiaObj->GName);
    MyOnClick(*btn_back, [this] { DoBack(); });
}

void Panel_fireJieSuan::DoBack() { Stage::LoadScene(::DoBack(*currCunDang.currTanSuoObj)); }
