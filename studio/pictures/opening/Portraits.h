#pragma once

// The captain and the operatress, drawn by hand. A portrait fills a picture of 400 x 250 and looks at the player; the
// same head, smaller and turned aside, sits on the figures that step in front of the pictures.

#include "Sketch.h"

void captainPortrait(Canvas& canvas);
void operatressPortrait(Canvas& canvas);

void captainHead(Sketch& sketch, Vec2 gaze = {0, 0}, bool capOn = true);
void operatressNeck(Sketch& sketch); // with the hair that hangs behind it
void operatressHead(Sketch& sketch, Vec2 gaze = {0, 0});
