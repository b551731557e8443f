// @vitest-environment jsdom
import { getDefaultStore } from "jotai";
import { expect, test } from "vitest";
import { startShop } from "@/api/graphql/shop.fixture";
import { readEnding } from "@/features/certification/brandPay/pageResult";
import { getStepStatus } from "@/features/certification/steps/steps";
import { useSellerCertification } from "@/features/certification/useSellerCertification";
import {
  getFirstMissingStep,
  getStepAfterLastDone,
  getStepWhileCertifying,
} from "@/features/session/certificationStep";
import { renderHook } from "@/platform/renderHook.fixture";
import { CertificationAtom, sellerCertificationVar, setCheck } from "@/state/user/certification";
import { userVar } from "@/state/user/session";

test.each([
  { done: [], signIn: 1, certifying: 1, start: 1 },
  { done: ["fraud"], signIn: 2, certifying: 2, start: 2 },
  { done: ["fraud", "account"], signIn: 3, certifying: 3, start: 3 },
  { done: ["fraud", "account", "card"], signIn: 4, certifying: 4, start: 4 },
  { done: ["fraud", "account", "card", "address"], signIn: 6, certifying: 5, start: 5 },
  { done: ["fraud", "account", "address"], signIn: 3, certifying: 3, start: 5 },
  { done: ["card"], signIn: 1, certifying: 1, start: 4 },
])("the next step after $done", ({ done, ...steps }) => {
  const has = (name: string) => done.some((step) => step === name);
  const progress = {
    isCheaterChecked: has("fraud"),
    isBrandPayBankRegistered: has("account"),
    isBrandPayCardRegistered: has("card"),
    isAddressRegistered: has("address"),
  };
  expect({
    signIn: getFirstMissingStep(progress),
    certifying: getStepWhileCertifying(progress),
    start: getStepAfterLastDone(progress),
  }).toEqual(steps);
});

test.each([
  [undefined, false, false, "authSuccess"],
  ["isCheaterChecked", true, false, "authSuccess"],
  ["isCheaterChecked", false, true, "authFailed"],
  ["isCheaterChecked", true, true, "preAuth"],
  ["isBrandPayBankRegistered", false, false, "preAuth"],
  ["isBrandPayCardRegistered", false, true, "authInProgress"],
  ["isAddressRegistered", false, true, "preAuth"],
] as const)("%s, done %s, with an error %s, is %s", (key, done, error, status) => {
  expect(getStepStatus(key, { done, error })).toBe(status);
});

const PAGE = "https://store.example/toss/card/CK1";
const registered = (hasAccount: boolean, hasCard: boolean) => ({ kind: "registered", hasAccount, hasCard });

test.each([
  [{ success: true, message: '{"accounts":[{}],"cards":[]}' }, registered(true, false)],
  [{ success: true, message: { accounts: [{}], cards: [{}] } }, registered(true, true)],
  [{ success: true, message: '{"accounts":[{}]}' }, registered(false, false)],
  [{ success: true }, registered(false, false)],
  [{ success: true, message: '{"code":"USER_CANCEL"}' }, { kind: "cancelled" }],
  [{ message: "" }, { kind: "failed" }],
  [{ success: true, message: "{" }, undefined],
])("the page's %j is read as %j", (result, ending) => {
  expect(readEnding({ text: JSON.stringify(result), pageAddress: PAGE }, PAGE)).toEqual(ending);
});

test.each([
  ["{", PAGE],
  ['{"success":true}', "https://store.example.bank.example/toss/card/CK1"],
  ['{"success":false}', "https://bank.example/"],
])("%s from %s is ignored", (text, pageAddress) => {
  expect(readEnding({ text, pageAddress }, PAGE)).toBeUndefined();
});

test("the server decides which steps are done, and a started step stays marked until it is done", async () => {
  const id = "UR0000000003";
  const { world } = await startShop(id);
  userVar({ id });
  Object.assign(world.users.getOrThrow(id).sellerCertification, {
    isCheaterChecked: true,
    isBrandPayBankRegistered: true,
  });
  setCheck("isBrandPayBankRegistered", { done: false, error: true, toolTipShown: true });
  setCheck("isBrandPayCardRegistered", { done: false, error: true, toolTipShown: true });

  await renderHook(useSellerCertification)[0]?.onUserGetSellerCertification();

  expect(getDefaultStore().get(CertificationAtom)).toBe(3);
  const { isBrandPayBankRegistered: account, isBrandPayCardRegistered: card } = sellerCertificationVar();
  expect(getStepStatus("isBrandPayBankRegistered", account)).toBe("authSuccess");
  expect(card).toMatchObject({ done: false, error: true, toolTipShown: true });
});
