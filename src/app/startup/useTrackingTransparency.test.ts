// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { asksForTracking, useTrackingTransparency } from "@/app/startup/useTrackingTransparency";
import { onAppState } from "@/platform/appState";
import { initializeFacebook, setAdvertiserTracking } from "@/platform/facebook";
import { renderHook } from "@/platform/renderHook.fixture";
import { getTrackingPermission, requestTrackingPermission } from "@/platform/tracking";

vi.mock("@/platform/appState");
vi.mock("@/platform/facebook");
// Mocked separately, because the browser's module exports one function under both names.
vi.mock("@/platform/tracking", () => ({ getTrackingPermission: vi.fn(), requestTrackingPermission: vi.fn() }));

test("old versions do not ask for the tracking permission", () => {
  const versions = ["3.15.2", "2.1.0", "1.4.9", "1.15.0", "1.50.0"];
  expect(versions.filter(asksForTracking)).toEqual(["3.15.2", "2.1.0"]);
});

test.each([
  { phase: "active", before: "undecided", answer: "granted", isTracked: true, isStarted: true },
  { phase: "active", before: "undecided", answer: "refused", isTracked: false, isStarted: true },
  { phase: "active", before: "granted", answer: "granted", isTracked: false, isStarted: false },
  { phase: "background", before: "undecided", answer: "granted", isTracked: false, isStarted: false },
] as const)(
  "app $phase, permission $before, the user's answer $answer",
  async ({ phase, before, answer, isTracked, isStarted }) => {
    vi.resetAllMocks();
    vi.mocked(getTrackingPermission).mockResolvedValue(before);
    vi.mocked(requestTrackingPermission).mockResolvedValue(answer);
    renderHook(useTrackingTransparency);
    vi.mocked(onAppState).mock.calls[0]?.[0](phase);
    await new Promise((resolve) => setTimeout(resolve));
    expect(vi.mocked(setAdvertiserTracking).mock.calls).toEqual(isTracked ? [[true]] : []);
    expect(vi.mocked(initializeFacebook)).toHaveBeenCalledTimes(isStarted ? 1 : 0);
  },
);
