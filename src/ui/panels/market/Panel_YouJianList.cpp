#include "ui/panels/market/Panel_YouJianList.h"

#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/player/YouJianModelManager.h"
#include "model/Goods.h"
#include "model/YouJianModel.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"

const Register<Panel_YouJianList> registered;

void Panel_YouJianList::OnCreate() {
    pages.none = "";
    pages.before = [](const auto& one, const auto& other) { return one->YTime > other->YTime; };
    pages.then = [this](const auto&) { LoadCurrYouJianMsg(); };
    MyOnClick(*btn_getall, [this] { GetAll(); });
    MyOnClick(*tran_btn, [this] { DoCurrYouJian(); });  // once: a second tap finds it resting, whatever it does then
}

void Panel_YouJianList::LoadYouJianList() { LoadYouJianListShow(); }

void Panel_YouJianList::LoadYouJianListShow() {
    if (!YouJianModelManager::GetYouJianById(currYouJian)) currYouJian.clear();
    pages.Load(
        currCunDang.list_youjian, "Prefabs/Main/one_youjian_prefab",
        [this](Object& cell, const Ref<YouJianModel>& letter) {
            if (currYouJian.empty()) currYouJian = letter->YId;
            cell.SetName(letter->YTitle);
            cell.Get<Label>("Image_from/comText_up").SetText(letter->YFromName);
            std::string brings = letter->YMoney > 0 ? Str("[", Purple("金币"), "] ") : "";
            if (!letter->YGoodsList.empty()) brings += Str("[", Purple("附件"), "]");
            cell.Child("Image_brings").SetActive(!brings.empty());
            cell.Get<Label>("Image_brings/comText_down").SetText(brings);
            const bool isRead = letter->YIsRead == 1;
            cell.Child("Image_isRead").SetActive(!isRead);
            cell.Child("Image_open").SetActive(isRead);
            cell.Child("Image_select").SetActive(letter->YId == currYouJian);
            MyOnClick(cell, [this, letter] { Select(letter); });
        },
        kSamePage);
}

void Panel_YouJianList::Select(const Ref<YouJianModel>& letter) {
    AudioManager::PlayYinXiao(YinXiao::点击);
    currYouJian = letter->YId;
    BeginAtTop(*tran_fujian);
    YouJianModelManager::SetYouJianIsRead(letter->YId);
    LoadYouJianListShow();
}

void Panel_YouJianList::LoadCurrYouJianMsg() {
    const auto letter = YouJianModelManager::GetYouJianById(currYouJian);
    const bool brings = letter && YouJianModelManager::HasFuJian(*letter);
    tran_btn->GetObject().SetActive(letter != nullptr);
    tran_youpiao->SetActive(letter != nullptr);
    tran_kong->SetActive(!letter);
    tran_fujian->SetActive(brings);
    XiaoHuiAllChildObj_fromPool(*tran_content_down);
    if (!letter) return text_showContent->setCurrTextShow("当前没选中任何邮件！");
    text_showContent->setCurrTextShow(Str("邮件来源：", Navy(letter->YFromName), "\n邮件标题：", Brown(letter->YTitle),
                                          "\n发送时间：", Olive(letter->YTime), "\n邮件内容：\n",
                                          Brown(letter->YContent)));
    text_btn->SetText(brings ? "领取附件" : "删除邮件");
    SetLoss(*tran_btn, !brings);

    const auto show = [this](const Ref<Goods>& gObj) -> Object& {
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_goodsshow_prefab", *tran_content_down);
        cell.SetName(gObj->GName);
        cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj);
        return cell;
    };
    if (letter->YMoney > 0) show(GoodsManager::CreateGoodsObjByMoney(letter->YMoney));
    for (const auto& gObj : letter->YGoodsList) MyOnClick(show(gObj), [this, gObj] { OpenGoodsMsg(*this, gObj); });
}

void Panel_YouJianList::DoCurrYouJian() {
    const auto letter = YouJianModelManager::GetYouJianById(currYouJian);
    if (!YouJianModelManager::HasFuJian(*letter)) {
        AudioManager::PlayYinXiao(YinXiao::打造);
        YouJianModelManager::DelYouJian(currYouJian);
        return OpenWaringForm("删除邮件成功！");
    }
    PlayGoodsTiaoDong(YouJianModelManager::GetYouJianFuJian(currYouJian));
}

void Panel_YouJianList::GetAll() {
    const std::string result = YouJianModelManager::GetYouJianFuJianAll();
    currYouJian.clear();
    LoadYouJianListShow();
    OpenMessageForm_long(result, "提取结果");
}
