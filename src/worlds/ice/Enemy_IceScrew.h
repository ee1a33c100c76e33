#pragma once

// A flying screw that shoots straight ahead and flies straight, too.

#include "Enemy_SimpleShot.h"

class Enemy_IceScrew : public Enemy_SimpleShot {
public:
    Enemy_IceScrew(SpriteBatch& batch, int z);

    void setStartPosition(Vec2 position) override;

protected:
    bool fire(Vec2 from) override;

private:
    std::shared_ptr<Sprite> flash; // of its muzzle
};
