import type { HapticKind, Haptics } from "./types";

/** Milliseconds of vibration, with the pauses between. */
const vibrations: Record<HapticKind, number | number[]> = {
  impactLight: 10,
  impactMedium: 20,
  impactHeavy: 40,
  rigid: 15,
  soft: 5,
  notificationSuccess: [10, 60, 20],
  notificationWarning: [20, 80, 20],
  notificationError: [20, 60, 20, 60, 40],
};

const haptics: Haptics = {
  playHaptic(kind) {
    if ("vibrate" in navigator) navigator.vibrate(vibrations[kind]);
  },
};

export const { playHaptic } = haptics;
