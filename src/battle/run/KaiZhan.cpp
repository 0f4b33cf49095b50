#include "battle/run/KaiZhan.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBoard.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChuZhan.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/Action.h"
#include "game/player/GuaJi.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaGuaiWu.h"
#include "game/world/GuanQiaMuBiao.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/MiShiHuanJing.h"
#include "game/world/TanSuoManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Map.h"
#include "model/TanSuo.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/ZhenFa.h"

namespace {

using GuanQiaManager::IsShenYuan, GuanQiaManager::kHuanJing, GuanQiaManager::kXueMai;
using HeroList = List<Ref<Hero>>;

// --- Works that say who may go in, while they are in hand ---

constexpr std::string_view kJiXieWork = "让机器先下去";  // one machine, alone
constexpr const char* kJiXieOnly = "只允许一台机械随从进入！";
// How many may follow, with the main character among them or without.
struct Few {
    std::string_view fuBen, work;
    size_t most;
    bool isLed;
};
constexpr Few kFew[] = {
    {"大灶煤道", kJiXieWork, 1, false}, {"大灶上层", "暗巷的命令", 1, false}, {"大灶食堂", "烟囱的烙印", 2, true}};
// Who knows the way comes along, until the work's goal is reached.
constexpr std::string_view kYouYuanWork = "通缉旧园丁", kYouYuanFuBen = "任务_通缉旧园丁", kYouYuan = "老树公";

// Null: everybody may go in.
const Few* FindFew(const GuanQia& guanQia) {
    const auto few = std::ranges::find(kFew, std::string_view(guanQia.GName), &Few::fuBen);
    return few != std::end(kFew) && WorkManager::CheckHasWork(few->work) ? few : nullptr;
}

bool IsJiXieOnly(const GuanQia& guanQia) {
    const Few* few = FindFew(guanQia);
    return few && few->work == kJiXieWork;
}

// --- Whether the party may fight ---

std::string CheckFew(const GuanQia& guanQia) {
    const Few* few = FindFew(guanQia);
    return few && few->work != kJiXieWork ? HeroManager::CheckCanChuZhanForWork(few->work, few->most, few->isLed) : "";
}

std::string CheckPlan(const GuanQia& guanQia, const QuYuMuBiao& target) {
    if (IsJiXieOnly(guanQia)) return HeroManager::CheckCanChuZhan(ZhongZu::机械);
    if (FindFew(guanQia)) return "";
    if (IsShenYuan(guanQia)) return HeroManager::CheckCanChuZhanForShenYuan();
    if (guanQia.GType == GuanQiaType::PK || target.MName == kXueMai) return "";
    return HeroManager::CheckCanChuZhan(guanQia.GXianDingCanZhanSortStr);
}

// What a party can have only once.
std::string CheckOnlyOne(const HeroList& party) {
    constexpr std::string_view kOnce = "改头换面";
    List<Text> worn;
    for (const auto& hero : party)
        for (const auto& gObj : hero->HZhuangBeiList) {
            if (!GoodsManager::IsWeiYi(*gObj)) continue;
            if (worn.Contains(gObj->GName)) return Str("装备", GoodsManager::GetGoodsShowName(*gObj), "不能出现多个");
            worn.push_back(gObj->GName);
        }
    const auto masked = std::ranges::count_if(
        party, [&](const auto& hero) { return hero->HSkillList_BeiDong.Contains(&Skill_BeiDong::SName, kOnce); });
    return masked > 1 ? Str("技能《", kOnce, "》重复出现多次！") : "";
}

bool CanFight(const Ref<Hero>& hero) { return hero->HGuaiWuType != GuaiWu::编外 && hero->HPrecent_xue >= 1; }

std::string CheckHasFighter(const HeroList& party) {
    return std::ranges::any_of(party, CanFight) ? "" : HeroManager::kNoFighter;
}

std::string CheckFighters(const GuanQia& guanQia, const HeroList& party) {
    if (std::string nobody = CheckHasFighter(party); !nobody.empty()) return nobody;
    const bool hasEnemies =
        std::ranges::any_of(guanQia.GRecordList, [](const auto& wave) { return !wave->RGuaiWuFenBuList.empty(); });
    return hasEnemies ? "" : Str("《", guanQia.GName, "》里已经没有敌人了！");
}

// --- Who comes along ---

void AddGuest(HeroList& party, std::string_view model, std::string_view name, int pinJie, int level, float ziZhi,
              int zhanWei, int xue, std::string_view face = {}) {
    const auto guest = HeroManager::CreateHeroObjByHName_base(model, name, pinJie, level, {ziZhi, ziZhi, ziZhi, ziZhi});
    if (!guest) return;
    if (!face.empty()) guest->HImg_face = face;
    guest->HPrecent_xue = xue;
    guest->HZhanWei = zhanWei;
    HeroManager::ShenQingZuoBiao(*guest, party);
    party.push_back(guest);
}

// Whom the company escorts fights along.
void AddHuSong(HeroList& party) {
    for (const auto& work : currCunDang.list_work) {
        const auto& person = work->WHuSongObj;
        if (work->WType != WorkType::护送 || !person || person->HIsDone != 0 || person->HasFailed()) continue;
        return AddGuest(party, person->HName_base, person->HName, 1, work->WLevel, 1, 4, person->HXue_precent,
                        person->HImg_no);  // one at a time
    }
}

void AddYouYuan(HeroList& party, const GuanQia& guanQia) {
    const auto work = WorkManager::GetWorkObjByWName(kYouYuanWork);
    if (guanQia.GName == kYouYuanFuBen && work && !WorkManager::CheckWorkIsDone(*work))
        AddGuest(party, kYouYuan, kYouYuan, 4, 60, 1.2f, 1, 100);
}

// --- The run ---

bool Is(Setting setting, std::string_view value) { return UserManager::GetUserSetByKey(setting) == value; }
int Number(Setting setting) { return UserManager::GetUserSetByKey_int(setting); }

// Where the party is. Without a place, where the world's first map is.
Text GetMapName() {
    const auto& user = currCunDang.currUserObj;
    const auto region = user ? Map_BaseManager::CreateQuYuObjByName(user->UQuYuName) : Ref<QuYu>();
    return region ? region->QMapName : Map_BaseManager::CreateMapListAll().at(0)->MName;
}

// What the main hero wears can draw more enemies to a gathering point, and stronger ones.
void AddZengFu(TanSuo& run, const Hero& zhuJue) {
    for (const std::string_view name : {"危机增幅", "压迫增幅"})
        if (const auto worn = zhuJue.HSkillList_BeiDong.Find(&Skill_BeiDong::SName, name);
            worn && worn->SIsJinYong != 1)
            run.TDicList_Msg[name] = Str(worn->SValue);
}

// What every run has at its start.
Ref<TanSuo> CreateTanSuo(const Ref<GuanQia>& guanQia, const HeroList& party) {
    const auto run = New<TanSuo>({
        .TGuanQiaObj = guanQia,
        .THeroList_wo = party,
        .TFireLogObj = New<TanSuo::FireLog>({.FGuanQianName = guanQia->GName}),
        .TDicList_Msg = {{"所在地图名称", GetMapName()},
                         {"战斗日志记录方式", UserManager::GetUserSetByKey(Setting::战斗日志记录方式)}},
        .TSuDu_curr = std::clamp(Number(Setting::默认战斗速度), 1, 4),
        .THeroShowType = Is(Setting::默认随从显示类型, "图片") ? 0 : 1,
        .TSkillShowType = Is(Setting::默认技能显示类型, "图片") ? 0 : 1,
        .TJunTuanSkillYanShi = Number(Setting::军团技能自动释放延迟),
        .TIsZhiLiaoZhaoHuan = Is(Setting::照顾召唤物, "开启"),
    });
    for (const auto& hero : party) {
        run->TFireLogObj->FHeroDicList[hero->HId] = hero;
        if (hero->HGuaiWuType == GuaiWu::普通) run->THeroIdList_chushi.push_back(hero->HId);
        if (HeroManager::CheckIsZhuJue(hero->HId)) AddZengFu(*run, *hero);
    }
    return run;
}

void AddXuePing(TanSuo& run) {
    run.TXuePing_tot = User_OtherManager::GetXuePingTotValue();
    run.TAutoUseXuePing = Is(Setting::自动使用血瓶, "开启");
}

// A plan's rows begin at its own half of the board.
Ref<ZhenFaForFire> CreateZhenFa(const FireFangAn& plan) {
    const auto zhenFa = ZhenFaManager::CreateZhenFaForFireByZhenFaObj(ZhenFaManager::GetZhenFaObjById(plan.FZhenFaId));
    if (!zhenFa) return {};
    for (auto& cell : zhenFa->ZList_ZuoBiao)
        cell = MapManager::CreateZuoBiaoObjByZuoBiao(cell->RowNum + 4, cell->ColNum);
    return zhenFa;
}

void AddJunTuanSkills(const FireFangAn& plan, TanSuo& run) {
    for (const Text& entry : plan.FJunTuanNameList) {  // "团·恢复_2"
        const auto parts = MyTool::GetStringListByStr(entry, false, '_');
        if (parts.size() < 2 || run.TJunTuanSkillDicListAutoUsing.Contains(parts[0])) continue;
        run.TJunTuanSkillDicListAutoUsing[parts[0]] = MyTool::TryConvertToInt(parts[1]);
    }
}

// What its elements are worth in a dungeon.
void TryAddFuBenYaoSu(TanSuo& run) {
    constexpr std::string_view kPaiChu = "副本·排除异己";
    const GuanQia& guanQia = *run.TGuanQiaObj;
    const int level = guanQia.GName == kHuanJing ? guanQia.GNanDu * 2 : guanQia.GNanDu_real;
    for (const Text& name : guanQia.GYaoSuList) {
        const auto element = Skill_BaseManager::CreateSkill_BeiDongByName(name, level);
        if (!element) continue;
        run.TDicList_Msg[name] = Str(element->SValue);
        if (name != kPaiChu) continue;
        run.TPaiChuYiJiGaiLv = Round(Skill_BaseManager::CreateSkill_BeiDongByName(name, guanQia.GNanDu_real)->SValue);
        run.TFuBenZhongZuList = GuanQiaManager::ZhaiLuGuanQiaZhongZuListAll(guanQia);
    }
}

int GetFuBenJiaCheng(const GuanQia& guanQia) {
    if (guanQia.GType != GuanQiaType::副本 || guanQia.GName == kHuanJing) return 0;
    return GuanQiaManager::GetFuBenJiaCheng(*GuanQiaManager::GetFuBenModelByFName(guanQia.GName));
}

// What is saved is used up by this run.
int GetJinDu(const GuanQia& guanQia) {
    if (!GuanQiaCatalogue::IsTuanDui(guanQia.GName)) return 0;
    const int wave = User_OtherManager::GetFuBenJinDu(guanQia.GName, guanQia.GNanDu_real, true);
    return std::clamp(wave, 0, int(guanQia.GRecordList.size()) - 1);
}

// What the save loses by a battle that begins.
void Pay(const GuanQia& guanQia, const QuYuMuBiao& target) {
    HeroManager::AddJingLiForCurrFangAn(-(guanQia.GNanDu + 5));
    UserManager::AddTimeLiuDong(float(guanQia.GNanDu) * 0.2f + 0.3f);
    if (KaiZhan::IsOnce(target)) MapManager::DelQuYuMuBiao(target.Id);
    if (guanQia.GName == kHuanJing) MiShiHuanJing::Use();
}

}  // namespace

std::string KaiZhan::DoFire(const Ref<QuYuMuBiao>& target, const Action& entry) {
    if (std::string refusal = entry.GetRefusal(); !refusal.empty()) return refusal;
    currCunDang.currJingJiChangMsg = "";
    const auto guanQia = GuanQiaManager::CreateGuanQiaByMuBiao(*target);
    if (!guanQia) return Str("根据《", target->MName, "》找不到关卡对象！");
    if (std::string refusal = CheckFew(*guanQia); !refusal.empty()) return refusal;
    std::string refusal = CheckPlan(*guanQia, *target);
    if (!refusal.empty()) {  // by itself it would be refused again and again
        if (const auto& mode = currCunDang.currGuaJiModel) mode->GIsGuaJi = false;
        if (const auto& mode = currCunDang.currGuaJiModel_mishihuanjing) mode->GIsGuaJi = false;
        return refusal;
    }

    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    HeroList party = GetHeroListFromFangAn(plan);
    if (IsShenYuan(*guanQia))  // creatures of the deep fight there
        std::erase_if(party, [](const auto& hero) { return HeroManager::CheckIsZhuJue(hero->HId); });
    if (refusal = CheckOnlyOne(party); !refusal.empty()) return refusal;
    if (IsJiXieOnly(*guanQia) && (party.size() != 1 || party[0]->HSort != ZhongZu::机械)) return kJiXieOnly;
    if (guanQia->GQiangDu >= 1) party.Erase(&Hero::HIsGuYongBing, 1);  // raids let no mercenary in
    if (refusal = CheckFighters(*guanQia, party); !refusal.empty()) return refusal;
    if (refusal = entry.Do(); !refusal.empty()) return refusal;

    AddHuSong(party);
    AddYouYuan(party, *guanQia);
    const auto run = CreateTanSuo(guanQia, party);
    run->TMuBiaoObj = target;
    run->TJinDu_curr = GetJinDu(*guanQia);
    run->TListWorkNeed = WorkManager::GetWorkNeedListForFire(target->MQuYuName);
    AddXuePing(*run);
    run->TFuBenJiaCheng = GetFuBenJiaCheng(*guanQia);
    run->TZhenFa_wo = CreateZhenFa(*plan);
    AddJunTuanSkills(*plan, *run);
    TryAddFuBenYaoSu(*run);
    currCunDang.currTanSuoObj = run;
    Pay(*guanQia, *target);
    return "";
}

std::string KaiZhan::DoFire_forPK(std::string_view guanQiaName, const HeroList& list_di, HeroList list_wo) {
    const bool isArena = tables::arenas.Find(guanQiaName.substr(0, guanQiaName.find('_'))) != nullptr;
    currCunDang.currJingJiChangMsg = isArena ? guanQiaName : "";
    if (list_wo.IsNull()) list_wo = GetHeroListFromFangAn(FireFangAnManager::GetCurrFireFangAn());
    if (std::string nobody = CheckHasFighter(list_wo); !nobody.empty()) return nobody;
    if (list_di.empty()) return Str("《", guanQiaName, "》里没有对手！");

    const auto run = CreateTanSuo(New<GuanQia>({.GId = MyTool::CreateGuid(),
                                                .GType = GuanQiaType::PK,
                                                .GQuYuName = MapManager::Here(),
                                                .GName = guanQiaName,
                                                .GLevel = currCunDang.currUserObj->ULevel_jindu,
                                                .GNanDu = 1,
                                                .GNanDu_real = 1}),
                                  list_wo);
    run->THeroList_di = list_di;
    currCunDang.currTanSuoObj = run;
    UserManager::AddTimeLiuDong(JingJiChangModelManager::kMatchDays);
    return "";
}

std::string KaiZhan::DoFire_forJingJiChang(std::string_view jName, std::string_view jType) {
    const auto arena = JingJiChangModelManager::GetJingJiChangModelByJName(jName, false);
    const auto contest = arena ? arena->JList_ChangCi.Find(&ChangCiModel::JType, jType) : nullptr;
    if (!contest || !JingJiChangModelManager::CanTiaoZhan(*arena, *contest)) return "现在不能挑战！";
    const auto fresh = [](const HeroList& team) {
        HeroList fighters;
        for (const auto& hero : team) {
            const auto& fighter = fighters.emplace_back(HeroManager::CloneHeroObj(hero));
            fighter->HIsSiWang = 0;
            fighter->HPrecent_xue = fighter->HPrecent_lan = 100;
        }
        return fighters;
    };
    return DoFire_forPK(Str(jName, "_", jType), fresh(contest->JHeroList_di), fresh(contest->JHeroList_wo));
}

void KaiZhan::DoFire_forShiLian(const Ref<GuanQia>& guanQia, const HeroList& party) {
    currCunDang.currJingJiChangMsg = "";
    currCunDang.currTanSuoObj = CreateTanSuo(guanQia, party);
    AddXuePing(*currCunDang.currTanSuoObj);
}

bool KaiZhan::IsOnce(const QuYuMuBiao& target) {
    return target.MType == MuBiaoType::聚集点 && target.MNanDu_jujidian >= MapManager::kGreat;
}

std::string_view KaiZhan::GetScene(const TanSuo& run) {
    return run.TGuanQiaObj->GType == GuanQiaType::PK ? "Fire" : "TanSuo";
}

Ref<TanSuo> KaiZhan::CreateRun(std::string_view gName) {
    const auto guanQia = GuanQiaCatalogue::CreateGuanQiaByName(gName, 0);
    if (!guanQia) throw std::invalid_argument(Str("没有这样的关卡：", gName));
    const auto plan = currCunDang.currUserObj ? FireFangAnManager::GetCurrFireFangAn() : nullptr;
    currCunDang.currTanSuoObj =
        CreateTanSuo(guanQia, plan ? GetHeroListFromFangAn(plan) : TanSuoManager::CreateTestTanSuo()->THeroList_wo);
    if (plan) currCunDang.currTanSuoObj->TZhenFa_wo = CreateZhenFa(*plan);
    return currCunDang.currTanSuoObj;
}
