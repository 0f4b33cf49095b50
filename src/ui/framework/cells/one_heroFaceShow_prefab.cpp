#include "ui/framework/cells/one_heroFaceShow_prefab.h"

#include "ui/framework/cells/HeroMarks.h"

const Register<one_heroFaceShow_prefab> registered;

void one_heroFaceShow_prefab::LoadHeroFaceShow(const std::string& hNameShow, const std::string& img_no, bool isSelect) {
    const bool hasFace = !img_no.empty();
    tran_showHero->GetObject().SetActive(hasFace);
    if (hasFace) SetImageShow(*tran_showHero, img_no.find('/') == img_no.npos ? HeroMarks::Face(img_no) : img_no);
    text_showName->SetText(hasFace ? "" : hNameShow);
    SetSelectOrNot(isSelect);
}
