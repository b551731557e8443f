import { useEffect } from "react";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { onMarketingPush } from "@/platform/marketing";

/** Opens the link of a tapped marketing push. */
export function useBrazeListener() {
  const { routeDeepLink } = useDeepLinkHandle();

  useEffect(
    () =>
      onMarketingPush(({ url }) => {
        if (url) void routeDeepLink(url);
      }),
    [routeDeepLink],
  );
}
