// Every record of a slot comes back from its text as it went in.
#include <gtest/gtest.h>

#include "core/CunDang.h"
#include "core/JsonType.h"
#include "core/Numbers.h"
#include "engine/Geometry.h"
#include "model/Reflect.h"

namespace {

// Gives each member a value of its own, down to records within records.
void Fill(const JsonType& type, void* value, int depth) {
    // Counts on through all calls, so that two members swapped on the way would show up as
    // different numbers.
    static int next = 0;
    ++next;
    switch (type.kind) {
        case JsonType::Kind::Null:
            return;
        case JsonType::Kind::Text:
            *static_cast<Text*>(value) = Str("“", next, "”");
            return;
        case JsonType::Kind::Int:
            *static_cast<int*>(value) = next;
            return;
        case JsonType::Kind::Float:
            *static_cast<float*>(value) = float(next) + 0.1f;
            return;
        case JsonType::Kind::Double:
            *static_cast<double*>(value) = next + 0.1;
            return;
        case JsonType::Kind::Bool:
            *static_cast<bool*>(value) = true;
            return;
        case JsonType::Kind::Record:
            // A record held by value lies inside its owner, so it is filled in place by offset and
            // costs no depth.
            for (const JsonType::Field& field : type.fields)
                Fill(*field.type, static_cast<char*>(value) + field.offset, depth);
            return;
        default:
            // Depth ends the descent for records that contain their own kind. At 1 only a Ref is
            // still filled: a list there would get an element at depth 0, which stays null, and
            // ToJSON throws on that.
            if (depth == 0 || (depth == 1 && type.kind != JsonType::Kind::Ref)) return;  // no list holds null
            type.clear(value);
            // One element is enough; add returns its address, and it is filled one level less
            // deep.
            Fill(*type.inner, type.add(value, "键"), depth - 1);
    }
}

template <class T, class... Others>
constexpr bool kIsOneOf = (std::is_same_v<T, Others> || ...);
template <class T>
constexpr bool kIsInMemoryOnly =
    kIsOneOf<T, Text, int, Color, OrderedMap<int>, Ref<TanSuo>, Ref<TanSuoYiJi>, Ref<QiJuModel>, Ref<GuaJiModel>,
             Ref<GuaJiModel_mishihuanjing>, Ref<ShenYuanGuaJiModel>, Ref<AutoWaBaoModel>, Ref<XueMaiJinHuaModel>,
             List<Ref<Hero>>>;

TEST(Records, AllOfASlotReadBackAsTheyWereWritten) {
    CunDang filled;
    int count = 0;
    ForEachField(filled, [&](std::string_view name, auto& field) {
        using T = std::remove_cvref_t<decltype(field)>;
        // Being constexpr, this keeps JsonTypeOf from being instantiated for the types listed
        // above.
        if constexpr (!kIsInMemoryOnly<T>) {
            Fill(JsonTypeOf<T>(), &field, 6);
            const std::string json = MyTool::ToJSON(field);
            // "null" and "[{}]" have four characters, so a longer text shows that something was
            // filled in.
            EXPECT_GT(json.size(), 4u) << name;
            EXPECT_EQ(MyTool::ToJSON(MyTool::FromJSON<T>(json)), json) << name;
            ++count;
        }
    });
    // Keeps the test from passing on next to nothing if the list of skipped types grows.
    EXPECT_GT(count, 50);
}

}  // namespace
