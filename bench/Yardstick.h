#pragma once
// Turning pictures as nodes of a scene, against the same pictures handed straight to SDL's own renderer, on the same
// window: what the engine's drawing costs.

struct TurningPictures {
    double scene = 0, sdl = 0;  ///< milliseconds a frame, on the main thread, until the driver has all
};

TurningPictures measureTurningPictures(int pictures, int frames);
