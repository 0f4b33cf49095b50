// The legion's laboratory: each of its levels adds something to the potion that the company drinks from in battle.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_JianZhu_XuePing : public BaseMonoBehaviour {
public:
    void LoadJianZhuXuePing();

private:
    void LoadUpgrade(Object& cell, int level);
    void DoJiHuo(int level);
    void DoChongZhi(int level);

    Child<Label> text_rongliang{this, "comText_rongliang"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};

    Shows<&CunDang::currUserObj, &CunDang::currUserOtherObj, &CunDang::list_goods_baoguo> slot{
        this, [this] { LoadJianZhuXuePing(); }};
};
