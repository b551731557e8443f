import { expect } from "@playwright/test";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { WINDOW } from "../native/view";
import type { Rows } from "../table";

const DISCUSSED = "PT0000000143";
const PROMPT = "댓글을 입력해 주세요.";

export const rows: Rows = {
  routes: {
    StackForMoment: {
      shows: "글쓰기",
      async interact({ phone }) {
        await phone.tap("모델명");
        await phone.tap("보이백");
        await phone.find("보이백 해제");
        await phone.tap("브랜드\n더보기");
        await phone.tap("롤렉스");
        await phone.find("카테고리");
      },
    },
    ScreenMoment: {
      prepare: ({ phone }) => phone.openLink("vesk://vesk-for-style/오늘의스타일"),
      shows: "오늘의스타일",
    },
    ScreenMomentDetail: {
      params: { postId: DISCUSSED },
      shows: "착용 아이템의 다른 스타일",
      async interact({ phone, shop, me }) {
        await phone.pinch(/^사진 1/, 2);
        await phone.drag(/^사진 1/, { x: -300 });
        await phone.tap(PROMPT);
        await phone.type(PROMPT, "정말 예뻐요");
        const aboveKeyboard = WINDOW.height - KEYBOARD_HEIGHT - (await phone.bottomOf("등록"));
        expect(aboveKeyboard).toBeGreaterThan(0);
        expect(aboveKeyboard).toBeLessThan(24);
        await phone.tap("등록");
        await phone.tap("댓글 옵션");
        await phone.tap("삭제하기");
        await phone.tap("확인");
        await phone.find("댓글이 삭제되었습니다.");
        expect(shop.comments.all.at(-1)).toMatchObject({ authorId: me, content: "정말 예뻐요", status: "DELETED" });
      },
    },
    ScreenMomentModifyComment: {
      params: { commentId: "CM0000000001", initContent: "예뻐요" },
      shows: "수정하기",
      async interact({ phone }) {
        const margin = 20;
        expect(await phone.bottomOf("댓글")).toBe(WINDOW.height - KEYBOARD_HEIGHT - margin);
      },
    },
  },
};
