// Captives: the rule by which they are kept after a battle, its presets, and what it takes to win one over.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

// What somebody asks for before following the player.
struct JiaGe {
    bool isMoney = false;  // a person's; all others ask for contract scrolls
    int count = 0;

    std::string Name() const;  // in its colour
};

namespace UserManager {

void ReadFuLuSetModel();
void ClearFuLuSetModel();  // no condition is set any more; who was kept stays
int GetMaxFuLuCount();
// Whether the prison holds such an enemy (GuaiWu.h). Leaders and the strongest break out.
bool CanShouRong(int guaiWuType, int pinJie, int level);
void AddFuLu(const Ref<Hero>& hObj);
void DelFuLu(std::string_view hId);

inline constexpr size_t kMaxFuLuFangAn = 10;
void SaveFuLuSetFangAn(std::string_view fName);  // the rule as it is, in place of a preset of that name
void LoadFuLuSetFangAn(const FuLuSetModel_FangAn& fangAn);

inline constexpr const char* kScroll = "契约卷轴";
JiaGe GetShouFuJiaGe(const Hero& hObj);
JiaGe GetShouFuJiaGe(const Hero_save& hObj);
std::string AskShouFu(const Hero& hObj);  // the question before it
std::string AskShouFu(const Hero_save& hObj);
std::string CheckCanShouFu();             // a refusal when the roster is full
Action ShouFu(const JiaGe& price);        // pays for somebody; who joins is up to the caller
Action ShouFuFuLu(std::string_view hId);  // one of those who are kept joins
Action DuiHuanQiYue(const Goods& qiYue);  // whom a contract names joins: `gained` has the name

}  // namespace UserManager
