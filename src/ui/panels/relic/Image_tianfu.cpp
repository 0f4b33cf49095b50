#include "ui/panels/relic/Image_tianfu.h"

#include <algorithm>

#include "catalogues/Skill_BaseManager.h"
#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/Kinds.h"
#include "game/heroes/HeroRoster.h"
#include "game/skills/SkillNames.h"
#include "game/skills/TaiTanZhiXinManager.h"
#include "model/Hero_save.h"
#include "model/Skill.h"
#include "model/User.h"

namespace {

const Register<Image_tianfu> registered;

constexpr struct {
    std::string_view profession;
    const char* trees[3];
} kTrees[] = {
    {ZhiYe::战士, {"战斗", "狂暴", "防御"}},   {ZhiYe::法师, {"奥术", "火焰", "冰霜"}},
    {ZhiYe::盗贼, {"刺杀", "战斗", "敏锐"}},   {ZhiYe::术士, {"痛苦", "恶魔", "毁灭"}},
    {ZhiYe::牧师, {"戒律", "神圣", "暗影"}},   {ZhiYe::猎人, {"野兽", "射击", "生存"}},
    {ZhiYe::圣骑士, {"神圣", "防护", "惩戒"}}, {ZhiYe::德鲁伊, {"平衡", "野性", "恢复"}},
    {ZhiYe::萨满, {"元素", "恢复", "增强"}},
};

List<Text>& Active() { return currCunDang.currUserOtherObj->TianFuList; }

// A talent's place is "奥术_3": its tree and its tier.
struct Place {
    std::string_view tree;
    int tier = 0;
};
Place PlaceOf(const Skill_BeiDong& talent) {
    const std::string_view place = talent.SFuJiaMsg;
    const size_t mark = place.find('_');
    if (mark == std::string_view::npos) return {place};
    return {place.substr(0, mark), MyTool::TryConvertToInt(place.substr(mark + 1))};
}

}  // namespace

void Image_tianfu::OnCreate() {
    MyOnClick(*btn_clearall, [this] { Reset(); });
}

void Image_tianfu::LoadTianFu() {
    const Text profession = HeroManager::GetHeroSaveZhuJue()->HZhiYe;
    list_beidong = Skill_BaseManager::CreateSkill_BeiDongListForTianFu(profession);
    // What the game no longer knows can't be cancelled one by one.
    if (std::ranges::any_of(Active(), [](const Text& name) {
            return !Skill_BaseManager::CreateSkill_BeiDongByName(name, 1, Skill_BaseManager::kQuietly);
        })) {
        Active().clear();
        Change<&CunDang::currUserOtherObj>();
    }
    for (const auto& [name, trees] : kTrees)
        for (int i = 0; name == profession && i < 3; ++i)
            Part(Str("comButtonGroup/comButton", i + 1, "/Text")).Get<Label>().SetText(trees[i]);
    btn_group_tianfu->LoadButtonGroup([this](const std::string& tree) {
        currTianFuType = tree;
        currSelectSkillObj = nullptr;
        LoadTianFuList();
    });
    if (currTianFuType.empty()) currTianFuType = btn_group_tianfu->getCurrActionBtnText();
    btn_group_tianfu->SetBtnActive(currTianFuType);
    currSelectSkillObj = nullptr;
    LoadTianFuList();
}

void Image_tianfu::LoadTianFuList() {
    text_showCount->SetText(Str("剩余天赋点数：", Blue(TaiTanZhiXinManager::GetShengYuTianFuDian())));
    List<Talent> tree;
    for (const Talent& talent : list_beidong)
        if (PlaceOf(*talent).tree == currTianFuType) tree.push_back(talent);
    if (!currSelectSkillObj && !tree.empty()) currSelectSkillObj = tree[0];
    // The first tier hangs lowest.
    std::ranges::stable_sort(tree, std::greater(), [](const Talent& talent) { return PlaceOf(*talent).tier; });
    FillList(*tran_content, "Prefabs/Main/one_tianfu_select_prefab", tree, [this](Object& cell, const Talent& talent) {
        const bool isActive = Active().Contains(talent->SName);
        cell.SetName(talent->SName);
        cell.Get<Image>("Image_board").SetPicture(isActive ? "look/button_main" : "look/button");
        cell.Get<Label>("Image_board/comText").SetText(SkillManager::GetSkill_SkillBeiDongShowName(*talent, false));
        cell.Child("Image_select").SetActive(talent->SName == currSelectSkillObj->SName);
        cell.Child("Image_duihao").SetActive(isActive);
        MyOnClick(cell, [this, talent] {
            AudioManager::PlayYinXiao(YinXiao::点击);
            currSelectSkillObj = talent;
            LoadTianFuList();
        });
    });
    LoadCurrSkillMsg();
}

void Image_tianfu::LoadCurrSkillMsg() {
    tran_btn_do->GetObject().SetActive(false);
    if (!currSelectSkillObj) return text_showMsg->SetText("还没选择天赋");
    const Skill_BeiDong& chosen = *currSelectSkillObj;
    text_showMsg->SetText(Str(SkillManager::GetSkill_SkillBeiDongShowName(chosen, true), "\n",
                              Tinted("#820041", "天赋技能只对主角生效！")));

    const Place place = PlaceOf(chosen);
    Text holder;  // who takes the chosen one's tier
    int top = 0;
    for (const Talent& talent : list_beidong) {
        const Place other = PlaceOf(*talent);
        if (other.tree != place.tree || !Active().Contains(talent->SName)) continue;
        top = std::max(top, other.tier);
        if (other.tier == place.tier) holder = talent->SName;
    }
    const auto offer = [&](const std::string& label, std::function<void()> action) {
        tran_btn_do->GetObject().SetActive(true);
        text_btn_do->SetText(label);
        const bool canBe = !holder.empty() || TaiTanZhiXinManager::GetShengYuTianFuDian() > 0;
        tran_btn_do->GetObject().Get<Image>().SetPicture(canBe ? "look/button_main" : "look/button_off");
        MyOnClick(*tran_btn_do, std::move(action));
    };
    if (holder.empty()) {
        if (place.tier <= top + 1) offer(Blue("激 活"), [this] { Activate(); });
    } else if (holder != chosen.SName) {
        offer(Blue("切 换"), [this, holder] { SwitchFrom(holder); });
    } else if (place.tier == top) {
        offer(Red("取 消"), [this] { Cancel(); });
    }
}

// --- Changes ---

void Image_tianfu::Activate() {
    if (TaiTanZhiXinManager::GetShengYuTianFuDian() < 1) return OpenWaringForm("已经没有天赋点可用！");
    Active().push_back(currSelectSkillObj->SName);
    Changed();
}

void Image_tianfu::Cancel() {
    std::erase(Active(), currSelectSkillObj->SName);
    Changed();
}

void Image_tianfu::SwitchFrom(const Text& holder) {
    const Text chosen = currSelectSkillObj->SName;
    Ask(Str("确定要把天赋《", Blue(holder), "》切换为《", Blue(chosen), "》吗？"), [=, this] {
        std::erase(Active(), holder);
        Active().push_back(chosen);
        Changed();
    });
}

void Image_tianfu::Reset() {
    Ask(Str("确定要", Red("重置当前天赋"), "吗？"), [this] {
        Active().clear();
        currSelectSkillObj = nullptr;
        Changed();
    });
}

void Image_tianfu::Changed() {
    Change<&CunDang::currUserOtherObj>();
    AudioManager::PlayYinXiao(YinXiao::打造);
    LoadTianFuList();
}
