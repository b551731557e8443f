export type HapticKind =
  | "impactLight"
  | "impactMedium"
  | "impactHeavy"
  | "rigid"
  | "soft"
  | "notificationSuccess"
  | "notificationWarning"
  | "notificationError";

export interface Haptics {
  /** Does nothing if the device cannot vibrate, or if touch feedback is off. */
  playHaptic(kind: HapticKind): void;
}
