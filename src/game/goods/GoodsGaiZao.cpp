#include "game/goods/GoodsGaiZao.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/skills/SkillStrings.h"
#include "model/Goods.h"
#include "model/ShuXing.h"
#include "model/Skill.h"

namespace {

using namespace GoodsManager;

constexpr const char* kShuXing[] = {
    "血量", "血量恢复", "盾量",     "盾量恢复", "蓝量",     "蓝量恢复", "物伤",     "护甲",     "冰抗",
    "火抗", "奥抗",     "暗抗",     "自然抗",   "普攻速度", "命中",     "精准",     "法穿",     "暴击",
    "暴伤", "暴抗",     "反伤",     "反击",     "追击",     "格挡",     "格挡加成", "法术格挡", "法术格挡加成",
    "闪避", "混乱抗性", "混乱增强", "昏迷抗性", "昏迷增强", "禁锢抗性", "禁锢增强", "封印抗性", "封印增强"};

Ref<Goods> FindPiece(std::string_view gId) { return GetZhuangBeiById(gId, CanGaiZao); }

// What may come in place of an attribute: whatever suits the piece, and isn't listed as its own.
List<Ref<ZhuangBeiShuXingModel>> GetShuXingPool(const Goods& gObj) {
    auto models = Goods_BaseManager::CreateZhuangBeiShuXingModelListAll();
    std::erase_if(models, [&, own = GetGaiZaoShuXing(gObj)](const auto& model) {
        return own.Find(model->SName) ||
               (!model->SXianDing.empty() && model->SXianDing.find(gObj.GObj_base->GType) == Text::npos);
    });
    return models;
}

List<Ref<Skill_BeiDong>> GetCiZhuiPool(const Goods& gObj, int level) {
    auto pool = Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::装备词缀, level);
    const auto own = GetGaiZaoCiZhui(gObj);
    std::erase_if(pool, [&](const auto& ciZhui) {
        const bool aimsAtSomething = ciZhui->SName.find('[') != Text::npos;
        const bool isForOthers = !ciZhui->SXianDing_other.empty() && ciZhui->SXianDing_other != gObj.GObj_base->GSort;
        return aimsAtSomething || isForOthers || own.Contains(&Skill_BeiDong::SName, ciZhui->SName);
    });
    return pool;
}

}  // namespace

bool GoodsManager::CanGaiZao(const Goods& gObj) {
    return gObj.GIsLock == 0 && gObj.GPinZhi >= 3 && CheckIsZhuangBei(gObj.GObj_base) &&
           gObj.GObj_base->GSort != GoodsSort::马匹 && gObj.GZhuangBeiMsg && gObj.GZhuangBeiMsg->GCount_xing == 0;
}

// --- Attributes ---

OrderedMap<float> GoodsManager::GetGaiZaoShuXing(const Goods& gObj) {
    OrderedMap<float> values;
    for (const char* name : kShuXing)
        if (const float value = shuxing::Find(name)->In(*gObj.GZhuangBeiMsg->GFuJiaShuXing); value > 0)
            values[name] = value;
    return values;
}

Action GoodsManager::ChongZhiShuXing(std::string_view gId, std::string_view shuXingName) {
    constexpr int kPrice = 1000;
    constexpr float kJiaCheng = 1.25f;
    const auto gained = New<Gained>();
    return {.gold = kPrice,
            .poor = Str("金币不够，需要", Blue(kPrice)),
            .refusal =
                [id = Text(gId), name = Text(shuXingName)] {
                    const auto gObj = FindPiece(id);
                    if (!gObj) return "找不到装备对象";
                    return GetGaiZaoShuXing(*gObj).Find(name) && !GetShuXingPool(*gObj).empty() ? ""
                                                                                                : "没有可重置的属性！";
                },
            .act =
                [=, id = Text(gId), name = Text(shuXingName)] {
                    const auto gObj = FindPiece(id);
                    const auto model = MyTool::RollOneFromList(GetShuXingPool(*gObj));
                    AddZhuangBeiShuXing(*gObj, *model, kJiaCheng);
                    SetZhuangBeiShuXingValue(*gObj, name, 0);
                    Change<&CunDang::list_goods_baoguo>();
                    gained->text = model->SName;
                },
            .gained = gained};
}

// --- Affixes ---

List<Ref<Skill_BeiDong>> GoodsManager::GetGaiZaoCiZhui(const Goods& gObj) {
    return SkillManager::JieXiSkillBeiDongStr(gObj.GZhuangBeiMsg->GCiZhuiStr);
}

bool GoodsManager::CanChongZhi(const Skill_BeiDong& ciZhui) {
    return ciZhui.SXianDing_other != "特殊" && ciZhui.SFuJiaMsg.empty();
}

List<Ref<Skill_BeiDong>> GoodsManager::GetChongZhiCiZhuiList(const Goods& gObj, const Skill_BeiDong& ciZhui) {
    constexpr int kChoices = 3;
    auto pool = GetCiZhuiPool(gObj, ciZhui.SLevel);
    return MyTool::RollDianFromList(pool, kChoices);
}

Action GoodsManager::ChongZhiCiZhui(std::string_view gId, const Ref<Skill_BeiDong>& ciZhui) {
    return {.goods = {{"灵气水晶", 1}},
            .stack = Stack::Largest,
            .missing = "缺少灵气水晶",
            .refusal = [id = Text(gId)] { return FindPiece(id) ? "" : "找不到装备对象"; },
            .lastRefusal =
                [=, id = Text(gId)] {
                    return GetCiZhuiPool(*FindPiece(id), ciZhui->SLevel).empty() ? "没有可重置的词缀！" : "";
                }};
}
