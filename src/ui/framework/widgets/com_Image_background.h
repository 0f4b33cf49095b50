// Backgrounds: one of several at random, and the brightness that the player chose.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class com_Image_background : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    std::vector<std::string> list_background;  // set by layout files
};

class SetBackgroundLiangDu : public BaseMonoBehaviour {
public:
    void OnCreate() override { SetBackground(); }
    void SetBackground();
};
