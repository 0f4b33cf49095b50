// The sockets of a piece of equipment in a row. The links between filled neighbours are golden.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

class comKongWeiLian : public BaseMonoBehaviour {
public:
    // An empty socket shows what it takes, the chosen one is larger.
    void LoadSockets(const List<Ref<KongWeiModel>>& sockets, int chosen = -1,
                     std::function<void(int index)> tap = nullptr);

    // Set by layout files.
    float size = 236, bow = 0;
};
