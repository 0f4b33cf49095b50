// Works: what the player has taken on, what they ask for and what they give.
#pragma once

#include "model/Fwd.h"

// One task: its header, what it asks for and what it gives.
struct Work {
    Text Id;                               // identity
    Text WZhenYing;                        // side the work belongs to
    Text WSort;                            // WorkSort
    Text WType;                            // WorkType, deciding which requirements count
    Text WName;                            // work name and catalogue key
    Text WName_parent;                     // name of the previous work of its chain
    Text WName_child;                      // name of the next work of its chain (shown as "后续任务：")
    Text WFromQuYu;                        // region of the giver
    Text WFromNPC;                         // giver NPC
    Text WFromShiLi;                       // faction of the giver
    Text WToQuYu;                          // region where the work is handed in
    Text WToNPC;                           // NPC who takes the hand-in
    Text WGuanQiaName;                     // encounter key the work opens as a target of its region
    int WLevel = 0;                        // level of the work
    int WNanDu = 0;                        // difficulty (shown as "任务难度：")
    int WIndex = 0;                        // position of a ring work in its ring, 1 for the first
    Text WDesc;                            // description
    Text WDialog_done;                     // text the hand-in NPC says when the work is handed in
    List<Ref<WorkJiSha>> WList_JiSha;      // kill requirements
    List<Ref<WorkGoods>> WList_Goods;      // goods requirements
    List<Ref<WorkSuiCong>> WList_SuiCong;  // follower requirements
    List<Ref<WorkDuiHua>> WList_DuiHua;    // talk requirements
    Ref<WorkHuSong> WHuSongObj;            // the escort
    Ref<JiangLiModel> WJiangLiObj;         // the reward
};

// Hand over a follower that meets minima.
struct WorkSuiCong {
    Text SQuYuName;             // region where such a follower is found
    Text SName;                 // name the follower must have
    int SPinJie = 0;            // rank the follower must have (1 to 6)
    float SZiZhi_xue_min = 0;   // least hit-point aptitude
    float SZiZhi_lan_min = 0;   // least mana aptitude
    float SZiZhi_gong_min = 0;  // least attack aptitude
    float SZiZhi_fang_min = 0;  // least defence aptitude
};

// Kill so many of one monster in one region.
struct WorkJiSha {
    Text XQuYu;           // region where the kills count
    Text XName;           // shown name of the monster
    int XCount_need = 0;  // kills needed
    int XCount_done = 0;  // kills made
};

// Escort a character to a region.
struct WorkHuSong {
    Text HName_base;       // hero-catalogue key of the escorted character
    Text HName;            // its shown name
    Text HImg_no;          // its portrait
    int HLevel = 0;        // its level
    int HXue_precent = 0;  // its hit points in percent, 100 at the start
    int HXue_YaoQiu = 0;   // least hit points in percent it must keep
    Text HQuYuName;        // destination region
    int HIsDone = 0;       // 1: it has arrived

    bool HasFailed() const { return HIsDone == 0 && HXue_precent < HXue_YaoQiu; }
};

// Talk to an NPC.
struct WorkDuiHua {
    Text NPCQuYu;      // region of the NPC
    Text NPCName;      // the NPC
    int IsDuiHua = 0;  // 1 once the talk has taken place (shown "已完成", else "未完成")
    Text NPCHuiFu;     // the NPC's reply shown in that talk
};

// The reward of a work.
struct JiangLiModel {
    int JMoney = 0;           // gold
    int JShengWang = 0;       // reputation with the giver's faction WFromShiLi
    int JZhongChengDian = 0;  // loyalty points with that faction
    int JJingYan_Hero = 0;    // experience for the heroes
    List<Ref<Goods>> WGoods;  // reward goods
    Text SuiCongNo;           // number of a companion that joins; empty: none
};

// Bring so many pieces of one item.
struct WorkGoods {
    Text GetWay;                // "击杀掉落", "目标拾取", "自行准备", "运送" or "索取"
    Text GetQuYu;               // region where the item is obtained
    Text JiShaGuaiWuName;       // for "击杀掉落": who drops it; for "索取": whom to ask
    int JiShaGuaiWuDiaoLv = 0;  // drop chance in percent per kill of such a monster (100 = always)
    Text ShiQuMuBiaoName;       // for "目标拾取": the target that holds it
    Text ShiQuMuBiaoImgNo;      // icon of that target
    Text XGName;                // shown name of the item
    int XGPinJie = 0;           // quality of the item (colours its name)
    Text XGImgNo;               // icon of the item (quest items are made with it)
    int XGCount_need = 0;       // pieces needed
};

// One requirement of an active work that a battle can advance, built for the battle's region when a run starts.
struct JiShaForFire {
    Text WId;             // id of the work
    Text GuaiWuName;      // monster name
    Text GoodsName;       // item dropped for the work (from XGName)
    Text GoodsImgNo;      // icon of that item
    int GoodsPinZhi = 0;  // quality of that item
    int GoodsDiaoLv = 0;  // drop chance in percent
};
