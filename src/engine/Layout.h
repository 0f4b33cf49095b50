// Layout files: a scene, a panel or a cell as XML, one element an object.
//     <column name="Panel_Bag" class="Panel_Bag" gap="24">
//       <label name="title" text="包裹"/>
//       <image name="icon" picture="Img_Goods/金币" width="160" height="160"/>
//     </column>
// An element's name is a template's (Templates.xml: the look of the game lives there), another layout file's, or a
// component's class. Attributes place the object (left, top, right, bottom, width, height, grow, flow, gap, padding,
// align, …), name it, hide it (active="0"), add components (class="A B") or set their values.
#pragma once

#include <filesystem>
#include <memory>
#include <string_view>

class Object;

class Layout {
public:
    // Where layout files lie, folders below included. A file is known by its name without ".xml".
    static void AddFolder(const std::filesystem::path& folder);

    // Builds the layout as a child of `parent`, complete before it is shown. The last part of a path names it:
    // "Prefabs/Main/one_hero_prefab". Raises an error when there is none. Faults inside a file are logged with their
    // line, and the rest is built.
    static Object& Create(std::string_view name, Object& parent);
    static std::unique_ptr<Object> Build(std::string_view name);  // the same, not yet in the tree
    static bool Exists(std::string_view name);
};
