// @vitest-environment jsdom
import { act } from "react";
import { expect, test, vi } from "vitest";
import { useBrandPayAgreement } from "@/app/root/useBrandPayAgreement";
import { eventually } from "@/platform/eventually.fixture";
import { showHook } from "@/platform/showHook.fixture";
import { isUserAgreedBrandPayTermsVar } from "@/state/buying/brandPay";
import { userVar } from "@/state/person/session";

const outstanding = { __typename: "Agreement", agreed: false, id: "1", required: true, title: "약관", url: "" };
let answer: { data?: object; errors?: object[] } | undefined;
vi.stubGlobal("fetch", async () => {
  if (!answer) throw new TypeError("No network");
  return Response.json(answer);
});

const listed = (agreements: object[] | null) => ({ data: { userListSellerCertificationAgreements: agreements } });

test("only the server's word that nothing is left to accept counts as agreement", async () => {
  showHook(useBrandPayAgreement);
  const replies: [reply: typeof answer, isAgreed: boolean][] = [
    [listed([]), true],
    [listed([outstanding]), false],
    [listed([]), true],
    [undefined, false],
    [listed([]), true],
    [{ errors: [{ message: "No auth token" }] }, false],
    [listed([]), true],
  ];
  for (const [place, [reply, isAgreed]] of replies.entries()) {
    answer = reply;
    act(() => void userVar({ id: String(place) }));
    await eventually(() => expect(isUserAgreedBrandPayTermsVar()).toBe(isAgreed));
  }
  act(() => void userVar(null));
  expect(isUserAgreedBrandPayTermsVar()).toBe(false);
});
