#pragma once
// The host as a Java activity: each method is a static one of its class, found by name and signature at the moment of
// the call. One that is missing, or that throws, counts as missing.
#include "host/HostCalls.h"
#include "host/Java.h"

namespace eng {

class JavaHost : public HostCalls {
  public:
    JavaHost(java::Env* env, java::Object activityClass);
    ~JavaHost() override;
    std::optional<HostValue> call(const std::string& method, const std::string& signature,
                                  const std::vector<HostValue>& arguments) override;

    /// Java's machine, as it introduces itself when it loads the library.
    static void setVm(java::Vm* vm);

  private:
    java::Object activity_;
};

}  // namespace eng
