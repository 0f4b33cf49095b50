#include "ui/panels/heroes/Panel_HeroList.h"

#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserManager.h"
#include "game/skills/SkillLists.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/cells/one_heroShow_prefab.h"
#include "ui/panels/captives/Panel_FuLuShouRongSuo.h"
#include "ui/panels/heroes/Panel_HeroFangAn.h"

namespace {

const Register<Panel_HeroList> registered;

using Save = Ref<Hero_save>;

constexpr const char *kLocked = "锁定优先", *kPlaced = "上阵优先", *kRank = "品阶优先";

bool IsPlaced(const Hero_save& hObj) { return FireFangAnManager::CheckHeroIsInCurrFangAn(hObj.HId); }

}  // namespace

void Panel_HeroList::LoadHeroList() {
    LoadFilters();
    pages.then = [this](const List<Save>& listed) {
        text_order->SetText(currOrderWay);
        text_fanwei->SetText(isOnlyCurrFangAn ? "当前队伍" : "全部随从");
        const size_t all = currCunDang.list_HeroSave.size();
        text_showHeroCount->SetText(Str("数量：", Blue(all), " / ", Moss(HeroManager::GetMaxHeroCount())));
        text_showCount->SetText(Str("当前：", Blue(listed.size()), "\n总数：", Blue(all)));
    };
    pages.Load([] { return currCunDang.list_HeroSave; }, "Prefabs/Main/one_heroShow_prefab",
               [this](Object& cell, const Save& hObj) {
                   cell.Get<one_heroShow_prefab>().LoadHeroShow(hObj);
                   MyOnClick(cell, [this, hObj] { OpenHero(hObj); });
               });
    LoadZhanWeiShow();
    MyOnClick(*btn_lingdaoli, [this] { Open<Panel_FuLuShouRongSuo>().LoadFuLuShouRongSuo(); });
    MyOnClick(*btn_fangAn, [this] { Open<Panel_HeroFangAn>().LoadHeroFangAn([this] { LoadHeroList(); }); });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_shuoming); });
    DoOpenXinShouShuoMingForm(*tran_shuoming, "随从列表");
}

// --- The list ---

void Panel_HeroList::LoadFilters() {
    currOrderWay = kLocked;
    isOnlyCurrFangAn = false;
    pages.Filter(*class_sort, HeroManager::GetHeroSortNameAll(true),
                 [](const Save& hObj, const Text& race) { return race == hObj->HSort; });
    pages.Filter(*class_zhiye, HeroManager::GetHeroZhiYeAll(true),
                 [](const Save& hObj, const Text& zhiYe) { return zhiYe == hObj->HZhiYe; });
    pages.only = [this](const Save& hObj) { return !isOnlyCurrFangAn || IsPlaced(*hObj); };
    pages.before = [this](const Save& one, const Save& other) { return IsBefore(*one, *other); };
    MyOnClick(*btn_order, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        currOrderWay = currOrderWay == kLocked ? kPlaced : currOrderWay == kPlaced ? kRank : kLocked;
        pages.Show();
    });
    MyOnClick(*btn_fanwei, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        isOnlyCurrFangAn = !isOnlyCurrFangAn;
        pages.Show();
    });
}

bool Panel_HeroList::IsBefore(const Hero_save& one, const Hero_save& other) const {
    if (currOrderWay == kLocked) return one.HIsLock > other.HIsLock;
    if (currOrderWay == kPlaced) return IsPlaced(one) && !IsPlaced(other);
    return one.HPinJie > other.HPinJie;
}

void Panel_HeroList::LoadCompany() {
    pages.Show(kSamePage);
    LoadZhanWeiShow();
}

// --- The party ---

void Panel_HeroList::LoadZhanWeiShow() {
    class_zhanwei->LoadZhanWei([this](const Save& hObj) { OpenToken(hObj); });
    LoadLingDaoLiShow();
    LoadZhuanYeShow();
}

void Panel_HeroList::LoadLingDaoLiShow() {
    const int used = UserManager::GetTotLingDaoLi(), most = UserManager::GetMaxLingDaoLi();
    const auto& captives = currCunDang.currFuLuSetModel;
    text_lingdaoli->SetText(Str("领导力：", Tinted(used > most ? "red" : "blue", used), "/", Olive(most),
                                "\n收容俘虏：", Tinted("#8600FF", captives ? captives->list_fulu.size() : 0), " / ",
                                Moss(UserManager::GetMaxFuLuCount())));
    text_fangAn->SetText(Str("当前：", Brown(currCunDang.currUserObj->UFangAnName)));
}

void Panel_HeroList::LoadZhuanYeShow() {
    List<Text> trades;
    std::string summary = "队伍中专业技能信息如下：";
    for (const auto& hObj : HeroManager::GetHeroSaveListCurrFangAn()) {
        if (hObj->HZhuanYe.empty()) continue;
        if (!trades.Contains(hObj->HZhuanYe)) trades.push_back(hObj->HZhuanYe);
        summary += Str("\n", Purple(hObj->HZhuanYe), "：", Blue(hObj->HLevel), "      ",
                       HeroManager::GetHeroShowName(*hObj, true));
    }
    FillList(*tran_content_zhuanye, "Prefabs/Main/one_zhuanyeimg_prefab", trades, [](Object& cell, const Text& trade) {
        SetImageShow(cell.Get<Image>(), SkillManager::GetZhuanYeImgNoByName(trade));
    });
    tran_wuZhuanYe->SetActive(trades.empty());
    MyOnClick(*btn_zhuanye, [this, summary] { OpenMessageForm_long(summary, "专业技能信息"); });
}
