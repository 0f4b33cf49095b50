#include "ui/panels/goods/Panel_GoodsSelect.h"

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMove.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

const Register<Panel_GoodsSelect> registered;

void Panel_GoodsSelect::LoadGoodsSelect(const List<Ref<Goods>>& list_all,
                                        std::function<void(const Ref<Goods>&)> callback, bool isCloseForm,
                                        const Ref<Goods>& gObj_duibi_) {
    gObj_duibi = gObj_duibi_;
    gObj_select = nullptr;
    isWorn = false;

    LoadFilters();
    MyOnClick(*btn_from, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        isWorn = !isWorn;
        pages.Show();
    });
    MyOnClick(
        *btn_chongzhi,
        [this] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            LoadFilters();
            pages.Show();
        },
        0.2f);
    tran_showZuangBei_duibi->GetObject().SetActive(gObj_duibi != nullptr);
    MyOnClick(*tran_showZuangBei_duibi,
              [this] { text_showMsg->setCurrTextShow(GoodsManager::GetZhuangBeiShowMsg(gObj_duibi)); });

    pages.then = [this](const List<Ref<Goods>>&) {
        text_btn_from->SetText(isWorn ? "随从身上" : "包裹之中");
        LoadGoodsMsg();
    };
    pages.none = "没有合适的物品。战利品和商店里会有";
    pages.Load(list_all, "Prefabs/Main/one_goodsSelect_prefab", [=, this](Object& row, const Ref<Goods>& gObj) {
        if (!gObj_select) gObj_select = gObj;
        row.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(gObj);
        std::string name = GoodsManager::GetGoodsShowName(*gObj);
        if (const auto wearer = HeroManager::GetHeroSaveById(gObj->GPosition)) name += Grey("[", wearer->HName, "]");
        row.Get<Label>("comText").SetText(name);
        row.Child("Image").SetActive(gObj == gObj_select);
        const auto select = [=, this] {
            gObj_select = gObj;
            pages.Show(kSamePage);
        };
        MyOnClick(row, select);
        MyOnClick(row.Child("one_goodsshow_prefab"), select);
        MyOnClick(row.Child("Image_select"), [=, this] {
            callback(gObj);
            if (isCloseForm) CloseForm();
        });
    });
}

void Panel_GoodsSelect::LoadFilters() {
    pages.Filter(*tog_PinJie,
                 [](const Ref<Goods>& gObj, const Text& pinJie) { return pinJie == Str(gObj->GPinZhi, "阶"); });
    pages.Filter(
        *btnGroup_gSort, GoodsManager::GetGoodsSortList(true),
        [](const Ref<Goods>& gObj, const Text& gSort) { return gSort == gObj->GObj_base->GSort; }, pages.kAll,
        [this](const Text& gSort) { LoadTypeFilter(gSort); });
    LoadTypeFilter(pages.kAll);
    pages.only = [this](const Ref<Goods>& gObj) {
        return isWorn == bool(HeroManager::GetHeroSaveById(gObj->GPosition));
    };
}

// Each sort has types of its own.
void Panel_GoodsSelect::LoadTypeFilter(const std::string& gSort) {
    pages.Filter(*btnGroup_gType, GoodsManager::GetGoodsTypeListByGoodsSort(gSort, true),
                 [](const Ref<Goods>& gObj, const Text& gType) { return gType == gObj->GObj_base->GType; });
}

void Panel_GoodsSelect::LoadGoodsMsg() {
    text_showMsg->setCurrTextShow(!gObj_select ? Grey("未选择任何物品")
                                  : GoodsManager::CheckIsZhuangBei(gObj_select->GObj_base)
                                      ? GoodsManager::GetZhuangBeiShowMsg(gObj_select, gObj_duibi)
                                      : GoodsManager::GetGoodsMsg(*gObj_select));
}
