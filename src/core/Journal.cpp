#include "core/Journal.h"

#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <fstream>
#include <map>
#include <set>
#include <stdexcept>
#include <utility>

#include "engine/Log.h"

namespace {

namespace fs = std::filesystem;

constexpr size_t kLongest = 8 << 20;     // the journal is settled when it grows beyond this
constexpr size_t kTight = 2 * kLongest;  // where less than this is free, it holds one entry at the most

struct State {
    fs::path folder;
    int home = -1;  // the folder, wherever it is
    int lock = -1;
    int journal = -1;
    bool isTaken = false;
    size_t length = 0;                                           // where its next entry goes
    std::set<fs::path> unsynced;                                 // written since the journal was last empty
    std::map<std::string, std::optional<std::string>> unplaced;  // committed, but the disk refused the file itself
};
State& Now() {
    static State state;
    return state;
}

// --- The files themselves ---

void WriteAll(int file, size_t place, std::string_view bytes, const std::string& name) {
    while (!bytes.empty()) {
        const ssize_t count = pwrite(file, bytes.data(), bytes.size(), off_t(place));
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) Journal::Fail("无法写入" + name);
        bytes.remove_prefix(size_t(count));
        place += size_t(count);
    }
}

// A file that wasn't there. What a cut left in its place goes, and so does a link that would lead elsewhere.
void WriteFile(const fs::path& path, std::string_view content, const std::string& name) {
    unlink(path.c_str());
    const int file = open(path.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0644);
    if (file < 0) Journal::Fail("无法写入" + name);
    try {
        WriteAll(file, 0, content, name);
    } catch (...) {
        close(file);
        unlink(path.c_str());
        throw;
    }
    close(file);
}

void Place(const std::string& name, const std::optional<std::string>& content) {
    const fs::path path = Now().folder / name;
    if (!content) {
        if (unlink(path.c_str()) != 0 && errno != ENOENT) Journal::Fail("无法删除" + name);
    } else {
        std::error_code refusal;
        fs::create_directories(path.parent_path(), refusal);
        if (refusal) Journal::Fail("无法写入" + name, refusal.value());
        const fs::path fresh = path.string() + ".new";
        WriteFile(fresh, *content, name);
        if (rename(fresh.c_str(), path.c_str()) != 0) Journal::Fail("无法写入" + name);
        Now().unsynced.insert(path);
    }
    for (fs::path above = name; above.has_relative_path();)
        Now().unsynced.insert(Now().folder / (above = above.parent_path()));
}

// What was committed holds, whatever becomes of the file itself.
void TryPlace(const Journal::Change& change) {
    Now().unplaced.erase(change.file);
    try {
        Place(change.file, change.content);
    } catch (const std::exception&) { Now().unplaced[change.file] = change.content; }
}

// Tries again what the disk refused. Should it refuse a file that matters again, that is an error.
template <class Matters>
void PlaceRest(Matters matters) {
    for (const auto& [file, content] : std::map(Now().unplaced)) {
        TryPlace({file, content});
        if (Now().unplaced.contains(file) && matters(file)) Place(file, content);  // tells why
    }
}

// --- The journal's entries: a mark, the payload's length, the payload, its checksum ---
//
// An entry without changes follows the last one when that has been carried out. The next one takes its place. So a cut
// can only damage what nothing intact follows, and was not carried out; anything else that is damaged was.

constexpr std::string_view kMark = "LUTUAN01";
constexpr size_t kHead = kMark.size() + sizeof(uint64_t), kChecksum = sizeof(uint64_t);

void Append(std::string& bytes, uint64_t number) {
    bytes.append(reinterpret_cast<const char*>(&number), sizeof number);
}

// Tells entries that a cut tore.
uint64_t Checksum(std::string_view bytes) {
    uint64_t sum = bytes.size();
    const auto mix = [&](uint64_t word) {
        sum = (sum ^ word) * 0x9E3779B97F4A7C15;
        sum ^= sum >> 32;
    };
    for (; bytes.size() >= sizeof(uint64_t); bytes.remove_prefix(sizeof(uint64_t))) {
        uint64_t word;
        std::memcpy(&word, bytes.data(), sizeof word);
        mix(word);
    }
    for (const char byte : bytes) mix(uint64_t(byte));
    return sum;
}

std::string Packed(const std::vector<Journal::Change>& changes) {
    uint64_t length = 0;
    for (const auto& [file, content] : changes)
        length += 2 * sizeof length + file.size() + (content ? content->size() : 0);
    std::string entry(kMark);
    entry.reserve(kHead + length + kChecksum);
    Append(entry, length);
    for (const auto& [file, content] : changes) {
        Append(entry, file.size());
        entry += file;
        Append(entry, content ? content->size() + 1 : 0);
        if (content) entry += *content;
    }
    Append(entry, Checksum(std::string_view(entry).substr(kHead)));
    return entry;
}

class Reader {
public:
    explicit Reader(std::string_view bytes) : bytes(bytes) {}
    bool IsEmpty() const { return bytes.empty(); }
    std::string_view Take(size_t length) {
        if (length > bytes.size()) throw std::runtime_error("the journal's entry is cut off");
        const std::string_view taken = bytes.substr(0, length);
        bytes.remove_prefix(length);
        return taken;
    }
    uint64_t Number() {
        uint64_t number;
        std::memcpy(&number, Take(sizeof number).data(), sizeof number);
        return number;
    }

private:
    std::string_view bytes;
};

// Whether a file can lie in the folder. Players pass such folders on, and an altered entry, or a link in place of a
// slot, could name any file of theirs.
bool IsInside(const fs::path& file) {
    if (file.is_absolute() || !file.has_filename() || file != file.lexically_normal() || *file.begin() == ".." ||
        file == ".")
        return false;
    for (fs::path above = file.parent_path(); !above.empty(); above = above.parent_path())
        if (fs::is_symlink(Now().folder / above)) return false;
    return true;
}

std::vector<Journal::Change> Unpacked(std::string_view payload) {
    std::vector<Journal::Change> changes;
    for (Reader reader(payload); !reader.IsEmpty();) {
        Journal::Change& change = changes.emplace_back();
        change.file = reader.Take(reader.Number());
        std::ranges::replace(change.file, ':', '-');  // older journals name files so, and some disks never take them
        if (!IsInside(change.file)) throw std::runtime_error("the journal's entry names a file elsewhere");
        if (const uint64_t size = reader.Number()) change.content = reader.Take(size - 1);
    }
    return changes;
}

// Takes the next entry off the front; false when it is damaged or torn. One that is whole and yet none of ours raises
// an error.
bool NextEntry(std::string_view& journal, std::vector<Journal::Change>& changes) {
    if (journal.size() < kHead + kChecksum || !journal.starts_with(kMark)) return false;
    const uint64_t length = Reader(journal.substr(kMark.size())).Number();
    if (length > journal.size() - kHead - kChecksum) return false;
    const std::string_view payload = journal.substr(kHead, length);
    if (Checksum(payload) != Reader(journal.substr(kHead + length)).Number()) return false;
    changes = Unpacked(payload);
    journal.remove_prefix(kHead + length + kChecksum);
    return true;
}

std::optional<std::string> ReadFile(const fs::path& path) {
    std::error_code unclear;
    const fs::file_type type = fs::status(path, unclear).type();
    if (type == fs::file_type::directory) Journal::Fail("无法读取" + path.filename().string(), EISDIR);
    if (type == fs::file_type::fifo) Journal::Fail("无法读取" + path.filename().string(), ESPIPE);
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0 && errno == ENOENT) return std::nullopt;
    if (file < 0) Journal::Fail("无法读取" + path.filename().string());
    std::string content(size_t(lseek(file, 0, SEEK_END)), '\0');
    const ssize_t count = pread(file, content.data(), content.size(), 0);
    close(file);
    if (count != ssize_t(content.size())) Journal::Fail("无法读取" + path.filename().string());
    return content;
}

// Whether a file has this content. A symbolic link has none: what it leads to may change.
bool Holds(const fs::path& file, const std::string& content) try {
    return !fs::is_symlink(file) && ReadFile(file) == content;
} catch (const std::exception&) { return false; }

// --- Opening a folder ---

// The file "lock" names the program that has the folder, and the machine's start once the journal of an earlier one is
// carried out. It is locked as long as that program runs.
void NameOwner(const std::string& boot) {
    const std::string owner = std::to_string(getpid()) + "\n" + boot;
    if (ftruncate(Now().lock, 0) != 0 || pwrite(Now().lock, owner.data(), owner.size(), 0) < 0)
        return;  // full: nameless
}

// Gives what the last owner wrote there.
std::string TakeLock() {
    State& state = Now();
    const std::string refused = "无法使用存档文件夹 " + state.folder.string();
    std::error_code refusal;
    fs::create_directories(state.folder, refusal);
    if (refusal && refusal != std::errc::file_exists) Journal::Fail(refused, refusal.value());  // a link to nowhere
    const int file = open((state.folder / "lock").c_str(), O_RDWR | O_CREAT | O_NOFOLLOW | O_CLOEXEC, 0644);
    if (file < 0) Journal::Fail(refused);
    std::string last = ReadFile(state.folder / "lock").value_or("");
    if (flock(file, LOCK_EX | LOCK_NB) != 0) {
        close(file);
        throw std::runtime_error("另一个旅团正在运行，存档由它使用（进程 " + last.substr(0, last.find('\n')) +
                                 "）。请先关闭它。");
    }
    state.lock = file;
    NameOwner("");
    return last;
}

void OpenJournal() {
    State& state = Now();
    if (state.journal >= 0) return;
    if (state.lock < 0) throw std::logic_error("no folder for saves has been opened");
    state.journal = open((state.folder / "journal").c_str(), O_WRONLY | O_CREAT | O_NOFOLLOW | O_CLOEXEC, 0644);
    if (state.journal < 0) Journal::Fail("无法写入存档");
    Journal::Flush(state.folder);
}

// All that was carried out comes safely to the disk.
void FlushFiles() {
    for (const fs::path& path : Now().unsynced) Journal::Flush(path);
    Now().unsynced.clear();
}

// After that. What the disk refused stays, and that alone: the next start would also do again what the player has
// meanwhile turned back in the other slots.
void Shorten() {
    State& state = Now();
    if (state.unplaced.empty()) {
        if (ftruncate(state.journal, 0) != 0) Journal::Fail("无法写入存档");
        state.length = 0;
        return Journal::Flush(state.folder / "journal");
    }
    std::vector<Journal::Change> rest;
    for (const auto& [file, content] : state.unplaced) rest.push_back({file, content});
    const std::string entry = Packed(rest);
    const fs::path fresh = state.folder / "journal.new";
    WriteFile(fresh, entry, "存档");
    Journal::Flush(fresh);
    if (rename(fresh.c_str(), (state.folder / "journal").c_str()) != 0) Journal::Fail("无法写入存档");
    close(std::exchange(state.journal, -1));
    OpenJournal();
    state.length = entry.size();
}

// Whoever moves or deletes the folder while it is in use would find a fragment of it made anew. Whoever deletes its
// lock lets another program in, which has the folder from then on, also when it has ended. What else is missing of lock
// and journal is made anew.
void CheckFolder() {
    State& state = Now();
    state.isTaken = false;
    const auto isInPlace = [&](int file, const char* name) {
        struct stat held, there;
        return fstat(file, &held) == 0 && stat((state.folder / name).c_str(), &there) == 0 &&
               held.st_ino == there.st_ino;
    };
    if (!isInPlace(state.home, ".")) Journal::Fail("无法写入存档", ENOENT);
    if (!isInPlace(state.lock, "lock")) {
        state.isTaken = fs::exists(state.folder / "lock");
        if (state.isTaken) throw std::runtime_error("存档文件夹已经由另一个旅团使用");
        close(std::exchange(state.lock, -1));
        TakeLock();
    }
    if (!isInPlace(state.journal, "journal")) {
        FlushFiles();
        state.length = 0;
        close(std::exchange(state.journal, -1));
        OpenJournal();
        Shorten();
    }
}

// A folder's own name, or one below a file.
bool CanNeverLie(const fs::path& file) {
    if (fs::is_directory(Now().folder / file)) return true;
    for (fs::path above = file.parent_path(); !above.empty(); above = above.parent_path())
        if (fs::is_regular_file(Now().folder / above)) return true;
    return false;
}

// Does again what the journal holds. Entries before a damaged one that was carried out would turn newer files back:
// they count only for files that a cut left empty. False when somebody altered an entry, or when one names what can
// never be written: it would keep the journal from being emptied for good.
bool Replay(std::string_view journal) {
    std::vector<std::vector<Journal::Change>> entries;
    size_t outdated = 0;
    bool isDamaged = false, isOurs = true;
    const auto next = [&](std::string_view& rest, std::vector<Journal::Change>& changes) {
        try {
            return NextEntry(rest, changes);
        } catch (const std::exception&) { return isOurs = false; }
    };
    for (std::string_view rest = journal; !rest.empty();) {
        std::vector<Journal::Change> changes;
        if (!next(rest, changes)) {
            isDamaged = true;
            rest.remove_prefix(std::min(rest.find(kMark, 1), rest.size()));
            continue;
        }
        if (std::exchange(isDamaged, false)) outdated = entries.size();
        if (changes.empty()) continue;
        entries.push_back(std::move(changes));
        Now().length = journal.size() - rest.size();
    }
    const auto isEmpty = [](const std::string& file) {
        std::error_code missing;
        return fs::file_size(Now().folder / file, missing) == 0 && !missing;
    };
    std::map<std::string_view, const Journal::Change*> latest;
    for (size_t i = 0; i < entries.size(); ++i)
        for (const Journal::Change& change : entries[i])
            if (i >= outdated || isEmpty(change.file)) latest[change.file] = &change;
    for (const auto& [file, change] : latest) TryPlace(*change);
    return std::erase_if(Now().unplaced, [](const auto& each) { return CanNeverLie(each.first); }) == 0 && isOurs;
}

}  // namespace

void Journal::Fail(const std::string& what, int code) {
    const char* reason = code == ENOSPC || code == EDQUOT                   ? "磁盘已满"
                         : code == EISDIR                                   ? "那里是一个文件夹"
                         : code == ESPIPE                                   ? "那里不是文件"
                         : code == ELOOP                                    ? "那里是一个链接"
                         : code == ENOENT                                   ? "文件夹不见了"
                         : code == ENOTDIR                                  ? "那里不是文件夹"
                         : code == EIO                                      ? "磁盘读写出错"
                         : code == EACCES || code == EPERM || code == EROFS ? "没有写入权限"
                                                                            : "";
    throw std::runtime_error(what + "：" + (*reason ? reason : "系统错误 " + std::to_string(code)));
}

void Journal::Flush(const fs::path& path) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return;  // removed meanwhile
    const int result = fsync(file);
    close(file);
    if (result != 0) Fail("无法写入" + path.filename().string());
}

void Journal::Copy(const fs::path& from, const fs::path& to, const fs::path& old) {
    const std::string content = ReadFile(from).value_or("");
    const bool isLinked = Holds(old, content) && link(old.c_str(), to.c_str()) == 0;  // not every disk has links
    if (!isLinked) WriteFile(to, content, "存档");
}

const std::filesystem::path& Journal::Folder() { return Now().folder; }
bool Journal::IsTaken() { return Now().isTaken; }

void Journal::Open(const std::filesystem::path& folder) {
    for (const int file : {Now().journal, Now().lock, Now().home})
        if (file >= 0) close(file);
    Now() = State();
    Now().folder = folder;
    const std::string last = TakeLock();
    Now().home = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    std::string boot;
    std::ifstream("/proc/sys/kernel/random/boot_id") >> boot;
    const auto journal = ReadFile(folder / "journal");
    if (journal && !journal->empty()) {
        // Where the machine wasn't started anew all that was carried out stands in the files, and some of them may have
        // been put back by hand.
        const bool isDone =
            !boot.empty() && last.ends_with("\n" + boot) && journal->ends_with(Packed({})) && syncfs(Now().lock) == 0;
        const bool isOurs = isDone || Replay(*journal);
        OpenJournal();
        if (!isOurs) TryPlace({"journal.damaged", *journal});
        if (!isOurs) Log::Error("存档的日志里有执行不了的部分，已另存为 journal.damaged");
        if (!Now().unplaced.empty()) return;  // a full disk keeps its journal
        Settle();
    }
    NameOwner(boot);
}

void Journal::Commit(const std::vector<Change>& changes) {
    State& state = Now();
    for (const Change& change : changes)
        if (!IsInside(change.file)) Fail("无法写入" + change.file, ELOOP);  // it would never be done again
    OpenJournal();
    CheckFolder();
    // What the disk did not take the last time stands in the journal. Should a folder refuse again, nothing more is
    // added for it; the other slots go on.
    PlaceRest([&](const fs::path& file) {
        const auto isBeside = [&](const Change& each) {
            return fs::path(each.file).parent_path() == file.parent_path();
        };
        return std::ranges::any_of(changes, isBeside);
    });
    std::error_code unclear;
    const size_t longest = fs::space(state.folder, unclear).available < kTight ? 0 : kLongest;
    if (state.length > longest && state.unplaced.empty()) Settle();
    const std::string entry = Packed(changes);
    try {
        WriteAll(state.journal, state.length, entry, "存档");
        if (fdatasync(state.journal) != 0) Fail("无法写入存档");
    } catch (...) {
        std::ignore = ftruncate(state.journal, off_t(state.length));  // or the next entry is written over it
        throw;
    }
    state.length += entry.size();

    // From here on the changes hold, whatever becomes of the files.
    for (const Change& change : changes) TryPlace(change);
    const std::string carriedOut = Packed({});
    if (state.unplaced.empty())
        std::ignore = pwrite(state.journal, carriedOut.data(), carriedOut.size(), off_t(state.length));
}

std::optional<std::string> Journal::Read(const std::string& file) {
    const auto found = Now().unplaced.find(file);
    return found == Now().unplaced.end() ? ReadFile(Now().folder / file) : found->second;
}

void Journal::Settle() { SettleFor(""); }

void Journal::SettleFor(const std::string& folder) {
    State& state = Now();
    if (state.journal < 0) return;
    CheckFolder();
    PlaceRest([](const std::string&) { return false; });  // only tried
    FlushFiles();
    Shorten();
    PlaceRest([&](const std::string& file) { return file.starts_with(folder); });
}
