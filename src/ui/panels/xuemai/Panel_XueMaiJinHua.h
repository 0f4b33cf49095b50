// The bloodline trial between two of its battles: how far it has come, and what its hero knows, wears and leads.
#pragma once

#include "model/Fwd.h"
#include "ui/framework/widgets/Pages.h"

// The hero's skills, and those that can be learnt.
class Image_content_msg : public BaseMonoBehaviour {
public:
    void LoadContent_Msg(class Panel_XueMaiJinHua& panel);

private:
    void LoadSkillTemp();
    void LoadSkillSelf();
    void Do(const std::string& refusal);  // shows it, or what has changed without one

    class Panel_XueMaiJinHua* class_xuemaijinhua = nullptr;
    Child<Object> tran_content_temp{this, "Scroll View_KuTemp/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View_KuTemp/comText_none"};
    Child<Object> tran_content_self{this, "Scroll View_skilllist/Viewport/Content"};
};

// Equipment and followers.
class Image_content_xiedai : public BaseMonoBehaviour {
public:
    void LoadContent_XieDai(class Panel_XueMaiJinHua& panel);

private:
    void LoadZhuangBeiList();
    void LoadHeroListShow();
    void Removed();

    class Panel_XueMaiJinHua* class_xuemaijinhua = nullptr;
    Child<Object> tran_content_goods{this, "Scroll View_zhuangbei/Viewport/Content"};
    Child<Label> text_showHeroTiShi{this, "Scroll View_suicong/comText"};
    Child<Object> tran_content_hero{this, "Scroll View_suicong/Viewport/Content"};
};

// Relics, but the special ones.
class Image_content_yibao : public BaseMonoBehaviour {
public:
    void LoadContent_YiBao();

private:
    Pages<Ref<YiBaoModel>> pages{this};
    Child<Label> text_none{this, "Scroll View/comText_none"};
};

class Panel_XueMaiJinHua : public BaseMonoBehaviour {
public:
    void OnCreate() override { LoadXueMaiJinHua(); }
    void LoadXueMaiJinHua();
    void LoadHeroMessage();

    // Puts a lamp on the road for each battle. What was won shines, and one lamp glows.
    static void ShowJinDu(Object& road, int battles, int won, int glowing, bool isWhole = false);

private:
    void LoadContent_up();
    void LoadContent_down();
    bool CheckIsEndOrGetJiangLi();  // whether there is something to settle before the next battle
    void DoTiaoZhan();
    void DoLiKai();
    void ShowTeShuYiBao();

    std::string currCaoZuoType;

    Child<Button> btn_likai{this, "Image_likai"};
    Child<Object> tran_content_jindu{this, "Scroll View_jindu/Viewport/Content"};
    Child<comButtonGroup> group_selectType{this, "comButtonGroup"};
    Child<Label> text_showMuBiaoGuanQia{this, "comText_mubiao"};
    Child<Image_content_msg> tran_content_skill{this, "Image_content_skill"};
    Child<Image_content_xiedai> tran_content_xiedai{this, "Image_content_xiedai"};
    Child<Image_content_yibao> tran_content_yibao{this, "Image_content_yibao"};
    Child<Image> img_heroFace{this, "Image_msg/Image_heroFace"};
    Child<Label> text_showMsg{this, "Image_msg/comText"};
    Child<Button> btn_tiaozhan{this, "Image_msg/Image_tiaozhan"};
    Child<Label> text_btn_yibaojiacheng{this, "Image_yibaojiacheng/comText"};
    Child<Button> btn_yibaojiacheng{this, "Image_yibaojiacheng"};
};
