#include "game/player/UserManager.h"

#include <algorithm>
#include <limits>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/SlotRenewal.h"
#include "game/goods/CangKu.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroChongWu.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroShuXing.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserSettings.h"
#include "game/player/YuYanManager.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/world/ShiLiManager.h"
#include "model/FireFangAn.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/ShuXing.h"
#include "model/User.h"

namespace {

auto& user = currCunDang.currUserObj;

int Level() { return user ? user->ULevel_jindu : 1; }

// The main hero as its template makes it, before it has lived.
Ref<Hero> BuildZhuJue(std::string_view modelName, std::string_view name, std::string_view imgNo, int level) {
    const auto hero =
        HeroManager::CreateHeroObjByHeroBase({.hObj_base = Hero_BaseManager::CreateHero_BaseByXiuZheng(modelName),
                                              .hName = name,
                                              .hLevel = level,
                                              .isSuiJiSkill = true});
    hero->HImg_face = imgNo;
    hero->HLingDaoLi = 0;  // he leads himself
    return hero;
}

}  // namespace

// --- A new game ---

void UserManager::CreateUserObj(std::string_view currZhenYing, std::string_view currZhongZu,
                                std::string_view currModelName, std::string_view currImgNo,
                                std::string_view zhuJueName) {
    constexpr int kLevel = 6;
    const auto hero = BuildZhuJue(currModelName, zhuJueName, currImgNo, kLevel);
    const std::string town = GetChuShiQuYuNameBySort(currZhongZu);
    hero->HId = MyTool::CreateGuid();
    user = New<User>({.UId = MyTool::CreateGuid(),
                      .UMoney = 100,
                      .UQuYuName = town,
                      .UZhenYing = currZhenYing,
                      .UHeroId = hero->HId,
                      .UHeroName = hero->HName,
                      .UHeroLevel = hero->HLevel,
                      .ULevel_jindu = hero->HLevel,
                      .UFangAnName = "方案1",
                      .UKu_xue = GetMaxKu_xue(),  // still without a record: the reserves are not quite full
                      .UKu_lan = GetMaxKu_lan(),
                      .UKu_jingli = GetMaxKu_jingli(),
                      .UGengXinJinDu = GetStepOfToday(),
                      .UChuanSongZhen = "",
                      .UState = "正式"});

    FireFangAnManager::GetCurrFireFangAn()->FRecordList.push_back(
        New<FangAnRecord>({.FHId = hero->HId, .FCol_num = 3, .FRow_num = 7}));
    YuYanManager::CreateChuShiYuYan(hero->HSort, currZhenYing);
    for (const Text& name : ShiLiManager::GetHomeShiLiList(currZhenYing))
        ShiLiManager::AddShengWangAndZhongChengDian(name, 200, 0);
    Change<&CunDang::list_FireFangAn>();
    HeroManager::AddHeroSaveByHObj(*hero);
    Change<&CunDang::currUserObj>();
    TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList();

    Change<&CunDang::currUserOtherObj>() = New<User_Other>({.WorkNameList = List<Text>::Empty()});

    const auto hearthstone = GoodsManager::CreateGoodsObjByGNameBase("炉石", 1);
    hearthstone->GFuJiaMsg = town;
    GoodsManager::AddGoodsList({hearthstone});
}

void UserManager::ChangeZhiYe(std::string_view currZhongZu, std::string_view currHeroModelName,
                              std::string_view currImgNo, std::string_view currZhuJueName) {
    const auto fresh = HeroManager::CreateHeroSaveObjByHObj(
        *BuildZhuJue(currHeroModelName, currZhuJueName, currImgNo, user->UHeroLevel), false);

    bool woreAnything = false;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition == user->UHeroId) gObj->GPosition = "0", woreAnything = true;
    if (woreAnything) Change<&CunDang::list_goods_baoguo>();
    for (const auto& set : Change<&CunDang::list_HeroZhuangBeiFangAn>())
        if (set->HId == user->UHeroId) set->FZhuangBeiIds.clear();
    if (const auto medal = Hero_ZhiYeXunZhangManager::GetHero_ZhiYeXunZhangByHId(user->UHeroId)) {
        medal->XPosition = "0";
        Change<&CunDang::list_zhiyexunzhang>();
    }

    const auto hero = HeroManager::GetHeroSaveZhuJue();
    const Text oldZhiYe = hero->HZhiYe;
    hero->HSort = currZhongZu;
    hero->HName_base = currHeroModelName;
    hero->HImg_face = currImgNo;
    hero->HName = currZhuJueName;
    hero->HZhiYe = fresh->HZhiYe;
    hero->HSkill_ZhuDongStr = fresh->HSkill_ZhuDongStr;
    hero->HSkill_BeiDoneStr = fresh->HSkill_BeiDoneStr;
    hero->HSkill_JunTuanStr = fresh->HSkill_JunTuanStr;
    const float earned = float(hero->HPinJie - 1) * 0.01f;
    hero->HZiZhi_xue = fresh->HZiZhi_xue + earned;
    hero->HZiZhi_fa = fresh->HZiZhi_fa + earned;
    hero->HZiZhi_gong = fresh->HZiZhi_gong + earned;
    hero->HZiZhi_fang = fresh->HZiZhi_fang + earned;
    if (hero->HZhiYe != ZhiYe::盗贼 && hero->HZhuanYe == "开锁") hero->HZhuanYe = "";
    if (oldZhiYe == ZhiYe::猎人) HeroManager::JieChuLieRenChongWuBangDing(hero->HId);
    Change<&CunDang::list_HeroSave>();

    user->UHeroName = currZhuJueName;
    Change<&CunDang::currUserObj>();
    Change<&CunDang::currUserOtherObj>()->TianFuList = List<Text>::Empty();
}

std::string UserManager::ReadZhuJueNameForOtherCunDang(int cundangNum) try {
    const auto other = CunDangManager::Peek<&CunDang::currUserObj>(Str("cundang", cundangNum));
    return !other || (user && other->UId == user->UId) ? "" : Str(other->UHeroName, " L", other->ULevel_jindu);
} catch (const std::exception&) { return ""; }

// --- Races and professions ---

std::string UserManager::GetChuShiQuYuNameBySort(std::string_view currHeroSort) {
    const RaceRow* race = tables::races.Find(currHeroSort);
    return race ? std::string(race->town) : "";
}

std::string UserManager::GetHuiChengQuYu() {
    const auto stone = GoodsManager::GetStack("炉石");
    const auto bound = stone ? Map_BaseManager::CreateQuYuObjByName(stone->GFuJiaMsg) : nullptr;
    if (bound && bound->QCityLevel != 0) return bound->QName;
    return GetChuShiQuYuNameBySort(HeroManager::GetHeroSaveZhuJue()->HSort);
}

OrderedMap<OrderedMap<std::string>> UserManager::GetZhuJueImgDicList() {
    OrderedMap<OrderedMap<std::string>> faces;
    for (const ProtagonistRow& row : tables::protagonists.Rows()) faces[row.race][row.profession] = row.faces;
    return faces;
}

List<Text> UserManager::GetZhongZuListByZhenYing(std::string_view zhenYing) {
    List<Text> names;
    for (const RaceRow& race : tables::races.Rows())
        if (race.side == zhenYing) names.push_back(race.name);
    return names;
}

List<Text> UserManager::GetZhiYeListByHSort(std::string_view hSort) {
    List<Text> professions;
    for (const ProtagonistRow& row : tables::protagonists.Rows())
        if (row.race == hSort) professions.push_back(row.profession);
    return professions;
}

// --- What the player has ---

void UserManager::UpdateUserObj_quyu(std::string_view quYuName) {
    user->UQuYuName = quYuName;
    Change<&CunDang::currUserObj>();
}

bool UserManager::AddMoney(int addVal) {
    AudioManager::PlayYinXiao(YinXiao::金钱);
    const int64_t sum = int64_t(user->UMoney) + addVal;
    if (sum < 0) return false;
    if (addVal > 0) ChengJiuManager::AddChengJiuOne(1, "累计获得金币", addVal, true);
    user->UMoney = int(std::min<int64_t>(sum, std::numeric_limits<int>::max()));
    Change<&CunDang::currUserObj>();
    return true;
}

bool UserManager::AddMoShuXiangNengLiang(int addVal) {
    const int64_t sum = int64_t(user->UMoShuXiangNengLiang) + addVal;
    if (sum < 0) return false;
    user->UMoShuXiangNengLiang = int(std::min<int64_t>(sum, 100));
    Change<&CunDang::currUserObj>();
    return true;
}

// In double precision: absurd numbers in a save end at the largest int.
int UserManager::GetMaxKu_xue() {
    return Round(Level() * 1000. + 10000 + GetUserSetByKey_int(Setting::血库增量) + 8000);
}
int UserManager::GetMaxKu_lan() {
    return Round(Level() * 1000. + 10000 + GetUserSetByKey_int(Setting::蓝库增量) + 8000);
}
int UserManager::GetMaxKu_jingli() {
    return Round(Level() * 100. + 1000 + GetUserSetByKey_int(Setting::精力库增量) + 800);
}

int UserManager::GetMoveSuDu() {
    constexpr int kOnFoot = 5;
    const auto plan = FireFangAnManager::GetCurrFireFangAn();
    if (!plan || plan->FRecordList.empty()) return kOnFoot;
    int speed = 0;
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GObj_base->GSort == GoodsSort::马匹 && gObj->GZhuangBeiMsg && gObj->GZhuangBeiMsg->GFuJiaShuXing &&
            plan->FRecordList.Contains(&FangAnRecord::FHId, gObj->GPosition))
            speed += gObj->GZhuangBeiMsg->GFuJiaShuXing->HSuDu_move;
    return speed < 1 ? kOnFoot : kOnFoot + speed / int(plan->FRecordList.size());
}

int UserManager::GetMaxLingDaoLi() { return 50 + TaiTanZhiXinManager::GetTotLingDaoLi_EWai(); }

int UserManager::GetTotLingDaoLi(Ref<FireFangAn> currFireFangAn) {
    if (!currFireFangAn) currFireFangAn = FireFangAnManager::GetCurrFireFangAn();
    int total = 0;
    for (const auto& hObj : HeroManager::GetHeroSaveListFromFangAn(currFireFangAn))
        total += HeroManager::JiSuanLingDaoLi(*hObj);
    return total;
}

float UserManager::GetLuShiCD() { return DaoJiShiManager::GetDaoJiShiMinutesByKey("炉石CD"); }
void UserManager::SetLuShiCD() { DaoJiShiManager::AddDaoJiShi("刷新", "炉石CD", 10); }

int UserManager::GetBaoGuoGeZiMaxCount(int cangkuType) {
    int count = cangkuType == kCangKu ? 140 : 60;
    for (const auto& bag : GoodsManager::GetGoodsListByTiaoJian({.gPosition = Str(cangkuType, "_包裹")}))
        count += GoodsManager::GetBeiBaoKongJianByName(bag->GName_base);
    return count;
}

// --- Game time ---

void UserManager::AddTimeLiuDong(float addValue) {
    if (auto& hired = currCunDang.list_GuYongBing; !hired.empty()) {
        for (const auto& mercenary : hired)
            if (mercenary->GDays_GenSui > 0)
                mercenary->GDays_GenSui = std::max(0.f, mercenary->GDays_GenSui - addValue);
        Change<&CunDang::list_GuYongBing>();
    }
    if (auto& offers = currCunDang.list_paimai; !offers.empty()) {
        std::erase_if(offers, [&](const auto& offer) { return (offer->PDayShengYu -= addValue) <= 0; });
        Change<&CunDang::list_paimai>();
    }
    DaoJiShiManager::AddDaoJiShi_mintues(-addValue);
}
