import type { NavigationContainerRef } from "@react-navigation/native";
import { type RefObject, useCallback, useRef } from "react";
import { logScreenView } from "@/platform/analytics";
import { startViewTracking } from "@/platform/monitoring";
import { isShowBottomTab, useSetBottomTabVisible, useSetCurrentRoute } from "@/routes/currentRoute";
import type { ScreenParams } from "@/routes/screenParams";

/**
 * Follows the focused route: logs each new one as a screen view and tells the bottom tab bar whether to show.
 * One log is under way at a time. What happens meanwhile is not logged, but the route that is current
 * when the log settles is the one that counts, so that the tab bar is never left in the wrong state.
 */
export function useRouteTracking(container: RefObject<NavigationContainerRef<ScreenParams> | null>) {
  const setBottomTabVisible = useSetBottomTabVisible();
  const setCurrentRoute = useSetCurrentRoute();
  const appliedName = useRef<string>("initRouteName");
  const isLogging = useRef(false);

  const applyCurrentRoute = useCallback(() => {
    const route = container.current?.getCurrentRoute();
    if (!route) return;
    setBottomTabVisible(isShowBottomTab(route.name));
    setCurrentRoute(route);
    appliedName.current = route.name;
  }, [container, setBottomTabVisible, setCurrentRoute]);

  const onReady = useCallback(() => {
    if (container.current) startViewTracking(container.current);
    applyCurrentRoute();
  }, [container, applyCurrentRoute]);

  const onStateChange = useCallback(async () => {
    const name = container.current?.getCurrentRoute()?.name;
    if (isLogging.current || !name || name === appliedName.current) return;
    isLogging.current = true;
    await logScreenView(name).catch(() => undefined);
    applyCurrentRoute();
    isLogging.current = false;
  }, [container, applyCurrentRoute]);

  return { onReady, onStateChange };
}
