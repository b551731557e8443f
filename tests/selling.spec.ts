import type { Page } from "@playwright/test";
import { expect, type Operator, test } from "./support/fixtures";
import { openLink } from "./support/followLink";
import { button, cards, checkbox, firstVisible, radio, tab } from "./support/locators";
import { abortRequests, holdRequests, sentVariables, waitForNetworkIdle } from "./support/requests";
import { openSearch, searchFor } from "./support/searches";
import {
  beginSelling,
  dragPhoto,
  formField,
  formTitle,
  holdUploads,
  nameItem,
  openDrafts,
  openSellTab,
  pickPhotos,
  priceField,
  startPhotoDrag,
  stripPhotos,
  tickCheckList,
} from "./support/selling";
import { SELLER, signIn } from "./support/signIn";
import { expectToast } from "./support/toasts";

interface StoredItem {
  id: string;
  name: string;
  status: string;
  price: number;
  whereToGetIt: string;
  thumbnailImage?: { id: string };
  extraImages: { id: string; url: string }[];
}

/** Reads the seller's stored items with these statuses, newest first. */
async function itemsIn(operator: Operator, ...statusIn: string[]): Promise<StoredItem[]> {
  const query = `query ($args: ListSellingItemsArgs!) {
    sellerListSellingItems(listSellingItemsArgs: $args) { items { id name status price whereToGetIt thumbnailImage { id } extraImages { id url } } }
  }`;
  return (await operator.queryAs("seller", query, { args: { statusIn } })).sellerListSellingItems.items;
}

/** Returns each image as 8 × 8 pixels, so that images can be compared even after they were encoded again. */
function createThumbnails(page: Page, urls: string[]) {
  return page.evaluate(
    (addresses) =>
      Promise.all(
        addresses.map(async (address) => {
          const pen = new OffscreenCanvas(8, 8).getContext("2d");
          const picture = Object.assign(new Image(), { src: address });
          await picture.decode();
          pen?.drawImage(picture, 0, 0, 8, 8);
          return [...(pen?.getImageData(0, 0, 8, 8).data ?? [])];
        }),
      ),
    urls,
  );
}

const distance = (one: number[], other: number[]) =>
  one.reduce((sum, value, index) => sum + Math.abs(value - (other[index] ?? 0)), 0);

/** Returns for each stored photo the index of the most similar candidate. */
async function matchPhotos(page: Page, item: StoredItem | undefined, candidates: string[]) {
  const known = await createThumbnails(page, candidates);
  const stored = await createThumbnails(page, item?.extraImages.map(({ url }) => url) ?? []);
  return stored.map((photo) => {
    const distances = known.map((other) => distance(photo, other));
    return distances.indexOf(Math.min(...distances));
  });
}

const stripUrls = (page: Page) =>
  stripPhotos(page).evaluateAll((tiles) => tiles.map((tile) => tile.querySelector("img")?.src ?? ""));

test.beforeEach(({ signInAs }) => signInAs("seller"));

test("a seller creates an item with photos, and a buyer finds it in the search", async ({
  page,
  phoneOf,
  operator,
}) => {
  test.slow();
  await openSellTab(page);
  const creation = await holdRequests(page, "mutation SellerUpdateSellingItem");
  await page.getByRole("button", { name: /^직접 판매/ }).tap();
  await expect.poll(creation.count).toBe(1);
  await page.getByRole("button", { name: /^직접 판매/ }).tap();
  creation.release();

  await button(page, "등록하기").tap();
  await expect(page.getByText("* 필수 입력 정보입니다.")).toHaveCount(5);

  await pickPhotos(page, [5, 1, 9]);
  await button(page, "완료").tap();
  await expect(formTitle(page)).toBeVisible();
  await expect(stripPhotos(page).locator("img")).toHaveCount(3);
  const picked = await stripUrls(page);
  await dragPhoto(page, 1, -108);

  await nameItem(page);
  await formField(page, "색상이나 소재").fill("한정판캐비어");
  await button(page, "상품 등급").tap();
  await radio(page, "상태 양호").tap();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await priceField(page).pressSequentially("1250000");
  await expect(page.getByText("125만원")).toBeVisible();
  await expect(button(page, "1,153,750원")).toBeVisible();
  await expect(page.getByText("* 필수 입력 정보입니다.")).toHaveCount(1);
  await formField(page, "구입 가격").fill("2000000");
  await expect(page.getByText("* 필수 입력 정보입니다.")).toHaveCount(0);

  await checkbox(page, "직거래 가능").tap();
  await button(page, "등록하기").tap();
  await expectToast(page, "직거래 장소를 입력해주세요.");
  await expect(button(page, "등록하기")).toBeInViewport({ ratio: 0.99 });
  await formField(page, "직거래 희망 장소").fill("압구정역");

  const fee = await holdRequests(page, "selleUpsertItemCommissionInput", 1);
  await button(page, "등록하기").tap();
  await expect.poll(fee.count).toBe(1);
  await page.getByRole("button", { name: /^A등급/ }).tap();
  fee.release();
  await waitForNetworkIdle(page);
  await expect(checkbox(page, /발매한 정품/), "the check list does not open below the sheet").toHaveCount(0);
  await radio(page, "상태 양호").tap();
  await button(page, "등록하기").tap();
  await tickCheckList(page);
  await expect(formTitle(page)).toBeHidden();
  await expect(firstVisible(page, "1,250,000")).toBeVisible();

  expect(creation.count()).toBe(1);
  const [item] = await itemsIn(operator, "PUBLISHED");
  expect(await matchPhotos(page, item, picked)).toEqual([1, 0, 2]);

  const buyer = await phoneOf("buyer");
  await openSearch(buyer);
  await searchFor(buyer, "한정판캐비어");
  await cards(buyer).filter({ hasText: "한정판캐비어" }).first().tap();
  await button(buyer, "구매하기").tap();
  await expect(radio(buyer, /만나서 거래/)).toBeVisible();
});

test("after network errors the server stores what the form shows, and never sells at an old price", async ({
  page,
  operator,
}) => {
  test.slow();
  await openDrafts(page);
  await page.getByRole("button", { name: /판매등록 미승인/ }).tap();
  await expect(page.getByText("판매글이 검수에서 미승인되었습니다.")).toBeVisible();
  const [before] = await itemsIn(operator, "REJECTED");
  const count = before?.extraImages.length ?? 0;
  await expect(stripPhotos(page)).toHaveCount(count);

  await operator.setNetworkFault({ delay: 300, path: "/pd/" });
  let doomed: string | undefined;
  await page.route("**/image-uploader/jpg", (route) => {
    const clientId = route
      .request()
      .postDataBuffer()
      ?.toString("latin1")
      .match(/name="clientId"\s+(\w+)/)?.[1];
    doomed ??= clientId;
    return clientId === doomed ? route.abort() : route.fallback();
  });
  await pickPhotos(page, [2, 3]);
  await expectToast(page, "사진 1장을 올리지 못했습니다");
  await button(page, "상품 사진 1 삭제").tap();
  await expect(stripPhotos(page)).toHaveCount(count);

  await abortRequests(page, "sellerUpdateSellingItem");
  await priceField(page).fill("777000");
  await formField(page, "구입 장소").fill("파리 본점");
  await button(page, "등록하기").tap();
  await tickCheckList(page);
  await expect(page.getByText("판매글을 저장하지 못했습니다.")).toBeVisible();
  expect(await itemsIn(operator, "REJECTED")).toMatchObject([{ price: before?.price }]);

  await page.unrouteAll();
  await operator.restoreNetwork();
  await expect(checkbox(page, /발매한 정품/)).toBeHidden();
  await button(page, "확인").tap();
  const strip = await stripUrls(page);
  const fee = "selleUpsertItemCommissionInput";
  const feesAskedFor = sentVariables(page);
  const firstFee = await holdRequests(page, fee, 1);
  await button(page, "등록하기").tap();
  await expect.poll(firstFee.count).toBe(1);
  await priceField(page).fill("888000");
  firstFee.release();
  await tickCheckList(page);
  await expect(formTitle(page)).toBeHidden();
  expect(feesAskedFor(fee).at(-1)).toMatchObject({ [fee]: { priceAmount: 888_000 } });

  const after = (await itemsIn(operator, "PUBLISHED")).find(({ id }) => id === before?.id);
  expect(after).toMatchObject({ price: 888_000, whereToGetIt: "파리 본점" });
  expect(await matchPhotos(page, after, strip)).toEqual(strip.map((_url, place) => place));
});

test("a photo dragged past the edge while uploads finish ends up where it is dropped", async ({ page, operator }) => {
  await openDrafts(page);
  await page.getByRole("button", { name: /판매등록 미승인/ }).tap();
  const storedIds = async () => (await itemsIn(operator, "REJECTED"))[0]?.extraImages.map(({ id }) => id) ?? [];
  const [first, ...others] = await storedIds();
  const release = await holdUploads(page);
  await pickPhotos(page, [2, 3]);
  await expect(formTitle(page)).toBeVisible();
  const uploading = stripPhotos(page).and(page.locator("[aria-busy=true]"));
  await expect(uploading).toHaveCount(2);

  const drop = await startPhotoDrag(page, 0, 90);
  const last = stripPhotos(page).last();
  const rightEdge = async () => ((await last.boundingBox())?.x ?? Number.NaN) + 100;
  // The row has scrolled to its end, with a margin of 20, and the last photo has moved by one position.
  await expect.poll(rightEdge).toBeCloseTo(390 - 20 - 108, 0);
  release();
  await expect(uploading).toHaveCount(0);
  await expect.poll(storedIds).toHaveLength(others.length + 3);
  await drop();
  await expect.poll(storedIds).toEqual([...others, expect.anything(), expect.anything(), first]);
});

test("after signing in, a visitor gets to a new draft, and listed users pick photos with the system's picker", async ({
  page,
  context,
  operator,
}) => {
  await context.setStorageState({ cookies: [], origins: [] });
  await operator.setSwitch("serviceControllerData", {
    nativeAlbumUserIds: [(await operator.openSession("seller")).id],
  });
  const stored = async () => (await itemsIn(operator, "DRAFT"))[0];
  async function choose(label: string, count: number) {
    const [chooser] = await Promise.all([page.waitForEvent("filechooser"), button(page, label).tap()]);
    await chooser.setFiles(Array(count).fill("src/assets/app/icon.png"));
  }

  await beginSelling(page);
  await signIn(page, SELLER);
  await expect(formTitle(page)).toBeVisible();

  const release = await holdUploads(page);
  await choose("사진 추가 0/15", 2);
  await expect(stripPhotos(page)).toHaveCount(2);
  await expect(page.getByRole("progressbar")).toBeVisible();
  release();
  await expect(page.getByRole("progressbar")).toBeHidden();
  const before = await stored();
  expect(before?.thumbnailImage).toBeTruthy();
  expect(before?.extraImages).toHaveLength(2);

  await choose("대표 사진 변경", 1);
  await expect.poll(async () => (await stored())?.thumbnailImage?.id).not.toBe(before?.thumbnailImage?.id);
  expect((await stored())?.extraImages).toEqual(before?.extraImages);
});

test("the photos of an item on sale cannot be changed, and other changes are saved only after the check list", async ({
  page,
  operator,
}) => {
  const [item] = await itemsIn(operator, "PUBLISHED");
  const stored = async () => (await itemsIn(operator, "PUBLISHED")).find(({ id }) => id === item?.id);
  await openLink(page, `vesk://items/${item?.id}`);
  await expect(button(page, "판매글 수정")).toBeVisible();
  await button(page, "더보기").first().tap();
  await button(page, "판매글 수정하기").tap();
  await expect(page.getByText(/사진 위조 방지를 위해/)).toBeVisible();
  await expect(page.getByRole("button", { name: /사진 추가|삭제$/ })).toHaveCount(0);

  await priceField(page).fill("432100");
  await button(page, "등록하기").tap();
  await expect(page.getByText("432,100원").last()).toBeVisible();
  // An unused item has one more entry in the check list.
  await tickCheckList(page);
  expect(await stored()).toEqual(item);
  await checkbox(page, /새상품입니다/).tap();
  await button(page, "확인").tap();
  await expect(formTitle(page)).toBeHidden();
  await expect(firstVisible(page, "432,100")).toBeVisible();
  expect(await stored()).toEqual({ ...item, price: 432_100 });
});

test("a form that stays open does not change an item that was put on sale on the seller's other phone", async ({
  page,
  phoneOf,
  operator,
}) => {
  const [item] = await itemsIn(operator, "REJECTED");
  const other = await phoneOf("seller");
  for (const phone of [page, other]) {
    await openDrafts(phone);
    await phone.getByRole("button", { name: /판매등록 미승인/ }).tap();
    await expect(priceField(phone)).toHaveValue(/\d/);
  }
  await priceField(other).fill("777000");
  await button(other, "등록하기").tap();
  await tickCheckList(other);
  await expect(formTitle(other)).toBeHidden();

  await page.clock.setFixedTime(Date.now() + 10_000);
  await priceField(page).pressSequentially("9");
  await formField(page, "구입 장소").fill("파리 본점");
  await expect(page.getByText(/사진 위조 방지를 위해/)).toBeVisible();
  await waitForNetworkIdle(page);
  const onSale = (await itemsIn(operator, "PUBLISHED")).find(({ id }) => id === item?.id);
  expect(onSale).toMatchObject({ price: 777_000, whereToGetIt: item?.whereToGetIt });
});

test("drafts are selected for deletion without waiting for the server", async ({ page }) => {
  await openDrafts(page);
  await button(page, "더보기").tap();
  await button(page, "삭제하기").tap();
  await holdRequests(page, "userListBrandPayMethods");
  const draft = page.getByRole("checkbox").first();
  await draft.tap();
  await expect(draft).toBeChecked();
  await draft.tap();
  await expect(draft).not.toBeChecked();
});

test("deleting drafts reports success only if all were deleted", async ({ page, operator }) => {
  const [stubborn] = await itemsIn(operator, "REJECTED");
  await openDrafts(page);
  await abortRequests(page, `"itemId":"${stubborn?.id}"`);
  await button(page, "더보기").tap();
  await button(page, "모두 삭제하기").tap();
  await button(page, "삭제").tap();
  await expectToast(page, "삭제하지 못한 임시 저장글이 있습니다");
  await expect(tab(page, "임시 저장글 1")).toBeVisible();

  await page.unrouteAll();
  await button(page, "더보기").tap();
  await button(page, "삭제하기").tap();
  await checkbox(page, /판매등록 미승인/).tap();
  await expect(page.getByRole("checkbox", { checked: true })).toBeVisible();
  await button(page, "삭제").tap();
  await expect(page.getByText("임시 저장글을 삭제하시겠어요?")).toBeVisible();
  await button(page, "삭제").last().tap();
  await expectToast(page, "임시 저장글이 삭제되었습니다.");
  await expect(page.getByText("임시 저장된 판매글이 없습니다.")).toBeVisible();
});
