import { useCallback } from "react";
import type { LinkDto } from "@/api/protocol/records/banner";
import { toRoutableDeepLink } from "@/features/home/blocks/toRoutableDeepLink";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { readConnection } from "@/platform/network";
import { showOfflinePopup } from "@/ui/overlay/popup/showOfflinePopup";

interface BlockLink {
  link?: LinkDto;
  /** Logs the tap. It runs before the link opens. */
  log: () => void;
}

/** Returns the function that opens a banner's or shortcut's link, or shows a message if the device is offline. */
export function useBlockLink() {
  const { routeDeepLink } = useDeepLinkHandle();

  return useCallback(
    async ({ link, log }: BlockLink) => {
      if ((await readConnection()) !== "connected") {
        showOfflinePopup();
        return;
      }
      const deepLink = link?.deepLink?.value;
      if (!deepLink) return;
      log();
      return routeDeepLink(toRoutableDeepLink(deepLink));
    },
    [routeDeepLink],
  );
}
