#include "ui/framework/dialogs/Panel_GetInputMsg.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"

const Register<Panel_GetInputMsg> registered;

void Panel_GetInputMsg::LoadGetInputMsg(std::function<void(const std::string&)> callback,
                                        const std::string& val_default, const std::string& title,
                                        const List<Text>& list_guoLv) {
    text_title->SetText(title.empty() ? "请录入内容：" : title);
    input_ctr->SetText(val_default);
    input_ctr->SetSubmit([this] { btn_sure->OnTap({}); });
    Input::SetFocus(&*input_ctr);
    if (list_guoLv == List<Text>{"数字"}) input_ctr->SelectAll();  // a number is typed anew, not on
    btn_clear->SetHandler([this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        input_ctr->SetText("");
        Input::SetFocus(&*input_ctr);
    });
    btn_sure->SetHandler([this, callback = std::move(callback), list_guoLv] {
        const std::string text = input_ctr->Text();
        if (!MyTool::CheckStrIsHeGui(text, list_guoLv))
            return OpenWaringForm("只接受：" + MyTool::JoinStr(list_guoLv, "、"));
        AudioManager::PlayYinXiao(YinXiao::点击);
        if (callback) callback(text);
        Close();
    });
}
