// @vitest-environment jsdom
import { act } from "react";
import { expect, onTestFinished, test, vi } from "vitest";
import { renderScreen } from "@/platform/renderScreen.fixture";
import { itemHeight, Wheel } from "@/ui/overlay/modalStack/Wheel";

test("only a wheel that the user has turned changes the selection, not one that stops during its own animation", () => {
  vi.useFakeTimers();
  const onSelect = vi.fn();
  const { rootTag, hide } = renderScreen(() => (
    <Wheel label="월" rows={[..."123456"]} selected={4} onSelect={onSelect} />
  ));
  onTestFinished(() => {
    hide();
    vi.useRealTimers();
  });

  // Moves the wheel to a row and lets 1000 ms pass, well beyond the delay after which the wheel
  // counts as stopped.
  function restAt(row: number) {
    const wheel = rootTag.querySelector("[aria-label=월]");
    if (!wheel) throw new Error("The wheel is not drawn");
    wheel.scrollTop = row * itemHeight;
    wheel.dispatchEvent(new Event("scroll"));
    act(() => vi.advanceTimersByTime(1000));
  }

  // The wheel is still on its way to row 4, so a rest at row 1 counts as an interrupted animation.
  // Reaching row 4 ends it.
  restAt(1);
  restAt(4);
  expect(onSelect).not.toHaveBeenCalled();
  // No animation is pending any more, so this stop is a selection.
  restAt(2);
  expect(onSelect.mock.calls).toEqual([[2]]);
});
