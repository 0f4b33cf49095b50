/*
 * Plays a disk that may lose whatever was not flushed. The flush functions defined here report to
 * the traced PowerCuts, which compares the folder with what it last saw, keeps that picture as an
 * instant, and then marks what the flush secures. During adds the states that may come out of each
 * instant. Check later builds random remains of each instant in the folder, lets Journal::Open
 * repair them and expects one of those states.
 */
#include "PowerCuts.h"

#include <gmock/gmock.h>
#include <sys/stat.h>

#include <algorithm>
#include <fstream>
#include <set>
#include <sstream>

#include "core/Journal.h"

namespace fs = std::filesystem;

namespace {

PowerCuts* traced = nullptr;

std::string ContentOf(const fs::path& file) {
    std::ostringstream content;
    // Inserting the buffer of an empty file sets the fail bit of content, but str() still gives
    // the empty text wanted here.
    content << std::ifstream(file, std::ios::binary).rdbuf();
    return content.str();
}

}  // namespace

// Being defined in the program itself, this is found before the C library's function. It reports
// success without flushing, so the disk only matters as far as names describes it.
extern "C" int fsync(int file) {
    if (traced) traced->BeforeFlush(file);
    return 0;
}
extern "C" int fdatasync(int file) { return fsync(file); }
extern "C" int syncfs(int) noexcept {
    if (traced) traced->BeforeFlushOfAll();
    return 0;
}

PowerCuts::PowerCuts(fs::path folder) : folder(std::move(folder)) {
    // The hooks are let in only after Begin has noted the first state.
    Begin({Saved()});
    traced = this;
}

PowerCuts::~PowerCuts() { traced = nullptr; }

// All that is there now is safe.
void PowerCuts::Begin(std::vector<Files> expected) {
    whole = std::move(expected);
    names.clear();
    Look();
    // Look has just entered each path as new, with "not there" before its content; keeping the
    // last entry alone makes that content the sole outcome.
    for (auto& [path, name] : names) name = {name.inode, name.isFolder, true, true, {name.since.back()}};
}

void PowerCuts::During(const std::function<void()>& change) {
    // Nobody knows yet what comes out: the instants on the way learn it afterwards.
    const size_t first = instants.size();
    // Instants noted during the change hold the old states so far; the state after it is added to
    // them below. The one noted at the end allows the new state alone.
    change();
    const Files after = Saved();
    for (size_t i = first; i < instants.size(); ++i) instants[i].whole.push_back(after);
    whole = {after};
    Look();
    instants.push_back({names, whole});
}

void PowerCuts::BeforeFlush(int file) {
    if (!isTracing) return;
    Look();
    // Noted before the marks below, because the power may fail just before the flush takes effect.
    instants.push_back({names, whole});

    // The link gives the path as the kernel spells it, so folder has to be absolute and free of
    // symlinks to match.
    const fs::path path = fs::read_symlink("/proc/self/fd/" + std::to_string(file));
    for (auto& [below, name] : names) {
        // Flushing a file secures its content, flushing a folder the names directly in it. A new
        // file has the history {none, "x"}: after its own flush a cut still leaves nothing or "x",
        // and only after the folder's flush surely "x".
        if (folder / below == path) name.isContentSafe = true;
        if ((folder / below).parent_path() == path) name.isNameSafe = true;
        if (name.isContentSafe && name.isNameSafe) name.since = {name.since.back()};
    }
}

void PowerCuts::BeforeFlushOfAll() {
    if (!isTracing) return;
    Look();
    instants.push_back({names, whole});
    for (auto& [below, name] : names) {
        name.isContentSafe = name.isNameSafe = true;
        name.since = {name.since.back()};
    }
}

// Notes what has changed since the last look.
void PowerCuts::Look() {
    std::set<std::string> there;
    for (const auto& entry : fs::recursive_directory_iterator(folder)) {
        const std::string path = entry.path().lexically_relative(folder);
        if (path == "lock") continue;
        there.insert(path);
        struct stat status {};
        stat(entry.path().c_str(), &status);
        std::string content = entry.is_directory() ? "" : ContentOf(entry.path());
        Name& name = names.try_emplace(path, Name{.since = {std::nullopt}}).first->second;
        if (name.inode == status.st_ino && name.since.back() == content) continue;
        // Another inode under the same name means the file was created or replaced, so the name is
        // open again; writing in place leaves it as it was.
        name.isNameSafe = name.isNameSafe && name.inode == status.st_ino;
        name.isContentSafe = name.isFolder = entry.is_directory();
        name.inode = status.st_ino;
        name.since.push_back(std::move(content));
    }
    for (auto& [path, name] : names)
        if (name.since.back() && !there.contains(path)) {
            // Having gone, the path has no content to tear, but its removal may still be undone by
            // a cut. Inode 0 makes a file created here later count as new.
            name.isNameSafe = false;
            name.isContentSafe = true;
            name.inode = 0;
            name.since.push_back(std::nullopt);
        }
}

PowerCuts::Files PowerCuts::Saved() const {
    Files saved;
    for (const auto& entry : fs::recursive_directory_iterator(folder)) {
        const std::string path = entry.path().lexically_relative(folder);
        // The journal and the ".new" files are means of saving and not part of the saved state.
        if (entry.is_regular_file() && path != "lock" && path != "journal" && entry.path().extension() != ".new")
            saved[path] = ContentOf(entry.path());
    }
    return saved;
}

std::string PowerCuts::Unsafe() const {
    std::string unsafe;
    for (const auto& [path, name] : names)
        if (name.since.size() > 1) unsafe += path + " ";
    return unsafe;
}

std::optional<std::string> PowerCuts::Leftover(const Name& name) {
    const auto& content = name.since[random() % name.since.size()];
    if (!content || name.isFolder || name.isContentSafe) return content;
    // What was there before, when the file was written on, is safe.
    const std::string_view safe = name.isNameSafe && name.since[0] ? std::string_view(*name.since[0]) : "";
    // Tearing starts after the part shared with the flushed content: from "abc" to "abcde" first
    // is 3 and cut lies between 3 and 5. If the old content itself was drawn, both equal its size
    // and nothing is torn.
    const auto first = size_t(std::ranges::mismatch(safe, *content).in2 - content->begin());
    const size_t cut = first + random() % (content->size() - first + 1);
    std::string torn = *content;
    switch (random() % 4) {
        case 0:
            torn.resize(cut);
            break;
        case 1:
            std::fill(torn.begin() + long(cut), torn.end(), '\0');
            break;
        case 2:
            std::fill(torn.begin() + long(first), torn.begin() + long(cut), '\0');
            break;
        default:
            break;
    }
    return torn;
}

PowerCuts::Files PowerCuts::AfterACut(const Instant& instant) {
    Files files;
    std::set<fs::path> lost;
    const unsigned odds = random() % 4;  // from everything kept to everything lost
    for (const auto& [path, name] : instant.names) {
        // With odds 0 each path keeps its latest state, with 3 each goes through Leftover, and in
        // between a third or two thirds do.
        const auto content = random() % 3 < odds ? Leftover(name) : name.since.back();
        // The map is sorted, so a folder comes before what is in it and its loss carries down to
        // files at any depth.
        if (!content || lost.contains(fs::path(path).parent_path())) lost.insert(path);
        else if (!name.isFolder) files[path] = *content;
    }
    return files;
}

void PowerCuts::Check(int timesEach) {
    // Instants noted while the journal repairs are added behind these. The loop reaches them too
    // but does not trace them again, and so it ends.
    const size_t firstCuts = instants.size();
    for (size_t i = 0; i < instants.size(); ++i)
        for (int time = 0; time < timesEach; ++time) {
            // A copy, because tracing adds to instants and may move its elements.
            const Instant instant = instants[i];
            const Files files = AfterACut(instant);
            fs::remove_all(folder);
            for (const auto& [path, content] : files) {
                fs::create_directories((folder / path).parent_path());
                std::ofstream(folder / path, std::ios::binary) << content;
            }
            // With no file left the loop above creates nothing, but Saved needs a folder to walk
            // through.
            fs::create_directories(folder);
            isTracing = i < firstCuts && i % 10 == 0 && time == 0;
            if (isTracing) Begin(instant.whole);
            Journal::Open(folder);
            EXPECT_THAT(instant.whole, testing::Contains(Saved())) << "instant " << i << ", cut " << time;
        }
}
