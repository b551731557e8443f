export interface Facebook {
  setFacebookApp(id: string): void;
  initializeFacebook(): void;
  setAdvertiserTracking(enabled: boolean): Promise<void>;
}
