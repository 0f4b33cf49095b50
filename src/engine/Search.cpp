#include "engine/Search.h"

#include "engine/Label.h"
#include "engine/Stage.h"

bool AnyShown(const Object& object, const std::function<bool(Object&)>& call) {
    for (size_t i = object.Children().size(); i-- > 0;) {
        Object& child = *object.Children()[i];
        if (child.IsShown() && (AnyShown(child, call) || call(child))) return true;
    }
    return false;
}

std::string ShownText(const Object& object) {
    const Label* label = object.FindComponent<Label>();
    if (!label) return "";
    RichText text;
    text.Set(label->Text(), {}, label->plain);
    return text.Plain();
}

bool IsWithin(const Object* object, const Object& ancestor) {
    for (; object; object = object->Parent())
        if (object == &ancestor) return true;
    return false;
}

bool IsInFront(const Object& object) {
    return IsWithin(Stage::ObjectAt(Stage::ToScreen(object, object.Size() * 0.5f)), object);
}

Object* FindShown(std::string_view target) {
    Object* found = nullptr;
    const auto search = [&found](const auto& fits) {
        return AnyShown(Stage::Root(), [&](Object& each) { return fits(each) && (found = &each); });
    };
    if (target.size() > 1 && target.front() == '"' && target.back() == '"') {
        const std::string_view text = target.substr(1, target.size() - 2);
        if (!search([&](const Object& each) { return ShownText(each) == text; }))
            search([&](const Object& each) { return ShownText(each).find(text) != std::string::npos; });
        return found;
    }
    const std::string tail = "/" + std::string(target);
    const std::string_view name = std::string_view(tail).substr(tail.rfind('/') + 1);
    search([&](const Object& each) { return each.Name() == name && ("/" + each.Path()).ends_with(tail); });
    return found;
}
