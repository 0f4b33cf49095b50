// Small boxes that ask for one thing and close.
#pragma once

#include "ui/framework/BaseMonoBehaviour.h"

// Whether enemies are taken alive.
class Panel_DoFrieSelect : public BaseMonoBehaviour {
public:
    std::optional<YinXiao> OpeningSound() const override { return {}; }
    void LoadDoFrieSelect(std::function<void()> callback);

private:
    Child<Button> btn_huokou{this, "comButton1"};
    Child<Button> btn_buliu{this, "comButton2"};
};

// One of some pictures, which lie in one folder.
class Panel_ImageSelect : public Sheet {
public:
    void LoadImageSelect(const List<Text>& list_ImgNo, std::function<void(const Text&)> callback,
                         const std::string& currPath);

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};

// One of some races, each with the passive that it is born with.
class Panel_ZhongZuSelect : public Sheet {
public:
    void LoadZhongZuSelect(const List<Text>& list_sort, std::function<void(const Text&)> callback);

private:
    Child<Object> tran_content{this, "Scroll View/Viewport/Content"};
};
