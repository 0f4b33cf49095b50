#include "ui/panels/workshops/Panel_ZhuangBeiShuXingChongZhi_TiaoJian.h"

#include "core/Tints.h"
#include "game/goods/GoodsShuaXin.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"

const Register<Panel_ZhuangBeiShuXingChongZhi_TiaoJian> registered;

constexpr const char* kNone = "未选择";

void Panel_ZhuangBeiShuXingChongZhi_TiaoJian::OnCreate() {
    for (TiaoJian& each : list_tiaojian) MyOnClick(*each.btn_value, [this, &each] { SetValue(each); });
}

void Panel_ZhuangBeiShuXingChongZhi_TiaoJian::LoadZhuangBeiShuXingChongZhi_TiaoJian(const Ref<Goods>& gObj,
                                                                                    const Text& shuxingName) {
    gObj_zhuangbei = gObj;
    shuxingName_old = shuxingName;
    list_canget = GoodsManager::GetCanGetShuXingList(*gObj);
    log.clear();
    List<Text> choices = {kNone};
    choices.insert(choices.end(), list_canget.begin(), list_canget.end());
    for (TiaoJian& each : list_tiaojian)
        each.drop_name->LoadDropdownList(choices, [this](const std::string&) { Load(); });
    Load();
}

void Panel_ZhuangBeiShuXingChongZhi_TiaoJian::Load() {
    for (TiaoJian& each : list_tiaojian) each.text_value->SetText(Str("至少 ", Blue(each.val_min)));
    const int value = *GoodsManager::GetZhuangBeiShuDingDicList(*gObj_zhuangbei).Find(shuxingName_old);
    text_msg->setCurrTextShow(Str("当前装备属性：", Brown(shuxingName_old), "[", Blue(value), "]\n当前拥有",
                                  Purple("烈焰魔石"), " × ",
                                  Blue(GoodsManager::GetShuaXinPrice(*gObj_zhuangbei, 1).GetCosts().back().held), log));
    btn_shuaxin10->LoadAction(GetPrice(10), [this] { DoShuaXin(10); });
    btn_shuaxin50->LoadAction(GetPrice(50), [this] { DoShuaXin(50); });
}

void Panel_ZhuangBeiShuXingChongZhi_TiaoJian::SetValue(TiaoJian& tiaoJian) {
    constexpr int kMost = 999;
    OpenCountSetForm(
        1, kMost,
        [this, &tiaoJian](int count) {
            tiaoJian.val_min = count;
            Load();
        },
        tiaoJian.val_min);
}

Action Panel_ZhuangBeiShuXingChongZhi_TiaoJian::GetPrice(int count) {
    TiaoJian& first = list_tiaojian[0];
    Action price = GoodsManager::GetShuaXinPrice(*gObj_zhuangbei, count);
    if (first.drop_name->GetCurrDropdownValue() == kNone) price.refusal = [] { return "还没指定属性"; };
    else if (first.val_min < 1) price.refusal = [] { return "还没指定最低属性值"; };
    return price;
}

void Panel_ZhuangBeiShuXingChongZhi_TiaoJian::DoShuaXin(int totCount) {
    constexpr const char* kFound[] = {"达成主要属性", "达成次要属性", "目标达成"};
    if (const std::string refusal = GetPrice(totCount).GetRefusal(); !refusal.empty()) {
        log = Str("\n", Tinted("#AE0000", refusal));
        return Load();
    }
    const auto shuaXin = New<ShuaXin>(
        {.gId = gObj_zhuangbei->GId, .name = shuxingName_old, .candidates = list_canget, .most = totCount});
    for (TiaoJian& each : list_tiaojian)
        shuaXin->wanted.push_back({each.drop_name->GetCurrDropdownValue(), each.val_min});
    Do(GoodsManager::ShuaXinShuXing(shuaXin), [=, this] {
        log.clear();
        for (int i = 0; const auto& [name, value] : shuaXin->rolled)
            log += Str("\n第", Blue(++i), "次刷新，获得属性", Brown(name), "[", Blue(value), "]");
        if (shuaXin->found >= 0) log += Str("，", Green(kFound[shuaXin->found]));
        shuxingName_old = shuaXin->rolled.back().name;
        AudioManager::PlayYinXiao(YinXiao::打造);
        Load();
    });
}
