#include "Model.h"

#include "Noise.h"

namespace painter {
Material stone(const Ramp& ramp, float grain, int seed) {
    return {.ramp = ramp, .shine = 0.05f, .dither = 0.6f, .relief = [=](Vec3 p) {
                return (clouds3(p / grain, 3, seed) - 0.5f) * 0.7f;
            }};
}

Material plated(const Ramp& ramp, float width, float height, int seed) {
    return {.ramp = ramp, .shine = 0.5f, .relief = [=](Vec3 p) {
                int row = cellOf(p.y / height);
                float shifted = p.x + (row & 1 ? width / 2 : 0);
                int column = cellOf(shifted / width);
                float x = shifted - static_cast<float>(column) * width, y = p.y - static_cast<float>(row) * height;
                if (x < 0.9f || y < 0.9f)
                    return -0.26f;
                if (y > height - 1)
                    return 0.12f;
                return (chance(column, row, seed) - 0.5f) * 0.14f;
            }};
}

Material fluted(const Ramp& ramp, float spacing, bool upright) {
    return {.ramp = ramp, .shine = 0.5f, .dither = 0.12f, .relief = [=](Vec3 p) {
                float place = (upright ? p.x : -p.y) / spacing, part = place - std::floor(place);
                return part < 0.22f ? 0.2f : part < 0.62f ? 0.02f : part < 0.8f ? -0.14f : -0.34f;
            }};
}

Material enamel(const Ramp& ramp, float middle, float height, float plate) {
    return {.ramp = ramp, .shine = 0.7f, .dither = 0.5f, .relief = [=](Vec3 p) {
                float along = p.x - std::floor(p.x / plate) * plate;
                return (p.y - middle) / height * 0.3f - (along > 0.3f && along < 1.7f ? 0.2f : 0);
            }};
}

Material riveted(const Ramp& ramp, float width, float height, int seed, float joint) {
    Material plates = plated(ramp, width, height, seed);
    plates.dither = 0.15f;
    plates.relief = [=, joints = plates.relief](Vec3 p) {
        float up = p.y - std::floor(p.y / height) * height, along = p.x - std::floor(p.x / 4) * 4;
        float rivet = up > height - 3.2f && up < height - 2 && along < 1 ? 0.13f : 0.0f;
        float streak = noise(p.x / 1.8f, p.y / 21, seed), weather = clouds(p.x / 50, p.y / 16, 2, seed);
        return joints(p) * joint + rivet + (streak + weather - 1) * 0.2f;
    };
    return plates;
}
}

Model& Model::add(const Shape& shape, const Material& material) {
    return melt(0, shape, material);
}

Model& Model::melt(float softness, const Shape& shape, const Material& material) {
    parts_.push_back(
        {{shape, {}}, std::make_shared<const Material>(material), softness, {}, shape.bounds.grown(softness / 4)});
    return *this;
}

Model& Model::add(const Model& other, const Pose& pose) {
    std::vector<Part> copies = other.parts_; // a model may be added to itself
    for (Part& part : copies) {
        part.solid.pose = part.solid.pose.then(pose);
        part.softness *= pose.size;
        part.bounds = part.solid.shape.bounds.posed(part.solid.pose).grown(part.softness / 4);
        for (Placed& hole : part.holes)
            hole.pose = hole.pose.then(pose);
        parts_.push_back(std::move(part));
    }
    return *this;
}

Model& Model::cut(const Shape& hole) {
    for (Part& part : parts_)
        part.holes.push_back({hole, {}});
    return *this;
}

Bounds Model::bounds() const {
    Bounds all;
    for (const Part& part : parts_)
        all = all.with(part.bounds);
    return all;
}
