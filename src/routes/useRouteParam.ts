import { type RouteProp, useRoute } from "@react-navigation/native";
import type { RouteName } from "@/config/screenNames";
import type { ScreenParams } from "@/routes/screenParams";

/** Returns the parameters of the current screen. The name decides only their type. */
export function useRouteParam<Name extends RouteName>(_name: Name) {
  return useRoute<RouteProp<ScreenParams, Name>>().params as ScreenParams[Name];
}
