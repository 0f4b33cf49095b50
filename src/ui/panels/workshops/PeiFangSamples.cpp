#include "ui/panels/workshops/PeiFangSamples.h"

#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsPeiFang.h"
#include "model/Goods.h"

const Ref<Goods>& PeiFangSamples::Get(const PeiFangModel& peiFang) {
    Ref<Goods>& sample = samples[peiFang.PGoodsName];
    const Random::Instead display(Random::Display());
    if (!sample) sample = GoodsManager::CreateGoodsByPeiFang(peiFang);
    return sample;
}

Ref<Goods> PeiFangSamples::GetPlain(const PeiFangModel& peiFang) {
    const auto plain = MyTool::CloneObj(Get(peiFang));
    plain->GZhuangBeiMsg = nullptr;
    return plain;
}

std::string PeiFangSamples::GetShowName(const PeiFangModel& peiFang) {
    const Goods& sample = *Get(peiFang);
    const bool isStandard = sample.GName_base.find("制式") != Text::npos;
    return isStandard ? Str(Tinted(MyTool::GetColorByPinZhi(1), peiFang.PGoodsName))
                      : GoodsManager::GetGoodsShowName(sample);
}
