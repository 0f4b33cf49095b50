#include "ui/framework/widgets/comToggle.h"

#include "core/MyTool.h"

namespace {
const Register<comToggle> registered;
const Register<comToggle_duoxuan> registeredMany;

const std::string& LabelOf(const Toggle& toggle) { return toggle.GetObject().Get<Label>("Label").Text(); }
}  // namespace

// --- One of them ---

void comToggle::LoadToggleGroup_DanXuan(std::string defaultVal, Callback callback_onCheck) {
    itemList.clear();
    for (const auto& child : GetObject().Children()) {
        Toggle* toggle = child->IsActive() ? child->FindComponent<Toggle>() : nullptr;
        if (!toggle) continue;
        if (defaultVal.empty()) defaultVal = LabelOf(*toggle);
        toggle->SetGroup(&GetObject().Get<ToggleGroup>());
        toggle->SetHandler([this, callback_onCheck](bool on) {
            if (on && callback_onCheck) callback_onCheck(GetCurrToggleValue());
        });
        itemList.push_back(toggle);
    }
    SetCurrToggleValue(defaultVal);
}

void comToggle::SetCurrToggleValue(const std::string& currVal) {
    for (Toggle* toggle : itemList)
        if (!currVal.empty() && LabelOf(*toggle) == currVal) return toggle->SetOn(true);
}

std::string comToggle::GetCurrToggleValue() const {
    for (const Toggle* toggle : itemList)
        if (toggle->IsOn()) return LabelOf(*toggle);
    return "";
}

// --- Any number ---

void comToggle_duoxuan::LoadToggleGroup_DuoXuan(const std::string& defaultVal, Callback callback_onCheck) {
    itemList.clear();
    const List<Text> names = MyTool::GetStringListByStr(defaultVal, true);
    for (const auto& child : GetObject().Children()) {
        Toggle* toggle = child->FindComponent<Toggle>();
        if (!toggle) continue;
        toggle->SetHandler(nullptr);
        toggle->SetOn(names.Contains(LabelOf(*toggle)));
        toggle->SetHandler([this, callback_onCheck](bool on) {
            if (on && callback_onCheck) callback_onCheck(GetCurrToggleValue());
        });
        itemList.push_back(toggle);
    }
}

void comToggle_duoxuan::SetCurrToggleValue(const std::string& currVal) {
    if (currVal.empty()) return;
    const List<Text> names = MyTool::GetStringListByStr(currVal);
    for (Toggle* toggle : itemList) toggle->SetOn(names.Contains(LabelOf(*toggle)));
}

std::string comToggle_duoxuan::GetCurrToggleValue() const {
    List<Text> names;
    for (const Toggle* toggle : itemList)
        if (toggle->IsOn()) names.push_back(LabelOf(*toggle));
    return MyTool::JoinStr(names);
}
