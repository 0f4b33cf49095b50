// The reserves: what heals the party between fights, and what fills them.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/ShuXing.h"
#include "model/User.h"
#include "ui/panels/main/Image_ku_buji.h"
#include "ui/panels/main/Panel_Main.h"

namespace {

constexpr int kFull = 100;  // percent, and a hero's energy

struct Reserve {
    int User::*points;
    int (*most)();
    const char *gauge, *name;
    int worthFilling;  // below this it is filled by itself
};
constexpr Reserve kReserves[] = {
    {&User::UKu_xue, UserManager::GetMaxKu_xue, "comSlider_xue", "血量", 10000},
    {&User::UKu_lan, UserManager::GetMaxKu_lan, "comSlider_fali", "蓝量", 10000},
    {&User::UKu_jingli, UserManager::GetMaxKu_jingli, "comSlider_jingli", "精力", 1000},
};
const Reserve& ReserveOf(int kuType) { return kReserves[kuType == 0 || kuType == 1 ? kuType : 2]; }

// Fills up to 100 percent of `whole` points, or as far as the reserve reaches. False: nothing to do.
bool Refill(int& percent, int& pool, int whole) {
    if (pool < 1 || percent >= kFull || whole < 1) return false;
    const int need = Round(float(whole) * float(kFull - percent) / kFull);
    if (pool >= need) {
        percent = kFull;
        pool -= need;
    } else {
        percent += Round(float(pool) * kFull / float(whole));
        pool = 0;
    }
    return true;
}

bool RefillForFree(const List<Ref<Hero_save>>& party) {
    bool isRefilled = false;
    for (const auto& hero : party) {
        if (std::min({hero->HCurrPrecent_Xue, hero->HCurrPrecent_Lan, hero->HJingLi}) >= kFull) continue;
        hero->HCurrPrecent_Xue = hero->HCurrPrecent_Lan = hero->HJingLi = kFull;
        isRefilled = true;
    }
    return isRefilled;
}

bool RefillFromReserves(const List<Ref<Hero_save>>& party, User& user) {
    bool isRefilled = false;
    for (const auto& save : party) {
        if (std::min(save->HCurrPrecent_Xue, save->HCurrPrecent_Lan) >= kFull) continue;
        const auto hero = HeroManager::CreateHeroObjByHeroSave(save);
        const HShuXing &own = *hero->HShuXingObj, &extra = *hero->HShuXingObj_EWai;
        isRefilled |= Refill(save->HCurrPrecent_Xue, user.UKu_xue, int(own.HXue + extra.HXue));
        isRefilled |= Refill(save->HCurrPrecent_Lan, user.UKu_lan, int(own.HLan + extra.HLan));
    }
    for (const auto& hero : currCunDang.list_HeroSave) {
        const int fed = std::clamp(kFull - hero->HJingLi, 0, std::max(user.UKu_jingli, 0));
        hero->HJingLi += fed;
        user.UKu_jingli -= fed;
        isRefilled |= fed > 0;
    }
    return isRefilled;
}

bool Fits(int kuType, const Goods& goods) {
    const std::string_view name = goods.GName, type = goods.GObj_base->GType;
    if (goods.GPosition != "0" || goods.GObj_base->GSort != GoodsSort::制品) return false;
    if (kuType == 0) return type == GoodsType::药水 && name.find("生命药水") != name.npos;
    if (kuType == 1) return type == GoodsType::药水 && name.find("法力药水") != name.npos;
    if (type != GoodsType::食物 || name == "百味汤") return false;
    return name != "军粮" || UserManager::GetUserSetByKey("补给时消耗军粮") != "关闭";
}

}  // namespace

void Panel_Main::LoadKuMessage() {
    constexpr int kFirstStep = 9;  // of the guide, that speaks of them
    tran_ku->SetActive(currXinShouJuQingIndex >= kFirstStep);
    if (!tran_ku->IsActive()) return;
    for (const Reserve& reserve : kReserves) {
        const float most = float(reserve.most());
        const int percent = Round(float((*currCunDang.currUserObj).*reserve.points) * 100 / most);
        tran_ku->Get<Slider>(reserve.gauge).SetValue(percent);
        tran_ku->Get<Label>(Str(reserve.gauge, "/comText")).SetText(Str(percent, "%"));
    }
    MyOnClick(*tran_ku, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书轻);
        tran_ku_buji->GetObject().SetActive(true);
        tran_ku_buji->LoadKuBuJi(*this);
    });
}

void Panel_Main::TryAutoBuJi() {
    constexpr int kPays = 20;  // from this level on
    User& user = *currCunDang.currUserObj;
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    if (user.ULevel_jindu < kPays ? RefillForFree(party) : RefillFromReserves(party, user)) {
        Change<&CunDang::list_HeroSave>();
        Change<&CunDang::currUserObj>();
        OpenWaringForm_main(Blue("一键补给完成"));
    }
}

void Panel_Main::TryAutoBuJi_ShouDong() {
    TryAutoBuJi();
    DoneXinShouZhiYin(9);
}

void Panel_Main::DoBuChongKu(int kuType, const std::string& currYouXianJi, bool bol_isWaring) {
    const Reserve& reserve = ReserveOf(kuType);
    const auto refuse = [&](const std::string& why) {
        if (bol_isWaring) OpenWaringForm_main(why);
    };
    const int most = reserve.most();
    int& pool = (*currCunDang.currUserObj).*reserve.points;
    if (pool >= most) return refuse("当前库存已满，不需要补充！");

    std::vector<Ref<Goods>> supplies;
    for (const auto& goods : currCunDang.list_goods_baoguo)
        if (Fits(kuType, *goods)) supplies.push_back(goods);
    std::ranges::stable_sort(supplies, {}, [&](const Ref<Goods>& goods) {
        const int worth = kuType == 0 ? goods->GObj_base->GLevel : goods->GPinZhi;
        return currYouXianJi == "低品质优先" ? worth : -worth;
    });

    int total = 0;
    OrderedMap<int> used;
    std::string lines;
    for (const auto& goods : supplies) {
        if (pool + total >= most) break;
        const int value = GoodsManager::GetXiaoGuoValueByGObj_base(*goods->GObj_base);
        const int count = value > 0 ? std::min(goods->GCount, (most - pool - total) / value) : 0;
        if (count > 0) used[goods->GId] = count;
        total += count * value;
        lines += Str("\n消耗 ", GoodsManager::GetGoodsShowName(*goods), " × ", Red(count));
    }
    if (total < 1) return refuse(Str("当前无法补充", reserve.name, "！"));

    GoodsManager::DelGoodsDicList(used);
    AudioManager::PlayYinXiao(YinXiao::恢复轻);
    pool += total;
    Change<&CunDang::currUserObj>();
    if (bol_isWaring) OpenMessageForm_duan(Str("本次共补充", reserve.name, " × ", Blue(total), lines), "补充结果");
}

void Panel_Main::TryAutoBuJiKu() {
    for (int kuType = 0; kuType < int(std::size(kReserves)); ++kuType)
        if ((*currCunDang.currUserObj).*ReserveOf(kuType).points < ReserveOf(kuType).worthFilling)
            DoBuChongKu(kuType, "低品质优先", false);
}
