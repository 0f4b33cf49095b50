// What plays by itself and may fight. More than one may be on: whoever asks says which ones matter to him.
#pragma once

#include <string>

#include "model/Fwd.h"

namespace GuaJi {

enum Mode { kMuBiao = 1, kHuanJing = 2, kShenYuan = 4, kWaBao = 8 };

constexpr int kFights = kMuBiao | kHuanJing | kShenYuan;  // battle after battle: none may last for ever
constexpr int kUnseen = kMuBiao | kShenYuan;              // nobody watches them or reads their log
constexpr int kMayFight = kFights | kWaBao;               // a rift lies on the way: the hub is reached without a tap

bool IsOn(int modes);  // one of them, such as kFights
bool IsLong();         // more than three battles have been won in it: nobody shows what they do
int GetOpen();         // the mode whose panel a battle has closed. 0: none is on

void Stop();  // after an error: what was under way does not fail again

std::string GetRefusal();  // why nothing may play by itself now; empty: it may

int GetDaoJiShi();  // seconds until the next battle begins by itself
// Whether the screens of a run count them down. A tap on a countdown changes this setting.
bool IsZiDong();

// The switch of the first of these that is on and wants the screen dark; null: none does.
int* FindXiPing(int modes = kMayFight);

}  // namespace GuaJi
