/*
 * Shows one region's name with its stored note in an input field, and on saving writes the text
 * back into the list of the saved game.
 */
#include "ui/panels/map/Panel_AddQuYuBeiZhu.h"

#include "core/AudioManager.h"
#include "core/CunDangManager.h"
#include "core/Numbers.h"
#include "game/world/MapManager.h"
#include "model/Map.h"

const Register<Panel_AddQuYuBeiZhu> registered;

void Panel_AddQuYuBeiZhu::LoadAddQuYuBeiZhu(const std::string& quyuName) {
    const auto note = MapManager::ReadQuYuBeiZhuList().Find(&QuYuBeiZhu::QName, quyuName);
    text_quyu->SetText(Str("当前区域：", MapManager::GetMapNameShow(MapManager::MapOf(quyuName), true, false), " - ",
                           MapManager::GetQuYuShowName(quyuName)));
    input_beizhu->SetText(note ? std::string(note->QBeiZhu) : "");
    MyOnClick(*btn_save, [this, quyuName] {
        auto& list = MapManager::ReadQuYuBeiZhuList();
        // The entry is looked up again at the click and overwritten if there is one, so saving
        // twice does not add a second entry. An emptied field is stored as an empty note.
        if (const auto old = list.Find(&QuYuBeiZhu::QName, quyuName)) old->QBeiZhu = input_beizhu->Text();
        else list.push_back(New<QuYuBeiZhu>({quyuName, input_beizhu->Text()}));
        Change<&CunDang::list_QuYuBeiZhu>();
        AudioManager::PlayYinXiao(YinXiao::打造);
        OpenWaringForm("添加备注成功！", kDone);
        Close();
    });
}
