package android.os;

/** These classes stand for a phone's, so that its activity is compiled and run where there is no phone. */
public final class Bundle {}
