#include "ui/panels/captives/Panel_PeiYangZuoQi.h"

#include "core/Joined.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroZuoQi.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"
#include "ui/panels/main/Panel_MuBiaoHuDong.h"

namespace {

const Register<Panel_PeiYangZuoQi> registered;

std::string GetYeShouMsg(const Hero_save& beast) {
    const auto passives = HeroManager::GetSkillNameListByHeroSave(beast);
    return Str("野兽名称：", HeroManager::GetHeroShowName(beast, true), "\n有效技能：",
               Navy(Joined(passives, "、", &Skill_BeiDong::SName)), "\n培养度：",
               Blue(currCunDang.currZuoQiPeiYangObj->ZPeiYangDu));
}

}  // namespace

void Panel_PeiYangZuoQi::OnCreate() {
    MyOnClick(*btn_hero, [this] {
        if (!HeroManager::GetPeiYangYeShou()) return DoSelectYeShou();
        if (HeroManager::CheckPeiYangIsDone()) return TryEnd();
        Ask(Str("当前坐骑还在培养中，确定要", Red("放弃重来"), "吗？"), [this] { DoSelectYeShou(); });
    });
}

void Panel_PeiYangZuoQi::LoadPeiYangZuoQi() {
    Show();
    TryEnd();
}

void Panel_PeiYangZuoQi::Show() {
    const auto beast = HeroManager::GetPeiYangYeShou();
    text_hint->SetActive(!beast);
    img_hero->SetPicture(beast ? "Standing/" + beast->HImg_face : "");
    text_heroMsg->SetText(beast ? GetYeShouMsg(*beast)
                                : Str("还没选择野兽，选择野兽开启培养需要花费", Blue(1000), "金币"));
    slider_peiyang->GetObject().SetActive(bool(beast));
    if (beast) slider_peiyang->SetValue(float(currCunDang.currZuoQiPeiYangObj->ZPeiYangDu));

    XiaoHuiAllChildObj_fromPool(*tran_content);
    const auto meals = beast ? currCunDang.currZuoQiPeiYangObj->ZList_re : List<Ref<ZuoQiPeiYangModelRecord>>();
    for (size_t i = 0; i < HeroManager::kWeiShi; ++i) {
        const bool isOpen = i < meals.size() && meals[i]->RIsDaCheng == 0;
        Object& row = CreateGameObj_fromPool(
            isOpen ? "Prefabs/Main/one_zuoqipeiyang_open_prefab" : "Prefabs/Main/one_zuoqipeiyang_prefab",
            *tran_content);
        row.SetAlpha(i < meals.size() || !beast ? 1 : 0.6f);  // what is still to come
        row.Get<Label>("Image_number/comText").SetText(Str(i + 1));
        if (i < meals.size()) ShowMeal(row, *meals[i]);
    }
}

void Panel_PeiYangZuoQi::ShowMeal(Object& row, const ZuoQiPeiYangModelRecord& meal) {
    const auto food = GoodsManager::CreateGoodsObjByGNameBase(meal.RGoodsName, 1);
    row.Get<Image>("Image_show/Image").SetPicture("Img_Goods/" + food->GObj_base->GImg_No);
    if (meal.RIsDaCheng == 1) return row.Get<Label>("comText").SetText(meal.RResult);

    const std::string name = GoodsManager::GetGoodsShowName(*food);
    const auto held = GoodsManager::GetStack(meal.RGoodsName, Stack::First);
    const std::string exchange = held ? "" : GoodsManager::GetJunLiangDuiHuanShow(meal.RGoodsName);
    row.Get<Label>("comText").SetText(
        Str("当前阶段的培养需要提供物品：", name,
            held ? Str("\n", Green("包裹中拥有 ", name, " × ", Blue(held->GCount))) : exchange));
    MyOnClick(row.Child("Image_show"), [this] { Feed(); });
    Object& remote = row.Child("Image_yuanchengduihuan");
    remote.SetActive(!exchange.empty());
    MyOnClick(remote, [this] {
        const Action order = HeroManager::YuanChengDuiHuan();
        const auto costs = order.GetCosts();
        const auto show = [](const Cost& cost) {
            return Str(Brown(cost.name), "×", Tinted("#750000", cost.needed), "(当前拥有", Blue(cost.held), ")");
        };
        AskAndDo(Str("开启远程兑换需要消耗 ", show(costs[1]), "以及", show(costs[0]), "，确定要兑换吗？"), order,
                 [this] {
                     AudioManager::PlayYinXiao(YinXiao::拍卖成功);
                     AudioManager::PlayYinXiao(YinXiao::翻书轻);
                     OpenWaringForm("兑换成功", kDone);
                 });
    });
}

void Panel_PeiYangZuoQi::DoSelectYeShou() {
    const auto train = [this](const Ref<Hero>& beast) {
        const Action training = HeroManager::KaiShiPeiYang(beast->HId);
        if (Refuses(training)) return;
        AskAndDo(Str("确定要", Red("花费", Blue(training.gold), "金币"), "开启坐骑训练吗？"), training,
                 [] { AudioManager::PlayYinXiao(YinXiao::翻书轻); });
    };
    Open<Panel_HeroSelect>().LoadHeroSelect(HeroManager::CheckCanPeiYang, train,
                                            "没有能培养的野兽，先到野外收服\n锁定的、身上有穿戴的不能培养");
}

void Panel_PeiYangZuoQi::Feed() {
    const auto pearl = GoodsManager::GetStack(HeroManager::kFeiCui, Stack::First);
    if (!pearl || !HeroManager::DoPeiYangZuoQi(false).GetRefusal().empty()) return Feed(false);
    const std::string name = GoodsManager::GetGoodsShowName(*pearl);
    Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("培养方式", "Hero_Face/" + HeroManager::GetPeiYangYeShou()->HImg_face,
                                                Str("普通培养只消耗食物，而高级培养则需要消耗包裹中的", name,
                                                    "，当前包裹中拥有", name, " × ", Blue(pearl->GCount)),
                                                {{"普通培养", Blue("普通培养")}, {"高级培养", Plum("高级培养")}},
                                                [this](const std::string& way) { Feed(way == "高级培养"); });
}

void Panel_PeiYangZuoQi::Feed(bool isGaoJi) {
    Do(HeroManager::DoPeiYangZuoQi(isGaoJi), [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        AudioManager::PlayYinXiao(YinXiao::翻书轻);  // the next meal
        TryEnd();
    });
}

void Panel_PeiYangZuoQi::TryEnd() {
    constexpr float kPause = 0.5f;  // to read how the last meal was
    CancelDelays();
    if (!HeroManager::CheckPeiYangIsDone()) return;
    Delay(kPause, [this] {
        const Action end = HeroManager::DownPeiYang();
        Do(end, [this, end] {
            AudioManager::PlayYinXiao(YinXiao::胜利欢呼);
            AudioManager::PlayYinXiao(YinXiao::翻书轻);
            OpenMessageForm_long(GoodsManager::GetZhuangBeiShowMsg(end.gained->goods[0]));
        });
    });
}
