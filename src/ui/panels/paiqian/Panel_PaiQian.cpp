#include "ui/panels/paiqian/Panel_PaiQian.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Slider.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/paiqian/Panel_PaiQian_Create.h"

namespace {

const Register<Panel_PaiQian> registered;

constexpr const char* kCaiJi = "采集";

}  // namespace

void Panel_PaiQian::LoadPaiQian() {
    LoadJunLiangShow();
    LoadPaiQianShow();
}

void Panel_PaiQian::LoadJunLiangShow() {
    text_showJunLiang->SetText(Str("当前拥有军粮：", Blue(GoodsManager::GetCaiLiaoCount("军粮", Stack::First))));
}

void Panel_PaiQian::LoadPaiQianShow() {
    List<Ref<PaiQianModel>> places = currCunDang.list_paiqian;
    places.resize(size_t(JunTuanZhuDiManager::GetJianZhuLevel("佣兵舍屋")));
    text_none->SetText(places.empty() ? "佣兵舍屋建好以后，才能派人出门" : "");
    FillList(*tran_content, "Prefabs/Main/one_paiqian_prefab", places,
             [this](Object& cell, const Ref<PaiQianModel>& sent) { LoadOne(cell, sent); });
}

void Panel_PaiQian::LoadOne(Object& cell, const Ref<PaiQianModel>& sent) {
    for (const char* part : {"one_heroShow_prefab", "Image_lu", "Image_mubiao"})
        cell.Child(part).SetActive(sent != nullptr);
    for (const char* part : {"Image_border/comText", "Image_border/Image_jia"}) cell.Child(part).SetActive(!sent);
    cell.Get<Image>("Image_kuang").SetPicture("look/window");
    cell.Get<Image>("Image_fengjing")
        .SetPicture(sent ? Panel_PaiQian_Create::GetFengJing(sent->PType, sent->PMuBiao) : "");
    if (!sent) {
        cell.Get<Label>("Image_biaoqian/comText").SetText("未派遣");
        return MyOnClick(cell.Child("Image_border"), [this] { Open<Panel_PaiQian_Create>().LoadPaiQianCreate(); });
    }
    for (const char* part : {"Image_border", "one_heroShow_prefab"})
        MyOnClick(cell.Child(part), [this, sent] { OpenTraveller(sent); });

    const float left = HeroManager::GetPaiQianDays(*sent);
    const bool isCaiJi = sent->PType == kCaiJi;
    cell.Get<Label>("Image_biaoqian/comText")
        .SetText(Str("类型：", Tinted(isCaiJi ? "#006000" : "#642100", sent->PType), "\n目标：", Brown(sent->PMuBiao),
                     "\n剩余：", left > 0 ? Str(Blue(left), "天") : std::string(Green("已结束"))));
    if (left <= 0) cell.Get<Image>("Image_kuang").SetPicture("look/window_done");
    cell.Get<Image>("Image_mubiao").SetPicture(isCaiJi ? "" : "look/slot");
    cell.Get<Image>("Image_mubiao/Image")
        .SetPicture(isCaiJi ? "Piece/" + sent->PMuBiao : std::string("Img_Service/战斗模拟"));

    ShowTraveller(cell, *sent);
}

void Panel_PaiQian::ShowTraveller(Object& cell, const PaiQianModel& sent) {
    constexpr float kBegin = 600, kWay = 740, kTop = 48;
    const float share = 1 - HeroManager::GetPaiQianDays(sent) / float(sent.PTotDays);
    cell.Get<Slider>("Image_lu/comSlider_onlyshow").SetValue(100 * share);
    Object& hero = cell.Child("one_heroShow_prefab");
    hero.SetLeftTop(kBegin + kWay * share, kTop);
    const auto traveller = HeroManager::GetHeroObjByHId(sent.PHId);
    hero.Get<Image>("Image_heroFace").SetPicture("Standing/" + traveller->HImg_face);
    hero.Get<Label>("comText_name").SetText(HeroManager::GetHeroShowName(*traveller, true));
}

void Panel_PaiQian::OpenTraveller(const Ref<PaiQianModel>& sent) {
    Panel_HeroMsg::Menu menu;
    if (HeroManager::GetPaiQianDays(*sent) > 0) menu["提前结束"] = Brown("提前结束");
    else {
        menu["结算奖励"] = Green("结算奖励");
        if (sent->PType == kCaiJi) menu["结算并继续"] = Navy("结算并继续");
    }
    Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::GetHeroObjByHId(sent->PHId), menu,
                                      [this, sent](const std::string& key) {
                                          if (key == "结算奖励") DoJieSuanJiangLi(sent, false);
                                          if (key == "结算并继续") DoJieSuanJiangLi(sent, true);
                                          if (key == "提前结束")
                                              Ask(Str("当前历练还没有完成，确定要", Red("提前结束"), "吗？"),
                                                  [this, sent] { DoJieSuanJiangLi(sent, false); });
                                      });
}

void Panel_PaiQian::DoJieSuanJiangLi(const Ref<PaiQianModel>& pObj_jiesuan, bool isJiXu) {
    const Action again = isJiXu ? HeroManager::PaiQian(*pObj_jiesuan) : Action();
    if (Refuses(again)) return;
    AudioManager::PlayYinXiao(YinXiao::打造);
    const std::string report = HeroManager::JieSuanPaiQian(pObj_jiesuan);
    void(again.Do());  // tested above, and nobody comes home with fewer rations
    OpenMessageForm_duan(report, "派遣结算");
}
