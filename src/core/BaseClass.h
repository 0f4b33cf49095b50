// The base of every manager: one instance, made at its first use. Managers keep no state of their own; the state of
// the slot in use lives in CunDangManager.
#pragma once

template <class Manager>
class BaseClass {
public:
    static Manager& GetInstrance() {
        static Manager instance;
        return instance;
    }
    BaseClass(const BaseClass&) = delete;
    BaseClass& operator=(const BaseClass&) = delete;

protected:
    BaseClass() = default;
};
