#include "ui/panels/main/Panel_MuBiaoHuDong.h"

const Register<Panel_MuBiaoHuDong> registered;

void Panel_MuBiaoHuDong::LoadMuBiaoHuDong(const std::string& currTitle, const std::string& img_path,
                                          const std::string& text_show, const OrderedMap<std::string>& dic_menu,
                                          const std::function<void(const std::string&)>& callback) {
    text_title->SetText(currTitle);
    SetImageShow(*img_content_show, img_path);
    text_content_show->SetText(text_show);
    auto choice = dic_menu.begin();
    for (Button* button : {&*tran_btn_1, &*tran_btn_2, &*tran_btn_3}) {
        const bool isOffered = choice != dic_menu.end();
        button->GetObject().SetActive(isOffered);
        if (!isOffered) continue;
        button->GetObject().Get<Label>("Text").SetText(choice->second);
        MyOnClick(*button, [this, callback, key = std::string(choice->first)] {
            callback(key);
            Close();
        });
        ++choice;
    }
}
