// What a won battle of the bloodline trial brings: a follower, a piece of equipment and two relics, each out of three.
#pragma once

#include "battle/run/XueMaiShiLian.h"
#include "ui/framework/widgets/comButtonMenu.h"

class Panel_XueMaiJinHua;

class Panel_GetJiangLi : public BaseMonoBehaviour {
public:
    void LoadGetJiangLi(Panel_XueMaiJinHua& panel);

private:
    struct Offer {
        Text id;
        std::string picture, name;
        // Shows all about it, with what can be done, and whoever hears what was chosen.
        std::function<void(const comButtonMenu::Menu&, const comButtonMenu::Callback&)> tell;
        std::function<void()> take;
    };
    struct Choice {  // of one list; what was not chosen goes dark
        Child<Object> content;
        const char* cell = "Prefabs/XueMaiJinHu/one_xuemaijinhua_jiangli_prefab";
        std::vector<Offer> offers = {};
        Text chosen = "";
    };
    void LoadHeroList(const List<Ref<Hero_save>>& suiCong);
    void LoadZhuangBeiList(const List<Ref<Goods>>& zhuangBei);
    void LoadYiBaoList(Choice& choice, const List<Ref<YiBaoModel>>& yiBao);
    void LoadSkilList();
    void Show(Choice& choice);
    bool IsAllChosen() const;
    void LiKai();

    Panel_XueMaiJinHua* class_xuemaijinhua = nullptr;
    Choice hero{{this, "Scroll View_hero/Viewport/Content"}, "Prefabs/XueMaiJinHu/one_xuemaijinhua_suicong_prefab"};
    Choice zhuangbei{{this, "Scroll View_zhuangbei/Viewport/Content"}};
    Choice yibao1{{this, "Scroll View_yibao1/Viewport/Content"}};
    Choice yibao2{{this, "Scroll View_yibao2/Viewport/Content"}};
    Child<Object> tran_content_skill{this, "Scroll View_skill/Viewport/Content"};
    Child<Button> btn_likai{this, "comButton_likai"};
};
