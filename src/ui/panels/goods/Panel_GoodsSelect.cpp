#include "ui/panels/goods/Panel_GoodsSelect.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "engine/Stage.h"
#include "game/heroes/HeroRoster.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/GoodsGuoLv.h"

namespace {

const Register<Panel_GoodsSelect> registered;

bool IsWorn(const Ref<Goods>& gObj) { return bool(HeroManager::GetHeroSaveById(gObj->GPosition)); }

}  // namespace

void Panel_GoodsSelect::OnCreate() {
    MyOnClick(*btn_from, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        SetFrom(!isWorn);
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
    for (Object* shown : {&*tran_duibi, &name_duibi->GetObject().Child("one_goodsshow_prefab")})
        MyOnClick(*shown, [this] { sheet->LoadGoodsMsg(choice.replaced); });
    pages.then = [this](const List<Ref<Goods>>& listed) {
        if (!listed.Contains(gObj_select)) {  // the first, until the player chooses one that he sees
            gObj_select = listed.empty() ? nullptr : listed[0];
            if (gObj_select) return pages.Show(kSamePage);
        }
        LoadGoodsMsg();
    };
}

void Panel_GoodsSelect::LoadGoodsSelect(const List<Ref<Goods>>& list_all,
                                        std::function<void(const Ref<Goods>&)> callback, bool isCloseForm,
                                        GoodsChoice choice_) {
    choice = std::move(choice_);
    gObj_select = nullptr;

    LoadFilters();
    btn_from->GetObject().SetActive(std::ranges::any_of(list_all, IsWorn));
    SetFrom(false);
    tran_duibi->SetActive(choice.replaced != nullptr);
    name_select->SetSizes(choice.replaced ? 60 : 84, choice.replaced ? 48 : 58);
    tran_tiaojian->SetActive(!choice.replaced);  // two names leave no room for them
    name_duibi->LoadGoodsName(choice.replaced);
    MyOnClick(*btn_sure, [=, this] {
        if (!gObj_select) return OpenWaringForm("还没选择物品！");
        if (const std::string refusal = GetRefusal(gObj_select); !refusal.empty()) return OpenWaringForm(refusal);
        callback(gObj_select);
        if (isCloseForm) CloseForm();
    });
    pages.none = choice.none;
    pages.Load(list_all, "Prefabs/Main/one_goodsshow_prefab", [this](Object& cell, const Ref<Goods>& gObj) {
        cell.SetName(gObj->GName_base);
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj, gObj == gObj_select);
        MyOnClick(cell, [this, gObj] {
            gObj_select = gObj;
            pages.Show(kSamePage);
        });
    });
}

// All that fits may be worn, so an empty list tells where it has looked.
void Panel_GoodsSelect::SetFrom(bool isWorn_) {
    isWorn = isWorn_;
    const char* from = isWorn ? "随从身上" : "包裹之中";
    text_btn_from->SetText(from);
    pages.noneFits = Str(btn_from->GetObject().IsActive() ? from : "", "没有符合条件的");
}

void Panel_GoodsSelect::SetSide(float side) {
    Object& picture = name_select->GetObject().Child("one_goodsshow_prefab");
    Box box = picture.GetBox();
    box.width = box.height = side;
    picture.SetBox(box);
    box = tran_bijiao->GetBox();
    box.height = std::max(500.f, side + 60);
    tran_bijiao->SetBox(box);
}

void Panel_GoodsSelect::LoadFilters() {
    pages.Filter(*btnGroup_gPinJie, GoodsManager::GetGoodsPinJieList(),
                 [](const Ref<Goods>& gObj, const Text& pinJie) { return pinJie == Str(gObj->GPinZhi, "阶"); });
    FilterBySort(pages, *btnGroup_gSort, *btnGroup_gType);
    pages.only = [this](const Ref<Goods>& gObj) { return isWorn == IsWorn(gObj); };
}

void Panel_GoodsSelect::LoadGoodsMsg() {
    const auto wearer = gObj_select ? HeroManager::GetHeroSaveById(gObj_select->GPosition) : nullptr;
    name_select->LoadGoodsName(gObj_select, wearer ? Str(Grey("[", wearer->HName, "]")) : "");
    tran_bijiao->SetActive(choice.replaced || gObj_select);
    tran_arrow->SetActive(choice.replaced && gObj_select);
    tran_select->SetActive(gObj_select != nullptr);
    if (gObj_select) sheet->LoadGoodsMsg(gObj_select, "", choice.replaced);
    else sheet->LoadNothing(Grey("未选择任何物品"));
    constexpr float kComparedSide = 300, kSide = 560, kMostSide = 920, kPlainSide = 1200;
    SetSide(choice.replaced ? kComparedSide : kSide);
    if (!choice.replaced && gObj_select) {
        Stage::Place();
        SetSide(std::min(gObj_select->GZhuangBeiMsg ? kMostSide : kPlainSide, kSide + tran_rest->Size().y));
    }
    text_btn_sure->SetText(choice.verb);
    const bool canBe = gObj_select && GetRefusal(gObj_select).empty();
    btn_sure->GetObject().Get<Image>().SetPicture(canBe ? "look/button_main" : "look/button_off");
}
