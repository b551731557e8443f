export interface Links {
  canOpen(address: string): Promise<boolean>;
  /** Opens a web or store page, a telephone number or an Android intent in its app. Rejects if no app can open it. */
  openAddress(address: string): Promise<void>;
  /**
   * The same for an address from a web page: opens only apps that accept links from browsers. If the app is missing, opens
   * its page in the store. Resolves also if the user declines to open the app, so that the page does not ask again.
   */
  openFromPage(address: string): Promise<void>;
  /** Opens a web page in the browser, even if another app handles its address. */
  openInBrowser(address: string): Promise<void>;
  /** Opens the app's page in the system settings, where the user can change permissions. */
  openAppSettings(): Promise<void>;
  openNetworkSettings(): Promise<void>;
}
