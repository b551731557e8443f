import { EnumScreenNames } from "@/config/screenNames";
import { linkNavigator } from "@/routes/linkNavigator";
import type { MomentDetailParams } from "@/routes/screenParams";
import { useFrontNavigation } from "@/routes/useTypeCastedNavigate";

/** Opens a post in a new screen, even if the current screen shows the same post. */
export function useOpenPost() {
  const navigation = useFrontNavigation();
  return (params: MomentDetailParams) => linkNavigator(navigation).push(EnumScreenNames.ScreenMomentDetail, params);
}
