// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { waitForNetwork } from "@/ui/onDemand/recoveries";
import { useLoaded } from "@/ui/onDemand/useLoaded";

test("code that was asked for offline comes, though its failure is told only when the network is back", async () => {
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
  const drawn = showHook(() => useLoaded(load, waitForNetwork));

  isOnline.mockReturnValue(true);
  fail(new Error("No network"));
  await eventually(async () => {
    await act(async () => undefined);
    expect(drawn.at(-1)).toBe("the screen");
  });
});
