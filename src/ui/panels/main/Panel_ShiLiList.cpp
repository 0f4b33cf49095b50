#include "ui/panels/main/Panel_ShiLiList.h"

#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/world/ShiLiManager.h"
#include "model/HeroRelated.h"
#include "model/ShiLi.h"
#include "ui/panels/market/comGuiTai.h"
#include "ui/panels/works/WorkShow.h"

const Register<Panel_ShiLiList> registeredFactions;
const Register<Panel_NPCGuanXi> registeredPeople;

void Panel_ShiLiList::LoadShiLiList() {
    auto factions = currCunDang.list_shili;
    std::ranges::stable_sort(factions, {}, [](const auto& faction) { return std::string_view(faction->SName); });
    // Those of one's own side have the whole screen for themselves.
    const bool areFew = factions.size() <= 4;
    const char* cell = areFew ? "Prefabs/Main/one_shili_large_prefab" : "Prefabs/Main/one_shili_prefab";
    FillList(*tran_content, cell, factions, [this](Object& row, const auto& faction) {
        row.Get<comGuiTai>("Image_guitai").LoadGuiTai(faction->SName);
        row.Get<Label>("comText").SetText(Str("名称：", ShiLiManager::GetShiLiShowName(faction->SName), "\n声望：",
                                              Blue(faction->SShengWang), "  忠诚点：", Blue(faction->SZhongChongDu)));
        row.Get<Label>("Image_shengwang/comText").SetText(ShiLiManager::GetShengWangShowBySValue(faction->SShengWang));
        MyOnClick(row.Child("comButton_beijing"), [this, faction] {
            OpenMessageForm_long(Str(Azure(faction->SName, "篇："), "\n", Olive(faction->SDesc)), "势力背景");
        });
    });
}

void Panel_NPCGuanXi::LoadNPCGuanXi() {
    pages.none = "还没有进屋拜访过什么人";
    pages.Load(
        currCunDang.list_npcqinmidu, "Prefabs/Main/one_npcguanxi_prefab",
        [](Object& row, const auto& person) {
            row.Get<Image>("Image").SetPicture(WorkShow::GetFacePath(person->NPCImgNo));
            row.Get<Label>("comText").SetText(Str("名称：", Tinted("#8600FF", person->NPCName), "\n地点：",
                                                  Rust(person->NPCPostion), "\n亲密度：", Blue(person->NPCQinMiDu)));
        },
        kSamePage);
}
