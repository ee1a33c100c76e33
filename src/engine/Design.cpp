#include "Design.h"

#include "Engine.h"

#include <algorithm>

Size pictureShape(int windowWidth, int windowHeight) {
    const float shape = std::clamp(static_cast<float>(windowWidth) / std::max(windowHeight, 1), 4.0f / 3, 16.0f / 9);
    return {std::round(designSize.height * shape), designSize.height};
}

void useDesign(Engine& engine) {
    const Size frame = engine.frameSize();
    const bool narrow = frame.width / frame.height < designSize.width / designSize.height;
    engine.setDesign(designSize, narrow ? Fit::stretch : Fit::fixedHeight);
}
