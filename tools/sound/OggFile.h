#pragma once
#include <string>

#include "Studio.h"

/// Both throw std::runtime_error when the file can't be written or read.
void writeOgg(const std::string& path, const Stereo& sound, bool stereo, bool loop);
Stereo readOgg(const std::string& path);
