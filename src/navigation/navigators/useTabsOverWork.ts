import {
  type NavigationAction,
  type NavigationState,
  type Router,
  useNavigation,
  useNavigationState,
  usePreventRemove,
  useRoute,
} from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { handleOpenToastMessage } from "@/ui/popup/toast";

/**
 * Lets a person return from the tabs to the unfinished work that a link has left beneath them. The result is the tabs'
 * router, by which going back from any tab leads there instead of to the first tab.
 */
export function useTabsOverWork() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const isOverWork = useNavigationState((state) => state.routes[0]?.key !== key);

  useEffect(() => {
    if (isOverWork) handleOpenToastMessage("뒤로 가면 진행 중이던 화면으로 돌아갑니다.");
  }, [isOverWork]);

  // On iOS, a swipe would remove the native view of the tabs for good. Prevented, it arrives as a usual step back.
  usePreventRemove(isOverWork, () => undefined);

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
