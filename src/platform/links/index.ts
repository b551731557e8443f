import { Linking, Platform } from "react-native";
import { plainAddress } from "./intent";
import type { Links } from "./types";

const CHROME_PAGE = "googlechrome://navigate?url=";
const WIFI_SETTINGS = "App-Prefs:root=WIFI";

const links: Links = {
  canOpen: (address) => Linking.canOpenURL(plainAddress(address)),
  async openAddress(address) {
    await Linking.openURL(plainAddress(address));
  },
  async openInBrowser(address) {
    const inChrome = Platform.OS === "android" && (await canOpen(CHROME_PAGE));
    await Linking.openURL(inChrome ? CHROME_PAGE + address : address);
  },
  openAppSettings: () => Linking.openSettings(),
  openNetworkSettings: () => (Platform.OS === "ios" ? openAddress(WIFI_SETTINGS) : openAppSettings()),
};

export const { canOpen, openAddress, openInBrowser, openAppSettings, openNetworkSettings } = links;
