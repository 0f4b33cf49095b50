#include "ui/panels/fire/Image_zhanwei_tansuo_prefab.h"

#include <algorithm>

#include "battle/run/KaiZhan.h"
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

namespace {

const Register<Image_zhanwei_tansuo_prefab> registered;
const Register<one_zhanwei_tansuo_prefab> registeredToken;

constexpr int kLowPercent = 25;

bool IsZhenYan(const TanSuo& run, int row, int column) {
    return run.TZhenFa_wo && std::ranges::any_of(run.TZhenFa_wo->ZList_ZuoBiao, [&](const auto& eye) {
               return eye->RowNum == row && eye->ColNum == column;
           });
}

}  // namespace

void one_zhanwei_tansuo_prefab::LoadOneZhanWei(const Hero& hObj, const TanSuo& run) {
    const bool isFallen = hObj.HIsSiWang == 1;
    const bool isWaiting = hObj.HGuaiWuType == GuaiWu::编外 && !isFallen && !KaiZhan::Fights(hObj, run.THeroList_wo);
    const bool hasMana = zhiye::PaysWithMana(hObj.HZhiYe), isWeak = hObj.HPrecent_xue <= kLowPercent;
    SetImageShow(*img_heroFace, "Fighter/" + hObj.HImg_face);
    img_heroFace->SetMood(isFallen || isWaiting ? "Shut" : isWeak ? "Sad" : "");
    text_hName->SetText(HeroManager::GetHeroShowName(hObj, true));
    tran_guanghuan->SetActive(hObj.HSkillList_BeiDong.Contains(&Skill_BeiDong::SType, SkillType::光环));
    tran_shouhu->SetActive(hObj.HIsGuYongBing == 1);
    tran_siwang->SetActive(isFallen);
    GetObject().Get<Image>().SetPicture(isFallen || isWaiting ? "look/slab_dead"
                                        : isWeak              ? "look/slab_danger"
                                                              : "look/slab_own");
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
        token.LoadOneZhanWei(*hObj, *run);
        MyOnClick(token.GetObject(), [=] { callback_click(hObj); });
        AddToken(token, hObj->HId, hObj->HRowNum, hObj->HColNum);
    }
}

void Image_zhanwei_tansuo_prefab::Keep(ZhanWeiToken& token) {
    for (const auto& hObj : run->THeroList_wo) {
        if (hObj->HId != token.currHId) continue;
        hObj->HRowNum = token.currRowNum;
        hObj->HColNum = token.currColNum;
        static_cast<one_zhanwei_tansuo_prefab&>(token).LoadOneZhanWei(*hObj, *run);
        if (hObj->HGuaiWuType == GuaiWu::编外)
            HeroManager::SaveChongWuPosition(hObj->HId, hObj->HRowNum, hObj->HColNum);
    }
}
