#include "game/player/YouJianModelManager.h"

#include <algorithm>

#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsAdd.h"
#include "game/goods/GoodsCreate.h"
#include "game/goods/GoodsNames.h"
#include "model/Goods.h"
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

// Only goods that are alike in everything but their number lie in one stack.
bool IsSameStack(const Ref<Goods>& a, const Ref<Goods>& b) {
    return a->GObj_base && a->GObj_base->GCanDieJia == 1 && !a->GZhuangBeiMsg && !b->GZhuangBeiMsg &&
           a->GName_base == b->GName_base && a->GName == b->GName && a->GPinZhi == b->GPinZhi &&
           a->GFuJiaMsg == b->GFuJiaMsg && a->GIsLock == b->GIsLock;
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

void YouJianModelManager::AddYouJianByGoodsYiChu(const GoodsList& list_goods) {
    Letters& letters = currCunDang.list_youjian;
    const auto isOverflow = [](const auto& letter) { return letter->YTitle == kOverflow; };
    if (std::ranges::count_if(letters, isOverflow) < kOverflowLetters)
        return AddYouJian(CreateYouJianObjByTiaoJian("系统邮件", kOverflow, kOverflowText, 0, list_goods));
    // The last of them takes what comes beyond: nothing that the player has won is lost.
    const auto last = std::ranges::find_if(letters.rbegin(), letters.rend(), isOverflow);
    (*last)->YGoodsList.insert((*last)->YGoodsList.end(), list_goods.begin(), list_goods.end());
    (*last)->YIsRead = 0;
    Change<&CunDang::list_youjian>();
}

std::string YouJianModelManager::AddYouJianForOtherCunDang(int cundangNum, const Ref<YouJianModel>& letter) {
    const std::string slot = Str("cundang", cundangNum);
    try {
        if (CunDangManager::PeekIndex(slot).empty()) return "读取存档失败";
        auto letters = CunDangManager::Peek<&CunDang::list_youjian>(slot);
        if (letters.IsNull()) return "解析邮件失败";
        letters.push_back(letter);
        CunDangManager::SaveInto<&CunDang::list_youjian>(slot, letters);
        return "";
    } catch (const std::exception&) { return "读取存档失败"; }
}

// --- Reading ---

Ref<YouJianModel> YouJianModelManager::GetYouJianById(std::string_view id) {
    return currCunDang.list_youjian.Find(&YouJianModel::YId, id);
}

void YouJianModelManager::SetYouJianIsRead(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter) return;
    letter->YIsRead = 1;
    Change<&CunDang::list_youjian>();
}

int YouJianModelManager::GetYouJianCount_weidu() {
    return int(
        std::ranges::count_if(currCunDang.list_youjian, [](const auto& letter) { return letter->YIsRead == 0; }));
}

void YouJianModelManager::DelYouJian(std::string_view id) {
    if (currCunDang.list_youjian.Erase(&YouJianModel::YId, id)) Change<&CunDang::list_youjian>();
}

// --- Taking attachments ---

List<Ref<GoodsMoveModel>> YouJianModelManager::GetYouJianFuJian(std::string_view id) {
    const auto letter = GetYouJianById(id);
    if (!letter) return {};
    GoodsList taken;
    if (letter->YMoney > 0) taken.push_back(GoodsManager::CreateGoodsObjByMoney(letter->YMoney));
    taken.insert(taken.end(), letter->YGoodsList.begin(), letter->YGoodsList.end());
    const auto moves = GoodsManager::GetGoodsMoveListByGoodsList(taken);
    letter->YMoney = 0;
    letter->YGoodsList = {};
    letter->YIsRead = 1;
    Change<&CunDang::list_youjian>();
    GoodsManager::AddGoodsList(taken);
    return moves;
}

std::string YouJianModelManager::GetYouJianFuJianAll() {
    GoodsList taken;
    int money = 0;
    for (size_t i = currCunDang.list_youjian.size(); i-- > 0;) {
        const auto& letter = currCunDang.list_youjian[i];
        money += std::max(0, letter->YMoney);
        for (const auto& each : letter->YGoodsList) {
            const auto stack = std::ranges::find_if(taken, [&](const auto& other) { return IsSameStack(each, other); });
            if (stack == taken.end()) taken.push_back(each);
            else (*stack)->GCount += each->GCount;
        }
    }
    if (money > 0) taken.insert(taken.begin(), GoodsManager::CreateGoodsObjByMoney(money));
    if (taken.empty()) return Red("没提取到任何物品！");

    List<Text> lines;
    for (const auto& each : taken)
        lines.push_back(Str("获得", GoodsManager::GetGoodsShowName(*each), "×", Blue(each->GCount)));
    currCunDang.list_youjian = Letters::Empty();
    Change<&CunDang::list_youjian>();
    GoodsManager::AddGoodsList(taken);
    return MyTool::JoinStr(lines, "\n");
}
