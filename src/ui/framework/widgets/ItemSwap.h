// A handle that moves with the finger and tells where it was dragged.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class ItemSwap : public BaseMonoBehaviour {
public:
    // With a backType of 0 the callback gets the direction: -1, 0 or 1 on each axis, y pointing up. Otherwise the
    // place.
    void LoadTuoZhuaiMessage(std::function<void(int, int)> callback, int backType);

    bool IsSolid(Pointer) const override { return true; }
    bool TakesDrags() const override { return callback && CanMove(); }
    void OnDragBegin(Pointer pointer) override;
    void OnDrag(Pointer pointer) override;
    void OnDragEnd(Pointer pointer) override;
    bool IsDragging() const { return isDragging; }

protected:
    virtual bool CanMove() const { return true; }

private:
    static constexpr float movePanDing = 120;  // a shorter way is no direction

    std::function<void(int, int)> callback;
    int backType = 0;
    Vec2 begin, end;
    bool isDragging = false;
};
