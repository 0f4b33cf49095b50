#include "game/goods/GoodsPeiFang.h"

#include <algorithm>
#include <functional>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PeiFangCatalogue.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsMoShuXiang.h"
#include "game/goods/GoodsTeShu.h"
#include "game/player/User_OtherManager.h"
#include "model/Goods.h"
#include "model/User.h"

namespace {

// What the army wears is made like any other, and only named differently.
constexpr std::string_view kArmy = "军用", kStandard = "制式";

std::string GetBaseName(const Text& product) {
    return product.starts_with(kArmy) ? Str(kStandard, product.substr(kArmy.size())) : std::string(product);
}

Ref<Goods> CreateByMoShuXiang(const PeiFangModel& peiFang) {
    const std::string_view name = GoodsManager::GetHeChengName(peiFang);
    return GoodsManager::GetHeChengLeiBie(peiFang) == "装备"
               ? GoodsManager::CreateZhuangBeiByGName_special(name, 5, 3, 5)
               : GoodsManager::CreateGoodsObjByGNameBase(name, 1);
}

// What has no row of its own in the catalogue. Null: any other type.
Ref<Goods> CreateOfType(const PeiFangModel& peiFang) {
    if (peiFang.PType == "附魔") return GoodsManager::CreateGoodsObjByFuMoPeiFang(peiFang);
    if (peiFang.PType == "职业勋章") return GoodsManager::CreateGoodsObjByZhiYeXunZhangPeiFang(peiFang);
    if (peiFang.PType == "合成配方") return CreateByMoShuXiang(peiFang);
    return {};
}

Action LessonFor(const Text& product) {
    return {.refusal = [=] { return User_OtherManager::CheckPeiFangIsXueXi(product) ? "已掌握此配方！" : ""; },
            .act = [=] { User_OtherManager::AddPeiFang(product); }};
}

// Those of a type that churches teach, at any level, and the player hasn't learned.
List<Ref<PeiFangModel>> GetLessons(std::string_view currType) {
    auto lessons = PeiFangCatalogue::CreatePeiFangModelListByTiaoJian(currType);
    std::erase_if(lessons, [](const auto& peiFang) {
        return peiFang->PGetWay != "教堂学习" || User_OtherManager::CheckPeiFangIsXueXi(peiFang->PGoodsName) ||
               !GoodsManager::GetGoodsBaseByPeiFang(*peiFang);
    });
    return lessons;
}

bool IsGoodEnough(const Ref<PeiFangModel>& peiFang) {
    return GoodsManager::GetXueXiDengJi(*peiFang) <= currCunDang.currUserObj->ULevel_jindu;
}

}  // namespace

List<Ref<PeiFangModel>> GoodsManager::GetPeiFangListByTiaoJian(std::string_view currType) {
    auto learned = List<Ref<PeiFangModel>>::Empty();
    if (!currCunDang.currUserOtherObj) return learned;
    for (const Text& name : currCunDang.currUserOtherObj->PeiFangList)
        if (const auto recipe = PeiFangCatalogue::CreatePeiFangModelObjByName(name);
            recipe && recipe->PType == currType)
            learned.push_back(recipe);
    return learned;
}

List<Text> GoodsManager::GetPeiFangOfMap(std::string_view mapName) {
    auto recipes = Map_BaseManager::GetShiWuPeiFangNameListByMapName(mapName);
    std::erase_if(recipes, [](const Text& name) { return User_OtherManager::CheckPeiFangIsXueXi(name); });
    return recipes;
}

Ref<Goods> GoodsManager::CreateGoodsByPeiFang(const PeiFangModel& peiFang, const ZhuangBeiMaking& how) {
    if (const auto gObj = CreateOfType(peiFang)) return gObj;
    const std::string baseName = GetBaseName(peiFang.PGoodsName);
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(baseName);
    if (!base) return CreateZhuangBeiByGName_special(peiFang.PGoodsName, how.nanDu, how.qiangdu, how.min_jipinzhi);
    if (!CheckIsZhuangBei(base)) return CreateGoodsObjByGoodsBase(base, 1);
    const auto piece = CreateZhuangBeiByTiaoJian(baseName, how);
    if (baseName != peiFang.PGoodsName) piece->GName = MyTool::Replace(piece->GName, kStandard, kArmy);
    return piece;
}

Ref<Goods_Base> GoodsManager::GetGoodsBaseByPeiFang(const PeiFangModel& peiFang) {
    if (const auto gObj = CreateOfType(peiFang)) return gObj->GObj_base;
    if (const ZhuangBeiTeShu* special = Goods_BaseManager::GetZhuangBeiTeShu(peiFang.PGoodsName))
        return Goods_BaseManager::CreateGoodsBaseByName_base(special->gName_base);
    return Goods_BaseManager::CreateGoodsBaseByName_base(GetBaseName(peiFang.PGoodsName));
}

OrderedMap<int> GoodsManager::GetGoodsListNeedFromFeiFang(const PeiFangModel& peiFang, int count) {
    OrderedMap<int> goods;
    for (const Text& entry : MyTool::GetStringListByStr(peiFang.PGoodsStr_need)) {
        const size_t mark = std::min(entry.find('_'), entry.size() - 1);
        goods[entry.substr(0, mark)] += MyTool::TryConvertToInt(entry.substr(mark + 1)) * count;
    }
    return goods;
}

// --- What churches teach ---

List<Ref<PeiFangModel>> GoodsManager::GetPeiFangListForXueXi(std::string_view currType) {
    auto offer = GetLessons(currType);
    std::erase_if(offer, std::not_fn(IsGoodEnough));
    return offer;
}

int GoodsManager::GetNextXueXiDengJi(std::string_view currType) {
    int next = 0;
    for (const auto& peiFang : GetLessons(currType))
        if (const int level = GetXueXiDengJi(*peiFang); !IsGoodEnough(peiFang) && (next == 0 || level < next))
            next = level;
    return next;
}

int GoodsManager::GetXueXiDengJi(const PeiFangModel& peiFang) {
    const auto base = GetGoodsBaseByPeiFang(peiFang);
    return base ? base->GLevel : 0;
}

int GoodsManager::GetHuaFei(const PeiFangModel& peiFang) { return GetXueXiDengJi(peiFang) * 40 + 100; }

Action GoodsManager::DoXueXiPeiFang(const PeiFangModel& peiFang) {
    Action lesson = LessonFor(peiFang.PGoodsName);
    lesson.gold = GetHuaFei(peiFang);
    lesson.poor = "没钱别瞎捣乱";
    return lesson;
}
Action GoodsManager::DoXueXiPeiFang(const Goods& peiFang) {
    Action lesson = LessonFor(peiFang.GFuJiaMsg);
    lesson.pieces[peiFang.GId] = 1;
    return lesson;
}
