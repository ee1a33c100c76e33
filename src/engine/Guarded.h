#pragma once

// Base of everything that timed call-backs and replies may reach. A call-back bound to a guarded object does not keep
// it alive and is dropped once the object is gone.

#include <memory>

class Guarded {
public:
    Guarded() = default;
    Guarded(const Guarded&) {}
    Guarded& operator=(const Guarded&) { return *this; }

    // Expires with the object.
    std::weak_ptr<void> watch() const {
        if (!alive)
            alive = std::make_shared<char>();
        return alive;
    }

protected:
    ~Guarded() = default;

private:
    mutable std::shared_ptr<void> alive;
};
