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
    table.Fill("test.tsv", "# 测试\nname\tfriends\tlevel\n灰狼\t-\t5\r\n\n棕熊\t#灰狼_3,!棕熊\t-\n", faults);
    table.CheckNames(faults);
    EXPECT_TRUE(faults.empty());
    EXPECT_EQ(table.Rows().size(), 2u);
    EXPECT_EQ(table.Find("灰狼")->level, 5);
    EXPECT_EQ(table.Find("棕熊")->level, 1);
    EXPECT_EQ(table.Find("狐狸"), nullptr);
    std::erase(TableBase::All(), &table);
}

TEST(Table, RowsMayShareTheirKeyAndLinesAboveThemGiveValues) {
    Table<TestRow> table("test", {Group<&TestRow::name>("name"), Number<&TestRow::level>("level", 1, 60),
                                  Choice<&TestRow::friends>("friends", "狼|熊")});
    TableBase::Faults faults;
    table.Fill("test.a.tsv", "level\tfriends\n[北坡]\n1\t狼\n2\t狼\n[南坡]\n3\t狼\n", faults);
    table.Fill("test.b.tsv", "[name=河谷 friends=熊]\nlevel\n4\n", faults);
    EXPECT_TRUE(faults.empty());
    ASSERT_EQ(table.FindAll("北坡").size(), 2u);
    EXPECT_EQ(table.FindAll("北坡")[1].level, 2);
    EXPECT_EQ(table.Find("河谷")->friends, "熊");
    EXPECT_TRUE(table.FindAll("西坡").empty());
    EXPECT_EQ(TableBase::FileOf("test", "南坡"), "content/test.a.tsv");
    EXPECT_EQ(TableBase::FileOf("test", "河谷"), "content/test.b.tsv");

    table.Fill("test.c.tsv", "name\tlevel\tfriends\n东坡\t61\t羊\n北坡\t1\t熊\n", faults);
    EXPECT_EQ(faults, (TableBase::Faults{
                          "content/test.c.tsv:2: level 不能大于 60",
                          "content/test.c.tsv:2: friends 只能是 狼|熊，不能是 \"羊\"",
                          "content/test.c.tsv:3: \"北坡\" 的各行要写在一起",
                      }));
    std::erase(TableBase::All(), &table);
}

TEST(Table, EveryFaultIsToldWithItsLine) {
    TestTable table;
    TableBase::Faults faults;
    table.Fill("test.tsv", "name\tlevel\tfriends\n灰狼\t五\t-\n灰狼\t1\t-\n棕熊\t1\t灰狼,狐狸\n棕_熊\t1\t-\n短\n",
               faults);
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
