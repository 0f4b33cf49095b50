#include "core/CunDangManager.h"

#include <gtest/gtest.h>
#include <sys/resource.h>
#include <sys/stat.h>
#include <sys/wait.h>
#include <unistd.h>

#include <fstream>

#include "PowerCuts.h"
#include "core/Cipher.h"
#include "core/ErrorLog.h"
#include "core/Journal.h"
#include "core/MyTool.h"
#include "engine/Handler.h"
#include "engine/Log.h"
#include "model/DaoJiShi.h"
#include "model/DataSave.h"
#include "model/User.h"
#include "model/YuYan.h"

namespace {

namespace fs = std::filesystem;

class Saves : public testing::Test {
protected:
    Saves() {
        fs::remove_all(folder);
        Journal::Open(folder);
        CunDangManager::Open("cundang1");
        Handler::AfterEach("save", CunDangManager::EndHandler);
        Log::Listen("test", [this](const Log::Line& line) {
            if (line.level == Log::Level::Error) errors += line.message + "\n";
        });
    }
    ~Saves() override {
        Log::Listen("test", nullptr);
        Handler::AfterEach("save", nullptr);
        CunDangManager::Forget("cundang1");
        fs::remove_all(folder);
    }
    static void Reopen() {
        Journal::Open(folder);
        CunDangManager::Open("cundang1");
    }
    // One handler that changes three lists, one of them shared by all slots.
    static void SaveAll(int value) {
        Handler::Run("tap", [=] {
            const std::string text = std::to_string(value);
            currCunDang.list_yuyan = {New<YuYan>({"later", value, 0, 0})};
            CunDangManager::Mark<&CunDang::list_cangbaotu>();
            CunDangManager::Mark<&CunDang::list_yuyan>();
            CunDangManager::SaveCunDangData(List<Ref<DaoJiShi>>{New<DaoJiShi>({text, "", float(value)})},
                                            "list_DaoJiShi", "area");
            // What changes after the call is saved as well.
            currCunDang.list_cangbaotu = {text};
            currCunDang.list_yuyan[0]->HSortName = text;
        });
    }
    static std::string ReadAll() {
        const auto texts = CunDangManager::ReadMsg<List<Text>>("list_cangbaotu");
        const auto times = CunDangManager::ReadMsg<List<Ref<DaoJiShi>>>("list_DaoJiShi", "area");
        const auto languages = CunDangManager::ReadMsg_QuanJu<List<Ref<YuYan>>>("list_yuyan");
        return Str(texts.empty() ? "-" : texts[0], times.empty() ? "-" : times[0]->DType,
                   languages.empty() ? "-" : languages[0]->HSortName);
    }
    static fs::path FileOf(const char* key) { return folder / MyTool::GetSavePath("cundang1", "", key); }
    // What a player keeps by hand.
    static fs::path CopyAside() {
        const fs::path aside = folder.string() + "-aside";
        fs::remove_all(aside);
        Journal::Settle();
        fs::copy(folder / "cundang1", aside, fs::copy_options::recursive);
        return aside;
    }

    static inline const fs::path folder = "/dev/shm/saves" + std::to_string(getpid());  // in memory
    std::string errors;
};

TEST_F(Saves, AChangeThatNobodyMarkedIsFound) {
    currCunDang.currUserObj = New<User>();
    Change<&CunDang::currUserObj>();
    Change<&CunDang::list_cangbaotu>();
    CunDangManager::Commit();
    EXPECT_EQ(CunDangManager::FindUnsaved(), "");
    currCunDang.list_cangbaotu = {"never saved before"};
    EXPECT_TRUE(CunDangManager::FindUnsaved().starts_with("list_cangbaotu is"));
    Change<&CunDang::list_cangbaotu>();
    EXPECT_EQ(CunDangManager::FindUnsaved(), "");
}

TEST_F(Saves, APowerCutAtAnyInstantLeavesTheStateBeforeOrAfterTheHandler) {
    PowerCuts cuts(folder);
    for (const int value : {1, 2, 2, 1, 3}) cuts.During([=] { SaveAll(value); });
    cuts.Check(20);
    EXPECT_EQ(errors, "");
}

void Write(const fs::path& file, const std::string& content) { std::ofstream(file) << content; }
std::string OlderMaps() {
    const auto maps = New<DataSaveObjModel>({"list_cangbaotu", "2020-01-01 00:00:00", "[\"older\"]"});
    return MyTool::ToFileBody(MyTool::ToJSON(maps));
}

TEST_F(Saves, ADamagedListIsToldKeptAndRemembered) {
    const std::pair<const char*, std::function<void(const fs::path&)>> kinds[] = {
        {"empty", [](const fs::path& file) { Write(file, ""); }},
        {"cut short", [](const fs::path& file) { fs::resize_file(file, 21); }},
        {"no cipher", [](const fs::path& file) { Write(file, "no cipher"); }},
        {"of another time", [](const fs::path& file) { Write(file, OlderMaps()); }},
        {"another list",
         [](const fs::path& file) {
             fs::copy_file(FileOf("list_log_siwang"), file, fs::copy_options::overwrite_existing);
         }},
        {"gone", [](const fs::path& file) { fs::remove(file); }},
    };
    for (const auto& [kind, damage] : kinds) {
        SCOPED_TRACE(kind);
        errors.clear();
        fs::remove_all(folder);
        Reopen();
        currCunDang.list_log_siwang = {"foreign"};
        CunDangManager::Mark<&CunDang::list_log_siwang>();
        SaveAll(1);
        MyTool::CunDangBeiFen();
        damage(FileOf("list_cangbaotu"));
        Reopen();
        EXPECT_THROW(CunDangManager::Peek<&CunDang::list_cangbaotu>("cundang1"), std::runtime_error);
        EXPECT_EQ(ReadAll(), "-11");
        EXPECT_NE(errors.find("list_cangbaotu"), std::string::npos);
        SaveAll(2);
        Reopen();
        EXPECT_EQ(ReadAll(), "222");
        EXPECT_EQ(CunDangManager::LostLists(), List<Text>{"list_cangbaotu"});  // also after a restart
        EXPECT_THROW(MyTool::CunDangBeiFen(), std::runtime_error);             // the copy still has it
        int kept = 0;
        for (const auto& entry : fs::directory_iterator(folder / "cundang1")) {
            kept += entry.path().extension() != ".json" && !entry.is_directory();
            EXPECT_EQ(entry.path().filename().string().find(':'), std::string::npos) << "some disks refuse it";
        }
        EXPECT_EQ(kept, std::string_view(kind) == "gone" ? 0 : 1);

        EXPECT_EQ(MyTool::CunDangHuiFu("cundang1"), "");
        EXPECT_FALSE(CunDangManager::IsLost("list_cangbaotu"));
        EXPECT_EQ(CunDangManager::ReadMsg<List<Text>>("list_cangbaotu"), List<Text>{"1"});
    }
    CunDangManager::GiveUpLostLists();
    EXPECT_NO_THROW(MyTool::CunDangBeiFen());
}

TEST_F(Saves, ADamagedOrForeignIndexIsMadeAnewFromTheFiles) {
    SaveAll(1);
    std::string oneWrong = *Journal::Read(MyTool::GetSavePath("cundang1", "", "list_datasave"));
    oneWrong[oneWrong.size() / 2] ^= 1;
    const std::string ofAllSlots = *Journal::Read(MyTool::GetSavePath("", "", "list_datasave"));
    const List<Ref<DataSave>> played = {New<DataSave>({"list_cangbaotu", "2020-01-01 00:00:00"})};
    const std::string ofAnotherSlot = MyTool::ToFileBody(MyTool::ToJSON(played));
    for (const std::string& content : {std::string(), oneWrong, ofAllSlots, ofAnotherSlot}) {
        Write(FileOf("list_datasave"), content);
        Reopen();
        EXPECT_EQ(ReadAll(), "111");
        Write(FileOf("list_datasave"), content);  // and while it is played
        SaveAll(1);
        Reopen();
        EXPECT_EQ(ReadAll(), "111");
        EXPECT_EQ(errors, "");
    }
    fs::resize_file(FileOf("list_cangbaotu"), 21);
    Reopen();
    EXPECT_EQ(ReadAll(), "-11");
    EXPECT_EQ(CunDangManager::LostLists(), List<Text>{"list_cangbaotu"});
}

TEST_F(Saves, ASlotWithoutAnIndexStaysAsItIs) {
    SaveAll(1);
    const fs::path aside = CopyAside();
    fs::remove(FileOf("list_datasave"));
    EXPECT_THROW(CunDangManager::Open("cundang1"), std::runtime_error);
    CunDangManager::Leave();
    EXPECT_THROW(CunDangManager::PeekIndex("cundang1"), std::runtime_error);
    EXPECT_NO_THROW(CunDangManager::Open("cundang2"));
    fs::copy(aside, folder / "cundang1", fs::copy_options::recursive | fs::copy_options::skip_existing);
    Reopen();
    EXPECT_EQ(ReadAll(), "111");
}

TEST_F(Saves, ADamagedSharedFileLocksNoSlot) {
    for (const auto& [key, isGone] : {std::pair("list_yuyan", false), {"list_yuyan", true}, {"list_datasave", false}}) {
        SaveAll(1);
        Journal::Settle();
        errors.clear();
        const fs::path file = folder / MyTool::GetSavePath("", "", key);
        isGone ? void(fs::remove(file)) : Write(file, "damaged");
        Reopen();
        EXPECT_EQ(ReadAll(), std::string_view(key) == "list_yuyan" ? "11-" : "111");
        EXPECT_NE(errors, "");
        EXPECT_EQ(CunDangManager::LostSharedLists().size(), std::string_view(key) == "list_yuyan" ? 1u : 0u);
        CunDangManager::Commit();
        EXPECT_TRUE(CunDangManager::LostLists().empty());
        EXPECT_TRUE(CunDangManager::LostSharedLists().empty());
    }
}

TEST_F(Saves, OneProgramHasTheFolder) {
    const pid_t child = fork();
    if (child == 0) {
        const std::string owner = std::to_string(getppid());
        try {
            Journal::Open(folder);
        } catch (const std::exception& error) { _exit(std::string(error.what()).find(owner) != std::string::npos); }
        _exit(2);
    }
    int status = 0;
    waitpid(child, &status, 0);
    EXPECT_EQ(WEXITSTATUS(status), 1);
}

TEST_F(Saves, AWrongByteInTheJournalTurnsNothingBack) {
    for (size_t place = 0; place < 6000; place += 97) {
        fs::remove_all(folder);
        Reopen();
        for (int value = 1; value <= 3; ++value) SaveAll(value);
        const fs::path journal = folder / "journal";
        if (place >= fs::file_size(journal)) break;
        std::fstream file(journal);
        file.seekg(std::streamoff(place));
        const char byte = char(file.get() ^ 1);
        file.seekp(std::streamoff(place));
        file.put(byte);
        file.close();
        fs::remove(folder / "lock");  // as if the machine had been started anew
        Reopen();
        EXPECT_EQ(ReadAll(), "333") << place;
        EXPECT_EQ(errors, "") << place;
    }
}

TEST_F(Saves, AHandMadeFileIsRead) {
    const std::string time = "2024-03-05 09:07:04";
    fs::create_directories(folder / "cundang1");
    std::ofstream(FileOf("list_datasave"))
        << "\xEF\xBB\xBF" << MyTool::Encrypt(R"([{"FileName":"list_cangbaotu","SaveTime":")" + time + "\"}]");
    std::ofstream(FileOf("list_cangbaotu"))
        << MyTool::Encrypt(R"({"FileName":"list_cangbaotu","SaveTime":")" + time + R"(","JsonStr":"[\"旧图\"]"})");
    Reopen();
    EXPECT_EQ(CunDangManager::ReadMsg<List<Text>>("list_cangbaotu"), List<Text>{"旧图"});
}

TEST_F(Saves, ARefusingDiskKeepsTheLastGoodStateAndTells) {
    SaveAll(1);
    rlimit limit{}, none{};
    getrlimit(RLIMIT_FSIZE, &limit);
    none = {100, limit.rlim_max};
    signal(SIGXFSZ, SIG_IGN);
    setrlimit(RLIMIT_FSIZE, &none);
    SaveAll(2);
    EXPECT_TRUE(CunDangManager::Refusal().starts_with("存档没有保存"));
    EXPECT_THROW(MyTool::CunDangBeiFen(), std::runtime_error);
    CunDangManager::Open("cundang2");  // another slot's lists are not taken for the ones that wait
    currCunDang.list_cangbaotu = {"other"};
    CunDangManager::Open("cundang1");
    setrlimit(RLIMIT_FSIZE, &limit);
    EXPECT_EQ(ReadAll(), "222");  // the game goes on with what it has
    EXPECT_EQ(CunDangManager::PeekMsg<List<Text>>("cundang3", "list_cangbaotu"), List<Text>());
    const auto onDisk = MyTool::GetObjFromSaveData2<Ref<DataSaveObjModel>>("cundang1", "list_cangbaotu");
    EXPECT_EQ(onDisk->JsonStr, "[\"1\"]");
    Reopen();  // what was refused is tried again
    EXPECT_EQ(ReadAll(), "222");
    EXPECT_EQ(CunDangManager::Refusal(), "");
}

TEST_F(Saves, CopiesComeBackWithTheSameNamesAndContents) {
    SaveAll(1);
    MyTool::CunDangBeiFen();
    MyTool::CunDangBeiFen();
    EXPECT_FALSE(fs::exists(folder / "cundang1_save" / fs::path(MyTool::GetSavePath("", "", "list_datasave"))));
    SaveAll(2);
    CunDangManager::SaveCunDangData(List<Text>{"new"}, "list_log_siwang");
    CunDangManager::Commit();
    EXPECT_EQ(MyTool::CunDangHuiFu_auto("cundang1"), "找不到备份存档");
    EXPECT_EQ(MyTool::CunDangHuiFu("cundang1"), "");
    Reopen();
    EXPECT_EQ(ReadAll(), "112");
    EXPECT_FALSE(fs::exists(FileOf("list_log_siwang")));
    EXPECT_EQ(errors, "");

    MyTool::ClearCurrCunDang();
    EXPECT_FALSE(fs::exists(folder / "cundang1"));
    EXPECT_FALSE(fs::exists(folder / "cundang1_save"));
    EXPECT_EQ(errors, "");
}

// As a program leaves it that saves room where two files are alike.
TEST_F(Saves, ACopyThatLeadsToTheSlotIsMadeAnew) {
    SaveAll(1);
    MyTool::CunDangBeiFen();
    const fs::path file = FileOf("list_cangbaotu");
    const fs::path copy = folder / "cundang1_save" / (MyTool::GetZhuanHuanDuiYing(file.stem().string()) + ".json");
    ASSERT_TRUE(fs::remove(copy));
    fs::create_symlink(file, copy);
    MyTool::CunDangBeiFen();
    SaveAll(2);
    EXPECT_EQ(MyTool::CunDangHuiFu("cundang1"), "");
    EXPECT_EQ(ReadAll(), "112");
}

TEST_F(Saves, ADamagedCopyIsNamedSoAndWithoutItsHeroesTakesNoSlotsPlace) {
    CunDangManager::SaveCunDangData(List<Text>{"hero"}, "list_HeroSave");
    CunDangManager::SaveCunDangData(New<User>({.UHeroLevel = 6}), "currUserObj");
    SaveAll(1);
    MyTool::CunDangBeiFen();
    SaveAll(2);
    const auto damage = [](const char* key) {
        const std::string name = MyTool::GetZhuanHuanDuiYing(FileOf(key).stem().string()) + ".json";
        fs::resize_file(folder / "cundang1_save" / name, 21);
    };
    EXPECT_TRUE(MyTool::GetBeiFenMsg("cundang1", MyTool::kManual).ends_with("，6级"));
    damage("list_cangbaotu");
    EXPECT_TRUE(MyTool::GetBeiFenMsg("cundang1", MyTool::kManual).ends_with("，6级，有损坏"));
    MyTool::CunDangBeiFen();  // what is the same is taken from the last copy, what was damaged there is not
    EXPECT_TRUE(MyTool::GetBeiFenMsg("cundang1", MyTool::kManual).ends_with("，6级"));
    damage("list_HeroSave");
    EXPECT_EQ(MyTool::GetBeiFenMsg("cundang1", MyTool::kManual), "");
    EXPECT_NE(MyTool::CunDangHuiFu("cundang1"), "");
    Reopen();
    EXPECT_EQ(ReadAll(), "222");
}

TEST_F(Saves, ADamagedIndexIsWrittenAnewBeforeItIsCopied) {
    SaveAll(1);
    MyTool::CunDangBeiFen();
    for (const bool isGone : {false, true}) {
        isGone ? void(fs::remove(FileOf("list_datasave"))) : fs::resize_file(FileOf("list_datasave"), 21);
        MyTool::CunDangBeiFen();
        ASSERT_EQ(MyTool::CunDangHuiFu("cundang1"), "") << isGone;
        Reopen();
        EXPECT_EQ(ReadAll(), "111") << isGone;
    }
}

TEST_F(Saves, WhatWasPutBackByHandStays) {
    for (const char* until : {"kill", "power cut"}) {
        SaveAll(1);
        const fs::path aside = CopyAside();
        SaveAll(2);
        fs::remove_all(folder / "cundang1");
        fs::rename(aside, folder / "cundang1");
        if (until == std::string_view("power cut")) {
            CunDangManager::Open("cundang1");
            Write(folder / "lock", "");  // the machine starts anew
        }
        Reopen();
        EXPECT_EQ(ReadAll(), "112") << until;  // the languages lie beside the slots
        EXPECT_EQ(errors, "");
    }
}

TEST_F(Saves, ASlotThatTheDiskDoesNotGiveClosesNoOther) {
    SaveAll(1);
    fs::remove(FileOf("list_datasave"));
    fs::create_directory(FileOf("list_datasave"));
    SaveAll(2);
    EXPECT_NE(CunDangManager::Refusal(), "");
    EXPECT_NO_THROW(CunDangManager::Open("cundang2"));
}

TEST_F(Saves, WithoutASlotThereIsNothingThatTheDiskCouldRefuse) {
    SaveAll(1);
    CunDangManager::Leave();
    fs::remove(folder / MyTool::GetSavePath("", "", "list_datasave"));
    fs::create_directory(folder / MyTool::GetSavePath("", "", "list_datasave"));
    EXPECT_EQ(CunDangManager::CommitAll(), "");
}

TEST_F(Saves, ASlotThatTheDiskRefusesKeepsNoOtherBack) {
    SaveAll(1);
    const fs::path obstacle = FileOf("list_cangbaotu").string() + ".new";
    fs::create_directory(obstacle);
    for (const int value : {2, 3}) SaveAll(value);  // the journal still takes the first
    EXPECT_NE(CunDangManager::Refusal(), "");
    CunDangManager::Open("cundang2");
    SaveAll(4);
    EXPECT_EQ(CunDangManager::Commit(), "");
    EXPECT_NE(CunDangManager::Refusal(), "") << "the other slot's changes still wait";
    const auto onDisk = [](const char* slot, const char* key) {
        return MyTool::GetObjFromSaveData2<Ref<DataSaveObjModel>>(slot, key)->JsonStr;
    };
    EXPECT_EQ(onDisk("cundang2", "list_cangbaotu"), "[\"4\"]");
    EXPECT_NE(onDisk("", "list_yuyan").find("\"4\""), Text::npos) << "what all share goes with the slot in use";
    EXPECT_NO_THROW(MyTool::CunDangBeiFen());
    SaveAll(5);
    EXPECT_EQ(MyTool::CunDangHuiFu("cundang2"), "");
    Journal::Open(folder);  // the next start
    EXPECT_EQ(onDisk("cundang2", "list_cangbaotu"), "[\"4\"]") << "the journal does nothing of it again";

    fs::remove(obstacle);
    SaveAll(5);
    EXPECT_EQ(CunDangManager::Refusal(), "");
    EXPECT_EQ(onDisk("cundang1", "list_cangbaotu"), "[\"3\"]");
}

// As a program does that keeps folders alike on two machines.
TEST_F(Saves, AnIndexThatIsTurnedBackWhileOnePlaysTurnsNothingElseBack) {
    SaveAll(1);
    const auto turnBack = [] {
        const auto index = CunDangManager::PeekIndex("cundang1");
        for (const auto& entry : index) entry->SaveTime = "2020-01-01 00:00:00";
        Write(FileOf("list_datasave"), MyTool::ToFileBody(MyTool::ToJSON(index)));
    };
    CunDangManager::onUndone = [](bool) { FAIL() << "memory holds all of it"; };
    turnBack();
    SaveAll(2);
    EXPECT_EQ(CunDangManager::Refusal(), "");
    turnBack();
    EXPECT_EQ(CunDangManager::CommitAll(), "");  // the player leaves
    CunDangManager::onUndone = nullptr;
    Reopen();
    EXPECT_EQ(ReadAll(), "222");
    EXPECT_TRUE(CunDangManager::LostLists().empty());
}

TEST_F(Saves, WhoeverGivesUpWhatIsLostKeepsACopyThatWasPutThereMeanwhile) {
    SaveAll(1);
    const fs::path aside = CopyAside();
    fs::remove(FileOf("list_cangbaotu"));
    Reopen();
    EXPECT_EQ(ReadAll(), "-11");
    CunDangManager::Commit();
    fs::remove_all(folder / "cundang1");
    fs::rename(aside, folder / "cundang1");
    bool isRead = false;
    CunDangManager::onUndone = [&](bool isReplaced) { isRead = isReplaced; };
    Handler::Run("give up", CunDangManager::GiveUpLostLists);
    CunDangManager::onUndone = nullptr;
    EXPECT_TRUE(isRead);
    Reopen();
    EXPECT_EQ(ReadAll(), "111");
}

TEST_F(Saves, ACopyPutOverTheSlotLosesNothing) {
    SaveAll(1);
    const fs::path aside = CopyAside();
    SaveAll(2);
    CunDangManager::SaveCunDangData(List<Text>{"later"}, "list_log_siwang");
    CunDangManager::Commit();
    fs::copy(aside, folder / "cundang1", fs::copy_options::recursive | fs::copy_options::overwrite_existing);
    Reopen();
    EXPECT_EQ(ReadAll(), "112");
    EXPECT_TRUE(CunDangManager::ReadMsg<List<Text>>("list_log_siwang").IsNull()) << "the copy doesn't know it";
    EXPECT_EQ(errors, "");
    EXPECT_TRUE(CunDangManager::LostLists().empty());
}

TEST_F(Saves, ACopyPutInTheSlotsPlaceWhileOnePlaysIsReadInstead) {
    SaveAll(1);
    CunDangManager::SaveCunDangData(List<Text>{"gone"}, "list_work");
    CunDangManager::Commit();
    fs::remove(FileOf("list_work"));
    Reopen();
    CunDangManager::ReadMsg<List<Text>>("list_work");
    CunDangManager::Commit();
    const fs::path aside = CopyAside();
    Write(aside / "copy.json", OlderMaps());
    fs::create_directory(aside / "older");
    Write(aside / "older" / FileOf("list_cangbaotu").filename(), OlderMaps());
    Handler::Run("give up", CunDangManager::GiveUpLostLists);
    Reopen();
    EXPECT_TRUE(CunDangManager::LostLists().empty());
    CunDangManager::SaveCunDangData(List<Text>{"later"}, "list_log_siwang");
    SaveAll(2);
    fs::remove_all(folder / "cundang1");
    fs::rename(aside, folder / "cundang1");
    bool isRead = false;
    CunDangManager::onUndone = [&](bool isReplaced) {
        isRead = isReplaced;
        CunDangManager::Open("cundang1");
    };
    Handler::Run("leave", [] {
        CunDangManager::Mark<&CunDang::list_cangbaotu>();
        EXPECT_ANY_THROW(MyTool::CunDangBeiFen());
    });
    CunDangManager::onUndone = nullptr;
    EXPECT_TRUE(isRead);
    EXPECT_EQ(CunDangManager::Refusal(), "");
    SaveAll(4);
    Reopen();
    EXPECT_EQ(ReadAll(), "444");
    EXPECT_EQ(CunDangManager::LostLists(), List<Text>{"list_work"});
}

TEST_F(Saves, ASlotThatWasMovedAwayIsNotMadeAnew) {
    ErrorLog::Start();
    SaveAll(1);
    const fs::path aside = folder.string() + "-aside";
    fs::rename(folder / "cundang1", aside);
    SaveAll(2);
    EXPECT_NE(CunDangManager::Refusal(), "");
    EXPECT_FALSE(fs::exists(folder / "cundang1"));
    fs::rename(aside, folder / "cundang1");
    SaveAll(3);
    EXPECT_EQ(CunDangManager::Refusal(), "");

    fs::rename(folder / "cundang1", aside);
    SaveAll(4);
    CunDangManager::Open("cundang2");
    SaveAll(5);
    EXPECT_FALSE(fs::exists(folder / "cundang1")) << "it is forgotten with the slot";
    fs::rename(aside, folder / "cundang1");
    Log::Listen("errors", nullptr);
    Reopen();
    EXPECT_EQ(ReadAll(), "335");
}

TEST_F(Saves, WhoeverDeletesTheLockLetsOneProgramWriteAtATime) {
    SaveAll(1);
    fs::remove(folder / "lock");
    SaveAll(2);  // nobody came: the lock is taken again
    EXPECT_EQ(CunDangManager::Refusal(), "");
    const auto other = [] {
        const pid_t child = fork();
        if (child == 0) {
            try {
                Journal::Open(folder);
                _exit(1);
            } catch (const std::exception&) { _exit(0); }
        }
        int status = 0;
        waitpid(child, &status, 0);
        return WEXITSTATUS(status) == 1;
    };
    EXPECT_FALSE(other());
    fs::remove(folder / "lock");
    EXPECT_TRUE(other());
    SaveAll(3);  // the other has ended, but may have changed what this one remembers
    EXPECT_NE(CunDangManager::Refusal(), "");
    EXPECT_TRUE(Journal::IsTaken());
    Reopen();
    CunDangManager::Forget("cundang1");
}

TEST_F(Saves, TheLastErrorsOfASlotAreKept) {
    ErrorLog::Start();
    CunDangManager::currCunDangName.clear();
    Log::Error("before a slot was chosen");
    CunDangManager::currCunDangName = "cundang1";
    fs::create_directories(folder / "cundang1");
    std::ofstream(FileOf("currLogList")) << "damaged";
    for (int i = 1; i <= 21; ++i)
        for (int frame = 0; frame < 3; ++frame) Log::Error(std::to_string(i));
    Log::Warning("no error");
    Log::Listen("errors", nullptr);
    const List<Text> kept = ErrorLog::Read("cundang1");
    ASSERT_EQ(kept.size(), 21u);
    EXPECT_NE(kept[0].find("\n21\n"), std::string::npos) << kept[0];
    EXPECT_NE(kept[19].find("\n2\n"), std::string::npos) << kept[19];
    EXPECT_NE(kept[20].find("\nbefore"), std::string::npos) << kept[20];
    ErrorLog::Clear("cundang1");
    EXPECT_TRUE(ErrorLog::Read("cundang1").empty());
}

TEST_F(Saves, WhatTheProgramRemembersOutlastsTheSlot) {
    currCunDang.list_work_hasTiXing = {"送信"};
    currCunDang.dic_lianxutansuocount["狼窝"] = 3;
    CunDangManager::Open("cundang2");
    EXPECT_EQ(currCunDang.list_work_hasTiXing, List<Text>{"送信"});
    EXPECT_TRUE(currCunDang.dic_lianxutansuocount.empty());
    currCunDang = CunDang();
}

TEST_F(Saves, AListWithNobodyInItIsDamaged) {
    CunDangManager::SaveCunDangData(List<Text>{Text()}, "list_work");  // "[null]"
    CunDangManager::Commit();
    EXPECT_TRUE(CunDangManager::ReadMsg<List<Ref<DataSave>>>("list_work").IsNull());
    EXPECT_TRUE(CunDangManager::IsLost("list_work"));
}

TEST_F(Saves, WhatCantBePutIntoWordsFailsItsHandler) {
    SaveAll(1);
    int undone = 0;
    CunDangManager::onUndone = [&](bool) { ++undone; };
    for (const int value : {1, 2}) {
        Handler::Run("tap", [=] {
            CunDangManager::SaveCunDangData(List<Text>{std::to_string(value)}, "list_cangbaotu");
            if (value == 2) CunDangManager::SaveCunDangData(List<Ref<DataSave>>{nullptr}, "list_work");
        });
        EXPECT_EQ(undone, value - 1);
    }
    EXPECT_EQ(ReadAll(), "111");
    EXPECT_EQ(CunDangManager::Refusal(), "");
    SaveAll(3);
    Reopen();
    EXPECT_EQ(ReadAll(), "333");
    CunDangManager::onUndone = nullptr;
}

TEST_F(Saves, AMemberThatNobodyReadsIsNotSavedEmpty) {
    SaveAll(1);
    Reopen();
    currCunDang.currUserObj = New<User>();
    EXPECT_ANY_THROW(CunDangManager::MarkUnsaved());
    EXPECT_EQ(ReadAll(), "111");
}

TEST_F(Saves, NothingToSaveRemovesTheFile) {
    SaveAll(1);
    CunDangManager::SaveCunDangData(List<Text>(), "list_cangbaotu");
    CunDangManager::Commit();
    Reopen();
    EXPECT_EQ(ReadAll(), "-11");
    EXPECT_FALSE(CunDangManager::IsLost("list_cangbaotu"));
}

}  // namespace
