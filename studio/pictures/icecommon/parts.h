#pragma once

// The enemies of the Ice world, painted in these parts.

#include "Ice.h"
#include "sheet_icecommon.h"

void paintFliers(SpriteSheet& sheet);   // ship, screw, sword and the lantern with three throats
void paintGuns(SpriteSheet& sheet);     // the two-armed gun and the cannon on the rock
void paintSwimmers(SpriteSheet& sheet); // eel and seahorse
void paintFishes(SpriteSheet& sheet);   // six kinds of them
void paintHazards(SpriteSheet& sheet);  // spike and torrent
