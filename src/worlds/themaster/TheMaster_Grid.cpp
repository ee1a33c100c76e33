#include "TheMaster_Grid.h"

#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_themaster.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int numberOfRows = 16, numberOfColumns = 26;
constexpr float spacing = 20, leftmost = -10, topmost = 10;
constexpr float rowLength = 482, columnLength = 282;
constexpr Color dim{125, 255, 125}, bright{50, 255, 50};
constexpr float fadeSeconds = 0.4f, pulseSeconds = 2; // there, and the same back
constexpr float closest = 1.5f;                       // two lines, when they are dragged
constexpr float springPace = 0.15f, wobbleSeconds = 0.3f, wobbleStep = 0.08f;
constexpr float attraction = 0.5f;

}

TheMaster_Grid::TheMaster_Grid(Sprite& parent, Vec2 corner) : holder(parent.addSprite({})) {
    holder->setPosition(corner);
    const auto add = [&](Lines& lines, int count, float first, float turn) {
        for (int i = 0; i < count; i++) {
            auto line = holder->addSprite(sheets::themaster::gridLine);
            line->setAnchor({0.5f, 1});
            line->setRotation(turn);
            line->setOpacity(200);
            lines.sprites.push_back(std::move(line));
            lines.rest.push_back(first + spacing * float(i));
        }
        lines.now = lines.rest;
    };
    add(rows, numberOfRows, topmost - spacing * (numberOfRows - 1), -90);
    add(columns, numberOfColumns, leftmost, 0);
    columns.fold = 250;
    columns.farthest = leftmost;
    rows.fold = -150;
    rows.farthest = topmost;
    hole = holder->addSprite(sheets::themaster::blackHole[0]);
    hide();
}

void TheMaster_Grid::appear() {
    for (const Lines* lines : {&rows, &columns})
        for (const auto& line : lines->sprites)
            line->setVisible(true);
    glow = Glow::fadingIn;
    glowClock = 0;
    updateColor(0);
}

void TheMaster_Grid::hide() {
    settle();
    for (const Lines* lines : {&rows, &columns})
        for (const auto& line : lines->sprites)
            line->setVisible(false);
    hole->setVisible(false);
    glow = Glow::none;
}

void TheMaster_Grid::startColorCycle() {
    glow = Glow::pulsing;
    glowClock = 0;
}

// ---- What he does with it

void TheMaster_Grid::begin(Motion next, float seconds) {
    motion = next;
    duration = seconds;
    clock = 0;
}

void TheMaster_Grid::aim(Vec2 centre, Vec2 way) {
    columns.centre = int((centre.x + leftmost) / spacing);
    rows.centre = numberOfRows - 1 - int((-centre.y - topmost) / spacing);
    columns.way = way.x;
    rows.way = way.y;
}

void TheMaster_Grid::pull(Vec2 centre, Vec2 way, float seconds) {
    aim(centre, way);
    begin(Motion::pulling, seconds);
}

void TheMaster_Grid::blackHole(Vec2 centre, float radius, float seconds) {
    aim(centre, {radius, radius});
    hole->setPosition(columns.rest[columns.centre], rows.rest[rows.centre]);
    hole->setScale(0);
    hole->setVisible(true);
    begin(Motion::holeGrows, seconds);
}

void TheMaster_Grid::releaseGrid() {
    hole->setVisible(false);
    begin(Motion::springingBack, Vec2{columns.way, rows.way}.length() / 100 * springPace);
}

void TheMaster_Grid::flipHorizontally(float seconds) {
    flipped = &columns;
    begin(Motion::folding, seconds / 2);
}

void TheMaster_Grid::flipVertically(float seconds) {
    flipped = &rows;
    begin(Motion::folding, seconds / 2);
}

// ---- How it moves

void TheMaster_Grid::tick(float dt) {
    if (glow == Glow::none)
        return;
    updateColor(dt);
    updateLinesPosition(dt);
}

void TheMaster_Grid::updateColor(float dt) {
    glowClock += dt;
    Color color = between(colors::black, dim, std::min(glowClock / fadeSeconds, 1.0f));
    if (glow == Glow::pulsing) {
        const float phase = std::fmod(glowClock / pulseSeconds, 2.0f);
        color = between(dim, bright, phase < 1 ? phase : 2 - phase);
    }
    for (const Lines* lines : {&rows, &columns})
        for (const auto& line : lines->sprites)
            line->setColor(color);
}

void TheMaster_Grid::updateLinesPosition(float dt) {
    if (motion == Motion::rest)
        return;
    clock = std::min(clock + dt, duration);
    const float share = duration > 0 ? clock / duration : 1;
    const bool ends = clock >= duration;
    switch (motion) {
    case Motion::pulling:
        drag(columns, share);
        drag(rows, share);
        if (ends)
            motion = Motion::held;
        break;
    case Motion::holeGrows:
        closeIn(columns, share);
        closeIn(rows, share);
        hole->setScale(unstretched(share * 1.5f), share * 1.5f);
        attractShip(share * attraction);
        if (ends)
            motion = Motion::held;
        break;
    case Motion::held:
        attractShip(attraction);
        break;
    case Motion::springingBack:
        for (Lines* lines : {&rows, &columns})
            for (std::size_t i = 0; i < lines->now.size(); i++)
                lines->now[i] += (lines->rest[i] - lines->now[i]) * share;
        if (ends) {
            wobbles = -1;
            begin(Motion::wobbling, wobbleSeconds);
        }
        break;
    case Motion::wobbling:
        if (ends)
            return settle();
        if (wholeSteps(clock, wobbleStep) > wobbles) {
            wobbles = wholeSteps(clock, wobbleStep);
            wobble(columns);
            wobble(rows);
        }
        break;
    case Motion::folding:
        fold(share);
        if (ends) {
            PlayerShip& ship = *PlayerShip::getInstance();
            flipped == &columns ? ship.flipHorizontals() : ship.flipVerticals();
            begin(Motion::unfolding, duration);
        }
        return;
    case Motion::unfolding:
        if (ends)
            return settle();
        unfold(share);
        return;
    case Motion::rest:
        break;
    }
    place();
}

// The centre line goes all the way, its neighbours half of it, then a third; none overtakes another.
void TheMaster_Grid::drag(Lines& lines, float share) {
    const int count = int(lines.now.size());
    for (int i = 0; i < count; i++)
        lines.now[i] = lines.rest[i] + share * lines.way / float(std::abs(i - lines.centre) + 1);
    if (lines.way > 0)
        for (int i = 1; i < count; i++)
            lines.now[i] = std::max(lines.now[i], lines.now[i - 1] + closest);
    else if (lines.way < 0)
        for (int i = count - 2; i >= 0; i--)
            lines.now[i] = std::min(lines.now[i], lines.now[i + 1] - closest);
}

// All lines draw near the centre, the nearest ones most; none passes it.
void TheMaster_Grid::closeIn(Lines& lines, float share) {
    const float centre = lines.rest[lines.centre];
    for (int i = 0; i < int(lines.now.size()); i++)
        if (i < lines.centre)
            lines.now[i] = std::min(centre, lines.rest[i] + share * lines.way / float(lines.centre - i));
        else if (i > lines.centre)
            lines.now[i] = std::max(centre, lines.rest[i] - share * lines.way / float(i - lines.centre));
}

// To the other side of where each line belongs.
void TheMaster_Grid::wobble(Lines& lines) {
    for (std::size_t i = 0; i < lines.now.size(); i++) {
        const float beyond = float(1 + randomNumber() % 2);
        lines.now[i] = lines.rest[i] + (lines.now[i] > lines.rest[i] ? -beyond : beyond);
    }
}

// The lines of one kind meet in the middle, those that come from farthest away grow thick on the way...
void TheMaster_Grid::fold(float share) {
    for (std::size_t i = 0; i < flipped->now.size(); i++) {
        const float way = flipped->fold - flipped->rest[i], longest = flipped->fold - flipped->farthest;
        flipped->now[i] = flipped->rest[i] + way * share;
        flipped->sprites[i]->setScaleX(1 + 4 * share * std::max(0.0f, way / longest));
    }
    place();
}

// ... and open on the other side.
void TheMaster_Grid::unfold(float share) {
    for (std::size_t i = 0; i < flipped->now.size(); i++) {
        const float way = flipped->fold - flipped->rest[i], longest = flipped->fold - flipped->farthest;
        flipped->now[i] = flipped->fold + way * share;
        flipped->sprites[i]->setScaleX(1 + 2 * (1 - share) * std::max(0.0f, way / longest));
    }
    place();
}

void TheMaster_Grid::settle() {
    for (Lines* lines : {&rows, &columns}) {
        lines->now = lines->rest;
        for (const auto& line : lines->sprites)
            line->setScaleX(1);
    }
    motion = Motion::rest;
    flipped = nullptr;
    place();
}

// Where the lines of one kind are being folded, the others reach from the first to the last of them.
void TheMaster_Grid::place() {
    float left = -1, width = rowLength, top = 1, height = columnLength;
    if (flipped == &columns) {
        left = std::min(columns.now.front(), columns.now.back());
        width = std::abs(columns.now.back() - columns.now.front());
    } else if (flipped == &rows) {
        top = std::max(rows.now.front(), rows.now.back());
        height = std::abs(rows.now.back() - rows.now.front());
    }
    const float length = sheets::themaster::gridLine.height;
    for (std::size_t i = 0; i < rows.now.size(); i++) {
        rows.sprites[i]->setPosition(left, rows.now[i]);
        rows.sprites[i]->setScaleY(width / length);
    }
    for (std::size_t i = 0; i < columns.now.size(); i++) {
        columns.sprites[i]->setPosition(columns.now[i], top);
        columns.sprites[i]->setScaleY(height / length);
    }
}

void TheMaster_Grid::attractShip(float strength) {
    if (!hole->visible())
        return;
    hole->setTextureRect(sheets::themaster::blackHole[wholeSteps(glowClock, 0.1f) % 4]);
    PlayerShip::getInstance()->addAttractor(CollidableArea::getCollisionPosition(*hole), strength);
}
