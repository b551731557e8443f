// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { retryWhenOnline } from "@/ui/onDemand/retryStrategies";
import { useLazyValue } from "@/ui/onDemand/useLazyValue";

test("a download that started offline is retried, even if it fails only after the network is back", async () => {
  const isOnline = vi.spyOn(navigator, "onLine", "get").mockReturnValue(false);
  let fail = (_error: Error) => {};
  const load = vi
    .fn<() => Promise<string>>()
    .mockImplementationOnce(
      () =>
        new Promise((_, reject) => {
          fail = reject;
        }),
    )
    .mockResolvedValue("the screen");
  const drawn = renderHook(() => useLazyValue(load, retryWhenOnline));

  isOnline.mockReturnValue(true);
  fail(new Error("No network"));
  await eventually(async () => {
    await act(async () => undefined);
    expect(drawn.at(-1)).toBe("the screen");
  });
});
