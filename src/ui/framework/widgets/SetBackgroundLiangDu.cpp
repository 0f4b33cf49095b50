#include "ui/framework/widgets/SetBackgroundLiangDu.h"

#include "core/CunDang.h"

namespace {

const Register<SetBackgroundLiangDu> registered;

void Tint(const Object& parent) {
    for (const auto& child : parent.Children()) {
        if (auto* image = child->FindComponent<Image>()) image->SetTint(currCunDang.currBackColor);
        Tint(*child);
    }
}

}  // namespace

void SetBackgroundLiangDu::SetBackground() { Tint(GetObject()); }
