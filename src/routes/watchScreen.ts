import { useNavigation } from "@react-navigation/native";
import { useCallback } from "react";

type State = { index?: number; routes: readonly { key?: string; state?: State }[] };

/** The navigation object of a screen, or of the whole app, whose own state is absent until the first move. */
export type Watchable = {
  getParent: () => Watchable | undefined;
  getState: () => State | undefined;
  getRootState?: () => State | undefined;
};

function keysToFront({ index, routes }: State): (string | undefined)[] {
  const route = routes[index ?? routes.length - 1];
  return route ? [route.key, ...(route.state ? keysToFront(route.state) : [])] : [];
}

function findFront(navigation: Watchable): (string | undefined)[] {
  const parent = navigation.getParent();
  if (parent) return findFront(parent);
  const state = navigation.getRootState?.() ?? navigation.getState();
  return state ? keysToFront(state) : [];
}

/**
 * Returns a function that tells whether the screen that is now in front still is. What a slow answer would open belongs
 * there, and nowhere else.
 */
export function watchScreen(navigation: Watchable) {
  const before = findFront(navigation);
  return () => {
    const now = findFront(navigation);
    // A navigator that is still being drawn only adds keys.
    return before.every((key) => now.includes(key));
  };
}

export function useWatchScreen() {
  const navigation = useNavigation();
  return useCallback(() => watchScreen(navigation), [navigation]);
}
