#include "ui/panels/workshops/Panel_PeiFangXueXi.h"

#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/workshops/PeiFangSamples.h"

const Register<Panel_PeiFangXueXi> registered;

void Panel_PeiFangXueXi::OnCreate() {
    class_type->LoadButtonGroup([this](const std::string&) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        LoadPeiFangList();
    });
}

void Panel_PeiFangXueXi::LoadPeiFangXueXi() {
    const auto here = Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here());
    const auto host = here ? here->QNPCList.Find(&Map::NPCModel::NPCJianZhuName, "教堂") : nullptr;
    img_host->SetPicture(host ? "Hero_Face/" + host->NPCImg_no : "");
    class_type->SetBtnActive("武器");
    LoadPeiFangList();
}

void Panel_PeiFangXueXi::LoadPeiFangList() {
    const std::string& type = class_type->getCurrActionBtnText();
    const int next = GoodsManager::GetNextXueXiDengJi(type);
    pages.none = next ? Str("主角到", next, "级，才有可学的配方") : "这一类没有可学的配方";
    constexpr size_t kLarge = 8;  // on both pages of the book
    const auto recipes = GoodsManager::GetPeiFangListForXueXi(type);
    pages.Load(
        recipes, recipes.size() <= kLarge ? "Prefabs/Main/one_peifang_da_prefab" : "Prefabs/Main/one_peifang_prefab",
        [this](Object& cell, const Ref<PeiFangModel>& peiFang) { LoadPeiFang(cell, *peiFang); }, kSamePage);
    text_showMoney->SetText(Str("金币：", Blue(currCunDang.currUserObj->UMoney)));
}

void Panel_PeiFangXueXi::LoadPeiFang(Object& cell, const PeiFangModel& peiFang) {
    PeiFangSamples samples;  // new ones with each page
    cell.SetName(peiFang.PGoodsName);
    cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab").LoadGoodsShow(samples.GetPlain(peiFang));
    cell.Get<Label>("comText").SetText(samples.GetShowName(peiFang));
    cell.Get<Label>("comText_money").SetText(Red(GoodsManager::GetHuaFei(peiFang)));
    for (Object* part : {&cell, &cell.Child("one_goodsshow_prefab")})
        MyOnClick(*part, [this, peiFang, sample = samples.Get(peiFang)] { OpenPeiFang(peiFang, sample); });
}

void Panel_PeiFangXueXi::OpenPeiFang(const PeiFangModel& peiFang, const Ref<Goods>& sample) {
    std::string recipe = "配方：";
    for (const auto& need : GoodsManager::CreateGoodsListByStr(peiFang.PGoodsStr_need))
        recipe += Str("\n      ", GoodsManager::GetGoodsShowName(*need), " × ", Blue(need->GCount));
    const auto learn = [this, peiFang](const std::string&) {
        Do(GoodsManager::DoXueXiPeiFang(peiFang), [&] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenWaringForm(Str("成功掌握配方：", Rust(peiFang.PGoodsName)), kDone);
        });
    };
    OpenGoodsMsg(*this, sample, {{"学习", Blue("学 习")}}, learn, recipe);
}
