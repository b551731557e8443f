import {
  type NavigationAction,
  type NavigationState,
  type Router,
  useNavigation,
  usePreventRemove,
  useRoute,
} from "@react-navigation/native";
import { useCallback, useEffect, useState } from "react";
import { Platform } from "react-native";
import { finishWork, SHOW_TABS } from "@/navigation/unfinished/openWork";
import { onSignOut } from "@/session/signOut";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** The tabs have no arrow, and an iPhone no back key. */
const WAY_BACK = Platform.OS === "ios" ? "화면 왼쪽 끝을 밀면" : "뒤로 가면";

/**
 * Lets a person return from the tabs to the unfinished work that a link has left beneath them. The result is the tabs'
 * router, by which going back from any tab leads there instead of to the first tab.
 */
export function useTabsOverWork() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [isOverWork, setIsOverWork] = useState(false);

  // `useNavigationState` reads the state while drawing: React may then skip the effects below.
  useEffect(
    () => navigation.addListener("state", ({ data }) => setIsOverWork(data.state.routes[0]?.key !== key)),
    [navigation, key],
  );

  useEffect(() => {
    if (isOverWork) handleOpenToastMessage(`${WAY_BACK} 진행 중이던 화면으로 돌아갑니다.`);
  }, [isOverWork]);

  useEffect(
    () =>
      onSignOut(() => {
        finishWork("all");
        navigation.dispatch({ type: SHOW_TABS });
      }),
    [navigation],
  );

  // On iOS, a swipe would remove the native view of the tabs for good. Prevented, it arrives as a usual step back.
  usePreventRemove(isOverWork, ({ data: { action } }) => {
    // Starting over closes everything.
    if (action.type === "RESET") navigation.dispatch(action);
  });

  return useCallback(
    <State extends NavigationState, Action extends NavigationAction>(original: Router<State, Action>) => ({
      getStateForAction: (...[state, action, options]: Parameters<typeof original.getStateForAction>) => {
        const mustLeaveTabs = action.type === "GO_BACK" && navigation.getState()?.routes[0]?.key !== key;
        return mustLeaveTabs ? null : original.getStateForAction(state, action, options);
      },
    }),
    [navigation, key],
  );
}
