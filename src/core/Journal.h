// Changes files so that a power cut at any instant leaves either all changes of one call or none.
//
// Each call is first written to the file "journal" and flushed to the disk; only then are the files themselves
// replaced. What a cut left undone there is done at the next start. Files are named by their path below the folder of
// the saves.
#pragma once

#include <cerrno>
#include <filesystem>
#include <optional>
#include <string>
#include <vector>

class Journal {
public:
    struct Change {
        std::string file;
        std::optional<std::string> content;  // none: the file is removed
    };

    // At the program's start: takes the folder for this program alone, and does what is left to do there. Raises an
    // error with a message for the player when another program has it or nothing can be written there.
    static void Open(const std::filesystem::path& folder);
    static const std::filesystem::path& Folder();
    static bool IsTaken();  // by another program, since this one began: nothing is written any more

    // Raises an error with a message for the player when the disk refuses; nothing has changed then.
    static void Commit(const std::vector<Change>& changes);

    // The file as it was last committed; nothing when there is none. Raises an error when it cannot be read.
    static std::optional<std::string> Read(const std::string& file);

    // Brings everything to its place on the disk and empties the journal, but for what the disk refuses, which raises
    // an error.
    static void Settle();
    // The same, but for errors outside one folder. Whoever copies, moves or removes a whole one calls it first.
    static void SettleFor(const std::string& folder);

    // A file that will replace an old one. Where that holds the same, it is linked to: it is on the disk already.
    static void Copy(const std::filesystem::path& from, const std::filesystem::path& to,
                     const std::filesystem::path& old);
    static void Flush(const std::filesystem::path& path);                      // a file or folder, to the disk
    [[noreturn]] static void Fail(const std::string& what, int code = errno);  // says why, for the player
};
