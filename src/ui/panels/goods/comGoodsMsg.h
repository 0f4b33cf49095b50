// What there is to tell of goods, set out for the eye.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

// Their picture and name, and what is known at a glance.
class comGoodsName : public BaseMonoBehaviour {
public:
    void SetSizes(float name, float facts);  // of the letters, where its layout doesn't tell them
    void LoadGoodsName(const Ref<Goods>& gObj, const std::string& more = "");  // more: behind the name

private:
    Child<Object> cell{this, "one_goodsshow_prefab"};
    Child<Label> text_name{this, "facts/comText_name"};
    Child<Label> text_facts{this, "facts/comText"};
    Child<Object> tran_tiaojian{this, "facts/tiaojian"};
};

// All else: of equipment its attributes, affixes, sockets and skills.
class comGoodsMsg : public BaseMonoBehaviour {
public:
    // more: something to say below. worn: a piece that this one would replace.
    void LoadGoodsMsg(const Ref<Goods>& gObj, const std::string& more = "", const Ref<Goods>& worn = {});
    void LoadNothing(const std::string& text);

private:
    void LoadDesc(const std::string& text);  // and nothing else yet
    void LoadShuXing(const Ref<Goods>& gObj, const Ref<Goods>& worn);
    void LoadKongWei(const Ref<Goods>& gObj);

    Child<Label> text_none{this, "comText_none"};
    Child<Label> text_desc{this, "Viewport/Content/comText"};
    Child<Object> tran_shuxing{this, "Viewport/Content/shuxing"};
    Child<Object> tran_cizhui{this, "Viewport/Content/cizhui"};
    Child<Object> tran_kongwei{this, "Viewport/Content/kongwei"};
    Child<Object> tran_zhudong{this, "Viewport/Content/zhudong"};
    Child<Label> text_more{this, "Viewport/Content/comText_more"};
};
