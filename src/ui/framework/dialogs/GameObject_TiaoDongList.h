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

    List<Ref<GoodsMoveModel>> coming;
    RoutineHandle _animationCoroutine;
};

// Where toasts hang: at the topmost panel's object "toasts". They move only when another panel comes to the top, whose
// title and faces they would cover.
class ToastPlace : public BaseMonoBehaviour {
public:
    void OnFrame(float seconds) override;

private:
    const Object* hangsAt = nullptr;  // only to compare: its panel may be gone
};
