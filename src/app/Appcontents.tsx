import { NavigationContainer, type NavigationContainerRef } from "@react-navigation/native";
import { memo, useRef } from "react";
import { NavigatorStackRoot } from "@/app/navigators/NavigatorStackRoot";
import { RootServices } from "@/app/root/RootServices";
import { useRouteTracking } from "@/app/useRouteTracking";
import type { ScreenParams } from "@/routes/screenParams";
import { ErrorBoundary } from "@/ui/failure/ErrorBoundary";
import { FailureNotice } from "@/ui/failure/FailureNotice";
import { provideContents } from "@/ui/overlay/contents";

provideContents(() => import("@/app/contents").then((module) => module.contents));

/** A constant element, so that the memoized navigator does not render again with its parent. */
const rootServices = <RootServices />;

/** `navigationInChildEnabled` allows navigating by name to the screens of nested navigators. */
export const Appcontents = memo(function Appcontents() {
  const container = useRef<NavigationContainerRef<ScreenParams>>(null);
  const { onReady, onStateChange } = useRouteTracking(container);

  return (
    <NavigationContainer ref={container} onReady={onReady} onStateChange={onStateChange} navigationInChildEnabled>
      <ErrorBoundary fallback={(retry) => <FailureNotice message="화면을 불러오지 못했습니다." onRetry={retry} />}>
        <NavigatorStackRoot>{rootServices}</NavigatorStackRoot>
      </ErrorBoundary>
    </NavigationContainer>
  );
});
