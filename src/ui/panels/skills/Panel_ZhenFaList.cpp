#include "ui/panels/skills/Panel_ZhenFaList.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/skills/ZhenFaManager.h"
#include "model/ZhenFa.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/skills/Panel_ZhenFaChongZhi.h"

namespace {

const Register<Panel_ZhenFaList> registered;

}  // namespace

void Panel_ZhenFaList::OnCreate() {
    MyOnClick(*btn_queren, [this] {
        callback(currSelectId);
        Close();
    });
    MyOnClick(tran_menu->Child("comButton_gaiming"), [this] { GaiMing(); });
    MyOnClick(*btn_shengji, [this] { ShengJi(); });
    MyOnClick(tran_menu->Child("comButton_chongzhi"),
              [this] { Open<Panel_ZhenFaChongZhi>().LoadChongZhiZhenFa(currSelectId); });
    MyOnClick(tran_menu->Child("comButton_shanchu"), [this] { ShanChu(); });
    MyOnClick(*tran_lock, [this] {
        ZhenFaManager::SetZhenFaLockOrNot(currSelectId, !ZhenFaManager::GetZhenFaObjById(currSelectId)->ZIsLock);
    });
}

void Panel_ZhenFaList::LoadZhenFaList(std::function<void(const Text&)> callback_) {
    callback = std::move(callback_);
    currSelectId = "";
    pages.none = "还没有阵法，法师塔里可以学";
    pages.then = [this](const auto&) { LoadCurrZhenFa(); };
    pages.Load([] { return currCunDang.list_zhenfa; }, "Prefabs/Main/one_zhenfa_prefab",
               [this](Object& cell, const Ref<ZhenFa>& zhenFa) {
                   if (currSelectId.empty()) currSelectId = zhenFa->ZId;
                   cell.SetName(std::string(zhenFa->ZName));
                   cell.Get<Image_zhenyin>("Image_zhenyin")
                       .LoadZhenYin(ZhenFaManager::GetZuoBiaoList(zhenFa->ZPosition_str), zhenFa->ZPinJie);
                   cell.Get<Label>("comText").SetText(Str(ZhenFaManager::GetZhenFaShowName(*zhenFa, true), "  [",
                                                          Blue(Round(zhenFa->ZQianLi, 2)), "]"));
                   cell.Child("Image_select").SetActive(zhenFa->ZId == currSelectId);
                   cell.Child("Image_lock").SetActive(zhenFa->ZIsLock == 1);
                   MyOnClick(cell, [this, id = zhenFa->ZId] {
                       currSelectId = id;
                       pages.Show(kSamePage);
                   });
               });
}

void Panel_ZhenFaList::LoadZhenFaList2() {
    if (!ZhenFaManager::GetZhenFaObjById(currSelectId)) currSelectId = "";
    pages.Show(kSamePage);
}

void Panel_ZhenFaList::LoadCurrZhenFa() {
    const auto curr = ZhenFaManager::GetZhenFaObjById(currSelectId);
    const bool canChange = curr && !callback && curr->ZIsLock == 0;
    text_showMsg->setCurrTextShow(curr ? ZhenFaManager::GetZhenFaShowMsg(curr) : "没选择任何阵法");
    class_showZhenFa->LoadShowZhenFa(ZhenFaManager::GetZuoBiaoList(curr ? curr->ZPosition_str : ""),
                                     curr ? curr->ZPinJie : 1);
    tran_lock->GetObject().SetActive(bool(curr));
    if (curr)
        tran_lock->GetObject().Get<Label>("comText").SetText(curr->ZIsLock ? Str(Rust("解锁")) : Str(Navy("锁定")));
    btn_queren->GetObject().SetActive(curr && callback);
    tran_menu->SetActive(canChange);
    btn_shengji->GetObject().SetActive(canChange && curr->ZLevel < 6);
}

// --- What can be done with it ---

void Panel_ZhenFaList::GaiMing() {
    const auto rename = [this](const std::string& name) {
        if (const std::string refusal = ZhenFaManager::CheckName(name); !refusal.empty())
            return OpenWaringForm(refusal);
        ZhenFaManager::UpdateZhenFa_Name(currSelectId, name);
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("阵法改名成功！", kDone);
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(rename, ZhenFaManager::GetZhenFaObjById(currSelectId)->ZName,
                                              "变更阵法名称", {"中文", "数字"});
}

void Panel_ZhenFaList::ShengJi() {
    const ZhenFa& zhenFa = *ZhenFaManager::GetZhenFaObjById(currSelectId);
    Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao({
        .title = "升级阵法",
        .picture = "Img_Service/阵法",
        .text = Str("升级阵法：", ZhenFaManager::GetZhenFaShowName(zhenFa, true)),
        .button = "开始升级",
        .work = [id = currSelectId](int) { return ZhenFaManager::ShengJi(id); },
        .done = [](const Action&) { AudioManager::PlayYinXiao(YinXiao::打造); },
    });
}

void Panel_ZhenFaList::ShanChu() {
    const std::string name = ZhenFaManager::GetZhenFaShowName(*ZhenFaManager::GetZhenFaObjById(currSelectId), true);
    AskAndDo(Str("确定要", Red("删除阵法"), "《", name, "》吗？"),
             {.act = [id = currSelectId] { ZhenFaManager::DelZhenFa(id); }}, [this] {
                 AudioManager::PlayYinXiao(YinXiao::打造);
                 OpenWaringForm("删除阵法成功！");
             });
}
