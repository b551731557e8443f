import { expect, test } from "vitest";
import { colors } from "./designColors";
import { appFontStyle, webFontStyle } from "./designFonts";
import { createTheme } from "./theme";

test("text styles are computed from their size and ratios without rounding", () => {
  expect(appFontStyle.Headline["32_SemiBoid"]).toEqual({
    fontFamily: "Pretendard-SemiBold",
    fontSize: 32,
    lineHeight: 41.6,
    letterSpacing: -1.28,
  });
  expect(webFontStyle.Caption["12_Medium"]).toBe(
    "font-family: Pretendard-Medium; font-size: 12px; line-height: 17.52px; letter-spacing: -0.12px;",
  );
});

test("createTheme replaces the given parts and keeps the defaults for the rest", () => {
  const night = { ...colors, BW: { 100: "#FFFFFF", 0: "#000000" } };
  expect(createTheme({ colors: night, typography: null })).toEqual({ ...createTheme(), colors: night });
});
