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
            // The seal hangs on the upper leaf, and reaches down further.
            Tween(*tran_begin).SetEase(Ease::In).MoveBy({0, 3000}, 0.6f).Start();
            Tween(*tran_up).SetEase(Ease::In).MoveBy({0, 1900}, 0.6f).Start();
            Tween(*tran_down)
                .SetEase(Ease::In)
                .MoveBy({0, -1900}, 0.6f)
                .Then([this] { GetObject().Destroy(); })
                .Start();
        })
        .Start();
}
