// What the player has done so far, counted, and the gold for each goal that is reached.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Panel_ChengJiu : public BaseMonoBehaviour {
public:
    void LoadChengJiu();

private:
    void LoadDiaoXiang(Object& cell, const ChengJiu& each);
    void LoadDaChengBtn(Object& button, const Ref<ChengJiu>& currChengJiu, int currType);
    void LingQu(const Ref<ChengJiu>& currChengJiu, int currType);

    Child<comButton_withSelect2> class_sort{this, "comButton_withSelect2"};
    Child<Label> text_dachenglv{this, "comText_dachenglv"};
    Pages<Ref<ChengJiu>> pages{this};
    List<Text> sorts;  // as they were when the panel was first opened
};
