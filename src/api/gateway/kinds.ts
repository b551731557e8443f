import type { BinaryReader, BinaryWriter } from "@bufbuild/protobuf/wire";
import { loadWire } from "./wire";

/** How the binary form carries a value. */
export const WireType = { Varint: 0, Bit64: 1, Length: 2, Bit32: 5 } as const;
export type WireType = (typeof WireType)[keyof typeof WireType];

/** One type of value: how it is held, and how each form of a message reads and writes it. */
export interface Kind<T> {
  /** What a field holds that was not set; a message is then absent. */
  readonly initial: T | undefined;
  isInitial(value: T): boolean;
  fromJSON(json: unknown): T;
  toJSON(value: T): unknown;
  fromPartial(partial: T): T;
  readonly wireType: WireType;
  write(writer: BinaryWriter, value: T): void;
  read(reader: BinaryReader): T;
}

/** Never fails, also for objects that String() refuses. */
function textOf(json: unknown): string {
  if (typeof json === "string") return json;
  if (Array.isArray(json)) return json.map((element) => (element === null ? "" : textOf(element))).join(",");
  return typeof json === "object" && json !== null ? "[object Object]" : String(json);
}

function numberOf(json: unknown): number {
  if (typeof json === "number") return json;
  return typeof json === "object" && json !== null ? Number(textOf(json)) : Number(json);
}

const same = <T>(value: T) => value;

/** The wire carries exact 64-bit integers; a record can hold only those that a number holds exactly. */
function safeNumber(exact: bigint | string): number {
  const value = Number(exact);
  if (value > Number.MAX_SAFE_INTEGER) throw new Error("Value is larger than Number.MAX_SAFE_INTEGER");
  if (value < Number.MIN_SAFE_INTEGER) throw new Error("Value is smaller than Number.MIN_SAFE_INTEGER");
  return value;
}

function numeric(
  toJSON: (value: number) => number,
  wireType: WireType,
  write: (writer: BinaryWriter, value: number) => void,
  read: (reader: BinaryReader) => number,
): Kind<number> {
  const isInitial = (value: number) => value === 0;
  return { initial: 0, isInitial, fromJSON: numberOf, toJSON, fromPartial: same, wireType, write, read };
}

export const int32 = numeric(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.int32(value),
  (reader) => reader.int32(),
);
export const uint32 = numeric(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.uint32(value),
  (reader) => reader.uint32(),
);
export const int64 = numeric(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.int64(value),
  (reader) => safeNumber(reader.int64()),
);
export const uint64 = numeric(
  Math.round,
  WireType.Varint,
  (writer, value) => writer.uint64(value),
  (reader) => safeNumber(reader.uint64()),
);
export const double = numeric(
  same,
  WireType.Bit64,
  (writer, value) => writer.double(value),
  (reader) => reader.double(),
);
export const float = numeric(
  same,
  WireType.Bit32,
  (writer, value) => writer.float(value),
  (reader) => reader.float(),
);

export const string: Kind<string> = {
  initial: "",
  isInitial: (value) => value === "",
  fromJSON: textOf,
  toJSON: same,
  fromPartial: same,
  wireType: WireType.Length,
  write: (writer, value) => writer.string(value),
  read: (reader) => reader.string(),
};

export const bool: Kind<boolean> = {
  initial: false,
  isInitial: (value) => value === false,
  fromJSON: Boolean,
  toJSON: same,
  fromPartial: same,
  wireType: WireType.Varint,
  write: (writer, value) => writer.bool(value),
  read: (reader) => reader.bool(),
};

/** Base64 in JSON. */
export const bytes: Kind<Uint8Array> = {
  initial: new Uint8Array(0),
  isInitial: (value) => value.length === 0,
  fromJSON: (json) => loadWire().base64Decode(textOf(json)),
  toJSON: (value) => loadWire().base64Encode(value),
  fromPartial: same,
  wireType: WireType.Length,
  write: (writer, value) => writer.bytes(value),
  read: (reader) => reader.bytes(),
};
