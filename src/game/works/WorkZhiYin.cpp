/*
 * Tells where the works in hand lead and whom they concern, for pointing the way, marking maps and
 * preparing fights. Each answer is worked out anew from currCunDang.list_work, the bag and the
 * roster, and nothing is stored or changed here. Kills, talks and goods drop out once they are
 * met, and goods come back when they are lost again. A finished work points to the place where it
 * is handed in.
 */
#include "game/works/WorkZhiYin.h"

#include <algorithm>
#include <iterator>

#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/works/WorkManager.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/Work.h"

namespace {

// Goods may come from several regions.
bool IsShortIn(const WorkGoods& goods, std::string_view quYuName) {
    return MyTool::GetStringListByStr(goods.GetQuYu).Contains(quYuName) && !WorkManager::HasGoods(goods);
}

// A locked hero counts as missing, so the work goes on pointing to where another can be found.
bool IsOwned(const WorkSuiCong& wanted) {
    return std::ranges::any_of(currCunDang.list_HeroSave, [&](const auto& hero) {
        return hero->HName == wanted.SName && hero->HPinJie == wanted.SPinJie && hero->HIsLock == 0;
    });
}

}  // namespace

// The order of the tests is the order in which the player is led: escort, kills, talks, goods,
// followers. With all kills made and a talk open in another region, it gives the talk's region.
// Kills, talks and goods without a region are passed over. For goods the result may be a list of
// several regions; use GetWorkQuYu where one is needed.
std::string WorkManager::GetWorkDingWei(const Work& wObj) {
    if (CheckWorkIsDone(wObj) || wObj.WType == WorkType::运送) return wObj.WToQuYu;
    if (wObj.WType == WorkType::护送 && wObj.WHuSongObj) return wObj.WHuSongObj->HQuYuName;
    for (const auto& kill : wObj.WList_JiSha)
        if (kill->XCount_done < kill->XCount_need && !kill->XQuYu.empty()) return kill->XQuYu;
    for (const auto& talk : wObj.WList_DuiHua)
        if (!talk->IsDuiHua && !talk->NPCQuYu.empty()) return talk->NPCQuYu;
    for (const auto& goods : wObj.WList_Goods)
        if (!goods->GetQuYu.empty() && !HasGoods(*goods)) return goods->GetQuYu;
    for (const auto& wanted : wObj.WList_SuiCong)
        if (!IsOwned(*wanted)) return wanted->SQuYuName;
    return "";
}

Text WorkManager::GetWorkQuYu(const Work& wObj) {
    const auto regions = MyTool::GetStringListByStr(GetWorkDingWei(wObj));
    return regions.empty() ? "" : regions[0];
}

// Names aren't made unique: two works that want the same monster give it twice. Followers are
// listed by region alone, for as long as the work is in hand.
List<Text> WorkManager::GetGuaiWuNameListFormWork(std::string_view currQuYuName) {
    List<Text> names = List<Text>::Empty();
    for (const auto& work : currCunDang.list_work) {
        for (const auto& kill : work->WList_JiSha)
            if (kill->XQuYu == currQuYuName && kill->XCount_done < kill->XCount_need) names.push_back(kill->XName);
        for (const auto& goods : work->WList_Goods)
            if (IsShortIn(*goods, currQuYuName))
                for (const Text& name : MyTool::GetStringListByStr(goods->JiShaGuaiWuName)) names.push_back(name);
        for (const auto& follower : work->WList_SuiCong)
            if (follower->SQuYuName == currQuYuName) names.push_back(follower->SName);
    }
    return names;
}

List<Text> WorkManager::GetNpcNameList(const Work& wObj, std::string_view currQuYuName) {
    List<Text> names = List<Text>::Empty();
    if (CheckWorkIsDone(wObj)) {
        // A finished work has just one person left to see, and open steps no longer matter.
        if (wObj.WToQuYu == currQuYuName) names.push_back(NameOf(wObj.WToNPC));
        return names;
    }
    for (const auto& talk : wObj.WList_DuiHua)
        if (talk->NPCQuYu == currQuYuName && !talk->IsDuiHua) names.push_back(NameOf(talk->NPCName));
    // In works of this type the goods are had from a person, so their holder belongs among the
    // names; for other types the list ends with the talks.
    if (wObj.WType != WorkType::索取) return names;
    for (const auto& goods : wObj.WList_Goods)
        if (IsShortIn(*goods, currQuYuName)) names.push_back(goods->JiShaGuaiWuName);
    return names;
}

List<Text> WorkManager::GetNpcNameListFormWork(std::string_view currQuYuName) {
    List<Text> names = List<Text>::Empty();
    for (const auto& work : currCunDang.list_work)
        std::ranges::copy(GetNpcNameList(*work, currQuYuName), std::back_inserter(names));
    return names;
}

// Chooses as GetGuaiWuNameListFormWork does, but keeps the work's Id with each name, the key by
// which AddWorkJinDu_jisha books kills. Goods dropped by two monsters give two entries with the
// same GoodsName.
List<Ref<JiShaForFire>> WorkManager::GetWorkNeedListForFire(std::string_view quyuName) {
    auto needs = List<Ref<JiShaForFire>>::Empty();
    // Without this, an empty name would match kills that are stored without a region.
    if (quyuName.empty()) return needs;
    for (const auto& work : currCunDang.list_work) {
        for (const auto& kill : work->WList_JiSha)
            if (kill->XQuYu == quyuName && kill->XCount_done < kill->XCount_need)
                needs.push_back(New<JiShaForFire>({.WId = work->Id, .GuaiWuName = kill->XName}));
        for (const auto& goods : work->WList_Goods)
            if (IsShortIn(*goods, quyuName))
                for (const Text& name : MyTool::GetStringListByStr(goods->JiShaGuaiWuName))
                    needs.push_back(New<JiShaForFire>({.WId = work->Id,
                                                       .GuaiWuName = name,
                                                       .GoodsName = goods->XGName,
                                                       .GoodsImgNo = goods->XGImgNo,
                                                       .GoodsPinZhi = goods->XGPinJie,
                                                       .GoodsDiaoLv = goods->JiShaGuaiWuDiaoLv}));
        for (const auto& follower : work->WList_SuiCong)
            if (follower->SQuYuName == quyuName)
                needs.push_back(New<JiShaForFire>({.WId = work->Id, .GuaiWuName = follower->SName}));
    }
    return needs;
}

OrderedMap<int> WorkManager::GetQuYuBiaoJiListFromWork(std::string_view mapName) {
    const auto regions = Map_BaseManager::CreateMapQuYuListByMapName(mapName);
    OrderedMap<int> marks;
    // 1 marks a place to hand in, 0 a place with something left to do. 1 replaces 0 but never the
    // reverse, so a region with both shows 1 whichever work comes first. Regions that aren't on
    // this map are ignored.
    const auto mark = [&](std::string_view name, int value) {
        if (regions.Contains(&QuYu::QName, name) && (value == 1 || !marks.Contains(name))) marks[name] = value;
    };
    for (const auto& work : currCunDang.list_work) {
        if (CheckWorkIsDone(*work)) {
            mark(work->WToQuYu, 1);
            continue;
        }
        for (const auto& kill : work->WList_JiSha)
            if (kill->XCount_done < kill->XCount_need) mark(kill->XQuYu, 0);
        // Goods that come from several regions mark all of those that lie on this map.
        for (const auto& goods : work->WList_Goods)
            if (!HasGoods(*goods))
                for (const Text& name : MyTool::GetStringListByStr(goods->GetQuYu)) mark(name, 0);
        for (const auto& talk : work->WList_DuiHua)
            if (!talk->IsDuiHua) mark(talk->NPCQuYu, 0);
        if (work->WHuSongObj && work->WHuSongObj->HIsDone == 0) mark(work->WHuSongObj->HQuYuName, 0);
    }
    return marks;
}
