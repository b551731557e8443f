import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { PushMessage } from "@/platform/push/types";
import { useWatchScreen } from "@/routes/watchScreen";
import { showWork } from "@/ui/loading/unseenWork";
import { sayNotLoaded } from "@/ui/popup/layer/LayerOnDemand";

/** The one way to follow a link inside the app. The rules are loaded with the first link. */
export function useDeepLinkHandle() {
  const navigation = useNavigation();
  const watchScreen = useWatchScreen();

  const routeDeepLink = useCallback(
    (link?: string | null, push?: PushMessage) => {
      const isStillInFront = watchScreen();
      async function follow() {
        const router = await import("@/navigation/links/openLink").catch(sayNotLoaded);
        await router?.openLink(link, router.navigatorInSight(navigation), push);
      }
      const following = follow();
      // A tapped notification has no button that could show it.
      showWork(following, isStillInFront);
      return following;
    },
    [navigation, watchScreen],
  );
  return { routeDeepLink };
}
