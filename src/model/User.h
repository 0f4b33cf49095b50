// The player: standing, settings, and what was finished and unlocked.
#pragma once

#include "model/Fwd.h"

// The player record.
struct User {
    Text UId;                      // identity of the player
    int UMoney = 0;                // gold ("金币")
    int UYouLiDian = 0;            // travel points
    Text UQuYuName;                // name (catalogue key) of the region where the party stands
    Text UZhenYing;                // the player's side: "联盟" or "部落"
    Text UHeroId;                  // identity (HId) of the main hero among the saved heroes
    Text UHeroName;                // the main hero's name as the player typed it at creation
    int UHeroLevel = 0;            // the main hero's current level: 6 at creation
    int ULevel_jindu = 0;          // level progress
    Text UFangAnName;              // name (FName) of the current battle plan
    int UKu_xue = 0;               // blood reserve
    int UKu_lan = 0;               // mana reserve, used the same way for mana
    int UKu_jingli = 0;            // energy reserve, from which heroes' energy
    int UGengXinJinDu = 0;         // migration level of the save
    int UMoShuXiangNengLiang = 0;  // energy of the magic box, 0 to 100
    int UIsJiHuoShanHaiJing = 0;   // flag carried in the save, 0; no operation reads or changes it
    Text USignal;                  // text carried in the save, null
    Text UChuanSongZhen;           // "" at creation
    Text UState;                   // "正式" at creation
    int UIsZhuanHuan = 0;          // 1: places are shown by their converted names
};

// One help question.
struct XinShouWenTi {
    Text XSort;     // category, for example "基础", "随从"
    Text XTitle;    // the question
    Text XContent;  // the answer
    Text XKeyStr;   // extra search words
};

// A teleport that the player can use.
struct ChuanSongModel {
    Text CType;                  // "炉石" (hearthstone), "技能" (skill), "卷轴" (scroll), "其它"
    Text CGoodsId;               // the countdown that a use starts; empty: it uses up a scroll
    int CDays = 0;               // how long that countdown is
    Text CMapName;               // map of the destination
    Text CQuYuName;              // region of the destination
    Text CImgShow;               // picture
    Text CMark;                  // whether it can be used, or what it waits for, in colour
    bool CCanChuanSong = false;  // usable now
};

// One user setting.
struct UserSet {
    Text Id;      // never set (null)
    Text UId;     // never set (null)
    Text UKey;    // the setting's key, unique in the list
    Text UValue;  // the value, always as text
    Text UDesc;   // description shown beside the setting ("" for most)
};

// One line of the news feed.
struct XiaoXi {
    Text XTime;     // real-clock time of the entry, format "HH:mm"
    Text XType;     // kind of line
    Text XContent;  // the line (rich text)
};

// One line of a dialogue.
struct DialogModel {
    Text DShowWay;    // side of the speaker box: "左" left, otherwise right ("右")
    Text DShowName;   // speaker's name
    Text DShowImgNo;  // portrait
    Text DContent;    // the spoken text, shown letter by letter
};

// One step of the newbie guide.
struct XinShouZhiYin {
    int ZIndex = 0;                 // step number
    Text ZName;                     // title of the step
    Text ZContent;                  // instruction text (rich text)
    List<Ref<Goods>> ZJiangLiList;  // rewards put into the bag when the step is done
};

// One player note or system message.
struct MessageModel {
    Text MId;        // GUID text
    Text MType;      // kind
    Text MContent;   // the text
    Text MTime;      // "yyyy-MM-dd HH:mm:ss"
    Text MFuJiaMsg;  // extra data
};

// The captive-keeping rule and the captives kept.
struct FuLuSetModel {
    Text FKey;                       // the hero's name must contain this text ("" = any)
    float FZiZhi_xue = 0;            // minimum hit-point aptitude (0 = any)
    float FZiZhi_lan = 0;            // minimum mana aptitude
    float FZiZhi_gong = 0;           // minimum attack aptitude
    float FZiZhi_fang = 0;           // minimum defence aptitude
    int FPinJie = 0;                 // minimum rank
    int FXueMai = 0;                 // minimum bloodline
    List<Text> FList_zhudong;        // active-skill names that the hero must all have
    List<Text> FList_beidong;        // passive-skill names that the hero must all have
    List<Text> FList_juntuan;        // legion-skill names that the hero must all have
    List<Ref<Hero_save>> list_fulu;  // the captives kept, at most the captive capacity
};

// State of abyss idling.
struct ShenYuanGuaJiModel {
    int SIsKaiQi = 0;       // 1 while idling runs
    Text SKey;              // only gathering points whose name contains this text are targets
    int SLevel_min = 0;     // minimum difficulty of a target
    int SIsXiPing = 0;      // 1: screen-saving mode
    int SCount_tot = 0;     // battles won in this idling (a lost battle ends the idling instead)
    List<Text> SXinXiList;  // log lines, newest first, at most 10
};

// State of automatic treasure digging.
struct AutoWaBaoModel {
    int SIsKaiQi = 0;            // 1 while digging runs
    int SCount_tot = 0;          // digs made in this run
    Text IsShuaLieXi;            // "是": also fight a rift found on the current map
    Text LieXiNanDu;             // difficulty for rifts
    bool IsLieXiShiBai = false;  // set when a battle fought while digging is lost
    int SIsXiPing = 0;           // 1: screen-saving mode
    List<Text> SXinXiList;       // log lines, newest first, at most 15
};

// Automatic gathering.
struct AutoCaiJi {
    int IsKaiQi = 0;           // 1 while gathering runs
    List<Text> List_mapname;   // exactly 9 slots of map names chosen by the player
    List<Text> List_quyuname;  // the route on the current map
    List<Text> List_xinxi;     // log lines, newest first, at most 15
};

// A named preset of the captive rule.
struct FuLuSetModel_FangAn {
    Text FName;                // the preset's name
    Text FKey;                 // the hero's name must contain this text ("" = any)
    float FZiZhi_xue = 0;      // minimum hit-point aptitude (0 = any)
    float FZiZhi_lan = 0;      // minimum mana aptitude
    float FZiZhi_gong = 0;     // minimum attack aptitude
    float FZiZhi_fang = 0;     // minimum defence aptitude
    int FPinJie = 0;           // minimum rank
    int FXueMai = 0;           // minimum bloodline
    List<Text> FList_zhudong;  // active-skill names that the hero must all have
    List<Text> FList_beidong;  // passive-skill names that the hero must all have
    List<Text> FList_juntuan;  // legion-skill names that the hero must all have
};

// Names the player has finished or unlocked in this save.
struct User_Other {
    List<Text> WorkNameList;                   // names of finished works, each once
    List<Text> XiYouNameList;                  // names of rare monsters killed, each once
    List<Text> FeiXingDianList;                // regions whose flight point is open, each once
    List<Text> PeiFangList;                    // names of learned recipes, each once
    List<Text> XuePingList;                    // potion upgrades in order
    List<Text> TuanBenJinDu;                   // dungeon progress entries
    List<Text> ChaoJiLuShiList;                // 20 slots of saved teleport regions ("" = empty), made on first use
    List<Text> TianFuList;                     // talent names chosen for the main hero
    List<Text> ZiYuanSetList;                  // resource names at which walking stops to gather
    List<Ref<ComModel>> ZhiZaoZhuangBeiCount;  // crafting counter per recipe: Value_string1 recipe name
    List<Ref<ComModel>> DuiHuanCount;          // use count per named exchange: Value_string1 exchange name
    List<Text> LockYuYanSkillList;             // skill names blocked on the language-bead screen
    List<Text> UnLockImgList;                  // unlocked portraits, each once
    List<Text> JiangLiLingQuWorkNameList;      // works whose Titan-heart fragment reward was claimed, each once
};
