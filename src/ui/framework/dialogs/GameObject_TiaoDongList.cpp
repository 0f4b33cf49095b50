#include "ui/framework/dialogs/GameObject_TiaoDongList.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "model/Goods.h"
#include "ui/framework/dialogs/Image_Waring.h"

const Register<GameObject_TiaoDongList> registered;
const Register<one_tiaodong_prefab> registeredItem;
const Register<ToastPlace> registeredPlace;

void GameObject_TiaoDongList::LoadTiaoDongList(const List<Ref<GoodsMoveModel>>& list) {
    if (list.empty()) return Log::Warning("[GameObject_TiaoDongList] Move list is null or empty!");
    _animationCoroutine.Stop();
    coming = list;
    _animationCoroutine = Start(AnimateItemsCoroutine());
}

Routine GameObject_TiaoDongList::AnimateItemsCoroutine() {
    while (!coming.empty()) {
        const auto item = coming.front();
        coming.erase(coming.begin());
        if (item) ExecuteSingleMove(*item);
        co_await Seconds(0.2);
    }
}

void GameObject_TiaoDongList::ExecuteSingleMove(const GoodsMoveModel& item) {
    constexpr float kShown = 1;
    Object& notice = FreeNotice();
    AudioManager::PlayYinXiao(YinXiao::气泡);
    const bool isPath = item.Img_no.find('/') != std::string::npos;
    SetImageShow(notice.Get<Image>("Image"), Str(isPath ? "" : "Img_Goods/", item.Img_no));
    notice.Get<Label>("comText").SetText(item.Content);
    // The last one stays until it can have been read.
    notice.Get<one_tiaodong_prefab>().Rise(coming.empty() ? std::max(kShown, GetReadingTime(item.Content)) : kShown);
}

Object& GameObject_TiaoDongList::FreeNotice() {
    const auto& notices = GetObject().Children();
    const auto free = std::ranges::find(notices, 0.f, [](const auto& notice) { return notice->Alpha(); });
    return free != notices.end() ? **free : CreateGameObj_fromPool("Prefabs/Main/one_Goods_Move_Prefab", GetObject());
}

void one_tiaodong_prefab::Rise(float seconds) {
    GetObject().SetAlpha(1);
    Delay(seconds, [this] {
        GetObject().SetAlpha(0);
        const auto& all = GetObject().Parent()->Children();
        if (std::ranges::all_of(all, [](const auto& notice) { return notice->Alpha() == 0; }))
            XiaoHuiAllChildObj_fromPool(*GetObject().Parent());
    });
}

void ToastPlace::OnFrame(float) {
    const auto& panels = GetObject().Parent()->Parent()->Children();
    for (auto panel = panels.rbegin(); panel != panels.rend(); ++panel) {
        const Object* named = (*panel)->IsShown() ? (*panel)->Find("toasts") : nullptr;
        if (!named) continue;
        const Rect place = named->Area();
        Box box = GetObject().GetBox();
        if (box.left == place.x && box.top == place.y && box.width == place.width) return;
        box.left = place.x, box.top = place.y, box.width = place.width;
        return GetObject().SetBox(box);
    }
}
