#include "engine/Toggle.h"

#include <algorithm>
#include <utility>

#include "engine/Button.h"
#include "engine/Sound.h"
#include "engine/Stage.h"

const auto registered = Register<Toggle>().Value("on", &Toggle::SetOn).Value("sound", &Toggle::sound);
const Register<ToggleGroup> registeredGroup;

void Toggle::ShowMark() {
    if (Object* mark = GetObject().Find("Checkmark")) mark->SetActive(on);
}

void Toggle::SetGroup(ToggleGroup* newGroup) {
    group = newGroup;
    if (newGroup && std::ranges::none_of(newGroup->toggles, [this](const auto& each) { return each.Get() == this; }))
        newGroup->toggles.emplace_back(this);
}

void Toggle::SetOn(bool state) {
    if (on == state) return;
    on = state;
    ShowMark();
    if (on && group) {
        const auto others = static_cast<ToggleGroup&>(*group).toggles;
        for (const auto& other : others)
            if (other && other.Get() != this) static_cast<Toggle&>(*other).SetOn(false);
    }
    if (handler) handler(on);
}

void Toggle::OnTap(Pointer) {
    if (Stage::RealTime() - std::exchange(tapped, Stage::RealTime()) < Button::kRest) return;  // it counts once
    if (!on || !group) Sound::PlayAfter([this] { SetOn(!on); }, sound);
}
