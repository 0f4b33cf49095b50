// Whether what comes in has to pass the player's filter. A tap switches it over.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class comGuoLv : public BaseMonoBehaviour {
public:
    void OnCreate() override;

    std::string setting;  // its name, set by the layout

private:
    bool IsOn() const;
    void Load();

    Child<Label> text{this, "Text"};
    Shows<&CunDang::list_UserSet> slot{this, [this] { Load(); }};
};
