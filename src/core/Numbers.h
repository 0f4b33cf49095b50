// Rounding, and numbers as texts.
#pragma once

#include <cstdint>
#include <string>
#include <string_view>

#include "model/Fwd.h"

// The nearest whole number, halves to the even one; the largest or smallest int beyond its range.
int Round(float value);
int Round(double value);
// The same for a number of decimals, which stay a fraction.
float Round(float value, int decimals);
double Round(double value, int decimals);

// The shortest text that reads back as the same number: 0.1f gives "0.1", 2.f gives "2".
std::string ToText(float value);
std::string ToText(double value);

namespace numbers_detail {
inline void Append(std::string& text, std::string_view part) { text += part; }
inline void Append(std::string& text, int part) { text += std::to_string(part); }
inline void Append(std::string& text, int64_t part) { text += std::to_string(part); }
inline void Append(std::string& text, size_t part) { text += std::to_string(part); }
inline void Append(std::string& text, float part) { text += ToText(part); }
inline void Append(std::string& text, double part) { text += ToText(part); }
template <class Part>
requires requires(const Part& part, std::string& text) { part.AppendTo(text); }
void Append(std::string& text, const Part& part) {  // one that writes itself: see Tints.h
    part.AppendTo(text);
}
}  // namespace numbers_detail

// Texts and numbers joined: Str("第", level, "级")
template <class... Parts>
std::string Str(const Parts&... parts) {
    std::string text;
    (numbers_detail::Append(text, parts), ...);
    return text;
}
