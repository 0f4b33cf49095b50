#include "engine/Layout.h"

#include <algorithm>
#include <fstream>
#include <pugixml.hpp>
#include <sstream>
#include <stdexcept>
#include <unordered_map>

#include "engine/Component.h"
#include "engine/Log.h"
#include "engine/Object.h"

namespace {

// --- The files ---

struct File {
    std::filesystem::path path;
    std::string text;
    pugi::xml_document document;
    bool read = false;

    std::string Place(ptrdiff_t offset) const {
        const auto end = text.begin() + std::clamp<ptrdiff_t>(offset, 0, ptrdiff_t(text.size()));
        return path.filename().string() + ":" + std::to_string(1 + std::count(text.begin(), end, '\n'));
    }
    void Fault(pugi::xml_node node, const std::string& message) const {
        Log::Write({Log::Level::Error, message, Place(node.offset_debug())});
    }

    void Read() {
        if (read) return;
        std::ifstream stream(path, std::ios::binary);
        std::ostringstream buffer;
        buffer << stream.rdbuf();
        text = buffer.str();
        const auto result = document.load_buffer(text.data(), text.size());
        if (!result) throw std::runtime_error(Place(result.offset) + ": " + result.description());
        read = true;
    }
};

struct Template {
    const File* file;
    pugi::xml_node node;
};

std::unordered_map<std::string, std::unique_ptr<File>>& Files() {
    static std::unordered_map<std::string, std::unique_ptr<File>> files;
    return files;
}
std::unordered_map<std::string, Template>& Templates() {
    static std::unordered_map<std::string, Template> templates;
    return templates;
}

File* FindFile(std::string_view name) {
    const auto found = Files().find(std::string(name.substr(name.find_last_of('/') + 1)));
    return found == Files().end() ? nullptr : found->second.get();
}

// --- Building ---

struct Attribute {
    std::string_view name;
    std::string value;
    const File* file;  // where it was written, for messages
    pugi::xml_node node;
};
using Attributes = std::vector<Attribute>;

// Where a template is used: its values, and what stands between its tags.
struct Use {
    Attributes values;
    const File* file = nullptr;
    pugi::xml_node node;
    const Use* outer = nullptr;
};

const Attribute* Named(const Attributes& attributes, std::string_view name) {
    const auto found = std::ranges::find(attributes, name, &Attribute::name);
    return found == attributes.end() ? nullptr : &*found;
}

void Set(Attributes& attributes, Attribute attribute) {
    const auto found = std::ranges::find(attributes, attribute.name, &Attribute::name);
    if (found == attributes.end()) attributes.push_back(std::move(attribute));
    else if (attribute.name == "class") found->value += " " + attribute.value;  // the components of both
    else *found = std::move(attribute);
}

// Puts the template's values in for "$name".
std::string Filled(std::string_view text, const Use* use) {
    std::string result;
    for (size_t dollar; use && (dollar = text.find('$')) != text.npos;) {
        result += text.substr(0, dollar);
        text.remove_prefix(dollar + 1);
        const size_t length = std::min(
            text.find_first_not_of("abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789"), text.size());
        if (const Attribute* value = Named(use->values, text.substr(0, length))) result += value->value;
        else result.append("$").append(text.substr(0, length));
        text.remove_prefix(length);
    }
    return result += text;
}

Attributes AttributesOf(const File& file, pugi::xml_node node, const Use* use) {
    Attributes attributes;
    for (const auto& each : node.attributes())
        attributes.push_back({each.name(), Filled(each.value(), use), &file, node});
    return attributes;
}

// --- What attributes do to an object ---

bool Read(std::string_view text, float& length) {
    if (text == "fit") return length = Box::kFit, true;
    return component_detail::Parse(text, length);
}
template <class Value>
bool Read(std::string_view text, Value& value) {
    return component_detail::Parse(text, value);
}

template <auto... members>
bool Place(Box& box, std::string_view text) {
    return (Read(text, box.*members) && ...);
}

const std::unordered_map<std::string_view, bool (*)(Box&, std::string_view)> kBoxSetters = {
    {"left", Place<&Box::left>},
    {"top", Place<&Box::top>},
    {"right", Place<&Box::right>},
    {"bottom", Place<&Box::bottom>},
    {"inset", Place<&Box::left, &Box::top, &Box::right, &Box::bottom>},
    {"width", Place<&Box::width>},
    {"height", Place<&Box::height>},
    {"minWidth", Place<&Box::minWidth>},
    {"minHeight", Place<&Box::minHeight>},
    {"maxHeight", Place<&Box::maxHeight>},
    {"grow", Place<&Box::grow>},
    {"flow", Place<&Box::flow>},
    {"align", Place<&Box::align>},
    {"justify", Place<&Box::justify>},
    {"columns", Place<&Box::columns>},
    {"gap", Place<&Box::gapX, &Box::gapY>},
    {"gapX", Place<&Box::gapX>},
    {"gapY", Place<&Box::gapY>},
    {"padding", Place<&Box::padLeft, &Box::padTop, &Box::padRight, &Box::padBottom>},
    {"padX", Place<&Box::padLeft, &Box::padRight>},
    {"padY", Place<&Box::padTop, &Box::padBottom>},
    {"padLeft", Place<&Box::padLeft>},
    {"padTop", Place<&Box::padTop>},
    {"padRight", Place<&Box::padRight>},
    {"padBottom", Place<&Box::padBottom>},
};

template <class Value>
bool Call(Object& object, void (Object::*set)(Value), std::string_view text) {
    Value value{};
    if (!component_detail::Parse(text, value)) return false;
    (object.*set)(value);
    return true;
}
template <auto set>
bool Call(Object& object, std::string_view text) {
    return Call(object, set, text);
}

const std::unordered_map<std::string_view, bool (*)(Object&, std::string_view)> kObjectSetters = {
    {"active", Call<&Object::SetActive>}, {"floats", Call<&Object::SetFloats>},     {"clips", Call<&Object::SetClips>},
    {"pops", Call<&Object::SetPops>},     {"covers", Call<&Object::SetCovers>},     {"rises", Call<&Object::SetRises>},
    {"fades", Call<&Object::SetFades>},   {"layer", Call<&Object::SetLayer>},       {"alpha", Call<&Object::SetAlpha>},
    {"scale", Call<&Object::SetScale>},   {"rotation", Call<&Object::SetRotation>},
};

struct Added {
    const ComponentType* type;
    Component* component;
};

// Without components only the object's own values are set: the rest comes when it is filled.
void Apply(Object& object, const std::vector<Added>* components, const Attributes& attributes) {
    Box box = object.GetBox();
    for (const Attribute& attribute : attributes) {
        if (attribute.name == "class") continue;
        bool known = true, valid = false;
        if (attribute.name == "name") {
            object.SetName(attribute.value);
            valid = true;
        } else if (const auto place = kBoxSetters.find(attribute.name); place != kBoxSetters.end()) {
            valid = attribute.value.empty() || place->second(box, attribute.value);  // a template's unused value
        } else if (const auto own = kObjectSetters.find(attribute.name); own != kObjectSetters.end()) {
            valid = own->second(object, attribute.value);
        } else if (!components) {
            valid = true;
        } else {
            known = false;
            for (const Added& added : *components)
                for (const auto& [name, set] : added.type->setters)
                    if (name == attribute.name) known = true, valid = set(*added.component, attribute.value);
        }
        if (!known) attribute.file->Fault(attribute.node, "nothing here takes \"" + std::string(attribute.name) + "\"");
        if (known && !valid)
            attribute.file->Fault(attribute.node,
                                  std::string(attribute.name) + " cannot be \"" + attribute.value + "\"");
    }
    object.SetBox(box);
}

void AddComponent(Object& object, std::string_view name, const Attribute& from, std::vector<Added>& components) {
    if (const ComponentType* type = ComponentType::Find(name)) components.push_back({type, &type->add(object)});
    else from.file->Fault(from.node, "there is no component \"" + std::string(name) + "\"");
}

void BuildChildren(Object& parent, const File& file, pugi::xml_node node, const Use* use);
void BuildFile(Object& object, File& file, const Attributes& extra);

// Makes `object` what the element says. `extra` attributes come from where the template or layout file whose root this
// is was used; they win.
void BuildInto(Object& object, const File& file, pugi::xml_node node, const Use* use, const Attributes& extra) {
    const std::string_view tag = node.name();
    Attributes attributes = AttributesOf(file, node, use);
    for (const Attribute& each : extra) Set(attributes, each);

    if (const auto found = Templates().find(std::string(tag)); found != Templates().end()) {
        const Template& used = found->second;
        Use inner{{}, &file, node, use};
        for (const auto& value : used.node.attributes()) {
            if (std::string_view(value.name()) == "name") continue;  // the template's own
            const Attribute* given = Named(attributes, value.name());
            inner.values.push_back(given ? *given : Attribute{value.name(), value.value(), used.file, used.node});
        }
        std::erase_if(attributes, [&](const Attribute& each) { return Named(inner.values, each.name) != nullptr; });
        return BuildInto(object, *used.file, used.node.first_child(), &inner, attributes);
    }

    std::vector<Added> components;
    Box::Flow flow = Box::Flow::Free;
    if (tag == "object" || component_detail::Parse(tag, flow)) {
        Box box;
        box.flow = flow;
        object.SetBox(box);
    } else if (File* layout = FindFile(tag)) {
        // Most panels of a scene are hidden: each is built when something first needs it.
        Apply(object, nullptr, attributes);
        std::erase_if(attributes, [](const Attribute& each) { return each.name == "active"; });
        return object.FillLater([layout, attributes](Object& target) { BuildFile(target, *layout, attributes); });
    } else if (ComponentType::Find(tag)) {
        AddComponent(object, tag, {"", "", &file, node}, components);
    } else {
        return file.Fault(node, "there is no template, layout or component <" + std::string(tag) + ">");
    }
    if (const Attribute* classes = Named(attributes, "class")) {
        std::istringstream names(classes->value);
        for (std::string name; names >> name;) AddComponent(object, name, *classes, components);
    }
    Apply(object, &components, attributes);
    BuildChildren(object, file, node, use);
}

void BuildFile(Object& object, File& file, const Attributes& extra) {
    file.Read();
    BuildInto(object, file, file.document.document_element(), nullptr, extra);
}

void BuildChildren(Object& parent, const File& file, pugi::xml_node node, const Use* use) {
    for (pugi::xml_node child : node.children()) {
        if (child.type() != pugi::node_element) continue;
        if (std::string_view(child.name()) == "slot") {
            if (use) BuildChildren(parent, *use->file, use->node, use->outer);
            continue;
        }
        // Only a layout file lends its name; whoever is to be found otherwise has a name of its own.
        const bool isFile = !Templates().contains(child.name()) && FindFile(child.name());
        auto built = std::make_unique<Object>(isFile ? child.name() : "");
        BuildInto(*built, file, child, use, {});
        parent.AddChild(std::move(built));
    }
}

void ReadTemplates(File& file) {
    file.Read();
    for (pugi::xml_node node : file.document.document_element().children("template"))
        Templates()[node.attribute("name").value()] = {&file, node};
}

}  // namespace

void Layout::AddFolder(const std::filesystem::path& folder) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder)) {
        if (entry.path().extension() != ".xml") continue;
        auto& file = Files()[entry.path().stem().string()];
        if (file && file->path != entry.path())
            Log::Error(entry.path().string() + " has the name of " + file->path.string());
        file = std::make_unique<File>();
        file->path = entry.path();
        if (entry.path().stem().string().ends_with("Templates")) ReadTemplates(*file);
    }
}

bool Layout::Exists(std::string_view name) { return FindFile(name) != nullptr; }

std::unique_ptr<Object> Layout::Build(std::string_view name) {
    File* file = FindFile(name);
    if (!file) throw std::runtime_error("there is no layout " + std::string(name));
    auto built = std::make_unique<Object>(file->path.stem().string());
    BuildFile(*built, *file, {});
    return built;
}

Object& Layout::Create(std::string_view name, Object& parent) { return parent.AddChild(Build(name)); }
