import { sharedEventPropertiesData } from "@/analytics/sharedEventProperties";
import graphqlClient from "@/api/graphql/client";
import { USER_GET_ITEM_STATUS } from "@/api/graphql/documents/item";
import { trackErrorBase } from "@/api/graphql/errorReports";
import { isOutcomeUnknown } from "@/api/outcome";
import { readServerError } from "@/api/serverError";
import { askToPayWithoutDiscount, type Notice, paymentFailed } from "@/features/payment/notices";
import { awaitsProvider, checkoutPurchase, isPaid } from "@/features/payment/purchase/checkoutPurchase";
import {
  commonAcceptance,
  preparePayment,
  tellAmountChanged,
  tellPaymentFailed,
} from "@/features/payment/purchase/preparePayment";
import { acceptPurchase, readPurchase } from "@/features/payment/purchase/requests";
import { giveUpPayment } from "@/features/payment/settling/giveUpPayment";
import {
  hasPromotionEnded,
  LEAST_PART,
  outcomesOf,
  type SplitPayRow,
  splitRequestsOf,
  sumOf,
} from "@/features/payment/split/splitRows";
import { handleSplitPayError, veskPayPaymentMethodsVar } from "@/state/buying/brandPay";
import type { Purchase } from "@/state/buying/checkout";
import { isReported } from "@/state/buying/openPayments";
import { EnumPopUpModalCategory, handleModalVarDismissPop, handleModalVarPop } from "@/ui/popup/confirmPopup";
import { explainRefusal } from "@/ui/popup/explainRefusal";
import { handleOpenToastMessage } from "@/ui/popup/toast";

const FAILED = "결제에 실패했습니다.";
const SORRY = "아쉽게도 구매가 불가능합니다.\n불편을 드려 죄송합니다.";

const sold: Notice = ["판매가 완료된 상품입니다.", SORRY];

const notForSale: Partial<Record<string, Notice>> = {
  CANCELED: ["삭제된 판매글입니다.", SORRY],
  CONCLUDED: ["다른 사용자가 결제중입니다.", "잠시 후 다시 시도해 주세요."],
  PAID: sold,
  SOLD: sold,
  SOLD_EXTERNAL: sold,
};

/** An earlier attempt whose end the app did not hear of has taken the item off the shelf for this very buyer. */
async function isHeldBy(purchaseId: string): Promise<boolean> {
  const own = await readPurchase(purchaseId);
  return Boolean(own && (isPaid(own) || awaitsProvider(own)));
}

async function isStillForSale({ id, item }: Purchase): Promise<boolean> {
  try {
    const { data } = await graphqlClient.query({
      query: USER_GET_ITEM_STATUS,
      variables: { itemId: item.id },
      fetchPolicy: "network-only",
    });
    const status = data?.userGetItem?.status;
    const refusal = notForSale[status ?? ""];
    if (!refusal) return Boolean(status);
    if (await isHeldBy(id)) return true;
    explainRefusal(...refusal);
    return false;
  } catch (error) {
    trackErrorBase({ error });
    tellPaymentFailed(error);
    return false;
  }
}

/** Gives the purchase where it is paid, or where nobody can say whether the cards were charged. */
async function explainFailure(error: unknown, purchase: Purchase, rows: SplitPayRow[]): Promise<Purchase | undefined> {
  const current = await readPurchase(purchase.id).catch(() => undefined);
  if (current && isPaid(current)) return current;
  if (isOutcomeUnknown(error)) return purchase;

  const { message } = readServerError(error);
  if (message === "죄송합니다. 다른 사용자가 결제를 진행중입니다.") {
    explainRefusal("다른 사용자가 결제중입니다.", "잠시후 다시 시도해 주세요.");
    await giveUpPayment(purchase);
  } else if (message.includes("잘못된 배송 주소입니다")) {
    explainRefusal(FAILED, message);
    await giveUpPayment(purchase);
  } else if (message && current?.payments.length) {
    handleSplitPayError(outcomesOf(current.payments, rows));
    handleModalVarPop({
      open: true,
      category: EnumPopUpModalCategory.PaymentFailed,
      title: FAILED,
      confirmButtonText: "확인",
      onClick: handleModalVarDismissPop,
    });
  } else {
    tellPaymentFailed(error);
  }
  return undefined;
}

/**
 * Charges every row its part, in one acceptance. Gives the purchase once that has gone through, or when the completion
 * screen has to find out whether it has.
 */
export async function paySplit(rows: SplitPayRow[]): Promise<Purchase | undefined> {
  const shown = checkoutPurchase();
  if (!shown || !(await isStillForSale(shown))) return undefined;
  if (rows.some(({ amount }) => amount > 0 && amount < LEAST_PART)) {
    handleOpenToastMessage("100원 미만은 카드 결제가 불가합니다.\n결제 금액을 조정해 주세요.");
    return undefined;
  }

  const purchase = await preparePayment();
  if (!purchase || isPaid(purchase) || isReported(purchase)) return purchase;
  if (sumOf(rows) !== purchase.payAmount) {
    tellAmountChanged();
    return undefined;
  }

  const { promotionCardList } = veskPayPaymentMethodsVar();
  const splitRequests = splitRequestsOf(rows, promotionCardList);
  sharedEventPropertiesData({ ...sharedEventPropertiesData(), split_count: splitRequests.length });
  if (hasPromotionEnded(rows, promotionCardList) && !(await askToPayWithoutDiscount())) return undefined;

  try {
    const accepted = await acceptPurchase({ ...commonAcceptance(purchase), pgType: "TOSS_PAYMENTS", splitRequests });
    if (!accepted.payments.some(({ status }) => status === "PENDING")) return accepted;
    const current = await giveUpPayment(purchase);
    if (!current || isPaid(current)) return current ?? purchase;
    explainRefusal(...paymentFailed);
    return undefined;
  } catch (error) {
    return explainFailure(error, purchase, rows);
  }
}
