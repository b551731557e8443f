// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useUpdateMomentHooks } from "@/features/community/sync/likes";
import { renderHook } from "@/platform/renderHook.fixture";
import { userVar } from "@/state/user/session";

/**
 * Vitest moves `vi.mock` above the imports, so the array that its factory uses is created with
 * `vi.hoisted`.
 */
const requests = vi.hoisted<((isAccepted: boolean) => void)[]>(() => []);
vi.mock("@/features/community/service/requests", () => ({
  mutateCommunity: () =>
    new Promise((resolve, reject) =>
      requests.push((isAccepted) => (isAccepted ? resolve({}) : reject(new Error("Refused")))),
    ),
}));

// In the last row the taps show 4, 3 and 4 likes. The server confirms 4 and then 3 but refuses the
// third, so the count returns to 3.
test.each([
  { accepted: [true], likes: 4 },
  { accepted: [false], likes: 3 },
  { accepted: [true, false], likes: 4 },
  { accepted: [false, false], likes: 3 },
  { accepted: [true, true, false], likes: 3 },
])(
  "quick taps on the heart, of which the server accepts $accepted, change 3 likes to $likes",
  async ({ accepted, likes }) => {
    userVar({ id: "me" });
    // The joined answers give each row its own post id. The last update outlives a row, and would
    // otherwise change the next row's initial post.
    const results = renderHook(() =>
      useUpdateMomentHooks({ id: accepted.join(), isReactioned: false, reactionCount: 3 }),
    );
    // Each tap has its own `act`, so the next one starts from the rendered result of the last.
    for (const _ of accepted) act(() => results.at(-1)?.onFollow());
    expect(results.at(-1)?.post.reactionCount).toBe(3 + (accepted.length % 2));

    for (const isAccepted of accepted) {
      // One after the other, because the last tap counts.
      await vi.waitFor(() => expect(requests).toHaveLength(1));
      await act(async () => requests.shift()?.(isAccepted));
    }
    await vi.waitFor(() =>
      expect(results.at(-1)?.post).toMatchObject({ isReactioned: likes === 4, reactionCount: likes }),
    );
  },
);
