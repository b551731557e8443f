import { appConfig } from "@/config/appConfig";
import { isStoreAddress } from "@/navigation/links/storeOrigin";
import type { UserRecord } from "@/state/person/userRecord";
import { serviceGuideScrollVar } from "@/state/shell/sheets";
import { screenHeight } from "@/tokens/screenSize";

/** What a page of the store is told without asking. It carries the session. */
export function loadPush(address: string, user: UserRecord | null, keyboardHeight: number | null) {
  if (!isStoreAddress(address)) return undefined;
  if (address.includes("contents")) return { data: user?.accessToken };
  if (address.includes("invite")) return { data: user };
  return {
    data: {
      token: user?.accessToken,
      keyboardHeight,
      windowHeight: screenHeight,
      codePushVersion: appConfig.APP_VERSION,
    },
  };
}

/** What every page in a sheet is told once it has loaded. */
export function sheetLoadPush(): string {
  return JSON.stringify({ data: { codePushVersion: appConfig.APP_VERSION, scrollPosition: serviceGuideScrollVar() } });
}
