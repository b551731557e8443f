import { Platform } from "react-native";
import { openAddress, openFromPage } from "@/platform/links";
import { isWebAddress } from "@/platform/webView/origin";

/** Nearly every app that a page asks for, and that is missing, is this messenger. */
const MESSENGER_IN_STORE = "https://play.google.com/store/apps/details?id=com.kakao.talk&hl=ko";

async function openOtherApp(address: string) {
  try {
    await openFromPage(address);
  } catch {
    if (Platform.OS === "android") await openAddress(MESSENGER_IN_STORE);
  }
}

/** For a web view's `shouldLoad`: web pages load inside; any other address goes to its app, and the page stays. */
export function onShouldStartLoadWithRequest(address: string): boolean {
  if (isWebAddress(address) || address.startsWith("about:")) return true;
  openOtherApp(address).catch(() => undefined);
  return false;
}
