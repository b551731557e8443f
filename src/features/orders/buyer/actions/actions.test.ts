// @vitest-environment jsdom
import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test } from "vitest";
import { buyerFooter } from "@/features/orders/buyer/actions/buyerFooter";
import { explainFailedConfirmation } from "@/features/orders/buyer/actions/explainFailedConfirmation";
import { handleModalVarDismissPop, modalVar } from "@/ui/overlay/confirmPopup/confirmPopup";
import { handleCloseToastMessage, toastVar } from "@/ui/overlay/toast/toast";

const sent = {
  status: "ON_DELIVERY",
  transactionType: "DELIVERY",
  deliveries: [{ type: "S2B", status: "ARRIVED" }],
} as const;

test.each<[string, Parameters<typeof buyerFooter>, ReturnType<typeof buyerFooter>]>([
  ["a deleted review", [sent, { status: "DELETED" }], undefined],
  ["a review and a penalty", [{ ...sent, penalty: {} }, {}], { faqBottom: 16, action: "readReview" }],
  ["no deliveries", [{ ...sent, deliveries: null }], { faqBottom: 80, action: "confirm" }],
  [
    "an inspected item that has not been sent yet",
    [{ ...sent, transactionType: "INSPECTION", deliveries: [{ type: "I2B", status: "PENDING" }] }],
    { faqBottom: 80 },
  ],
])("returns the buyer's footer for %s", (_case, args, footer) => {
  expect(buyerFooter(...args)).toEqual(footer);
});

const refusal = (message: unknown) => new CombinedGraphQLErrors({ errors: [Object({ message })] });
const [TITLE, TEXT] = [
  "구매확정을 진행할 수 없습니다.",
  "구매확정 대상 상품이 아닙니다. 자세한 사항은 고객센터를 통해 확인해주세요",
];

test.each([
  [refusal({ title: "잠시만요", alert: "점검 중" }), ["잠시만요", "점검 중", ""]],
  [refusal({ alert: "점검 중" }), [TITLE, "점검 중", ""]],
  [refusal("Internal server error"), [TITLE, TEXT, ""]],
  [refusal("정산계좌를 찾을 수 없어요"), ["", "", "정산계좌를 찾을 수 없어요"]],
  [new TypeError("Network request failed"), [TITLE, "네트워크 상태를 확인한 뒤 다시 시도해 주세요.", ""]],
])("explains a failed confirmation: %#", (error, titleTextAndToast) => {
  handleModalVarDismissPop();
  handleCloseToastMessage();
  explainFailedConfirmation(error);
  const { title, subtitle } = modalVar().popModal;
  expect([title, subtitle, toastVar().text]).toEqual(titleTextAndToast);
});
