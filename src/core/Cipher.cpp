#include "core/Cipher.h"

#include <nettle/cbc.h>
#include <nettle/des.h>
#include <nettle/md5.h>

#include <algorithm>
#include <array>
#include <cstdint>
#include <cstring>
#include <future>
#include <stdexcept>
#include <thread>
#include <vector>

namespace {

using Bytes = std::string;

const uint8_t* In(std::string_view text) { return reinterpret_cast<const uint8_t*>(text.data()); }
uint8_t* Out(std::string& text) { return reinterpret_cast<uint8_t*>(text.data()); }

constexpr std::string_view kBlanks = " \t\r\n\v\f";

std::string Hexadecimal(std::string_view bytes) {
    static constexpr char digits[] = "0123456789ABCDEF";
    std::string text(bytes.size() * 2, '\0');
    for (size_t i = 0; i < bytes.size(); ++i) {
        text[2 * i] = digits[uint8_t(bytes[i]) >> 4];
        text[2 * i + 1] = digits[uint8_t(bytes[i]) & 15];
    }
    return text;
}

constexpr auto kDigitValues = [] {
    std::array<int8_t, 256> values{};
    values.fill(-1);
    for (int i = 0; i < 10; ++i) values['0' + size_t(i)] = int8_t(i);
    for (int i = 0; i < 6; ++i) values['a' + size_t(i)] = values['A' + size_t(i)] = int8_t(10 + i);
    return values;
}();

Bytes FromHexadecimal(std::string_view text) {
    Bytes bytes(text.size() / 2, '\0');
    for (size_t i = 0; i < bytes.size(); ++i) {
        const int high = kDigitValues[uint8_t(text[2 * i])], low = kDigitValues[uint8_t(text[2 * i + 1])];
        if (high < 0 || low < 0) throw std::runtime_error("存档文件已损坏，读不出来");
        bytes[i] = char(high << 4 | low);
    }
    return bytes;
}

// Fills up the last block with bytes that tell how many they are.
Bytes Padded(std::string_view text, size_t block) {
    const size_t missing = block - text.size() % block;
    Bytes padded;
    padded.reserve(text.size() + missing);
    return padded.append(text).append(missing, char(missing));
}

bool Unpad(Bytes& text, size_t block) {
    const size_t added = text.empty() ? 0 : uint8_t(text.back());
    if (added == 0 || added > block || added > text.size()) return false;
    if (!std::all_of(text.end() - ptrdiff_t(added), text.end(),
                     [&](char each) { return size_t(uint8_t(each)) == added; }))
        return false;
    text.resize(text.size() - added);
    return true;
}

// The key and the first block are both the beginning of the key text's digest.
struct Des {
    des_ctx context;
    uint8_t vector[DES_BLOCK_SIZE];

    explicit Des(std::string_view keyText) {
        const std::string digest = MyTool::MD5_ZDY(keyText);
        std::memcpy(vector, digest.data(), DES_BLOCK_SIZE);
        des_set_key(&context, vector);
    }
};

// Any block can be read with the one before it, so a long text is read in parts at the same time, one a processor: to
// begin and end a thread takes as long as to read some thousand blocks.
Bytes ReadBlocks(const Des& des, std::string_view hexadecimal) {
    constexpr size_t kLeast = size_t(32) << 10;
    static const size_t processors = std::max(1u, std::thread::hardware_concurrency());
    Bytes plain(hexadecimal.size() / 2, '\0');
    const size_t blocks = plain.size() / DES_BLOCK_SIZE / processors + 1;
    const size_t part = std::max(kLeast, blocks * DES_BLOCK_SIZE);
    const auto read = [&](size_t begin) {
        const size_t size = std::min(part, plain.size() - begin), before = begin == 0 ? 0 : DES_BLOCK_SIZE;
        const Bytes bytes = FromHexadecimal(hexadecimal.substr(2 * (begin - before), 2 * (size + before)));
        uint8_t vector[DES_BLOCK_SIZE];
        std::memcpy(vector, before == 0 ? des.vector : In(bytes), DES_BLOCK_SIZE);
        cbc_decrypt(&des.context, reinterpret_cast<nettle_cipher_func*>(des_decrypt), DES_BLOCK_SIZE, vector, size,
                    Out(plain) + begin, In(bytes) + before);
    };
    std::vector<std::future<void>> others;
    for (size_t begin = part; begin < plain.size(); begin += part)
        others.push_back(std::async(std::launch::async, read, begin));
    read(0);
    for (auto& each : others) each.get();
    return plain;
}

}  // namespace

std::string MyTool::MD5_ZDY(std::string_view str) {
    md5_ctx context;
    md5_init(&context);
    md5_update(&context, str.size(), In(str));
    Bytes digest(MD5_DIGEST_SIZE, '\0');
    md5_digest(&context, digest.size(), Out(digest));
    return Hexadecimal(digest);
}

std::string MyTool::Encrypt(std::string_view Text) { return Encrypt(Text, LUTUAN_SAVE_KEY); }
std::string MyTool::Decrypt(std::string_view Text) { return Decrypt(Text, LUTUAN_SAVE_KEY); }

std::string MyTool::Encrypt(std::string_view Text, std::string_view sKey) {
    if (Text.find_first_not_of(kBlanks) == Text.npos) return "";
    Des des(sKey);
    Bytes bytes = Padded(Text, DES_BLOCK_SIZE);
    cbc_encrypt(&des.context, reinterpret_cast<nettle_cipher_func*>(des_encrypt), DES_BLOCK_SIZE, des.vector,
                bytes.size(), Out(bytes), Out(bytes));
    return Hexadecimal(bytes);
}

std::string MyTool::Decrypt(std::string_view Text, std::string_view sKey) {
    if (Text.find_first_not_of(kBlanks) == Text.npos) return "";
    Bytes plain = Text.size() / 2 % DES_BLOCK_SIZE == 0 ? ReadBlocks(Des(sKey), Text) : "";
    if (!Unpad(plain, DES_BLOCK_SIZE)) throw std::runtime_error("存档文件已损坏，读不出来");
    return plain;
}
