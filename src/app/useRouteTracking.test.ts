// @vitest-environment jsdom
import type { NavigationContainerRef } from "@react-navigation/native";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useRouteTracking } from "@/app/useRouteTracking";
import { showHook } from "@/platform/showHook.fixture";
import { useBottomTabVisible, useCurrentRoute } from "@/routes/currentRoute";
import type { ScreenParams } from "@/routes/screenParams";

const logged: string[] = [];
let settle: (hasFailed: boolean) => void;
vi.mock("@/platform/analytics", () => ({
  logScreenView: (name: string) => {
    logged.push(name);
    return new Promise<void>((resolve, reject) => {
      settle = (hasFailed) => (hasFailed ? reject(new Error("No network")) : resolve());
    });
  },
}));
vi.mock("@/platform/monitoring", () => ({ startViewTracking: () => undefined }));

let current = "ScreenHome";
const container = {
  current: { getCurrentRoute: () => ({ key: current, name: current }) } as NavigationContainerRef<ScreenParams>,
};

test.each([
  ["succeeds", false],
  ["fails", true],
])("a quick way back to Home brings the tab bar back when the log of the screen view %s", async (_, hasFailed) => {
  current = "ScreenHome";
  logged.length = 0;
  const results = showHook(() => ({
    ...useRouteTracking(container),
    isBarVisible: useBottomTabVisible(),
    route: useCurrentRoute()?.name,
  }));
  const shown = () => results.at(-1);
  const goTo = (name: string) => {
    current = name;
    void shown()?.onStateChange();
  };
  act(() => shown()?.onReady());

  goTo("ScreenProductDetail");
  goTo("ScreenHome");
  await act(async () => settle(hasFailed));
  expect(shown()).toMatchObject({ isBarVisible: true, route: "ScreenHome" });

  goTo("ScreenProductDetail");
  await act(async () => settle(hasFailed));
  expect(shown()).toMatchObject({ isBarVisible: false, route: "ScreenProductDetail" });
  expect(logged).toEqual(["ScreenProductDetail", "ScreenProductDetail"]);
});
