#include "ui/panels/buildings/Panel_JianZhu.h"

#include <algorithm>

#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/QuYuTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/heroes/HeroRecords.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/HeroZhuSu.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapManager.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "ui/look/Townsfolk.h"
#include "ui/panels/buildings/JianZhuMenu.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/one_mubiao_prefab.h"
#include "ui/panels/map/Image_map.h"

namespace {

const Register<Panel_JianZhu> registered;

constexpr const char *kInn = "旅店", *kSmithy = "铁匠铺";

// What a window shows under a sky; under all others it is day.
constexpr std::pair<std::string_view, std::string_view> kLight[] = {{"dusk", "dusk"},    {"evening", "dusk"},
                                                                    {"rose", "dusk"},    {"night", "night"},
                                                                    {"aurora", "night"}, {"cave", "night"}};

// What the walls of other peoples are of
constexpr std::pair<std::string_view, std::string_view> kWalls[] = {
    {"elf", "#C8D4FF"},    {"dwarf", "#C8CCD8"}, {"snow", "#C8D0E0"},   {"copper", "#D8E0C0"},
    {"orc", "#E8A888"},    {"troll", "#E0E4B0"}, {"undead", "#B4A8CC"}, {"tauren", "#F0CCA0"},
    {"goblin", "#CCDCA8"}, {"boat", "#B8D4DC"},  {"tea", "#F0C8B0"},    {"desert", "#FFE8B8"}};

}  // namespace

void Panel_JianZhu::LoadJianZhu(const std::string& currJName_) {
    currJName = currJName_;
    text_title->SetText(currJName);
    if (currJName == kInn) AudioManager::PlayBackground("BG_酒馆小调");
    for (Button* way : {&*btn_close, &*btn_zhezhao}) MyOnClick(*way, [this] { DoClose(); });
    MyOnClick(*btn_shuoming, [this] { DoOpenXinShouShuoMingForm(*tran_xinshoushuoming); });
    LoadRoom();
    LoadShuoMingMsg();
    LoadNPCList();
    LoadGongNengList();
    DoOpenXinShouShuoMingForm(*tran_xinshoushuoming, "建筑");
}

void Panel_JianZhu::LoadRoom() {
    const RoomLook& room = *PictureWords::rooms.Find(currJName);
    const auto put = [this](const char* part, const char* kind, std::string_view piece) {
        tran_room->Get<Image>(part).SetPicture(Str("places/room/", kind, piece));
    };
    put("Image_hall", "hall_", room.hall);
    put("Image_left", "left_", room.left);
    put("Image_back", "back_", room.back);
    const LandscapeLook& land = *PictureWords::FindLandscape(MapManager::Here(), MapManager::MapHere());
    put("Image_right", "right_", room.right == "window" ? Lookup(kLight, land.sky, "day") : room.right);
    const auto region = Map_BaseManager::CreateQuYuObjByName(MapManager::Here());
    const std::string_view people = land.BuildersFor(region->QZhenYing);
    put("Image_roof", "roof_", room.hall == "cloth" ? "tauren" : people);  // whoever lives in a tent
    const auto putOwn = [&](const char* part, const std::string& piece) {
        const std::string path = "places/room/" + piece, own = Str(path, "_", people);
        tran_room->Get<Image>(part).SetPicture(Pictures::Exists(own) ? own : path);
    };
    putOwn("Image_rug", "rug");
    for (const char* lamp : {"Image_lamp1", "Image_lamp2"}) putOwn(lamp, "lamp");
    tran_room->Get<Image>("Image_hall").SetTint(MyTool::ChangeColor(Lookup(kWalls, people, "#FFFFFF")));
    tran_room->Get<Image>("Image_roof").SetTint(MyTool::ChangeColor(room.roof));
    tran_laoban->Get<Image>("Image_counter").SetPicture(Str("places/room/counter_", room.counter));
    img_changjing->SetPicture("Img_Background/" + MapManager::Here());
    LoadYuanZi(*region);
}

// What stands before the house, near to who looks
void Panel_JianZhu::LoadYuanZi(const QuYu& region) {
    constexpr float kNear = 2.5f;
    const std::vector<std::string> things = one_mubiao_prefab::ThingsOf(region);
    for (size_t i = 0; const auto& place : tran_yuanzi->Children()) {
        if (i == things.size()) return;
        const std::string& thing = things[i++];
        const auto picture = Pictures::Get(thing);
        place->Get<Image>().SetPicture(thing);
        place->SetBox({.width = float(picture->Width()) * Image::kUnitsPerPixel * kNear,
                       .height = float(picture->Height()) * Image::kUnitsPerPixel * kNear});
    }
}

void Panel_JianZhu::LoadShuoMingMsg() {
    const WelcomeRow& welcome = *tables::welcomes.Find(MapManager::MapHere());
    std::string text;
    if (currJName == kInn) text = Str("      ", welcome.inn);
    if (currJName == kSmithy)
        text = Str("      ", welcome.smithy, "\n", Grey("当前拥有金币："), Blue(currCunDang.currUserObj->UMoney));
    text_show->SetText(text);
    tran_msg->SetActive(!text.empty());
}

// --- People: the first is the host, behind the counter ---

void Panel_JianZhu::LoadNPCList() {
    const auto region = Map_BaseManager::CreateQuYuObjDetailByName(MapManager::Here());
    XiaoHuiAllChildObj_fromPool(*tran_content_npc);
    bool hasHost = false;
    for (const auto& npc : region->QNPCList) {
        if (npc->NPCJianZhuName != currJName) continue;
        LoadNPC(
            hasHost ? CreateGameObj_fromPool("Prefabs/Main/one_jianzhu_npc_prefab", *tran_content_npc) : *tran_laoban,
            npc->NPCName, npc->NPCImg_no);
        hasHost = true;
    }
    PlacePeople();
    tran_laoban->Child("Image_name").SetActive(hasHost);
    if (hasHost) return;
    // One of the player's own people, who has no name and nothing to say
    tran_laoban->Child("Image_wenhao").SetActive(false);
    tran_laoban->Get<Button>().SetHandler({});
    img_laoban->SetPicture(JianZhuMenu::Of(*this).empty()
                               ? ""
                               : Str("Hero_Face/", HeroManager::GetHeroSaveZhuJue()->HSort, "男/看", currJName, "的"));
}

void Panel_JianZhu::PlacePeople() {
    constexpr float kBesideHearth = 430, kFloor = 1764, kGap = 20, kWide = 400, kLeast = 320;
    const auto& guests = tran_content_npc->Children();
    for (const auto& guest : guests) {  // five move up
        Box box = guest->GetBox();
        box.width = std::clamp((kFloor + kGap) / float(guests.size()) - kGap, kLeast, kWide);
        guest->SetBox(box);
    }
    const bool isFew = guests.size() <= 3;  // then nobody stands in the fire
    tran_content_npc->Parent()->Parent()->SetOffset({isFew ? kBesideHearth : 0, 0});
    constexpr float kAlone = 1.6f, kNearer = 70;  // a host whom nobody hides
    tran_laoban->SetScale(guests.empty() ? kAlone : 1);
    tran_laoban->SetOffset({0, guests.empty() ? kNearer : 0});
}

void Panel_JianZhu::LoadNPC(Object& cell, const std::string& npcName, const std::string& npcImgNo) {
    const Text& here = MapManager::Here();
    const bool isHost = &cell == &*tran_laoban;  // the counter hides his lower half, and his plate is wider
    if (!isHost) cell.SetName(npcName);
    cell.Get<Image>("Image_face").SetPicture(Str(isHost ? "Hero_Face/" : "Standing/", npcImgNo));
    cell.Get<Label>("Image_name/comText_showName").SetText(Blue(isHost ? npcName : Townsfolk::NameInLines(npcName)));
    const bool takes = WorkManager::GetNpcNameListFormWork(here).Contains(npcName);
    const bool gives = WorkManager::GetNpcNameListGiveWork(here).Contains(npcName);
    cell.Child("Image_wenhao").SetActive(takes || gives);
    cell.Get<Image>("Image_wenhao").SetPicture(takes ? "look/task_ready" : "look/task_new");
    MyOnClick(cell, [this, npcName, npcImgNo] {
        // One gets to know people at home, not in the street.
        if (npcImgNo.starts_with("人型")) HeroManager::AddNPCQinMiDuModel(npcName, npcImgNo, MapManager::Here(), 0);
        Beside<Panel_Main>().LoadNPCEvent(npcName, npcImgNo);
    });
}

// --- Services ---

void Panel_JianZhu::LoadGongNengList() {
    constexpr float kLower = 700;
    const auto menu = JianZhuMenu::Of(*this);
    const bool hasCellar = !menu.empty() || tran_msg->IsActive();
    tran_room->Child("Image_below").SetActive(hasCellar);
    tran_yuanzi->SetActive(!hasCellar);
    tran_room->Child("Image_below/Image_stock").SetActive(menu.size() <= 2);  // more openings need the room
    for (Object* part : {tran_room->Parent(), tran_content_npc->Parent()->Parent()->Parent()})
        part->SetOffset({0, hasCellar ? 0 : kLower});
    // They share the cellar: few are large, and one or two hang in its middle.
    const bool isFew = menu.size() <= 2;
    const size_t columns = menu.size() <= 4 ? 2 : 3, rows = (menu.size() + columns - 1) / columns;
    const float room = tran_msg->IsActive() ? 1000 : 1340,
                height = std::clamp(room / float(std::max<size_t>(1, rows)), 450.f, isFew ? 860.f : 660.f);
    Box place = tran_content_gongneng->GetBox();
    place.top = isFew && !tran_msg->IsActive() ? Box::kUnset : 0;
    place.columns = int(columns);
    tran_content_gongneng->SetBox(place);
    FillList(*tran_content_gongneng, "Prefabs/Main/one_jianzhu_menu_prefab", menu,
             [columns, height](Object& cell, const JianZhuMenu& entry) {
                 Box box = cell.GetBox();
                 box.height = height;
                 cell.SetBox(box);
                 cell.Get<Label>("comText").size = columns == 2 ? 80 : 66;
                 cell.SetName(entry.key);
                 cell.Get<Image>("Image").SetPicture(entry.picture);
                 cell.Get<Label>("comText").SetText(entry.label);
                 MyOnClick(cell, entry.act);
             });
}

void Panel_JianZhu::DoZhuSu() {
    const auto [fallen, price, rest] = HeroManager::GetZhuSu();
    if (price == 0 && fallen == 0) return OpenWaringForm("没有人需要休息！", kDone);
    std::string report = fallen > 0 ? Str("队伍中有 ", Blue(fallen), " 名队友阵亡，") : "";
    report += Str("本次住宿共花费 ", Red(price), " 金币");
    if (rest.gold < price)
        report += rest.gold > 0 ? Str("，旅店老板为照顾你的颜面，象征性的只收了 ", Red(rest.gold), " 枚金币")
                                : "，旅店老板看你可怜，直接免单了";
    Do(rest, [=, this] {
        AudioManager::PlayYinXiao(YinXiao::鸟叫);
        OpenMessageForm_duan(Rust(report, "，队伍中的所有成员变得神清气爽"));
    });
}

void Panel_JianZhu::DoClose() {
    if (currJName == kInn) Beside<Panel_Main>().DoPlayBackMusic();
    AudioManager::PlayYinXiao(YinXiao::开关);
    Close();
    Image_map::DrawAhead(MapManager::MapHere());  // whoever has done all here goes on
}
