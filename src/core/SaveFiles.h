// The save files by their keys: what they are called, what is in them, and copies of whole slots.
//
// A slot is a folder "cundang1" to "cundang9"; the empty slot name means the files that all slots share. A file holds
// the enciphered JSON of its object as hexadecimal text.
#pragma once

#include <string>
#include <string_view>

#include "core/Json.h"

namespace MyTool {

// A key's file name, and the key of a file name: some characters stand for others.
std::string GetZhuanHuanDuiYing(std::string_view str);
std::string GetZhuanHuanDuiYing_fan(std::string_view str);

// The path of a key's file below the folder of the saves.
std::string GetSavePath(std::string_view cunDangName, std::string_view direcotryName, std::string_view saveFileName);

std::string ToFileBody(std::string_view json);
std::string FromFileBody(std::string_view body);  // raises an error when it cannot be deciphered
// The JSON text of a file; empty when there is no such file. Raises an error when it cannot be read or deciphered.
std::string ReadFileJson(const std::string& path);

template <class T>
T GetObjFromSaveData2(std::string_view cunDangName, std::string_view saveFireName,
                      std::string_view direcotryName = "") {
    return FromJSON<T>(ReadFileJson(GetSavePath(cunDangName, direcotryName, saveFireName)));
}

// --- Copies of the slot in use: by the player, every 10 and every 100 minutes ---
// They raise an error with a message for the player when there is none to be had: the disk refuses, or a list of the
// slot is lost and an older copy still has it.
void CunDangBeiFen();
void CunDangBeiFen_auto();
void CunDangBeiFen_auto2();
// Puts a copy in the slot's place. Tells why it cannot; the empty text when it did.
std::string CunDangHuiFu(const std::string& currCunDangName);
std::string CunDangHuiFu_auto(const std::string& currCunDangName);
std::string CunDangHuiFu_auto2(const std::string& currCunDangName);
inline constexpr const char *kManual = "_save", *kAuto = "_auto", *kAuto2 = "_auto2";
bool HasBeiFen(const std::string& currCunDangName);
// When a copy was saved, and the player's level: the latest has the greatest text. Empty: there is none to read.
std::string GetBeiFenMsg(const std::string& currCunDangName, const char* kind);

// Both tell why they cannot; the empty text when they did.
std::string ClearCurrCunDang();
std::string ClearCurrCunDangByName(const std::string& cundangName);

}  // namespace MyTool
