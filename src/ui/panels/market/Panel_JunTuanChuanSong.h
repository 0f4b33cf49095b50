// The legion's arrays out in the open, each in its landscape. They lead there from everywhere.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_JunTuanChuanSong : public BaseMonoBehaviour {
public:
    void LoadJunTuanChuanSong();

private:
    void ChuangJian();  // the player chooses where, and hands in what it takes
    void FeiQi(const Text& quYuName);

    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};

    Shows<&CunDang::currJunTuanZhuDi> arrays{this, [this] { LoadJunTuanChuanSong(); }};
};
