#include "ui/panels/main/MainCaiDan.h"

#include "core/CunDang.h"
#include "core/Tints.h"
#include "game/skills/ZhenFaManager.h"
#include "model/User.h"
#include "ui/panels/goods/Panel_BaoGuo.h"
#include "ui/panels/heroes/Panel_HeroList.h"
#include "ui/panels/heroes/Panel_LianXie.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/Panel_ZongHe.h"
#include "ui/panels/relic/Panel_TaiTanZhiXin.h"
#include "ui/panels/settings/Panel_GameSet.h"
#include "ui/panels/skills/Panel_ZhenFaList.h"
#include "ui/panels/works/Panel_WorkList.h"

namespace {

const Register<MainCaiDan> registered;

struct Entry {
    const char *key, *color;
    void (*open)(Panel_Main& main);
    int step = 0;   // of the guide, which asks to open it
    int level = 0;  // from the main hero's highest level on
};

constexpr Entry kEntries[] = {
    {"综合", "#642100", [](Panel_Main& main) { main.Open<Panel_ZongHe>().LoadZongHe(); }},
    {"背包", "#642100", [](Panel_Main& main) { main.Open<Panel_BaoGuo>().LoadBaoGuo("包裹"); }, 5},
    {"队伍", "#642100", [](Panel_Main& main) { main.Open<Panel_HeroList>().LoadHeroList(); }, 6},
    {"任务", "#642100", [](Panel_Main& main) { main.Open<Panel_WorkList>().LoadWorkList(); }, 16},
    {"阵法", "#642100", [](Panel_Main& main) { main.Open<Panel_ZhenFaList>().LoadZhenFaList(); }, 0,
     ZhenFaManager::kLevel},
    {"连携", "#642100", [](Panel_Main& main) { main.Open<Panel_LianXie>().LoadLianXie(); }, 0, 40},
    {"圣器", "#930093", [](Panel_Main& main) { main.Open<Panel_TaiTanZhiXin>().LoadTaiTanZhiXin(); }, 14},
    {"设置", "#642100", [](Panel_Main& main) { main.Open<Panel_GameSet>().LoadGameSet(); }, 29},
};

void ShowBadge(Object& badge, const std::string& count) {
    badge.SetActive(!count.empty());
    badge.Get<Label>("comText").SetText(count);
}
std::string CountOf(size_t count) { return count > 0 ? Str(count) : ""; }

}  // namespace

void MainCaiDan::LoadMenuMessage() {
    dic_menuCountShow.Clear();
    XiaoHuiAllChildObj_fromPool(GetObject());
    for (const Entry& entry : kEntries) {
        if (currCunDang.currUserObj->ULevel_jindu < entry.level) continue;
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_menu_prefab", GetObject());
        cell.SetName(entry.key);
        cell.Get<Image>("Image").SetPicture(Str("Img_Service/", entry.key));
        cell.Get<Label>("comText").SetText(Tinted(entry.color, entry.key));
        dic_menuCountShow[entry.key] = &cell.Child("Image_count1");
        ShowBadge(cell.Child("Image_count1"), "");
        ShowBadge(cell.Child("Image_count2"), "");
        if (const auto& captives = currCunDang.currFuLuSetModel; captives && entry.key == std::string_view("队伍"))
            ShowBadge(cell.Child("Image_count2"), CountOf(captives->list_fulu.size()));
        MyOnClick(cell, [this, &entry] {
            auto& hub = Beside<Panel_Main>();
            entry.open(hub);
            hub.DoneXinShouZhiYin(entry.step);
        });
    }
    ShowCount("队伍", Str(currCunDang.list_HeroSave.size()));
    ShowCount("任务", Str(currCunDang.list_work.size()));
}

void MainCaiDan::ShowCount(std::string_view key, const std::string& count) {
    if (Object** badge = dic_menuCountShow.Find(key)) ShowBadge(**badge, count);
}
