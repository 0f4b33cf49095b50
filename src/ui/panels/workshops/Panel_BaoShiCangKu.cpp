#include "ui/panels/workshops/Panel_BaoShiCangKu.h"

#include <tuple>

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsCunChu.h"
#include "model/Goods.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/workshops/Panel_SKillShiHeCheng.h"
#include "ui/panels/workshops/one_goods_baoshi_prefab.h"

namespace {

const Register<Panel_BaoShiCangKu> registered;

constexpr const char* kCell = "Prefabs/Main/one_goods_baoshi_prefab";

bool IsStack(const Goods& gObj) { return gObj.GObj_base->GCanDieJia == 1; }

}  // namespace

void Panel_BaoShiCangKu::OnCreate() {
    btn_group->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        ShowType(type);
    });
    pages.none = "仓库里没有这类宝石";
    pages.only = [this](const BaoShi& baoShi) {
        return baoShi->GSkillName.find(currKey) != Text::npos || baoShi->GName.find(currKey) != Text::npos;
    };
    pages.before = [](const BaoShi& a, const BaoShi& b) {
        return std::tie(a->GPinJie, a->GName) < std::tie(b->GPinJie, b->GName);
    };
    MyOnClick(*btn_key, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg([this](const std::string& key) { SetKey(key); }, currKey,
                                                  "录入查询关键字", {"中文"});
    });
    MyOnClick(*btn_cha, [this] { SetKey(""); });
    MyOnClick(*btn_tijiaoall, [this] { AddAll(); });
}

void Panel_BaoShiCangKu::LoadBaoShiCangKu(bool seeOnly_) {
    seeOnly = seeOnly_;
    way = kCunChu;
    btn_group->SetBtnActive("技能石");
    ShowType("技能石");
    SetKey("");
}

void Panel_BaoShiCangKu::ShowType(const std::string& type) {
    currType = type;
    list_temp.clear();
    Show(kFirstPage);
}

void Panel_BaoShiCangKu::Show(PageToShow page) {
    pages.Load([this] { return GetBaoShiList(); }, kCell,
               [this](Object& cell, const BaoShi& baoShi) { LoadBaoShi(cell, baoShi); }, page);
    LoadBaoShiList_temp();
    LoadBaoShiList_baoguo();
    LoadTextAndBtn();
}

void Panel_BaoShiCangKu::SetKey(const std::string& key) {
    currKey = key;
    text_key->SetText(key.empty() ? "无关键字" : Str(Tinted("#930093", key)));
    btn_cha->SetActive(!key.empty());
    pages.Show();
}

// --- The box ---

List<Panel_BaoShiCangKu::BaoShi> Panel_BaoShiCangKu::GetBaoShiList() const {
    auto list = List<BaoShi>::Empty();
    for (const BaoShi& entry : currCunDang.list_baoshi_cangku) {
        if (entry->GType != currType) continue;
        const auto shown = MyTool::CloneObj(entry);
        shown->GPinJie = GoodsManager::GetBaoShiPinJie(entry->GName);
        if (way == kQuChu)
            for (const auto& gObj : list_temp)
                if (gObj->GName_base == entry->GName && gObj->GFuJiaMsg == entry->GSkillName)
                    shown->GCount -= gObj->GCount;
        if (shown->GPinJie > 0 && shown->GCount > 0) list.push_back(shown);
    }
    return list;
}

void Panel_BaoShiCangKu::LoadBaoShi(Object& cell, const BaoShi& baoShi) {
    const auto gObj = GoodsManager::CreateGoodsObjByBaoShiModel(*baoShi);
    const std::string color = MyTool::GetColorByPinZhi(gObj->GPinZhi),
                      grade = MyTool::Replace(gObj->GName, currType, "");
    cell.Get<one_goods_baoshi_prefab>().LoadBaoShi(
        gObj, IsStack(*gObj) ? "" : Str(Tinted(color, grade), " × ", Blue(baoShi->GCount)), GetMenu(*baoShi),
        [this, baoShi](const std::string& key) { DoMenu(key, *baoShi); });
    MyOnClick(cell, [=, this] { AskAndAdd(kQuChu, gObj, baoShi->GCount); });
}

comButtonMenu::Menu Panel_BaoShiCangKu::GetMenu(const GoodsBaoShiModel& baoShi) const {
    comButtonMenu::Menu menu;
    if (baoShi.GCount < 3) return menu;
    const bool canHeCheng = GoodsManager::CheckBaoShiCanHeCheng(baoShi.GName);
    if (canHeCheng) menu["批量合成"] = Blue("批量合成");
    if (canHeCheng && baoShi.GName.ends_with("技能石")) menu["随机合成"] = Rust("随机合成");
    if (GoodsManager::CheckBaoShiCanJinJie(baoShi.GName)) menu["邪神进阶"] = Blue("邪神进阶");
    return menu;
}

void Panel_BaoShiCangKu::DoMenu(const std::string& key, const GoodsBaoShiModel& baoShi) {
    if (key == "批量合成")
        return list_temp.empty() ? DoHeCheng(baoShi) : OpenWaringForm("合成时不允许有临时添加的物品");
    if (key == "随机合成") return Open<Panel_SKillShiHeCheng>().LoadSkillShiHeCheng(baoShi.GName, baoShi.GSkillName);
    Do(GoodsManager::DoXieShenJinJie(baoShi), [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("进阶成功！", kDone);
    });
}

void Panel_BaoShiCangKu::DoHeCheng(const GoodsBaoShiModel& baoShi) {
    const int most = baoShi.GCount / 3;
    const auto merge = [=, this](int count) {
        Do(GoodsManager::DoHeChengForCangKu(baoShi, count), [] { AudioManager::PlayYinXiao(YinXiao::打造); });
    };
    if (most == 1) merge(1);
    else OpenCountSetForm(1, most, merge, most);
}

// --- The bag ---

List<Ref<Goods>> Panel_BaoShiCangKu::GetBaoGuoList() const {
    auto list = List<Ref<Goods>>::Empty();
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GObj_base->GType == GoodsType::宝石 && GoodsManager::GetBaoShiType(gObj->GName_base) == currType)
            list.push_back(GoodsManager::CloneGoodsObj(gObj));
    return list;
}

void Panel_BaoShiCangKu::LoadBaoShiList_baoguo() {
    auto list = GetBaoGuoList();
    if (way == kCunChu)
        for (const auto& gObj : list)
            if (const auto staged = list_temp.Find(&Goods::GId, gObj->GId)) gObj->GCount -= staged->GCount;
    std::erase_if(list, [](const Ref<Goods>& gObj) {
        return gObj->GCount < 1 || one_goods_baoshi_prefab::GetContentShow(*gObj).empty();
    });
    text_none->SetText(list.empty() ? "没有可以放入的" + currType : "");
    FillList(*tran_content_baoguo, kCell, list, [this](Object& cell, const Ref<Goods>& gObj) {
        cell.Get<one_goods_baoshi_prefab>().LoadBaoShi(gObj);
        MyOnClick(cell, [=, this] { AskAndAdd(kCunChu, gObj, gObj->GCount); });
    });
}

void Panel_BaoShiCangKu::AddAll() {
    if (seeOnly) return;
    way = kCunChu;
    list_temp = GetBaoGuoList();
    std::erase_if(list_temp, [](const Ref<Goods>& gObj) { return !GoodsManager::CheckBaoShiCanStore(*gObj); });
    AudioManager::PlayYinXiao(YinXiao::点击);
    Show(kFirstPage);
}

// --- The mat ---

void Panel_BaoShiCangKu::AskAndAdd(Way to, Ref<Goods> gObj, int most) {
    constexpr int kAsked = 6;  // from so many on
    if (seeOnly) return;
    if (!GoodsManager::CheckBaoShiCanStore(*gObj)) return OpenWaringForm("没有技能的石头不能存储！");
    if (to != way) {
        way = to;
        list_temp.clear();
        Show(kSamePage);
    }
    if (!IsStack(*gObj) || most < kAsked) return Add(gObj, 1);
    OpenCountSetForm(
        1, most, [=, this](int count) { Add(gObj, count); }, 1);
}

// Stones lie there one by one, gems in stacks.
void Panel_BaoShiCangKu::Add(const Ref<Goods>& gObj, int count) {
    const auto same = !IsStack(*gObj) ? nullptr
                      : way == kQuChu ? list_temp.Find(&Goods::GName_base, gObj->GName_base)
                                      : list_temp.Find(&Goods::GId, gObj->GId);
    if (same) same->GCount += count;
    else {
        list_temp.push_back(GoodsManager::CloneGoodsObj(gObj));
        list_temp.back()->GCount = count;
    }
    AudioManager::PlayYinXiao(YinXiao::点击);
    Show(kSamePage);
}

void Panel_BaoShiCangKu::LoadBaoShiList_temp() {
    FillList(*tran_content_temp, "Prefabs/Main/one_goodsshow_prefab", list_temp,
             [this](Object& cell, const Ref<Goods>& gObj) {
                 cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
                 MyOnClick(cell, [=, this] {
                     std::erase(list_temp, gObj);
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     Show(kFirstPage);
                 });
             });
}

void Panel_BaoShiCangKu::LoadTextAndBtn() {
    const bool isQuChu = way == kQuChu;
    const Action moving = isQuChu ? GoodsManager::DelGoodsBaoShi(list_temp) : GoodsManager::AddGoodsBaoShi(list_temp);
    const char* name = isQuChu ? "取出" : "存储";
    const std::string tinted = Str(Tinted(isQuChu ? "#A23400" : "#003D79", name));
    int count = 0;
    for (const auto& gObj : list_temp) count += gObj->GCount;
    img_way->SetRotation(isQuChu ? -90 : 90);
    text_way->SetText(name);
    text_show->SetText(seeOnly ? "这里能合成，存取要到银行去"
                               : Str("当前操作：", tinted, "  共 ", Blue(count), " 颗",
                                     isQuChu ? "" : Str(" 需花费 ", Red(moving.gold), " 金币")));

    btn_tijiao->LoadAction(
        moving,
        [=, this] {
            if (seeOnly) return;
            Do(moving, [this] {
                list_temp.clear();
                AudioManager::PlayYinXiao(YinXiao::翻书重);
                Show(kFirstPage);
            });
        },
        tinted);
}
