#include "game/player/YouJianModelManager.h"

#include <algorithm>
#include <iterator>
#include <stdexcept>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "model/Goods.h"
#include "model/User.h"
#include "model/YouJianModel.h"

namespace {

using Letters = List<Ref<YouJianModel>>;
using GoodsList = List<Ref<Goods>>;
constexpr const char* kOverflow = "物品溢出补偿";
constexpr int kOverflowLetters = 6;
constexpr size_t kMostStacks = 100;  // in one of them
const std::string kOverflowText =
    Str("      由于您的包裹空间不足，溢出的物品通过邮件的形式发送给您了，但此类邮件最多保存 ", Blue(kOverflowLetters),
        " 封，请及时提取附件并删除邮件，否则将影响后续的邮件发送！\n      "
        "同时要提醒您的是，您可以通过扩展背包空间或转移到仓库等手段为包裹腾出更多的地方，祝您游戏愉快！");

// The letters that were only opened: a full mailbox is large, and isn't written anew for that.
constexpr const char* kOpened = "已读邮件";
List<Text> GetOpened() { return MyTool::GetStringListByStr(UserManager::GetUserSetByKey(kOpened)); }

bool IsOverflow(const Ref<YouJianModel>& letter) { return letter->YTitle == kOverflow; }
int CountOverflow() { return int(std::ranges::count_if(currCunDang.list_youjian, IsOverflow)); }
Ref<YouJianModel> GetLastOverflow() {
    const Letters& letters = currCunDang.list_youjian;
    return *std::ranges::find_if(letters.rbegin(), letters.rend(), IsOverflow);
}
bool IsForWorks(const YouJianModel& letter) { return letter.YGoodsList.Contains(&Goods::GName_base, "任务品"); }
bool HasRoom(const YouJianModel& letter) { return letter.YGoodsList.size() < kMostStacks; }

// What is more than six waits, each letter in a file of its own: the mailbox is read and written as a whole, and stays
// small. The latest comes back first. What works ask for stays in sight.
constexpr const char* kWaiting = "等候的溢出邮件";
int GetWaiting() { return UserManager::GetUserSetByKey_int(kWaiting); }

constexpr const char* kFolder = "youjian";
std::string KeyOf(int number) { return Str("list_youjian_", number); }

void SendAway() {
    int waiting = GetWaiting();
    for (Letters& letters = Change<&CunDang::list_youjian>(); CountOverflow() > kOverflowLetters;) {
        const auto oldest = std::ranges::find_if(
            letters, [](const auto& letter) { return IsOverflow(letter) && !IsForWorks(*letter); });
        if (oldest == letters.end()) break;
        if (YouJianModelManager::HasFuJian(**oldest))
            CunDangManager::SaveCunDangData(Letters{*oldest}, KeyOf(++waiting), kFolder);
        letters.erase(oldest);
    }
    UserManager::SaveUserSet(kWaiting, Str(waiting));
}

// Whether any came. Those that were emptied make room.
bool CallBack() {
    int waiting = GetWaiting();
    if (waiting == 0) return false;
    Letters& letters = Change<&CunDang::list_youjian>();
    std::erase_if(letters,
                  [](const auto& letter) { return IsOverflow(letter) && !YouJianModelManager::HasFuJian(*letter); });
    if (CountOverflow() >= kOverflowLetters) return false;
    while (waiting > 0 && CountOverflow() < kOverflowLetters) {
        const std::string key = KeyOf(waiting--);
        const auto latest = CunDangManager::ReadMsg<Letters>(key, kFolder);
        letters.insert(letters.begin(), latest.begin(), latest.end());
        CunDangManager::SaveCunDangData(Letters(), key, kFolder);
    }
    UserManager::SaveUserSet(kWaiting, Str(waiting));
    return true;
}

// Only goods that are alike in everything but their number lie in one stack.
bool IsSameStack(const Ref<Goods>& a, const Ref<Goods>& b) {
    return a->GObj_base && a->GObj_base->GCanDieJia == 1 && !a->GZhuangBeiMsg && !b->GZhuangBeiMsg &&
           a->GName_base == b->GName_base && a->GName == b->GName && a->GPinZhi == b->GPinZhi &&
           a->GFuJiaMsg == b->GFuJiaMsg && a->GIsLock == b->GIsLock;
}

std::string SlotOf(int cundangNum) { return Str("cundang", cundangNum); }

// Another slot's. Tells why they can't be read.
std::string ReadLetters(int cundangNum, Letters& letters) {
    try {
        letters = CunDangManager::Peek<&CunDang::list_youjian>(SlotOf(cundangNum));
        return letters.IsNull() ? "读取存档失败" : "";
    } catch (const std::exception&) { return "解析邮件失败"; }
}

// Only what lies loose in the bag, and what the player may part with.
bool CanBeSent(const Ref<Goods>& gObj) {
    return gObj->GPosition == "0" && gObj->GIsLock != 1 && gObj->GName_base != "炉石" && gObj->GName_base != "任务品";
}

}  // namespace

// --- Sending ---

Ref<YouJianModel> YouJianModelManager::CreateYouJianObjByTiaoJian(std::string_view fromName, std::string_view title,
                                                                  std::string_view content, int money,
                                                                  const GoodsList& list_goods) {
    return New<YouJianModel>(
        {MyTool::CreateGuid(), fromName, title, MyTool::GetTimeStamp(), content, money, list_goods, 0});
}

void YouJianModelManager::ReadYouJianList() {
    CunDangManager::ReadList<&CunDang::list_youjian>();
    if (CountOverflow() > kOverflowLetters) SendAway();  // there once was no end to them
}

void YouJianModelManager::AddYouJian(const Ref<YouJianModel>& letter) {
    Change<&CunDang::list_youjian>().push_back(letter);
}

bool YouJianModelManager::IsYiChuFull() {
    return CountOverflow() >= kOverflowLetters && (GetWaiting() > 0 || !HasRoom(*GetLastOverflow())) &&
           GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1;
}

void YouJianModelManager::AddYouJianByGoodsYiChu(const GoodsList& list_goods) {
    // The last of them takes what comes beyond, and when it is full the next one: nothing that the player has won is
    // lost.
    if (CountOverflow() < kOverflowLetters || !HasRoom(*GetLastOverflow())) {
        AddYouJian(CreateYouJianObjByTiaoJian("系统邮件", kOverflow, kOverflowText, 0, list_goods));
        return SendAway();
    }
    // What came last is fetched first, as a work may ask for it.
    const auto last = GetLastOverflow();
    last->YGoodsList.insert(last->YGoodsList.begin(), list_goods.begin(), list_goods.end());
    last->YIsRead = 0;
    List<Text> opened = GetOpened();
    if (std::erase(opened, last->YId)) UserManager::SaveUserSet(kOpened, MyTool::JoinStr(opened));
    Change<&CunDang::list_youjian>();
}

std::string YouJianModelManager::AddYouJianForOtherCunDang(int cundangNum, const Ref<YouJianModel>& letter) {
    auto letters = Letters::Empty();
    if (std::string refusal = ReadLetters(cundangNum, letters); !refusal.empty()) return refusal;
    letters.push_back(letter);
    CunDangManager::SaveInto<&CunDang::list_youjian>(SlotOf(cundangNum), letters);
    return "";
}

// --- To another slot ---

List<Ref<Goods>> YouJianModelManager::GetKeYouJiGoodsList() {
    GoodsList loose = GoodsList::Empty();
    std::ranges::copy_if(currCunDang.list_goods_baoguo, std::back_inserter(loose), CanBeSent);
    return loose;
}

Action YouJianModelManager::JiYouJian(int cundangNum, std::string_view title, int money,
                                      const OrderedMap<int>& dic_goods) {
    const User& user = *currCunDang.currUserObj;
    GoodsList enclosed;
    for (const auto& [gId, count] : dic_goods)
        if (const auto copy = GoodsManager::CloneGoodsObj(GoodsManager::GetGoodsObjById(gId))) {
            copy->GCount = count;
            enclosed.push_back(copy);
        }
    const auto letter = CreateYouJianObjByTiaoJian(
        Str(MyTool::Replace(CunDangManager::currCunDangName, "cundang", "存档"), " ", user.UHeroName, " L",
            user.ULevel_jindu),
        MyTool::Replace(title, "<", "＜"), "跨帐号物品转移", money, enclosed);  // a player's "<" is no tag
    const auto refusal = [=]() -> std::string {
        if (cundangNum == 0) return "还没选择接收人";
        if (money == 0 && dic_goods.empty()) return "还没选择金币或物品";
        if (dic_goods.size() > kMostEnclosed) return "不能在一个邮件中添加过多的物品";
        for (const auto& [gId, count] : dic_goods)
            if (const auto gObj = GoodsManager::GetGoodsObjById(gId); gObj && !CanBeSent(gObj))
                return Str("《", gObj->GName, "》不能邮寄");
        if (UserManager::ReadZhuJueNameForOtherCunDang(cundangNum).empty()) return "读取存档失败";
        auto letters = Letters::Empty();
        return ReadLetters(cundangNum, letters);
    };
    return {.gold = money, .pieces = dic_goods, .refusal = refusal, .act = [=] {
                if (const std::string why = AddYouJianForOtherCunDang(cundangNum, letter); !why.empty())
                    throw std::runtime_error(why);
            }};
}

// --- Reading ---

Ref<YouJianModel> YouJianModelManager::GetYouJianById(std::string_view id) {
    return currCunDang.list_youjian.Find(&YouJianModel::YId, id);
}

bool YouJianModelManager::IsRead(const YouJianModel& letter) {
    return letter.YIsRead == 1 || UserManager::GetUserSetByKey(kOpened).find(letter.YId) != std::string::npos;
}

void YouJianModelManager::SetYouJianIsRead(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter || IsRead(*letter)) return;
    List<Text> opened = GetOpened();
    std::erase_if(opened, [](const Text& each) { return !GetYouJianById(each); });
    opened.push_back(id);
    UserManager::SaveUserSet(kOpened, MyTool::JoinStr(opened));
}

int YouJianModelManager::GetYouJianCount_weidu() {
    return int(std::ranges::count_if(currCunDang.list_youjian, [](const auto& letter) { return !IsRead(*letter); }));
}

void YouJianModelManager::DelYouJian(std::string_view id) {
    if (currCunDang.list_youjian.Erase(&YouJianModel::YId, id)) Change<&CunDang::list_youjian>();
    CallBack();
}

// --- Taking attachments ---

namespace {

// All that there is room for, and tells it. The rest stays in the letter.
void TakeOut(YouJianModel& letter, GoodsList& told) {
    if (letter.YMoney > 0) {
        UserManager::AddMoney(letter.YMoney);
        told.push_back(GoodsManager::CreateGoodsObjByMoney(letter.YMoney));
    }
    GoodsAdded added;
    const bool wasForBag = letter.YTitle == kOverflow;  // and no gem box
    GoodsManager::AddGoodsList(letter.YGoodsList, {.isBaoShiJinCang = !wasForBag, .added = &added});
    letter.YMoney = 0;
    letter.YGoodsList = added.tooMany;
    Change<&CunDang::list_youjian>();
    told.insert(told.end(), added.taken.begin(), added.taken.end());
}

// A line for each kind.
std::string Tell(const GoodsList& list) {
    GoodsList kinds;
    for (const auto& gObj : list) {
        const auto same = std::ranges::find_if(kinds, [&](const auto& kind) { return IsSameStack(gObj, kind); });
        if (same == kinds.end()) kinds.push_back(GoodsManager::CloneGoodsObj(gObj));
        else (*same)->GCount += gObj->GCount;
    }
    std::string text;
    for (const auto& kind : kinds)
        text += Str("\n获得", GoodsManager::GetGoodsShowName(*kind), "×", Blue(kind->GCount));
    return text;
}

}  // namespace

bool YouJianModelManager::HasFuJian(const YouJianModel& letter) {
    return letter.YMoney > 0 || !letter.YGoodsList.empty();
}

List<Ref<GoodsMoveModel>> YouJianModelManager::GetYouJianFuJian(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter) return {};
    GoodsList told;
    TakeOut(*letter, told);
    letter->YIsRead = 1;
    return GoodsManager::GetGoodsMoveListByGoodsList(told);
}

std::string YouJianModelManager::GetYouJianFuJianAll() {
    Letters& letters = currCunDang.list_youjian;
    GoodsList told;
    do {
        for (size_t i = letters.size(); i-- > 0;)
            if (HasFuJian(*letters[i])) TakeOut(*letters[i], told);
        if (!told.empty()) std::erase_if(letters, [](const auto& letter) { return !HasFuJian(*letter); });
    } while (CallBack());
    const bool isFull = std::ranges::any_of(letters, [](const auto& letter) { return HasFuJian(*letter); });
    const std::string rest = isFull ? Str("\n", Red("背包空间不足，装不下的还在信里")) : "";
    if (told.empty()) return Red("没提取到任何物品！") + rest;

    std::ranges::stable_partition(told, [](const auto& gObj) { return gObj->GName_base == "金币"; });
    return (Tell(told) + rest).substr(1);
}
