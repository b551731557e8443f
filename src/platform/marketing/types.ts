export type MarketingValue =
  string | number | boolean | Date | null | MarketingValue[] | { [key: string]: MarketingValue };

export interface MarketingPurchase {
  productId: string;
  price: string;
  currency: string;
  quantity: number;
  properties?: Record<string, unknown>;
}

export interface MarketingPush {
  url?: string;
  title?: string;
  body?: string;
}

export interface Marketing {
  changeMarketingUser(id: string): void;
  setMarketingFirstName(name: string): void;
  setMarketingPhoneNumber(phoneNumber: string): void;
  setMarketingAttribute(name: string, value: MarketingValue): void;
  setMarketingPushSubscription(state: "subscribed" | "unsubscribed"): void;
  logMarketingEvent(name: string, properties?: Record<string, unknown>): void;
  logMarketingPurchase(purchase: MarketingPurchase): void;
  /** Resolves to undefined if the service does not answer in time. */
  getMarketingDeviceId(): Promise<string | undefined>;
  /** Called when the user taps a marketing push, including the one that started the app. */
  onMarketingPush(handler: (push: MarketingPush) => void): () => void;
}
