// A formation on the field: four rows of five cells, a standard on each of its own, and light between them.
#pragma once

#include <vector>

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

// Joins a formation's cells in the order in which they lie around their middle.
class Image_zhenxian : public Component {
public:
    void SetPoints(std::vector<Vec2> newPoints, Color newTint);
    void Draw(Canvas& canvas) override;

    // Set by layout files.
    float thick = 32;
    float dot = 0;  // the size of a mark on each point

private:
    std::vector<Vec2> points;
    Color tint;
};

class Image_showZhenFa : public BaseMonoBehaviour {
public:
    // The grade gives the standards' colour. Cells are named "2_3", by row and column, and say so where they can be
    // tapped.
    void LoadShowZhenFa(const List<Ref<ZuoBiao>>& list_zuobiao, int pinJie = 4,
                        const std::function<void(int row, int column)>& tap = {});

    float high = 260;  // a cell; set by layout files

private:
    Child<Object> tran_content{this, "Content"};
    Child<Image_zhenxian> xian{this, "Image_zhenxian"};
    Child<Object> tran_zhenyan{this, "Content_zhenyan"};
};

// The same figure as a seal, for lists.
class Image_zhenyin : public BaseMonoBehaviour {
public:
    void LoadZhenYin(const List<Ref<ZuoBiao>>& list_zuobiao, int pinJie);

private:
    Child<Image_zhenxian> xian{this, "Image_zhenxian"};
};
