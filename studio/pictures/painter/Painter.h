#pragma once

// Everything a sheet is painted with. In the order in which you will want it:
//   SpriteSheet.h  named rectangles of a sheet: paint, paintEach, cut
//   Model.h        solid things with materials, posed and lit. `draw` draws a model as it is; `place` lays it into
//                  a scene with a dark rim; `part` does so with a limb that the game turns. Materials: smooth,
//                  polished, dull, glowing, plated, riveted, fluted, enamel, stone
//   Shape.h        the solid shapes themselves: sphere, box, plate, limb, lathe, shard (a crystal) ...
//   Vector.h       poses: moved, turned, sized, `onBone` for parts that hang on each other
//   Shots.h        the one language of shots: shots::player, enemyShot, enemyBeam
//   Colors.h       colour ramps (ramps::steel, ramps::fire ...)
//   Effects.h      explosion, flame, ablaze, glow, lightning, sparks, puff of smoke, shatter ...
//   Scenery.h      what tiles in x: sky, cloudBank, mountains, dunes, sea; also clouds, stars and plating
//   Heap.h         clouds, puff by puff
//   Peaks.h        mountains drawn peak by peak
//   Skyline.h      a city at night that tiles in x
//   Plants.h       leaf, frond, clump (a bush, a tree's crown), palm
//   Rock.h         caves and cliffs with a given outline
//   Globe.h        planets and moons (models/Worlds.h has the six worlds ready)
//   Letters.h      words, small and crisp or large in metal
//   TileMap.h      large pictures cut into tile maps
//   Canvas.h       pixels, lines, discs, outlines, halos, mirrored and cut pictures; `lay` puts one picture over
//                  another as the game does: turned, mirrored, stretched, tinted
//   Noise.h        chance and patterns
// Ramps of your own may have any name, sky and steel too: the painter's words for them stand in namespace painter and
// are found through the canvas or ramp that they are given. Where your word hides one, say painter::sky(canvas, sky).
// What several sheets show stands ready in models/: the player's ship, the six worlds, items, buttons, cities, dunes.

#include "Effects.h"
#include "Globe.h"
#include "Heap.h"
#include "Letters.h"
#include "Model.h"
#include "Noise.h"
#include "Peaks.h"
#include "Plants.h"
#include "Rock.h"
#include "Scenery.h"
#include "Shots.h"
#include "Skyline.h"
#include "SpriteSheet.h"
#include "TileMap.h"

// Every sheet's source defines this one; the program that is built from it paints into the folder it is given.
void paintInto(const std::string& folder);
