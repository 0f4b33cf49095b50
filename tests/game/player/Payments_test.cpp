// Everything that is paid for: whoever lacks one piece, point or coin is refused and loses nothing, and whoever has
// just enough has nothing left. Of several stacks only the right one pays.
#include <functional>

#include "catalogues/Map_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/Slot.h"
#include "game/SlotLoading.h"
#include "game/goods/CangKuLanWei.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsBaoShiHeCheng.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsDuBo.h"
#include "game/goods/GoodsFenJie.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsFuMo.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsGaiZao.h"
#include "game/goods/GoodsKongWei.h"
#include "game/goods/GoodsMoShuXiang.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/goods/GoodsPeiFang.h"
#include "game/goods/GoodsShuaXin.h"
#include "game/goods/GoodsTeShu.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/heroes/HeroGuYongBing.h"
#include "game/heroes/HeroJinJi.h"
#include "game/heroes/HeroMengJing.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroRongHe.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroSaveSkills.h"
#include "game/heroes/HeroWangLing.h"
#include "game/heroes/HeroZiZhi.h"
#include "game/heroes/HeroZuoQi.h"
#include "game/heroes/Hero_ZhiYeXunZhangManager.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "game/works/WorkTiJiao.h"
#include "game/world/ChuanSongManager.h"
#include "game/world/GuanQiaFuBen.h"
#include "game/world/GuanQiaTeShu.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/HeroRelated.h"
#include "model/Hero_ZhiYeXunZhang.h"
#include "model/Hero_save.h"
#include "model/JingJiChangModel.h"
#include "model/Map.h"
#include "model/ShiLi.h"
#include "model/ShuXing.h"
#include "model/Skill.h"
#include "model/YuYan.h"

namespace {

constexpr const char *kArena = "半帆竞技场", *kFaction = "晨钟城";

class Payments : public Slot {
protected:
    // A new game, with a hero who may rise and a sword in the bag.
    void Begin() {
        CunDangManager::Forget("cundang1");
        std::filesystem::remove_all(Folder() / "cundang1");
        ReadCunDangData("cundang1");
        UserManager::CreateUserObj("联盟", "人类", "人类战士", "人型1", "沈小满");
        currCunDang.currUserObj->UMoney = 0;
        hero = HeroManager::GetHeroSaveZhuJue();
        hero->HSkill_ZhuDongStr = "冲锋_1";
        hero->HZhuanYe = "采药";
        Change<&CunDang::list_yuyan>() = {New<YuYan>({.HSortName = "人类", .HYuYanValue = 9999, .HIsJiHuo = 1})};
        sword = Give("制式长剑7", 1);
    }
    static Ref<Goods> Give(std::string_view name, int count) {
        Change<&CunDang::list_goods_baoguo>().push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
        const auto given = currCunDang.list_goods_baoguo.back();
        if (name == "制式长剑7") *given = *GoodsManager::CreateZhuangBeiByTiaoJian(name, {.gPinZhi = 3});
        given->GPosition = "0";
        return given;
    }
    static Ref<Hero_save> Own(const char* model) {
        HeroManager::AddHeroSaveByHObj(*HeroManager::CreateHeroObjByHName_base(model, model, 1, 1, {0.5f, 1, 1, 1}));
        return currCunDang.list_HeroSave.back();
    }
    static Ref<KongWeiModel> AddSocket(const Ref<Goods>& piece, const char* kType, const char* gem) {
        auto& sockets = piece->GZhuangBeiMsg->GKongWeiList;
        sockets = {New<KongWeiModel>({.KType = kType, .KBaoShiName = gem})};
        return sockets[0];
    }
    // What a case needs beside its price is made there; the price itself is given afterwards.
    void Check(const char* name, const std::function<Action()>& make, Stack pays) {
        SCOPED_TRACE(name);
        Begin();
        const Action wanted = make();
        currCunDang.currUserObj->UMoney = int(wanted.gold);
        if (wanted.jiFen.price > 0) wanted.jiFen.add(int(wanted.jiFen.price) - wanted.jiFen.held());
        OrderedMap<int> stacks = wanted.pieces;
        for (const auto& [goods, count] : wanted.goods) stacks[Give(goods, count)->GId] = count;
        for (const auto& [goods, count] : wanted.goods) {
            const auto stack = currCunDang.list_goods_baoguo.Find(&Goods::GName, goods);
            stack->GIsLock = 1;
            EXPECT_EQ(wanted.GetRefusal().empty(), pays != Stack::Unlocked) << goods << ": locked";
            stack->GIsLock = 0;
            --stack->GCount;
            Give(goods, count);
            EXPECT_EQ(wanted.GetRefusal().empty(), pays != Stack::First) << goods << ": enough in the second stack";
            currCunDang.list_goods_baoguo.pop_back();
            ++stack->GCount;
        }

        const auto isRefused = [&](const char* part) {
            EXPECT_NE(wanted.Do(), "") << part;
            EXPECT_EQ(CunDangManager::FindUnsaved().substr(0, 300), "") << part;
        };
        const auto save = [] {
            CunDangManager::Mark<&CunDang::currUserObj>();
            CunDangManager::Mark<&CunDang::list_goods_baoguo>();
            CunDangManager::Commit();
        };
        const auto without = [&](int& held, const char* part) {
            --held;
            save();
            isRefused(part);
            ++held;
            save();
        };
        if (wanted.gold > 0) without(currCunDang.currUserObj->UMoney, "gold");
        for (const auto& [gId, count] : stacks) without(GoodsManager::GetGoodsObjById(gId)->GCount, "goods");
        if (wanted.jiFen.price > 0) {
            wanted.jiFen.add(-1);
            save();
            isRefused("points");
            wanted.jiFen.add(1);
        }

        EXPECT_EQ(wanted.Do(), "");
        EXPECT_EQ(currCunDang.currUserObj->UMoney, 0);
        for (const auto& [gId, count] : stacks) EXPECT_FALSE(GoodsManager::GetGoodsObjById(gId));
        EXPECT_EQ(wanted.jiFen.price > 0 ? wanted.jiFen.held() : 0, 0);
        CunDangManager::Commit();
        EXPECT_EQ(CunDangManager::FindUnsaved().substr(0, 300), "") << "what it changed is saved";
    }

    Ref<Hero_save> hero;
    Ref<Goods> sword;
};

TEST_F(Payments, AreTakenWholeOrNotAtAll) {
    using Medals = std::function<Action(const Ref<Hero_ZhiYeXunZhang>&)>;
    const auto medal = [](const Medals& make) {
        const auto wild = New<Hero_ZhiYeXunZhang>({.Id = "m",
                                                   .XType = 1,
                                                   .XZhiYe = "战士",
                                                   .XName = "战士勋章",
                                                   .XLevel = 1,
                                                   .XPinJie = 2,
                                                   .XPosition = "0"});
        Hero_ZhiYeXunZhangManager::AddHero_ZhiYeXunZhang(wild);
        return make(wild);
    };
    const auto ware = [](DuiHuanModel model) {
        model.DGObj = GoodsManager::CreateGoodsObjByGNameBase("军粮", 1);
        return New(std::move(model));
    };
    const auto gems = [](int count) { return GoodsManager::CreateGoodsObjByGNameBase("初级红色宝石", count); };
    const struct {
        const char* name;
        std::function<Action()> make;
        Stack pays = Stack::Unlocked;
    } cases[] = {
        {"a socket", [&] { return GoodsManager::DoKaiKong(sword->GId, Give("开孔石", 1)->GId); }},
        {"a stone into it",
         [&] {
             AddSocket(sword, "技能", "");
             const auto stone = GoodsManager::CreateGoodsObjByJiNengShi("火球术", 2);
             currCunDang.list_goods_baoguo.push_back(stone);
             return GoodsManager::XiangQianBaoShi(sword->GId, 0, stone->GId);
         }},
        {"a stone out of it",
         [&] {
             *AddSocket(sword, "技能", "二阶技能石") = {
                 .KType = "技能", .KBaoShiName = "二阶技能石", .KBaoShiPinJie = 2, .KSkillName = "火球术_4"};
             return GoodsManager::ChaiChuBaoShi(sword->GId, 0);
         }},
        {"an enchantment",
         [&] {
             return GoodsManager::DoUpdateFuMo(
                 sword->GId,
                 New<PeiFangModel>({.PMoney_need = 90, .PGoodsStr_need = "棉布_3,粉尘_2", .PFuJiaMsg = "格挡增强_2"}));
         }},
        {"another attribute",
         [&] {
             sword->GZhuangBeiMsg->GFuJiaShuXing->HBaoJi = 5;
             return GoodsManager::ChongZhiShuXing(sword->GId, "暴击");
         }},
        {"an affix by chance",
         [&] {
             sword->GZhuangBeiMsg->GCiZhuiStr = "格挡增强_3";
             return GoodsManager::ChongZhiCiZhui(sword->GId, GoodsManager::GetGaiZaoCiZhui(*sword)[0]);
         },
         Stack::Largest},
        {"another affix",
         [&] {
             sword->GPosition = "0";
             sword->GPinZhi = 5;
             sword->GZhuangBeiMsg->GCiZhuiStr = "格挡增强_3";
             GoodsManager::AddGoodsCiZhui("暴击增强");
             return GoodsManager::DoReplaceCiZhui(sword->GId, "格挡增强", "暴击增强");
         },
         Stack::First},
        {"an affix off a piece",
         [&] {
             sword->GPosition = "0";
             sword->GZhuangBeiMsg->GCiZhuiStr = "荆棘护甲_3";
             return GoodsManager::DoTiQuZhuangBeiCiZhui(sword->GId, "荆棘护甲");
         }},
        {"a random affix",
         [&] {
             GoodsManager::AddGoodsCiZhui("荆棘护甲", 7);
             return GoodsManager::DoSuiJiCiZhui("荆棘护甲", 2);
         }},
        {"a corrupted sword", [&] { return GoodsManager::FuHuaZhuangBei(sword->GId); }, Stack::First},
        {"a sword taken apart", [&] { return GoodsManager::FenJie({sword}); }},
        {"a wand sold unseen", [&] { return GoodsManager::DuBo("制式魔杖", 2); }},
        {"gems into their box",
         [&] {
             const auto bag = gems(4);
             currCunDang.list_goods_baoguo.push_back(bag);
             return GoodsManager::AddGoodsBaoShi({bag});
         }},
        {"a finer stone",
         [&] {
             auto& bag = currCunDang.list_goods_baoguo;
             const size_t first = bag.size();
             for (int i = 0; i < 3; ++i) bag.push_back(GoodsManager::CreateGoodsObjByJiNengShi("火球术", 2));
             return GoodsManager::PinGuAndDoHeCheng(List<Ref<Goods>>(std::vector(bag.begin() + int(first), bag.end())));
         }},
        {"orbs of cards",
         [&] {
             for (const char* part : {"梦境卡牌之一", "梦境卡牌之二", "梦境卡牌之三", "梦境卡牌之四", "烈焰魔石"})
                 Give(part, 2);
             return GoodsManager::HeChengBaoZhu();
         }},
        {"one sword of two",
         [&] {
             auto& bag = currCunDang.list_goods_baoguo;
             for (const char* name : {GoodsManager::kShenJian, GoodsManager::kShenJian_ling})
                 bag.push_back(GoodsManager::CreateZhuangBeiByGName_special(name, 1, 0, 0));
             bag.back()->GIsLock = 1;  // all the same
             return GoodsManager::HeChengShenJian(*bag.end()[-2], *GoodsManager::FindShenJian_ling());
         }},
        {"one piece of five", [&] { return GoodsManager::HeCheng("棉布", 1, 5); }},
        {"out of the magic box",
         [&] {
             return GoodsManager::HeCheng(New<PeiFangModel>({.PType = "合成配方",
                                                             .PGoodsName = "特殊|翡翠宝珠",
                                                             .PMoney_need = 5,
                                                             .PGoodsStr_need = "闪耀绿色宝石_3,生命精华_10"}),
                                          2);
         }},
        {"all finer gems",
         [&] {
             Give("初级红色宝石", 6);
             return GoodsManager::AutoHeChengAll("各色宝石");
         }},
        {"a stone of the fifth grade",
         [&] {
             GoodsManager::AddBaoShi("四阶技能石", "火球术", 3);
             return GoodsManager::DoXieShenJinJie({.GName = "四阶技能石", .GSkillName = "火球术"});
         },
         Stack::First},
        {"a lot",
         [&] {
             const auto& lot = currCunDang.list_paimai[0];
             lot->PGoodsObj->GCount = 3;
             lot->PPrice = 7;
             Change<&CunDang::list_paimai>();
             return GoodsPaiMaiManager::DoPaiMai(lot->Id, 2);
         }},
        {"a base", [&] { return JunTuanZhuDiManager::CreateJunTuanZhuDi(*Give("军团驻地许可", 1), "老河湾"); }},
        {"a building of the legion's",
         [&] {
             JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
             return JunTuanZhuDiManager::ShengJi("聚义厅");
         },
         Stack::First},
        {"the smithy's craft",
         [&] {
             JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
             JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团铁匠铺");
             return JunTuanZhuDiManager::GaiLiangGongYi();
         },
         Stack::First},
        {"an array in the open",
         [&] {
             JunTuanZhuDiManager::CreateJunTuanZhuDiObj("老河湾");
             return JunTuanZhuDiManager::JianChuanSongZhen("风车坡");
         },
         Stack::First},
        {"an arena",
         [&] {
             JingJiChangModelManager::AddJingJiHero(kArena, "1V1", New<Hero>({.HId = "a"}));
             return JingJiChangModelManager::DoBaoMing(kArena, 600);
         }},
        {"an arena's ware",
         [&] { return ShiLiManager::DoDuiHuan(kArena, ware({.DZhongChengDian = 5, .DMoney = 10}), 3); }},
        {"a faction's ware",
         [&] {
             ShiLiManager::AddShengWangAndZhongChengDian(kFaction, 3000, 1);
             return ShiLiManager::DoDuiHuan(kFaction, ware({.DShengWang = 3000, .DZhongChengDian = 5, .DMoney = 10}),
                                            3);
         }},
        {"goods for goods",
         [&] {
             return ShiLiManager::DoDuiHuan("地精兑换", ware({.DMoney = 4, .DBiZhong = "黄色芯片", .DCount_Max = 3}),
                                            3);
         },
         Stack::Largest},
        {"a faction's equipment",
         [&] {
             return ShiLiManager::DoDuiHuanZhuangBei(
                 kFaction,
                 New<DuiHuanZhuangBei>({.DGObj = GoodsManager::CreateZhuangBeiByGName_special("那就一起动手", 1, 0, 0),
                                        .DMoney = 50,
                                        .DList_cailiao = {GoodsManager::CreateGoodsObjByGNameBase("棉布", 3)}}),
                 2);
         },
         Stack::First},
        {"a gift to a faction", [&] { return ShiLiManager::JuanZeng(kFaction, ware({.DShengWang = 2}), 25); }},
        {"the potion's next upgrade",
         [&] {
             JunTuanZhuDiManager::CreateJunTuanZhuDiObj("晨钟城");
             JunTuanZhuDiManager::AddJunTuanZhuDiJianZhuLevel("军团实验室");
             return User_OtherManager::JiHuoXuePing();
         }},
        {"another one in its place",
         [&] {
             User_OtherManager::AddXuePingSkill("血瓶·净化");
             return User_OtherManager::ChongZhiXuePing(0);
         },
         Stack::First},
        {"a festival's herb",
         [&] {
             return GoodsManager::DuiHuanFuWu("节日礼盒", {"黑莲花", 10}, 2);
         }},
        {"a festival's beast",
         [&] {
             return GoodsManager::DuiHuanFuWu("节日礼盒", {"凋亡犬", 100, 2}, 1);
         }},
        {"riding", [&] { return HeroManager::XueXiQiShu(hero->HId, "狼", 1000); }},
        {"a skill's level", [&] { return HeroManager::DoHeroSkillTiSheng_zhudong(hero->HId, "冲锋", true); }},
        {"a rank", [&] { return HeroManager::DoHeroJinJi(hero->HId); }},
        {"bloodline", [&] { return HeroManager::TiShengXueMai(hero->HId); }},
        {"a trade's level", [&] { return HeroManager::TiShengZhuanYe(hero->HId, 3); }},
        {"experience", [&] { return HeroManager::ShiYongJingYan(hero->HId, Give("初级经验卷轴", 2), 2); }},
        {"a bridge forgotten", [&] { return HeroManager::YiWangQiaoJian(hero->HId); }, Stack::First},
        {"an errand",
         [&] {
             return HeroManager::PaiQian({.PType = "采集", .PHId = hero->HId, .PMuBiao = "麦脚草", .PTotDays = 60});
         },
         Stack::First},
        {"a fusion",
         [&] {
             for (const char* id : {"stays", "goes"})
                 currCunDang.list_HeroSave.push_back(
                     New<Hero_save>({.HId = id, .HName_base = "狼", .HZiZhi_xue = float(id[0] == 'g')}));
             const auto goes = currCunDang.list_HeroSave.back(), stays = currCunDang.list_HeroSave.end()[-2];
             stays->HIsLock = 1;
             Change<&CunDang::list_HeroSave>();
             return HeroManager::RongHe(stays, goes, false);
         }},
        {"a prophecy",
         [&] {
             hero->HCount_YuYanBaoZhu = 2;
             return HeroManager::YuYan(hero, nullptr, [](const auto&) {});
         }},
        {"a bond",
         [&] {
             return LianXieModelManager::ChuangJian("四口大锅", {"矮人", "牛头人", "龙", "野兽"});
         }},
        {"a model's goods", [&] { return HeroManager::DuiHuanJinHua("狼", "深渊号角", 3); }},
        {"a model's growth", [&] { return HeroManager::DuiHuanJinHua("狼", HeroManager::kShuXingTiSheng, 1); }},
        {"a master's medal",
         [&] {
             ShiLiManager::AddShengWangAndZhongChengDian(kFaction, 12000, 0);
             return Hero_ZhiYeXunZhangManager::GetShangPin("战士", 5, kFaction).purchase;
         }},
        {"a medal's level", [&] { return medal(Hero_ZhiYeXunZhangManager::TiShengLevel); }, Stack::First},
        {"a medal's skills", [&] { return medal(Hero_ZhiYeXunZhangManager::ChongZhi); }, Stack::First},
        {"one of them", [&] { return medal(Hero_ZhiYeXunZhangManager::ChongZhi_one); }, Stack::First},
        {"a dungeon's ware",
         [&] {
             return GuanQiaManager::DuiHuanDiaoLuo(New<GuanQia>({.GName = "鼓膛"}),
                                                   New<DiaoLuoModel>({.DName = "军粮", .DJiFen_duihuan = 30}),
                                                   GoodsManager::CreateGoodsObjByGNameBase("军粮", 1), 4);
         }},
        {"a nest", [&] { return GuanQiaManager::JinRuChaoXue(GuanQiaManager::kChaoXueList[0]); }, Stack::First},
        {"a raid", [&] { return GuanQiaManager::RuChang({.GRuChangQuanName = "副本入场券"}, 500); }, Stack::First},
        {"a captive",
         [&] {
             currCunDang.currFuLuSetModel->list_fulu = {
                 New<Hero_save>({.HId = "wolf", .HSort = "野兽", .HName_base = "狼", .HPinJie = 3})};
             return UserManager::ShouFuFuLu("wolf");
         },
         Stack::Largest},
        {"a prisoner of the last battle", [&] { return UserManager::ShouFu({.count = 3}); }},
        {"whom a contract names", [&] { return UserManager::DuiHuanQiYue(*Give("生命契约_6", 1)); }},
        {"a mount's training", [&] { return HeroManager::KaiShiPeiYang(hero->HId); }},
        {"a meal with a pearl",
         [&] {
             const auto beast = Own("战马");
             Change<&CunDang::currZuoQiPeiYangObj>() =
                 New<ZuoQiPeiYangModel>({beast->HId, 0, {New<ZuoQiPeiYangModelRecord>({"磨坊圆饼"})}});
             return HeroManager::DoPeiYangZuoQi(true);
         },
         Stack::First},
        {"a meal from far away",
         [&] {
             Change<&CunDang::currZuoQiPeiYangObj>() =
                 New<ZuoQiPeiYangModel>({Own("战马")->HId, 0, {New<ZuoQiPeiYangModelRecord>({"磨坊圆饼"})}});
             return HeroManager::YuanChengDuiHuan();
         },
         Stack::First},
        {"a model of two", [&] { return HeroManager::RongHeMoXing(Own("骷髅战士"), Own("骷髅战士")); }, Stack::Largest},
        {"a passive of another",
         [&] {
             const auto fu = Own("骷髅战士");
             fu->HSkill_BeiDoneStr = "护甲增强_4";
             return HeroManager::RongHeBeiDong(hero, fu);
         },
         Stack::First},
        {"a broth", [&] { return HeroManager::HeTang(Own("狼")); }, Stack::Largest},
        {"a portrait", [&] { return User_OtherManager::DuiHuanXingXiang("野兽1", "火焰勋章"); }},
        {"a passive's level",
         [&] {
             hero->HSkill_BeiDoneStr = "护甲增强_1";
             return HeroManager::DoHeroSkillTiSheng(hero->HId, "护甲增强", true);
         }},
        {"another trade", [&] { return HeroManager::XueXiZhuanYe(hero->HId, "采矿"); }},
        {"a recipe", [&] { return GoodsManager::DoXueXiPeiFang({.PGoodsName = "军粮"}); }},
        {"a found one", [&] { return GoodsManager::DoXueXiPeiFang(*Give("配方_军粮", 1)); }},
        {"a language",
         [&] {
             const auto book = Give("语言书籍", 1);
             book->GFuJiaMsg = "龙";
             return YuYanManager::XueXi(*book);
         }},
        {"a stance", [&] { return HeroManager::XueXiBeiDong(hero->HId, "战斗姿态", *Give("职业之书", 1)); }},
        {"a work's scroll",
         [&] {
             const auto scroll = Give("任务卷轴", 1);
             scroll->GFuJiaMsg = "真遇上了";
             return WorkManager::JieShouJuanZhou(*scroll);
         }},
        {"a ring's letter", [&] { return WorkManager::KaiQiHuan(*Give("没写地址的信", 1)); }},
        {"a mercenary",
         [&] { return HeroManager::GuYong(HeroManager::GetGuYongBingListByQuYuName("麦溪镇").at(0), "麦溪镇"); }},
        {"a medal's skill off",
         [&] {
             return medal([](const auto& wild) { return Hero_ZhiYeXunZhangManager::YiChuSkill(wild, "护甲增强"); });
         }},
        {"a row of slots", [&] { return GoodsManager::GouMaiLanWei(kCangKu); }},
        {"food for rations",
         [&] { return GoodsManager::DuiHuanJunLiang({.ShiWuName = "磨坊圆饼", .JunLiang_need = 2}, 3); }, Stack::First},
        {"moon-cloth",
         [&] {
             UserManager::SaveUserSet(Setting::洗月布需要的食物, "磨坊圆饼");
             return GoodsManager::ZhuanHuanYueBu();
         },
         Stack::First},
        {"a region's packs anew",
         [&] { return MapManager::GouMaiChongZhi(Map_BaseManager::CreateQuYuObjDetailByName("风车坡")); }},
        {"a formation's level", [&] { return ZhenFaManager::GetShengJiPrice(3); }, Stack::First},
        {"a formation of one's own",
         [&] {
             return ZhenFaManager::NingLian({.ZName = "五口大锅",
                                             .ZPosition_str = "1_1,1_2,1_3,1_4,1_5",
                                             .ZShuXingName_zhu = "物伤",
                                             .ZShuXingName_fu = "护甲",
                                             .ZShuXingName_ciyao = "命中"});
         },
         Stack::First},
        {"formations by chance", [&] { return ZhenFaManager::GetChongZhiPrice(2); }},
        {"attributes by chance", [&] { return GoodsManager::GetShuaXinPrice(*sword, 2); }, Stack::First},
        {"a flight", [&] { return ChuanSongManager::FeiXingPiao(2); }},
        {"a treasure map", [&] { return UserManager::ShiYongCangBaoTu(); }, Stack::First},
    };
    for (const auto& [name, make, pays] : cases) Check(name, make, pays);
}

TEST_F(Payments, ALargePriceIsNoSmallOne) {
    Begin();
    currCunDang.currUserObj->UMoney = 2000000000;
    const auto& lot = currCunDang.list_paimai[0];
    lot->PGoodsObj->GCount = 999;
    lot->PPrice = 4300000;  // for all of them just above what 32 bits hold
    EXPECT_EQ(GoodsPaiMaiManager::DoPaiMai(lot->Id, 999).Do(), "钱不够，需要<color=blue>4295700000</color>金币");
    EXPECT_EQ(currCunDang.currUserObj->UMoney, 2000000000);
}

TEST_F(Payments, OneStackDoesNotPayTwice) {
    Begin();
    const auto rations = Give("军粮", 5);
    const Action meal{.goods = {{"军粮", 3}}, .pieces = {{rations->GId, 3}}};
    EXPECT_NE(meal.Do(), "");
    rations->GCount = 6;
    EXPECT_EQ(meal.Do(), "");
    EXPECT_EQ(GoodsManager::GetGoodsCountByName("军粮"), 0);
}

}  // namespace
