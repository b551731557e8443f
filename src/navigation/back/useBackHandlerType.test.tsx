// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { backHandlerActionVar, EnumBackHandlerActionType as Mode, setBackMode } from "@/navigation/back/backMode";
import { handleBackKey } from "@/navigation/back/handleBackKey";
import { useAndroidBackOrHome } from "@/navigation/back/useBackHandlerType";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";

function ScreenVeskMile() {
  useAndroidBackOrHome();
  return null;
}

test("a screen acts on its back mode half a second after the key, unless the mode changes again", async () => {
  const container = renderNavigators({ ScreenVeskMile });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const currentScreen = () => container.getCurrentRoute()?.name;
  const advance = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

  act(() => container.navigate("ScreenVeskMile", undefined));
  act(() => void handleBackKey());
  await advance(499);
  act(() => setBackMode(Mode.BACK_OR_HOME_INBOUND));
  await advance(500);
  expect(currentScreen()).toBe("ScreenVeskMile");

  act(() => void handleBackKey());
  await advance(500);
  expect(currentScreen()).toBe("ScreenHome");
  expect(backHandlerActionVar().type).toBe(Mode.DEFAULT);
});
