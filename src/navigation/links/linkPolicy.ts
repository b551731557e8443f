import { Platform } from "react-native";
import { openAddress, openFromPage } from "@/platform/links";
import { isWebAddress } from "@/platform/webView/origin";

/** If the app for a link is missing, it is nearly always this messenger. */
const MESSENGER_IN_STORE = "https://play.google.com/store/apps/details?id=com.kakao.talk&hl=ko";

async function openInApp(address: string) {
  try {
    await openFromPage(address);
  } catch {
    if (Platform.OS === "android") await openAddress(MESSENGER_IN_STORE);
  }
}

export const loadsInView = (address: string) => isWebAddress(address) || address.startsWith("about:");

/** For a web view's `shouldLoad`: web pages load in the view, all other addresses open in their app. */
export function onShouldStartLoadWithRequest(address: string): boolean {
  if (loadsInView(address)) return true;
  openInApp(address).catch(() => undefined);
  return false;
}
