import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames } from "@/config/screenNames";

const { ScreenMoment, ScreenMy, ScreenSeller, ScreenBuyInfo } = EnumScreenNames;
const POST_LIST_SCREENS: readonly string[] = [ScreenSeller, ScreenMoment, ScreenMy, ScreenBuyInfo];

/** Returns the number of screens above the latest post list, or above the first screen if there is no list. */
export function countScreensAboveLatestList(routeNames: readonly string[]): number {
  const listIndex = routeNames.findLastIndex((name) => POST_LIST_SCREENS.includes(name));
  return routeNames.length - 1 - Math.max(listIndex, 0);
}

/** Finds the latest post list in the current stack, and returns to it. */
export function useLatestMomentListHooks() {
  const navigation = useNavigation();

  return useMemo(() => {
    const getRouteNames = (): string[] => navigation.getState()?.routes.map(({ name }) => name) ?? [];
    function gotoLatestMomentList() {
      const count = countScreensAboveLatestList(getRouteNames());
      if (count > 0) navigation.dispatch(StackActions.pop(count));
    }

    return {
      getLatestMomentListName: () =>
        getRouteNames()
          .filter((name) => name === ScreenMoment || name === ScreenMy)
          .pop(),
      gotoLatestMomentList,
      goBack: () => (navigation.canGoBack() ? navigation.goBack() : gotoLatestMomentList()),
    };
  }, [navigation]);
}
