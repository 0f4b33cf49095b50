/*
 * Checks that the help text itself defines which options and words a program takes, and that
 * anything else ends the process.
 */
#include "core/Options.h"

#include <gtest/gtest.h>

namespace {

constexpr char kHelp[] = "play [--seed N] [--quiet] FILE [OTHER]\nPlays.\n";

// Puts the program's path first, as argv has it; it must not turn up among the words.
Options Read(std::vector<const char*> words, std::string_view help = kHelp) {
    words.insert(words.begin(), "build/play");
    return Options(help, int(words.size()), words.data());
}

TEST(Options, AreThoseThatTheHelpNames) {
    const Options some = Read({"a", "--seed", "7", "--quiet"});
    EXPECT_EQ(some.words, std::vector<std::string>{"a"});
    EXPECT_EQ(some.Number("--seed"), 7u);
    EXPECT_TRUE(some.Has("--quiet"));

    const Options none = Read({"a", "b"});
    EXPECT_EQ(none.words.size(), 2u);
    EXPECT_FALSE(none.Number("--seed"));
    EXPECT_FALSE(none.Has("--quiet"));
    // The "…" lifts the upper limit on the number of words.
    EXPECT_EQ(Read({"a", "b", "c"}, "pack OUT FOLDER…").words.size(), 3u);
}

TEST(Options, WhatTheHelpDoesNotNameEndsTheProgram) {
    // Options ends the process itself, so these cases run in a child process, whose exit code and
    // stderr are compared.
    const auto refused = testing::ExitedWithCode(2);
    EXPECT_EXIT(Read({"--help"}), testing::ExitedWithCode(0), "");
    EXPECT_EXIT(Read({"a", "--sed", "7"}), refused, "no option --sed\nplay .*FILE");
    EXPECT_EXIT(Read({"a", "--seed"}), refused, "--seed needs a value");
    EXPECT_EXIT(Read({"a", "--seed", "7a"}).Number("--seed"), refused, "not \"7a\"");
    EXPECT_EXIT(Read({}), refused, "missing");
    EXPECT_EXIT(Read({"a", "b", "c"}), refused, "\"c\" is too much");
}

}  // namespace
