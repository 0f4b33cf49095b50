#include "game/world/ChuanSongManager.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/goods/GoodsCunChu.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRoster.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserLists.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/User.h"

namespace {

using Ways = List<Ref<ChuanSongModel>>;

void Add(Ways& ways, ChuanSongModel way) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(way.CQuYuName);
    if (!region) return;
    way.CMapName = region->QMapName;
    ways.push_back(New(way));
}

// One that has to rest for some days each time.
void AddWithCD(Ways& ways, std::string_view type, const Text& key, int days, const Text& to, const std::string& image) {
    const float left = DaoJiShiManager::GetDaoJiShiMinutesByKey(key);
    const std::string mark = left > 0 ? Str(Red("不可传送，剩余CD ", Blue(left), " 天"))
                                      : Str(Green("可传送，消耗", type == "炉石" ? type : "传送", "CD"));
    Add(ways, {type, key, days, "", to, image, mark, left <= 0 && to != MapManager::Here()});
}

void AddJunTuanChuanSongZhen(Ways& ways, const JunTuanZhuDi& base) {
    constexpr const char *kCircle = "军团传送阵", *kImage = "Img_JianZhu/传送阵";
    const int level = JunTuanZhuDiManager::GetJianZhuLevel(kCircle), days = 60 - 5 * level;
    if (level > 0) AddWithCD(ways, "其它", kCircle, days, base.JQuYuName, kImage);
    for (const Text& region : base.JChuanSongQuYuList)
        AddWithCD(ways, "其它", Str(kCircle, "_", region), days, region, kImage);
}

// The free one, to which inns bind the way home. A locked one leads there, too, while there is no other.
Ref<Goods> FindLuShi() {
    const auto free = GoodsManager::GetStack("炉石");
    return free ? free : GoodsManager::GetStack("炉石", Stack::First);
}

bool OpensPortals(const Ref<Hero_save>& hero) { return hero->HSkill_BeiDoneStr.find("传送门") != Text::npos; }

void AddJuanZhou(Ways& ways) {
    auto scrolls = currCunDang.list_chuansongjuanzhou;
    std::ranges::stable_partition(scrolls, [](const auto& scroll) { return scroll->Value_string1 == "倒旗湾"; });
    for (const auto& scroll : scrolls) {
        const auto region = Map_BaseManager::CreateQuYuObjByName(scroll->Value_string1);
        if (scroll->Value_int < 1 || !region || !MapManager::IsWelcome(*region)) continue;
        const std::string mark = Str("拥有数量 × ", Blue(scroll->Value_int));
        Add(ways, {"卷轴", "", 0, "", region->QName, "Img_Goods/传送卷轴", mark, true});
    }
}

}  // namespace

List<Ref<ChuanSongModel>> ChuanSongManager::GetChuanSongList() {
    auto ways = Ways::Empty();
    if (const auto stone = FindLuShi())
        AddWithCD(ways, "炉石", "炉石CD", 10, stone->GFuJiaMsg, "Img_Goods/" + stone->GObj_base->GImg_No);
    if (const auto& base = currCunDang.currJunTuanZhuDi) AddJunTuanChuanSongZhen(ways, *base);
    if (std::ranges::any_of(HeroManager::GetHeroSaveListCurrFangAn(), OpensPortals)) {
        const Text& side = currCunDang.currUserObj->UZhenYing;
        AddWithCD(ways, "技能", "法师传送门", 20, side == "联盟" ? "晨钟城" : "战鼓城", "Img_Skill/传送门");
    }
    constexpr const char* kStaff = "界树节杖";
    if (const auto staff = GoodsManager::GetStack(kStaff, Stack::First))
        AddWithCD(ways, "其它", kStaff, 20, "界树", "Img_Goods/" + staff->GObj_base->GImg_No);
    AddJuanZhou(ways);
    return ways;
}

std::string ChuanSongManager::UseChuanSong(const ChuanSongModel& way) {
    if (way.CGoodsId.empty()) return UserManager::AddChuanSongJuanZhou(way.CQuYuName, -1);
    DaoJiShiManager::AddDaoJiShi("刷新", way.CGoodsId, way.CDays);
    return "";
}

// --- Fares ---

Action ChuanSongManager::ChePiao(std::string_view way) {
    constexpr int kFreeBelow = 30;  // level, between the capitals
    static constexpr struct {
        std::string_view way;
        int price;
        const char* poor;
    } kFares[] = {{"主城传送", 1000, "真惨，这点儿钱都拿不出来！"},
                  {"地精传送装置", 500, "我们只为金币服务！"},
                  {"地铁", 100, "没钱请出去"},
                  {"飞艇", 100, "没钱可不行"}};
    const auto& fare = *std::ranges::find(kFares, way, [](const auto& each) { return each.way; });
    const bool isFree = way == "主城传送" && currCunDang.currUserObj->ULevel_jindu < kFreeBelow;
    return {.gold = isFree ? 0 : fare.price, .poor = fare.poor};
}

Action ChuanSongManager::FeiXingPiao(int stages) {
    return {.gold = 300 * stages, .poor = "没钱就老老实实的跑路！", .act = [=] {
                HeroManager::AddJingLiForCurrFangAn(-kFeiXingJingLi * stages);
            }};
}

Action ChuanSongManager::WaBaoChePiao(int borders) {
    return {.gold = 100 + 150 * borders, .poor = "由于付不起传送费用，自动挖宝中止！"};
}
