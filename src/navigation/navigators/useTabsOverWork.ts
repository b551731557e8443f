import { useNavigation, usePreventRemove, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Platform } from "react-native";
import { findHiddenWork, useTabsRouter } from "@/navigation/navigators/useTabsRouter";
import { finishWork, type OpenRoute, SHOW_TABS } from "@/navigation/unfinished/openWork";
import { onSignOut } from "@/session/signOut";
import { handleOpenToastMessage } from "@/ui/overlay/toast/toast";

/** Where unfinished work is after the user has followed a link: below the tabs, or in another tab. */
type WorkPlace = "below" | "other tab";

/** Explains how to go back, because the tabs have no back arrow and iPhones have no back key. */
const backInstructions: Record<WorkPlace, string> =
  Platform.OS === "ios"
    ? { below: "화면 왼쪽 끝을 밀면", "other tab": "작성하던 탭을 누르면" }
    : { below: "뒤로 가면", "other tab": "뒤로 가면" };

/**
 * Lets the user return from the tabs to unfinished work. Returns a router for the tabs, in which going back leads to
 * that work instead of to the first tab.
 */
export function useTabsOverWork() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const [workPlace, setWorkPlace] = useState<WorkPlace>();
  const isOverWork = workPlace === "below";

  // Not `useNavigationState`, because it reads the state during rendering, and React may then skip the effects below.
  useEffect(
    () =>
      navigation.addListener("state", ({ data: { state } }) => {
        const tabs: OpenRoute | undefined = state.routes.find((route) => route.key === key);
        const hasHiddenWork = tabs?.state && findHiddenWork(tabs.state);
        setWorkPlace(state.routes[0]?.key !== key ? "below" : hasHiddenWork && "other tab");
      }),
    [navigation, key],
  );

  useEffect(() => {
    if (workPlace) handleOpenToastMessage(`${backInstructions[workPlace]} 진행 중이던 화면으로 돌아갑니다.`);
  }, [workPlace]);

  useEffect(
    () =>
      onSignOut(() => {
        finishWork("all");
        navigation.dispatch({ type: SHOW_TABS });
      }),
    [navigation],
  );

  // On iOS, a back swipe would remove the native view of the tabs permanently. If prevented, it becomes a normal "back".
  usePreventRemove(isOverWork, ({ data: { action } }) => {
    // A reset closes everything.
    if (action.type === "RESET") navigation.dispatch(action);
  });

  return useTabsRouter(key);
}
