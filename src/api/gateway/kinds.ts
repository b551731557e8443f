import type { BinaryReader, BinaryWriter } from "@bufbuild/protobuf/wire";
import { loadWire } from "./wire";

/** The wire types of the protobuf format. */
export const WireType = { Varint: 0, Bit64: 1, Length: 2, Bit32: 5 } as const;
export type WireType = (typeof WireType)[keyof typeof WireType];

/** The conversions of one value type, from and to JSON and the binary format. */
export interface Kind<T> {
  /** The value of a field that is not set. Undefined for a message. */
  readonly initial: T | undefined;
  isInitial(value: T): boolean;
  fromJSON(json: unknown): T;
  toJSON(value: T): unknown;
  fromPartial(partial: T): T;
  readonly wireType: WireType;
  write(writer: BinaryWriter, value: T): void;
  read(reader: BinaryReader): T;
}

/** Like `String()`, but never throws. */
function toText(json: unknown): string {
  if (typeof json === "string") return json;
  if (Array.isArray(json)) return json.map((element) => (element === null ? "" : toText(element))).join(",");
  return typeof json === "object" && json !== null ? "[object Object]" : String(json);
}

function toNumber(json: unknown): number {
  if (typeof json === "number") return json;
  return typeof json === "object" && json !== null ? Number(toText(json)) : Number(json);
}

const identity = <T>(value: T) => value;

/** Throws if a 64-bit integer is too large for an exact JavaScript number. */
function safeNumber(exact: bigint | string): number {
  const value = Number(exact);
  if (value > Number.MAX_SAFE_INTEGER) throw new Error("Value is larger than Number.MAX_SAFE_INTEGER");
  if (value < Number.MIN_SAFE_INTEGER) throw new Error("Value is smaller than Number.MIN_SAFE_INTEGER");
  return value;
}

function createNumberKind(
  toJSON: (value: number) => number,
  wireType: WireType,
  write: (writer: BinaryWriter, value: number) => void,
  read: (reader: BinaryReader) => number,
): Kind<number> {
  const isInitial = (value: number) => value === 0;
  return { initial: 0, isInitial, fromJSON: toNumber, toJSON, fromPartial: identity, wireType, write, read };
}

export const int32 = createNumberKind(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.int32(value),
  (reader) => reader.int32(),
);
export const uint32 = createNumberKind(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.uint32(value),
  (reader) => reader.uint32(),
);
export const int64 = createNumberKind(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.int64(value),
  (reader) => safeNumber(reader.int64()),
);
export const uint64 = createNumberKind(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.uint64(value),
  (reader) => safeNumber(reader.uint64()),
);
export const double = createNumberKind(
  identity,
  WireType.Bit64,
  (writer, value) => writer.double(value),
  (reader) => reader.double(),
);
export const float = createNumberKind(
  identity,
  WireType.Bit32,
  (writer, value) => writer.float(value),
  (reader) => reader.float(),
);

export const string: Kind<string> = {
  initial: "",
  isInitial: (value) => value === "",
  fromJSON: toText,
  toJSON: identity,
  fromPartial: identity,
  wireType: WireType.Length,
  write: (writer, value) => writer.string(value),
  read: (reader) => reader.string(),
};

export const bool: Kind<boolean> = {
  initial: false,
  isInitial: (value) => value === false,
  fromJSON: Boolean,
  toJSON: identity,
  fromPartial: identity,
  wireType: WireType.Varint,
  write: (writer, value) => writer.bool(value),
  read: (reader) => reader.bool(),
};

/** Converted to base64 in JSON. */
export const bytes: Kind<Uint8Array> = {
  initial: new Uint8Array(0),
  isInitial: (value) => value.length === 0,
  fromJSON: (json) => loadWire().base64Decode(toText(json)),
  toJSON: (value) => loadWire().base64Encode(value),
  fromPartial: identity,
  wireType: WireType.Length,
  write: (writer, value) => writer.bytes(value),
  read: (reader) => reader.bytes(),
};
