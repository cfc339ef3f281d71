#pragma once
// The host as a Java activity: each method is a static one of its class, found by name and signature at the moment of
// the call. One that is missing, or that throws, counts as missing; the log names it once.
#include <mutex>
#include <set>

#include "host/HostCalls.h"
#include "host/Java.h"

namespace eng {

class JavaHost : public HostCalls {
  public:
    JavaHost(java::Env* env, java::Object activityClass);
    ~JavaHost() override;
    std::optional<HostValue> call(const std::string& method, const std::string& signature,
                                  const std::vector<HostValue>& arguments) override;

  private:
    void miss(const std::string& method);

    java::Object activity_;
    std::mutex door_;
    std::set<std::string> missed_;
};

}  // namespace eng
