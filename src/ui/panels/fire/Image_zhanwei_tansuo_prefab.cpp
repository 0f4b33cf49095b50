#include "ui/panels/fire/Image_zhanwei_tansuo_prefab.h"

#include <algorithm>

#include "battle/run/KaiZhan.h"
#include "core/Numbers.h"
#include "game/Kinds.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroNames.h"
#include "model/GuaiWu.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/ZhenFa.h"
#include "model/ZhiYe.h"
#include "ui/panels/fire/one_hero_prefab.h"

namespace {

const Register<Image_zhanwei_tansuo_prefab> registered;
const Register<one_zhanwei_tansuo_prefab> registeredToken;

constexpr int kLowPercent = 25;

// Whole figures are smaller where one stands right behind another. More than these are seen as faces behind their bars.
constexpr float kHigh = 396, kHighInRows = 228, kFoot = 188;
constexpr size_t kMostWhole = 5;

bool IsZhenYan(const TanSuo& run, int row, int column) {
    return run.TZhenFa_wo && std::ranges::any_of(run.TZhenFa_wo->ZList_ZuoBiao, [&](const auto& eye) {
               return eye->RowNum == row && eye->ColNum == column;
           });
}

}  // namespace

void one_zhanwei_tansuo_prefab::LoadOneZhanWei(const Hero& hObj, const TanSuo& run, float high) {
    constexpr Box kFace = {.left = 32, .top = -44, .width = 278, .height = 249};
    const bool isFallen = hObj.HIsSiWang == 1, isWhole = high > 0;
    const bool isWaiting = hObj.HGuaiWuType == GuaiWu::编外 && !isFallen && !KaiZhan::Fights(hObj, run.THeroList_wo);
    const bool hasMana = zhiye::PaysWithMana(hObj.HZhiYe), isWeak = hObj.HPrecent_xue <= kLowPercent;
    const std::string_view state = isFallen || isWaiting ? "dead" : isWeak ? "danger" : "own";
    if (isWhole) {
        SetImageShow(*img_heroFace, one_hero_prefab::BodyOf(hObj));
        one_hero_prefab::PutOnGround(*img_heroFace, kFoot, high, isFallen);
    } else {
        SetImageShow(*img_heroFace, "Fighter/" + hObj.HImg_face);
        img_heroFace->GetObject().SetBox(kFace);
        img_heroFace->GetObject().SetRotation(0);
    }
    img_ditan->SetPicture(Str(isWhole ? "look/stand_" : "look/slab_", state));
    img_ditan->GetObject().SetBox(
        isWhole ? Box{.top = kFoot - 0.19f * high, .width = 0.86f * high, .height = 0.28f * high} : Box{});
    img_heroFace->SetMood(isFallen || isWaiting ? "Shut" : isWeak ? "Sad" : "");
    text_hName->SetText(HeroManager::GetHeroShowName(hObj, true));
    tran_guanghuan->SetActive(hObj.HSkillList_BeiDong.Contains(&Skill_BeiDong::SType, SkillType::光环));
    tran_shouhu->SetActive(hObj.HIsGuYongBing == 1);
    tran_siwang->SetActive(isFallen);
    tran_siwang->SetOffset({0, isWhole ? -60.f : 0});
    slider_xue->SetValue(hObj.HPrecent_xue);
    slider_lan->SetValue(hasMana ? hObj.HPrecent_lan : 0);
}

void Image_zhanwei_tansuo_prefab::LoadZhanWei(const Ref<TanSuo>& run_,
                                              const std::function<void(const Ref<Hero>&)>& callback_click) {
    run = run_;
    LoadCells("Prefabs/TanSuo/one_zhanwei_map_tansuo_prefab",
              [this](int row, int column) { return IsZhenYan(*run, row, column); });
    for (const auto& hObj : run->THeroList_wo) {
        auto& token = CreateGameObj_fromPool("Prefabs/TanSuo/one_zhanwei_tansuo_prefab", GetObject())
                          .Get<one_zhanwei_tansuo_prefab>();
        MyOnClick(token.GetObject(), [=] { callback_click(hObj); });
        AddToken(token, hObj->HId, hObj->HRowNum, hObj->HColNum);
    }
    LoadHeroes();
}

void Image_zhanwei_tansuo_prefab::LoadHeroes() {
    const bool areApart = std::ranges::none_of(dic_hero, [this](const auto* token) {
        return Getone_hero_prefabByZuoBiao(token->currRowNum - 1, token->currColNum) != nullptr;
    });
    const float high = dic_hero.size() > kMostWhole ? 0 : areApart ? kHigh : kHighInRows;
    for (ZhanWeiToken* token : dic_hero)
        if (const auto hObj = run->THeroList_wo.Find(&Hero::HId, token->currHId))
            static_cast<one_zhanwei_tansuo_prefab*>(token)->LoadOneZhanWei(*hObj, *run, high);
    // Of a field's name, a figure would leave the ends.
    for (int row = 5; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column)
            CellAt(row, column)
                .Child("comText")
                .SetActive(!Getone_hero_prefabByZuoBiao(row, column) &&
                           !(high == kHigh && Getone_hero_prefabByZuoBiao(row + 1, column)));
}

void Image_zhanwei_tansuo_prefab::Keep(ZhanWeiToken& token) {
    for (const auto& hObj : run->THeroList_wo) {
        if (hObj->HId != token.currHId) continue;
        hObj->HRowNum = token.currRowNum;
        hObj->HColNum = token.currColNum;
        if (hObj->HGuaiWuType == GuaiWu::编外)
            HeroManager::SaveChongWuPosition(hObj->HId, hObj->HRowNum, hObj->HColNum);
    }
    LoadHeroes();
}
