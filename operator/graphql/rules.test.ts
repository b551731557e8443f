/*
 * Checks the shop's rules by sending the app's own GraphQL documents to the simulated server. Each
 * test opens a fresh shop, acts as the buyer, the seller or a newcomer, and compares the answers
 * with the expected data or error message. The world behind the server is also at hand, so tests
 * can look up prepared data, move dates into the past or take delivery steps that no request
 * triggers. Objects read from it are live, so later requests change them.
 */
import { describe, expect, test } from "vitest";
import {
  ACCEPT_PURCHASE_DIVIDE_PAYMENT,
  BUYER_CANCEL_PURCHASE,
  BUYER_CREATE_PURCHASE,
  BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE,
  BUYER_UPSERT_PURCHASE_COUPON,
  BUYER_UPSERT_PURCHASE_VESK_POINT,
} from "@/api/graphql/documents/checkout";
import { GET_DIDIRERUD_LIST } from "@/api/graphql/documents/consignment";
import { SELLER_INSERT_SHIPPING_DELIVERY_INVOICE_NUMBER } from "@/api/graphql/documents/delivery";
import { USER_FOLLOW_ITEM } from "@/api/graphql/documents/item";
import { USER_AGREE_ALL_INFORMATIVE_NOTIFICATION } from "@/api/graphql/documents/notification";
import {
  BUYER_CONFIRM_PURCHASE,
  BUYER_GET_PURCHASE,
  SELLER_GET_DUE_PURCHASE_REFUND_AT,
  SELLER_GET_PURCHASE,
} from "@/api/graphql/documents/purchase";
import {
  SELLER_CANCEL_SELLING_ITEM,
  SELLER_GET_SELLING_ITEM,
  SELLER_UPDATE_SELLING_ITEM,
} from "@/api/graphql/documents/sellingItem";
import { SELLER_UPDATE_SETTLEMENT_ID } from "@/api/graphql/documents/settlement";
import { USER_CREATE_SHIPPING_ADDRESS, USER_DELETE_SHIPPING_ADDRESS } from "@/api/graphql/documents/shippingAddress";
import {
  USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION,
  USER_REGISTER_FCM,
  USER_SIGN_IN_WITH_NAVER,
  USER_SIGN_OUT_2308,
} from "@/api/graphql/documents/signIn";
import { USER_GET_USER } from "@/api/graphql/documents/user";
import { gatewayRoutes } from "../gateway/batch";
import { createRouter } from "../http/router";
import { takeStep } from "../world/orderSteps";
import { writePost } from "../world/posts";
import { REFUND_WINDOW } from "../world/purchases";
import { openShop, people } from "./testShop";

/**
 * Picks an item of the prepared seller that is on sale and carries a buyer commission, so the
 * amount to pay differs from the price. It throws if there is none, which makes a change in the
 * prepared data visible at once instead of as a strange failure later.
 */
function openMarket() {
  const shop = openShop();
  const item = shop.world.items.all.find(
    ({ status, sellerId, isNoBuyerCommission }) =>
      status === "PUBLISHED" && sellerId === people.seller && !isNoBuyerCommission,
  );
  if (!item) throw new Error("The seller has nothing on sale");
  return { ...shop, item, buyer: shop.as("buyer"), seller: shop.as("seller"), newcomer: shop.as("newcomer") };
}

type Market = ReturnType<typeof openMarket>;

/**
 * Orders `market.item` with an inspection. The item is read at the time of the call, so a test can
 * replace or change it first. A refusal throws, because the callers need the purchase to go on.
 */
async function startPurchase(market: Market) {
  const { item, buyer } = market;
  const createPurchaseInput = { itemId: item.id, needInspection: true };
  const { data } = await buyer(BUYER_CREATE_PURCHASE, { createPurchaseInput });
  if (!data) throw new Error("The purchase was refused");
  return data.buyerCreatePurchase;
}

/** Starts a purchase that waits for a bank transfer, and returns its id. */
async function openVirtualAccount(market: Market): Promise<string> {
  const { id: purchaseId } = await startPurchase(market);
  // The constants keep their literal types, which the typed documents require; a plain string
  // would not compile.
  const acceptPurchaseNegotiation = {
    purchaseId,
    pgType: "TOSS_PAYMENTS" as const,
    virtualBankAccountType: "KOOKMIN" as const,
    refundVirtualBankAccountType: "KOOKMIN" as const,
    refundVirtualBankAccountNumber: "12345678901",
  };
  await market.buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, { acceptPurchaseNegotiation });
  return purchaseId;
}

/**
 * Puts the whole amount on one saved payment method. The amount is a parameter rather than the
 * purchase's own, so a test can also offer a wrong one.
 */
const paymentArgs = (purchaseId: string, amount: number, methodId: string) => ({
  acceptPurchaseNegotiation: {
    purchaseId,
    pgType: "TOSS_PAYMENTS" as const,
    splitRequests: [{ brandPayPaymentMethodId: methodId, amount }],
  },
});

describe("a purchase", () => {
  test("goes from its creation to the completed sale", async () => {
    const market = openMarket();
    const { world, item, buyer, seller } = market;
    const { id, payAmount } = await startPurchase(market);
    expect(payAmount).toBeGreaterThan(item.price);

    // The first saved method is expected to cover the price. If there were none, the empty id
    // would lead to a refusal and the next expectation would fail.
    const [card] = world.accounts.getOrThrow(people.buyer).payMethods;
    const paid = await buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, paymentArgs(id, payAmount, card?.id ?? ""));
    expect(paid.data?.acceptPurchaseNegotiation).toMatchObject({ id, status: "PAID", item: { status: "PAID" } });

    const sellerInsertShippingDeliveryInvoiceNumberInput = {
      purchaseId: id,
      shippingDeliveryCompany: "CJGLS" as const,
      shippingDeliveryInvoiceNumber: "123456789012",
    };
    // A function, because the same request is sent twice: once too early and once after the refund
    // period.
    const send = () =>
      seller(SELLER_INSERT_SHIPPING_DELIVERY_INVOICE_NUMBER, { sellerInsertShippingDeliveryInvoiceNumberInput });
    expect((await send()).errors?.[0]?.message).toContain("5분");
    const purchase = world.purchases.getOrThrow(id);
    // Moves the payment back so that the refund period ended one millisecond ago, which spares the
    // test from waiting. This works because the server reads the same object.
    purchase.paidAt = Date.now() - REFUND_WINDOW - 1;
    expect((await send()).errors).toBeUndefined();

    const confirm = () => buyer(BUYER_CONFIRM_PURCHASE, { confirmPurchaseInput: { purchaseId: id } });
    // Confirming is tried before the parcel has arrived, to show that shipping alone is not
    // enough.
    expect((await confirm()).errors?.[0]?.message).toMatchObject({ title: "구매확정을 진행할 수 없습니다." });
    // The purchase was started with an inspection, so the "pass" step has to come between the
    // parcel steps. Only after all four is the confirmation accepted.
    for (const step of ["parcel", "parcel", "pass", "parcel"]) takeStep(world, purchase, step);
    expect((await confirm()).errors).toBeUndefined();

    // This is the account's own array and not a copy, so points given later show up in it.
    const { points } = world.accounts.getOrThrow(people.buyer);
    const author = world.users.getOrThrow(people.buyer);
    const writeReview = () => writePost(world, author, { content: "", itemId: item.id });
    // Must be read before the first review, or the new entry would count as an old one.
    const earnedBefore = points.length;
    // Points are given once, also if the review is deleted and written again.
    writeReview().status = "DELETED";
    writeReview();
    // New entries are expected at the front. With 3 old entries and 1 new one, `slice(0, -3)`
    // leaves just the new one. The array must match in length, so a second reward would fail here.
    // There has to be at least one old entry, because `slice(0, -0)` is empty.
    expect(points.slice(0, -earnedBefore)).toMatchObject([{ amount: 1_000 }]);

    const sold = await seller(SELLER_GET_PURCHASE, { purchaseId: id });
    expect(sold.data?.sellerGetPurchase).toMatchObject({ status: "SOLD", item: { status: "SOLD" } });
  });

  test("contains the reason when a card is refused, and can be cancelled and paid again", async () => {
    const market = openMarket();
    const { world, buyer } = market;
    const { id, payAmount } = await startPurchase(market);
    // Looks for a card whose limit is below the price, so the refusal comes from the card and not
    // from a wrong amount.
    const emptyCard = world.accounts.getOrThrow(people.buyer).payMethods.find(({ limit }) => limit < payAmount);

    const refused = await buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, paymentArgs(id, payAmount, emptyCard?.id ?? ""));
    expect(refused.errors?.[0]?.message).toMatchObject({ title: "결제에 실패했습니다.", alert: "한도초과" });
    const read = await buyer(BUYER_GET_PURCHASE, { purchaseId: id });
    // The failed attempt stays in the list with nothing paid, so the buyer can still read the
    // reason after the request is over.
    expect(read.data?.buyerGetPurchase?.payments).toMatchObject([{ paidAmount: 0, reason: "한도초과" }]);

    await buyer(BUYER_CANCEL_PURCHASE, { cancelPurchaseSellerNegotiationAcceptance: { purchaseId: id } });
    // Ordering the same item again after cancelling reopens the old purchase under its id, without
    // the failed payment.
    expect(await startPurchase(market)).toMatchObject({ id, status: "NEGOTIATING", payments: [] });
  });

  test("reserves the item while it is being paid, and is visible only to its buyer", async () => {
    const market = openMarket();
    const { item, buyer, newcomer } = market;
    const { id } = await startPurchase(market);
    // No split requests are given with this payment type, so the payment stays pending, and that
    // is the state that reserves the item.
    const acceptPurchaseNegotiation = { purchaseId: id, pgType: "IMPORT_TOSS_PAYMENTS" as const };
    const waiting = await buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, { acceptPurchaseNegotiation });
    expect(waiting.data?.acceptPurchaseNegotiation.pendingPaymentTx).toHaveLength(1);

    const createPurchaseInput = { itemId: item.id, needInspection: false };
    const late = await newcomer(BUYER_CREATE_PURCHASE, { createPurchaseInput });
    expect(late.errors?.[0]?.message).toMatchObject({ alert: "다른 회원이 결제하고 있는 상품입니다." });
    // A stranger who knows the id gets an error instead of the purchase.
    expect((await newcomer(BUYER_GET_PURCHASE, { purchaseId: id })).errors).toHaveLength(1);
  });

  test("costs less with a coupon and points, up to the allowed number of points", async () => {
    const market = openMarket();
    const { world, buyer } = market;
    // The limit is a twentieth of the amount before any discount, rounded up: 103,010 gives
    // 5,150.5 and so 5,151.
    const { id, payAmount, payableVeskPointAmount } = await startPurchase(market);
    // The checkout shows "최대 5%".
    expect(payableVeskPointAmount).toBe(Math.ceil(payAmount / 20));
    const coupon = world.coupons.all.find(
      ({ userId, status, discounts }) => userId === people.buyer && status === "ACTIVE" && discounts === "ITEM",
    );

    const buyerUpsertPurchaseUserCoupon = { purchaseId: id, userCouponId: coupon?.id };
    const withCoupon = await buyer(BUYER_UPSERT_PURCHASE_COUPON, { buyerUpsertPurchaseUserCoupon });
    // The coupon's value is taken off as a plain amount, not as a percentage.
    const discounted = payAmount - (coupon?.value ?? 0);
    expect(withCoupon.data?.buyerUpsertPurchaseUserCoupon.payAmount).toBe(discounted);

    // The coupon stays on the purchase while points are added, so both reductions are expected
    // together.
    const spend = (veskPointAmount: number) =>
      buyer(BUYER_UPSERT_PURCHASE_VESK_POINT, {
        buyerUpsertPurchaseVeskPointInput: { purchaseId: id, veskPointAmount },
      });
    expect((await spend(1_000)).data?.buyerUpsertPurchaseVeskPoint.payAmount).toBe(discounted - 1_000);
    // One amount lies above the limit. The other is negative, which would raise the price and add
    // points if it were accepted.
    for (const amount of [payableVeskPointAmount + 100, -1_000]) expect((await spend(amount)).errors).toHaveLength(1);
  });

  test("cannot use the coupon of another purchase", async () => {
    const market = openMarket();
    const { world, buyer } = market;
    const coupon = world.coupons.all.find(({ userId, status }) => userId === people.buyer && status === "ACTIVE");
    const [card] = world.accounts.getOrThrow(people.buyer).payMethods;
    // Creates a purchase with the coupon on it and returns the arguments for paying, but does not
    // pay yet. That way both purchases hold the coupon before either of them uses it.
    const order = async (itemId: string) => {
      const created = await buyer(BUYER_CREATE_PURCHASE, { createPurchaseInput: { itemId, needInspection: false } });
      const purchaseId = created.data?.buyerCreatePurchase.id ?? "";
      const buyerUpsertPurchaseUserCoupon = { purchaseId, userCouponId: coupon?.id };
      const { data } = await buyer(BUYER_UPSERT_PURCHASE_COUPON, { buyerUpsertPurchaseUserCoupon });
      const { acceptPurchaseNegotiation } = paymentArgs(
        purchaseId,
        data?.buyerUpsertPurchaseUserCoupon.payAmount ?? 0,
        card?.id ?? "",
      );
      return { acceptPurchaseNegotiation: { ...acceptPurchaseNegotiation, userCouponId: coupon?.id } };
    };
    const onSale = world.items.all.filter(
      ({ status, sellerId }) => status === "PUBLISHED" && sellerId === people.seller,
    );
    const payments = [];
    // The orders run one after another, so the answers below have a fixed order.
    for (const { id } of onSale.slice(0, 2)) payments.push(await order(id));
    const answers = [];
    // The first payment uses up the coupon, so the second must be refused even though its price
    // was calculated with it. Paying in parallel would leave open which one wins.
    for (const payment of payments) answers.push(await buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, payment));
    // Undefined stands for the payment that went through without an error.
    expect(answers.map(({ errors }) => errors?.[0]?.message)).toMatchObject([
      undefined,
      { title: "쿠폰을 사용할 수 없습니다." },
    ]);
  });

  test("keeps its price while a virtual account waits for the deposit", async () => {
    const market = openMarket();
    const { buyer } = market;
    const purchaseId = await openVirtualAccount(market);
    // The same request is sent while the account waits and again after the cancellation, so only
    // the waiting account can explain the different results.
    const spend = () =>
      buyer(BUYER_UPSERT_PURCHASE_VESK_POINT, {
        buyerUpsertPurchaseVeskPointInput: { purchaseId, veskPointAmount: 1_000 },
      });
    expect((await spend()).errors?.[0]?.message).toMatchObject({ alert: "입금을 기다리는 가상계좌가 있습니다." });
    // Cancelling removes the waiting account but keeps the purchase, which is why points can be
    // used on the same id afterwards.
    await buyer(BUYER_CANCEL_PURCHASE, { cancelPurchaseSellerNegotiationAcceptance: { purchaseId } });
    expect((await spend()).data?.buyerUpsertPurchaseVeskPoint.usedVeskPointAmount).toBe(1_000);
  });

  test("gives the item back to everybody when its virtual account has expired", async () => {
    const market = openMarket();
    const { world, item, buyer, newcomer } = market;
    const purchaseId = await openVirtualAccount(market);
    const order = () =>
      newcomer(BUYER_CREATE_PURCHASE, { createPurchaseInput: { itemId: item.id, needInspection: false } });
    // Shows that the item is reserved at first; without this check, the success below would prove
    // nothing about the expiry.
    expect((await order()).errors).toHaveLength(1);

    const [payment] = world.purchases.getOrThrow(purchaseId).payments;
    // Lets the account expire now by writing to the stored payment. If there were no account, the
    // date would land in a throwaway object and the next order would still be refused.
    Object.assign(payment?.virtualAccount ?? {}, { expireAt: Date.now() });
    expect((await order()).data?.buyerCreatePurchase).toMatchObject({ status: "NEGOTIATING" });
    // The first buyer keeps their purchase too. It goes back to negotiating, and the expired
    // payment no longer counts as pending.
    const expired = await buyer(BUYER_GET_PURCHASE, { purchaseId });
    expect(expired.data?.buyerGetPurchase).toMatchObject({ status: "NEGOTIATING", pendingPaymentTx: [] });
  });

  test("of a consigned item costs its seller what the consignment says, and is sent by the shop", async () => {
    const market = openMarket();
    const { world, seller } = market;
    const { data } = await seller(GET_DIDIRERUD_LIST, { userGetRequestedItemsInput230228: {} });
    // Takes a request whose item is already on sale, since others may have no item or one that
    // cannot be bought yet.
    const request = data?.userGetRequestedItems230228.requestedItems.find(({ item }) => item?.status === "PUBLISHED");
    // Replaces the item before the purchase starts, because `startPurchase` reads it from the
    // market.
    market.item = world.items.getOrThrow(request?.item?.id ?? "");
    const purchaseId = await openVirtualAccount(market);
    // Plays the part of the bank: the deposit arrives, so the waiting purchase becomes a paid one.
    takeStep(world, world.purchases.getOrThrow(purchaseId), "deposit");
    expect(world.notifications.all.at(-1)).toMatchObject({ userId: people.seller, body: /베스크가 .*보내 드려요/ });

    const sale = (await seller(SELLER_GET_PURCHASE, { purchaseId })).data?.sellerGetPurchase;
    // The percentage of the consignment applies here. For a price of 200,000 and 10 percent, the
    // commission is 20,000 and the seller receives 180,000.
    const commission = (market.item.price * (request?.commissionPercentage ?? 0)) / 100;
    // A precision of -1 accepts a difference below 5, which leaves room for rounding to tens.
    expect(sale?.settlementAmount).toBeCloseTo(market.item.price - commission, -1);
    const parcel = { shippingDeliveryCompany: "CJGLS" as const, shippingDeliveryInvoiceNumber: "123456789012" };
    const sellerInsertShippingDeliveryInvoiceNumberInput = { purchaseId, ...parcel };
    // The shop has the item, so the seller has no parcel to register and is refused.
    const sent = await seller(SELLER_INSERT_SHIPPING_DELIVERY_INVOICE_NUMBER, {
      sellerInsertShippingDeliveryInvoiceNumberInput,
    });
    expect(sent.errors).toMatchObject([{ message: "베스크가 구매자에게 보내는 상품입니다." }]);

    // Until the end of this period, the app asks the seller to register an invoice later.
    const refundPeriod = await seller(SELLER_GET_DUE_PURCHASE_REFUND_AT, { purchaseId });
    expect(refundPeriod.data).toEqual({ sellerGetDuePurchaseRefundAt: null });
  });
});

// A row holds a name, an attempt and the expected message, which is either the whole text or a
// part of a message object. Attempts get their own market, so they can change it freely. To add a
// rule, return the answer of the refused request and let the steps before it succeed.
test.each<[string, (market: Market) => Promise<{ errors?: { message: unknown }[] }>, object | string]>([
  [
    "a payment below the price",
    async (market) => {
      const { id } = await startPurchase(market);
      const [card] = market.world.accounts.getOrThrow(people.buyer).payMethods;
      // Offers 1 instead of the purchase's price, with a valid card, so that the amount is the
      // only thing wrong.
      return market.buyer(ACCEPT_PURCHASE_DIVIDE_PAYMENT, paymentArgs(id, 1, card?.id ?? ""));
    },
    { alert: "결제 금액이 맞지 않습니다." },
  ],
  [
    "a purchase without the required inspection",
    async (market) => {
      // Set before the purchase starts. The order itself asks for an inspection and is accepted;
      // only the later switch to plain delivery breaks the rule.
      market.item.transactionType = "INSPECTION";
      const { id: purchaseId } = await startPurchase(market);
      return market.buyer(BUYER_UPDATE_PURCHASE_TRANSACTION_TYPE, {
        buyerUpdatePurchaseTransactionTypeInput: { purchaseId, transactionType: "DELIVERY" },
      });
    },
    "검수 거래만 가능한 상품입니다.",
  ],
  [
    "a negative price",
    ({ item, seller }) =>
      seller(SELLER_UPDATE_SELLING_ITEM, { updateSellingItemArgs: { id: item.id, priceAmount: -10 } }),
    "금액을 확인해 주세요.",
  ],
  [
    "changes to a deleted item",
    async ({ item, seller }) => {
      // The update that follows contains nothing but the id, so no invalid value can be the cause
      // of its refusal.
      await seller(SELLER_CANCEL_SELLING_ITEM, { itemId: item.id });
      return seller(SELLER_UPDATE_SELLING_ITEM, { updateSellingItemArgs: { id: item.id } });
    },
    { alert: "판매가 끝난 상품입니다." },
  ],
  [
    "a payout to another user's account",
    ({ world, seller }) => {
      // Uses a sale that is already paid in the prepared world. The message is about something
      // that cannot be found, so the purchase must be a real one, or the refusal would not be
      // about the payout.
      const sale = world.purchases.all.find(
        ({ status, itemId }) => status === "PAID" && world.items.getOrThrow(itemId).sellerId === people.seller,
      );
      // The payout belongs to the buyer, while the seller sends the request.
      const [payout] = world.accounts.getOrThrow(people.buyer).payouts;
      return seller(SELLER_UPDATE_SETTLEMENT_ID, {
        sellerUpdateSettlementMethodIdInput: { purchaseId: sale?.id ?? "", SettlementMethodId: payout?.id ?? "" },
      });
    },
    "이미 삭제되었거나 찾을 수 없습니다.",
  ],
])("refuses %s", async (_what, attempt, message) => {
  // A successful attempt has no errors, and the empty list then fails to match. The length must
  // match as well, so exactly one error is expected.
  const { errors = [] } = await attempt(openMarket());
  expect(errors).toMatchObject([{ message }]);
});

test("a new user signs in, certifies their identity, and keeps the same id", async () => {
  const { world, send } = openShop();
  // Reads the user from a token, and gives undefined unless the session is signed in. This lets
  // the test compare who the tokens before and after the certification belong to.
  const idOf = (token: string) => {
    const session = world.sessions.check(token);
    return session.state === "signedIn" ? session.userId : undefined;
  };
  // No user is named here, unlike in the next test, so the outside account is unknown to the shop
  // and the sign-in creates a user.
  const naverAccessToken = world.outside.signIns.signIn("naver").token;
  const signedIn = await send(USER_SIGN_IN_WITH_NAVER, { signInWithNaver: { naverAccessToken } });
  const { accessToken, needSignUp } = signedIn.data.userSignInWithNaver;
  const newUserId = idOf(accessToken);
  expect(needSignUp).toBe(true);
  // Being signed in is not enough: until the identity is certified, even the user's own data is
  // refused with a code.
  const refused = await send(USER_GET_USER, {}, newUserId);
  expect(refused.errors[0].message.code).toBe("IDENTITY_CERTIFICATION_REQUIRED");

  const certification = { id: "imp_1", name: "홍길동", phoneNumber: "01012345678", birthDate: "1992-05-17" };
  // The request sends only the certification's id, so the record has to be stored under that id
  // beforehand.
  world.outside.certifications.set(certification.id, certification);
  const signUpInput = { iamportCertificationToken: certification.id };
  const signedUp = await send(USER_GET_ACCESS_TOKEN_BY_ACCOUNT_WITH_IDENTITY_CERTIFICATION, { signUpInput }, newUserId);
  const member = idOf(signedUp.data.userGetAccessTokenByAccountWithIdentityCertification);
  // The certification completes the existing user. A second user would lose whatever belongs to
  // the first.
  expect(member).toBe(newUserId);
  expect((await send(USER_GET_USER, {}, member)).data.userGetUser).toMatchObject({ name: "홍길동", isCertified: true });
  const { points } = world.accounts.getOrThrow(member ?? "");
  // The list must have exactly one entry, so the welcome points are given once.
  expect(points).toMatchObject([{ amount: 10_000 }]);
});

test("a user's phone is registered for notifications after each sign-in, and forgotten after the sign-out", async () => {
  const { world, send, as } = openShop();
  const buyer = as("buyer");
  // Read once and checked after later requests, which works because the stored account itself is
  // changed.
  const account = world.accounts.getOrThrow(people.buyer);
  const registerFirebaseCloudMessaging = { firebaseCloudMessagingId: "old phone" };
  await buyer(USER_REGISTER_FCM, { registerFirebaseCloudMessaging });
  expect(account.pushToken).toBe("old phone");

  const naverAccessToken = world.outside.signIns.signIn("naver", people.buyer).token;
  await send(USER_SIGN_IN_WITH_NAVER, { signInWithNaver: { naverAccessToken } });
  // Signing in again forgets the phone, so the record tells the app to register one, as
  // `accountFields` does whenever the token is missing.
  expect((await buyer(USER_GET_USER, {})).data?.userGetUser?.isRequireFirebaseCloudMessagingId).toBe(true);

  // Registers the phone again, because the sign-in has just cleared it and the sign-out would
  // otherwise have nothing to forget.
  await buyer(USER_REGISTER_FCM, { registerFirebaseCloudMessaging });
  await buyer(USER_SIGN_OUT_2308, { upsertDeviceArgs: { deviceType: "IOS" } });
  expect(account.pushToken).toBeUndefined();
});

// The expected grades depend on the sales in the prepared world, so changing that data can change
// them.
test.each(["buyer", "seller"] as const)("the grade of the prepared %s follows the sales", async (person) => {
  const { data } = await openMarket()[person](USER_GET_USER, {});
  expect(data?.userGetUser?.userCertificationType).toBe(person === "buyer" ? "WHITE" : "PLATINUM");
});

test("liking an item twice counts once, also in the gateway's answer", async () => {
  const { world, item, buyer } = openMarket();
  // Copies the number before the requests, because the item is live and its count will have
  // changed by the time of the comparison.
  const before = item.followCount;
  // The requests wait for each other, so the second one meets an item that is already liked.
  for (let press = 0; press < 2; press += 1) await buyer(USER_FOLLOW_ITEM, { followItem: { itemId: item.id } });

  // The gateway is a separate interface beside GraphQL, so its request is built by hand. The
  // buyer's token is needed for `isFollowed`, which depends on who asks.
  const request = new Request(`${world.origin}/gateway/GatewayBatch`, {
    method: "POST",
    headers: { authorization: world.sessions.createToken(people.buyer) },
    body: JSON.stringify({ requests: [{ sellingGetItemDetail: { itemId: item.id } }] }),
  });
  const response = await createRouter(gatewayRoutes)(request, world);
  expect(await response?.json()).toMatchObject({
    results: [{ sellingGetItemDetail: { item: { item: { isFollowed: true, followCount: before + 1 } } } }],
  });
});

test("a draft is visible only to its seller", async () => {
  const { world, buyer, seller } = openMarket();
  const draft = world.items.all.find(({ status, sellerId }) => status === "DRAFT" && sellerId === people.seller);
  const variables = { itemId: draft?.id ?? "" };
  expect((await seller(SELLER_GET_SELLING_ITEM, variables)).data?.userGetItem?.id).toBe(draft?.id);
  // Reading somebody else's draft gives null without saying that it exists, whereas trying to like
  // it is an error.
  expect((await buyer(SELLER_GET_SELLING_ITEM, variables)).data?.userGetItem).toBeNull();
  expect((await buyer(USER_FOLLOW_ITEM, { followItem: variables })).errors).toHaveLength(1);
});

test("a new address comes first; deleting the default address makes another one the default", async () => {
  const { newcomer } = openMarket();
  const create = (name: string) =>
    newcomer(USER_CREATE_SHIPPING_ADDRESS, {
      createShippingAddressInput: {
        name,
        postalCode: "",
        phoneNumber: "",
        jibunAddress: "",
        roadAddress: "",
        detail: "",
      },
    });
  // Waits for the first address before adding the second, because the order of creation decides
  // both the default and the position in the list.
  await create("집");
  const listed = (await create("회사")).data?.userCreateShippingAddress ?? [];
  // The newest address is listed first, but the oldest keeps the default. Position and default are
  // therefore separate things.
  expect(listed.map(({ name, isDefault }) => [name, isDefault])).toEqual([
    ["회사", false],
    ["집", true],
  ]);
  // The second entry is the default one, so deleting it leaves no default unless the server
  // chooses another.
  const left = await newcomer(USER_DELETE_SHIPPING_ADDRESS, { shippingAddressId: listed[1]?.id ?? "" });
  expect(left.data?.userDeleteShippingAddress).toMatchObject([{ name: "회사", isDefault: true }]);
});

// Runs with both starting values, since the request repeats the current keyword setting and false
// is the interesting case.
test.each([true, false])("agreeing to all alerts leaves the keyword alert on when it was %s", async (isOn) => {
  const { world, buyer } = openMarket();
  const { alerts } = world.accounts.getOrThrow(people.buyer);
  // Written straight to the stored account, before the request below reads it as an argument.
  alerts.keyword = isOn;
  await buyer(USER_AGREE_ALL_INFORMATIVE_NOTIFICATION, {
    upsertChattingNotificationEnabled: true,
    upsertPurchaseNotificationEnabled: true,
    upsertCommunityNotificationEnabled: true,
    isKeywordNotificationEnabled: alerts.keyword,
  });
  // The keyword alert ends up on in both runs, even when the request said false. The comparison
  // covers the whole object, so an additional alert setting would have to be listed here.
  expect(alerts).toEqual({ chatting: true, purchase: true, keyword: true, community: true });
});
