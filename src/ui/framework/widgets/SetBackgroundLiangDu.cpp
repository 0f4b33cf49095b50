#include "ui/framework/widgets/SetBackgroundLiangDu.h"

#include <algorithm>

#include "game/player/UserSettings.h"

namespace {

const Register<SetBackgroundLiangDu> registered;

void Tint(const Object& parent, Color shade) {
    for (const auto& child : parent.Children()) {
        if (auto* image = child->FindComponent<Image>()) image->SetTint(shade);
        Tint(*child, shade);
    }
}

}  // namespace

Color SetBackgroundLiangDu::GetShade(int setting) {
    const int steps = std::clamp(setting, 1, 10) - 1;
    const float grey = std::clamp(float(steps) * -10.888889f + 255, 157.f, 255.f) / 255;
    return {grey, grey, grey};
}

void SetBackgroundLiangDu::SetBackground() {
    Tint(GetObject(), GetShade(UserManager::GetUserSetByKey_int(Setting::背景亮度)));
}
