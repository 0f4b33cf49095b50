// What a run adds to its heroes, and a gathering point to its enemies.
#include "battle/Fire.h"
#include "core/MyTool.h"
#include "model/FireModel.h"
#include "model/GuaiWu.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

namespace {

struct JiaCheng {
    std::string_view name;
    int HShuXing::*field;
};
constexpr JiaCheng kJiaCheng[] = {{"暴击加成", &HShuXing::HBaoJi},         {"火抗加成", &HShuXing::HFang_huo},
                                  {"血量恢复加成", &HShuXing::HXue_add},   {"护甲加成", &HShuXing::HHuJia},
                                  {"闪避加成", &HShuXing::HShanBi},        {"反伤加成", &HShuXing::HFanShang},
                                  {"暗抗加成", &HShuXing::HFang_an},       {"自然抗加成", &HShuXing::HFang_ziran},
                                  {"冰抗加成", &HShuXing::HFang_bing},     {"蓝量恢复加成", &HShuXing::HLan_add},
                                  {"法穿加成", &HShuXing::HFaChuan},       {"反击加成", &HShuXing::HFanJi},
                                  {"追击加成", &HShuXing::HZhuiJi},        {"护盾加成", &HShuXing::HDun},
                                  {"伤害加成", &HShuXing::HGong_wu},       {"伤害加成", &HShuXing::HGong_ziran},
                                  {"伤害加成", &HShuXing::HGong_huo},      {"伤害加成", &HShuXing::HGong_bing},
                                  {"伤害加成", &HShuXing::HGong_ao},       {"伤害加成", &HShuXing::HGong_an},
                                  {"伤害加成", &HShuXing::HGong_shensheng}};

}  // namespace

void Fire::YingYongQuanJuJiaCheng(FireModel& unit) {
    if (run.TGuanQiaObj->GType == GuanQiaType::PK) return;
    for (const auto& bonus : run.TJiaChengList) {
        for (const auto& [name, field] : kJiaCheng)
            if (bonus->JName == name) (*unit.HObj->HShuXingObj_EWai).*field += bonus->JValue;
        if (bonus->JName == "护盾加成") unit.HDun_curr += bonus->JValue;
    }
}

void Fire::ChuLiYaPoZengFu(GuanQiaRecordModel& wave) {
    const Text* strength = FuBen("压迫增幅");
    if (run.TGuanQiaObj->GType != GuanQiaType::聚集点 || !strength) return;
    const int percent = MyTool::TryConvertToInt(*strength);
    const int extra = percent / 100 + (percent % 100 >= Roll() ? 1 : 0);
    const auto common = wave.RGuaiWuFenBuList.Find(&HeroFenBuModel::HGuaiWuType, GuaiWu::普通);
    if (extra >= 1 && common) common->HCount += extra;
}

void Fire::ChuLiWeiJiZengFu(HeroFenBuModel& spawn) {
    if (run.TGuanQiaObj->GType != GuanQiaType::聚集点 || !FuBen("危机增幅")) return;
    if (FuBenValue("危机增幅") > float(Roll())) ++spawn.HPinZhi;
}
