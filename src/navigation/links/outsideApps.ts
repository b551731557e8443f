import { Platform } from "react-native";
import { buildSettings } from "@/config/appConfig";
import { openAddress, openInBrowser } from "@/platform/links";

const { cafe, cafeAppId, instagram, instagramStoreUrl, kakaoChannelUrl } = buildSettings.accounts;

/** Opens an app, or a web page if the app is not installed. */
async function openApp(address: string, fallbackPage: string) {
  try {
    await openAddress(address);
  } catch {
    await openInBrowser(fallbackPage);
  }
}

export function openCafe() {
  const page = `https://cafe.naver.com/${cafe}`;
  return openApp(`navercafe://cafe?${new URLSearchParams({ cafeUrl: cafe, appId: cafeAppId })}`, page);
}

export function openInstagram() {
  const playStore = "https://play.google.com/store/apps/details?id=com.instagram.android";
  return openApp(`instagram://user?username=${instagram}`, Platform.OS === "ios" ? instagramStoreUrl : playStore);
}

export function openKakaoChannel() {
  return openAddress(kakaoChannelUrl);
}
