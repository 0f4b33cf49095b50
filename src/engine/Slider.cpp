#include "engine/Slider.h"

#include <algorithm>
#include <cmath>

#include "engine/Image.h"
#include "engine/Input.h"

const auto registered = Register<Slider>()
                            .Value("whole", &Slider::whole)
                            .Value("movable", &Slider::movable)
                            .Value("min", &Slider::min)
                            .Value("max", &Slider::max)
                            .Value("value", &Slider::SetValue);

double Slider::Fitting(double wanted) const {
    return std::clamp(whole ? std::round(wanted) : wanted, min, std::max(min, max));
}

void Slider::SetValue(double newValue) {
    newValue = Fitting(newValue);
    if (value == newValue) return;
    value = newValue;
    Place();
    if (handler) handler(value);
}

void Slider::SetBounds(double newMin, double newMax) {
    min = newMin;
    max = newMax;
    value = Fitting(value);
    Place();
}

void Slider::OnPress(Pointer pointer) {
    const Object* handle = GetObject().Find("Handle");
    if (!handle) return;
    const Rect place = handle->Area();
    const float away = pointer.local.x - place.Middle().x;
    isOnHandle = std::abs(away) * 2 < place.width;
    taken = std::abs(away) * 2 < place.width + Input::kFinger ? away : 0;  // a thumb may land beside it
}

void Slider::OnTap(Pointer pointer) {
    if (isOnHandle) return;  // it rolled
    taken = 0;
    Follow(pointer);
}

void Slider::Follow(Pointer pointer) {
    const Object* handle = GetObject().Find("Handle");
    const float width = handle ? handle->Size().x : 0, room = GetObject().Size().x - width;
    const float share = (pointer.local.x - taken - width / 2) / room;
    if (room > 0) SetValue(min + (max - min) * double(std::clamp(share, 0.f, 1.f)));
}

void Slider::Place() {
    const float share = max > min ? float((value - min) / (max - min)) : 0;
    if (Object* fill = GetObject().Find("Fill")) fill->Get<Image>().SetShare(share);
    if (Object* handle = GetObject().Find("Handle")) {
        const float room = GetObject().Size().x - handle->Size().x;
        handle->SetLocalPosition({room * (share - 0.5f), 0});
    }
}
