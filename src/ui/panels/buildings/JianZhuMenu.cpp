#include "ui/panels/buildings/JianZhuMenu.h"

#include <algorithm>

#include "catalogues/MapTables.h"
#include "catalogues/WorkTables.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuHua.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/player/User_OtherManager.h"
#include "game/player/YuYanManager.h"
#include "game/skills/ZhenFaManager.h"
#include "game/skills/ZhenFaNingLian.h"
#include "game/world/ChuanSongManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/Goods.h"
#include "model/JunTuanZhuDi.h"
#include "model/ShuXing.h"
#include "model/User.h"
#include "ui/panels/buildings/Panel_GuYongBing.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/buildings/Panel_JianZhu_XuePing.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/captives/Panel_FuLuShouRongSuo.h"
#include "ui/panels/fuben/Panel_MiShiHuanJing.h"
#include "ui/panels/goods/Panel_BaoGuo_KuoZhanLanWei.h"
#include "ui/panels/goods/Panel_GoodsJiaoHuan.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/heroes/Panel_HeroChongWuBangDing.h"
#include "ui/panels/heroes/Panel_XueXi.h"
#include "ui/panels/heroes/Panel_ZhiYeXunZhang_Get.h"
#include "ui/panels/heroes/Panel_ZhuJue_BeiDongChange.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_MuBiaoHuDong.h"
#include "ui/panels/market/Panel_JuanZengWuZi.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan.h"
#include "ui/panels/market/Panel_XiYueBu.h"
#include "ui/panels/paiqian/Panel_PaiQian.h"
#include "ui/panels/skills/Panel_ZhenFaCreate.h"
#include "ui/panels/works/Panel_Work_XuanShang_TiJiao.h"
#include "ui/panels/works/Panel_WorksForNPC.h"
#include "ui/panels/workshops/Panel_BaoShiCangKu.h"
#include "ui/panels/workshops/Panel_BaoShi_HeCheng.h"
#include "ui/panels/workshops/Panel_GoodsZhiZao.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSet.h"
#include "ui/panels/workshops/Panel_Goods_FuMo.h"
#include "ui/panels/workshops/Panel_Goods_GaiZao.h"
#include "ui/panels/workshops/Panel_Goods_XiangQian.h"
#include "ui/panels/workshops/Panel_PeiFangXueXi.h"
#include "ui/panels/workshops/Panel_ZhuangBeiShuXingChongZhi.h"
#include "ui/panels/xuemai/Panel_main_xuemaishilian.h"

namespace {

constexpr std::string_view kBlue = "blue", kBrown = "#842B00", kRust = "#A23400";

using MapManager::MapHere;

// --- Ways to the capitals, and to where nobody fights ---

void Leave(Panel_JianZhu& panel, const std::string& region) {
    panel.Main().DoChuanSong(region, true, 1.5f);
    panel.Close();
}

constexpr const char* kPeaceful = "收刀坪";
void GoToPeace(Panel_JianZhu& panel) { Leave(panel, "歇摊镇"); }
void ReturnFromPeace(Panel_JianZhu& panel) {
    Leave(panel, currCunDang.currUserObj->UZhenYing == "联盟" ? "银叶城" : "图腾城");
}

void TravelTo(Panel_JianZhu& panel, const std::string& region) {
    const auto leave = [&panel, region] { Leave(panel, region); };
    const Action ticket = ChuanSongManager::ChePiao("主城传送");
    if (ticket.gold == 0) return leave();
    if (panel.Refuses(ticket)) return;
    panel.AskAndDo(Str("确定要", Red("花费 ", Blue(ticket.gold), " 金币"), "传送到 ",
                       MapManager::GetQuYuShowName(region), " 吗？"),
                   ticket, leave);
}

void ChuanSong(Panel_JianZhu& panel) {
    OrderedMap<std::string> menu;
    for (const RegionRow& region : tables::regions.Rows())
        if (MapManager::IsZhuCheng(region.name) && region.name != MapManager::Here())
            menu[region.name] = "传送到" + MapManager::GetQuYuShowName(region.name);
    panel.Open<Panel_WorksForNPC>().LoadMenuForNPC(panel.Name(), "Img_JianZhu/" + panel.Name(), menu,
                                                   [&panel](const std::string& region) { TravelTo(panel, region); });
}

// --- The stone that leads home ---

bool HasDoneWorkFor(std::string_view gName) {
    return std::ranges::any_of(tables::works.Rows(), [&](const WorkRow& work) {
        return work.reward.find(gName) != work.reward.npos && User_OtherManager::CheckWorkIsDone(work.name);
    });
}

// What is locked or stored away counts as lost.
Ref<Goods> FindFree(const char* gName) { return GoodsManager::GetStack(gName); }

// The stone with some bags, and what a work gives only once.
List<Ref<Goods>> GetLostGoods() {
    constexpr int kBags = 5;
    List<Ref<Goods>> lost;
    const auto add = [&](const char* gName) { lost.push_back(GoodsManager::CreateGoodsObjByGNameBase(gName, 1)); };
    if (!FindFree("炉石")) {
        add("炉石");
        lost[0]->GFuJiaMsg = MapManager::Here();
        for (int i = 0; i < kBags; ++i) add("20格背包");
    }
    for (const char* gName : {"咚克的魔术箱T200型", "界树节杖"})
        if (!FindFree(gName) && HasDoneWorkFor(gName)) add(gName);
    return lost;
}

void BangDingLuShi(Panel_JianZhu& panel) {
    if (const auto lost = GetLostGoods(); !lost.empty()) {
        panel.PlayGoodsTiaoDong(lost);
        GoodsManager::AddGoodsList(lost, {.isBaoShiJinCang = false});
        return panel.OpenWaringForm("补齐了所丢失的重要物品", Panel_JianZhu::kDone);
    }
    const Text& here = MapManager::Here();
    const auto stone = FindFree("炉石");
    if (stone->GFuJiaMsg == here) return panel.OpenWaringForm("炉石已经绑定在此地！", Panel_JianZhu::kDone);
    panel.Ask(Str("确定要把炉石所在地绑定为", Brown(here), "吗？"), [&panel, stone, here] {
        stone->GFuJiaMsg = here;
        Change<&CunDang::list_goods_baoguo>();
        AudioManager::PlayYinXiao(YinXiao::打造);
        panel.OpenWaringForm(Str("已把炉石绑定到", Brown(here)), Panel_JianZhu::kDone);
    });
}

// --- Trade and storage ---

void Trade(Panel_JianZhu& panel, const List<Ref<Goods>>& stock, int step = -1) {
    constexpr int kBeiLv = 5;
    panel.Open<Panel_GoodsJiaoHuan>().LoadGoodsJiaoHuan("物品交易", stock, panel.HostFace(), kBeiLv,
                                                        [&panel, step] { panel.Main().DoneXinShouZhiYin(step); });
}

List<Ref<Goods>> Stock(const char* building) {
    List<Ref<Goods>> stock;
    for (const auto& [name, count] : GoodsManager::GetHuoJia(building))
        stock.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, count));
    return stock;
}

void ShouMai(Panel_JianZhu& panel) { Trade(panel, Stock("旅店"), 11); }
void GouMaiZaWu(Panel_JianZhu& panel) { Trade(panel, Stock("工匠大厅")); }
void GouMaiZhuangBei(Panel_JianZhu& panel) {
    List<Ref<Goods>> stock;
    for (const char* base : {"制式长剑1", "制式匕首1", "制式战斧1", "制式战锤1", "制式长柄1", "制式长弓1", "制式法杖1",
                             "制式布甲1", "制式皮甲1", "制式锁甲1"})
        stock.push_back(GoodsManager::CreateZhuangBeiByTiaoJian(base, {}));
    Trade(panel, stock);
}
void XueXiYuYan(Panel_JianZhu& panel) {
    List<Ref<Goods>> books;
    for (const std::string_view race : YuYanManager::kTaught)
        books.push_back(GoodsManager::CreateGoodsObjByYuYan(race));
    Trade(panel, books);
}

void CunQu(Panel_JianZhu& panel, const char* mode) {
    panel.Open<Panel_GoodsJiaoHuan>().LoadGoodsJiaoHuan(mode, {}, panel.HostFace(), 1,
                                                        [&panel] { panel.Main().DoneXinShouZhiYin(22); });
}
void WuPinCunQu(Panel_JianZhu& panel) { CunQu(panel, "物品存取"); }
void JunTuanCunQu(Panel_JianZhu& panel) { CunQu(panel, "军团物品存取"); }

void BaoShiCunQu(Panel_JianZhu& panel) { panel.Open<Panel_BaoShiCangKu>().LoadBaoShiCangKu(false); }
void HeChengBaoShi(Panel_JianZhu& panel) { panel.Open<Panel_BaoShi_HeCheng>().LoadBaoShiHeCheng(); }
void XiangQianBaoShi(Panel_JianZhu& panel) { panel.Open<Panel_Goods_XiangQian>().LoadXiangQian(); }
void CiZhuiGuanLi(Panel_JianZhu& panel) { panel.Open<Panel_Goods_CiZhuiSet>().LoadCiZhuiSet(false); }

void GuYong(Panel_JianZhu& panel) { panel.Open<Panel_GuYongBing>().LoadGuYongBing(); }

void ZhiZaoZhuangBei(Panel_JianZhu& panel) { panel.Open<Panel_GoodsZhiZao>().LoadZhiZaoByType("制造装备"); }
void ZhiZaoWuPin(Panel_JianZhu& panel) { panel.Open<Panel_GoodsZhiZao>().LoadZhiZaoByType("制造物品"); }
void FuMo(Panel_JianZhu& panel) { panel.Open<Panel_Goods_FuMo>().LoadGoodsFuMo(); }
void GaiZao(Panel_JianZhu& panel) { panel.Open<Panel_Goods_GaiZao>().LoadGoodsGaiZao(); }
void ChongZhiShuXing(Panel_JianZhu& panel) {
    panel.Open<Panel_ZhuangBeiShuXingChongZhi>().LoadZhuangBeiShuXingChongZhi();
}
void XueXiPeiFang(Panel_JianZhu& panel) { panel.Open<Panel_PeiFangXueXi>().LoadPeiFangXueXi(); }

void XueXiJiNeng(Panel_JianZhu& panel) { panel.Open<Panel_Skill_XueXi>().LoadXueXi(); }
void XueXiZhuanYe(Panel_JianZhu& panel) { panel.Open<Panel_ZhuanYe_XueXi>().LoadXueXi(); }
void ZhiYeXunZhang(Panel_JianZhu& panel) { panel.Open<Panel_ZhiYeXunZhang_Get>().LoadZhiYeXunZhang_Get(); }

void BangDingChongWu(Panel_JianZhu& panel) { panel.Open<Panel_HeroChongWuBangDing>().LoadHeroChongWuBangDing(); }
void ChanHui(Panel_JianZhu& panel) { panel.Open<Panel_ZhuJue_BeiDongChange>().LoadQianChengChanHui(); }

void KuoZhanLanWei(Panel_JianZhu& panel) { panel.Open<Panel_BaoGuo_KuoZhanLanWei>().LoadKuoZhanLanWei(); }

// Formations that everybody can learn, a grade each.
void BuyZhenFa(Panel_JianZhu& panel, const std::string& name, int grade, int price) {
    panel.AskAndDo(Str("确定要", Red("花费", Blue(price), "金币"), "购买",
                       Tinted(MyTool::GetColorByPinZhi(grade), "学习", name), "吗？"),
                   ZhenFaManager::GouMaiTongYongZhenFa(name, grade, price), [&panel] {
                       AudioManager::PlayYinXiao(YinXiao::打造);
                       panel.OpenWaringForm("购买阵法成功", Panel_JianZhu::kDone);
                   });
}
void XueXiZhenFa(Panel_JianZhu& panel) {
    static constexpr struct {
        const char* name;
        int price;
    } kFormations[] = {
        {"一阶通用阵法", 1000}, {"二阶通用阵法", 5000}, {"三阶通用阵法", 20000}, {"四阶通用阵法", 80000}};
    OrderedMap<std::string> menu;
    for (const auto& [name, price] : kFormations) {
        const bool isOwned = currCunDang.list_zhenfa.Contains(&ZhenFa::ZName, name);
        menu[name] = Str("学习", name, "（", isOwned ? Str(Green("已获得")) : Str(Red(price), "金币"), "）");
    }
    const auto buy = [&panel](const std::string& chosen) {
        for (int grade = 1; const auto& [name, price] : kFormations) {
            if (name == chosen) BuyZhenFa(panel, name, grade, price);
            ++grade;
        }
    };
    panel.Open<Panel_WorksForNPC>().LoadMenuForNPC(panel.Name(), "Img_JianZhu/" + panel.Name(), menu, buy);
}

void ShengJiXuePing(Panel_JianZhu& panel) { panel.Open<Panel_JianZhu_XuePing>().LoadJianZhuXuePing(); }

void NingLianZhenFa(Panel_JianZhu& panel) {
    if (currCunDang.list_zhenfa.size() >= ZhenFaManager::kMost)
        return panel.OpenWaringForm("当前已经达到可拥阵法的上限！");
    panel.Open<Panel_ZhenFaCreate>().LoadZhenFaCreate();
}

void MiShi(Panel_JianZhu& panel) { panel.Open<Panel_MiShiHuanJing>().LoadMiShiHuanJing(); }

void ShiLian(Panel_JianZhu& panel) { panel.Open<Panel_main_xuemaishilian>().LoadXueMaiShiLian(); }

void ZhuSu(Panel_JianZhu& panel) {
    panel.DoZhuSu();
    panel.Main().DoneXinShouZhiYin(10);
}

void PaiQian(Panel_JianZhu& panel) { panel.Open<Panel_PaiQian>().LoadPaiQian(); }

void JinRuJianYu(Panel_JianZhu& panel) { panel.Open<Panel_FuLuShouRongSuo>().LoadFuLuShouRongSuo(); }

void MuZhuang(Panel_JianZhu& panel) { panel.Main().LoadNPCEvent("训练假人", "机械16074"); }

void TiJiaoXuanShang(Panel_JianZhu& panel) { panel.Open<Panel_Work_XuanShang_TiJiao>().LoadWorkXuanShang(MapHere()); }

// --- The smithy's craft ---

void GongYiGaiLiang(Panel_JianZhu& panel) {
    const auto smithy = JunTuanZhuDiManager::GetJianZhuModelByJName(panel.Name());
    const int level = JunTuanZhuDiManager::GetGongYi();
    const std::string picture = "Img_JianZhu/" + smithy->JImgNo,
                      text = Str(Moss("当前工艺等级为：", Blue(level)), "\n",
                                 Rust("工艺等级可以提升打造装备的属性和品阶，主要体现在属性以及词缀等级上"
                                      "\n可提升的工艺上限受军团铁匠铺的等级限定"));
    const auto offer = [=, &panel](const std::string& key) {
        panel.Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao({
            .title = key,
            .picture = picture,
            .text = text,
            .button = "开始改良",
            .work = [](int) { return JunTuanZhuDiManager::GaiLiangGongYi(); },
            .done =
                [&panel](const Action&) {
                    AudioManager::PlayYinXiao(YinXiao::打造);
                    panel.OpenWaringForm(Str("军团铁匠铺工艺提升致 ", Rust(JunTuanZhuDiManager::GetGongYi()), " 级"),
                                         Panel_JianZhu::kDone);
                },
        });
    };
    OrderedMap<std::string> menu;
    if (level < smithy->JLevel) menu["工艺改良"] = Blue("工艺改良");
    panel.Open<Panel_MuBiaoHuDong>().LoadMuBiaoHuDong("工艺改良", picture, text, menu, offer);
}

// --- Counters ---

std::string FactionHere() { return std::string(tables::regions.Find(MapManager::Here())->faction); }

void DuiHuan(Panel_JianZhu& panel) { panel.Open<Panel_ShiLiDuiHuan>().LoadShiLiDuiHuan(FactionHere()); }
void JuanXian(Panel_JianZhu& panel) { panel.Open<Panel_JuanZengWuZi>().LoadJuanZengWuZi(FactionHere()); }
void XiYueBu(Panel_JianZhu& panel) { panel.Open<Panel_XiYueBu>().LoadXiYueBu(); }

// --- The altar: what lies on it becomes stronger, once ---

void DoFuHuaZhuangBei(Panel_JianZhu& panel, std::string_view gSort) {
    const bool isMount = gSort == GoodsSort::马匹;
    const auto offer = [&panel, isMount](const Ref<Goods>& gObj) {
        const std::string name = GoodsManager::GetGoodsShowName(*gObj);
        panel.Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao({
            .title = isMount ? "腐化坐骑" : "腐化装备",
            .picture = "Img_JianZhu/祭坛",
            .text = isMount ? Str("当前坐骑：", name, "\n当前血量：", Blue(gObj->GZhuangBeiMsg->GFuJiaShuXing->HXue))
                            : Str("当前装备：", name, "\n提示：",
                                  Rust("装备腐化后攻、防、血、蓝、盾属性将在", Red("15%"),
                                       "到25%之间随机，请谨慎操作！！！")),
            .button = "开始腐化",
            .work =
                [=](int) {
                    return isMount ? GoodsManager::FuHuaZuoQi(gObj->GId) : GoodsManager::FuHuaZhuangBei(gObj->GId);
                },
            .done =
                [&panel](const Action& work) {
                    AudioManager::PlayYinXiao(YinXiao::打造);
                    panel.OpenMessageForm_duan(work.gained->text);
                },
        });
    };
    panel.Open<Panel_GoodsSelect>().LoadGoodsSelect(
        GoodsManager::GetFuHuaList(gSort), offer, true,
        {.none = Str("包裹里没有能腐化的", isMount ? "坐骑" : gSort, "\n用着的、锁定的、腐化过的不算")});
}

void DoFuHuaZuoQi(Panel_JianZhu& panel) { DoFuHuaZhuangBei(panel, GoodsSort::马匹); }
void FuHuaShiPin(Panel_JianZhu& panel) { DoFuHuaZhuangBei(panel, GoodsSort::饰品); }
void FuHuaFangJu(Panel_JianZhu& panel) { DoFuHuaZhuangBei(panel, GoodsSort::防具); }
void FuHuaWuQi(Panel_JianZhu& panel) { DoFuHuaZhuangBei(panel, GoodsSort::武器); }

enum Where { kAnywhere, kInPeace, kOutside };  // where a building offers it

// least: the level of a building of the legion's base, of this one or of the one that is named.
constexpr struct {
    std::string_view building, key, label, color, picture;
    void (*act)(Panel_JianZhu& panel);
    int least = 0;
    std::string_view of = {};
    Where where = kAnywhere;
} kMenu[] = {
    {JianZhu::聚义厅, "售卖", "售 卖", kBlue, "Img_Service/售卖", ShouMai, 3},
    {JianZhu::聚义厅, "派遣", "派 遣", kBlue, "Img_Service/派遣", PaiQian, 1},
    {JianZhu::聚义厅, "木桩", "木 桩", kBlue, "Portrait/机械16074", MuZhuang},
    {JianZhu::战备大厅, "职业技能", "职业技能", kBrown, "Img_Service/职业技能", XueXiJiNeng},
    {JianZhu::战备大厅, "职业勋章", "职业勋章", kBrown, "Img_Service/职业勋章", ZhiYeXunZhang},
    {JianZhu::战备大厅, "捐献物资", "捐献物资", kBrown, "Img_Service/捐献物资", JuanXian},
    {JianZhu::战备大厅, "势力兑换", "势力兑换", kBrown, "Img_Service/势力兑换", DuiHuan},
    {JianZhu::军政大厅, "血脉试炼", "血脉试炼", "#930093", "Img_Service/血脉试炼", ShiLian},
    {JianZhu::法师塔, "主城传送", "主城传送", kBlue, "Img_Skill/传送门", ChuanSong},
    {JianZhu::法师塔, "学习阵法", "学习阵法", kBlue, "Img_Service/学习阵法", XueXiZhenFa},
    {JianZhu::法师塔, "凝练阵法", "凝练阵法", "#6F00D2", "Img_Service/凝练阵法", NingLianZhenFa},
    {JianZhu::法师塔, "迷失幻境", "迷失幻境", "#CE0000", "Img_Service/迷失幻境", MiShi},
    {JianZhu::旅店, "售卖", "售 卖", kBlue, "Img_Service/售卖", ShouMai},
    {JianZhu::旅店, "住宿", "住 宿", kBlue, "Img_Service/住宿", ZhuSu},
    {JianZhu::旅店, "雇佣", "雇 佣", kBlue, "Img_Service/雇佣", GuYong},
    {JianZhu::旅店, "绑定炉石", "绑定炉石", kBlue, "Img_Service/绑定炉石", BangDingLuShi},
    {JianZhu::旅店, "绑定宠物", "绑定宠物", kBrown, "Img_Service/绑定宠物", BangDingChongWu},
    {JianZhu::镇长大厅, "提交悬赏", "提交悬赏", kBlue, "Img_Service/悬赏", TiJiaoXuanShang},
    {JianZhu::工匠大厅, "变更专业", "变更专业", kBrown, "Img_Service/变更专业", XueXiZhuanYe},
    {JianZhu::工匠大厅, "购买杂物", "购买杂物", kBrown, "Img_Service/杂物", GouMaiZaWu},
    {JianZhu::工匠大厅, "制造物品", "制造物品", kBrown, "Img_Service/制造物品", ZhiZaoWuPin},
    {JianZhu::工匠大厅, "附魔", "附 魔", kBrown, "Img_Service/附魔", FuMo},
    {JianZhu::铁匠铺, "购买装备", "购买装备", kBlue, "Img_Service/购买装备", GouMaiZhuangBei},
    {JianZhu::铁匠铺, "制造装备", "制造装备", kBlue, "Img_Service/制造装备", ZhiZaoZhuangBei},
    {JianZhu::铁匠铺, "装备改造", "装备改造", kBlue, "Img_Service/装备改造", GaiZao},
    {JianZhu::铁匠铺, "镶嵌宝石", "镶嵌宝石", kBlue, "Img_Service/镶嵌宝石", XiangQianBaoShi},
    {JianZhu::铁匠铺, "合成宝石", "合成宝石", kBlue, "Img_Service/合成宝石", HeChengBaoShi},
    {JianZhu::银行, "物品存取", "物品存取", kBlue, "Img_Service/仓库", WuPinCunQu},
    {JianZhu::银行, "军团物品存取", "军团物品", kBlue, "Img_Service/军团", JunTuanCunQu, 1, JianZhu::军团仓库},
    {JianZhu::银行, "宝石存取", "宝石存取", kBlue, "Img_Service/宝石存取", BaoShiCunQu},
    {JianZhu::银行, "扩展栏位", "扩展栏位", kRust, "Img_Service/扩展栏位", KuoZhanLanWei},
    {JianZhu::军团仓库, "物品存取", "银行物品", kBlue, "Img_Service/仓库", WuPinCunQu},
    {JianZhu::军团仓库, "军团物品存取", "军团物品", kBlue, "Img_Service/军团", JunTuanCunQu},
    {JianZhu::军团仓库, "宝石存取", "宝石存取", kBlue, "Img_Service/宝石存取", BaoShiCunQu},
    {JianZhu::军团仓库, "扩展栏位", "扩展栏位", kRust, "Img_Service/扩展栏位", KuoZhanLanWei},
    {JianZhu::军团实验室, "升级血瓶", "升级血瓶", kBlue, "Img_Service/升级血瓶", ShengJiXuePing, 1},
    {JianZhu::教堂, "学习语言", "学习语言", kBrown, "Img_Service/语言", XueXiYuYan},
    {JianZhu::教堂, "学习配方", "学习配方", kBrown, "Img_Service/学习配方", XueXiPeiFang},
    {JianZhu::教堂, "虔诚忏悔", "虔诚忏悔", kBrown, "Img_Service/忏悔", ChanHui},
    {JianZhu::军团监狱, "进入监狱", "进 入", kBlue, "Img_Service/监狱", JinRuJianYu},
    {JianZhu::军团祭坛, "腐化坐骑", "腐化坐骑", kBlue, "Img_Service/腐化坐骑", DoFuHuaZuoQi, 1},
    {JianZhu::军团祭坛, "腐化饰品", "腐化饰品", kBlue, "Img_Service/腐化饰品", FuHuaShiPin, 2},
    {JianZhu::军团祭坛, "腐化防具", "腐化防具", kBlue, "Img_Service/腐化防具", FuHuaFangJu, 3},
    {JianZhu::军团祭坛, "腐化武器", "腐化武器", kBlue, "Img_Service/腐化武器", FuHuaWuQi, 4},
    {JianZhu::树屋, "收刀坪返回", "返回主城", kBlue, "Img_Skill/传送门", ReturnFromPeace, 0, {}, kInPeace},
    {JianZhu::树屋, kPeaceful, kPeaceful, kBlue, "Img_Service/世界地图", GoToPeace, 0, {}, kOutside},
    {JianZhu::树屋, "主城传送", "主城传送", kBlue, "Img_Skill/传送门", ChuanSong},
    {JianZhu::树屋, "转换月布", "转换月布", kRust, "Img_Service/转换月布", XiYueBu},
    {JianZhu::佣兵舍屋, "住宿", "住 宿", kBlue, "Img_Service/住宿", ZhuSu, 1},
    {JianZhu::军团铁匠铺, "词缀管理", "词缀管理", kBlue, "Img_Service/词缀管理", CiZhuiGuanLi, 1},
    {JianZhu::军团铁匠铺, "工艺改良", "工艺改良", kBlue, "Img_Service/工艺改良", GongYiGaiLiang, 1},
    {JianZhu::军团铁匠铺, "属性改造", "属性改造", kBlue, "Img_Service/属性改造", ChongZhiShuXing, 1},
};

}  // namespace

std::vector<JianZhuMenu> JianZhuMenu::Of(Panel_JianZhu& panel) {
    const Where here = MapHere() == kPeaceful ? kInPeace : kOutside;
    std::vector<JianZhuMenu> menu;
    const auto own = JunTuanZhuDiManager::GetJianZhuModelByJName(panel.Name());
    if (own && own->JLevel < own->JLevel_max)
        menu.push_back({"升级军团建筑", Blue("升级建筑"), "Img_Service/升级", [&panel] {
                            panel.Open<Panel_JunTuanJianZhuShengJi>().LoadJunTuanJianZhuShengJi(panel.Name());
                        }});
    for (const auto& row : kMenu)
        if (row.building == panel.Name() && (row.where == kAnywhere || row.where == here) &&
            JunTuanZhuDiManager::GetJianZhuLevel(row.of.empty() ? row.building : row.of) >= row.least)
            menu.push_back({std::string(row.key), Tinted(row.color, row.label), std::string(row.picture),
                            [&panel, act = row.act] { act(panel); }});
    return menu;
}
