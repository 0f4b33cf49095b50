#include "ui/panels/captives/Panel_XiYouList.h"

#include "core/Joined.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroXiYou.h"
#include "game/world/MapManager.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Skill.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"

namespace {

const Register<Panel_XiYouList> registered;

// The same each time it is shown: its skills are drawn.
Ref<Hero> Sample(const HXiYouModel& rare) {
    Random dice;
    dice.SetSeed(1);
    const Random::Instead same(dice);
    return HeroManager::CreateHeroObjByXiYou(rare, 1, 1);
}

template <class Skills>
std::string Names(const Skills& skills) {
    return Joined(skills, "、", [](const auto& skill) { return skill->SName; });
}

}  // namespace

void Panel_XiYouList::LoadXiYouList() {
    List<Text> maps = MapManager::GetMapNameListAll();
    maps.insert(maps.begin(), "全部");
    pages.Filter(*class_map, maps, [](const Ref<HXiYouModel>& rare, const Text& map) {
        return MapManager::MapOf(rare->XQuYuName) == map;
    });
    pages.none = "还没有打败过稀有怪物";
    pages.Load(HeroManager::CreateXiYouListYiZhi, "Prefabs/Main/one_hero_xiyou_prefab",
               [this](Object& row, const Ref<HXiYouModel>& rare) {
                   const auto hero = Sample(*rare);
                   row.SetName(rare->XHeroName);
                   row.Get<Image>("Image_quyu").SetPicture("img_background/" + rare->XQuYuName);
                   row.Get<Image>("Image_hero").SetPicture("Hero_Face/" + hero->HImg_face);
                   row.Get<Label>("Image/comText").SetText(rare->XQuYuName);
                   row.Get<Label>("comText").SetText(Str("<size=68>", HeroManager::GetHeroShowName(*hero, true),
                                                         "</size>\n主动：", Indigo(Names(hero->HSkillList_ZhuDong)),
                                                         "\n被动：", Navy(Names(hero->HSkillList_BeiDong)), "\n军团：",
                                                         Navy(Names(hero->HSkillList_JunTuan))));
                   MyOnClick(row, [this, hero] { Open<Panel_HeroMsg>().LoadHeroMsg(hero); });
               });
}
