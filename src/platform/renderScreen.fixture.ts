import { act, type ComponentType, Fragment, type PropsWithChildren } from "react";
import { AppRegistry } from "react-native";
import { expect, vi } from "vitest";
import { eventually } from "@/platform/eventually.fixture";

/** Renders a component as an app, in a new element. */
export function renderScreen(Screen: ComponentType, Providers: ComponentType<PropsWithChildren> = Fragment) {
  vi.stubGlobal("IS_REACT_ACT_ENVIRONMENT", true);
  AppRegistry.registerComponent("screen", () => Screen);
  AppRegistry.setWrapperComponentProvider(() => Providers);
  const rootTag = document.body.appendChild(document.createElement("div"));
  let app: unknown;
  act(() => {
    app = AppRegistry.runApplication("screen", { rootTag });
  });

  function hide() {
    // React Native's types lack the return value of react-native-web.
    act(() => (app as { unmount: () => void }).unmount());
    rootTag.remove();
  }
  return { rootTag, hide };
}

/** Waits until the text is shown, then taps it. Takes the last element with this text. */
export async function tapText(text: string) {
  const findElement = () =>
    [...document.querySelectorAll("div")].filter((element) => element.textContent === text).at(-1);
  const element = await eventually(
    async () => (await act(async () => findElement())) ?? expect.unreachable(`No "${text}"`),
  );
  await act(async () => element.click());
}
