/*
 * Takes works into the player's hands, counts their progress, and ends them by a reward or by
 * giving up. The works in hand are in currCunDang.list_work, and code that alters the list or a
 * work in it also calls Change for that field. AddWorkObj stores a copy and refuses a second work
 * of the same name, while progress, handing in and giving up find theirs by Id. Handing in and
 * giving up both end in DelWorkObjByObj, which also clears goods made for the work. The scroll and
 * the letter don't take a work at once but return an Action whose parts run later.
 */
#include "game/works/WorkTiJiao.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroNames.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"

namespace {

// A stack with this GName_base was made for a work, so it is removed whole and not by the count
// that is needed.
constexpr std::string_view kWorkGoods = "任务品";

// AddWorkObj starts the countdown under this name and ChuLiTiJiaoWorkLianDong deletes it, so both
// must build it here.
std::string CountdownOf(const Work& work) { return Str(work.WName, "任务刷新"); }

// What was made for works goes whole.
void TakeGoods(const Work& work) {
    // Works of other types leave ordinary goods in the bag; what was made for them still goes
    // later, through DelWorkObjByObj.
    constexpr std::string_view kTaking[] = {WorkType::开启, WorkType::夺取, WorkType::运送, WorkType::收集};
    if (std::ranges::count(kTaking, std::string_view(work.WType)) == 0) return;
    // Keyed by stack, so two needs for the same ordinary goods add up: 3 and 2 take 5 from it.
    OrderedMap<int> taken;
    for (const auto& need : work.WList_Goods)
        if (const auto stack = GoodsManager::GetStack(need->XGName))
            taken[stack->GId] =
                stack->GName_base == kWorkGoods ? stack->GCount : taken[stack->GId] + need->XGCount_need;
    if (!taken.empty()) GoodsManager::DelGoodsDicList(taken);
}

// Of what was made for the work, the largest free stack of each.
void DelWorkGoods(const Work& work) {
    OrderedMap<int> left;
    // The test of GName_base spares ordinary goods that a work merely asks for.
    for (const auto& need : work.WList_Goods)
        if (const auto stack = GoodsManager::GetStack(need->XGName); stack && stack->GName_base == kWorkGoods)
            left[stack->GId] = stack->GCount;
    if (!left.empty()) GoodsManager::DelGoodsDicList(left);
}

// Credits a reward and adds a notice to the caller's list for what came in. It keeps references,
// so the work and the list must outlive it, and the constructor dereferences WJiangLiObj, which
// the caller must have checked.
class Payment {
public:
    Payment(const Work& work, List<Ref<GoodsMoveModel>>& list) : work(work), reward(*work.WJiangLiObj), list(list) {}

    void PayAll() {
        if (reward.JMoney > 0) {
            UserManager::AddMoney(reward.JMoney);
            Show("Img_Goods/金币", Green("金币"), reward.JMoney);
        }
        PayStanding();
        PayJingYan();
        PaySuiCong();
        const auto notices = GoodsManager::AddJiangLi(reward.WGoods, true);
        list.insert(list.end(), notices.begin(), notices.end());
    }

private:
    void Show(const std::string& picture, const std::string& name, int count) {
        list.push_back(New<GoodsMoveModel>({picture, Str(name, " × ", Blue(count))}));
    }

    // The notices are separate but the credit is one call: reputation 10 with loyalty 0 shows one
    // notice and passes on both numbers. Without a faction there is nobody to credit.
    void PayStanding() {
        if (work.WFromShiLi.empty()) return;
        const int fame = reward.JShengWang, loyalty = reward.JZhongChengDian;
        if (fame > 0) Show("Img_Goods/饰3", Purple("声望"), fame);
        if (loyalty > 0) Show("Img_Goods/忠诚点", Tinted("#930093", "忠诚点"), loyalty);
        if (fame > 0 || loyalty > 0) ShiLiManager::AddShengWangAndZhongChengDian(work.WFromShiLi, fame, loyalty);
    }

    void PayJingYan() {
        const auto lessons = WorkManager::GetJingYanList(work);
        for (const auto& [hId, jingYan] : lessons) HeroManager::AddHeroJingYan(hId, jingYan);
        // The notice shows the whole sum, although each hero got a share of it. When nobody is
        // near enough in level, nothing is paid and nothing shown.
        if (!lessons.empty()) Show("Img_Goods/经验", Teal("经验"), reward.JJingYan_Hero);
    }

    void PaySuiCong() {
        if (reward.SuiCongNo.empty()) return;
        const auto hero = HeroManager::CreateHeroObjByHeroNo(reward.SuiCongNo, 1);
        if (!hero) return;
        HeroManager::AddHeroSaveByHObj(*hero);
        list.push_back(
            New<GoodsMoveModel>({Str("Hero_Face/", hero->HImg_face), HeroManager::GetHeroShowName(*hero, true)}));
    }

    const Work& work;
    const JiangLiModel& reward;
    List<Ref<GoodsMoveModel>>& list;
};

// Whether the prey of a bounty stands on the player's side: nobody will hunt it, and the board needs another one.
bool IsOwnSide(const WorkJiSha& kill) {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(kill.XQuYu);
    if (!region) return false;
    // The first camp whose texts contain the name decides, and later camps aren't looked at. A
    // region or prey that isn't found counts as not on the player's side.
    for (const auto& camp : region->QGuaiWuFenBuList)
        for (const Text& monsters : camp->GuaiDuiStrList)
            if (monsters.find(kill.XName) != Text::npos) return camp->ZhenYing == currCunDang.currUserObj->UZhenYing;
    return false;
}

}  // namespace

void WorkManager::AddWorkObj(const Work& wObj) {
    constexpr int kDaysUntilNext = 30;
    AudioManager::PlayYinXiao(YinXiao::翻书重);
    if (CheckHasWork(wObj.WName)) return;
    // A copy with fresh kills and talks, so progress counted in it leaves the caller's object as
    // it was.
    const auto work = CloneWork(wObj, true);
    if (Work_BaseManager::IsTeShuXuanShang(work->WName))
        DaoJiShiManager::AddDaoJiShi("任务", CountdownOf(*work), kDaysUntilNext);
    // The player carries these goods from the start, so they are made and put in the bag together
    // with the work.
    if (work->WType == WorkType::运送) {
        for (const auto& need : work->WList_Goods)
            GoodsManager::AddGoodsOne(
                GoodsManager::CreateGoodsObjByWork(need->XGName, need->XGImgNo, need->XGCount_need),
                {.isHuShiGuoLv = false});
    }
    currCunDang.list_work.push_back(work);
    Change<&CunDang::list_work>();
}

// The work is created once, when the Action is built, and may be null. `act` dereferences it
// unasked, so it may run only after `refusal` has returned an empty text. `refusal` reads the list
// when it is called: with 19 works it lets the scroll pass, with 20 it doesn't.
Action WorkManager::JieShouJuanZhou(const Goods& juanZhou) {
    const auto work = Work_BaseManager::CreateWorkByName(juanZhou.GFuJiaMsg);
    return {.pieces = {{juanZhou.GId, 1}},
            .refusal = [=]() -> std::string {
                if (int(currCunDang.list_work.size()) >= kMostWorks)
                    return Str("当前已经达到可接任务的上限", kMostWorks);
                return work && CheckCanJieShouWork(work->WName) ? "" : "当前任务不可接受";
            },
            .act = [=] { AddWorkObj(*work); },
            .gained = New<Gained>({.text = work ? GetWorkShowName(*work) : ""})};
}

Action WorkManager::KaiQiHuan(const Goods& xin) {
    // Drawn at random once, here, so that the name in `gained` and the work that `act` takes are
    // the same.
    const auto work = Work_BaseManager::CreateWorkBySuiJi_Huan();
    return {.pieces = {{xin.GId, 1}},
            .refusal =
                [=] {
                    if (currCunDang.list_work.Contains(&Work::WSort, WorkSort::环任务))
                        return "当前已有环任务正在进行中，暂时无法接取任务！";
                    return work ? "" : "当前任务不可接受";
                },
            .act = [=] { AddWorkObj(*work); },
            .gained = New<Gained>({.text = work ? GetWorkShowName(*work) : ""})};
}

void WorkManager::AddWorkJinDu_jisha(std::string_view wId, const OrderedMap<int>& dic_add) {
    const auto work = GetWorkObjById(wId);
    if (!work || work->WList_JiSha.empty()) return;
    for (const auto& kill : work->WList_JiSha)
        if (const int* count = dic_add.Find(kill->XName))
            kill->XCount_done = std::min(kill->XCount_need, kill->XCount_done + *count);
    Change<&CunDang::list_work>();
}

List<Ref<Work>> WorkManager::WanChengHuSong() {
    List<Ref<Work>> done;
    for (const auto& work : currCunDang.list_work) {
        const auto& escort = work->WHuSongObj;
        if (work->WType != WorkType::护送 || !escort || escort->HIsDone || escort->HasFailed() ||
            escort->HQuYuName != MapManager::Here())
            continue;
        // Marks the escort as done, so a later call in the same region doesn't report the work
        // again.
        escort->HIsDone = 1;
        done.push_back(work);
    }
    if (!done.empty()) Change<&CunDang::list_work>();
    return done;
}

// Heroes more than 5 levels away are dropped before the sum is divided, so they don't thin the
// shares. Each level of distance then costs 5%. With 200 for a work of level 10 and heroes of
// levels 10, 13 and 16, the last gets nothing, the share is 100, and the others get 100 and 85.
OrderedMap<int> WorkManager::GetJingYanList(const Work& wObj) {
    constexpr int kNear = 5;
    OrderedMap<int> lessons;
    auto learners = HeroManager::GetHeroSaveListCurrFangAn();
    const auto gap = [&](const auto& hero) { return std::abs(hero->HLevel - wObj.WLevel); };
    std::erase_if(learners, [&](const auto& hero) { return gap(hero) > kNear; });
    // The test for no learners must come before the division below, which would otherwise divide
    // by zero.
    if (!wObj.WJiangLiObj || wObj.WJiangLiObj->JJingYan_Hero < 1 || learners.empty()) return lessons;
    const int share = wObj.WJiangLiObj->JJingYan_Hero / int(learners.size());
    for (const auto& hero : learners) lessons[hero->HId] = Round((1 - 0.05f * float(gap(hero))) * float(share));
    return lessons;
}

void WorkManager::AddWorkJinDu_duihua(std::string_view wId, std::string_view npcName) {
    const auto work = GetWorkObjById(wId);
    if (!work) return;
    for (const auto& talk : work->WList_DuiHua) {
        // The stored name may begin with "?", so it is stripped before comparing; callers pass the
        // plain name.
        if (NameOf(talk->NPCName) != npcName) continue;
        talk->IsDuiHua = 1;
        HeroManager::AddQinMiDu(npcName, 1);
        break;
    }
    Change<&CunDang::list_work>();
}

namespace {

void ChuLiTiJiaoWorkLianDong(const Work& wObj) {
    const std::string_view sort = wObj.WSort;
    const bool isTeShu = Work_BaseManager::IsTeShuXuanShang(wObj.WName);
    // An ordinary bounty counts for its board whatever its faction; a special one does so only
    // when it has none.
    const bool isOfBoard = sort == WorkSort::悬赏 && (!isTeShu || wObj.WFromShiLi.empty());  // pirates have no board
    if (isTeShu) DaoJiShiManager::DelDaoJiShi(CountdownOf(wObj));
    if (sort == WorkSort::主线 || sort == WorkSort::支线) User_OtherManager::AddWorkName(wObj.WName);
    if (sort == WorkSort::环任务) ChengJiuManager::AddChengJiuOne(12, "累计完成环任务", 1, false);
    if (sort == WorkSort::支线) ChengJiuManager::AddChengJiuOne(13, "累计完成支线任务", 1, false);
    if (isOfBoard) {
        ChengJiuManager::AddChengJiuOne(26, Str("累计完成", wObj.WFromQuYu, "的悬赏"), 1, false);
        WorkManager::ShuaXinXuanShangWork(wObj.WFromQuYu);
    }
    Change<&CunDang::list_chengjiu>();
}

void DelWorkObjByObj(std::string_view wId) {
    auto& works = Change<&CunDang::list_work>();
    const auto held = std::ranges::find(works, wId, [](const auto& work) { return std::string_view(work->Id); });
    if (held == works.end()) return;
    // Erasing ends the list's hold on the work and makes `held` invalid, so a reference is kept
    // for DelWorkGoods.
    const Ref<Work> work = *held;
    works.erase(held);
    DelWorkGoods(*work);
}

}  // namespace

// The check comes before anything is taken, since a refusal must leave the bag and the roster as
// they were. After it the steps can't be turned back, so new conditions belong up here.
bool WorkManager::TiJiaoWorkObj(std::string_view wId, List<Ref<GoodsMoveModel>>& list_re) {
    const auto held = GetWorkObjById(wId);
    if (!held || !CheckWorkIsDone(*held)) return false;
    TakeGoods(*held);
    for (const auto& hero : GetHeroesFor(*held)) HeroManager::DelHeroSave(hero->HId);
    // Deleting takes the held work out of the list, so the rest reads from a copy. It keeps its
    // progress and its Id, by which DelWorkObjByObj finds the held one.
    const auto work = CloneWork(*held, false);
    ChuLiTiJiaoWorkLianDong(*work);
    DelWorkObjByObj(work->Id);
    // Paid after the work and its goods are gone, so that DelWorkGoods can't sweep up goods that
    // the reward brings.
    if (work->WJiangLiObj) Payment(*work, list_re).PayAll();
    if (work->WSort == WorkSort::主线) UserManager::SaveUserSet(Setting::主线剧情进度, Str(work->WIndex));
    HeroManager::AddQinMiDu(work->WToNPC, 5);
    AudioManager::PlayYinXiao(YinXiao::任务完成);
    return true;
}

// Costs nothing when there is no record of the giver or when goodwill has already reached
// kMostQinMiDu.
int WorkManager::GetQinMiDuOfFangQi(const Work& work) {
    const auto giver = HeroManager::GetNPCQinMiDuModel(work.WFromNPC);
    return giver && giver->NPCQinMiDu < HeroManager::kMostQinMiDu ? 20 : 0;
}

// Three times what the reward would have brought: 15 costs 45. Main works, those without a reward
// or faction, and negative values cost 0.
int WorkManager::GetShengWangOfFangQi(const Work& work) {
    const bool isPaid = work.WSort != WorkSort::主线 && work.WJiangLiObj && !work.WFromShiLi.empty();
    return isPaid ? 3 * std::max(work.WJiangLiObj->JShengWang, 0) : 0;
}

void WorkManager::FangQiWork(std::string_view wId) {
    const auto work = GetWorkObjById(wId);
    if (!work) return;
    DelWorkGoods(*work);  // a second stack goes with the work itself
    HeroManager::AddQinMiDu(work->WFromNPC, -GetQinMiDuOfFangQi(*work));
    if (const int fame = GetShengWangOfFangQi(*work); fame > 0)
        ShiLiManager::AddShengWangAndZhongChengDian(work->WFromShiLi, -fame, 0);
    DelWorkObjByObj(wId);
    // The work is off the list by now but `work` still holds it. One prey on the player's side is
    // enough to refresh the board; other works given up leave it alone.
    if (work->WSort == WorkSort::悬赏 && work->WType == WorkType::猎杀 &&
        std::ranges::any_of(work->WList_JiSha, [](const auto& kill) { return IsOwnSide(*kill); }))
        ShuaXinXuanShangWork(work->WFromQuYu);
}
