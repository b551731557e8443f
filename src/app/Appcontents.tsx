import { NavigationContainer, type NavigationContainerRef } from "@react-navigation/native";
import { memo, useRef } from "react";
import { useRouteTracking } from "@/app/useRouteTracking";
import { NavigatorStackRoot } from "@/navigation/NavigatorStackRoot";
import type { ScreenParams } from "@/navigation/screenParams";

/** Screens are asked for by name from anywhere, so a navigator may also find them among its children. */
export const Appcontents = memo(function Appcontents() {
  const container = useRef<NavigationContainerRef<ScreenParams>>(null);
  const { onReady, onStateChange } = useRouteTracking(container);

  return (
    <NavigationContainer ref={container} onReady={onReady} onStateChange={onStateChange} navigationInChildEnabled>
      <NavigatorStackRoot />
    </NavigationContainer>
  );
});
