// Shows a notice for each item gained, one after the other.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class GameObject_TiaoDongList : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadTiaoDongList(const List<Ref<GoodsMoveModel>>& list);  // in place of what is still to be shown

private:
    Routine AnimateItemsCoroutine();
    void ExecuteSingleMove(const GoodsMoveModel& item);
    Object& FreeNotice();

    List<Ref<GoodsMoveModel>> coming;
    RoutineHandle _animationCoroutine;
};

// Rises into its place and vanishes. The others stay where they are, and the next one may take the place.
class one_tiaodong_prefab : public BaseMonoBehaviour {
public:
    void Rise(float seconds);
};

// Where toasts hang: at the object "toasts" of the topmost panel that has one.
class ToastPlace : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;
};
