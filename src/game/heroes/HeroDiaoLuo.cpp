#include "game/heroes/HeroDiaoLuo.h"

#include <algorithm>

#include "catalogues/GoodsTables.h"
#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroSkills.h"
#include "game/player/UserLists.h"
#include "game/player/User_OtherManager.h"
#include "game/world/GuanQiaTeShu.h"
#include "model/ComModel.h"
#include "model/Goods.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Skill.h"
#include "model/TanSuo.h"

namespace {

// Of what an enemy of this level wears.
int GetMostPinZhi(int level) { return level < 20 ? 2 : level < 40 ? 3 : 4; }

using MyTool::Rolls;
using GoodsList = List<Ref<Goods>>;
using TemplateList = Goods_BaseManager::TemplateList;

// What the stronger kinds of monsters add, by their number: to the chance of equipment, to its quality, to the chance
// of a gift box.
struct TypeBonus {
    int zhuangBei = 0, pinZhi = 0, liHe = 0;
};
constexpr TypeBonus kByType[] = {{}, {}, {20, 20, 3}, {25, 50, 5}, {20, 20, 6}, {0, 15, 0}};

constexpr std::string_view kBaoZangGuai = "搬宝小鬼";
constexpr std::string_view kYuJinBoss = "火焰之王";

using namespace ZhongZu;

// What remains of an enemy that was strong, by its race.
constexpr std::pair<std::string_view, std::string_view> kZhongZuCaiLiao[] = {
    {元素, "元素结晶"}, {恶魔, "恶魔精华"}, {野兽, "野兽精华"}, {亡灵, "死灵精华"},
    {龙, "巨龙精华"},   {虫, "蜂巢精华"},   {机械, "机械核心"}, {其它, "混沌精华"},
};
constexpr int kCaiLiaoLevel = 55;  // from this level on

int GetZhuangBeiPinZhi(int pinJie, float roll) {
    struct Row {
        float four, three, two;  // the least rolls for these qualities
    };
    constexpr Row kFromPinJie2[] = {{995, 950, 700}, {986, 920, 500}, {970, 700, 200}, {950, 600, 200}, {920, 500, 0}};
    const Row row = pinJie >= 2 && pinJie <= 6 ? kFromPinJie2[pinJie - 2] : Row{999, 980, 900};
    return roll >= row.four ? 4 : roll >= row.three ? 3 : roll >= row.two ? 2 : 1;
}

// Deep in the illusions even the best equipment can be better.
bool IsHuanJingShenYou() {
    const auto& run = currCunDang.currTanSuoObj;
    if (!run || !run->TGuanQiaObj || run->TGuanQiaObj->GName != GuanQiaManager::kHuanJing) return false;
    const GuanQia& guanQia = *run->TGuanQiaObj;
    const double chance = run->TJinDu_curr * 0.1 + guanQia.GNanDu * 0.4 + guanQia.GQiangDu * 2;
    return MyTool::RollDianOne(1, 10000) <= int(chance * 100);
}

// --- Gems and stones ---

// One of his own skills: never what only a boss knows, and less often what a profession teaches.
Ref<Goods> DrawJiNengShi(const Hero& hObj, int grade) {
    List<Ref<Skill_ZhuDong>> skills;
    for (const auto& skill : hObj.HSkillList_ZhuDong) {
        const int kept = skill->SType == SkillType::特殊 ? 60 : skill->SType == SkillType::职业 ? 40 : 0;
        if (skill->SIsBossZhuanShu != 1 && !(kept > 0 && Rolls(kept))) skills.push_back(skill);
    }
    const auto one = MyTool::RollOneFromList(skills);
    return one ? GoodsManager::CreateGoodsObjByJiNengShi(one->SName, grade) : nullptr;
}

Ref<Goods> DrawFuZhuShi(const Hero&, int grade) {
    const auto one = MyTool::RollOneFromList(Skill_BaseManager::CreateSkill_BeiDongListBySType(SkillType::技能辅助));
    return one ? GoodsManager::CreateGoodsObjByFuZhuShi(one->SName, grade) : nullptr;
}

Ref<Goods> DrawBaoShi(const Hero&, int grade) {
    TemplateList gems = Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::制品, GoodsType::宝石);
    std::erase_if(gems, [&](const auto& gem) {
        return gem->GPinZhi != grade || !std::string_view(gem->GName_Base).ends_with("色宝石");
    });
    const auto one = MyTool::RollOneFromList(gems);
    return one ? GoodsManager::CreateGoodsObjByGoodsBase(one, 1) : nullptr;
}

constexpr struct BaoShi {
    int from;  // the least level of who has it
    Ref<Goods> (*draw)(const Hero& hObj, int grade);
} kJiNengShi = {10, DrawJiNengShi}, kFuZhuShi = {30, DrawFuZhuShi}, kBaoShi = {20, DrawBaoShi};

// --- What people wear ---

// The best cloth that people of a level wear.
Ref<Goods_Base> BestCloth(int level) {
    Ref<Goods_Base> best;
    for (const auto& cloth : Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::材料, GoodsType::布匹))
        if (cloth->GLevel <= level && cloth->GName_Base != "恶魔布" && cloth->GName_Base != "月布" &&
            (!best || cloth->GLevel > best->GLevel))
            best = cloth;
    return best;
}

// Everything that one enemy leaves, in the order of the rolls.
class DiaoLuo {
public:
    DiaoLuo(const Hero& hObj, int nanDu, float val_diaolv, float val_pinzhi, int qiangDu)
        : hObj(hObj), nanDu(nanDu), qiangDu(qiangDu), diaoLv(val_diaolv / 100 + 1), pinZhi(val_pinzhi / 100 + 1) {}

    GoodsList Get() {
        AddFromModel();
        if (isRenXing) AddFromRenXing();
        if (level >= kCaiLiaoLevel && (hObj.HSort == ZhongZu::恶魔 || hObj.HSort == ZhongZu::萨特) && RollsMore(8))
            Add("恶魔布");
        AddZhuangBei();
        if (isBianYi) AddFromBianYi();
        if (type > GuaiWu::精英) AddFromQiangDi();
        if (type == GuaiWu::强敌) AddBaoShi(nanDu + 2, nanDu + 5, nanDu + 5);
        if (type == GuaiWu::稀有) {
            AddChuanSongJuanZhou();
            AddBaoShi(30, 10, 30);
        }
        if (hObj.HName == kBaoZangGuai)
            Add(Round(10 * diaoLv + float(MyTool::RollDianOne(1, 100))) < 80 ? "铜运符" : "金运符");
        if (hObj.HName.find(kYuJinBoss) != Text::npos) Add("余烬之石");
        return list;
    }

private:
    // Better with the player's luck.
    bool RollsMore(float percent) const { return diaoLv * percent >= float(MyTool::RollDianOne(1, 100)); }

    void Add(const Ref<Goods>& gObj) {
        if (gObj) list.push_back(gObj);
    }
    void Add(std::string_view gName_base, int count = 1) {
        Add(GoodsManager::CreateGoodsObjByGNameBase(gName_base, count));
    }

    // The longer nothing falls, the likelier the next is.
    void AddFromModel() {
        const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_model);
        if (!model) return;
        OrderedMap<int> counts;
        int patience = 0;
        for (const Text& entry : MyTool::GetStringListByStr(model->HDiaoLuo)) {
            const size_t mark = entry.find('_');
            if (mark == Text::npos) continue;
            const std::string_view name = std::string_view(entry).substr(0, mark);
            if (name.ends_with("精华") && level < 50) continue;
            const int chance = MyTool::TryConvertToInt(std::string_view(entry).substr(mark + 1));
            if (chance >= 1 && RollsMore(float(chance + patience))) {
                ++counts[Text(name)];
                patience = 0;
            } else if (counts.empty()) {
                patience += 10;
            }
        }
        for (const auto& [name, count] : counts) Add(name, count);
    }

    void AddFromRenXing() {
        if (RollsMore(12))
            if (const auto cloth = BestCloth(level)) Add(GoodsManager::CreateGoodsObjByGoodsBase(cloth, 1));
        if (RollsMore(6)) {
            TemplateList food = Goods_BaseManager::CreateGoodsBaseListByTiaoJian(GoodsSort::制品, GoodsType::食物);
            std::erase_if(food, [&](const auto& each) {
                return !GoodsManager::CheckIsKouLiang(*each) || each->GLevel > level || each->GLevel < level - 10;
            });
            if (const auto one = MyTool::RollOneFromList(food)) Add(GoodsManager::CreateGoodsObjByGoodsBase(one, 1));
        }
    }

    void AddZhuangBei() {
        const int chance = Round((float(pinJie) * 0.2f + 1) * float(3 * nanDu + level / 20 + 2)) + bonus.zhuangBei;
        if (!RollsMore(float(chance))) return;

        const float roll = pinZhi * float(MyTool::RollDianOne(1, 1000)) + float(5 * nanDu + bonus.pinZhi);
        int quality = std::min(GetZhuangBeiPinZhi(pinJie, roll), GetMostPinZhi(level));
        if (quality == 4 && IsHuanJingShenYou()) quality = 5;

        const auto base = Goods_BaseManager::CreateGoodsBaseBySuiJi("", std::max(level - 10, 1), level);
        if (!base) return;
        const auto gObj = GoodsManager::CreateZhuangBeiByTiaoJian(
            base->GName_Base, {.gPinZhi = quality, .nanDu = nanDu, .qiangdu = qiangDu});
        if (!gObj) return;
        AddTeShuCiZhui(*gObj, *base);
        Add(gObj);
    }

    void AddTeShuCiZhui(Goods& gObj, const Goods_Base& base) {
        if (gObj.GZhuangBeiMsg->GJiPinValue <= 8 || MyTool::RollDianOne(1, 1000) > 13) return;
        const auto* type = tables::equipmentTypes.Find(base.GType);
        if (!type || type->masterpiece.empty()) return;
        const int max = GoodsManager::GetMaxCiZhuiLevel(gObj);
        Text& ciZhuiStr = gObj.GZhuangBeiMsg->GCiZhuiStr;
        ciZhuiStr +=
            Str(ciZhuiStr.empty() ? "" : ",", type->masterpiece, "_", MyTool::RollDianOne(std::max(max - 3, 1), max));
    }

    void AddFromBianYi() {
        const int bianYi = HeroManager::GetBianYiLevelByName(hObj.HName), inRun = currTanSuo ? 4 : 0;
        if (RollsMore((float(pinJie) * 0.1f + 1) * float(level / 10 + 2 * bianYi))) Add("异变之石");
        if (RollsMore(float(inRun + bianYi))) Add("异变之角");
        if (type <= GuaiWu::精英) AddBaoShi(inRun + 2 * bianYi, inRun + 5 * bianYi, inRun + 5 * bianYi);
        if (Rolls(5)) {
            const auto book = GoodsManager::CreateGoodsObjByQiShu(hObj.HName_model);
            const bool isHeld = book && std::ranges::any_of(currCunDang.list_goods_baoguo, [&](const auto& held) {
                                    return held->GName_base == book->GName_base && held->GFuJiaMsg == book->GFuJiaMsg;
                                });
            if (!isHeld) Add(book);
        }
        if (hObj.HSort == ZhongZu::亡灵 && level > 49 && bianYi > 4 && Rolls(3 * bianYi + 2 * inRun)) Add("亡者之心");
        if (Rolls(inRun + bianYi)) Add("节日礼盒");
    }

    void AddFromQiangDi() {
        if (level >= kCaiLiaoLevel && RollsMore(float(level / 10 + 6 * nanDu + 5))) {
            std::string_view name = Lookup(kZhongZuCaiLiao, hObj.HSort);
            if (name.empty()) name = isRenXing ? "凡人精华" : "荒野精华";
            if (const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(name, 1)) Add(gObj);
            else Log::Error(Str("根据材料", name, "生成物品对象失败"));
        }
        if (level >= 50 && RollsMore(float(2 * nanDu + level / 10 + 2))) Add("首领之血");
        if (type == GuaiWu::稀有) {
            const auto name = std::string_view(hObj.HName).substr(0, isBianYi ? hObj.HName.find('_') : Text::npos);
            if (Rolls(20)) Add("猎王残片");
            if (!User_OtherManager::CheckXiYouIsJiSha(name)) User_OtherManager::AddXiYouName(name);
        }
        if (Rolls((currTanSuo ? 4 : 0) + bonus.liHe)) Add("节日礼盒");
    }

    int RollBaoShiGrade() const {
        if (level > 50 && Rolls(level / 20 + nanDu)) return 3;
        return level > 30 && Rolls(level / 10 + 2 * nanDu) ? 2 : 1;
    }

    // Null: none falls.
    Ref<Goods> GetBaoShiDiaoLuoByGaiLv(const BaoShi& type, int gaiLv) const {
        const bool falls = Rolls(Round(diaoLv * float(gaiLv))) && level >= type.from;
        return falls ? type.draw(hObj, RollBaoShiGrade()) : nullptr;
    }

    // Chances of a skill stone, an auxiliary stone and a gem.
    void AddBaoShi(int jiNengShi, int fuZhuShi, int baoShi) {
        Add(GetBaoShiDiaoLuoByGaiLv(kJiNengShi, jiNengShi));
        Add(GetBaoShiDiaoLuoByGaiLv(kFuZhuShi, fuZhuShi));
        Add(GetBaoShiDiaoLuoByGaiLv(kBaoShi, baoShi));
    }

    void AddChuanSongJuanZhou() {
        if (!currTanSuo || !currTanSuo->TGuanQiaObj) return;
        const auto target =
            MyTool::RollOneFromList(UserManager::CreateChuanSongJuanZhouByQuYuName(currTanSuo->TGuanQiaObj->GQuYuName));
        if (target) Add(GoodsManager::CreateGoodsObjByChuanSongJuanZhou(target->Value_string2, 1));
    }

    const Ref<TanSuo>& currTanSuo = currCunDang.currTanSuoObj;
    const Hero& hObj;
    const int nanDu, qiangDu;
    const float diaoLv, pinZhi;
    const int level = hObj.HLevel, pinJie = hObj.HPinJie, type = hObj.HGuaiWuType;
    const TypeBonus bonus = kByType[std::clamp(type, 0, 5)];
    const bool isRenXing = HeroManager::CheckIsRenXing(hObj.HSort), isBianYi = hObj.HName.find("_变") != Text::npos;
    GoodsList list = GoodsList::Empty();
};

}  // namespace

int HeroManager::GetHeroJingYanByTiaoJian(int currLevel, int currPinJie, int guaiWuType, int currNanDu) {
    if (currPinJie > 4) return 0;
    const float extra = float(currPinJie - 1) * 0.3f + (guaiWuType == GuaiWu::强敌   ? 1
                                                        : guaiWuType == GuaiWu::精英 ? 0.4f
                                                                                     : 0);
    return Round((float(currNanDu - 1) * 0.2f + extra + 1) * float(currLevel * 10));
}

int HeroManager::GetMoneyFromHero(const Hero& hObj, float val_jiacheng_ewai) {
    if (hObj.HGuaiWuType < GuaiWu::强敌) return 0;
    const float strength = float(hObj.HGuaiWuType) * 0.2f + float(hObj.HPinJie) * 0.1f;
    const int money = Round(((val_jiacheng_ewai / 100 + 1) * strength + 1) * float(hObj.HLevel / 2 + 10));
    return MyTool::RollDianOne(std::max(Round(float(money) * 0.9f), 1), Round(float(money) * 1.1f));
}

List<Ref<Goods>> HeroManager::GetGoodsListFromHero(const Hero& hObj, int nanDuJiaCheng, float val_diaolv_jiacheng,
                                                   float val_pinzhi_jiacheng, int qiangDuJiaCheng) {
    return DiaoLuo(hObj, nanDuJiaCheng, val_diaolv_jiacheng, val_pinzhi_jiacheng, qiangDuJiaCheng).Get();
}

int HeroManager::GetBoPiNeed(const Hero& hObj) {
    const auto model = Hero_BaseManager::CreateHero_BaseByXiuZheng(hObj.HName_model);
    return model && model->HCanBoPi == 1 ? std::max(GetMaxZhuanYeLevel(hObj.HLevel - 2), 0) : -1;
}
