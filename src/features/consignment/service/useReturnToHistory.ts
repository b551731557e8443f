import { CommonActions, useNavigation } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";

/** Leads back to the history where it is open, and else opens it. */
export function useReturnToHistory() {
  const navigation = useNavigation();
  return () => navigation.dispatch(CommonActions.navigate(EnumScreenNames.ScreenDidiRerud, undefined, { pop: true }));
}
