import { CommonActions, type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

type Navigation = NavigationProp<ParamListBase>;

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent();
  return parent ? rootOf(parent) : navigation;
}

/** Returns the function that closes every open screen, whatever it holds, and shows Home. */
export function useStartOver() {
  const navigation = useNavigation<Navigation>();

  return useCallback(() => {
    // The route keeps its key, so that what lies over the screens stays mounted. The stack in it starts again.
    const root = rootOf(navigation);
    const { key: target, routes } = root.getState();
    const [wrapper] = routes.map(({ key, name }) => ({ key, name }));
    if (wrapper) root.dispatch({ ...CommonActions.reset({ index: 0, routes: [wrapper] }), target });
  }, [navigation]);
}
