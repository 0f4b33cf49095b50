// A background as bright as the player chose.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class SetBackgroundLiangDu : public BaseMonoBehaviour {
public:
    void OnCreate() override { SetBackground(); }
    void SetBackground();
};
