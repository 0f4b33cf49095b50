#include "battle/run/KaiZhan.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/player/UserManager.h"
#include "game/world/TanSuoManager.h"

namespace {

bool Is(std::string_view setting, std::string_view value) {
    return UserManager::GetInstrance().GetUserSetByKey(setting) == value;
}
int Number(std::string_view setting) { return UserManager::GetInstrance().GetUserSetByKey_int(setting); }

// Where the party is. Without a place, where the world's first map is.
Text GetMapName() {
    Map_BaseManager& maps = Map_BaseManager::GetInstrance();
    const auto& user = currCunDang.currUserObj;
    const auto region = user ? maps.CreateQuYuObjByName(user->UQuYuName) : Ref<Map::QuYu>();
    return region ? region->QMapName : maps.CreateMapListAll().at(0)->MName;
}

// What every run has at its start.
Ref<TanSuo> CreateTanSuo(const Ref<GuanQia>& guanQia, const List<Ref<Hero>>& party) {
    const auto run = New<TanSuo>({
        .TGuanQiaObj = guanQia,
        .THeroList_wo = party,
        .TFireLogObj = New<TanSuo::FireLog>({.FGuanQianName = guanQia->GName}),
        .TDicList_Msg = {{"所在地图名称", GetMapName()},
                         {"战斗日志记录方式", UserManager::GetInstrance().GetUserSetByKey("战斗日志记录方式")}},
        .TSuDu_curr = std::clamp(Number("默认战斗速度"), 1, 4),
        .THeroShowType = Is("默认随从显示类型", "图片") ? 0 : 1,
        .TSkillShowType = Is("默认技能显示类型", "图片") ? 0 : 1,
        .TJunTuanSkillYanShi = Number("军团技能自动释放延迟"),
        .TIsZhiLiaoZhaoHuan = Is("照顾召唤物", "开启"),
    });
    for (const auto& hero : party) {
        run->TFireLogObj->FHeroDicList[hero->HId] = hero;
        if (hero->HGuaiWuType == 0) run->THeroIdList_chushi.push_back(hero->HId);
    }
    return run;
}

}  // namespace

std::string KaiZhan::DoFire(const Ref<Map::QuYuMuBiao>& currMuBiao) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(currMuBiao->MName, 0);
    if (!guanQia) return Str("根据《", currMuBiao->MName, "》找不到关卡对象！");
    const auto run =
        CreateTanSuo(guanQia, GetHeroListFromFangAn(FireFangAnManager::GetInstrance().GetCurrFireFangAn()));
    run->TMuBiaoObj = currMuBiao;
    currCunDang.currTanSuoObj = run;
    return "";
}

std::string_view KaiZhan::GetScene(const TanSuo& run) {
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const bool isTest = guanQia.GName.find("测试") != Text::npos && guanQia.GRecordList.size() == 1;
    return isTest || guanQia.GType == "PK" ? "Fire" : "TanSuo";
}

Ref<TanSuo> KaiZhan::CreateRun(std::string_view gName) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(gName, 0);
    if (!guanQia) throw std::invalid_argument(Str("没有这样的关卡：", gName));
    return currCunDang.currTanSuoObj =
               CreateTanSuo(guanQia, currCunDang.currUserObj
                                         ? GetHeroListFromFangAn(FireFangAnManager::GetInstrance().GetCurrFireFangAn())
                                         : TanSuoManager::GetInstrance().CreateTestTanSuo()->THeroList_wo);
}
