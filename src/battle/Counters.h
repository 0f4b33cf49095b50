// What single rules remember of a unit for the length of a battle. Everything starts at nothing when a unit is bound.
#pragma once

#include <string>
#include <utility>
#include <vector>

#include "battle/Names.h"
#include "battle/Tasks.h"

struct Counters {
    // Blows, dealt and taken
    int currCount_pugong = 0;                        // normal attacks, counters and pursuits included
    int currCount_skill = 0;                         // active skills cast
    int currCount_BeiGongJi = 0;                     // hits taken
    int currCount_fanji = 0;                         // counter-attacks
    UnitId lastGongJi;                               // the first target of the last attack
    int leiJiGongJiCount = 0;                        // hits on it since
    std::vector<std::pair<UnitId, int>> dic_gongji;  // hits dealt, by target

    // Effects that fired in the attack, cast or reaction under way: after the 11th, passives marked "limited" rest
    int currCount_chufa = 0;
    int currCount_chufa_beidongji = 0;
    static constexpr int totCount_chufa = 10;

    // Raised by the battle bond, the nemesis mark and the pain that is taken back
    int val_zengshang_temp = 0, val_jianshang_temp = 0;
    UnitId currHId_sudi;
    float val_sudi_temp = 0;
    int val_tongkuhuishou = 0;

    // Links
    UnitId hId_juedou;                 // the partner of a duel
    UnitId class_buyuandusheng;        // who is not to live alone
    UnitId class_buyuanduhuo;          // for whom
    bool bol_hashuzhuchongwu = false;  // has summons that protect their owner

    // Once a battle
    bool bol_isChuFaBinLinSiWang = false, isChuFaXueShenJiuShu = false, isChuFaWuDi = false;
    bool isZhiXingJingZhunYuYan = false;
    int currJieDuan_precent = 0;  // a boss's phase, 0 to 3

    // The next skill
    bool isShunFa_xinghuo = false, bol_binglengzhizhua = false, isChunJieShengYin = false;
    int currCount_FanShe = 0, currCount_FanShe_yuansu = 0;  // skills that bounce back to their caster
    int currValue_zhiliaozhuandun = 0;

    // Single passives and talents, each by the name of its rule
    int currCount_LianJiDian = 0;
    int count_zhuilie = 0;
    int totCount_zhisichuangshang = 0;
    int currCount_HanBingRuTi = 0;
    int currCount_buquxinnian = 0;
    int currCount_naifadeyewang = 0;
    int currCount_xuwuxingtai = 100;
    int currCount_dadizhichan = 0;
    int currCount_huoyanqinhe = 0;
    int currCount_moliningju = 0;
    int currCount_shenshengzhuanhua = 0;
    int currCount_zhandoushengji = 0;
    int currLeiJiShouShang_dusheshouhu = 0, currLeiJiShouShang_lieyanshouhu = 0;
    int currVal_xudianchi = 0;
    int totCount_duomingfeizhen = 0;
    int totCount_fuchouzhiren = 0;
    int totCount_manhuangzhiqi = 0;
    int totCount_shengguangshu = 0;
    int totCount_zhaohuanshachongzhaoya = 0;
    float totCount_damowuji = 0;
    int totShangHai_anyingzisheng = 0;
    int totVal_baolimeixue = 0;
    int totVal_emozhiwen = 0;
    int totVal_monengchongqi = 0;
    int totVal_monengzhangwo = 0;
    int totVal_rumaoyinxue = 0;
    int totValue_monengxishou = 0;
    int val_dusheshouhu = 0;
    int val_huchihaisai = 0;
    float val_jiandaoleiji = 0;
    float val_pugong_beilvjiacheng = 0;
    School shanghaiType_qujibixiong = School::无;
    std::vector<int> list_huanyingzhici;  // with 幻影之刺: the damage of each phantom
    int yuansuchendian[9] = {};           // element marks, by school
};
