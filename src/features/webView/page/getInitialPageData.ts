import { appConfig } from "@/config/appConfig";
import { isStoreAddress } from "@/navigation/links/storeOrigin";
import { serviceGuideScrollVar } from "@/state/shell/sheets";
import type { UserRecord } from "@/state/user/userRecord";
import { screenHeight } from "@/tokens/screenSize";

/** Returns the data that store pages receive without a request. It contains the session's token. */
export function getInitialPageData(address: string, user: UserRecord | null, keyboardHeight: number | null) {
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

/** Returns the message that every page in a sheet receives after it has loaded. */
export function getInitialSheetMessage(): string {
  return JSON.stringify({ data: { codePushVersion: appConfig.APP_VERSION, scrollPosition: serviceGuideScrollVar() } });
}
