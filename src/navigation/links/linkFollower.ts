import { type LinkNavigator, linkNavigator } from "@/routes/linkNavigator";
import { type Watchable, watchScreen } from "@/routes/watchScreen";

/** Moves through the app for a link, and tells whether the person still waits where the link was followed. */
export interface LinkFollower extends LinkNavigator {
  watchScreen: () => () => boolean;
}

export function linkFollower(navigation: Parameters<typeof linkNavigator>[0] & Watchable): LinkFollower {
  return { ...linkNavigator(navigation), watchScreen: () => watchScreen(navigation) };
}
