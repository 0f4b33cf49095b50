#include "catalogues/Work_BaseManager.h"

#include "catalogues/Table.h"
#include "core/MyTool.h"
#include "model/Work.h"

namespace {

const Table<Work> works("works", {Key<&Work::WName>("name"), Choice<&Work::WZhenYing>("side", "联盟|部落")});

const Table<WorkScroll> scrolls("scrolls",
                                {Group<&WorkScroll::map>("map", "maps"),
                                 Names<&WorkScroll::regions>("regions", "regions"), Col<&WorkScroll::work>("work"),
                                 Col<&WorkScroll::picture>("picture"), Col<&WorkScroll::name>("name")});

}  // namespace

Ref<Work> Work_BaseManager::CreateWorkByName(std::string_view wName) {
    const Work* row = works.Find(wName);
    if (!row) return nullptr;
    const auto work = New<Work>(*row);
    work->Id = MyTool::CreateGuid();
    return work;
}

std::span<const WorkScroll> Work_BaseManager::GetWorkScrolls(std::string_view mapName) {
    return scrolls.FindAll(mapName);
}
