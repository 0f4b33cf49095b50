// The one screen: the tree of objects on it, the scene that is loaded, and time. The window and the driver without a
// window both run it frame by frame.
#pragma once

#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Geometry.h"
#include "engine/Object.h"

class Canvas;
class Component;

class Stage {
public:
    static Object& Root();

    // --- Scenes ---
    // Replaces everything on the screen, once the current handler has ended.
    static void LoadScene(std::string_view name);
    static const std::string& SceneName();

    // --- Time ---
    static double GameTime();  // seconds; stands still while the time scale is 0
    static double RealTime();
    static float TimeScale();
    static void SetTimeScale(float scale);

    // One frame: delayed calls, routines, tweens and frame calls that are due. What the one before destroyed is freed.
    static void Frame(double realSeconds);

    // Calls at the end of each frame, before it is drawn.
    static void AfterEachFrame(std::function<void()> callback);

    // --- Drawing ---
    static void LookChanged();                      // everything must be drawn anew
    static void LookChanged(const Object& object);  // only where it is now, with all in it
    static bool NeedsDrawing();
    static void Draw(Canvas& canvas);  // places what has changed, then draws everything
    // The same for a canvas that still holds what was drawn last: draws what looks different since. Returns where.
    static std::vector<Rect> DrawChanges(Canvas& canvas);
    // Something of this size will soon be shown. It is drawn beforehand, when there is time, and kept.
    static void DrawAhead(std::string path, Vec2 size);

    // Shows things rise into their places, and sink when they are closed. Off until there is a player who watches.
    static void SetMotion(bool state);
    static bool HasMotion();
    static void EndMotion();  // all are where they belong at once

    // Whether a player can see anything of it: it is shown, and nothing that lies above covers it.
    static bool IsSeen(const Object& object);

    // The topmost object under a point of the screen (y down, in units) that a finger would meet; null for none.
    static Object* ObjectAt(Vec2 point);
    // Turns a point of the screen into one of an object, counted from its upper left corner, and back.
    static Vec2 ToLocal(const Object& object, Vec2 point);
    static Vec2 ToScreen(const Object& object, Vec2 local);

    // Places everything that has changed. What asks for a place or a size calls it.
    static void Place();

    // Back to the state of a fresh program: no objects, no scene, time 0.
    static void Reset();

private:
    friend class Object;
    friend class Component;

    static void Raise(const Object& object);
    static void Sink(const Object& object);
    static void Bury(std::unique_ptr<Object> object);  // frees it a frame later
    static void CallEachFrame(Component& component);
    static void StopRoutines(const Component& component);
    static void AddBounds(const Object& object, Rect& bounds);
    static void DrawObject(const Object& object, Canvas& canvas, std::optional<float> sunk = {});
    static size_t FirstSeen(const Object& object);
    static Vec2 Into(const Object& object, Vec2 point);
    static Object* Under(Object& object, Vec2 point, Vec2 world);
    static Object* UnderPopped(Object& object, Vec2 point);
};
