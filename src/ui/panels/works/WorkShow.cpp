#include "ui/panels/works/WorkShow.h"

#include <algorithm>

#include "catalogues/GuanQiaCatalogue.h"
#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/heroes/HeroBuild.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkTexts.h"
#include "game/works/WorkTiJiao.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapGuaiWu.h"
#include "game/world/MapLuJing.h"
#include "game/world/MapManager.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/GuanQia.h"
#include "model/Hero.h"
#include "model/Hero_base.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/Work.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/map/Panel_Map_Move.h"

namespace {

std::string GetPlaces(std::string_view regions) {
    List<Text> places;
    for (const Text& name : MyTool::GetStringListByStr(regions))
        places.push_back(places.empty() ? MapManager::GetQuYuNameShowWithMap(name) : MapManager::GetQuYuShowName(name));
    return MyTool::JoinStr(places, "、");
}

// As it looks when one meets it: its name may tell nothing of that.
std::string GetPortrait(std::string_view name, std::string_view region) {
    Text face = name;
    std::string_view model;
    if (const MonsterRow* monster = FindMonster(name, region)) {
        face = monster->Face();
        model = monster->Model();
    } else if (const auto enemy = GuanQiaCatalogue::FindEnemyOfFuBen(region, name)) {
        face = GuanQiaCatalogue::FaceOf(*enemy);
        model = enemy->HName_Base;
    }
    if (!face.empty()) return Str("Portrait/", face);
    return Str("Portrait/", Hero_BaseManager::CreateHero_BaseByXiuZheng(model)->HImg_face);
}

}  // namespace

std::string WorkShow::GetFacePath(std::string_view npcImgNo) {
    if (npcImgNo.empty() || npcImgNo.find('/') != npcImgNo.npos) return std::string(npcImgNo);
    return Str("Hero_Face/", npcImgNo);
}

std::string WorkShow::GetSpeakerPath(std::string_view npcImgNo) {
    constexpr std::string_view kBuildings = "Img_JianZhu/";
    if (npcImgNo.starts_with(kBuildings)) return Str("Outside/", npcImgNo.substr(kBuildings.size()));
    return GetFacePath(npcImgNo);
}

std::string WorkShow::GetScenePath(std::string_view quYuName, std::string_view npcName) {
    const Text house = WorkManager::GetHouseOf(quYuName, npcName);
    return PictureWords::rooms.Find(house) ? Str("Inside/", house) : Str("Img_Background/", quYuName);
}

std::string WorkShow::GetPlaceLines(std::string_view quYuName) {
    const auto region = Map_BaseManager::CreateQuYuObjByName(quYuName);
    return Str("\n位置：", Tinted("#003E3E", region->QName), "\n势力：", Rust(region->QShiLi));
}

std::string WorkShow::GetFaceOfGiver(const Work& work) {
    if (work.WFromQuYu.empty() || work.WFromNPC.empty()) return kGaoShi;
    return GetFaceOfGiver(work, "");
}

std::string WorkShow::GetFaceOfGiver(const Work& work, const char* unknown) {
    const std::string face = MapManager::GetNpcImgNoByNPCNameAndQuYuName(work.WFromQuYu, work.WFromNPC);
    if (!face.empty()) return GetFacePath(face);
    // Visitors are known by their faces also while they are away.
    const auto& visitors = tables::visitors.Rows();
    const auto visitor = std::ranges::find(visitors, std::string_view(work.WFromNPC), &VisitorRow::name);
    return visitor == visitors.end() ? unknown : GetFacePath(std::string(visitor->face));
}

void WorkShow::TellJieShou(BaseMonoBehaviour& panel, const Work& work, const std::string& text) {
    if (work.WType != WorkType::运送) return panel.OpenWaringForm(text, panel.kDone);
    List<Ref<Goods>> parcel;
    for (const auto& need : work.WList_Goods)
        parcel.push_back(GoodsManager::CreateGoodsObjByWork(need->XGName, need->XGImgNo, need->XGCount_need));
    panel.PlayGoodsTiaoDong(parcel);
    panel.OpenWaringForm(text, panel.kDone);
}

bool WorkShow::CanFangQi(const Work& work) {
    return work.WSort != WorkSort::主线 && !work.WSort.starts_with("守护_") && !work.WSort.starts_with("分身_");
}

void WorkShow::FangQi(BaseMonoBehaviour& panel, const Ref<Work>& work, std::function<void()> then,
                      const std::string& price) {
    panel.Ask(Str("确定要放弃任务《", WorkManager::GetWorkShowName(*work), "》吗？", price),
              [id = work->Id, then = std::move(then)] {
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
        const std::string faction = ShiLiManager::GetShiLiShowName(work.WFromShiLi);
        add("Img_Goods/饰3", faction + "声望", reward.JShengWang);
        add("Img_Goods/忠诚", faction + "忠诚点", reward.JZhongChengDian);
    }
    add("Img_Goods/经验", "经验", reward.JJingYan_Hero);
    for (const auto& goods : reward.WGoods)
        if (goods) add(one_goodsshow_prefab::GetPicture(*goods), GoodsManager::GetGoodsShowName(*goods), goods->GCount);
    if (const auto hero = reward.SuiCongNo.empty() ? nullptr : HeroManager::CreateHeroObjByHeroNo(reward.SuiCongNo, 1))
        add("Portrait/" + hero->HImg_face, hero->HName, 1);
    return list;
}

namespace {

std::string WhereToGet(const WorkGoods& need) {
    if (need.GetWay == "自行准备") return "";
    return GetPlaces(need.GetQuYu) + WorkManager::GetWhoHas(need);
}

std::string WhereToGet(const WorkSuiCong& need) {
    std::string place = GetPlaces(need.SQuYuName);
    for (const auto& [name, least] : {std::pair("生命", need.SZiZhi_xue_min),
                                      {"法力", need.SZiZhi_lan_min},
                                      {"攻击", need.SZiZhi_gong_min},
                                      {"防御", need.SZiZhi_fang_min}})
        if (least > 0) place += Str("  ", name, "资质不低于", Crimson(least));
    return place;
}

std::string WhereToGo(const WorkHuSong& escort) {
    std::string place = Str("到 ", GetPlaces(escort.HQuYuName));
    if (escort.HXue_YaoQiu > 0) place += Str("，生命不低于", Pink(escort.HXue_YaoQiu, "%"));
    if (escort.HasFailed()) place += Str("\n", Red("[失败] 放弃后可以再接"));
    return place;
}

}  // namespace

bool WorkShow::DingWei(BaseMonoBehaviour& panel, const Work& work, bool isMove) {
    const auto refuse = [&](const std::string& why) {
        panel.OpenWaringForm(why);
        return false;
    };
    const Text region = WorkManager::GetWorkQuYu(work);
    if (region.empty()) return refuse("当前任务无法定位！");
    if (region == MapManager::Here()) return refuse("当前已经是目标区域！");
    panel.Beside<Panel_Map_Move>().Close();  // the sheet may have opened on the march, which led elsewhere
    const std::string refusal = MapManager::DoDingWei(region);
    if (!refusal.empty()) panel.OpenWaringForm(refusal);
    if (isMove) {
        panel.Close();
        panel.Beside<Panel_Main>().DoMove();
        return true;
    }
    if (!refusal.empty()) return false;
    AudioManager::PlayYinXiao(YinXiao::梆子);
    panel.OpenWaringForm("路径成功定位到" + WorkManager::GetWorkDingWei(work), panel.kDone);
    return true;
}

WorkShow::Needs WorkShow::GetNeeds(const Work& work) {
    Needs needs;
    const auto add = [&](const char* title, Need need) {
        needs.title = title;
        needs.list.push_back(std::move(need));
    };
    for (const auto& kill : work.WList_JiSha)
        add("要求击杀：", {GetPortrait(kill->XName, kill->XQuYu), Tinted("#750000", kill->XName),
                           GetPlaces(kill->XQuYu), kill->XCount_done, kill->XCount_need});
    for (const auto& need : work.WList_Goods)
        add("要求提供：",
            {Str("Img_Goods/", need->XGImgNo), Tinted(MyTool::GetColorByPinZhi(need->XGPinJie), need->XGName),
             WhereToGet(*need), WorkManager::GetGoodsCount(*need), need->XGCount_need});
    for (const auto& need : work.WList_SuiCong) {
        const bool isThere = std::ranges::any_of(currCunDang.list_HeroSave,
                                                 [&](const auto& hero) { return WorkManager::IsWanted(*hero, *need); });
        add("要求提供：", {GetPortrait(need->SName, need->SQuYuName),
                           Tinted(MyTool::GetColorByPinZhi(need->SPinJie), need->SName), WhereToGet(*need), isThere});
    }
    for (const auto& talk : work.WList_DuiHua) {
        const std::string_view name = WorkManager::NameOf(talk->NPCName);
        const std::string face = MapManager::GetNpcImgNoByNPCNameAndQuYuName(talk->NPCQuYu, name);
        add("要求对话：", {GetFacePath(face.empty() ? "任务线索" : face), Tinted("#006030", talk->NPCName),
                           GetPlaces(talk->NPCQuYu), talk->IsDuiHua == 1});
    }
    if (const auto& escort = work.WHuSongObj)
        add("要求护送：",
            {GetFacePath(escort->HImg_no), Tinted("#8600FF", escort->HName), WhereToGo(*escort), escort->HIsDone == 1});
    return needs;
}
