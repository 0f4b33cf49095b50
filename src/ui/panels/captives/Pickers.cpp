#include "ui/panels/captives/Pickers.h"

#include "core/Tints.h"
#include "game/player/UserSettings.h"
#include "game/skills/SkillLists.h"
#include "game/skills/SkillNames.h"
#include "model/Skill.h"

namespace {
const Register<Panel_DoFrieSelect> registered;
const Register<Panel_ImageSelect> registeredImage;
const Register<Panel_ZhongZuSelect> registeredZhongZu;
}  // namespace

void Panel_DoFrieSelect::LoadDoFrieSelect(std::function<void()> callback) {
    for (const auto& [button, choice] : {std::pair{&*btn_huokou, "预留活口"}, {&*btn_buliu, "不留活口"}})
        MyOnClick(*button, [=, this] {
            UserManager::SaveUserSet(Setting::当前俘虏策略, choice);
            callback();
            Close();
        });
}

void Panel_ImageSelect::LoadImageSelect(const List<Text>& list_ImgNo, std::function<void(const Text&)> callback,
                                        const std::string& currPath) {
    FillList(*tran_content, "Prefabs/Main/one_ImageSelect_preafab", list_ImgNo,
             [=, this](Object& cell, const Text& no) {
                 SetImageShow(cell.Get<Image>("Image"), currPath + no);
                 MyOnClick(cell.Child("Image_select"), [=, this] {
                     AudioManager::PlayYinXiao(YinXiao::点击);
                     callback(no);
                     Close();
                 });
             });
}

void Panel_ZhongZuSelect::LoadZhongZuSelect(const List<Text>& list_sort, std::function<void(const Text&)> callback) {
    constexpr int kLevel = 60;
    FillList(
        *tran_content, "Prefabs/Main/one_zhongzu_select_prefab", list_sort, [=, this](Object& row, const Text& race) {
            const auto passive = SkillManager::CreateSkill_SkillBeiDongByZhongZu(race, kLevel);
            row.Get<Label>("comText").SetText(
                Str("当前种族：", Rust(race), "\n",
                    passive ? SkillManager::GetSkill_SkillBeiDongShowName(*passive, true) : Str(Grey("没有种族技能"))));
            MyOnClick(row.Child("Image"), [=, this] {
                AudioManager::PlayYinXiao(YinXiao::点击);
                callback(race);
                Close();
            });
        });
}
