// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { mayWrite } from "@/features/selling/gate/sellerStanding";
import { closePopup, popupVar } from "@/ui/popup/centrePopup";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { SELLER_ID } from "../../../../operator/world/seed/people";

const ways = { penaltyPolicy: "network-only", registerMethod: vi.fn(), askForTerms: vi.fn() } as const;
let shop: Awaited<ReturnType<typeof serveShop>>;

beforeEach(async () => {
  shop = await serveShop(SELLER_ID);
  closePopup();
  handleModalVarDismissPop();
  vi.clearAllMocks();
});

const refusal = (message: string) => ({ errors: [{ message }] });
const penalty = { data: { userListPenaltiesInPendingStatus: [{ __typename: "PenaltyEntity", id: "PN1" }] } };

test.each<[string, object, boolean, string]>([
  ["userListPenaltiesInPendingStatus", penalty, false, "페널티 결제가"],
  ["userListPenaltiesInPendingStatus", refusal("Internal server error"), true, ""],
  ["userListBrandPayMethods", refusal("Request failed with status code 404"), false, "VESK페이 결제수단 등록이"],
  ["userListBrandPayMethods", refusal("Internal server error"), true, ""],
])("%s answered with %j lets write: %s", async (field, answer, passes, said) => {
  const reach = fetch;
  vi.stubGlobal("fetch", async (address: string, init?: RequestInit) =>
    String(init?.body).includes(field) ? Response.json(answer) : reach(address, init),
  );
  expect(await mayWrite(ways)).toBe(passes);
  const shown = `${modalVar().popModal.subtitle}${popupVar().payload.subTitle}`;
  expect(shown).toEqual(said ? expect.stringContaining(said) : "");
});

test.each([
  ["all terms agreed", false, ways.registerMethod, ways.askForTerms],
  ["terms still open", true, ways.askForTerms, ways.registerMethod],
])("a seller without a card, %s, is led on", async (_name, areTermsOpen, taken, other) => {
  const account = shop.world.accounts.need(SELLER_ID);
  account.payMethods = [];
  if (areTermsOpen) account.agreedTermIds.clear();
  expect(await mayWrite(ways)).toBe(false);

  await popupVar().payload.action?.();
  expect([taken.mock.calls.length, other.mock.calls.length, popupVar().payload.open]).toEqual([1, 0, false]);
});
