import { EnumScreenNames } from "@/config/screenNames";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { momentScreens, onWhite } from "@/navigation/navigators/stackScreens";
import { useCurrentStack } from "@/navigation/navigators/useCurrentStack";

/** The community's own stack, which opens over the tabs. */
export function StackForMoment() {
  useCurrentStack(EnumScreenNames.NavigatorStackMoment);
  return <ScreenStack screens={momentScreens} screenOptions={onWhite} />;
}
