#include "ui/panels/map/one_mapQuYu_prefab.h"

#include "catalogues/Map_BaseManager.h"
#include "core/Tints.h"
#include "game/world/MapManager.h"
#include "model/Map.h"

const Register<one_mapQuYu_prefab> registered;

void one_mapQuYu_prefab::LoadDiDian(int order, bool isRed, const std::string& name, bool isSelected, float width) {
    Box box = GetObject().GetBox();
    box.width = width;
    GetObject().SetBox(box);
    text_order->SetText(isRed ? Red(order) : Blue(order));
    text_name->SetText(name);
    tran_select->SetActive(isSelected);
    for (Child<Object>* mark : {&tran_wenhao, &tran_tanhao, &tran_xiyou, &tran_fuben, &tran_feixingdian, &tran_lukou})
        (*mark)->SetActive(false);
    btn_duihao->GetObject().SetActive(false);
}

void one_mapQuYu_prefab::LoadBiaoJi(const QuYu& region, int works, bool hasXiYou) {
    tran_wenhao->SetActive(works == 1);
    tran_tanhao->SetActive(works == 0);
    tran_xiyou->SetActive(hasXiYou);
    tran_fuben->SetActive(region.QHasFuBen == 1);
    tran_feixingdian->SetActive(Map_BaseManager::CheckQuYuHasFeiXingDian(region.QName));
    tran_lukou->SetActive(!region.QMapLianJie.empty());
}

void one_mapQuYu_prefab::LoadDuiHao(const std::function<void()>& onChoose) {
    btn_duihao->GetObject().SetActive(true);
    MyOnClick(*btn_duihao, onChoose);
}

std::string one_mapQuYu_prefab::GetQuYuText(const QuYu& region, bool isHere) {
    const std::string_view color = isHere                   ? "red"
                                   : region.QCityLevel == 2 ? "#AE00AE"
                                   : region.QCityLevel == 1 ? "#842B00"
                                                            : "#4F4F4F";
    return Tinted(color, MapManager::GetQuYuShowName(region, false));
}
