#include "ui/panels/goods/Panel_GoodsMsg.h"

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "model/Goods.h"

namespace {
const Register<Panel_GoodsMsg> registered;
const Register<Panel_ZhuangBeiMsg> registeredZhuangBei;
}  // namespace

void Panel_GoodsMsg::LoadGoodsMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                                  comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    name->LoadGoodsName(gObj);
    sheet->LoadGoodsMsg(gObj, fujiaMsg);
    menu->LoadMenu(*this, dic_menu, [callback = std::move(callback)](const std::string& key) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        if (callback) callback(key);
    });
}

void Panel_ZhuangBeiMsg::LoadZhuangBeiMsg(const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                                          comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    std::string more;
    if (gObj->GZhuangBeiMsg->GCiZhuiStr.find("·套") != Text::npos)
        more = Str(Tinted("#820041", "套装词缀需要在同一个随从身上凑够100套装值才会生效！"), "\n",
                   Tinted("#820041", "除携带随从的套装词缀外，其它所有套装词缀都是全局唯一"), "\n");
    LoadGoodsMsg(gObj, dic_menu, std::move(callback), more + fujiaMsg);
}

void OpenGoodsMsg(BaseMonoBehaviour& opener, const Ref<Goods>& gObj, const comButtonMenu::Menu& dic_menu,
                  comButtonMenu::Callback callback, const std::string& fujiaMsg) {
    if (GoodsManager::CheckIsZhuangBei(gObj->GObj_base))
        opener.Open<Panel_ZhuangBeiMsg>().LoadZhuangBeiMsg(gObj, dic_menu, std::move(callback), fujiaMsg);
    else opener.Open<Panel_GoodsMsg>().LoadGoodsMsg(gObj, dic_menu, std::move(callback), fujiaMsg);
}
