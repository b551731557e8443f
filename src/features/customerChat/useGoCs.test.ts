// @vitest-environment jsdom
import { expect, test, vi } from "vitest";
import { openCustomerCentre } from "@/features/customerChat/useGoCs";
import { bootCustomerChatAs } from "@/navigation/links/customerChat";
import { userVar } from "@/state/person/session";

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

test("the messenger opens for the present person, however slow or unlucky the boots before were", async () => {
  vi.useFakeTimers();
  userVar({ id: "refused" });
  openCustomerCentre();
  await vi.runAllTimersAsync();
  expect(messenger.shownFor).toEqual([]);

  messenger.delays = { former: 5000 };
  userVar({ id: "former" });
  openCustomerCentre();
  await vi.advanceTimersByTimeAsync(10);
  userVar({ id: "next" });
  void bootCustomerChatAs({ id: "next" });
  await vi.runAllTimersAsync();
  expect(messenger).toMatchObject({ member: "next", shownFor: ["next"] });
});
