#include "ui/framework/dialogs/GameObject_ShowTempMsg.h"

#include "core/Tints.h"

namespace {
const Register<GameObject_ShowTempMsg> registered;
const Register<comShowTempMessage> registeredLine;

constexpr float kPause = 0.4f;  // between two lines
constexpr float kStepTime = 0.01f;
}  // namespace

void GameObject_ShowTempMsg::LoadTempMessageList(const List<Text>& list, int newColorType) {
    list_text.assign(list.begin(), list.end());
    colorType = newColorType;
    currTime = 0;
}

void GameObject_ShowTempMsg::OnFrame(float seconds) {
    if (list_text.empty() || (currTime += seconds) <= kPause) return;
    currTime = 0;
    Object& line = CreateGameObj_fromPool("Prefabs/Com/comShowTempMessage_page", *GetObject().Parent());
    line.Get<comShowTempMessage>().LoadTempMessage(list_text.front(), colorType, int(kScreenWidth) / 3,
                                                   2 * int(kScreenHeight) / 3, int(kScreenHeight) / 4);
    list_text.pop_front();
}

void comShowTempMessage::LoadTempMessage(const std::string& text, int colorType, int leftPosition_, int topPosition_,
                                         int moveFuDu_, int moveSpeed_) {
    static constexpr const char* colors[] = {"", "#AE0000", "#006030", "blue", "#9400D3"};
    const bool isColored = colorType >= 1 && colorType <= 4;
    GetObject().Get<Label>().SetText(isColored ? Tinted(colors[colorType], text) : text);
    Start(Rise(float(leftPosition_), float(topPosition_), float(topPosition_ - moveFuDu_), moveSpeed_ == 1 ? 3 : 5));
}

Routine comShowTempMessage::Rise(float left, float top, float target, float step) {
    for (; top > target; top -= step) {
        GetObject().SetLeftTop(left, top);
        co_await Seconds(kStepTime);
    }
    GetObject().Destroy();
}
