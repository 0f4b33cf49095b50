// Light behind a picture, so that it stands out from what it lies on.
#pragma once

#include "engine/Picture.h"

// As the picture's shape, and softly `reach` pixels around it.
Picture Halo(const Picture& picture, int reach, Color color);
