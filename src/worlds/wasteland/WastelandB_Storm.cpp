#include "WastelandB_Storm.h"

namespace {

constexpr PathChoice::Arrow downwards{{300, 50}, 270}, onwards{{450, 150}, 0};

}

WastelandB_Storm::WastelandB_Storm() {
    forkInto(downwards, onwards);
}
