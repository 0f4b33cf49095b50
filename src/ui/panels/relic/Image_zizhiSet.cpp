#include "ui/panels/relic/Image_zizhiSet.h"

#include <algorithm>
#include <numeric>

#include "core/Tints.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserSettings.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "model/Hero_save.h"

namespace {

const Register<Image_zizhiSet> registered;

constexpr struct {
    const char* part;
    Setting setting;
    float Hero_save::*base;
} kAptitudes[] = {
    {"Image_zizhiSet_shengming", Setting::分配的生命资质点数, &Hero_save::HZiZhi_xue},
    {"Image_zizhiSet_fali", Setting::分配的法力资质点数, &Hero_save::HZiZhi_fa},
    {"Image_zizhiSet_gongji", Setting::分配的攻击资质点数, &Hero_save::HZiZhi_gong},
    {"Image_zizhiSet_fangyu", Setting::分配的防御资质点数, &Hero_save::HZiZhi_fang},
};

constexpr float kDead = 0.4f;  // a button that would do nothing

double Points(int hundredths) { return Round(hundredths * 0.01, 2); }

}  // namespace

void Image_zizhiSet::OnCreate() {
    for (size_t i = 0; i < spread.size(); ++i) {
        Object& part = Part(kAptitudes[i].part);
        MyOnClick(part.Child("Image_jian"), [this, i] { Change(i, -1); });
        MyOnClick(part.Child("Image_jia"), [this, i] { Change(i, 1); });
    }
    MyOnClick(*btn_save, [this] { Save(); });
}

void Image_zizhiSet::LoadZiZhiSet() {
    fragments = TaiTanZhiXinManager::GetTotLingDaoLi_EWai() / 2;
    for (size_t i = 0; i < spread.size(); ++i) spread[i] = UserManager::GetUserSetByKey_int(kAptitudes[i].setting);
    img_heroFace->SetPicture("Hero_Face/" + HeroManager::GetHeroSaveZhuJue()->HImg_face);
    Show();
}

int Image_zizhiSet::GetLeft() const {
    return GetZiYouDian(fragments) - std::accumulate(spread.begin(), spread.end(), 0);
}

bool Image_zizhiSet::IsSaved() const {
    return std::ranges::equal(spread, kAptitudes, {}, {},
                              [](const auto& each) { return UserManager::GetUserSetByKey_int(each.setting); });
}

void Image_zizhiSet::Show() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const int forAll = GetJiaCheng(fragments), free = GetZiYouDian(fragments), left = GetLeft();
    for (size_t i = 0; i < spread.size(); ++i) {
        Object& part = Part(kAptitudes[i].part);
        part.Get<Label>("comText_val").SetText(Str(Round((*hero).*kAptitudes[i].base, 2)));
        part.Get<Label>("comText_add").SetText(Str("+", Points(forAll + spread[i])));
        part.Get<Label>("Image_num/comText").SetText(Str(spread[i]));
        part.Child("Image_jian").SetAlpha(spread[i] > 0 ? 1 : kDead);
        part.Child("Image_jia").SetAlpha(left > 0 ? 1 : kDead);
    }
    btn_save->GetObject().Get<Image>().SetPicture(IsSaved() ? "look/button_off" : "look/button_main");
    text_showZiZhiDian->SetText(Str("当前剩余资质点数：", Blue(left)));
    text_showMsg->SetText(Str("当前已激活 ", Blue(fragments), " 块圣器碎片，获得 ", Blue(Points(forAll)), " 全属性加成",
                              free > 0 ? Str("，另外还获得 ", Blue(free), " 个自由资质点数") : Str()));
}

void Image_zizhiSet::Change(size_t which, int by) {
    if (by > 0 ? GetLeft() <= 0 : spread[which] <= 0) return;
    spread[which] += by;
    Show();
}

void Image_zizhiSet::Save() {
    if (GetLeft() < 0) return OpenWaringForm("已超出总的自由点数！");
    for (size_t i = 0; i < spread.size(); ++i) UserManager::SaveUserSet(kAptitudes[i].setting, Str(spread[i]));
    Show();
    OpenWaringForm("保存成功！", kDone);
}
