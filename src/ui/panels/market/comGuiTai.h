// A counter, with whoever sells there before their hall.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comGuiTai : public BaseMonoBehaviour {
public:
    void LoadGuiTai(const std::string& name);               // of a faction, an arena, or a shelf of shops.tsv
    static std::string GetHostFace(std::string_view name);  // empty: nobody

private:
    Child<Image> img_house{this, "house/Image_house"};
    Child<Image> img_banner{this, "house/Image_banner"};
    Child<Image> img_npc{this, "house/Image_npc"};
    Child<Image> img_counter{this, "Image_counter"};
};
