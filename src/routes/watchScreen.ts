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
 * Returns a function that checks whether the current screen is still in front. It ignores popups and sheets, for links,
 * spinners, and work that starts while its own sheet closes. Everything else uses `useWatchScreen`.
 */
export function watchScreen(navigation: Watchable) {
  const before = getFocusedPath(navigation);
  return () => {
    const now = getFocusedPath(navigation);
    // A navigator that is still mounting only adds keys.
    return before.every((key) => now.includes(key));
  };
}
