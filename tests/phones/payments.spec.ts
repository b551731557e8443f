/*
 * Pays for a purchase with each provider while the app loses sight of the payment, and checks that
 * it still ends as paid. The buyer is charged first, then the app's requests fail, and a second
 * phone started from the stored open payments has to finish the job.
 */
import type { Purchase } from "../../operator/world/purchases";
import { expect, test } from "./fixtures";
import type { Operator } from "./native/device";
import { getUserId, readStored } from "./operator";
import type { Phone } from "./Phone";
import { findPurchase, getPaymentTaps, openCheckout } from "./rows/checkout";

interface Provider {
  option: string;
  screen: string;
  /** Charges the buyer, and returns the message that the provider's page then sends to the app. */
  charge: (operator: Operator, purchase: Purchase) => Promise<object>;
}

const providers: Record<string, Provider> = {
  "the agency": {
    option: "일반결제",
    screen: "ScreenPurchaseIamport",
    // Records the payment with the id and amount of the purchase's own first payment, so that the
    // shop can match the two.
    async charge({ shop }, { payments: [payment] }) {
      const { id: merchantUid = "", amount = 0 } = payment ?? {};
      shop.outside.payments.set("imp_1", { id: "imp_1", merchantUid, amount, isPaid: true });
      return { imp_success: "true", imp_uid: "imp_1", merchant_uid: merchantUid };
    },
  },
  "the quick transfer": {
    option: "퀵계좌이체",
    screen: "ScreenTossQuickTransfer",
    // Sends the request with a session token of the buyer, as the purchase belongs to that user.
    async charge({ shop, address }, { id, buyerId }) {
      const headers = { authorization: shop.sessions.createToken(buyerId) };
      await fetch(`${address}/web/toss/quick-transfer/payments/${id}`, { method: "POST", headers });
      return { key: "QUICK_TRANSFER_SUCCESS" };
    },
  },
};

const isOnScreen = (phone: Phone, name: string) =>
  phone.waitUntil(() => phone.navigation.getCurrentRoute()?.name === name, name);

for (const [name, { option, screen, charge }] of Object.entries(providers)) {
  test(`${name}: a payment is completed despite a notification, a network error and a restart`, async ({
    launch,
    operator,
    shop,
  }) => {
    const me = getUserId(shop, "buyer");
    const phone = launch("buyer");
    await phone.waitUntilStarted();
    await openCheckout({ phone });
    for (const query of getPaymentTaps(option)) await phone.tap(query);
    await phone.webView();

    await phone.openLink("vesk://home");
    await isOnScreen(phone, "ScreenHome");
    // Leaving by a link must keep the provider's screen in the history, so that going back reaches
    // it with the purchase still open.
    phone.navigation.goBack();
    await isOnScreen(phone, screen);
    const purchase = findPurchase({ phone, shop, me });
    if (purchase?.status !== "ACCEPTED") throw new Error("The payment was not started, or was cancelled");

    const page = await phone.webView();
    const network = `${operator.address}/operator/network`;
    const result = await charge(operator, purchase);
    // Set only after the charge, so the money has been taken but the app cannot learn the outcome.
    await fetch(network, { method: "POST", body: JSON.stringify({ fail: 0, path: "graphql" }) });
    try {
      await page.post(result);
      await phone.find("결제 결과를 아직 알 수 없습니다.");
    } finally {
      // Restores the network even if the notice does not appear.
      await fetch(network, { method: "DELETE" });
    }
    phone.device.faults.length = 0;

    // The new phone knows of the payment only through this stored entry.
    const restarted = launch("buyer", { stored: readStored(phone, shop, "@veskOpenPayments") });
    await restarted.tap("확인하기");
    await restarted.find(/구매가 완료되었습니다/);
    // The object was found before the restart, and the shop updates it in place, so its status is
    // current here.
    expect(purchase.status).toBe("PAID");
    // Both the notice and the screen could report the purchase, but it must be reported only once.
    expect(restarted.device.calls.filter(({ args }) => args[0] === "af_purchase")).toHaveLength(1);
  });
}
