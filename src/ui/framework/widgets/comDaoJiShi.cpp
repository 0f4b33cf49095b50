#include "ui/framework/widgets/comDaoJiShi.h"

#include <algorithm>

#include "core/Numbers.h"

namespace {
const auto registered = Register<comDaoJiShi>("comDaoJiShi");
}  // namespace

void comDaoJiShi::Show(int seconds, int total, bool isRunning) {
    seconds = std::max(seconds, 0);
    text_seconds->SetText(isRunning ? Str(seconds) : "");
    tran_lock->SetActive(!isRunning);
    // Each half of the disc shows what of its half ring has not been turned into the other.
    const float turned = 180 - 360 * float(seconds) / float(std::max(total, 1));
    left->SetRotation(std::min(turned, 0.0f));
    right->SetRotation(std::max(turned, 0.0f));
}
