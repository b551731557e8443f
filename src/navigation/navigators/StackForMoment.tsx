import { EnumScreenNames } from "@/config/screenNames";
import { ScreenStack } from "@/navigation/navigators/ScreenStack";
import { momentScreens } from "@/navigation/navigators/stackScreens";
import { useCurrentStack } from "@/navigation/navigators/useCurrentStack";
import { colors } from "@/tokens/colors";

const onWhite = { contentStyle: { backgroundColor: colors.white } };

/** The community's own stack, which opens over the tabs. */
export function StackForMoment() {
  useCurrentStack(EnumScreenNames.NavigatorStackMoment);
  return <ScreenStack screens={momentScreens} screenOptions={onWhite} />;
}
