#include "ui/framework/bench/comGuoLv.h"

#include "core/Tints.h"
#include "game/player/UserSettings.h"

const auto registered = Register<comGuoLv>().Value("setting", &comGuoLv::setting);

void comGuoLv::OnCreate() {
    MyOnClick(GetObject(), [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        UserManager::SaveUserSet(Setting(setting), IsOn() ? "否" : "是");
    });
    Load();
}

bool comGuoLv::IsOn() const { return UserManager::GetUserSetByKey(Setting(setting)) == "是"; }

void comGuoLv::Load() { text->SetText(IsOn() ? Rust("启用物品过滤") : Navy("禁用物品过滤")); }
