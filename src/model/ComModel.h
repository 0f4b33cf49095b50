// A general record of a key and values. What they mean depends on the list that holds it.
#pragma once

#include "model/Fwd.h"

struct ComModel {
    Text Id;
    int Value_int = 0;
    int Value_int2 = 0;
    int Value_int3 = 0;
    float Value_float = 0;
    double Value_double = 0;
    Text Value_string1;
    Text Value_string2;
    Text Value_string3;
    Text Value_string4;
    Text Value_string5;
};

struct KeyValueModel {
    Text Key;
    Text Value_string;
    Text Value_int;
    Text Value_float;
};
