// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { renderNavigators } from "@/navigation/navigators/navigators.fixture";
import { SECOND } from "@/ui/timing/durations";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

test("a countdown pauses while another screen covers it, and ends when it is visible again", async () => {
  vi.useFakeTimers();
  const deadline = Date.now() + 10 * SECOND;
  const onEnd = vi.fn();
  const shown: number[] = [];
  const container = renderNavigators({
    ScreenVeskMile() {
      shown.push(useCurrentLeftTime(deadline, onEnd) / SECOND);
      return null;
    },
  });
  const advance = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * SECOND));

  act(() => container.navigate("ScreenVeskMile", undefined));
  await advance(2);
  act(() => container.navigate("ScreenChatRoomList", undefined));
  await advance(20);
  expect(shown.at(-1)).toBeGreaterThan(5);
  expect(onEnd).not.toHaveBeenCalled();

  act(() => container.goBack());
  await advance(0);
  expect(shown.at(-1)).toBe(0);
  expect(onEnd).toHaveBeenCalledOnce();
});
