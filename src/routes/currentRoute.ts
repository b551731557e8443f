import type { Route } from "@react-navigation/native";
import { atom, useAtomValue, useSetAtom } from "jotai";
import { EnumScreenNames } from "@/config/screenNames";

const bottomTabVisible = atom(true);
const currentRoute = atom<Route<string> | undefined>(undefined);

const tabRootScreens: ReadonlySet<string | undefined> = new Set([
  EnumScreenNames.ScreenHome,
  EnumScreenNames.SearchScreen,
  EnumScreenNames.ScreenSellMain,
  EnumScreenNames.ScreenMyLike,
  EnumScreenNames.ScreenMy,
]);

export function isShowBottomTab(name?: string): boolean {
  return tabRootScreens.has(name);
}

export const useBottomTabVisible = () => useAtomValue(bottomTabVisible);
export const useSetBottomTabVisible = () => useSetAtom(bottomTabVisible);
export const useCurrentRoute = () => useAtomValue(currentRoute);
export const useSetCurrentRoute = () => useSetAtom(currentRoute);
