/*
 * Builds the tinted text that tells players about a work, either as one long message or as a Sheet
 * of parts for screens. Each helper writes one kind of demand, or the reward, and gives an empty
 * text when the work has no such part, so GetWorkShowMsg can join them without asking. Kills,
 * talks and the escort's state are read from the work, but counts of goods come from the bag at
 * the moment of the call. A text that is kept therefore grows stale when either changes.
 */
#include "game/works/WorkTexts.h"

#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// The line break stands in front, so items can be strung together after a heading without a
// separator or a trailing break.
constexpr const char* kItem = "\n      ";

std::string Region(std::string_view name) { return MapManager::GetQuYuShowName(name); }

// A name for which no region is found gives an empty text, and the line then goes on without a
// place.
std::string WithMap(std::string_view name) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(name);
    return region ? Str(MapManager::GetMapNameShow(region->QMapName, true, false), "-", Region(name)) : "";
}

// Callers write the needed count in front, so only the count reached stands in the brackets. 3 of
// 5 gets the first tint; 5 of 5, or more, gets the second.
std::string Progress(int done, int need) { return Str("[", Tinted(done < need ? "#930000" : "#006000", done), "]"); }

std::string Kills(const Work& work) {
    std::string lines;
    for (const auto& kill : work.WList_JiSha)
        lines += Str(kItem, WithMap(kill->XQuYu), " ", Tinted("#750000", kill->XName), " × ", Blue(kill->XCount_need),
                     " ", Progress(kill->XCount_done, kill->XCount_need));
    return lines.empty() ? "" : Str("\n要求击杀：", Tinted("#642100", lines));
}

// The count is that of the bag and isn't capped: a need of 5 with 7 in the largest free stack
// reads × 5 [7], and it falls again when goods are spent.
std::string Things(const Work& work) {
    std::string lines;
    for (const auto& need : work.WList_Goods) {
        lines += Str(kItem, Tinted(MyTool::GetColorByPinZhi(need->XGPinJie), need->XGName), " × ",
                     Blue(need->XGCount_need), " ", Progress(WorkManager::GetGoodsCount(*need), need->XGCount_need));
        // Players find these goods by themselves, so the line ends before any region, holder or
        // drop chance.
        if (need->GetWay == "自行准备") continue;
        lines += Str(" [", WithMap(need->GetQuYu), WorkManager::GetWhoHas(*need), "]");
    }
    return lines.empty() ? "" : Str("\n要求提供：", Tinted("#642100", lines));
}

std::string Followers(const Work& work) {
    std::string lines;
    for (const auto& need : work.WList_SuiCong) {
        lines += Str(kItem, Tinted(MyTool::GetColorByPinZhi(need->SPinJie), need->SName), " ",
                     Tinted("#4F4F4F", "[", Region(need->SQuYuName), "]"));
        // The least aptitudes a follower must have; 0 or less means that nothing is asked for, and
        // that one isn't written.
        const std::pair<const char*, float> least[] = {{"生命", need->SZiZhi_xue_min},
                                                       {"法力", need->SZiZhi_lan_min},
                                                       {"攻击", need->SZiZhi_gong_min},
                                                       {"防御", need->SZiZhi_fang_min}};
        for (const auto& [name, value] : least)
            if (value > 0) lines += Str(" [", name, "资质不低于", Crimson(value), "]");
    }
    return lines.empty() ? "" : Str("\n要求提供：", Tinted("#642100", lines));
}

std::string Talks(const Work& work) {
    std::string lines;
    for (const auto& talk : work.WList_DuiHua)
        lines += Str(kItem, WithMap(talk->NPCQuYu), " ", Tinted("#006030", talk->NPCName), " [",
                     talk->IsDuiHua == 1 ? Green("已完成") : Crimson("未完成"), "]");
    return lines.empty() ? "" : Str("\n要求对话：", Tinted("#642100", lines));
}

// A work holds at most one escort, so it follows on the heading's own line instead of as a list
// item. The health demand is a percentage, left out at 0 or below.
std::string Escort(const Work& work) {
    if (!work.WHuSongObj) return "";
    const WorkHuSong& escort = *work.WHuSongObj;
    std::string text = Str(Tinted("#8600FF", escort.HName), " 到 ", Teal(WithMap(escort.HQuYuName)));
    if (escort.HXue_YaoQiu > 0) text += Str("，生命不低于", Pink(escort.HXue_YaoQiu, "%"));
    if (escort.HasFailed()) text += Str(" ", Red("[失败]"));
    return Str("\n要求护送：", Tinted("#642100", text));
}

std::string Reward(const Work& work) {
    if (!work.WJiangLiObj) return "";
    const std::string faction = ShiLiManager::GetShiLiShowName(work.WFromShiLi);
    const JiangLiModel& reward = *work.WJiangLiObj;
    std::string lines;
    const auto add = [&](const std::string& name, int count) {
        if (count > 0) lines += Str(kItem, name, " × ", Blue(count));
    };
    add("金币", reward.JMoney);
    if (!work.WFromShiLi.empty()) {  // without a faction nobody thanks the player
        add(faction + "声望", reward.JShengWang);
        add(faction + "忠诚点", reward.JZhongChengDian);
    }
    add("经验", reward.JJingYan_Hero);
    for (const auto& goods : reward.WGoods)
        if (goods) add(GoodsManager::GetGoodsShowName(*goods), goods->GCount);
    // The hero is created here just to learn its name and isn't added to the roster. If the number
    // yields no hero, the line is left out.
    if (!reward.SuiCongNo.empty())
        if (const auto hero = HeroManager::CreateHeroObjByHeroNo(reward.SuiCongNo, 1))
            lines += Str(kItem, HeroManager::GetHeroShowName(*hero, true));
    return Str("\n任务奖励：", Olive(lines));
}

}  // namespace

std::string WorkManager::GetWhoHas(const WorkGoods& need) {
    return Str(" ", need.JiShaGuaiWuName, " ", need.JiShaGuaiWuDiaoLv);
}

std::string WorkManager::GetWorkShowName(const Work& wObj) {
    constexpr std::pair<std::string_view, std::string_view> kColors[] = {{WorkSort::主线, "#BF0060"},
                                                                         {WorkSort::悬赏, "#A23400"},
                                                                         {WorkSort::支线, "#004B97"},
                                                                         {"试炼", "#8600FF"},
                                                                         {WorkSort::环任务, "#006000"}};
    // These sorts carry more text behind the prefix, so the table, which holds whole names, can't
    // list them.
    const std::string_view color = wObj.WSort.starts_with("分身_") ? "#AE0000" : Lookup(kColors, wObj.WSort);
    return Str(Tinted(color, wObj.WName), "_",
               MyTool::GetLevelShowName(wObj.WLevel, currCunDang.currUserObj->UHeroLevel, false));
}

WorkManager::Sheet WorkManager::GetSheet(const Work& wObj, const char* beforePerson, const char* indent) {
    const std::string faction = ShiLiManager::GetShiLiShowName(wObj.WFromShiLi);
    // The separator and the title go together with the name: when nobody is named, no bare title
    // or empty line is left.
    const auto person = [&](const char* title, const Text& name) {
        return name.empty() ? "" : Str(beforePerson, title, Moss(name));
    };
    Sheet sheet{.sort = Str("任务类别：", Moss(wObj.WSort), "   类型：", Moss(wObj.WType)),
                .title = GetWorkShowName(wObj),
                .desc = Str("任务描述：", Tinted("#844200", wObj.WDesc))};
    if (wObj.WSort == WorkSort::环任务) sheet.title += Str("  ", Pale("[第", Blue(wObj.WIndex), "环]"));
    sheet.head = Str("任务位置：", Moss(Region(wObj.WFromQuYu)), "\n发布势力：", Moss(faction),
                     person("发布人：", wObj.WFromNPC), "\n提交位置：", Moss(Region(wObj.WToQuYu)),
                     person("提交人：", wObj.WToNPC), "\n任务难度：", Tinted("#820041", wObj.WNanDu));
    if (!wObj.WName_child.empty()) sheet.rest = Str("后续任务：", Olive(wObj.WName_child));
    // The break goes between lines only, so `rest` doesn't begin with one. Whoever puts it behind
    // other text must add it, as GetWorkShowMsg does.
    const auto add = [&](const std::string& line) { sheet.rest += Str(sheet.rest.empty() ? "" : "\n", indent, line); };
    // FangQiWork charges by the same function, so the warning and the real cost stay equal.
    if (const int fame = GetShengWangOfFangQi(wObj); fame > 0)
        add(Tinted("#FF5151", "放弃此任务会扣除 ", Blue(fame), " 点 ", Olive(faction), " 的声望！"));
    return sheet;
}

std::string WorkManager::GetWorkShowMsg(const Work& wObj) {
    const Sheet sheet = GetSheet(wObj, "    ", "      ");
    // The demands and the reward bring their own leading line break, which is why nothing stands
    // between them here.
    return Str(sheet.sort, "\n任务名称：", sheet.title, "\n", sheet.head, "\n", sheet.desc, Kills(wObj), Things(wObj),
               Followers(wObj), Talks(wObj), Escort(wObj), Reward(wObj), sheet.rest.empty() ? "" : "\n", sheet.rest);
}
