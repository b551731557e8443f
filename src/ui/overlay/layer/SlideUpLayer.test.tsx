// @vitest-environment jsdom
import { act } from "react";
import { Animated } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { SlideUpLayer } from "@/ui/overlay/layer/SlideUpLayer";

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test("a tap outside of a sheet closes it, except for the second tap of a double tap that opened it", async () => {
  const close = vi.fn();
  const progress = new Animated.Value(1);
  const { rootTag, hide } = renderScreen(() => <SlideUpLayer progress={progress} onRequestClose={close} />);
  const pressOutside = () => act(async () => rootTag.querySelector<HTMLElement>("[aria-label=닫기]")?.click());

  await act(() => vi.advanceTimersByTimeAsync(250));
  await pressOutside();
  expect(close).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(250));
  await pressOutside();
  expect(close).toHaveBeenCalledOnce();
  hide();
});
