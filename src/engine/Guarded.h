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

// A weak pointer to a guarded object, however it is owned: it expires with the object. Locking it does not keep the
// object alive, so use what it gives at once and do not store it.
template <class T>
std::weak_ptr<T> weakTo(T& object) {
    return std::shared_ptr<T>(object.watch().lock(), &object);
}
