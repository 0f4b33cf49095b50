// Every active skill that players can get, with all that it does.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/widgets/comScrollText.h"

class Panel_Test_skill : public BaseMonoBehaviour {
public:
    void LoadSkillTest();

private:
    void LoadSkillList();
    void LoadCurrObjShow();
    void Reset();  // builds the chosen one anew

    List<Ref<Skill_ZhuDong>> list_zhudong;
    Text currSName;

    Child<Object> tran_content_skill{this, "Scroll View/Viewport/Content"};
    Child<comScrollText> text_msg{this, "comScrollText_withborder/comScrollText"};
    Child<Button> btn_chongzhi{this, "comButton"};
};
