/*
 * Pins down how records described by a field table are read from JSON, written to JSON, completed
 * with defaults and converted to and from the protobuf wire format. Nearly all cases go through
 * `Sample`, which combines the scalar kinds with an enumeration, a nested record and lists. They
 * compare with `defaults`, where nothing is set, or with `full`, where every field differs from
 * its default. The hexadecimal cases depend on the field numbers in `Sample`, so renumbering a
 * field breaks them.
 */
import { BinaryWriter } from "@bufbuild/protobuf/wire";
import { describe, expect, it, test } from "vitest";
import { message, repeated } from "./codec";
import { converters, enumeration } from "./enumeration";
import { bool, bytes, double, float, int32, int64, string, uint64 } from "./kinds";

/**
 * The gap between 1 and 7 lets the tests use 2 as an unknown number that lies within the range.
 */
const Grade = enumeration({ NONE: 0, LOW: 1, HIGH: 7 });
const [gradeFromJSON, gradeToJSON] = converters(Grade);

const Wrapped = message("Wrapped", { value: [1, string] });

// `texts` is written between `count` and `exact` although its number is higher.
const Sample = message("Sample", {
  text: [1, string],
  flag: [2, bool],
  count: [3, int32],
  texts: [16, repeated(string)],
  exact: [4, double],
  big: [5, uint64],
  grade: [6, Grade],
  wrapped: [7, Wrapped],
  grades: [8, repeated(Grade)],
  records: [9, repeated(Wrapped)],
  signed: [10, int64],
  small: [11, float],
  raw: [12, bytes],
  numbers: [13, repeated(int32)],
});

/**
 * `wrapped` is absent because a nested record that is not set stays undefined, while a list
 * becomes empty.
 */
const defaults = {
  text: "",
  flag: false,
  count: 0,
  texts: [],
  exact: 0,
  big: 0,
  grade: 0,
  grades: [],
  records: [],
  signed: 0,
  small: 0,
  raw: new Uint8Array(0),
  numbers: [],
};

/**
 * The values sit on edges that a round trip could lose: default values inside lists, a nested
 * record with only defaults, and the largest and smallest safe integers. 0.5 is exact in 32 bits,
 * so `small` comes back unchanged.
 */
const full = {
  text: "가방",
  flag: true,
  count: -3,
  texts: ["a", ""],
  exact: 2.5,
  big: Number.MAX_SAFE_INTEGER,
  grade: Grade.HIGH,
  wrapped: { value: "" },
  grades: [Grade.HIGH, Grade.NONE],
  records: [{ value: "x" }, { value: "" }],
  signed: Number.MIN_SAFE_INTEGER,
  small: 0.5,
  raw: new Uint8Array([0, 255, 128]),
  numbers: [0, -1, 300],
};

const hex = (data: Uint8Array) => Buffer.from(data).toString("hex");
const fromHex = (text: string) => new Uint8Array(Buffer.from(text.replaceAll(" ", ""), "hex"));

describe("reading JSON", () => {
  // Scalars follow JavaScript's conversions: "" is 0 as a number, and "false" is true as a flag.
  // Objects whose `toString` is not a function are the exception, because `String` and `Number`
  // would throw for them. "9007199254740993" is rounded to 2 ** 53 without an error, unlike in the
  // binary format. Enumerations accept only an exact name or a known number, and anything but a
  // list gives an empty list. Null within a list is converted, so it becomes "null" or 0 instead
  // of being dropped.
  test.each<[field: keyof typeof full, json: unknown, expected: unknown]>([
    ["text", 42, "42"],
    ["text", 1e21, "1e+21"],
    ["text", true, "true"],
    ["text", [1, [2, null]], "1,2,"],
    ["text", { toString: 1 }, "[object Object]"],
    ["count", " 42 ", 42],
    ["count", "", 0],
    ["count", "4 2", Number.NaN],
    ["count", "0x1F", 31],
    ["count", true, 1],
    ["count", 2.7, 2.7],
    ["count", [], 0],
    ["count", ["5"], 5],
    ["count", [1, 2], Number.NaN],
    ["count", { toString: 1 }, Number.NaN],
    ["big", "9007199254740993", 2 ** 53],
    ["flag", "false", true],
    ["flag", "", false],
    ["flag", 0, false],
    ["flag", [], true],
    ["grade", "HIGH", 7],
    ["grade", 7, 7],
    ["grade", "high", -1],
    ["grade", "7", -1],
    ["grade", 2, -1],
    ["raw", "AP+A", full.raw],
    ["wrapped", {}, { value: "" }],
    ["wrapped", "bare", { value: "" }],
    ["texts", [null, 1], ["null", "1"]],
    ["texts", "one", []],
    ["numbers", [null, "2"], [0, 2]],
    ["grades", [null, "LOW", 7], [-1, 1, 7]],
    ["records", { value: "x" }, []],
  ])("reads %s from %j", (field, json, expected) => {
    expect(Sample.fromJSON({ [field]: json })[field]).toEqual(expected);
  });

  it("uses the default for a missing or null field, and ignores unknown fields", () => {
    const nulls = Object.fromEntries(Object.keys(full).map((member) => [member, null]));
    for (const json of [{}, nulls, { other: 1 }, "text", []]) expect(Sample.fromJSON(json)).toEqual(defaults);
  });

  it("throws for null instead of a record, unless the record has only lists", () => {
    expect(() => Sample.fromJSON({ records: [null] })).toThrow("Wrapped");
    expect(message("Lists", { texts: [1, repeated(string)] }).fromJSON(null)).toEqual({ texts: [] });
    expect(message("Empty", {}).fromJSON(null)).toEqual({});
  });
});

describe("writing JSON", () => {
  it("leaves out default values, but keeps an empty record", () => {
    expect(Sample.toJSON(Sample.create())).toEqual({});
    expect(Sample.toJSON(Sample.create({ wrapped: {} }))).toEqual({ wrapped: {} });
  });

  it("writes fields in the order of the table, and can read the result", () => {
    // Defaults are left out as fields but kept as list elements, because dropping one would move
    // the others. So `wrapped` becomes {}, while `texts` keeps its "" and `numbers` its 0.
    const text = JSON.stringify(Sample.toJSON(full));
    expect(text).toBe(
      '{"text":"가방","flag":true,"count":-3,"texts":["a",""],"exact":2.5,"big":9007199254740991,"grade":"HIGH",' +
        '"wrapped":{},"grades":["HIGH","NONE"],"records":[{"value":"x"},{}],"signed":-9007199254740991,"small":0.5,' +
        '"raw":"AP+A","numbers":[0,-1,300]}',
    );
    expect(Sample.fromJSON(JSON.parse(text))).toEqual(full);
  });

  it("rounds only integer fields, and rounds .5 up", () => {
    // Halves go towards positive infinity, as with `Math.round`: -2.5 becomes -2 and 2.5 becomes
    // 3. List elements are rounded too.
    const halves = { ...Sample.create(), count: -2.5, big: 2.5, exact: 2.5, numbers: [0.5] };
    expect(Sample.toJSON(halves)).toEqual({ count: -2, big: 3, exact: 2.5, numbers: [1] });
  });
});

describe("create and fromPartial", () => {
  it("add missing fields at every level, and convert nothing", () => {
    // Null counts as missing here, but the text "7" stays a text although `count` is an integer
    // field.
    const part = { text: null, wrapped: {}, records: [{}], count: "7" };
    expect(Sample.fromPartial(part as never)).toEqual({
      ...defaults,
      count: "7",
      wrapped: { value: "" },
      records: [{ value: "" }],
    });
  });

  it("accept null only in create", () => {
    expect(Sample.create(null)).toEqual(defaults);
    expect(() => Sample.fromPartial(null as never)).toThrow("Sample");
    // `fromJSON` reads the same input as an empty list.
    expect(() => Sample.fromPartial({ texts: "one" } as never)).toThrow();
  });

  it("create a new list for each record", () => {
    // If the default list were shared, this "a" would appear in every record created later.
    Sample.create().texts.push("a");
    expect(Sample.create().texts).toEqual([]);
  });
});

describe("an enumeration", () => {
  it("maps names to numbers and numbers to names", () => {
    expect([Grade.HIGH, Grade[7], Grade.UNRECOGNIZED, Grade[-1]]).toEqual([7, "HIGH", -1, "UNRECOGNIZED"]);
  });

  // Some of these would be found by a plain lookup: "toString" is inherited by ordinary objects,
  // and "7" is a key of the reverse mapping from numbers to names.
  test.each([2, 7.5, "high", "7", "toString", "UNRECOGNIZED", -1, true, null, undefined, {}])(
    "does not recognize %j",
    (value) => {
      expect(gradeFromJSON(value)).toBe(-1);
      expect(gradeToJSON(value)).toBe("UNRECOGNIZED");
    },
  );

  it("converts a number to its name, but does not accept a name", () => {
    expect([gradeToJSON(7), gradeToJSON("HIGH")]).toEqual(["HIGH", "UNRECOGNIZED"]);
  });
});

describe("the binary format", () => {
  const encodeToHex = (part: Parameters<typeof Sample.create>[0]) => hex(Sample.encode(Sample.create(part)).finish());
  // A tag is the field number times 8 plus the wire type. 0x42 is 8 * 8 + 2 for `grades` and 0x6a
  // is 13 * 8 + 2 for `numbers`, each followed by length 0. The lists `texts` and `records` are
  // not packed and write nothing when empty.
  const emptyLists = "42006a00";

  it("decodes what it has encoded", () => {
    expect(Sample.decode(Sample.encode(full).finish())).toEqual(full);
  });

  // A negative int32 is extended to 64 bits, and at 7 bits per byte that takes ten bytes. The tag
  // of `texts` is 16 * 8 + 2 = 130, which no longer fits in 7 bits and becomes the two bytes 82
  // 01.
  test.each([
    ["only empty packed lists for a default record", {}, emptyLists],
    ["an empty record with length 0", { wrapped: {} }, `3a00${emptyLists}`],
    ["a negative number in ten bytes", { count: -1 }, `18ffffffffffffffffff01${emptyLists}`],
    [
      "the fields in the order of the table",
      { texts: ["a"], exact: 1 },
      `82010161${"21000000000000f03f"}${emptyLists}`,
    ],
  ])("writes %s", (_, part, bytesWritten) => {
    expect(encodeToHex(part)).toBe(bytesWritten);
  });

  // Tags decide what happens to each piece. In the case with skipped fields, a0 06 is 800, so
  // field 100 is unknown; 08 gives `text` a varint and 1a gives `count` a length, so both are
  // passed over. In the last case the nested record stops at its zero tag, yet reading resumes
  // after its declared 2 bytes, so `count` is still found.
  test.each<[string, string, Parameters<typeof Sample.create>[0]]>([
    ["a list with both packed and single elements", "40 07 42 02 00 01 40 07", { grades: [7, 0, 1, 7] }],
    ["an unknown enum number unchanged", "30 63", { grade: 99 as never }],
    ["the last of two records, without merging", "3a 03 0a 01 61 3a 00", { wrapped: {} }],
    [
      "but skips unknown fields and fields with a wrong wire type",
      "a0 06 05 0a 01 61 08 05 1a 01 62 18 02",
      { text: "a", count: 2 },
    ],
    ["up to a zero tag", "18 02 00 18 03", { count: 2 }],
    ["up to the end of a group", "18 02 0c 18 03", { count: 2 }],
    ["the next field after a record that ended early", "3a 02 00 00 18 02", { wrapped: {}, count: 2 }],
  ])("reads %s", (_, data, part) => {
    expect(Sample.decode(fromHex(data))).toEqual(Sample.create(part));
  });

  it("throws for 64-bit integers that are too large for a number", () => {
    // The tags are 5 * 8 = 40 for `big` and 10 * 8 = 80 for `signed`. Both values lie just one
    // beyond the safe range.
    const big = new BinaryWriter()
      .uint32(40)
      .uint64(2n ** 53n)
      .finish();
    const signed = new BinaryWriter()
      .uint32(80)
      .int64(-(2n ** 53n))
      .finish();
    expect(() => Sample.decode(big)).toThrow("Value is larger than Number.MAX_SAFE_INTEGER");
    expect(() => Sample.decode(signed)).toThrow("Value is smaller than Number.MIN_SAFE_INTEGER");
  });

  it("appends to a given writer and reads a given length", () => {
    // The inner call runs first, so "a" takes the first three bytes: tag, length and letter.
    // Without the length 3, decoding would go on and the later "b" would replace it.
    const writer = Wrapped.encode({ value: "b" }, Wrapped.encode({ value: "a" }));
    expect(Wrapped.decode(writer.finish(), 3)).toEqual({ value: "a" });
  });
});
