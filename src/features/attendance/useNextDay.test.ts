// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useNextDay } from "@/features/attendance/useNextDay";
import { renderHook } from "@/platform/renderHook.fixture";
import { mockGateway } from "@/state/slices/gateway.fixture";
import { DAY, HOUR, MINUTE } from "@/ui/timing/durations";

test.each([0, DAY, -DAY, 14 * HOUR])(
  "the next day begins once, at midnight in Korea by the server's clock, if the phone's is %i ms ahead",
  async (phoneAhead) => {
    vi.useFakeTimers({ now: Date.parse("2024-05-01T23:00:00+09:00") + phoneAhead });
    mockGateway({ gatewayGetInstanceTime: () => ({ now: Date.now() - phoneAhead }) });
    const advance = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
    const onNextDay = vi.fn();
    renderHook(() => useNextDay(onNextDay));

    await advance(59 * MINUTE);
    expect(onNextDay).not.toHaveBeenCalled();
    await advance(2 * MINUTE);
    expect(onNextDay).toHaveBeenCalledOnce();
    await advance(HOUR);
    expect(onNextDay).toHaveBeenCalledOnce();
  },
);
