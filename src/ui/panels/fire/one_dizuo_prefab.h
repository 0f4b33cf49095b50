// What a unit stands on: the light of its side, or of what happens to it. It is no part of its card, since all that
// flies passes between it and the figures.
#pragma once

#include "battle/Unit.h"
#include "ui/framework/BaseMonoBehaviour.h"

class one_dizuo_prefab : public BaseMonoBehaviour {
public:
    // Whom the others follow, or whom one has come for: it stands in a golden light.
    static bool IsLeader(const Unit& unit);

    // Again when it takes another form. Bare: without its card, and its head is so much higher.
    void LoadDiZuo(const Unit& unit, bool isBare, float higher);
    void LoadDiZuoShow(bool isStunned, bool hasMutated);
    void OnFrame(float seconds) override;

private:
    const Unit* unit = nullptr;
    bool isBare = false;
    float breath = 0;

    Child<Image> img_background{this, "Image_background"};
    Child<Image> img_huabian1{this, "Image_huabian1"};
    Child<Image> img_halo{this, "Image_halo"};
    Child<Image> img_hudun{this, "Image_hudun"};
    Child<Object> tran_quan{this, "Image_quan"};
};
