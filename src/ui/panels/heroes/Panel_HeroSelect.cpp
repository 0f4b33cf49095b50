#include "ui/panels/heroes/Panel_HeroSelect.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroManager.h"
#include "game/skills/SkillManager.h"
#include "ui/framework/cells/one_heroselect_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {
const auto registered = Register<Panel_HeroSelect>("Panel_HeroSelect");
constexpr const char *kAll = "全部", *kParty = "当前队伍";
}  // namespace

void Panel_HeroSelect::LoadHeroSelect(const List<Ref<Hero>>& list_hero_, Callback callback_) {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    list_hero = list_hero_;
    callback = std::move(callback_);
    currSortName = currPinJie = currOther = kAll;

    HeroManager& heroes = HeroManager::GetInstrance();
    List<Text> races = heroes.GetHeroSortNameAll(true), others = heroes.GetHeroZhiYeAll(true);
    races.push_back(kParty);
    MyTool::HeBingList(others, SkillManager::GetInstrance().GetZhuanYeListAll(), 100);
    const auto load = [this](comButton_withSelect& button, const List<Text>& menu, std::string& filter) {
        button.LoadButtonGroup(
            menu,
            [this, &filter](const std::string& value) {
                AudioManager::PlayYinXiao(YinXiao::翻书重);
                filter = value;
                LoadHeroListShow();
            },
            kAll);
    };
    load(*btnGroup_zhongzu, races, currSortName);
    load(*btnGroup_pinjie, {kAll, "1阶", "2阶", "3阶", "4阶", "5阶", "6阶"}, currPinJie);
    load(*btnGroup_other, others, currOther);
    LoadHeroListShow();
}

void Panel_HeroSelect::LoadHeroListShow() {
    const int pinJie = MyTool::TryConvertToInt(currPinJie.substr(0, 1));  // "3阶"
    List<Ref<Hero>> fitting;
    for (const auto& hObj : list_hero) {
        const bool isOfSort =
            currSortName == kAll || currSortName == hObj->HSort ||
            (currSortName == kParty && FireFangAnManager::GetInstrance().CheckHeroIsInCurrFangAn(hObj->HId));
        if (isOfSort && (pinJie == 0 || hObj->HPinJie == pinJie) &&
            (currOther == kAll || currOther == hObj->HZhiYe || currOther == hObj->HZhuanYe))
            fitting.push_back(hObj);
    }
    class_fenye->LoadFenYeMessage<Ref<Hero>>(
        fitting, [this](const List<Ref<Hero>>& page) { LoadPage(page); }, true);
}

void Panel_HeroSelect::LoadPage(const List<Ref<Hero>>& page) {
    FillList(*tran_content, "Prefabs/Main/one_heroselect_prefab", page, [this](Object& row, const Ref<Hero>& hObj) {
        row.SetActive(true);
        row.Get<one_heroselect_prefab>().LoadHeroSelectForRecord(
            hObj,
            [this](const Ref<Hero>& chosen) {
                callback(chosen);
                Close();
            },
            [this, hObj] { Open<Panel_HeroMsg>().LoadHeroMsg(hObj); });
    });
}
