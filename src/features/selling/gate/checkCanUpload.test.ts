// @vitest-environment jsdom
import { beforeEach, expect, test, vi } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { checkCanUpload } from "@/features/selling/gate/checkCanUpload";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { closePopup, closerOf, popupVar } from "@/ui/overlay/popup/centerPopup";
import { SELLER_ID } from "../../../../operator/world/seed/people";

const options = {
  penaltyPolicy: "network-only",
  isStillInFront: () => true,
  registerMethod: vi.fn(),
  askForTerms: vi.fn(),
} as const;
let shop: Awaited<ReturnType<typeof startShop>>;

beforeEach(async () => {
  shop = await startShop(SELLER_ID);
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
])("with %s answered by %j, the seller can upload: %s", async (field, answer, canUpload, message) => {
  const originalFetch = fetch;
  vi.stubGlobal("fetch", async (address: string, init?: RequestInit) =>
    String(init?.body).includes(field) ? Response.json(answer) : originalFetch(address, init),
  );
  expect(await checkCanUpload(options)).toBe(canUpload);
  const shown = `${modalVar().popModal.subtitle}${popupVar().payload.subTitle}`;
  expect(shown).toEqual(message ? expect.stringContaining(message) : "");
});

test.each([
  ["all terms agreed", false, options.registerMethod, options.askForTerms],
  ["terms still open", true, options.askForTerms, options.registerMethod],
])("a seller without a card, %s, is sent to the next step", async (_name, areTermsOpen, expected, other) => {
  const account = shop.world.accounts.getOrThrow(SELLER_ID);
  account.payMethods = [];
  if (areTermsOpen) account.agreedTermIds.clear();
  expect(await checkCanUpload(options)).toBe(false);

  await popupVar().payload.action?.(closerOf(popupVar().payload));
  expect([expected.mock.calls.length, other.mock.calls.length, popupVar().payload.open]).toEqual([1, 0, false]);
});

test('opens nothing after the seller has left the page, or has pressed "취소"', async () => {
  shop.world.accounts.getOrThrow(SELLER_ID).payMethods = [];
  expect(await checkCanUpload({ ...options, isStillInFront: () => false })).toBe(false);
  expect(popupVar().payload.open).toBe(false);

  await checkCanUpload(options);
  const { payload } = popupVar();
  const registration = payload.action?.(closerOf(payload));
  closePopup();
  await registration;
  expect(options.registerMethod).not.toHaveBeenCalled();
});
