#include "catalogues/HeroCheck.h"

#include <algorithm>
#include <cmath>
#include <functional>
#include <map>
#include <ranges>
#include <set>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuYongBingCatalogue.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/WorkTables.h"
#include "core/MyTool.h"
#include "model/GuanQia.h"
#include "model/Hero_base.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

std::vector<std::string_view> Keys(std::string_view table) {
    const auto& all = TableBase::All();
    return (*std::ranges::find(all, table, &TableBase::Name))->Keys();
}

// "#夹击_3": 夹击
std::string SkillOf(std::string_view entry) {
    if (entry.starts_with('#')) entry.remove_prefix(1);
    return std::string(entry.substr(0, entry.find('_')));
}

// Whoever it calls would call the next one, and so on.
bool CallsItsLike(const Hero_base& model) {
    for (const Text& entry : MyTool::GetStringListByStr(model.HSkill_ZhuDongStr)) {
        const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(SkillOf(entry), 1);
        if (!skill->SZhaoHuanObj) continue;
        for (const Text& called : MyTool::GetStringListByStr(skill->SZhaoHuanObj->ZZhaoHuanStr))
            if (called.substr(0, called.find('_')) == model.HName_model) return true;
    }
    return false;
}

// Who is met somewhere in the world, and what skills they have or can wear.
class Met {
public:
    Met() {
        for (const MonsterRow& row : tables::camps.Rows())
            for (const Text& model : MyTool::GetStringListByStr(row.models)) AddModel(model);
        for (const WorkRow& row : tables::works.Rows())
            if (row.kind == "清剿")
                for (const WorkNeed& need : ReadNeeds(row.needs))
                    AddModel(need.source.substr(0, need.source.find('=')));
        for (const std::string_view side : {"联盟", "部落"})
            for (const std::string_view model : GuYongBingCatalogue::YouMing(side)) AddModel(model);
        for (const std::string_view name : Keys("encounters")) {
            const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(name, 0);
            AddContracts(guanQia->GuanQiaDiaoLuoList);
            for (const auto& wave : guanQia->GRecordList) {
                AddContracts(wave->GDiaoLuoList);
                for (const auto& enemy : wave->RGuaiWuFenBuList) AddEnemy(*enemy);
            }
        }
        for (const std::string_view name : Keys("special_drops"))
            AddContracts(GuanQiaCatalogue::CreateDiaoLuoList(name));
        for (const std::string_view no : {"1", "6", "7"}) AddCompanion(no);  // gifts to new players
        for (const std::string_view name : Keys("protagonists")) AddModel(name);
        for (const std::string_view name : {"魅魔", "讲台之魂", "按摩机器人", "疗伤机器人", "战斗机器人", "爆炸陷阱",
                                            "献祭陷阱", "毒蛇陷阱", "火儿3"})
            AddModel(name);  // who comes when rules call
        for (const std::string_view name : Keys("active")) {
            const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, 1);
            if (!skill->SZhaoHuanObj) continue;
            for (const Text& unit : MyTool::GetStringListByStr(skill->SZhaoHuanObj->ZZhaoHuanStr))
                AddModel(std::string_view(unit).substr(0, unit.find('_')));
        }
        for (const ZhuangBeiTeShu& piece : Goods_BaseManager::GetZhuangBeiTeShuAll()) AddSkills(piece.ciZhui);
    }

    bool HasModel(std::string_view name) const { return models.contains(name); }
    bool HasSkill(std::string_view name) const { return skills.contains(name); }
    bool HasCompanion(std::string_view no) const { return companions.contains(no); }

private:
    void AddSkills(std::string_view pool) {
        for (const Text& entry : MyTool::GetStringListByStr(pool)) skills.insert(SkillOf(entry));
    }
    void AddModel(std::string_view name) {
        if (!models.insert(std::string(name)).second) return;
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
        models.insert(std::string(model->HName_model_chushi));
        AddSkills(model->HSkill_ZhuDongStr);
        AddSkills(model->HSkill_BeiDoneStr);
        AddSkills(model->HSkill_JunTuanStr);
    }
    void AddEnemy(const HeroFenBuModel& enemy) {
        AddModel(enemy.HName_Base);
        for (const Text& pool : {enemy.HSkillNameStr_ZhuDong, enemy.HSkillNameStr_BeiDong, enemy.HSkillZhuDong_one,
                                 enemy.HSkillZhuDong_two, enemy.HSkillZhuDong_three})
            AddSkills(pool);
    }
    void AddContracts(const List<Ref<DiaoLuoModel>>& drops) {
        constexpr std::string_view kContract = "生命契约_";
        for (const auto& drop : drops)
            if (drop->DName.starts_with(kContract)) AddCompanion(drop->DName.substr(kContract.size()));
    }
    void AddCompanion(std::string_view no) {
        const HeroNo* companion = Hero_BaseManager::GetHeroNo(no);
        if (!companion) return;
        companions.insert(companion->no);
        AddModel(companion->model);
        AddSkills(companion->zhuDongStr);
        AddSkills(companion->beiDongStr);
        AddSkills(companion->junTuanStr);
    }

    std::set<std::string, std::less<>> models, skills;
    std::set<std::string_view> companions;  // by their first number
};

// Not for heroes: dummies, what spells turn them into, and what rules give to strong enemies.
constexpr std::string_view kNotForHeroes[] = {"训练假人", "测试模型", "小动物",   "永恒不灭",
                                              "不灭金身", "死物",     "军团之威", "首领之威"};

// Whoever stands against the player can be won over. Who costs something to lead costs not much less than others of the
// same blood who fight as well.
class Prices {
public:
    void Add(const Hero_base& model) {
        if (model.HLingDaoLi < 1) return;
        const shuxing::S& block = *model.HShuXingObj;
        const int attack = std::ranges::max(shuxing::kGong | std::views::transform([&](auto f) { return block.*f; }));
        const float worth = std::sqrt(float(block.HXue) * model.HZiZhi_xue_max * float(attack) * model.HZiZhi_gong_max);
        byXueMai[model.HXueMai].push_back({worth / float(model.HLingDaoLi), model.HName_model});
    }
    std::vector<Text> TooCheap() {
        std::vector<Text> names;
        for (auto& [xueMai, models] : byXueMai) {
            std::ranges::sort(models);
            for (const auto& [worth, name] : models)
                if (worth > 2 * models[models.size() / 2].first) names.push_back(name);
        }
        return names;
    }

private:
    std::map<int, std::vector<std::pair<float, Text>>> byXueMai;
};

// Whoever stands against the player has to be able to die.
constexpr std::string_view kNeverDie[] = {"不灭金身", "永恒不灭"};

}  // namespace

void CheckHeroes(TableBase::Faults& faults, Figures& figures) {
    const Met met;
    const auto expect = [&](bool isTrue, std::string_view table, std::string_view name, const char* otherwise) {
        if (!isTrue && std::ranges::find(kNotForHeroes, name) == std::end(kNotForHeroes))
            faults.push_back(Str(TableBase::FileOf(table, name), ": \"", name, "\" ", otherwise));
    };
    for (const std::string_view name : kNeverDie)
        if (met.HasSkill(name)) faults.push_back(Str("content/: 遇得到的角色有", name, "，谁也杀不死他"));
    Prices prices;
    for (const std::string_view name : Keys("heroes")) {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
        figures.Count(model->HSort, "的模型");
        figures.Count("职业是", model->HZhiYe, "的模型");
        figures.Count(model->HXueMai, "级血脉的模型");
        for (const shuxing::ShuXing& each : shuxing::kAll)
            if (each.field && each.In(*model->HShuXingObj) > 0) figures.Count("有", each.name, "的模型");
        if (model->HCanBoPi == 1) figures.Count("能剥皮的模型");
        expect(met.HasModel(name), "heroes", name, "哪儿也遇不到");
        expect(!CallsItsLike(*model), "heroes", name, "召来的还是他自己，没完没了");
        prices.Add(*model);
    }
    for (const Text& name : prices.TooCheap()) expect(false, "heroes", name, "占的领导力不到同血脉的一半");
    constexpr int kMostOfGuests = 20;  // leadership: they cost none, and little gold
    for (const std::string_view side : {"联盟", "部落"})
        for (const std::string_view name : GuYongBingCatalogue::YouMing(side))
            if (Hero_BaseManager::CreateHero_BaseByXiuZheng(name)->HLingDaoLi > kMostOfGuests)
                faults.push_back(Str("content/mercenaries.txt: \"", name, "\" 太强，不能这么便宜地雇到"));
    for (const std::string_view name : GuYongBingCatalogue::WuMing()) {
        const auto isHis = [&](const RaceRow& race) { return name.starts_with(race.name); };
        if (std::ranges::none_of(tables::races.Rows(), isHis))
            faults.push_back(Str("content/mercenaries.txt: \"", name, "\" 不是玩家的种族，画不出他的脸"));
    }
    for (const std::string_view no : Keys("companions")) expect(met.HasCompanion(no), "companions", no, "没有谁送");
    for (const std::string_view table : {"active", "legion"})
        for (const std::string_view name : Keys(table)) expect(met.HasSkill(name), table, name, "没有谁会");
    // Others come by birth, gear or training.
    constexpr std::string_view kOfHeroes[] = {"加成", "光环", "战斗", "特殊"};
    for (const std::string_view name : Keys("passives")) {
        const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
        if (std::ranges::find(kOfHeroes, std::string_view(skill->SType)) != std::end(kOfHeroes))
            expect(met.HasSkill(name), "passives", name, "没有谁会");
    }
}
