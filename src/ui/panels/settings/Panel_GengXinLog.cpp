#include "ui/panels/settings/Panel_GengXinLog.h"

#include "catalogues/PlayerTables.h"
#include "core/Tints.h"

const Register<Panel_GengXinLog> registered;

void Panel_GengXinLog::LoadGengXinLog() {
    List<Text> versions;
    for (const UpdateRow& row : tables::updates.Rows())
        if (versions.empty() || versions.back() != row.version) versions.push_back(row.version);
    pages.before = [](const Text& one, const Text& other) {
        return tables::updates.Find(one)->date > tables::updates.Find(other)->date;
    };
    pages.then = [this](const auto&) { LoadGengXinLogMsg(); };
    pages.Load(
        versions, "Prefabs/Main/one_gengxinlog_prefab",
        [this](Object& cell, const Text& version) {
            if (currLog.empty()) currLog = version;
            cell.Get<Label>("comText").SetText(
                Str("版本：", Rust(version), "\n", Teal(tables::updates.Find(version)->date)));
            cell.Child("Image_select").SetActive(version == currLog);
            MyOnClick(cell, [this, version] {
                AudioManager::PlayYinXiao(YinXiao::点击);
                currLog = version;
                pages.Show(kSamePage);
            });
        },
        kSamePage);
}

void Panel_GengXinLog::LoadGengXinLogMsg() {
    std::string changes;
    for (int i = 0; const UpdateRow& row : tables::updates.FindAll(currLog))
        changes += Str("\n    ", ++i, "、", row.text);
    text_msg->setCurrTextShow(Str("版本号：", Rust(currLog), "\n更新时间：", Teal(tables::updates.Find(currLog)->date),
                                  "\n更新内容：", Azure(changes)));
}
