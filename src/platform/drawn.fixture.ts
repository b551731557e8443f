import { act, type ComponentType, Fragment, type PropsWithChildren } from "react";
import { AppRegistry } from "react-native";
import { expect, vi } from "vitest";
import { eventually } from "@/platform/eventually.fixture";

/** Draws a component as a whole app, in an element of its own. */
export function show(Screen: ComponentType, Providers: ComponentType<PropsWithChildren> = Fragment) {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  AppRegistry.registerComponent("screen", () => Screen);
  AppRegistry.setWrapperComponentProvider(() => Providers);
  const rootTag = document.body.appendChild(document.createElement("div"));
  let app: unknown;
  act(() => {
    app = AppRegistry.runApplication("screen", { rootTag });
  });

  function hide() {
    // React Native's types do not know what the browser's form of it gives back.
    act(() => (app as { unmount: () => void }).unmount());
    rootTag.remove();
  }
  return { rootTag, hide };
}

/** Taps the text in the screen that was drawn last, once it is there. */
export async function tapText(text: string) {
  const shown = () => [...document.querySelectorAll("div")].filter((element) => element.textContent === text).at(-1);
  const element = await eventually(async () => (await act(async () => shown())) ?? expect.unreachable(`No "${text}"`));
  await act(async () => element.click());
}
