// A unit on the board: a hero, a monster, a summon, a clone.
//
// It is bound once, with everything at its start: nothing stays of who stood in its place. It owns its hero, a copy
// made for this battle: rules write into its attributes and skills, and only what they name reaches the run.
//
// Its operations keep the names that the rules are known by; the headings name the files they stand in. Other units are
// pointers within a tick, since nobody leaves before it ends, and UnitIds for longer. One call can kill, summon,
// transform and take states away: never hold a place in a list across one.
#pragma once

#include <array>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "battle/BeiDongValues.h"
#include "battle/Clock.h"
#include "battle/Counters.h"
#include "battle/State.h"
#include "model/Fwd.h"

class Fire;
class Unit;
using Units = std::vector<Unit*>;

// A passive in the hero's order, for the rules that walk them.
struct Held {
    BeiDong name;
    Ref<Skill_BeiDong> skill;
};
// A passive summed up over the hero. Some have an argument: 种族克制 against "亡灵".
struct Summed {
    BeiDong name;
    std::string argument;
    float value;
};

void ShortenCD(Skill_ZhuDong& skill, float seconds);  // takes so much off what is left of its cooldown

// What changes hit points: to.AddXue(-30, {.name = "毒爆", .school = School::自然, .from = me.id})
struct Cause {
    std::string_view name = "普攻";  // for statistics, the log, and a few rules
    School school = School::无;
    UnitId from = {};
    std::optional<std::string_view> text = {};  // what floats beside the number; left out: the name
    bool isShown = true;
    bool isBaoJi = false;  // only for the screen
    std::string_view color = {};
    bool yiChuZhuanDun = false;  // healing beyond the maximum becomes shield
};
struct JiaXueResult {
    bool IsSiWang = false;  // the unit is dead
    int RealVal = 0;        // what its hit points changed by
    std::string LogStr;     // "[免疫]", "[盾吸收20]"; for whoever writes the blow into the log
};

// How targets are searched for.
enum class Way : uint8_t { 顺位, 逆位, 随机 };
enum class ManYan : uint8_t { 四周, 横排, 竖排, 叉状 };
enum class Pick : uint8_t {  // by condition
    随机,
    最少血量,
    最低血量百分比,
    有减益,
    有状态,
    没有状态,
    有增益,
    最低蓝量百分比,
    最高蓝量百分比,
    最少护盾,
    最多血量
};
struct TiaoJian {
    Pick pick;
    int count = 1;
    std::vector<std::string_view> states = {};  // for 有状态 and 没有状态
    bool isPaiChuSelf = false;
    bool isPaiChuZhaoHuanWu = false;
    std::vector<std::string_view> paiChuSort = {};  // races
    std::vector<std::string_view> paiChuStates = {};
};

class Unit {
public:
    Unit(Fire& fire, UnitId id, const FireModel& model);
    Unit(const Unit&) = delete;

    // --- Its body: a polymorph gives it another one for a while ---
    Ref<Hero> hero;
    std::string label;  // its name with rank and level, for the log
    Text wuQiType;      // kind of weapon
    Text hanHua_chuchang, hanHua_siwang, hanHua_jisha;

    BeiDongValues registry;      // the passives that rules ask for by name; transformations empty some
    BeiDongValues model;         // those of the battle model, also the ones the registry lacks
    std::vector<Summed> summed;  // the same in the hero's order, for the rules that walk them
    std::vector<Held> held;      // the hero's passives, one by one

    // --- What stays ---
    Fire& fire;
    const UnitId id;
    const Side side;
    UnitId owner;             // who summoned it, also when gone; see GetFrom
    int row = 0, column = 0;  // only Board moves units
    Text currZhiYe_base;      // its profession before it took any form

    int xue = 0, dun = 0, lan = 0, nuQi = 0, nengLiang = 0;  // pools; only the operations below change them
    bool isSiWang = false;
    bool isTeShu = false;        // holds what serves its whole side: that outlives its fall
    bool bol_canHasLog = false;  // whether anybody reads of it

    std::vector<Ref<State>> states;
    Counters counters;

    float currCD_GongGong = 0, currCD_PuGong = 0, currCD_Skill = 0;  // seconds
    float currGongJiJianGe = 0;                                      // since its last hit
    Way gongjiWay_pugong = Way::顺位;

    // --- Clocks and decisions (unit/Unit.cpp) ---
    void Tick(int sixtieths);    // clocks, the cast, then the action; also of the fallen, until they leave
    void TickCD(int sixtieths);  // cooldowns alone, as for those who have left and are remembered
    // On the board, alive and in its own half. Tests nothing else and changes nothing.
    bool IsActive() const { return !isSiWang && xue >= 1 && column >= 1; }
    Unit* GetFrom() const;  // its summoner; null: none, or gone
    void CheckAction();
    enum class Doing { 任何, 普攻, 技能 };
    bool CheckCanXingDong(Doing doing) const;
    void Changed();  // tells the screen, once a tick
    // After seconds of game time, also when it has fallen or left by then: it stays in memory until its last task.
    void Later(float seconds, std::function<void()> task);
    bool IsAwaited() const { return waiting > 0; }

    // --- Who it is, as its hero's record says ---
    std::string_view HId() const;
    const Text& Name() const;
    const Text& Model() const;
    const Text& ZhongZu() const;
    bool Is(std::string_view zhongZu) const { return ZhongZu() == zhongZu; }
    const Text& ZhiYe() const;
    int Level() const;
    int PinJie() const;
    int XueMai() const;
    int LingDaoLi() const;
    int GuaiWuType() const;
    const List<Ref<Skill_ZhuDong>>& Skills() const;  // the active ones

    // --- Passives (unit/BeiDong.cpp) ---
    float operator[](BeiDong name) const { return registry[name]; }
    void ZhaiLuBeiDongList(const FireModel&);
    void AddBeiDongForFire(const Ref<Skill_BeiDong>&);             // for the rest of the battle, unless it has it
    float GetGongGongBeiDongValueBySkillName(BeiDong name) const;  // of its own side, as it sees it
    float GetGongGongBeiDong_Di(BeiDong name) const;               // of the other side

    // --- Attributes (unit/ShuXing.cpp) ---
    int operator[](HShuXingName name) const { return GetShuXingValueByName(name); }
    int GetShuXingValueByName(HShuXingName name) const;
    int AddShuXingValueByName(HShuXingName name, int addVal);  // for the whole battle; what its limits let through
    int GetGong(School school) const;                          // attack of a school
    int GetFang(School school) const;                          // armour, or a resistance
    int AddGong(School school, int addVal);
    void AddFang(School school, int addVal);
    School GetMaxGong() const;  // the school of its highest attack; 无: it has none
    float GetCurrSuDu() const;  // seconds between normal attacks
    int GetZhaoHuanPinJie() const;
    bool CheckIsZhaoHuanWu() const;
    int JiSuanXueLiangBaiFenBi() const;
    int JiSuanFaLiBaiFenBi() const;

    // --- Targets (unit/MuBiao.cpp); all lists are new ---
    Units GetKeGongJiHeroClassList(Way way, int count = 1, ManYan spread = ManYan::四周, bool isDiFang = true);
    Units GetClassListByTiaoJian_Di(const TiaoJian&) const;                                 // of the other side
    Units GetClassListByTiaoJian_Wo(const TiaoJian&) const;                                 // of its own
    Units GetHeroClassListZhouWei(const Unit& middle, ManYan spread = ManYan::四周) const;  // of its side
    Units GetClassHeroListBySkillZhuDong(const Skill_ZhuDong&);
    Units GetHeroList_ShenQian() const;  // allies before it in its column
    Units GetHeroList_ShenHou() const;   // …behind it
    Units GetHaiDaoListShenHou() const;  // the pirates among those
    int GetYuRenCountShenHou() const;
    Units GetZhaoHuanWuList(std::string_view hName = {}, bool zhaoHuanWuOnly = false) const;
    bool CheckHasChongWuOrZhaoHuanWu() const;
    Unit* TryGetChongWuObj() const;  // null: no pet on the board
    bool CheckJiFangNeedZhiLiao() const;

    // --- Skills: choice, costs, cooldowns (unit/XuanZe.cpp) ---
    Ref<Skill_ZhuDong> CheckAndGetSkillZhuDongObj();  // null: none; casting.targets are its targets
    bool CheckSkillCanDo(const Skill_ZhuDong&, const std::vector<UnitId>& targets) const;
    void CheXiaoGongJi_Skill();
    int GetSkillXiaoHao(const Skill_ZhuDong&);
    float GetSkillCD(const Skill_ZhuDong&);
    int GetSkillZuoYongCount(const Skill_ZhuDong&);
    float JiSuanGongGongCD() const;
    bool CheckManZuXiaoHao(int need) const;
    Ref<Skill_ZhuDong> GetSkillZhuDongByName(std::string_view name) const;  // its own, enabled; else null
    static float GetSkillZengQiangValueBySName(const Skill_ZhuDong*, BeiDong name);
    bool CheckNeiZhiCD(Key key) const;  // whether it runs
    void SetNeiZhiCD(Key key, float seconds);
    bool IsReady(Key key, float seconds);  // whether this inner cooldown is over; if so, it begins anew

    // --- Normal attack (unit/PuGong.cpp) ---
    enum class Label : uint8_t { 普攻, 反击, 追击 };
    void DoGongJi_PuTong(Label label = Label::普攻, const Units& targets = {}, bool isWuXiaoHao = false);
    void DoFanJi(Unit& class_gongji);
    void DoZhuiJi();

    // --- Casts (unit/Casts.cpp, unit/JiNengMingZhong.cpp) ---
    struct Casting {
        Ref<Skill_ZhuDong> skill;     // a copy, while it is cast
        std::vector<UnitId> targets;  // what effects set off meanwhile has targets of its own
        bool isRunning = false;
        float seconds = 0;
    };
    Casting casting;
    void DoGongJi_Skill(const Ref<Skill_ZhuDong>&);
    // Both return whether the cast began.
    bool DoGongJi_Skill_now(const Ref<Skill_ZhuDong>&, const std::vector<UnitId>& targets, bool isChuFaSkill);
    bool DoGongJi_SKill_ForOther(const Ref<Skill_ZhuDong>&, const Units& targets = {}, bool isChuFaSkill = true);
    bool TryDoGongJi_SKill_ForOtherByName(std::string_view skillName, int tibuLevel, bool isChuFa = true);
    bool CheckIsShiFa() const { return casting.isRunning; }
    bool TryDaDuanShiFa();

    // --- Damage, armour, block, control (unit/ShangHai.cpp, unit/FangYu.cpp) ---
    struct ShangHai {
        int damage = 0;
        bool isBaoJi = false;
    };
    // Of one hit; without a skill of a normal attack.
    ShangHai GetShangHaiVal(Unit& class_beidong, School school, int baoJi_ewai, int baoShang_ewai, float beiLv,
                            const Skill_ZhuDong* skill);
    // What is left of an attack after the target's defence. Fixed 0: of this unit's own attack.
    int GetJiSuanResult_wu(Unit& target, bool canGeDang, int fixed = 0);
    int GetJiSuanResult_fa(Unit& target, School school, int fixed);
    int GetJiSuanResult_wu_self(int fixed);  // against this unit, of nobody
    int GetJiSuanResult_fa_self(School school, int fixed);
    int ChuLiGeDangVal(int damage, School school, Unit& target, bool& isGeDang);
    void ChuLiGeDangFuJiaXiaoGuo();
    bool GetPanDingResult(K control, float chance, const Unit& target);  // whether it takes hold
    int JiSuanSkillShangHaiBase(const Skill_ZhuDong&) const;
    int GetShiXueValueByShangHaiType(const Unit& from, float ratio, School school) const;
    int GetStateValByShangHai(float ratio) const;
    int JiSuanXieEBianChi(School school);
    int JiSuanKangXingBaoLiu() const;
    bool CheckIsChuFaZeiWoBiHuo() const;
    bool CheckIsRenXing() const;

    // --- Hit points, death (unit/AddXue.cpp, unit/KouXue.cpp, unit/JiuMing.cpp, unit/Deaths.cpp) ---
    JiaXueResult AddXue(int addValue, const Cause& cause);
    void AddXue_chixu(int addValue, int seconds, UnitId from);  // spread over seconds, a share every 2
    void DoSiWang(Unit* killer);
    void DoXiaoWang(Unit* class_from, std::string_view yuanyin);
    void DoEvent_JieDuan(int phase);  // 1 to 3
    void DoHuHuanTongBan();
    void DoHuHuanWeiBing();

    // --- Shield and resources (unit/ZiYuan.cpp) ---
    // They return what came of it: no more is taken than is there, and shields fade in a long battle.
    int AddDun(int addValue, std::string_view text = {}, bool isShown = false, bool tuPoXianDing = false);
    int AddLan(int addValue, std::string_view text = {}, bool isShown = false);
    int AddNuQi(int addValue, std::string_view text = {}, bool isShown = false);
    int AddNengLiang(int addValue, std::string_view text = {}, bool isShown = false);
    int AddZiYuan(int addValue, std::string_view text = {}, bool isShown = false);  // of these, by profession
    // The same. Returns a piece for the log if asked.
    std::string AddXiaoHaoByAuto(int addValue, std::string_view text = {}, bool isShown = false, bool isGetLog = false);
    int GetAddXueLiangZiRan();
    void ChuLiXueLiangZiRanHuiFu();  // hit points recover, as every 2 seconds
    void TryDoBengDai();
    void DoBianXing(std::string_view modelName, int shiChang, std::string_view imgNo);
    void QuXiaoBianXing();

    // --- States (unit/AddState.cpp, unit/DelState.cpp) ---
    // Both return a piece for the log: a state can be refused.
    std::string_view AddState(const NewState&);
    std::string_view AddState_ShiXue(Unit& from, std::string_view name, int seconds, float ratio, School school,
                                     std::string_view icon = {}, std::string_view duiXiang = "敌方");
    void PutOnSelf(K type, std::string_view name, int seconds, School school, float value = 0,
                   std::string_view icon = {});
    bool DelState(const Ref<State>&, bool isQiangZhi);  // false: it stays
    void ZhaiLuStateDicList();
    int GetStateShuXingValByType(K type) const { return stateSums[size_t(type)]; }
    int GetStateCountByStateType(K type) const { return stateCounts[size_t(type)]; }
    int GetStateCountByName(std::string_view name) const;
    Ref<State> TryGetStateObjByName(std::string_view name) const;  // null: none
    Ref<State> FindLastZengYi() const;                             // the last that helps it; null: none
    Ref<State> FindLastJianYi() const;                             // …that harms it
    int GetZengYiStateCount() const;
    int GetJianYiStateCount() const;
    Skill_Stat GetShown(const Skill_Stat&) const;  // with the hit points that it really costs or gives this unit
    bool CheckMianYiKongZhi() const;
    bool TryBaoFa(const NewState& wound);  // wounds of a school burst when they are too many (unit/BaoFa.cpp)
    void BaoFa_HanLeng(const NewState& cold);
    void AddSkillSateForPuGong(const Skill_Stat&);  // its normal attacks put it on whom they hit
    std::vector<Skill_Stat> list_stat_pugongchufa;
    std::vector<State> list_chixukouxue;  // changes of hit points spread over seconds

    // --- What follows from events (rules/): each returns a piece for the log ---
    std::string ChuLiMingZhongFuJiaXiaoGuo(Unit& target, int damage, School school, const Ref<Skill_ZhuDong>&,
                                           bool isBaoJi, bool mayTrigger);
    std::string ChuLiGongJiFuJiaXiaoGuo(Unit& target, int damage, School school, bool isPuGong, bool mayTrigger);
    std::string ChuLiBaoJiFuJiaXiaoGuo(Unit& target, int damage, School school, int currType, bool isPuGong);
    std::string ChuLiZhiLiaoFuJiaXiaoGuo(Unit& target, const Ref<Skill_ZhuDong>&, int heal, int percentBefore);
    std::string ChuLiSkillForDuiYouXiaoGuo(Unit& target, const Ref<Skill_ZhuDong>&, int amount);
    std::string ChuLiSkillFuJiaXiaoGuo(const Ref<Skill_ZhuDong>&, Unit& target, int damage, int count, bool mayTrigger);
    void ChuLiBeiGongJiFuJiaXiaoGuo(Unit& class_gongji, int damage, School school, bool isPuGong);
    void ChuLiShanBiFuJiaXiaoGuo(Unit& class_gongji);
    void ChuLiFanJiCheck(Unit& class_gongji);
    void ChuLiFanJiFuJiaXiaoGuo();  // it strikes back
    void ChuLiFanShangFuJiaXiaoGuo(Unit& class_gongji, School school);
    enum class After { 暴击, 击杀, 必定 };
    void ChuLiZhuiJiCheck(After after);
    void ChuLiJiShaFuJiaXiaoGuo(Unit& victim);
    void DoSiWangFuJiaXiaoGuo(Unit* killer);
    void DoAddStateXiaoGuo(Unit& target, State&);
    void DoKaiZhanEvent();

    // --- Summons, forms and what events feed (unit/Summons.cpp, rules/) ---
    // Returns how many come: its passives may call more, and a dungeon may keep some out.
    int DoZhaoHuan(const SKill_ZhaoHuan&, int count = 1, const Skill_ZhuDong* = nullptr, bool isFixCount = false);
    void DoZhaoHuanYuRen();
    void DoFuSheng();
    void DoFenShen(int count, int seconds, std::string_view name = {});
    void DoBianShen2(std::string_view skillName);
    void TryDoFenLie();
    void AddLianJiDian(int addVal);
    void DoAddAnYingZiSheng(int addVal);
    void AddEMoZhiWenValue(int addVal);
    void AddYuanSuChenDianCount(School school) { ++counters.yuansuchendian[size_t(school)]; }
    int GetYuanSuChenDianCount(School school) const { return counters.yuansuchendian[size_t(school)]; }
    int GetYuanSuChenDianCountTot() const;
    void DoNengLiangChongJi();
    void DoFaLiChouQuByValue(int percent);  // takes mana from the first enemy that has some
    void DoXingGuangZhuiLuo();
    void DoSiWangXuanFeng();
    void DoWenYiZhiYun();
    void DoHuanYingFenShen();
    void DoDuBao(UnitId from, float forced);
    void DoXueBao(float baiFenBi, UnitId from);  // percent of its maximum, to all around it
    void DoAnYingBaoZha(UnitId from);            // bursts of those who can (unit/BaoZha.cpp)
    void DoAoShuBaoPo(UnitId from);
    void DoZiBao(UnitId from);
    bool DoUseShouLei(std::string_view daojuName);
    bool DoUseZhaDan(std::string_view daojuName);
    bool DoUseJiQiRen(std::string_view daojuName);

    // Seconds of a summon's life; 0: no end. Seconds of a polymorph, and who it was before; null: it is itself.
    float HShiChang_cunhuo = 0, HShiChang_cunhuo_curr = 0, HBianXing_shichang = 0;
    Ref<Hero> beforeBianXing;
    int HXue_ChuShi = 0;  // the maximum that a line of splitting units began with

private:
    void Bind(const FireModel&);  // its body and pools; again when it is turned into another
    void YingYongLianXie();       // the battle bond
    void TickCast(int sixtieths);
    void CountDown(float seconds);  // cooldowns
    void CountSecond();             // states, lifetime, form
    void Ring(int period);          // the talents of a clock

    Clock clock_100{6, Clock::kShort}, clock_333{20, Clock::kShort}, clock_555{34, Clock::kShort};
    Clock clock_1{kSecond, Clock::kLong};
    Clock clock_cast{3, Clock::kShort};
    int waiting = 0;  // tasks that are still to come
    std::array<std::pair<int, Clock>, 6> talentClocks;
    std::vector<std::pair<Key, float>> dic_NeiZhiCD;
    std::vector<std::pair<K, int>> dic_kongzhiState;           // what a control that ended leaves
    std::vector<std::pair<std::string, int>> dic_stat_dikang;  // what a boss has got used to
    static constexpr size_t kStateTypes = size_t(K::衰老) + 1;
    std::array<int, kStateTypes> stateSums{};  // rounded
    std::array<uint8_t, kStateTypes> stateCounts{};
    bool isChanged = false;
    friend class Fire;
    friend class Onset;  // unit/AddState.cpp
};
