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
  /** Felt only where the device can vibrate and its owner lets touches do so. */
  playHaptic(kind: HapticKind): void;
}
