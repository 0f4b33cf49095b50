/*
 * Answers which automatic modes are on by turning four differently typed models of the current
 * save into one array of State, built anew for each question. IsOn, GetOpen and FindXiPing walk
 * that array, while IsLong and Stop go to the models themselves.
 */
#include "game/player/GuaJi.h"

#include <algorithm>
#include <array>

#include "core/CunDang.h"
#include "game/player/UserSettings.h"
#include "game/player/YouJianModelManager.h"
#include "model/TanSuo.h"
#include "model/User.h"

namespace {

struct State {
    int mode;
    bool isOn = false;
    // Points into the model of the save, so writing through it changes the save's own switch; null
    // where no such member was given.
    int* isXiPing = nullptr;
};

template <class Model, class Switch>
State StateOf(int mode, const Ref<Model>& model, Switch Model::*isOn, int Model::*isXiPing = nullptr) {
    // A model that doesn't exist counts as off and offers no switch.
    if (!model) return {mode};
    return {mode, (*model).*isOn == 1, isXiPing ? &((*model).*isXiPing) : nullptr};
}

std::array<State, 4> States() {
    using namespace GuaJi;
    const CunDang& slot = currCunDang;
    return {
        StateOf(kMuBiao, slot.currGuaJiModel, &GuaJiModel::GIsGuaJi, &GuaJiModel::GIsXiPing),
        StateOf(kHuanJing, slot.currGuaJiModel_mishihuanjing, &GuaJiModel_mishihuanjing::GIsGuaJi,
                &GuaJiModel_mishihuanjing::GIsXiPing),
        StateOf(kShenYuan, slot.currShenYuanGuaJiModel, &ShenYuanGuaJiModel::SIsKaiQi, &ShenYuanGuaJiModel::SIsXiPing),
        StateOf(kWaBao, slot.currAutoWaBaoModel, &AutoWaBaoModel::SIsKaiQi, &AutoWaBaoModel::SIsXiPing)};
}

}  // namespace

bool GuaJi::IsOn(int modes) {
    // The modes are single bits: kFights is 1 | 2 | 4 = 7, so kWaBao, 8, doesn't match it.
    return std::ranges::any_of(States(), [&](const State& each) { return each.isOn && (each.mode & modes); });
}

bool GuaJi::IsLong() {
    constexpr int kShort = 3;
    const auto& muBiao = currCunDang.currGuaJiModel;
    const auto& shenYuan = currCunDang.currShenYuanGuaJiModel;
    return (muBiao && muBiao->GIsGuaJi && muBiao->GCount_tot > kShort) ||
           (shenYuan && shenYuan->SIsKaiQi == 1 && shenYuan->SCount_tot > kShort);
}

int GuaJi::GetOpen() {
    // With several on, the order in States() decides: kMuBiao comes before kShenYuan.
    for (const State& each : States())
        if (each.isOn) return each.mode;
    return 0;
}

void GuaJi::Stop() {
    if (const auto& abyss = currCunDang.currShenYuanGuaJiModel) abyss->SIsKaiQi = 0;
    if (const auto& digging = currCunDang.currAutoWaBaoModel) digging->SIsKaiQi = 0;
}

std::string GuaJi::GetRefusal() { return YouJianModelManager::IsYiChuFull() ? "包裹满了，邮箱里的溢出邮件也满了" : ""; }

// The setting doesn't matter while kShenYuan is on; otherwise a setting of 5 gives 4.
int GuaJi::GetDaoJiShi() { return IsOn(kShenYuan) ? 1 : UserManager::GetUserSetByKey_int(Setting::探索等待秒数) - 1; }

bool GuaJi::IsZiDong() { return UserManager::GetUserSetByKey(Setting::探索自动战斗) == "开启"; }

int* GuaJi::FindXiPing(int modes) {
    for (const State& each : States())
        if (each.isOn && (each.mode & modes) && each.isXiPing && *each.isXiPing == 1) return each.isXiPing;
    return nullptr;
}
