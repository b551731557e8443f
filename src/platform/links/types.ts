export interface Links {
  canOpen(address: string): Promise<boolean>;
  /** Hands any address to the app that owns it: a web or store page, a telephone number, an Android intent. Rejects when none takes it. */
  openAddress(address: string): Promise<void>;
  /** The same for an address that a web page chose: it reaches only apps that let a browser open them. */
  openFromPage(address: string): Promise<void>;
  /** Opens a web page in the browser, also when another app claims its address. */
  openInBrowser(address: string): Promise<void>;
  /** The app's own page in the system's settings, where permissions are changed. */
  openAppSettings(): Promise<void>;
  openNetworkSettings(): Promise<void>;
}
