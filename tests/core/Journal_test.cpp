#include "core/Journal.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <sys/statvfs.h>
#include <unistd.h>

#include <cstdint>
#include <cstring>
#include <exception>
#include <fstream>
#include <stdexcept>

#include "PowerCuts.h"

namespace {

namespace fs = std::filesystem;

bool isNearlyFull = false;

class Journals : public testing::Test {
protected:
    Journals() { fs::create_directories(folder); }
    ~Journals() override { fs::remove_all(folder); }

    const fs::path folder = "/dev/shm/journal" + std::to_string(getpid());  // in memory: thousands of cuts
};

TEST_F(Journals, APowerCutAtAnyInstantLeavesTheFilesAsBeforeOrAfterACommit) {
    PowerCuts cuts(folder);
    cuts.During([&] { Journal::Open(folder); });
    std::minstd_rand random(1);
    // Few texts: many commits write what is there already, or what another file holds.
    const std::optional<std::string> texts[] = {std::nullopt, "", "short", "longer than short", std::string(50, 'x')};
    for (int i = 0; i < 32; ++i) {
        std::vector<Journal::Change> changes;
        const std::string fresh = "slot" + std::to_string(i / 4) + "/area/list";
        for (const char* file : {fresh.c_str(), "shared", "slot/index", "slot/list"})
            if (random() % 3 == 0) changes.push_back({file, texts[random() % std::size(texts)]});
        cuts.During([&] { Journal::Commit(changes); });
        if (i % 10 == 9) cuts.During([&] { Journal::Open(folder); });
        if (i % 4 != 3) continue;
        cuts.During(Journal::Settle);
        EXPECT_EQ(cuts.Unsafe(), "");
    }
    cuts.Check(8);
}

TEST_F(Journals, WhatAFolderStandsInTheWayOfIsToldAndEndsWithTheNextStart) {
    const auto message = [](const auto& action) -> std::string {
        try {
            action();
        } catch (const std::exception& error) { return error.what(); }
        return "";
    };
    const std::string refusal = "无法写入list：那里是一个文件夹";
    for (const bool isGone : {true, false}) {
        fs::remove_all(folder);
        fs::create_directories(folder / "list");
        Journal::Open(folder);
        EXPECT_EQ(message([] { Journal::Read("list"); }), "无法读取list：那里是一个文件夹");
        Journal::Commit({{"list", "1"}, {"other", "1"}});
        EXPECT_EQ(Journal::Read("list"), "1");
        EXPECT_EQ(message(Journal::Settle), refusal);
        const auto length = fs::file_size(folder / "journal");
        EXPECT_EQ(message([] { Journal::Commit({{"other", "2"}}); }), refusal);
        EXPECT_EQ(fs::file_size(folder / "journal"), length) << "it grows no further";

        fs::resize_file(folder / "journal", length + 9);  // a cut tore the last entry
        if (isGone) fs::remove(folder / "list");
        Journal::Open(folder);
        EXPECT_EQ(isGone ? Journal::Read("list") : "1", "1");
        EXPECT_EQ(Journal::Read("other"), "1");
        EXPECT_EQ(fs::exists(folder / "journal.damaged"), !isGone);
        EXPECT_EQ(message(Journal::Settle), "");
        EXPECT_EQ(fs::file_size(folder / "journal"), 0u);
    }
}

TEST_F(Journals, AFolderThatIsMovedAwayIsNotMadeAnewAndGoesOnWhenItIsBack) {
    Journal::Open(folder);
    Journal::Commit({{"slot/list", "1"}});
    const fs::path elsewhere = folder.string() + "_elsewhere";
    fs::rename(folder, elsewhere);
    EXPECT_THROW(Journal::Commit({{"slot/list", "2"}}), std::runtime_error);
    EXPECT_FALSE(fs::exists(folder));
    fs::rename(elsewhere, folder);
    Journal::Commit({{"slot/list", "3"}});
    EXPECT_EQ(Journal::Read("slot/list"), "3");
    for (const std::vector<const char*>& lost : {std::vector{"journal"}, {"lock"}, {"journal", "lock"}}) {
        for (const char* name : lost) fs::remove(folder / name);
        Journal::Commit({{"slot/list", lost.front()}});
        for (const char* name : lost) EXPECT_TRUE(fs::exists(folder / name)) << "alone it is made anew: " << name;
        EXPECT_EQ(Journal::Read("slot/list"), lost.front());
    }
    ASSERT_EQ(mkfifo((folder / "pipe").c_str(), 0600), 0);
    EXPECT_THROW(Journal::Read("pipe"), std::runtime_error) << "it would be waited for";
}

TEST_F(Journals, OnANearlyFullDiskTheJournalLeavesTheRoomToTheFiles) {
    Journal::Open(folder);
    const auto lengthAfter = [&](int commits) {
        for (int i = 0; i < commits; ++i) Journal::Commit({{"list", std::string(1000, 'x')}});
        return fs::file_size(folder / "journal");
    };
    EXPECT_GT(lengthAfter(5), 5000u);
    isNearlyFull = true;
    EXPECT_LT(lengthAfter(5), 2000u);
    isNearlyFull = false;
}

// Adds the entry that would write "1" into the file.
void Forge(const fs::path& journal, const std::string& file) {
    const auto number = [](uint64_t value) { return std::string(reinterpret_cast<const char*>(&value), sizeof value); };
    const std::string payload = number(file.size()) + file + number(2) + "1";
    uint64_t sum = payload.size();
    const auto mix = [&](uint64_t word) {
        sum = (sum ^ word) * 0x9E3779B97F4A7C15;
        sum ^= sum >> 32;
    };
    size_t place = 0;
    for (; payload.size() - place >= sizeof(uint64_t); place += sizeof(uint64_t)) {
        uint64_t word;
        std::memcpy(&word, payload.data() + place, sizeof word);
        mix(word);
    }
    for (const char byte : payload.substr(place)) mix(uint64_t(byte));
    std::ofstream(journal, std::ios::app) << "LUTUAN01" << number(payload.size()) << payload << number(sum);
}

TEST_F(Journals, WhatSomebodyPutsIntoAJournalStaysInItsFolder) {
    const fs::path elsewhere = folder.string() + "_elsewhere";
    for (const std::string& file : {elsewhere.string() + "/list", "../" + elsewhere.filename().string() + "/list",
                                    "slot/../../" + elsewhere.filename().string() + "/list"}) {
        Journal::Open(folder);
        Journal::Commit({{"list", "1"}});
        EXPECT_ANY_THROW(Journal::Commit({{file, "1"}}));
        Forge(folder / "journal", file);
        fs::remove_all(elsewhere);
        Journal::Open(folder);
        EXPECT_FALSE(fs::exists(elsewhere)) << file;
        EXPECT_EQ(Journal::Read("list"), "1");
        EXPECT_TRUE(fs::exists(folder / "journal.damaged"));
        EXPECT_EQ(fs::file_size(folder / "journal"), 0u);
    }
}

TEST_F(Journals, ANameThatSomeDisksRefuseIsChanged) {
    Journal::Open(folder);
    Forge(folder / "journal", "list.12:55:37");
    Journal::Open(folder);
    EXPECT_EQ(Journal::Read("list.12-55-37"), "1");
}

TEST_F(Journals, NoLinkLeadsOutOfTheFolder) {
    const fs::path elsewhere = folder.string() + "_elsewhere", mine = elsewhere / "mine";
    fs::create_directories(elsewhere);
    std::ofstream(mine) << "mine";
    const auto isMine = [&] { return fs::file_size(mine) == 4 && fs::directory_iterator(elsewhere)->path() == mine; };

    Journal::Open(folder);
    fs::create_symlink(mine, folder / "list.new");
    Journal::Commit({{"list", "1"}});
    EXPECT_EQ(Journal::Read("list"), "1");
    EXPECT_TRUE(isMine());

    Journal::Commit({{"slot/list", "1"}});
    fs::remove_all(folder / "slot");
    fs::create_directory_symlink(elsewhere, folder / "slot");
    Journal::Open(folder);
    EXPECT_TRUE(isMine());

    for (const char* file : {"journal", "lock"}) {
        fs::remove(folder / file);
        fs::create_symlink(mine, folder / file);
        const auto write = [&] {
            Journal::Open(folder);
            Journal::Commit({{"list", "2"}});
        };
        EXPECT_THROW(write(), std::runtime_error) << file;
        EXPECT_TRUE(isMine()) << file;
        fs::remove(folder / file);
    }
    fs::remove_all(elsewhere);
}

}  // namespace

// The tests' own: how much room a disk has.
extern "C" int statvfs(const char*, struct statvfs* disk) noexcept {
    *disk = {};
    disk->f_frsize = disk->f_bsize = 4096;
    disk->f_bavail = isNearlyFull ? 1000 : 1000000;
    return 0;
}
