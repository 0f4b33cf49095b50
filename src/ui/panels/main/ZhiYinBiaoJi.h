// Marks what the guide's step speaks of, in each panel on the way there.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class ZhiYinBiaoJi : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;

private:
    Object* FindBiaoJi();  // what is to be tapped next; null: nothing, or the player chooses for himself

    Child<Object> tran_biaoji{this, "Image_biaoji"};
    Handle<Object> marked;
    std::string revealed;  // the last that was brought into sight in the streets
    float sinceSearch = 0;
};
