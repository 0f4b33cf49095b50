// What a work takes: it is shown beside what the player has of it, and handed in. Works at a building of the legion's
// are shown in its base.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/bench/comPriceButton.h"

struct CaiLiaoTiJiao {
    std::string title, picture, text, button;
    std::function<Action(int count)> work;  // so many times
    std::function<void(const Action& work)> done;
    int maxCount = 1;
};

class Panel_JunTuanJianZhuShengJi : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadCaiLiaoTiJiao(const CaiLiaoTiJiao& tiJiao_);
    void LoadJunTuanJianZhuShengJi(const std::string& jName);  // a building of the legion's rises by a level

private:
    void LoadZhuDi(const std::string& jName);
    void LoadPingGuResult();
    void TiJiao();

    CaiLiaoTiJiao tiJiao;
    int currCountSet = 1;

    Child<Label> text_title{this, kTitle};
    Child<Object> tran_zhudi{this, "Canvas/Image_zhudi"};
    Child<Image> img_show{this, "Image_show/Image"};
    Child<Label> text_showMsg{this, "comText_msg"};
    Child<Object> tran_content{this, "materials"};
    Child<Button> tran_countSet{this, "Image_countSet"};
    Child<Label> text_countSet{this, "Image_countSet/Text"};
    Child<comPriceButton> btn_shengji{this, "comButton"};

    Shows<&CunDang::list_goods_baoguo, &CunDang::currUserObj> slot{this, [this] { LoadPingGuResult(); }};
};
