#include "ui/panels/goods/Panel_GoodsMsg.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"

namespace {

const Register<Panel_GoodsMsg> registered;
const Register<Panel_ZhuangBeiMsg> registeredZhuangBei;

comButtonMenu::Callback WithSound(comButtonMenu::Callback callback) {
    return [callback = std::move(callback)](const std::string& key) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        if (callback) callback(key);
    };
}

std::string Below(const std::string& text, const std::string& more) { return more.empty() ? text : text + "\n" + more; }

}  // namespace

void Panel_GoodsMsg::LoadGoodsMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                                  comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    text_showContent->setCurrTextShow(Below(GoodsManager::GetGoodsMsg(*gObj), fujiaMsg));
    class_image_show->LoadGoodsShow(gObj);
    menu->LoadMenu(*this, dic_menu, WithSound(std::move(callback)));
}

void Panel_ZhuangBeiMsg::LoadZhuangBeiMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                                          comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    std::string text = GoodsManager::GetZhuangBeiShowMsg(gObj);
    if (gObj->GZhuangBeiMsg->GCiZhuiStr.find("·套") != Text::npos)
        text += Str("\n", Tinted("#820041", "套装词缀需要在同一个随从身上凑够100套装值才会生效！"), "\n",
                    Tinted("#820041", "除携带随从的套装词缀外，其它所有套装词缀都是全局唯一"));
    text_showMsg->setCurrTextShow(Below(text, fujiaMsg));
    class_goodsshow->LoadGoodsShow(gObj);
    LoadKongWei(*gObj);
    menu->LoadMenu(*this, dic_menu, WithSound(std::move(callback)));
}

void Panel_ZhuangBeiMsg::LoadKongWei(const Goods& gObj) {
    const auto& sockets = gObj.GZhuangBeiMsg->GKongWeiList;
    tran_kongwei->SetActive(!sockets.empty());
    size_t i = 0;
    for (const auto& place : tran_kongwei->Children()) {
        place->SetActive(i < sockets.size());
        if (i >= sockets.size()) continue;
        const KongWeiModel& kongWei = *sockets[i++];
        place->Get<Image>().SetTint(MyTool::ChangeColor(MyTool::GetColorByTextName(kongWei.KColor)));
        const auto gem = kongWei.KBaoShiName.empty() ? Ref<Goods>()
                                                     : GoodsManager::CreateGoodsObjByGNameBase(kongWei.KBaoShiName, 1);
        Object& cell = place->Child("one_goodsshow_prefab");
        cell.SetActive(gem != nullptr);
        if (gem) cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gem);
    }
}

void OpenGoodsMsg(BaseMonoBehaviour& opener, const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                  comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    if (GoodsManager::CheckIsZhuangBei(gObj->GObj_base))
        opener.Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(gObj, dic_menu, std::move(callback), fujiaMsg);
    else opener.Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, dic_menu, std::move(callback), fujiaMsg);
}
