#include <filesystem>
#include <iostream>
#include <set>
#include <stdexcept>
#include <utility>

#include "catalogues/Goods_BaseManager.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/Skill_BaseManager.h"
#include "catalogues/Table.h"
#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "core/Numbers.h"
#include "core/Options.h"
#include "core/Random.h"
#include "game/Kinds.h"
#include "game/SlotLoading.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoZang.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroLists.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroProgress.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroWangLing.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserGuide.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YouJianModelManager.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillZuHe.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"

constexpr char kHelp[] = R"(late FOLDER
Writes a save into the folder as after many hours of play: a leader in a capital, a full company, a full bag. It is the
same each time, for measuring.
)";

namespace {

// What is refused would be missing in all that is measured.
void Do(const Action& action) {
    if (const std::string refusal = action.Do(); !refusal.empty()) throw std::runtime_error(refusal);
}

// The first model of each race and profession: a new one like others changes nothing.
void HireCompanions() {
    std::set<std::pair<Text, Text>> kinds;
    for (const TableBase* table : TableBase::All()) {
        if (table->Name() != "heroes" && table->Name() != "variants") continue;
        for (const std::string_view model : table->Keys()) {
            const auto base = Hero_BaseManager::CreateHero_BaseByXiuZheng(model);
            if (!kinds.emplace(base->HSort, base->HZhiYe).second) continue;
            const int i = int(kinds.size());
            HeroManager::AddHeroSaveByHObj(
                *HeroManager::CreateHeroObjByHName_base(model, model, 1 + i % 5, 1 + i % 60, {1.1f, 1, 1.2f, 1}));
        }
    }
    for (int i = 0; i < 4; ++i)
        FireFangAnManager::DoShangZhen(currCunDang.list_HeroSave[size_t(i) + 1]->HId, 5 + i / 3, 2 + i % 3);
    // The next fight brings the leader a level.
    const auto leader = HeroManager::GetHeroSaveZhuJue();
    leader->HJingYan = HeroManager::GetMaxJingYan(leader->HLevel) - 1;
}

// Most recipes, and somebody for each trade.
void LearnCrafts() {
    constexpr int kNew = 8;  // of so many one is left to be learned
    int count = 0;
    for (const TableBase* table : TableBase::All())
        if (table->Name() == "recipes")
            for (const std::string_view product : table->Keys())
                if (count++ % kNew != 0) User_OtherManager::AddPeiFang(product);
    size_t i = currCunDang.list_HeroSave.size();
    for (const Text& trade : SkillManager::GetZhuanYeListAll()) {
        const Text id = currCunDang.list_HeroSave[--i]->HId;
        HeroManager::ChangeZhuanYe(id, trade);
        HeroManager::AddZhuanYeLevel(id, 300);
    }
}

// With some of each kind, up to its last free places.
void FillBag() {
    for (const char* name : {"翡翠宝珠", "灵气水晶"})  // workshops take them
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 30));
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("烈焰魔石", 90));
    GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase("咚克的魔术箱T200型", 1));
    constexpr std::pair<const char*, int> kPieces[] = {
        {"制式长剑1", 1}, {"制式战锤3", 4}, {"制式法杖5", 2}, {"制式皮甲7", 5}, {"制式箭袋", 3},
        {"制式长剑6", 2}, {"制式长柄1", 5}, {"制式拳套3", 3}, {"制式锁甲5", 1}, {"制式饰品1", 4}};
    for (const auto& [name, quality] : kPieces)
        GoodsManager::AddGoodsOne(
            GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = quality, .nanDu = 3, .qiangdu = 2}),
            {.isBaoShiJinCang = false});
    for (const char* name :
         {"破布",         "凡人精华",     "锡矿石",       "恶魔布",        "魔法精华",   "啤酒",
          "铜舌汤面",     "次级生命药水", "高级防御药剂", "高级追猎卷轴",  "调解器",     "28格背包",
          "高级黄色宝石", "四阶辅助石",   "一阶深渊之石", "古董",          "炉石",       "铃铛",
          "铜运符",       "沉银矿石",     "蘑菇",         "闪光碎片",      "铁锅炖山菌", "昨夜笋",
          "特效生命药水", "龙血药剂",     "中级反抗卷轴", "O型炸弹改良版", "银纹箱",     "闪耀橙色宝石"})
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 30), {.isBaoShiJinCang = false});
}

// With materials.
void FillWarehouse() {
    auto& warehouse = Change<&CunDang::list_goods_cangku>();
    for (const auto& base : Goods_BaseManager::CreateGoodsBaseListByTiaoJian("材料", ""))
        warehouse.push_back(GoodsManager::CreateGoodsObjByGoodsBase(base, 30));
}

// A gem box with thousands of entries, and on top of the bag something to put into it.
void FillGemBox() {
    constexpr int kEntries = 5000;
    size_t i = 0;
    for (const char* grade : {"一阶", "二阶", "三阶", "四阶", "五阶"}) {
        for (const Text& skill : Skill_BaseManager::CreateSkill_ZhuDongNameListByType("全部"))
            GoodsManager::AddBaoShi(Str(grade, "技能石"), skill, 1 + int(++i % 12));
        for (const auto& skill : Skill_BaseManager::CreateSkill_BeiDongListBySType_OnlyShow("全部", 1, 0))
            if (currCunDang.list_baoshi_cangku.size() < kEntries)
                GoodsManager::AddBaoShi(Str(grade, "辅助石"), skill->SName, 1 + int(++i % 12));
        GoodsManager::AddBaoShi(Str(grade, "强化石"), "", 40);
    }
    for (const char* gem : {"初级红色宝石", "初级绿色宝石", "中级蓝色宝石", "高级紫色宝石", "闪耀橙色宝石"})
        GoodsManager::AddBaoShi(gem, "", 17);
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    for (const char* skill : {"火球术", "火球术", "火球术", "寒冰箭"})
        bag.push_back(GoodsManager::CreateGoodsObjByJiNengShi(skill, 1));
    for (const char* gem : {"初级红色宝石", "初级黄色宝石", "邪神雕塑"})
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(gem, 10));
}

// One more container, and in it what the workshops put into equipment and take off it.
void FillSatchel() {
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("14格背包", 1));
    bag.back()->GPosition = "0_包裹";
    for (const char* name : {"开孔石", "中级蓝色宝石", "高级绿色宝石", "高级红色宝石", "魔能替换装置", "灵能旋涡",
                             "裂隙宝珠", "异变之石", "火焰精华", "符文奥金棒"})
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 30));
    for (const char* name : {"偏不的硬领板甲", "听门的耳环"})
        bag.push_back(GoodsManager::CreateZhuangBeiByGName_special(name, 3, 2, 0));
    for (int i = 0; const Text& name : GoodsManager::GetZhuangBeiCiZhuiList())
        GoodsManager::AddGoodsCiZhui(name, 1 + i++ % 12);
}

// Known by all factions and arenas, with a sack of what their counters take.
void MakeFriends() {
    for (const FactionRow& faction : tables::factions.Rows())
        ShiLiManager::AddShengWangAndZhongChengDian(faction.name, 1500, 400);
    for (const ArenaRow& arena : tables::arenas.Rows()) JingJiChangModelManager::AddJingJiChangScore(arena.name, 300);
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("16格背包", 1));
    bag.back()->GPosition = "0_包裹";
    for (const char* name :
         {"军粮", "火焰勋章", "巨龙勋章", "守园令牌", "月布", "恶魔布", "机械核心", "木料", "连结水晶", "蛀虫徽记",
          "魔光碎片", "大地精华", "不灭精华", "生命精华", "水之精华", "火焰精华"})
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 40));
}

// A base of the legion, all but finished, and what its array and one in the open take.
void FoundBase() {
    JunTuanZhuDiManager::CreateJunTuanZhuDiObj(MapManager::Here());
    for (const auto& building : currCunDang.currJunTuanZhuDi->JList_jianzhu)
        building->JLevel =
            building->JLevel_max - (building->JName == "聚义厅" || building->JName == "军团传送阵" ? 1 : 0);
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("8格背包", 1));
    bag.back()->GPosition = "0_包裹";
    for (const char* name : {"首领之血", "死灵精华", "幻影之尘", "龙血藤", "黑曜母矿", "月泪草", "符文布", "硬甲皮"})
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 300));
}

// Whom the company has caught, and a rule for more of them.
void FillPrison() {
    for (const char* model : {"强盗", "狼", "鱼人法师", "半人马萨满", "野猪人"})
        UserManager::AddFuLu(HeroManager::CreateHeroObjByHName_base(model, model, 3, 23, {1.2f, 1, 1.4f, 1}));
    FuLuSetModel& rule = *Change<&CunDang::currFuLuSetModel>();
    rule.FKey = "法";
    rule.FZiZhi_xue = 1.2f;
    rule.FPinJie = 3;
    rule.FList_zhudong = {"火球术", "寒冰箭"};
    UserManager::SaveFuLuSetFangAn("法师");
}

// More than a page of letters, some of them read, some with something in them.
void FillMailbox() {
    const auto write = [](const char* from, const char* title, const char* text, int money,
                          const List<Ref<Goods>>& goods) {
        YouJianModelManager::AddYouJian(
            YouJianModelManager::CreateYouJianObjByTiaoJian(from, title, text, money, goods));
    };
    const auto some = [](const char* name, int count) { return GoodsManager::CreateGoodsObjByGNameBase(name, count); };
    for (const char* name : {"铜矿石", "棉绷带"}) YouJianModelManager::AddYouJianByGoodsYiChu({some(name, 40)});
    write("存档2 白须 L41", "给你攒的", "跨帐号物品转移", 320,
          {some("啤酒", 2), some("奇异之尘", 24), some("初级红色宝石", 6)});
    write("存档2 白须 L41", "路费", "跨帐号物品转移", 1500, {});
    write("存档3 小叶 L9", "你落在茶铺的东西", "跨帐号物品转移", 0,
          {GoodsManager::CreateZhuangBeiByTiaoJian("制式长剑1", {.gPinZhi = 4})});
    for (int i = 0; i < 4; ++i) write("存档3 小叶 L9", "无标题", "跨帐号物品转移", 0, {});
    for (int i = 0; const auto& letter : Change<&CunDang::list_youjian>()) {
        letter->YTime = Str("2026-05-", 28 - i, " 19:30:00");
        letter->YIsRead = i++ % 3 == 1;
    }
}

// Nearly all whom the company has room for: a twin for each of the first, who is better at something, and two hunters.
void FillCompany() {
    constexpr int kFree = 5;
    const auto hire = [](const Text& model, const Text& name, int level) {
        HeroManager::AddHeroSaveByHObj(
            *HeroManager::CreateHeroObjByHName_base(model, name, 2, level, {1, 1.3f, 1, 1.1f}));
    };
    for (size_t i = 5; int(currCunDang.list_HeroSave.size()) + kFree + 2 < HeroManager::GetMaxHeroCount(); ++i) {
        const auto first = currCunDang.list_HeroSave[i];
        hire(first->HName_base, first->HName, 60);
        if (i % 2 == 0) HeroManager::LockHeroSave(first->HId, 1);
    }
    hire("人类猎人", "小雀", 12);
    hire("人类猎人", "望月", 60);
    for (const char* name : {HeroManager::kRongHeJi, HeroManager::kYuYanBaoZhu})
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 10));
}

// Whoever lives where the player has been.
void FillBestiary() {
    for (const Text& map : MapManager::GetMapNameListAll())
        for (const Text& region : MapManager::GetQuYuNameListByMapName(map))
            for (const auto& kind :
                 MapManager::GetGuaiWuFenBuStrByQuYuObj_all(*Map_BaseManager::CreateQuYuObjDetailByName(region)))
                HeroManager::AddTuJian(kind->HName_Base, region);
}

void FormBonds() {
    constexpr size_t kBonds = 5;
    const List<Text> races = HeroManager::GetHeroSortNameAll(false);
    UserManager::AddMoney(kBonds * LianXieModelManager::kPrice);
    for (size_t i = 0; i < kBonds; ++i)
        Do(LianXieModelManager::ChuangJian("默认连携", {races[i], races[i + 6], races[i + 12], races[i + 18]}));
    LianXieModelManager::JiHuoLianXieModel(currCunDang.list_lianxie[1]->LId);
}

// Somebody to raise, two who can be fused, and what that takes.
void FillStable() {
    const auto join = [](const char* model, const char* name, int level) {
        HeroManager::AddHeroSaveByHObj(
            *HeroManager::CreateHeroObjByHName_base(model, name, 6, level, {1.1f, 1, 1.1f, 1}));
    };
    join("骷髅战士", "老骨头", 50);
    join("骷髅法师", "白先生", 50);
    join("战马", "踏雪", 60);
    HeroManager::LockHeroSave(currCunDang.list_HeroSave.end()[-3]->HId, 1);
    for (const char* food : {"清凉果", "小南瓜", "麦酒", "烤野猪肉"})
        Change<&CunDang::list_goods_cangku>().push_back(GoodsManager::CreateGoodsObjByGNameBase(food, 30));
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("6格背包", 1));
    bag.back()->GPosition = "0_包裹";
    for (const char* name : {HeroManager::kYinHunTang, HeroManager::kYaoJi_moXing, HeroManager::kYaoJi_beiDong, "军粮",
                             "蜂蜜面包", "磨坊圆饼"})
        bag.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, 30));
}

// Formations of all grades, some of them the player's own, and what another one takes; skills that were won.
void DrillFormations() {
    UserManager::AddMoney(156000);  // what it costs
    constexpr int kGrades[] = {1000, 5000, 20000, 80000};
    for (int grade = 1; const int price : kGrades) Do(ZhenFaManager::GouMaiTongYongZhenFa("", grade++, price));
    auto& bag = Change<&CunDang::list_goods_baoguo>();
    bag.push_back(GoodsManager::CreateGoodsObjByGNameBase("8格背包", 1));
    bag.back()->GPosition = "0_包裹";
    for (const char* name : {"不稳定的激发器", "异变之石", "大地精华", "封印之石", "魔光碎片", "不灭精华", "三阶强化石",
                             "四阶强化石", "五阶强化石"})
        GoodsManager::AddGoodsOne(GoodsManager::CreateGoodsObjByGNameBase(name, 300), {.isBaoShiJinCang = false});
    constexpr std::pair<const char*, const char*> kOwn[] = {{"雁字回头", "1_3,2_1,2_5,4_2,4_4"},
                                                            {"围炉夜话", "1_2,1_3,1_4,2_2,3_3"},
                                                            {"灯下黑", "1_2,1_4,2_3,3_2,4_3"},
                                                            {"月在井中", "1_3,2_2,3_3,2_4,4_3"},
                                                            {"别回头", "4_1,3_2,2_3,1_4,1_5"}};
    for (const auto& [name, cells] : kOwn)
        Do(ZhenFaManager::NingLian({.ZName = name,
                                    .ZPosition_str = cells,
                                    .ZShuXingName_zhu = "物伤",
                                    .ZShuXingName_fu = "护甲",
                                    .ZShuXingName_ciyao = "追击"}));
    ZhenFaManager::SetZhenFaLockOrNot(currCunDang.list_zhenfa[1]->ZId, 1);
    for (int i = 0; i < 3; ++i) SkillManager::AddSkill_ZuHe_SuiJi(3, 5);
    SkillManager::PeiZhi_SkillZuHe(currCunDang.list_skillzuhe[0]->ZId, currCunDang.list_HeroSave[1]->HId);
}

// Works of all kinds, from all over the world; what is to be delivered would fill the bag.
void TakeWorks() {
    constexpr int kFree = 3;
    for (const Text& map : MapManager::GetMapNameListAll()) {
        const auto works = Work_BaseManager::CreateWorkListByMapName(map, true);
        if (works.empty() || int(currCunDang.list_work.size()) >= WorkManager::kMostWorks - kFree) continue;
        const auto work = Work_BaseManager::CreateWorkByName(works[currCunDang.list_work.size() % works.size()]->WName);
        if (work->WType != WorkType::运送) WorkManager::AddWorkObj(*work);
    }
}

void Fill() {
    UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
    UserManager::AddMoney(5000000);
    UserManager::SetXinShouJinDu(UserManager::kGuideEnds);
    UserManager::SaveUserSet(Setting::更新日志标记, LUTUAN_VERSION);
    UserManager::UpdateUserObj_quyu("晨钟城");
    Change<&CunDang::currUserObj>()->ULevel_jindu = 60;
    HireCompanions();
    LearnCrafts();
    FillGemBox();
    FillBag();
    FillWarehouse();
    FillSatchel();
    MakeFriends();
    FoundBase();
    FillPrison();
    for (const ArenaRow& arena : tables::arenas.Rows()) UserManager::AddChuanSongJuanZhou(arena.name, 9);
    FillMailbox();
    for (const char* upgrade : {"血瓶·增强1", "血瓶·净化"}) User_OtherManager::AddXuePingSkill(upgrade);
    FillStable();
    FillCompany();
    FillBestiary();
    FormBonds();
    DrillFormations();
    TakeWorks();
}

}  // namespace

int main(int count, char** words) {
    Random::Rules().SetSeed(1);
    const std::filesystem::path folder = Options(kHelp, count, words).words[0];
    std::filesystem::create_directories(folder);
    Journal::Open(folder);
    ReadCunDangData("cundang1");
    Fill();
    if (const auto refusal = CunDangManager::Commit(); !refusal.empty()) {
        std::cerr << refusal << "\n";
        return 1;
    }
    Journal::Settle();
}
