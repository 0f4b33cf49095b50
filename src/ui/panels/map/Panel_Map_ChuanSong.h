// Where the party can be at once, and by what.
#pragma once

#include "ui/framework/Shows.h"
#include "ui/framework/widgets/Pages.h"

class Panel_Map_ChuanSong : public BaseMonoBehaviour {
public:
    void LoadMapChuanSong();

private:
    void ChooseChuanSong(const Ref<ChuanSongModel>& way);
    void DoChuanSong(const ChuanSongModel& way);

    Pages<Ref<ChuanSongModel>> pages{this};
    Shows<&CunDang::currUserObj, &CunDang::list_DaoJiShi, &CunDang::list_chuansongjuanzhou> slot{
        this, [this] { pages.Show(kSamePage); }};
};
