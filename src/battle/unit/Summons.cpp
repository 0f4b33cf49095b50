// Who is summoned, how strong, and where it enters.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/Roles.h"
#include "battle/ZhaoHuan.h"
#include "catalogues/Hero_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "game/heroes/FireModelManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/heroes/HeroSkills.h"
#include "game/heroes/ZiZhi.h"
#include "game/skills/SkillLists.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/TanSuo.h"

namespace {

using ZhuDong = Skill_ZhuDong;

Ref<Hero_base> CreateTemplate(std::string_view model) { return Hero_BaseManager::CreateHero_BaseByXiuZheng(model); }

int GetZhaoHuanLevelBySkillLevel(int level) { return level <= 10 ? 6 * level : level + 50; }

void AddEntry(std::string& list, std::string_view name, int level) {
    list += Str(list.empty() ? "" : ",", name, "_", level);
}

// "潜行蝎_异界潜伏者_20,工蝎_异界搬运者_80": model, name, chance, and a face if it has one of its own.
struct Entry {
    Text model, name, face;
};
std::optional<Entry> Choose(std::string_view zhaoHuanStr) {
    int sum = 0;
    for (const Text& entry : MyTool::GetStringListByStr(zhaoHuanStr)) {
        const auto fields = MyTool::GetStringListByStr(entry, false, '_');
        const int chance = fields.size() < 3 ? 0 : MyTool::TryConvertToInt(fields[2]);
        if (chance < 1) continue;
        sum += chance;
        if (Roll() <= sum) return Entry{fields[0], fields[1], fields.size() > 3 ? fields[3] : Text()};
    }
    return std::nullopt;
}

// One call: what its summons have in common.
class ZhaoHuan {
public:
    ZhaoHuan(Unit& me, const SKill_ZhaoHuan& wish, int count, const ZhuDong* skill, bool isFixCount)
        : me(me), wish(wish), skill(skill), count(count), isFixCount(isFixCount) {}

    void Do() {
        const auto first = CreateTemplate(wish.ZZhaoHuanStr.substr(0, wish.ZZhaoHuanStr.find('_')));
        if (!first) return Log::Error(Str("根据召唤字符串《", wish.ZZhaoHuanStr, "》解析基础英雄对象失败"));
        if (!me.CheckNeiZhiCD("召唤分身")) me.SetNeiZhiCD("召唤分身", 0.5f);
        SetRankAndCount(*first);
        SetStrength(*first);
        SetBeiDong(*first);
        for (int i = 0; i < count; ++i)
            if (!SummonOne()) return;
        if (wish.ZShiChang_daochang > 0)
            me.fire.view.Notice(me.side, Str("有一波数量为 ", Blue(count), " 的援军即将到场"));
        DoEMoZhiBian();
    }

    int came = 0;

private:
    void SetRankAndCount(const Hero_base& first) {
        pinJie = wish.ZPinJie == 0 ? me.GetZhaoHuanPinJie() : wish.ZPinJie;
        if (me[B::培养异兽] > 0) ++pinJie;
        if (me[B::众生平等·套] > 0) pinJie = std::max(pinJie, me.PinJie());
        if (me[B::天工造物·套] > 0) wish.ZCount_DieJia = 10;
        if (isFixCount) return;
        if (me[B::兽群·套] > 0 && first.HSort == ZhongZu::野兽) AddOne();
        if (me[B::沟通恶魔·套] > 0 && first.HSort == ZhongZu::恶魔) AddOne();
        if (me[B::飞鱼炸弹·套] > 0 && first.HSort == ZhongZu::鱼人 && me.Is(ZhongZu::鱼人)) AddOne();
    }
    void AddOne() {
        ++count;
        ++wish.ZCount_DieJia;
    }

    void SetStrength(const Hero_base& first) {
        const int own = me.Level();
        level = own;
        skillLevel = own / 10;
        if (skill) {
            const auto& ofSkill = skill->SZhaoHuanObj;
            level = std::max(GetZhaoHuanLevelBySkillLevel(skill->SLevel), own) + (ofSkill ? ofSkill->ZLevel_ewai : 0);
            skillLevel = skill->SLevel;
        }
        const bool isXiaoGui = first.HName_model.find("小鬼") != std::string::npos;
        const float xiaoGui = isXiaoGui ? std::max(me[B::天赋·强化小鬼], 0.f) : 0;
        xue = me[B::召唤生命增幅] + me[B::新兵号令] + xiaoGui;
        gong = me[B::召唤攻击增幅] + me[B::新兵号令];
        fang = me[B::召唤防御增幅];
        ziZhi = {me[B::召唤生命加持] / 100 + wish.ZZiZhi_ewai_xue, wish.ZZiZhi_ewai_lan,
                 (me[B::召唤攻击加持] + xiaoGui) / 100 + wish.ZZiZhi_ewai_gong,
                 me[B::召唤防御加持] / 100 + wish.ZZiZhi_ewai_fang};
        if (const float moDian = me[B::副手·魔典]; moDian > 0)
            for (float& each : ziZhi) each += moDian / 100;
    }

    void SetBeiDong(const Hero_base& first) {
        for (const auto& [own, given] :
             {std::pair(B::召唤主动增幅, B::主动技能增幅), {B::召唤被动增幅, B::被动技能增幅}})
            if (me[own] > 0) AddEntry(beiDong, NameOf(given), Round(me[own]));
        const auto variant = [&](BeiDong name) { return Unit::GetSkillZengQiangValueBySName(skill, name); };
        const std::string_view skillName = skill ? std::string_view(skill->SName) : "";
        if (skillName == Z::召唤小鬼) {
            if (variant(B::召唤小鬼·奴役) > 0) AddEntry(beiDong, NameOf(B::死士), skillLevel);
            if (variant(B::召唤小鬼·解体) > 0) AddEntry(beiDong, NameOf(B::血爆), skillLevel);
            if (Passes(variant(B::召唤小鬼·恶魔支配)) && !isFixCount) AddOne();
        }
        if (first.HSort == ZhongZu::野兽 && me[B::兽心·套] > 0) AddEntry(beiDong, NameOf(B::生命之力), skillLevel);
        if (skillName == Z::灼热图腾)
            for (const auto& [own, given] : {std::pair(B::灼热图腾·冰封武器, B::冰封武器),
                                             {B::灼热图腾·火舌武器, B::火舌武器},
                                             {B::灼热图腾·风怒武器, B::风怒武器},
                                             {B::灼热图腾·石化武器, B::石化武器},
                                             {B::灼热图腾·闪电武器, B::闪电武器}})
                if (Passes(variant(own))) AddEntry(beiDong, NameOf(given), skillLevel);
    }

    // False: the whole call ends.
    bool SummonOne() {
        auto entry = Choose(wish.ZZhaoHuanStr);
        if (!entry) return true;
        if (entry->model == "小鬼" && me.GetGongGongBeiDongValueBySkillName(B::烈焰小鬼) > 0)
            entry->model = entry->name = "烈焰小鬼";
        if (me.CheckIsZhaoHuanWu() && entry->model == me.Model()) return true;  // one called by another calls no third
        const auto hero = CreateHero(*entry);
        if (!hero) return true;
        ZhaoHuanWu summon{
            .me = me, .wish = wish, .skill = skill, .hero = *hero, .xue = xue, .gong = gong, .fang = fang};
        summon.YingYongBeiDong();
        if (summon.TryRongRu()) return false;
        came += Enter(CreateModel(hero));
        return true;
    }

    Ref<Hero> CreateHero(const Entry& entry) {
        const auto base = CreateTemplate(entry.model);
        if (!base) return nullptr;
        const TanSuo& run = me.fire.run;
        const auto& races = run.TFuBenZhongZuList;  // others are rare there
        if (!races.empty() && !races.Contains(base->HSort) && Roll() <= run.TPaiChuYiJiGaiLv) return nullptr;
        std::string own = beiDong;
        if (entry.model == "树人" && me[B::剧毒之种·套] > 0)
            AddEntry(own, NameOf(B::毒爆), HeroManager::GetCurrSkillLevelBySuiJi(level, base->HXueMai));
        if (const Unit* holder = base->HSort == ZhongZu::鱼人 ? JueWei() : nullptr)
            pinJie = std::max(pinJie, holder->PinJie());
        const auto hero = HeroManager::CreateHeroObjByHeroBase(
            {.hObj_base = base,
             .hName = entry.name,
             .hPinJie = pinJie,
             .hLevel = level,
             .zizhi = {base->HZiZhi_xue_max, base->HZiZhi_lan_max, base->HZiZhi_gong_max, base->HZiZhi_fang_max},
             .zizhi_ewai = ziZhi,
             .skillStr_beidong = own,
             .isSuiJiSkill = true});
        static const auto without = SkillManager::GetSkillListWithOutZhaoHuan();
        std::erase_if(hero->HSkillList_BeiDong, [](const auto& skill) { return without.Contains(skill->SName); });
        if (!entry.face.empty()) hero->HImg_face = entry.face;
        HeroManager::Weaken(*hero, me.hero->HXue_share, me.hero->HGong_share);
        return hero;
    }
    const Unit* JueWei() const { return me.fire.sides.GetTeShuLeiObj(B::爵位共享, me.side); }

    Ref<FireModel> CreateModel(const Ref<Hero>& hero) const {
        const auto model = FireModelManager::CreateFireModelByHObj(hero, NameOf(me.side), true);
        model->HShiChang_cunhuo = float(wish.ZShiChang_chixu);
        model->HColNum = me.column;
        model->HRowNum = me.side == Side::敌 ? 5 - hero->HZhanWei : hero->HZhanWei + 4;
        // Summons of summons belong to the first of the line.
        if (hero->HName_model != roles::kEMoLingZhu)
            model->HFromHeroId = me.owner ? me.fire.board.HIdOf(me.owner) : me.HId();
        return model;
    }

    // False: there is no room for it, neither on the board nor among those who wait.
    bool Enter(const Ref<FireModel>& model) {
        Fire& fire = me.fire;
        if (wish.ZShiChang_daochang >= 1) return fire.yuanBing.AddOneYuanBing(model, wish.ZShiChang_daochang);
        const Unit* owner = fire.board.Getone_hero_prefabById(model->HFromHeroId);
        if (owner && !(model->HObj->HSort == ZhongZu::鱼人 && JueWei())) MakeRoom(*owner, model->HObj->HName);
        Unit* summon = fire.board.CreateOne_hero_PrefabByZhaoHuan(*model);
        if (!summon) return fire.yuanBing.AddOneYuanBing(model, 0);
        if (summon->model[B::护主] > 0) me.counters.bol_hashuzhuchongwu = true;
        summon->DoKaiZhanEvent();
        fire.view.Frames(*summon, 3);
        return true;
    }

    // An owner keeps so many of a name, as long as it stands; then the one goes that would go first.
    void MakeRoom(const Unit& owner, std::string_view name) {
        const Units summons = owner.GetZhaoHuanWuList(name, true);
        if (summons.empty() || int(summons.size()) < wish.ZCount_DieJia) return;
        const auto left = [](const Unit* unit) { return unit->HShiChang_cunhuo - unit->HShiChang_cunhuo_curr; };
        (*std::ranges::min_element(summons, {}, left))->DoXiaoWang(&me, "召唤溢出");
    }

    void DoEMoZhiBian() {
        if (me[B::恶魔之鞭] <= 0 || me.CheckNeiZhiCD(B::恶魔之鞭)) return;
        const Units targets = me.GetClassListByTiaoJian_Di({.pick = Pick::随机});
        if (targets.empty()) return;
        me.SetNeiZhiCD(B::恶魔之鞭, 0.5f);
        const int damage = me.GetJiSuanResult_fa(*targets.front(), School::暗, me[A::暗伤]);
        targets.front()->AddXue(-damage, {.name = NameOf(B::恶魔之鞭), .school = School::暗, .from = me.id});
    }

    Unit& me;
    SKill_ZhaoHuan wish;
    const ZhuDong* skill;
    int count;
    bool isFixCount;
    int pinJie = 1, level = 1;
    int skillLevel = 0;                 // of the passives that it gives them
    float xue = 0, gong = 0, fang = 0;  // percent more hit points, attack and defence
    HeroManager::ZiZhi ziZhi = {};
    std::string beiDong;
};

}  // namespace

int Unit::DoZhaoHuan(const SKill_ZhaoHuan& wish, int count, const ZhuDong* skill, bool isFixCount) {
    ZhaoHuan call(*this, wish, count, skill, isFixCount);
    call.Do();
    return call.came;
}

void Unit::DoZhaoHuanYuRen() {
    const char* const who = Roll() <= 50 ? "鱼人战士_鱼人战士_100" : "鱼人法师_鱼人法师_100";
    DoZhaoHuan({.ZZhaoHuanStr = who, .ZShiChang_chixu = 35, .ZCount_DieJia = 3});
}

void Unit::DoFuSheng() {
    const bool isAtHome = fire.run.TGuanQiaObj->GName.find(roles::kWangLingCheng) != std::string::npos;
    DoZhaoHuan({.ZZhaoHuanStr = "幽魂_幽魂_30,怨灵_怨灵_30,女妖_女妖_30,构造体_构造体_10", .ZCount_DieJia = 5},
               isAtHome ? 4 : 2);
}
