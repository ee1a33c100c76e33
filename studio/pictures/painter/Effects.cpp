/*
 * Paints fire, smoke, light and flying pieces as flat pictures, pixel by pixel. Many shapes here
 * are a small formula for the heat at a point, handed to burn(), which turns that one number into
 * both a ramp colour and an opacity; others paint, lighten or stamp the canvas themselves. An
 * animation is a series of calls with one seed and a changing step or phase. Later calls mostly
 * lie over earlier ones, so their order matters, and inside an effect the parts meant to be on top
 * come last.
 */
#include "Effects.h"

#include "Noise.h"

namespace painter {
namespace {
// Degrees run anticlockwise from the right although canvas rows count down: 90 degrees at distance
// 5 gives (0, -5), which is up.
Vec2 towards(float degrees, float distance) {
    return {std::cos(radians(degrees)) * distance, -std::sin(radians(degrees)) * distance};
}

// Measures to the piece between the two ends, not to the endless line, and leaves in `along` where
// the nearest point lies, from 0 to 1. The 1e-6 keeps the division alive when both ends are the
// same point.
float distanceToLine(Vec2 p, Vec2 from, Vec2 to, float& along) {
    Vec2 axis = to - from, q = p - from;
    along = clamp01((q.x * axis.x + q.y * axis.y) / std::max(axis.x * axis.x + axis.y * axis.y, 1e-6f));
    return (q - axis * along).length();
}
}

void burn(Canvas& canvas, const Ramp& ramp, const std::function<float(float, float)>& heat, float softness) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float value = heat(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f);
            if (value <= 0)
                continue;
            // A few steps of opacity, as a hand would set them.
            float opacity = softness > 0 ? std::ceil(clamp01(value / softness) * 4) / 4 : 1;
            canvas.paint(x, y, ramp.pick(value, x, y, 0.7f), opacity);
        }
}

void explosion(Canvas& canvas, const Blast& blast) {
    // A cluster of balls, each born a little later than the last. A ball glows white, cools from its rim inwards, turns
    // to smoke and is eaten up by holes.
    struct Ball {
        Vec2 at;
        float radius, age;
        int number;
    };
    float t = clamp01(blast.step), radius = blast.radius;
    std::vector<Ball> balls;
    constexpr int count = 14;
    for (int i = 0; i < count; ++i) {
        float late = i == 0 ? 0 : chance(i, 1, blast.seed, 0.02f, 0.3f);
        // Stretched so that late balls also reach age 1 at the end. With `late` 0.3 a ball is born
        // at t = 0.18, and at t = 0.59 its age is 0.41 / 0.82 = 0.5.
        float age = (t - late * 0.6f) / (1 - late * 0.6f);
        if (age < 0)
            continue;
        float angle =
            (static_cast<float>(i) + chance(i, 2, blast.seed) * 0.7f) * 360 / (count - 1) * (i % 2 ? 1 : 1.02f);
        // The square root throws the balls outwards fast and then slows them down. Their size
        // follows the same curve but is full at a third of their age.
        float away = i == 0 ? 0 : radius * chance(i, 3, blast.seed, 0.5f, 0.74f) * (0.45f + 0.55f * std::sqrt(age));
        float size = radius * (i == 0 ? 0.56f : chance(i, 4, blast.seed, 0.24f, 0.38f))
                     * (0.6f + 0.4f * std::sqrt(clamp01(age * 3)));
        balls.push_back({blast.at + towards(angle, away), size, age, i});
    }
    // The flash comes before the balls, which cover its middle.
    if (t < 0.2f)
        star(canvas, blast.at, radius * 1.15f, 8, *blast.fire, 11);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f;
            float lump = clouds((px - blast.at.x) / radius * 3.4f + 40, (py - blast.at.y) / radius * 3.4f + 40 + t, 3,
                                blast.seed)
                         - 0.5f;
            const Ball* front = nullptr;
            float height = -1e9f, up = 0;
            for (const Ball& ball : balls) {
                float dx = (px - ball.at.x) / ball.radius, dy = (py - ball.at.y) / ball.radius;
                // On a ball of radius 1 this is the square of the height above the canvas, 0 at
                // the rim. The noise dents the outline and can push it over 1, hence the limit on
                // `up` below.
                float rest = 1 - dx * dx - dy * dy + lump * 0.9f;
                if (rest <= 0)
                    continue;
                // The nearest surface wins the pixel. Ball 0 is set back so that the outer balls
                // stand in front of it.
                float z = std::sqrt(rest) * ball.radius + chance(ball.number, 6, blast.seed) * radius * 0.25f
                          - (ball.number == 0 ? radius * 0.15f : 0);
                if (z > height) {
                    height = z;
                    front = &ball;
                    up = std::sqrt(std::min(rest, 1.0f));
                }
            }
            if (!front)
                continue;
            // Positive towards the upper left of the ball, so its smoke is lighter on that side.
            float side = ((front->at.x - px) * 0.6f + (front->at.y - py)) / front->radius;
            // `up` is 1 in the middle and 0 at the rim, which therefore cools first. At age 0.5,
            // leaving out the noise, the middle has 1.2 - 0.975 + 0.437 = 0.66 and burns, while
            // the rim has -0.49 and is smoke.
            float heat = 1.2f - front->age * 1.95f + (up - 0.62f) * 1.15f + lump * 0.5f;
            if (t < 0.2f)
                heat = std::max(heat, 0.75f + up * 0.3f);
            // Holes open after age 0.55 and spread with it, faster in ball 0. They show what the
            // canvas held before, not the ball behind, as just the front one is kept.
            float hole = (front->age - 0.55f) * (front->number == 0 ? 3.4f : 2.2f);
            if (hole > 0 && lump + 0.5f + (up - 0.7f) * 0.35f < hole * 0.75f)
                continue;
            if (heat > 0.14f)
                canvas.paint(x, y, blast.fire->pick(heat, x, y, 0.5f));
            else
                canvas.paint(x, y, blast.smoke->pick(0.34f + side * 0.26f + lump * 0.5f, x, y, 0.5f));
        }
    if (blast.fragments && t > 0.1f && t < 0.8f)
        sparks(canvas, {blast.at, radius * (0.6f + t * 0.4f), radius * (0.85f + t * 0.4f), static_cast<int>(radius / 2),
                        0, 360, radius * 0.14f, blast.seed, blast.fire});
}

void star(Canvas& canvas, Vec2 at, float radius, int rays, const Ramp& ramp, float turn) {
    burn(
        canvas, ramp,
        [&](float x, float y) {
            float away = length(x - at.x, y - at.y) / radius;
            float angle = std::atan2(at.y - y, x - at.x) - radians(turn);
            // Gives 1 along the middle of a ray and falls off steeply beside it; fabs() makes both
            // signs of the cosine a ray, so there are `rays` of them.
            float ray = std::pow(std::fabs(std::cos(angle * static_cast<float>(rays) / 2)), 6.0f);
            float longer = std::cos(angle * static_cast<float>(rays)) > 0 ? 1 : 0.7f;
            // A round core up to 0.35 of the radius, then a steep fall between the rays and a slow
            // one along them. In the middle of a ray the heat is 1.25 - 1.25 * away and ends right
            // at the radius.
            return 1.25f - away * (away < 0.35f ? 1.2f : mix(3.2f, 1.25f / longer, ray));
        },
        0.2f);
}

void orb(Canvas& canvas, Vec2 at, float radius, const Ramp& ramp, float phase) {
    burn(
        canvas, ramp,
        [&](float x, float y) {
            float dx = x - at.x, dy = y - at.y, away = length(dx, dy) / radius;
            // Three arms, wound up by the distance. A whole phase adds a full turn to the sine, so
            // the loop closes. Multiplied by `away`, the swirl vanishes in the middle, where the
            // angle has no meaning.
            float swirl = std::sin(std::atan2(dy, dx) * 3 + away * 5 - phase * 2 * pi) * 0.07f * away;
            return away > 1 ? 0.0f : 1.12f - away * away * 0.82f + swirl;
        },
        0.4f);
}

void glow(Canvas& canvas, Vec2 at, float radiusX, float radiusY, Rgb color, float strength) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float away = length((static_cast<float>(x) + 0.5f - at.x) / radiusX,
                                (static_cast<float>(y) + 0.5f - at.y) / radiusY);
            if (away >= 1)
                continue;
            // At `away` 0.45 this is 2.42 give or take 0.375, which rounds to 2 or 3 eighths; near
            // the rim it rounds to 0.
            float light = (1 - away) * (1 - away) * 8 + ditherAt(x, y) * 0.8f; // eight steps, mixed
            canvas.paint(x, y, color, std::clamp(std::floor(light + 0.5f) / 8, 0.0f, 1.0f) * strength);
        }
}

void flame(Canvas& canvas, Vec2 root, Vec2 tip, float width, const Ramp& ramp, float phase, int seed) {
    Vec2 axis = tip - root;
    float reach = axis.length();
    // Root and tip must differ, as the length divides here. `along` and `across` make the flame's
    // own axes.
    Vec2 along = axis / reach, across{-along.y, along.x};
    burn(
        canvas, ramp,
        [&](float x, float y) {
            Vec2 q = Vec2{x, y} - root;
            float way = (q.x * along.x + q.y * along.y) / reach, side = q.x * across.x + q.y * across.y;
            if (way < -0.08f || way > 1.05f)
                return 0.0f;
            // Licks run from root to tip and come round again when the phase does.
            float wave = std::sin((way * 2.3f - phase) * 2 * pi + static_cast<float>(seed)) * width * 0.13f * way;
            float lick = std::sin((way * 4 - phase * 2) * 2 * pi + side / width * 5) * 0.16f;
            // Opens quickly behind the root, then narrows to a point at 1.05. The 0.2 in the next
            // line keeps the division from reaching zero there.
            float half = width / 2 * std::sqrt(ramped(-0.08f, 0.12f, way)) * std::pow(clamp01(1.05f - way), 0.75f);
            float heat = 1 - std::fabs(side + wave) / std::max(half * (1 + lick), 0.2f);
            return heat <= 0 ? 0.0f : 0.22f + heat * (1.15f - way * 0.75f) + lick * 0.3f;
        },
        0.34f);
}

// Looks back against the wind from each pixel for something solid in the untouched copy: if there
// is any within the length of the tongue, the pixel burns, hotter the closer it is. The wind must
// not be zero, as its length divides.
void ablaze(Canvas& canvas, Vec2 wind, const Ramp& ramp, float phase, int seed) {
    const Canvas before = canvas;
    float reach = wind.length(), width = static_cast<float>(canvas.width()),
          height = static_cast<float>(canvas.height());
    Vec2 along = wind / reach;
    constexpr int round = 4; // tongues in one loop of the phase
    Canvas fire(canvas.width(), canvas.height());
    burn(
        fire, ramp,
        [&](float x, float y) {
            float way = x * along.x + y * along.y, side = y * along.x - x * along.y;
            // One phase moves the noise by `round` cells, the same number that is handed to
            // noise() at the end, so that the loop can close.
            float lick = noise(way / 7 - phase * round + 80, side / 3.4f + 40, seed, round);
            float sway = (noise(way / 9 - phase * round + 80, side / 8 + 40, seed + 1, round) - 0.5f) * 5;
            float length = reach * (0.15f + 1.1f * lick * lick);
            // A tongue that has no room for its full length ends in a point before the canvas does.
            float room = std::min((along.x > 0 ? width - x : x) / std::max(std::fabs(along.x), 0.001f),
                                  (along.y > 0 ? height - y : y) / std::max(std::fabs(along.y), 0.001f));
            length = std::min(length, room * (0.6f + 8 * lick * lick));
            // Starts at 1, so a tongue shorter than that gives no fire. The sideways shift grows
            // with the way back and bends the tongue.
            for (float back = 1; back < length; back += 1) {
                float aside = sway * back / reach;
                if (before.solid(cellOf(x - along.x * back - along.y * aside),
                                 cellOf(y - along.y * back + along.x * aside)))
                    return 0.72f * (1 - back / length) + 0.16f;
            }
            return 0.0f;
        },
        0.25f);
    // The fire replaces the canvas and the old picture goes on top, so flames show around the
    // things and not over them.
    canvas = fire;
    canvas.stamp(before, 0, 0);
}

void shot(Canvas& canvas, Vec2 head, Vec2 tail, float width, const Ramp& ramp, float phase) {
    Vec2 axis = tail - head;
    float reach = axis.length();
    Vec2 along = axis / reach;
    burn(
        canvas, ramp,
        [&](float x, float y) {
            Vec2 q = Vec2{x, y} - head;
            float way = (q.x * along.x + q.y * along.y) / reach, side = std::fabs(q.x * along.y - q.y * along.x);
            // A round nose and a long taper. Both pieces give 1 at `way` 0.2, so the outline has
            // no jump; at the tail the width is 0, which the return line catches before it
            // divides.
            float half = width / 2
                         * (way < 0.2f ? std::sqrt(std::max(way + 0.08f, 0.0f) / 0.28f)
                                       : std::pow(clamp01((1 - way) / 0.8f), 0.7f));
            float ripple = std::sin((way * 3 - phase) * 2 * pi) * 0.08f;
            return half <= 0 || side >= half ? 0.0f : 0.3f + (1 - side / half) * (1.2f - way * 0.85f) + ripple;
        },
        0.42f);
}

void fireball(Canvas& canvas, Vec2 at, Vec2 tail, float radius, const Ramp& ramp, float phase) {
    float reach = (tail - at).length();
    Vec2 along = (tail - at) / reach;
    int detail = radius > 12 ? 3 : 1;
    burn(
        canvas, ramp,
        [&](float x, float y) {
            Vec2 q = Vec2{x, y} - at;
            float way = (q.x * along.x + q.y * along.y) / radius, side = (q.x * along.y - q.y * along.x) / radius;
            float boil = clouds(way * 1.4f - phase * 4 + 40, side * 2.2f + 30, detail, 6, 4) - 0.5f;
            // The front half is a plain ball: 1.35 in the middle and 0.35 at the edge, stirred by
            // the noise.
            if (way < 0)
                return length(way, side) >= 1 ? 0.0f : 1.35f - length(way, side) + boil * 0.4f;
            // Behind the ball every strand of fire has its own length; the longest ends at the tail.
            float back = way * radius / reach, strand = side + boil * back * 1.2f;
            float end =
                0.5f + 0.62f * clouds(40 - phase * 4, strand * 3.4f + 30, detail, 8, 4) - std::fabs(strand) * 0.25f;
            // The tail narrows as it goes, to about 0.45 of the ball's radius at the full length.
            float off = std::fabs(strand) / std::sqrt(clamp01(1 - back * 0.8f));
            float left = 1 - back / std::max(end, 0.01f);
            return off >= 1 || left <= 0 ? 0.0f
                                         : 0.2f + std::min(1.15f - off, left * 1.6f) * (1 - back * 0.6f) + boil * 0.3f;
        },
        0.3f);
}

void beam(Canvas& canvas, Vec2 from, Vec2 to, float width, const Ramp& ramp, float phase) {
    burn(
        canvas, ramp,
        [&](float x, float y) {
            float along;
            float away = distanceToLine({x, y}, from, to, along) / (width / 2);
            // One pulse for each width travelled; a growing phase moves them from `from` to `to`.
            float pulse = std::sin((along * (to - from).length() / width - phase) * 2 * pi) * 0.06f;
            return away > 1 ? 0.0f : 1.2f - away * 0.9f + pulse;
        },
        0.45f);
}

// The two ends stay where they are. A bolt has at most 2^7 = 128 pieces, and an unrest of 10
// pushes by up to 10, then 5.5, then about 3. Branches are drawn before the main bolt, which lies
// over them.
void lightning(Canvas& canvas, const Bolt& bolt) {
    std::vector<Vec2> path{bolt.from, bolt.to};
    float unrest = bolt.unrest;
    // Every piece is broken in two and its middle pushed aside, less each time.
    for (int round = 0; (path[1] - path[0]).length() > 2.5f && round < 7; ++round, unrest *= 0.55f) {
        std::vector<Vec2> finer{path[0]};
        for (std::size_t i = 1; i < path.size(); ++i) {
            Vec2 step = path[i] - path[i - 1];
            Vec2 aside = Vec2{-step.y, step.x} / std::max(step.length(), 0.1f);
            float push = (chance(static_cast<int>(i), round, bolt.seed) * 2 - 1) * unrest;
            finer.push_back(path[i - 1] + step * 0.5f + aside * push);
            finer.push_back(path[i]);
        }
        path = finer;
    }
    for (int i = 0; i < bolt.branches; ++i) {
        std::size_t start =
            static_cast<std::size_t>(static_cast<float>(path.size()) * chance(i, 77, bolt.seed, 0.2f, 0.75f));
        Vec2 way = (bolt.to - bolt.from) * chance(i, 78, bolt.seed, 0.2f, 0.4f);
        float turn = radians(chance(i, 79, bolt.seed) > 0.5f ? 40 : -40);
        Vec2 end{way.x * std::cos(turn) - way.y * std::sin(turn), way.x * std::sin(turn) + way.y * std::cos(turn)};
        // A branch gets 0 branches of its own, which ends the recursion, and a seed of its own, so
        // that it does not repeat the shape of the others.
        lightning(canvas, {path[start], path[start] + end, bolt.width * 0.6f, bolt.unrest * 0.5f, 0,
                           bolt.seed + i * 13 + 1, bolt.ramp});
    }
    float reach = bolt.width * 1.9f;
    burn(
        canvas, *bolt.ramp,
        [&](float x, float y) {
            // Starting at `reach` makes pixels beyond it count as outside. Up to 0.55 of the width
            // the core has heat 1; the halo starts at about 0.65 and falls to 0.12.
            float nearest = reach, along;
            for (std::size_t i = 1; i < path.size(); ++i)
                nearest = std::min(nearest, distanceToLine({x, y}, path[i - 1], path[i], along));
            return nearest >= reach               ? 0.0f
                   : nearest < bolt.width * 0.55f ? 1.0f
                                                  : 0.75f * (1 - nearest / reach) + 0.12f;
        },
        0.5f);
}

void sparks(Canvas& canvas, const Sparks& s) {
    for (int i = 0; i < s.count; ++i) {
        // Each spark has its own slice of the arc and is shaken within it, so they neither clump
        // nor line up.
        float share = (static_cast<float>(i) + chance(i, 1, s.seed)) / static_cast<float>(s.count);
        float angle = mix(s.fromDegrees, s.toDegrees, share), distance = chance(i, 2, s.seed, s.near, s.far);
        float size = s.length * chance(i, 3, s.seed, 0.5f, 1.3f);
        int steps = std::max(1, static_cast<int>(std::ceil(size)));
        // Runs from the tail to the head, so the brighter head is painted last. The tail points
        // back to the centre.
        for (int k = steps; k >= 0; --k) {
            float back = static_cast<float>(k) / static_cast<float>(steps);
            Vec2 p = s.at + towards(angle, distance - back * size);
            canvas.paint(cellOf(p.x), cellOf(p.y), s.ramp->blend(0.95f - back * 0.5f));
        }
    }
}

void puff(Canvas& canvas, Vec2 at, float radius, const Ramp& ramp, float thin, int seed) {
    burn(
        canvas, ramp,
        [&](float x, float y) {
            float dx = (x - at.x) / radius, dy = (y - at.y) / radius, away = length(dx, dy);
            float lump = clouds(dx * 2 + 30, dy * 2 + 30, 4, seed);
            // The rim is eaten away by noise. `thin` raises the bar from 0.12 at 0 to 0.82 at 1,
            // so the puff dissolves.
            if (1 - away + (lump - 0.5f) * 1.3f < 0.12f + thin * 0.7f)
                return 0.0f;
            // Lighter towards the upper left. The lower limit of 0.05 matters: burn() would leave
            // a hole where the value is 0.
            return std::clamp(0.5f - (dx + dy) * 0.28f + (lump - 0.5f) * 1.2f, 0.05f, 1.0f);
        },
        0);
}

void shockRing(Canvas& canvas, Vec2 at, float radiusX, float radiusY, float thickness, Rgb color, float opacity) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - at.x, dy = static_cast<float>(y) + 0.5f - at.y;
            float away = length(dx / radiusX, dy / radiusY);
            // Distance from the ring's line in half thicknesses, measured with the smaller radius.
            // With radii 20 and 10 and thickness 4, `away` 1.12 gives 0.6, and the opacity is 1.6
            // rounded up to 2 quarters.
            float off = std::fabs(away - 1) * std::min(radiusX, radiusY) / (thickness / 2);
            if (off < 1)
                canvas.paint(x, y, color, std::ceil((1 - off) * 4) / 4 * opacity);
        }
}

void lightUp(Canvas& canvas, Rgb color, const std::function<float(float, float)>& amount) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float light = stepped(amount(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f), 5, x, y);
            if (light > 0)
                canvas.lighten(x, y, color, light);
        }
}

void scorch(Canvas& canvas, int seed) {
    canvas.recolor([=](Rgb color, int x, int y) {
        float soot = clouds(static_cast<float>(x) / 6, static_cast<float>(y) / 6, 3, seed);
        // Two shades without a step between them, which leaves patches of soot with hard edges.
        return color * (soot > 0.5f ? 0.4f : 0.7f);
    });
}

void shatter(Canvas& canvas, const Canvas& picture, const Shatter& how) {
    // At least 2, so the divisions below hold and a piece has room.
    int size = std::max(2, static_cast<int>(how.pieceSize));
    int columns = (picture.width() + size - 1) / size, rows = (picture.height() + size - 1) / size;
    Vec2 middle = picture.middle();
    // Pieces are the cells of a net with shaken knots: every pixel belongs to its nearest knot.
    struct Piece {
        Vec2 knot;
        Canvas picture;
    };
    std::vector<Piece> pieces;
    for (int row = 0; row < rows; ++row)
        for (int column = 0; column < columns; ++column)
            pieces.push_back(
                {{(static_cast<float>(column) + chance(column, row, how.seed)) * static_cast<float>(size),
                  (static_cast<float>(row) + chance(column, row, how.seed + 1)) * static_cast<float>(size)},
                 Canvas(size * 4, size * 4)});
    for (int y = 0; y < picture.height(); ++y)
        for (int x = 0; x < picture.width(); ++x) {
            if (picture.at(x, y).alpha == 0)
                continue;
            auto away = [&](const Piece& piece) {
                return length(static_cast<float>(x) - piece.knot.x, static_cast<float>(y) - piece.knot.y);
            };
            Piece& nearest = *std::min_element(pieces.begin(), pieces.end(),
                                               [&](const Piece& a, const Piece& b) { return away(a) < away(b); });
            // The knot is cut to whole pixels here in the same way as in the stamp at the end, so
            // at step 0 the pieces put the picture together again exactly.
            nearest.picture.put(x - static_cast<int>(nearest.knot.x) + size * 2,
                                y - static_cast<int>(nearest.knot.y) + size * 2, picture.at(x, y));
        }
    int number = 0;
    for (const Piece& piece : pieces) {
        ++number;
        // Pieces start to vanish after step 0.55, and at step 1 all with a chance below 0.72 are
        // gone. The chance depends on the number, so a lost piece does not come back.
        if (chance(number, 5, how.seed) < (how.step - 0.55f) * 1.6f)
            continue;
        Vec2 out = piece.knot - middle;
        // Dividing by the length makes the distance flown independent of where a piece began. The
        // 6 avoids a division by zero and holds back pieces close to the middle.
        float speed = chance(number, 6, how.seed, 0.6f, 1.4f) * how.step * how.reach / std::max(out.length(), 6.0f);
        Vec2 place = piece.knot + out * speed;
        // Early pieces are not turned, so the first cracks keep the picture's pixels as they are.
        Canvas turned =
            how.step > 0.15f ? piece.picture.rotated(chance(number, 7, how.seed, -120, 120) * how.step) : piece.picture;
        canvas.stamp(turned, static_cast<int>(place.x) - size * 2, static_cast<int>(place.y) - size * 2);
    }
}
}
