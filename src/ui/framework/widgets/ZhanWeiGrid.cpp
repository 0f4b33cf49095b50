#include "ui/framework/widgets/ZhanWeiGrid.h"

#include <algorithm>

#include "core/Numbers.h"
#include "ui/framework/widgets/ItemSwap.h"

void ZhanWeiGrid::LoadCells(std::string_view prefabPath, const std::function<bool(int row, int column)>& isZhenYan) {
    XiaoHuiAllChildObj_fromPool(GetObject());
    dic_hero.clear();
    for (int row = 5; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column)
            LoadZhanWeiMap(CreateGameObj_fromPool(prefabPath, GetObject()), row, column, isZhenYan(row, column));
}

void ZhanWeiGrid::LoadZhanWeiMap(Object& cell, int rowNum, int colNum, bool isZhenYan) {
    cell.Get<Label>("comText").SetText(Str(rowNum, " - ", colNum));
    cell.Child("Image_zhenfa").SetActive(isZhenYan);
    cell.SetLeftTop(GetLeftPositionByZuoBiaoX(colNum), GetTopPositionByZuoBiaoY(rowNum));
}

void ZhanWeiGrid::AddToken(ZhanWeiToken& token, std::string_view hId, int rowNum, int colNum) {
    token.currHId = hId;
    token.currRowNum = rowNum;
    token.currColNum = colNum;
    LoadPosition(token);
    dic_hero.push_back(&token);
}

void ZhanWeiGrid::LoadPosition(ZhanWeiToken& token) {
    token.GetObject().SetLeftTop(GetLeftPositionByZuoBiaoX(token.currColNum),
                                 GetTopPositionByZuoBiaoY(token.currRowNum));
    auto& handle = token.GetObject().Get<ItemSwap>();
    // It goes to the cell that it is put on.
    handle.movePanDing = {measures.width / 2, measures.height / 2, measures.height / 2};
    handle.LoadTuoZhuaiMessage(
        [this, &token](int right, int up) {
            if (!TryMoveHeroGameObj(token, token.currColNum + right, token.currRowNum - up)) LoadPosition(token);
            for (ZhanWeiToken* each : dic_hero) each->GetObject().MoveToFront();  // in their order again
        },
        0);
}

ZhanWeiToken* ZhanWeiGrid::Getone_hero_prefabByZuoBiao(int rowNum, int colNum) {
    const auto found = std::ranges::find_if(
        dic_hero, [&](const auto* token) { return token->currRowNum == rowNum && token->currColNum == colNum; });
    return found == dic_hero.end() ? nullptr : *found;
}

bool ZhanWeiGrid::TryMoveHeroGameObj(ZhanWeiToken& class_from, int colNum_to, int rowNum_to) {
    const int row = class_from.currRowNum, column = class_from.currColNum;
    if (rowNum_to < 5 || rowNum_to > 8 || colNum_to < 1 || colNum_to > 5) return false;
    if (rowNum_to == row && colNum_to == column) return false;
    if (auto* other = Getone_hero_prefabByZuoBiao(rowNum_to, colNum_to)) PutOn(*other, row, column);
    PutOn(class_from, rowNum_to, colNum_to);
    return true;
}

void ZhanWeiGrid::PutOn(ZhanWeiToken& token, int rowNum, int colNum) {
    token.currRowNum = rowNum;
    token.currColNum = colNum;
    LoadPosition(token);
    Keep(token);
}
