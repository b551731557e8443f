import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { getUserId } from "./operator";
import { table } from "./table";

const FAILURE = /불러오지 못했습니다/;

/** Its page at the payment provider needs a key of the user, which is optional in the answer. */
const NEEDS_KEY = "ScreenPurchaseBrandPay";

/** The screens that open directly with the parameters of their rows. */
const screens = table.filter(({ kind, name, row }) => {
  const needsMore = row.arrange ?? row.openedFrom ?? row.prepare ?? row.taps;
  return kind === "routes" && !needsMore && name !== NEEDS_KEY;
});

for (const person of ["buyer", "seller"] as const) {
  test(`the ${person}'s screens work with answers without any optional fields @android`, async ({ launch, shop }) => {
    shop.omitsOptionalFields = true;
    const phone = launch(person);
    const scene = { shop, me: getUserId(shop, person), phone };
    await phone.waitUntilStarted();

    for (const { name, row } of screens.filter(({ row: { as = "buyer" } }) => as === person)) {
      const params = typeof row.params === "function" ? row.params(scene) : row.params;
      hosts.routes.open(phone, name as never, phone.device.copyToApp(params) as never);
      await phone.waitUntil(() => hosts.routes.isOpen(phone, name as never), `${name} to open`);
      await phone.wait(1500);
      const failures = [...phone.device.faults, ...phone.texts.filter((text) => FAILURE.test(text))];
      expect(failures.slice(0, 3), name).toEqual([]);
    }
  });
}
