/*
 * Serves both sides of a purchase, from its creation through payment, shipping and confirmation to
 * refunds and penalties. Resolvers translate the input, pass the world and user to the functions
 * that change the purchase, and return the result through `purchaseRecord`. Buyer and seller
 * operations are separate objects, merged at the end with those that either side may use.
 * Deadlines are worked out on request from stored times and aren't stored themselves.
 */
import { requireSavedEntry } from "../world/accounts";
import { isFirstSale } from "../world/commission";
import { COURIERS, isInvoiceNumber } from "../world/couriers";
import { confirmPurchase, refund, registerShipment, requestConfirmation } from "../world/fulfilment";
import { isSentByShop } from "../world/items";
import {
  applyCoupon,
  applyPoints,
  cancelPayment,
  chooseAddress,
  chooseTransactionType,
  getOrCreatePurchase,
  requireOwnPurchase,
  requireOwnSale,
} from "../world/ordering";
import { confirmAgencyPayment, startPayment } from "../world/paying";
import {
  NEXT_STEP_DEADLINE,
  type Purchase,
  pointsForDeposit,
  purchaseOf,
  REFUND_WINDOW,
  sellerIdOf,
} from "../world/purchases";
import { refusal } from "../world/refusal";
import { addressOf } from "./addressesAndPayouts";
import type { GraphqlContext, Operations } from "./context";
import { directTradeRecord } from "./records/items";
import { purchaseRecord } from "./records/purchases";

/**
 * A purchase carries its `buyerId`, but its seller has to be found through the world.
 */
const isSeller = ({ world, user }: GraphqlContext, purchase: Purchase) => sellerIdOf(world, purchase) === user.id;

/** Returns the purchase whose deadline comes first. */
function nextDeadline(
  purchases: Purchase[],
  since: (purchase: Purchase) => number | undefined,
  context: GraphqlContext,
) {
  // A purchase without a starting time counts from 0, so its deadline is long past and the filter
  // drops it. Deadlines already missed are dropped too, so the first after sorting is the nearest
  // one still ahead: with deadlines an hour ago, in two hours and in five, the one in two hours is
  // chosen.
  const [first] = purchases
    .map((purchase) => ({ purchase, endAt: (since(purchase) ?? 0) + NEXT_STEP_DEADLINE }))
    .filter(({ endAt }) => endAt > Date.now())
    .sort((one, other) => one.endAt - other.endAt);
  // Undefined when no purchase has a deadline ahead.
  return first && { purchase: purchaseRecord(first.purchase, context), endAt: first.endAt };
}

/**
 * Looks at the first delivery only. For a parcel with status `ARRIVED`, the last update stands for
 * the arrival time. A missing delivery, another status or type `S2I` gives undefined, which
 * `nextDeadline` leaves out.
 */
const arrivedAt = ({ deliveries: [delivery] }: Purchase) =>
  delivery?.status === "ARRIVED" && delivery.type !== "S2I" ? delivery.updatedAt : undefined;

const buyerOperations = {
  buyerCreatePurchase: ({ createPurchaseInput }, context) => {
    const { itemId, needInspection, transactionType } = createPurchaseInput;
    // An explicit `transactionType` wins over `needInspection`. Without one, true means
    // `INSPECTION`, while false leaves the type undefined for `getOrCreatePurchase`.
    const type = transactionType ?? (needInspection ? "INSPECTION" : undefined);
    return purchaseRecord(getOrCreatePurchase(context.world, context.user, itemId, type), context);
  },

  // Withdrawing the acceptance is carried out as cancelling the payment, the counterpart of
  // `acceptPurchaseNegotiation`, which starts it.
  buyerCancelPurchaseSellerNegotiationAcceptance: (
    { cancelPurchaseSellerNegotiationAcceptance: { purchaseId } },
    context,
  ) => purchaseRecord(cancelPayment(context.world, context.user, purchaseId), context),

  buyerUpdatePurchaseTransactionType: (
    { buyerUpdatePurchaseTransactionTypeInput: { purchaseId, transactionType } },
    context,
  ) => purchaseRecord(chooseTransactionType(context.world, context.user, purchaseId, transactionType), context),

  buyerUpdatePurchaseNeedInspection(
    { buyerUpdatePurchaseNeedInspectionInput: { purchaseId, needInspection } },
    context,
  ) {
    // Here false is a choice of `DELIVERY`, unlike in `buyerCreatePurchase`, where it leaves the
    // type open.
    const type = needInspection ? "INSPECTION" : "DELIVERY";
    return purchaseRecord(chooseTransactionType(context.world, context.user, purchaseId, type), context);
  },

  buyerUpsertPurchaseShippingAddress({ buyerUpsertPurchaseShippingAddressInput: input }, context) {
    // The recipient's name is kept beside the address, not passed on as part of it alone.
    const address = { shippingAddress: addressOf(input), recipient: input.name };
    return purchaseRecord(chooseAddress(context.world, context.user, input.purchaseId, address), context);
  },

  buyerUpsertPurchaseVeskPoint: ({ buyerUpsertPurchaseVeskPointInput: { purchaseId, veskPointAmount } }, context) =>
    purchaseRecord(applyPoints(context.world, context.user, purchaseId, veskPointAmount), context),

  buyerUpsertPurchaseUserCoupon: ({ buyerUpsertPurchaseUserCoupon: { purchaseId, userCouponId } }, context) =>
    purchaseRecord(applyCoupon(context.world, context.user, purchaseId, userCouponId), context),

  // Accepting starts the payment. The whole input is handed on as well, since it carries more than
  // the purchase id.
  acceptPurchaseNegotiation: ({ acceptPurchaseNegotiation: input }, context) =>
    purchaseRecord(startPayment(context.world, context.user, input.purchaseId, input), context),

  // The purchase is identified through `paymentTxId`, not a purchase id. The call takes
  // `paymentTxId` before `impUid`, the reverse of the input's order, so take care not to swap
  // them.
  buyerPaidPurchase: ({ paidPurchaseInput: { impUid, paymentTxId, amount } }, context) =>
    purchaseRecord(confirmAgencyPayment(context.world, context.user, paymentTxId, impUid, amount), context),

  buyerConfirmPurchase: ({ confirmPurchaseInput: { purchaseId } }, context) =>
    purchaseRecord(confirmPurchase(context.world, context.user, purchaseId), context),

  buyerRefundPurchase: ({ purchaseId }, context) =>
    purchaseRecord(refund(context.world, context.user, purchaseId), context),

  buyerGetPurchase: ({ purchaseId }, context) =>
    purchaseRecord(requireOwnPurchase(context.world, context.user, purchaseId), context),

  // Finds the caller's purchase by item, and gives undefined when there is none.
  buyerGetActivePurchase({ itemId }, context) {
    const purchase = purchaseOf(context.world, context.user.id, itemId);
    return purchase && purchaseRecord(purchase, context);
  },

  // A missing or empty `statusIn` lists the caller's purchases in every status. The list is
  // wrapped in an object, unlike the bare array of `sellerListPurchases`.
  buyerListPurchases: ({ listBuyingPurchasesArgs: { statusIn } }, context) => ({
    purchases: context.world.purchases.all
      .filter(({ buyerId, status }) => buyerId === context.user.id && (!statusIn?.length || statusIn.includes(status)))
      .map((purchase) => purchaseRecord(purchase, context)),
  }),

  // Finds the nearest confirmation deadline among the caller's purchases in `ON_DELIVERY`. The
  // time runs from arrival, so parcels still on their way are left out by `arrivedAt`.
  buyerDuePurchaseConfirmAt(_args, context) {
    const sent = context.world.purchases.all.filter(
      ({ buyerId, status }) => buyerId === context.user.id && status === "ON_DELIVERY",
    );
    return nextDeadline(sent, arrivedAt, context);
  },

  calculateWillBeEarnedVeskPointAmountByVirtualBankPayment: (
    { calculateWillBeEarnedVeskPointAmountByVirtualBankPaymentArgs: { purchaseId } },
    { world },
  ) => {
    // The optional chaining keeps an unknown purchase from failing at `itemId`. Without an item
    // the answer is 0 points.
    const item = world.items.get(world.purchases.get(purchaseId)?.itemId);
    return item ? pointsForDeposit(item) : 0;
  },
} satisfies Operations<"pd">;

const salesOperations = {
  sellerRequestBuyerPurchaseConfirm: ({ purchaseId }, context) =>
    purchaseRecord(requestConfirmation(context.world, context.user, purchaseId), context),

  sellerGetPurchase: ({ purchaseId }, context) =>
    purchaseRecord(requireOwnSale(context.world, context.user, purchaseId), context),

  sellerGetActivePurchase({ itemId }, context) {
    // An item can have several purchases over time, so the search runs from the end of the list
    // and skips closed ones. With a `CLOSED` purchase followed by a `PAID` one, the paid one is
    // returned.
    const purchase = context.world.purchases.all.findLast(
      (candidate) => candidate.itemId === itemId && candidate.status !== "CLOSED" && isSeller(context, candidate),
    );
    return purchase && purchaseRecord(purchase, context);
  },

  sellerListPurchases: ({ listSellingPurchasesArgs: { statusIn } }, context) =>
    context.world.purchases.all
      .filter((purchase) => isSeller(context, purchase) && (!statusIn?.length || statusIn.includes(purchase.status)))
      .map((purchase) => purchaseRecord(purchase, context)),

  sellerGetDueInsertShippingInvoiceNumberAt(_args, context) {
    const { purchases, items } = context.world;
    // Only purchases that the seller must ship count: paid, not traded in person, and not sent by
    // the shop. Their deadline runs from `paidAt`.
    const paid = purchases.all
      .filter(
        (purchase) =>
          purchase.status === "PAID" && purchase.transactionType !== "DIRECT" && isSeller(context, purchase),
      )
      .filter(({ itemId }) => !isSentByShop(items.getOrThrow(itemId)));
    return nextDeadline(paid, ({ paidAt }) => paidAt, context);
  },

  sellerGetDuePurchaseRefundAt({ purchaseId }, context) {
    const { itemId, status, paidAt, transactionType } = requireOwnSale(context.world, context.user, purchaseId);
    // There is no refund deadline before payment, after the `PAID` stage or for a direct trade.
    // The `paidAt` test also lets the type checker accept the sum below.
    if (status !== "PAID" || !paidAt || transactionType === "DIRECT") return undefined;
    if (isSentByShop(context.world.items.getOrThrow(itemId))) return undefined;
    const endAt = paidAt + REFUND_WINDOW;
    // `endAt` is a point in time, but `remainingAt` is a duration in milliseconds: with ten
    // seconds left it is 10000. Once the window has passed, `remainingAt` is undefined while
    // `endAt` is still returned.
    return { endAt, remainingAt: endAt > Date.now() ? endAt - Date.now() : undefined };
  },

  // Checks the invoice number, the saved choices and who ships the item before `registerShipment`
  // is called, so input refused here leaves the purchase unchanged.
  sellerInsertShippingDeliveryInvoiceNumber({ sellerInsertShippingDeliveryInvoiceNumberInput: input }, context) {
    const { shippingDeliveryCompany: company, shippingDeliveryInvoiceNumber: invoiceNumber } = input;
    if (!isInvoiceNumber(company, invoiceNumber)) throw refusal("올바른 송장번호를 입력해주세요");
    const { payouts, addresses } = context.account;
    // Spreading a missing id adds nothing, so a choice that wasn't made has no key at all. Ids
    // that were sent are looked up in the caller's own account.
    const choices = {
      ...(input.settlementMethodId && { payoutId: requireSavedEntry(payouts, input.settlementMethodId).id }),
      ...(input.returningAddressId && {
        returningAddressId: requireSavedEntry(addresses, input.returningAddressId).id,
      }),
    };
    const { itemId } = context.world.purchases.getOrThrow(input.purchaseId);
    // For items that the shop sends, the seller has no parcel to register.
    if (isSentByShop(context.world.items.getOrThrow(itemId))) throw refusal("베스크가 구매자에게 보내는 상품입니다.");
    const parcel = { company, invoiceNumber };
    return purchaseRecord(registerShipment(context.world, context.user, input.purchaseId, parcel, choices), context);
  },

  sellerUpdateSettlementId({ sellerUpdateSettlementMethodIdInput: { purchaseId, SettlementMethodId } }, context) {
    const purchase = requireOwnSale(context.world, context.user, purchaseId);
    // Once a purchase is `SOLD` or `CLOSED`, its payout account can no longer be changed.
    if (purchase.status === "SOLD" || purchase.status === "CLOSED") {
      throw refusal("이미 정산된 거래는 계좌 수정이 불가합니다.");
    }
    // The lookup in the caller's own payouts comes before the assignment, so an entry that isn't
    // found there never reaches the purchase.
    const { id: payoutId } = requireSavedEntry(context.account.payouts, SettlementMethodId);
    // `Object.assign` changes the stored purchase and returns that same object. `saleFields` later
    // reads this `payoutId` to choose the account shown to the seller.
    return purchaseRecord(Object.assign(purchase, { payoutId }), context);
  },
} satisfies Operations<"pd">;

/**
 * Fixed texts, grouped by the side they apply to. The 48 hours are part of the text and aren't
 * taken from `NEXT_STEP_DEADLINE` or `REFUND_WINDOW`, so a change there has to be made here by
 * hand.
 */
const PENALTY_TERMS = [
  {
    penaltyTarget: "SELLER",
    termsContents: [
      {
        title: "판매자 패널티",
        contents: [
          { content: "결제 후 48시간 안에 발송하지 않으면 거래가 취소됩니다.", status: "WARNING" },
          { content: "설명과 다른 상품을 보내면 판매가 제한될 수 있습니다.", status: "WARNING" },
        ],
      },
    ],
  },
  {
    penaltyTarget: "BUYER",
    termsContents: [
      {
        title: "구매자 패널티",
        contents: [{ content: "이유 없이 수령을 거부하면 배송비가 청구됩니다.", status: "WARNING" }],
      },
    ],
  },
];

/**
 * Builds a new request on each call and stores nothing. The id depends only on the target, so
 * target 42 gives `AR42` each time, while both times are those of the call.
 */
const reviewRequest = (targetId: string, userId: string) => ({
  id: `AR${targetId}`,
  userId,
  createdAt: Date.now(),
  updatedAt: Date.now(),
});

export const purchaseOperations = {
  ...buyerOperations,
  ...salesOperations,
  // Either side may ask. The latest match in list order is used, and `directTradeRecord` picks the
  // wording for the user passed in.
  userGetPaidPurchaseDirectTransactionDescription(_args, context) {
    const { world, user } = context;
    const purchase = world.purchases.all.findLast(
      (candidate) =>
        candidate.transactionType === "DIRECT" &&
        candidate.status === "PAID" &&
        (candidate.buyerId === user.id || isSeller(context, candidate)),
    );
    return purchase && directTradeRecord(purchase, user);
  },

  userGetPurchaseChatInfoResult({ purchaseId }, { world, user }) {
    const purchase = world.purchases.getOrThrow(purchaseId);
    const item = world.items.getOrThrow(purchase.itemId);
    // The purchase names only its buyer, so the item has to be loaded before the seller can be
    // checked.
    if (user.id !== purchase.buyerId && user.id !== item.sellerId) {
      throw refusal("구매자와 판매자만 볼 수 있습니다.");
    }
    // `isPenalized` is true for a penalty in any state, even one already executed, unlike the
    // pending list of `userListPenaltiesInPendingStatus`.
    return {
      purchaseId,
      purchaseStatus: purchase.status,
      itemId: item.id,
      itemStatus: item.status,
      isPenalized: purchase.penalty !== undefined,
      buyerStatus: world.users.getOrThrow(purchase.buyerId).status,
      sellerStatus: world.users.getOrThrow(item.sellerId).status,
    };
  },

  // Given without a condition, whereas the seller's request depends on `isFirstSale`.
  buyerGetAppReviewRequest: ({ buyerGetAppReviewRequestInput: { targetId } }, { user }) =>
    reviewRequest(targetId, user.id),
  /** Sellers are asked for an app review after their first sale. */
  sellerGetAppReviewRequest: (_args, { world, user }) =>
    isFirstSale(world, user.id) ? undefined : reviewRequest(user.id, user.id),
  // The answer's fields replace the defaults, and the id is set last so that the caller's id
  // replaces the generated one. The result is returned but not stored.
  userUpdateAppReviewRequest: ({ updateAppReviewRequest: answer }, { user }) => ({
    ...reviewRequest("", user.id),
    ...answer,
    id: answer.appReviewRequestId,
  }),

  userListDeliveryCompanies: () => COURIERS,
  userIsValidInvoiceNumber: ({ isValidInvoiceNumberArgs }) =>
    isInvoiceNumber(isValidInvoiceNumberArgs.deliveryCompany, isValidInvoiceNumberArgs.invoiceNumber),
  // `flatMap` filters and maps in one pass, as an empty array adds nothing to the result. A
  // penalty is pending when it is the caller's, its amount is above 0 and it has no `executedAt`.
  // The reason is repeated under the name `penaltyReason`.
  userListPenaltiesInPendingStatus: (_args, { world, user }) =>
    world.purchases.all.flatMap(({ penalty }) =>
      penalty?.userId === user.id && penalty.amount > 0 && !penalty.executedAt
        ? { ...penalty, penaltyReason: penalty.reason }
        : [],
    ),
  userGetPenaltyTerms: () => PENALTY_TERMS,
} satisfies Operations<"pd">;
