#include "ui/panels/heroes/Image_zhanwei_prefab.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/ZhenFaManager.h"
#include "model/FireFangAn.h"
#include "model/Hero_save.h"
#include "model/ZhenFa.h"
#include "ui/framework/cells/one_zhanwei_prefab.h"

const Register<Image_zhanwei_prefab> registered;

void Image_zhanwei_prefab::LoadZhanWei(TapHandler callback_click_) {
    callback_click = std::move(callback_click_);
    currFangAn = FireFangAnManager::GetCurrFireFangAn();
    const auto formation = currFangAn && !currFangAn->FZhenFaId.empty()
                               ? ZhenFaManager::GetZhenFaObjById(currFangAn->FZhenFaId)
                               : Ref<ZhenFa>();
    LoadCells("Prefabs/Main/one_zhanwei_map_prefab", [&](int row, int column) {
        return formation && formation->ZPosition_str.find(Str(row - 4, "_", column)) != std::string::npos;
    });
    if (currFangAn) LoadTokens();
}

void Image_zhanwei_prefab::LoadTokens() {
    List<Text> shown;
    for (const auto& place : currFangAn->FRecordList) {
        const auto hObj = HeroManager::CloneForFangAn(place->FHId, currFangAn);
        if (!hObj || shown.Contains(hObj->HId)) continue;
        shown.push_back(hObj->HId);
        auto& token = CreateGameObj_fromPool("Prefabs/Main/one_zhanwei_prefab", GetObject()).Get<one_zhanwei_prefab>();
        token.LoadOneZhanWei(hObj);
        MyOnClick(token.GetObject(), [this, hObj] { callback_click(hObj); });
        AddToken(token, hObj->HId, place->FRow_num, place->FCol_num);
    }
    LoadNames();
}

void Image_zhanwei_prefab::LoadNames() {
    for (int row = 5; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column)
            CellAt(row, column).Child("comText").SetActive(!Getone_hero_prefabByZuoBiao(row, column));
}

void Image_zhanwei_prefab::Keep(ZhanWeiToken& token) {
    LoadNames();
    const auto& places = currFangAn->FRecordList;
    const auto place = std::ranges::find(places, token.currHId, [](const auto& each) { return each->FHId; });
    if (place == places.end()) return;
    (*place)->FRow_num = token.currRowNum;
    (*place)->FCol_num = token.currColNum;
    Change<&CunDang::list_FireFangAn>();
}
