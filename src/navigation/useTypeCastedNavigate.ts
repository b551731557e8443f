import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import type { ScreenName } from "@/navigation/screenNames";
import type { ScreenParams } from "@/navigation/screenParams";

type Arguments<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name] | null]
  : [params: ScreenParams[Name]];

export type TypeCastedNavigate = <Name extends ScreenName>(name: Name, ...args: Arguments<Name>) => void;

/** Opens a route by name, wherever it is registered. */
export function useTypeCastedNavigate(): TypeCastedNavigate {
  const navigation = useNavigation();
  return useCallback(
    (name, ...[params]) => navigation.dispatch(CommonActions.navigate(name, params ?? undefined)),
    [navigation],
  );
}
