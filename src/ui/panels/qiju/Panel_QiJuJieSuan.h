// The end of a board game: its only way leads back to the hub.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_QiJuJieSuan : public BaseMonoBehaviour {
public:
    void LoadQiJuJieSuan();

private:
    Child<Button> btn_back{this, "comButton_back"};
};
