#include "game/goods/GoodsBaoZang.h"

#include <algorithm>
#include <array>
#include <span>

#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

using MyTool::Rolls;
using GoodsList = GoodsManager::GoodsList;
using Templates = Goods_BaseManager::TemplateList;

struct Levels {
    int least, most;
};
constexpr Levels kBaoCang = {50, 60}, kAll = {0, 999};  // of what is buried, and of everything

// Products that have to be made or bought. The last two lie in the ground all the same.
constexpr std::string_view kNever[] = {"20格背包",     "24格背包",     "28格背包",     "符文铜棒",     "符文银棒",
                                       "符文金棒",     "符文真银棒",   "符文奥金棒",   "五阶强化石",   "闪耀紫色宝石",
                                       "闪耀绿色宝石", "闪耀蓝色宝石", "闪耀黄色宝石", "闪耀红色宝石", "闪耀橙色宝石",
                                       "18格背包",     "四阶强化石"};
constexpr size_t kNotBuried = std::size(kNever) - 2;

void AddWithin(Templates& pool, std::initializer_list<std::string_view> sorts, Levels levels) {
    for (const std::string_view sort : sorts)
        for (const auto& each : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(sort, ""))
            if (each->GLevel >= levels.least && each->GLevel <= levels.most) pool.push_back(each);
}

void DropNever(Templates& pool, std::span<const std::string_view> never) {
    std::erase_if(pool, [&](const auto& each) {
        const std::string_view name = each->GName_Base;
        return name == "月布" || name.ends_with("辅助石") || name.ends_with("技能石") ||
               each->GType == GoodsType::宝箱 || std::ranges::find(never, name) != never.end();
    });
}

// Materials, junk and products; the rarest herb among them when it is lucky.
Templates GetCaiLiao(Levels levels, bool hasHeiLian, std::span<const std::string_view> never) {
    Templates pool;
    AddWithin(pool, {GoodsSort::材料}, levels);
    if (hasHeiLian) {
        const auto herb = Goods_BaseManager::CreateGoodsBaseByName_base("黑莲花");
        if (herb->GLevel >= levels.least && herb->GLevel <= levels.most) pool.push_back(herb);
    }
    AddWithin(pool, {GoodsSort::杂物, GoodsSort::制品}, levels);
    DropNever(pool, never);
    return pool;
}

// Good pieces are rarer than poor ones, in whatever is found.
int RollByBands(std::initializer_list<int> bands, int value) {
    const int roll = MyTool::RollDianOne(1, 100);
    for (const int band : bands) value += roll > band;
    return value;
}
Ref<Goods> CreateZhuangBei(const Templates& pool, int nanDu_min) {
    const auto piece = MyTool::RollOneFromList(pool);
    if (!piece) return {};
    const int quality = RollByBands({64, 97}, 2), nanDu = RollByBands({49, 79, 93, 97}, nanDu_min);
    return GoodsManager::CreateZhuangBeiByTiaoJian(piece->GName_Base, {.gPinZhi = quality, .nanDu = nanDu});
}

void Add(GoodsList& list, const Ref<Goods>& gObj) {
    if (gObj) list.push_back(gObj);
}
void Add(GoodsList& list, std::string_view gName_base, int count = 1) {
    Add(list, GoodsManager::CreateGoodsObjByGNameBase(gName_base, count));
}
void AddSome(GoodsList& list, Templates& pool) {
    for (const auto& each : MyTool::RollDianFromList(pool, MyTool::RollDianOne(5, 10)))
        Add(list, GoodsManager::CreateGoodsObjByGoodsBase(each, 1));
}

using Luck = std::initializer_list<std::pair<const char*, int>>;  // each in percent

// Where a map leads, besides what everybody knows.
constexpr const char* kSeal = "封印之石";
constexpr Luck kBuried = {{"梦境之石", 30}, {"翡翠宝珠", 3}, {"黄色芯片", 60}, {"节日礼盒", 30}, {"藏宝图", 60}};
constexpr auto kSets = std::to_array<std::string_view>(
    {"潜藏者之甲", "潜藏者之戒", "潜藏者匕首", "独眼狼战甲", "独眼狼项圈", "独眼狼战刃"});

void AddLucky(GoodsList& list, Luck lucky) {
    for (const auto& [name, percent] : lucky)
        if (Rolls(percent)) Add(list, name);
}

}  // namespace

GoodsManager::GoodsList GoodsManager::GetGoodsListByKaiBaoXiang(int gLevel, int currCount) {
    int money = 0;
    for (int i = 0; i < currCount; ++i) money += MyTool::RollDianOne(5 * gLevel, 10 * gLevel);
    GoodsList list = {CreateGoodsObjByMoney(money)};

    const Levels levels = {gLevel - 10, gLevel};
    Templates pool = GetCaiLiao(levels, gLevel >= 55 && Rolls(30), kNever);
    if (currCunDang.currUserObj->UHeroLevel >= 60) pool.Erase(&Goods_Base::GType, GoodsType::包裹);
    for (int i = 0; i < currCount; ++i)
        for (const auto& each : MyTool::RollDianFromList(pool, MyTool::RollDianOne(3, 6))) {
            const auto same = std::ranges::find(list, each->GName_Base, [](const auto& gObj) { return gObj->GName; });
            if (each->GCanDieJia == 1 && same != list.end()) ++(*same)->GCount;
            else list.push_back(CreateGoodsObjByGoodsBase(each, 1));
        }
    if (gLevel == 60) {
        int dreams = 0;
        for (int i = 0; i < currCount; ++i) dreams += Rolls(10);
        if (dreams > 0) Add(list, "梦境之石", dreams);
    }
    Templates pieces;
    AddWithin(pieces, {GoodsSort::武器, GoodsSort::防具, GoodsSort::饰品}, levels);
    for (int i = 0; i < currCount; ++i) Add(list, CreateZhuangBei(pieces, 1));
    if (Rolls(2)) Add(list, "节日礼盒");
    return list;
}

GoodsManager::GoodsList GoodsManager::GetGoodsListByCangBaoTu() {
    GoodsList list = {CreateGoodsObjByMoney(MyTool::RollDianOne(600, 3000))};
    Add(list, kSeal);
    if (Rolls(40)) {
        auto names = GetZhuangBeiCiZhuiList();
        std::erase_if(names, [](const Text& name) {
            const auto ciZhui = Skill_BaseManager::CreateSkill_BeiDongByName(name, 1);
            return !ciZhui || ciZhui->SCanZhaiLu != 1;
        });
        if (!names.empty()) Add(list, CreateGoodsObjByCiZhui(MyTool::RollOneFromList(names)));
    }
    Templates pool = GetCaiLiao(kBaoCang, Rolls(80), std::span(kNever).first(kNotBuried));
    AddSome(list, pool);
    AddLucky(list, kBuried);
    Templates pieces;
    AddWithin(pieces, {GoodsSort::武器, GoodsSort::防具, GoodsSort::饰品}, kBaoCang);
    Add(list, CreateZhuangBei(pieces, 2));
    if (Rolls(20)) Add(list, CreateZhuangBeiByGName_special(MyTool::RollOneFromList(kSets), 5, 3, 0));
    return list;
}

GoodsManager::GoodsList GoodsManager::GetGoodsListByFuHuaLieXie(int currQiangDu) {
    auto list = GoodsList::Empty();
    if (currQiangDu == 0) return list;
    AddLucky(list, {{kSeal, 80}});
    Templates pool, pieces;
    AddWithin(pool, {GoodsSort::制品}, kBaoCang);
    DropNever(pool, std::span(kNever).first(kNotBuried));
    std::erase_if(pool, [](const auto& each) { return each->GName_Base.find("背包") != Text::npos; });
    AddSome(list, pool);
    AddLucky(list, {{"梦境之石", 20}, {"翡翠宝珠", 2}});
    AddWithin(pieces, {GoodsSort::副手}, kAll);
    Add(list, CreateZhuangBei(pieces, 2));
    const Text skill = MyTool::RollOneFromList(GetTeShuJiNengShiNameList());
    Add(list, CreateGoodsObjByJiNengShi(skill, RollByBands({84, 99}, 1)));
    return list;
}

List<Text> GoodsManager::GetZhuangBeiCiZhuiList() { return tables::affixPool.Names(); }
List<Text> GoodsManager::GetTeShuJiNengShiNameList() { return tables::skillStones.Names(); }
