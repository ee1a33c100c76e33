/*
 * Mixes parts into one finished track. Each part is levelled by its measured loudness and added to
 * three buses: dry, room and echo. At the end the echoes also feed the room, low rumble is
 * filtered out, and the sum is brought to the target loudness before its peaks are limited. A
 * track that loops is run twice, so its end rings on into its beginning.
 */
#include "Desk.h"

#include "Bricks.h"
#include "Loudness.h"
#include "Room.h"

#include <algorithm>

namespace {

constexpr double loudnessOfMusic = -18, highestPeak = 0.6;

// Echoes that cross from side to side and grow duller.
class PingPong {
public:
    explicit PingPong(double seconds) : left(static_cast<size_t>(seconds * sampleRate)), right(left.size()) {}

    std::pair<float, float> next(float inLeft, float inRight) {
        float outLeft = left[place], outRight = right[place];
        dullLeft += 0.35f * (outLeft - dullLeft);
        dullRight += 0.35f * (outRight - dullRight);
        // Each side is fed by the other's dulled echo, so repeats change sides. At 0.45 a round
        // they die away.
        left[place] = inLeft + 0.45f * dullRight;
        right[place] = inRight + 0.45f * dullLeft;
        place = (place + 1) % left.size();
        return {outLeft, outRight};
    }

private:
    std::vector<float> left, right;
    size_t place = 0;
    float dullLeft = 0, dullRight = 0;
};

// Takes the tops of what would be too loud down as a whole, not sample by sample, so that nothing is torn.
void limit(Stereo& track) {
    constexpr size_t block = 256;
    constexpr float recovery = 1.02f; // from block to block
    size_t length = track.left.size(), blocks = length / block + 1;
    std::vector<float> gains(blocks, 1.0f);
    for (size_t i = 0; i < length; i++) {
        float peak = std::max(std::abs(track.left[i]), std::abs(track.right[i]));
        gains[i / block] = std::min(gains[i / block], float(highestPeak) / std::max(peak, 1e-6f));
    }
    std::vector<float> near(blocks);
    // Each block also obeys its neighbours, so the gain is already down when a loud block begins.
    for (size_t i = 0; i < blocks; i++)
        near[i] = std::min({gains[(i + blocks - 1) % blocks], gains[i], gains[(i + 1) % blocks]});
    // The gain drops at once but climbs by at most 2 percent a block: from 0.5 back to 1 takes
    // about 35 blocks.
    for (size_t i = 1; i < 2 * blocks; i++) // twice round: the end knows the beginning
        near[i % blocks] = std::min(near[i % blocks], near[(i - 1) % blocks] * recovery);
    for (size_t i = 0; i < length; i++) {
        // Blends between block centres: sample 128 gets exactly the first block's gain, sample 0
        // half of it and half of the last block's.
        double at = (double(i) + block / 2.0) / block;
        size_t before = static_cast<size_t>(at);
        double part = at - double(before);
        double gain = near[(before + blocks - 1) % blocks] * (1 - part) + near[before % blocks] * part;
        track.left[i] *= static_cast<float>(gain);
        track.right[i] *= static_cast<float>(gain);
    }
}

} // namespace

Desk::Desk(size_t length, Ending ending) : ending(ending), dry(length), room(length), echo(length) {}

void Desk::add(const Stereo& part, const Seat& seat, double loudness) {
    // A part measured at -24 in a seat of volume 0 is raised by 6 dB, about double.
    double level = std::pow(10, (seat.volume + loudnessOfMusic - loudness) / 20);
    auto send = [&](std::vector<float> Stereo::*side, Stereo& bus, double share) {
        auto factor = static_cast<float>(level * share);
        for (size_t i = 0; factor > 0 && i < (part.*side).size(); i++)
            (bus.*side)[i] += (part.*side)[i] * factor;
    };
    for (auto side : {&Stereo::left, &Stereo::right}) {
        send(side, dry, 1);
        send(side, room, seat.room);
        send(side, echo, seat.echo);
    }
}

Stereo Desk::finish(double echoSeconds) {
    PingPong echoes(echoSeconds);
    Room walls(2.2, 4500);
    Filter rumbleLeft, rumbleRight;
    rumbleLeft.tune(32, 0.7);
    rumbleRight.tune(32, 0.7);
    size_t length = dry.left.size();
    Stereo track(length);
    // Echoes, room and filters keep their state between the rounds, and the second overwrites the
    // track of the first. A track that stops starts from silence.
    for (int round = ending == Ending::loops ? 0 : 1; round < 2; round++) { // the first round only fills the room
        for (size_t i = 0; i < length; i++) {
            auto [echoLeft, echoRight] = echoes.next(echo.left[i], echo.right[i]);
            auto [roomLeft, roomRight] = walls.next(room.left[i] + 0.2f * echoLeft, room.right[i] + 0.2f * echoRight);
            rumbleLeft.feed(dry.left[i] + echoLeft + roomLeft);
            rumbleRight.feed(dry.right[i] + echoRight + roomRight);
            track.left[i] = static_cast<float>(rumbleLeft.high);
            track.right[i] = static_cast<float>(rumbleRight.high);
        }
    }
    auto gain = static_cast<float>(std::pow(10, (loudnessOfMusic - loudnessOf(track.left, track.right)) / 20));
    for (std::vector<float>* side : {&track.left, &track.right})
        for (float& sample : *side)
            sample *= gain;
    // Must follow the gain, since the limit is a fixed peak of 0.6.
    limit(track);
    if (ending == Ending::stops) {
        constexpr size_t last = sampleRate / 20; // no click when it breaks off
        // Runs from the last sample, which becomes 0, back over a twentieth of a second.
        for (size_t i = 0; i < last; i++) {
            track.left[length - 1 - i] *= float(i) / last;
            track.right[length - 1 - i] *= float(i) / last;
        }
    }
    return track;
}
