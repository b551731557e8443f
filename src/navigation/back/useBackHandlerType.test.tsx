// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { answerBackKey } from "@/navigation/back/answerBackKey";
import { backHandlerActionVar, EnumBackHandlerActionType as Mode, setBackMode } from "@/navigation/back/backMode";
import { useAndroidBackOrHome } from "@/navigation/back/useBackHandlerType";
import { showNavigators } from "@/navigation/navigators/navigators.fixture";

function ScreenVeskMile() {
  useAndroidBackOrHome();
  return null;
}

test("a screen acts on its back mode half a second after the key, unless the mode changes again", async () => {
  const container = showNavigators({ ScreenVeskMile });
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const place = () => container.getCurrentRoute()?.name;
  const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

  act(() => container.navigate("ScreenVeskMile", undefined));
  act(() => void answerBackKey());
  await pass(499);
  act(() => setBackMode(Mode.BACK_OR_HOME_INBOUND));
  await pass(500);
  expect(place()).toBe("ScreenVeskMile");

  act(() => void answerBackKey());
  await pass(500);
  expect(place()).toBe("ScreenHome");
  expect(backHandlerActionVar().type).toBe(Mode.DEFAULT);
});
