#include "ui/framework/widgets/com_FenYe_prefab.h"

#include "core/Numbers.h"

const auto registered = Register<com_FenYe_prefab>().Value("pageSize", &com_FenYe_prefab::pageSize);

void com_FenYe_prefab::LoadPageShow() { text_showMsg->SetText(Str(currIndex + 1, " / ", totPage)); }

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
