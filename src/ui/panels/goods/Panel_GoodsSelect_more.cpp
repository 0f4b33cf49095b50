#include "ui/panels/goods/Panel_GoodsSelect_more.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

namespace {
const Register<Panel_GoodsSelect_more> registered;
constexpr const char *kAll = "[选择全部]", *kNone = "[取消全选]";
}  // namespace

void Panel_GoodsSelect_more::OnCreate() {
    MyOnClick(*btn_selectall, [this] {
        hasChosenAll = !hasChosenAll;
        text_btn_selectall->SetText(hasChosenAll ? kNone : kAll);
        Choose(hasChosenAll ? list_goods : List<Ref<Goods>>::Empty());
    });
    MyOnClick(*btn_tijiao, [this] {
        if (chosen.empty()) return OpenWaringForm("还没选择物品！");
        AudioManager::PlayYinXiao(YinXiao::打造);
        callback(chosen);
        Close();
    });
}

void Panel_GoodsSelect_more::LoadGoodsSelectMore(const List<Ref<Goods>>& list_goods_, Callback callback_) {
    list_goods = list_goods_;
    callback = std::move(callback_);
    hasChosenAll = false;
    text_btn_selectall->SetText(kAll);
    constexpr size_t kFew = 4;
    tran_mat->SetActive(list_goods.size() <= kFew);
    pages.none = "包裹里没有能提取词缀的装备\n要3阶以上，穿着的、锁定的不算";
    pages.Load(list_goods, "Prefabs/Main/one_goods_select_more_prefab", [this](Object& row, const Ref<Goods>& goods) {
        Object& shown = row.Child("one_goodsshow_prefab");
        shown.Get<one_goodsshow_prefab>().LoadGoodsShow(goods);
        row.Get<Label>("comText_showName").SetText(GoodsManager::GetGoodsShowName(*goods));
        row.Child("Image_select").SetActive(IsChosen(goods));
        MyOnClick(shown, [this, goods] { OpenGoods(goods); });
        MyOnClick(row, [this, goods] { Toggle(goods); });
    });
    Choose({});
}

bool Panel_GoodsSelect_more::IsChosen(const Ref<Goods>& goods) const {
    return std::ranges::find(chosen, goods) != chosen.end();
}

void Panel_GoodsSelect_more::Toggle(const Ref<Goods>& goods) {
    AudioManager::PlayYinXiao(YinXiao::点击);
    List<Ref<Goods>> now = chosen;
    if (IsChosen(goods)) std::erase(now, goods);
    else now.push_back(goods);
    Choose(std::move(now));
}

void Panel_GoodsSelect_more::Choose(List<Ref<Goods>> goods) {
    chosen = std::move(goods);
    pages.Show(kSamePage);
    btn_tijiao->GetObject().Get<Image>().SetPicture(chosen.empty() ? "look/button_off" : "look/button_main");
    text_showMsg->SetText(Str("操作说明：点图片查看物品信息，点图片以外的地方选择或取消选择当前物品。\n当前一共选择 ",
                              Blue(chosen.size()), " 种物品"));
}

void Panel_GoodsSelect_more::OpenGoods(const Ref<Goods>& goods) {
    const comButtonMenu::Menu menu = IsChosen(goods) ? comButtonMenu::Menu{{"取消选择", Red("取消选择")}}
                                                     : comButtonMenu::Menu{{"确认选择", Blue("确认选择")}};
    OpenGoodsMsg(*this, goods, menu, [this, goods](const std::string&) { Toggle(goods); });
}
