// A place on a drawn map: its coin with a number where roads meet, what stands there above it, its name and levels.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class one_map_dian_prefab : public BaseMonoBehaviour {
public:
    struct Dian {
        Vec2 at;
        std::string shownName;
        int order = 0;
        bool isHere = false;  // the party is there
        int city = 0;         // 2: a capital, 1: a town
        std::string sign;     // drawn above the coin; empty on the map of the world
        std::string level;
    };
    void LoadDian(const Text& newName, const Dian& dian, const std::function<void()>& onTap);
    void ShowSelect(std::string_view selected) { tran_select->SetActive(selected == name); }

    const Text& Name() const { return name; }
    Vec2 At() const { return at; }
    const Rect& Drawn() const { return drawn; }      // the sign above its coin
    const Rect& Written() const { return written; }  // where its name and levels stand on the map

private:
    Child<Image> img_sign{this, "Image_sign"};
    Child<Object> tran_dian{this, "Image_dian"};
    Child<Label> text_order{this, "Image_dian/comText"};
    Child<Object> tran_select{this, "Image_select"};
    Child<Object> tran_name{this, "Image_name"};
    Child<Label> text_name{this, "Image_name/comText_name"};
    Child<Label> text_level{this, "Image_name/comText_showlevel"};

    Text name;
    Vec2 at;
    Rect drawn, written;
};
