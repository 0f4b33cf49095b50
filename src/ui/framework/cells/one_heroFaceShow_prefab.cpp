#include "ui/framework/cells/one_heroFaceShow_prefab.h"

#include "ui/framework/cells/HeroMarks.h"

const Register<one_heroFaceShow_prefab> registered;

void one_heroFaceShow_prefab::LoadHeroFaceShow(const std::string& img_no, bool isSelect) {
    tran_showHero->GetObject().SetActive(!img_no.empty());
    SetImageShow(*tran_showHero, img_no.find('/') == img_no.npos ? HeroMarks::Face(img_no) : img_no);
    tran_showSelect->SetActive(isSelect);
}
