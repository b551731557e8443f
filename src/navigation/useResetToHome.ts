import { CommonActions, type NavigationProp, type ParamListBase, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

type Navigation = NavigationProp<ParamListBase>;

function rootOf(navigation: Navigation): Navigation {
  const parent = navigation.getParent();
  return parent ? rootOf(parent) : navigation;
}

/** Returns a function that closes all screens, including unfinished work, and shows Home. */
export function useResetToHome() {
  const navigation = useNavigation<Navigation>();

  return useCallback(() => {
    // Keeps the key of the root's first route, so that layers above the screens stay mounted. Only its stack is reset.
    const root = rootOf(navigation);
    const { key: target, routes } = root.getState();
    const [wrapper] = routes.map(({ key, name }) => ({ key, name }));
    if (wrapper) root.dispatch({ ...CommonActions.reset({ index: 0, routes: [wrapper] }), target });
  }, [navigation]);
}
