// Groups of toggles whose choices are their labels: one of them, or any number.
#pragma once

#include "engine/Toggle.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comToggle : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const std::string&)>;

    void LoadToggleGroup_DanXuan(std::string defaultVal, Callback callback_onCheck = nullptr);
    void SetCurrToggleValue(const std::string& currVal);
    std::string GetCurrToggleValue() const;

private:
    std::vector<Toggle*> itemList;
};

// Values are the labels of all toggles that are on, joined by ",".
class comToggle_duoxuan : public BaseMonoBehaviour {
public:
    using Callback = std::function<void(const std::string&)>;

    void LoadToggleGroup_DuoXuan(const std::string& defaultVal = "", Callback callback_onCheck = nullptr);
    void SetCurrToggleValue(const std::string& currVal);
    std::string GetCurrToggleValue() const;

private:
    std::vector<Toggle*> itemList;
};
