import { expect } from "@playwright/test";
import { findOrThrow } from "../findOrThrow";
import { KEYBOARD_HEIGHT } from "../native/keyboard";
import { INSETS, WINDOW } from "../native/view";
import type { Rows, Scene } from "../table";

const NAME = "수령인의 이름을 입력하세요.";

async function registerAddress({ phone, shop, me }: Scene) {
  const atRest = await phone.bottomOf("저장하기");
  expect(atRest).toBeLessThanOrEqual(WINDOW.height - INSETS.bottom);
  await phone.type(NAME, "한서윤");
  await phone.type("- 없이 입력하세요.", "01012345678");
  expect(atRest - (await phone.bottomOf("저장하기"))).toBeGreaterThanOrEqual(KEYBOARD_HEIGHT - INSETS.bottom);

  await phone.tap("주소 검색");
  const search = await phone.webView();
  await search.post({
    zonecode: "06035",
    roadAddress: "서울 강남구 가로수길 43",
    jibunAddress: "서울 강남구 신사동 535-12",
    roadAddressEnglish: "43, Garosu-gil",
    userSelectedType: "R",
  });
  await phone.find("서울 강남구 가로수길 43");
  await phone.tap("저장하기");
  await phone.waitUntilGone("주소 등록");
  expect(shop.accounts.getOrThrow(me).addresses[0]).toMatchObject({ name: "한서윤", address: { postalCode: "06035" } });
}

async function registerAccount({ phone }: Scene) {
  await phone.tap("은행을 선택하세요");
  await phone.tap("신한은행");
  await phone.type("- 없이 입력하세요.", "110123456789");
  await phone.type("예금주명을 정확히 입력하세요.", "한서윤");
  await phone.tap("저장하기");
  await phone.waitUntilGone("정산 계좌 등록");
  await phone.find("110123456789");
}

export const rows: Rows = {
  routes: {
    ScreenMyAddress: { shows: ({ shop, me }) => new RegExp(findOrThrow(shop.accounts.getOrThrow(me).addresses).name) },
    MyAccount: { as: "seller", shows: "판매 정산 계좌" },
  },
  bottomModals: {
    AddressAdd: { shows: "주소 등록", field: NAME, interact: registerAddress },
    AddressOption: { openedFrom: "ScreenMyAddress", taps: [/더보기|메뉴/], shows: "주소 수정하기" },
    AddressModify: {
      openedFrom: "ScreenMyAddress",
      taps: [/더보기|메뉴/, "주소 수정하기"],
      shows: "주소 수정",
      field: "이름",
    },
    AccountAdd: {
      openedFrom: "MyAccount",
      taps: ["+ 새로 등록하기"],
      shows: "정산 계좌 등록",
      field: "- 없이 입력하세요.",
      interact: registerAccount,
    },
    AccountOption: { openedFrom: "MyAccount", taps: [/더보기|메뉴/], shows: "삭제하기" },
  },
};
