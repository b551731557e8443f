import { memo } from "react";
import { ScreenStack } from "@/navigation/ScreenStack";
import { tabWrapperScreens } from "@/navigation/stackScreens";

/** The stack in which the app lives: the tabs, and every screen that opens over them. */
export const NavigatorStackTabWrapper = memo(function NavigatorStackTabWrapper() {
  return <ScreenStack screens={tabWrapperScreens} />;
});
