// What a player could do next: the hub tells it above the news.
#pragma once

#include "model/Fwd.h"

namespace UserManager {

List<Text> GetJieXiaLai();  // the most urgent first; what no longer holds is gone by itself

}  // namespace UserManager
