#include "engine/Utf8.h"

#include <algorithm>

std::u32string Letters(std::string_view text) {
    std::u32string letters;
    letters.reserve(text.size());
    for (size_t i = 0; i < text.size();) {
        const auto first = static_cast<unsigned char>(text[i]);
        const size_t length = first < 0x80   ? 1
                              : first < 0xC2 ? 0
                              : first < 0xE0 ? 2
                              : first < 0xF0 ? 3
                              : first < 0xF5 ? 4
                                             : 0;
        char32_t letter = length <= 1 ? first : first & (0x7Fu >> length);
        size_t read = 1;
        for (; read < length && i + read < text.size(); ++read) {
            const auto next = static_cast<unsigned char>(text[i + read]);
            if ((next & 0xC0) != 0x80) break;
            letter = letter << 6 | (next & 0x3F);
        }
        // Halves of surrogate pairs, longer spellings than needed and what lies beyond the last letter are no text.
        static constexpr char32_t kLeast[] = {0, 0, 0x80, 0x800, 0x10000};
        const bool isBroken = length == 0 || read < length || letter < kLeast[length] || letter > 0x10FFFF ||
                              (letter >= 0xD800 && letter < 0xE000);
        letters += isBroken ? U'\uFFFD' : letter;
        i += read;
    }
    return letters;
}

void AppendUtf8(std::string& text, char32_t letter) {
    if (letter < 0x80) {
        text += char(letter);
        return;
    }
    const int more = letter < 0x800 ? 1 : letter < 0x10000 ? 2 : 3;
    static constexpr unsigned char kFirst[] = {0, 0xC0, 0xE0, 0xF0};
    text += char(kFirst[more] | letter >> (6 * more));
    for (int i = more - 1; i >= 0; --i) text += char(0x80 | (letter >> (6 * i) & 0x3F));
}

std::string Utf8(std::u32string_view letters) {
    std::string text;
    for (const char32_t letter : letters) AppendUtf8(text, letter);
    return text;
}

std::string_view TakeUntil(char mark, std::string_view& text) {
    const std::string_view part = text.substr(0, text.find(mark));
    text.remove_prefix(std::min(part.size() + 1, text.size()));
    return part;
}
