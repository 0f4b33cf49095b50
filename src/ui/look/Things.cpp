// Goods, skills and services.
#include <algorithm>
#include <memory>
#include <span>
#include <string>

#include "catalogues/PictureWords.h"
#include "core/Numbers.h"
#include "engine/Drawing.h"
#include "engine/Picture.h"
#include "engine/Pixels.h"
#include "engine/Utf8.h"
#include "game/Kinds.h"
#include "ui/look/Halo.h"
#include "ui/look/Layers.h"

using namespace Look;

namespace {

// The last colour is that behind a thing. All grounds are equally dark, so that things stand out.
Color GroundOf(const ThingLook& thing) {
    Color color = ColorOf(thing.colour.substr(thing.colour.rfind('/') + 1));
    const float light = (color.r + color.g + color.b) / 3, most = std::max({color.r, color.g, color.b});
    for (float* part : {&color.r, &color.g, &color.b}) *part = (*part * 0.85f + light * 0.15f) * 1.05f / (light + most);
    return color;
}

// Before a light of that colour
Picture::Layer Lit(const Picture& picture, Color light) {
    const auto paint = [picture, light](Picture& onto, Rect area, Color tint) {
        Drawing::Part::AtOnce(onto, [&] {
            const Picture drawn = picture.Drawn(int(area.width), int(area.height));
            Halo(drawn, std::max(1, drawn.Width() / 18), light).DrawOnto(onto, area, tint);
            drawn.DrawOnto(onto, area, tint);
        });
    };
    return {std::make_shared<Picture>(picture.Width(), picture.Height(), paint)};
}

Layers Thing(std::string_view kind, std::string_view name, float size = 0.8f) {
    const ThingLook* thing = PictureWords::FindThing(kind, name);
    if (!thing) return {};
    const Color ground = GroundOf(*thing);
    const auto lit = [](float part) { return std::min(1.f, part + 0.45f); };
    const Color light = {lit(ground.r), lit(ground.g), lit(ground.b), 0.65f};
    const auto picture = Pictures::Get(Str("things/", kind, "/", thing->Picture()));
    return {{Pictures::Get("things/ground"), ground},
            Lit(Picture::FromLayers(210, 210, {{picture, {}, {(1 - size) / 2, (1 - size) / 2, size, size}}}), light)};
}

// The mark tells the grade, or that something grows or falls.
void AddMark(Layers& layers, std::string_view kind, std::string_view name) {
    const ThingLook* mark = PictureWords::FindThing(kind, name);
    if (mark && !layers.empty() && !mark->sign.empty())
        layers.push_back({Pictures::Get(Str("things/mark/", mark->sign))});
}

Layers Goods(std::string_view name) {
    Layers layers = Thing("goods", name);
    AddMark(layers, "goods_mark", name);
    if (layers.size() > 2) layers[1].area = {0.05f, 0, 0.92f, 0.92f};  // above its mark
    return layers;
}

Layers Shadowed(const std::string& path) {
    const auto picture = Pictures::Get(path);
    return {{picture, {0.05f, 0.03f, 0.02f, 0.35f}, {0.025f, 0.035f, 1, 1}}, {picture}};
}
// By itself, with a shadow.
Layers Piece(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    return thing ? Shadowed(Str("things/goods/", thing->Picture())) : Layers();
}
Layers Opened(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    const std::string path = thing ? Str("things/opened/", thing->Picture()) : "";
    return Pictures::Exists(path) ? Shadowed(path) : Piece(name);
}
// The same while it is only drawn.
Layers Plan(std::string_view name) {
    const ThingLook* thing = PictureWords::FindThing("goods", name);
    if (!thing) return {};
    return {{Pictures::Get(Str("things/plan/", thing->sign))}};
}

// A pale sign on a ground that is darker than that of things
Layers Skill(std::string_view name) {
    Layers layers = Framed(Thing("skills", name));
    if (!layers.empty()) layers[0].tint = layers[0].tint * Color{0.72f, 0.72f, 0.72f};
    AddMark(layers, "skills_mark", name);
    return layers;
}

// A sign on a ground of its colour, held by an edge.
Layers Worn(const ThingLook* thing, const char* ground, const char* edge, Rect place) {
    if (!thing) return {};
    return {{Pictures::Get(ground), GroundOf(*thing)},
            {Pictures::Get(edge)},
            {Pictures::Get(Str("things/skills/", thing->Picture())), {}, place}};
}
Layers Charm(const ThingLook* thing) {
    return Worn(thing, "things/charm", "things/charm_rim", {0.17f, 0.17f, 0.66f, 0.66f});
}
// "特殊/火焰新星": a name that tells nothing shows its type. What else it tells hangs on the rim; of "盾击·震荡" that
// is how the skill is changed.
Layers Passive(std::string_view path) {
    const std::string_view type = TakeUntil('/', path);
    const ThingLook* own = nullptr;
    if (type == SkillType::技能升阶) own = PictureWords::FindThing("skills", path.substr(0, path.find("·")));
    if (!own) own = PictureWords::FindThing("skills", path);
    if (!own) return Charm(PictureWords::FindThing("skills", type));
    Layers layers = Charm(own);
    if (const ThingLook* further = PictureWords::FindFurtherThing("skills", path, *own))
        layers.push_back({AsOne(Charm(further)), {}, {0.56f, 0.56f, 0.44f, 0.44f}});
    return layers;
}
Layers Legion(std::string_view name) {
    return Worn(PictureWords::FindThing("skills", name), "things/banner", "things/banner_rod",
                {0.2f, 0.18f, 0.6f, 0.6f});
}

Layers Service(std::string_view name) { return Framed(Thing("services", name)); }

Layers State(std::string_view ground, std::string_view name) {
    Layers layers = Thing("skills", name, 0.88f);  // they are small
    if (!layers.empty()) layers[0].area = {0.02f, 0.02f, 0.96f, 0.96f};
    layers.insert(layers.begin(), {Pictures::Get(ground)});
    return layers;
}
Layers GoodState(std::string_view name) { return State("look/state_good", name); }
Layers BadState(std::string_view name) { return State("look/state_bad", name); }

constexpr Folder kFolders[] = {
    {"img_goods", Goods, 105, 105},  {"piece", Piece, 280, 280},         {"opened", Opened, 280, 280},
    {"plan", Plan, 280, 280},        {"img_skill", Skill, 105, 105},     {"passive", Passive, 105, 105},
    {"legion", Legion, 105, 105},    {"img_service", Service, 105, 105}, {"state_good", GoodState, 25, 25},
    {"state_bad", BadState, 25, 25},
};

}  // namespace

std::span<const Folder> Look::Things() { return kFolders; }
