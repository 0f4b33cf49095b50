// Random numbers. The rules have a source of their own, so that the same seed gives the same game whatever is shown.
#pragma once

#include <cstdint>
#include <random>
#include <string_view>

class Random {
public:
    static Random& Rules();
    static Random& Display();  // for what only looks or sounds

    // While it lives, the rules draw from another source: a battle has its own.
    class Instead {
    public:
        explicit Instead(Random& source);
        ~Instead();

    private:
        Random* before;
    };

    void SetSeed(uint32_t seed) { engine.seed(seed); }
    static uint32_t SeedOf(std::string_view text);  // the same text, the same numbers
    int Between(int least, int most);               // both included
    float Between(float least, float most);

private:
    std::mt19937 engine{std::random_device{}()};
};
