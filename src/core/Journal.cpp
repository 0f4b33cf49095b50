#include "core/Journal.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <cstring>
#include <map>
#include <set>
#include <stdexcept>
#include <utility>

namespace {

namespace fs = std::filesystem;

constexpr size_t kLongest = 8 << 20;  // the journal is settled when it grows beyond this

struct State {
    fs::path folder;
    int journal = -1;
    size_t length = 0;
    std::set<fs::path> unsynced;                                 // written since the journal was last empty
    std::map<std::string, std::optional<std::string>> unplaced;  // committed, but the disk refused the file itself
};
State& Now() {
    static State state;
    return state;
}

[[noreturn]] void Fail(const std::string& what) {
    const int code = errno;
    const char* reason = code == ENOSPC                                     ? "磁盘已满"
                         : code == EACCES || code == EPERM || code == EROFS ? "没有写入权限"
                                                                            : std::strerror(code);
    throw std::runtime_error(what + "：" + reason);
}

// --- Steps that a cut can fall between ---

void Step(size_t bytes = 1) {
    if (Journal::cut && Journal::cut(bytes) < bytes) _exit(0);
}

void WriteAll(int file, std::string_view bytes, const std::string& name) {
    const size_t allowed = Journal::cut ? std::min(bytes.size(), Journal::cut(bytes.size())) : bytes.size();
    for (size_t written = 0; written < allowed;) {
        const ssize_t count = write(file, bytes.data() + written, allowed - written);
        if (count < 0 && errno == EINTR) continue;
        if (count < 0) Fail("无法写入" + name);
        written += size_t(count);
    }
    if (allowed < bytes.size()) _exit(0);
}

void Flush(const fs::path& path) {
    Step();
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0) return;  // removed meanwhile
    const int result = fsync(file);
    close(file);
    if (result != 0) Fail("无法写入" + path.filename().string());
}

void Place(const std::string& name, const std::optional<std::string>& content) {
    const fs::path path = Now().folder / name;
    if (!content) {
        Step();
        if (unlink(path.c_str()) != 0 && errno != ENOENT) Fail("无法删除" + name);
    } else {
        fs::create_directories(path.parent_path());
        const fs::path fresh = path.string() + ".new";
        const int file = open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
        if (file < 0) Fail("无法写入" + name);
        try {
            WriteAll(file, *content, name);
        } catch (...) {
            close(file);
            unlink(fresh.c_str());
            throw;
        }
        close(file);
        Step();
        if (rename(fresh.c_str(), path.c_str()) != 0) Fail("无法写入" + name);
        Now().unsynced.insert(path);
    }
    Now().unsynced.insert(path.parent_path());
}

// --- The journal's entries: a mark, the payload's length, the payload, its checksum ---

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

// Takes the next whole entry off the front; false at the end or at an entry that a cut tore.
bool NextEntry(std::string_view& journal, std::vector<Journal::Change>& changes) {
    if (journal.size() < kHead + kChecksum || !journal.starts_with(kMark)) return false;
    const uint64_t length = Reader(journal.substr(kMark.size())).Number();
    if (length > journal.size() - kHead - kChecksum) return false;
    const std::string_view payload = journal.substr(kHead, length);
    if (Checksum(payload) != Reader(journal.substr(kHead + length)).Number()) return false;
    journal.remove_prefix(kHead + length + kChecksum);

    changes.clear();
    for (Reader reader(payload); !reader.IsEmpty();) {
        Journal::Change& change = changes.emplace_back();
        change.file = reader.Take(reader.Number());
        if (const uint64_t size = reader.Number()) change.content = reader.Take(size - 1);
    }
    return true;
}

std::optional<std::string> ReadFile(const fs::path& path) {
    const int file = open(path.c_str(), O_RDONLY | O_CLOEXEC);
    if (file < 0 && errno == ENOENT) return std::nullopt;
    if (file < 0) Fail("无法读取" + path.filename().string());
    std::string content(size_t(lseek(file, 0, SEEK_END)), '\0');
    const ssize_t count = pread(file, content.data(), content.size(), 0);
    close(file);
    if (count != ssize_t(content.size())) Fail("无法读取" + path.filename().string());
    return content;
}

void OpenJournal() {
    State& state = Now();
    if (state.journal >= 0) return;
    if (state.folder.empty()) throw std::logic_error("no folder for saves has been opened");
    std::error_code ignored;
    fs::create_directories(state.folder, ignored);
    const int file = open((state.folder / "journal").c_str(), O_WRONLY | O_CREAT | O_APPEND | O_CLOEXEC, 0644);
    if (file < 0) Fail("存档文件夹" + state.folder.string());
    if (flock(file, LOCK_EX | LOCK_NB) != 0) {
        close(file);
        throw std::runtime_error("另一个正在运行的旅团占用了存档文件夹");
    }
    state.journal = file;
    state.length = size_t(lseek(file, 0, SEEK_END));
}

}  // namespace

const std::filesystem::path& Journal::Folder() { return Now().folder; }

void Journal::Open(const std::filesystem::path& folder) {
    if (Now().journal >= 0) close(Now().journal);
    Now() = State();
    Now().folder = folder;
    const auto journal = ReadFile(folder / "journal");
    if (!journal || journal->empty()) return;

    std::string_view left = *journal;
    for (std::vector<Change> changes; NextEntry(left, changes);)
        for (const auto& [file, content] : changes) Place(file, content);
    OpenJournal();
    Settle();
}

void Journal::Commit(const std::vector<Change>& changes) {
    State& state = Now();
    OpenJournal();
    const std::string entry = Packed(changes);
    try {
        WriteAll(state.journal, entry, "存档");
        Step();
        if (fdatasync(state.journal) != 0) Fail("无法写入存档");
    } catch (...) {
        if (ftruncate(state.journal, off_t(state.length)) != 0) close(std::exchange(state.journal, -1));
        throw;
    }
    state.length += entry.size();

    // From here on the changes hold, whatever becomes of the files.
    for (const auto& [file, content] : changes) try {
            state.unplaced.erase(file);
            Place(file, content);
        } catch (const std::exception&) { state.unplaced[file] = content; }
    if (state.length > kLongest && state.unplaced.empty()) Settle();
}

std::optional<std::string> Journal::Read(const std::string& file) {
    const auto found = Now().unplaced.find(file);
    return found == Now().unplaced.end() ? ReadFile(Now().folder / file) : found->second;
}

void Journal::Settle() {
    State& state = Now();
    if (state.journal < 0) return;
    while (!state.unplaced.empty()) {
        const auto [file, content] = *state.unplaced.begin();
        Place(file, content);
        state.unplaced.erase(file);
    }
    for (const fs::path& path : state.unsynced) Flush(path);
    state.unsynced.clear();
    Step();
    if (ftruncate(state.journal, 0) != 0) Fail("无法写入存档");
    state.length = 0;
}
