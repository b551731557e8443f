const regular: string = require("pretendard/dist/web/static/woff2-subset/Pretendard-Regular.subset.woff2");
const medium: string = require("pretendard/dist/web/static/woff2-subset/Pretendard-Medium.subset.woff2");
const semiBold: string = require("pretendard/dist/web/static/woff2-subset/Pretendard-SemiBold.subset.woff2");
const bold: string = require("pretendard/dist/web/static/woff2-subset/Pretendard-Bold.subset.woff2");

const sansFaces = {
  Pretendard: regular,
  "Pretendard-Regular": regular,
  "Pretendard-Medium": medium,
  "Pretendard-SemiBold": semiBold,
  "Pretendard-Bold": bold,
};

const serifFaces: Record<string, string> = {
  "Cormorant-Medium": require("@/assets/fonts/Cormorant-Medium.woff2"),
  "Cormorant-Bold": require("@/assets/fonts/Cormorant-Bold.woff2"),
  NanumMyeongjoBold: require("@/assets/fonts/Myeongjo-Bold.woff2"),
  "Didot-Bold": require("@/assets/fonts/BodoniModa-Bold.woff2"),
  "NotoSerifKR-SemiBold": require("@/assets/fonts/NotoSerifKR-SemiBold.woff2"),
  "AddingtonCF-Regular": require("@/assets/fonts/Newsreader-Regular.woff2"),
};

/** Same as on phones: Korean text wraps between words, and a focused input has no outline. */
const phoneStyles = "body{word-break:keep-all}input:focus,textarea:focus{outline:none}";

/**
 * Uses a Korean font of the device until the font file is loaded, and for rare syllables that the file does not
 * contain.
 */
function localFontFace(family: string): string {
  const weight = /SemiBold|Bold/.test(family) ? "Bold" : "Regular";
  const names = [`AppleSDGothicNeo-${weight}`, `Noto Sans CJK KR ${weight}`, `Noto Sans KR ${weight}`, "Malgun Gothic"];
  return `@font-face{font-family:"${family}";src:${names.map((name) => `local("${name}")`).join()}}`;
}

function webFontFace(family: string, url: string): string {
  return `@font-face{font-family:"${family}";src:url("${url}") format("woff2");font-display:swap}`;
}

/** Only declares the fonts. The browser downloads each one when a text first uses it. */
export async function loadFonts(): Promise<void> {
  const style = document.createElement("style");
  style.textContent = [
    phoneStyles,
    ...Object.keys(sansFaces).map(localFontFace),
    ...Object.entries({ ...sansFaces, ...serifFaces }).map(([family, url]) => webFontFace(family, url)),
  ].join("\n");
  document.head.append(style);
}
