// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useUpdateMomentHooks } from "@/features/community/sync/likes";
import { showHook } from "@/platform/showHook.fixture";
import { userVar } from "@/state/person/session";

const asked = vi.hoisted<((isTaken: boolean) => void)[]>(() => []);
vi.mock("@/features/community/service/requests", () => ({
  mutateCommunity: () =>
    new Promise((resolve, reject) => asked.push((isTaken) => (isTaken ? resolve({}) : reject(new Error("Refused"))))),
}));

test.each([
  { taken: [true], likes: 4 },
  { taken: [false], likes: 3 },
  { taken: [true, false], likes: 4 },
  { taken: [false, false], likes: 3 },
  { taken: [true, true, false], likes: 3 },
])("of quick taps on a heart the server takes $taken: 3 likes become $likes", async ({ taken, likes }) => {
  userVar({ id: "me" });
  const results = showHook(() => useUpdateMomentHooks({ id: taken.join(), isReactioned: false, reactionCount: 3 }));
  for (const _ of taken) act(() => results.at(-1)?.onFollow());
  expect(results.at(-1)?.post.reactionCount).toBe(3 + (taken.length % 2));

  for (const isTaken of taken) await act(async () => asked.shift()?.(isTaken));
  expect(results.at(-1)?.post).toMatchObject({ isReactioned: likes === 4, reactionCount: likes });
});
