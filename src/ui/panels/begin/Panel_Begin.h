// The start screen: the nine save slots, and the way into one of them.
#pragma once

#include "ui/framework/widgets/comToggle.h"

class Panel_Begin : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadBegin();
    void LoadCunDangList();
    void CloseKaiChang();

private:
    void LoadKaiChang();  // the gate opens, then the counter with the slots rises
    // What a slot holds, in a few words. Looking changes nothing in it.
    std::string GetCunDangShowMsg(const std::string& cunDangName, Object& cell);
    void OfferHuiFu(Object& cell, const std::string& cunDangName, const std::string& errMsg);
    void EnterCunDang(const std::string& cunDangName);
    void LeaveLoading();
    void EnterMain();
    void OpenErrorDuDang(const std::string& cunDangName, const std::string& errMsg,
                         const std::function<void()>& goOn = nullptr);

    Child<Object> tran_content{this, "Image_guitai/Scroll View/Viewport/Content"};
    Child<comToggle_duoxuan> tog_read{this, "Image_guitai/comToggle_duoxuan"};
    Child<Object> tran_qinggouxuan{this, "Image_guitai/Image_qinggouxuan"};  // round what is still to be ticked
    Child<Button> btn_yisishuoming{this, "Image_guitai/comButton_yinsishuoming"};
    Child<Object> tran_loading{this, "Image_loading"};
    Child<Button> btn_quitgame{this, "Image_guitai/Image_likai"};
    Child<Object> tran_kaichang{this, "Image_kaichang"};
    Child<Object> tran_guitai{this, "Image_guitai"};
    Child<Object> tran_langan1{this, "Image_langan1"};
    Child<Object> tran_langan2{this, "Image_langan2"};
};
