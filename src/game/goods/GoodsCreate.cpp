#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsManager.h"
#include "model/Goods.h"

namespace {

constexpr const char* kGrades[] = {"一阶", "二阶", "三阶", "四阶", "五阶"};

// What follows the kind in "传送卷轴_晨钟城": empty for another kind.
std::string_view TargetOf(std::string_view gName_base, std::string_view kind) {
    if (!gName_base.starts_with(kind) || !gName_base.substr(kind.size()).starts_with('_')) return {};
    gName_base.remove_prefix(kind.size() + 1);
    return gName_base.substr(0, gName_base.find('_'));
}

}  // namespace

Ref<Goods> GoodsManager::CreateGoodsObjByGoodsBase(const Ref<Goods::Goods_Base>& gObj_base, int gCount) {
    return New<Goods>({
        .GId = MyTool::CreateGuid(),
        .GName_base = gObj_base->GName_Base,
        .GImg_replace = "",
        .GObj_base = gObj_base,
        .GName = gObj_base->GName_Base,
        .GFuJiaMsg = "",
        .GPinZhi = gObj_base->GPinZhi,
        .GCount = gObj_base->GCanDieJia == 1 ? gCount : 1,
        .GPosition = "0",
    });
}

Ref<Goods> GoodsManager::CreateGoodsObjByGNameBase(std::string_view gName_base, int gCount) {
    if (const auto quYu = TargetOf(gName_base, "传送卷轴"); !quYu.empty())
        return CreateGoodsObjByChuanSongJuanZhou(quYu, gCount);
    if (const auto product = TargetOf(gName_base, "配方"); !product.empty()) return CreateGoodsObjByPeiFang(product);
    const auto base = Goods_BaseManager::GetInstrance().CreateGoodsBaseByName_base(gName_base);
    return base ? CreateGoodsObjByGoodsBase(base, gCount) : nullptr;
}

GoodsManager::GoodsList GoodsManager::CreateGoodsListByStr(std::string_view goodsStr, int times) {
    auto list = GoodsList::Empty();
    for (const Text& entry : MyTool::GetStringListByStr(goodsStr)) {
        const size_t mark = entry.find('_');
        if (mark == Text::npos) break;
        const int count = MyTool::TryConvertToInt(entry.substr(mark + 1)) * times;
        if (count <= 0) continue;
        if (const auto gObj = CreateGoodsObjByGNameBase(entry.substr(0, mark), count)) list.push_back(gObj);
    }
    return list;
}

Ref<Goods> GoodsManager::CreateGoodsObjByMoney(int gCount) { return CreateGoodsObjByGNameBase("金币", gCount); }

Ref<Goods> GoodsManager::CreateGoodsObjByChuanSongJuanZhou(std::string_view quyuName, int gCount) {
    const auto scroll = CreateGoodsObjByGNameBase("传送卷轴", gCount);
    scroll->GCount = gCount;
    scroll->GFuJiaMsg = quyuName;
    return scroll;
}

Ref<Goods> GoodsManager::CreateGoodsObjByWork(std::string_view gName, std::string_view gImg_no, int gCount) {
    const auto goods = CreateGoodsObjByGNameBase("任务品", gCount);
    goods->GName = gName;
    goods->GImg_replace = gImg_no;
    return goods;
}

Ref<Goods> GoodsManager::GetGoodsObjAutoByGType(std::string_view gType, int currLevel, int gCount) {
    const auto base = Goods_BaseManager::GetInstrance().CreateGoodsBaseObjForMaxLevel("", gType, currLevel);
    return base ? CreateGoodsObjByGoodsBase(base, gCount) : nullptr;
}

Ref<Goods> GoodsManager::CreateGoodsObjByWorkJuanZhou(std::string_view workName, std::string_view goodsImgNo,
                                                      std::string_view goodsName) {
    const auto scroll = CreateGoodsObjByGNameBase("任务卷轴", 1);
    scroll->GFuJiaMsg = workName;
    scroll->GImg_replace = goodsImgNo;
    if (!goodsName.empty()) scroll->GName = goodsName;
    return scroll;
}

Ref<Goods> GoodsManager::CreateGoodsObjByPeiFang(std::string_view peifangName) {
    const auto recipe = CreateGoodsObjByGNameBase("配方", 1);
    recipe->GFuJiaMsg = peifangName;
    recipe->GName = Str("配方：", peifangName);
    return recipe;
}

Ref<Goods> GoodsManager::CreateGoodsObjByJiNengShi(std::string_view skillName, int sPinJie) {
    return CreateStone("技能石", skillName, sPinJie);
}
Ref<Goods> GoodsManager::CreateGoodsObjByFuZhuShi(std::string_view skillName, int sPinJie) {
    return CreateStone("辅助石", skillName, sPinJie);
}
Ref<Goods> GoodsManager::CreateStone(std::string_view kind, std::string_view skillName, int sPinJie) {
    if (sPinJie < 1 || sPinJie > int(std::size(kGrades))) return {};
    const auto stone = CreateGoodsObjByGNameBase(Str(kGrades[sPinJie - 1], kind), 1);
    if (stone) stone->GFuJiaMsg = skillName;
    return stone;
}

Ref<Goods> GoodsManager::CreateGoodsObjByCiZhui(std::string_view cName) {
    const auto ciZhui = CreateGoodsObjByGNameBase("词缀", 1);
    ciZhui->GFuJiaMsg = cName;
    return ciZhui;
}

Ref<Goods> GoodsManager::CreateGoodsObjByYuYan(std::string_view race) {
    const auto book = CreateGoodsObjByGNameBase("语言书籍", 1);
    book->GFuJiaMsg = race;
    return book;
}

Ref<Goods> GoodsManager::CreateGoodsObjByQiShu(std::string_view hModelName) {
    constexpr std::pair<std::string_view, const char*> kMounts[] = {{"狼", "霜狼"},       {"豹", "夜刃豹"},
                                                                    {"迅猛龙", "迅猛龙"}, {"科多兽", "科多兽"},
                                                                    {"山羊", "山羊"},     {"战马", "军马"}};
    for (const auto& [model, mount] : kMounts)
        if (model == hModelName) {
            const auto book = CreateGoodsObjByGNameBase("骑术书籍", 1);
            if (book) book->GFuJiaMsg = mount;
            return book;
        }
    return {};
}
