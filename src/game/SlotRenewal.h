// Brings saves up to date whose content was another one. What content changes for them next is a row of kRenewals.
#pragma once

#include "model/Fwd.h"

// How far a save is brought up to date (User::UGengXinJinDu). A new player begins there.
int GetStepOfToday();
void BringUpToDate();  // the slot in use, once all of it has been read

// Models that are another one today: each list by itself, as soon as it has been read.
void RenewModels(const List<Ref<Hero_save>>& heroes);
void RenewJinHua();
void ForgetModelsBefore();
