#pragma once
// Turning pictures as nodes of a scene, against the same pictures handed straight to SDL's own renderer, on the same
// window: what the engine's drawing costs.

struct TurningPictures {
    double scene = 0, sdl = 0;              ///< milliseconds a frame, until the picture is there
    double sceneHanded = 0, sdlHanded = 0;  ///< the same, until the last drawing call has returned
};

TurningPictures measureTurningPictures(int pictures, int frames);
