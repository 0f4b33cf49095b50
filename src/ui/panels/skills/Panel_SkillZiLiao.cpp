#include "ui/panels/skills/Panel_SkillZiLiao.h"

#include <algorithm>

#include "catalogues/Hero_BaseManager.h"
#include "catalogues/Map_BaseManager.h"
#include "catalogues/PictureWords.h"
#include "catalogues/Skill_BaseManager.h"
#include "core/MyTool.h"
#include "core/Tints.h"
#include "game/skills/SkillNames.h"
#include "game/world/MapManager.h"
#include "model/HeroRelated.h"
#include "model/Hero_base.h"
#include "model/Map.h"
#include "model/Skill.h"
#include "ui/framework/cells/one_skill_show_prefab.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"
#include "ui/panels/heroes/Panel_HeroTuJian.h"

namespace {

const Register<Panel_SkillZiLiao> registered;
const Register<Panel_SkillZiLiao_ChuChu> registeredChuChu;

using namespace Skill_BaseManager;

constexpr const char* kAll = "全部";

// The name above what it does.
std::string Headed(const std::string& name, std::string text) {
    constexpr std::string_view kColon = "：";
    text.replace(text.find(kColon, name.size()), kColon.size(), "\n");
    return Str("<size=92>", name, "</size>", text.substr(name.size()));
}

// The kinds of skills: they are built only when they are seen.
struct Sort {
    std::string_view name;
    const char* types;
    List<Text> (*names)(const std::string& type);
    std::string (*describe)(const Text& name);
    void (*show)(one_skill_show_prefab& cell, const Text& name, bool isSelect);
};
constexpr Sort kSorts[] = {
    {"主动", "全部,普通,特殊", [](const std::string& type) { return CreateSkill_ZhuDongNameListByType_OnlyShow(type); },
     [](const Text& name) {
         const auto skill = CreateSkill_ZhuDongByName(name, 1);
         return Headed(SkillManager::GetSkill_SkillZhuDongShowName(*skill, false),
                       SkillManager::GetSkill_SkillZhuDongShowName(*skill, true));
     },
     [](one_skill_show_prefab& cell, const Text& name, bool isSelect) {
         cell.LoadSkillShow_zhudong(CreateSkill_ZhuDongByName(name, 1), isSelect);
     }},
    {"被动",
     "全部,加成,光环,战斗,特殊,种族技能,职业特色技能,职业,技能辅助,技能升阶,技能升阶通用,装备词缀,附魔词缀,血瓶技能,"
     "副本要素,宝石技能,宝石组合",
     [](const std::string& type) { return CreateSkill_BeiDongNameListByType_OnlyShow(type); },
     [](const Text& name) {
         const auto skill = CreateSkill_BeiDongByName(name, 1);
         return Headed(SkillManager::GetSkill_SkillBeiDongShowName(*skill, false),
                       SkillManager::GetSkill_SkillBeiDongShowName(*skill, true));
     },
     [](one_skill_show_prefab& cell, const Text& name, bool isSelect) {
         cell.LoadSkillShow_beidong(CreateSkill_BeiDongByName(name, 1), isSelect);
     }},
    {"军团", kAll, [](const std::string&) { return CreateSkill_JunTuanNameList(); },
     [](const Text& name) {
         const auto skill = CreateSkill_JunTuanByName(name, 1);
         return Headed(SkillManager::GetSkill_SkillJunTuanShowName(*skill, false),
                       SkillManager::GetSkill_SkillJunTuanShowName(*skill, true));
     },
     [](one_skill_show_prefab& cell, const Text& name, bool isSelect) {
         cell.LoadSkillShow_juntuan(CreateSkill_JunTuanByName(name, 1), isSelect);
     }},
};
const Sort& SortOf(std::string_view name) { return *std::ranges::find(kSorts, name, &Sort::name); }

std::string PictureOf(std::string_view sort, const Text& name) {
    return sort == kSorts[0].name   ? "Img_Skill/" + CreateSkill_ZhuDongByName(name, 1)->SImg_no
           : sort == kSorts[1].name ? one_skill_show_prefab::PictureOf(*CreateSkill_BeiDongByName(name, 1))
                                    : one_skill_show_prefab::PictureOf(*CreateSkill_JunTuanByName(name, 1));
}

// Null: what was gathered long ago may name nobody.
Ref<Hero_base> ModelOf(const Skill_ChuChu_Record& record) {
    const Text& name = record.TGuaiWuName_model;
    return name.empty() ? nullptr : Hero_BaseManager::CreateHero_BaseByXiuZheng(name);
}

// Null: the place is no region.
Ref<QuYu> RegionOf(const Skill_ChuChu_Record& record) { return Map_BaseManager::CreateQuYuObjByName(record.TQuYuName); }
std::string MapShow(const QuYu& region) { return MapManager::GetMapNameShow(region.QMapName, true, false); }

}  // namespace

void Panel_SkillZiLiao::OnCreate() {
    btn_group_sort->LoadButtonGroup([this](const std::string& sort) {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        LoadSort(sort);
    });
    MyOnClick(*btn_key, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [this](const std::string& key) {
                AudioManager::PlayYinXiao(YinXiao::翻书重);
                SetKey(key);
                LoadSkillList();
            },
            currKey, "输入关键字", {"中文", "数字"});
    });
    MyOnClick(*btn_chongzhi, [this] {
        AudioManager::PlayYinXiao(YinXiao::翻书重);
        SetKey("");
        LoadSort(currSkillSort);
    });
    MyOnClick(*btn_zhailuskillchuchu, [this] { ZhaiLu(); });
    MyOnClick(*tran_skillChuChu, [this] {
        if (const auto found = FindLaiYuan()) Open<Panel_SkillZiLiao_ChuChu>().LoadSkillZiLiaoChuChu(*found);
    });
}

void Panel_SkillZiLiao::LoadSkillZiLiao() {
    if (list_chuchu.empty()) list_chuchu = SkillManager::ReadSkillChuChuList();  // only this book writes it
    SetKey("");
    btn_group_sort->SetBtnActive(std::string(kSorts[0].name));
    LoadSort(std::string(kSorts[0].name));
}

void Panel_SkillZiLiao::LoadSort(const std::string& sort) {
    currSkillSort = sort;
    currSkillType = kAll;
    LoadSkillTypeBySkillSort();
    LoadSkillList();
}

void Panel_SkillZiLiao::LoadSkillTypeBySkillSort() {
    class_type->LoadButtonGroup(
        MyTool::GetStringListByStr(SortOf(currSkillSort).types),
        [this](const std::string& type) {
            currSkillType = type;
            LoadSkillList();
        },
        currSkillType);
}

void Panel_SkillZiLiao::SetKey(const std::string& key) {
    currKey = key;
    text_key->SetText(key);
}

// The first skill of the first page is open, or whichever is tapped.
void Panel_SkillZiLiao::LoadSkillList(PageToShow page) {
    if (page == kFirstPage) currSkillName = "";
    pages.only = [this](const Text& name) { return name.find(currKey) != Text::npos; };
    pages.then = [this](const auto&) { LoadSkillMsgCurr(); };
    pages.Load(
        SortOf(currSkillSort).names(currSkillType), "Prefabs/Main/one_skill_show_prefab",
        [this](Object& cell, const Text& name) {
            if (currSkillName.empty()) currSkillName = name;
            SortOf(currSkillSort).show(cell.Get<one_skill_show_prefab>(), name, name == currSkillName);
            MyOnClick(cell, [this, name] {
                AudioManager::PlayYinXiao(YinXiao::点击);
                currSkillName = name;
                LoadSkillList(kSamePage);
            });
        },
        page);
}

void Panel_SkillZiLiao::LoadSkillMsgCurr() {
    const bool isOpen = !currSkillName.empty();
    img_skill->SetPicture(isOpen ? PictureOf(currSkillSort, currSkillName) : "");
    text_showSkill->setCurrTextShow(isOpen ? SortOf(currSkillSort).describe(currSkillName) : "当前没选中任何技能");
    tran_skillChuChu->GetObject().SetActive(isOpen);
    LoadLaiYuan(FindLaiYuan());
}

Ref<Skill_ChuChu> Panel_SkillZiLiao::FindLaiYuan() const {
    const auto found = std::ranges::find_if(
        list_chuchu, [this](const auto& each) { return each->SType == currSkillSort && each->SName == currSkillName; });
    return found == list_chuchu.end() ? nullptr : *found;
}

void Panel_SkillZiLiao::LoadLaiYuan(const Ref<Skill_ChuChu>& found) {
    constexpr size_t kMost = 5;
    List<Ref<Skill_ChuChu_Record>> shown;
    if (found) shown = found->SList_record;
    const size_t total = shown.size();
    shown.resize(std::min(total, kMost));
    FillList(*tran_laiyuan, "Prefabs/Main/one_skilllaiyuan_prefab", shown, [](Object& cell, const auto& record) {
        const auto region = record->CType == "副本" ? nullptr : RegionOf(*record);
        const auto model = ModelOf(*record);
        cell.Get<Image>("Image").SetPicture(model ? "Portrait/" + model->HImg_face : "");
        cell.Get<Label>("comText").SetText(
            Str(record->CType, " ",
                region ? Str(MapShow(*region), " ", MapManager::GetQuYuShowName(*region, true)) : record->TQuYuName,
                "\n", Tinted("#750000", record->TGuaiWuName, " L", record->TGuaiLevel)));
    });
    text_laiyuan->SetText(currSkillName.empty() ? ""
                          : list_chuchu.empty() ? Str(Rust("还没摘录技能出处，请点击右上角的[点击摘录技能来源]"))
                          : total == 0 ? Str(Rust("当前技能找不到出处，可以尝试点击右上角的[点击摘录技能来源]"))
                          : total > kMost ? Str(Pink("共 ", Blue(total), " 个目标，具体请查看技能出处"))
                                          : "");
}

void Panel_SkillZiLiao::ZhaiLu() {
    const auto gather = [this] {
        DoBehindLoadingForm([this] {
            list_chuchu = SkillManager::ZhaiLuSkillChuChuAll();
            SkillManager::SaveSkillChuChuList(list_chuchu);
            AudioManager::PlayYinXiao(YinXiao::打造);
            OpenWaringForm("技能摘录完成！", kDone);
        });
    };
    Ask(Str("摘录技能来源要处理的内容很多，", Tinted("#750000", "会出现些许的卡顿"), "，",
            Tinted("#930093", "通常这个操作只在第一次使用或重大版本更新时才需执行一次"),
            "，确定开始摘录技能来源信息吗？"),
        gather);
}

// --- Whoever has it ---

void Panel_SkillZiLiao_ChuChu::LoadSkillZiLiaoChuChu(const Skill_ChuChu& cObj) {
    img_skill->SetPicture(PictureOf(cObj.SType, cObj.SName));
    text_show->setCurrTextShow(SortOf(cObj.SType).describe(cObj.SName));
    pages.Load(cObj.SList_record, "Prefabs/Main/one_skillChuChu_prefab",
               [this](Object& cell, const auto& record) { LoadLaiYuan(cell, *record); });
}

void Panel_SkillZiLiao_ChuChu::LoadLaiYuan(Object& cell, const Skill_ChuChu_Record& record) {
    constexpr const char* kForgotten = "请重新摘录信息";
    const auto model = ModelOf(record);
    const auto region = RegionOf(record);
    cell.Get<Image>("Image_quyu").SetPicture((region ? "Img_Background/" : "Ground/副本/") + record.TQuYuName);
    cell.Get<Image>("Image_heroFace")
        .SetPicture(model ? "Hero_Face/" + PictureWords::PortraitOf(model->HName_model) : "");
    cell.Child("Image_shixiao").SetActive(!region);
    Label& text = cell.Get<Label>("Image_msg/comText");
    if (!model) {
        text.SetText(kForgotten);
        return MyOnClick(cell, [this] { OpenWaringForm(kForgotten); });
    }
    const std::string who = Str(Navy(model->HName_model, " L", record.TGuaiLevel), "\n");
    if (!region) return text.SetText(Str(who, Red("《", record.TQuYuName, "》失效")));
    text.SetText(Str(who, MapShow(*region), "\n", MapManager::GetQuYuShowName(*region, true)));
    MyOnClick(cell, [=, this] {
        Open<Panel_HeroTuJian_ShowMsg>().loadHeroTuJianMsg(
            {.MSort = model->HSort, .MName = model->HName_model, .MPlaceStr = region->QName});
    });
}
