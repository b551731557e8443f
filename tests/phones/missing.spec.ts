import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { idOf } from "./operator";
import { table } from "./table";

const FAILURE = /불러오지 못했습니다/;

/** Opens a page at the payment provider, whose address holds a key of the person's. */
const NEEDS_KEY = "ScreenPurchaseBrandPay";

/** The screens that open from anywhere, with what their rows hand over. */
const screens = table.filter(({ kind, name, row }) => {
  const needsMore = row.arrange ?? row.over ?? row.prepare ?? row.taps;
  return kind === "routes" && !needsMore && name !== NEEDS_KEY;
});

for (const person of ["buyer", "seller"] as const) {
  test(`the ${person}'s screens bear answers that leave out all they may @android`, async ({ launch, shop }) => {
    shop.isSparse = true;
    const phone = launch(person);
    const scene = { shop, me: idOf(shop, person), phone };
    await phone.untilStarted();

    for (const { name, row } of screens.filter(({ row: { as = "buyer" } }) => as === person)) {
      const given = typeof row.given === "function" ? row.given(scene) : row.given;
      hosts.routes.open(phone, name as never, phone.device.inside(given) as never);
      await phone.until(() => hosts.routes.isOpen(phone, name as never), `${name} to open`);
      await phone.wait(1500);
      const failures = [...phone.device.faults, ...phone.texts.filter((text) => FAILURE.test(text))];
      expect(failures.slice(0, 3), name).toEqual([]);
    }
  });
}
