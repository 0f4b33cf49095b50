// Press and hold: calls while the finger stays down, after half a second.
#pragma once

#include <vector>

#include "ui/framework/BaseMonoBehaviour.h"

class comLongClick : public BaseMonoBehaviour {
public:
    using Handlers = std::vector<std::function<void()>>;
    Handlers onClickDown, onPress, onRelease;

    void OnFrame(float seconds) override;
    void OnHide() override { isPointerDown = false; }
    bool IsSolid(Pointer) const override { return true; }
    bool TakesTaps() const override { return !(onClickDown.empty() && onPress.empty() && onRelease.empty()); }
    void OnPress(Pointer pointer) override;
    void OnRelease(Pointer pointer) override;
    void OnLeave(Pointer pointer) override;

    Vec2 position;  // of the finger, when it was last heard of

    // Set by layout files.
    bool invokeOnce = false;  // once a press instead of every frame
    float interval = 0.5f;

private:
    void Ended(Pointer pointer);

    bool hadInvoke = false, isPointerDown = false;
    double recordTime = 0;
};
