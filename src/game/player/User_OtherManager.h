// What the player has finished, met, opened or unlocked in this save.
#pragma once

#include <string_view>
#include <utility>

#include "game/player/Action.h"

namespace User_OtherManager {

void ReadUser_OtherObj();

// --- Names, each kept once ---
void AddWorkName(std::string_view name);
bool CheckWorkIsDone(std::string_view name);
void AddXiYouName(std::string_view name);
bool CheckXiYouIsJiSha(std::string_view name);
void AddFeiXingDian(std::string_view name);
bool CheckFeiXingDianIsKaiTong(std::string_view name);
void AddPeiFang(std::string_view name);
bool CheckPeiFangIsXueXi(std::string_view name);
void AddUnLockImg(std::string_view name);
bool CheckHasXingXiang(std::string_view name);
// Portraits of a raid's bosses are unlocked for many tokens.
inline constexpr std::pair<std::string_view, const char*> kXingXiangTokens[] = {
    {"大灶炉膛", "火焰勋章"}, {"大灶烟囱", "巨龙勋章"}, {"敲门神庙", "蛀虫徽记"}};
Action DuiHuanXingXiang(std::string_view name, const std::string& token);
void AddBiaoJiShengQiJiangLi(std::string_view name);
bool CheckHasLingQuShengQiJiangLi(std::string_view name);

// --- Resources at which walking stops ---
void AddZiYuanSet(std::string_view name);
void DelZiYuanSet(std::string_view name);

// --- The battle potion: an upgrade's place in the list is its level ---
void AddXuePingSkill(std::string_view name);
void ChongZhiXuePingSkill(int currIndex, std::string_view name);
int GetXuePingTotValue();
Action JiHuoXuePing();                  // one more upgrade, by chance, as far as the laboratory goes
Action ChongZhiXuePing(int currIndex);  // another one in its place

// --- How far the player has come in a dungeon ---
int GetFuBenJinDu(std::string_view fName, int nanDu, bool isClear);
void SaveFuBenJinDu(std::string_view fName, int nanDu, int currJinDu);

inline constexpr size_t kChaoJiLuShi = 20;                             // places that the super hearthstone remembers
void UpdateChaoJiLuShiQuYu(int currIndex, std::string_view quYuName);  // empty: forgets it

// --- Counters ---
int GetZhiZaoZhuangBeiCountByPeiFangName(std::string_view name);
void AddZhiZaoZhuangBeiCount(std::string_view name, int addCount);  // starts again after 99
int GetDuiHuanCountByDuiHuanName(std::string_view name);
void AddDuiHuanCount(std::string_view name, int addCount);

}  // namespace User_OtherManager
