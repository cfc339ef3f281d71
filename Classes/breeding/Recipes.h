#pragma once
// The pairs of seeds that blend into one that no shop sells.
struct Recipe {
    int parents[2];
    int result;
    bool makes(int a, int b) const {
        return (a == parents[0] && b == parents[1]) || (a == parents[1] && b == parents[0]);
    }
};

inline constexpr Recipe recipes[] = {{{1001, 1009}, 1047}, {{1005, 1026}, 1048}, {{1002, 1036}, 1049}};
