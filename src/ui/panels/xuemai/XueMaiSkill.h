// A skill of the bloodline trial in a list: a tap tells what it does, with what can be done about it.
#pragma once

#include "battle/run/XueMaiShiLian.h"
#include "ui/framework/widgets/comButtonMenu.h"

void AddXueMaiSkill(BaseMonoBehaviour& panel, Object& content, XueMaiShiLian::Kind kind, const std::string& name,
                    int level, const comButtonMenu::Menu& menu = {}, const comButtonMenu::Callback& callback = {});
