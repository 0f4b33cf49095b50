#include "ui/panels/fuben/Panel_FuBen_ruchangquan.h"

#include "catalogues/GuanQiaCatalogue.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/GuanQia.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"

const Register<Panel_FuBen_ruchangquan> registered;

std::string AboutFuBen(const Text& name) {
    const GuanQia* dungeon = GuanQiaCatalogue::Find(name);
    if (!dungeon) return "";
    const auto record = GuanQiaManager::FindFuBenModel(name);
    int won = record ? GuanQiaManager::GetCurrMaxNanDuByFObj(record) : 0;
    if (won > 0 && GuanQiaManager::GetTongGuanCount(*record, won) < 1) --won;  // open, but not won yet
    return Str(" ", Blue(dungeon->GLevel), GuanQiaCatalogue::IsTuanDui(name) ? Str(Plum(" 团")) : "",
               won > 0 ? Str(Green(" 胜", won)) : "");
}

void Panel_FuBen_ruchangquan::LoadFuBenRuChangQuan() {
    List<Ref<FuBenModel>> seen;
    for (const auto& record : currCunDang.list_FuBenData)  // what is made up when it is fought has no gate
        if (GuanQiaCatalogue::CreateGuanQiaByName(record->FName, 0)) seen.push_back(record);
    text_none->SetText(seen.empty() ? "看过的副本都列在这里" : "");
    FillList(*tran_content, "Prefabs/Main/one_fubenruchangquan_preafb", seen,
             [this](Object& cell, const Ref<FuBenModel>& record) {
                 cell.Get<Label>("comText").SetText(Tinted("#4B0091", record->FName) + AboutFuBen(record->FName));
                 MyOnClick(cell, [this, name = record->FName] { Open<Panel_FuBen_Msg>().LoadFuBenMsg(name); });
             });
}
