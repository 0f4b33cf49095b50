// Dungeons: how far the player has come in each, what they cost and what they are called.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GuanQiaManager {

Ref<FuBenModel> GetFuBenModelByFName(std::string_view fName);  // the player's record, begun now if need be
// Points earned or spent, and a clear of the difficulty (0: none). False, and nothing changed, without the points.
bool AddFuBenSource(std::string_view fName, int fSource, int currNanDu);
int GetCurrMaxNanDuByFObj(const Ref<FuBenModel>& fObj);    // 1 to 6: each opens with a clear of the one below
int GetTongGuanCount(const FuBenModel& fObj, int nanDu);   // how often the difficulty was won
int GetFuBenJiaCheng(const FuBenModel& fObj);              // per cent by which all its victories soften blows there
Text CheckWorkTiaoJian(std::string_view gName);            // to be done before one may go in. Empty: it is open
int JiSuanFuBenJinBiNeed(const GuanQia& gObj, int nanDu);  // gold to enter
Action RuChang(const GuanQia& gObj, int jinBi);            // that gold, and a ticket if it asks for one
// What one of its drops is as a piece, and so many of them for its points: what stacks comes as the piece shown.
Ref<Goods> CreateDuiHuanGoods(const GuanQia& gObj, const DiaoLuoModel& dObj);
Action DuiHuanDiaoLuo(const Ref<GuanQia>& gObj, const Ref<DiaoLuoModel>& dObj, const Ref<Goods>& shown, int count);
// How far a difficulty lies above the encounter's own.
int GetEWaiNanDuByGName(std::string_view gName, int gNanDu);
std::string_view GetFuBenNanDu(int nanDu);  // "简单" to "地狱"
std::string GetFuBenNanDuShow(int nanDu);   // in colour
std::string GetFuBenShowName(std::string_view fubenName);
std::string GetGuanQiaShowName(const GuanQia& guanQia);  // of any encounter
std::string GetGuanQiaTitle(const GuanQia& guanQia);     // the same, a dungeon with its difficulty
std::string GetGuanQiaPlace(const GuanQia& guanQia);     // whose ground it is fought on
bool IsXueMaiShiLian(const GuanQia& guanQia);            // a battle of the bloodline trial

}  // namespace GuanQiaManager
