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
    {"playerShip", 0, playerShip[0], Kind::paint},
    {"playerShip", 1, playerShip[1], Kind::paint},
    {"playerShip", 2, playerShip[2], Kind::paint},
    {"playerShip", 3, playerShip[3], Kind::paint},
    {"playerShip", 4, playerShip[4], Kind::paint},
    {"playerShip", 5, playerShip[5], Kind::paint},
    {"playerShip", 6, playerShip[6], Kind::paint},
    {"playerShip", 7, playerShip[7], Kind::paint},
    {"playerShip", 8, playerShip[8], Kind::paint},
    {"playerShip", 9, playerShip[9], Kind::paint},
    {"playerShip", 10, playerShip[10], Kind::paint},
    {"playerDeathDestroyed", 0, playerDeathDestroyed[0], Kind::paint},
    {"playerDeathDestroyed", 1, playerDeathDestroyed[1], Kind::paint},
    {"playerDeathDestroyed", 2, playerDeathDestroyed[2], Kind::paint},
    {"playerDeathDestroyed", 3, playerDeathDestroyed[3], Kind::paint},
    {"playerDeathDestroyed", 4, playerDeathDestroyed[4], Kind::paint},
    {"playerDeathFrozen", 0, playerDeathFrozen[0], Kind::paint},
    {"playerDeathFrozen", 1, playerDeathFrozen[1], Kind::paint},
    {"playerDeathFrozen", 2, playerDeathFrozen[2], Kind::paint},
    {"playerDeathFrozen", 3, playerDeathFrozen[3], Kind::paint},
    {"playerDeathFrozen", 4, playerDeathFrozen[4], Kind::paint},
    {"playerDeathOverheated", 0, playerDeathOverheated[0], Kind::paint},
    {"playerDeathOverheated", 1, playerDeathOverheated[1], Kind::paint},
    {"playerDeathOverheated", 2, playerDeathOverheated[2], Kind::paint},
    {"playerDeathOverheated", 3, playerDeathOverheated[3], Kind::paint},
    {"playerDeathOverheated", 4, playerDeathOverheated[4], Kind::paint},
    {"playerBoostFlame", 0, playerBoostFlame[0], Kind::paint},
    {"playerBoostFlame", 1, playerBoostFlame[1], Kind::paint},
    {"playerBoostFlame", 2, playerBoostFlame[2], Kind::paint},
    {"playerBoostFlame", 3, playerBoostFlame[3], Kind::paint},
    {"playerReentryGlow", 0, playerReentryGlow[0], Kind::paint},
    {"playerReentryGlow", 1, playerReentryGlow[1], Kind::paint},
    {"playerReentryGlow", 2, playerReentryGlow[2], Kind::paint},
    {"playerReentryGlow", 3, playerReentryGlow[3], Kind::paint},
    {"playerSlideSparks", 0, playerSlideSparks[0], Kind::paint},
    {"playerSlideSparks", 1, playerSlideSparks[1], Kind::paint},
    {"playerSlideSparks", 2, playerSlideSparks[2], Kind::paint},
    {"playerSlideSparks", 3, playerSlideSparks[3], Kind::paint},
    {"playerSlideSparks", 4, playerSlideSparks[4], Kind::paint},
    {"spiralCannon", 0, spiralCannon[0], Kind::paint},
    {"spiralCannon", 1, spiralCannon[1], Kind::paint},
    {"spiralCannon", 2, spiralCannon[2], Kind::paint},
    {"shotStraight1", 0, shotStraight1, Kind::paint},
    {"shotStraight2", 0, shotStraight2[0], Kind::paint},
    {"shotStraight2", 1, shotStraight2[1], Kind::paint},
    {"shotStraight3", 0, shotStraight3[0], Kind::paint},
    {"shotStraight3", 1, shotStraight3[1], Kind::paint},
    {"shotStraight3", 2, shotStraight3[2], Kind::paint},
    {"shotRear", 0, shotRear, Kind::paint},
    {"shotSeeker", 0, shotSeeker, Kind::paint},
    {"shotSpiral", 0, shotSpiral[0], Kind::paint},
    {"shotSpiral", 1, shotSpiral[1], Kind::paint},
    {"sparkIneffective", 0, sparkIneffective[0], Kind::paint},
    {"sparkIneffective", 1, sparkIneffective[1], Kind::paint},
    {"sparkIneffective", 2, sparkIneffective[2], Kind::paint},
    {"sparkIneffective", 3, sparkIneffective[3], Kind::paint},
    {"sparkIneffective", 4, sparkIneffective[4], Kind::paint},
    {"sparkEffective", 0, sparkEffective[0], Kind::paint},
    {"sparkEffective", 1, sparkEffective[1], Kind::paint},
    {"sparkEffective", 2, sparkEffective[2], Kind::paint},
    {"sparkEffective", 3, sparkEffective[3], Kind::paint},
    {"sparkEffective", 4, sparkEffective[4], Kind::paint},
    {"explosionSmall", 0, explosionSmall[0], Kind::paint},
    {"explosionSmall", 1, explosionSmall[1], Kind::paint},
    {"explosionSmall", 2, explosionSmall[2], Kind::paint},
    {"explosionSmall", 3, explosionSmall[3], Kind::paint},
    {"explosionBig", 0, explosionBig[0], Kind::paint},
    {"explosionBig", 1, explosionBig[1], Kind::paint},
    {"explosionBig", 2, explosionBig[2], Kind::paint},
    {"explosionBig", 3, explosionBig[3], Kind::paint},
    {"debris", 0, debris, Kind::paint},
    {"sonicBoom", 0, sonicBoom[0], Kind::paint},
    {"sonicBoom", 1, sonicBoom[1], Kind::paint},
    {"sonicBoom", 2, sonicBoom[2], Kind::paint},
    {"sonicBoom", 3, sonicBoom[3], Kind::paint},
    {"sonicBoom", 4, sonicBoom[4], Kind::paint},
    {"label500", 0, label500[0], Kind::paint},
    {"label500", 1, label500[1], Kind::paint},
    {"labelExtraLife", 0, labelExtraLife[0], Kind::paint},
    {"labelExtraLife", 1, labelExtraLife[1], Kind::paint},
    {"indicatorDanger", 0, indicatorDanger, Kind::paint},
    {"indicatorShoot", 0, indicatorShoot, Kind::paint},
    {"indicatorBoost", 0, indicatorBoost, Kind::paint},
    {"itemCarrier", 0, itemCarrier[0], Kind::paint},
    {"itemCarrier", 1, itemCarrier[1], Kind::paint},
    {"itemCarrier", 2, itemCarrier[2], Kind::paint},
    {"itemCarrier", 3, itemCarrier[3], Kind::paint},
    {"itemCarrierHalf", 0, itemCarrierHalf, Kind::paint},
    {"itemPowerUp", 0, itemPowerUp, Kind::paint},
    {"itemExtraShip", 0, itemExtraShip, Kind::paint},
    {"pathArrow", 0, pathArrow, Kind::paint},
    {"bannerStage", 0, bannerStage, Kind::paint},
    {"bannerStageLit", 0, bannerStageLit, Kind::paint},
    {"bannerStart", 0, bannerStart, Kind::paint},
    {"bannerStartLit", 0, bannerStartLit, Kind::paint},
    {"bannerComplete", 0, bannerComplete, Kind::paint},
    {"bannerCompleteLit", 0, bannerCompleteLit, Kind::paint},
    {"labelTime", 0, labelTime, Kind::paint},
    {"labelEnemiesDestroyed", 0, labelEnemiesDestroyed, Kind::paint},
    {"labelLivesLost", 0, labelLivesLost, Kind::paint},
    {"labelRank", 0, labelRank, Kind::paint},
    {"rankBadgeS", 0, rankBadgeS, Kind::paint},
    {"rankBadgeA", 0, rankBadgeA, Kind::paint},
    {"rankBadgeB", 0, rankBadgeB, Kind::paint},
    {"rankBadgeC", 0, rankBadgeC, Kind::paint},
    {"rankBadgeD", 0, rankBadgeD, Kind::paint},
    {"rankBadgeE", 0, rankBadgeE, Kind::paint},
    {"rankBadgeF", 0, rankBadgeF, Kind::paint},
    {"rankModifierPlus", 0, rankModifierPlus, Kind::paint},
    {"rankModifierMinus", 0, rankModifierMinus, Kind::paint},
    {"whiteBlock", 0, whiteBlock, Kind::paint},
    {"pauseLabel", 0, pauseLabel, Kind::paint},
    {"scanline", 0, scanline, Kind::paint},
    {"statusBarEnd", 0, statusBarEnd, Kind::paint},
    {"statusBarMiddle", 0, statusBarMiddle, Kind::paint},
    {"livesIcon", 0, livesIcon, Kind::paint},
    {"weaponButtonStraight", 0, weaponButtonStraight, Kind::paint},
    {"weaponButtonStraightSelected", 0, weaponButtonStraightSelected, Kind::paint},
    {"weaponButtonRear", 0, weaponButtonRear, Kind::paint},
    {"weaponButtonRearSelected", 0, weaponButtonRearSelected, Kind::paint},
    {"weaponButtonSeeker", 0, weaponButtonSeeker, Kind::paint},
    {"weaponButtonSeekerSelected", 0, weaponButtonSeekerSelected, Kind::paint},
    {"weaponButtonSpiral", 0, weaponButtonSpiral, Kind::paint},
    {"weaponButtonSpiralSelected", 0, weaponButtonSpiralSelected, Kind::paint},
    {"weaponLevel1", 0, weaponLevel1, Kind::paint},
    {"weaponLevel2", 0, weaponLevel2, Kind::paint},
    {"weaponLevel3", 0, weaponLevel3, Kind::paint},
    {"boostGaugeEmpty", 0, boostGaugeEmpty, Kind::paint},
    {"boostGaugeFull", 0, boostGaugeFull[0], Kind::paint},
    {"boostGaugeFull", 1, boostGaugeFull[1], Kind::paint},
    {"temperatureFrame", 0, temperatureFrame, Kind::paint},
    {"temperatureBar", 0, temperatureBar, Kind::paint},
    {"temperatureIconCold", 0, temperatureIconCold[0], Kind::paint},
    {"temperatureIconCold", 1, temperatureIconCold[1], Kind::paint},
    {"temperatureIconHot", 0, temperatureIconHot[0], Kind::paint},
    {"temperatureIconHot", 1, temperatureIconHot[1], Kind::paint},
    {"lifeBarCaptionBoss", 0, lifeBarCaptionBoss, Kind::paint},
    {"lifeBarCaptionCore", 0, lifeBarCaptionCore, Kind::paint},
    {"lifeBarCaptionMaster", 0, lifeBarCaptionMaster, Kind::paint},
    {"lifeBarFrame", 0, lifeBarFrame, Kind::paint},
    {"lifeBarFill", 0, lifeBarFill, Kind::paint},
    {"lifeBarFrameMaster", 0, lifeBarFrameMaster, Kind::paint},
    {"lifeBarFillMaster", 0, lifeBarFillMaster, Kind::paint},
    {"scanlinesTitle", 0, scanlinesTitle, Kind::paint},
    {"levelBar", 0, levelBar[0], Kind::paint},
    {"levelBar", 1, levelBar[1], Kind::paint},
    {"levelArrowLeft", 0, levelArrowLeft, Kind::paint},
    {"levelArrowRight", 0, levelArrowRight, Kind::paint},
    {"font16x18", 0, font16x18, Kind::paint},
    {"font12x12", 0, font12x12, Kind::paint},
    {"font6x8Digits", 0, font6x8Digits, Kind::paint},
    {"hsMenuAll", 0, hsMenuAll, Kind::paint},
    {"hsMenuPlate", 0, hsMenuPlate, Kind::paint},
    {"hsMenuLeave", 0, hsMenuLeave, Kind::paint},
    {"answerYes", 0, answerYes, Kind::paint},
    {"answerNo", 0, answerNo, Kind::paint},
    {"waitSegmentLit", 0, waitSegmentLit, Kind::paint},
    {"waitSegmentDark", 0, waitSegmentDark, Kind::paint},
    {"keyCap", 0, keyCap, Kind::paint},
    {"keyCapWide", 0, keyCapWide, Kind::paint},
    {"keyLabelDel", 0, keyLabelDel, Kind::paint},
    {"keyLabelSpace", 0, keyLabelSpace, Kind::paint},
    {"keyLabelEnd", 0, keyLabelEnd, Kind::paint},
    {"nameUnderline", 0, nameUnderline, Kind::paint},
    {"titleLogo", 0, titleLogo, Kind::paint},
    {"titleFlash", 0, titleFlash, Kind::paint},
    {"titleStart", 0, titleStart, Kind::paint},
    {"titleInstructions", 0, titleInstructions, Kind::paint},
    {"titleHighScores", 0, titleHighScores, Kind::paint},
    {"titleQuit", 0, titleQuit, Kind::paint},
    {"titleBoltA", 0, titleBoltA[0], Kind::paint},
    {"titleBoltA", 1, titleBoltA[1], Kind::paint},
    {"titleBoltA", 2, titleBoltA[2], Kind::paint},
    {"titleBoltA", 3, titleBoltA[3], Kind::paint},
    {"titleBoltA", 4, titleBoltA[4], Kind::paint},
    {"titleBoltB", 0, titleBoltB[0], Kind::paint},
    {"titleBoltB", 1, titleBoltB[1], Kind::paint},
    {"titleBoltB", 2, titleBoltB[2], Kind::paint},
    {"titleBoltB", 3, titleBoltB[3], Kind::paint},
    {"titleBoltB", 4, titleBoltB[4], Kind::paint},
    {"titleBoltC", 0, titleBoltC[0], Kind::paint},
    {"titleBoltC", 1, titleBoltC[1], Kind::paint},
    {"titleBoltC", 2, titleBoltC[2], Kind::paint},
    {"titleBoltC", 3, titleBoltC[3], Kind::paint},
    {"titleBoltC", 4, titleBoltC[4], Kind::paint},
    {"gameOverLetter", 0, gameOverLetter[0], Kind::paint},
    {"gameOverLetter", 1, gameOverLetter[1], Kind::paint},
    {"gameOverLetter", 2, gameOverLetter[2], Kind::paint},
    {"gameOverLetter", 3, gameOverLetter[3], Kind::paint},
    {"gameOverLetter", 4, gameOverLetter[4], Kind::paint},
    {"gameOverLetter", 5, gameOverLetter[5], Kind::paint},
    {"gameOverLetter", 6, gameOverLetter[6], Kind::paint},
    {"countdownDot", 0, countdownDot[0], Kind::paint},
    {"countdownDot", 1, countdownDot[1], Kind::paint},
    {"buttonConfirmP1", 0, buttonConfirmP1, Kind::paint},
    {"buttonBackP1", 0, buttonBackP1, Kind::paint},
    {"buttonConfirmP2", 0, buttonConfirmP2, Kind::paint},
    {"buttonBackP2", 0, buttonBackP2, Kind::paint},
    {"buttonConfirmP3", 0, buttonConfirmP3, Kind::paint},
    {"buttonBackP3", 0, buttonBackP3, Kind::paint},
};

}
