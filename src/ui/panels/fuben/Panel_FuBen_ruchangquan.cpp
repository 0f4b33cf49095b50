#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "model/GuanQia.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"

namespace {
const auto registered = Register<Panel_FuBen_ruchangquan>("Panel_FuBen_ruchangquan");
}

void Panel_FuBen_ruchangquan::LoadFuBenRuChangQuan() {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    text_none->SetText(currCunDang.list_FuBenData.empty() ? "还没到过任何副本的门口" : "");
    FillList(*tran_content, "Prefabs/Main/one_fubenruchangquan_preafb", currCunDang.list_FuBenData,
             [this](Object& cell, const Ref<GuanQia::FuBenModel>& record) {
                 cell.Get<Label>("comText").SetText(Tinted("#4B0091", record->FName));
                 MyOnClick(cell, [this, name = record->FName] { Open<Panel_FuBen_Msg>().LoadFuBenMsg(name); });
             });
}
