// A handle that moves with the finger and tells where it was dragged.
#pragma once

#include <utility>

#include "ui/framework/BaseMonoBehaviour.h"

class ItemSwap : public BaseMonoBehaviour {
public:
    struct Least {
        float aside = 120, up = 120, down = 120;
    };
    Least movePanDing;  // a shorter way is no direction

    // With a backType of 0 the callback gets the direction: -1, 0 or 1 on each axis, y pointing up. Otherwise the
    // place.
    void LoadTuoZhuaiMessage(std::function<void(int, int)> callback, int backType);

    bool IsSolid(Pointer) const override { return true; }
    bool TakesDrags() const override { return bool(callback); }
    void OnPress(Pointer pointer) override;
    void OnDrag(Pointer pointer) override;
    void OnDragEnd(Pointer pointer) override;
    bool IsDragging() const { return isDragging; }
    std::pair<int, int> Way() const;                 // the direction that the callback would get now
    void LetGo() { isPulled = isDragging = false; }  // it gets none
    // The finger that pulls at it, if there is one, as soon as it can be taken: what it lies on may have moved.
    void Follow();

protected:
    virtual bool TryTake() { return true; }  // asked until it can be taken

private:
    std::function<void(int, int)> callback;
    int backType = 0;
    Vec2 begin, end;  // on the screen
    Vec2 taken;       // there, in its own units, were it at home: it goes the finger's way from there
    bool isPulled = false, isDragging = false;
};
