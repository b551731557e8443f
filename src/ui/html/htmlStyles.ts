import type { TextStyle } from "react-native";
import { colors } from "@/tokens/colors";

/** Each weight of the app's typeface is a font family of its own. */
const FAMILY_BY_WEIGHT = new Map([
  ["normal", "Pretendard-Regular"],
  ["400", "Pretendard-Regular"],
  ["500", "Pretendard-Medium"],
  ["600", "Pretendard-SemiBold"],
  ["700", "Pretendard-Bold"],
  ["800", "Pretendard-Bold"],
  ["900", "Pretendard-Bold"],
  ["bold", "Pretendard-Bold"],
]);

const bold: TextStyle = { fontFamily: FAMILY_BY_WEIGHT.get("bold") };
const italic: TextStyle = { fontStyle: "italic" };
const underlined: TextStyle = { textDecorationLine: "underline" };
const struckThrough: TextStyle = { textDecorationLine: "line-through" };

const TAG_STYLES: Partial<Record<string, TextStyle>> = {
  a: { ...underlined, color: colors.blue.blue900 },
  b: bold,
  strong: bold,
  th: bold,
  h1: bold,
  h2: bold,
  h3: bold,
  h4: bold,
  h5: bold,
  h6: bold,
  i: italic,
  em: italic,
  u: underlined,
  ins: underlined,
  s: struckThrough,
  strike: struckThrough,
  del: struckThrough,
  center: { textAlign: "center" },
};

const TAG_FONT_SIZES: Partial<Record<string, string>> = {
  h1: "2em",
  h2: "1.5em",
  h3: "1.17em",
  h5: "0.83em",
  h6: "0.67em",
  small: "0.83em",
  big: "1.2em",
};

/** Text without a font size has 14 on phones. */
export const fontSizeOf = (style: TextStyle) => style.fontSize ?? 14;

/** Sizes in "em" multiply in nested elements, for example in headings that are not closed. */
const MAX_FONT_SIZE = 100;

/** Converts "14px", "12pt", "1.2em" or "120%" to pixels. Other lengths give undefined. */
function toPixels(length: string, fontSize: number): number | undefined {
  const [, amount, unit] = /^(\d+(?:\.\d+)?|\.\d+)(px|pt|em|%)$/.exec(length) ?? [];
  if (unit === "px") return Number(amount);
  if (unit === "pt") return (Number(amount) * 4) / 3;
  if (unit === "em") return Number(amount) * fontSize;
  if (unit === "%") return (Number(amount) / 100) * fontSize;
  return undefined;
}

/** Changes the font size, and raises the line height if the text would not fit. */
function resize(style: TextStyle, length: string): TextStyle {
  const fontSize = Math.min(toPixels(length, fontSizeOf(style)) ?? 0, MAX_FONT_SIZE);
  if (fontSize === 0) return {};
  return { fontSize, lineHeight: style.lineHeight && Math.max(style.lineHeight, Math.round(fontSize * 1.3)) };
}

function readTextDecoration(value: string): TextStyle {
  if (value.includes("line-through")) return struckThrough;
  return value.includes("underline") ? underlined : { textDecorationLine: "none" };
}

const ALIGNMENTS = ["left", "center", "right", "justify"] as const;

/** Converts the supported properties of a `style` attribute to text styles. */
const CSS_PROPERTIES: Partial<Record<string, (value: string, style: TextStyle) => TextStyle>> = {
  color: (color) => ({ color }),
  "background-color": (backgroundColor) => ({ backgroundColor }),
  "font-size": (value, style) => resize(style, value),
  // A number without a unit is relative to the font size, like "em".
  "line-height": (value, style) => ({
    lineHeight: toPixels(value, fontSizeOf(style)) || toPixels(`${value}em`, fontSizeOf(style)) || style.lineHeight,
  }),
  "font-weight": (value, style) => ({ fontFamily: FAMILY_BY_WEIGHT.get(value) ?? style.fontFamily }),
  "font-family": (value, style) => ({
    fontFamily: [...FAMILY_BY_WEIGHT.values()].find((family) => value.includes(family)) ?? style.fontFamily,
  }),
  "font-style": (value) => ({ fontStyle: value === "italic" ? "italic" : "normal" }),
  "text-decoration": readTextDecoration,
  "text-decoration-line": readTextDecoration,
  "text-align": (value, style) => ({
    textAlign: ALIGNMENTS.find((alignment) => alignment === value) ?? style.textAlign,
  }),
};

export type TagStyles = Partial<Record<string, TextStyle>>;

/** Merges the styles of the parent, the tag and the `style` attribute. Later ones win. */
export function styleOfElement(tag: string, css: string, parentStyle: TextStyle, tagStyles: TagStyles): TextStyle {
  let style: TextStyle = { ...parentStyle, ...TAG_STYLES[tag] };
  style = { ...style, ...resize(style, TAG_FONT_SIZES[tag] ?? ""), ...tagStyles[tag] };
  for (const declaration of css.split(";")) {
    const [name = "", value = ""] = declaration
      .replace("!important", "")
      .split(":", 2)
      .map((part) => part.trim());
    const property = name.toLowerCase();
    // `style` contains the inherited values already, and phones do not support the keyword.
    if (value === "inherit" || !Object.hasOwn(CSS_PROPERTIES, property)) continue;
    style = { ...style, ...CSS_PROPERTIES[property]?.(value, style) };
  }
  return style;
}
