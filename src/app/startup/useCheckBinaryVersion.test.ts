// @vitest-environment jsdom
import { getDefaultStore } from "jotai";
import { act } from "react";
import { expect, test } from "vitest";
import { collectReports } from "@/analytics/reports.fixture";
import { useCheckBinaryVersion } from "@/app/startup/useCheckBinaryVersion";
import { getDeviceInfo } from "@/features/session/device/getDeviceInfo";
import { renderHook } from "@/platform/renderHook.fixture";
import { writeOnlyServerlessAppControllerAtom } from "@/state/remoteSwitches/appController";
import { deviceInfo } from "@/state/shell/device";

const both = (version: string) => ({ minAppBinaryVersion: { ios: version, aos: version } });

test.each([
  { document: both("3.15.3"), outcome: { checked: true, required: true } },
  { document: both("3.15.10"), outcome: { checked: true, required: true } },
  { document: both("3.15.2"), outcome: { checked: true, required: false } },
  { document: both("3.2"), outcome: { checked: true, required: false } },
  { document: both("4.x"), outcome: { checked: true, required: false } },
  { document: { minAppBinaryVersion: { ios: "9.0.0" } }, outcome: { checked: false, required: false } },
  { document: {}, outcome: { checked: false, required: false } },
])("version 3.15.2 with $document: $outcome", async ({ document, outcome }) => {
  collectReports();
  const facts = await getDeviceInfo();
  act(() => void deviceInfo({ value: null }));
  const states = renderHook(useCheckBinaryVersion);
  await act(async () => {
    getDefaultStore().set(writeOnlyServerlessAppControllerAtom, document);
    deviceInfo({ value: { ...facts, appVersion: "3.15.2" } });
  });
  expect(states.at(-1)?.binaryUpdate).toEqual(outcome);
});
