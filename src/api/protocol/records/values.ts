/*
 * Wraps each scalar kind in a one-field message, the same shape as protobuf's well-known wrapper
 * types. A bare scalar that is missing decodes to its default, whereas a message field can be
 * missing outright, so these let other records express an optional value.
 */
import { message, type RecordOf } from "@/api/gateway/codec";
import { bool, bytes, double, float, int32, int64, string, uint32, uint64 } from "@/api/gateway/kinds";

export const protobufPackage = "com.tarvelon.vesk.protocol.external";

export const DoubleValue = message("DoubleValue", {
  value: [1, double],
});
export type DoubleValue = RecordOf<typeof DoubleValue>;

export const FloatValue = message("FloatValue", {
  value: [1, float],
});
export type FloatValue = RecordOf<typeof FloatValue>;

export const Int64Value = message("Int64Value", {
  value: [1, int64],
});
export type Int64Value = RecordOf<typeof Int64Value>;

export const UInt64Value = message("UInt64Value", {
  value: [1, uint64],
});
export type UInt64Value = RecordOf<typeof UInt64Value>;

export const Int32Value = message("Int32Value", {
  value: [1, int32],
});
export type Int32Value = RecordOf<typeof Int32Value>;

/**
 * Say this wraps 0 in field 9 of a parent. Standard encoding writes the tag 74, from 9 * 8 + 2,
 * and a length of 0, while an absent wrapper writes nothing.
 */
export const UInt32Value = message("UInt32Value", {
  value: [1, uint32],
});
export type UInt32Value = RecordOf<typeof UInt32Value>;

export const BoolValue = message("BoolValue", {
  value: [1, bool],
});
export type BoolValue = RecordOf<typeof BoolValue>;

export const StringValue = message("StringValue", {
  value: [1, string],
});
export type StringValue = RecordOf<typeof StringValue>;

export const BytesValue = message("BytesValue", {
  value: [1, bytes],
});
export type BytesValue = RecordOf<typeof BytesValue>;
