// The pager bar of long lists: first, previous, next and last page.
#pragma once

#include <algorithm>

#include "ui/framework/BaseMonoBehaviour.h"

class com_FenYe_prefab : public BaseMonoBehaviour {
public:
    // Hands over the page that was shown before, or the first one when it is gone or asked for.
    template <class T>
    void LoadFenYeMessage(const List<T>& list, std::function<void(const List<T>&)> callback,
                          bool isGuiLingIndex = false) {
        totPage = pageSize < 1 ? 0 : (int(list.size()) + pageSize - 1) / pageSize;
        if (isGuiLingIndex || currIndex >= totPage) currIndex = 0;
        const auto show = [this, list, callback] { callback(GetCurrPageList(list)); };
        Bind(show);
        show();
    }
    template <class T>
    List<T> GetCurrPageList(const List<T>& list) {
        LoadPageShow();
        const size_t begin = std::min(list.size(), size_t(currIndex * pageSize)),
                     end = std::min(list.size(), begin + size_t(std::max(0, pageSize)));
        return std::vector<T>(list.begin() + ptrdiff_t(begin), list.begin() + ptrdiff_t(end));
    }
    void LoadPageShow();
    int CurrIndex() const { return currIndex; }
    int Count() const { return totPage; }

    int pageSize = 10;  // set by layout files

private:
    void Bind(const std::function<void()>& show);

    Child<Button> btn_begin{this, "comButton_begin"};
    Child<Button> btn_last{this, "comButton_last"};
    Child<Label> text_showMsg{this, "Image_showMsg/comText"};
    Child<Button> btn_next{this, "comButton_next"};
    Child<Button> btn_end{this, "comButton_end"};

    int currIndex = 0, totPage = 0;
};
