#include "battle/run/ZhongDuan.h"

#include <utility>

#include "battle/CeShi.h"
#include "battle/run/JieSuan.h"
#include "battle/run/JieSuanSteps.h"
#include "battle/run/ShouFu.h"
#include "core/CunDangManager.h"
#include "core/Json.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroMoXing.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/FireModel.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/TanSuo.h"

namespace {

// Without what only battles ask for.
Ref<Hero> InShort(const Hero& hero) {
    return New<Hero>({.HId = hero.HId,
                      .HSort = hero.HSort,
                      .HZhiYe = hero.HZhiYe,
                      .HName = hero.HName,
                      .HName_model = hero.HName_model,
                      .HIsSiWang = hero.HIsSiWang,
                      .HPinJie = hero.HPinJie,
                      .HLevel = hero.HLevel,
                      .HZhuangBeiList = hero.HZhuangBeiList,
                      .HPrecent_xue = hero.HPrecent_xue,
                      .HPrecent_lan = hero.HPrecent_lan,
                      .HGuaiWuType = hero.HGuaiWuType});
}

std::string JieSuanTanSuo(ZhongDuan why) {
    const auto run = currCunDang.currTanSuoObj_zhongduan;
    if (!run || !run->TJieSuanMsg.IsNull()) return "";
    const std::string where = Str("《", Crimson(GuanQiaManager::GetGuanQiaShowName(*run->TGuanQiaObj)), "》");
    if (!HasFought(*run)) {  // but for what was spent it is as if the party had never gone
        SaveDuiWu(*run);
        Change<&CunDang::list_HeroSave>();
        Change<&CunDang::currTanSuoObj_zhongduan>() = nullptr;
        const std::string spent = GetSpent(*run);
        return spent.empty() ? "" : Str("队伍刚进", where, "，一场也没打完，", spent);
    }
    const bool isError = why == ZhongDuan::出错;
    DoJieSuan(*run, isError);
    if (HasFuLu(*run)) {  // the settlement tells all else
        run->TJieSuanMsg =
            Str("\n", isError ? "队伍退了出来，已经打完的战斗都算数" : "上次游戏关闭时，队伍还在里面，按中途撤退结算",
                run->TJieSuanMsg);
        BaoCunFuLu(*run);
        return "";
    }
    const std::string how = isError ? Str("队伍从", where, "退了出来，已经打完的战斗都算数：")
                                    : Str("上次游戏关闭时，队伍还在探索", where, "。已经打完的战斗，按中途撤退结算：");
    std::string report;
    auto gains = run->TListZhanLiPin;
    gains.push_back(GoodsManager::CreateGoodsObjByMoney(run->TMoney_get));
    for (const auto& gObj : gains)
        report += Str("\n获得", GoodsManager::GetGoodsShowName(*gObj), " × ", Blue(gObj->GCount));
    int jingYan = 0;
    for (const auto& [hId, earned] : run->TDicList_HeroJingYan) jingYan += earned->HJingYan_all;
    if (jingYan > 0) report += Str("\n一共获得 ", Blue(jingYan), " 经验");
    report += run->TJieSuanMsg;
    return Str(how, report.empty() ? "没有收获" : report);
}

std::string JieSuanXueMai(ZhongDuan why) {
    const auto earned = currCunDang.currXueMaiObj_zhongduan;
    if (!earned) return "";
    Change<&CunDang::currXueMaiObj_zhongduan>() = nullptr;
    HeroManager::AddModelJinHuaJiFen(earned->HName_base, earned->HSocre);
    const std::string when = why == ZhongDuan::关闭 ? "上次游戏关闭时，" : "";
    return Str(when, Crimson(earned->HName_base), "的血脉试炼还没有结束。按提前结束算，获得 ", Blue(earned->HSocre),
               " 点积分");
}

}  // namespace

void BaoCunZhongDuan(const TanSuo& run) {
    if (!currCunDang.currUserObj || CeShi::IsCeShi(*run.TGuanQiaObj)) return;
    TanSuo left = run;
    if (run.TResult == TanSuo::胜利) ++left.TJinDu_curr;
    left.TResult = TanSuo::撤退;
    left.TJieSuanMsg = {};
    left.TFireLogObj = {};
    left.THeroList_di = {};
    left.THeroList_JiSha_temp = {};
    left.TZhenFa_wo = left.TZhenFa_di = {};
    if (!HasFuLu(run)) {  // else the settlement is shown
        for (auto& hero : left.THeroList_wo) hero = InShort(*hero);
        for (auto& kill : left.THeroList_JiSha)
            kill = New<JiShaModel>({.JHeroObj = InShort(*kill->JHeroObj), .JIsSiWang = kill->JIsSiWang});
    }
    BaoCunCopy(left);
}

void BaoCunCopy(const TanSuo& left) {
    Change<&CunDang::currTanSuoObj_zhongduan>() = MyTool::FromJSON<Ref<TanSuo>>(MyTool::ToJSON(New<TanSuo>(left)));
}

std::string JieSuanZhongDuan(ZhongDuan why) {
    // What fails here would do so at each start: the second time it is given up, and the slot opens.
    static std::string failed;
    if (!failed.empty() && std::exchange(failed, "") == CunDangManager::currCunDangName) {
        Change<&CunDang::currTanSuoObj_zhongduan>() = nullptr;
        Change<&CunDang::currXueMaiObj_zhongduan>() = nullptr;
        return "上次游戏关闭时还没打完的战斗，记录已经损坏，没法结算了。";
    }
    failed = CunDangManager::currCunDangName;
    const std::string run = JieSuanTanSuo(why), trial = JieSuanXueMai(why);
    failed.clear();
    return Str(run, run.empty() || trial.empty() ? "" : "\n\n", trial);
}
