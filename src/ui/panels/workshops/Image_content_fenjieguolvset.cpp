#include "ui/panels/workshops/Image_content_fenjieguolvset.h"

#include <set>

namespace {

const Register<Image_content_fenjieguolvset> registered;

constexpr const char* kNone = "无";
constexpr Setting kBaoLiu[] = {Setting::分解保留属性1, Setting::分解保留属性2, Setting::分解保留属性3};

const List<Text> kShuXing = {kNone,  "血量", "血量恢复", "盾量", "盾量恢复", "蓝量",     "蓝量恢复",
                             "物伤", "冰伤", "火伤",     "暗伤", "奥伤",     "自然伤",   "神圣伤",
                             "护甲", "冰抗", "火抗",     "奥抗", "暗抗",     "自然抗",   "普攻速度",
                             "命中", "精准", "法穿",     "暴击", "暴伤",     "暴抗",     "反伤",
                             "反击", "追击", "闪避",     "格挡", "格挡加成", "法术格挡", "法术格挡加成"};

}  // namespace

void Image_content_fenjieguolvset::OnCreate() {
    MyOnClick(*btn_save, [this] { Save(); });
    MyOnClick(*btn_close, [this] { Close(); });
}

void Image_content_fenjieguolvset::LoadFenJieGuoLvSet() {
    AudioManager::PlayYinXiao(YinXiao::翻书轻);
    GetObject().SetActive(true);
    LoadLimit(*drop_level, Setting::最高分解等级);
    LoadLimit(*drop_jipinzhi, Setting::最高分解极品值);
    const Setting* setting = kBaoLiu;
    for (auto* picker : {&*drop_baoliushuxing1, &*drop_baoliushuxing2, &*drop_baoliushuxing3}) {
        chosen[*setting] = UserManager::GetUserSetByKey(*setting);
        picker->LoadButtonGroup(
            kShuXing, [this, setting = *setting](const std::string& choice) { chosen[setting] = choice; },
            chosen[*setting]);
        ++setting;
    }
}

// Buttons above the chosen one are pale: what they stand for is left alone.
void Image_content_fenjieguolvset::LoadLimit(comButtonGroup& group, Setting setting) {
    const auto choose = [this, &group, setting](const std::string& choice) {
        chosen[setting] = choice;
        group.SetBtnActive(choice);
        for (int i = 0; const auto& button : group.GetObject().Children())
            if (i++ > group.getCurrActionBtnIndex()) button->Get<Image>().SetPicture("look/button_off");
    };
    group.LoadButtonGroup(choose);
    choose(UserManager::GetUserSetByKey(setting));
}

void Image_content_fenjieguolvset::Save() {
    std::set<std::string> kept;
    for (const Setting setting : kBaoLiu)
        if (chosen[setting] != kNone && !kept.insert(chosen[setting]).second)
            return OpenWaringForm("不能保留相同的属性");
    for (const auto& [setting, value] : chosen) UserManager::SaveUserSet(setting, value);
    Close();
}
