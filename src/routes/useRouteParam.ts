import { type RouteProp, useRoute } from "@react-navigation/native";
import type { RouteName } from "@/config/screenNames";
import type { ScreenParams } from "@/routes/screenParams";

/** The parameters of the screen in which the caller stands. The name says which screen that is, and so their type. */
export function useRouteParam<Name extends RouteName>(_name: Name) {
  return useRoute<RouteProp<ScreenParams, Name>>().params as ScreenParams[Name];
}
