// The save files' index and wrapper.
#pragma once

#include "model/Fwd.h"

// One entry of an index. A file counts only while its wrapper has the same time.
struct DataSave {
    Text FileName;  // the save key
    Text SaveTime;  // "yyyy-MM-dd HH:mm:ss"
};

// What a file holds.
struct DataSaveObjModel {
    Text FileName;
    Text SaveTime;
    Text JsonStr;
};
