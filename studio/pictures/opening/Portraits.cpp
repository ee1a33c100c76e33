#include "Portraits.h"

namespace {
const Ramp fairSkin{0x5c2034, 0x9c4448, 0xd0806c, 0xeea888, 0xfccca4, 0xffe6c6, 0xfff6e4};
const Ramp copper{0x34101c, 0x6c1c1c, 0xa83a18, 0xd8601c, 0xf48c30, 0xffbc5c, 0xffe8a4};
const Ramp eyeWhite{0x6c5878, 0xa898b4, 0xdcd4e4, 0xf8f4f8, 0xffffff};
const Ramp lips{0x4c1020, 0x8c2434, 0xc03c48, 0xe06058, 0xf89484, 0xffc4b0};
const Ramp darkSkin{0x28142c, 0x4c2834, 0x7c443c, 0xa46448, 0xc8885c, 0xe8b080, 0xfcdcb0};
const Ramp silver{0x2c2c48, 0x5c6080, 0x8c94ac, 0xb8c0d0, 0xdce2ea, 0xf6f8fa, 0xffffff};
const Ramp brownIris{0x200c10, 0x4c2418, 0x84481c, 0xc07c34, 0xf0b860};
const Ramp navy{0x0a0c28, 0x141c50, 0x1c3880, 0x2c5cb4, 0x5090e0, 0x98d0ff};
const Ramp greenIris{0x083024, 0x0c5c44, 0x189068, 0x48c890, 0xa4f4c0};
const Ramp uniform{0x081830, 0x0c3450, 0x125c6c, 0x1f8c88, 0x48bca0, 0x92e4bc};

// An eye; it looks at the player unless told otherwise. `out` is the side its outer corner lies on: -1 left, 1 right.
struct Eye {
    Vec2 at;
    float out, width, height;
    const Ramp* iris;
    Rgb lash;
    float lashes = 1; // how long
    float lid = 0;    // how far it has come down
    Vec2 gaze{0, 0};  // where it looks: right and down
};

void drawEye(Sketch& sketch, const Eye& eye) {
    float w = eye.width * eye.out, h = eye.height, up = 1 - eye.lid;
    auto at = [&](float x, float y) { return eye.at + Vec2{x * w, y * h}; };
    Vec2 inner = at(-1, 0.4f), outer = at(1, -0.05f);
    Points white{inner, inner, at(-0.62f, -0.5f * up), at(-0.05f, -up), at(0.6f, -0.72f * up),
                 outer, outer, at(0.6f, 0.7f),         at(0, 0.95f),    at(-0.6f, 0.8f)};
    sketch.fill(white, {.ramp = &eyeWhite,
                        .light = 0.8f,
                        .dither = 0.3f,
                        .patches = {{{at(-1.2f, -1.6f), at(1.2f, -1.6f), at(1.2f, -0.5f * up), at(0, -0.65f * up),
                                      at(-1.2f, -0.3f * up)},
                                     -0.45f,
                                     1.5f}}});
    Vec2 middle = eye.at + eye.gaze + Vec2{0, -h * 0.1f};
    float r = h * 0.94f;
    sketch.fill(oval(middle, r * 0.86f, r),
                {.ramp = eye.iris,
                 .light = 0.62f,
                 .dither = 0.4f,
                 .ink = 1,
                 .patches = {{oval(middle + Vec2{0, -r * 0.9f}, r * 1.3f, r * 0.8f), -0.5f, 1.5f},
                             {oval(middle + Vec2{0, r * 0.62f}, r * 0.55f, r * 0.4f), 0.4f, 1}}},
                white);
    sketch.fill(oval(middle, r * 0.4f, r * 0.48f), {.ramp = eye.iris, .light = 0, .dither = 0}, white);
    sketch.fill(oval(middle + Vec2{-r * 0.38f, -r * 0.42f}, r * 0.3f, r * 0.32f),
                {.ramp = &eyeWhite, .light = 1, .dither = 0});
    sketch.fill(oval(middle + Vec2{r * 0.4f, r * 0.42f}, r * 0.15f, r * 0.15f),
                {.ramp = &eyeWhite, .light = 1, .dither = 0});
    sketch.line({at(-1.04f, 0.42f), at(-0.62f, -0.56f * up), at(-0.05f, -1.06f * up), at(0.62f, -0.78f * up),
                 at(1 + eye.lashes * 0.2f, -0.2f * eye.lashes)},
                2.4f + eye.lashes, eye.lash, 0.3f, 0.5f);
    sketch.line({at(1.02f, 0), at(0.6f, 0.76f), at(0, 1)}, 1.3f, eye.lash, 0.8f, 0.1f, 0.7f);
}

void drawCap(Sketch& sketch) {
    sketch.fill(
        {{146, 52}, {127, 42}, {126, 26}, {152, 11}, {200, 3}, {250, 7}, {280, 20}, {284, 37}, {260, 52}, {204, 57}},
        {.ramp = &ramps::hull,
         .light = 0.667f,
         .round = 20,
         .dither = 0.3f,
         .ink = 1,
         .patches = {
             {{{120, 39}, {160, 45}, {204, 49}, {250, 45}, {292, 35}, {260, 61}, {204, 65}, {140, 61}}, -0.167f, 2},
             {{{126, 35}, {150, 25}, {176, 49}, {140, 55}}, -0.12f, 3},
             {{{290, 15}, {262, 17}, {244, 49}, {280, 55}}, -0.16f, 3}}});
    sketch.line({{130, 28}, {160, 20}, {204, 16}, {250, 19}, {280, 27}}, 1.4f, 0x9aa8cc, 0.6f, 0.6f);
    sketch.fill({{144, 47},
                 {144, 47},
                 {172, 52},
                 {204, 54},
                 {236, 52},
                 {262, 47},
                 {262, 47},
                 {259, 71},
                 {259, 71},
                 {204, 79},
                 {146, 71},
                 {146, 71}},
                {.ramp = &navy, .light = 0.42f, .round = 10, .dither = 0.3f, .ink = 1});
    sketch.line({{145, 49}, {172, 54}, {204, 56}, {236, 54}, {261, 49}}, 3, 0xf7c640, 0.9f, 0.9f);
    sketch.fill({{143, 69},
                 {143, 69},
                 {172, 74},
                 {204, 76},
                 {234, 74},
                 {262, 69},
                 {262, 69},
                 {257, 83},
                 {232, 91},
                 {204, 93},
                 {174, 91},
                 {149, 83}},
                {.ramp = &ramps::iron,
                 .light = 0.26f,
                 .round = 8,
                 .dither = 0.3f,
                 .ink = 1,
                 .patches = {{{{160, 77}, {184, 81}, {188, 87}, {166, 84}}, 0.4f, 2}}});
    sketch.line({{144, 70}, {172, 75}, {204, 77}, {234, 75}, {261, 70}}, 3, 0xf7c640, 0.9f, 0.9f);
    for (int i = 0; i < 6; ++i) { // six worlds, one star
        float angle = radians(static_cast<float>(i) * 60 + 30);
        Vec2 ray{std::cos(angle), std::sin(angle)};
        sketch.line({Vec2{204, 62} - ray * 5, Vec2{204, 62} + ray * 12}, 5, i > 2 ? 0xffe988 : 0xf7c640, 0.9f, 0.05f);
    }
}

// Thin on top, and what is left flies in the wind.
void drawBareHead(Sketch& sketch) {
    sketch.fill({{152, 96}, {152, 66}, {168, 42}, {204, 32}, {238, 42}, {253, 66}, {254, 96}, {204, 104}},
                {.ramp = &darkSkin, .light = 0.56f, .round = 22, .dither = 0.4f, .ink = 1});
    for (int i = 0; i < 8; ++i) {
        float x = 154 + static_cast<float>(i) * 13, up = 62 - std::sin(static_cast<float>(i + 1) / 9 * pi) * 28;
        sketch.lock({{{x + 8, up + 6}, {x - 14, up - 12}, {x - 44, up - 10 - static_cast<float>(i % 3) * 8}},
                     13,
                     0.7f,
                     0.3f,
                     0.6f},
                    silver);
    }
}
}

void captainHead(Sketch& sketch, Vec2 gaze, bool capOn) {
    const float lid = capOn ? 0.24f : -0.36f, lift = capOn ? 0 : 9, drop = capOn ? 0 : 16; // how he cries for his cap
    // Face
    sketch.fill({{152, 104}, {143, 100}, {140, 113}, {146, 130}, {156, 134}},
                {.ramp = &darkSkin, .light = 0.45f, .round = 5, .ink = 1});
    sketch.fill({{251, 104}, {258, 102}, {260, 114}, {255, 130}, {246, 134}},
                {.ramp = &darkSkin, .light = 0.30f, .round = 5, .ink = 1});
    Points face{{156, 78},  {150, 104}, {152, 138}, {160, 166}, {178, 190}, {206, 198},
                {230, 188}, {246, 164}, {252, 136}, {253, 104}, {248, 78},  {204, 70}};
    sketch.fill(face, {.ramp = &darkSkin,
                       .light = 0.54f,
                       .round = 22,
                       .dither = 0.4f,
                       .ink = 1,
                       .patches = {{{{146, 60}, {148, 97}, {176, 101}, {206, 103}, {234, 101}, {256, 96}, {254, 60}},
                                    -0.2f,
                                    2}, // under the peak
                                   {{{238, 96}, {240, 126}, {228, 156}, {252, 166}, {262, 96}}, -0.12f, 3},
                                   {{{194, 100}, {199, 108}, {197, 122}, {186, 106}}, -0.1f, 2},
                                   {{{212, 100}, {210, 112}, {214, 130}, {218, 118}, {226, 104}}, -0.16f, 2},
                                   {oval({171, 131}, 11, 5, 20), 0.12f, 3},
                                   {oval({236, 131}, 8, 4, -20), 0.1f, 3}}});
    if (!capOn)
        drawBareHead(sketch);
    drawEye(sketch, {{180, 114}, -1, 13.5f, 7.4f, &brownIris, 0x2c1018, 0, lid, gaze});
    drawEye(sketch, {{228, 114}, 1, 12.5f, 7.4f, &brownIris, 0x2c1018, 0, lid, gaze});
    for (float side : {-1.0f, 1.0f}) { // he has laughed a lot
        Vec2 eye{204 + side * 24, 114};
        sketch.line({eye + Vec2{-12, -4}, eye + Vec2{0, -9}, eye + Vec2{12, -4}}, 1.4f, 0x7c443c);
        sketch.line({eye + Vec2{-11, 9}, eye + Vec2{0, 12}, eye + Vec2{10, 9}}, 1.4f, 0x7c443c);
        sketch.line({eye + Vec2{side * 17, 1}, eye + Vec2{side * 22, -2}}, 1.2f, 0x7c443c, 0.9f, 0.3f);
        sketch.line({eye + Vec2{side * 17, 4}, eye + Vec2{side * 22, 5}}, 1.2f, 0x7c443c, 0.9f, 0.3f);
    }
    // Nose
    sketch.fill({{207, 112}, {212, 128}, {221, 139}, {217, 147}, {206, 148}, {206, 130}},
                {.ramp = &darkSkin, .light = 0.32f, .dither = 0.3f});
    sketch.fill({{201, 112}, {198, 128}, {196, 138}, {204, 146}, {211, 138}, {208, 126}, {206, 112}},
                {.ramp = &darkSkin, .light = 0.64f, .round = 4, .dither = 0.3f});
    sketch.line({{195, 134}, {190, 141}, {194, 147}}, 1.8f, 0x7c443c, 0.3f, 0.6f);
    sketch.line({{194, 146}, {199, 145}, {205, 149}, {212, 146}, {218, 147}}, 2.4f, 0x4c2834, 0.6f, 0.6f);
    // Beard
    sketch.fill({{148, 80},  {146, 104}, {145, 140}, {151, 170}, {165, 193}, {186, 207}, {206, 210}, {228, 206},
                 {245, 190}, {254, 166}, {258, 138}, {257, 104}, {255, 80},  {248, 82},  {250, 104}, {247, 126},
                 {241, 146}, {228, 154}, {206, 150}, {182, 154}, {164, 147}, {157, 126}, {154, 104}, {158, 82}},
                {.ramp = &silver, .light = 0.5f, .round = 16, .dither = 0.4f, .ink = 1});
    const Lock beard[] = {
        {{{150, 112}, {151, 140}, {157, 168}, {170, 192}}, 12, 0.2f, 0.5f, 0.56f},
        {{{254, 112}, {252, 140}, {246, 168}, {234, 191}}, 12, 0.2f, 0.5f, 0.46f},
        {{{160, 144}, {162, 166}, {172, 186}, {188, 206}}, 18, 0.2f, 0.4f, 0.6f},
        {{{244, 144}, {243, 166}, {234, 186}, {219, 206}}, 18, 0.2f, 0.4f, 0.5f},
        {{{172, 152}, {173, 174}, {183, 196}, {197, 212}}, 18, 0.2f, 0.4f, 0.62f},
        {{{234, 152}, {234, 174}, {225, 196}, {212, 212}}, 18, 0.2f, 0.4f, 0.54f},
        {{{186, 160}, {186, 182}, {194, 202}, {204, 215}}, 17, 0.2f, 0.45f, 0.62f},
        {{{222, 160}, {221, 182}, {214, 200}, {207, 213}}, 17, 0.2f, 0.45f, 0.56f},
        {{{203, 168}, {201, 188}, {207, 217}}, 15, 0.3f, 0.45f, 0.62f},
    };
    for (const Lock& lock : beard)
        sketch.lock(lock, silver);
    // Mouth
    Points mouth{{190, 160}, {190, 160},        {205, 157},        {220, 159},
                 {220, 159}, {216, 167 + drop}, {206, 169 + drop}, {195, 167 + drop}};
    sketch.fill(mouth, {.ramp = &lips, .light = 0.05f, .dither = 0});
    sketch.fill({{192, 154}, {220, 154}, {218, 161}, {206, 162}, {194, 161}},
                {.ramp = &eyeWhite, .light = 0.7f, .dither = 0}, mouth);
    sketch.line({{194, 167 + drop}, {206, 171 + drop}, {217, 166.5f + drop}}, 3.6f, 0xa85c50, 0.3f, 0.3f);
    for (const Lock& lock : {Lock{{{209, 151}, {192, 151}, {176, 158}, {163, 173}}, 15, 0.7f, 0.3f, 0.7f},
                             Lock{{{205, 151}, {222, 151}, {236, 157}, {248, 171}}, 15, 0.7f, 0.3f, 0.6f}})
        sketch.lock(lock, silver);
    // Brows, one of them in doubt
    sketch.lock({{{196, 101 - lift}, {184, 97 - lift}, {172, 98 - lift}, {161, 107}}, 8, 0.7f, 0.3f, 0.7f}, silver);
    sketch.lock({{{213, 99 - lift}, {226, 92 - lift}, {238, 94 - lift}, {247, 104}}, 8, 0.7f, 0.3f, 0.6f}, silver);
    if (capOn)
        drawCap(sketch);
}

void captainPortrait(Canvas& canvas) {
    Sketch sketch(canvas);
    // Coat, scarf and collar
    sketch.fill(
        {{56, 266}, {62, 238}, {96, 217}, {160, 204}, {206, 236}, {250, 204}, {310, 217}, {346, 238}, {352, 266}},
        {.ramp = &navy, .light = 0.42f, .round = 18, .dither = 0.3f, .ink = 1});
    for (float side : {-1.0f, 1.0f}) { // epaulettes
        auto at = [&](float x, float y) { return Vec2{204 + side * x, y}; };
        for (int i = 0; i < 9; ++i) {
            float x = 92 + static_cast<float>(i) * 6.6f, y = 226 + static_cast<float>(i) * 2.2f;
            sketch.line({at(x, y), at(x + 2, y + 14), at(x + 3, y + 40)}, 6, i % 2 ? 0xd8942a : 0xa05c20, 0.9f, 0.9f);
            sketch.line({at(x - 1, y), at(x + 1, y + 14), at(x + 2, y + 40)}, 2, i % 2 ? 0xffe988 : 0xf7c640, 0.9f,
                        0.9f);
        }
        sketch.fill({at(84, 214), at(84, 214), at(108, 215), at(134, 226), at(150, 242), at(144, 249), at(118, 236),
                     at(86, 229), at(86, 229)},
                    {.ramp = &ramps::gold, .light = 0.62f, .round = 8, .dither = 0.3f, .ink = 1});
    }
    sketch.fill({{160, 188}, {160, 188}, {248, 188}, {248, 188}, {240, 222}, {168, 222}},
                {.ramp = &navy, .light = 0.1f, .dither = 0}); // the collar's inside
    sketch.fill({{170, 196}, {168, 222}, {204, 256}, {242, 222}, {240, 196}},
                {.ramp = &ramps::orange,
                 .light = 0.5f,
                 .round = 8,
                 .dither = 0.3f,
                 .patches = {{{{164, 190}, {176, 216}, {206, 226}, {236, 216}, {246, 190}}, -0.3f, 3}}});
    sketch.fill({{160, 188}, {160, 188}, {146, 208}, {158, 228}, {200, 260}, {200, 260}, {198, 244}, {174, 218}},
                {.ramp = &navy, .light = 0.6f, .round = 6, .dither = 0.3f, .ink = 1});
    sketch.fill({{248, 188}, {248, 188}, {264, 208}, {252, 228}, {208, 260}, {208, 260}, {210, 244}, {234, 218}},
                {.ramp = &navy, .light = 0.42f, .round = 6, .dither = 0.3f, .ink = 1});
    sketch.line({{161, 190}, {175, 218}, {199, 248}}, 2.6f, 0xf7c640, 0.9f, 0.9f);
    sketch.line({{247, 190}, {233, 218}, {209, 248}}, 2.6f, 0xd8942a, 0.9f, 0.9f);
    captainHead(sketch);
}

void operatressNeck(Sketch& sketch) {
    // Hair behind the neck
    sketch.fill({{200, 20},
                 {160, 30},
                 {142, 66},
                 {138, 110},
                 {144, 156},
                 {162, 184},
                 {200, 188},
                 {240, 186},
                 {258, 160},
                 {264, 110},
                 {258, 60},
                 {236, 28}},
                {.ramp = &copper, .light = 0.14f, .round = 14});
    for (const Lock& lock : {Lock{{{180, 30}, {138, 70}, {130, 116}, {136, 158}, {124, 186}}, 26, 0.6f, 0.3f, 0.3f},
                             Lock{{{180, 40}, {146, 90}, {142, 140}, {150, 176}, {142, 198}}, 24, 0.6f, 0.3f, 0.26f},
                             Lock{{{226, 30}, {264, 70}, {272, 116}, {265, 158}, {279, 184}}, 26, 0.6f, 0.3f, 0.28f},
                             Lock{{{226, 40}, {256, 90}, {260, 140}, {250, 176}, {260, 197}}, 24, 0.6f, 0.3f, 0.24f}})
        sketch.lock(lock, copper);
    sketch.fill({{183, 150}, {181, 186}, {172, 206}, {200, 244}, {235, 206}, {225, 186}, {226, 150}},
                {.ramp = &fairSkin,
                 .light = 0.667f,
                 .dither = 0.3f,
                 .patches = {{{{176, 150}, {178, 184}, {204, 198}, {234, 182}, {232, 140}}, -0.32f, 2}}});
}

void operatressHead(Sketch& sketch, Vec2 gaze) {
    // Face
    Points face{{156, 66},  {152, 98},  {155, 124}, {163, 147}, {177, 166}, {189, 176}, {205, 176},
                {222, 166}, {239, 148}, {247, 124}, {249, 98},  {246, 62},  {222, 40},  {180, 40}};
    sketch.fill(face,
                {.ramp = &fairSkin,
                 .light = 0.68f,
                 .round = 24,
                 .dither = 0.4f,
                 .ink = 1,
                 .patches = {{{{146, 40},
                               {146, 130},
                               {156, 128},
                               {159, 104},
                               {168, 97},
                               {182, 98},
                               {200, 90},
                               {212, 70},
                               {232, 94},
                               {244, 112},
                               {246, 140},
                               {254, 140},
                               {252, 40}},
                              -0.167f,
                              2}, // under the fringe
                             {{{240, 90}, {238, 130}, {222, 160}, {230, 170}, {256, 140}, {256, 90}}, -0.08f, 3}}});
    sketch.wash(oval({168, 138}, 9, 5), 0xf07868, 0.35f, 5, face);
    sketch.wash(oval({230, 138}, 11, 5), 0xf07868, 0.35f, 5, face);
    drawEye(sketch, {{176, 117}, -1, 14, 11.5f, &greenIris, 0x4c1420, 1, 0, gaze});
    drawEye(sketch, {{221, 117}, 1, 16.5f, 11.5f, &greenIris, 0x4c1420, 1, 0, gaze});
    sketch.line({{163, 103}, {174, 99}, {187, 102}}, 1.2f, 0xd0806c); // lids
    sketch.line({{208, 102}, {222, 99}, {237, 104}}, 1.2f, 0xd0806c);
    sketch.line({{160, 97}, {171, 89}, {188, 86}}, 4, 0xa83a18, 0.1f, 0.7f); // brows
    sketch.line({{207, 86}, {225, 87}, {240, 97}}, 4, 0xa83a18, 0.7f, 0.1f);
    // Nose
    sketch.fill({{198, 126}, {199, 135}, {203, 141}, {197, 144}, {194, 140}, {196, 132}},
                {.ramp = &fairSkin, .light = 0.54f});
    sketch.line({{190, 142}, {194, 145}, {201, 142}}, 1.6f, 0x9c4448, 0.2f, 0.4f);
    sketch.fill(oval({192.5f, 138}, 1.6f, 2.4f), {.ramp = &fairSkin, .light = 1, .dither = 0});
    // Mouth
    Points mouth{{186, 156}, {186, 156}, {191, 153.5f}, {197, 154.5f}, {202, 153.5f},
                 {208, 156}, {208, 156}, {205, 164},    {197, 167},    {189, 164}};
    sketch.fill(mouth, {.ramp = &lips, .light = 0.05f, .dither = 0});
    sketch.fill({{188, 152}, {206, 152}, {205, 156.5f}, {197, 157.5f}, {189, 156.5f}},
                {.ramp = &eyeWhite, .light = 0.9f, .dither = 0}, mouth);
    sketch.fill(oval({197, 167}, 6, 3), {.ramp = &lips, .light = 0.6f, .dither = 0}, mouth);
    sketch.line({{184, 156.5f}, {190, 153}, {197, 154}, {203, 153}, {210, 156.5f}}, 2.4f, 0xc03c48, 0.2f, 0.2f);
    sketch.line({{188, 164}, {197, 168}, {206, 164}}, 2.8f, 0xe06058, 0.2f, 0.2f);
    sketch.line({{192, 171.5f}, {197, 172}, {202, 171.5f}}, 1.2f, 0xeea888);
    // Hair: a crown, locks that frame the face, a fringe swept from its parting
    sketch.fill({{206, 7},
                 {170, 15},
                 {146, 42},
                 {138, 84},
                 {150, 96},
                 {164, 60},
                 {214, 40},
                 {244, 60},
                 {256, 96},
                 {269, 84},
                 {264, 42},
                 {242, 15}},
                {.ramp = &copper, .light = 0.42f, .round = 18});
    const Lock locks[] = {
        {{{196, 18}, {154, 40}, {138, 90}, {140, 136}, {152, 166}, {174, 182}}, 24, 0.5f, 0.3f, 0.44f},
        {{{226, 18}, {254, 42}, {267, 90}, {264, 136}, {252, 166}, {230, 181}}, 24, 0.5f, 0.3f, 0.38f},
        {{{170, 40}, {150, 80}, {147, 120}, {154, 150}, {167, 164}}, 15, 0.5f, 0.3f, 0.5f},
        {{{244, 40}, {256, 80}, {257, 120}, {249, 150}, {237, 163}}, 14, 0.5f, 0.3f, 0.42f},
        {{{222, 20}, {246, 44}, {256, 80}, {252, 122}}, 24, 0.3f, 0.4f, 0.44f},
        {{{220, 24}, {234, 42}, {246, 70}, {248, 104}}, 18, 0.3f, 0.4f, 0.48f},
        {{{214, 16}, {176, 22}, {152, 56}, {146, 112}}, 28, 0.3f, 0.42f, 0.48f},
        {{{216, 19}, {184, 30}, {162, 60}, {155, 104}}, 26, 0.3f, 0.42f, 0.5f},
        {{{218, 22}, {192, 38}, {176, 66}, {164, 96}}, 24, 0.3f, 0.42f, 0.52f},
        {{{219, 25}, {204, 46}, {192, 72}, {176, 94}}, 22, 0.3f, 0.42f, 0.54f},
        {{{220, 28}, {214, 50}, {206, 72}, {193, 90}}, 17, 0.3f, 0.42f, 0.56f},
        {{{221, 28}, {219, 48}, {214, 66}, {206, 80}}, 8, 0.4f, 0.42f, 0.56f},
    };
    for (const Lock& lock : locks)
        sketch.lock(lock, copper);
    // Headset
    sketch.line({{137, 108}, {136, 60}, {160, 18}, {205, 5}, {248, 18}, {271, 60}, {270, 108}}, 6, 0x434a7c, 0.9f,
                0.9f);
    sketch.line({{136, 108}, {135, 60}, {160, 17}, {205, 4}, {248, 17}, {270, 60}}, 3, 0xc6d2e8, 0.6f, 0.3f);
    sketch.fill(oval({137, 118}, 9, 17, 4), {.ramp = &uniform, .light = 0.55f, .round = 9, .ink = 1});
    sketch.fill(oval({270, 118}, 9, 17, -4), {.ramp = &uniform, .light = 0.5f, .round = 9, .ink = 1});
    sketch.line({{136, 132}, {144, 158}, {174, 169}}, 2.6f, 0x9aa8cc, 0.8f, 0.8f);
    sketch.fill(oval({176, 169}, 6, 4, 8), {.ramp = &ramps::iron, .light = 0.5f, .round = 4, .ink = 1});
}

void operatressPortrait(Canvas& picture) {
    Canvas canvas(picture.width(), picture.height());
    Sketch sketch(canvas);
    sketch.fill({{170, 187}, {170, 187}, {237, 187}, {237, 187}, {236, 220}, {170, 220}},
                {.ramp = &ramps::hull, .light = 0.17f, .dither = 0}); // the collar's inside
    operatressNeck(sketch);
    sketch.fill(
        {{70, 264}, {84, 234}, {122, 214}, {164, 202}, {200, 240}, {240, 202}, {284, 214}, {322, 234}, {336, 264}},
        {.ramp = &uniform,
         .light = 0.6f,
         .round = 18,
         .dither = 0.3f,
         .ink = 1,
         .patches = {{{{134, 216}, {150, 214}, {176, 236}, {190, 264}, {150, 264}, {146, 236}}, -0.2f, 2},
                     {{{270, 216}, {250, 214}, {226, 236}, {212, 264}, {290, 264}, {306, 236}}, -0.2f, 2}}});
    for (float side : {-1.0f, 1.0f}) // seams
        sketch.line({{203 + side * 66, 210}, {203 + side * 74, 230}, {203 + side * 72, 260}}, 2, 0x0c3450, 0.9f, 0.9f);
    // A stand-up collar, open in front
    sketch.fill({{170, 187}, {170, 187}, {158, 206}, {168, 222}, {197, 250}, {197, 250}, {196, 234}, {180, 212}},
                {.ramp = &ramps::hull, .light = 0.8f, .round = 7, .dither = 0.3f, .ink = 1});
    sketch.fill({{237, 187}, {237, 187}, {250, 206}, {240, 222}, {203, 250}, {203, 250}, {206, 234}, {226, 212}},
                {.ramp = &ramps::hull, .light = 0.7f, .round = 7, .dither = 0.3f, .ink = 1});
    operatressHead(sketch);
    // Her screen lights her from below and runs along the side that is turned to it.
    Canvas before = canvas;
    canvas.recolor([&](Rgb color, int x, int y) {
        bool rim = x < 398 && y < 248 && (!before.solid(x + 2, y + 1) || !before.solid(x + 1, y));
        float near = stepped(ramped(150, 270, static_cast<float>(y)), 6, x, y);
        color = mix(color, color * Rgb(0.9f, 0.98f, 1) + Rgb(0, 0.02f, 0.05f), near);
        return rim ? mix(color, 0x70ffe8, 0.2f + static_cast<float>(x) / 700) : color;
    });
    picture.stamp(canvas, 0, 0);
}
