// Talking to people: about the works in hand, and those that they offer.
#include <algorithm>

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/UserGuide.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_MuBiaoHuDong.h"
#include "ui/panels/works/Panel_WorkMsg.h"
#include "ui/panels/works/Panel_Work_DuiHua.h"
#include "ui/panels/works/Panel_WorksForNPC.h"

namespace {

constexpr const char* kDummy = "Hero_Face/机械16074";

struct Speaker {
    std::string side, name, face;
    Ref<DialogModel> Says(const std::string& text) const { return New<DialogModel>({side, name, face, text}); }
};
Speaker Player() {
    const auto hero = HeroManager::GetHeroSaveZhuJue();
    return {"左", hero->HName, hero->HImg_face};
}
// Somebody of the region; `called` is how they are named.
Speaker Somebody(const QuYu& region, const std::string& name, const std::string& called) {
    return {"右", called, MapManager::GetNpcImgNoByNPCNameAndQuYuObj(region, name)};
}

}  // namespace

void Panel_Main::LoadRen(const Ref<QuYuMuBiao>& target) {
    const std::string& face = target->MImg_path;
    LoadNPCEvent(target->MName, face.substr(face.find('/') + 1));
}

void Panel_Main::LoadNPCEvent(const std::string& npcName, const std::string& npcNo) {
    if (npcName == "训练假人")
        return Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong(
            npcName, kDummy, "开启一场战斗测试，一般用来测试队伍的伤害！",
            {{"群伤测试", Red("群伤测试")}, {"单伤测试", Red("单伤测试")}},
            [this, npcName, npcNo](const std::string& kind) {
                StartFireTest(npcName, npcNo, kind);
                DoneXinShouZhiYin(27);
            });
    if (npcName == "防御测试") {
        OrderedMap<std::string> menu;
        for (const char* kind :
             {"选择物伤", "选择冰伤", "选择火伤", "选择奥伤", "选择暗伤", "选择自然伤", "选择神圣伤", "选择DEBUFF"})
            menu[kind] = Blue(kind);
        return Open<Panel_WorksForNPC>().LoadMenuForNPC(
            npcName, kDummy, menu,
            [this, npcName, npcNo](const std::string& kind) { StartFireTest(npcName, npcNo, kind); });
    }
    for (const auto& work : currCunDang.list_work)
        if (DoWorkOfNPC(work, npcName, npcNo)) return;

    const auto offers = WorkManager::GetWorkListFromNPCName(currQuYu->QMapName, npcName);
    if (offers.empty()) return DoFixNPCGongNengClickEvent(npcName, npcNo);
    Open<Panel_WorksForNPC>().LoadWorksForNPC(
        npcName, npcNo, offers, [this, npcName, npcNo](const Ref<Work>& work) { OpenWorkOfNPC(work, npcName, npcNo); });
}

void Panel_Main::StartFireTest(const std::string& npcName, const std::string& npcNo, const std::string& kind) {
    DoFire(MapManager::CreateQuYuMuBiaoForNPC(currQuYu->QName, npcName, npcNo, kind));
}

// --- Works in hand ---

bool Panel_Main::DoWorkOfNPC(const Ref<Work>& work, const std::string& npcName, const std::string& npcNo) {
    const bool hasQuestion = std::ranges::any_of(work->WList_DuiHua, [&](const auto& talk) {
        return !talk->IsDuiHua && talk->NPCQuYu == currQuYu->QName && WorkManager::NameOf(talk->NPCName) == npcName;
    });
    const Speaker player = Player();
    if (hasQuestion && work->WName == "完成新手指引" && UserManager::IsGuided()) {
        const Speaker other = Somebody(*currQuYu, npcName, work->WToNPC);
        PlayDialogEvent({other.Says("咦，你还没完成新手指引任务吗？"), player.Says("没呢没呢，就快了"),
                         other.Says("那还在这里瞎混？"), player.Says("好的，马上就去！")},
                        {});
        return true;
    }
    if (hasQuestion) {
        Open<Panel_Work_DuiHua>().LoadWorkDuiHua(work, npcName, npcNo, [this, work, npcName] {
            if (work->WToQuYu == currQuYu->QName && WorkManager::NameOf(work->WToNPC) == npcName) DoTiJiaoWork(work);
        });
        return true;
    }
    if (work->WType != WorkType::索取) return false;
    const auto need = std::ranges::find_if(work->WList_Goods, [&](const auto& goods) {
        return goods->JiShaGuaiWuName == npcName && !WorkManager::HasGoods(*goods);
    });
    if (need == work->WList_Goods.end()) return false;
    const List<Ref<Goods>> fetched = {
        GoodsManager::CreateGoodsObjByWork((*need)->XGName, (*need)->XGImgNo, (*need)->XGCount_need)};
    const Speaker other = Somebody(*currQuYu, npcName, npcName);
    PlayDialogEvent({player.Says(Str("你好，", work->WToNPC, " 要的东西准备好了吗？")),
                     other.Says(Str("哦，你是来取 ", (*need)->XGName, " 的吧，都准备好了")),
                     player.Says("对对，我现在能取走它吗？"), other.Says("快带走吧，路上注意安全！")},
                    [this, fetched] {
                        PlayGoodsTiaoDong(fetched);
                        GoodsManager::AddGoodsList(fetched, {.isHuShiGuoLv = false});
                    });
    return true;
}

// --- What was picked from their list ---

void Panel_Main::OpenWorkOfNPC(const Ref<Work>& work, const std::string& npcName, const std::string& npcNo) {
    const auto handIn = [this, work] { DoTiJiaoWork(work); };
    if (!WorkManager::CheckHasWork(work->WName)) {
        const auto fresh = Work_BaseManager::IsTeShuXuanShang(work->WName)
                               ? Work_BaseManager::CreateWorkByXuanShang_teshu(work->WName)
                               : Work_BaseManager::CreateWorkByName(work->WName);
        return Open<Panel_WorkMsg>().LoadWorkMsg(fresh);
    }
    if (!WorkManager::CheckWorkIsDone(*work)) return Open<Panel_WorkMsg>().LoadWorkMsg(work);
    if (!work->WDialog_done.empty()) return Open<Panel_Work_DuiHua>().LoadWorkDown(work, npcName, npcNo, handIn);
    const Speaker player = Player(),
                  other = Somebody(*currQuYu, std::string(WorkManager::NameOf(work->WToNPC)), work->WToNPC);
    PlayDialogEvent(
        {player.Says(Str("你好，我来提交任务《", work->WName, "》了")), other.Says("哟，终于是完成了，不容易啊！"),
         player.Says("那个、、、奖励该给了吧？"), other.Says("哦，那是肯定的，快拿去吧！")},
        handIn);
}
