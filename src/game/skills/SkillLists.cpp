#include "game/skills/SkillLists.h"

#include <algorithm>
#include <map>

#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "game/Kinds.h"
#include "game/skills/SkillStrings.h"
#include "model/Skill.h"
#include "model/ZhiYe.h"

namespace {

using Names = std::map<std::string, std::string, std::less<>>;

// The passives of a category by the race or profession that they belong to.
Names NamesByOwner(std::string_view sType) {
    Names names;
    for (const auto& beidong : Skill_BaseManager::CreateSkill_BeiDongListBySType(sType))
        names.emplace(beidong->SXianDing_other, beidong->SName);
    return names;
}

int SkillLevelOf(int heroLevel) { return heroLevel / 10 + 1; }

Ref<Skill_BeiDong> CreateByOwner(const Names& names, std::string_view owner, int heroLevel) {
    const auto found = names.find(owner);
    if (owner.empty() || found == names.end()) return {};
    return Skill_BaseManager::CreateSkill_BeiDongByName(found->second, SkillLevelOf(heroLevel));
}

constexpr std::string_view kZhuanYe[] = {"采药", "采矿", "钓鱼", "剥皮", "工程", "制造",
                                         "附魔", "烹饪", "炼金", "急救", "开锁", "珠宝"};

}  // namespace

Ref<Skill_BeiDong> SkillManager::CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel) {
    static const Names names = NamesByOwner("种族技能");
    return CreateByOwner(names, hZhongZuName, currLevel);
}

Ref<Skill_BeiDong> SkillManager::CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel) {
    static const Names names = NamesByOwner("职业特色技能");
    return CreateByOwner(names, hZhiYeName, currLevel);
}

List<Text> SkillManager::GetZhiYeWeiYiSkillList(std::string_view currZhiYe) {
    const auto* zhiYe = zhiye::Find(currZhiYe);
    return MyTool::GetStringListByStr(zhiYe ? zhiYe->oneOf : "");
}

List<Text> SkillManager::GetHunLuanTeShuSkillList() {
    return {"荣誉统领", "生命献祭", "烈焰附体", "暗影灼烧", "电刑",     "蓄电池",   "侏儒芯片A", "侏儒芯片B",
            "影遁",     "伏击",     "欺凌",     "残影",     "殃及池鱼", "魔法加深", "透支生命",  "法术还击",
            "血脉压制", "孤勇",     "野性释放", "稳固",     "嗜血追击", "无实体",   "迷幻",      "魅惑",
            "惑心",     "火毒",     "极寒之躯", "奥术精通", "拉风",     "趁势暴起", "极光掠影",  "真视之眼",
            "痛苦之力", "生命之力", "群体打击", "暗影爆破", "转化危机", "自然加持", "伤害预判",  "痛苦压制",
            "反其之道", "乱中取胜", "幻影之姿", "能量激活", "紧急救治", "连发",     "石化",      "火焰转换",
            "冰霜转换", "自然转换", "奥术转换", "暗影转换", "生命洗礼", "冰冷窒息", "鬼魅之姿",  "防护增强",
            "焚烧灵魂", "蚀骨剧毒", "撼地",     "以血换血", "幻影滋养", "反咬一口", "灵魂颤栗",  "铁壁",
            "轰击",     "自然亲和", "众生之力", "火焰反伤", "能量冲击", "恶毒鞭笞", "小旋风",    "劫掠",
            "星辰坠落", "折磨大师", "诅咒大师", "毒液反击", "暗影爆弹"};
}

List<Text> SkillManager::GetSkillListWithOutZhaoHuan() {
    return {"携带水元素", "携带魅魔", "携带地狱犬", "携带虚空行者"};
}

bool SkillManager::CheckSkillIsZhaoHuan(const Skill_ZhuDong& currSkillObj) {
    return currSkillObj.SSort == SkillSort::召唤 || currSkillObj.SName == "林精援助" || currSkillObj.SName == "残影";
}

List<Text> SkillManager::GetZhuanYeListAll() {
    List<Text> names;
    for (const std::string_view name : kZhuanYe) names.push_back(Text(name));
    return names;
}

std::string SkillManager::GetZhuanYeImgNoByName(std::string_view zName) {
    return std::ranges::count(kZhuanYe, zName) ? Str("Img_Service/", zName) : "";
}
