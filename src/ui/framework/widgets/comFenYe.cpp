#include "ui/framework/widgets/comFenYe.h"

const auto registered = Register<comFenYe>().Value("pageSize", &comFenYe::pageSize);
