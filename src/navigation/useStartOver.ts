import { CommonActions, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { EnumScreenNames } from "@/config/screenNames";

/** Returns the function that closes every open screen, whatever it holds, and shows Home. */
export function useStartOver() {
  const navigation = useNavigation();

  return useCallback(() => {
    const root = rootOf(navigation);
    const { key, name } = root.getState().routes[0] ?? { key: undefined, name: EnumScreenNames.NavigatorStackTabWrapper };
    // The route keeps its key, so that what lies over the screens is not drawn anew. Its own routes begin afresh.
    root.dispatch(CommonActions.reset({ index: 0, routes: [{ key, name }] }));
  }, [navigation]);
}

type Navigation = ReturnType<typeof useNavigation>;

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent();
  return parent ? rootOf(parent) : navigation;
}
