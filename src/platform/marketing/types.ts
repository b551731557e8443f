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
  /** Always settles: with undefined when the service does not answer. */
  getMarketingDeviceId(): Promise<string | undefined>;
  /** A tap on a marketing push, also the one that started the app. Its arrival alone tells nothing. */
  onMarketingPush(handler: (push: MarketingPush) => void): () => void;
}
