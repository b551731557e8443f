// @vitest-environment jsdom
import { act } from "react";
import { expect, onTestFinished, test, vi } from "vitest";
import { show } from "@/platform/drawn.fixture";
import { itemHeight, Wheel } from "@/ui/popup/stack/Wheel";

test("a wheel that halts on its way to the chosen row chooses nothing; turned from there, it does", () => {
  vi.useFakeTimers();
  const onChoose = vi.fn();
  const { rootTag, hide } = show(() => <Wheel label="월" rows={[..."123456"]} chosen={4} onChoose={onChoose} />);
  onTestFinished(() => {
    hide();
    vi.useRealTimers();
  });

  function restAt(row: number) {
    const wheel = rootTag.querySelector("[aria-label=월]");
    if (!wheel) throw new Error("The wheel is not drawn");
    wheel.scrollTop = row * itemHeight;
    wheel.dispatchEvent(new Event("scroll"));
    act(() => vi.advanceTimersByTime(1000));
  }

  restAt(1);
  restAt(4);
  expect(onChoose).not.toHaveBeenCalled();
  restAt(2);
  expect(onChoose.mock.calls).toEqual([[2]]);
});
