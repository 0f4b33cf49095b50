#include "ui/framework/bench/comGuoLv.h"

#include "core/Tints.h"
#include "game/player/UserSettings.h"

const auto registered = Register<comGuoLv>().Value("setting", &comGuoLv::setting);

constexpr const char *kYes = "是", *kNo = "否";

void comGuoLv::OnCreate() {
    MyOnClick(GetObject(), [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        UserManager::SaveUserSet(setting, UserManager::GetUserSetByKey(setting) == kYes ? kNo : kYes);
    });
    Load();
}

void comGuoLv::Load() {
    text->SetText(UserManager::GetUserSetByKey(setting) == kYes ? Rust("启用物品过滤") : Navy("禁用物品过滤"));
}
