export interface AttributionSettings {
  devKey: string;
  appId: string;
  isDebug: boolean;
  /** Seconds that the start waits for the user's answer on tracking (iOS). */
  trackingAuthorizationWait: number;
}

export type AttributionData = Record<string, unknown>;

export interface AttributionLink {
  isDeferred: boolean;
  /** Absent when the service found no link. */
  data?: AttributionData;
}

type Unsubscribe = () => void;

export interface Attribution {
  /** Subscribe to links first: they may arrive with the start. Resolves with the service's answer. */
  startAttribution(settings: AttributionSettings): Promise<unknown>;
  onAttributionLink(handler: (link: AttributionLink) => void): Unsubscribe;
  onInstallConversion(handler: (data: AttributionData) => void): Unsubscribe;
  onAppOpenAttribution(handler: (data: AttributionData) => void): Unsubscribe;
  logAttributionEvent(name: string, values: Record<string, unknown>): Promise<void>;
  setAttributionUser(id: string): void;
  setAttributionData(data: Record<string, unknown>): void;
  setUninstallToken(pushToken: string): Promise<void>;
}
