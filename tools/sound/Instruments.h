#pragma once
#include <random>
#include <string>
#include <vector>

struct Note;

constexpr int SampleRate = 32000;

/// One note of a named instrument, with all that rings on after its end.
/// Throws std::runtime_error when there is no such instrument.
std::vector<float> playNote(const std::string& instrument, const Note& note, std::mt19937& chance);
