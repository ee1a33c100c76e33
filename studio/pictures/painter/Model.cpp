#include "Model.h"

#include "Noise.h"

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
