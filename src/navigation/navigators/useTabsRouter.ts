import { type NavigationAction, type NavigationState, type Router, useNavigation } from "@react-navigation/native";
import { useCallback } from "react";
import { holdsWork, type OpenRoute } from "@/navigation/unfinished/openWork";

/** Returns the tab with unfinished work if another tab is shown. */
export function findHiddenWork({ index = 0, routes }: { index?: number; routes: readonly OpenRoute[] }) {
  const shown = routes[index];
  return shown && !holdsWork(shown) ? routes.findLast(holdsWork) : undefined;
}

/** Returns a router for the tabs, in which going back leads to unfinished work instead of to the first tab. */
export function useTabsRouter(key: string) {
  const navigation = useNavigation();
  return useCallback(
    <State extends NavigationState, Action extends NavigationAction>(original: Router<State, Action>) => ({
      getStateForAction: (...[state, action, options]: Parameters<typeof original.getStateForAction>) => {
        if (action.type !== "GO_BACK") return original.getStateForAction(state, action, options);
        const name = findHiddenWork(state)?.name;
        if (name) return original.getStateForAction(state, { ...action, type: "JUMP_TO", payload: { name } }, options);
        const mustLeaveTabs = navigation.getState()?.routes[0]?.key !== key;
        return mustLeaveTabs ? null : original.getStateForAction(state, action, options);
      },
    }),
    [navigation, key],
  );
}
