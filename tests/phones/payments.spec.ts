import type { Purchase } from "../../operator/world/purchases";
import { expect, test } from "./fixtures";
import type { Operator } from "./native/device";
import { idOf, storedBy } from "./operator";
import type { Phone } from "./Phone";
import { openCheckout, payBy, purchaseOf } from "./rows/checkout";

interface Provider {
  way: string;
  screen: string;
  /** Takes the money, and gives what the provider's page then tells the app. */
  charge: (operator: Operator, purchase: Purchase) => Promise<object>;
}

const providers: Record<string, Provider> = {
  "the agency": {
    way: "일반결제",
    screen: "ScreenPurchaseIamport",
    async charge({ shop }, { payments: [payment] }) {
      const { id: merchantUid = "", amount = 0 } = payment ?? {};
      shop.outside.payments.set("imp_1", { id: "imp_1", merchantUid, amount, isPaid: true });
      return { imp_success: "true", imp_uid: "imp_1", merchant_uid: merchantUid };
    },
  },
  "the quick transfer": {
    way: "퀵계좌이체",
    screen: "ScreenTossQuickTransfer",
    async charge({ shop, address }, { id, buyerId }) {
      const headers = { authorization: shop.sessions.open(buyerId) };
      await fetch(`${address}/web/toss/quick-transfer/payments/${id}`, { method: "POST", headers });
      return { key: "QUICK_TRANSFER_SUCCESS" };
    },
  },
};

const isOnScreen = (phone: Phone, name: string) =>
  phone.until(() => phone.navigation.getCurrentRoute()?.name === name, name);

for (const [name, { way, screen, charge }] of Object.entries(providers)) {
  test(`${name}: a notification, a broken network and the end of the app lose no payment`, async ({
    launch,
    operator,
    shop,
  }) => {
    const me = idOf(shop, "buyer");
    const phone = launch("buyer");
    await phone.untilStarted();
    await openCheckout({ phone });
    for (const wording of payBy(way)) await phone.tap(wording);
    await phone.webView();

    await phone.openLink("vesk://home");
    await isOnScreen(phone, "ScreenHome");
    phone.navigation.goBack();
    await isOnScreen(phone, screen);
    const purchase = purchaseOf({ phone, shop, me });
    if (purchase?.status !== "ACCEPTED") throw new Error("The payment was not begun, or did not last");

    const page = await phone.webView();
    const network = `${operator.address}/operator/network`;
    const told = await charge(operator, purchase);
    await fetch(network, { method: "POST", body: JSON.stringify({ fail: 0, path: "graphql" }) });
    try {
      await page.post(told);
      await phone.find("결제 결과를 아직 알 수 없습니다.");
    } finally {
      await fetch(network, { method: "DELETE" });
    }
    phone.device.faults.length = 0;

    const restarted = launch("buyer", { stored: storedBy(phone, shop, "@veskOpenPayments") });
    await restarted.tap("확인하기");
    await restarted.find(/구매가 완료되었습니다/);
    expect(purchase.status).toBe("PAID");
    // The notice and the screen both know of the purchase, which counts as revenue once.
    expect(restarted.device.calls.filter(({ given }) => given[0] === "af_purchase")).toHaveLength(1);
  });
}
