#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"

#include "core/Tints.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_JunTuanJianZhuShengJi> registered;

void Panel_JunTuanJianZhuShengJi::OnCreate() {
    MyOnClick(*tran_countSet, [this] {
        OpenCountSetForm(
            1, tiJiao.maxCount,
            [this](int count) {
                currCountSet = count;
                LoadPingGuResult();
            },
            currCountSet);
    });
}

void Panel_JunTuanJianZhuShengJi::LoadCaiLiaoTiJiao(const CaiLiaoTiJiao& tiJiao_) {
    tiJiao = tiJiao_;
    currCountSet = 1;
    text_title->SetText(tiJiao.title);
    SetImageShow(*img_show, tiJiao.picture);
    text_showMsg->SetText(tiJiao.text);
    tran_countSet->GetObject().SetActive(tiJiao.maxCount > 1);
    LoadPingGuResult();
}

void Panel_JunTuanJianZhuShengJi::LoadPingGuResult() {
    const Action work = tiJiao.work(currCountSet);
    tran_content->LoadPrice(work, [this](const Ref<Goods>& gObj) { OpenGoodsMsg(*this, gObj); });
    text_showResult->SetText(Str("评估结果如下：\n", work.GetPriceShow()));
    text_countSet->SetText(Str("× ", Blue(currCountSet)));
    btn_shengji->LoadAction(
        work, [this] { TiJiao(); }, tiJiao.button);
}

void Panel_JunTuanJianZhuShengJi::TiJiao() {
    const Action work = tiJiao.work(currCountSet);
    Do(work, [&] {
        Close();
        tiJiao.done(work);
    });
}
