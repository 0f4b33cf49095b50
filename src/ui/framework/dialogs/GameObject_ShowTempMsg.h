// Lines that rise one after the other and vanish.
#pragma once

#include <deque>

#include "ui/framework/BaseMonoBehaviour.h"

class GameObject_ShowTempMsg : public BaseMonoBehaviour {
public:
    void LoadTempMessageList(const List<Text>& list, int colorType = 0);
    void OnFrame(float seconds) override;

private:
    std::deque<std::string> list_text;
    int colorType = 0;
    float currTime = 0;
};

// One rising line. It starts at the given insets of its parent and is gone when it has risen far enough.
class comShowTempMessage : public BaseMonoBehaviour {
public:
    void LoadTempMessage(const std::string& text, int colorType = 0, int leftPosition_ = 0, int topPosition_ = 0,
                         int moveFuDu_ = 200, int moveSpeed_ = 2);

private:
    Routine Rise(float left, float top, float target, float step);
};
