#include "ui/panels/heroes/Image_zhanwei_prefab.h"

#include <algorithm>

#include "core/MyTool.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroManager.h"
#include "game/skills/ZhenFaManager.h"
#include "ui/framework/cells/one_zhanwei_map_prefab.h"
#include "ui/framework/cells/one_zhanwei_prefab.h"
#include "ui/framework/widgets/ItemSwap.h"

namespace {

const auto registered = Register<Image_zhanwei_prefab>("Image_zhanwei_prefab");

// Beside heroes of certain races a hero counts as one of the next grade.
bool IsRaised(const Hero::Hero_save& hObj, const List<Ref<Hero::Hero_save>>& party) {
    List<Text> races = MyTool::GetStringListByStr(hObj.HShengJieQiaoJian);
    if (races.empty()) return false;
    for (const auto& other : party)
        if (const auto found = std::ranges::find(races, other->HSort); found != races.end()) races.erase(found);
    return races.empty();
}

}  // namespace

void Image_zhanwei_prefab::LoadZhanWei(TapHandler callback_click_) {
    callback_click = std::move(callback_click_);
    XiaoHuiAllChildObj_fromPool(GetObject());
    dic_hero.clear();
    currFangAn = FireFangAnManager::GetInstrance().GetCurrFireFangAn();
    LoadCells();
    if (currFangAn) LoadTokens();
}

void Image_zhanwei_prefab::LoadCells() {
    const auto formation = currFangAn && !currFangAn->FZhenFaId.empty()
                               ? ZhenFaManager::GetInstrance().GetZhenFaObjById(currFangAn->FZhenFaId)
                               : Ref<ZhenFa>();
    for (int row = 5; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column) {
            const bool isEye =
                formation && formation->ZPosition_str.find(Str(row - 4, "_", column)) != std::string::npos;
            CreateGameObj_fromPool("Prefabs/Main/one_zhanwei_map_prefab", GetObject())
                .Get<one_zhanwei_map_prefab>()
                .LoadZhanWeiMap(*this, row, column, isEye);
        }
}

void Image_zhanwei_prefab::LoadTokens() {
    List<Ref<Hero::Hero_save>> party;  // copies: what the grid changes is for show
    List<Ref<FireFangAn::FangAnRecord>> places;
    for (const auto& place : currFangAn->FRecordList) {
        const auto hObj = HeroManager::GetInstrance().GetHeroSaveById(place->FHId);
        if (!hObj || std::ranges::any_of(party, [&](const auto& each) { return each->HId == hObj->HId; })) continue;
        party.push_back(MyTool::CloneObj(hObj));
        places.push_back(place);
    }
    for (size_t i = 0; i < party.size(); ++i) {
        const auto& hObj = party[i];
        if (IsRaised(*hObj, party)) ++hObj->HPinJie;
        auto& token = CreateGameObj_fromPool("Prefabs/Main/one_zhanwei_prefab", GetObject()).Get<one_zhanwei_prefab>();
        token.LoadOneZhanWei(*this, hObj, places[i]->FRow_num, places[i]->FCol_num, hObj->HId);
        MyOnClick(token.GetObject(), [this, hObj] { callback_click(hObj); });
        LoadPosition(token);
        dic_hero.push_back(&token);
    }
}

void Image_zhanwei_prefab::LoadPosition(one_zhanwei_prefab& token) {
    MyTool::LeftTop(token.GetObject(), float(GetLeftPositionByZuoBiaoX(token.currColNum)),
                    float(GetTopPositionByZuoBiaoY(token.currRowNum)));
    token.GetObject().Get<ItemSwap>().LoadTuoZhuaiMessage(
        [this, &token](int right, int up) {
            if (!TryMoveHeroGameObj(token, token.currColNum + right, token.currRowNum - up)) LoadPosition(token);
        },
        0);
}

one_zhanwei_prefab* Image_zhanwei_prefab::Getone_hero_prefabByZuoBiao(int rowNum, int colNum) {
    const auto found = std::ranges::find_if(
        dic_hero, [&](const auto* token) { return token->currRowNum == rowNum && token->currColNum == colNum; });
    return found == dic_hero.end() ? nullptr : *found;
}

bool Image_zhanwei_prefab::TryMoveHeroGameObj(one_zhanwei_prefab& class_from, int colNum_to, int rowNum_to) {
    const int row = class_from.currRowNum, column = class_from.currColNum;
    if (rowNum_to < 5 || rowNum_to > 8 || colNum_to < 1 || colNum_to > 5) return false;
    if (rowNum_to == row && colNum_to == column) return false;
    if (auto* other = Getone_hero_prefabByZuoBiao(rowNum_to, colNum_to)) PutOn(*other, row, column);
    PutOn(class_from, rowNum_to, colNum_to);
    FireFangAnManager::GetInstrance().SaveFireFangAnList();
    return true;
}

void Image_zhanwei_prefab::PutOn(one_zhanwei_prefab& token, int rowNum, int colNum) {
    token.currRowNum = rowNum;
    token.currColNum = colNum;
    LoadPosition(token);
    const auto& places = currFangAn->FRecordList;
    const auto place = std::ranges::find(places, token.currHId, [](const auto& each) { return each->FHId; });
    if (place == places.end()) return;
    (*place)->FRow_num = rowNum;
    (*place)->FCol_num = colNum;
}
