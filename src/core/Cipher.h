// The save files' cipher and digest.
#pragma once

#include <string>
#include <string_view>

namespace MyTool {

// DES in CBC mode, as upper-case hexadecimal text. Blank text stays empty. Deciphering raises
// an error for what is not hexadecimal or was written with another key.
std::string Encrypt(std::string_view Text);
std::string Encrypt(std::string_view Text, std::string_view sKey);
std::string Decrypt(std::string_view Text);
std::string Decrypt(std::string_view Text, std::string_view sKey);

// 32 upper-case hexadecimal digits.
std::string MD5_ZDY(std::string_view str);

}  // namespace MyTool
