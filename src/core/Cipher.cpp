#include "core/Cipher.h"

#include <nettle/aes.h>
#include <nettle/base64.h>
#include <nettle/cbc.h>
#include <nettle/des.h>
#include <nettle/md5.h>
#include <nettle/pbkdf2.h>
#include <sys/random.h>

#include <algorithm>
#include <array>
#include <cstring>
#include <stdexcept>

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
        if (high < 0 || low < 0) throw std::runtime_error("存档文件已损坏：不是十六进制文本");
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
    const Bytes bytes = FromHexadecimal(Text);
    Bytes plain(bytes.size(), '\0');
    Des des(sKey);
    const bool whole = bytes.size() % DES_BLOCK_SIZE == 0;
    if (whole)
        cbc_decrypt(&des.context, reinterpret_cast<nettle_cipher_func*>(des_decrypt), DES_BLOCK_SIZE, des.vector,
                    bytes.size(), Out(plain), In(bytes));
    if (!whole || !Unpad(plain, DES_BLOCK_SIZE)) throw std::runtime_error("存档文件已损坏：无法解密");
    return plain;
}

// --- By password ---

namespace {

constexpr size_t kSalt = 16;
constexpr std::string_view kByteOrderMark = "\xEF\xBB\xBF";

struct Aes {
    aes256_ctx context;
    uint8_t vector[AES_BLOCK_SIZE];

    Aes(std::string_view password, std::string_view salt, std::string_view vectorBytes, bool encrypts) {
        uint8_t key[AES256_KEY_SIZE];
        pbkdf2_hmac_sha256(password.size(), In(password), 10000, salt.size(), In(salt), sizeof key, key);
        encrypts ? aes256_set_encrypt_key(&context, key) : aes256_set_decrypt_key(&context, key);
        std::memcpy(vector, vectorBytes.data(), AES_BLOCK_SIZE);
    }
};

void Require(std::string_view value, const char* name) {
    if (value.empty()) throw std::invalid_argument(name);
}

}  // namespace

std::string MyTool::Encrypt_new(std::string_view text, std::string_view password) {
    Require(text, "text");
    Require(password, "password");
    Bytes begin(kSalt + AES_BLOCK_SIZE, '\0');
    if (getrandom(begin.data(), begin.size(), 0) != ssize_t(begin.size())) throw std::runtime_error("没有随机数");
    Aes aes(password, begin.substr(0, kSalt), begin.substr(kSalt), true);
    Bytes bytes = Padded(std::string(kByteOrderMark).append(text), AES_BLOCK_SIZE);
    cbc_encrypt(&aes.context, reinterpret_cast<nettle_cipher_func*>(aes256_encrypt), AES_BLOCK_SIZE, aes.vector,
                bytes.size(), Out(bytes), Out(bytes));
    bytes.insert(0, begin);
    std::string result(BASE64_ENCODE_RAW_LENGTH(bytes.size()), '\0');
    base64_encode_raw(result.data(), bytes.size(), In(bytes));
    return result;
}

std::string MyTool::Decrypt_new(std::string_view cipherText, std::string_view password) {
    Require(cipherText, "cipherText");
    Require(password, "password");
    base64_decode_ctx decoder;
    base64_decode_init(&decoder);
    Bytes bytes(BASE64_DECODE_LENGTH(cipherText.size()), '\0');
    size_t length = bytes.size();
    if (!base64_decode_update(&decoder, &length, Out(bytes), cipherText.size(), cipherText.data()) ||
        !base64_decode_final(&decoder))
        throw std::invalid_argument("密文格式无效，不是正确的Base64字符串。 (cipherText)");
    bytes.resize(length);

    const std::invalid_argument failed("解密失败。请检查密码是否正确或数据是否完整。 (password)");
    const size_t begin = kSalt + AES_BLOCK_SIZE;
    if (bytes.size() <= begin || bytes.size() % AES_BLOCK_SIZE != 0) throw failed;
    Aes aes(password, bytes.substr(0, kSalt), bytes.substr(kSalt), false);
    Bytes plain(bytes.size() - begin, '\0');
    cbc_decrypt(&aes.context, reinterpret_cast<nettle_cipher_func*>(aes256_decrypt), AES_BLOCK_SIZE, aes.vector,
                plain.size(), Out(plain), In(bytes) + begin);
    if (!Unpad(plain, AES_BLOCK_SIZE)) throw failed;
    return plain.starts_with(kByteOrderMark) ? plain.substr(kByteOrderMark.size()) : plain;
}
