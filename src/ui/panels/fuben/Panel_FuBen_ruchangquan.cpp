#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "model/GuanQia.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"

const Register<Panel_FuBen_ruchangquan> registered;

void Panel_FuBen_ruchangquan::LoadFuBenRuChangQuan() {
    List<Ref<FuBenModel>> seen;
    for (const auto& record : currCunDang.list_FuBenData)  // what is made up when it is fought has no gate
        if (GuanQiaCatalogue::CreateGuanQiaByName(record->FName, 0)) seen.push_back(record);
    text_none->SetText(seen.empty() ? "还没到过任何副本的门口。去过的都列在这里" : "");
    FillList(*tran_content, "Prefabs/Main/one_fubenruchangquan_preafb", seen,
             [this](Object& cell, const Ref<FuBenModel>& record) {
                 cell.Get<Label>("comText").SetText(Tinted("#4B0091", record->FName));
                 MyOnClick(cell, [this, name = record->FName] { Open<Panel_FuBen_Msg>().LoadFuBenMsg(name); });
             });
}
