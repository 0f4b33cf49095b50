// Who can be hired in a region, for a time or for good.
#pragma once

#include "engine/ScrollView.h"
#include "ui/framework/BaseMonoBehaviour.h"
#include "ui/framework/Shows.h"

class Panel_GuYongBing : public Sheet {
public:
    void LoadGuYongBing();

private:
    void LoadShow();
    void LoadGuYongBingList();
    void SetTables(bool areLarge);
    void DoShuaXinGuYongBingList();
    void DoGuYongSuiCong(const Ref<GuYongBing>& item);

    Child<Object> tran_tables{this, "tables"};
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
    Child<Label> text_none{this, "Scroll View/comText_none"};
    Child<Label> text_showMoney{this, "comText_hasMoney"};
    Child<Label> text_shuaxinDays{this, "comText_shuaxindays"};
    Child<Button> btn_shuaxin{this, "Image_shuaxin"};

    Shows<&CunDang::currUserObj, &CunDang::list_DaoJiShi> offers{this, [this] { LoadShow(); }};
};
