import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { PushMessage } from "@/platform/push/types";
import { sayNotLoaded } from "@/ui/popup/layer/LayerOnDemand";

/** The one way to follow a link inside the app. The rules are loaded with the first link. */
export function useDeepLinkHandle() {
  const navigation = useNavigation();

  const routeDeepLink = useCallback(
    async (link?: string | null, push?: PushMessage) => {
      const router = await import("@/navigation/links/openLink").catch(sayNotLoaded);
      await router?.openLink(link, router.navigatorInSight(navigation), push);
    },
    [navigation],
  );
  return { routeDeepLink };
}
