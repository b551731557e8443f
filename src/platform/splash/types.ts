export interface Splash {
  /** Call it before the first picture of the app is drawn. */
  keepSplash(): void;
  hideSplash(): void;
}
