import { useEffect } from "react";
import { useDeepLinkHandle } from "@/navigation/links/useDeepLinkHandle";
import { onMarketingPush } from "@/platform/marketing";

/** Follows the links of tapped marketing pushes. */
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
