// Small lists of the player: news, teleport scrolls, notes, treasure maps, gathering, the fallen, the abyss.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace UserManager {

void AddXiaoXiOne(std::string_view xType, std::string_view xContent);

std::string AddChuanSongJuanZhou(std::string_view quyuName, int addCount);  // a refusal, or the empty text
List<Ref<ComModel>> CreateChuanSongJuanZhouByQuYuName(std::string_view quyuName);

Ref<MessageModel> GetMessageModelById(std::string_view id);
void AddMessage(std::string_view msgType, std::string_view msg, bool isTypeWeiYi, std::string_view fujiaMsg);
void UpdateMessage(std::string_view id, std::string_view msg);
void DelMessage(std::string_view id);

std::string AddCangBaoTu();                           // one more place with a treasure, and its name
Action ShiYongCangBaoTu(Stack stack = Stack::First);  // the same for a map
void DelCangBaoTu(std::string_view quyuName);
inline int GetMaxCangBaoTuPosition() { return 7; }
List<Ref<Goods>> WaBao(std::string_view quyuName);  // digs out what lies there

void ReadAutoCaiJi();

void AddSiWangLog(std::string_view line);  // when and how one of the party fell

// --- The abyss asks for one of the company by name; whoever gives it finds a rift to a rotten dungeon ---
void ChongZhiShenYuanXianJiXuQiu();         // draws what it asks for next
Ref<Hero_save> GetJiPin();                  // the first one that fits. Null: nobody, or it asks for nothing any more
Action XianJi(const Ref<Hero_save>& hObj);  // null: whoever has done its work gives nobody

}  // namespace UserManager
