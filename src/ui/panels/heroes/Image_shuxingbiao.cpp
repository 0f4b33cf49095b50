#include "ui/panels/heroes/Image_shuxingbiao.h"

#include "core/MyTool.h"
#include "core/Tints.h"
#include "model/Hero.h"
#include "model/ShuXing.h"

namespace {

const Register<Image_shuxingbiao> registered;

constexpr const char* kJianGe = "普攻间隔";

// Attack and defence of each element, in the order of the columns. Nobody resists holy damage.
constexpr std::pair<std::string_view, std::string_view> kYuanSu[] = {
    {"物伤", "护甲"}, {"冰伤", "冰抗"},     {"火伤", "火抗"}, {"奥伤", "奥抗"},
    {"暗伤", "暗抗"}, {"自然伤", "自然抗"}, {"神圣伤", ""}};

constexpr std::pair<const char*, std::string_view> kFuZhu[] = {
    {"攻辅", "普攻间隔,命中,精准,法穿,法穿百分比,暴击,暴伤,追击,反击,反伤"},
    {"防辅", "闪避,格挡,格挡加成,法术格挡,法术格挡加成,暴抗,韧性"},
    {"其它", "昏迷增强,昏迷抗性,禁锢增强,禁锢抗性,封印增强,封印抗性,混乱增强,混乱抗性"},
};

// What he has, and what others add. Empty without either.
std::string ValueOf(const Hero& hObj, std::string_view name) {
    const HShuXing &base = *hObj.HShuXingObj, &ewai = *hObj.HShuXingObj_EWai;
    if (name.empty()) return "";
    if (name == kJianGe) {  // the shorter the better
        const float shorter = Round(base.HSuDu * ewai.HSuDu / 100, 2);
        const std::string interval = Blue(Round(base.HSuDu, 2));
        return shorter > 0   ? Str(interval, Green("-", shorter))
               : shorter < 0 ? Str(interval, Red("+", -shorter))
                             : interval;
    }
    const auto& shuXing = *shuxing::Find(name);
    const float own = shuXing.In(base), more = shuXing.In(ewai);
    std::string text = own > 0 ? std::string(Blue(own)) : "";
    if (more > 0) text += Green(text.empty() ? "" : "+", more);
    return text;
}

}  // namespace

void Image_shuxingbiao::LoadShuXing(const Hero& hObj) {
    for (size_t i = 0; const auto& column : tran_yuansu->Children()) {
        const auto& [gong, fang] = kYuanSu[i++];
        const auto show = [&](const char* label, std::string_view name) {
            const std::string value = ValueOf(hObj, name);
            column->Get<Label>(label).SetText(value.empty() ? std::string(Grey("·")) : value);
        };
        show("comText_gong", gong);
        show("comText_fang", fang);
    }
    for (const auto& [group, names] : kFuZhu) {
        std::vector<std::pair<Text, std::string>> had;
        for (const Text& name : MyTool::GetStringListByStr(names))
            if (const std::string value = ValueOf(hObj, name); !value.empty()) had.emplace_back(name, value);
        Object& paper = tran_fuzhu->Child(group);
        paper.SetActive(!had.empty());
        FillList(paper.Child("Content"), "Prefabs/Main/one_shuxing_prefab", had, [](Object& cell, const auto& entry) {
            cell.Get<Label>("comText").SetText(entry.first);
            cell.Get<Label>("comText_val").SetText(entry.second);
        });
    }
}
