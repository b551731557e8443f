/*
 * Describes a set of criteria for selecting users by sign-in state, age, sign-up date and trading
 * activity.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { BoolValue, StringValue, UInt32Value, UInt64Value } from "./values";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

/**
 * Every field is a wrapper, so a criterion that was not given differs from one set to false or 0.
 * For example, minAge absent means no value was supplied, while minAge holding 0 is an explicit
 * bound.
 */
export const TargetFilterDto = message("TargetFilterDto", {
  isSignedIn: [1, BoolValue],
  gender: [2, StringValue],
  signedUpFromAt: [3, UInt64Value],
  signedUpToAt: [4, UInt64Value],
  minSignedUpDays: [5, UInt32Value],
  maxSignedUpDays: [6, UInt32Value],
  birthDateFromAt: [7, UInt64Value],
  birthDateToAt: [8, UInt64Value],
  minAge: [9, UInt32Value],
  maxAge: [10, UInt32Value],
  minPurchasedCount: [11, UInt32Value],
  maxPurchasedCount: [12, UInt32Value],
  purchasedCountPeriod: [13, UInt32Value],
  minPurchasedKrwAmount: [14, UInt64Value],
  maxPurchasedKrwAmount: [15, UInt64Value],
  purchasedKrwAmountPeriod: [16, UInt32Value],
  minSoldCount: [17, UInt32Value],
  maxSoldCount: [18, UInt32Value],
  soldCountPeriod: [19, UInt32Value],
  minItemPublishedCount: [20, UInt32Value],
  maxItemPublishedCount: [21, UInt32Value],
});
export type TargetFilterDto = RecordOf<typeof TargetFilterDto>;
