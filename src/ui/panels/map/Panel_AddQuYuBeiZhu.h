// What the player writes about a region.
#pragma once

#include "engine/InputField.h"
#include "ui/framework/BaseMonoBehaviour.h"

// LoadAddQuYuBeiZhu binds the save button to the region it is given, so it has to run before
// anything can be saved.
class Panel_AddQuYuBeiZhu : public BaseMonoBehaviour {
public:
    void LoadAddQuYuBeiZhu(const std::string& quyuName);

private:
    Child<Label> text_quyu{this, "comText"};
    Child<InputField> input_beizhu{this, "comInputField_more"};
    Child<Button> btn_save{this, "comButton"};
};
