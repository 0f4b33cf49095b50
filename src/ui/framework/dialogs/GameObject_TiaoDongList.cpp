#include "ui/framework/dialogs/GameObject_TiaoDongList.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "engine/Tween.h"
#include "model/Goods.h"
#include "ui/framework/dialogs/Image_Waring.h"

const Register<GameObject_TiaoDongList> registered;
const Register<one_tiaodong_prefab> registeredItem;

void GameObject_TiaoDongList::LoadTiaoDongList(const List<Ref<GoodsMoveModel>>& list) {
    if (list.empty()) return Log::Warning("[GameObject_TiaoDongList] Move list is null or empty!");
    _animationCoroutine.Stop();
    GetObject().MoveToFront();
    coming = list;
    _animationCoroutine = Start(AnimateItemsCoroutine());
}

Routine GameObject_TiaoDongList::AnimateItemsCoroutine() {
    int place = 0;
    while (!coming.empty()) {
        const auto item = coming.front();
        coming.erase(coming.begin());
        if (item) ExecuteSingleMove(*item, place++);
        co_await Seconds(0.2);
    }
}

void GameObject_TiaoDongList::ExecuteSingleMove(const GoodsMoveModel& item, int place) {
    Object& notice = CreateGameObj_fromPool("Prefabs/Main/one_Goods_Move_Prefab", GetObject());
    AudioManager::PlayYinXiao(YinXiao::气泡);
    const bool isPath = item.Img_no.find('/') != std::string::npos;
    SetImageShow(notice.Get<Image>("Image"), Str(isPath ? "" : "Img_Goods/", item.Img_no));
    if (!item.Content.empty()) notice.Get<Label>("comText").SetText(item.Content);
    notice.Get<one_tiaodong_prefab>().Rise(place, coming.empty() ? GetReadingTime(item.Content) : 0);
}

void one_tiaodong_prefab::Rise(int place, float seconds) {
    constexpr float kApart = 70;  // beside the way that the one before it has made by then
    constexpr float kRising = 1;
    const Vec2 middle = GetObject().LocalPosition();
    GetObject().SetLocalPosition({middle.x, middle.y - kApart * float(place)});
    Tween(GetObject())
        .SetEase(Ease::Linear)
        .MoveBy({0, 400}, kRising)
        .Snap()
        .Wait(std::max(seconds - kRising, 0.f))
        .Then([this] { GetObject().Destroy(); })
        .Start();
}
