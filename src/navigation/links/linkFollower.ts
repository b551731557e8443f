import { goToHome, type LinkNavigator, linkNavigator } from "@/routes/linkNavigator";
import { type Watchable, watchHome, watchScreen } from "@/routes/watchScreen";

/** Navigates for a link. `watchScreen` returns a function that checks whether the same screen is still in front. */
export interface LinkFollower extends LinkNavigator {
  watchScreen: () => () => boolean;
  watchHome: () => () => boolean;
}

export function linkFollower(navigation: Parameters<typeof linkNavigator>[0] & Watchable): LinkFollower {
  return {
    ...linkNavigator(navigation),
    watchScreen: () => watchScreen(navigation),
    watchHome: () => watchHome(navigation),
  };
}

/** Opens Home, and returns the follower for what the link opens above it. */
export function startAtHome(app: LinkFollower): LinkFollower {
  goToHome(app);
  return { ...app, watchScreen: app.watchHome };
}
