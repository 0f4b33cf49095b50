// A fresh slot with a player, in a folder of its own, for tests of the managers.
#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>
#include <string>

#include "core/CunDangManager.h"
#include "core/Journal.h"
#include "model/User.h"

class Slot : public testing::Test {
protected:
    Slot() {
        std::filesystem::remove_all(Folder());
        Journal::Open(Folder());
        Reopen();
        currCunDang.currUserObj = New<User>({.UHeroId = "main"});
    }
    ~Slot() override {
        CunDangManager::Forget("cundang1");
        CunDangManager::Forget("");
        std::filesystem::remove_all(Folder());
    }
    // What was saved, as the next start of the game finds it.
    static void Reopen() {
        CunDangManager::Commit();
        Journal::Open(Folder());
        CunDangManager::Open("cundang1");
    }
    static std::filesystem::path Folder() { return "/dev/shm/slot" + std::to_string(getpid()); }  // in memory
};
