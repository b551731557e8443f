// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { showNavigators } from "@/navigation/navigators/navigators.fixture";
import { SECOND } from "@/ui/timing/durations";
import { useCurrentLeftTime } from "@/ui/timing/useCurrentLeftTime";

test("a countdown rests while another screen covers it, and ends once it is seen again", async () => {
  vi.useFakeTimers();
  const deadline = Date.now() + 10 * SECOND;
  const onEnd = vi.fn();
  const shown: number[] = [];
  const container = showNavigators({
    ScreenVeskMile() {
      shown.push(useCurrentLeftTime(deadline, onEnd) / SECOND);
      return null;
    },
  });
  const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * SECOND));

  act(() => container.navigate("ScreenVeskMile", undefined));
  await pass(2);
  act(() => container.navigate("ScreenChatRoomList", undefined));
  await pass(20);
  expect(shown.at(-1)).toBeGreaterThan(5);
  expect(onEnd).not.toHaveBeenCalled();

  act(() => container.goBack());
  await pass(0);
  expect(shown.at(-1)).toBe(0);
  expect(onEnd).toHaveBeenCalledOnce();
});
