#include "ui/panels/settings/Panel_XinShouWenTi.h"

#include <algorithm>

#include "catalogues/PictureWords.h"
#include "catalogues/PlayerTables.h"
#include "core/Lookup.h"
#include "core/Tints.h"
#include "ui/framework/dialogs/Panel_GetInputMsg.h"

namespace {

const Register<Panel_XinShouWenTi> registered;

const List<Text> kSorts = {"全部", "基础", "随从", "装备", "战斗", "其它"};

constexpr std::pair<std::string_view, const char*> kColors[] = {
    {"基础", "#005757"}, {"随从", "#003D79"}, {"装备", "#842B00"}, {"战斗", "#743A3A"}, {"其它", "#750075"}};

std::string GetTitleShow(const Text& title) {
    const std::string_view sort = tables::questions.Find(title)->sort;
    return Str(Tinted(Lookup(kColors, sort), sort), " ", title);
}

}  // namespace

void Panel_XinShouWenTi::OnCreate() {
    MyOnClick(*btn_key, [this] {
        Open<Panel_GetInputMsg>().LoadGetInputMsg(
            [this](const std::string& key) {
                SetKey(key);
                pages.Show();
            },
            currKey, "输入关键字", {"中文"});
    });
    MyOnClick(*btn_chongzhi, [this] {
        AudioManager::PlayYinXiao(YinXiao::打造);
        LoadXinShouWenTi();
    });
}

void Panel_XinShouWenTi::LoadXinShouWenTi() {
    SetKey("");
    List<Text> titles;
    for (const QuestionRow& row : tables::questions.Rows())
        if (titles.empty() || titles.back() != row.title) titles.push_back(row.title);
    pages.choiceSound = YinXiao::翻书轻;
    pages.Filter(*class_sort, kSorts,
                 [](const Text& title, const Text& sort) { return tables::questions.Find(title)->sort == sort; });
    pages.only = [this](const Text& title) {
        return title.find(currKey) != Text::npos ||
               tables::questions.Find(title)->keys.find(currKey) != std::string_view::npos;
    };
    pages.Load(titles, "Prefabs/Main/one_xinshouweiti_prefab", [this](Object& cell, const Text& title) {
        const std::string_view sort = tables::questions.Find(title)->sort;
        cell.Get<Label>("comText").SetText(GetTitleShow(title));
        Color color;
        ParseColor(Lookup(kColors, sort), color);
        cell.Get<Image>("Image_sort").SetTint(color);
        cell.Get<Image>("Image_sort/Image")
            .SetPicture(Str("things/signs/", PictureWords::FindThing("signs", sort)->Picture()));
        MyOnClick(cell, [this, title] { OpenAnswer(title); });
    });
}

void Panel_XinShouWenTi::SetKey(const std::string& key) {
    currKey = key;
    text_btn_key->SetText(key);
}

void Panel_XinShouWenTi::OpenAnswer(const Text& title) {
    std::string answer;
    for (const QuestionRow& row : tables::questions.FindAll(title)) answer += Str("\n", row.text);
    OpenMessageForm_long(Str(GetTitleShow(title), "\n---------------------------------", Moss(answer)), "新手问题");
}
