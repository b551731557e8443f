import { expect, test } from "./fixtures";
import { hosts } from "./hosts";
import { idOf } from "./operator";
import { table } from "./table";

/** Screens that would otherwise pass a failure off as "there is nothing", or wait for ever. */
const ROUTES = [
  "MyAccount",
  "ScreenChatRoomList",
  "ScreenCurationItemList",
  "ScreenMomentDetail",
  "ScreenMyBuy",
  "ScreenMySell",
  "ScreenProductDetail",
  "ScreenSellInfo",
  "SearchScreen",
];
const FAILURE = /불러오지 못했습니다/;
const OF_THE_OUTAGE = /^(Refused|Sent to monitoring: (?!message: failed to draw))/;

for (const route of ROUTES) {
  test(`${route} says that it could not be loaded, and tries again @android`, async ({ launch, operator, shop }) => {
    const row = table.find(({ name }) => name === route)?.row;
    if (!row) throw new Error(`${route} has no row.`);
    const person = row.as ?? "buyer";
    row.arrange?.(shop);
    const phone = launch(person);
    const scene = { shop, me: idOf(shop, person), phone };
    const given = typeof row.given === "function" ? row.given(scene) : row.given;
    await phone.untilStarted();

    const network = `${operator.address}/operator/network`;
    await fetch(network, { method: "POST", body: JSON.stringify({ fail: 500 }) });
    try {
      hosts.routes.open(phone, route as never, phone.device.inside(given));
      await phone.find(FAILURE);
    } finally {
      await fetch(network, { method: "DELETE" });
    }

    await phone.tap("다시 시도");
    await phone.find(typeof row.shows === "function" ? row.shows(scene) : row.shows);
    await phone.gone(FAILURE);
    expect(phone.device.faults.splice(0).filter((fault) => !OF_THE_OUTAGE.test(fault))).toEqual([]);
  });
}
