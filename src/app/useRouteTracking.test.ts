// @vitest-environment jsdom
import type { NavigationContainerRef } from "@react-navigation/native";
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useRouteTracking } from "@/app/useRouteTracking";
import { renderHook } from "@/platform/renderHook.fixture";
import { useBottomTabVisible, useCurrentRoute } from "@/routes/currentRoute";
import type { ScreenParams } from "@/routes/screenParams";

const logged: string[] = [];
let finishLog: (hasFailed: boolean) => void;
vi.mock("@/platform/analytics", () => ({
  logScreenView: (name: string) => {
    logged.push(name);
    return new Promise<void>((resolve, reject) => {
      finishLog = (hasFailed) => (hasFailed ? reject(new Error("No network")) : resolve());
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
])("a quick return to Home shows the tab bar again when the log of the screen view %s", async (_, hasFailed) => {
  current = "ScreenHome";
  logged.length = 0;
  const results = renderHook(() => ({
    ...useRouteTracking(container),
    isBarVisible: useBottomTabVisible(),
    route: useCurrentRoute()?.name,
  }));
  const shown = () => results.at(-1);
  const navigateTo = (name: string) => {
    current = name;
    void shown()?.onStateChange();
  };
  act(() => shown()?.onReady());

  navigateTo("ScreenProductDetail");
  navigateTo("ScreenHome");
  await act(async () => finishLog(hasFailed));
  expect(shown()).toMatchObject({ isBarVisible: true, route: "ScreenHome" });

  navigateTo("ScreenProductDetail");
  await act(async () => finishLog(hasFailed));
  expect(shown()).toMatchObject({ isBarVisible: false, route: "ScreenProductDetail" });
  expect(logged).toEqual(["ScreenProductDetail", "ScreenProductDetail"]);
});
