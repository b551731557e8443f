export interface FontStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
}

type StyleMaker = (fontSize: number, lineHeight: number, letterSpacing?: number) => FontStyle;

function family(fontFamily: string): StyleMaker {
  return (fontSize, lineHeight, letterSpacing) =>
    letterSpacing === undefined
      ? { fontFamily, fontSize, lineHeight }
      : { fontFamily, fontSize, lineHeight, letterSpacing };
}

const plain = family("Pretendard");
const bold = family("Pretendard-Bold");
const semiBold = family("Pretendard-SemiBold");
const medium = family("Pretendard-Medium");
const regular = family("Pretendard-Regular");
const serif = family("Cormorant-Bold");

/**
 * Text styles by group and key. The letter of a short key (b15, m14, l13) is a rank within its group, not a font
 * weight: `title.m20` is semi-bold.
 */
export const fontsStyle = {
  headline: {
    semiBold26: plain(26, 40, -2.6),
    semiBold24: plain(24, 34, -1),
    semiBold22: plain(22, 34, -1.76),
    semiBold20: plain(20, 28, -1),
  },
  label: {
    bold20: bold(20, 28, -0.4),
    semiBold20: semiBold(20, 28, -0.4),
    bold18: bold(18, 26),
    semiBold18: semiBold(18, 26),
    bold17: bold(17, 24),
    semiBold17: semiBold(17, 24),
    bold16: bold(16, 22),
    semiBold16: semiBold(16, 22),
    bold15: bold(15, 21),
    semiBold15: semiBold(15, 21),
    bold14: bold(14, 20),
    semiBold14: semiBold(14, 20),
    bold13: bold(13, 18),
    semiBold13: semiBold(13, 18),
    medium13: medium(13, 18),
    bold12: bold(12, 16),
    semiBold12: semiBold(12, 16),
    bold11: bold(11, 12),
    semiBold11: semiBold(11, 15),
  },
  bodyText: {
    medium17: medium(17, 24),
    regular17: regular(17, 24),
    medium16: medium(16, 22),
    regular16: regular(16, 22),
    medium15: medium(15, 21),
    regular15: regular(15, 21),
    semiBold14: semiBold(14, 20),
    medium14: medium(14, 20),
    regular14: regular(14, 20),
    semiBold13: semiBold(13, 18),
    medium13: medium(13, 18),
    regular13: regular(13, 18),
    semiBold12: semiBold(12, 18),
    medium12: medium(12, 16),
    regular12: regular(12, 16),
    medium11: medium(11, 15),
    regular11: regular(11, 15),
    medium10: medium(10, 14),
    regular10: regular(10, 14),
  },
  title: {
    m26: regular(26, 31),
    b30: bold(30, 40),
    b26: semiBold(26, 36),
    b24: bold(24, 30),
    m24: medium(24, 30),
    b22: bold(22, 30),
    m22: semiBold(22, 30),
    l22: medium(22, 30),
    b20: bold(20, 24),
    m20: semiBold(20, 30),
    b18: bold(18, 22),
    m44: medium(44, 52),
    mCormorant44: family("Cormorant-Medium")(44, 52),
  },
  subTitle: {
    m20: regular(20, 24),
    b17: bold(17, 24),
    b18: bold(18, 22),
    m18: medium(18, 22),
    b16: bold(16, 20),
    b15: bold(15, 20),
  },
  card: {
    b15: semiBold(15, 17),
    b14: bold(14, 17),
    m14: semiBold(14, 17),
    l14: regular(14, 17),
    b13: bold(13, 16),
    m13: semiBold(13, 16),
    l13: regular(13, 16),
    b12: bold(12, 14),
    b11: bold(11, 14),
    m11: semiBold(11, 14),
  },
  body: {
    b20: bold(20, 22),
    b18: semiBold(18, 26),
    l18: regular(18, 26),
    b17: bold(17, 24),
    m17: medium(17, 24),
    l17: regular(17, 24),
    b16: semiBold(16, 22),
    m16: medium(16, 22),
    l16: regular(16, 22),
    b15: semiBold(15, 22),
    m15: medium(15, 22),
    l15: regular(15, 22),
    b14: bold(14, 20),
    m14: medium(14, 20),
    l14: regular(14, 20),
    b13: bold(13, 18),
    m13: medium(13, 18),
    l13: regular(13, 18),
    b12: bold(12, 14),
    m12: medium(12, 14),
    l12: regular(12, 14),
    b11: bold(11, 14),
    m11: medium(11, 14),
    l11: regular(11, 14),
    s11: semiBold(11, 14),
    b10: bold(10, 14),
    m10: medium(10, 14),
    l10: regular(10, 14),
    m9: medium(9, 14),
  },
  menu: { b09: semiBold(9, 14), b10: semiBold(10, 10), m10: medium(10, 10) },
  banner: { m36: medium(36, 44), m26: medium(26, 36) },
  cormorant: { b44: serif(44, 52), b36: serif(36, 44), b15: serif(15, 18), b14: serif(14, 16) },
} as const satisfies Record<string, Record<string, FontStyle>>;

/** The same styles under the name that most components use. `display.semiBoldBold36` is empty. */
export const fonts = { ...fontsStyle, display: { semiBoldBold36: {} } };

/** Maps the font type that the server sends with a section title to a font family. */
export const fontsType = {
  PRETENDARD: "Pretendard-Bold",
  CORMORANT: "Cormorant-Bold",
  NANUM_MYEONGJO: "NanumMyeongjoBold",
  DIDOT: "Didot-Bold",
  NOTOSERIF: "NotoSerifKR-SemiBold",
  ADDINGTONCF: "AddingtonCF-Regular",
} as const;

export function getFontType(fontType?: string | null): string {
  const families: Partial<Record<string, string>> = fontsType;
  return families[fontType ?? ""] ?? fontsType.PRETENDARD;
}
