#include "engine/System.h"

#include <gtest/gtest.h>

#include <cstdint>
#include <fstream>

#include "engine/Log.h"
#include "engine/Sound.h"

namespace {

class Services : public testing::Test {
protected:
    Services() {
        std::filesystem::create_directories(folder);
        Log::Listen("test", [this](const Log::Line& line) { log.push_back(line.message); });
    }
    ~Services() override {
        Log::Listen("test", nullptr);
        std::filesystem::remove_all(folder);
    }
    const std::filesystem::path folder =
        std::filesystem::temp_directory_path() / ("services" + std::to_string(getpid()));
    std::vector<std::string> log;
};

TEST_F(Services, OnlyWebPagesAreOpened) {
    System::OpenLink("file:///etc/passwd");
    EXPECT_EQ(log.size(), 1u);
}

// A second of silence.
void WriteClip(const std::filesystem::path& path) {
    constexpr uint32_t kRate = 8000;
    const auto number = [](uint32_t value, int bytes) {
        std::string text;
        for (int i = 0; i < bytes; ++i) text += char(value >> (8 * i) & 255);
        return text;
    };
    std::ofstream(path, std::ios::binary) << "RIFF" + number(36 + kRate, 4) + "WAVEfmt " + number(16, 4) +
                                                 number(1, 2) + number(1, 2) + number(kRate, 4) + number(kRate, 4) +
                                                 number(1, 2) + number(8, 2) + "data" + number(kRate, 4) +
                                                 std::string(kRate, char(128));
}

TEST_F(Services, SoundsAreFoundByNameAndAMissingOneIsLoggedOnce) {
    setenv("SDL_AUDIODRIVER", "dummy", 1);
    std::filesystem::create_directories(folder / "effects");
    for (const char* name : {"effects/点击.wav", "effects/点击_2.wav", "BG_Fire.wav", "BG_Rest.wav"})
        WriteClip(folder / name);
    std::ofstream(folder / "broken.ogg") << "this is a text and no sound";
    Sound::AddFolder(folder);
    EXPECT_TRUE(Sound::Exists("点击") && !Sound::Exists("点击_2")) << "a variant is no clip of its own";

    for (const char* name : {"missing", "missing", "broken", "broken"}) Sound::Play(name);
    EXPECT_EQ(log.size(), 2u);
    Sound::PlayAfter([] { Sound::Play("点击"); }, "点击");
    EXPECT_EQ(Sound::CountEffects(), 1) << "the action was heard";
    Sound::PlayAfter([] {}, "点击");
    EXPECT_EQ(Sound::CountEffects(), 2);

    Sound::PlayMusic("BG_Fire");
    EXPECT_TRUE(Sound::IsPlaying("BG_Fire"));
    Sound::PlayMusic("BG_Rest");
    EXPECT_FALSE(Sound::IsPlaying("BG_Fire"));
    Sound::Close();
    Sound::Play("点击");  // nothing
}

}  // namespace
