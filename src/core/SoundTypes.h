#pragma once

// The name of every sound effect and music track. An effect is named like its file: `firebirdshot` is
// "firebirdshot.wav".

// All effects, in the order of their numbers: X makes of each name what is wanted.
#define SHARED_SOUNDS(X)                                                                                               \
    X(sonicboom), X(pickitem), X(glasscrack), X(glassbreak), X(hiteffective), X(hitineffective), X(explosion1),        \
        X(explosion2), X(menuarrow), X(menuselect), X(menuconfirm), X(powerup), X(oneup), X(shot1l1), X(shot1l2),      \
        X(shot1l3), X(shot2l1), X(shot2l2), X(shot2l3), X(shot3l1), X(shot3l2), X(shot3l3), X(shot4l1), X(shot4l2),    \
        X(shot4l3), X(shipdie), X(shipdieheat), X(shipdiecold), X(shipslide), X(shipboost), X(shipweapon),             \
        X(ufolarge), X(ufosmall), X(invadersstep), X(galaxianstep), X(galaxianattack), X(galaxiankamikaze),            \
        X(yarsprepare), X(yarsattack)
#define FIRE_SOUNDS(X)                                                                                                 \
    X(firebirdshot), X(fireshipshot), X(firefragblow), X(firekamiattack), X(fireringclaser), X(firerotshpshot),        \
        X(firerotshshot), X(firedrill), X(firegeyseron), X(firepillaron), X(fireperfperfurat), X(firewave),            \
        X(fireminishot), X(fireminiflame), X(firebossclosein), X(firebossshot), X(firebossflame), X(firebosscoreshot), \
        X(firebossopen), X(firebossclose)
#define ICE_SOUNDS(X)                                                                                                  \
    X(ice3wayshot), X(iceartgunslaser), X(icecryocannonshot), X(iceeeldischarge), X(icescrewshot), X(iceshipshot),     \
        X(icespikeswoosh), X(iceswordsplit), X(icetorrent), X(iceseahorseshot), X(icestaticspike), X(iceminilight),    \
        X(iceminisshot), X(icemini5wshot), X(icedestminielec), X(icebosslaser), X(icebosspincersatt),                  \
        X(icebosspincersclash), X(icebosspongccreate), X(icebosspongc), X(icebosspongbhit), X(icebosselec)
#define WATER_SOUNDS(X)                                                                                                \
    X(watertsunami), X(waterbshipsplash), X(waterbshipboost), X(waterbshipthruster), X(waterbshipblaster),             \
        X(waterbshiplaser), X(waterbshiptunnelcover), X(waterbackbombershot), X(waterdflyegglay),                      \
        X(waterdflyegghatch), X(watermeiosisdiv), X(waterjetskishot), X(waterjetskirush), X(waterhuntershot),          \
        X(watershipshot), X(waterwaspshot), X(watergeyserprep), X(watergeyserjet), X(waterminispark),                  \
        X(waterbossrush), X(waterbossmultidirshot), X(waterbosssershotc), X(waterbosssershotr), X(waterbosselecblc),   \
        X(waterbosselecblr), X(waterbossdive), X(waterbosselecwater), X(waterbosslight), X(waterbosssplit),            \
        X(waterbossunsplit)
#define WASTELAND_SOUNDS(X)                                                                                            \
    X(wastethunder), X(wastebeamsphere), X(wastetankblast), X(wastebrkmissblow), X(wasteconvlaserblast),               \
        X(wasteconvlasershot), X(wasteheatmissblow), X(wastehorseshot), X(wastenukemissblow), X(wasterotsawshot),      \
        X(wasteshipphaze), X(wasteshipshot), X(wastemini1zoomshot), X(wastemini1shot), X(wastemini1charge),            \
        X(wastemini1rush), X(wastemini2appear), X(wastemini2screech), X(wastemini2sblast), X(wastemini2multsh),        \
        X(wastemini2ant), X(wastemini2blow), X(wastebosscling), X(wastebossclings), X(wastebossspark),                 \
        X(wastebossslash), X(wastebossmorph), X(wastebossboomer)
#define METROPOLIS_SOUNDS(X)                                                                                           \
    X(metthunder), X(mettraindoor), X(mettrainmorph), X(mettrainactsaber), X(metpowerpexp), X(metalienheadshot),       \
        X(metblastkickbl), X(metcarhorn1), X(metcarhorn2), X(metchandgoch), X(metchandgogo), X(methpillarpass),        \
        X(metshipshot), X(metpropcanon), X(metpropcanshot), X(metproxminesdropmine), X(metproxminesmineact),           \
        X(metproxminesmineexp), X(metrailbeamblast), X(metrotcannonshot), X(metdroneshot), X(metminibackshot),         \
        X(metminifrontshot), X(metminiseekshot), X(metbosswalk), X(metbosschshotc), X(metbosschshotr),                 \
        X(metbossgunshot), X(metbosshashiatt), X(metbossswslash), X(metbossskyslash), X(metbossciv1), X(metbossciv2),  \
        X(metbossheadshot), X(metbossdropweapon), X(metbosslosearm), X(metbosspickskysc), X(metbossdie)
#define PLANET_SOUNDS(X)                                                                                               \
    X(planetlight_a), X(planetlight_b), X(planetwind), X(planetprockscoll), X(planetpgroupgrow), X(planetpgroupsplit), \
        X(planetelecboltst), X(planetelecsphshot), X(planetlightboltapp), X(planetlightboltspl), X(planetsparrowdis),  \
        X(planetlightgeysershot), X(planetlightgeyserjet), X(planetspthrowlaunch), X(planetshootthecore),              \
        X(planetbossshieldoff), X(planetbossfireball), X(planetbossmultshot), X(planetbossbeamc), X(planetbossbeamr),  \
        X(planetbossdropmine), X(planetbossvertshot), X(planetbossexp)
#define LAST_BATTLE_SOUNDS(X)                                                                                          \
    X(masterspeak), X(masterlifebar), X(masterhadouken), X(masterhadvoice), X(masterfingershot), X(mastervacuum),      \
        X(mastervacuumshot), X(mastervacuumthrow), X(masterplanetthrow), X(masterpalmshot), X(mastercreategrid),       \
        X(mastergridappears), X(mastergridflip), X(mastergridpull), X(mastergridrelease), X(mastersphereapp),          \
        X(masterblackhole), X(masterdefeat), X(masterdefeatvoice)
#define SOUNDS(X)                                                                                                      \
    SHARED_SOUNDS(X), FIRE_SOUNDS(X), ICE_SOUNDS(X), WATER_SOUNDS(X), WASTELAND_SOUNDS(X), METROPOLIS_SOUNDS(X),       \
        PLANET_SOUNDS(X), LAST_BATTLE_SOUNDS(X)

#define NAME(sound) sound
enum class soundfxtypes { none = -1, SOUNDS(NAME) };
#undef NAME
inline constexpr int numberOfSounds = static_cast<int>(soundfxtypes::masterdefeatvoice) + 1;

enum class bgmtypes {
    none = -1,
    opening,
    title,
    stageselect,
    firestage,
    icestageintro, // leads into the next
    icestage,
    waterstage,
    wastelandstage,
    metropolisstage,
    planetstage,
    bosstheme,
    stageend,
    themasterintro, // leads into the next
    themaster,
    gameover,
    initials,
    continuation, // while the player may continue
    ending,
};
inline constexpr int numberOfTracks = 18;
