// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { fetchAlarmSettings } from "@/features/notifications/settings/alarmSettings";
import type { SwitchType } from "@/features/notifications/settings/switches";
import { useNotificationSwitch } from "@/features/notifications/settings/useNotificationSwitch";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { NEWCOMER_ID } from "../../../../operator/world/seed/people";

async function showSwitch(type: SwitchType) {
  const shop = await serveShop(NEWCOMER_ID);
  const settings = await fetchAlarmSettings();
  const onSaved = vi.fn();
  const drawn = showHook(() => useNotificationSwitch(type, settings, onSaved));
  return { ...shop, drawn, onSaved, flip: () => act(() => drawn.at(-1)?.flip()) };
}

test("a consent that does not reach the server is never called given, and its knob returns", async () => {
  const { drawn, flip } = await showSwitch("EMAIL");
  vi.stubGlobal("fetch", () => Promise.reject(new Error("offline")));

  flip();
  expect(drawn.at(-1)?.isOn).toBe(true);
  await eventually(() => expect(drawn.at(-1)?.isOn).toBe(false));
  expect(drawn.filter(({ line }) => line.includes("수신 동의"))).toEqual([]);
});

test("two quick taps leave the keyword switch where it was, here and on the server", async () => {
  const { world, sent, drawn, flip } = await showSwitch("KEYWORD");
  flip();
  flip();
  await eventually(() => {
    expect(sent("userToggleKeywordNotificationEnable")).toHaveLength(2);
    expect([world.accounts.need(NEWCOMER_ID).alerts.keyword, drawn.at(-1)?.isOn]).toEqual([true, true]);
  });
});

test.each([
  ["its answer", []],
  ["its answer and the look-up's", ["userGetUser"]],
])("the keyword switch ends as it was wanted after %s was lost", async (_, lostReads) => {
  const { world, disturb, drawn, onSaved, flip } = await showSwitch("KEYWORD");
  const states = () => [world.accounts.need(NEWCOMER_ID).alerts.keyword, drawn.at(-1)?.isOn];
  disturb("userToggleKeywordNotificationEnable", "answer lost");
  for (const field of lostReads) disturb(field, "answer lost");

  flip();
  if (lostReads.length > 0) {
    await eventually(() => expect(states()).toEqual([false, true]));
    flip();
  }
  await eventually(() => expect(onSaved).toHaveBeenCalled());
  expect(states()).toEqual([false, false]);
});
