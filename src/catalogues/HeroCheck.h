// For the build: how many models there are of each kind, and whether all that a hero can learn from others is there to
// be learned.
#pragma once

#include "catalogues/Figures.h"
#include "catalogues/Table.h"

void CheckHeroes(TableBase::Faults& faults, Figures& figures);
