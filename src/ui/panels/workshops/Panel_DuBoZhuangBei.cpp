#include "ui/panels/workshops/Panel_DuBoZhuangBei.h"

#include "core/CunDang.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/goods/GoodsDuBo.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "model/Goods.h"
#include "model/User.h"
#include "ui/framework/bench/comPriceButton.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"

const Register<Panel_DuBoZhuangBei> registered;

void Panel_DuBoZhuangBei::LoadDiJingShangRen(const std::string& npcImage) {
    SetImageShow(*img_show, npcImage.find('/', 1) == npcImage.npos ? "Hero_Face/" + npcImage : npcImage);
    Load();
}

void Panel_DuBoZhuangBei::Load() {
    text_showMoney->SetText(Str("当前拥有金币：", Blue(currCunDang.currUserObj->UMoney)));
    FillList(*tran_content, "Prefabs/Main/one_dubozhuangbei_prefab", GoodsManager::GetDuBoList(),
             [this](Object& cell, const Ref<Goods>& offer) {
                 cell.SetName(offer->GName_base);
                 cell.Get<one_goodsshow_prefab>("Image_show").LoadGoodsShow(offer);
                 cell.Get<Label>("comText").SetText(Str("名称：", GoodsManager::GetGoodsShowName(*offer)));
                 cell.Get<comPriceButton>("Image_goumai")
                     .LoadAction(GoodsManager::DuBo(offer->GName_base, 1), [this, offer] { TryGouMai(offer); });
             });
}

void Panel_DuBoZhuangBei::TryGouMai(const Ref<Goods>& offer) {
    if (Refuses(GoodsManager::DuBo(offer->GName_base, 1))) return;
    OpenCountSetForm(1, GoodsManager::GetDuBoCount(), [this, offer](int count) { GouMai(offer, count); });
}

void Panel_DuBoZhuangBei::GouMai(const Ref<Goods>& offer, int count) {
    constexpr size_t kMostShown = 5;
    const Action purchase = GoodsManager::DuBo(offer->GName_base, count);
    AskAndDo(
        Str("确定要", Red("花费", Blue(purchase.gold), "金币"), "购买", Blue(count), "件装备吗？"), purchase,
        [=, this] {
            AudioManager::PlayYinXiao(YinXiao::拍卖成功);
            AudioManager::PlayYinXiao(YinXiao::翻书轻);  // the stall is looked at anew
            if (purchase.gained->goods.size() > kMostShown)
                return OpenWaringForm("购买装备成功，由于数量较多，请在包裹中查看！", kDone);
            List<Text> sheets;
            for (const auto& gObj : purchase.gained->goods)
                sheets.push_back(Str(GoodsManager::GetZhuangBeiShowMsg(gObj), "\n---------------------------------"));
            OpenMessageForm_long(MyTool::JoinStr(sheets, "\n"), "装备信息");
        });
}
