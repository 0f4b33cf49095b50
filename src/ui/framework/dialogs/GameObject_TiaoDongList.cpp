#include "ui/framework/dialogs/GameObject_TiaoDongList.h"

#include <algorithm>
#include <utility>

#include "core/AudioManager.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "engine/Search.h"
#include "engine/Stage.h"
#include "engine/Tween.h"
#include "model/Goods.h"
#include "ui/framework/dialogs/Image_Waring.h"

const Register<GameObject_TiaoDongList> registered;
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
    constexpr float kShown = 1, kFades = 0.12f;
    Object& notice = CreateGameObj_fromPool("Prefabs/Main/one_Goods_Move_Prefab", GetObject());
    AudioManager::PlayYinXiao(YinXiao::气泡);
    const bool isPath = item.Img_no.find('/') != std::string::npos;
    SetImageShow(notice.Get<Image>("Image"), Str(isPath ? "" : "Img_Goods/", item.Img_no));
    notice.Get<Label>("comText").SetText(item.Content);
    // The last one stays until it can have been read.
    const float shown = coming.empty() ? std::max(kShown, GetReadingTime(item.Content)) : kShown;
    Tween(notice).Wait(shown - kFades).FadeTo(0, kFades).Then([&notice] { notice.Destroy(); }).Start();
}

void ToastPlace::OnFrame(float) {
    const bool isSaid =
        AnyShown(GetObject(), [](const Object& each) { return each.FindComponent<Label>() != nullptr; });
    if (!isSaid) return void(hangsAt = nullptr);
    const auto hang = [this](const Object& each) {
        if (each.Name() != "toasts") return false;
        if (&each == std::exchange(hangsAt, &each)) return true;
        const Vec2 corner = Stage::ToScreen(each, {});
        Box box = GetObject().GetBox();
        box.left = corner.x, box.top = corner.y, box.width = each.Size().x;
        GetObject().SetBox(box);
        return true;
    };
    AnyShown(*GetObject().Parent()->Parent(), hang);  // the topmost comes first
}
