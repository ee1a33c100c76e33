#pragma once

// The main sheet is painted in these parts, one source each.

#include "Painter.h"
#include "sheet_main.h"

void paintShip(SpriteSheet& sheet);       // the fighter, its deaths, flames and glow
void paintWeapons(SpriteSheet& sheet);    // shots, turning cannon, sparks where they hit
void paintExplosions(SpriteSheet& sheet); // explosions, debris, sonic boom
void paintItems(SpriteSheet& sheet);      // item capsule, items, arrows and signs in the play area
void paintFonts(SpriteSheet& sheet);      // the three fonts and small labels
void paintBanners(SpriteSheet& sheet);    // STAGE START!, the status screen and its ranks
void paintStatusBar(SpriteSheet& sheet);  // status bar, gauges, weapon buttons, boss life bars, pause screen
void paintMenus(SpriteSheet& sheet);      // score lists, questions, name entry, countdown
void paintTitle(SpriteSheet& sheet);      // logo and title menu

// A white sign with slanted edges, for the game to tint; (0, 0) of its outline is the middle.
void paintArrow(Canvas& canvas, const std::vector<Vec2>& outline);
