// The numbers and words that rise from a unit. A figure has them where its bars are, also while it runs to somebody: at
// the right, or at the left while somebody strikes it from there. The newest pushes those before up, and the next
// waits. A card has them beside it, or in a lane above its eyes where that has no free ground: none lies on another
// one, on bars or on the name of a cast.
#pragma once

#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Component.h"
#include "engine/RichText.h"
#include "ui/panels/fire/FireZhanWei.h"

class one_hero_prefab;

class one_shangfu_prefab : public Component {
public:
    // A heavy blow is larger, and lies on a star.
    enum class Kind { Number, Heavy, Word };

    void LoadShangFu(one_hero_prefab& newCard) { card = &newCard; }
    // The note is smaller, and stands under the text, or on a card behind it.
    void Float(const std::string& text, float seconds, Kind kind, const std::string& note = "");
    void Leave();  // its unit has left: it follows when the last has been read

    void OnFrame(float seconds) override;
    void Draw(Canvas& canvas) override;

private:
    struct Words {
        std::string text, note;
        Kind kind;
        float seconds, passed = 0;
        RichText label;
        float written = 0, wrapped = 0;  // the size of its letters, and how wide it may be
        Vec2 size;                       // of its lines
        float above = 0, below = 0;      // how much of that is bare
        Rect room;                       // that its letters cover
        Vec2 away;                       // from there, on its way
        bool isRight = true;             // of its figure
        bool isOld = false;              // another one has come

        // The sizes of both, and what parts them. Words too long for their room have a line for each part: none is
        // broken.
        void Write(float letters, int notes, std::string_view between, float wide);
        void PlaceAt(Vec2 middle, float left, float right);  // within these
        bool Stays() const;                                  // and doesn't fade yet
        void Place(Canvas& canvas) const;
        void DrawStar(Canvas& canvas) const;  // behind a heavy blow
        void Draw(Canvas& canvas) const;
    };
    const FireZhanWei& ZhanWei() const;
    bool FindPlace(Words& words);
    bool PushIn(Words& words);  // at its figure
    void StandBeside(Words& words, bool isRight);
    void Stack();
    bool FindPlaceBeside(Words& words, bool sparesSigns) const;
    bool IsFree(Rect room, bool sparesSigns) const;

    one_hero_prefab* card = nullptr;
    FireZhanWei left;  // where its unit stood
    std::vector<Words> playing;
    std::deque<Words> waiting;
};
