#include "ui/panels/main/Panel_MuBiaoHuDong.h"

#include <algorithm>

#include "core/Tints.h"

const Register<Panel_MuBiaoHuDong> registered;

void Panel_MuBiaoHuDong::LoadMuBiaoHuDong(const std::string& currTitle, const std::string& img_path,
                                          const std::string& text_show, const OrderedMap<std::string>& dic_menu,
                                          const std::function<void(const std::string&)>& callback) {
    text_title->SetText(currTitle);
    SetImageShow(*img_content_show, img_path);
    text_content_show->SetText(text_show);
    class_shengsuan->Stop();
    auto choice = dic_menu.begin();
    for (Button* button : {&*tran_btn_1, &*tran_btn_2, &*tran_btn_3}) {
        const bool isOffered = choice != dic_menu.end();
        button->GetObject().SetActive(isOffered);
        if (!isOffered) continue;
        button->GetObject().Get<Label>("Text").SetText(choice->second);
        MyOnClick(*button, [this, callback, key = std::string(choice->first)] {
            callback(key);
            Close();
        });
        ++choice;
    }
}

void Panel_MuBiaoHuDong::LoadShengSuan(const OrderedMap<Ref<QuYuMuBiao>>& targets) {
    words.Clear();
    const std::string text = text_content_show->Text();
    for (const auto& [name, target] : targets)
        class_shengsuan->AddShengSuan(target, [this, name, text](const ShengSuan::Word& news) {
            words[name] = news;
            const auto isSame = [&](const auto& each) { return each.second.show == news.show; };
            const bool isRisky =
                std::ranges::any_of(words, [](const auto& each) { return each.second.isKnown && !each.second.isSure; });
            std::string lines;
            if (std::ranges::all_of(words, isSame)) lines = "\n" + news.Tell();
            else
                for (const auto& [where, word] : words) lines += Str("\n", where, "：", word.show);
            if (isRisky) lines += "。全队倒下就没有战利品";
            text_content_show->SetText(Str(text, Rust(lines)));
        });
}
