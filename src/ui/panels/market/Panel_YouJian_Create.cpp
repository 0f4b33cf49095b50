#include "ui/panels/market/Panel_YouJian_Create.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/UserManager.h"
#include "game/player/YouJianModelManager.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/goods/GoodsGuoLv.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

namespace {

const Register<Panel_YouJian_Create> registered;

const comButtonMenu::Menu kTakeOut = {{"移除", Rust("移 除")}}, kPutIn = {{"加入", Blue("加 入")}};

Ref<Goods> SoMany(const Ref<Goods>& gObj, int count) {
    const auto some = GoodsManager::CloneGoodsObj(gObj);
    some->GCount = count;
    return some;
}

}  // namespace

void Panel_YouJian_Create::OnCreate() {
    pages.none = "包裹里没有可以邮寄的东西";
    MyOnClick(*btn_next, [this] { GetNextJieShouRen(); });
    MyOnClick(*btn_title, [this] { ChooseTitle(); });
    MyOnClick(*btn_addMoney, [this] { ChooseMoney(); });
    MyOnClick(*btn_send, [this] { Send(); });
}

void Panel_YouJian_Create::LoadYouJianCreate() {
    dic_goods.Clear();
    totMoney = 0;
    currTitle = "无标题";
    FilterBySort(pages, *btn_gSort, *btn_gType);
    LoadYouJianMessage();
    LoadGoodsListUp();
    LoadGoodsListDown(kFirstPage);
}

void Panel_YouJian_Create::Redraw() {
    LoadYouJianMessage();
    LoadGoodsListUp();
    LoadGoodsListDown();
}

// --- To whom, and what it says ---

void Panel_YouJian_Create::LoadYouJianMessage() {
    const std::string name = cundangNum > 0 ? UserManager::ReadZhuJueNameForOtherCunDang(cundangNum) : "";
    text_jieshou->SetText(name.empty() ? "未选择" : Str(Brown("存档", cundangNum), "     ", Tinted("#930093", name)));
    text_title->SetText(currTitle);
    text_showMoney->SetText(Str("拥有金币：", Blue(currCunDang.currUserObj->UMoney - totMoney)));
}

void Panel_YouJian_Create::GetNextJieShouRen() {
    constexpr int kSlots = 4;
    for (int tries = 0; tries < kSlots; ++tries) {
        cundangNum = cundangNum % kSlots + 1;
        // Whoever has the name of the slot in use is the player himself.
        if (!UserManager::ReadZhuJueNameForOtherCunDang(cundangNum).empty()) return LoadYouJianMessage();
    }
    cundangNum = 0;
    LoadYouJianMessage();
    OpenWaringForm("找不到合适的接收人！");
}

void Panel_YouJian_Create::ChooseTitle() {
    Open<Panel_GetInputMsg>().LoadGetInputMsg(
        [this](const std::string& title) {
            currTitle = title;
            LoadYouJianMessage();
        },
        currTitle, "输入邮件标题");
}

// --- What it brings ---

void Panel_YouJian_Create::ChooseMoney() {
    const int left = currCunDang.currUserObj->UMoney - totMoney;
    if (left < 1) return OpenWaringForm("没有金币可以添加了");
    OpenCountSetForm(
        1, left,
        [this](int count) {
            totMoney += count;
            Redraw();
        },
        1);
}

void Panel_YouJian_Create::LoadGoodsListUp() {
    XiaoHuiAllChildObj_fromPool(*tran_content_up);
    const auto add = [this](const Ref<Goods>& gObj, const std::function<void()>& takeOut) {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_goodsshow_prefab", *tran_content_up);
        cell.SetName(gObj->GName);
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        MyOnClick(cell, [=, this] {
            OpenGoodsMsg(*this, gObj, kTakeOut, [=, this](const std::string&) {
                takeOut();
                Redraw();
            });
        });
    };
    if (totMoney > 0) add(GoodsManager::CreateGoodsObjByMoney(totMoney), [this] { totMoney = 0; });
    for (const auto& [gId, count] : dic_goods)
        if (const auto gObj = GoodsManager::GetGoodsObjById(gId))
            add(SoMany(gObj, count), [this, id = gId] { dic_goods.Erase(id); });
}

void Panel_YouJian_Create::LoadGoodsListDown(PageToShow page) {
    auto rest = List<Ref<Goods>>::Empty();
    for (const auto& gObj : YouJianModelManager::GetKeYouJiGoodsList()) {
        const int* enclosed = dic_goods.Find(gObj->GId);
        if (!enclosed) rest.push_back(gObj);
        else if (*enclosed < gObj->GCount) rest.push_back(SoMany(gObj, gObj->GCount - *enclosed));
    }
    pages.Load(
        rest, "Prefabs/Main/one_goodsshow_prefab",
        [this](Object& cell, const Ref<Goods>& gObj) {
            cell.SetName(gObj->GName);
            cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
            MyOnClick(cell, [this, gObj] {
                OpenGoodsMsg(*this, gObj, kPutIn, [this, gObj](const std::string&) { AddGoods(gObj); });
            });
        },
        page);
}

void Panel_YouJian_Create::AddGoods(const Ref<Goods>& left) {
    if (!dic_goods.Contains(left->GId) && dic_goods.size() >= YouJianModelManager::kMostEnclosed)
        return OpenWaringForm("不能在一个邮件中添加过多的物品");
    const auto add = [this, id = left->GId](int count) {
        dic_goods[id] += count;
        Redraw();
    };
    if (left->GCount < 2) add(1);
    else OpenCountSetForm(1, left->GCount, add, left->GCount);
}

void Panel_YouJian_Create::Send() {
    Do(YouJianModelManager::JiYouJian(cundangNum, currTitle, totMoney, dic_goods), [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("邮件已发送！", kDone);
        Close();
    });
}
