import { expect, test } from "./fixtures";
import { expectFullHeight } from "./fullHeight";
import { hosts } from "./hosts";
import { getUserId } from "./operator";
import type { Phone } from "./Phone";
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

async function open({ kind, name, row }: Entry, scene: Scene) {
  const { phone } = scene;
  const host = hosts[kind];
  const below = routeBelow(row);
  if (below) await open(below, scene);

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
