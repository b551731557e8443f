/** The possible values of `listKey`. */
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
