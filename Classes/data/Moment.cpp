/*
 * Passes each filled slot of a moment to `Moment::hear`, in order.
 */
#include "data/Moment.h"

void report(const Moment& moment, const std::string& value) {
    for (const moment::Count& count : moment.counts)
        if (count.service != moment::Service::nobody) Moment::hear(count, value);
}
