#include "model/Base.h"

#include <gtest/gtest.h>

#include "model/Reflect.h"

namespace {

struct Sample {
    Text SName;
    int SLevel;
    List<Text> SList;
    Ref<Sample> 配方;
};

TEST(Records, NeverSetDiffersFromEmptyButComparesAlike) {
    Sample sample{};
    EXPECT_TRUE(sample.SName.IsNull());
    Text copy = sample.SName;
    EXPECT_TRUE(copy.IsNull());
    EXPECT_TRUE(sample.SList.IsNull());
    sample.SName = "";
    sample.SList = List<Text>::Empty();
    EXPECT_FALSE(sample.SName.IsNull());
    EXPECT_FALSE(sample.SList.IsNull());
    EXPECT_EQ(sample.SName, Text());
    EXPECT_THROW(sample.配方->SLevel = 1, std::logic_error);
}

TEST(Records, FieldsAreWalkedByNameInTheirOrder) {
    Sample sample{};
    std::string names;
    ForEachField(sample, [&](std::string_view name, auto&) { names += std::string(name) + " "; });
    EXPECT_EQ(names, "SName SLevel SList 配方 ");
}

}  // namespace
