import type { ComponentType } from "react";
import type { ScreenOnDemand } from "@/navigation/navigators/onDemand";
import type { RegisteredRoute } from "@/navigation/navigators/stackScreens";

export type ScreenTable = Record<RegisteredRoute, ComponentType | ScreenOnDemand>;

let screens: ScreenTable | undefined;

/** Sets the screens of all routes. The app calls it before the first navigator renders. */
export function provideScreens(table: ScreenTable) {
  screens = table;
}

export function screenFor(name: RegisteredRoute) {
  if (!screens) throw new Error("No screens were provided.");
  return screens[name];
}
