#include "ui/panels/market/Panel_JunTuanChuanSong.h"

#include "core/AudioManager.h"
#include "core/Tints.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "model/JunTuanZhuDi.h"
#include "ui/panels/buildings/Panel_JunTuanJianZhuShengJi.h"
#include "ui/panels/map/Panel_Map_quyu.h"

namespace {

const Register<Panel_JunTuanChuanSong> registered;

std::string Place(std::string_view quYuName) { return Str(Navy(MapManager::MapOf(quYuName)), "_", Rust(quYuName)); }

}  // namespace

void Panel_JunTuanChuanSong::LoadJunTuanChuanSong() {
    XiaoHuiAllChildObj_fromPool(*tran_content);
    const auto& built = currCunDang.currJunTuanZhuDi->JChuanSongQuYuList;
    const int most = JunTuanZhuDiManager::GetChuanSongZhenMax();
    text_none->SetText(most > 0 ? "" : "军团传送阵每升2级，可以在野外建立一座传送阵");
    for (int i = 0; i < most; ++i) {
        const Text region = i < int(built.size()) ? built[size_t(i)] : Text();
        const bool isBuilt = !region.empty();
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_chuansongzhen_prefab", *tran_content);
        cell.Get<Image>("Image_fengjing").SetPicture("Img_Background/" + (isBuilt ? region : MapManager::Here()));
        cell.Child("Image_fengjing").SetAlpha(isBuilt ? 1 : 0.35f);
        cell.Get<Image>("Image_zhen").SetPicture(isBuilt ? "places/body/portal" : "market/plot");
        cell.Get<Label>("comText").SetText(isBuilt ? Str("状态：", Green("运行中"), "\n区域：", Place(region))
                                                   : "状态：未创建");
        cell.Get<Label>("comButton/Text").SetText(isBuilt ? Red("废 弃") : Blue("创 建"));
        MyOnClick(cell.Child("comButton"), [=, this] { isBuilt ? FeiQi(region) : ChuangJian(); });
    }
}

void Panel_JunTuanChuanSong::FeiQi(const Text& quYuName) {
    Ask(Str("确定要", Red("废弃位于", Place(quYuName), "的传送阵"), "吗？"), [=, this] {
        JunTuanZhuDiManager::DelChuanSongZhen(quYuName);
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("删除传送阵成功！", kDone);
    });
}

void Panel_JunTuanChuanSong::ChuangJian() {
    const auto choose = [this](const std::string& quYuName) {
        const std::string refusal = JunTuanZhuDiManager::CheckChuanSongZhen(quYuName);
        if (!refusal.empty()) return OpenWaringForm(refusal);
        Open<Panel_JunTuanJianZhuShengJi>().LoadCaiLiaoTiJiao({
            .title = "军团建筑升级",
            .picture = "Img_JianZhu/传送阵",
            .text = "目标区域：" + Place(quYuName),
            .button = "开始升级",
            .work = [quYuName](int) { return JunTuanZhuDiManager::JianChuanSongZhen(quYuName); },
            .done =
                [this](const Action&) {
                    AudioManager::PlayYinXiao(YinXiao::打造);
                    OpenWaringForm("创建传送阵成功！", kDone);
                },
        });
    };
    Open<Panel_Map_quyu>().LoadMapQuYu(MapManager::MapHere(), choose, true);
}
