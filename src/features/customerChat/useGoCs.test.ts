// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { openCustomerCenter } from "@/features/customerChat/useGoCs";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { userVar } from "@/state/user/session";

const messenger = vi.hoisted(() => {
  const state: { member?: string; shownFor: unknown[]; delays: Record<string, number> } = { shownFor: [], delays: {} };
  return state;
});

vi.mock("@/platform/customerChat", () => ({
  async bootCustomerChat({ memberId }: { memberId: string }) {
    await new Promise((resolve) => setTimeout(resolve, messenger.delays[memberId] ?? 0));
    if (memberId === "refused") throw new Error("No boot");
    messenger.member = memberId;
  },
  isCustomerChatBooted: async () => messenger.member !== undefined,
  showCustomerChat: () => messenger.shownFor.push(messenger.member),
  hideCustomerChatButton: () => undefined,
  trackCustomerChat: () => undefined,
}));

const isInFront = () => true;

test("the messenger opens for the current user, even if earlier boots failed or are still running", async () => {
  vi.useFakeTimers();
  userVar({ id: "refused" });
  openCustomerCenter(isInFront);
  await vi.runAllTimersAsync();
  expect(messenger.shownFor).toEqual([]);

  messenger.delays = { previous: 5000 };
  userVar({ id: "previous" });
  openCustomerCenter(isInFront);
  await vi.advanceTimersByTimeAsync(10);
  userVar({ id: "next" });
  void bootCustomerChatAs({ id: "next" });
  await vi.runAllTimersAsync();
  expect(messenger).toMatchObject({ member: "next", shownFor: ["next"] });

  openCustomerCenter(() => false);
  await vi.runAllTimersAsync();
  expect(messenger.shownFor).toEqual(["next"]);
});
