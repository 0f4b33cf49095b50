// The targets of the region, where they stand on its streets, and which of them does what when it is tapped.
#include <algorithm>
#include <cmath>
#include <numeric>
#include <utility>

#include "catalogues/MapTables.h"
#include "catalogues/PictureWords.h"
#include "catalogues/PlayerTables.h"
#include "catalogues/QuYuTables.h"
#include "core/AudioManager.h"
#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "engine/Input.h"
#include "engine/Search.h"
#include "engine/Stage.h"
#include "game/Kinds.h"
#include "game/heroes/HeroRoster.h"
#include "game/works/WorkFaBu.h"
#include "game/works/WorkManager.h"
#include "game/works/WorkZhiYin.h"
#include "game/world/MapBiaoJi.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiao.h"
#include "model/Hero_save.h"
#include "model/Map.h"
#include "model/User.h"
#include "model/Work.h"
#include "ui/look/Look.h"
#include "ui/look/Townsfolk.h"
#include "ui/panels/buildings/Panel_JianZhu.h"
#include "ui/panels/caiji/Panel_ZiYuanCaiJi.h"
#include "ui/panels/fuben/Panel_FuBen_Msg.h"
#include "ui/panels/main/Panel_Main.h"
#include "ui/panels/main/one_mubiao_prefab.h"
#include "ui/panels/map/Image_map.h"
#include "ui/panels/market/Panel_JingJiChang.h"
#include "ui/panels/market/Panel_PaiMaiHang.h"
#include "ui/panels/market/Panel_YouJianList.h"
#include "ui/panels/works/Panel_WorkMsg.h"

namespace {

using Target = Ref<QuYuMuBiao>;

// Packs come by family, the smallest first; all others keep their order within their kind.
std::vector<Target> Sorted(const List<Target>& list) {
    using namespace MuBiaoType;
    static constexpr std::string_view kOrder[] = {建筑, NPC, 资源点, 聚集点};
    std::vector<Target> targets(list.begin(), list.end());
    std::ranges::stable_sort(targets, {}, [](const Target& target) {
        const bool isPack = target->MType == MuBiaoType::聚集点;
        return std::tuple(std::ranges::find(kOrder, std::string_view(target->MType)) - kOrder,
                          isPack ? std::string_view(target->MName_base) : std::string_view(),
                          isPack ? target->MNanDu_jujidian : 0);
    });
    return targets;
}

bool IsOfType(std::string_view type, std::string_view chosen) {
    if (chosen == "探索点")
        return type == MuBiaoType::聚集点 || type == MuBiaoType::副本 || type == MuBiaoType::稀有 ||
               type.starts_with("任务点_");
    if (chosen == "建筑物") return type == MuBiaoType::建筑 || type == MuBiaoType::传送阵;
    if (chosen == "资源点") return type == MuBiaoType::资源点;
    if (chosen == "人物") return type == MuBiaoType::NPC;
    return true;
}

// A pack's name and level have two lines, as equal as can be: they part after a 的, or behind its family.
std::string PackInLines(const QuYuMuBiao& pack, const std::string& shown, const std::string& level) {
    constexpr std::string_view kJoint = "的";
    constexpr size_t kLevel = 2 * kJoint.size();  // as wide as two letters
    const std::string_view name = pack.MName, family = pack.MName_base;
    const auto longest = [&](size_t end) { return std::max(end, name.size() - end + kLevel); };
    size_t end = name.starts_with(family) ? family.size() : 0;
    for (size_t at = name.find(kJoint); at != name.npos; at = name.find(kJoint, at + 1))
        if (const size_t after = at + kJoint.size(); longest(after) < longest(end)) end = after;
    const std::string lines = Str(name.substr(0, end), end ? "\n" : "", name.substr(end));
    return MyTool::Replace(shown, name, lines) + level;
}

std::string NameOf(const QuYuMuBiao& target, const QuYu& region) {
    if (target.MType != MuBiaoType::聚集点)
        return MyTool::Replace(MapManager::GetMuBiaoNameShow(target, ""), target.MName,
                               Townsfolk::NameInLines(target.MName));
    return PackInLines(target, MapManager::GetMuBiaoNameShow(target, MapManager::IsDiRen(target) ? "" : "#006000"),
                       MapManager::GetQuYuLevelShow(region));
}

// Three streets, one behind the other. What is in front is larger, and must not hide the names behind it, nor the first
// street the landmark.
constexpr float kScreen = 1944;
constexpr size_t kOnScreen = Look::kColumns;                      // in a street, so that all are in view
constexpr float kStep = kScreen / kOnScreen, kBegin = kStep / 2;  // the streets' pictures have the same columns
struct Street {
    float y, room, size;
    float high;    // what buildings have room for: the names behind them have one line, and the first street has none
    size_t gap;    // the first one that something stands in
    float square;  // from there on something large may fill a free column
};
constexpr Street kStreets[] = {
    {922, 300, 0.88f, 450, 1, 0}, {1350, 300, 1, 372, 0, 0}, {1792, 300, 1.06f, 372, 1, kScreen / 2}};

// In which column of a street they stand: side by side from its beginning, or spread over the screen when they are few.
size_t ColumnInStreet(size_t i, size_t count) { return count >= kOnScreen ? i : (2 * i + 1) * kOnScreen / (2 * count); }

// In the first street, those that are few leave the place before the landmark free and stand on both sides of it.
size_t ColumnBesideLandmark(size_t i, size_t count, float landmark) {
    const auto distance = [landmark](size_t column) { return std::abs(kBegin + kStep * float(column) - landmark); };
    size_t columns[kOnScreen];
    std::iota(std::begin(columns), std::end(columns), 0);
    std::ranges::sort(columns, {}, distance);
    std::sort(columns + 1, columns + 1 + count);
    return columns[i + 1];
}

// Where the targets of a region stand: the streets are as equal as can be, the back ones longer, but for the first one
// to leave a place free. In towns each kind has its street; in the wild those of a kind keep together, one behind the
// other.
struct Spot {
    size_t street, column;
};
std::vector<Spot> SpotsFor(size_t targets, const QuYu& region) {
    size_t counts[std::size(kStreets)];
    for (size_t i = 0; i < std::size(counts); ++i)
        counts[i] = targets / std::size(counts) + (i < targets % std::size(counts));
    if (counts[0] == kOnScreen) std::swap(counts[0], counts[std::size(counts) - 1]);
    std::vector<Spot> spots;
    for (size_t street = 0; street < std::size(counts); ++street)
        for (size_t i = 0, count = counts[street]; i < count; ++i)
            spots.push_back({street, street == 0 && count < kOnScreen
                                         ? ColumnBesideLandmark(i, count, Look::LandmarkX(region))
                                         : ColumnInStreet(i, count)});
    if (region.QCityLevel <= 0) std::ranges::stable_sort(spots, {}, &Spot::column);
    return spots;
}

// In towns nobody stands exactly in his column, but all names of a street are at one height; in the wild a winding path
// leads from one to the next.
Vec2 Aside(size_t target, size_t column, bool isInTown) {
    static constexpr float kSteps[] = {0, 12, -10, 6, -14, 10, -4};
    static constexpr float kWinding[kOnScreen] = {-6, -40, -14, -46, -22};
    return isInTown ? Vec2{kSteps[target % std::size(kSteps)], 0} : Vec2{0, kWinding[column % kOnScreen]};
}

// What lies about in a street: something small in every other gap, but where a lane comes down, and something large,
// each but once, in one column that is free and hides no landmark. What has been used comes again after all others.
void Furnish(const std::vector<one_mubiao_prefab*>& street, const Street& at, size_t first, float laneTo,
             std::vector<std::string>& things, float end, float landmark) {
    const auto middle = [](const one_mubiao_prefab* target) {
        const Box box = target->GetObject().GetBox();
        return box.left + box.width / 2;
    };
    bool wantsLarge = true;
    float from = 0;
    for (size_t i = 0; i <= street.size(); ++i) {
        const float to = i < street.size() ? middle(street[i]) - street[i]->HalfWidth() : end;
        const float free = kBegin + kStep * std::ceil(from / kStep);
        const bool isLarge = wantsLarge && free > at.square && free + kBegin <= to && std::abs(free - landmark) > kStep;
        const float x = isLarge ? free : (from + to) / 2;
        const float lane = std::fmod(x + kStep * float(first), kScreen) - laneTo;
        const auto thing = std::ranges::find_if(things, [&](const std::string& each) {
            const float width = float(Pictures::Get(each)->Width()) * Image::kUnitsPerPixel;
            return width * at.size <= to - from && Look::IsLarge(each) == isLarge;
        });
        if (thing != things.end() && (isLarge || (i % 2 == at.gap && std::abs(lane) > kStep / 3))) {
            one_mubiao_prefab& beside = *street[i > 0 ? i - 1 : 0];
            beside.ShowBeside(*thing, x - middle(&beside), at.size);
            std::rotate(thing, thing + 1, things.end());
            if (isLarge) things.pop_back();
        }
        wantsLarge &= !isLarge;
        if (i < street.size()) from = middle(street[i]) + street[i]->HalfWidth();
    }
}

}  // namespace

void Panel_Main::LoadQuYuMuBiaoList() {
    const std::string_view here = currQuYu->QName;
    const List<Text> wanted = WorkManager::GetGuaiWuNameListFormWork(here),
                     takers = WorkManager::GetNpcNameListFormWork(here),
                     givers = WorkManager::GetNpcNameListGiveWork(here);

    const auto markOf = [&](const Target& target) {
        return MapManager::GetMuBiaoShowImgType(*target, wanted, takers, givers);
    };

    std::vector<Target> targets = Sorted(list_mubiao);
    std::erase_if(targets, [this](const Target& target) { return !IsOfType(target->MType, currMuBiaoType); });
    const size_t filtered = std::erase_if(targets, [this](const Target& target) {
        return target->MType == MuBiaoType::聚集点 && target->MNanDu_jujidian < currMuBiaoGuoLv;
    });

    const size_t inStreet = (targets.size() + std::size(kStreets) - 1) / std::size(kStreets);
    Box content = tran_content_mubiao->GetBox();
    content.width = kStep * float(std::max(inStreet, kOnScreen));
    tran_content_mubiao->SetBox(content);

    const size_t first = Look::FirstColumn(*currQuYu);
    const std::vector<Spot> spots = SpotsFor(targets.size(), *currQuYu);

    XiaoHuiAllChildObj_fromPool(*tran_content_mubiao);
    std::vector<one_mubiao_prefab*> streets[std::size(kStreets)];
    for (size_t i = 0; i < targets.size(); ++i) {
        const Target& target = targets[i];
        const auto [place, column] = spots[i];
        const Street& street = kStreets[place];
        Object& cell = CreateGameObj_fromPool("Prefabs/Main/one_mubiao_prefab", *tran_content_mubiao);
        cell.SetName(std::string(target->MName));
        auto& shown = cell.Get<one_mubiao_prefab>();
        shown.LoadMuBiao(
            *target, NameOf(*target, *currQuYu),
            Vec2{kBegin + kStep * float(column), street.y} + Aside(i, first + column, currQuYu->QCityLevel > 0),
            street.size * one_mubiao_prefab::ScaleFor(
                              *target, (target->MType == MuBiaoType::建筑 ? street.high : street.room) / street.size));
        static constexpr const char* kMarks[] = {"", "look/task_new", "look/task_ready"};
        shown.ShowMark(kMarks[markOf(target)]);
        shown.ShowFuWu(target->MType == MuBiaoType::NPC ? GetBiaoJiMsgByNPCName(target->MName) : "");
        MyOnClick(cell, [this, target] { OnMuBiaoClick(target); });
        streets[place].push_back(&shown);
    }
    // Where things stand behind a town's street, those that lie about would stand in them.
    const TownLook* town = PictureWords::towns.Find(here);
    const bool isFull[std::size(kStreets)] = {false, town && !town->second.empty(), town && !town->third.empty()};
    std::vector<std::string> things = one_mubiao_prefab::ThingsOf(*currQuYu);
    for (size_t i = 0; i < std::size(streets); ++i)
        if (!streets[i].empty() && !isFull[i])
            Furnish(streets[i], kStreets[i], first, kStep * float(Look::LaneTo(i, *currQuYu)), things, content.width,
                    i == 0 ? Look::LandmarkX(*currQuYu) : -kScreen);
    tran_content_mubiao->SetActive(true);
    tran_kong->SetActive(targets.empty() && (filtered > 0 || currMuBiaoType != "全部"));
    tran_kong->Get<Label>("comText").SetText(filtered > 0 ? Str("过滤", currMuBiaoGuoLv, "藏起了 ", filtered, " 处怪堆")
                                                          : "这里现在没有" + currMuBiaoType);
    MoveFengJing();
}

void Panel_Main::LoadFengJing() {
    img_tiankong->SetPicture("Sky/" + currQuYu->QName);
    for (const char* copy : {"Image1", "Image2"}) {
        tran_yuanjing->Get<Image>(copy).SetPicture("Land/" + currQuYu->QName);
        tran_jinjing->Get<Image>(copy).SetPicture("Streets/" + currQuYu->QName);
    }
    img_qianjing->SetPicture("Square/" + currQuYu->QName);
    scroll_mubiao->SetHandler([this](float) { MoveFengJing(); });
    MoveFengJing();
}

void Panel_Main::DrawFengJingAhead(const std::string& toQuYuName) {
    for (const char* depth : {"Sky/", "Land/", "Streets/"}) Stage::DrawAhead(depth + toQuYuName, {kScreen, 2250});
    Stage::DrawAhead("Square/" + toQuYuName, {kScreen, 330});
    Image_map::DrawAhead(MapManager::MapOf(toQuYuName));
}

void Panel_Main::MoveFengJing() {
    constexpr float kFar = 0.4f;
    const float way = scroll_mubiao->Position();
    tran_yuanjing->SetOffset({-std::fmod(way * kFar, kScreen), 0});
    tran_jinjing->SetOffset({-std::fmod(way + kStep * float(Look::FirstColumn(*currQuYu)), kScreen), 0});
    // The brass edge shows which part of the streets is in view.
    const float share = kScreen / tran_content_mubiao->GetBox().width;
    Box edge = img_bian->GetObject().GetBox();
    edge.left = way * share;
    edge.width = kScreen * share;
    img_bian->GetObject().SetBox(edge);
    LoadBianYuan();
}

void Panel_Main::LoadBianYuan() {
    const float way = scroll_mubiao->Position();
    const auto middle = [](const Object& cell) { return cell.GetBox().left + cell.GetBox().width / 2; };
    // On each side the nearest that is marked, or else the end of the street.
    constexpr float kBehindAllMarked = 1e6f;
    struct {
        Object* cell;
        float order;
    } found[2] = {};
    for (const auto& cell : tran_content_mubiao->Children()) {
        const float x = middle(*cell), distance = std::abs(x - way);
        if (x >= way && x <= way + kScreen) continue;
        const bool isMarked = !cell->Get<one_mubiao_prefab>().Mark().empty();
        const float order = isMarked ? distance : kBehindAllMarked - distance;
        if (auto& best = found[x > way]; !best.cell || order < best.order) best = {cell.get(), order};
    }
    for (int side = 0; side < 2; ++side) {
        Button& edge = side == 0 ? *btn_bianyuan1 : *btn_bianyuan2;
        Object* cell = found[side].cell;
        edge.GetObject().SetActive(cell);
        if (!cell) continue;
        edge.GetObject().Get<Image>("Image").SetPicture(cell->Get<one_mubiao_prefab>().Mark());
        MyOnClick(edge, [this, shown = Handle(cell)] { scroll_mubiao->Reveal(*shown); });
    }
}

void Panel_Main::DrawMapAhead() {
    constexpr double kAbout = 8;  // seconds that the player stays about after a touch
    if (!Stage::HasMotion() || Input::SinceTouch() > kAbout) return;
    const bool wasInFront = std::exchange(isInFront, IsInFront(GetObject()));
    if (isInFront && !wasInFront) Image_map::DrawAhead(MapManager::MapHere());
}

void Panel_Main::LoadJuJiDianGuoLv() {
    tran_jujidianguolv->LoadJuJiDianGuoLv([this](int chosen) {
        if (chosen == 0) return ReloadQuYu();
        currMuBiaoGuoLv = chosen;
        LoadQuYuMuBiaoList();
    });
}

void Panel_Main::LoadDuiWuShow(Object& places) {
    const auto party = HeroManager::GetHeroSaveListCurrFangAn();
    for (size_t i = 0; const auto& place : places.Children()) {
        place->SetActive(i < party.size());
        if (i < party.size()) place->Get<Image>("Image_heroFace").SetPicture("Standing/" + party[i]->HImg_face);
        ++i;
    }
}

std::string Panel_Main::GetBiaoJiMsgByNPCName(std::string_view npcName) {
    const ServiceRow* person = tables::services.Find(npcName);
    return std::string(person ? person->mark : "");
}

void Panel_Main::OnMuBiaoClick(const Target& target) {
    // By name, and then by kind. Some refuse those whose side does not hold the region, others don't answer them. The
    // legion's base is the player's own, wherever it stands.
    enum Strangers { kMayCome, kRefused, kIgnored };
    static constexpr struct {
        std::string_view key;
        void (Panel_Main::*act)(const Target& target);
        Strangers strangers = kMayCome;
    } kRules[] = {
        {"路标", &Panel_Main::LoadMuBiaoClickEvent_lubiao},
        {"飞行点", &Panel_Main::LoadMuBiaoClickEvent_feixingdian, kIgnored},
        {"码头", &Panel_Main::LoadMuBiaoClickEvent_matou},
        {"地精传送装置", &Panel_Main::LoadMuBiaoClickEvent_dijingchuansong},
        {"告示", &Panel_Main::LoadGaoShi},
        {"邮箱", &Panel_Main::LoadYouXiang, kIgnored},
        {"水晶之柱", &Panel_Main::LoadMuBiaoClickEvent_shuijing},
        {"邪能裂隙", &Panel_Main::LoadMuBiaoClickEvent_xienengliexi},
        {"地铁", &Panel_Main::LoadMuBiaoClickEvent_didie, kRefused},
        {"飞艇", &Panel_Main::LoadMuBiaoClickEvent_feiting, kRefused},
        {"军团驻地", &Panel_Main::OpenJunTuanZhuDi},
        {"军团大门", &Panel_Main::LeaveJunTuanZhuDi},
        {"军团传送阵", &Panel_Main::LoadMuBiaoClickEvent_juntuanchuansong},
        {"军团邮箱", &Panel_Main::LoadYouXiang},

        {MuBiaoType::聚集点, &Panel_Main::LoadMuBiaoClickEvent_jujidian},
        {MuBiaoType::任务点_开启, &Panel_Main::LoadMuBiaoClickEvent_renwudian},
        {MuBiaoType::任务点_清剿, &Panel_Main::LoadMuBiaoClickEvent_renwudian},
        {MuBiaoType::稀有, &Panel_Main::LoadMuBiaoClickEvent_xiyou},
        {MuBiaoType::遗迹, &Panel_Main::LoadMuBiaoClickEvent_yiji},
        {"竞技场", &Panel_Main::LoadJingJiChang, kRefused},
        {"拍卖行", &Panel_Main::LoadPaiMaiHang, kRefused},
        {MuBiaoType::建筑, &Panel_Main::LoadJianZhu, kRefused},
        {MuBiaoType::NPC, &Panel_Main::LoadRen},
        {MuBiaoType::资源点, &Panel_Main::LoadZiYuan},
        {MuBiaoType::副本, &Panel_Main::LoadFuBen},
    };
    for (const Text& key : {target->MName, target->MType})
        for (const auto& rule : kRules) {
            if (rule.key != key) continue;
            if (rule.strangers == kMayCome || isInZhuDi || MapManager::IsWelcome(*currQuYu))
                return (this->*rule.act)(target);
            if (rule.strangers == kRefused) OpenWaringForm("这里不欢迎你！！！");
            return;
        }
}

void Panel_Main::LoadJianZhu(const Target& target) {
    if (PictureWords::rooms.Find(target->MName)) Open<Panel_JianZhu>().LoadJianZhu(target->MName);
}

void Panel_Main::LoadPaiMaiHang(const Target&) { Open<Panel_PaiMaiHang>().LoadPaiMaiHang(); }

void Panel_Main::LoadJingJiChang(const Target&) {
    if (!tables::arenas.Has(currQuYu->QName)) return OpenWaringForm("当前竞技场还没开放！");
    Open<Panel_JingJiChang>().LoadJingJiChang(currQuYu->QName);
}

void Panel_Main::LoadZiYuan(const Target& target) { Open<Panel_ZiYuanCaiJi>().LoadZiYuanCaiJi(target, {}); }

void Panel_Main::LoadFuBen(const Target& target) { Open<Panel_FuBen_Msg>().LoadFuBenMsg(target->MName, true); }

void Panel_Main::LoadYouXiang(const Target&) { Open<Panel_YouJianList>().LoadYouJianList(); }

void Panel_Main::LoadGaoShi(const Target& target) {
    constexpr int kBounties = 20;  // the guide's step that speaks of them
    if (currXinShouJuQingIndex < kBounties) return OpenWaringForm("还是先完成前面的新手指引吧");
    if (!MapManager::IsWelcome(*currQuYu)) return;
    for (const auto& held : currCunDang.list_work) {
        if (held->WSort != WorkSort::悬赏 || held->WFromQuYu != target->MQuYuName) continue;
        if (!WorkManager::CheckWorkIsDone(*held)) return Open<Panel_WorkMsg>().LoadWorkMsg(held);
        return Open<Panel_WorkMsg>().LoadWorkMsg(
            held, [this](const List<Ref<GoodsMoveModel>>& gained) { PlayGoodsTiaoDong(gained); });
    }
    const auto bounty = WorkManager::GetXuanShangWork(target->MQuYuName);
    if (!bounty) return OpenWaringForm("本地暂无悬赏任务！");
    Open<Panel_WorkMsg>().LoadWorkMsg(bounty);
}

void Panel_Main::OpenJunTuanZhuDi(const Target&) {
    AudioManager::PlayYinXiao(YinXiao::开关);
    ForgetLinShi();
    isInZhuDi = true;
    LoadQuYuMessage();
}

void Panel_Main::LeaveJunTuanZhuDi(const Target&) {
    AudioManager::PlayYinXiao(YinXiao::开关);
    ReloadQuYu();
}
