// Routines: functions that can wait without stopping the game.
//     Routine Type(std::string text) {
//         for (char32_t letter : Letters(text)) { Append(letter); co_await Seconds(0.01f); }
//     }
//     Start(Type("…"));   // in a component
#pragma once

#include <coroutine>
#include <exception>
#include <memory>
#include <utility>

// What a routine waits for: it stands still with the game.
struct Wait {
    double seconds = 0;
};
inline Wait Seconds(double seconds) { return {seconds}; }

class Routine {
public:
    struct promise_type {
        Wait wait;
        std::exception_ptr error;

        Routine get_return_object() { return Routine(std::coroutine_handle<promise_type>::from_promise(*this)); }
        std::suspend_always initial_suspend() noexcept { return {}; }
        std::suspend_always final_suspend() noexcept { return {}; }
        std::suspend_always await_transform(Wait newWait) noexcept {
            wait = newWait;
            return {};
        }
        void return_void() {}
        void unhandled_exception() { error = std::current_exception(); }
    };

    Routine(Routine&& other) noexcept : handle(std::exchange(other.handle, nullptr)) {}
    Routine& operator=(Routine&& other) noexcept {
        std::swap(handle, other.handle);
        return *this;
    }
    ~Routine() {
        if (handle) handle.destroy();
    }

    // Runs to its next wait. An error inside comes out here and ends the routine.
    void Resume() {
        handle.resume();
        if (auto error = std::exchange(handle.promise().error, nullptr)) std::rethrow_exception(error);
    }
    bool IsDone() const { return handle.done(); }
    double WaitsFor() const { return handle.promise().wait.seconds; }

private:
    explicit Routine(std::coroutine_handle<promise_type> handle) : handle(handle) {}
    std::coroutine_handle<promise_type> handle;
};

// Stops a started routine; does nothing once it has ended.
class RoutineHandle {
public:
    RoutineHandle() = default;
    explicit RoutineHandle(std::weak_ptr<bool> running) : running(std::move(running)) {}
    void Stop() {
        if (auto flag = running.lock()) *flag = false;
    }
    bool IsRunning() const {
        auto flag = running.lock();
        return flag && *flag;
    }

private:
    std::weak_ptr<bool> running;
};
