#include "ui/panels/captives/Panel_ChongZhiZiZhi.h"

#include "core/Tints.h"
#include "engine/Slider.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZiZhi.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/heroes/Panel_HeroSelect.h"

namespace {

const Register<Panel_ChongZhiZiZhi> registered;

constexpr const char* kRows[] = {"Image_xue", "Image_fa", "Image_gong", "Image_fang"};

std::string_view ColorOf(const HeroManager::ZiZhiFanWei& ziZhi) {
    const float share = ziZhi.curr / (ziZhi.min + ziZhi.max);
    return share >= 0.75f ? "#D200D2" : share >= 2.f / 3 ? "#6F00D2" : share >= 0.5f ? "#2828FF" : "#BB3D00";
}

}  // namespace

void Panel_ChongZhiZiZhi::LoadChongZhiZiZhi() {
    currSelectHero = "";
    MyOnClick(*btn_heroselect, [this] { OpenHero(); });
    Show();
}

void Panel_ChongZhiZiZhi::Show() {
    const auto hObj = currSelectHero.empty() ? nullptr : HeroManager::GetHeroSaveById(currSelectHero);
    const int broths = GoodsManager::GetCaiLiaoCount(HeroManager::kYinHunTang, Stack::Largest);
    text_count->SetText(Str(Tinted(broths > 0 ? "blue" : "red", broths)));
    tran_back->SetActive(!hObj);
    tran_heroshow->SetPicture(hObj ? "Standing/" + hObj->HImg_face : "");
    text_showZiZhi->SetText(hObj ? Str("当前随从：", HeroManager::GetHeroShowName(*hObj, true), "\n当前血脉：",
                                       Tinted("#6F00D2", hObj->HXueMai))
                                 : "还没选择随从");
    const auto ranges = hObj ? HeroManager::GetZiZhiFanWei(*hObj) : std::array<HeroManager::ZiZhiFanWei, 4>();
    for (size_t i = 0; i < ranges.size(); ++i) {
        Object& row = Part(kRows[i]);
        const auto& [curr, min, max] = ranges[i];
        row.Get<Label>("comText_zhu").SetText(hObj ? Str(Tinted(ColorOf(ranges[i]), curr)) : "");
        row.Get<Label>("comText_fu").SetText(hObj ? Str(max) : "");
        row.Get<Label>("comText").SetText(hObj ? Str("[", min, " - ", max, "]") : "");
        row.Get<Slider>("comSlider_zhu").SetValue(100 * curr);
        row.Get<Slider>("comSlider_fu").SetValue(100 * max);
        row.Child("comSlider_fu").SetAlpha(max > 0 ? 1 : 0.2f);
    }
    const Action drink = HeroManager::HeTang(hObj);
    btn_hetang->LoadAction(drink, [=, this] {
        Do(drink, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            Close();
            OpenMessageForm_duan(drink.gained->text, "提升结果");
        });
    });
}

void Panel_ChongZhiZiZhi::OpenHero() {
    if (currSelectHero.empty()) return DoSelectHero();
    Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::GetHeroObjByHId(currSelectHero), {{"更换随从", Blue("更换随从")}},
                                      [this](const std::string& key) {
                                          if (key == "更换随从") DoSelectHero();
                                      });
}

void Panel_ChongZhiZiZhi::DoSelectHero() {
    const auto choose = [this](const Ref<Hero>& hObj) {
        currSelectHero = hObj->HId;
        Show();
    };
    Open<Panel_HeroSelect>().LoadHeroSelect(HeroManager::GetHeTangList(), choose,
                                            Str(Panel_HeroSelect::kNone, "\n要60级以上，而且没有锁定"));
}
