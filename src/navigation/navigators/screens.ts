import type { ComponentType } from "react";
import type { RouteName } from "@/config/screenNames";
import type { ScreenOnDemand } from "@/navigation/navigators/onDemand";
import { ScreenNotReady } from "@/navigation/navigators/ScreenNotReady";

export type ScreenTable = Partial<Record<RouteName, ComponentType | ScreenOnDemand>>;

let screens: ScreenTable = {};

/** The app hands over its screens before the first navigator draws; navigators know them by name alone. */
export function provideScreens(table: ScreenTable) {
  screens = table;
}

export function screenFor(name: RouteName) {
  return screens[name] ?? ScreenNotReady;
}
