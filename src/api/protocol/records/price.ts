/*
 * Pairs an amount held as a double with a currency, for nesting inside item and search records.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { converters, enumeration, type ValueOf } from "@/api/gateway/enumeration";
import { double } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * KRW is the sole member and holds 0, so a price sent without a currency reads as KRW.
 */
export const PriceDto_Currency = enumeration({ KRW: 0 });
export type PriceDto_Currency = ValueOf<typeof PriceDto_Currency>;
export const [priceDto_CurrencyFromJSON, priceDto_CurrencyToJSON] = converters(PriceDto_Currency);

export const PriceDto = message("PriceDto", {
  currency: [1, PriceDto_Currency],
  amount: [2, double],
});
export type PriceDto = RecordOf<typeof PriceDto>;
