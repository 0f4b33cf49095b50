// Adds the next page to a list when the player scrolls to its end.
#pragma once

#include <algorithm>

#include "engine/ScrollView.h"
#include "ui/framework/BaseMonoBehaviour.h"

class comFenYe : public BaseMonoBehaviour {
public:
    // Hands over the first page now and each further one when it is to be appended.
    template <class T>
    void LoadFenYeList(ScrollView& scrollrect, const List<T>& list, std::function<void(const List<T>&)> callback) {
        pageIndex = 0;
        totPage = (int(list.size()) + pageSize - 1) / std::max(1, pageSize);
        const auto show = [this, list, callback] {
            const size_t begin = size_t(pageIndex * pageSize), end = std::min(list.size(), begin + size_t(pageSize));
            callback(std::vector<T>(list.begin() + ptrdiff_t(std::min(begin, end)), list.begin() + ptrdiff_t(end)));
        };
        scrollrect.SetPosition(0);
        scrollrect.SetHandler([this, show](float position) {
            if (position > 0.001f || currTotTime > 0 || pageIndex >= totPage - 1) return;
            currTotTime = kPause;
            ++pageIndex;
            show();
        });
        show();
    }
    void OnFrame(float seconds) override { currTotTime = std::max(0.f, currTotTime - seconds); }

    int pageSize = 20;  // set by layout files

private:
    static constexpr float kPause = 0.5f;

    int pageIndex = 0, totPage = 0;
    float currTotTime = 0;
};
