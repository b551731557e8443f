// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { serveShop } from "@/api/graphql/shop.fixture";
import { keyOf } from "@/features/selling/photos/draftPhotos";
import { readDraft } from "@/features/selling/saving/draftRequests";
import { openDraft } from "@/features/selling/saving/draftSession";
import { toUpsertArgs } from "@/features/selling/saving/savedFields";
import { eventually } from "@/platform/eventually.fixture";
import { handleUserVarSignOut } from "@/session/signOut";
import {
  type Draft,
  handleUpdateSellingItem,
  isLoaded,
  uploadSellingItemLocalImagesVar,
  uploadSellingItemVar,
} from "@/state/selling/draft";
import { handleCloseToastMessage, toastVar } from "@/ui/popup/toast";
import type { Item } from "../../../../operator/world/items";
import { SELLER_ID } from "../../../../operator/world/seed/people";

/** Each upload waits here, by its address, until the test decides its fate. */
const uploads = vi.hoisted(
  () => new Map<string, { clientId?: string; answer: (id: string) => void; fail: () => void }>(),
);

vi.mock("@/features/selling/photos/photoRequests", async (original) => ({
  ...(await original<object>()),
  uploadItemImage: ({ uri, clientId }: { uri: string; clientId?: string }) =>
    new Promise((answer, reject) =>
      uploads.set(uri, { clientId, answer, fail: () => reject(new Error("Broken off")) }),
    ),
}));

const SAVE = "sellerUpdateSellingItem";
const READ = "userGetItem";

let shop: Awaited<ReturnType<typeof serveShop>>;
let item: Item;
/** What stands between the app and the shop, for the requests that name the field. */
let obstacles: Record<string, (() => Promise<unknown>) | undefined>;

function hold(field: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  obstacles[field] = () => released;
  return release;
}

function breakOff(field: string) {
  obstacles[field] = () => Promise.reject(new TypeError("Network request failed"));
}

function itemIn(status: Item["status"]): Item {
  const found = shop.world.items.all.find(
    (each) => each.sellerId === SELLER_ID && each.status === status && !each.isConsignment,
  );
  if (!found) throw new Error(`The seller has no ${status} item`);
  return found;
}

async function open() {
  const opened = openDraft(item.id);
  await opened.session.flush();
  return opened;
}

beforeEach(async () => {
  shop = await serveShop(SELLER_ID);
  item = itemIn("DRAFT");
  obstacles = {};
  const reach = fetch;
  vi.stubGlobal("fetch", async (address: string, init?: RequestInit) => {
    for (const [field, pass] of Object.entries(obstacles)) if (String(init?.body).includes(field)) await pass?.();
    return reach(address, init);
  });
});

afterEach(() => {
  handleUserVarSignOut();
  handleCloseToastMessage();
  vi.useRealTimers();
});

test("what is typed before the draft has arrived is kept, and clears nothing else", async () => {
  const before = { ...item };
  const release = hold(READ);
  const { session } = openDraft(item.id);
  handleUpdateSellingItem({ price: 123_000 });
  release();

  expect(await session.flush()).toBe(true);
  expect(uploadSellingItemVar()).toMatchObject({ price: 123_000, name: before.name });
  expect(item).toMatchObject({ price: 123_000, name: before.name, productId: before.productId, colors: before.colors });
});

test("every field that the seller fills in is there when the draft is read from the server", async () => {
  const { session } = await open();
  const { products, lineups, categories, designers } = shop.world;
  const edits = {
    name: "미니 백",
    subName: "블랙",
    condition: "S",
    price: 77_000,
    whenPurchasePrice: { amount: 99_000 },
    whenToGetIt: Date.UTC(2020, 4, 1),
    whereToGetIt: "파리",
    description: "보증서 있음",
    designers: [{ id: designers.all[3]?.id }],
    category: { id: categories.all[5]?.id },
    lineup: { id: lineups.all[2]?.id },
    product: { id: products.all[4]?.id },
    representativeColors: [{ type: "RED" }],
    isAllowDirectTransaction: true,
    locationDescription: "압구정역",
  };
  handleUpdateSellingItem(edits as Draft);
  await session.flush();
  expect(await readDraft(item.id)).toMatchObject(edits);
});

test("keystrokes during a slow save go out together after it", async () => {
  const { session } = await open();
  const release = hold(SAVE);
  for (const price of [1, 12, 123, 1234]) handleUpdateSellingItem({ price });
  release();
  await session.flush();

  expect(shop.sent(SAVE).slice(1)).toMatchObject(
    [1, 1234].map((priceAmount) => ({ updateSellingItemArgs: { priceAmount } })),
  );
  expect(item.price).toBe(1234);
});

test("a save that failed is repeated by itself, also after the page has closed", async () => {
  const { session, close } = await open();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"], shouldAdvanceTime: true });
  breakOff(SAVE);
  handleUpdateSellingItem({ description: "보증서 있음" });
  expect(await session.flush()).toBe(false);
  close();

  obstacles = {};
  await vi.advanceTimersByTimeAsync(30_000);
  await eventually(() => {
    expect(item.description).toBe("보증서 있음");
    expect(uploadSellingItemVar()).toBeUndefined();
  });
});

test("an item that the server does not know is not asked for without end", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const { session, close } = openDraft("ITNOWHERE");
  close();
  for (let attempt = 0; attempt < 4; attempt++) expect(await session.flush()).toBe(false);
  const asked = shop.sent(READ).length;

  await vi.advanceTimersByTimeAsync(120_000);
  expect(shop.sent(READ)).toHaveLength(asked);
});

test("what could not be saved is there again when the draft is reopened", async () => {
  const first = await open();
  breakOff(SAVE);
  handleUpdateSellingItem({ whereToGetIt: "파리" });
  await first.session.flush();
  first.close();

  await open();
  expect(isLoaded(uploadSellingItemVar() ?? {})).toBe(true);
  expect(uploadSellingItemVar()?.whereToGetIt).toBe("파리");
});

test("a draft goes on being saved after another item's page has lain over it", async () => {
  const beneath = await open();
  const above = openDraft(itemIn("PUBLISHED").id);
  await above.session.flush();
  above.close();
  beneath.resume();
  handleUpdateSellingItem({ price: 9 });
  await beneath.session.flush();

  expect(uploadSellingItemVar()).toMatchObject({ id: item.id, name: item.name });
  expect(item.price).toBe(9);
});

test("an item on sale is not saved, and forgets what was not confirmed", async () => {
  item = itemIn("PUBLISHED");
  const first = await open();
  handleUpdateSellingItem({ price: 1 });
  await first.session.flush();
  first.close();
  await open();

  expect(shop.sent(SAVE)).toEqual([]);
  expect(uploadSellingItemVar()?.price).toBe(item.price);
});

test.each<[string, Draft, object]>([
  [
    "a direct trade without a place is not offered yet",
    { isAllowDirectTransaction: true },
    { isAllowDirectTransaction: false },
  ],
  [
    "with a place it is",
    { isAllowDirectTransaction: true, locationDescription: "압구정역" },
    { isAllowDirectTransaction: true },
  ],
  [
    "a picked month goes as text",
    { whenToGetIt: new Date(Date.UTC(2019, 2)) },
    { whenToGetIt: "2019-03-01T00:00:00.000Z" },
  ],
  ["colours that were all removed go as none", { representativeColors: [] }, { representativeColors: [] }],
])("%s", (_name, draft, args) => {
  expect(toUpsertArgs({ ...draft, id: "IT1" })).toMatchObject(args);
});

function uploadOf(uri: string) {
  const upload = uploads.get(uri);
  if (!upload) throw new Error(`${uri} is not being uploaded`);
  return upload;
}

/** The shop takes the file in, whether or not the app will hear of it. */
function arrive(uri: string, id = `IM${uri}`) {
  const { thumbnail } = item;
  if (thumbnail) item.extraImages.push({ ...thumbnail, id, clientId: uploadOf(uri).clientId });
  return id;
}

const succeed = (uri: string) => uploadOf(uri).answer(arrive(uri));
const stripKey = (uri: string) =>
  uploadSellingItemLocalImagesVar()
    .filter(({ url }) => url === uri)
    .map(keyOf)
    .join();
const ids = (photos: readonly { id: string }[] = []) => photos.map(({ id }) => id);

async function openWithoutPhotos() {
  item.extraImages = [];
  return (await open()).session;
}

function expectEverywhere(expected: string[]) {
  expect(ids(uploadSellingItemLocalImagesVar())).toEqual(expected);
  expect(ids(uploadSellingItemVar()?.extraImages)).toEqual(expected);
  expect(ids(item.extraImages)).toEqual(expected);
}

test("a drag and a deletion during the upload hold, in whatever order the files arrive", async () => {
  const session = await openWithoutPhotos();
  void session.photos.add(["a", "b", "c", "d"]);
  session.photos.move(stripKey("d"), 0);
  session.photos.remove(stripKey("b"));
  handleUpdateSellingItem({ subName: "블랙" });
  for (const uri of ["c", "b", "a", "d"]) succeed(uri);

  expect(await session.flush()).toBe(true);
  expectEverywhere(["IMd", "IMa", "IMc"]);
  expect(uploadSellingItemVar()?.subName).toBe("블랙");
  expect(toastVar().text).toBe("");
});

test("a failed photograph leaves the strip with a word, and lost answers leave no strays on the server", async () => {
  const session = await openWithoutPhotos();
  void session.photos.add(["a", "b"]);
  arrive("a", "IMtwin");
  succeed("a");
  arrive("b");
  uploadOf("b").fail();
  await session.flush();

  expectEverywhere(["IMa"]);
  expect(toastVar().text).toContain("1장");
});

test("the wait for uploads ends with the last batch, and the limit counts all of them", async () => {
  const session = await openWithoutPhotos();
  const uris = Array.from({ length: 16 }, (_, index) => `p${index}`);
  const first = session.photos.add(uris.slice(0, 10));
  void session.photos.add(uris.slice(10));
  const flushed = session.flush().then(() => ids(item.extraImages));
  for (const uri of uris.slice(0, 10)) succeed(uri);
  await first;
  expect(session.photos.isUploading()).toBe(true);
  for (const uri of uris.slice(10, 15).reverse()) succeed(uri);

  expect(await flushed).toEqual(uris.slice(0, 15).map((uri) => `IM${uri}`));
  expect(uploads.has("p15")).toBe(false);
});

test("a deletion that did not reach the server is not taken for done", async () => {
  const { session } = await open();
  const [gone = "", ...kept] = ids(item.extraImages);
  breakOff("userHideImage");
  session.photos.remove(gone);
  expect(await session.flush()).toBe(false);

  obstacles = {};
  expect(await session.flush()).toBe(true);
  expectEverywhere(kept);
});
