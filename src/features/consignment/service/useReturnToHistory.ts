import { CommonActions, useNavigation } from "@react-navigation/native";
import { EnumScreenNames } from "@/config/screenNames";

/** Returns a function that goes back to the list of requests, or opens it if it is not in the stack. */
export function useReturnToHistory() {
  const navigation = useNavigation();
  return () => navigation.dispatch(CommonActions.navigate(EnumScreenNames.ScreenDidiRerud, undefined, { pop: true }));
}
