export interface Splash {
  /** Keeps the splash screen until `hideSplash`. Call it before the first render. */
  keepSplash(): void;
  hideSplash(): void;
}
