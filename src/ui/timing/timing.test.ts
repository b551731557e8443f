// @vitest-environment jsdom
import { act, useState } from "react";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";
import { createWishes } from "@/ui/timing/createWishes";
import { useDebounced } from "@/ui/timing/debounce";
import { pause } from "@/ui/timing/pause";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";
import { useTapGuard } from "@/ui/timing/useTapGuard";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

describe("a countdown", () => {
  test("shows every second although each timer is late, and then stops", async () => {
    const deadline = Date.now() + 4000;
    const onEnd = vi.fn();
    const shown = renderHook(() => useCurrentLeftTime(deadline, onEnd));
    const LATE_MS = 300;

    for (let second = 0; second < 4; second += 1) {
      vi.setSystemTime(Date.now() + LATE_MS);
      await act(() => vi.advanceTimersToNextTimerAsync());
    }
    expect(shown).toEqual([4000, 3000, 2000, 1000, 0]);
    expect(onEnd).toHaveBeenCalledOnce();
    expect(vi.getTimerCount()).toBe(0);
  });

  test("is updated immediately when the app becomes active", () => {
    const deadline = Date.now() + 60_000;
    const shown = renderHook(() => useCurrentLeftTime(deadline));

    vi.setSystemTime(Date.now() + 45_500);
    act(() => void document.dispatchEvent(new Event("visibilitychange")));
    expect(shown.at(-1)).toBe(15_000);
  });

  test("does not call onEnd while the deadline is unknown or when it becomes known", () => {
    const onEnd = vi.fn();
    const shown = renderHook(() => {
      const [deadline, setDeadline] = useState<number>();
      return { left: useCurrentLeftTime(deadline, onEnd), setDeadline };
    });

    act(() => shown[0]?.setDeadline(Date.now() + 5000));
    expect(shown.map(({ left }) => left)).toEqual([0, 5000]);
    expect(onEnd).not.toHaveBeenCalled();
  });
});

test("useSendOnce sends a request only once while it is pending, and again after it has failed", async () => {
  const send = vi.fn(() => new Promise((_resolve, reject) => setTimeout(reject, 100, new Error("refused"))));
  const shown = renderHook(() => useSendOnce(send));
  const tap = () => shown.at(-1)?.[0]();
  const onFailure = vi.fn();

  act(() => {
    tap()?.catch(onFailure);
    tap()?.catch(onFailure);
  });
  expect([send.mock.calls.length, shown.at(-1)?.[1]]).toEqual([1, true]);

  await pass(100);
  expect([onFailure.mock.calls.length, shown.at(-1)?.[1]]).toEqual([1, false]);
  act(() => void tap()?.catch(onFailure));
  expect(send).toHaveBeenCalledTimes(2);
});

test.each([
  ["is sent after the first one", "UR1", [true, false]],
  ["is not sent for the next user", "UR2", [true]],
])("a second tap on a switch during the request %s", async (_what, userId, expected) => {
  const sent: boolean[] = [];
  const wishes = createWishes();
  userVar({ id: "UR1" });
  const outcome = wishes.send("item", true, async (isWanted) => {
    sent.push(isWanted);
    await pause(100);
    return true;
  });
  void wishes.reverse("item");
  userVar({ id: userId });
  await pass(300);

  expect(sent).toEqual(expected);
  expect(await outcome).toBe(false);
});

test("the tap guard accepts the next tap one second after the last accepted one", async () => {
  const [guard] = renderHook(useTapGuard);
  const passed: number[] = [];
  for (const at of [0, 400, 800, 1200, 1600]) {
    guard?.(() => passed.push(at));
    await pass(400);
  }
  expect(passed).toEqual([0, 1200]);
});

test("useDebounced runs only the last call, with the latest state of the component", async () => {
  const ran: string[] = [];
  const shown = renderHook(() => {
    const [word, setWord] = useState("old");
    return { setWord, call: useDebounced((count: number) => ran.push(`${word} ${count}`), 300) };
  });

  const ended = vi.fn();
  shown[0]?.call(1).then(ended);
  await pass(200);
  expect(ended).not.toHaveBeenCalled();
  shown[0]?.call(2).then(ended);
  await pass(0);
  expect(ended).toHaveBeenCalledTimes(1);
  act(() => shown[0]?.setWord("new"));
  await pass(299);
  expect(ran).toEqual([]);
  await pass(1);
  expect(ran).toEqual(["new 2"]);
  expect(ended).toHaveBeenCalledTimes(2);
});
