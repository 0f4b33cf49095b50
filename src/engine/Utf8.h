// Texts are UTF-8; whoever counts or cuts does so in characters.
#pragma once

#include <string>
#include <string_view>

std::u32string Letters(std::string_view text);  // broken bytes become U+FFFD
std::string Utf8(std::u32string_view letters);
void AppendUtf8(std::string& text, char32_t letter);

// Takes off the text what stands before the mark, and the mark. Without one it takes all.
std::string_view TakeUntil(char mark, std::string_view& text);
