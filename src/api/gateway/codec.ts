import type { BinaryReader, BinaryWriter } from "@bufbuild/protobuf/wire";
import { type AnyEnumeration, nameIn, type ValueOf, valueIn } from "./enumeration";
import { type Kind, WireType } from "./kinds";
import { loadWire } from "./wire";

const END_OF_GROUP = 4;

/** Any part of a record, nested records in part too. */
export type PartOf<T> = T extends Uint8Array
  ? T
  : T extends readonly (infer Element)[]
    ? readonly PartOf<Element>[]
    : T extends object
      ? { readonly [Key in keyof T]?: PartOf<T[Key]> }
      : T;

export interface Message<R> {
  encode(record: R, writer?: BinaryWriter): BinaryWriter;
  decode(input: BinaryReader | Uint8Array, length?: number): R;
  fromJSON(json: unknown): R;
  toJSON(record: R): Record<string, unknown>;
  create(part?: PartOf<R> | null): R;
  fromPartial(part: PartOf<R>): R;
}

interface List<T> {
  readonly each: T;
}

type SingleType = Kind<unknown> | Message<object> | AnyEnumeration;
type Fields = { readonly [key: string]: readonly [number: number, type: SingleType | List<SingleType>] };

type HeldSingle<T> = T extends { fromJSON(json: unknown): infer V } ? V : ValueOf<T>;
type Held<T> = T extends List<infer Element> ? HeldSingle<Element>[] : HeldSingle<T>;
type MessageKeys<F extends Fields> = {
  [Key in keyof F]: F[Key][1] extends { create(): unknown } ? Key : never;
}[keyof F];

/** What a message's table describes: messages may be absent, everything else is always set. */
export type RecordFrom<F extends Fields> = { [Key in Exclude<keyof F, MessageKeys<F>>]: Held<F[Key][1]> } & {
  [Key in MessageKeys<F>]?: Held<F[Key][1]>;
} extends infer R
  ? { [Key in keyof R]: R[Key] }
  : never;

/** The record of a message. */
export type RecordOf<M> = M extends { fromJSON(json: unknown): infer R } ? R : never;

/** A field that holds a list. */
export function repeated<const T extends SingleType>(each: T): List<T> {
  return { each };
}

/** One field of a message: its part in each of the message's operations. */
interface Field {
  initial(): unknown;
  fromJSON(json: unknown): unknown;
  /** Nothing: the member is left out. */
  toJSON(value: unknown): unknown;
  fromPartial(part: unknown): unknown;
  encode(writer: BinaryWriter, value: unknown): void;
  /** Whether the field can be carried in this way. */
  takes(wireType: number): boolean;
  decode(reader: BinaryReader, wireType: number, held: unknown): unknown;
}

function isAbsent(value: unknown): value is null | undefined {
  return value === undefined || value === null;
}

function kindOfMessage(message: Message<object>): Kind<object> {
  return {
    initial: undefined,
    isInitial: () => false,
    fromJSON: message.fromJSON,
    toJSON: message.toJSON,
    fromPartial: message.fromPartial,
    wireType: WireType.Length,
    write: (writer, record) => message.encode(record, writer.fork()).join(),
    read(reader) {
      const length = reader.uint32();
      const end = reader.pos + length;
      const record = message.decode(reader, length);
      reader.pos = end;
      return record;
    },
  };
}

function kindOfEnumeration(table: AnyEnumeration): Kind<number> {
  return {
    initial: 0,
    isInitial: (value) => value === 0,
    fromJSON: (json) => valueIn(table, json),
    toJSON: (value) => nameIn(table, value),
    fromPartial: (value) => value,
    wireType: WireType.Varint,
    write: (writer, value) => writer.int32(value),
    read: (reader) => reader.int32(),
  };
}

function isList(type: SingleType | List<SingleType>): type is List<SingleType> {
  return !("UNRECOGNIZED" in type) && "each" in type;
}

function kindOf(type: SingleType): Kind<unknown> {
  if ("UNRECOGNIZED" in type) return kindOfEnumeration(type);
  return "create" in type ? kindOfMessage(type) : type;
}

function single(number: number, kind: Kind<unknown>): Field {
  const tag = number * 8 + kind.wireType;
  const isLeftOut = (value: unknown) => isAbsent(value) || kind.isInitial(value);
  return {
    initial: () => kind.initial,
    fromJSON: (json) => (isAbsent(json) ? kind.initial : kind.fromJSON(json)),
    toJSON: (value) => (isLeftOut(value) ? undefined : kind.toJSON(value)),
    fromPartial: (part) => (isAbsent(part) ? kind.initial : kind.fromPartial(part)),
    encode(writer, value) {
      if (!isLeftOut(value)) kind.write(writer.uint32(tag), value);
    },
    takes: (wireType) => wireType === kind.wireType,
    decode: (reader) => kind.read(reader),
  };
}

function listOf(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  throw new TypeError("A list was expected");
}

function list(number: number, kind: Kind<unknown>): Field {
  const isPacked = kind.wireType !== WireType.Length;
  const tag = number * 8 + WireType.Length;
  return {
    initial: () => [],
    fromJSON: (json) => (Array.isArray(json) ? json.map((element) => kind.fromJSON(element)) : []),
    toJSON(value) {
      const elements = listOf(value);
      return elements.length === 0 ? undefined : elements.map((element) => kind.toJSON(element));
    },
    fromPartial: (part) => (isAbsent(part) ? [] : listOf(part).map((element) => kind.fromPartial(element))),
    encode(writer, value) {
      if (!isPacked) {
        for (const element of listOf(value)) kind.write(writer.uint32(tag), element);
        return;
      }
      // Written for an empty list too.
      writer.uint32(tag).fork();
      for (const element of listOf(value)) kind.write(writer, element);
      writer.join();
    },
    takes: (wireType) => wireType === WireType.Length || wireType === kind.wireType,
    decode(reader, wireType, held) {
      const elements = listOf(held);
      if (wireType === kind.wireType) {
        elements.push(kind.read(reader));
        return elements;
      }
      const end = reader.uint32() + reader.pos;
      while (reader.pos < end) elements.push(kind.read(reader));
      return elements;
    },
  };
}

type NamedField = readonly [key: string, field: Field];

interface Layout {
  /** In the order of declaration. */
  readonly fields: readonly NamedField[];
  readonly byNumber: ReadonlyMap<number, NamedField>;
  readonly hasOnlyLists: boolean;
}

function layOut(table: Fields): Layout {
  const fields: NamedField[] = [];
  const byNumber = new Map<number, NamedField>();
  for (const [key, [number, type]] of Object.entries(table)) {
    const field = isList(type) ? list(number, kindOf(type.each)) : single(number, kindOf(type));
    fields.push([key, field]);
    byNumber.set(number, [key, field]);
  }
  return { fields, byNumber, hasOnlyLists: Object.values(table).every(([, type]) => isList(type)) };
}

const NOTHING: Readonly<Record<string, unknown>> = {};

/** Where members are looked up: a text or a number that stands in an object's place has none. */
function membersOf(value: unknown): Readonly<Record<string, unknown>> {
  return typeof value === "object" && value !== null ? (value as Record<string, unknown>) : NOTHING;
}

type AnyRecord = Record<string, unknown>;

function codec(name: string, table: Fields): Message<AnyRecord> {
  let laidOut: Layout | undefined;
  /** Laid out on first use: most messages are never met in a run. */
  function layout(): Layout {
    laidOut ??= layOut(table);
    return laidOut;
  }

  function encode(record: AnyRecord, writer = new (loadWire().BinaryWriter)()): BinaryWriter {
    for (const [key, field] of layout().fields) field.encode(writer, record[key]);
    return writer;
  }

  function decode(input: BinaryReader | Uint8Array, length?: number): AnyRecord {
    const reader = input instanceof Uint8Array ? new (loadWire().BinaryReader)(input) : input;
    const end = length === undefined ? reader.len : reader.pos + length;
    const record: AnyRecord = {};
    for (const [key, field] of layout().fields) record[key] = field.initial();

    while (reader.pos < end) {
      const tag = reader.uint32();
      const wireType = tag & 7;
      const [key, field] = layout().byNumber.get(tag >>> 3) ?? [];
      if (key !== undefined && field?.takes(wireType)) {
        record[key] = field.decode(reader, wireType, record[key]);
        continue;
      }
      if (tag === 0 || wireType === END_OF_GROUP) break;
      reader.skip(wireType, tag >>> 3);
    }
    return record;
  }

  function fromJSON(json: unknown): AnyRecord {
    const { fields, hasOnlyLists } = layout();
    if (isAbsent(json) && !hasOnlyLists) throw new TypeError(`${name} cannot be read from ${json}`);
    const members = membersOf(json);
    const record: AnyRecord = {};
    for (const [key, field] of fields) record[key] = field.fromJSON(members[key]);
    return record;
  }

  function toJSON(record: AnyRecord): AnyRecord {
    const json: AnyRecord = {};
    for (const [key, field] of layout().fields) {
      const member = field.toJSON(record[key]);
      if (member !== undefined) json[key] = member;
    }
    return json;
  }

  function fromPartial(part: PartOf<AnyRecord>): AnyRecord {
    const { fields } = layout();
    if (isAbsent(part) && fields.length > 0) throw new TypeError(`${name} cannot be built from ${part}`);
    const members = membersOf(part);
    const record: AnyRecord = {};
    for (const [key, field] of fields) record[key] = field.fromPartial(members[key]);
    return record;
  }

  return { encode, decode, fromJSON, toJSON, create: (part) => fromPartial(part ?? {}), fromPartial };
}

/**
 * A message of the gateway's protocol: its fields by their JSON keys, each with its number and type, in the order in
 * which they are written.
 */
export function message<const F extends Fields>(name: string, fields: F): Message<RecordFrom<F>> {
  // The one implementation handles every record member by member; that those members add up to this record type is
  // what the table says.
  return codec(name, fields) as unknown as Message<RecordFrom<F>>;
}
