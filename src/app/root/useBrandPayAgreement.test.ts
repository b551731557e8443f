// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useBrandPayAgreement } from "@/app/root/useBrandPayAgreement";
import { eventually } from "@/platform/eventually.fixture";
import { renderHook } from "@/platform/renderHook.fixture";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/user/session";

const openAgreement = { __typename: "Agreement", agreed: false, id: "1", required: true, title: "약관", url: "" };
let answer: { data?: object; errors?: object[] } | undefined;
vi.stubGlobal("fetch", async () => {
  if (!answer) throw new TypeError("No network");
  return Response.json(answer);
});

const listAgreements = (agreements: object[] | null) => ({
  data: { userListSellerCertificationAgreements: agreements },
});

test("the user has agreed only if the server answers that no agreement is left", async () => {
  renderHook(useBrandPayAgreement);
  const replies: [reply: typeof answer, isAgreed: boolean][] = [
    [listAgreements([]), true],
    [listAgreements([openAgreement]), false],
    [listAgreements([]), true],
    [undefined, false],
    [listAgreements([]), true],
    [{ errors: [{ message: "No auth token" }] }, false],
    [listAgreements([]), true],
  ];
  for (const [index, [reply, isAgreed]] of replies.entries()) {
    answer = reply;
    act(() => void userVar({ id: String(index) }));
    await eventually(() => expect(isUserAgreedBrandPayTermsVar()).toBe(isAgreed));
  }
  act(() => void userVar(null));
  expect(isUserAgreedBrandPayTermsVar()).toBe(false);
});
