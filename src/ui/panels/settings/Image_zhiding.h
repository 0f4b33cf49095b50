// Goods that are treated apart from the general filter when they are found: by name, by a word in it, or by what
// equipment bears.
#pragma once

#include "ui/framework/widgets/Pages.h"

class Image_zhiding : public BaseMonoBehaviour {
public:
    void OnCreate() override;
    void LoadZhiDingGoodsList();

private:
    using Rule = Ref<GoodsZhiDing>;

    void FillRow(Object& row, const Rule& rule);
    void OpenRule(const Rule& rule);
    void DoRule(const std::string& key, const Rule& rule);
    void AddGoods();
    void AddKey();
    void AddZhuangBei();
    void Add(const Rule& rule, const char* refusal);  // which is said when there is one of that name
    void Changed();
    void LoadJiPinZhi();

    Child<comButton_withSelect2> picker{this, "comDropdown_type"};
    Child<Button> btn_min{this, "Image_min_jipinval"};
    Child<Label> text_min{this, "Image_min_jipinval/Text"};
    Child<Button> btn_zhiding_addGoods{this, "comButton"};
    Child<Button> btn_zhiding_key{this, "comButton_key"};
    Child<Button> btn_zhiding_zhuangbei{this, "comButton_zhuangbei"};
    Pages<Rule> pages{this};
};
