// A value between two bounds, set by dragging its child "Handle" along; its child "Fill" shows how much there is.
#pragma once

#include <functional>

#include "engine/Component.h"

class Slider : public Component {
public:
    double Value() const { return value; }
    void SetValue(double newValue);  // within the bounds; calls the handler when this changes it
    double Min() const { return min; }
    double Max() const { return max; }
    void SetBounds(double newMin, double newMax);  // moves the value between them without calling the handler
    void SetHandler(std::function<void(double)> newHandler) { handler = std::move(newHandler); }

    void OnShow() override { Place(); }
    bool IsSolid(Pointer) const override { return movable; }
    bool TakesTaps() const override { return movable; }
    bool TakesDrags() const override { return movable; }
    void OnPress(Pointer pointer) override;
    void OnTap(Pointer pointer) override;
    void OnDrag(Pointer pointer) override { Follow(pointer); }

    // Set by layout files.
    bool whole = true;    // whole numbers only
    bool movable = true;  // off: a bar that only shows
    double min = 0, max = 100;

private:
    double Fitting(double wanted) const;
    void Follow(Pointer pointer);
    void Place();

    double value = 0;
    bool isOnHandle = false;
    float taken = 0;  // where on the handle, from its middle
    std::function<void(double)> handler;
};
