// The player's half of the board: where the heroes of the current battle plan stand. A token moves by one cell at a
// time, and changes places with whoever stands there.
#pragma once

#include "model/FireFangAn.h"
#include "ui/framework/BaseMonoBehaviour.h"

class one_zhanwei_prefab;

class Image_zhanwei_prefab : public BaseMonoBehaviour {
public:
    using TapHandler = std::function<void(const Ref<Hero::Hero_save>&)>;  // gets a copy of the hero

    void LoadZhanWei(TapHandler callback_click_);
    void LoadPosition(one_zhanwei_prefab& class_zhanwei);
    one_zhanwei_prefab* Getone_hero_prefabByZuoBiao(int rowNum, int colNum);  // null: the cell is free
    bool TryMoveHeroGameObj(one_zhanwei_prefab& class_from, int colNum_to, int rowNum_to);

    int GetLeftPositionByZuoBiaoX(int z_col) const { return z_col * 340 - 340; }
    int GetTopPositionByZuoBiaoY(int z_row) const { return z_row * 305 - 1520; }

private:
    void LoadCells();
    void LoadTokens();
    void PutOn(one_zhanwei_prefab& token, int rowNum, int colNum);  // on the grid and in the plan

    TapHandler callback_click;
    std::vector<one_zhanwei_prefab*> dic_hero;
    Ref<FireFangAn> currFangAn;
};
