// @vitest-environment jsdom
import { act, useState } from "react";
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { showHook } from "@/platform/showHook.fixture";
import { useDebounced } from "@/ui/timing/debounce";
import { useSendOnce } from "@/ui/timing/sendOnce";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";
import { useTapGuard } from "@/ui/timing/useTapGuard";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

describe("a countdown", () => {
  test("shows every second down to its end although each timer comes late, and then rests", async () => {
    const deadline = Date.now() + 4000;
    const onEnd = vi.fn();
    const shown = showHook(() => useCurrentLeftTime(deadline, onEnd));
    const LATE_MS = 300;

    for (let second = 0; second < 4; second += 1) {
      vi.setSystemTime(Date.now() + LATE_MS);
      await act(() => vi.advanceTimersToNextTimerAsync());
    }
    expect(shown).toEqual([4000, 3000, 2000, 1000, 0]);
    expect(onEnd).toHaveBeenCalledOnce();
    expect(vi.getTimerCount()).toBe(0);
  });

  test("is right at once when the app wakes", () => {
    const deadline = Date.now() + 60_000;
    const shown = showHook(() => useCurrentLeftTime(deadline));

    vi.setSystemTime(Date.now() + 45_500);
    act(() => void document.dispatchEvent(new Event("visibilitychange")));
    expect(shown.at(-1)).toBe(15_000);
  });

  test("does not end for a deadline that is still unknown, or for the moment in which it becomes known", () => {
    const onEnd = vi.fn();
    const shown = showHook(() => {
      const [deadline, setDeadline] = useState<number>();
      return { left: useCurrentLeftTime(deadline, onEnd), setDeadline };
    });

    act(() => shown[0]?.setDeadline(Date.now() + 5000));
    expect(shown.map(({ left }) => left)).toEqual([0, 5000]);
    expect(onEnd).not.toHaveBeenCalled();
  });
});

test("a guarded request is sent once while it is under way, and again after it has failed", async () => {
  const send = vi.fn(() => new Promise((_resolve, reject) => setTimeout(reject, 100, new Error("refused"))));
  const shown = showHook(() => useSendOnce(send));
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

test("the tap guard opens a second after the tap that passed, whatever came between", async () => {
  const [guard] = showHook(useTapGuard);
  const passed: number[] = [];
  for (const at of [0, 400, 800, 1200, 1600]) {
    guard?.(() => passed.push(at));
    await pass(400);
  }
  expect(passed).toEqual([0, 1200]);
});

test("of a burst the last call runs, with what the component knows by then", async () => {
  const ran: string[] = [];
  const shown = showHook(() => {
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
