import { useCallback } from "react";
import type { LinkDto } from "@/api/protocol/records/banner";
import { toRoutableDeepLink } from "@/features/home/blocks/toRoutableDeepLink";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { readConnection } from "@/platform/network";
import { sayOffline } from "@/ui/popup/sayOffline";

interface BlockLink {
  link?: LinkDto;
  /** Tells analytics of the tap, before the app leaves the page. */
  log: () => void;
}

/** What a tap on a banner or shortcut does: it follows the link, or says that there is no network. */
export function useBlockLink() {
  const { routeDeepLink } = useDeepLinkHandle();

  return useCallback(
    async ({ link, log }: BlockLink) => {
      if ((await readConnection()) !== "connected") {
        sayOffline();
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
