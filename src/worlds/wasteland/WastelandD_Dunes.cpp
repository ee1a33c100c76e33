#include "WastelandD_Dunes.h"

WastelandD_Dunes::WastelandD_Dunes(const WastelandB_Storm& fork) : fork(fork) {}
