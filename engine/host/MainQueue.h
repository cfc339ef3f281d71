#pragma once
// By this queue the threads of a host reach the game's.
#include "time/MainQueue.h"
