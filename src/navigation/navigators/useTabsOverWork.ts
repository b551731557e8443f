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
import { finishWork, holdsWork, type OpenRoute, SHOW_TABS } from "@/navigation/unfinished/openWork";
import { onSignOut } from "@/session/signOut";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/** Where a link has left unfinished work: beneath the tabs, or in a tab that is not shown now. */
type WorkPlace = "beneath" | "other tab";

/** The tabs have no arrow, and an iPhone no back key. */
const waysBack: Record<WorkPlace, string> =
  Platform.OS === "ios"
    ? { beneath: "화면 왼쪽 끝을 밀면", "other tab": "작성하던 탭을 누르면" }
    : { beneath: "뒤로 가면", "other tab": "뒤로 가면" };

/** The tab that holds unfinished work while another one is shown. */
function findHiddenWork({ index = 0, routes }: { index?: number; routes: readonly OpenRoute[] }) {
  const [shown] = routes.slice(index);
  return shown && !holdsWork(shown) ? routes.findLast(holdsWork) : undefined;
}

/**
 * Lets a person return from the tabs to the unfinished work that a link has left. The result is the tabs' router, by
 * which going back from any tab leads there instead of to the first tab.
 */
export function useTabsOverWork() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [workPlace, setWorkPlace] = useState<WorkPlace>();
  const isOverWork = workPlace === "beneath";

  // `useNavigationState` reads the state while drawing: React may then skip the effects below.
  useEffect(
    () =>
      navigation.addListener("state", ({ data: { state } }) => {
        const tabs: OpenRoute | undefined = state.routes.find((route) => route.key === key);
        const hasHiddenWork = tabs?.state && findHiddenWork(tabs.state);
        setWorkPlace(state.routes[0]?.key !== key ? "beneath" : hasHiddenWork && "other tab");
      }),
    [navigation, key],
  );

  useEffect(() => {
    if (workPlace) handleOpenToastMessage(`${waysBack[workPlace]} 진행 중이던 화면으로 돌아갑니다.`);
  }, [workPlace]);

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
