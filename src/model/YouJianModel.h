// Mail.
#pragma once

#include "model/Fwd.h"

// One mail.
struct YouJianModel {
    Text YId;                     // GUID text
    Text YFromName;               // sender (for example "系统邮件")
    Text YTitle;                  // title (for example "物品溢出补偿")
    Text YTime;                   // "yyyy-MM-dd HH:mm:ss" when made
    Text YContent;                // body
    int YMoney = 0;               // gold attached (taken as a gold item)
    List<Ref<Goods>> YGoodsList;  // goods attached
    int YIsRead = 0;              // 1 when read or when its attachments were taken
};
