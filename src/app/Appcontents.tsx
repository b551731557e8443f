import { NavigationContainer, type NavigationContainerRef } from "@react-navigation/native";
import { memo, useRef } from "react";
import { NavigatorStackRoot } from "@/app/navigators/NavigatorStackRoot";
import { RootServices } from "@/app/root/RootServices";
import { useRouteTracking } from "@/app/useRouteTracking";
import type { ScreenParams } from "@/routes/screenParams";
import { Contained } from "@/ui/failure/Contained";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { provideContents } from "@/ui/popup/contents";

provideContents(() => import("@/app/contents").then((module) => module.contents));

/** One element for the whole run, so that the navigator is not drawn anew with its surroundings. */
const rootServices = <RootServices />;

/** Screens are asked for by name from anywhere, so a navigator may also find them among its children. */
export const Appcontents = memo(function Appcontents() {
  const container = useRef<NavigationContainerRef<ScreenParams>>(null);
  const { onReady, onStateChange } = useRouteTracking(container);

  return (
    <NavigationContainer ref={container} onReady={onReady} onStateChange={onStateChange} navigationInChildEnabled>
      <Contained fallback={(retry) => <FailureNotice message="화면을 불러오지 못했습니다." onRetry={retry} />}>
        <NavigatorStackRoot>{rootServices}</NavigatorStackRoot>
      </Contained>
    </NavigationContainer>
  );
});
