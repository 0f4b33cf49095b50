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
#include "ui/framework/widgets/ItemSwap.h"
#include "ui/panels/fire/one_hero_prefab.h"

namespace {

const Register<Image_zhanwei_tansuo_prefab> registered;
const Register<one_zhanwei_tansuo_prefab> registeredToken;

constexpr int kLowPercent = 25;

// Figures are as high as those behind one another leave room for. More than these are seen as faces behind their bars.
constexpr float kHigh = 430, kBars = 110;  // these lie under its feet
constexpr size_t kMostWhole = 5;

constexpr int kFirstRow = 5;
constexpr float kBegin = 24, kEnd = 1440, kGap = 16;  // of the field, and between rows
constexpr float kLeastRow = 190;

bool IsZhenYan(const TanSuo& run, int row, int column) {
    return run.TZhenFa_wo && std::ranges::any_of(run.TZhenFa_wo->ZList_ZuoBiao, [&](const auto& eye) {
               return eye->RowNum == row && eye->ColNum == column;
           });
}

}  // namespace

void one_zhanwei_tansuo_prefab::LoadOneZhanWei(const Hero& hObj, const TanSuo& run, float high) {
    constexpr Box kFace = {.bottom = 94, .width = 316, .height = 283};
    const float foot = GetObject().GetBox().height - kBars;
    const bool isFallen = hObj.HIsSiWang == 1, isWhole = high > 0;
    const bool isWaiting = hObj.HGuaiWuType == GuaiWu::编外 && !isFallen && !KaiZhan::Fights(hObj, run.THeroList_wo);
    const bool hasMana = zhiye::PaysWithMana(hObj.HZhiYe), isWeak = hObj.HPrecent_xue <= kLowPercent;
    const std::string_view state = isFallen || isWaiting ? "dead" : isWeak ? "danger" : "own";
    if (isWhole) {
        SetImageShow(*img_heroFace, one_hero_prefab::BodyOf(hObj));
        one_hero_prefab::PutOnGround(*img_heroFace, foot, high, isFallen);
    } else {
        SetImageShow(*img_heroFace, "Fighter/" + hObj.HImg_face);
        img_heroFace->GetObject().SetBox(kFace);
        img_heroFace->GetObject().SetRotation(0);
    }
    img_ditan->SetPicture(Str(isWhole ? "look/stand_" : "look/slab_", state));
    img_ditan->GetObject().SetBox(
        isWhole ? Box{.top = foot - 0.19f * high, .width = 0.86f * high, .height = 0.28f * high} : Box{});
    img_heroFace->SetMood(isFallen || isWaiting ? "Shut" : isWeak ? "Sad" : "");
    text_hName->SetText(HeroManager::GetHeroShowName(hObj, true));
    tran_guanghuan->SetActive(hObj.HSkillList_BeiDong.Contains(&Skill_BeiDong::SType, SkillType::光环));
    tran_shouhu->SetActive(hObj.HIsGuYongBing == 1);
    tran_siwang->SetActive(isFallen);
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

// Where each row ends, if its figures are so high: one's head is below the bars of whoever stands before him.
Image_zhanwei_tansuo_prefab::Rows Image_zhanwei_tansuo_prefab::RowsFor(float high) {
    Rows ends;
    for (size_t i = 0; i < ends.size(); ++i) {
        ends[i] = (i > 0 ? ends[i - 1] : kBegin - kGap) + kLeastRow;
        for (int column = 1; column <= 5; ++column) {
            if (!Getone_hero_prefabByZuoBiao(kFirstRow + int(i), column)) continue;
            size_t before = i;
            while (before > 0 && !Getone_hero_prefabByZuoBiao(kFirstRow + int(before) - 1, column)) --before;
            ends[i] = std::max(ends[i], (before > 0 ? ends[before - 1] : 0) + high + kBars);
        }
    }
    return ends;
}

void Image_zhanwei_tansuo_prefab::LoadHeroes() {
    constexpr float kStep = 4;
    float high = dic_hero.size() > kMostWhole ? 0 : kHigh;
    while (high > 0 && RowsFor(high).back() > kEnd) high -= kStep;
    rows = RowsFor(high);
    const float rest = (kEnd - rows.back()) / float(rows.size());
    for (size_t i = 0; i < rows.size(); ++i) rows[i] += rest * float(i + 1);

    const auto put = [this](Object& object, int row, int column) {
        Box box = object.GetBox();
        box.height = HeightOf(row);
        object.SetBox(box);
        object.SetLeftTop(GetLeftPositionByZuoBiaoX(column), GetTopPositionByZuoBiaoY(row));
    };
    for (ZhanWeiToken* token : dic_hero) {
        put(token->GetObject(), token->currRowNum, token->currColNum);
        // Rows end under their heroes' feet: from there to the next feet it is as far as the lower row is high.
        auto& least = token->GetObject().Get<ItemSwap>().movePanDing;
        least.up = HeightOf(token->currRowNum) / 2;
        least.down = HeightOf(token->currRowNum + 1) / 2;
        if (const auto hObj = run->THeroList_wo.Find(&Hero::HId, token->currHId))
            static_cast<one_zhanwei_tansuo_prefab*>(token)->LoadOneZhanWei(*hObj, *run, high);
    }
    for (int row = kFirstRow; row <= 8; ++row)
        for (int column = 1; column <= 5; ++column) {
            Object& cell = CellAt(row, column);
            put(cell, row, column);
            // Of a field's name, a figure would leave the ends.
            const bool isCovered =
                Getone_hero_prefabByZuoBiao(row + 1, column) && high + kBars > HeightOf(row + 1) + HeightOf(row) / 3;
            cell.Child("comText").SetActive(!isCovered && !Getone_hero_prefabByZuoBiao(row, column));
        }
}

float Image_zhanwei_tansuo_prefab::GetTopPositionByZuoBiaoY(int row) const {
    const size_t i = size_t(row - kFirstRow);
    if (i >= rows.size()) return ZhanWeiGrid::GetTopPositionByZuoBiaoY(row);
    return i > 0 ? rows[i - 1] + kGap : kBegin;
}

float Image_zhanwei_tansuo_prefab::HeightOf(int row) const {
    const size_t i = size_t(row - kFirstRow);
    return i < rows.size() ? rows[i] - GetTopPositionByZuoBiaoY(row) : kLeastRow;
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
