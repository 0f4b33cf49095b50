#include "ui/panels/heroes/Image_xunzhang.h"

#include <cmath>
#include <numbers>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Skill.h"

const Register<Image_xunzhang> registered;

std::vector<Image_xunzhang::Gem> Image_xunzhang::GemsOf(const Hero_ZhiYeXunZhang& medal) {
    std::vector<Gem> gems;
    for (const Text& name : MyTool::GetStringListByStr(medal.XSkillNameStr)) {
        const auto passive = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
        if (!passive) continue;
        const auto enhanced = Skill_BaseManager::CreateSkill_ZhuDongByName(passive->SXianDing_skill, 1);
        gems.push_back(enhanced && enhanced->SXianDingZhiYe.empty() ? Gem::通用 : Gem::职业);
    }
    return gems;
}

Color Image_xunzhang::ColorOf(Gem gem) {
    constexpr const char* kColors[] = {"#3A2A20", "#4FB8B0", "#E0604C"};
    return MyTool::ChangeColor(kColors[int(gem)]);
}

void Image_xunzhang::LoadXunZhang(const Hero_ZhiYeXunZhang& medal) {
    constexpr float kWidth = 512, kMiddleX = 256, kMiddleY = 384, kRing = 125, kGem = 64, kStep = 36;
    img_medal->SetPicture(Str("medals/medal", medal.XPinJie));
    text_zhiye->SetText(MyTool::GetZhiYeShow(medal.XZhiYe, false));
    const float scale = GetObject().GetBox().width / kWidth;
    text_zhiye->GetObject().SetBox(
        {.left = 0, .top = (kMiddleY - kRing) * scale, .right = 0, .height = 2 * kRing * scale});
    const auto gems = GemsOf(medal);
    for (int i = 0; i < 6; ++i) {
        Object& gem = GetObject().Child(Str("Image_", i + 1));
        gem.SetActive(i < medal.XPinJie);
        gem.Get<Image>().SetTint(ColorOf(i < int(gems.size()) ? gems[size_t(i)] : Gem::无));
        const float angle = (float(i) - float(medal.XPinJie - 1) / 2) * kStep * std::numbers::pi_v<float> / 180;
        gem.SetBox({.left = (kMiddleX + kRing * std::sin(angle) - kGem / 2) * scale,
                    .top = (kMiddleY + kRing * std::cos(angle) - kGem / 2) * scale,
                    .width = kGem * scale,
                    .height = kGem * scale});
    }
}
