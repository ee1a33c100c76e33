/*
 * Gathers the piece lists of the sheets into one table that can be walked at compile time or at
 * run time. Each sheet header brings a namespace with a list called all, and a row joins that list
 * to a name. Nothing is copied: the rows only point to the lists in the headers. A new sheet needs
 * both its include and its row here, as nothing adds it by itself.
 */
#pragma once

// Every sprite sheet by its file's name, for what walks them all: the contact sheet and the test.

#include "Sheet.h"
#include "sheet_black.h"
#include "sheet_fire_a.h"
#include "sheet_fire_bc2d2_enemies.h"
#include "sheet_fire_c1.h"
#include "sheet_fire_d1.h"
#include "sheet_fire_e.h"
#include "sheet_firecave_tiles.h"
#include "sheet_firecommon.h"
#include "sheet_ice_a.h"
#include "sheet_ice_b1c1.h"
#include "sheet_ice_b2.h"
#include "sheet_ice_c2.h"
#include "sheet_ice_d.h"
#include "sheet_icebosses.h"
#include "sheet_icecommon.h"
#include "sheet_main.h"
#include "sheet_manual.h"
#include "sheet_metropolis_abc.h"
#include "sheet_metropolis_d.h"
#include "sheet_metropolis_train.h"
#include "sheet_metropolisenemies.h"
#include "sheet_metropolisenemies2.h"
#include "sheet_opening.h"
#include "sheet_options.h"
#include "sheet_planet_ab.h"
#include "sheet_planet_c.h"
#include "sheet_planet_d.h"
#include "sheet_planet_e.h"
#include "sheet_planet_f.h"
#include "sheet_planetenemies.h"
#include "sheet_planetenemies2.h"
#include "sheet_possible.h"
#include "sheet_prestage.h"
#include "sheet_quillmere.h"
#include "sheet_space.h"
#include "sheet_thecore.h"
#include "sheet_themaster.h"
#include "sheet_wasteland_a.h"
#include "sheet_wasteland_bc1.h"
#include "sheet_wasteland_c2.h"
#include "sheet_wasteland_d.h"
#include "sheet_wastelandenemies.h"
#include "sheet_wastelandenemies2.h"
#include "sheet_water_a.h"
#include "sheet_water_b1b2.h"
#include "sheet_water_c.h"
#include "sheet_water_d.h"
#include "sheet_waterenemies.h"

#include <span>

namespace sheets {

// Owns neither the name nor the pieces. Both members are views, so what they refer to must live as
// long as the table, which string literals do and lists at namespace scope do too.
struct NamedSheet {
    std::string_view name;
    std::span<const Piece> pieces;
};

// Being inline, the table is one and the same object in every source file that includes it, and
// its length follows from the rows. The names are unique but the lists are not: the three manual
// rows share manual::all, so a walk over the table meets those pieces three times, each time under
// another sheet name.
inline constexpr NamedSheet everySheet[] = {
    {"black", black::all},
    {"fire_a", fire_a::all},
    {"fire_bc2d2_enemies", fire_bc2d2_enemies::all},
    {"fire_c1", fire_c1::all},
    {"fire_d1", fire_d1::all},
    {"fire_e", fire_e::all},
    {"firecave_tiles", firecave_tiles::all},
    {"firecommon", firecommon::all},
    {"ice_a", ice_a::all},
    {"ice_b1c1", ice_b1c1::all},
    {"ice_b2", ice_b2::all},
    {"ice_c2", ice_c2::all},
    {"ice_d", ice_d::all},
    {"icebosses", icebosses::all},
    {"icecommon", icecommon::all},
    {"main", main::all},
    {"manual_forge", manual::all},
    {"manual_mojo", manual::all},
    {"manual_ouya", manual::all},
    {"metropolis_abc", metropolis_abc::all},
    {"metropolis_d", metropolis_d::all},
    {"metropolis_train", metropolis_train::all},
    {"metropolisenemies", metropolisenemies::all},
    {"metropolisenemies2", metropolisenemies2::all},
    {"opening", opening::all},
    {"options", options::all},
    {"planet_ab", planet_ab::all},
    {"planet_c", planet_c::all},
    {"planet_d", planet_d::all},
    {"planet_e", planet_e::all},
    {"planet_f", planet_f::all},
    {"planetenemies", planetenemies::all},
    {"planetenemies2", planetenemies2::all},
    {"possible", possible::all},
    {"prestage", prestage::all},
    {"quillmere", quillmere::all},
    {"space", space::all},
    {"thecore", thecore::all},
    {"themaster", themaster::all},
    {"wasteland_a", wasteland_a::all},
    {"wasteland_bc1", wasteland_bc1::all},
    {"wasteland_c2", wasteland_c2::all},
    {"wasteland_d", wasteland_d::all},
    {"wastelandenemies", wastelandenemies::all},
    {"wastelandenemies2", wastelandenemies2::all},
    {"water_a", water_a::all},
    {"water_b1b2", water_b1b2::all},
    {"water_c", water_c::all},
    {"water_d", water_d::all},
    {"waterenemies", waterenemies::all},
};

}
