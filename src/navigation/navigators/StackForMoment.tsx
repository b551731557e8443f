import { EnumScreenNames } from "@/config/screenNames";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { momentScreens, whiteBackground } from "@/navigation/navigators/stackScreens";
import { useCurrentStack } from "@/navigation/navigators/useCurrentStack";

/** The community's stack, which opens above the tabs. */
export function StackForMoment() {
  useCurrentStack(EnumScreenNames.NavigatorStackMoment);
  return <ScreenStack screens={momentScreens} screenOptions={whiteBackground} />;
}
