// Lets the player choose one of a list of records.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/BaseMonoBehaviour.h"

class Panel_comRecordSelect : public Sheet {
public:
    using Callback = std::function<void(const std::string& id)>;

    // Rows show Value_string1 and hand over their Id. A tap on a row leaves the panel open, one on its button hides it.
    void LoadRecordSelectMessage(const std::string& title, const List<Ref<ComModel>>& list, Callback callback_onClick,
                                 Callback callback_onClickBtn = nullptr, bool isLoadAddItem = false);
    void ReLoadRecordSelectMessage(List<Ref<ComModel>> list);

private:
    Child<Label> text_title{this, kTitle};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};

    std::string title_;
    Callback callback_onClick_, callback_onClickBtn_;
    bool isLoadAddItem_ = false;
};
