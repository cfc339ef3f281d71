#pragma once
// The player's whole saved state.

class Player {
  public:
    /// The garment that the dress room scrolls to when it next opens, 0 for none.
    int getDressFocusId() const { return dressFocusId; }
    void setDressFocusId(int id) { dressFocusId = id; }

  private:
    int dressFocusId = 0;
};
