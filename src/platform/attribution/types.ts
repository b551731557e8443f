export interface AttributionSettings {
  devKey: string;
  appId: string;
  isDebug: boolean;
  /** Seconds to wait for the user's answer to the tracking dialog (iOS). */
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
  /** Subscribe to links before this call, because it may deliver one. Resolves to the service's response. */
  startAttribution(settings: AttributionSettings): Promise<unknown>;
  onAttributionLink(handler: (link: AttributionLink) => void): Unsubscribe;
  onInstallConversion(handler: (data: AttributionData) => void): Unsubscribe;
  onAppOpenAttribution(handler: (data: AttributionData) => void): Unsubscribe;
  logAttributionEvent(name: string, values: Record<string, unknown>): Promise<void>;
  setAttributionUser(id: string): void;
  setAttributionData(data: Record<string, unknown>): void;
  setUninstallToken(pushToken: string): Promise<void>;
}
