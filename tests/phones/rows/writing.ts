import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import type { Phone } from "../Phone";
import type { Rows } from "../table";

/** Closes the guide that covers both galleries when they are first opened. */
export async function closeGuide(phone: Phone) {
  await phone.drag("럭셔리 OOTD", { x: -250 });
  await phone.tap("닫기");
  await phone.waitUntilGone("럭셔리 OOTD");
}

export const rows: Rows = {
  routes: {
    ScreenMomentImageGallery: {
      openedFrom: "ScreenMoment",
      taps: ["글쓰기"],
      shows: "자를 영역",
      backKey: { asks: "글 작성을 취소하시겠습니까?" },
      async interact({ phone, shop, me }) {
        // On Android, the back key has closed the guide.
        if (!phone.isAndroid) await closeGuide(phone);
        const title = await phone.bottomOf("최신항목");
        await phone.tap("최신항목");
        // The title stays in the same position in the list of albums.
        expect(await phone.bottomOf("최신항목")).toBe(title);
        await phone.tap("다운로드");
        await phone.tap("사진 2");
        await phone.pinch("자를 영역", 3);
        await phone.drag("자를 영역", { x: 900, y: -900 });
        const { store } = phone.module<typeof import("@/state/store")>("@/state/store");
        const [framed] = store.getState().momentImageListSlice.selectedImages;
        expect(framed?.croppedImage).toMatchObject({ width: 1512, offsetX: 0, offsetY: expect.closeTo(4032 - 1512) });

        await phone.tap("다음");
        await phone.type("내용", "오늘의 가방");
        await phone.tap("착용 아이템 추가");
        await phone.tap("DIOR");
        await phone.tap("가방");
        await phone.type("모델명", "북토트");
        await phone.pressReturn("모델명");
        await phone.find("북토트 삭제");
        await phone.tap("완료");
        await phone.find("사진 1 / 1");
        const post = findOrThrow(shop.posts, ({ content }) => content === "오늘의 가방");
        expect(post).toMatchObject({ authorId: me, wornItems: [{ lineupName: "북토트" }] });
      },
    },
    ScreenMomentRegistration: {
      openedFrom: "ScreenMomentImageGallery",
      prepare: ({ phone }) => closeGuide(phone),
      taps: ["다음"],
      shows: "착용 아이템",
      tapsAgain: ["다음"],
    },
    ScreenReviewForm: {
      prepare({ phone }) {
        const review = phone.module<typeof import("@/state/writing/reviewPost")>("@/state/writing/reviewPost");
        review.updateItemReviewPostVar({ id: "IT1", name: "보이백", subName: "스몰" });
      },
      params: { mode: "write" },
      shows: "보이백 스몰",
      backKey: { asks: "리뷰 작성을 취소하시겠어요?" },
      async interact({ phone }) {
        await (phone.isAndroid ? phone.pressBack() : phone.tap("뒤로 가기"));
        await phone.tap("작성 취소");
        await phone.waitUntilGone("보이백 스몰");
      },
    },
    ScreenReviewImageGallery: {
      openedFrom: "ScreenReviewForm",
      taps: ["사진 추가"],
      shows: "자를 영역",
      async interact({ phone }) {
        // On Android, the back key has closed the guide.
        if (!phone.isAndroid) await closeGuide(phone);
        await phone.tap("다음");
        await phone.find("사진 1 삭제");
      },
    },
  },
  bottomModals: {
    WriteReviewGuide: { openedFrom: "ScreenReviewForm", taps: ["작성 가이드"], shows: "리뷰 작성 가이드" },
  },
};
