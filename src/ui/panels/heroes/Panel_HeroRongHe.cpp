#include "ui/panels/heroes/Panel_HeroRongHe.h"

#include <algorithm>

#include "core/Tints.h"
#include "engine/Slider.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRongHe.h"
#include "model/Goods.h"
#include "model/Hero_save.h"

namespace {

const Register<Panel_HeroRongHe> registered;

constexpr struct {
    const char *row, *name;
    float Hero_save::*value;
} kZiZhi[] = {{"Image_xue", "生命", &Hero_save::HZiZhi_xue},
              {"Image_fa", "法力", &Hero_save::HZiZhi_fa},
              {"Image_gong", "攻击", &Hero_save::HZiZhi_gong},
              {"Image_fang", "防御", &Hero_save::HZiZhi_fang}};

}  // namespace

Panel_HeroRongHe::Panel_HeroRongHe()
    : Panel_RongHe(
          {HeroManager::CheckCanRongHe_zhu, "还未选择主随从", "取消选择", "主随从要先锁定，和融合随从同一模型"},
          {HeroManager::CheckCanRongHe_fu, "还未选择融合随从", "<color=red>取消选择</color>",
           "融合随从要和主随从同一模型，没有锁定和穿戴"}) {}

void Panel_HeroRongHe::OnCreate() {
    MyOnClick(*btn_feicui, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        isUseingFeiCuiBaoZhu = !isUseingFeiCuiBaoZhu;
        Show();
    });
}

void Panel_HeroRongHe::LoadHeroRongHe() {
    Clear();
    isUseingFeiCuiBaoZhu = false;
    Show();
}

void Panel_HeroRongHe::Show() {
    ShowSides();
    ShowZiZhi();
    tran_feicui->SetActive(isUseingFeiCuiBaoZhu);
    const int rongHeJi = ShowCount("Image_rongheji/spent", HeroManager::kRongHeJi),
              feiCui = ShowCount("Image_feicuibaozhu/spent", HeroManager::kFeiCui);
    text_pinggu->SetText(GetPinGu(rongHeJi > 0, feiCui > 0));
    const Action fusion = HeroManager::RongHe(GetZhu(), GetFu(), isUseingFeiCuiBaoZhu);
    btn_ronghe->LoadAction(
        fusion, [=, this] { Do(fusion, [=, this] { OpenMessageForm_duan(fusion.gained->text, "融合结果"); }); });
}

// --- What it can bring ---

void Panel_HeroRongHe::ShowZiZhi() {
    const auto stays = GetZhu(), goes = GetFu();
    const auto better = stays && goes ? HeroManager::GetRongHeTiSheng(*stays, *goes) : std::array<int, 4>{};
    for (size_t i = 0; i < better.size(); ++i) {
        const auto& [part, name, value] = kZiZhi[i];
        Object& row = Part(part);
        const auto show = [&, value = value](const Ref<Hero_save>& hObj, const char* text, const char* bar) {
            row.Get<Label>(text).SetText(hObj ? ToText(Round((*hObj).*value, 2)) : "");
            row.Get<Slider>(bar).SetValue(hObj ? 100 * (*hObj).*value : 0);
        };
        show(stays, "comText_zhu", "comSlider_zhu");
        show(goes, "comText_fu", "comSlider_fu");
        row.Child("comSlider_fu").SetAlpha(stays || goes ? 1 : 0.2f);
        if (better[i] == 0) row.Get<Slider>("comSlider_fu").SetValue(0);
        row.Get<Label>("comText").SetText(better[i] > 0 ? Str(name, "资质可提升：", Blue(0.01f), " 到 ",
                                                              Blue(float(better[i]) / 100), "  ", Rust("随机"))
                                                        : "");
    }
}

int Panel_HeroRongHe::ShowCount(const char* path, const char* goods) const {
    const int count = GoodsManager::GetCaiLiaoCount(goods);
    Part(path).Get<Label>("Image_count/comText").SetText(Str(Blue(count)));
    return count;
}

std::string Panel_HeroRongHe::GetPinGu(bool hasRongHeJi, bool hasFeiCui) const {
    constexpr std::string_view kMissing = "#750000";
    const auto stays = GetZhu(), goes = GetFu();
    const bool isBetter = stays && goes && std::ranges::max(HeroManager::GetRongHeTiSheng(*stays, *goes)) > 0;
    std::string text = "融合评估：";
    if (!stays) text += Str("\n", Tinted(kMissing, "还没选择主随从"));
    if (!goes) text += Str("\n", Tinted(kMissing, "还没选择融合随从"));
    if (!hasRongHeJi) text += Str("\n", Tinted(kMissing, "包裹中缺少不稳定的融合药剂"));
    if (stays && goes && !isBetter) text += Str("\n", Rust("当前融合随从对主随从没有任何提升！"));
    if (isUseingFeiCuiBaoZhu && hasFeiCui) text += Str("\n", Rust("融合消耗一颗翡翠宝珠，成功率为", Blue("100%")));
    else
        text += Str("\n", Rust(isUseingFeiCuiBaoZhu ? "包裹中缺少翡翠宝珠" : "不使用翡翠宝珠", "，融合只有", Red("80%"),
                               "的成功率"));
    if (!isBetter || !hasRongHeJi) return text + Str("\n", Red("不满足融合的条件"));
    return text + Str("\n", GetXiaoShi());
}
