#include "ui/framework/dialogs/Panel_CountSet.h"

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

const Register<Panel_CountSet> registered;

void Panel_CountSet::Bind(Child<Button>& button, std::function<double(double)> step) {
    MyOnClick(
        *button,
        [this, step = std::move(step)] {
            slider_countSet->SetValue(step(slider_countSet->Value()));
            AudioManager::PlayYinXiao(YinXiao::点击);
        },
        0.1f);
}

void Panel_CountSet::LoadCountSetMessage(int minCount, int maxCount, std::function<void(int)> callback,
                                         int defaultCount) {
    if (minCount > maxCount) Log::Info(Str("当前最小值", minCount, "已超过最大值", maxCount));
    const int start = minCount < defaultCount && defaultCount <= maxCount ? defaultCount : minCount;
    const auto showCurrent = [this](double value) { text_showCurr->SetText(Blue(Round(value))); };
    text_showMin->SetText(Str("最小：", Pale(minCount)));
    text_showMax->SetText(Str("最大：", Pale(maxCount)));
    slider_countSet->SetHandler(nullptr);
    slider_countSet->SetBounds(minCount, maxCount);
    slider_countSet->SetValue(start);
    slider_countSet->SetHandler(showCurrent);
    showCurrent(start);

    Bind(btn_min, [=](double) { return minCount; });
    Bind(btn_jian10, [](double count) { return count - 10; });
    Bind(btn_jian, [](double count) { return count - 1; });
    Bind(btn_jia, [](double count) { return count + 1; });
    Bind(btn_jia10, [](double count) { return count + 10; });
    Bind(btn_max, [=](double) { return maxCount; });

    MyOnClick(*btn_SetCount, [=, this] {
        const auto set = [=, this](const std::string& text) {
            if (text.empty()) return;
            slider_countSet->SetValue(MyTool::TryConvertToInt(text));
            AudioManager::PlayYinXiao(YinXiao::点击);
        };
        Open<Panel_GetInputMsg>().LoadGetInputMsg(set, Str(Round(slider_countSet->Value())), "录入数量", {"数字"});
    });
    MyOnClick(*btn1, [this, callback = std::move(callback)] {
        AudioManager::PlayYinXiao(YinXiao::点击);
        Close();
        if (callback) callback(Round(slider_countSet->Value()));
    });
    MyOnClick(*btn2, [this] {
        AudioManager::PlayYinXiao(YinXiao::摩擦);
        Close();
    });
}
