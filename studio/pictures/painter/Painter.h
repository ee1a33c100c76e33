#pragma once

// Everything a sheet is painted with. In the order in which you will want it:
//   SpriteSheet.h  named rectangles of a sheet: paint, paintEach, cut
//   Model.h        solid things with materials, posed and lit: draw(canvas, model, {.pose = ...})
//   Shape.h        the solid shapes themselves
//   Colors.h       colour ramps (ramps::steel, ramps::fire ...)
//   Effects.h      explosions, flames, glows, lightning, sparks, smoke
//   Scenery.h      skies, clouds, mountains, seas that tile in x; space and metal walls
//   Rock.h         caves and cliffs with a given outline
//   Peaks.h        mountains drawn peak by peak
//   Globe.h        planets and moons (models/Worlds.h has the six worlds ready)
//   Letters.h      words, small and crisp or large in metal
//   TileMap.h      large pictures cut into tile maps
//   Canvas.h       pixels, lines, discs, outlines, halos, mirrored and cut pictures
//   Noise.h        chance and patterns
// Ramps of your own may have any name, sky and steel too: the painter's words for them stand in namespace painter and
// are found through the canvas or ramp that they are given. Where your word hides one, say painter::sky(canvas, sky).
// What several sheets show stands ready in models/: the player's ship, the six worlds, items, buttons, cities, dunes.

#include "Effects.h"
#include "Globe.h"
#include "Letters.h"
#include "Model.h"
#include "Noise.h"
#include "Peaks.h"
#include "Rock.h"
#include "Scenery.h"
#include "SpriteSheet.h"
#include "TileMap.h"

// Every sheet's source defines this one; the program that is built from it paints into the folder it is given.
void paintInto(const std::string& folder);
