import type { BinaryReader, BinaryWriter } from "@bufbuild/protobuf/wire";
import { type AnyEnumeration, toEnumName, toEnumValue, type ValueOf } from "./enumeration";
import { type Kind, WireType } from "./kinds";
import { loadWire } from "./wire";

const END_OF_GROUP = 4;

/** Makes all fields optional, also in nested records. */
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

type SingleValue<T> = T extends { fromJSON(json: unknown): infer V } ? V : ValueOf<T>;
type FieldValue<T> = T extends List<infer Element> ? SingleValue<Element>[] : SingleValue<T>;
type MessageKeys<F extends Fields> = {
  [Key in keyof F]: F[Key][1] extends { create(): unknown } ? Key : never;
}[keyof F];

/** The record type of a message's table. Fields of a message type are optional, all others are required. */
export type RecordFrom<F extends Fields> = { [Key in Exclude<keyof F, MessageKeys<F>>]: FieldValue<F[Key][1]> } & {
  [Key in MessageKeys<F>]?: FieldValue<F[Key][1]>;
} extends infer R
  ? { [Key in keyof R]: R[Key] }
  : never;

/** The record type of a message. */
export type RecordOf<M> = M extends { fromJSON(json: unknown): infer R } ? R : never;

/** The type of a list field. */
export function repeated<const T extends SingleType>(each: T): List<T> {
  return { each };
}

/** The conversions of one field. */
interface Field {
  initial(): unknown;
  fromJSON(json: unknown): unknown;
  /** Returns undefined if the field is left out. */
  toJSON(value: unknown): unknown;
  fromPartial(part: unknown): unknown;
  encode(writer: BinaryWriter, value: unknown): void;
  /** True when the field can be decoded from this wire type. */
  accepts(wireType: number): boolean;
  decode(reader: BinaryReader, wireType: number, current: unknown): unknown;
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
    fromJSON: (json) => toEnumValue(table, json),
    toJSON: (value) => toEnumName(table, value),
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

function createSingleField(number: number, kind: Kind<unknown>): Field {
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
    accepts: (wireType) => wireType === kind.wireType,
    decode: (reader) => kind.read(reader),
  };
}

function requireList(value: unknown): unknown[] {
  if (Array.isArray(value)) return value;
  throw new TypeError("A list was expected");
}

function createListField(number: number, kind: Kind<unknown>): Field {
  const isPacked = kind.wireType !== WireType.Length;
  const tag = number * 8 + WireType.Length;
  return {
    initial: () => [],
    fromJSON: (json) => (Array.isArray(json) ? json.map((element) => kind.fromJSON(element)) : []),
    toJSON(value) {
      const elements = requireList(value);
      return elements.length === 0 ? undefined : elements.map((element) => kind.toJSON(element));
    },
    fromPartial: (part) => (isAbsent(part) ? [] : requireList(part).map((element) => kind.fromPartial(element))),
    encode(writer, value) {
      if (!isPacked) {
        for (const element of requireList(value)) kind.write(writer.uint32(tag), element);
        return;
      }
      // An empty packed list is written too.
      writer.uint32(tag).fork();
      for (const element of requireList(value)) kind.write(writer, element);
      writer.join();
    },
    accepts: (wireType) => wireType === WireType.Length || wireType === kind.wireType,
    decode(reader, wireType, current) {
      const elements = requireList(current);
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
  /** In the order of the table. */
  readonly fields: readonly NamedField[];
  readonly byNumber: ReadonlyMap<number, NamedField>;
  readonly hasOnlyLists: boolean;
}

function createLayout(table: Fields): Layout {
  const fields: NamedField[] = [];
  const byNumber = new Map<number, NamedField>();
  for (const [key, [number, type]] of Object.entries(table)) {
    const field = isList(type) ? createListField(number, kindOf(type.each)) : createSingleField(number, kindOf(type));
    fields.push([key, field]);
    byNumber.set(number, [key, field]);
  }
  return { fields, byNumber, hasOnlyLists: Object.values(table).every(([, type]) => isList(type)) };
}

const NO_MEMBERS: Readonly<Record<string, unknown>> = {};

/** Returns an empty object for a value that is not an object. */
function getMembers(value: unknown): Readonly<Record<string, unknown>> {
  return typeof value === "object" && value !== null ? (value as Record<string, unknown>) : NO_MEMBERS;
}

type AnyRecord = Record<string, unknown>;

function createCodec(name: string, table: Fields): Message<AnyRecord> {
  let cachedLayout: Layout | undefined;
  /** Creates the layout on first use, because most messages are never used. */
  function layout(): Layout {
    cachedLayout ??= createLayout(table);
    return cachedLayout;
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
      if (key !== undefined && field?.accepts(wireType)) {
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
    const members = getMembers(json);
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
    const members = getMembers(part);
    const record: AnyRecord = {};
    for (const [key, field] of fields) record[key] = field.fromPartial(members[key]);
    return record;
  }

  return { encode, decode, fromJSON, toJSON, create: (part) => fromPartial(part ?? {}), fromPartial };
}

/**
 * Defines a message of the gateway's protocol. Each field has its JSON key, its number and its type. Fields are written in
 * the order of the table.
 */
export function message<const F extends Fields>(name: string, fields: F): Message<RecordFrom<F>> {
  // The cast is needed because the implementation is the same for all tables and does not know the record type.
  return createCodec(name, fields) as unknown as Message<RecordFrom<F>>;
}
