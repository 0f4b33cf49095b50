// The player record.
#pragma once

#include "core/BaseClass.h"
#include "model/FireFangAn.h"

class UserManager : public BaseClass<UserManager> {
public:
    void ReadUserObj();
    void SaveUserObj();

    int GetMaxLingDaoLi();                                     // the leadership that a battle plan may use
    int GetTotLingDaoLi(Ref<FireFangAn> currFireFangAn = {});  // what it uses; without a plan: the current one
};
