import { CommonActions, NavigationContainerRefContext } from "@react-navigation/native";
import { use, useCallback } from "react";

/** Returns a function that closes all screens, including unfinished work, and shows Home. */
export function useResetToHome() {
  const container = use(NavigationContainerRefContext);

  return useCallback(() => {
    // Not `getState`, which returns undefined until the user has first navigated.
    const root = container?.getRootState();
    // Keeps the key of the root's first route, so that layers above the screens stay mounted. Only its stack is reset.
    const [wrapper] = root?.routes.map(({ key, name }) => ({ key, name })) ?? [];
    if (wrapper) container?.dispatch({ ...CommonActions.reset({ index: 0, routes: [wrapper] }), target: root?.key });
  }, [container]);
}
