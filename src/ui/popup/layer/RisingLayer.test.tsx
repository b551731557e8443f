// @vitest-environment jsdom
import { act } from "react";
import { Animated } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { show } from "@/platform/drawn.fixture";
import { RisingLayer } from "@/ui/popup/layer/RisingLayer";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a press beside a sheet closes it, but not the second tap of the double tap that has opened it", async () => {
  const close = vi.fn();
  const progress = new Animated.Value(1);
  const { rootTag, hide } = show(() => <RisingLayer progress={progress} onPressBeside={close} />);
  const pressBeside = () => act(async () => rootTag.querySelector<HTMLElement>("[aria-label=닫기]")?.click());

  await act(() => vi.advanceTimersByTimeAsync(250));
  await pressBeside();
  expect(close).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(250));
  await pressBeside();
  expect(close).toHaveBeenCalledOnce();
  hide();
});
