#include "battle/run/ZhongDuan.h"

#include "battle/run/JieSuan.h"
#include "battle/run/XueMaiShiLian.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/world/GuanQiaFuBen.h"
#include "model/GuanQia.h"
#include "model/TanSuo.h"
#include "model/XueMaiJinHuaModel.h"

ZhongDuan ZhongDuan::Now() {
    if (!currCunDang.currUserObj) return {};
    const auto& run = currCunDang.currTanSuoObj;
    const bool isOver = !run || (IsRunEnd(*run) && !run->TJieSuanMsg.IsNull());
    return {isOver ? nullptr : run, currCunDang.currXueMaiJinHua};
}

std::string ZhongDuan::JieSuan() const {
    std::string report;
    if (run && !IsForPractice(*run->TGuanQiaObj)) {
        if (run->TResult == TanSuo::胜利 && !IsRunEnd(*run)) ++run->TJinDu_curr;
        run->TResult = TanSuo::撤退;
        run->TJieSuanMsg = {};
        DoJieSuan(*run, true);
        report = Str("队伍从《", Crimson(GuanQiaManager::GetGuanQiaShowName(*run->TGuanQiaObj)),
                     "》退了出来，已经打完的战斗都算数。");
    }
    if (trial) {
        currCunDang.currXueMaiJinHua = trial;
        if (!XueMaiShiLian::IsEnd()) trial->CurrResult = XueMaiJinHuaModel::落败;
        const auto [modelName, won, points] = XueMaiShiLian::JieSuan();
        report +=
            Str(report.empty() ? "" : "\n", Crimson(modelName), "的血脉试炼提前结束，获得 ", Blue(points), " 点积分。");
    }
    return report;
}
