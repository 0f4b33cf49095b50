#include "ui/panels/begin/Panel_Begin.h"

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Random.h"
#include "core/Tints.h"
#include "engine/Log.h"
#include "engine/Stage.h"
#include "engine/System.h"
#include "engine/Tween.h"
#include "game/SlotLoading.h"
#include "game/heroes/HeroLists.h"
#include "game/player/UserGuide.h"
#include "game/player/UserSettings.h"
#include "game/world/MapManager.h"
#include "model/DataSave.h"
#include "model/Hero_save.h"
#include "model/User.h"
#include "ui/framework/dialogs/Panel_showMessage_more.h"
#include "ui/panels/begin/Panel_ERROR.h"
#include "ui/panels/begin/Panel_ERROR_DuDang.h"
#include "ui/panels/main/Panel_Main.h"

namespace {
const Register<Panel_Begin> registered;

constexpr const char* kAccepted = "本人已阅读并接受";
constexpr const char *kUnused = "未建档", *kLost = "存档文件丢失";
constexpr int kSlots = 9;

int AppVersion() {
    std::string digits = System::Version();
    std::erase(digits, '.');
    return MyTool::TryConvertToInt(digits);
}

// Which version played it last. 0: nobody did, or the settings can't be read.
int VersionOf(const std::string& cunDangName) try {
    const auto version =
        CunDangManager::Peek<&CunDang::list_UserSet>(cunDangName).Find(&UserSet::UKey, Setting::当前版本号.name);
    return version ? MyTool::TryConvertToInt(version->UValue) : 0;
} catch (const std::exception&) { return 0; }
}  // namespace

void Panel_Begin::OnCreate() {
    tog_read->LoadToggleGroup_DuoXuan("", [this](const std::string&) { tran_qinggouxuan->SetActive(false); });
    UserManager::SetYinLiang(UserManager::CreateUserSetListAll());  // of a new game, until a slot says otherwise
    LoadBegin();
    AudioManager::PlayBackground("BG_Begin");
}

void Panel_Begin::LoadBegin() {
    LoadKaiChang();
    tran_loading->SetActive(false);
    LoadCunDangList();
    MyOnClick(*btn_yisishuoming, [this] { Open("Panel_YiSiZhengCe"); });
    MyOnClick(*btn_quitgame, [] { MyTool::QuitGame(); });
}

void Panel_Begin::LoadKaiChang() {
    constexpr float kOpen = 76, kSeconds = 0.6f;  // degrees above the road
    tran_kaichang->SetActive(true);
    tran_guitai->SetActive(false);
    tran_langan1->SetRotation(0);
    tran_langan2->SetRotation(180);
    Tween(*tran_langan1).TurnTo(kOpen, kSeconds).Start();
    Tween(*tran_langan2).TurnTo(180 - kOpen, kSeconds).Start();
    Delay(1, [this] { CloseKaiChang(); });
    MyOnClick(*tran_kaichang, [this] { CloseKaiChang(); });
}

void Panel_Begin::CloseKaiChang() {
    tran_kaichang->SetActive(false);
    tran_guitai->SetActive(true);
}

// --- The slots ---

void Panel_Begin::LoadCunDangList() {
    bool hasCunDang = false;
    std::pair<Text, std::string> last;  // when a slot was saved, and which
    Object* golden = nullptr;           // where one played last
    for (int i = 1; i <= kSlots; ++i) {
        const std::string name = Str("cundang", i);
        Object& cell = tran_content->Child(Str("one_cundang_prefab", i));
        cell.Child("Image_huifucundang").SetActive(false);
        cell.Child("Image_heroface").SetActive(false);
        std::string message = kUnused;
        bool hasIndex = false;
        try {
            for (const auto& entry : CunDangManager::PeekIndex(name)) {
                hasIndex = hasCunDang = true;
                last = std::max(last, std::pair(entry->SaveTime, name));
            }
            message = GetCunDangShowMsg(name, cell);
            if (message == kUnused && MyTool::HasBeiFen(name))
                OfferHuiFu(cell, name, hasIndex ? "读取主存档失败" : kLost);
        } catch (const std::exception& error) {
            Log::Warning(Str(name, "：", error.what()));
            message = Red("存档已损坏");
            OfferHuiFu(cell, name, hasIndex || MyTool::HasBeiFen(name) ? kLost : error.what());
            if (hasIndex) OpenErrorDuDang(name, kLost);
        }
        cell.Get<Label>("comText").size = message == kUnused ? 64 : 48;
        cell.Get<Label>("comText").SetText(message);
        const bool hasHero = cell.Child("Image_heroface").IsActive();
        cell.Get<Image>("Image_begin").SetPicture(hasHero ? "look/cell" : "look/cell_plain");
        if (hasHero && last.second == name) golden = &cell;
        MyOnClick(cell.Child("Image_begin"), [this, name] { EnterCunDang(name); });
    }
    if (golden) golden->Get<Image>("Image_begin").SetPicture("look/cell_chosen");
    if (!hasCunDang) return;
    tog_read->SetCurrToggleValue(kAccepted);
    try {  // as loud as where one played last
        UserManager::SetYinLiang(CunDangManager::Peek<&CunDang::list_UserSet>(last.second));
    } catch (const std::exception&) {}  // told when the slot is entered
}

std::string Panel_Begin::GetCunDangShowMsg(const std::string& cunDangName, Object& cell) {
    const auto user = CunDangManager::Peek<&CunDang::currUserObj>(cunDangName);
    const auto heroes = CunDangManager::Peek<&CunDang::list_HeroSave>(cunDangName);
    if (!user && !heroes.empty()) throw std::runtime_error("没有玩家的记录");
    const auto zhuJue = user ? heroes.Find(&Hero_save::HId, user->UHeroId) : nullptr;
    if (!zhuJue) return kUnused;

    cell.Child("Image_heroface").SetActive(true);
    SetImageShow(cell.Get<Image>("Image_heroface"), Str("Portrait/", zhuJue->HImg_face));
    const std::string place = MapManager::GetPositionShowName(user->UQuYuName, zhuJue->HSort);
    return Str("主角：", Plum(user->UHeroName), "    等级：", Azure(user->UHeroLevel), "    成员：",
               Rust(heroes.size()), "\n位置：", MyTool::Replace(place, "_", "_\n"));  // neither name is cut in two
}

void Panel_Begin::OfferHuiFu(Object& cell, const std::string& cunDangName, const std::string& errMsg) {
    cell.Child("Image_huifucundang").SetActive(true);
    MyOnClick(cell.Child("Image_huifucundang"), [=, this] { OpenErrorDuDang(cunDangName, errMsg); });
}

void Panel_Begin::OpenErrorDuDang(const std::string& cunDangName, const std::string& errMsg,
                                  const std::function<void()>& goOn) {
    Open<Panel_ERROR_DuDang>().LoadErrorDuDang(cunDangName, errMsg, *this, goOn);
}

// --- Into one of them ---

void Panel_Begin::EnterCunDang(const std::string& cunDangName) {
    if (tog_read->GetCurrToggleValue().empty()) {
        tran_qinggouxuan->SetActive(true);
        return OpenWaringForm("请勾选本人已阅读并接受隐私说明");
    }

    const List<Text> faces = HeroManager::GetHeroFaceShowImgList(), tips = UserManager::CreateXinShouTiShi();
    const auto any = [](const List<Text>& list) {
        return list[size_t(Random::Display().Between(0, int(list.size()) - 1))];
    };
    tran_loading->SetActive(true);
    SetImageShow(tran_loading->Get<Image>("Image_hero"), Str("Hero_Face/", any(faces)));
    tran_loading->Get<Label>("comText_xinshoutishi").SetText(any(tips));

    // The picture is to be seen before the slot is read.
    Delay(0.04f, [this, cunDangName] {
        // An older program would write back what it knows of the slot, so it doesn't even read it.
        if (const int stored = VersionOf(cunDangName); AppVersion() < stored)
            return Open<Panel_ERROR>().LoadERROR(Str("版本验证失败，请更新到版本：", stored, " 或以上"));
        try {
            ReadCunDangData(cunDangName);
            const std::string lost = GetLostMessage(), shared = GetLostSharedMessage();
            if (lost.empty() && shared.empty()) return LeaveLoading();
            tran_loading->SetActive(false);
            const auto goOn = [this] { EnterMain(); };
            if (lost.empty()) Open<Panel_showMessage_more>().LoadMessageShow(shared, "", "继续游戏", goOn);
            else OpenErrorDuDang(cunDangName, Str(lost, shared.empty() ? "" : "\n", shared), goOn);
        } catch (const std::exception& error) {
            Log::Error(Str(cunDangName, "：", error.what()));
            CunDangManager::Leave();  // what was half read is not written back
            tran_loading->SetActive(false);
            OpenErrorDuDang(cunDangName, "读取存档列表失败");
        }
    });
}

// Long enough to read what the picture says. A tap is enough of it.
void Panel_Begin::LeaveLoading() {
    if (!Stage::HasMotion()) return EnterMain();
    if (currCunDang.currUserObj) Panel_Main::DrawFengJingAhead(MapManager::Here());
    MyOnClick(*tran_loading, [this] {
        CancelDelays();
        EnterMain();
    });
    Delay(1.5f, [this] { EnterMain(); });
}

void Panel_Begin::EnterMain() {
    if (UserManager::GetUserSetByKey_int(Setting::当前版本号) < AppVersion())
        UserManager::SaveUserSet(Setting::当前版本号, Str(AppVersion()));
    Stage::LoadScene("Main");
}
