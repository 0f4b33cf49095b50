#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"

#include "catalogues/PlayerTables.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "model/Goods.h"
#include "model/JunTuanZhuDi.h"
#include "model/Map.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/panels/goods/Panel_GoodsMsg.h"
#include "ui/panels/main/one_mubiao_prefab.h"

const Register<Panel_JunTuanJianZhuShengJi> registered;

void Panel_JunTuanJianZhuShengJi::OnCreate() {
    MyOnClick(*tran_countSet, [this] {
        OpenCountSetForm(
            1, tiJiao.maxCount,
            [this](int count) {
                currCountSet = count;
                LoadPingGuResult();
            },
            currCountSet);
    });
}

void Panel_JunTuanJianZhuShengJi::LoadCaiLiaoTiJiao(const CaiLiaoTiJiao& tiJiao_) {
    tiJiao = tiJiao_;
    currCountSet = 1;
    tran_zhudi->SetActive(false);
    text_title->SetText(tiJiao.title);
    SetImageShow(*img_show, tiJiao.picture);
    tran_countSet->GetObject().SetActive(tiJiao.maxCount > 1);
    LoadPingGuResult();
}

void Panel_JunTuanJianZhuShengJi::LoadPingGuResult() {
    const Action work = tiJiao.work(currCountSet);
    text_showMsg->SetText(tiJiao.text);
    FillList(*tran_content, "Prefabs/Main/one_tijiao_prefab", work.GetCosts(), [this](Object& cell, const Cost& cost) {
        const bool isShort = cost.held < cost.needed;
        const char* color = isShort ? "#AE0000" : "#006000";
        const auto gObj = GoodsManager::CreateGoodsObjByGNameBase(cost.name, int(cost.needed) / currCountSet);
        auto& thing = cell.Get<one_goodsshow_prefab>("one_goodsshow_prefab");
        thing.LoadGoodsShow(gObj);
        MyOnClick(thing.GetObject(), [this, gObj] { OpenGoodsMsg(*this, gObj); });
        cell.Get<Image>("Image_bian").SetTint(MyTool::ChangeColor(color));
        cell.Get<Image>("Image_jieguo").SetPicture(isShort ? "look/dead" : "market/enough");
        cell.Get<Label>("comText").SetText(
            Str(GoodsManager::GetGoodsShowName(*gObj), " × ", Blue(cost.needed), "\n拥有 ", Tinted(color, cost.held)));
    });
    text_countSet->SetText(Str("× ", Blue(currCountSet)));
    btn_shengji->LoadAction(
        work, [this] { TiJiao(); }, tiJiao.button);
}

void Panel_JunTuanJianZhuShengJi::TiJiao() {
    const Action work = tiJiao.work(currCountSet);
    Do(work, [&] {
        Close();
        tiJiao.done(work);
    });
}

// --- The legion's base ---

void Panel_JunTuanJianZhuShengJi::LoadJunTuanJianZhuShengJi(const std::string& jName) {
    const JianZhuModel building = *JunTuanZhuDiManager::GetJianZhuModelByJName(jName);
    LoadCaiLiaoTiJiao({
        .title = "军团建筑升级",
        .picture = "Img_JianZhu/" + building.JImgNo,
        .text = Str("名称：", Tinted("#5B00AE", jName), "\n等级：", Blue("L", building.JLevel), " [max L",
                    Moss(building.JLevel_max), "]", "\n描述：", Brown(building.JDesc)),
        .button = "开始升级",
        .work = [jName](int) { return JunTuanZhuDiManager::ShengJi(jName); },
        .done =
            [this](const Action&) {
                AudioManager::PlayYinXiao(YinXiao::打造);
                OpenWaringForm("升级军团建筑成功！", kDone);
            },
    });
    LoadZhuDi(jName);
}

// All its buildings, each with a stone for every level, golden for those that it has.
void Panel_JunTuanJianZhuShengJi::LoadZhuDi(const std::string& jName) {
    static constexpr struct {
        float y, room;
        size_t count;
    } kStreets[] = {{1060, 345, 4}, {1500, 345, 4}, {1930, 300, 2}};
    const auto stones = [](int from, int to) {
        std::string row;
        for (int i = from; i < to; ++i) row += "◆";
        return row;
    };
    tran_zhudi->SetActive(true);
    tran_zhudi->Get<Image>("Image_changjing").SetPicture("Img_Background/" + MapManager::Here());
    Object& yard = tran_zhudi->Child("Content");
    XiaoHuiAllChildObj_fromPool(yard);
    const auto& buildings = currCunDang.currJunTuanZhuDi->JList_jianzhu;
    size_t i = 0;
    for (const auto& [y, room, count] : kStreets)
        for (size_t place = 0; place < count && i < buildings.size(); ++place, ++i) {
            const JianZhuModel& building = *buildings[i];
            const QuYuMuBiao target{.MType = MuBiaoType::建筑,
                                    .MName = building.JName,
                                    .MImg_path = "Img_JianZhu/" + building.JImgNo,
                                    .MNanDu = building.JLevel,
                                    .MNanDu_jujidian = building.JLevel_max};
            const Vec2 foot = {1944 * (float(place) + 0.5f) / float(count), y};
            auto& cell = CreateGameObj_fromPool("Prefabs/Main/one_mubiao_prefab", yard).Get<one_mubiao_prefab>();
            cell.ShowMark("");
            cell.ShowFuWu("");
            cell.LoadMuBiao(target,
                            Str(building.JName, "\n", Tinted("#E08A1E", stones(0, building.JLevel)),
                                Tinted("#C8B48C", stones(building.JLevel, building.JLevel_max))),
                            foot, one_mubiao_prefab::ScaleFor(target, room));
            if (building.JName != jName) continue;
            Box ring = tran_zhudi->Child("Image_quan").GetBox();
            ring.left = foot.x - ring.width / 2;
            ring.top = y - ring.height / 2;
            tran_zhudi->Child("Image_quan").SetBox(ring);
        }
}
