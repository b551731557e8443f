import { type LinkNavigator, linkNavigator } from "@/routes/linkNavigator";
import { type Watchable, watchScreen } from "@/routes/watchScreen";

/** Navigates for a link. `watchScreen` returns a function that checks whether the same screen is still in front. */
export interface LinkFollower extends LinkNavigator {
  watchScreen: () => () => boolean;
}

export function linkFollower(navigation: Parameters<typeof linkNavigator>[0] & Watchable): LinkFollower {
  return { ...linkNavigator(navigation), watchScreen: () => watchScreen(navigation) };
}
