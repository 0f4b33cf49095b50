#include "main/life/Diary.h"

#include <algorithm>
#include <cstdio>
#include <vector>

#include "catalogues/SkillEntry.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroRoster.h"
#include "game/world/MapManager.h"
#include "main/life/Player.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/TaiTanZhiXin.h"

namespace {

// What the company has by now, as a Kit counts it.
std::string GetKit() {
    float heroes = 0, ranks = 0, skills = 0, levels = 0, pieces = 0, quality = 0;
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn()) {
        ++heroes, ranks += float(hero->HPinJie);
        for (const SkillEntry& entry : SkillEntry::ParseAll(hero->HSkill_ZhuDongStr))
            ++skills, levels += float(entry.level);
        for (const auto& piece : GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero->HId}))
            ++pieces, quality += float(piece->GPinZhi);
    }
    const auto mean = [](float sum, float count) { return Round(sum / std::max(count, 1.f), 1); };
    return Str(heroes, " 人，", mean(ranks, heroes), " 阶，技能 ", mean(levels, skills), " 级，装备 ",
               mean(pieces, heroes), " 件 ", mean(quality, pieces), " 品，核心 ",
               std::ranges::count(currCunDang.list_taitansuipian, 1, [](const auto& piece) { return piece->TIsJiHuo; }),
               " 片");
}

std::string GetWorn(const Hero_save& hero) {
    std::string worn;
    for (const auto& piece : GoodsManager::GetGoodsListByTiaoJian({.gPosition = hero.HId}))
        worn += Str(" ", piece->GName, "_", piece->GPinZhi);
    return worn;
}

}  // namespace

Diary::Leg& Diary::Now() { return legs[size_t(Level() / kStep)]; }

void Diary::Log(const std::string& what) const {
    if (isTalking) std::printf("    %d级 %s\n", Level(), what.c_str());
}

void Diary::LogOnce(const std::string& what) {
    if (told.insert(what).second) Log(what);
}

void Diary::Tell(int step) const {
    const Leg& leg = legs[size_t(step)];
    std::printf("%d级起\t%.1f 小时\t%d 场\t输 %d\t倒下 %d\t任务 %d\t金币 %d\t%s\t%s\n", step * kStep,
                leg.seconds / 3600, leg.fights, leg.lost, leg.fallen, leg.works, Me().UMoney,
                MapManager::Here().c_str(), GetKit().c_str());
    std::fflush(stdout);
}

void Diary::End(const std::string& how) const {
    constexpr size_t kMany = 999, kFew = 12;
    Tell(Level() / kStep);
    std::printf("入场券\t用了 %d 张，还有 %d 张\n", tickets, GoodsManager::GetGoodsCountByName("副本入场券"));
    std::vector<std::pair<int, std::string>> most;
    for (const auto& [what, count] : troubles) most.emplace_back(-count, what);
    std::ranges::sort(most);
    for (size_t i = 0; i < std::min(most.size(), isTalking ? kMany : kFew); ++i)
        std::printf("放弃 %d 次：%s\n", -most[i].first, most[i].second.c_str());
    for (const auto& hero : HeroManager::GetHeroSaveListCurrFangAn())
        Log(Str(hero->HName, " ", hero->HZhiYe, " ", hero->HLevel, " 级 ", hero->HPinJie, " 阶，血脉 ", hero->HXueMai,
                "：", GetWorn(*hero)));
    float seconds = 0;
    for (const Leg& leg : legs) seconds += leg.seconds;
    std::printf("%s，共 %.0f 小时\n", how.c_str(), seconds / 3600);
}
