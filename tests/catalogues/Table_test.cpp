#include "catalogues/Table.h"

#include <gtest/gtest.h>

#include <fstream>

namespace {

struct TestRow {
    std::string_view name;
    int level = 1;
    std::string_view friends;
};
// Filled by the test alone: no file of the content has its name.
class TestTable : public Table<TestRow> {
public:
    TestTable()
        : Table("test", {Key<&TestRow::name>("name"), Col<&TestRow::level>("level"),
                         Names<&TestRow::friends>("friends", "test")}) {}
};

TEST(Table, RowsAreFoundAndUnsetValuesStay) {
    TestTable table;
    TableBase::Faults faults;
    table.Fill("# 测试\nname\tfriends\tlevel\n灰狼\t-\t5\r\n\n棕熊\t#灰狼_3,!棕熊\t-\n", faults);
    table.CheckNames(faults);
    EXPECT_TRUE(faults.empty());
    EXPECT_EQ(table.Rows().size(), 2u);
    EXPECT_EQ(table.Find("灰狼")->level, 5);
    EXPECT_EQ(table.Find("棕熊")->level, 1);
    EXPECT_EQ(table.Find("狐狸"), nullptr);
    std::erase(TableBase::All(), &table);
}

TEST(Table, EveryFaultIsToldWithItsLine) {
    TestTable table;
    TableBase::Faults faults;
    table.Fill("name\tlevel\tfriends\n灰狼\t五\t-\n灰狼\t1\t-\n棕熊\t1\t灰狼,狐狸\n棕_熊\t1\t-\n短\n", faults);
    table.CheckNames(faults);
    EXPECT_EQ(faults, (TableBase::Faults{
                          "content/test.tsv:2: level 不能是 \"五\"",
                          "content/test.tsv:3: \"灰狼\" 重复",
                          "content/test.tsv:5: 名称 \"棕_熊\" 含有不能用的符号 _ , | ! #",
                          "content/test.tsv:6: 有 1 格，应为 3 格",
                          "content/test.tsv:4: friends \"狐狸\" 不存在",
                      }));
    std::erase(TableBase::All(), &table);
}

}  // namespace
