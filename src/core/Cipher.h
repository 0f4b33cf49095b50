// Ciphers and digests: of the save files, and a pair by password.
#pragma once

#include <string>
#include <string_view>

namespace MyTool {

// The save files' cipher: DES in CBC mode, as upper-case hexadecimal text. Blank text stays empty. Deciphering raises
// an error for what is not hexadecimal or was written with another key.
std::string Encrypt(std::string_view Text);
std::string Encrypt(std::string_view Text, std::string_view sKey);
std::string Decrypt(std::string_view Text);
std::string Decrypt(std::string_view Text, std::string_view sKey);

// 32 upper-case hexadecimal digits.
std::string MD5_ZDY(std::string_view str);

// AES with a key drawn from the password; the result is Base64 text and differs each time.
std::string Encrypt_new(std::string_view text, std::string_view password);
std::string Decrypt_new(std::string_view cipherText, std::string_view password);

}  // namespace MyTool
