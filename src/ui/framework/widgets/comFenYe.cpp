#include "ui/framework/widgets/comFenYe.h"

namespace {
const auto registered = Register<comFenYe>("comFenYe").Value("pageSize", &comFenYe::pageSize);
}
