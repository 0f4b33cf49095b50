#include "ui/framework/widgets/com_FenYe_prefab.h"

#include "core/Numbers.h"

const auto registered = Register<com_FenYe_prefab>().Value("pageSize", &com_FenYe_prefab::pageSize);

constexpr float kDeadAlpha = 0.4f;

// Its row keeps its height, so that a list doesn't jump when it comes to have pages.
void com_FenYe_prefab::LoadPageShow() {
    for (const auto& child : GetObject().Children()) child->SetActive(totPage > 1);
    text_showMsg->SetText(Str(currIndex + 1, " / ", totPage));
    const auto show = [](Button& button, bool leads) {
        button.SetEnabled(leads);
        if (!leads) button.GetObject().SetAlpha(kDeadAlpha);
    };
    for (Child<Button>* button : {&btn_begin, &btn_last}) show(**button, currIndex > 0);
    for (Child<Button>* button : {&btn_next, &btn_end}) show(**button, currIndex + 1 < totPage);
}

void com_FenYe_prefab::Bind(const std::function<void()>& show) {
    const auto turn = [&](Button& button, std::function<int()> target) {
        button.SetHandler([this, show, target = std::move(target)] {
            const int page = std::clamp(target(), 0, std::max(0, totPage - 1));
            if (page == currIndex) return;
            AudioManager::PlayYinXiao(YinXiao::点击);
            currIndex = page;
            show();
        });
    };
    turn(*btn_begin, [] { return 0; });
    turn(*btn_last, [this] { return currIndex - 1; });
    turn(*btn_next, [this] { return currIndex + 1; });
    turn(*btn_end, [this] { return totPage - 1; });
}
