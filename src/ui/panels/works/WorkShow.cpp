#include "ui/panels/works/WorkShow.h"

#include <sstream>

#include "catalogues/Map_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapLuJing.h"
#include "model/Goods.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

std::string WorkShow::GetFacePath(std::string_view npcImgNo) {
    return npcImgNo.find('/') == npcImgNo.npos ? Str("Hero_Face/", npcImgNo) : std::string(npcImgNo);
}

void WorkShow::ShowSpeaker(Image& image, const std::string& path) {
    image.SetPicture(path);
    image.GetObject().SetScale(path.starts_with("Img_") ? 0.6f : 1);
}

std::string WorkShow::GetPlaceLines(std::string_view quYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    return Str("\n位置：", Tinted("#003E3E", region->QName), "\n势力：", Rust(region->QShiLi));
}

std::string WorkShow::GetFaceOfGiver(const Work& work) {
    if (work.WFromQuYu.empty() || work.WFromNPC.empty()) return "Img_JianZhu/告示";
    const std::string face = MapManager::GetNpcImgNoByNPCNameAndQuYuName(work.WFromQuYu, work.WFromNPC);
    return face.empty() ? "" : GetFacePath(face);
}

List<Ref<Goods>> WorkShow::GetYunSongGoods(const Work& work) {
    List<Ref<Goods>> goods;
    if (work.WType != WorkType::运送) return goods;
    for (const auto& need : work.WList_Goods)
        goods.push_back(GoodsManager::CreateGoodsObjByWork(need->XGName, need->XGImgNo, need->XGCount_need));
    return goods;
}

std::string WorkShow::DingWei(const Work& work, std::string& region) {
    const std::string regions = WorkManager::GetWorkDingWei(work);
    const auto list = MyTool::GetStringListByStr(regions);
    region = list.empty() ? regions : std::string(list[0]);
    const Text& here = currCunDang.currUserObj->UQuYuName;
    if (region.empty()) return "当前任务无法定位！";
    if (region == here) return "当前已经是目标区域！";
    MapManager::SetLuJing(MapManager::GetLuJingListByQuYu(here, region));
    return MapManager::HasLuJing() ? "" : "找不到合适的路径！";
}

bool WorkShow::CanFangQi(const Work& work) {
    return work.WSort != WorkSort::主线 && !work.WSort.starts_with("守护_") && !work.WSort.starts_with("分身_");
}

void WorkShow::FangQi(BaseMonoBehaviour& panel, const Ref<Work>& work, std::function<void()> then) {
    std::string price;
    if (const int fame = WorkManager::GetShengWangOfFangQi(*work); fame > 0)
        price += Str("\n", Red("声望 - ", fame), "（", work->WFromShiLi, "）");
    if (!work->WFromNPC.empty())
        price += Str("\n", Red("好感 - ", WorkManager::kQinMiDuOfFangQi), "（", work->WFromNPC, "）");
    panel.OpenSureForm(Str("确定要放弃任务《", WorkManager::GetWorkShowName(*work), "》吗？", price),
                       [id = work->Id, then = std::move(then)](bool yes) {
                           if (!yes) return;
                           AudioManager::PlayYinXiao(YinXiao::失败);
                           WorkManager::FangQiWork(id);
                           then();
                       });
}

std::vector<WorkShow::JiangLi> WorkShow::GetJiangLiList(const Work& work) {
    std::vector<JiangLi> list;
    if (!work.WJiangLiObj) return list;
    const JiangLiModel& reward = *work.WJiangLiObj;
    const auto add = [&](const std::string& picture, const std::string& name, int count) {
        if (count > 0) list.push_back({picture, name, count});
    };
    add("Img_Goods/金币", "金币", reward.JMoney);
    if (!work.WFromShiLi.empty()) {
        add("Img_Service/声望", "声望", reward.JShengWang);
        add("Img_Goods/忠诚", "忠诚点", reward.JZhongChengDian);
    }
    add("Img_Goods/经验", "经验", reward.JJingYan_Hero);
    for (const auto& goods : reward.WGoods)
        if (goods) add(one_goodsshow_prefab::GetPicture(*goods), GoodsManager::GetGoodsShowName(*goods), goods->GCount);
    if (const auto hero = reward.SuiCongNo.empty() ? nullptr : HeroManager::CreateHeroObjByHeroNo(reward.SuiCongNo, 1))
        add("Portrait/" + hero->HImg_face, hero->HName, 1);
    return list;
}

WorkShow::Sheet WorkShow::GetSheet(const Work& work) {
    Sheet sheet;
    std::string* part = &sheet.title;
    const std::pair<std::string_view, std::string*> beginnings[] = {
        {"任务位置：", &sheet.head},   {"任务描述：", &sheet.desc}, {"要求", &sheet.needs},
        {"任务奖励：", &sheet.reward}, {"后续任务：", &sheet.rest}, {"放弃此任务", &sheet.rest}};
    std::istringstream text(WorkManager::GetWorkShowMsg(work));
    for (std::string line; std::getline(text, line);) {
        for (const auto& [beginning, its] : beginnings)
            if (line.starts_with(beginning) || line.find(Str(">", beginning)) != std::string::npos) part = its;
        *part += part->empty() ? line : "\n" + line;
    }
    return sheet;
}
