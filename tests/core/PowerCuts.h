// What power cuts can leave of a folder of saves, and whether the journal makes a whole state of it.
//
// While one is traced, fsync(), fdatasync() and syncfs() are the tests' own: they tell what is safe on the disk.
// Anything else a cut may leave as it was at any time since it was last safe, cut short, or with zeros in place of what
// was written.
#pragma once

#include <sys/types.h>

#include <filesystem>
#include <functional>
#include <map>
#include <optional>
#include <random>
#include <string>
#include <vector>

class PowerCuts {
public:
    explicit PowerCuts(std::filesystem::path folder);  // as it is now, all of it is safe
    ~PowerCuts();

    // Changes the files in one step: a cut meanwhile has to leave them as they were or as they are then, one afterwards
    // as they are then.
    void During(const std::function<void()>& change);

    // Cuts that many times at each instant that was traced, and now and then again while the journal makes good what
    // the first cut left. Expects whole states.
    void Check(int timesEach);

    // The paths of what a cut could change now.
    std::string Unsafe() const;

    void BeforeFlush(int file);
    void BeforeFlushOfAll();

private:
    using Files = std::map<std::string, std::string>;  // by their path below the folder
    struct Name {
        ino_t inode = 0;
        bool isFolder = false, isNameSafe = true, isContentSafe = true;
        std::vector<std::optional<std::string>> since;  // the safe content, then what it was changed to
    };
    struct Instant {
        std::map<std::string, Name> names;
        std::vector<Files> whole;  // one of these has to come out
    };

    void Begin(std::vector<Files> expected);
    void Look();
    Files Saved() const;
    Files AfterACut(const Instant& instant);
    std::optional<std::string> Leftover(const Name& name);

    std::filesystem::path folder;
    std::map<std::string, Name> names;
    std::vector<Files> whole;
    std::vector<Instant> instants;
    bool isTracing = true;
    std::minstd_rand random;
};
