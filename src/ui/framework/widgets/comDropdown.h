// A drop-down whose choices are their texts.
#pragma once

#include "engine/Dropdown.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comDropdown : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadDropdownList(const List<Text>& list_val,
                          std::function<void(const std::string&)> callBackOnSelect = nullptr);
    void SetCurrDropdownValue(const std::string& currVal);  // the last option of this text
    std::string GetCurrDropdownValue();

    std::vector<std::string> list_option;  // for a list that never changes: set by layout files

private:
    Child<Dropdown> d{this, ""};
};
