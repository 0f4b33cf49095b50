#include "ui/panels/goods/Panel_Goods_CountSet.h"

#include <algorithm>
#include <charconv>

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "model/Goods.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const Register<Panel_Goods_CountSet> registered;

// Quick choices: one piece, three round numbers, and the whole stack. None for what can be counted at a glance.
int StepOf(int count) {
    constexpr std::pair<int, int> kSteps[] = {{900, 300}, {600, 200}, {300, 100}, {180, 60}, {150, 50},
                                              {120, 40},  {60, 20},   {30, 10},   {15, 5},   {6, 2}};
    for (const auto& [above, step] : kSteps)
        if (count > above) return step;
    return 0;
}

}  // namespace

void Panel_Goods_CountSet::OnCreate() {
    slider_setCount->SetHandler([this](double value) { SetCount(int(value)); });
    MyOnClick(*btn_setCount, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [this](const std::string& text) {
                if (text.empty()) return;
                int count = 0;
                std::from_chars(text.data(), text.data() + text.size(), count);
                SetCount(count);
            },
            Str(currCount), "录入数量", {"数字"});
    });
    MyOnClick(*btn_canel, [this] {
        AudioManager::PlayYinXiao(YinXiao::摩擦);
        Close();
    });
    MyOnClick(*btn_sure, [this] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        Close();
        callback(currCount);
    });
}

void Panel_Goods_CountSet::LoadGoodsCountSet(const Ref<Goods>& gObj_, const std::function<void(int)>& callback_) {
    gObj = gObj_;
    callback = callback_;
    name->LoadGoodsName(gObj);
    sheet->LoadGoodsMsg(gObj);
    slider_setCount->SetBounds(1, gObj->GCount);

    const int step = StepOf(gObj->GCount), choices[] = {1, step, step * 2, step * 3, gObj->GCount};
    tran_btn_list->SetActive(step > 0);
    for (size_t i = 0; const auto& button : tran_btn_list->Children()) {
        const int count = choices[i++];
        button->Get<Label>("Text").SetText(Str(count));
        MyOnClick(*button, [this, count] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            SetCount(count);
        });
    }
    SetCount(1);
}

void Panel_Goods_CountSet::SetCount(int count) {
    currCount = std::clamp(count, 1, gObj->GCount);
    text_btn_setCount->SetText(Str(Blue(currCount), " / ", gObj->GCount));
    slider_setCount->SetValue(currCount);
}
