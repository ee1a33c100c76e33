#include "TheMaster.h"

#include "../../hud/HudTest.h"

#include <algorithm>
#include <map>
#include <set>

namespace {

using Attack = soundfxtypes; // by the first sound that only this one makes

const std::set<Attack> handAttacks = {Attack::masterhadvoice, Attack::masterfingershot, Attack::masterplanetthrow,
                                      Attack::mastervacuum, Attack::masterpalmshot};
const std::set<Attack> flips = {Attack::mastergridflip};
const std::set<Attack> gridAttacks = {Attack::mastergridflip, Attack::mastergridpull, Attack::masterblackhole};

class TheMasterTest : public HudTest {
protected:
    TheMasterTest() {
        batch->setPosition(0, 280);
        layer->addChild(batch);
        master = std::make_unique<TheMaster>(*batch, 0);
        master->spawn();
    }

    // Lets him fight and notes each attack that begins, and each release of the grid.
    void fight(float seconds) {
        play(seconds, [&](float dt) {
            master->tick(dt);
            for (const Attack sound : handAttacks)
                note(sound);
            for (const Attack sound : gridAttacks)
                note(sound);
            hear(soundfxtypes::mastergridrelease);
        });
    }

    bool hear(soundfxtypes sound) {
        if (!sounds.soundIsPlaying(sound))
            return false;
        sounds.stopSound(sound);
        heard[sound]++;
        return true;
    }

    void note(Attack sound) {
        if (!hear(sound))
            return;
        // A flip makes its sound once, the others as often as they shoot.
        if (attacks.empty() || attacks.back() != sound || sound == Attack::mastergridflip)
            attacks.push_back(sound);
    }

    long count(const std::set<Attack>& kinds) const {
        return std::ranges::count_if(attacks, [&](Attack one) { return kinds.contains(one); });
    }

    // Those that can be hit.
    std::set<CollidableArea*> hands() const {
        std::set<CollidableArea*> found;
        for (const ImpactAreaEntry& area : collisions.impactAreas())
            if (area.type == collidableareatypes::weakPointPart)
                found.insert(area.owner);
        return found;
    }

    void shootAtHands(int power) {
        for (CollidableArea* hand : hands())
            hand->weakPointIsHit(power);
    }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("themaster.png");
    std::unique_ptr<TheMaster> master;
    std::vector<Attack> attacks;
    std::map<soundfxtypes, int> heard;
};

TEST_F(TheMasterTest, EveryAttackComesToItsEndAndAnotherOneFollows) {
    fight(300);
    ASSERT_GT(attacks.size(), 20u);
    EXPECT_TRUE(attacks[0] == Attack::masterhadvoice || attacks[0] == Attack::masterfingershot);
    EXPECT_EQ(std::set(attacks.begin(), attacks.end()), handAttacks);
    for (std::size_t i = 2; i < attacks.size(); i++)
        EXPECT_TRUE(attacks[i] != attacks[i - 1] && attacks[i] != attacks[i - 2] && attacks[i - 1] != attacks[i - 2])
            << "three in a row from " << i - 2;

    EXPECT_GT(heard[Attack::masterplanetthrow], 4 * count({Attack::masterplanetthrow}));

    master->setHealth(400 * 2 / 5);
    fight(30);
    attacks.clear();
    fight(600);
    std::set<Attack> all = handAttacks;
    all.insert(gridAttacks.begin(), gridAttacks.end());
    EXPECT_EQ(std::set(attacks.begin(), attacks.end()), all);
    EXPECT_GT(attacks.size(), 40u);
    for (std::size_t i = 1; i < attacks.size(); i++)
        EXPECT_NE(gridAttacks.contains(attacks[i]), gridAttacks.contains(attacks[i - 1])) << i;
    EXPECT_NEAR(heard[soundfxtypes::mastergridrelease], count({Attack::mastergridpull, Attack::masterblackhole}), 1);
}

TEST_F(TheMasterTest, CanOnlyBeHarmedInTheFight) {
    const int whole = master->getHealth();
    fight(3); // he comes in
    shootAtHands(10);
    EXPECT_EQ(master->getHealth(), whole);
    fight(3);
    shootAtHands(10);
    EXPECT_EQ(master->getHealth(), whole - 20);

    master->setHealth(160);
    while (!sounds.soundIsPlaying(soundfxtypes::mastergridappears) && clock < 60)
        fight(tickSeconds);
    shootAtHands(10);
    EXPECT_EQ(master->getHealth(), 160);
    while (count(gridAttacks) == 0 && clock < 60)
        fight(tickSeconds);
    ASSERT_LT(clock, 60);
    shootAtHands(10);
    EXPECT_EQ(master->getHealth(), 140);
}

TEST_F(TheMasterTest, CanBeBeatenByShotsAtOneHandAlone) {
    fight(6);
    ASSERT_EQ(hands().size(), 2u);
    (*hands().begin())->weakPointIsHit(master->getHealth() - 1);
    EXPECT_EQ(master->getHealth(), 1);
}

// Whatever he was just doing.
TEST_F(TheMasterTest, HarmsNobodyOnceHeHasFallen) {
    for (int i = 0; i < 40; i++) {
        fight(6);
        if (i > 15)
            master->setHealth(std::min(master->getHealth(), 150));
        fight(0.37f * float(i));
        for (float time = 0; master->getHealth() > 0; time += tickSeconds) {
            ASSERT_LT(time, 60) << i;
            fight(tickSeconds);
            shootAtHands(1000);
        }
        const int score = game.getScore();
        for (float time = 0; master->getState() != entitystates::idle; time += tickSeconds) {
            ASSERT_LT(time, 20) << i;
            fight(tickSeconds);
            ship.isValidForImpact(false);
            for (const ImpactAreaEntry& area : collisions.impactAreas())
                ASSERT_FALSE(area.owner->isValidForImpact()) << i << " " << time;
        }
        EXPECT_GT(game.getScore(), score);
        master = std::make_unique<TheMaster>(*batch, 0);
        master->spawn();
    }
}

// It would end in the spheres, without a moment to look for the gap.
TEST_F(TheMasterTest, FlingsNoShipThatIsJustComingBack) {
    fight(6);
    master->setHealth(160);
    while (ship.isControllable() && clock < 600)
        fight(tickSeconds);
    ASSERT_LT(clock, 600);
    ship.setCurrentRespawnStyle(_typeRespawn::samePlace);
    ship.respawn();
    fight(tickSeconds);
    EXPECT_TRUE(ship.isControllable());
}

TEST_F(TheMasterTest, ASphereTouchesNobodyBeforeItIsSeen) {
    TheMaster_EnergySphere sphere(*batch, 0, {30, -135});
    sphere.show();
    play(0.3f, [&](float dt) { sphere.tick(dt); });
    EXPECT_FALSE(sphere.isValidForImpact());
    play(0.2f, [&](float dt) { sphere.tick(dt); });
    EXPECT_TRUE(sphere.isValidForImpact());
}

// Each fold turns the ship's controls round, and the black hole draws it in.
TEST_F(TheMasterTest, TheGridPlaysWithTheShip) {
    const auto holder = batch->addSprite({});
    TheMaster_Grid grid(*holder, {});
    const auto shipMoves = [&](float seconds, directions push) {
        ship.setPosition({200, -180});
        const Vec2 before = ship.position();
        play(seconds, [&](float dt) {
            grid.tick(dt);
            ship.setInput(push, {1, 1}, false, false);
            ship.tick(dt);
        });
        return ship.position() - before;
    };
    grid.appear();
    EXPECT_GT(shipMoves(0.3f, directions::right).x, 10);
    grid.flipHorizontally(1);
    shipMoves(1.1f, directions::none);
    EXPECT_LT(shipMoves(0.3f, directions::right).x, -10);
    EXPECT_GT(shipMoves(0.3f, directions::up).y, 10);
    grid.flipHorizontally(1);
    shipMoves(1.1f, directions::none);
    grid.flipVertically(1);
    shipMoves(1.1f, directions::none);
    EXPECT_GT(shipMoves(0.3f, directions::right).x, 10);
    EXPECT_LT(shipMoves(0.3f, directions::up).y, -10);

    grid.blackHole({340, -150}, 120, 1.5f);
    EXPECT_GT(shipMoves(2, directions::none).x, 50);
    grid.releaseGrid();
    shipMoves(1, directions::none);
    EXPECT_EQ(shipMoves(1, directions::none), Vec2{});
}

}
