// How works and whoever speaks of them are shown.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "model/Fwd.h"

namespace WorkShow {

std::string GetFacePath(std::string_view npcImgNo);    // of a bare portrait, or a path as it is
std::string GetPlaceLines(std::string_view quYuName);  // where it is, and whose
std::string GetFaceOfGiver(const Work& work);          // the notice board, when nobody gave it
List<Ref<Goods>> GetYunSongGoods(const Work& work);    // what the player is handed to deliver

// What a work brings, piece by piece.
struct JiangLi {
    std::string picture, name;
    int count = 0;
};
std::vector<JiangLi> GetJiangLiList(const Work& work);

// What WorkManager::GetWorkShowMsg tells, by where it is written. The reward is shown in pictures.
struct Sheet {
    std::string title, head, desc, needs, reward, rest;
};
Sheet GetSheet(const Work& work);

}  // namespace WorkShow
