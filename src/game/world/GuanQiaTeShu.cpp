#include "game/world/GuanQiaTeShu.h"

#include <algorithm>

#include "catalogues/GoodsTables.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Map.h"

namespace {

using Wave = GuanQiaRecordModel;
using Enemy = HeroFenBuModel;

// One of the strong skills, stronger in each wave.
Text DrawSkill(int wave) { return Str(MyTool::RollOneFromList(tables::strongActives.Get("精英")), "_", wave); }

// The best of a wave have learned something, by chance.
void TryAddSkills(Enemy& enemy, int wave) {
    constexpr std::pair<Text Enemy::*, int> kChances[] = {
        {&Enemy::HSkillZhuDong_one, 5}, {&Enemy::HSkillZhuDong_two, 10}, {&Enemy::HSkillZhuDong_three, 20}};
    for (const auto& [skill, chance] : kChances)
        if (enemy.HPinZhi == 5 && MyTool::Rolls(chance)) enemy.*skill = DrawSkill(wave);
}

// A copy of an enemy, alone and as strong as its wave demands.
Ref<Enemy> Strengthened(const Ref<Enemy>& enemy, int pinZhi, int level, int guaiWuType, int wave) {
    const auto copy = MyTool::CloneObj(enemy);
    copy->HPinZhi = pinZhi;
    copy->HCount = 1;
    copy->HLevel = level;
    copy->HGuaiWuType = guaiWuType;
    copy->HJiaCheng = float(wave);
    return copy;
}

}  // namespace

bool GuanQiaManager::IsXueMaiFuBen(const GuanQia& guanQia) { return guanQia.GName.ends_with(kXueMai); }
bool GuanQiaManager::IsShenYuan(const GuanQia& guanQia) {
    return guanQia.GName.ends_with(kChaoXue) || guanQia.GName.ends_with(kFuHua);
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByLieXi(std::string_view quyuName, std::string_view xiandingSortStr,
                                                  int nanDu, int qiangdu) {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(quyuName);
    if (!region) return {};
    List<Ref<Enemy>> common, rare;
    for (const auto& enemy : MapManager::GetGuaiWuFenBuStrByQuYuObj_all(*region))
        (enemy->HName.starts_with('!') ? rare : common).push_back(enemy);
    if (common.empty()) return {};

    const auto guanQia = New<GuanQia>({
        .GId = MyTool::CreateGuid(),
        .GType = GuanQiaType::副本,
        .GQuYuName = quyuName,
        .GName = kLieXi,
        .GLevel = 60,
        .GNanDu = nanDu,
        .GQiangDu = qiangdu,
        .GuanQiaDiaoLuoList = GuanQiaCatalogue::CreateDiaoLuoList(kLieXi),
        .GDesc = "地上裂开一道绿光，本地的怪物喝饱了从里面漏出来的东西，正在排队出来。",
        .GXianDingCanZhanSortStr = xiandingSortStr,
    });
    const auto draw = [&](const List<Ref<Enemy>>& from, int wave) {
        const int pinZhi = MyTool::RollDianOne(1, 100) >= 80 ? 5 : 4;
        const int level = MyTool::RollDianOne(qiangdu >= 1 ? 61 : 60, 63);
        const auto enemy = Strengthened(MyTool::RollOneFromList(from), pinZhi, level,
                                        qiangdu >= 1 ? GuaiWu::副本怪 : GuaiWu::精英, wave);
        TryAddSkills(*enemy, wave);
        return enemy;
    };
    constexpr int kWaves = 6;
    for (int wave = 0; wave < kWaves; ++wave) {
        auto& enemies = GuanQiaCatalogue::AddWave(*guanQia).RGuaiWuFenBuList;
        for (int count = 5 + (wave + 1) / 2; count > 0; --count) enemies.push_back(draw(common, wave));
        if (wave + 1 == kWaves && !rare.empty()) enemies.push_back(draw(rare, wave));
    }
    if (qiangdu >= 1) GuanQiaCatalogue::Weaken(*guanQia, "幽暗通道");
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByMiShiHuanJing(std::string_view yaosuStr, int nanDu, int qiangdu) {
    const auto guanQia = New<GuanQia>({
        .GId = MyTool::CreateGuid(),
        .GType = GuanQiaType::副本,
        .GQuYuName = MapManager::Here(),
        .GName = kHuanJing,
        .GLevel = 60,
        .GNanDu = nanDu,
        .GQiangDu = qiangdu,
        .GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty(),
        .GDesc = "",
        .GYaoSuList = MyTool::GetStringListByStr(yaosuStr),
    });
    const auto elites = GuanQiaCatalogue::CreateHeroFenBuList(GuanQiaCatalogue::kXiaoXing, GuaiWu::强敌);
    auto bosses = GuanQiaCatalogue::CreateHeroFenBuList(GuanQiaCatalogue::kTuanDui, GuaiWu::首领);
    for (int wave = 0; wave < 20; ++wave) {
        auto& enemies = GuanQiaCatalogue::AddWave(*guanQia).RGuaiWuFenBuList;
        for (int count = 5 + std::min((wave + 1) / 2, 7); count > 0; --count) {
            const auto enemy =
                Strengthened(MyTool::RollOneFromList(elites), 5, MyTool::RollDianOne(61, 63), GuaiWu::副本怪, wave);
            TryAddSkills(*enemy, wave);
            enemies.push_back(enemy);
        }
        const auto boss = Strengthened(MyTool::TakeOneFromList(bosses), 6, 64, GuaiWu::首领, wave);
        boss->HSkillZhuDong_one = DrawSkill(wave);
        boss->HSkillZhuDong_two = DrawSkill(wave);
        boss->HSkillZhuDong_three = DrawSkill(wave);
        enemies.push_back(boss);
    }
    return guanQia;
}

Ref<GuanQia> GuanQiaManager::CreateXueMaiShiLianFuBenBySuiJi(std::string_view modelName) {
    List<Text> dungeons = GuanQiaCatalogue::GetFuBenNameListAll(GuanQiaCatalogue::kXiaoXing);
    for (const char* closed : {"地窖下的地窖", "大灶食堂"}) std::erase(dungeons, closed);
    while (!dungeons.empty()) {
        const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(MyTool::TakeOneFromList(dungeons), 6);
        if (!guanQia) continue;
        guanQia->GName = Str(guanQia->GName, "_", kXueMai);
        guanQia->GLevel = 61;
        guanQia->GNanDu_real = 6;
        guanQia->GQiangDu = 1;
        guanQia->GDesc = modelName;
        guanQia->GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty();
        return guanQia;
    }
    return {};
}

Ref<GuanQia> GuanQiaManager::CreateGuanQiaByShenYuanXianJi(std::string_view fubenName) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(fubenName, 0);
    if (!guanQia) return {};
    guanQia->GName = Str(guanQia->GName, kFuHua);
    guanQia->GLevel = 61;
    guanQia->GNanDu = guanQia->GNanDu_real = 1;
    guanQia->GQiangDu = 0;
    guanQia->GYaoSuList = {"副本·腐化寄生"};
    guanQia->GuanQiaDiaoLuoList = GuanQiaCatalogue::CreateDiaoLuoList("腐化");
    for (const auto& wave : guanQia->GRecordList)
        for (const auto& enemy : wave->RGuaiWuFenBuList) {
            const bool isElite = enemy->HGuaiWuType == GuaiWu::强敌;
            enemy->HLevel = isElite ? 62 : 61;
            enemy->HGuaiWuType = isElite ? GuaiWu::首领 : GuaiWu::副本怪;
            enemy->HPinZhi = isElite ? 6 : 5;
            enemy->HJiaCheng += isElite ? 4 : 2;
        }
    GuanQiaCatalogue::Weaken(*guanQia, fubenName);
    return guanQia;
}

Ref<QuYuMuBiao> GuanQiaManager::CreateMuBiaoByChaoXue(const ChaoXue& chaoXue) {
    return New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                            .MQuYuName = MapManager::Here(),
                            .MType = MuBiaoType::副本,
                            .MName = chaoXue.name,
                            .MImg_path = "Img_JianZhu/旋涡",
                            .MNanDu = chaoXue.nanDu});
}
Action GuanQiaManager::JinRuChaoXue(const ChaoXue& chaoXue) {
    return {.goods = {{std::string(chaoXue.stone), 1}}, .stack = Stack::First};
}
