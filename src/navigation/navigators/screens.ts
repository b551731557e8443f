import type { ComponentType } from "react";
import type { RouteName } from "@/config/screenNames";
import { ScreenNotReady } from "@/navigation/navigators/ScreenNotReady";

export type ScreenTable = Partial<Record<RouteName, ComponentType>>;

let screens: ScreenTable = {};

/** The app hands over its screens before the first navigator draws; navigators know them by name alone. */
export function provideScreens(table: ScreenTable) {
  screens = table;
}

export function screenFor(name: RouteName): ComponentType {
  return screens[name] ?? ScreenNotReady;
}
