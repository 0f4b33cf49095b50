// Races, professions, and what they wear and ride.
#include <algorithm>

#include "catalogues/Goods_BaseManager.h"
#include "core/MyTool.h"
#include "game/goods/GoodsManager.h"
#include "game/heroes/HeroManager.h"
#include "model/EnumNames.h"

namespace {

struct ZhiYe {
    std::string_view name, icon, types;
    std::string_view weapon, armour;  // of the guilds' make
};
constexpr ZhiYe kZhiYe[] = {
    {"战士", "Img_Goods/制式长剑1", "剑,匕首,斧,锤,长柄,法杖,拳套,盾,短刃,布甲,皮甲,锁甲,板甲", "制式战斧", "制式锁甲"},
    {"法师", "Img_Goods/制式法杖1", "剑,匕首,法杖,魔杖,魔典,布甲", "制式法杖", "制式布甲"},
    {"盗贼", "Img_Goods/制式匕首1", "剑,匕首,锤,拳套,短刃,布甲,皮甲", "制式匕首", "制式皮甲"},
    {"术士", "Img_Skill/暗影箭", "剑,匕首,法杖,魔杖,魔典,布甲", "制式法杖", "制式布甲"},
    {"牧师", "Img_Goods/制式魔典", "剑,锤,法杖,盾,魔杖,魔典,布甲", "制式法杖", "制式布甲"},
    {"猎人", "Img_Goods/制式长弓1", "剑,匕首,斧,长柄,弓,拳套,箭袋,布甲,皮甲,锁甲", "制式长弓", "制式锁甲"},
    {"圣骑士", "Img_Skill/圣光冲击", "剑,锤,长柄,盾,圣契,布甲,皮甲,锁甲,板甲", "制式长剑", "制式锁甲"},
    {"德鲁伊", "Img_Skill/撕咬", "匕首,锤,长柄,法杖,拳套,神像,布甲,皮甲", "制式长柄", "制式皮甲"},
    {"萨满", "Img_Skill/闪电箭", "匕首,斧,锤,法杖,拳套,盾,魔杖,魔典,布甲,皮甲,锁甲", "制式战锤", "制式锁甲"},
};
constexpr ZhiYe kNone = {};

const ZhiYe& Find(std::string_view name) {
    const auto found = std::ranges::find(kZhiYe, name, &ZhiYe::name);
    return found == std::end(kZhiYe) ? kNone : *found;
}

}  // namespace

List<Text> HeroManager::GetHeroSortNameAll(bool isGetQuanBu) {
    return MyTool::GetStringListByStr(
        Str(isGetQuanBu ? "全部," : "",
            "野兽,元素,机械,恶魔,亡灵,人类,侏儒,矮人,暗夜精灵,地精,兽人,巨魔,牛头人,被遗忘者,鱼人,野猪人,狗头人,"
            "豺狼人,穴居人,狼人,娜迦,食人魔,雪人,虫,龙,萨特,半人马,失落者,鹰身人,熊怪,其它"));
}

List<Text> HeroManager::GetHeroZhiYeAll(bool isGetQuanBu) {
    List<Text> names;
    if (isGetQuanBu) names.push_back("全部");
    for (const ZhiYe& zhiYe : kZhiYe) names.push_back(Text(zhiYe.name));
    return names;
}

bool HeroManager::CheckIsRenXing(const Hero& hObj) {
    constexpr std::string_view kRenXing[] = {"人类", "侏儒", "矮人",   "暗夜精灵", "地精",
                                             "兽人", "巨魔", "牛头人", "被遗忘者"};
    return std::ranges::count(kRenXing, std::string_view(hObj.HSort)) > 0;
}

std::string HeroManager::GetHeroZhiYeImgByZhiYeName(std::string_view currZhiYe) {
    return std::string(Find(currZhiYe).icon);
}

List<Text> HeroManager::GetHeroFaceShowImgList() {
    // One stands here twice: travellers meet it twice as often.
    return {"人型1859", "人型2357", "人型6984", "人型2363", "人型1598",
            "人型6713", "人型6712", "人型6984", "人型11270"};
}

List<Text> HeroManager::GetZuoQiBaseNameListCanGet(const Hero& hObj) {
    List<Text> mounts = {"通用坐骑", "通用坐骑Ⅱ"};
    for (const char* mount : {"军马", "山羊", "陆行鸟", "夜刃豹", "骷髅马", "霜狼", "科多兽", "迅猛龙"})
        if (hObj.HQiShuStr.find(mount) != Text::npos) mounts.push_back(mount);
    return mounts;
}

List<Text> HeroManager::GetZhuangBeiTypeListByZhiYe(std::string_view currZhiYe) {
    return MyTool::GetStringListByStr(Find(currZhiYe).types);
}

int HeroManager::GetShuXingNameEnumByName(std::string_view sName) {
    if (sName == "蓝量恢复") sName = "蓝恢复";
    if (sName == "法穿百分比") return 0;  // what callers have always been told
    const auto name = ValueOf<Hero::HShuXingName>(sName);
    return name ? int(*name) : 0;
}

List<Ref<Goods>> HeroManager::CreateZhuangBeiListByHero(std::string_view zhiYe, int hLevel, int hPinJie, int nanDu) {
    auto list = List<Ref<Goods>>::Empty();
    const ZhiYe& wearer = Find(zhiYe);
    for (std::string_view stem : {wearer.weapon, wearer.armour, std::string_view("制式饰品")}) {
        if (stem.empty()) continue;
        Ref<Goods::Goods_Base> best;
        for (int k = 1; k <= 7; ++k) {
            const auto made = Goods_BaseManager::GetInstrance().CreateGoodsBaseByName_base(Str(stem, k));
            if (made && made->GLevel <= hLevel && (!best || made->GLevel > best->GLevel)) best = made;
        }
        if (!best) continue;
        if (const auto gObj =
                GoodsManager::GetInstrance().CreateZhuangBeiByTiaoJian(best->GName_Base, hPinJie, nanDu, 0, 0, 0))
            list.push_back(gObj);
    }
    return list;
}
