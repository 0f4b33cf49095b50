// Shows a notice for each item gained, one after the other.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class GameObject_TiaoDongList : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadTiaoDongList(const List<Ref<GoodsMoveModel>>& list);  // in place of what is still to be shown

private:
    Routine AnimateItemsCoroutine();
    void ExecuteSingleMove(const GoodsMoveModel& item, int place);

    List<Ref<GoodsMoveModel>> coming;
    RoutineHandle _animationCoroutine;
};

// Rises and vanishes. The last one stays until it can have been read.
class one_tiaodong_prefab : public BaseMonoBehaviour {
public:
    void Rise(int place, float seconds);  // below those that came before it
};
