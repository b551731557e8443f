import { expect, test } from "./fixtures";
import { expectFullHeight } from "./fullHeight";
import { hosts } from "./hosts";
import { getUserId } from "./operator";
import type { Phone, TextQuery } from "./Phone";
import { type Entry, type Row, type Scene, table } from "./table";

function routeBelow({ openedFrom }: Row): Entry | undefined {
  const below = table.find(({ kind, name }) => kind === "routes" && name === openedFrom);
  if (openedFrom && !below) throw new Error(`${openedFrom} has no row.`);
  return below;
}

const rowsUpTo = (row: Row | undefined): Row[] => (row ? [...rowsUpTo(routeBelow(row)?.row), row] : []);

/** Copies plain data into the app's runtime, because worklets reject objects that were created outside of it. */
function copyParams(params: unknown, scene: Scene): unknown {
  if (typeof params !== "object" || params === null) return params;
  const { app } = scene.phone.device;
  if (Array.isArray(params)) return app.Array.from(params, (item) => copyParams(item, scene));
  if (params.constructor !== Object) return params;
  return app.Object.fromEntries(Object.entries(params).map(([name, value]) => [name, copyParams(value, scene)]));
}

async function open(entry: Entry, scene: Scene) {
  const below = routeBelow(entry.row);
  if (below) await open(below, scene);
  await openAbove(entry, scene);
}

/** Opens a route or sheet while the route in `openedFrom` is in front. */
async function openAbove({ kind, name, row }: Entry, scene: Scene) {
  const { phone } = scene;
  const host = hosts[kind];
  // Views below a sheet do not count for `shows`.
  const beneath = new Set(kind === "routes" ? [] : phone.views.map(({ tag }) => tag));
  await row.prepare?.(scene);
  for (const query of row.taps ?? []) await phone.tap(query);
  if (!row.taps && !host.isOpen(phone, name as never)) {
    const params = typeof row.params === "function" ? row.params(scene) : row.params;
    host.open(phone, name as never, copyParams(params, scene) as never);
  }

  await phone.waitUntil(() => host.isOpen(phone, name as never), `${name} to open`);
  await phone.find(typeof row.shows === "function" ? row.shows(scene) : row.shows, ({ tag }) => !beneath.has(tag));
  await phone.wait();
}

/** Returns everything that covers the page, the top one last. */
const getLayers = (phone: Phone) =>
  phone.module<typeof import("@/ui/overlay/layer/layers")>("@/ui/overlay/layer/layers").getVisibleLayers();

/** Checks that one press of the back key closes what is on top and nothing else, or does what the row says. */
async function expectBackKeyClosesTop(entry: Entry, scene: Scene) {
  const { kind, name, row } = entry;
  const { phone } = scene;
  const { asks, explains, doesNothingBecause, isNotTriedBecause } = row.backKey ?? {};
  if (isNotTriedBecause) return;

  const getFront = () => ({ route: phone.navigation.getCurrentRoute()?.key, layers: getLayers(phone) });
  const isOpen = () => hosts[kind].isOpen(phone, name as never);
  let { route, layers } = getFront();
  // Some routes open with a guide above them.
  if (kind === "routes" && layers.length > 0) {
    await phone.pressBack();
    layers = layers.slice(0, -1);
    expect(getFront()).toEqual({ route, layers });
  }

  // The first press hides the keyboard. That also closes some sheets.
  if (phone.isKeyboardOpen) await phone.pressBack();
  if (isOpen()) await phone.pressBack();
  if (asks || explains) {
    await phone.find(asks ?? explains ?? "");
    await phone.pressBack();
  }
  if (asks || doesNothingBecause) {
    expect(isOpen()).toBe(true);
    expect(getFront()).toEqual({ route, layers });
    return;
  }
  expect(isOpen()).toBe(false);
  expect(getLayers(phone)).toEqual(layers.slice(0, -1));
  if (layers.length > 0) expect(getFront().route).toBe(route);
  else expect(hosts.routes.isOpen(phone, (row.openedFrom ?? "ScreenHome") as never)).toBe(true);

  const { tapsAgain } = row;
  await openAbove({ ...entry, row: tapsAgain ? { ...row, prepare: undefined, taps: tapsAgain } : row }, scene);
}

async function expectFormAsks(field: TextQuery, { phone }: Scene) {
  await phone.type(field, "2024");
  const layers = getLayers(phone);
  // The first press hides the keyboard, the second asks, the third closes the question.
  for (const _press of [1, 2]) await phone.pressBack();
  await phone.find("작성을 취소하시겠습니까?");
  await phone.pressBack();
  expect(getLayers(phone)).toEqual(layers);
  await phone.find("2024");
}

/** Opens another screen above this one, and checks that this one runs no more timers. */
async function expectNoHiddenTimers(phone: Phone) {
  phone.navigation.navigate("ScreenCommonWebView", phone.device.copyToApp({ path: "/faq" }));
  await phone.wait(3000);
  phone.device.timersRun = 0;
  await phone.wait(10_000);
  expect(phone.device.timersRun, "timers of the hidden screen").toBe(0);
}

for (const entry of table) {
  test(`${entry.subject}: ${entry.kind} ${entry.name}`, async ({ launch, shop }) => {
    const person = rowsUpTo(entry.row).findLast(({ as }) => as)?.as ?? "buyer";
    for (const row of rowsUpTo(entry.row)) row.arrange?.(shop);
    const scene = { shop, me: getUserId(shop, person), phone: launch(person) };
    await scene.phone.waitUntilStarted();
    await open(entry, scene);
    expectFullHeight(scene.phone, entry);
    if (scene.phone.isAndroid) {
      await expectBackKeyClosesTop(entry, scene);
      if (entry.row.field) await expectFormAsks(entry.row.field, scene);
    }
    await entry.row.interact?.(scene);
    if (entry.kind === "routes" && scene.phone.isAndroid) await expectNoHiddenTimers(scene.phone);
  });
}

test("every route and every sheet has a row", async ({ launch }) => {
  const phone = launch("visitor");
  const { screens } = phone.module<typeof import("@/app/screens")>("@/app/screens");
  const { contents } = phone.module<typeof import("@/app/contents")>("@/app/contents");
  const built = Object.entries({ routes: screens, ...contents }).flatMap(([kind, named]) =>
    Object.keys(named).map((name) => `${kind} ${name}`),
  );
  const tried = table.map(({ kind, name }) => `${kind} ${name}`);
  expect(built.filter((name) => !tried.includes(name))).toEqual([]);
});
