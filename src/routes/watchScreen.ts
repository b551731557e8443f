import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

type State = { index?: number; routes: readonly { key?: string; state?: State }[] };

/** The navigation object of a screen, or of the whole app, whose own state is absent until the first move. */
export type Watchable = {
  getParent: () => Watchable | undefined;
  getState: () => State | undefined;
  getRootState?: () => State | undefined;
};

function getFocusedKeys({ index, routes }: State): (string | undefined)[] {
  const route = routes[index ?? routes.length - 1];
  return route ? [route.key, ...(route.state ? getFocusedKeys(route.state) : [])] : [];
}

function getFocusedPath(navigation: Watchable): (string | undefined)[] {
  const parent = navigation.getParent();
  if (parent) return getFocusedPath(parent);
  const state = navigation.getRootState?.() ?? navigation.getState();
  return state ? getFocusedKeys(state) : [];
}

/**
 * Returns a function that checks whether the current screen is still in front. Call it before opening something after a
 * slow response, because the user may have left the screen.
 */
export function watchScreen(navigation: Watchable) {
  const before = getFocusedPath(navigation);
  return () => {
    const now = getFocusedPath(navigation);
    // A navigator that is still mounting only adds keys.
    return before.every((key) => now.includes(key));
  };
}

export function useWatchScreen() {
  const navigation = useNavigation();
  return useCallback(() => watchScreen(navigation), [navigation]);
}
