// The settlement: what a battle or a whole run has brought, and what it cost. Everything is settled when it opens; it
// only shows it, and leads on. Whoever opens it has set TResult: Open<Panel_fireJieSuan>().LoadFireJieSuan();
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class Panel_fireJieSuan : public BaseMonoBehaviour {
public:
    void LoadFireJieSuan();

private:
    void DoBack();

    Child<Label> text_title{this, kTitle};
    Child<Button> btn_back{this, "comButton_back"};
};
