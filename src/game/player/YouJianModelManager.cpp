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
#include "model/Goods.h"
#include "model/User.h"
#include "model/YouJianModel.h"

namespace {

using Letters = List<Ref<YouJianModel>>;
using GoodsList = List<Ref<Goods>>;
constexpr const char* kOverflow = "物品溢出补偿";
constexpr int kOverflowLetters = 6;
const std::string kOverflowText =
    Str("      由于您的包裹空间不足，溢出的物品通过邮件的形式发送给您了，但此类邮件最多保存 ", Blue(kOverflowLetters),
        " 封，请及时提取附件并删除邮件，否则将影响后续的邮件发送！\n      "
        "同时要提醒您的是，您可以通过扩展背包空间或转移到仓库等手段为包裹腾出更多的地方，祝您游戏愉快！");

bool IsOverflow(const Ref<YouJianModel>& letter) { return letter->YTitle == kOverflow; }
int CountOverflow() { return int(std::ranges::count_if(currCunDang.list_youjian, IsOverflow)); }
Ref<YouJianModel> GetLastOverflow() {
    const Letters& letters = currCunDang.list_youjian;
    return *std::ranges::find_if(letters.rbegin(), letters.rend(), IsOverflow);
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

void YouJianModelManager::AddYouJian(const Ref<YouJianModel>& letter) {
    Change<&CunDang::list_youjian>().push_back(letter);
}

bool YouJianModelManager::IsYiChuFull() {
    return CountOverflow() >= kOverflowLetters && GoodsManager::GetShengYuKongJianByPosition(kBaoGuo) < 1;
}

void YouJianModelManager::AddYouJianByGoodsYiChu(const GoodsList& list_goods) {
    if (CountOverflow() < kOverflowLetters)
        return AddYouJian(CreateYouJianObjByTiaoJian("系统邮件", kOverflow, kOverflowText, 0, list_goods));
    // The last of them takes all that comes beyond: nothing that the player has won is lost.
    const auto last = GetLastOverflow();
    last->YGoodsList.insert(last->YGoodsList.end(), list_goods.begin(), list_goods.end());
    last->YIsRead = 0;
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

void YouJianModelManager::SetYouJianIsRead(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter || letter->YIsRead == 1) return;
    letter->YIsRead = 1;
    Change<&CunDang::list_youjian>();
}

int YouJianModelManager::GetYouJianCount_weidu() {
    return int(
        std::ranges::count_if(currCunDang.list_youjian, [](const auto& letter) { return letter->YIsRead != 1; }));
}

void YouJianModelManager::DelYouJian(std::string_view id) {
    if (currCunDang.list_youjian.Erase(&YouJianModel::YId, id)) Change<&CunDang::list_youjian>();
}

// --- Taking attachments ---

namespace {

// Its gold and its goods. They leave the letter before they come into the bag: what has no room there may come back
// into this very letter.
GoodsList TakeOut(YouJianModel& letter) {
    GoodsList goods;
    if (letter.YMoney > 0) goods.push_back(GoodsManager::CreateGoodsObjByMoney(letter.YMoney));
    goods.insert(goods.end(), letter.YGoodsList.begin(), letter.YGoodsList.end());
    letter.YMoney = 0;
    letter.YGoodsList = GoodsList::Empty();
    letter.YIsRead = 1;
    Change<&CunDang::list_youjian>();
    return goods;
}

// Each kind once, the gold first.
GoodsList Joined(const Letters& letters) {
    GoodsList kinds;
    int money = 0;
    for (size_t i = letters.size(); i-- > 0;) {
        money += letters[i]->YMoney;
        for (const auto& gObj : letters[i]->YGoodsList) {
            const auto same = std::ranges::find_if(kinds, [&](const auto& kind) { return IsSameStack(gObj, kind); });
            if (same == kinds.end()) kinds.push_back(GoodsManager::CloneGoodsObj(gObj));
            else (*same)->GCount += gObj->GCount;
        }
    }
    if (money > 0) kinds.insert(kinds.begin(), GoodsManager::CreateGoodsObjByMoney(money));
    return kinds;
}

}  // namespace

bool YouJianModelManager::HasFuJian(const YouJianModel& letter) {
    return letter.YMoney > 0 || !letter.YGoodsList.empty();
}

List<Ref<GoodsMoveModel>> YouJianModelManager::GetYouJianFuJian(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter) return {};
    return GoodsManager::AddJiangLi(TakeOut(*letter), true);
}

std::string YouJianModelManager::GetYouJianFuJianAll() {
    const GoodsList goods = Joined(currCunDang.list_youjian);
    if (goods.empty()) return Red("没提取到任何物品！");
    std::string text;
    for (const auto& gObj : goods)
        text += Str(text.empty() ? "" : "\n", "获得", GoodsManager::GetGoodsShowName(*gObj), "×", Blue(gObj->GCount));
    Change<&CunDang::list_youjian>().clear();
    GoodsManager::AddGoodsList(goods, {.isHuShiGuoLv = false});
    return text;
}
