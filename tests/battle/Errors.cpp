// A rule that fails is logged, and the battle goes on without it. So a test fails in which an error was logged; one
// that wants it takes it: EXPECT_EQ(Log::TakeErrors(), 1).
#include <gtest/gtest.h>

#include "engine/Log.h"

namespace {

class Errors : public testing::EmptyTestEventListener {
    void OnTestEnd(const testing::TestInfo&) override { EXPECT_EQ(Log::TakeErrors(), 0) << "errors were logged"; }
};

const bool listens = (testing::UnitTest::GetInstance()->listeners().Append(new Errors), true);

}  // namespace
