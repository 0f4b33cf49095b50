// What goods of the bag do in the region where the party stands.
#include <algorithm>

#include "core/AudioManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCunChu.h"
#include "game/player/ChengJiuManager.h"
#include "game/world/MapJuJiDian.h"
#include "model/Goods.h"
#include "model/Map.h"
#include "ui/panels/caiji/Panel_ZiYuanCaiJi.h"
#include "ui/panels/main/Panel_Main.h"

void Panel_Main::DoKaiBaoXiang(const std::string& gId, int gCount) {
    const auto chests = GoodsManager::GetGoodsObjById(gId);
    if (!chests) return OpenWaringForm("要开启的宝箱不存在");
    const auto target = New<QuYuMuBiao>({
        .Id = MyTool::CreateGuid(),
        .MQuYuName = currQuYu->QName,
        .MType = MuBiaoType::宝箱,
        .MName = chests->GName_base,
        .MImg_path = "Img_Goods/" + chests->GObj_base->GImg_No,
        .MNanDu = 1,
        .MDesc = "",
    });
    Open<Panel_ZiYuanCaiJi>().LoadZiYuanCaiJi(target, {}, gId, std::min(gCount, chests->GCount));
}

void Panel_Main::UsingShenYuanHaoJiao(const std::string& gId) {
    Ask(Str("确定要", Red("吹响深渊号角"), "吗？"), [this, gId] {
        constexpr int kHighest = 4;  // no horn of a higher quality calls anybody
        if (currQuYu->QCityLevel >= 1) return OpenWaringForm("不能在此处使用深渊号角！");
        const auto horn = GoodsManager::GetGoodsObjById(gId);
        if (!horn) return OpenWaringForm("物品对象不存在");
        if (horn->GPinZhi > kHighest) return OpenWaringForm("当前物品品阶过高");
        const auto target = MapManager::TryCreateMuBiaoByShenYuanHaoJiao(horn->GPinZhi, "");
        if (!target) return OpenWaringForm("创建目标对象失败！");
        Do(MapManager::ChuiShenYuanHaoJiao(horn, target), [this] {
            ChengJiuManager::AddChengJiuOne(21, "累计吹响深渊号角", 1, true);
            AudioManager::PlayYinXiao(YinXiao::号角);
            OpenWaringForm("一个危险的目标出现了！", kDone);
            ReloadQuYu();
        });
    });
}

void Panel_Main::DoUseFanMaiJiQiRen(const Ref<Goods>& gObj_curr) {
    constexpr const char* kName = "贩卖机器人";
    if (currQuYu->QCityLevel >= 1) return OpenWaringForm("不能在城镇中使用！");
    if (list_mubiao_linshi.Contains(&QuYuMuBiao::MName, kName)) return OpenWaringForm(Str("已存在", kName));
    const auto robot = New<QuYuMuBiao>({.Id = MyTool::CreateGuid(),
                                        .MQuYuName = currQuYu->QName,
                                        .MType = MuBiaoType::NPC,
                                        .MName = kName,
                                        .MImg_path = "Hero_Face/机械6889"});
    Do({.pieces = {{gObj_curr->GId, 1}}, .act = [=, this] { list_mubiao_linshi.push_back(robot); }},
       [] { AudioManager::PlayYinXiao(YinXiao::机械); });
}
