#include "ui/panels/fire/Image_beginFire.h"

#include "core/AudioManager.h"
#include "engine/Tween.h"

const Register<Image_beginFire> registered;

// As long as the battle's own opening.
void Image_beginFire::LoadBeginFire(const std::string& title, const std::string& face, bool isBoss) {
    text_title->SetText(title);
    tran_jiao->SetActive(isBoss);
    SetImageShow(*img_heroFace, "Hero_Face/" + face);
    AudioManager::PlayYinXiao(YinXiao::开始挑战);
    Tween(*tran_begin)
        .ScaleTo(1.2f, 0.5f)
        .Then([this] {
            Tween(*tran_begin).ScaleTo(1.5f, 0.12f).Then([this] { tran_begin->SetActive(false); }).Start();
            Tween(*tran_begin).FadeTo(0, 0.12f).Start();
            Tween(*tran_up).SetEase(Ease::In).MoveBy({0, 1900}, 0.6f).Start();
            Tween(*tran_down)
                .SetEase(Ease::In)
                .MoveBy({0, -1900}, 0.6f)
                .Then([this] { GetObject().Destroy(); })
                .Start();
        })
        .Start();
}
