#include "game/SlotLoading.h"

#include <algorithm>
#include <iterator>
#include <stdexcept>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "core/Numbers.h"
#include "engine/Log.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/goods/GoodsCunChu.h"
#include "game/goods/GoodsPaiMaiManager.h"
#include "game/heroes/FireFangAnManager.h"
#include "game/heroes/HeroMoXing.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/heroes/HeroRoster.h"
#include "game/heroes/LianXieModelManager.h"
#include "game/player/ChengJiuManager.h"
#include "game/player/DaoJiShiManager.h"
#include "game/player/UserFuLu.h"
#include "game/player/UserLists.h"
#include "game/player/UserManager.h"
#include "game/player/UserSettings.h"
#include "game/player/User_OtherManager.h"
#include "game/skills/SkillStrings.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
#include "game/world/JingJiChangModelManager.h"
#include "game/world/JunTuanZhuDiManager.h"
#include "game/world/MapManager.h"
#include "game/world/MapMuBiaoCunDang.h"
#include "game/world/ShiLiManager.h"
#include "model/Goods.h"
#include "model/HeroRelated.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"
#include "model/Work.h"
#include "model/YouJianModel.h"

namespace {

// Models that are another one today, and their portraits with them.
constexpr std::pair<std::string_view, std::string_view> kModelsBefore[] = {
    {"竹叶青", "毒蛇"},
    {"金粉小鬼", "烈焰小鬼"},
    {"利息恶魔", "恶魔领主"},
    {"墙缝恶魔", "触须"},
    {"黑灯暗影恶魔", "眼柄"},
    {"晚霞元素", "火儿3"},
    {"灰旗牧师", "灰旗圣骑士"},
    {"渡口的老贺", "人类战士"},
    {"教堂里的沈晦", "人类精英牧师"},
    {"地图里的鼓骨", "兽人精英萨满"},
    {"歇脚的康整点", "人类圣骑士"},
    {"歇脚的四代锤", "矮人圣骑士"},
    {"歇脚的第二步", "侏儒法师"},
    {"歇脚的浅勺", "暗夜精灵牧师"},
    {"歇脚的汤婆婆", "巨魔萨满"},
    {"歇脚的断角", "兽人战士"},
    {"歇脚的大角", "牛头人战士"},
    {"歇脚的回音", "被遗忘者牧师"},
    {"搬宝小鬼", "小鬼"},  // still an enemy, but far too strong for a companion
};

void RenewModels(const List<Ref<Hero_save>>& heroes) {
    for (const auto& hero : heroes)
        for (Text* name : {&hero->HName_base, &hero->HImg_face})
            if (const auto today = Lookup(kModelsBefore, *name); !today.empty()) *name = today;
}
// What a model has gained goes on with the one that it is today, unless that has gained something itself.
void RenewJinHua() {
    const auto& records = currCunDang.list_model_jinhua;
    for (const auto& record : records) {
        const auto today = Lookup(kModelsBefore, record->HName_base);
        if (!today.empty() && !Hero_BaseManager::HasModel(record->HName_base) &&
            !records.Contains(&ModelJinHua::HName_base, today))
            record->HName_base = today;
    }
}
void ForgetModelsBefore() {
    for (const auto& [before, today] : kModelsBefore)
        if (!Hero_BaseManager::HasModel(before)) currCunDang.list_tujian.Erase(&HTuJianModel::MName, before);
}

// Heroes whose template content no longer has. Fused models are templates too, so their list is read first.
void SetAsideUnknownHeroes() {
    auto& unknown = currCunDang.list_HeroSave_weizhi;
    std::erase_if(currCunDang.list_HeroSave, [&](const auto& hero) {
        if (Hero_BaseManager::CreateHero_BaseByXiuZheng(hero->HName_base)) return false;
        Log::Error(Str("成员“", hero->HName, "”的模型“", hero->HName_base, "”已不存在，先留在存档中"));
        unknown.push_back(hero);
        return true;
    });
}

// What lacks the very thing that it is about, in a save that somebody altered.
void DropShells() {
    std::erase_if(currCunDang.list_GuYongBing, [](const auto& contract) { return !contract->GHObj; });
    std::erase_if(currCunDang.list_paimai, [](const auto& lot) { return !lot->PGoodsObj; });
}

// Who stood in a region that content no longer has begins again where its race does.
void LeaveLostRegion() {
    const auto& user = currCunDang.currUserObj;
    if (!user || Map_BaseManager::CreateQuYuObjByName(user->UQuYuName)) return;
    if (const auto zhuJue = HeroManager::GetHeroSaveZhuJue())
        UserManager::UpdateUserObj_quyu(UserManager::GetChuShiQuYuNameBySort(zhuJue->HSort));
}

// In an order that matters: the player's record comes late, and some read by its side and region.
constexpr void (*kReaders[])() = {
    UserManager::ReadUserSetList,
    CunDangManager::ReadList<&CunDang::list_goodsZhiDingGet>,
    CunDangManager::ReadList<&CunDang::list_XiaoXiList>,
    CunDangManager::ReadList<&CunDang::list_HeroSave>,
    [] { RenewModels(currCunDang.list_HeroSave); },
    HeroManager::ReadModelRongHeList,
    SetAsideUnknownHeroes,
    CunDangManager::ReadList<&CunDang::list_HeroZhuangBeiFangAn>,
    CunDangManager::ReadList<&CunDang::list_GuYongBing>,
    CunDangManager::ReadList<&CunDang::list_xiyou>,
    CunDangManager::ReadList<&CunDang::list_npcqinmidu>,
    CunDangManager::Read<&CunDang::list_tujian>,
    ForgetModelsBefore,
    FireFangAnManager::ReadFireFangAnList,
    CunDangManager::ReadList<&CunDang::list_SkillZuZhuang>,
    DaoJiShiManager::ReadDaoJiShiList,
    [] { GoodsManager::ReadGoodsList(0); },
    [] { GoodsManager::ReadGoodsList(1); },
    [] { GoodsManager::ReadGoodsList(2); },
    CunDangManager::ReadList<&CunDang::list_baoshi_cangku>,
    CunDangManager::Read<&CunDang::list_chuansongjuanzhou>,
    CunDangManager::ReadList<&CunDang::list_zhiyexunzhang>,
    CunDangManager::ReadList<&CunDang::list_goods_cizhui>,
    CunDangManager::ReadList<&CunDang::list_work>,
    CunDangManager::ReadList<&CunDang::list_work_xuanshang>,
    CunDangManager::ReadList<&CunDang::list_FuBenData>,
    CunDangManager::ReadList<&CunDang::list_youjian>,
    CunDangManager::ReadList<&CunDang::list_message>,
    CunDangManager::ReadList<&CunDang::list_zhenfa>,
    LianXieModelManager::ReadLianXieList,
    CunDangManager::ReadList<&CunDang::list_yijididian>,
    [] { MapManager::ReadQuYuBeiZhuList(); },
    ChengJiuManager::ReadChengJiuList,
    User_OtherManager::ReadUser_OtherObj,
    CunDangManager::ReadList<&CunDang::list_yuyan>,
    ShiLiManager::ReadShiLiList,
    TaiTanZhiXinManager::ReadTaiTanZhiXinFangAnObj,
    CunDangManager::Read<&CunDang::currZuoQiPeiYangObj>,
    JingJiChangModelManager::ReadJingJiChangModelList,
    JunTuanZhuDiManager::ReadJunTuanZhuDiObj,
    CunDangManager::ReadList<&CunDang::list_cangbaotu>,
    HeroManager::ReadPaiQianList,
    CunDangManager::Read<&CunDang::currUserObj>,
    LeaveLostRegion,
    GoodsPaiMaiManager::ReadGoodsPaiMaiList,
    DropShells,
    TaiTanZhiXinManager::ReadTaiTanZhiXinSuiPianList,
    UserManager::ReadFuLuSetModel,
    [] { RenewModels(currCunDang.currFuLuSetModel->list_fulu); },
    CunDangManager::ReadList<&CunDang::currFuLuSetFangAnList>,
    UserManager::ReadAutoCaiJi,
    CunDangManager::Read<&CunDang::list_log_siwang>,
    CunDangManager::ReadList<&CunDang::list_model_jinhua>,
    RenewJinHua,
    CunDangManager::ReadList<&CunDang::list_touxianghanhua>,
    CunDangManager::ReadList<&CunDang::list_skillzuhe>,
    [] {
        if (currCunDang.currUserObj) MapManager::ReadQuYuMuBiaoList();
    },
};

// Goods that are worn by nobody any more come back into the bag.
void FreeGoodsOfLostHeroes() {
    if (CunDangManager::IsLost("list_HeroSave")) return;
    const auto isWorn = [](const auto& gObj) {
        const auto wears = [&](const auto& hero) { return hero->HId == gObj->GPosition; };
        return std::ranges::any_of(currCunDang.list_HeroSave, wears) ||
               std::ranges::any_of(currCunDang.list_HeroSave_weizhi, wears);
    };
    for (const auto& gObj : currCunDang.list_goods_baoguo)
        if (gObj->GPosition.size() > 10 && !isWorn(gObj)) gObj->GPosition = "0";
    Change<&CunDang::list_goods_baoguo>();
}

// Whatever goods the player has, or can bid for.
template <class Renew>
void RenewGoods(Renew renew) {
    const auto renewList = [&](const List<Ref<Goods>>& list) {
        for (const auto& gObj : list) renew(*gObj);
    };
    renewList(currCunDang.list_goods_baoguo);
    renewList(currCunDang.list_goods_cangku);
    renewList(currCunDang.list_goods_juntuancangku);
    for (const auto& letter : currCunDang.list_youjian) renewList(letter->YGoodsList);
    for (const auto& lot : currCunDang.list_paimai) renew(*lot->PGoodsObj);
}

// A named piece carries another affix today. Older ones of a suit would make no whole one with newer ones.
void RenewAffix(std::string_view name, std::string_view before, std::string_view today) {
    RenewGoods([&](Goods& gObj) {
        if (!gObj.GName.starts_with(name) || !gObj.GZhuangBeiMsg) return;
        Text& affixes = gObj.GZhuangBeiMsg->GCiZhuiStr;
        if (affixes.find(today) == Text::npos) affixes = MyTool::Replace(affixes, before, today);
    });
}

// A work in hand tells, and asks for, what it does today, unless one has together what it asked for. It ends where it
// does today: who waits there may have moved.
void RenewWorks() {
    for (const auto& work : currCunDang.list_work) {
        const auto today = work->WSort == WorkSort::支线 ? Work_BaseManager::CreateWorkByName(work->WName) : nullptr;
        if (!today || today->WType != work->WType) continue;
        work->WToQuYu = today->WToQuYu;
        work->WToNPC = today->WToNPC;
        const bool isParcel = work->WType == WorkType::运送;
        if (!isParcel && WorkManager::CheckWorkIsDone(*work)) continue;
        work->WDesc = today->WDesc;
        work->WDialog_done = today->WDialog_done;
        if (work->WType == WorkType::收集) work->WList_Goods = today->WList_Goods;
        for (const auto& need : work->WList_Goods)
            if (isParcel) need->GetQuYu = today->WToQuYu;
            else if (const auto now = today->WList_Goods.Find(&WorkGoods::XGName, need->XGName)) *need = *now;
        if (work->WList_JiSha.size() != today->WList_JiSha.size()) continue;
        for (size_t i = 0; i < work->WList_JiSha.size(); ++i) {
            WorkJiSha& kill = *work->WList_JiSha[i];
            const int done = kill.XCount_done;
            kill = *today->WList_JiSha[i];
            kill.XCount_done = std::min(done, kill.XCount_need);
        }
    }
}

// Two companions have each other's numbers: a contract is still with the same one.
void RenumberContracts() {
    RenewGoods([](Goods& gObj) {
        if (gObj.GName_base == "生命契约" && (gObj.GFuJiaMsg == "115" || gObj.GFuJiaMsg == "124"))
            gObj.GFuJiaMsg = gObj.GFuJiaMsg == "115" ? "124" : "115";
    });
}

// Heroes are asked by name what they know. Stones, combinations and the rules for captives name skills without a level.
void RenewSkills() {
    const auto renewHeroes = [](const List<Ref<Hero_save>>& heroes) {
        for (const auto& hero : heroes)
            for (Text* skills : {&hero->HSkill_ZhuDongStr, &hero->HSkill_BeiDoneStr})
                *skills = SkillManager::SkillStrShengJie(*skills, 0);
    };
    renewHeroes(currCunDang.list_HeroSave);
    renewHeroes(currCunDang.currFuLuSetModel->list_fulu);
    const auto renew = [](Text& name) { name = Text(SkillToday(name)); };
    RenewGoods([&](Goods& gObj) { renew(gObj.GFuJiaMsg); });
    for (const auto& stone : List<Ref<GoodsBaoShiModel>>(currCunDang.list_baoshi_cangku)) {
        const std::string_view today = SkillToday(stone->GSkillName);
        if (today == stone->GSkillName) continue;
        std::erase(currCunDang.list_baoshi_cangku, stone);
        GoodsManager::AddBaoShi(stone->GName, today, stone->GCount);
    }
    for (const auto& zuHe : currCunDang.list_skillzuhe) renew(zuHe->ZSkillName_teshu);
    if (const auto& other = currCunDang.currUserOtherObj) std::ranges::for_each(other->LockYuYanSkillList, renew);
    const auto renewRule = [&](auto& rule) {
        for (List<Text>* names : {&rule.FList_zhudong, &rule.FList_beidong}) std::ranges::for_each(*names, renew);
    };
    renewRule(*currCunDang.currFuLuSetModel);
    for (const auto& preset : currCunDang.currFuLuSetFangAnList) renewRule(*preset);
}

// Talents have other names or tiers than before. Those that no longer stand on one in the tier below are given back.
void RenewTianFu() {
    if (!currCunDang.currUserOtherObj) return;
    List<Text>& active = Change<&CunDang::currUserOtherObj>()->TianFuList;
    List<Text> kept, places;
    for (char tier = '1'; tier <= '5'; ++tier)
        for (const Text& name : active) {
            const auto talent =
                Skill_BaseManager::CreateSkill_BeiDongByName(SkillToday(name), 1, Skill_BaseManager::kQuietly);
            if (!talent || !talent->SFuJiaMsg.ends_with(tier) || places.Contains(talent->SFuJiaMsg)) continue;
            Text below = talent->SFuJiaMsg;
            --below.back();
            if (tier > '1' && !places.Contains(below)) continue;
            places.push_back(talent->SFuJiaMsg);
            kept.push_back(talent->SName);
        }
    active = kept;
}

struct Renewal {
    int step;  // saves from before it need the renewal
    void (*renew)();
};
// The newest last. What follows content moves there, with a step of its own, when that content has changed.
constexpr Renewal kRenewals[] = {
    {103, FreeGoodsOfLostHeroes},
    {118, [] { RenewAffix("报数的狼", "尖牙之怒·套", "狼人形态·套"); }},
    {118, [] { RenewAffix("独眼狼", "尖牙嘶吼·套", "狼人形态·套"); }},
    {127, RenumberContracts},
    {128, [] { RenewAffix("砌墙人", "勇气之源·套", "脚底下生根·套"); }},
    {128, [] { RenewAffix("先离席就输", "野蛮冲撞·套", "牛气冲天·套"); }},
    {128, [] { RenewAffix("先离席就输", "疯狂践踏·套", "力量增幅·套"); }},
    {128, [] { RenewAffix("虫后的回礼", "组合·毒杀", "剧毒回响"); }},
    {128, RenewTianFu},
    {129, RenewWorks},
    {129, RenewSkills},
};
static_assert(std::ranges::is_sorted(kRenewals, {}, &Renewal::step));

void BringUpToDate() {
    const auto& user = currCunDang.currUserObj;
    if (!user || user->UGengXinJinDu >= GetStepOfToday()) return;
    for (const auto& [step, renew] : kRenewals)
        if (user->UGengXinJinDu < step) renew();
    user->UGengXinJinDu = GetStepOfToday();
    Change<&CunDang::currUserObj>();
}

}  // namespace

int GetStepOfToday() { return std::rbegin(kRenewals)->step; }

void ReadCunDangData(const std::string& cunDangName) {
    CunDangManager::Open(cunDangName);
    for (const auto read : kReaders) read();
    if (!currCunDang.currUserObj && (CunDangManager::IsLost("currUserObj") || !currCunDang.list_HeroSave.empty()))
        throw std::runtime_error("玩家资料已损坏");
    for (const auto& hero : currCunDang.list_HeroSave_weizhi)
        if (currCunDang.currUserObj && hero->HId == currCunDang.currUserObj->UHeroId)
            throw std::runtime_error(Str("这个版本没有主角的模型“", hero->HName_base, "”，存档保持原样"));
    if (currCunDang.currUserObj && !HeroManager::GetHeroSaveZhuJue()) throw std::runtime_error("主角不在队伍名单里");
    BringUpToDate();
    CunDangManager::MarkUnsaved();  // what was set right while it was read
    currCunDang.currBackColor = GetColorByValue(UserManager::GetUserSetByKey_int(Setting::背景亮度));
}

std::string GetLostMessage() {
    static const std::pair<std::string_view, const char*> kNames[] = {
        {"list_HeroSave", "成员"},
        {"list_HeroModel_ronghe", "融合的模型"},
        {"list_HeroZhuangBeiFangAn", "装备方案"},
        {"list_GuYongBing_己方", "佣兵"},
        {"list_FireFangAn", "战斗方案"},
        {"list_goods_baoguo", "包裹"},
        {"list_goods_cangku", "仓库"},
        {"list_goods_juntuancangku", "军团仓库"},
        {"list_baoshi_cangku", "宝石"},
        {"list_zhiyexunzhang", "职业勋章"},
        {"list_work", "任务"},
        {"list_youjian", "邮件"},
        {"list_zhenfa", "阵法"},
        {"list_chengjiu", "成就"},
        {"list_UserSet", "设置"},
        {"currJunTuanZhuDi", "军团驻地"},
    };
    std::string names;
    bool hasOthers = false;
    for (const Text& key : CunDangManager::LostLists()) {
        const char* name = Lookup(kNames, key);
        if (!name) hasOthers = true;
        else names += Str(names.empty() ? "" : "、", name);
    }
    if (hasOthers) names += names.empty() ? "一些记录" : "和其他记录";
    return names.empty()
               ? ""
               : Str("这个存档有损坏的部分，现在是空的：", names, "\n在恢复备份或放弃它们之前，游戏不再备份这个存档。");
}

std::string GetLostSharedMessage() {
    std::string names;
    for (const Text& key : CunDangManager::LostSharedLists())
        names += Str(names.empty() ? "" : "、", key == "list_yuyan"          ? "语言"
                                                : key == "list_model_jinhua" ? "模型的进化"
                                                                             : "圣器碎片");
    return names.empty() ? "" : Str("所有存档共用的记录有损坏的部分，现在是空的：", names);
}

Color GetColorByValue(int value) {
    const int steps = std::clamp(value, 1, 10) - 1;
    const float grey = std::clamp(float(steps) * -10.888889f + 255, 157.f, 255.f) / 255;
    return {grey, grey, grey};
}
