/*
 * Holds the one host that the program's calls go to. It starts as a host that answers nothing, and
 * passing null to `use` brings back such a host.
 */
#include "host/HostCalls.h"

namespace eng {

namespace {

class NoHost : public HostCalls {
  public:
    std::optional<HostValue> call(const std::string&, const std::string&, const std::vector<HostValue>&) override {
        return std::nullopt;
    }
};

std::shared_ptr<HostCalls>& host() {
    static std::shared_ptr<HostCalls> current = std::make_shared<NoHost>();
    return current;
}

}  // namespace

void HostCalls::use(std::shared_ptr<HostCalls> next) { host() = next ? std::move(next) : std::make_shared<NoHost>(); }

HostCalls& HostCalls::current() { return *host(); }

}  // namespace eng
