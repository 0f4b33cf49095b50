#include "game/goods/GoodsTeShu.h"

#include <algorithm>
#include <utility>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "core/Joined.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsZhuangBei.h"
#include "model/Goods.h"
#include "model/ShuXing.h"

namespace {

// What it always bears, each at a level that fits the piece.
std::string RollCiZhui(const Goods& gObj, const ZhuangBeiTeShu& row) {
    List<Text> names = MyTool::GetStringListByStr(row.ciZhui), entries;
    if (gObj.GObj_base->GSort == GoodsSort::武器)
        names.insert(names.begin(), GoodsManager::GetWuQiCiZhuiByType(gObj.GObj_base->GType));
    const int level = GoodsManager::GetMaxCiZhuiLevel(gObj);
    for (const Text& name : names)
        if (const auto entry = GoodsManager::GetCiZhuiStrByTiaoJian(name, std::max(level - 3, 1), level);
            !entry.empty())
            entries.push_back(entry);
    return MyTool::JoinStr(entries);
}

// A number behind a name makes it and all that follow stronger.
void RollShuXing(Goods& gObj, std::string_view names, float jiaCheng) {
    for (const Text& each : MyTool::GetStringListByStr(names)) {
        const std::string_view entry = each;
        const size_t mark = std::min(entry.find('_'), entry.size());
        if (mark < entry.size()) jiaCheng += MyTool::TryConvertToFloat(entry.substr(mark + 1));
        const auto model = Goods_BaseManager::CreateZhuangBeiShuXingModelByName(entry.substr(0, mark));
        GoodsManager::AddZhuangBeiShuXing(gObj, *model, jiaCheng);
    }
}

// As its row says, but for what is set for it alone.
Ref<Goods> CreateZhuangBeiByTiaoJian_banchengpin(const ZhuangBeiTeShu& row, float jiaCheng, int nanDu, int jiPinZhi) {
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(row.gName_base);
    const auto gObj = New<Goods>({
        .GId = MyTool::CreateGuid(),
        .GName_base = base->GName_Base,
        .GImg_replace = row.gName,
        .GObj_base = base,
        .GName = row.gName,
        .GZhuangBeiMsg = New<ZhuangBei_Msg>(
            {.GJiPinValue = jiPinZhi, .GFuJiaShuXing = New<HShuXing>(), .GNaiJiu = GoodsManager::kNaiJiu}),
        .GPinZhi = row.pinZhi,
        .GCount = 1,
        .GPosition = "0",
    });
    ZhuangBei_Msg& msg = *gObj->GZhuangBeiMsg;
    if (base->GSort == GoodsSort::马匹) msg.GFuJiaShuXing->HSuDu_move = GoodsManager::GetMaPiSuDuByPinJie(row.pinZhi);
    msg.GCiZhuiStr = RollCiZhui(*gObj, row);
    GoodsManager::GetZhuangBeiZhuShuXing(*gObj, nanDu, jiPinZhi);
    RollShuXing(*gObj, row.shuXing, jiaCheng);
    return gObj;
}

// The same affixes at the same levels, each with a new aim.
std::string AimCiZhui(std::string_view ciZhuiStr) {
    return Joined(SkillEntry::ParseAll(ciZhuiStr), ",", [](const SkillEntry& each) {
        return GoodsManager::GetCiZhuiStrByTiaoJian(each.name, each.level, each.level);
    });
}

}  // namespace

Ref<Goods> GoodsManager::CreateZhuangBeiByGName_special(std::string_view gName, int nanDu, int qiangdu,
                                                        int fix_jipinzhi) {
    int jiPinZhi = std::max(CreateZhuangBeiJiPinZhi(nanDu, qiangdu), fix_jipinzhi);
    const float jiaCheng = float(qiangdu) * 0.3f + (float(nanDu + jiPinZhi) * 0.05f + 1);
    const int nanDu_real = nanDu + 2 * qiangdu;

    const ZhuangBeiTeShu* row = Goods_BaseManager::GetZhuangBeiTeShu(gName);
    if (!row) return {};
    if (row->isJiPin) jiPinZhi = 10;
    if (jiPinZhi == 0) jiPinZhi = CreateZhuangBeiJiPinZhi(nanDu_real, row->isByQiangDu ? qiangdu : 0);

    const auto gObj = CreateZhuangBeiByTiaoJian_banchengpin(*row, jiaCheng, nanDu_real, jiPinZhi);
    ZhuangBei_Msg& msg = *gObj->GZhuangBeiMsg;
    msg.GNanDu = nanDu;
    msg.GQiangDu = qiangdu;
    msg.GZhiYeXianDing = row->zhiYe;
    HShuXing& shuXing = *msg.GFuJiaShuXing;
    for (const auto& [field, value, isAdded, source] : row->shuXingStr)
        if (source) shuXing.*field = std::exchange(shuXing.*source, 0);
        else shuXing.*field = isAdded ? shuXing.*field + value : value;
    msg.GCiZhuiStr = AimCiZhui(row->ciZhuiStr.empty() ? std::string_view(msg.GCiZhuiStr) : row->ciZhuiStr);
    SuiJiShengChengKongWei(*gObj);
    return gObj;
}
