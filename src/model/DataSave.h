// The save files' index and wrapper.
#pragma once

#include "model/Base.h"

// One entry of an index. A file counts only while its wrapper has the same time.
struct DataSave {
    // What a file holds.
    struct DataSaveObjModel {
        Text FileName;
        Text SaveTime;
        Text JsonStr;
    };

    Text FileName;  // the save key
    Text SaveTime;  // "yyyy-MM-dd HH:mm:ss"
};
