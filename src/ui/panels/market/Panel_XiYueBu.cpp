#include "ui/panels/market/Panel_XiYueBu.h"

#include "core/Tints.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_XiYueBu> registered;

void Panel_XiYueBu::LoadXiYueBu() {
    GoodsManager::XuanYueBuShiWu();
    LoadShow();
}

void Panel_XiYueBu::LoadShow() {
    const Action washing = GoodsManager::ZhuanHuanYueBu();
    tran_content->LoadPrice(washing, [this](const Ref<Goods>& gObj) { OpenGoodsMsg(*this, gObj); });
    std::string result = "评估结果如下：";
    for (const auto& [name, needed, held] : washing.GetCosts())
        result += Str("\n    ", GoodsManager::GetGoodsShowName_ByBaseName(name), " × ", Blue(needed), " [ ",
                      Tinted(held < needed ? "red" : "#006000", held), " ]");
    text_result->SetText(result);
    btn_zhuanhuan->LoadAction(washing, [this] { DoZhuanHuan(); });
}

void Panel_XiYueBu::DoZhuanHuan() {
    const Action washing = GoodsManager::ZhuanHuanYueBu();
    Do(washing, [&] {
        PlayGoodsTiaoDong(washing.gained->goods);
        AudioManager::PlayYinXiao(YinXiao::打造);
        AudioManager::PlayYinXiao(YinXiao::翻书轻);  // it asks for another food now
    });
}
