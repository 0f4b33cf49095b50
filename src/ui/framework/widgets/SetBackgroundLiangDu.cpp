#include "ui/framework/widgets/SetBackgroundLiangDu.h"

#include "core/CunDang.h"

const Register<SetBackgroundLiangDu> registered;

void SetBackgroundLiangDu::SetBackground() { GetObject().Get<Image>().SetTint(currCunDang.currBackColor); }
