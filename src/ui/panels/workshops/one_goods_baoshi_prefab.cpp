#include "ui/panels/workshops/one_goods_baoshi_prefab.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<one_goods_baoshi_prefab> registered;

std::string one_goods_baoshi_prefab::GetContentShow(const Goods& gObj) {
    return gObj.GFuJiaMsg.empty() ? Str("数量 × ", Blue(gObj.GCount)) : GoodsManager::GetBaoShiSkillShow(gObj);
}

void one_goods_baoshi_prefab::LoadBaoShi(const Ref<Goods>& gObj, const std::string& title,
                                         const comButtonMenu::Menu& menu, comButtonMenu::Callback callback) {
    GetObject().SetName(gObj->GFuJiaMsg.empty() ? gObj->GName : gObj->GFuJiaMsg);
    const auto one = MyTool::CloneObj(gObj);
    one->GCount = 1;  // the text tells how many
    img_show->LoadGoodsShow(one);
    text_show->SetText(Str(title.empty() ? GoodsManager::GetGoodsShowName(*gObj) : title, "\n", GetContentShow(*gObj)));
    MyOnClick(img_show->GetObject(), [=, this] { Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, menu, callback); });
}
