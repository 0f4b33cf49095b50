#include "ui/panels/main/Panel_LingQuHuoEr.h"

#include "catalogues/Hero_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/User.h"

namespace {

const Register<Panel_LingQuHuoEr> registered;

constexpr const char *kName = "火儿", *kModel = "火儿3";

}  // namespace

void Panel_LingQuHuoEr::LoadLingQuHuoEr(std::function<void()> callback) {
    claimed = std::move(callback);
    text_msg->SetText(Str("可以领养：", Blue(kModel)));
    img_huoer->SetPicture("Hero_Face/" + Hero_BaseManager::CreateHero_BaseByXiuZheng(kModel)->HImg_face);
    MyOnClick(*btn_lingyang, [this] { LingQu(); });
}

void Panel_LingQuHuoEr::LingQu() {
    constexpr int kRank = 4;
    if (currCunDang.list_HeroSave.Contains(&Hero_save::HName, kName))
        return OpenWaringForm("您当前已经拥有火儿，请先流放后再来领取！");
    const int level = currCunDang.currUserObj->ULevel_jindu;
    HeroManager::AddHeroSaveByHObj(
        *HeroManager::CreateHeroObjByHName_base(kModel, kName, kRank, level, {1.2f, 1.2f, 1.2f, 1.2f}));
    claimed();
    AudioManager::PlayYinXiao(YinXiao::组队);
    OpenWaringForm(Str("已成功领取", kModel), kDone);
    Close();
}
