// @vitest-environment jsdom
import { CombinedGraphQLErrors } from "@apollo/client";
import { expect, test } from "vitest";
import { buyerArea } from "@/features/orders/buyer/actions/buyerArea";
import { explainFailedConfirmation } from "@/features/orders/buyer/actions/explainFailedConfirmation";
import { handleModalVarDismissPop, modalVar } from "@/ui/popup/confirmPopup";
import { handleCloseToastMessage, toastVar } from "@/ui/popup/toast";

const sent = {
  status: "ON_DELIVERY",
  transactionType: "DELIVERY",
  deliveries: [{ type: "S2B", status: "ARRIVED" }],
} as const;

test.each<[string, Parameters<typeof buyerArea>, ReturnType<typeof buyerArea>]>([
  ["a deleted review", [sent, { status: "DELETED" }], undefined],
  ["a review despite a penalty", [{ ...sent, penalty: {} }, {}], { faqBottom: 16, action: "readReview" }],
  ["no list of parcels", [{ ...sent, deliveries: null }], { faqBottom: 80, action: "confirm" }],
  [
    "an inspected parcel that waits for its courier",
    [{ ...sent, transactionType: "INSPECTION", deliveries: [{ type: "I2B", status: "PENDING" }] }],
    { faqBottom: 80 },
  ],
])("the foot of the buyer's page with %s", (_case, given, area) => {
  expect(buyerArea(...given)).toEqual(area);
});

const refusal = (message: unknown) => new CombinedGraphQLErrors({ errors: [Object({ message })] });
const [TITLE, WORDS] = [
  "구매확정을 진행할 수 없습니다.",
  "구매확정 대상 상품이 아닙니다. 자세한 사항은 고객센터를 통해 확인해주세요",
];

test.each([
  [refusal({ title: "잠시만요", alert: "점검 중" }), ["잠시만요", "점검 중", ""]],
  [refusal({ alert: "점검 중" }), [TITLE, "점검 중", ""]],
  [refusal("Internal server error"), [TITLE, WORDS, ""]],
  [refusal("정산계좌를 찾을 수 없어요"), ["", "", "정산계좌를 찾을 수 없어요"]],
  [new TypeError("Network request failed"), [TITLE, "네트워크 상태를 확인한 뒤 다시 시도해 주세요.", ""]],
])("a failed confirmation is explained: %#", (error, titleWordsAndToast) => {
  handleModalVarDismissPop();
  handleCloseToastMessage();
  explainFailedConfirmation(error);
  const { title, subtitle } = modalVar().popModal;
  expect([title, subtitle, toastVar().text]).toEqual(titleWordsAndToast);
});
