#include "Design.h"

#include <algorithm>

Size pictureShape(int windowWidth, int windowHeight) {
    const float shape = std::clamp(static_cast<float>(windowWidth) / std::max(windowHeight, 1), 4.0f / 3, 16.0f / 9);
    return {std::round(designSize.height * shape), designSize.height};
}
