// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { fetchAlarmSettings } from "@/features/notifications/settings/alarmSettings";
import type { SwitchType } from "@/features/notifications/settings/switches";
import { useNotificationSwitch } from "@/features/notifications/settings/useNotificationSwitch";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { NEWCOMER_ID } from "../../../../operator/world/seed/people";

async function showSwitch(type: SwitchType) {
  const shop = await startShop(NEWCOMER_ID);
  const settings = await fetchAlarmSettings();
  const onSaved = vi.fn();
  const results = renderHook(() => useNotificationSwitch(type, settings, onSaved));
  return { ...shop, results, onSaved, toggle: () => act(() => results.at(-1)?.toggle()) };
}

test("a consent that has not reached the server is never shown as given, and its switch moves back", async () => {
  const { results, toggle } = await showSwitch("EMAIL");
  vi.stubGlobal("fetch", () => Promise.reject(new Error("offline")));

  toggle();
  expect(results.at(-1)?.isOn).toBe(true);
  await eventually(() => expect(results.at(-1)?.isOn).toBe(false));
  expect(results.filter(({ line }) => line.includes("수신 동의"))).toEqual([]);
});

test("two quick taps leave the keyword switch unchanged, in the app and on the server", async () => {
  const { world, sent, results, toggle } = await showSwitch("KEYWORD");
  toggle();
  toggle();
  await eventually(() => {
    expect(sent("userToggleKeywordNotificationEnable")).toHaveLength(2);
    expect([world.accounts.getOrThrow(NEWCOMER_ID).alerts.keyword, results.at(-1)?.isOn]).toEqual([true, true]);
  });
});

test.each([
  ["its response", []],
  ["its response and that of the next read", ["userGetUser"]],
])("the keyword switch reaches the selected state although %s was lost", async (_, lostReads) => {
  const { world, injectFault, results, onSaved, toggle } = await showSwitch("KEYWORD");
  const states = () => [world.accounts.getOrThrow(NEWCOMER_ID).alerts.keyword, results.at(-1)?.isOn];
  injectFault("userToggleKeywordNotificationEnable", "answer lost");
  for (const field of lostReads) injectFault(field, "answer lost");

  toggle();
  if (lostReads.length > 0) {
    await eventually(() => expect(states()).toEqual([false, true]));
    toggle();
  }
  await eventually(() => expect(onSaved).toHaveBeenCalled());
  expect(states()).toEqual([false, false]);
});
