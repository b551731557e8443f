// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useWelcomePopup } from "@/features/signUp/useWelcomePopup";
import { PopupOneTimeWrapper } from "@/features/startupPopups/oneTime/PopupOneTimeWrapper";
import { renderHook } from "@/platform/renderHook.fixture";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { handleloginPathSet } from "@/state/user/session";
import { closeLayersAndOpen } from "@/ui/overlay/layer/unsentText";

test("a link that closes the welcome opens above what the waiting action opens", async () => {
  const opened: string[] = [];
  const followLink = (target: string) => closeLayersAndOpen(() => opened.push(target));
  handleloginPathSet(() => followLink("the waiting action's screen"));
  const { hide } = renderScreen(PopupOneTimeWrapper);
  const [openWelcome] = renderHook(useWelcomePopup);
  act(() => openWelcome?.());
  await act(() => vi.dynamicImportSettled());

  await act(async () => followLink("the link's target"));
  expect(opened).toEqual(["the waiting action's screen", "the link's target"]);
  hide();
});
