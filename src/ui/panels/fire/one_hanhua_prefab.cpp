#include "ui/panels/fire/one_hanhua_prefab.h"

#include <algorithm>

#include "engine/Tween.h"

namespace {

const Register<one_hanhua_prefab> registered;

constexpr Vec2 kSize = {490, 190};              // as its layout says: the first are shown before anything has its place
constexpr float kMouth = 0.36f, kChin = 0.56f;  // shares of his height, from above
constexpr float kTail = 44;                     // beside who speaks
constexpr Rect kRoom = {10, 176, 1924, 2780};   // of the screen, below the menu

}  // namespace

void one_hanhua_prefab::LoadHanHua(std::string_view text, const Rect& speaker, const std::vector<Rect>& all) {
    text_hanhua->SetText(std::string(text));
    const auto inside = [](Vec2 place) {
        return Rect{std::clamp(place.x, kRoom.x, kRoom.x + kRoom.width - kSize.x),
                    std::clamp(place.y, kRoom.y, kRoom.y + kRoom.height - kSize.y), kSize.x, kSize.y};
    };
    const float mouth = speaker.y + kMouth * speaker.height - kSize.y / 2;
    const float middle = speaker.x + (speaker.width - kSize.x) / 2;
    const struct {
        Object& tail;
        Rect room;
    } places[] = {{*tran_left, inside({speaker.x - kTail - kSize.x, mouth})},
                  {*tran_right, inside({speaker.x + speaker.width + kTail, mouth})},
                  {*tran_above, inside({middle, speaker.y - kSize.y})},
                  {*tran_below, inside({middle, speaker.y + speaker.height})},
                  {*tran_below, inside({middle, speaker.y + kChin * speaker.height})}};
    const auto* chosen = std::ranges::find_if(places, [&](const auto& place) {
        return std::ranges::none_of(all, [&](const Rect& other) { return place.room.Touches(other); });
    });
    if (chosen == std::end(places)) --chosen;  // on his own chest
    for (Object* tail : {&*tran_above, &*tran_below, &*tran_left, &*tran_right}) tail->SetActive(tail == &chosen->tail);
    GetObject().SetLeftTop(chosen->room.x, chosen->room.y);
    Tween(GetObject()).Wait(2).Then([this] { GetObject().Destroy(); }).Start();
}
