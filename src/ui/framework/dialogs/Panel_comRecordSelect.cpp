#include "ui/framework/dialogs/Panel_comRecordSelect.h"

#include "core/Tints.h"
#include "model/ComModel.h"

const Register<Panel_comRecordSelect> registered;

void Panel_comRecordSelect::LoadRecordSelectMessage(const std::string& title, const List<Ref<ComModel>>& list,
                                                    Callback callback_onClick, Callback callback_onClickBtn,
                                                    bool isLoadAddItem) {
    title_ = title;
    callback_onClick_ = std::move(callback_onClick);
    callback_onClickBtn_ = std::move(callback_onClickBtn);
    isLoadAddItem_ = isLoadAddItem;
    ReLoadRecordSelectMessage(list);
}

void Panel_comRecordSelect::ReLoadRecordSelectMessage(List<Ref<ComModel>> list) {
    if (isLoadAddItem_)
        list.push_back(New<ComModel>({.Id = "", .Value_string1 = Blue("<size=45>点击添加新的对象</size>")}));
    text_title->SetText(title_);
    FillList(*tran_content, "Prefabs/Com/one_comRecrodSelect_prefab", list,
             [this](Object& row, const Ref<ComModel>& record) {
                 row.Get<Label>("Text").SetText(record->Value_string1);
                 row.Get<Button>().SetHandler([this, id = record->Id] {
                     if (callback_onClick_) callback_onClick_(id);
                 });
                 Object& button = row.Child("Button");
                 button.SetActive(callback_onClickBtn_ != nullptr);
                 button.Get<Button>().SetHandler([this, id = record->Id] {
                     Close();
                     callback_onClickBtn_(id);
                 });
             });
}
