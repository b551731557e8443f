import { EnumScreenNames } from "@/config/screenNames";

type Route = { key?: string; name: string; state?: State };
type State = { index?: number; routes: readonly Route[] };

/** The navigation object of a screen, or of the whole app, whose own state is absent until the first move. */
export type Watchable = {
  getParent: () => Watchable | undefined;
  getState: () => State | undefined;
  getRootState?: () => State | undefined;
};

function getFocusedRoutes({ index, routes }: State): Route[] {
  const route = routes[index ?? routes.length - 1];
  return route ? [route, ...(route.state ? getFocusedRoutes(route.state) : [])] : [];
}

function getFocusedPath(navigation: Watchable): Route[] {
  const parent = navigation.getParent();
  if (parent) return getFocusedPath(parent);
  const state = navigation.getRootState?.() ?? navigation.getState();
  return state ? getFocusedRoutes(state) : [];
}

/**
 * Returns a function that checks whether the current screen is still in front. It ignores popups and sheets, for links,
 * spinners, and work that starts while its own sheet closes. Everything else uses `useWatchScreen`.
 */
export function watchScreen(navigation: Watchable) {
  const before = getFocusedPath(navigation);
  return () => {
    const now = new Set(getFocusedPath(navigation).map(({ key }) => key));
    // A navigator that is still mounting only adds routes.
    return before.every(({ key }) => now.has(key));
  };
}

/**
 * The same after `goToHome`. Home closes the pages above its first one only after a moment, and `watchScreen` would take
 * that for a user who has gone on.
 */
export function watchHome(navigation: Watchable) {
  const isSameScreen = watchScreen(navigation);
  return () => isSameScreen() || getFocusedPath(navigation).at(-1)?.name === EnumScreenNames.ScreenHome;
}
