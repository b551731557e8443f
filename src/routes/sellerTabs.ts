/** The tabs of a user's page. The seller's page has only `Sell` and `Moment`. */
export const EnumMyType = {
  Sell: "SELL",
  Sold: "SOLD",
  Purchase: "PURCHASE",
  Style: "Style",
  Moment: "Moment",
} as const;
export type EnumMyType = (typeof EnumMyType)[keyof typeof EnumMyType];
