#include "ui/gallery/Panel_GalleryBench.h"

#include "catalogues/Goods_BaseManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/player/Action.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/widgets/Moments.h"

namespace {

const Register<Panel_GalleryBench> registered;
const Register<Panel_GalleryBenches> registeredAll;

Ref<Goods> Piece(std::string_view name, int quality) {
    const auto row = Goods_BaseManager::CreateGoodsBaseByName_base(name);
    return New<Goods>(
        {.GId = name, .GName_base = name, .GObj_base = row, .GName = name, .GPinZhi = quality, .GCount = 1});
}

Ref<KongWeiModel> Gem(const char* name) { return New<KongWeiModel>({.KBaoShiName = name}); }

}  // namespace

void Panel_GalleryBench::OnCreate() {
    if (!currCunDang.currUserObj) currCunDang.currUserObj = New<User>({.UMoney = 12480});
    List<Ref<Goods>> goods;
    for (int i = 0; i < 40; ++i) {
        constexpr const char* kNames[] = {"制式长剑", "制式匕首", "制式战锤", "制式战斧",
                                          "制式长弓", "制式板甲", "制式法杖"};
        goods.push_back(Piece(Str(kNames[i % 7], 1 + i / 7), 1 + i % 6));
    }
    const auto isType = [](const Ref<Goods>& gObj, const Text& type) { return gObj->GObj_base->GSort == type; };
    pages.Filter(*btn_type, {pages.kAll, "武器", "防具"}, isType);
    pages.Filter(*btn_level, {pages.kAll, "1", "2"},
                 [](const Ref<Goods>& gObj, const Text& level) { return gObj->GName.ends_with(level); });
    pages.Load(goods, "Prefabs/Main/one_goodsshow_prefab", [this](Object& cell, const Ref<Goods>& gObj) {
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj, gObj == chosen);
        MyOnClick(cell, [this, gObj] { LoadChosen(gObj); });
    });
    LoadChosen(goods[0]);
}

void Panel_GalleryBench::LoadChosen(const Ref<Goods>& gObj) {
    chosen = gObj;
    pages.Show(kSamePage);
    bench->LoadPiece(gObj, "", made);
    materials->LoadPrice({.gold = 400, .goods = {{"铁矿石", 16}, {"银铃草", 6}}});
    btn_make->LoadAction({.gold = 400}, [this] {
        made = made < 1 ? 1 : 0.55f;
        LoadChosen(chosen);
        bench->Strike();
    });
}

void Panel_GalleryBenches::OnCreate() {
    constexpr const char* kPieces[] = {"制式长剑5", "制式战斧5", "制式法杖5", "制式长弓3",
                                       "制式板甲5", "",          "制式战锤3"};
    for (size_t i = 0; i < std::size(kPieces); ++i) {
        Object* bench = benches->Children()[i]->Find("bench");
        if (!bench) continue;  // a store's lies bare
        const auto gObj = *kPieces[i] ? Piece(kPieces[i], 4) : nullptr;
        bench->Get<comGongZuoTai>().LoadPiece(gObj, gObj ? GoodsManager::GetGoodsShowName(*gObj) : "");
    }
    sockets->LoadSockets({Gem("高级红色宝石"), Gem("高级绿色宝石"), Gem(""), New<KongWeiModel>({.KType = "技能"}),
                          New<KongWeiModel>({.KType = "辅助"})},
                         2, [this](int index) { OpenWaringForm(Str("第 ", index + 1, " 孔"), kPlain); });
    combo->LoadSockets({Gem("高级红色宝石"), Gem("高级橙色宝石"), Gem("高级黄色宝石")});
    btn_break->LoadAction({.gold = 1000}, [this] { Moments::Gold(*line); });
}
