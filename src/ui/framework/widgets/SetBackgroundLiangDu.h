// The pictures on a background are as bright as the player chose. Its own stays as it is: texts stand on it.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class SetBackgroundLiangDu : public BaseMonoBehaviour {
public:
    void OnCreate() override { SetBackground(); }
    void SetBackground();

    static Color GetShade(int setting);  // "背景亮度": 1 the lightest, 10 the darkest
};
