/** The tabs of a person's page. The seller's page has `Sell` and `Moment`. */
export const EnumMyType = {
  Sell: "SELL",
  Sold: "SOLD",
  Purchase: "PURCHASE",
  Style: "Style",
  Moment: "Moment",
} as const;
export type EnumMyType = (typeof EnumMyType)[keyof typeof EnumMyType];
