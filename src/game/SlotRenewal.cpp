#include "game/SlotRenewal.h"

#include <algorithm>
#include <iterator>
#include <ranges>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/SkillEntry.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/CunDangManager.h"
#include "core/Lookup.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/goods/GoodsBaoShi.h"
#include "game/heroes/HeroPaiQian.h"
#include "game/skills/SkillStrings.h"
#include "game/works/WorkManager.h"
#include "game/works/Work_BaseManager.h"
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

// Shamans of the trolls looked like their priestesses.
void RenewShamans() {
    for (const auto* heroes : {&currCunDang.list_HeroSave, &currCunDang.currFuLuSetModel->list_fulu})
        for (const auto& hero : *heroes)
            if (hero->HName_base == "巨魔萨满" && hero->HImg_face == "人型6671") hero->HImg_face = "人型4621";
}

// The main hero could be sent out, too, and nobody walks without him to where he is called back.
void CallBackZhuJue() {
    const auto errand = currCunDang.list_paiqian.Find(&PaiQianModel::PHId, currCunDang.currUserObj->UHeroId);
    if (errand) void(HeroManager::JieSuanPaiQian(errand));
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
    {130, RenewShamans},
    {131, CallBackZhuJue},
};
static_assert(std::ranges::is_sorted(kRenewals, {}, &Renewal::step));

}  // namespace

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

void BringUpToDate() {
    const auto& user = currCunDang.currUserObj;
    if (!user || user->UGengXinJinDu >= GetStepOfToday()) return;
    for (const auto& [step, renew] : kRenewals)
        if (user->UGengXinJinDu < step) renew();
    user->UGengXinJinDu = GetStepOfToday();
    Change<&CunDang::currUserObj>();
}

int GetStepOfToday() { return std::rbegin(kRenewals)->step; }
