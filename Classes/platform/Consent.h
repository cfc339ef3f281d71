#pragma once
// The player's consent to the privacy notice. Until she has agreed, nothing about her leaves the phone: the host is
// asked for what the list in Consent.cpp names and for nothing else, as if it had no other methods. So whatever the
// game learns to ask for waits, too.
#include <string_view>

class Consent {
  public:
    static bool given();  ///< also in an earlier run, or to the host itself
    /// She has agreed, and the host hears it first of all.
    static void give();
    static bool allows(std::string_view hostMethod);
};
