import { startActivityAsync } from "expo-intent-launcher";
import { Linking, Platform } from "react-native";
import { getStorePage, toPlainAddress, toSafeAddress } from "./intent";
import type { Links } from "./types";

const CHROME_PAGE = "googlechrome://navigate?url=";
const FLAG_ACTIVITY_NEW_TASK = 0x10000000;
/** The error code for a second link while the app of the first one is being started. Some pages send each link twice. */
const ALREADY_STARTING = "E_ACTIVITY_ALREADY_STARTED";

const links: Links = {
  // On iOS this rejects for schemes that the app's settings do not declare.
  canOpen: (address) => Linking.canOpenURL(toPlainAddress(address)).catch(() => false),
  async openAddress(address) {
    await Linking.openURL(toPlainAddress(address));
  },
  async openFromPage(address) {
    const data = toSafeAddress(address);
    if (Platform.OS !== "android") return openAddress(data);
    const category = "android.intent.category.BROWSABLE";
    try {
      await startActivityAsync("android.intent.action.VIEW", { data, category, flags: FLAG_ACTIVITY_NEW_TASK });
    } catch (error) {
      const storePage = getStorePage(address);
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
