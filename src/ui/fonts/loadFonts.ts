import { loadAsync } from "expo-font";

/** The first screen waits for the fonts, because phones do not update the layout of text that is already rendered. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    Pretendard: require("pretendard/dist/public/static/Pretendard-Regular.otf"),
    "Pretendard-Regular": require("pretendard/dist/public/static/Pretendard-Regular.otf"),
    "Pretendard-Medium": require("pretendard/dist/public/static/Pretendard-Medium.otf"),
    "Pretendard-SemiBold": require("pretendard/dist/public/static/Pretendard-SemiBold.otf"),
    "Pretendard-Bold": require("pretendard/dist/public/static/Pretendard-Bold.otf"),
    "Cormorant-Medium": require("@/assets/fonts/Cormorant-Medium.ttf"),
    "Cormorant-Bold": require("@/assets/fonts/Cormorant-Bold.ttf"),
    NanumMyeongjoBold: require("@/assets/fonts/Myeongjo-Bold.ttf"),
    "Didot-Bold": require("@/assets/fonts/BodoniModa-Bold.ttf"),
    "NotoSerifKR-SemiBold": require("@/assets/fonts/NotoSerifKR-SemiBold.ttf"),
    "AddingtonCF-Regular": require("@/assets/fonts/Newsreader-Regular.ttf"),
  });
}
