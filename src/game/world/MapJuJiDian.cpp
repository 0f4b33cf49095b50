#include "game/world/MapJuJiDian.h"

#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/GuaiDui.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/MapTables.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/QuYuTables.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "model/Goods.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

using Target = Ref<QuYuMuBiao>;

// What a gathering point is called: the name of its monsters with a word before or after it.
struct Word {
    std::string_view before, after;
    std::string With(std::string_view name) const { return Str(before, name, after); }
};

// The gathering points that appear by themselves. The bigger a distribution, the more of them it has: one appears when
// a roll between the bounds is at most ten times the size.
struct Tier {
    Word word;
    int least, most;
};
constexpr Tier kTiers[] = {
    {{"游荡的", ""}, 0, 0}, {{"散乱的", ""}, 5, 20}, {{"聚集的", ""}, 10, 30},
    {{"", "营地"}, 15, 40}, {{"", "老巢"}, 20, 50},
};

// The ladder that beaten ones climb: two steps when a roll reaches the last number, one when it reaches the one before.
constexpr int kNever = 999;
struct Step {
    Word word;
    int tier, nanDu;
    int one, two;
};
constexpr Step kLadder[] = {
    {{"聚集的", ""}, 3, 1, 0, 94},      {{"", "营地"}, 3, 1, 20, 95},           {{"", "老巢"}, 4, 1, 40, 96},
    {{"", "圣地"}, 5, 2, 50, 97},       {{"", "深渊Ⅰ"}, 6, 3, 70, 98},          {{"", "深渊Ⅱ"}, 7, 4, 75, 99},
    {{"", "深渊Ⅲ"}, 8, 5, 80, 99},      {{"", "深渊Ⅳ"}, 9, 6, 85, 99},          {{"", "深渊Ⅴ"}, 10, 7, 90, kNever},
    {{"", "深渊Ⅵ"}, 11, 8, 95, kNever}, {{"", "深渊Ⅶ"}, 12, 9, kNever, kNever},
};
constexpr int kHorn = 6;  // horns of the grades 1 to 4 call for the steps after this one

// The same monsters at another step.
Target Raised(const QuYuMuBiao& from, const Step& step) {
    return MapManager::CreateQuYuMuBiaoForJuJiDian(from.MQuYuName, step.word.With(from.MName_base), from.MName_base,
                                                   step.nanDu, step.tier, from.GuaiDuiStrList, from.MDesc,
                                                   from.MZhenYing);
}

// What grows, lies or swims in the open, and the goods that it is gathered as.
struct Resource {
    std::string_view name, gSort, gType;
};
constexpr Resource kResources[] = {{"草药", GoodsSort::材料, GoodsType::草药},
                                   {"矿物", GoodsSort::材料, GoodsType::矿物},
                                   {"鱼群", GoodsSort::材料, GoodsType::鱼货},
                                   {"宝箱", GoodsSort::制品, GoodsType::宝箱}};

// In place of these the rarest herb grows now and then, in percent.
constexpr std::string_view kRarestHerb = "黑莲花";
constexpr std::pair<std::string_view, int> kRareHerbs[] = {{"龙血藤", 20}, {"月泪草", 14}, {"金丝荆", 11}};

}  // namespace

List<Ref<QuYuMuBiao>> MapManager::CreateMuBiaoListFor_jujidian(const QuYu& currQuYu) {
    auto list = List<Ref<QuYuMuBiao>>::Empty();
    for (const auto& fenBu : currQuYu.QGuaiWuFenBuList)
        for (const Tier& tier : kTiers)
            if (MyTool::RollDianOne(tier.least, tier.most) <= 10 * fenBu->GuiMo)
                list.push_back(CreateQuYuMuBiaoForJuJiDian(
                    currQuYu.QName, tier.word.With(fenBu->JuJiDianName), fenBu->JuJiDianName, fenBu->NanJuJiaCheng + 1,
                    int(&tier - kTiers) + 1, fenBu->GuaiDuiStrList, "可探索的聚集点", fenBu->ZhenYing));
    return list;
}

Ref<QuYuMuBiao> MapManager::CreateQuYuMuBiaoForJuJiDian(std::string_view quYuName, std::string_view jName,
                                                        std::string_view jName_base, int jNanDu, int jNanDu_jujidian,
                                                        const List<Text>& guaiDuList, std::string_view jDesc,
                                                        std::string_view jZhenYing) {
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MZhenYing = jZhenYing,
        .MQuYuName = quYuName,
        .MType = MuBiaoType::聚集点,
        .MName = jName,
        .MName_base = jName_base,
        .MImg_path = Str("Hero_Face/", GetSuiJiImgNoByGuaiDuiList(guaiDuList)),
        .MNanDu = jNanDu,
        .MNanDu_jujidian = jNanDu_jujidian,
        .MDesc = jDesc,
        .GuaiDuiStrList = guaiDuList,
    });
}

std::string MapManager::GetSuiJiImgNoByGuaiDuiList(const List<Text>& guaiDuiList) {
    std::vector<GuaiDui> groups(guaiDuiList.begin(), guaiDuiList.end());
    std::erase_if(groups, [](const GuaiDui& group) { return group.isXiYou; });
    if (groups.empty()) return "";
    const GuaiDui& group = groups[size_t(MyTool::RollDianOne(0, int(groups.size()) - 1))];
    if (!group.portrait.empty()) return std::string(group.portrait);
    const auto model = MyTool::RollOneFromList(group.models);
    const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(model);
    return base ? std::string(MyTool::RollOneFromList(MyTool::GetStringListByStr(base->HImg_face))) : "";
}

std::vector<std::pair<Text, int>> MapManager::GetZiYuanList(const QuYu& currQuYu) {
    std::vector<std::pair<Text, int>> list;
    for (const Text& entry : MyTool::GetStringListByStr(currQuYu.QZiYuanFenBuStr))
        if (const size_t mark = entry.find('_'); mark != 0 && mark != std::string::npos)
            list.emplace_back(entry.substr(0, mark), MyTool::TryConvertToInt(entry.substr(mark + 1)));
    return list;
}

List<Ref<QuYuMuBiao>> MapManager::CreateMuBiaoListFor_ziyuan(const QuYu& currQuYu) {
    auto list = List<Ref<QuYuMuBiao>>::Empty();
    for (const auto& [name, chance] : GetZiYuanList(currQuYu)) {
        if (chance <= 0 || !MyTool::Rolls(chance)) continue;
        if (const Target target = CreateMuBiaoObjFor_ziyuan(currQuYu.QName, name, currQuYu.QLevel_avg, false))
            list.push_back(target);
    }
    return list;
}

Ref<QuYuMuBiao> MapManager::CreateMuBiaoObjFor_ziyuan(std::string_view quYuName, std::string_view ziYuanName,
                                                      int quYuLevel, bool isShowOnly) {
    const auto resource = std::ranges::find(kResources, ziYuanName, &Resource::name);
    if (resource == std::end(kResources)) return {};
    auto goods = Goods_BaseManager::CreateGoodsBaseObjForMaxLevel(resource->gSort, resource->gType, quYuLevel);
    if (!isShowOnly)
        for (const auto& [herb, chance] : kRareHerbs)
            if (goods && goods->GName_Base == herb && MyTool::Rolls(chance))
                goods = Goods_BaseManager::CreateGoodsBaseByName_base(kRarestHerb);
    if (!goods) return {};
    return New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = quYuName,
        .MType = MuBiaoType::资源点,
        .MName = goods->GName_Base,
        .MImg_path = Str("Img_Goods/", goods->GImg_No),
        .MNanDu = 1,
        .MDesc = goods->GDesc,
    });
}

Ref<QuYuMuBiao> MapManager::TryCreateMuBiaoByMuBiaoOld(const Target& oldMuBiao, int jiaCheng) {
    if (!oldMuBiao || oldMuBiao->MType != MuBiaoType::聚集点) return {};
    const auto isAt = [&](const Step& step) { return step.word.With(oldMuBiao->MName_base) == oldMuBiao->MName; };
    const auto step = std::ranges::find_if(kLadder, isAt);
    if (step == std::end(kLadder)) return {};
    const int luck = jiaCheng + MyTool::RollDianOne(1, 100) + 10;
    if (luck >= step->two) return Raised(*oldMuBiao, step[2]);
    if (luck >= step->one) return Raised(*oldMuBiao, step[1]);
    return {};
}

Ref<QuYuMuBiao> MapManager::TryCreateMuBiaoByShenYuanHaoJiao(int gPinJie, std::string_view fixKey) {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here());
    if (!region) return {};
    const bool isKnown = gPinJie >= 1 && gPinJie <= 4;
    const Step step = isKnown ? kLadder[kHorn + gPinJie] : Step{{}, 3, 0};
    auto list = CreateMuBiaoListFor_jujidian(*region);
    std::erase_if(list, [&](const Target& target) {
        return target->MZhenYing == currCunDang.currUserObj->UZhenYing ||
               target->MName.find(fixKey) == std::string::npos;
    });
    return list.empty() ? nullptr : Raised(*MyTool::RollOneFromList(list), step);
}

Action MapManager::ChuiShenYuanHaoJiao(const Ref<Goods>& horn, const Ref<QuYuMuBiao>& called) {
    return {.pieces = {{horn->GId, 1}}, .missing = "物品对象不存在", .act = [=] { AddQuYuMuBiao(called); }};
}
