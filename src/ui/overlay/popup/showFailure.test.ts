// @vitest-environment jsdom
import { CombinedGraphQLErrors } from "@apollo/client";
import { beforeEach, expect, test } from "vitest";
import { handleSessionEnd, handleUserVarSignOut } from "@/session/signOut";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { modalStack } from "@/ui/overlay/modalStack/modalStack";
import { showFailurePopup, showFailureToast } from "@/ui/overlay/popup/showFailure";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";

/**
 * `Object` returns the same object typed as `any`, so a test can pass a record as the message,
 * where the type expects a string.
 */
const refused = (message: unknown) => new CombinedGraphQLErrors({ errors: [Object({ message })] });
/**
 * The gateway's failures are plain objects, not instances of `Error`. Their lines are expected to
 * be joined with a line break.
 */
const gatewayRefusal = (...messageLines: string[]) => ({ code: 9000, titleLines: [], messageLines, extras: [] });

const FALLBACK_TITLE = "저장하지 못했습니다.";
const FALLBACK_TEXT = "입력한 내용을 확인해 주세요.";

// Session, popup, toast and sheets live in module variables, so anything left by one test would be
// visible in the next.
beforeEach(() => {
  handleUserVarSignOut();
  handleModalVarDismissPop();
  handleCloseToastMessage();
  modalStack({ stack: [], action: null });
});

// Only the first error brings its own title; the others show the fallback title. The last one
// ignores even the fallback text, because without any answer the advice is to check the network.
test.each<[string, unknown, title: string, text: string]>([
  [
    "a record for users",
    refused({ title: "변경 불가", alert: "이미 판매되었습니다." }),
    "변경 불가",
    "이미 판매되었습니다.",
  ],
  ["a text for users", refused("올바른 송장번호를 입력해주세요"), FALLBACK_TITLE, "올바른 송장번호를 입력해주세요"],
  ["the gateway's lines", gatewayRefusal("이미 등록한", "쿠폰입니다."), FALLBACK_TITLE, "이미 등록한\n쿠폰입니다."],
  ["a text for developers", refused("Cannot transition item from PUBLISHED"), FALLBACK_TITLE, FALLBACK_TEXT],
  ["a fault in the gateway", gatewayRefusal("Cannot read properties of undefined"), FALLBACK_TITLE, FALLBACK_TEXT],
  ["no answer", new TypeError("Failed to fetch"), FALLBACK_TITLE, "네트워크 상태를 확인한 뒤 다시 시도해 주세요."],
])("%s is shown with a text for users", (_form, error, title, text) => {
  showFailurePopup(error, FALLBACK_TITLE, FALLBACK_TEXT);
  expect(modalVar().popModal).toMatchObject({ open: true, title, subtitle: text });
  // A toast has no title, so only the text is compared.
  showFailureToast(error, FALLBACK_TEXT);
  expect(toastVar().text).toBe(text);
});

// The last error is the same as "no answer" above. Here it leads to the sign-in only because the
// session has ended before it.
test.each<[string, unknown, () => void]>([
  ["an expired token", refused("jwt expired"), () => {}],
  ["a missing token", gatewayRefusal("No auth token"), () => {}],
  ["any failure after the session has ended", new TypeError("Failed to fetch"), handleSessionEnd],
])("%s opens the sign-in", (_cause, error, before) => {
  before();
  showFailurePopup(error, FALLBACK_TITLE);
  showFailureToast(error);
  // Both calls open the sign-in, but `pushOntoModalStack` ignores a category that is already open,
  // so exactly one sheet is expected.
  expect(modalStack().stack).toMatchObject([{ category: "Login" }]);
  expect([modalVar().popModal.open, toastVar().text]).toEqual([false, ""]);
});
