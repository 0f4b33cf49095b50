#include "ui/panels/market/Panel_XiYueBu.h"

#include "core/Numbers.h"
#include "game/goods/GoodsFuWu.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_XiYueBu> registered;

void Panel_XiYueBu::LoadXiYueBu() {
    GoodsManager::XuanYueBuShiWu();
    LoadShow();
}

void Panel_XiYueBu::LoadShow() {
    const Action washing = GoodsManager::ZhuanHuanYueBu();
    tran_content->LoadPrice(washing, [this](const Ref<Goods>& gObj) { OpenGoodsMsg(*this, gObj); });
    text_result->SetText(Str("评估结果如下：\n", washing.GetPriceShow()));
    btn_zhuanhuan->LoadAction(washing, [this] { DoZhuanHuan(); });
}

void Panel_XiYueBu::DoZhuanHuan() {
    const Action washing = GoodsManager::ZhuanHuanYueBu();
    Do(washing, [&] {
        PlayGoodsTiaoDong(washing.gained->goods);
        AudioManager::PlayYinXiao(YinXiao::打造);
    });
}
