#pragma once
// More than three bright flashes in a second can bring on a seizure. Every play script is played once more, and
// somebody looks at the screen: a quarter of it may never flash so quickly.

struct Flashes {
    /// How many scripts come across such a place.
    static int look(int from, int every);
};
