// What people do for everybody, again and again: they sell, and take what nobody else wants.
#include <algorithm>

#include "catalogues/QuYuTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsFuWu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsZhuangBei.h"
#include "game/heroes/HeroBuild.h"
#include "game/player/UserGuide.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/panels/captives/Panel_PeiYangZuoQi.h"
#include "ui/panels/captives/Panel_XueXiQiShu.h"
#include "ui/panels/goods/Panel_GoodsJiaoHuan.h"
#include "ui/panels/guaji/Panel_FuHuaXianJi.h"
#include "ui/panels/heroes/Panel_HeroMsg.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/market/Panel_JuanZengWuZi.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan.h"
#include "ui/panels/market/Panel_ShiLiDuiHuan_ZhuangBei.h"
#include "ui/panels/market/Panel_ShiWuDuiHuan.h"
#include "ui/panels/works/Panel_WorksForNPC.h"
#include "ui/panels/works/WorkShow.h"
#include "ui/panels/workshops/Panel_DuBoZhuangBei.h"

namespace {

void Trade(Panel_Main& main, const List<Ref<Goods>>& stock, int beiLv, const std::string& npcNo) {
    main.Open<Panel_GoodsJiaoHuan>().LoadGoodsJiaoHuan("物品交易", stock, WorkShow::GetSpeakerPath(npcNo), beiLv);
}

// --- Merchants ---

void SellMounts(Panel_Main& main, const Text& kind, int price, const std::string& npcNo) {
    constexpr int kMounts = 5;
    List<Ref<Goods>> mounts;
    for (int i = 0; i < kMounts; ++i)
        mounts.push_back(GoodsManager::CreateZhuangBeiByTiaoJian(kind, {.gPinZhi = MyTool::RollDianOne(1, 2)}));
    Trade(main, mounts, price, npcNo);
}

void LoadMaShangNPC(Panel_Main& main, const ServiceRow& person, const std::string& npcNo) {
    main.Open<Panel_WorksForNPC>().LoadMenuForNPC(
        std::string(person.name), npcNo,
        {{"学习骑术", Blue("学习骑术")}, {"购买坐骑", Brown("购买坐骑")}, {"培养坐骑", Indigo("培养坐骑")}},
        [&main, &person, npcNo](const std::string& chosen) {
            if (chosen == "学习骑术") main.Open<Panel_XueXiQiShu>().LoadXueXiQiShu(std::string(person.goods));
            if (chosen == "购买坐骑") SellMounts(main, person.goods, person.price, npcNo);
            if (chosen == "培养坐骑") main.Open<Panel_PeiYangZuoQi>().LoadPeiYangZuoQi();
        });
}

void SellGoods(Panel_Main& main, const ServiceRow& person, const std::string& npcNo) {
    constexpr int kStack = 999;
    List<Ref<Goods>> stock;
    for (const Text& name : MyTool::GetStringListByStr(person.goods))
        stock.push_back(GoodsManager::CreateGoodsObjByGNameBase(name, kStack));
    Trade(main, stock, person.price, npcNo);
}

// --- Exchanges ---

void GetCompanion(Panel_Main& main, const Action& deal, const FuWuDuiHuan& exchange) {
    const auto& [name, count] = *deal.goods.begin();
    main.AskAndDo(
        Str("确定要", Red("花费", Blue(count), "个"), GoodsManager::GetGoodsShowName_ByBaseName(name), "兑换《",
            Purple(exchange.target), "》吗？"),
        deal, [&main] {
            AudioManager::PlayYinXiao(YinXiao::组队);
            main.Open<Panel_HeroMsg>().LoadHeroMsg(HeroManager::GetHeroObjByHId(currCunDang.list_HeroSave.back()->HId));
        });
}

void GetGoods(Panel_Main& main, const Text& goods, const FuWuDuiHuan& exchange) {
    const int held = GoodsManager::GetStack(goods)->GCount;
    main.OpenCountSetForm(
        1, held / exchange.price,
        [&main, &exchange, goods](int count) {
            const Action deal = GoodsManager::DuiHuanFuWu(goods, exchange, count);
            main.Do(deal, [&main, deal, count] {
                AudioManager::PlayYinXiao(YinXiao::胜利欢呼);
                main.OpenWaringForm(
                    Str("获得", GoodsManager::GetGoodsShowName(*deal.gained->goods[0]), " × ", Blue(count)));
            });
        },
        1);
}

void OpenExchanges(Panel_Main& main, const ServiceRow& person, const std::string& npcNo) {
    const auto exchanges = GoodsManager::GetFuWuDuiHuanList(person.service);
    const bool isForChips = person.service == "收芯片";
    OrderedMap<std::string> menu;
    for (const auto& each : exchanges)
        menu[each.target] = Brown(isForChips ? Str("我想兑换《", each.target, "》")
                                             : Str("兑换", each.target, "（", each.price, "比1）"));
    main.Open<Panel_WorksForNPC>().LoadMenuForNPC(
        std::string(person.name), npcNo, menu,
        [&main, &person, exchanges](const std::string& chosen) {
            const FuWuDuiHuan& exchange = *std::ranges::find(exchanges, chosen, &FuWuDuiHuan::target);
            const Action one = GoodsManager::DuiHuanFuWu(person.goods, exchange, 1);
            if (main.Refuses(one)) return;
            if (exchange.guaiwuType < 0) GetGoods(main, person.goods, exchange);
            else GetCompanion(main, one, exchange);
        },
        Panel_WorksForNPC::kStayOpen);
}

void TakeGoodsForGoods(Panel_Main& main, const ServiceRow& person, const std::string&) {
    main.Open<Panel_ShiLiDuiHuan_otherJiangLi>().LoadShiLiDuiHuan(std::string(person.shop));
}

// --- Quartermasters ---

void OpenNpcForShiLiJunXuGuan(Panel_Main& main, const ServiceRow& person, const std::string& npcNo) {
    main.Open<Panel_WorksForNPC>().LoadMenuForNPC(
        std::string(person.name), npcNo,
        {{"捐献物资", Rust("捐献物资")}, {"势力兑换", Blue("势力兑换")}, {"装备兑换", Indigo("装备兑换")}},
        [&main, faction = std::string(person.shop)](const std::string& chosen) {
            if (chosen == "捐献物资") main.Open<Panel_JuanZengWuZi>().LoadJuanZengWuZi(faction);
            else if (chosen == "势力兑换") main.Open<Panel_ShiLiDuiHuan>().LoadShiLiDuiHuan(faction);
            else main.Open<Panel_ShiLiDuiHuan_ZhuangBei>().LoadShiLiDuiHuanZhuangBei(faction);
        },
        Panel_WorksForNPC::kStayOpen);
}

// The bank speaks of what lies under its vaults to friends alone.
void OpenShenYuan(Panel_Main& main, const ServiceRow& person, const std::string& npcNo) {
    constexpr int kFriend = 3000;
    constexpr const char *kBank = "金鳞号", *kJuanZeng = "势力捐赠", *kXianJi = "深渊献祭";
    OrderedMap<std::string> menu = {{kJuanZeng, Brown(kJuanZeng)}};
    if (ShiLiManager::GetShiLiShengWangBySName(kBank) >= kFriend) menu[kXianJi] = Tinted("#AE0000", kXianJi);
    main.Open<Panel_WorksForNPC>().LoadMenuForNPC(std::string(person.name), npcNo, menu,
                                                  [&main](const std::string& chosen) {
                                                      if (chosen == kXianJi)
                                                          main.Open<Panel_FuHuaXianJi>().LoadFuHuaXianJi();
                                                      else main.Open<Panel_JuanZengWuZi>().LoadJuanZengWuZi(kBank);
                                                  });
}

void SellUnseen(Panel_Main& main, const ServiceRow&, const std::string& npcNo) {
    main.Open<Panel_DuBoZhuangBei>().LoadDiJingShangRen(npcNo);
}

constexpr struct {
    std::string_view service;
    void (*serve)(Panel_Main& main, const ServiceRow& person, const std::string& npcNo);
} kServices[] = {{"卖坐骑", LoadMaShangNPC},         {"卖货物", SellGoods},     {"赌装备", SellUnseen},
                 {"收礼盒", OpenExchanges},          {"收芯片", OpenExchanges}, {"换货", TakeGoodsForGoods},
                 {"军需", OpenNpcForShiLiJunXuGuan}, {"深渊献祭", OpenShenYuan}};

}  // namespace

void Panel_Main::DoFixNPCGongNengClickEvent(const std::string& npcName, const std::string& npcNo) {
    if (const ServiceRow* person = tables::services.Find(npcName))
        for (const auto& each : kServices)
            if (each.service == person->service) return each.serve(*this, *person, npcNo);
    if (npcNo.find("人型") == std::string::npos) return;
    if (!GoodsManager::GetJunLiangDuiHuanList(MapManager::Here(), npcName).empty())
        return Open<Panel_ShiWuDuiHuan>().LoadShiWuDuiHuan(npcName, npcNo);
    PlayDialogEvent({New<DialogModel>({"右", npcName, npcNo, CreateOneNPCDialogStrBySuiJi()})}, {});
}

std::string Panel_Main::CreateOneNPCDialogStrBySuiJi() {
    static constexpr const char* kTalk[] = {"你好啊冒险者！",
                                            "祝你好运！",
                                            "药品和食物是野外生存的关键",
                                            "手痒？出了镇门就有架打，先挑牌子上写一的",
                                            "听说金币每转一次手，就轻一丁点",
                                            "别问我时辰，我的表中午就不走了",
                                            "税署的人又来了，连我爷爷的小名都写对了",
                                            "走旧朝的路吧，平是平，就是收费",
                                            "晚上有人敲门，先问问他要不要热水",
                                            "地契和欠条我都有，我都不敢拿出来",
                                            "军粮换热饭，两份换一份，不许挑",
                                            "狼人也分好坏，看他排没排班",
                                            "那边的雨是往上落的，伞得倒着打",
                                            "有一座沙丘昨天晚点了，全镇等它",
                                            "你们旅团走得快，帮我看看哪家的锅里有肉",
                                            "鱼人数数的时候千万别插嘴",
                                            "豺狼人挑担子便宜，就是得数数人头",
                                            "雾里有人问你明天下不下雨，你就说不下"};
    auto texts = UserManager::CreateXinShouTiShi();
    for (const char* text : kTalk) texts.push_back(text);
    return MyTool::RollOneFromList(texts);
}
