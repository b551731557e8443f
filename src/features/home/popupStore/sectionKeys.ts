/** The keys by which a caller may name a curated section as `listKey`. */
export const EnumSectionKey = {
  NowHot: "nowHot",
  NewHot: "newHot",
  Recently: "recently",
  OpenRun: "openRun",
  HermesSpring: "hermesSpring",
  PriceGoodSmall: "priceGoodSmall",
  Lounge: "lounge",
  ViaEurope: "viaEurope",
  PowerSeller: "powerSeller",
} as const;
