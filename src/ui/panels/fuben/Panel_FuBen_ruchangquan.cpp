#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "model/GuanQia.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"

const Register<Panel_FuBen_ruchangquan> registered;

void Panel_FuBen_ruchangquan::LoadFuBenRuChangQuan() {
    const auto& seen = currCunDang.list_FuBenData;
    text_none->SetText(seen.empty() ? "看过的副本都列在这里" : "");
    FillList(*tran_content, "Prefabs/Main/one_fubenruchangquan_preafb", seen,
             [this](Object& cell, const Ref<FuBenModel>& record) {
                 cell.Get<Label>("comText").SetText(Tinted("#4B0091", record->FName));
                 MyOnClick(cell, [this, name = record->FName] { Open<Panel_FuBen_Msg>().LoadFuBenMsg(name); });
             });
}
