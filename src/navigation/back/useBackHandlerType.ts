import { useReactiveVar } from "@apollo/client/react";
import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { backHandlerActionVar, EnumBackHandlerActionType, setBackMode } from "@/navigation/back/backMode";
import { goBackOrHome } from "@/routes/linkNavigator";

const PAUSE_MS = 500;

/** Declares the screen's mode while it has the focus, and acts once the mode has become the outbound one. */
export function useBackHandlerType(
  inbound: EnumBackHandlerActionType,
  outbound: EnumBackHandlerActionType,
  action?: () => void,
) {
  const { type } = useReactiveVar(backHandlerActionVar);

  useFocusEffect(
    useCallback(() => {
      setBackMode(inbound);
      return () => setBackMode(EnumBackHandlerActionType.DEFAULT);
    }, [inbound]),
  );

  useEffect(() => {
    if (type !== outbound || !action) return;
    const timer = setTimeout(action, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [type, outbound, action]);
}

/** The back key leaves the screen even where nothing lies below it: then Home opens. */
export function useAndroidBackOrHome() {
  const navigation = useNavigation();
  const leave = useCallback(() => goBackOrHome(navigation), [navigation]);

  useBackHandlerType(
    EnumBackHandlerActionType.BACK_OR_HOME_INBOUND,
    EnumBackHandlerActionType.BACK_OR_HOME_OUTBOUND,
    leave,
  );
}
