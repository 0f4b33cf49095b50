#include "game/goods/GoodsCreate.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroZuoQi.h"
#include "model/Goods.h"

namespace {

constexpr const char* kFuMoPeiFang = "附魔配方";
constexpr const char* kGrades[] = {"一阶", "二阶", "三阶", "四阶", "五阶"};

// What follows the kind in "传送卷轴_晨钟城": empty for another kind.
std::string_view TargetOf(std::string_view gName_base, std::string_view kind) {
    if (!gName_base.starts_with(kind) || !gName_base.substr(kind.size()).starts_with('_')) return {};
    gName_base.remove_prefix(kind.size() + 1);
    return gName_base.substr(0, gName_base.find('_'));
}

}  // namespace

Ref<Goods> GoodsManager::CreateGoodsObjByGoodsBase(const Ref<Goods_Base>& gObj_base, int gCount) {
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
    if (const auto no = TargetOf(gName_base, "生命契约"); !no.empty()) return CreateGoodsObjByShengMingQiYue(no);
    const auto base = Goods_BaseManager::CreateGoodsBaseByName_base(gName_base);
    return base ? CreateGoodsObjByGoodsBase(base, gCount) : nullptr;
}

GoodsManager::GoodsList GoodsManager::CreateGoodsListByStr(std::string_view goodsStr, int times) {
    auto list = GoodsList::Empty();
    for (const Text& entry : MyTool::GetStringListByStr(goodsStr)) {
        const size_t mark = entry.find('_');
        if (mark == Text::npos) break;
        const int count = MyTool::TryConvertToInt(entry.substr(mark + 1)) * times;
        if (count <= 0) continue;
        // What doesn't stack comes piece by piece.
        for (int left = count; left > 0; left -= list.back()->GCount) {
            const auto gObj = CreateGoodsObjByGNameBase(entry.substr(0, mark), left);
            if (!gObj) break;
            list.push_back(gObj);
        }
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
    const auto base = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel("", gType, currLevel);
    return base ? CreateGoodsObjByGoodsBase(base, gCount) : nullptr;
}

namespace {

Ref<Goods> CreateWithFuJia(std::string_view gName_base, std::string_view fuJia, std::string_view gName = {}) {
    const auto goods = GoodsManager::CreateGoodsObjByGNameBase(gName_base, 1);
    if (!goods) return {};
    goods->GFuJiaMsg = fuJia;
    if (!gName.empty()) goods->GName = gName;
    return goods;
}

Ref<Goods> CreateStone(std::string_view kind, std::string_view skillName, int sPinJie) {
    if (sPinJie < 1 || sPinJie > int(std::size(kGrades))) return {};
    return CreateWithFuJia(Str(kGrades[sPinJie - 1], kind), skillName);
}

}  // namespace

Ref<Goods> GoodsManager::CreateGoodsObjByWorkJuanZhou(std::string_view workName, std::string_view goodsImgNo,
                                                      std::string_view goodsName) {
    const auto scroll = CreateWithFuJia("任务卷轴", workName, goodsName);
    scroll->GImg_replace = goodsImgNo;
    return scroll;
}

Ref<Goods> GoodsManager::CreateGoodsObjByPeiFang(std::string_view peifangName) {
    return CreateWithFuJia("配方", peifangName, Str("配方：", peifangName));
}

Ref<Goods> GoodsManager::CreateGoodsObjByFuMoPeiFang(const PeiFangModel& currPeiFang) {
    const auto recipe = CreateWithFuJia(kFuMoPeiFang, currPeiFang.PFuJiaMsg, currPeiFang.PGoodsName);
    SetFuMoPeiFangLevel(*recipe);
    return recipe;
}

void GoodsManager::SetFuMoPeiFangLevel(Goods& gObj) {
    constexpr std::pair<const char*, int> kLevels[] = {{"初级", 20}, {"中级", 40}, {"高级", 60}};
    if (gObj.GName_base != kFuMoPeiFang) return;
    for (const auto& [grade, level] : kLevels)
        if (gObj.GName.find(grade) != Text::npos) {
            gObj.GObj_base->GLevel = level;
            return;
        }
}

Ref<Goods> GoodsManager::CreateGoodsObjByJiNengShi(std::string_view skillName, int sPinJie) {
    return CreateStone("技能石", skillName, sPinJie);
}
Ref<Goods> GoodsManager::CreateGoodsObjByFuZhuShi(std::string_view skillName, int sPinJie) {
    return CreateStone("辅助石", skillName, sPinJie);
}

Ref<Goods> GoodsManager::CreateGoodsObjByCiZhui(std::string_view cName) { return CreateWithFuJia("词缀", cName); }
Ref<Goods> GoodsManager::CreateGoodsObjByYuYan(std::string_view race) { return CreateWithFuJia("语言书籍", race); }
Ref<Goods> GoodsManager::CreateGoodsObjByShengMingQiYue(std::string_view hNo) {
    return CreateWithFuJia("生命契约", hNo);
}

Ref<Goods> GoodsManager::CreateGoodsObjByZhiYeXunZhang(std::string_view currZhiYe, std::string_view zName, int pinJie,
                                                       int level, std::string_view skillNameStr, int currType) {
    const auto medal = CreateWithFuJia("职业勋章", Str(currZhiYe, "|", currType, "|", skillNameStr), zName);
    medal->GPinZhi = pinJie;
    medal->GObj_base->GLevel = level;
    return medal;
}

Ref<Goods> GoodsManager::CreateGoodsObjByZhiYeXunZhangPeiFang(const PeiFangModel& pObj_temp) {
    const auto grade =
        std::ranges::find_if(kGrades, [&](const char* each) { return pObj_temp.PGoodsName == Str(each, "通用勋章"); });
    const int pinJie = grade == std::end(kGrades) ? 1 : int(grade - std::begin(kGrades)) + 1;
    return CreateGoodsObjByZhiYeXunZhang(ZhiYe::通用, pObj_temp.PGoodsName, pinJie, 1, "", 1);
}

Ref<Goods> GoodsManager::CreateGoodsObjByQiShu(std::string_view hModelName) {
    const std::string_view mount = HeroManager::GetZuoQiOf(hModelName);
    return mount.empty() ? nullptr : CreateWithFuJia("骑术书籍", mount);
}
