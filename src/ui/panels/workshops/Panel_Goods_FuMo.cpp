#include "ui/panels/workshops/Panel_Goods_FuMo.h"

#include <algorithm>

#include "catalogues/PeiFangCatalogue.h"
#include "core/Tints.h"
#include "game/goods/GoodsCaiLiao.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/main/Panel_KaiQiDongHua.h"

const Register<Panel_Goods_FuMo> registered;

void Panel_Goods_FuMo::OnCreate() {
    MyOnClick(*btn_piece, [this] { SelectZhuangBei(); });
    MyOnClick(*tran_goodsgezi, [this] { SelectZhuangBei(); });
    MyOnClick(*tran_autobuqifromcangku,
              [this] { comCaiLiao::Carry(*this, GoodsManager::AutoBuQiCaiLiao(GetPrice())); });
    MyOnClick(*tran_tuihuicailiao, [this] { comCaiLiao::Carry(*this, GoodsManager::AutoTuiHuiCaiLiao(GetPrice())); });
}

void Panel_Goods_FuMo::LoadGoodsFuMo() {
    gObj_zhuangbei = nullptr;
    currPeiFang = nullptr;
    LoadPeiFangList(kFirstPage);
}

void Panel_Goods_FuMo::SelectZhuangBei() {
    const auto choose = [this](const Ref<Goods>& gObj) {
        gObj_zhuangbei = gObj;
        currPeiFang = nullptr;
        LoadPeiFangList();
    };
    Open<Panel_GoodsSelect>().LoadGoodsSelect(GoodsManager::GetFuMoZhuangBeiList(), choose, true,
                                              {.none = "包裹里没有能附魔的装备\n要3阶以上，穿着的、锁定的不算"});
}

// --- What is shown ---

void Panel_Goods_FuMo::LoadPeiFangList(PageToShow page) {
    const auto fits = [this](const auto& peiFang) { return GoodsManager::CheckCanFuMo(*gObj_zhuangbei, *peiFang); };
    pages.none = !gObj_zhuangbei ? "先选一件装备"
                 : std::ranges::any_of(PeiFangCatalogue::CreatePeiFangModelListByTiaoJian("附魔"), fits)
                     ? "还没有学会适合它的配方\n主角满20级，主城的教堂就会教"
                     : "没有适合它的附魔配方";
    pages.then = [this](const auto&) { LoadCurrZhuangBeiMsg(); };
    pages.Load(
        gObj_zhuangbei ? GoodsManager::GetFuMoPeiFangList(*gObj_zhuangbei) : List<Ref<PeiFangModel>>::Empty(),
        "Prefabs/Main/one_fumo_prefab",
        [this](Object& cell, const Ref<PeiFangModel>& peiFang) {
            if (!currPeiFang) currPeiFang = peiFang;
            cell.Get<Label>("comText").SetText(Green(peiFang->PGoodsName));
            cell.Child("Image_select").SetActive(peiFang->PGoodsName == currPeiFang->PGoodsName);
            MyOnClick(cell, [this, peiFang] {
                AudioManager::PlayYinXiao(YinXiao::点击);
                currPeiFang = peiFang;
                LoadPeiFangList();
            });
        },
        page);
}

void Panel_Goods_FuMo::LoadCurrZhuangBeiMsg() {
    bench->LoadPiece(gObj_zhuangbei, gObj_zhuangbei ? "" : "还没选择装备");
    bench->Extend(gObj_zhuangbei ? 0 : 700);
    class_goodsshow->LoadGoodsShow(gObj_zhuangbei);
    text_goodsgezi->SetText(gObj_zhuangbei ? "换一件" : "选择装备");
    std::string text = gObj_zhuangbei ? GoodsManager::GetZhuangBeiShowMsg(gObj_zhuangbei) : "还没选择装备";
    if (gObj_zhuangbei && !currPeiFang) text += Str("\n", Red("还没选择要附魔的配方"));
    const auto skill = currPeiFang ? SkillManager::CreateSkill_SkillBeiDongByNameStr(currPeiFang->PFuJiaMsg) : nullptr;
    if (skill) text += "\n附魔：" + SkillManager::GetSkill_SkillBeiDongShowName(*skill, true);
    text_showMsg->setCurrTextShow(text);
    LoadChange();
    LoadGoodsNeedList();
}

// The enchantment that it has, struck out, and the one that it would get.
void Panel_Goods_FuMo::LoadChange() {
    const auto show = [](Object& tag, Label& label, std::string_view entry) {
        const auto skill = SkillManager::CreateSkill_SkillBeiDongByNameStr(entry);
        tag.SetActive(skill != nullptr);
        if (skill)
            label.SetText(Str(SkillManager::GetSkill_SkillBeiDongShowName(*skill, false), "\n",
                              SkillManager::GetSkill_SkillBeiDongDescBySObj(*skill)));
    };
    show(*tran_old, *text_old, gObj_zhuangbei ? gObj_zhuangbei->GZhuangBeiMsg->GCiZhuiStr_FuMo : "");
    show(*tran_new, *text_new, currPeiFang ? currPeiFang->PFuJiaMsg : "");
    tran_arrow->SetActive(tran_old->IsActive() && tran_new->IsActive());
}

void Panel_Goods_FuMo::LoadGoodsNeedList() {
    const Action price = GetPrice();
    tran_content_goods->LoadPrice(price, [this](const Ref<Goods>& gObj) {
        if (gObj->GName != "金币") OpenGoodsMsg(*this, gObj);
    });
    btn_dofumo->LoadAction(price, [this] { DoFuMo(); });
    for (Button* button : {&*tran_autobuqifromcangku, &*tran_tuihuicailiao})
        button->GetObject().SetActive(gObj_zhuangbei && currPeiFang);
}

// --- The work ---

void Panel_Goods_FuMo::DoFuMo() {
    constexpr float kSeconds = 2;
    if (Refuses(GetPrice())) return;
    const auto enchant = [this] {
        Do(GoodsManager::DoUpdateFuMo(gObj_zhuangbei->GId, currPeiFang), [this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            Moments::Sparks(btn_piece->GetObject());
            OpenWaringForm(Str("附魔《", Green(currPeiFang->PGoodsName), "》成功！"), kDone);
            LoadGoodsFuMo();
        });
    };
    Open<Panel_KaiQiDongHua>().LoadKaiQiDongHua(enchant, "正在执行附魔", kSeconds);
}

// Here locked materials count, too. The work itself takes none of them.
Action Panel_Goods_FuMo::GetPrice() const {
    if (!gObj_zhuangbei) return {.refusal = [] { return "还没选择装备"; }};
    if (!currPeiFang) return {.refusal = [] { return "还没选择附魔配方"; }};
    constexpr const char* kShort = "材料或金币不够";
    const Action work = GoodsManager::DoUpdateFuMo(gObj_zhuangbei->GId, currPeiFang);
    return {.gold = work.gold, .goods = work.goods, .stack = Stack::Largest, .poor = kShort, .missing = kShort};
}
