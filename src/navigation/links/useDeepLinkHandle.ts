import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { PushMessage } from "@/platform/push/types";
import { watchScreen } from "@/routes/watchScreen";
import { showLoadErrorToast } from "@/ui/overlay/layer/LayerOnDemand";
import { showSpinnerUntilDone } from "@/ui/overlay/spinner/backgroundWork";

/** Returns the function that opens links inside the app. Their rules are loaded with the first link. */
export function useDeepLinkHandle() {
  const navigation = useNavigation();

  const routeDeepLink = useCallback(
    (link?: string | null, push?: PushMessage) => {
      const isStillInFront = watchScreen(navigation);
      async function follow() {
        const router = await import("@/navigation/links/openLink").catch(showLoadErrorToast);
        await router?.openLink(link, router.linkFollowerClosingOverlays(navigation), push);
      }
      const following = follow();
      // Shows the progress here, because a tapped notification has no button that could.
      showSpinnerUntilDone(following, isStillInFront);
      return following;
    },
    [navigation],
  );
  return { routeDeepLink };
}
