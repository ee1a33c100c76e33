#pragma once

// The pieces of "main.png".

#include "Sheet.h"

namespace sheets::main {

inline constexpr Rect playerShip[] = {{497, 2, 62, 30}, {562, 2, 62, 30}, {627, 2, 62, 30}, {692, 2, 62, 30},
                                      {757, 2, 62, 30}, {822, 2, 62, 30}, {887, 2, 62, 30}, {952, 2, 62, 30},
                                      {2, 35, 62, 30},  {67, 35, 62, 30}, {132, 35, 62, 30}};
inline constexpr Rect playerDeathDestroyed[] = {
    {196, 34, 64, 32}, {261, 34, 64, 32}, {326, 34, 64, 32}, {391, 34, 64, 32}, {456, 34, 64, 32}};
inline constexpr Rect playerDeathFrozen[] = {
    {846, 34, 64, 32}, {911, 34, 64, 32}, {1, 67, 64, 32}, {66, 67, 64, 32}, {131, 67, 64, 32}};
inline constexpr Rect playerDeathOverheated[] = {
    {521, 34, 64, 32}, {586, 34, 64, 32}, {651, 34, 64, 32}, {716, 34, 64, 32}, {781, 34, 64, 32}};
inline constexpr Rect playerBoostFlame[] = {
    {974, 376, 50, 56}, {936, 321, 56, 54}, {936, 278, 64, 42}, {936, 246, 72, 31}};
inline constexpr Rect playerReentryGlow[] = {
    {153, 100, 64, 16}, {218, 100, 64, 16}, {283, 100, 64, 16}, {348, 100, 64, 16}};
inline constexpr Rect playerSlideSparks[] = {
    {413, 100, 64, 16}, {478, 100, 64, 16}, {543, 100, 64, 16}, {608, 100, 64, 16}, {673, 100, 64, 16}};
inline constexpr Rect spiralCannon[] = {{196, 67, 32, 32}, {229, 67, 32, 32}, {262, 67, 32, 32}};
inline constexpr Rect shotStraight1 = {866, 149, 32, 16};
inline constexpr Rect shotStraight2[] = {{866, 166, 32, 16}, {866, 183, 32, 16}};
inline constexpr Rect shotStraight3[] = {{899, 149, 32, 32}, {932, 149, 32, 32}, {965, 149, 32, 32}};
inline constexpr Rect shotRear = {866, 200, 32, 16};
inline constexpr Rect shotSeeker = {899, 182, 20, 20};
inline constexpr Rect shotSpiral[] = {{920, 182, 20, 20}, {941, 182, 20, 20}};
inline constexpr Rect sparkIneffective[] = {
    {165, 263, 25, 25}, {191, 263, 25, 25}, {217, 261, 40, 29}, {258, 261, 50, 19}, {170, 382, 60, 9}};
inline constexpr Rect sparkEffective[] = {
    {165, 293, 25, 25}, {191, 293, 25, 25}, {217, 291, 40, 29}, {258, 291, 50, 19}, {231, 382, 60, 9}};
inline constexpr Rect explosionSmall[] = {{1, 280, 40, 40}, {42, 280, 40, 40}, {83, 280, 40, 40}, {124, 280, 40, 40}};
inline constexpr Rect explosionBig[] = {{1, 321, 60, 60}, {62, 321, 60, 60}, {123, 321, 60, 60}, {184, 321, 60, 60}};
inline constexpr Rect debris = {153, 268, 10, 10};
inline constexpr Rect sonicBoom[] = {
    {198, 428, 80, 27}, {198, 456, 80, 27}, {198, 484, 80, 27}, {279, 428, 80, 27}, {279, 456, 80, 27}};
inline constexpr Rect label500[] = {{266, 235, 29, 12}, {266, 248, 29, 12}};
inline constexpr Rect labelExtraLife[] = {{319, 221, 32, 11}, {319, 233, 32, 11}};
inline constexpr Rect indicatorDanger = {395, 340, 49, 49};
inline constexpr Rect indicatorShoot = {345, 340, 49, 49};
inline constexpr Rect indicatorBoost = {295, 340, 49, 49};
inline constexpr Rect itemCarrier[] = {{214, 150, 50, 40}, {267, 150, 50, 40}, {214, 193, 50, 40}, {267, 193, 50, 40}};
inline constexpr Rect itemCarrierHalf = {214, 236, 50, 20};
inline constexpr Rect itemPowerUp = {320, 150, 33, 33};
inline constexpr Rect itemExtraShip = {320, 186, 33, 33};
inline constexpr Rect pathArrow = {245, 321, 49, 49};
inline constexpr Rect bannerStage = {355, 149, 140, 37};
inline constexpr Rect bannerStageLit = {355, 187, 140, 37};
inline constexpr Rect bannerStart = {496, 149, 141, 37};
inline constexpr Rect bannerStartLit = {496, 187, 141, 37};
inline constexpr Rect bannerComplete = {638, 149, 227, 37};
inline constexpr Rect bannerCompleteLit = {638, 187, 227, 37};
inline constexpr Rect labelTime = {355, 225, 216, 20};
inline constexpr Rect labelEnemiesDestroyed = {572, 225, 216, 20};
inline constexpr Rect labelLivesLost = {789, 225, 216, 20};
inline constexpr Rect labelRank = {445, 340, 131, 37};
inline constexpr Rect rankBadgeS = {522, 422, 80, 80};
inline constexpr Rect rankBadgeA = {741, 246, 64, 64};
inline constexpr Rect rankBadgeB = {806, 246, 64, 64};
inline constexpr Rect rankBadgeC = {871, 246, 64, 64};
inline constexpr Rect rankBadgeD = {741, 311, 64, 64};
inline constexpr Rect rankBadgeE = {806, 311, 64, 64};
inline constexpr Rect rankBadgeF = {871, 311, 64, 64};
inline constexpr Rect rankModifierPlus = {489, 378, 40, 40};
inline constexpr Rect rankModifierMinus = {530, 378, 40, 40};
inline constexpr Rect whiteBlock = {3, 3, 28, 28};
inline constexpr Rect pauseLabel = {122, 428, 56, 22};
inline constexpr Rect scanline = {154, 118, 40, 1};
inline constexpr Rect statusBarEnd = {976, 34, 20, 41};
inline constexpr Rect statusBarMiddle = {997, 34, 22, 41};
inline constexpr Rect livesIcon = {976, 76, 32, 10};
inline constexpr Rect weaponButtonStraight = {296, 68, 30, 30};
inline constexpr Rect weaponButtonStraightSelected = {428, 68, 30, 30};
inline constexpr Rect weaponButtonRear = {329, 68, 30, 30};
inline constexpr Rect weaponButtonRearSelected = {461, 68, 30, 30};
inline constexpr Rect weaponButtonSeeker = {362, 68, 30, 30};
inline constexpr Rect weaponButtonSeekerSelected = {494, 68, 30, 30};
inline constexpr Rect weaponButtonSpiral = {395, 68, 30, 30};
inline constexpr Rect weaponButtonSpiralSelected = {527, 68, 30, 30};
inline constexpr Rect weaponLevel1 = {560, 68, 15, 15};
inline constexpr Rect weaponLevel2 = {575, 68, 15, 15};
inline constexpr Rect weaponLevel3 = {560, 83, 30, 15};
inline constexpr Rect boostGaugeEmpty = {661, 68, 95, 20};
inline constexpr Rect boostGaugeFull[] = {{759, 68, 95, 20}, {857, 68, 95, 20}};
inline constexpr Rect temperatureFrame = {2, 101, 149, 20};
inline constexpr Rect temperatureBar = {954, 67, 17, 14};
inline constexpr Rect temperatureIconCold[] = {{593, 68, 14, 30}, {610, 68, 14, 30}};
inline constexpr Rect temperatureIconHot[] = {{627, 68, 14, 30}, {644, 68, 14, 30}};
inline constexpr Rect lifeBarCaptionBoss = {2, 383, 37, 8};
inline constexpr Rect lifeBarCaptionCore = {42, 383, 53, 8};
inline constexpr Rect lifeBarCaptionMaster = {98, 383, 70, 8};
inline constexpr Rect lifeBarFrame = {310, 279, 417, 18};
inline constexpr Rect lifeBarFill = {310, 255, 380, 4};
inline constexpr Rect lifeBarFrameMaster = {310, 260, 400, 18};
inline constexpr Rect lifeBarFillMaster = {310, 246, 380, 8};
inline constexpr Rect scanlinesTitle = {2, 490, 103, 22};
inline constexpr Rect levelBar[] = {{179, 428, 18, 36}, {179, 465, 18, 36}};
inline constexpr Rect levelArrowLeft = {122, 451, 36, 30};
inline constexpr Rect levelArrowRight = {122, 482, 36, 30};
inline constexpr Rect font16x18 = {206, 130, 764, 18};
inline constexpr Rect font12x12 = {206, 117, 584, 12};
inline constexpr Rect font6x8Digits = {68, 269, 76, 8};
inline constexpr Rect hsMenuAll = {295, 2, 200, 30};
inline constexpr Rect hsMenuPlate = {277, 395, 190, 30};
inline constexpr Rect hsMenuLeave = {279, 484, 69, 26};
inline constexpr Rect answerYes = {142, 188, 70, 36};
inline constexpr Rect answerNo = {142, 225, 70, 36};
inline constexpr Rect waitSegmentLit = {1, 395, 59, 15};
inline constexpr Rect waitSegmentDark = {1, 411, 59, 15};
inline constexpr Rect keyCap = {831, 91, 36, 36};
inline constexpr Rect keyCapWide = {868, 91, 70, 36};
inline constexpr Rect keyLabelDel = {939, 91, 32, 18};
inline constexpr Rect keyLabelSpace = {972, 91, 32, 18};
inline constexpr Rect keyLabelEnd = {939, 110, 46, 18};
inline constexpr Rect nameUnderline = {954, 85, 5, 5};
inline constexpr Rect titleLogo = {603, 422, 370, 90};
inline constexpr Rect titleFlash = {788, 376, 185, 45};
inline constexpr Rect titleStart = {309, 298, 215, 34};
inline constexpr Rect titleInstructions = {525, 298, 215, 34};
inline constexpr Rect titleHighScores = {61, 393, 215, 34};
inline constexpr Rect titleQuit = {785, 91, 45, 22};
inline constexpr Rect titleBoltA[] = {
    {577, 340, 8, 50}, {586, 340, 8, 50}, {595, 340, 8, 50}, {604, 340, 8, 50}, {613, 340, 8, 50}};
inline constexpr Rect titleBoltB[] = {
    {623, 340, 8, 50}, {632, 340, 8, 50}, {641, 340, 8, 50}, {650, 340, 8, 50}, {659, 340, 8, 50}};
inline constexpr Rect titleBoltC[] = {
    {669, 340, 8, 50}, {678, 340, 8, 50}, {687, 340, 8, 50}, {696, 340, 8, 50}, {705, 340, 8, 50}};
inline constexpr Rect gameOverLetter[] = {{571, 391, 30, 30}, {602, 391, 30, 30}, {633, 391, 30, 30},
                                          {664, 391, 30, 30}, {695, 391, 30, 30}, {726, 391, 30, 30},
                                          {757, 391, 30, 30}};
inline constexpr Rect countdownDot[] = {{739, 91, 22, 22}, {762, 91, 22, 22}};
inline constexpr Rect buttonConfirmP1 = {360, 478, 30, 30};
inline constexpr Rect buttonBackP1 = {391, 478, 30, 30};
inline constexpr Rect buttonConfirmP2 = {422, 478, 30, 30};
inline constexpr Rect buttonBackP2 = {453, 478, 30, 30};
inline constexpr Rect buttonConfirmP3 = {422, 428, 30, 30};
inline constexpr Rect buttonBackP3 = {453, 428, 30, 30};

inline constexpr Piece all[] = {
    {"playerShip", playerShip},
    {"playerDeathDestroyed", playerDeathDestroyed},
    {"playerDeathFrozen", playerDeathFrozen},
    {"playerDeathOverheated", playerDeathOverheated},
    {"playerBoostFlame", playerBoostFlame},
    {"playerReentryGlow", playerReentryGlow},
    {"playerSlideSparks", playerSlideSparks},
    {"spiralCannon", spiralCannon},
    {"shotStraight1", shotStraight1},
    {"shotStraight2", shotStraight2},
    {"shotStraight3", shotStraight3},
    {"shotRear", shotRear},
    {"shotSeeker", shotSeeker},
    {"shotSpiral", shotSpiral},
    {"sparkIneffective", sparkIneffective},
    {"sparkEffective", sparkEffective},
    {"explosionSmall", explosionSmall},
    {"explosionBig", explosionBig},
    {"debris", debris},
    {"sonicBoom", sonicBoom},
    {"label500", label500},
    {"labelExtraLife", labelExtraLife},
    {"indicatorDanger", indicatorDanger},
    {"indicatorShoot", indicatorShoot},
    {"indicatorBoost", indicatorBoost},
    {"itemCarrier", itemCarrier},
    {"itemCarrierHalf", itemCarrierHalf},
    {"itemPowerUp", itemPowerUp},
    {"itemExtraShip", itemExtraShip},
    {"pathArrow", pathArrow},
    {"bannerStage", bannerStage},
    {"bannerStageLit", bannerStageLit},
    {"bannerStart", bannerStart},
    {"bannerStartLit", bannerStartLit},
    {"bannerComplete", bannerComplete},
    {"bannerCompleteLit", bannerCompleteLit},
    {"labelTime", labelTime},
    {"labelEnemiesDestroyed", labelEnemiesDestroyed},
    {"labelLivesLost", labelLivesLost},
    {"labelRank", labelRank},
    {"rankBadgeS", rankBadgeS},
    {"rankBadgeA", rankBadgeA},
    {"rankBadgeB", rankBadgeB},
    {"rankBadgeC", rankBadgeC},
    {"rankBadgeD", rankBadgeD},
    {"rankBadgeE", rankBadgeE},
    {"rankBadgeF", rankBadgeF},
    {"rankModifierPlus", rankModifierPlus},
    {"rankModifierMinus", rankModifierMinus},
    {"whiteBlock", whiteBlock},
    {"pauseLabel", pauseLabel},
    {"scanline", scanline},
    {"statusBarEnd", statusBarEnd},
    {"statusBarMiddle", statusBarMiddle},
    {"livesIcon", livesIcon},
    {"weaponButtonStraight", weaponButtonStraight},
    {"weaponButtonStraightSelected", weaponButtonStraightSelected},
    {"weaponButtonRear", weaponButtonRear},
    {"weaponButtonRearSelected", weaponButtonRearSelected},
    {"weaponButtonSeeker", weaponButtonSeeker},
    {"weaponButtonSeekerSelected", weaponButtonSeekerSelected},
    {"weaponButtonSpiral", weaponButtonSpiral},
    {"weaponButtonSpiralSelected", weaponButtonSpiralSelected},
    {"weaponLevel1", weaponLevel1},
    {"weaponLevel2", weaponLevel2},
    {"weaponLevel3", weaponLevel3},
    {"boostGaugeEmpty", boostGaugeEmpty},
    {"boostGaugeFull", boostGaugeFull},
    {"temperatureFrame", temperatureFrame},
    {"temperatureBar", temperatureBar},
    {"temperatureIconCold", temperatureIconCold},
    {"temperatureIconHot", temperatureIconHot},
    {"lifeBarCaptionBoss", lifeBarCaptionBoss},
    {"lifeBarCaptionCore", lifeBarCaptionCore},
    {"lifeBarCaptionMaster", lifeBarCaptionMaster},
    {"lifeBarFrame", lifeBarFrame},
    {"lifeBarFill", lifeBarFill},
    {"lifeBarFrameMaster", lifeBarFrameMaster},
    {"lifeBarFillMaster", lifeBarFillMaster},
    {"scanlinesTitle", scanlinesTitle},
    {"levelBar", levelBar},
    {"levelArrowLeft", levelArrowLeft},
    {"levelArrowRight", levelArrowRight},
    {"font16x18", font16x18},
    {"font12x12", font12x12},
    {"font6x8Digits", font6x8Digits},
    {"hsMenuAll", hsMenuAll},
    {"hsMenuPlate", hsMenuPlate},
    {"hsMenuLeave", hsMenuLeave},
    {"answerYes", answerYes},
    {"answerNo", answerNo},
    {"waitSegmentLit", waitSegmentLit},
    {"waitSegmentDark", waitSegmentDark},
    {"keyCap", keyCap},
    {"keyCapWide", keyCapWide},
    {"keyLabelDel", keyLabelDel},
    {"keyLabelSpace", keyLabelSpace},
    {"keyLabelEnd", keyLabelEnd},
    {"nameUnderline", nameUnderline},
    {"titleLogo", titleLogo},
    {"titleFlash", titleFlash},
    {"titleStart", titleStart},
    {"titleInstructions", titleInstructions},
    {"titleHighScores", titleHighScores},
    {"titleQuit", titleQuit},
    {"titleBoltA", titleBoltA},
    {"titleBoltB", titleBoltB},
    {"titleBoltC", titleBoltC},
    {"gameOverLetter", gameOverLetter},
    {"countdownDot", countdownDot},
    {"buttonConfirmP1", buttonConfirmP1},
    {"buttonBackP1", buttonBackP1},
    {"buttonConfirmP2", buttonConfirmP2},
    {"buttonBackP2", buttonBackP2},
    {"buttonConfirmP3", buttonConfirmP3},
    {"buttonBackP3", buttonBackP3},
};

}
