// What records are sorted by. A misspelt kind does not compile.
//
//     hero.HSort == ZhongZu::鱼人    goods.GObj_base->GType == GoodsType::工程    guanQia.GType == GuanQiaType::副本
//
// Records keep the texts. The build writes what stands in content/: races (ZhongZu), professions (ZhiYe), the sorts and
// types of goods and skills (GoodsSort, GoodsType, SkillSort, SkillType), schools of damage (ShangHaiType), what
// works ask for (WorkType), and buildings that one can go into (JianZhu). Kinds that only rules make are named here.
#pragma once

#include <string_view>

#define KIND(scope, name)                           \
    namespace scope {                               \
    inline constexpr std::string_view name = #name; \
    }
#include "game/Kinds.def"

KIND(GuanQiaType, 副本)
KIND(GuanQiaType, 聚集点)
KIND(GuanQiaType, 遗迹)
KIND(GuanQiaType, 棋局)
KIND(GuanQiaType, PK)

KIND(MuBiaoType, 建筑)
KIND(MuBiaoType, NPC)
KIND(MuBiaoType, 资源点)
KIND(MuBiaoType, 聚集点)
KIND(MuBiaoType, 副本)
KIND(MuBiaoType, 任务点_开启)
KIND(MuBiaoType, 任务点_清剿)
KIND(MuBiaoType, 稀有)
KIND(MuBiaoType, 异兽)
KIND(MuBiaoType, 遗迹)
KIND(MuBiaoType, 遇怪)
KIND(MuBiaoType, 宝箱)
KIND(MuBiaoType, 传送阵)
KIND(MuBiaoType, 其它)

KIND(GuYongType, 临时)
KIND(GuYongType, 永久)

KIND(ZhiYe, 通用)  // of medals that fit all

KIND(WorkSort, 主线)
KIND(WorkSort, 支线)
KIND(WorkSort, 悬赏)
KIND(WorkSort, 环任务)
#undef KIND
