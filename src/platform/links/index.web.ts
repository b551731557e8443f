import { showAlert } from "../alert";
import { toPlainAddress, toSafeAddress } from "./intent";
import type { Links } from "./types";

const isWebPage = (address: string) => /^https?:/.test(address);

const links: Links = {
  /** False for links to apps, because a browser does not know which apps are installed. */
  canOpen: async (address) => isWebPage(address) || /^(tel|mailto|sms):/.test(address),
  async openAddress(address) {
    if (isWebPage(address)) return openTab(address);
    if (!(await canOpen(address))) throw new Error(`No app is known to open "${address}"`);
    window.location.assign(toPlainAddress(address));
  },
  openFromPage: async (address) => openAddress(toSafeAddress(address)),
  openInBrowser: async (address) => openTab(address),
  openAppSettings: async () => showAlert("브라우저의 사이트 설정에서 권한을 바꿀 수 있어요."),
  openNetworkSettings: async () => showAlert("기기의 네트워크 설정을 확인해 주세요."),
};

function openTab(address: string): void {
  const tab = window.open(address);
  if (!tab) throw new Error(`The browser blocked a new tab for "${address}"`);
  tab.opener = null;
}

export const { canOpen, openAddress, openFromPage, openInBrowser, openAppSettings, openNetworkSettings } = links;
