#include "game/world/GuanQiaMuBiao.h"

#include <algorithm>

#include "catalogues/GuaiDui.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/heroes/HeroXiYou.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "game/world/MiShiHuanJing.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

using Target = QuYuMuBiao;
using Wave = GuanQiaRecordModel;
using Enemy = HeroFenBuModel;

constexpr std::string_view kXinBing = "新兵试炼", kFangYu = "防御测试";
constexpr int kMostEnemies = 8, kMostWaves = 8;

// Without waves yet.
Ref<GuanQia> CreateFor(const Target& target, int level, int nanDu) {
    return New<GuanQia>({.GId = target.Id,
                         .GType = target.MType,
                         .GQuYuName = target.MQuYuName,
                         .GName = target.MName,
                         .GLevel = level,
                         .GNanDu = nanDu,
                         .GRecordList = List<Ref<Wave>>::Empty(),
                         .GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty()});
}

// From "model_name" or "model_name_portrait".
Ref<Enemy> SlotOf(std::string_view monster, int level, int pinZhi, int count) {
    const List<Text> parts = MyTool::GetStringListByStr(monster, false, '_');
    return New<Enemy>({.HName_Base = parts.at(0),
                       .HName = parts.at(1),
                       .HPinZhi = pinZhi,
                       .HCount = count,
                       .HLevel = level,
                       .HImg_no = parts.size() > 2 ? parts[2] : ""});
}

std::string Mutated(std::string_view name, int nanDu, int chance) {
    const int level = GuanQiaManager::GetBianYiLevelByNanDu(nanDu, chance);
    return level > 0 ? GuanQiaManager::GetBianYiName(name, level) : std::string(name);
}

// --- Camps ---

struct Camp {
    std::string_view region;
    std::vector<GuaiDui> common, rare;

    explicit Camp(const Target& target) : region(target.MQuYuName) {
        for (const Text& text : target.GuaiDuiStrList) {
            const GuaiDui group(text);
            (group.isXiYou ? rare : common).push_back(group);
        }
    }
};

// A model that content/ no longer knows stays at home: null.
Ref<Enemy> DrawEnemy(const std::vector<GuaiDui>& groups, std::string_view region) {
    if (groups.empty()) return {};
    const GuaiDui& group = groups[size_t(MyTool::RollDianOne(0, int(groups.size()) - 1))];
    const std::string_view model = MyTool::RollOneFromList(group.models), name = MyTool::RollOneFromList(group.names);
    if (model.empty() || name.empty() || !Hero_BaseManager::CreateHero_BaseByXiuZheng(model)) return {};
    const MonsterRow* row = FindMonster(name, region);
    const float share = row ? row->share : 1;
    return New<Enemy>({.HName_Base = model,
                       .HName = name,
                       .HCount = 1,
                       .HImg_no = group.portrait,
                       .HXue_share = share,
                       .HGong_share = share});
}

// In encounters below a level nobody is better than green.
int DrawPinZhi(int nanDu, int level, int levelOfGood) {
    const int pinZhi = GuanQiaManager::GetPinZhiByNanDu(nanDu);
    return level < levelOfGood ? std::min(pinZhi, 2) : pinZhi;
}

// More in dangerous regions.
int NanDuOf(const Target& camp) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(camp.MQuYuName);
    return camp.MNanDu + (region ? std::max(-region->QCityLevel, 0) : 0);
}

int WavesOf(int tier) { return std::min(tier + 2, kMostWaves); }
int CountOfWave(int tier, bool isLast) {
    const int base = tier + tier / 2 + isLast, spread = base >= 10 ? 3 : base >= 5 ? 2 : 1;
    const int count = base == 1 ? MyTool::RollDianOne(1, 3) : MyTool::RollDianOne(base - spread, base + spread);
    return std::min(count, kMostEnemies);
}

constexpr int kGreat = 5;  // from this size on a camp has rare ones

// The rare one comes last.
void TryAddXiYou(const Camp& camp, const Target& target, GuanQia& guanQia) {
    const int tier = target.MNanDu_jujidian;
    if (camp.rare.empty() || tier < kGreat || !MyTool::Rolls(tier * 10 + 20)) return;
    const auto enemy = DrawEnemy(camp.rare, camp.region);
    if (!enemy) return;
    constexpr int kHighest = 60;
    const int level = guanQia.GLevel + 1;
    enemy->HName = Mutated(enemy->HName, target.MNanDu, 35);
    enemy->HPinZhi = 4;
    enemy->HLevel = level > kHighest && level <= kHighest + 3 ? kHighest : level;
    enemy->HJiaCheng = float(target.MNanDu + 2);
    enemy->HGuaiWuType = GuaiWu::稀有;
    guanQia.GRecordList.back()->RGuaiWuFenBuList.push_back(enemy);
}

// --- Dungeons ---

Ref<GuanQia> CreateChaoXue(const Target& target) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(GuanQiaManager::kChaoXue, target.MNanDu);
    if (!guanQia) return {};
    guanQia->GName = target.MName;
    guanQia->GNanDu_real = guanQia->GNanDu;
    for (const GuanQiaManager::ChaoXue& each : GuanQiaManager::kChaoXueList)
        if (each.name == target.MName)
            guanQia->GuanQiaDiaoLuoList.push_back(New<DiaoLuoModel>({each.drop, each.chance, 1}));
    return guanQia;
}

Ref<GuanQia> CreateHuanJing(const Target& target) {
    const auto drawn = MiShiHuanJing::Read(target.MDesc);
    return drawn ? GuanQiaManager::CreateGuanQiaByMiShiHuanJing(drawn->yaoSu, drawn->nanDu, drawn->qiangDu) : nullptr;
}

Ref<GuanQia> CreateFuBen(const Target& target) {
    using namespace GuanQiaManager;
    const std::string_view name = target.MName;
    if (name == kLieXi) return CreateGuanQiaByLieXi(target.MQuYuName, target.MDesc, 3, target.MName_base == "幽暗通道");
    if (name == kHuanJing) return CreateHuanJing(target);
    if (name == kXueMai) return CreateXueMaiShiLianFuBenBySuiJi(target.MDesc);
    if (name.ends_with(kFuHua)) return CreateGuanQiaByShenYuanXianJi(name.substr(0, name.find('_')));
    if (name.ends_with(kChaoXue)) return CreateChaoXue(target);
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(target.MName, target.MNanDu - 1);
    if (!guanQia) return {};
    guanQia->GNanDu_real = target.MNanDu;
    if (target.MNanDu > 1) ChuLiGuanQiaBossBianYi(*guanQia);
    return guanQia;
}

}  // namespace

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByMuBiao(const Target& currMuBiao) {
    const std::string_view name = currMuBiao.MName, type = currMuBiao.MType;
    const auto region = Map_BaseManager::CreateQuYuObjByName(currMuBiao.MQuYuName);
    const int level = region && region->QLevel_avg != 0 ? region->QLevel_avg : 60;

    if (name == "训练假人" || name == kFangYu) return CreateGuanQiaByHuoDongJiaRen(currMuBiao);
    if (type == MuBiaoType::聚集点 && name.starts_with(kXinBing))
        return CreateGuanQiaByXinShouShiLian(MyTool::TryConvertToInt(name.substr(kXinBing.size())));
    if (type == MuBiaoType::聚集点) return CreateGuanQiaByJuJiDian(currMuBiao, level);
    if (type == MuBiaoType::遇怪) return CreateGuanQiaByYuGuai(currMuBiao, level);
    if (type == MuBiaoType::任务点_清剿) return GuanQiaCatalogue::CreateGuanQiaByName(name, currMuBiao.MNanDu - 1);
    if (type == MuBiaoType::稀有) return CreateGuanQiaByXiYou_move(currMuBiao);
    return type == MuBiaoType::副本 ? CreateFuBen(currMuBiao) : nullptr;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByHuoDongJiaRen(const Target& currMuBiao) {
    constexpr std::string_view kDummy = "训练假人", kChosen = "选择";
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(kDummy);
    const auto guanQia = CreateFor(currMuBiao, 60, 3);
    guanQia->GType = GuanQiaType::PK;
    guanQia->GName = kShangHaiCeShi;
    Wave& wave = GuanQiaCatalogue::AddWave(*guanQia);
    for (int count = currMuBiao.MDesc == "群伤测试" ? 20 : 1; count > 0; --count)
        wave.RGuaiWuFenBuList.push_back(New<Enemy>({.HName_Base = model->HName_model,
                                                    .HName = kDummy,
                                                    .HPinZhi = 4,
                                                    .HCount = 1,
                                                    .HLevel = currCunDang.currUserObj->ULevel_jindu,
                                                    .HJiaCheng = 4,
                                                    .HSkillNameStr_BeiDong = model->HSkill_BeiDoneStr,
                                                    .HSkillNameStr_ZhuDong = model->HSkill_ZhuDongStr,
                                                    .HSkillNameStr_JunTuan = model->HSkill_JunTuanStr,
                                                    .HImg_no = model->HImg_face,
                                                    .HGuaiWuType = GuaiWu::稀有}));
    if (currMuBiao.MName != kFangYu) return guanQia;

    // It strikes back, with what the player has chosen: "选择火伤".
    Enemy& dummy = *wave.RGuaiWuFenBuList.front();
    dummy.HName = kFangYu;
    dummy.HSkillNameStr_BeiDong = "#永恒不灭";
    constexpr std::pair<std::string_view, std::string_view> kSkills[] = {
        {"物伤", "物"}, {"冰伤", "冰"},     {"火伤", "火"},     {"奥伤", "奥"},
        {"暗伤", "暗"}, {"自然伤", "自然"}, {"神圣伤", "神圣"}, {"DEBUFF", "状态"}};
    for (const auto& [choice, school] : kSkills)
        if (currMuBiao.MDesc == Str(kChosen, choice)) dummy.HSkillNameStr_ZhuDong = Str("#万箭齐发·", school, "_1");
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByJuJiDian(const Target& currMuBiao, int currLevel) {
    const int nanDu = currMuBiao.MNanDu, tier = currMuBiao.MNanDu_jujidian;
    const auto guanQia = CreateFor(currMuBiao, currLevel, NanDuOf(currMuBiao));
    const Camp camp(currMuBiao);
    const int waves = WavesOf(tier);
    for (int order = 1; order <= waves; ++order) {
        Wave& wave = GuanQiaCatalogue::AddWave(*guanQia);
        for (int count = CountOfWave(tier, order == waves); count > 0; --count) {
            const auto enemy = DrawEnemy(camp.common, camp.region);
            if (!enemy) continue;
            enemy->HName = Mutated(enemy->HName, nanDu, 25);
            enemy->HPinZhi = DrawPinZhi(nanDu, currLevel, 10);
            enemy->HLevel = GetSuiJiLevelByCurrLevel(currLevel);
            enemy->HJiaCheng = float(nanDu);
            wave.RGuaiWuFenBuList.push_back(enemy);
        }
    }
    TryAddXiYou(camp, currMuBiao, *guanQia);
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByYuGuai(const Target& currMuBiao, int currLevel) {
    const auto guanQia = CreateFor(currMuBiao, currLevel, currMuBiao.MNanDu);
    const Camp camp(currMuBiao);
    Wave& wave = GuanQiaCatalogue::AddWave(*guanQia);
    const int tier = currMuBiao.MNanDu_jujidian;
    for (int count = MyTool::RollDianOne(tier + 1, tier + 2); count > 0; --count) {
        const auto enemy = DrawEnemy(camp.common, camp.region);
        if (!enemy) continue;
        enemy->HPinZhi = DrawPinZhi(currMuBiao.MNanDu, currLevel, 9);
        enemy->HLevel = GetSuiJiLevelByCurrLevel(currLevel);
        enemy->HJiaCheng = 1;
        wave.RGuaiWuFenBuList.push_back(enemy);
    }
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByXiYou_move(const Target& currMuBiao) {
    const auto found = HeroManager::CreateHXiYouModelByMove(currMuBiao.MName);
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(currMuBiao.MQuYuName);
    if (!found || !region) return {};
    const HXiYouModel& rare = *found;
    const auto guanQia = CreateFor(currMuBiao, region->QLevel_avg, currMuBiao.MNanDu);
    Wave& wave = GuanQiaCatalogue::AddWave(*guanQia);
    wave.RGuaiWuFenBuList = MapManager::GetGuaiWuFenBuStrByQuYuObj(*region, 5);
    wave.RGuaiWuFenBuList.push_back(New<Enemy>({.HName_Base = rare.XHeroName_model,
                                                .HName = rare.XHeroName,
                                                .HPinZhi = 4,
                                                .HCount = 1,
                                                .HLevel = region->QLevel_avg + 2,
                                                .HJiaCheng = 4,
                                                .HSkillNameStr_BeiDong = rare.XSkillStr_beidong,
                                                .HSkillNameStr_ZhuDong = rare.XSkillStr_zhudong,
                                                .HSkillNameStr_JunTuan = rare.XSKillStr_juntuan,
                                                .HImg_no = rare.XHeroNo,
                                                .HGuaiWuType = GuaiWu::稀有}));
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByXinShouShiLian(int currOrder) {
    const Text& town = MapManager::Here();
    const auto guanQia = New<GuanQia>({.GType = GuanQiaType::聚集点,
                                       .GQuYuName = town,
                                       .GName = Str(kXinBing, currOrder),
                                       .GLevel = currOrder,
                                       .GRecordList = List<Ref<Wave>>::Empty(),
                                       .GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty()});
    const XinBingShiLian* trial = GuanQiaCatalogue::GetXinBingShiLian(town, currOrder);
    if (!trial) return guanQia;

    // How many monsters there are in each wave, and whether their leader is with them.
    struct Shape {
        std::vector<int> monsters;
        bool hasLeader = false;
    };
    const Shape shapes[] = {{{1}}, {{1, 1}}, {{2, 2}}, {{1, 1, 2}, true}};
    const auto& [waves, hasLeader] = shapes[currOrder - 1];
    for (const int monsters : waves) {
        auto& enemies = GuanQiaCatalogue::AddWave(*guanQia).RGuaiWuFenBuList;
        enemies.push_back(SlotOf(trial->monster, currOrder, 1, monsters));
        if (hasLeader) enemies.push_back(SlotOf(trial->leader, currOrder, 2, 1));
    }
    return guanQia;
}

void GuanQiaManager::ChuLiGuanQiaBossBianYi(GuanQia& gObj) {
    for (const auto& wave : gObj.GRecordList)
        for (const auto& enemy : wave->RGuaiWuFenBuList)
            if (enemy->HGuaiWuType == GuaiWu::强敌) enemy->HName = Mutated(enemy->HName, gObj.GNanDu_real + 4, 0);
}
