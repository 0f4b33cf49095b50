// The start screen: the nine save slots, and the way into one of them.
#pragma once

#include "ui/framework/widgets/comToggle.h"

class Panel_Begin : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadBegin();
    void LoadCunDangList();
    void CloseKaiChang() { tran_kaichang->SetActive(false); }

private:
    // What a slot holds, in a few words. Looking changes nothing in it.
    std::string GetCunDangShowMsg(const std::string& cunDangName, Object& cell);
    void OfferHuiFu(Object& cell, const std::string& cunDangName, const std::string& errMsg);
    void EnterCunDang(const std::string& cunDangName);
    void LeaveLoading();
    void EnterMain();
    void OpenErrorDuDang(const std::string& cunDangName, const std::string& errMsg,
                         const std::function<void()>& goOn = nullptr);

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<comToggle_duoxuan> tog_read{this, "comToggle_duoxuan"};
    Child<Button> btn_yisishuoming{this, "comButton_yinsishuoming"};
    Child<Object> tran_loading{this, "Image_loading"};
    Child<Button> btn_quitgame{this, "Image_likai"};
    Child<Object> tran_kaichang{this, "Image_kaichang"};
};
