import { expect, test } from "./fixtures";
import { expectFullHeight } from "./fullHeight";
import { hosts } from "./hosts";
import { idOf } from "./operator";
import type { Phone } from "./Phone";
import { type Entry, type Row, type Scene, table } from "./table";

function routeBelow({ over }: Row): Entry | undefined {
  const below = table.find(({ kind, name }) => kind === "routes" && name === over);
  if (over && !below) throw new Error(`${over} has no row.`);
  return below;
}

const rowsUpTo = (row: Row | undefined): Row[] => (row ? [...rowsUpTo(routeBelow(row)?.row), row] : []);

/** Plain data is copied into the app's runtime, where its own code would have made it. */
function handOver(given: unknown, scene: Scene): unknown {
  if (typeof given !== "object" || given === null) return given;
  const { app } = scene.phone.device;
  if (Array.isArray(given)) return app.Array.from(given, (item) => handOver(item, scene));
  if (given.constructor !== Object) return given;
  return app.Object.fromEntries(Object.entries(given).map(([name, value]) => [name, handOver(value, scene)]));
}

async function open({ kind, name, row }: Entry, scene: Scene) {
  const { phone } = scene;
  const host = hosts[kind];
  const below = routeBelow(row);
  if (below) await open(below, scene);

  // What lies beneath a sheet proves nothing.
  const beneath = new Set(kind === "routes" ? [] : phone.views.map(({ tag }) => tag));
  await row.prepare?.(scene);
  for (const wording of row.taps ?? []) await phone.tap(wording);
  if (!row.taps && !host.isOpen(phone, name as never)) {
    const given = typeof row.given === "function" ? row.given(scene) : row.given;
    host.open(phone, name as never, handOver(given, scene) as never);
  }

  await phone.until(() => host.isOpen(phone, name as never), `${name} to open`);
  await phone.find(typeof row.shows === "function" ? row.shows(scene) : row.shows, ({ tag }) => !beneath.has(tag));
  await phone.wait();
}

/** Puts a page over the screen, beneath which nothing may go on working. */
async function expectRestBeneath(phone: Phone) {
  phone.navigation.navigate("ScreenCommonWebView", phone.device.inside({ path: "/faq" }));
  await phone.wait(3000);
  phone.device.timersRun = 0;
  await phone.wait(10_000);
  expect(phone.device.timersRun, "timers that run out of sight").toBe(0);
}

for (const entry of table) {
  test(`${entry.subject}: ${entry.kind} ${entry.name}`, async ({ launch, shop }) => {
    const person = rowsUpTo(entry.row).findLast(({ as }) => as)?.as ?? "buyer";
    for (const row of rowsUpTo(entry.row)) row.arrange?.(shop);
    const scene = { shop, me: idOf(shop, person), phone: launch(person) };
    await scene.phone.untilStarted();
    await open(entry, scene);
    expectFullHeight(scene.phone, entry);
    await entry.row.use?.(scene);
    if (entry.kind === "routes" && scene.phone.isAndroid) await expectRestBeneath(scene.phone);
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
