// How works and whoever speaks of them are shown.
#pragma once

#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "model/Fwd.h"

class BaseMonoBehaviour;
class Image;

namespace WorkShow {

std::string GetFacePath(std::string_view npcImgNo);     // of a bare portrait, or a path as it is
std::string GetSpeakerPath(std::string_view npcImgNo);  // large before the landscape: a building as it stands there
// What is behind somebody: the room that they are in, or the land.
std::string GetScenePath(std::string_view quYuName, std::string_view npcName);
std::string GetPlaceLines(std::string_view quYuName);  // where it is, and whose
constexpr const char* kGaoShi = "Img_JianZhu/告示";    // the notice board
std::string GetFaceOfGiver(const Work& work);          // the notice board, when nobody gave it
std::string GetFaceOfGiver(const Work& work, const char* unknown);
// The player has taken a work: what he is handed to deliver, too.
void TellJieShou(BaseMonoBehaviour& panel, const Work& work, const std::string& text);

// --- What can be done with a work in hand ---
// Plans the way to where it goes on and says so, or sets out at once. False: it said why not.
bool DingWei(BaseMonoBehaviour& panel, const Work& work, bool isMove);
bool CanFangQi(const Work& work);
// After asking; the question may tell what it costs.
void FangQi(BaseMonoBehaviour& panel, const Ref<Work>& work, std::function<void()> then, const std::string& price = "");

// What a work brings, piece by piece.
struct JiangLi {
    std::string picture, name;
    int count = 0;
};
std::vector<JiangLi> GetJiangLiList(const Work& work);

// What it asks for, piece by piece, with how much of it is done.
struct Need {
    std::string picture, name, place;
    int done = 0, count = 1;
};
struct Needs {
    std::string title;
    std::vector<Need> list;
};
Needs GetNeeds(const Work& work);

}  // namespace WorkShow
