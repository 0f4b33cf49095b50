#include "ui/panels/workshops/Panel_MoShuXiang.h"

#include "core/Tints.h"
#include "game/goods/GoodsCaiLiao.h"
#include "game/goods/GoodsMoShuXiang.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/bench/comGongZuoTai.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_MoShuXiang> registered;

void Panel_MoShuXiang::OnCreate() {
    MyOnClick(*btn_buchongnengliang, [this] { DoAddNengLiang(); });
    MyOnClick(*tran_autobuqifromcangku, [this] { DoMove(GoodsManager::AutoBuQiCaiLiao); });
    MyOnClick(*tran_tuihuicailiao, [this] { DoMove(GoodsManager::AutoTuiHuiCaiLiao); });
}

void Panel_MoShuXiang::LoadMoShuXiang() {
    currPeiFang = nullptr;
    samples.Clear();
    pages.Filter(*btn_group_sort, [](const Ref<PeiFangModel>& peiFang, const Text& sort) {
        return GoodsManager::GetHeChengLeiBie(*peiFang) == sort;
    });
    LoadPeiFangList(kFirstPage);
}

// --- What is shown ---

void Panel_MoShuXiang::LoadPeiFangList(PageToShow page) {
    pages.none = "还没学会任何合成配方，副本的掉落里有";
    pages.then = [this](const auto&) {
        LoadNengLiangMsg();
        LoadCurrPeiFangMsg();
    };
    pages.Load(
        GoodsManager::GetPeiFangListByTiaoJian("合成配方"), "Prefabs/Main/one_hechengpeifang_prefab",
        [this](Object& cell, const Ref<PeiFangModel>& peiFang) { LoadPeiFang(cell, peiFang); }, page);
}

void Panel_MoShuXiang::LoadPeiFang(Object& cell, const Ref<PeiFangModel>& peiFang) {
    if (!currPeiFang) currPeiFang = peiFang;
    const std::string_view sort = GoodsManager::GetHeChengLeiBie(*peiFang);
    cell.SetName(peiFang->PGoodsName);
    cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(samples.GetPlain(*peiFang));
    cell.Get<Label>("comText").SetText(
        Str(Tinted(sort == "装备" ? "#003D79" : "#750075", sort), "\n", Rust(GoodsManager::GetHeChengName(*peiFang))));
    cell.Child("Image_select").SetActive(peiFang->PGoodsName == currPeiFang->PGoodsName);
    for (Object* part : {&cell, &cell.Child("one_goodsshow_prefab")})
        MyOnClick(*part, [this, peiFang] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currPeiFang = peiFang;
            LoadPeiFangList(kFirstPage);
        });
}

void Panel_MoShuXiang::LoadNengLiangMsg() {
    const int nengLiang = currCunDang.currUserObj->UMoShuXiangNengLiang;
    slider_nengliang->SetValue(float(nengLiang));
    text_slider_nengliang->SetText(Str("剩余能量：", nengLiang));
}

void Panel_MoShuXiang::LoadCurrPeiFangMsg() {
    for (Object* part : {&*tran_product, &*tran_pinggu}) part->SetActive(currPeiFang != nullptr);
    const Action work =
        currPeiFang ? GoodsManager::HeCheng(currPeiFang) : Action{.refusal = [] { return "还没选择配方"; }};
    class_goodsNeed->LoadPrice(work, [this](const Ref<Goods>& gObj) { OpenGoodsMsg(*this, gObj); });
    tran_btn_hecheng->LoadAction(work, [this] { ChooseCount(); });
    if (!currPeiFang) return text_showGoodsMsg->SetText("还没选择配方");
    const auto& product = samples.Get(*currPeiFang);
    tran_showGoods->LoadGoodsShow(product);
    MyOnClick(tran_showGoods->GetObject(), [this, product] { OpenGoodsMsg(*this, product); });
    text_showGoodsMsg->SetText(
        Str("当前物品：", GoodsManager::GetGoodsShowName(*product), "\n能量消耗：", Blue(currPeiFang->PMoney_need)));
    const bool hasMaterials = Action{.goods = work.goods}.GetRefusal().empty();
    text_pinggu->SetText(hasMaterials ? Str(Green("可以合成")) : Str(Red("材料不够")));
}

// --- The work ---

void Panel_MoShuXiang::DoAddNengLiang() {
    const Action refill = GoodsManager::BuChongNengLiang();
    Do(refill, [&] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenMessageForm_duan(refill.gained->text, "添加能量结果");
    });
}

void Panel_MoShuXiang::DoMove(Action (*carry)(const Action&)) {
    if (!currPeiFang) return OpenWaringForm("还没选择配方");
    comCaiLiao::Carry(*this, carry(GoodsManager::HeCheng(currPeiFang)));
}

void Panel_MoShuXiang::ChooseCount() {
    if (!currPeiFang) return OpenWaringForm("还没选择配方");
    const int most = GoodsManager::GetHeChengMaxCount(currPeiFang);
    if (most < 2) return DoHeCheng(1);
    OpenCountSetForm(
        1, most, [this](int count) { DoHeCheng(count); }, most);
}

void Panel_MoShuXiang::DoHeCheng(int hCount) {
    const Action work = GoodsManager::HeCheng(currPeiFang, hCount);
    Do(work, [&] {
        samples.Clear();  // the next piece of equipment is another
        AudioManager::PlayYinXiao(YinXiao::打造);
        Moments::Sparks(*tran_product);
        PlayGoodsTiaoDong(work.gained->goods);
    });
}
