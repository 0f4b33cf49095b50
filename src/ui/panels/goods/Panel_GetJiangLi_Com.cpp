#include "ui/panels/goods/Panel_GetJiangLi_Com.h"

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_GetJiangLi_Com> registered;

void Panel_GetJiangLi_Com::LoadJiangLi(const List<Ref<Goods>>& list_get, const std::string& laiyuan,
                                       std::function<void()> callback) {
    text_showLaiYuan->SetText(Str("奖励来源：", Tinted("#AE00AE", laiyuan)));
    FillList(*tran_content, "Prefabs/Main/one_getjiangli_prefab", list_get, [this](Object& row, const auto& goods) {
        row.Get<Image>("Image").SetPicture(one_goodsshow_prefab::GetPicture(*goods));
        row.Get<Label>("comText").SetText(Str(GoodsManager::GetGoodsShowName(*goods), " × ", Blue(goods->GCount)));
        MyOnClick(row, [this, goods] { OpenGoodsMsg(*this, goods); });
    });
    MyOnClick(*btn_lingqu, [this, callback] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        Close();
        callback();  // which may show the next
    });
}
