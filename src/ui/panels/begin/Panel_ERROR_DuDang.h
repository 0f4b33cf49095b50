// A slot that cannot be read: its log, its copies, and a fresh start.
#pragma once

#include "ui/framework/widgets/comScrollText.h"

class Panel_Begin;

// Offers the slot's three copies.
class Image_huifucundang : public BaseMonoBehaviour {
public:
    void LoadCunDangHuiFu(const std::string& cundangName, std::function<void()> callback);

private:
    Child<Button> btn_1{this, "Image_huifu_shoudong"};
    Child<Button> btn_2{this, "Image_huifu_10"};
    Child<Button> btn_3{this, "Image_huifu_60"};
};

class Panel_ERROR_DuDang : public BaseMonoBehaviour {
public:
    // A slot that can be played without its damaged lists also offers to go on.
    void LoadErrorDuDang(const std::string& cundangName, const std::string& errMsg, Panel_Begin& class_begin,
                         const std::function<void()>& goOn = nullptr);

private:
    Child<comScrollText> text_showContent{this, "comScrollText"};
    Child<Button> btn_log{this, "comButton1"};
    Child<Button> btn_huifu{this, "comButton2"};
    Child<Button> btn_clear{this, "comButton3"};
    Child<Object> tran_jixu{this, "row_jixu"};
    Child<Button> btn_jixu{this, "row_jixu/comButton4"};
    Child<Button> btn_fangqi{this, "row_jixu/comButton5"};
    Child<Image_huifucundang> tran_huifu{this, "Image_huifucundang"};
};
