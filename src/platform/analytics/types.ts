export type EventParameters = Record<string, unknown>;

export type CommerceItem = {
  item_id?: string;
  item_name?: string;
  item_brand?: string;
  item_category?: string;
  item_category2?: string;
  item_category3?: string;
  item_list_id?: string;
  item_list_name?: string;
  item_variant?: string;
  quantity?: number;
  price?: number;
};

export interface CommerceParameters {
  currency?: string;
  value?: number;
  items?: CommerceItem[];
}

export interface PurchaseParameters extends CommerceParameters {
  transaction_id?: string;
  affiliation?: string;
  coupon?: string;
  shipping?: number;
  tax?: number;
}

export interface Analytics {
  logEvent(name: string, parameters?: EventParameters): Promise<void>;
  logScreenView(screenName: string): Promise<void>;
  logAppOpen(): Promise<void>;
  logViewItem(parameters: CommerceParameters): Promise<void>;
  logSearch(searchTerm: string): Promise<void>;
  logPurchase(parameters: PurchaseParameters): Promise<void>;
  setAnalyticsUserId(id: string): Promise<void>;
  setAnalyticsUserProperties(properties: Record<string, string>): Promise<void>;
  getAnalyticsSessionId(): Promise<number | undefined>;
}
