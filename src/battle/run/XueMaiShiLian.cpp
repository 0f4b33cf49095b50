#include "battle/run/XueMaiShiLian.h"

#include <algorithm>

#include "battle/run/KaiZhan.h"
#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/XueMaiJinHuaModelManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillLists.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/XueMaiJinHuaModel.h"

namespace {

constexpr std::string_view kZhuangBei[] = {GoodsSort::武器, GoodsSort::防具, GoodsSort::饰品};

// The dungeons of a trial in their order, each with its level.
constexpr std::pair<const char*, int> kStages[] = {
    {"地窖下的地窖", 6}, {"红牙斗场", 8},    {"最深的一炉", 10}, {"熄烛教堂", 12},     {"月井倒影", 14},
    {"鼓面地图", 16},    {"鼓膛", 20},       {"搁浅税船", 24},   {"脊骨长廊", 28},     {"死信库", 32},
    {"钟绳井", 36},      {"牙医洞", 40},     {"三里后厨", 44},   {"竹楼九十九层", 48}, {"战利品厅", 52},
    {"大灶煤道", 56},    {"万芯蜡山", 56},   {"观星台东门", 56}, {"观星台西门", 56},   {"观星台北门", 60},
    {"大灶上层", 60},    {"不毕业书院", 60}, {"半吞城", 60},     {"搬沙遗迹", 60},     {"大灶炉膛", 60},
    {"大灶烟囱", 60}};

XueMaiJinHuaModel& Trial() { return *currCunDang.currXueMaiJinHua; }

// How often a special relic was chosen.
int GetTiShengCountByName(std::string_view name) {
    const int* count = Trial().LDicList_TiSheng.Find(name);
    return count ? *count : 0;
}
// What a rare relic is worth, all of its name together.
int YiBao(std::string_view name) {
    int sum = 0;
    for (const auto& relic : Trial().List_YiBao)
        if (relic->YName == name) sum += relic->YValue;
    return sum;
}

Ref<Hero_base> Model() { return Hero_BaseManager::CreateHero_BaseByXiuZheng(Trial().HeroModelName); }

// The level of what is found now: that of the dungeon, and after the last one still its.
int NanDuOfZhuangBei() {
    const auto& stages = Trial().DicList_FuBenName;
    const auto place = std::min(size_t(Trial().LiLianJinDu), stages.size() - 1);
    const GuanQia* dungeon = GuanQiaCatalogue::Find((stages.begin() + ptrdiff_t(place))->first);
    return dungeon->GLevel / 10 + (dungeon->GLevel >= 58 ? dungeon->GNanDu : 0) + 3 * dungeon->GQiangDu;
}

// Null: nobody makes such a thing for this profession.
Ref<Goods> CreateZhuangBeiByTiaoJian(std::string_view zSort, int gPinZhi, std::string_view zhiYe) {
    constexpr int kLevel = 60;
    const List<Text> types = HeroManager::GetZhuangBeiTypeListByZhiYe(zhiYe);
    auto bases = Goods_BaseManager::CreateGoodsBaseListByTiaoJian(zSort, "");
    std::erase_if(bases, [&](const auto& base) {
        const bool isMount = base->GSort == GoodsSort::马匹;
        return base->GName_Base == "通用坐骑" || (!isMount && base->GLevel < kLevel) ||
               (!isMount && base->GSort != GoodsSort::饰品 && !types.Contains(base->GType));
    });
    const auto base = MyTool::RollOneFromList(bases);
    if (!base) return {};
    return GoodsManager::CreateZhuangBeiByTiaoJian(base->GName_Base, {.gPinZhi = gPinZhi, .nanDu = NanDuOfZhuangBei()});
}

List<Ref<Goods>> CreateZhuangBeiList(int gPinZhi, std::string_view zhiYe) {
    List<Ref<Goods>> list = List<Ref<Goods>>::Empty();
    for (const std::string_view zSort : kZhuangBei)
        if (const auto gObj = CreateZhuangBeiByTiaoJian(zSort, gPinZhi, zhiYe)) list.push_back(gObj);
    return list;
}

// "name_level_id,…" with every level raised; those that end below 1 are left out.
std::string Raised(std::string_view skillStr, int by, bool hasId) {
    List<Text> entries;
    for (const Text& entry : MyTool::GetStringListByStr(skillStr)) {
        const auto parts = MyTool::GetStringListByStr(entry, false, '_');
        const int level = parts.size() < 2 ? 0 : MyTool::TryConvertToInt(parts[1]) + by;
        if (level >= 1) entries.push_back(Str(parts[0], "_", level, hasId ? "_" + MyTool::CreateGuid() : ""));
    }
    return MyTool::JoinStr(entries);
}

// What a fresh hero of the model knows and wears.
void ChuShiHua() {
    XueMaiJinHuaModel& trial = Trial();
    const auto model = Model();
    trial.List_ZhuangBei = CreateZhuangBeiList(2, model->HZhiYe);
    const Text name = model->HName_model;
    const auto hero = HeroManager::CreateHeroObjByHeroBase({.hObj_base = model, .hName = name, .isSuiJiSkill = true});
    for (const auto& skill : hero->HSkillList_ZhuDong) trial.DicList_ZhuDong[skill->SName] = skill->SLevel;
    for (const auto& skill : hero->HSkillList_BeiDong) trial.DicList_BeiDong[skill->SName] = skill->SLevel;
}

List<Ref<YiBaoModel>> YiBaoOf(std::string_view yType) {
    auto relics = XueMaiJinHuaModelManager::CreateYiBaoModelListByTiaoJian(yType);
    std::erase_if(relics, [](const auto& relic) { return relic->YGetJinDu_min > Trial().LiLianJinDu; });
    return relics;
}

// One wave of a dungeon, without its loot and its elements.
Ref<GuanQia> CreateGuanQiaByFuBenModel(const GuanQia& dungeon) {
    const auto wave = MyTool::RollOneFromList(dungeon.GRecordList);
    wave->ROrder = 1;
    wave->GDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty();
    return New<GuanQia>({.GType = GuanQiaType::副本,
                         .GQuYuName = dungeon.GQuYuName,
                         .GName = "血脉试炼_副本",
                         .GLevel = dungeon.GLevel,
                         .GNanDu = dungeon.GNanDu + 2 * dungeon.GQiangDu,
                         .GRecordList = {wave},
                         .GuanQiaDiaoLuoList = List<Ref<DiaoLuoModel>>::Empty(),
                         .GYaoSuList = List<Text>::Empty()});
}

int RollPinZhi() {
    const int roll = MyTool::RollDianOne(1, 100);
    return roll >= 98 ? 6 : roll >= 90 ? 5 : roll >= 70 ? 4 : roll >= 40 ? 3 : 2;
}
std::string_view RollSort() {
    const int roll = MyTool::RollDianOne(1, 100);
    return roll >= 70   ? GoodsSort::武器
           : roll >= 40 ? GoodsSort::防具
           : roll >= 20 ? GoodsSort::饰品
           : roll >= 10 ? GoodsSort::副手
                        : GoodsSort::马匹;
}

// Skills with their levels. A new one takes the place that was left last.
struct Skills {
    OrderedMap<int>& all;
    List<int>& free;

    void Put(const std::string& name, int level) {
        const bool isNew = !all.Contains(name);
        all[name] = level;
        if (!isNew || free.empty()) return;
        std::rotate(all.begin() + free.back(), all.end() - 1, all.end());
        free.pop_back();
    }
    void PutHigher(const std::string& name, int level) {
        const int* held = all.Find(name);
        if (!held || *held < level) Put(name, level);
    }
    void Take(const std::string& name) {
        free.push_back(int(std::ranges::find(all, name, &OrderedMap<int>::Entry::first) - all.begin()));
        all.Erase(name);
    }
};
Skills KnownOf(XueMaiShiLian::Kind kind) {
    XueMaiJinHuaModel& trial = Trial();
    if (kind == XueMaiShiLian::Kind::ZhuDong) return {trial.DicList_ZhuDong, trial.KongWei_ZhuDong};
    return {trial.DicList_BeiDong, trial.KongWei_BeiDong};
}
Skills WonOf(XueMaiShiLian::Kind kind) {
    XueMaiJinHuaModel& trial = Trial();
    if (kind == XueMaiShiLian::Kind::ZhuDong) return {trial.DicList_ZhuDong_Ku, trial.KongWei_ZhuDong_Ku};
    return {trial.DicList_BeiDong_Ku, trial.KongWei_BeiDong_Ku};
}

// A gift of skills goes among those that can be learnt.
void AddGifts(XueMaiShiLian::Kind kind, List<Text> names) {
    const int level = Trial().LiLianJinDu / 2 + 1;
    for (const Text& name : MyTool::RollDianFromList(names, 3)) WonOf(kind).PutHigher(name, level);
}

}  // namespace

namespace XueMaiShiLian {

// --- The trial ---

Action GouMai(const Text& modelName) {
    return {.gold = 5000,
            .poor = "钱不够的话不要乱凑热闹",
            .refusal = [=] { return modelName.empty() ? "还没选择模型" : ""; },
            .act = [=] { KaiShi(modelName); }};
}

void KaiShi(std::string_view modelName) {
    List<Text> races = HeroManager::GetHeroSortNameAll(false);
    const auto trial = currCunDang.currXueMaiJinHua =
        New<XueMaiJinHuaModel>({.HId = MyTool::CreateGuid(),
                                .HeroModelName = modelName,
                                .List_XianDingZhongZu = MyTool::RollDianFromList(races, 5)});
    for (const auto& [name, level] : kStages) trial->DicList_FuBenName[name] = level;
    ChuShiHua();
    auto relics = YiBaoOf("特殊");
    for (const auto& relic : MyTool::RollDianFromList(relics, 2)) Get(relic);
    trial->IsKaiQiLiLian = 1;
}

std::string GetCurrFuBenName() {
    const auto& stages = Trial().DicList_FuBenName;
    return IsEnd() ? "" : (stages.begin() + Trial().LiLianJinDu)->first;
}

bool IsEnd() { return Trial().LiLianJinDu >= int(Trial().DicList_FuBenName.size()); }

Result JieSuan() {
    const Ref<XueMaiJinHuaModel> trial = std::exchange(currCunDang.currXueMaiJinHua, {});
    const int points = trial->LiLianJinDu * (trial->CurrResult == XueMaiJinHuaModel::胜利 ? 6 : 3);
    HeroManager::AddModelJinHuaJiFen(trial->HeroModelName, points);
    return {trial->HeroModelName, trial->LiLianJinDu, points};
}

// --- Who fights ---

ShangXian GetShangXian() {
    return {.max_count_zhudong = 3 + GetTiShengCountByName("增加主动技能上限"),
            .max_count_beidong = 5 + Trial().LiLianJinDu / 4 + 2 * GetTiShengCountByName("增加被动技能上限"),
            .max_count_hero = 2 + GetTiShengCountByName("增加随从数量上限")};
}

std::string GetFireCheckResult() {
    const XueMaiJinHuaModel& trial = Trial();
    const auto [max_count_zhudong, max_count_beidong, max_count_hero] = GetShangXian();
    if (int(trial.DicList_ZhuDong.size()) > max_count_zhudong) return Str("主动技能不能超过", max_count_zhudong);
    if (int(trial.DicList_BeiDong.size()) > max_count_beidong) return Str("被动技能不能超过", max_count_beidong);
    List<Text> sorts;
    for (const auto& gObj : trial.List_ZhuangBei) {
        if (sorts.Contains(gObj->GObj_base->GSort)) return Str("装备", gObj->GObj_base->GSort, "出现多个");
        sorts.push_back(gObj->GObj_base->GSort);
    }
    return int(trial.List_Hero.size()) > max_count_hero ? Str("随从数量不能超过", max_count_hero) : "";
}

Text GetZhiYe() { return Model()->HZhiYe; }

Ref<Hero> CreateHeroObjCurr() {
    const XueMaiJinHuaModel& trial = Trial();
    List<Text> zhuDong, beiDong, order;
    for (const auto& [name, level] : trial.DicList_ZhuDong)
        if (Skill_BaseManager::CreateSkill_ZhuDongByName(name, level))
            zhuDong.push_back(Str(name, "_", level + YiBao("主动技能等级提升"), "_", MyTool::CreateGuid()));
    for (const auto& [name, level] : trial.DicList_BeiDong)
        if (const auto skill = Skill_BaseManager::CreateSkill_BeiDongByName(name, level, true))
            beiDong.push_back(Str(name, "_", level + YiBao(skill->SType + "类技能等级提升")));

    if (trial.IsPaiXu)
        for (const auto& [name, level] : trial.DicList_ZhuDong) order.push_back(name);

    const auto model = Model();
    const float ziZhi = 1 + 0.02f * float(GetTiShengCountByName("试炼者资质提升"));
    const auto hero =
        HeroManager::CreateHeroObjByHeroSave(New<Hero_save>({.HId = trial.HId,
                                                             .HSort = model->HSort,
                                                             .HZhiYe = model->HZhiYe,
                                                             .HName = trial.HeroModelName,
                                                             .HName_base = trial.HeroModelName,
                                                             .HPinJie = 4 + GetTiShengCountByName("试炼者品阶提升"),
                                                             .HXueMai = model->HXueMai,
                                                             .HLevel = 60 + 2 * GetTiShengCountByName("试炼者等级提升"),
                                                             .HZiZhi_xue = ziZhi,
                                                             .HZiZhi_fa = ziZhi,
                                                             .HZiZhi_gong = ziZhi,
                                                             .HZiZhi_fang = ziZhi,
                                                             .HCurrPrecent_Xue = 100,
                                                             .HCurrPrecent_Lan = 100,
                                                             .HSkill_ZhuDongStr = MyTool::JoinStr(zhuDong),
                                                             .HSkill_BeiDoneStr = MyTool::JoinStr(beiDong),
                                                             .HSkillOrderStr = MyTool::JoinStr(order),
                                                             .HRowNum = trial.HRowNum,
                                                             .HColNum = trial.HColNum}),
                                             {.isXueMaiLiLian = true, .list_zhuangBei = &trial.List_ZhuangBei});
    for (const auto& skill : hero->HSkillList_ZhuDong)
        skill->SJiaCheng_ShuXing += float(YiBao("技能伤害系数提升")) / 100;
    return hero;
}

Ref<Hero> CreateHeroObjBySuiCong(const Ref<Hero_save>& hObj_save) {
    const auto save = MyTool::CloneObj(hObj_save);
    for (float Hero_save::*ziZhi :
         {&Hero_save::HZiZhi_xue, &Hero_save::HZiZhi_fa, &Hero_save::HZiZhi_gong, &Hero_save::HZiZhi_fang})
        (*save).*ziZhi += 0.01f * float(GetTiShengCountByName("随从资质提升"));
    save->HSkill_ZhuDongStr = Raised(save->HSkill_ZhuDongStr, GetTiShengCountByName("随从主动技能等级提升"), true);
    save->HSkill_BeiDoneStr = Raised(save->HSkill_BeiDoneStr, GetTiShengCountByName("随从被动技能等级提升"), false);
    const int gPinZhi = GetTiShengCountByName("随从装备获取");
    const auto worn = gPinZhi < 1 ? List<Ref<Goods>>::Empty() : CreateZhuangBeiList(gPinZhi, save->HZhiYe);
    return HeroManager::CreateHeroObjByHeroSave(save, {.list_zhuangBei = &worn});
}

std::string DoFire() {
    if (const std::string refusal = GetFireCheckResult(); !refusal.empty()) return refusal;
    const auto dungeon = GuanQiaCatalogue::CreateGuanQiaByName(GetCurrFuBenName(), 0);
    if (!dungeon) return "试炼已经结束！";
    const auto stage = CreateGuanQiaByFuBenModel(*dungeon);
    List<Ref<Hero>> party = {CreateHeroObjCurr()};
    for (const auto& save : Trial().List_Hero) party.push_back(CreateHeroObjBySuiCong(save));
    KaiZhan::DoFire_forShiLian(stage, party);
    return "";
}

void ZhanZai(std::string_view hId, int row, int column) {
    const auto& trial = currCunDang.currXueMaiJinHua;
    if (!trial) return;
    const auto put = [=](auto& fighter) { fighter.HRowNum = row, fighter.HColNum = column; };
    if (hId == trial->HId) put(*trial);
    else if (const auto hero = trial->List_Hero.Find(&Hero_save::HId, hId)) put(*hero);
}

// --- What the hero knows ---

const OrderedMap<int>& Known(Kind kind) { return KnownOf(kind).all; }
const OrderedMap<int>& Won(Kind kind) { return WonOf(kind).all; }

int ShengJi() {
    int count = 0;
    for (const Kind kind : {Kind::ZhuDong, Kind::BeiDong})
        for (const auto& [name, level] : OrderedMap(Won(kind))) {
            const int* known = Known(kind).Find(name);
            if (!known || *known >= level) continue;
            KnownOf(kind).Put(name, level);
            WonOf(kind).Take(name);
            ++count;
        }
    return count;
}

std::string XueXi(Kind kind, const std::string& name) {
    const int* won = Won(kind).Find(name);
    if (!won) return "";  // learnt already
    const bool isZhuDong = kind == Kind::ZhuDong;
    const char* what = isZhuDong ? "当前主动技能" : "当前被动技能";
    const auto [max_count_zhudong, max_count_beidong, max_count_hero] = GetShangXian();
    const int* known = Known(kind).Find(name);
    if (known && *known >= *won) return Str(what, "已存在！");
    if (!known && int(Known(kind).size()) >= (isZhuDong ? max_count_zhudong : max_count_beidong))
        return Str(what, "数量已达到最大值！");
    KnownOf(kind).Put(name, *won);
    WonOf(kind).Take(name);
    return "";
}

void YiWang(Kind kind, const std::string& name) {
    const int* known = Known(kind).Find(name);
    if (!known) return;
    WonOf(kind).PutHigher(name, *known);
    KnownOf(kind).Take(name);
}

void YiDong(const std::string& zhuDong, int by) {
    const auto [known, free] = KnownOf(Kind::ZhuDong);
    const auto skill = std::ranges::find(known, zhuDong, &OrderedMap<int>::Entry::first);
    const auto place = skill - known.begin() + by;
    if (skill == known.end() || place < 0 || place >= std::ssize(known)) return;
    std::swap(*skill, *(known.begin() + place));
    Trial().IsPaiXu = true;
    free.clear();
}

// --- What a won battle offers ---

JiangLi CreateJiangLi() {
    const XueMaiJinHuaModel& trial = Trial();
    JiangLi offer;
    const Text zhiYe = GetZhiYe();
    for (int i = 0; i < 3; ++i) {
        const std::string_view sort = RollSort();
        const int gPinZhi = RollPinZhi() + GetTiShengCountByName("装备品质提升");
        const auto gObj = CreateZhuangBeiByTiaoJian(sort, gPinZhi, zhiYe);
        if (gObj) offer.zhuangBei.push_back(gObj);
    }
    auto beaten = trial.List_Hero_lastFire;
    for (const auto& hero : MyTool::RollDianFromList(beaten, 3)) {
        const auto save = HeroManager::CreateHeroSaveObjByHObj(*hero, false);
        save->HCurrPrecent_Xue = save->HCurrPrecent_Lan = 100;
        save->HLevel = 60;
        offer.suiCong.push_back(save);
    }
    auto common = YiBaoOf("普通"), rare = YiBaoOf("稀有"), special = YiBaoOf("特殊");
    for (const auto& relic : MyTool::RollDianFromList(rare, 2 + 2 * GetTiShengCountByName("稀有异宝增加")))
        common.push_back(relic);
    offer.yiBao = MyTool::RollDianFromList(common, 3);
    std::erase_if(special, [&](const auto& relic) {
        return relic->YXianDingCount > 0 && std::ranges::count_if(trial.List_YiBao, [&](const auto& held) {
                                                return held->YName == relic->YName;
                                            }) >= relic->YXianDingCount;
    });
    offer.teShuYiBao = MyTool::RollDianFromList(special, 3);
    return offer;
}

void Get(const Ref<Hero_save>& suiCong) { Trial().List_Hero.push_back(suiCong); }

void Get(const Ref<Goods>& zhuangBei) {
    auto& worn = Trial().List_ZhuangBei;
    const auto same = std::ranges::find_if(
        worn, [&](const auto& gObj) { return gObj->GObj_base->GSort == zhuangBei->GObj_base->GSort; });
    if (same != worn.end() && (*same)->GPinZhi < zhuangBei->GPinZhi) worn.erase(same);
    worn.push_back(GoodsManager::CloneGoodsObj(zhuangBei));
}

void Get(const Ref<YiBaoModel>& yiBao) {
    Trial().List_YiBao.push_back(yiBao);
    if (yiBao->YType != "特殊") return;
    if (yiBao->YName == "特殊被动礼包") AddGifts(Kind::BeiDong, SkillManager::GetHunLuanTeShuSkillList());
    else if (yiBao->YName == "强力主动礼包") AddGifts(Kind::ZhuDong, tables::strongActives.Names("礼包"));
    else ++Trial().LDicList_TiSheng[yiBao->YName];
}

}  // namespace XueMaiShiLian
