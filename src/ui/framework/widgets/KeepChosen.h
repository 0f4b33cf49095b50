// A panel's buttons act on the chosen item of a list: what a filter leaves out, or what is gone, isn't chosen any more.
#pragma once

#include <algorithm>
#include <functional>

#include "model/Fwd.h"

// Told what is listed. False: the choice was taken back. Records that are made anew each time are told apart by a
// member.
template <class T, class IdOf = std::identity>
bool KeepChosen(T& chosen, const List<T>& listed, IdOf idOf = {}) {
    const auto isChosen = [&](const T& item) { return idOf(item) == idOf(chosen); };
    if (!chosen || std::ranges::any_of(listed, isChosen)) return true;
    chosen = {};
    return false;
}
