#include "ui/panels/goods/Panel_GoodsSelect.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

namespace {
const auto registered = Register<Panel_GoodsSelect>("Panel_GoodsSelect");
constexpr const char* kAll = "全部";
}  // namespace

void Panel_GoodsSelect::LoadGoodsSelect(const List<Ref<Goods>>& list_all_,
                                        std::function<void(const Ref<Goods>&)> callback_, bool isCloseForm_,
                                        const Ref<Goods>& gObj_duibi_) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    list_all = list_all_;
    callback = std::move(callback_);
    isCloseForm = isCloseForm_;
    gObj_duibi = gObj_duibi_;
    gObj_select = nullptr;
    isWorn = false;

    tog_PinJie->LoadToggleGroup_DanXuan(kAll, [this](const std::string& value) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currPinJie = value;
        LoadGoodsList(true);
    });
    btnGroup_gSort->LoadButtonGroup(GoodsManager::GetInstrance().GetGoodsSortList(true),
                                    [this](const std::string& value) {
                                        AudioManager::PlayYinXiao(YinXiao::翻书重);
                                        currGSort = value;
                                        LoadCurrTypeByGSort();
                                        LoadGoodsList(true);
                                    });
    MyOnClick(*btn_from, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        isWorn = !isWorn;
        LoadGoodsList(true);
    });
    MyOnClick(
        *btn_chongzhi,
        [this] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            ResetFilters();
            LoadGoodsList(true);
        },
        0.2f);
    tran_showZuangBei_duibi->GetObject().SetActive(gObj_duibi != nullptr);
    MyOnClick(*tran_showZuangBei_duibi,
              [this] { text_showMsg->setCurrTextShow(GoodsManager::GetInstrance().GetZhuangBeiShowMsg(gObj_duibi)); });
    ResetFilters();
    LoadGoodsList(true);
}

// --- Filters ---

void Panel_GoodsSelect::ResetFilters() {
    currPinJie = currGSort = kAll;
    tog_PinJie->SetCurrToggleValue(kAll);
    btnGroup_gSort->SetCurrValue(kAll);
    LoadCurrTypeByGSort();
}

void Panel_GoodsSelect::LoadCurrTypeByGSort() {
    currGType = kAll;
    btnGroup_gType->LoadButtonGroup(
        GoodsManager::GetInstrance().GetGoodsTypeListByGoodsSort(currGSort, true),
        [this](const std::string& value) {
            AudioManager::PlayYinXiao(YinXiao::翻书重);
            currGType = value;
            LoadGoodsList(true);
        },
        kAll);
}

bool Panel_GoodsSelect::IsListed(const Goods& gObj) const {
    const int pinJie = MyTool::TryConvertToInt(currPinJie.substr(0, 1));  // "3阶"
    return (pinJie == 0 || gObj.GPinZhi == pinJie) && (currGSort == kAll || gObj.GObj_base->GSort == currGSort) &&
           (currGType == kAll || gObj.GObj_base->GType == currGType) &&
           isWorn == bool(HeroManager::GetInstrance().GetHeroSaveById(gObj.GPosition));
}

// --- The list ---

void Panel_GoodsSelect::LoadGoodsList(bool isGuiLingIndex) {
    text_btn_from->SetText(isWorn ? "随从身上" : "包裹之中");
    List<Ref<Goods>> listed;
    for (const auto& gObj : list_all)
        if (IsListed(*gObj)) listed.push_back(gObj);
    class_fenye->LoadFenYeMessage<Ref<Goods>>(
        listed, [this](const List<Ref<Goods>>& page) { LoadPage(page); }, isGuiLingIndex);
    LoadGoodsMsg();
}

void Panel_GoodsSelect::LoadPage(const List<Ref<Goods>>& page) {
    if (!gObj_select && !page.empty()) gObj_select = page[0];
    FillList(*tran_content, "Prefabs/Main/one_goodsSelect_prefab", page, [this](Object& row, const Ref<Goods>& gObj) {
        row.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(gObj);
        std::string name = GoodsManager::GetInstrance().GetGoodsShowName(*gObj);
        if (const auto wearer = HeroManager::GetInstrance().GetHeroSaveById(gObj->GPosition))
            name += Grey("[", wearer->HName, "]");
        row.Get<Label>("comText").SetText(name);
        row.Child("Image").SetActive(gObj == gObj_select);
        const auto select = [=, this] {
            gObj_select = gObj;
            LoadGoodsList(false);
        };
        MyOnClick(row, select);
        MyOnClick(row.Child("one_goodsshow_prefab"), select);
        MyOnClick(row.Child("Image_select"), [=, this] {
            callback(gObj);
            if (isCloseForm) CloseForm();
        });
    });
}

void Panel_GoodsSelect::LoadGoodsMsg() {
    GoodsManager& goods = GoodsManager::GetInstrance();
    text_showMsg->setCurrTextShow(!gObj_select ? Grey("未选择任何物品")
                                  : goods.CheckIsZhuangBei(gObj_select->GObj_base)
                                      ? goods.GetZhuangBeiShowMsg(gObj_select, gObj_duibi)
                                      : goods.GetGoodsMsg(*gObj_select));
}
