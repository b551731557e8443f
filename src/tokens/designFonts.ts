import type { FontStyle } from "@/tokens/fonts";

const fontsStyleType = { Pretendard: "Pretendard" } as const;

const fontsStyleWeightType = {
  Bold: "Bold",
  SemiBold: "SemiBold",
  Medium: "Medium",
  Regular: "Regular",
  Light: "Light",
} as const;

interface FontSource {
  fontFamily: string;
  fontSize: number;
  /** Percent of the font size. */
  lineHeightRatio: number;
  /** Percent of the font size. Negative values move letters closer together. */
  letterSpacingRatio: number;
}

function source(weight: keyof typeof fontsStyleWeightType) {
  return (fontSize: number, lineHeightRatio: number, letterSpacingRatio = -1): FontSource => ({
    fontFamily: `${fontsStyleType.Pretendard}-${fontsStyleWeightType[weight]}`,
    fontSize,
    lineHeightRatio,
    letterSpacingRatio,
  });
}

const semiBold = source("SemiBold");
const medium = source("Medium");
const regular = source("Regular");

const defualtFontStyle = {
  Headline: {
    "24_SemiBold": semiBold(24, 140, -4),
    "26_SemiBold": semiBold(26, 140, -4),
    "32_SemiBoid": semiBold(32, 130, -4),
  },
  Title: {
    "22_SemiBold": semiBold(22, 138, -4),
    "22_Medium": medium(22, 138, -4),
    "20_SemiBold": semiBold(20, 140),
    "20_Medium": medium(20, 140),
    "18_SemiBold": semiBold(18, 142),
    "18_Medium": medium(18, 142),
  },
  Body: {
    "17_SemiBold": semiBold(17, 140),
    "17_Medium": medium(17, 140),
    "17_Regular": regular(17, 140),
    "16_SemiBold": semiBold(16, 140),
    "16_Medium": medium(16, 140),
    "16_Regular": regular(16, 140),
    "15_SemiBold": semiBold(15, 144),
    "15_Medium": medium(15, 144),
    "15_Regular": regular(15, 144),
    "14_SemiBold": semiBold(14, 140),
    "14_Medium": medium(14, 140),
    "14_Regular": regular(14, 140),
    "13_SemiBold": semiBold(13, 140),
    "13_Medium": medium(13, 140),
    "13_Regular": regular(13, 140),
    "16(Reading)_Medium": medium(16, 160),
    "16(Reading)_Regular": regular(16, 160),
    "15(Reading)_Medium": medium(15, 160),
    "15(Reading)_Regular": regular(15, 160),
  },
  Caption: {
    "12_SemiBold": semiBold(12, 146),
    "12_Medium": medium(12, 146),
    "12_Regular": regular(12, 146),
    "11_SemiBold": semiBold(11, 142),
    "11_Medium": medium(11, 142),
    "11_Regular": regular(11, 142),
    "10_SemiBold": semiBold(10, 140),
    "10_Medium": medium(10, 140),
    "10_Regular": regular(10, 140),
    "9_SemiBold": semiBold(9, 140),
  },
} as const;

type FontTable = typeof defualtFontStyle;
type Converted<Value> = { [Group in keyof FontTable]: { [Key in keyof FontTable[Group]]: Value } };

function convertGroup<Key extends string, Value>(
  group: Record<Key, FontSource>,
  convert: (entry: FontSource) => Value,
): Record<Key, Value> {
  const entries = Object.entries<FontSource>(group).map(([key, entry]) => [key, convert(entry)]);
  return Object.fromEntries(entries) as Record<Key, Value>;
}

function convertTable<Value>(table: FontTable, convert: (entry: FontSource) => Value): Converted<Value> {
  return {
    Headline: convertGroup(table.Headline, convert),
    Title: convertGroup(table.Title, convert),
    Body: convertGroup(table.Body, convert),
    Caption: convertGroup(table.Caption, convert),
  };
}

function toFontStyle({ fontFamily, fontSize, lineHeightRatio, letterSpacingRatio }: FontSource): Required<FontStyle> {
  return {
    fontFamily,
    fontSize,
    lineHeight: (fontSize * lineHeightRatio) / 100,
    letterSpacing: (fontSize * letterSpacingRatio) / 100,
  };
}

function toDeclarations(entry: FontSource): string {
  const { fontFamily, fontSize, lineHeight, letterSpacing } = toFontStyle(entry);
  return `font-family: ${fontFamily}; font-size: ${fontSize}px; line-height: ${lineHeight}px; letter-spacing: ${letterSpacing}px;`;
}

const convertToVeskAppTypography = (table: FontTable) => convertTable(table, toFontStyle);
const convertToVeskWebTypography = (table: FontTable) => convertTable(table, toDeclarations);

/** The design system's text styles for React Native. */
export const appFontStyle = convertToVeskAppTypography(defualtFontStyle);

/** The same styles as CSS, for web pages. */
export const webFontStyle = convertToVeskWebTypography(defualtFontStyle);
