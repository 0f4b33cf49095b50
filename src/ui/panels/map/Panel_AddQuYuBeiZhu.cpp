#include "ui/panels/map/Panel_AddQuYuBeiZhu.h"

#include <algorithm>

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "game/world/MapManager.h"
#include "model/Map.h"

const Register<Panel_AddQuYuBeiZhu> registered;

void Panel_AddQuYuBeiZhu::LoadAddQuYuBeiZhu(const std::string& quyuName) {
    const auto find = [quyuName](const List<Ref<QuYuBeiZhu>>& notes) {
        return std::ranges::find_if(notes, [&](const auto& each) { return each->QName == quyuName; });
    };
    const auto& notes = MapManager::ReadQuYuBeiZhuList();
    const auto note = find(notes);
    text_quyu->SetText("当前区域：" + MapManager::GetQuYuNameShowWithMap(quyuName));
    input_beizhu->SetText(note == notes.end() ? "" : std::string((*note)->QBeiZhu));
    MyOnClick(*btn_save, [this, quyuName, find] {
        auto& list = MapManager::ReadQuYuBeiZhuList();
        if (const auto old = find(list); old != list.end()) (*old)->QBeiZhu = input_beizhu->Text();
        else list.push_back(New<QuYuBeiZhu>({quyuName, input_beizhu->Text()}));
        Change<&CunDang::list_QuYuBeiZhu>();
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("添加备注成功！", kDone);
        Close();
    });
}
