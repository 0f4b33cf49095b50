#include "engine/ScrollView.h"

#include <algorithm>
#include <cmath>

#include "engine/Canvas.h"
#include "engine/Stage.h"

namespace {
const auto registered =
    Register<ScrollView>().Value("across", &ScrollView::across).Value("largest", &ScrollView::largest);

constexpr float kWheelStep = 220;
constexpr float kSlowing = 2.5;  // how much of its speed the content loses in a second, as a power of e
constexpr float kSlowest = 20;   // units a second
constexpr float kBarWidth = 10;
constexpr Color kBarColor = {0.45f, 0.33f, 0.2f, 0.45f};
}  // namespace

float ScrollView::Longest() const { return std::max(0.f, Along(Content().Size()) - Along(Content().Parent()->Size())); }

void ScrollView::SetPosition(float newPosition) {
    speed = 0;
    MoveTo(newPosition);
}

void ScrollView::MoveTo(float newPosition) {
    const float longest = Longest();
    newPosition = std::clamp(newPosition, 0.f, longest);
    Content().SetOffset(across ? Vec2{-newPosition, 0} : Vec2{0, -newPosition});
    if (std::exchange(position, newPosition) == newPosition) return;
    Stage::LookChanged(GetObject());  // its bar may stand beside the content
    if (handler) handler(longest > 0 ? 1 - position / longest : 1);
}

void ScrollView::Reveal(const Object& object) {
    const float from = Along(Stage::ToLocal(Content(), Stage::ToScreen(object, {})));
    const float to = from + Along(object.Size()), window = Along(Content().Parent()->Size());
    SetPosition(std::min(from, std::max(position, to - window)));
}

bool ScrollView::IsRunning() const {
    constexpr float kFast = 300;  // slower ones are as good as still: each of their cells can be hit
    return std::abs(speed) > kFast;
}

void ScrollView::OnDragBegin(Pointer pointer) {
    dragged = true;
    speed = moved = 0;
    finger = Along(pointer.local);
}

void ScrollView::OnDrag(Pointer pointer) {
    const float now = Along(pointer.local);
    moved += finger - now;
    MoveTo(position + finger - now);
    finger = now;
}

bool ScrollView::OnWheel(float lines) {
    if (Longest() <= 0) return false;
    SetPosition(position - lines * kWheelStep);
    return true;
}

void ScrollView::OnFrame(float seconds) {
    if (seconds <= 0) return;
    if (dragged) {
        speed = speed * 0.5f + moved / seconds * 0.5f;
        moved = 0;
    } else if (speed != 0) {
        const float before = position;
        MoveTo(position + speed * seconds);
        speed *= std::exp(-kSlowing * seconds);
        if (std::abs(speed) < kSlowest || position == before) speed = 0;
    }
    // The content may have become shorter.
    if (position > Longest()) MoveTo(position);
}

void ScrollView::DrawAbove(Canvas& canvas) {
    const float longest = Longest();
    if (longest <= 0) return;
    const Vec2 size = GetObject().Size();
    const float window = Along(size), length = std::max(80.f, window * window / (window + longest));
    const float begin = (window - length) * position / longest;
    canvas.Fill(across ? Rect{begin, size.y - kBarWidth, length, kBarWidth}
                       : Rect{size.x - kBarWidth, begin, kBarWidth, length},
                kBarColor);
}
