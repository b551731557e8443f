import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import type { Rows, Scene } from "../table";

const rejected = ({ shop, me }: Scene) =>
  findOrThrow(shop.items, ({ sellerId, status }) => sellerId === me && status === "REJECTED");
const photoIds = (scene: Scene) => rejected(scene).extraImages.map(({ id }) => id);

const isStopOfTask = ({ module, method }: { module: string; method: string }) =>
  module === "RNBackgroundActions" && method === "stop";

async function editDraft(scene: Scene) {
  const { phone } = scene;
  const item = rejected(scene);
  const [first, second, ...others] = photoIds(scene);
  await phone.drag("상품 사진 1", { x: 108 });
  await phone.waitUntil(() => item.extraImages[0]?.id === second, "the new order");
  expect(photoIds(scene)).toEqual([second, first, ...others]);

  await phone.tap("상품정보 수정");
  await phone.tap("+ 직접 입력하기");
  await phone.type("모델명 직접 입력", "한정판 ★");
  await phone.pressReturn("모델명 직접 입력");
  await phone.waitUntil(() => item.name === "한정판 ", "the typed name");

  await phone.type("가격 (배송비 포함)", "1,250,000");
  await phone.find("1,153,750원");
  await phone.waitUntil(() => item.price === 1_250_000, "the new price");
}

async function chooseColors(scene: Scene) {
  const { phone } = scene;
  await phone.tap("색상 (최대 3개 선택 가능)");
  for (const name of ["레드", "블랙", "화이트", "핑크"]) await phone.tap(name);
  await phone.find("색상은 최대 3개까지 선택 가능합니다.");
  await phone.tap("적용하기");
  await phone.waitUntil(() => rejected(scene).colors.length === 3, "the colours");
}

async function pickFirstPhotos({ phone, shop, me }: Scene) {
  const draft = findOrThrow(
    shop.items,
    ({ sellerId, status, thumbnail, name }) => sellerId === me && status === "DRAFT" && !thumbnail && !name,
  );
  for (const query of [/^사진 추가/, "사진 2", "사진 1", "다음"]) await phone.tap(query);
  await phone.waitUntil(() => draft.extraImages.length === 2, "both uploads");
  await phone.waitUntil(() => phone.device.calls.some(isStopOfTask), "the background task to end");
  // One task uploads the thumbnail and the other photos, because Android starts no second task from the background.
  expect(phone.device.calls.filter(isStopOfTask)).toHaveLength(1);

  const first = draft.thumbnail?.id;
  for (const query of ["대표 사진 변경", "사진 3"]) await phone.tap(query);
  await phone.waitUntilGone("최근 항목");
  expect(draft.thumbnail?.id).not.toBe(first);
  expect(draft.extraImages).toHaveLength(2);
}

async function submitWithoutMeetingPlace({ phone }: Scene) {
  await phone.tap("직거래 가능");
  await phone.type("직거래 희망 장소", " ");
  await phone.pressReturn("직거래 희망 장소");
  await phone.find("직거래 장소를 입력해주세요.");
}

export const rows: Rows = {
  routes: {
    ScreenSellMain: {
      as: "seller",
      taps: ["판매"],
      shows: "직접 판매",
      async interact(scene) {
        const { phone } = scene;
        await phone.tap(/^임시 저장글 \d/);
        await phone.tap("판매등록 미승인");
        await phone.find("판매글이 검수에서 미승인되었습니다.");
        await phone.tap("뒤로 가기");
        await phone.tap("판매글 작성하기");
        await phone.find("0/15");
        await pickFirstPhotos(scene);
        await submitWithoutMeetingPlace(scene);
      },
    },
    ScreenItemDraft: {
      as: "seller",
      arrange(shop) {
        for (const item of shop.items.all) if (item.status === "REJECTED") item.colors = [];
      },
      params: (scene) => ({ newItem: true, item: { id: rejected(scene).id } }),
      shows: "판매글이 검수에서 미승인되었습니다.",
      async interact(scene) {
        await editDraft(scene);
        await chooseColors(scene);
      },
    },
    ScreenGallery: {
      openedFrom: "ScreenItemDraft",
      taps: [/^사진 추가/],
      shows: "최근 항목",
      async interact(scene) {
        const { phone } = scene;
        if (phone.isAndroid) {
          await phone.tap("최근 항목", ({ props }) => props.accessibilityRole === "header" || props.role === "heading");
          await phone.pressBack();
          expect(phone.navigation.getCurrentRoute()?.name).toBe("ScreenGallery");
        }
        const count = photoIds(scene).length;
        for (const query of ["사진 2", "사진 1", "다음"]) await phone.tap(query);
        await phone.waitUntil(() => photoIds(scene).length === count + 2, "both uploads");
        await phone.waitUntil(() => phone.device.calls.some(isStopOfTask), "the background task to end");
      },
    },
  },
  stackedSheets: {
    UploadConditionSelect: {
      openedFrom: "ScreenItemDraft",
      shows: "실제 상태와 가장 유사한 상품 등급을 선택해주세요.",
      async interact(scene) {
        await scene.phone.tap("- 미사용 새 상품");
        await scene.phone.waitUntil(() => rejected(scene).condition === "SS", "the new grade");
      },
    },
  },
  bottomModals: {
    ItemDraftCheckList: {
      openedFrom: "ScreenItemDraft",
      taps: ["등록하기"],
      shows: "등록 전\n내용을 확인해 주세요.",
      async interact(scene) {
        const { phone } = scene;
        const item = rejected(scene);
        for (const promise of [/가격 및 정보가/, /발매한 정품/, /모든 하자와/, /선불로 배송/]) await phone.tap(promise);
        await phone.tap("확인");
        await phone.waitUntilGone("판매 등록");
        expect(item.status).toBe("PUBLISHED");
      },
    },
  },
};
