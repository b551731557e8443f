import { CommonActions, type NavigationProp, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import type { RouteName } from "@/config/screenNames";
import type { RouteArguments } from "@/routes/screenParams";
import { useIsInFront } from "@/routes/useIsInFront";

export type TypeCastedNavigate = <Name extends RouteName>(name: Name, ...args: RouteArguments<Name>) => void;

type Dispatcher = Pick<NavigationProp<ReactNavigation.RootParamList>, "dispatch">;

export function typeCastedNavigate(navigation: Dispatcher): TypeCastedNavigate {
  return (name, ...[params]) => navigation.dispatch(CommonActions.navigate(name, params));
}

/**
 * Returns the navigation object of the calling screen. Its `dispatch` does nothing once the screen has been left, because
 * a late answer must not open a page over another one.
 */
export function useFrontNavigation(): Dispatcher {
  const navigation = useNavigation();
  const isInFront = useIsInFront();
  return useMemo(() => {
    return { dispatch: (action) => (isInFront() ? navigation.dispatch(action) : undefined) };
  }, [navigation, isInFront]);
}

/**
 * Returns a function that opens a route by name, or goes back to an open screen that shows the same. It does nothing once
 * the calling screen has been left.
 */
export function useTypeCastedNavigate(): TypeCastedNavigate {
  const navigation = useFrontNavigation();
  return useMemo(() => typeCastedNavigate(navigation), [navigation]);
}
