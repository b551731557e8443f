import type { NavigationContainerRef } from "@react-navigation/native";
import { type RefObject, useCallback, useRef } from "react";
import { checkServersNow } from "@/api/recovery";
import { logScreenView } from "@/platform/analytics";
import { startViewTracking } from "@/platform/monitoring";
import { isShowBottomTab, useSetBottomTabVisible, useSetCurrentRoute } from "@/routes/currentRoute";
import type { ScreenParams } from "@/routes/screenParams";

/**
 * Logs each new route as a screen view, and shows or hides the bottom tab bar. Only one log request runs at a time.
 * Route changes during a request are not logged, but when it ends, the tab bar is set for the current route.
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
    checkServersNow();
    const name = container.current?.getCurrentRoute()?.name;
    if (isLogging.current || !name || name === appliedName.current) return;
    isLogging.current = true;
    await logScreenView(name).catch(() => undefined);
    applyCurrentRoute();
    isLogging.current = false;
  }, [container, applyCurrentRoute]);

  return { onReady, onStateChange };
}
