#include "digests/Battles.h"

#include <algorithm>
#include <cstdio>

#include "battle/Fire.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "game/heroes/HeroBuild.h"
#include "game/skills/SkillJiaCheng.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "model/TanSuo.h"
#include "model/ZhiYe.h"

namespace {

constexpr int kSeconds = 20;

// The same for all, whatever becomes of the models in content/.
constexpr HShuXing kShuXing = {.HXue = 140,
                               .HXue_add = 3,
                               .HDun = 20,
                               .HDun_add = 1,
                               .HLan = 100,
                               .HLan_add = 4,
                               .HGong_wu = 30,
                               .HGong_ziran = 30,
                               .HGong_huo = 30,
                               .HGong_bing = 30,
                               .HGong_ao = 30,
                               .HGong_an = 30,
                               .HGong_shensheng = 30,
                               .HHuJia = 20,
                               .HFang_ziran = 10,
                               .HFang_bing = 10,
                               .HFang_huo = 10,
                               .HFang_ao = 10,
                               .HFang_an = 10,
                               .HSuDu = 2,
                               .HMingZhong = 95,
                               .HJingZhun = 5,
                               .HBaoJi = 15,
                               .HFanJi = 10,
                               .HZhuiJi = 10,
                               .HGeDang = 10,
                               .HGeDang_fa = 10,
                               .HShanBi = 10};

struct Words {
    std::string zhiYe = "战士", weapon, active, passive, aids;
    int xue = 100, count = 1;
    bool isPet = false;

    void AddPassive(std::string_view name) {
        const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
        std::string& to = skill && skill->SType == "技能辅助" ? aids : passive;
        for (int piece = 0; piece < (name.ends_with("·套") ? 3 : 1); ++piece) to += Str(name, "_10,");
    }
    void Add(std::string_view word) {
        if (zhiye::Find(word)) zhiYe = word;
        else if (word.ends_with("%")) xue = MyTool::TryConvertToInt(word.substr(0, word.size() - 1));
        else if (word.starts_with("x")) count = MyTool::TryConvertToInt(word.substr(1));
        else if (word == "宠物") isPet = true;
        else if (word.find('_') != word.npos) passive += Str(word, ",");  // with a text that it needs
        else if (Skill_BaseManager::CreateSkill_ZhuDongByName(word, 1)) active += Str(word, "_10,");
        else if (BeiDongOf(word) != BeiDong::无) AddPassive(word);
        else weapon = word;
    }
};

Ref<Hero> CreateUnit(const Text& text, const Battle* of, int& count) {
    Words words;
    const auto list = MyTool::GetStringListByStr(text, false, ' ');
    if (of && !of->name.empty() && text.find(of->name) == text.npos) {
        if (of->isActive) words.active = Str(of->name, "_10,");
        else words.AddPassive(of->name);
    }
    for (size_t i = 1; i < list.size(); ++i) words.Add(list[i]);
    count = words.count;

    const auto hero =
        HeroManager::CreateHeroObjByHeroBase({.hObj_base = New<Hero_base>({.HXueMai = 3,
                                                                           .HSort = list[0],
                                                                           .HZhiYe = words.zhiYe,
                                                                           .HName_model = list[0],
                                                                           .HZhanWei = 1,
                                                                           .HLingDaoLi = 15,
                                                                           .HShuXingObj = New(kShuXing),
                                                                           .HSkill_ZhuDongStr = words.active,
                                                                           .HSkill_BeiDoneStr = words.passive}),
                                              .hName = list[0],
                                              .hPinJie = 3,
                                              .hLevel = 30});
    if (!words.aids.empty())
        for (auto& skill : hero->HSkillList_ZhuDong)
            skill = SkillManager::YingYongSkillBeiDongJiaCheng(
                SkillManager::CreateSkill_SkillZhuDongByNameStr(Str(skill->SName, "_10"), words.aids),
                hero->HSkillList_BeiDong, words.zhiYe);
    if (!words.weapon.empty())
        hero->HZhuangBeiList.push_back(
            New<Goods>({.GObj_base = New<Goods_Base>({.GSort = "武器", .GType = words.weapon})}));
    if (words.isPet) hero->HGuaiWuType = -1;
    hero->HIsGuYongBing = 1;  // who isn't loses the skills of bosses
    hero->HPrecent_xue = words.xue;
    hero->HPrecent_lan = hero->HJingLi = 100;
    return hero;
}

List<Ref<Hero>> CreateSide(const std::string& units, const Battle* of) {
    auto list = List<Ref<Hero>>::Empty();
    for (const Text& unit : MyTool::GetStringListByStr(units)) {
        int count = 1;
        for (int i = 0; i < count; ++i) list.push_back(CreateUnit(unit, list.empty() ? of : nullptr, count));
    }
    for (const auto& each : list)
        if (each->HGuaiWuType == -1) { list[0]->HChongWuId = each->HId; }
    return list;
}

class Digest {
public:
    void Add(int64_t number) { digest = (digest ^ uint64_t(number)) * 1099511628211u; }
    void Add(float number) { Add(int64_t(Round(number * 100))); }
    void Add(const Fire& fire) {
        for (const Unit* unit : fire.board.All()) {
            Add(unit->HShiChang_cunhuo);
            for (const auto& each : shuxing::kAll)
                if (each.inBattle) Add(int64_t((*unit)[*each.inBattle]));
            for (const auto& state : unit->states) {
                Add(int64_t(state->StateType));
                Add(state->StateVal);
                Add(state->StateSeconds_curr);
            }
            for (const auto& skill : unit->Skills()) Add(skill->STime_CD_curr);
        }
    }
    std::string Text() const {
        char text[9];
        std::snprintf(text, sizeof text, "%08x", unsigned(digest ^ digest >> 32));
        return text;
    }

private:
    uint64_t digest = 14695981039346656037u;
};

}  // namespace

std::string Fight(const Battle& battle) {
    Random dice;
    dice.SetSeed(1);
    const Random::Instead draws(dice);
    const auto run = New<TanSuo>({.TGuanQiaObj = New<GuanQia>({.GType = "PK", .GName = "比武", .GLevel = 30}),
                                  .THeroList_wo = CreateSide(battle.own, &battle),
                                  .THeroList_di = CreateSide(battle.enemies, nullptr),
                                  .TFireLogObj = New<TanSuo::FireLog>(),
                                  .TSuDu_curr = 4});
    if (battle.name.starts_with("副本·")) run->TDicList_Msg[battle.name] = "30";
    currCunDang.currTanSuoObj = run;
    FireView nobody;
    Fire fire(*run, 1, nobody);
    Digest digest;
    for (int second = 0; fire.Tick() == Fire::Result::Fighting && second < kSeconds;) {
        digest.Add(int64_t(fire.Digest()));
        if (fire.currTotFireTime == second) continue;
        second = fire.currTotFireTime;
        digest.Add(fire);
        Unit* me = fire.board.Getone_hero_prefabById(run->THeroList_wo[0]->HId);
        if (!me) continue;
        fire.Do([&] {
            me->AddXiaoHaoByAuto(100);
            if (battle.isActive && second % 5 == 2) me->TryDoGongJi_SKill_ForOtherByName(battle.name, 10);
        });
    }
    digest.Add(fire);
    return digest.Text();
}
