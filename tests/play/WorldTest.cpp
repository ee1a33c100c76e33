/*
 * Lets the pilot fly one row of a world's table until the world selection or the final battle
 * comes, noting sections and music on the way. The sections must match the row exactly, and the
 * boss music, the completed world and a score above 1000 are required too.
 */
#include "WorldTest.h"

TEST_P(WorldTest, IsFlownToItsEnd) {
    const Way& way = GetParam();
    pilot.visit(way.world, way.difficulty);
    pilot.setImmortal(true);
    pilot.setPath(way.path);
    pilot.setWeapon(way.weapon);
    std::vector<int> sections;
    bool bossMusicPlayed = false;
    const auto isOver = [&] {
        const BasicStage* stage = session.game().currentStage();
        const int section = stage ? stage->getCurrentSection() : -1;
        // Notes changes only: 0, 0, -1, 1, 1 becomes 0, 1.
        if (section >= 0 && (sections.empty() || sections.back() != section))
            sections.push_back(section);
        if (SoundControl::getInstance()->currentMusic() == bgmtypes::bosstheme)
            bossMusicPlayed = true;
        return flowIs(flowstates::worldSelection) || flowIs(flowstates::finalBattle);
    };
    ASSERT_TRUE(pilot.playUntil(isOver, 1200));
    EXPECT_EQ(sections, way.sections);
    EXPECT_TRUE(GameControl::getInstance()->stageIsCompleted(way.world));
    EXPECT_TRUE(bossMusicPlayed);
    EXPECT_GT(GameControl::getInstance()->getScore(), 1000);
}
