import { StackActions, useNavigation } from "@react-navigation/native";
import { useMemo } from "react";
import { EnumScreenNames } from "@/config/screenNames";

const { ScreenMoment, ScreenMy, ScreenSeller, ScreenBuyInfo } = EnumScreenNames;
const LISTS: readonly string[] = [ScreenSeller, ScreenMoment, ScreenMy, ScreenBuyInfo];

/** How many screens lie above the newest list of posts; without one, above the stack's first screen. */
export function screensAboveLatestList(names: readonly string[]): number {
  const list = names.map((name) => LISTS.includes(name)).lastIndexOf(true);
  return names.length - 1 - Math.max(list, 0);
}

/** Finds the list of posts to return to, in the stack of the calling screen. */
export function useLatestMomentListHooks() {
  const navigation = useNavigation();

  return useMemo(() => {
    const names = (): string[] => navigation.getState()?.routes.map(({ name }) => name) ?? [];
    function gotoLatestMomentList() {
      const count = screensAboveLatestList(names());
      if (count > 0) navigation.dispatch(StackActions.pop(count));
    }

    return {
      getLatestMomentListName: () =>
        names()
          .filter((name) => name === ScreenMoment || name === ScreenMy)
          .pop(),
      gotoLatestMomentList,
      goBack: () => (navigation.canGoBack() ? navigation.goBack() : gotoLatestMomentList()),
    };
  }, [navigation]);
}
