import type { TextStyle } from "react-native";
import { colors } from "@/tokens/colors";

/** Each weight of the app's typeface is a font family of its own. */
const FAMILY_BY_WEIGHT: Partial<Record<string, string>> = {
  normal: "Pretendard-Regular",
  400: "Pretendard-Regular",
  500: "Pretendard-Medium",
  600: "Pretendard-SemiBold",
  700: "Pretendard-Bold",
  800: "Pretendard-Bold",
  900: "Pretendard-Bold",
  bold: "Pretendard-Bold",
};

const bold: TextStyle = { fontFamily: FAMILY_BY_WEIGHT.bold };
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

/** Converts "14px", "1.2em" or "120%" to pixels. Other lengths give undefined. */
function toPixels(length: string, fontSize: number): number | undefined {
  const [, amount, unit] = /^(\d*\.?\d+)(px|em|%)$/.exec(length) ?? [];
  if (unit === "px") return Number(amount);
  if (unit === "em") return Number(amount) * fontSize;
  if (unit === "%") return (Number(amount) / 100) * fontSize;
  return undefined;
}

/** Changes the font size, and raises the line height if the text would not fit. */
function resize(style: TextStyle, length: string): TextStyle {
  const fontSize = toPixels(length, fontSizeOf(style));
  if (!fontSize) return {};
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
  "line-height": (value, style) => ({ lineHeight: toPixels(value, fontSizeOf(style)) ?? style.lineHeight }),
  "font-weight": (value, style) => ({ fontFamily: FAMILY_BY_WEIGHT[value] ?? style.fontFamily }),
  "font-family": (value, style) => ({
    fontFamily: Object.values(FAMILY_BY_WEIGHT).find((family) => family && value.includes(family)) ?? style.fontFamily,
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
    const [, property = "", value = ""] = /^\s*([\w-]+)\s*:\s*(.*?)\s*(?:!important)?\s*$/s.exec(declaration) ?? [];
    const name = property.toLowerCase();
    if (Object.hasOwn(CSS_PROPERTIES, name)) style = { ...style, ...CSS_PROPERTIES[name]?.(value, style) };
  }
  return style;
}
