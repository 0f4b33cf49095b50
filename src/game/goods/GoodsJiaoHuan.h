// An exchange between the bag and a merchant's stock, or another storage: what shall move, what it costs and whether it
// fits. Nothing moves before it is done.
#pragma once

#include "game/goods/CangKu.h"
#include "game/player/Action.h"

class GoodsJiaoHuan {
public:
    // With a merchant: what he offers, each in one stack, at so many times its value.
    GoodsJiaoHuan(List<Ref<Goods>> offered, int beiLv);
    explicit GoodsJiaoHuan(int storage);  // kCangKu or kJunTuanCangKu

    enum Side { kUp, kDown };  // the merchant or the storage; the bag
    struct Shown {
        Ref<Goods> goods;       // a copy with what lies there, or would
        bool isMoving = false;  // it comes from the other side
    };
    std::vector<Shown> Show(Side side) const;
    void Move(std::string_view gId, Side from, int count);  // there, or back

    bool IsTrade() const { return storage == kBaoGuo; }
    bool HasMoves() const { return !toUp.empty() || !toDown.empty(); }
    int GetTotMoneyGet() const;  // what the player gets for it; below 0: pays
    int GetPinGuCountByType(Side side) const;
    int GetMaxSlots(Side side) const;

    // Marks pieces of the bag to go; false: there are none.
    bool AddZaWu();     // junk
    bool AddChuShou();  // junk and plain equipment
    bool AddCunChu();   // what the storage holds already

    Action JiaoHuan();  // all that is marked, at once; what it gains is what comes into the bag

    static Action XiuLiZhuangBei();  // repairs everything in the bag and on the heroes

private:
    void LoadBag();
    List<Ref<Goods>> Moving(Side to) const;
    template <class Fits>
    bool AddAll(Fits fits);

    int storage = kBaoGuo, beiLv = 1;
    List<Ref<Goods>> up, down;
    OrderedMap<int> toUp, toDown;  // pieces by identity
};
