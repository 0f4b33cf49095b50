#include "ui/panels/workshops/Panel_Goods_CiZhuiSet.h"

#include "catalogues/Skill_BaseManager.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/goods/GoodsCiZhui.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsNames.h"
#include "game/goods/GoodsSkills.h"
#include "game/goods/ZhuangBeiMsg.h"
#include "game/skills/SkillNames.h"
#include "model/Goods.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_goodsshow_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/framework/widgets/Moments.h"
#include "ui/panels/goods/Panel_GoodsSelect.h"
#include "ui/panels/goods/Panel_GoodsSelect_more.h"
#include "ui/panels/skills/Panel_SkillMsg.h"
#include "ui/panels/skills/Panel_SkillSelect.h"
#include "ui/panels/workshops/Panel_Goods_CiZhuiSelect.h"

namespace {

const Register<Panel_Goods_CiZhuiSet> registered;

constexpr const char *kTiQu = "提取词缀", *kTaoZhuang = "套装词缀", *kTiHuan = "词缀替换", *kAll = "全部";
constexpr const char* kOnlySee = "只读模式，需要到军团铁匠铺操作！";

Ref<Skill_BeiDong> SkillOf(std::string_view cName) { return Skill_BaseManager::CreateSkill_BeiDongByName(cName, 1); }
std::string ShowName(const Skill_BeiDong& ciZhui, bool showDesc = false) {
    return SkillManager::GetSkill_SkillBeiDongShowName(ciZhui, showDesc);
}

}  // namespace

void Panel_Goods_CiZhuiSet::OnCreate() {
    btn_group_type->LoadButtonGroup([this](const std::string& type) {
        AudioManager::PlayYinXiao(YinXiao::点击);
        LoadContent(type);
    });
    btn_group_caozuo->LoadButtonGroup([this](const std::string& caoZuo) {
        isTiHuan = caoZuo == kTiHuan;
        LoadCurrZhuangBeiMsg();
    });
    MyOnClick(*btn_selectZhuangBei, [this] { TiQu(); });
    MyOnClick(*bnt_piliangtiqu, [this] { TiQuMore(); });
    MyOnClick(*btn_text_currkey, [this] { InputKey(); });
}

void Panel_Goods_CiZhuiSet::LoadCiZhuiSet(bool isSeeOnly_) {
    isSeeOnly = isSeeOnly_;
    gId_select = "";
    btn_group_type->SetBtnActive(kTiQu);
    LoadContent(kTiQu);
}

void Panel_Goods_CiZhuiSet::LoadContent(const std::string& type) {
    isTiQu = type == kTiQu;
    tran_content_tiqu->SetActive(isTiQu);
    tran_content_fujia->SetActive(!isTiQu);
    isTiQu ? LoadCiZhuiTiQuPanel() : LoadCiZhuiFuJiaCtl();
}

void Panel_Goods_CiZhuiSet::LoadLists() { isTiQu ? store.Show(kSamePage) : pieces.Show(kSamePage); }

// --- The store ---

void Panel_Goods_CiZhuiSet::LoadCiZhuiTiQuPanel() {
    currKey = "";
    store.Filter(
        *class_cType_tiqu,
        [](const Ref<GoodsCiZhui>& spare, const Text& type) {
            return spare->CType == (type == kTaoZhuang ? "套装" : "特殊");
        },
        kTaoZhuang);
    store.only = [this](const Ref<GoodsCiZhui>& spare) {
        return spare->CName.find(currKey) != Text::npos &&
               Skill_BaseManager::CreateSkill_BeiDongByName(spare->CName, 1);
    };
    store.then = [this](const auto&) { text_currkey->SetText(currKey); };
    store.none = "抽屉还空着";
    store.choiceSound = YinXiao::点击;
    store.Load([] { return currCunDang.list_goods_cizhui; }, "Prefabs/Main/one_cizhui_prefab",
               [this](Object& cell, const Ref<GoodsCiZhui>& spare) {
                   cell.SetName(spare->CName);
                   cell.Get<Label>("comText").SetText(ShowName(*SkillOf(spare->CName)));
                   cell.Get<Label>("comText_count").SetText(Str("× ", Blue(spare->CCount)));
                   MyOnClick(cell, [this, spare] { OpenCiZhui(spare); });
               });
}

void Panel_Goods_CiZhuiSet::InputKey() {
    const auto entered = [this](const std::string& key) {
        currKey = key;
        store.Show();
    };
    Open<Panel_GetInputMsg>().LoadGetInputMsg(entered, currKey, "输入关键字", {"中文"});
}

void Panel_Goods_CiZhuiSet::OpenCiZhui(const Ref<GoodsCiZhui>& spare) {
    const auto ciZhui = SkillOf(spare->CName);
    comButtonMenu::Menu menu;
    if (spare->CCount > 2) menu["随机词缀"] = Blue("随机词缀");
    Open<Panel_SkillMsg_duan>().LoadSkillMessageDuan(
        Str(ShowName(*ciZhui, true), "\n",
            Brown(Blue(3), " 个同类种词缀外加 ", Blue(1000), " 金币可以生成一个随机词缀\n当前词缀数量：",
                  Blue(spare->CCount))),
        menu, [this, cName = spare->CName](const std::string&) { SuiJi(cName); }, "技能信息");
}

void Panel_Goods_CiZhuiSet::SuiJi(const Text& cName) {
    const auto roll = [=, this](int count) {
        const Action rolls = GoodsManager::DoSuiJiCiZhui(cName, count);
        Do(rolls, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenMessageForm_duan(rolls.gained->text, "随机结果");
        });
    };
    const int most = GoodsManager::GetSuiJiCiZhuiMaxCount(cName);
    if (most > 1) OpenCountSetForm(1, most, roll, 1);
    else roll(1);
}

// --- Off a piece ---

void Panel_Goods_CiZhuiSet::TiQu() {
    if (isSeeOnly) return OpenWaringForm(kOnlySee);
    Open<Panel_GoodsSelect>().LoadGoodsSelect(GoodsManager::GetZhuangBeiListForTiQu(),
                                              [this](const Ref<Goods>& gObj) { TiQuFrom(gObj); }, true,
                                              {.none = "包裹里没有能提取词缀的装备\n穿着的、锁定的不算"});
}

void Panel_Goods_CiZhuiSet::TiQuFrom(const Ref<Goods>& gObj) {
    const auto take = [=, this](const Ref<Skill_BeiDong>& ciZhui) {
        Do(GoodsManager::DoTiQuZhuangBeiCiZhui(gObj->GId, ciZhui->SName), [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenWaringForm(Str("提取", ShowName(*SkillOf(ciZhui->SName)), "成功！"), kDone);
            store.Show();
        });
    };
    Ask(Str("确定要", Red("花费 ", Blue(GoodsManager::GetTiQuCiZhuiMoneyNeed(*gObj)), " 金币"), "提取装备 ",
            GoodsManager::GetGoodsShowName(*gObj), " 的词缀吗？"),
        [=, this] {
            Open<Panel_Goods_CiZhuiSelect>().LoadCiZhuiSelect(GoodsManager::GetCiZhuiListForTiQu(gObj), take,
                                                              "提取词缀");
        });
}

void Panel_Goods_CiZhuiSet::TiQuMore() {
    constexpr int kMinPinZhi = 3;
    const auto take = [this](const List<Ref<Goods>>& chosen) {
        const Action taking = GoodsManager::DoTiQuZhuangBeiCiZhui(chosen);
        Do(taking, [=, this] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenMessageForm_long(taking.gained->text, "装备提取结果");
            store.Show();
        });
    };
    Open<Panel_GoodsSelect_more>().LoadGoodsSelectMore(GoodsManager::GetZhuangBeiListForTiQu(kMinPinZhi), take);
}

// --- Onto a piece ---

void Panel_Goods_CiZhuiSet::LoadCiZhuiFuJiaCtl() {
    pieces.Filter(
        *class_type,
        {kAll, "剑", "匕首", "斧", "锤", "长柄", "弓", "法杖", "拳套", "布甲", "皮甲", "锁甲", "板甲", "饰品"},
        [](const Ref<Goods>& gObj, const Text& type) {
            return type == (type == GoodsSort::饰品 ? gObj->GObj_base->GSort : gObj->GObj_base->GType);
        });
    pieces.Filter(*class_pinjie, {kAll, "4阶", "5阶", "6阶"},
                  [](const Ref<Goods>& gObj, const Text& pinJie) { return pinJie == Str(gObj->GPinZhi, "阶"); });
    isTiHuan = true;
    btn_group_caozuo->SetBtnActive(kTiHuan);
    pieces.then = [this](const auto&) { LoadCurrZhuangBeiMsg(); };  // also of a piece that a filter leaves out
    pieces.none = "包裹里没有4阶以上的装备\n穿着的、锁定的不算";
    pieces.choiceSound = YinXiao::翻书轻;
    pieces.Load(GoodsManager::GetZhuangBeiListForTiHuan, "Prefabs/Main/one_goodsshow_prefab",
                [this](Object& cell, const Ref<Goods>& gObj) {
                    if (gId_select.empty()) gId_select = gObj->GId;
                    cell.SetName(gObj->GName_base);
                    cell.Get<one_goodsshow_prefab>().LoadGoodsShow(gObj, gObj->GId == gId_select);
                    MyOnClick(cell, [this, gObj] {
                        gId_select = gObj->GId;
                        BeginAtTop(*tran_content_cizhuitihuan);
                        pieces.Show(kSamePage);
                    });
                });
}

void Panel_Goods_CiZhuiSet::LoadCurrZhuangBeiMsg() {
    const auto gObj = GoodsManager::GetZhuangBeiById(gId_select);
    const std::string none = "还没选择装备";
    bench_fujia->LoadPiece(gObj, gObj ? Str("当前装备：", GoodsManager::GetGoodsShowName(*gObj)) : none);
    materials->LoadPrice(GoodsManager::DoReplaceCiZhui(gId_select, "", ""));
    tran_content_cizhuitihuan->SetActive(isTiHuan);
    tran_content_goodsMsg->SetActive(!isTiHuan);
    if (!isTiHuan) return text_goodsMsg->setCurrTextShow(gObj ? GoodsManager::GetZhuangBeiShowMsg(gObj) : none);
    const auto own =
        gObj ? GoodsManager::GetBeiDongListFromZhuangBei(gObj, GoodsManager::kOnlyCiZhui) : List<Ref<Skill_BeiDong>>();
    text_cizhui_none->SetText(gObj ? "" : "装备上的词缀挂在这里，可以用抽屉里的替换");
    FillList(*list_cizhui, "Prefabs/Main/one_cizhui_tihuan_prefab", own,
             [&](Object& cell, const auto& ciZhui) { LoadCiZhui(cell, gObj, ciZhui); });
}

void Panel_Goods_CiZhuiSet::LoadCiZhui(Object& cell, const Ref<Goods>& gObj, const Ref<Skill_BeiDong>& ciZhui) {
    const bool isGuDing = GoodsManager::CheckCiZhuiIsGuDing(ciZhui->SName);
    // The names of these don't tell their level.
    const bool hasLevel = ciZhui->SName.ends_with("·套") || ciZhui->SValue_LevelJiaCheng == 0;
    cell.SetName(ciZhui->SName);
    cell.Get<Image>("Image_tag").SetPicture(isGuDing ? "bench/tag_fixed" : "bench/tag");
    cell.Get<Label>("Image_tag/comText")
        .SetText(ShowName(*ciZhui, true) + (hasLevel ? Str(" ", Magenta("[L", ciZhui->SLevel, "]")) : ""));
    Object& button = cell.Child("Image_tag/Image_select");
    button.SetActive(!isGuDing);
    MyOnClick(button, [=, this, &cell] { TiHuan(gObj, ciZhui, cell); });
}

void Panel_Goods_CiZhuiSet::TiHuan(const Ref<Goods>& gObj, const Ref<Skill_BeiDong>& ciZhui, Object& cell) {
    if (isSeeOnly) return OpenWaringForm(kOnlySee);
    if (const std::string lacking = GoodsManager::CheckTiHuanGongJu(gObj->GId); !lacking.empty())
        return OpenWaringForm(lacking);
    const auto replace = [=, this, &cell](const Ref<Skill_BeiDong>& added) {
        const Action work = GoodsManager::DoReplaceCiZhui(gObj->GId, ciZhui->SName, added->SName, ciZhui->SFuJiaMsg);
        Do(work, [this, &cell] {
            AudioManager::PlayYinXiao(YinXiao::打造);
            Moments::Gold(cell);
        });
    };
    Open<Panel_SkillSelect>().LoadSkillSelect_beidong(GoodsManager::GetCiZhuiListForTiHuan(gObj, ciZhui->SName),
                                                      replace, "词缀选择");
}
