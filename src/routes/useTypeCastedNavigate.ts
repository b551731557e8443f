import { CommonActions, type NavigationProp, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import type { RouteName } from "@/config/screenNames";
import type { RouteArguments } from "@/routes/screenParams";

export type TypeCastedNavigate = <Name extends RouteName>(name: Name, ...args: RouteArguments<Name>) => void;

type Dispatcher = Pick<NavigationProp<ReactNavigation.RootParamList>, "dispatch">;

export function typeCastedNavigate(navigation: Dispatcher): TypeCastedNavigate {
  return (name, ...[params]) => navigation.dispatch(CommonActions.navigate(name, params));
}

/** Returns a function that opens a route by name, or goes back to an open screen that shows the same. */
export function useTypeCastedNavigate(): TypeCastedNavigate {
  const navigation = useNavigation();
  return useMemo(() => typeCastedNavigate(navigation), [navigation]);
}
