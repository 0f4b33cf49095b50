// The player's half of the board, rows 5 to 8: its cells, and a token for each hero. A token moves by one cell at a
// time, and changes places with whoever stands there.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class ZhanWeiToken : public BaseMonoBehaviour {
public:
    std::string currHId;
    int currRowNum = 0, currColNum = 0;
};

class ZhanWeiGrid : public BaseMonoBehaviour {
public:
    void LoadPosition(ZhanWeiToken& token);
    ZhanWeiToken* Getone_hero_prefabByZuoBiao(int rowNum, int colNum);  // null: the cell is free
    bool TryMoveHeroGameObj(ZhanWeiToken& class_from, int colNum_to, int rowNum_to);

    // Fractions do not overflow, whatever place a save names.
    float GetLeftPositionByZuoBiaoX(int z_col) const { return measures.left + (float(z_col) - 1) * measures.width; }
    virtual float GetTopPositionByZuoBiaoY(int z_row) const {
        return measures.top + (float(z_row) - 5) * measures.height;
    }

protected:
    struct Measures {
        float left, top, width, height;  // of the first cell, and from one to the next
    };
    explicit ZhanWeiGrid(Measures measures) : measures(measures) {}

    // Empties the grid and lays its cells out.
    void LoadCells(std::string_view prefabPath, const std::function<bool(int row, int column)>& isZhenYan);
    Object& CellAt(int row, int column) const { return *GetObject().Children()[size_t((row - 5) * 5 + column - 1)]; }
    void AddToken(ZhanWeiToken& token, std::string_view hId, int rowNum, int colNum);
    virtual void Keep(ZhanWeiToken& token) = 0;  // its new place, wherever that is written down

    std::vector<ZhanWeiToken*> dic_hero;

private:
    void LoadZhanWeiMap(Object& cell, int rowNum, int colNum, bool isZhenYan);
    void PutOn(ZhanWeiToken& token, int rowNum, int colNum);

    const Measures measures;
};
