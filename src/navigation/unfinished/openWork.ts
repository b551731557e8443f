import type { NavigationState, PartialState, Route } from "@react-navigation/native";

/** The keys of the open routes whose screen holds unfinished work or a payment. */
const openWork = new Set<string>();

export function declareWork(routeKey: string) {
  openWork.add(routeKey);
  return () => {
    openWork.delete(routeKey);
  };
}

export type OpenRoute = Omit<Route<string>, "key"> & {
  key?: string;
  state?: NavigationState | PartialState<NavigationState>;
};

/** True when the route's screen, or a screen of the navigator that it holds, would lose work if it were closed. */
export function holdsWork({ key, state }: OpenRoute): boolean {
  return (key !== undefined && openWork.has(key)) || (state?.routes ?? []).some(holdsWork);
}
