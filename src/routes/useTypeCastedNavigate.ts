import { CommonActions, type NavigationProp, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import type { ScreenName } from "@/config/screenNames";
import type { ScreenParams } from "@/routes/screenParams";

type Arguments<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name] | null]
  : [params: ScreenParams[Name]];

export type TypeCastedNavigate = <Name extends ScreenName>(name: Name, ...args: Arguments<Name>) => void;

type Dispatcher = Pick<NavigationProp<ReactNavigation.RootParamList>, "dispatch">;

export function typeCastedNavigate(navigation: Dispatcher): TypeCastedNavigate {
  return (name, ...[params]) => navigation.dispatch(CommonActions.navigate(name, params ?? undefined));
}

/** Opens a route by name, wherever it is registered. */
export function useTypeCastedNavigate(): TypeCastedNavigate {
  const navigation = useNavigation();
  return useMemo(() => typeCastedNavigate(navigation), [navigation]);
}
