// The store that keeps the slot in use.
//
// Everybody reads `currCunDang`. Whoever changes a list of it asks for that list first:
//     Change<&CunDang::list_work>().push_back(work);
// All that one handler changed is written as one step when it ends, as it is then, and the screens that show it draw
// themselves anew. After an error or a cut the slot reads as before the handler or after it, never between.
#pragma once

#include <functional>
#include <source_location>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

#include "core/CunDang.h"
#include "core/Json.h"
#include "core/SaveFiles.h"

// The lists that all slots share. They lie beside the slots' folders.
template <auto member>
inline constexpr bool kIsShared = false;
template <>
inline constexpr bool kIsShared<&CunDang::list_yuyan> = true;
template <>
inline constexpr bool kIsShared<&CunDang::list_model_jinhua> = true;

// The key that a member is saved under: its name, as the compiler spells it at the end of this function's own:
// "… = &CunDang::list_work]".
template <auto member>
constexpr std::string_view NameOf() {
    std::string_view text = std::source_location::current().function_name();
    text.remove_prefix(text.rfind("CunDang::") + std::string_view("CunDang::").size());
    return text.substr(0, text.find_first_of(";])"));
}
static_assert(NameOf<&CunDang::list_work>() == "list_work", "this compiler would save under other keys");

class CunDangManager {
    template <auto member>
    using Value = std::remove_reference_t<decltype(currCunDang.*member)>;

public:
    static inline std::string currCunDangName;  // the slot's folder: "cundang1" to "cundang9"

    // --- Members of `currCunDang` ---

    // Marks one as changed: it is written when the handler ends. What is null then removes its file.
    template <auto member>
    static void Mark() {
        Touch<member>();
        (void)isKept<member>;
        if (currCunDangName.empty() && !kIsShared<member>) return;  // a scene that is shown by itself has no slot
        Mark(PlaceOf<member>(), JsonOf<member>);
    }
    // One that lives in memory only: the screens follow, the disk doesn't.
    template <auto member>
    static void Touch() {
        Changes::last<member> = ++Changes::count;
    }
    // Null when nothing was saved. A file that is damaged or not its own is reported and set aside; one that the disk
    // does not give raises an error.
    template <auto member>
    static void Read() {
        (void)isKept<member>;
        currCunDang.*member = ReadSaved<member>();
    }
    // A list that was never saved begins empty, and is saved so.
    template <auto member>
    static void ReadList() {
        Read<member>();
        if (!(currCunDang.*member).IsNull()) return;
        currCunDang.*member = Value<member>::Empty();
        Mark<member>();
    }
    // Returns what was saved, and leaves the member as it is.
    template <auto member>
    static Value<member> ReadSaved() {
        const Place place = PlaceOf<member>();
        const auto saved = ReadFrom<Value<member>>(place);
        // Slots once held copies of what all share: one from elsewhere may bring the only one.
        return IsNull(saved) && place.cunDangName.empty() && !currCunDangName.empty()
                   ? ReadFrom<Value<member>>({currCunDangName, place.direcotryName, place.fileName})
                   : saved;
    }
    // Reads a member of any slot, without changing anything there. Raises an error when the file is damaged.
    template <auto member>
    static Value<member> Peek(const std::string& cunDangName) {
        return PeekMsg<Value<member>>(cunDangName, NameOf<member>());
    }
    template <auto member>
    static void SaveInto(const std::string& cunDangName, const Value<member>& value) {
        Mark({cunDangName, "", NameOf<member>()}, [value] { return MyTool::ToJSON(value); });
    }
    // Before another region's list takes the member's place: what is marked is written as it is now.
    template <auto member>
    static void Settle() {
        Settle(PlaceOf<member>());
    }

    // --- What no member holds: the lists of regions where nobody is ---
    template <class T>
    static void SaveCunDangData(const T& obj, std::string_view fileName, std::string_view direcotryName = "") {
        Mark({currCunDangName, direcotryName, fileName}, [obj] { return MyTool::ToJSON(obj); });
    }
    template <class T>
    static T ReadMsg(std::string_view fileName, std::string_view direcotryName = "") {
        return ReadFrom<T>({currCunDangName, direcotryName, fileName});
    }
    template <class T>
    static T ReadMsg_QuanJu(std::string_view fileName, std::string_view direcotryName = "") {
        return ReadFrom<T>({"", direcotryName, fileName});
    }
    // Looks into any slot without changing anything there. Raises an error when the file is damaged.
    template <class T>
    static T PeekMsg(const std::string& cunDangName, std::string_view fileName, std::string_view direcotryName = "") {
        const Found found = Find({cunDangName, direcotryName, fileName});
        T obj = MyTool::FromJSON<T>(found.json);
        if (!found.damage.empty()) Refuse(fileName, found.damage);
        if (!found.json.empty() && IsNull(obj)) Refuse(fileName, kUnreadable);
        return obj;
    }

    static List<Ref<DataSave>> PeekIndex(const std::string& cunDangName);
    // Makes an index out of the files of a slot's folder, or of a copy's. A damaged one has no time in it.
    static List<Ref<DataSave>> IndexOfFiles(const std::string& folder);
    // Whether each entry of a folder's index fits its file.
    static bool IsWhole(const std::string& folder, const List<Ref<DataSave>>& index);

    // --- Lost lists: of the slot in use, there once but damaged or gone ---
    // Nothing is cleaned up against such a list, and no copy takes the place of one that still has it. The slot's index
    // remembers them until the player gives them up or takes a copy back.
    static bool IsLost(std::string_view fileName);
    static List<Text> LostLists();
    static void GiveUpLostLists();
    // Lists the damaged ones that all slots share, until the next commit sets them aside and forgets them.
    static List<Text> LostSharedLists();

    // --- The end of a handler ---

    // Writes everything that is marked, as one step; where the disk refuses one slot, the others all the same. Tells
    // why the one in use isn't saved, and keeps that to be written with the next step; the empty text when it is.
    static std::string Commit();
    // The same with all that memory holds: what was damaged on the disk meanwhile is still whole there.
    static std::string CommitAll();
    // After each handler: writes what it changed. What a failed one changed is forgotten, and `onUndone` reads the slot
    // again. So it does when the player has put another copy in the slot's place.
    static void EndHandler(bool well);
    static inline std::function<void(bool isReplaced)> onUndone;
    // Why the disk did not take what has changed, for the player; the empty text when all is saved.
    static const std::string& Refusal();

    static void MarkUnsaved();  // every member that differs from what was saved; an error if nobody has read one
    // A member that differs from what was saved, with both; else the empty text.
    static std::string FindUnsaved();
    static inline std::function<void()> onChange;  // for tests: told of every mark, before it is made

    // Sets the slot in use and reads its index; everything of the slot before is gone. A slot that turns out to be
    // unreadable is left again: nothing that was marked since is written.
    static void Open(const std::string& cunDangName);
    static void Leave();
    // A slot's files were replaced or removed: what is marked for it no longer holds.
    static void Forget(const std::string& cunDangName);

    // Counts the seconds of play towards the copies that the game takes by itself.
    static void AddBeiFenTime(int addVal);

private:
    // Where a file lies.
    struct Place {
        std::string cunDangName, direcotryName, fileName;

        Place(std::string_view cunDangName, std::string_view direcotryName, std::string_view fileName)
            : cunDangName(cunDangName), direcotryName(direcotryName), fileName(fileName) {}
        auto operator<=>(const Place&) const = default;
    };
    // A member's file, and the text that belongs into it. Members that differ are named below this class.
    template <auto member>
    static Place PlaceOf() {
        return {kIsShared<member> ? "" : currCunDangName, "", NameOf<member>()};
    }
    template <auto member>
    static std::string JsonOf() {
        return MyTool::ToJSON(currCunDang.*member);
    }

    struct State;
    static State& Now();
    // Every member that is saved at all, for FindUnsaved.
    struct Kept {
        Place (*place)();
        std::string (*json)();
    };
    static std::vector<Kept>& AllKept();
    static bool Keep(Kept kept);
    template <auto member>
    static inline const bool isKept = Keep({PlaceOf<member>, JsonOf<member>});
    struct Found {
        std::string json;    // empty when nothing that counts was found
        std::string damage;  // what is wrong with the file
    };
    static Found Find(const Place& place);
    static void Mark(const Place& place, std::function<std::string()> json);
    static void Settle(const Place& place);
    static void SetAside(const Place& place, std::string_view damage);
    [[noreturn]] static void Refuse(std::string_view fileName, std::string_view damage);
    static constexpr std::string_view kUnreadable = "无法读取";

    template <class T>
    static T ReadFrom(const Place& place) {
        const Found found = Find(place);
        T obj = MyTool::FromJSON<T>(found.json);
        if (!found.damage.empty()) SetAside(place, found.damage);
        else if (!found.json.empty() && IsNull(obj)) SetAside(place, kUnreadable);
        return obj;
    }
    template <class T>
    static bool IsNull(const List<T>& obj) {
        return obj.IsNull();
    }
    template <class T>
    static bool IsNull(const Ref<T>& obj) {
        return !obj;
    }
};

// The targets of one region, the player's own mercenaries, and the fragments of the player's side
template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_QuYuMuBiao>();
template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_GuYongBing>();
template <>
CunDangManager::Place CunDangManager::PlaceOf<&CunDang::list_taitansuipian>();
// With what content no longer knows
template <>
std::string CunDangManager::JsonOf<&CunDang::list_HeroSave>();
template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_baoguo>();
template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_cangku>();
template <>
std::string CunDangManager::JsonOf<&CunDang::list_goods_juntuancangku>();

// A member of the slot, to be changed. Records that were found in a list before may be changed after it, too.
template <auto member>
auto& Change() {
    CunDangManager::Mark<member>();
    return currCunDang.*member;
}
