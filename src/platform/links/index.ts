import { startActivityAsync } from "expo-intent-launcher";
import { Linking, Platform } from "react-native";
import { toPlainAddress, toSafeAddress } from "./intent";
import { getAppStorePage, getPlayStorePage } from "./storePages";
import type { Links } from "./types";

const CHROME_PAGE = "googlechrome://navigate?url=";
const FLAG_ACTIVITY_NEW_TASK = 0x10000000;
/** The error code for a second link while the app of the first one is being started. Some pages send each link twice. */
const ALREADY_STARTING = "E_ACTIVITY_ALREADY_STARTED";

function startBrowsableApp(data: string) {
  const category = "android.intent.category.BROWSABLE";
  return startActivityAsync("android.intent.action.VIEW", { data, category, flags: FLAG_ACTIVITY_NEW_TASK });
}

const links: Links = {
  // On iOS this rejects for schemes that the app's settings do not declare.
  canOpen: (address) => Linking.canOpenURL(toPlainAddress(address)).catch(() => false),
  async openAddress(address) {
    await Linking.openURL(toPlainAddress(address));
  },
  async openFromPage(address) {
    const data = toSafeAddress(address);
    const isAndroid = Platform.OS === "android";
    try {
      await (isAndroid ? startBrowsableApp(data) : openAddress(data));
    } catch (error) {
      // On iPhones, opening also fails if the user declines the system's question whether to switch to the app.
      if (!isAndroid && (await canOpen(data))) return;
      const storePage = isAndroid ? getPlayStorePage(address) : getAppStorePage(data);
      if (!storePage || Object(error).code === ALREADY_STARTING) throw error;
      await openAddress(storePage);
    }
  },
  async openInBrowser(address) {
    const inChrome = Platform.OS === "android" && (await canOpen(CHROME_PAGE));
    await Linking.openURL(inChrome ? CHROME_PAGE + address : address);
  },
  openAppSettings: () => Linking.openSettings(),
  // Apple rejects apps that open any other page of the settings.
  openNetworkSettings: () => Linking.openSettings(),
};

export const { canOpen, openAddress, openFromPage, openInBrowser, openAppSettings, openNetworkSettings } = links;
