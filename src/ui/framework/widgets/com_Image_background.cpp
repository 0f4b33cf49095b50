#include "ui/framework/widgets/com_Image_background.h"

#include "core/CunDangManager.h"
#include "core/Random.h"

const auto registered = Register<com_Image_background>()
                            .Value("list_background", &com_Image_background::list_background);
const Register<SetBackgroundLiangDu> registeredLight;

void com_Image_background::OnCreate() {
    if (list_background.empty()) return;
    GetObject().Get<Image>().SetPicture(
        list_background[size_t(Random::Display().Between(0, int(list_background.size()) - 1))]);
}

void SetBackgroundLiangDu::SetBackground() { GetObject().Get<Image>().SetTint(currCunDang.currBackColor); }
