#include "ui/panels/heroes/Panel_HeroSelect.h"

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/skills/SkillLists.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "ui/framework/cells/one_heroselect_prefab.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {
const Register<Panel_HeroSelect> registered;
constexpr const char* kParty = "当前队伍";
}  // namespace

void Panel_HeroSelect::LoadHeroSelect(const std::function<bool(const Hero_save&)>& fits, Callback callback,
                                      const std::string& none) {
    auto able = List<Ref<Hero_save>>::Empty();
    for (const auto& hObj : currCunDang.list_HeroSave)
        if (fits(*hObj)) able.push_back(hObj);
    LoadHeroSelect(able, std::move(callback), none);
}

void Panel_HeroSelect::LoadHeroSelect(const List<Ref<Hero_save>>& list_hero, Callback callback,
                                      const std::string& none) {
    List<Text> races = HeroManager::GetHeroSortNameAll(true), others = HeroManager::GetHeroZhiYeAll(true);
    races.push_back(kParty);
    MyTool::HeBingList(others, SkillManager::GetZhuanYeListAll(), 100);

    pages.Filter(*btnGroup_zhongzu, races, [](const Ref<Hero_save>& hObj, const Text& race) {
        return race == kParty ? FireFangAnManager::CheckHeroIsInCurrFangAn(hObj->HId) : race == hObj->HSort;
    });
    pages.Filter(*btnGroup_pinjie, {"全部", "1阶", "2阶", "3阶", "4阶", "5阶", "6阶"},
                 [](const Ref<Hero_save>& hObj, const Text& pinJie) { return pinJie == Str(hObj->HPinJie, "阶"); });
    pages.Filter(*btnGroup_other, others, [](const Ref<Hero_save>& hObj, const Text& other) {
        return other == hObj->HZhiYe || other == hObj->HZhuanYe;
    });
    pages.none = none;
    pages.Load(list_hero, "Prefabs/Main/one_heroselect_prefab", [=, this](Object& row, const Ref<Hero_save>& save) {
        const auto hObj = HeroManager::CreateHeroObjByHeroSave(save);
        row.Get<one_heroselect_prefab>().LoadHeroSelectForRecord(
            hObj,
            [=, this](const Ref<Hero>& chosen) {
                callback(chosen);
                Close();
            },
            [=, this] { Open<Panel_HeroMsg>().LoadHeroMsg(hObj); });
    });
}
